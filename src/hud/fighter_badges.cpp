/*
 * Drives a fighter's rank badge, signed stack icons, combo counter and equipment lines, and the
 * coins that fly to the gold counter. The visible state lives in the nodes themselves, and delayed
 * callbacks take it back: a wait clears the combo, the end of a fade frees an equipment line, and
 * a timer for each coin books its gold. Set a stack badge's 当前流派名称 before its first 设置层数, and set
 * the links before points or coins are handed in.
 */
#include "hud/fighter_badges.h"

#include "cards/dealer.h"
#include "engine/motions.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "lobby/rank_tiers.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"

using engine::load;
using engine::Sprite;
using engine::tween;

void VKR_局内战斗段位显示设置::created()
{
    engine::set_wobble(跳动, 20);
    段位特效.data = load<engine::SkeletonData>("动画/段位火焰");
}

void VKR_局内战斗段位显示设置::玩家初始化()
{
    场地等级图.material.name = "战斗中";
    if (当前是第几个 != 1)
        return;
    // Past the check above, so that badges standing together don't play the entrance several times
    // over.
    播放界面音效("音效/段位入场");
    float& 扭曲 = 场地等级图.material.value("_DirectionalDistortionFade");
    扭曲 = -5;
    // The distortion runs from 0.5 to 1.5 seconds and the standing up from 1 to 2, so the two
    // overlap for half a second. The tween writes through the address after this method has
    // returned, so it must point into the material, not at a local copy.
    tween(场地等级图).value(&扭曲, 1, 1).delay(0.5).ease(engine::Ease::linear);
    场地等级图.rotation = {-60, 0, 0}; // it lies back, and stands up
    tween(场地等级图).rotate({0, 0, 0}, 1).delay(1).ease(engine::Ease::out_back);
}

void VKR_局内战斗段位显示设置::设置玩家等级(int 积分)
{
    const auto& 段位 = *总督调用->返回段位图片及内容;
    玩家段位等级数字text.text = std::to_string(积分);
    设置星星等级状态(段位.返回小段位等级(积分));
    场地等级图.sprite = 场地等级图阴影.sprite = 段位.返回段位图片(积分);
    // One step for each full thousand from 2000 on, held between 0 and 7. 4500 points give 4 - 1 =
    // 3: animation "3", growth 0.88 and breath 2.2.
    const int 火焰 = std::clamp(积分 / 1000 - 1, 0, 7);
    段位特效.play(std::to_string(火焰), true);
    段位特效.bearing.growth = 0.7f + 0.06f * float(火焰);
    段位特效.bearing.breath = 1 + 0.4f * float(火焰);
}

void VKR_局内战斗段位显示设置::设置星星等级状态(int 小星星等级)
{
    // A level out of range leaves the stars as they were. Level 3 lights the first three and puts
    // out the fourth.
    if (小星星等级 < 0 || 小星星等级 > 4)
        return;
    for (int i = 0; i < 星星等级.size(); ++i)
        星星等级[i].material.name = i < 小星星等级 ? "点亮" : "";
}

void VKR_局内战斗段位显示设置::玩家进入战斗中() { 场地等级图.material.name = "战斗中"; }

void VKR_局内战斗段位显示设置::玩家胜利(float 音效大小)
{
    // Particles come only with a volume of exactly 1; a quieter win still sounds and wobbles.
    if (音效大小 == 1)
        胜利特效.play();
    播放场景音效("音效/段位胜利", 音效大小);
    跳动.restart();
    场地等级图.material.name = "胜利";
}

void VKR_局内战斗段位显示设置::玩家失败()
{
    跳动.restart();
    场地等级图.material.name = "失败";
}

void VKR_设置BUFF显示控制::设置层数(int 层数)
{
    struct 图标 {
        std::string_view 名称;
        int 增益, 减益; // school codes; the poison icon has no gain of its own
    };
    static constexpr 图标 各图标[] = {{"热火流", 热火流, 冷霜流}, {"护甲流", 护甲流, 破甲流}, {"中毒流", -1, 中毒流}};
    // The name must be one of the three in the table, since the result of find is dereferenced
    // directly. 角色浮层 sets it in its constructor.
    const 图标& 图标 = *std::ranges::find(各图标, 当前流派名称, &图标::名称);
    // The sign picks the school: -3 on "热火流" shows 冷霜流 with a red 3 over the harmful ground.
    // Poison has -1 as its gain and so takes 中毒流 for either sign.
    const int 流派 = 层数 < 0 || 图标.增益 == -1 ? 图标.减益 : 图标.增益;
    if (层数 <= 0 || 图标.增益 != -1) {
        流派底部.sprite = 流派底图片(层数 == 0 ? -1 : 流派);
        流派图标.sprite = 流派标志图片(流派);
    }
    alpha = 层数 == 0 ? 0.5f : 1;
    当前层数.text = 层数 == 0 ? "" : std::to_string(std::abs(层数));
    当前层数.color = 层数 > 0 ? "#55FF55" : "#FF1919";
    有害底.active = 层数 < 0;
}

void VKR_05_连击次数显示调用::created()
{
    增加次数特效动画.data = load<engine::SkeletonData>("动画/连击");
    初始化();
}

