// The player's level follows from school experience; what a rise pays and shows, and the answer to a click on a card.

#include "attributes/school_bar.h"
#include "attributes/school_tiers.h"
#include "battle/arc.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "hud/standings_bar.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/income.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

void VKR_发牌总控代码::判断玩家等级及提升判定(int 玩家几)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    // Everyone starts at 1 and each school adds its stage: stages 2 and 1 make level 4.
    int 等级 = 1;
    for (int 经验 : 所有玩家流派等级[玩家几])
        等级 += 流派阶段(经验, 总督.精算天才[玩家几] >= 1);
    if (总督.牛模式() && 玩家几 != 0) {
        // In this mode the other players keep pace with the rounds: in round 12 a computed 9
        // becomes 12, and in round 20 the cap holds it at 16.
        if (总督.当前战斗回合数 > 10)
            等级 = std::max(等级, 总督.当前战斗回合数);
        等级 = std::min(等级, 16);
    }

    auto& 战绩 = 头像端数据调用控制->头像数据字典整理[玩家几];
    // A level is never lowered. A jump from 3 to 5 pays once, at level 5, and not for level 4 as
    // well.
    if (战绩.玩家当前等级 < 等级) {
        战绩.玩家当前等级 = 等级;
        if (总督.成长保险[玩家几] >= 1) {
            战绩.玩家总经济 += 遗物数值(遗物::成长保险) * 等级;
            总督.成长保险累计获得金币[玩家几] += 遗物数值(遗物::成长保险) * 等级;
            if (玩家几 != 0)
                头像端数据调用控制->更新玩家几的数据信息更新(玩家几);
        }
        if (玩家几 == 0) {
            发放升级奖励(等级);
            展示升级(等级);
        }
    }
    if (玩家几 == 0)
        总督.设置玩家当前场景内血量上限();
}

void VKR_发牌总控代码::发放升级奖励(int 玩家等级)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    if (总督.成长保险[0] >= 1) {
        总督.记入擂台数据(擂台数据::额外金币, 遗物数值(遗物::成长保险) * 玩家等级);
        刷新金币和利息(遗物数值(遗物::成长保险) * 玩家等级, false);
    }
    for (int 位置 = 0; 位置 < 3; ++位置) {
        // The badge shows the running sum, which 判断玩家等级及提升判定 raised before it called this method.
        if (总督.成长保险[0] >= 1 && 总督.持有遗物(0, 位置) == 遗物::成长保险)
            设置遗物次数(位置, 总督.成长保险累计获得金币[0]);
        if (总督.持有遗物(0, 位置) == 遗物::段位徽章) {
            总督.段位徽章累计获得刷新次数 += 遗物数值(遗物::段位徽章);
            设置遗物次数(位置, 流派显示设置控制->遗物使用次数[位置]->number() + 遗物数值(遗物::段位徽章));
            // The added refreshes may make the next one free, so the price is worked out again.
            刷新状态调整();
        }
    }
}

void VKR_发牌总控代码::展示升级(int 玩家等级)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    // The number is set before the early return, so it is right in every mode; the effects are for
    // a normal match only.
    玩家框部分等级设置->text = std::to_string(玩家等级);
    if (总督.擂台比赛模式 != 普通对局)
        return;
    头像端数据调用控制->更新玩家几的数据信息更新(0);
    竞技场角色升级特效.play();
    播放场景音效("音效/升级", 0.5f);
    if (玩家等级 == 5 || 玩家等级 == 10 || 玩家等级 == 15) {
        总督.本地玩家提醒玩家可以更新天赋树了();
        营地关键等级升级特效.play();
        播放场景音效("音效/重要等级升级");
    } else {
        营地角色升级特效.play();
    }
}

void VKR_发牌总控代码::点击卡牌位置几(int 位置几)
{
    if (卡片展开控制.当前所在场景 != 1)
        return;
    搓手();

    auto& 卡牌位置 = 卡片展开控制.四张卡牌控制[位置几];
    // A flight from an earlier click would go on moving and fading the picture, so it is stopped
    // before the new one is set up.
    engine::kill_tweens(技能获得动画);
    技能获得动画.alpha = 0.6f;
    技能获得动画.scale = {0.5f, 0.5f, 0.5f};
    // The card has another parent, so its place is taken in world space. The position read below
    // is then local, as that of the effect at the end of the curve is.
    技能获得动画.set_world_position(卡牌位置.world_position());

    // A quadratic curve to the hero.
    const engine::Vec3 起点 = 技能获得动画.position, 终点 = 营地角色升级特效.position;
    // The middle of the way is shifted by up to 127.5 sideways and 63.75 up or down, so flights
    // differ.
    const engine::Vec3 转折 =
        (起点 + 终点) * 0.5f + engine::Vec3{-255 * engine::random(-0.5f, 0.5f), 255 * engine::random(-0.25f, 0.25f)};
    engine::tween(技能获得动画).path(曲线(起点, 转折, 终点), 0.5).ease(engine::Ease::out_sine).then([this] {
        engine::tween(技能获得动画).fade(0, 1);
        engine::tween(技能获得动画).scale(1.2f, 0.5);
    });
}

// Today's field may teach a school on every fourth click.
void VKR_发牌总控代码::搓手()
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    // The counter moves only while this field is active; the first three clicks return here and
    // the fourth goes on.
    if (总督.当日巅峰之旅 != 搓手领域 || ++总督.巅峰之旅累积次数 < 4)
        return;
    总督.巅峰之旅累积次数 = 0;
    const int 流派 = 随机可用流派(总督, 0);
    bool 祝福 = 流派 == 总督.祝福法盘[0];
    总督.祝福法盘累计获得经验值[0] += 祝福;
    总督.增加流派经验(0, 流派, 祝福 ? 2 : 1);
    // Experience alone changes no level, so the level is checked after it is added.
    判断玩家等级及提升判定(0);
    弹出提示(
        双语("<color=#FFBD07>搓手</color>获得", "<color=#FFBD07>Rub</color>: ") + 名称技能返回调用->_返回流派名称(流派) + "+1");
}
