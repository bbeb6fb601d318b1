/*
 * Shows one school as a badge with its disc, icon and optional number. Giving it a school also
 * clears both marks, so a mark must be set afterwards.
 */
#include "attributes/school_badge.h"

#include "cards/catalogue.h"
#include "engine/motions.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/picture_paths.h"

void VKR_流派设置通用::created()
{
    祈祷流派显示关闭.active = false;
    转化流派显示关闭.active = false;
    engine::set_wobble(动效);
}

void VKR_流派设置通用::设置流派显示(int 流派代号)
{
    祈祷流派显示关闭.active = false;
    转化流派显示关闭.active = false;
    当前流派代号是 = 流派代号;
    当前该流派是 = 调用脚本::总督调用公共->名字返回检测->_返回流派名称(流派代号);
    流派底部.sprite = 流派底图片(流派代号);
    流派图标.sprite = 流派标志图片(流派代号);
}

void VKR_流派设置通用::设置玩家数据流派单独显示数值(int 累计经验值)
{
    玩家数据流派单独流派显示.text = std::to_string(累计经验值);
}