void VKR_05_连击次数显示调用::初始化()
{
    显示.active = false;
    当前连击次数 = 0;
    连击次数.text.clear();
}

void VKR_05_连击次数显示调用::添加一次连击次数(bool 本场地)
{
    // Hits off screen count too, but neither show nor restart the wait, so the next visible hit
    // shows the full number.
    ++当前连击次数;
    if (!本场地)
        return;
    连击次数.text = std::to_string(当前连击次数);
    显示.active = true;
    增加次数特效动画.play("action", false);
    // Each visible hit starts the two seconds afresh: hits at 0, 1.5 and 3 seconds clear the combo
    // at 5.
    restart(&VKR_05_连击次数显示调用::连击清空判定);
}

engine::Routine VKR_05_连击次数显示调用::连击清空判定()
{
    co_await wait(2);
    初始化();
}

void UI_装备提示效果总控::created()
{
    for (auto& 行 : 提示控制数量)
        行.alpha = 0;
}

void UI_装备提示效果总控::触发装备效果显示(
    const std::string& _装备名称, const std::string& _装备类型, int 数值, const std::string& 显示数据内容)
{
    auto& 各行 = 提示控制数量;
    // The effect text must match as well as the name, as one item can have several effects, whose
    // amounts can't be added. 20 and then 15 of the same effect show 35 in one line.
    const auto 是同一效果 = [&](const 提示行& 行) { return 行.装备名称 == _装备名称 && 行.加成效果 == 显示数据内容; };
    auto 行 = std::find_if(各行.begin(), 各行.end(), 是同一效果);
    if (行 != 各行.end()) {
        行->存储数值 += 数值;
        显示(*行);
        return;
    }
    行 = std::find_if(各行.begin(), 各行.end(), [](const 提示行& 空行) { return 空行.装备名称.empty(); });
    // With all lines taken, a new effect is dropped; one already on show was added to above.
    if (行 == 各行.end())
        return;
    行->装备名称 = _装备名称;
    行->加成效果 = 显示数据内容;
    行->存储数值 = 数值;
    行->装备显示图片.sprite = load<Sprite>("角色装备/" + _装备类型 + "/" + _装备名称);
    // Lines stack 50 apart by their index: the third starts at -150 and rises to -100.
    const float 高度 = 50 * float(行 - 各行.begin());
    engine::kill_tweens(*行);
    行->position = {-75, -250 + 高度};
    tween(*行).move_y(-200 + 高度, 1);
    显示(*行);
}

// The line is free again once it has faded.
void UI_装备提示效果总控::显示(提示行& 行)
{
    行.装备显示数据内容.text = (行.存储数值 != 0 ? std::to_string(行.存储数值) : "") + 行.加成效果;
    engine::hide(行);
    tween(行).fade(1, 0.75).yoyo(2).ease(engine::Ease::out_expo).then([&行] { 行.装备名称.clear(); });
}

void VKR_金币流获取金币代码::created()
{
    engine::set_wobble(跳动);
    engine::set_short_showing(金币不足提示, 1.5f);
}

void VKR_金币流获取金币代码::金币增加(engine::Vec3 获得金币位置, int 获得金币数量)
{
    跳动.restart();
    // Zero or a negative amount still sends, and pays, one coin.
    获得金币(获得金币位置, std::max(获得金币数量, 1));
}

void VKR_金币流获取金币代码::获得金币(engine::Vec3 目标位置, int 金币数量)
{
    constexpr int 最多可见 = 30; // more would only lie on each other
    const engine::Vec3 画面位置{目标位置.x - 总督调用->游戏镜头位置控制->world_position().x, 目标位置.y};
    for (int i = 0; i < 金币数量; ++i) {
        auto& 金币 = spawn<engine::Node>("金币特效");
        // Of 50 coins 20 are invisible, but they fly and pay like the others, so the sum stays
        // right.
        金币.alpha = i < 最多可见 ? 1 : 0;
        金币.set_world_position(画面位置);
        const engine::Vec3 起点 = 金币.position;
        const engine::Vec3 中途{起点.x * 0.2f, 起点.y * engine::random(-0.3f, 0.5f), 1};
        const double 时间 = double(engine::random(0.5f, 1.0f));
        tween(金币).path({起点, 中途, {}}, 时间, engine::Path::smooth).ease(engine::Ease::linear).then([&金币] {
            金币.remove();
        });
        // Runs as long as the flight, so the gold is booked as the coin lands and not when it is
        // spawned.
        after(时间, &VKR_金币流获取金币代码::金币到达);
    }
}

void VKR_金币流获取金币代码::金币到达()
{
    总督调用->结算时额外金币奖励数值 += 1;
    总督调用->战况(0).玩家总经济 += 1;
    if (总督调用->当前战斗回合数 < 20)
        总督调用->擂台赛数据记录[擂台数据::额外金币] += 1;
    刷新金币和利息->刷新金币和利息(1, false);
}

void VKR_金币流获取金币代码::金币减少() { tween(*this).shake(0.5, {{5, 0, 0}}); }
void VKR_金币流获取金币代码::金币不足() { 金币不足提示.restart(); }
