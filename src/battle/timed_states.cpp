// States that last for a time: each changes the fighter at once, waits, and takes back what it gave.

#include "battle/fighter.h"
#include "battle/places.h"
#include "battle/rhythm.h"
#include "engine/world.h"
#include "hud/combat_log.h"
#include "hud/statistics.h"
#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/settings/stored_settings.h"

using engine::Routine;
using 单位 = VKR_战斗UI控制角色;

// 坚守铠甲 is 2 for the three seconds of 开启坚守状态, and 冰封状态 is 1 while 冰封禁咒停止敌人攻击 holds the fighter.
// Either of them, immunity, or 开始战斗判定 being down refuses the stun.
bool 单位::可以眩晕() const { return 坚守铠甲 != 2 && !免疫控制 && 开始战斗判定 && 冰封状态 == 0; }

bool 单位::眩晕将结束() const { return running(&单位::造成眩晕) || running(&单位::泰然不惊造成眩晕); }

// The one way into a stun. Only a stun that can begin takes the place of the running one, so a release is always to come.
void 单位::重新眩晕(float 持续时间)
{
    if (可以眩晕())
        restart(&单位::造成眩晕, 持续时间);
}

Routine 单位::造成眩晕(float 持续时间)
{
    // Read once and kept over the wait, so that notes paused here are set moving again whatever
    // 黛丝由玩家弹奏 would answer by then.
    const bool plays_notes = 黛丝由玩家弹奏();
    auto& notes = *斗技场总控调用->黛丝音乐模式开关调用;
    if (plays_notes)
        notes.全体可用音符暂停();
    记入战报(战报::控制, 对方单位数据调用->当前角色, "晕眩", "你", 持续时间, "", -1, -1);
    对方单位数据调用->获得金币(对方单位数据调用->每次造成眩晕获得金币);
    持续时间 = 眩晕时长(持续时间);
    眩晕附带效果();
    进入眩晕();
    co_await wait(持续时间);
    脱离眩晕();
    if (plays_notes)
        notes.全体可用音符开始移动();
}

// The stunner's percentage stretches the base first, then the flat parts are added or taken. Take
// 2 seconds, a percentage of 25, a 总闪避率 of 40 with 闪避减少自身晕眩时间 at 5, and 护甲降低控制时间 at 2 with armour
// above 100: 2.5, then 2.3, then 2.1. Armour of exactly 100 or -100 changes nothing.
float 单位::眩晕时长(float 持续时间) const
{
    const auto& stunner = *对方单位数据调用;
    if (stunner.控制效果提升百分比 != 0)
        持续时间 *= 1 + float(stunner.控制效果提升百分比) / 100;
    if (闪避减少自身晕眩时间 >= 1)
        持续时间 -= 总闪避率() * float(闪避减少自身晕眩时间) / 1000;
    if (护甲降低控制时间 >= 1 && 护甲值 > 100)
        持续时间 -= 0.1f * float(护甲降低控制时间);
    if (stunner.破甲提升控制时间 >= 1 && 护甲值 < -100)
        持续时间 += 0.1f * float(stunner.破甲提升控制时间);
    // However many reductions meet, a tenth of a second remains, and no bonus goes past 3.5: 3
    // seconds with a percentage of 50 would be 4.5 and end at 3.5.
    return std::clamp(持续时间, 0.1f, 3.5f);
}

void 单位::眩晕附带效果()
{
    auto& stunner = *对方单位数据调用;
    if (stunner.眩晕时回复生命值 >= 1)
        stunner.释加恢复(stunner.眩晕时回复生命值, true, 1, 13);
    if (stunner.控制造成额外物理伤害 >= 1)
        角色受伤(float(stunner.控制造成额外物理伤害), 伤害::物理, "纯粹重锤", -1, -1);
    if (控制造成额外物理伤害 < 0)
        角色受伤(float(-控制造成额外物理伤害), 伤害::物理, "纯粹重锤", -1, -1);
    if (stunner.眩晕造成魔法伤害 >= 1)
        角色受伤(float(stunner.眩晕造成魔法伤害), 伤害::法术, "晕眩伤害", 13, 18);
    if (stunner.控制损失对方能量值 != 0) {
        当前能量值 -= float(stunner.控制损失对方能量值);
        刷新能量显示();
    }
}

