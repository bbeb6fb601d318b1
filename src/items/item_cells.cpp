/*
 * Fills the codex and results tiles from the catalogue and remembers which item each one shows. A
 * click hands the remembered kind, tier and code to the popup held by the controller, so a tile
 * has to be filled before its click means anything.
 */
#include "items/item_cells.h"

#include "items/catalogue.h"
#include "items/item_popup.h"
#include "match/controller.h"
#include "ui_text/language.h"

namespace {

// Code 13 lands in column 1 of row 1, at x = 120 - 700 = -580 and y = 100 - 165 = -65.
engine::Vec3 图鉴位置(int 代号) { return {float(代号 % 12 * 120 - 700), float(100 - 代号 / 12 * 165)}; }

} // namespace

void VKR_图鉴_装备展示::created()
{
    on_click = [this] { 点击了自己(); };
}

void VKR_图鉴_装备展示::设置装备显示(int 阶级几, int 代号, bool 是统计结算)
{
    if (!是统计结算)
        position = 图鉴位置(代号);
    当前是阶级几 = 阶级几;
    装备代号 = 代号;
    高级装备装饰.active = 阶级几 == 2;
    传奇装备装饰.active = 阶级几 == 3;
    装备图片.sprite = 装备调用依据->装备图片返回(阶级几, 代号);
    装备名称.font_size = 双语(30.0f, 20.0f);
    装备名称.text = 装备调用依据->返回装备名称(阶级几, 代号);
    const int 流派 = 装备调用依据->返回装备流派(阶级几, 代号);
    流派设置.active = 流派 != -1;
    if (流派 != -1)
        流派设置.设置流派显示(流派);
}

void VKR_图鉴_装备展示::点击了自己()
{
    总督调用->装备遗物单独展示栏->点击设置装备或遗物内容("装备", 当前是阶级几, 装备代号, "", 0);
}

void VKR_图鉴_遗物展示::created()
{
    on_click = [this] { 点击了自己(); };
}

void VKR_图鉴_遗物展示::设置遗物显示(int 阶级几, int 代号, bool 是统计结算)
{
    if (!是统计结算)
        position = 图鉴位置(代号);
    当前是阶级几 = 阶级几;
    遗物代号 = 代号;
    遗物图片.sprite = 装备调用依据->遗物图片返回(阶级几, 代号);
    遗物名称.text = 装备调用依据->返回遗物名称(阶级几, 代号);
}

void VKR_图鉴_遗物展示::设置鼠鼠模式遗物显示(int 阶级几, int 代号)
{
    当前是阶级几 = 阶级几;
    // The -1 makes 点击了自己() open 鼠鼠代号 as a mouse item; 设置遗物显示() overwrites it when the tile is
    // reused for a relic.
    遗物代号 = -1;
    鼠鼠代号 = 代号;
    遗物图片.sprite = 装备调用依据->鼠鼠图片返回(阶级几, 代号);
    遗物名称.text = 装备调用依据->鼠鼠显示名称(阶级几, 代号);
}

void VKR_图鉴_遗物展示::点击了自己()
{
    const bool 是鼠鼠 = 遗物代号 == -1;
    总督调用->装备遗物单独展示栏->点击设置装备或遗物内容(
        是鼠鼠 ? "鼠鼠" : "遗物", 当前是阶级几, 是鼠鼠 ? 鼠鼠代号 : 遗物代号, "", 0);
}
