/*
 * Shows a player's portrait, name and three talents in a panel that stays hidden until 设置玩家命数展示
 * opens it. Panel and close button share one handler, so a click on either closes it.
 */
#include "hud/talent_display.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "attributes/talent_panel.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

void VKR_点击玩家命数选择情况展示控制::created()
{
    active = false;
    on_click = 关闭按钮.on_click = [this] {
        关闭声();
        active = false;
    };
}

void VKR_点击玩家命数选择情况展示控制::设置玩家命数展示(int 玩家几)
{
    const auto& 记录 = 总督调用->玩家全局信息存储[玩家几];
    const int 等级 = 总督调用->战况(玩家几).玩家当前等级;
    active = true;
    弹出.restart();
    角色形象.sprite = 读取角色信息(记录.jsmc).角色形象();
    玩家名称.text = "[" + 记录.wjmc + "]";
    for (int 行 = 0; 行 < 命数选择建议内容.size(); ++行) {
        const int 选择 = 记录.tfsxz.get(行, -1);
        // A stored choice counts only once the level unlocks its row. Rows start at 0 here, but at
        // 1 for 天赋树内容返回.
        const bool 已解锁 = 等级 >= 天赋等级(行), 已选择 = 已解锁 && 选择 != -1;
        engine::Text& 内容 = 命数选择建议内容[行];
        内容.text = 已选择 ? 总督调用->天赋树内容调用->天赋树内容返回(记录.jsmc, 选择, 行 + 1)
            : 已解锁       ? 双语("[未选择]", "[Not chosen]")
                           : 双语("[未解锁]", "[Locked]");
        内容.color = 已选择 ? "#D19F00" : "#D9D9D9";
        内容.state = 已选择 ? "chosen" : 已解锁 ? "" : "locked";
    }
}