void 单位::进入眩晕()
{
    眩晕状态判定 = true;
    眩晕buff特效.active = true;
    播放动画("DaiJi", true);
    改变角色动画播放速度(1);
}

void 单位::脱离眩晕()
{
    auto& stunner = *对方单位数据调用;
    眩晕buff特效.active = false;
    眩晕状态判定 = false;
    if (stunner.操控鞋 > 0)
        麻痹状态 += 6;
    else if (stunner.操控鞋 < 0)
        stunner.麻痹状态 += 6;
    一直进行普通攻击循环(1);
}

Routine 单位::泰然不惊造成眩晕(float 持续时间)
{
    // Immunity spares the fighter his own stillness, yet the wait and the stun for the opponent
    // follow all the same. Kept in a constant, so that the end undoes just what the start did.
    const bool stands_still = !免疫控制;
    if (stands_still)
        进入眩晕();
    co_await wait(持续时间);
    // Undone by hand instead of through 脱离眩晕, which would also hand out 麻痹状态 for 操控鞋.
    if (stands_still) {
        眩晕buff特效.active = false;
        眩晕状态判定 = false;
        一直进行普通攻击循环(1);
    }
    if (对方单位数据调用->running(&单位::泰然不惊造成眩晕))
        co_await wait(0); // the opponent's own calm ends now, too, and he can be stunned after it
    对方单位数据调用->重新眩晕(2.5f);
    对方单位数据调用->统计(&VKR_统计数据面板控制模块::添加控制类型战斗数据, "泰然不惊", 2.5f, 13, 21);
}

Routine 单位::冰封禁咒停止敌人攻击()
{
    auto& foe = *对方单位数据调用;
    const bool freezes = !foe.免疫控制;
    if (freezes) {
        // Asked for before 冰封状态 goes up, because 可以眩晕 refuses a fighter who is already frozen.
        foe.释加眩晕控制(2.5f, 0, "冰封禁咒", 8, 22);
        foe.冰封状态 = 1;
        foe.播放动画("DaiJi", true);
        for (auto* view : {&foe.角色_spine动画, &foe.角色阴影_spine动画})
            view->clip_speed = 0;
    }
    // The hits fall at 0, 0.5, 1, 1.5 and 2 seconds, so the freeze lifts two seconds in, right
    // after the fifth. An immune foe takes the hits too.
    for (int tick = 0; tick < 5; ++tick) {
        if (tick > 0)
            co_await wait(0.5);
        foe.角色受伤(80, 伤害::法术, "冰封禁咒", 8, 22);
        foe.释加寒冰(15, "", 8, 22, false);
    }
    if (freezes) {
        foe.冰封状态 = 0;
        foe.一直进行普通攻击循环(1);
    }
}

Routine 单位::延迟造成起手伤害()
{
    co_await wait(0.1);
    if (冰封禁咒 >= 1) {
        start(&单位::冰封禁咒停止敌人攻击);
        展示(卡名(8, 22));
    }
    co_await wait(0.05);
    if (牺牲30生命 >= 1) {
        // Worked out once, before anyone is hurt, so that both sides are dealt the same amount:
        // 600 each at a 生命上限 of 2000.
        const float sacrifice = 0.3f * float(生命上限);
        展示(卡名(3, 22));
        角色受伤(sacrifice, 伤害::神圣, "龙啸", 3, 22);
        对方单位数据调用->角色受伤(sacrifice, 伤害::神圣, "龙啸", 3, 22);
    }
    if (大主教征集费用 >= 1)
        for (int coin = 0; coin < 15; ++coin) {
            co_await wait(0.05);
            获得金币(1);
        }
}

Routine 单位::延迟造成火焰陨落伤害()
{
    co_await wait(0.7);
    对方单位数据调用->角色受伤(float(获得怒火概率造成魔法火团伤害), 伤害::法术, "火团伤害", 9, 20);
}

