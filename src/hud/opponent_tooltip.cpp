/*
 * Opens a panel beside a battle unit with the schools its player has learned, most experienced
 * first. A click on the unit's life bar or puppet toggles it, and a click on the panel closes it.
 * The content is read anew at each opening and doesn't follow changes while open. 调用角色信息 must be
 * linked before created(), which hangs the click handlers on that unit.
 */
#include "hud/opponent_tooltip.h"

#include "attributes/hero.h"
#include "battle/fighter.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

#include <numeric>

void VKR_对战角色信息提示::created()
{
    active = false;
    信息内容同步.font_size = 22; // beside the 25 of the hero's name
    on_click = [this] { 关闭数据统计面板(); };
    调用角色信息->_血量槽.on_click = 调用角色信息->角色_spine动画.on_click = [this] { 点击展开信息(); };
}

void VKR_对战角色信息提示::点击展开信息()
{
    if (调用角色信息->当前角色.empty()) // before the first fight nobody stands there yet
        return;
    // A click on a fallen unit never opens the panel.
    if (active || 调用角色信息->角色阵亡判定) {
        active = false;
        return;
    }
    同步信息();
    active = true;
    弹出.restart();
}

void VKR_对战角色信息提示::关闭数据统计面板() { active = false; }

void VKR_对战角色信息提示::同步信息()
{
    const VKR_角色属性总控& 总督 = *总督数据调用;
    // The unit knows only its side, 2 for the left; the match knows which player is shown there.
    const int 玩家几 = 调用角色信息->玩家几 == 2 ? 总督.当前场景左侧是玩家几 : 总督.当前场景右侧是玩家几;
    const auto& 经验 = 总督.玩家卡牌数据调用->所有玩家流派等级[玩家几];
    std::array<int, 16> 流派;
    std::iota(流派.begin(), 流派.end(), 0);
    // Sorts school numbers, not experience. Equal ones keep their numeric order: 0, 3, 0, 12
    // begins with schools 3, 1, 0, 2.
    std::ranges::stable_sort(流派, std::greater(), [&](int 编号) { return 经验[编号]; });

    int 总经验 = 0;
    for (int i = 0; i < 玩家流派设置.size(); ++i)
        玩家流派设置[i].active = 被转化流派[i].active = false;
    // Sorted downwards, so the first school without experience ends the list. A ninth learned
    // school is logged and left out of the total too.
    for (int i = 0; i < 16 && 经验[流派[std::size_t(i)]] > 0; ++i) {
        if (i == 玩家流派设置.size()) {
            engine::log_error(
                "【ERROR】该玩家有超出8个流派的数据情况！！！多出来的是流派编号几" + std::to_string(流派[std::size_t(i)]));
            break;
        }
        显示流派(i, 玩家几, 流派[std::size_t(i)], 经验[流派[std::size_t(i)]]);
        总经验 += 经验[流派[std::size_t(i)]];
    }
    未学习流派技能显示UI.active = 总经验 == 0;

    const 角色信息& 英雄 = 读取角色信息(调用角色信息->当前角色);
    写(未学习流派技能text, {"【未学习流派技能】", "Unlearned Build Skills"});
    信息内容同步.text = fmt::format("<size=25>{}</size>{}{}", 英雄.显示名称(), 双语(" 总经验:", " exp:"), 总经验);
}

void VKR_对战角色信息提示::显示流派(int 位置, int 玩家几, int 流派, int 经验)
{
    const VKR_角色属性总控& 总督 = *总督数据调用;
    auto& 标志 = 玩家流派设置[位置];
    标志.active = true;
    标志.设置流派显示(流派);
    标志.设置玩家数据流派单独显示数值(经验);
    标志.祈祷流派显示关闭.active = 总督.祈愿流派[玩家几] == 流派;
    标志.转化流派显示关闭.active = 总督.本局转化流派[玩家几] == 流派;
    被转化流派[位置].active = 标志.转化流派显示关闭.active;
    if (被转化流派[位置].active)
        被转化流派[位置].sprite = 流派标志图片(总督.本局原有流派[玩家几]);
    if (经验 > 9)
        标志.动效.restart();
}
