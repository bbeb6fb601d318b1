/*
 * Fills a cell in one call; the name is both the label and the picture's file name, so it must
 * match a sprite in that folder.
 */
#include "lobby/spare/sale_cell.h"

#include "engine/resources.h"

void UI_售卖物品控制::设置装备(const std::string& _装备名称, int _数量, int _价格)
{
    名字.text = _装备名称;
    价格.text = std::to_string(_价格);
    数量.text = std::to_string(_数量);
    物品图片.sprite = engine::load<engine::Sprite>("角色装备/道具/" + _装备名称);
}