Routine 单位::开启坚守状态()
{
    展示("坚守铠甲");
    装备触发效果显示("坚守铠甲", "初级装备", 0, 双语("坚守!", "Hold!"));
    播放动画("DaiJi", true);
    释加护甲(100, "坚守铠甲", -1, -1, false);
    坚守铠甲 = 2;
    co_await wait(3);
    // Back to 1, the value at which 普攻触发装备 counts hits towards the next hold; at 2 the count
    // rests.
    坚守铠甲 = 1;
    if (!有人阵亡() && !大招进行中())
        播放动画("VKR_GongJi01", true);
}

Routine 单位::增伤百分比持续几秒(int 百分比)
{
    全部伤害提升百分比 += float(百分比);
    co_await wait(1.5);
    全部伤害提升百分比 -= float(百分比);
}

Routine 单位::魔能护盾触发(int 减伤百分比)
{
    auto& foe = *对方单位数据调用;
    装备触发效果显示("魔能护盾", "传说装备", 减伤百分比, 双语("减伤", "% guard"));
    foe.全部伤害提升百分比 -= float(减伤百分比);
    co_await wait(5);
    foe.全部伤害提升百分比 += float(减伤百分比);
}

Routine 单位::免疫控制时间(int 几秒)
{
    // The fade started at the end of an earlier immunity may still be running and would pull the
    // alpha set below back to 0.
    engine::kill_tweens(免疫控制BUFF);
    免疫控制BUFF.active = true;
    免疫控制BUFF.alpha = 1;
    免疫控制BUFF.scale = {2, 2, 2};
    免疫控制 = true;
    co_await wait(几秒);
    免疫控制 = false;
    engine::tween(免疫控制BUFF).fade(0, 0.5);
}

Routine 单位::提升暴击率3秒()
{
    // Copied before the wait, so that the same amount is taken back even if 暴击率提升三秒 changes
    // meanwhile.
    const float bonus = float(暴击率提升三秒);
    暴击率 += bonus;
    刷新面板(面板::暴击);
    co_await wait(3);
    暴击率 -= bonus;
    刷新面板(面板::暴击);
}

Routine 单位::触发金钱诱惑()
{
    auto& tempter = *对方单位数据调用;
    tempter.展示("金钱诱惑技能");
    tempter.金钱诱惑 = 0;
    co_await wait(0.2);
    tempter.金钱诱惑 = 1;
    角色受伤(200, 伤害::法术, "", 12, 21);
}

Routine 单位::触发浑浊倒计时(int 恢复数值)
{
    对方单位数据调用->浑浊破甲 = 0;
    co_await wait(3);
    对方单位数据调用->浑浊破甲 = 恢复数值;
}

// The echo gives back what life was lost and won while it lasted.
Routine 单位::生命回响状态持续()
{
    co_await wait(2.5);
    生命回响状态中 = 0;
    if (有人阵亡())
        co_return;
    展示(卡名(1, 22));
    if (生命回响累计生命计算结果 < 0)
        角色受伤(float(-生命回响累计生命计算结果), 伤害::神圣, "生命回响累计生命计算结果", 1, 22);
    else if (生命回响累计生命计算结果 > 0)
        释加恢复(生命回响累计生命计算结果, true, 1, 22);
}

Routine 单位::刃铠倒计时()
{
    展示("刃铠");
    装备触发效果显示("刃铠", "高级装备", 0, 双语("刃铠", "Blades"));
    刃铠 = 2;
    co_await wait(2);
    刃铠 = 0;
}

Routine 单位::折射倒计时()
{
    闪避率 += 70;
    刷新面板(面板::闪避);
    co_await wait(3);
    if (!开始战斗判定)
        co_return;
    闪避率 -= 70;
    刷新面板(面板::闪避);
}

Routine 单位::无敌触发(float 持续时间)
{
    免疫控制 = 无敌状态判定 = true;
    co_await wait(持续时间);
    免疫控制 = 无敌状态判定 = false;
}

Routine 单位::最终防御每秒消耗一次()
{
    for (int second = 0; second < 3; ++second) {
        co_await wait(1);
        护甲进行减损();
    }
    最终防御触发护甲不衰减 = 0;
}

Routine 单位::沉默触发(float 持续时间)
{
    沉默状态判定 = true;
    co_await wait(持续时间);
    沉默状态判定 = false;
}

Routine 单位::无敌斩冷却()
{
    // Raised before the first wait, as 攻击目标触发效果 starts this routine only at 0. Five strikes take
    // one second and the pause four, so the next start is five seconds away.
    无敌斩内置CD = 5;
    const std::string name = 卡名(0, 22);
    for (int strike = 0; strike < 5; ++strike) {
        co_await wait(0.2);
        触发黛丝音符();
        对方单位数据调用->角色受伤(计算当前攻击伤害(), 伤害::物理, name, 0, 22);
    }
    co_await wait(4);
    无敌斩内置CD = 0;
}

Routine 单位::额外攻击一次时间判定(float 间隔)
{
    攻击有100连续攻击判定 = 1;
    co_await wait(间隔);
    攻击有100连续攻击判定 = 0;
}

Routine 单位::受伤额外攻击一次时间判定(float 间隔)
{
    受伤有100连续攻击判定 = 1;
    co_await wait(间隔);
    受伤有100连续攻击判定 = 0;
}

Routine 单位::正义之剑内置CD(float 间隔)
{
    // The sword is put away for the pause, so 正义之剑 reads 0 meanwhile. The copy keeps the sign,
    // which tells the plain sword from the cursed one.
    const int sword = std::exchange(正义之剑反击攻击, 0);
    co_await wait(间隔);
    正义之剑反击攻击 = sword;
}

Routine 单位::持久破甲时间控制(float 持续时间)
{
    co_await wait(持续时间);
    持久破甲 = 0;
}

Routine 单位::闪避提升攻击控制()
{
    // Each dodge adds 6 up to the cap: with a cap of 20 the sum goes 6, 12, 18, 20. 闪避添加其他流派效果
    // restarts the routine, so the whole sum falls at once, three seconds after the last dodge.
    闪避提升攻击累计 = std::min(闪避3秒内提升攻击, 闪避提升攻击累计 + 6);
    刷新面板(面板::攻击);
    co_await wait(3);
    闪避提升攻击累计 = 0;
    刷新面板(面板::攻击);
}

Routine 单位::普攻暴击提升攻击控制()
{
    普攻暴击提升攻击累计 = std::min(普攻暴击3秒内提升攻击, 普攻暴击提升攻击累计 + 6);
    刷新面板(面板::攻击);
    co_await wait(3);
    普攻暴击提升攻击累计 = 0;
    刷新面板(面板::攻击);
}

// Three quarters of a second of slow motion, in all arenas: time is one.
Routine 单位::反击特效调用相机显示()
{
    auto& governor = *斗技场总控调用;
    auto& foe = *对方单位数据调用;
    const bool soft = governor.设置按钮[设置项::反击闪白] == 1;
    auto& filter = soft ? governor.设置阴影状态 : governor.反击特效;
    // Stopping the old tween and zeroing x first keeps an interrupted lunge from leaving the
    // fighter off his place.
    auto lunge = [](单位& unit, float backwards, double seconds) {
        engine::kill_tweens(unit.身位);
        unit.身位.position.x = 0;
        engine::tween(unit.身位).move_x(backwards * 身后.在(unit.玩家几), seconds).yoyo(2);
    };

    lunge(*this, -30, 0.02);
    governor.特殊展示战斗情况不允许切换判定 = true;
    engine::time_scale() = 0.1f;
    屏幕震动(2);
    filter.on = true;
    filter.strength = 1;
    // Counted in real time, because the game's clock now runs at a tenth: 0.75 seconds of it would
    // last 7.5.
    co_await wait_real(0.75);
    filter.strength = soft ? 1 : 0;
    filter.on = false;
    engine::time_scale() = 1;
    lunge(foe, 100, 0.15);
    governor.特殊展示战斗情况不允许切换判定 = false;
}
