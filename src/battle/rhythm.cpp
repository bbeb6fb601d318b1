/*
 * Runs the strip on which the bard's notes are played. A launched note flies visibly and, by a
 * separate routine with the same flight time, hurts the opponent half-way, tapped or not. A tap
 * judges the tappable note furthest along: close to the line it flies again, otherwise the bard is
 * stunned and the combo ends. A note that reaches the end of its path is a miss, or a Perfect
 * during the ultimate's protection. 外部调用开始战斗 clears notes and counters, and 外部调用放弃点击 folds the
 * counters into the learned means.
 */
#include "battle/rhythm.h"

#include "battle/fighter.h"
#include "cards/shop_row.h"
#include "engine/keys.h"
#include "engine/layout.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "ui_text/feedback.h"

static constexpr float 判定线 = 380; // where on the strip a note is to be tapped

void VKR_05_音符调用::created() { active = false; }

void VKR_05_音符调用::开始移动(float 时间, int 等级, bool 金光判定)
{
    音符速度 = 时间;
    // A note in the first half of its flight has this flag down, so it can't be launched again.
    if (!是否可以点击触发)
        return;
    是金色音符判定 = 金光判定;
    scale = 金光判定 ? engine::Vec3(1.3f, 1.3f, 1) : engine::Vec3(1, 1, 1);
    金光音符.active = 金光判定;
    音符图片.sprite = engine::load<engine::Sprite>("特效/音符" + std::to_string(等级));
    active = true;
    是否可以点击触发 = false;
    // A timer left from an earlier flight would open the note too soon.
    cancel(&VKR_05_音符调用::可以点击);
    // Half the flight, the same moment at which 音符命中 hurts.
    after(时间 / 2, &VKR_05_音符调用::可以点击);
}

void VKR_05_音符调用::可以点击() { 是否可以点击触发 = true; }

void VKR_05_音符调用::沿路飞行(std::vector<engine::Vec3> 路径, float 时间, std::function<void()> 到达)
{
    engine::kill_tweens(*this);
    position = 路径.front();
    飞行 =
        engine::tween(*this).path(std::move(路径), 时间, engine::Path::smooth).ease(engine::Ease::linear).then(std::move(到达));
}

void VKR_05_音符调用::暂停(bool 停住)
{
    // The handle outlasts the flight, so active has to tell whether the note is still on the
    // strip.
    if (active && 飞行)
        飞行->pause(停住);
}

void VKR_05_音乐模式机制总控::created()
{
    active = false;
    点击区域.on_press = [this](engine::Vec2) { 点击节奏点判定(); };
    each_frame(&VKR_05_音乐模式机制总控::按键判定);
    each_frame(&VKR_05_音乐模式机制总控::让开摊位);
}

// An open stall has its prices where the strip lies; above the clock there is room, unless the standings are open.
void VKR_05_音乐模式机制总控::让开摊位()
{
    constexpr float 计时上方 = 802;
    const bool up = 摊位->visible() && 摊位->升起比例() > 0.5f && !排名->栏.visible();
    position.y = up ? 计时上方 : engine::laid_out(*this).y;
}

void VKR_05_音乐模式机制总控::按键判定()
{
    if (操作激活 && engine::key_pressed(' '))
        点击节奏点判定();
}

void VKR_05_音乐模式机制总控::外部调用开始战斗()
{
    操作激活 = true;
    空过次数 = Perfect次数 = Good次数 = 乱点次数 = 0;
    判定名称.alpha = 0;
    连击数.text.clear();
    for (auto& note : 音符池) {
        engine::kill_tweens(note);
        note.是否可以点击触发 = true;
        note.active = false;
    }
    active = true;
    播放讲解("音效/吉他音乐" + std::to_string(engine::random(1, 4)));
}

void VKR_05_音乐模式机制总控::外部调用放弃点击()
{
    操作激活 = false;
    // Once per fight: the counters are cleared only at the next start, and a second call would
    // count them twice.
    更新学习数据();
    active = false;
}

void VKR_05_音乐模式机制总控::射出音符(int 类型)
{
    音符飞行(类型 == 3 || (类型 == 2 && 锁定角色调用->对方单位数据调用->普攻击概率出金音符 == 1), false);
}

float VKR_05_音乐模式机制总控::飞行时间() const
{
    // 1.5 to 3.5 seconds, or 0.75 to 1.75 with the speed bonus.
    return engine::random(1.5f, 3.5f) * (锁定角色调用->黛丝音符伤害速度提升百分比 > 0 ? 0.5f : 1);
}

static void 弹奏(float 比例 = 1) { 播放场景音效("音效/吉他" + std::to_string(engine::random(1, 8)), 比例); }

void VKR_05_音乐模式机制总控::音符飞行(bool 金音符, bool 完美)
{
    const float seconds = 飞行时间();
    弹奏();
    for (auto& note : 音符池)
        if (!note.active) {
            开始飞行(note, seconds, 金音符);
            break;
        }
    // Started even when all twelve notes are busy, so a full strip costs the picture but not the
    // damage.
    start(&VKR_05_音乐模式机制总控::音符命中, seconds, 金音符, 完美);
}

void VKR_05_音乐模式机制总控::开始飞行(VKR_05_音符调用& 音符, float 时间, bool 金音符)
{
    std::vector<engine::Vec3> way{{-500, 0}, {-300, 30}, {-100, 0}, {100, -20}, {260, 10}, {判定线, 0}, {560, 0}};
    // Both middle points shift together; the line and the end stay put, so each flight crosses the
    // line at height 0.
    const float bend = float(engine::random(-40, 60));
    way[3].y += bend;
    way[4].y += bend;
    音符.开始移动(时间, engine::random(1, 4), 金音符);
    音符.沿路飞行(std::move(way), 时间, [this, &音符] {
        音符.是否可以点击触发 = true;
        音符漏掉(音符.是金色音符判定);
        // Hidden only after 音符漏掉, which may launch another note: still active, this one is passed
        // over, and the new flight isn't hidden here.
        音符.active = false;
    });
}

engine::Routine VKR_05_音乐模式机制总控::音符命中(float 时间, bool 金音符, bool 完美)
{
    co_await wait(时间 / 2);
    // Looked up after the wait, so the damage uses the values of that moment.
    auto& bard = *锁定角色调用;
    auto& foe = *bard.对方单位数据调用;
    if (完美)
        bard.黛丝计算恢复效果(金音符 ? 2 : 1, 1);
    if (!金音符) {
        foe.角色受伤(bard.计算当前攻击伤害() * bard.音符倍率(), 伤害::物理, 技能名::普攻, -1, -1);
        co_return;
    }
    foe.角色受伤(float(int(bard.大招倍率() * 60 * bard.音符倍率())), 伤害::法术, 技能名::心灵之音, -1, -1);
    foe.释加眩晕控制(bard.黛丝金色音符控制效果提升 > 0 ? 0.3f : 0.2f, 0, 技能名::心灵之音, -1, -1);
}

void VKR_05_音乐模式机制总控::弹回(VKR_05_音符调用& 音符, bool 金音符, bool 完美)
{
    const float seconds = 飞行时间();
    开始飞行(音符, seconds, 金音符);
    start(&VKR_05_音乐模式机制总控::音符命中, seconds, 金音符, 完美);
}

void VKR_05_音乐模式机制总控::点击节奏点判定()
{
    auto& bard = *锁定角色调用;
    if (bard.眩晕状态判定 || !bard.开始战斗判定)
        return;
    点击音乐动效.restart();
    VKR_05_音符调用* nearest = nullptr;
    for (auto& note : 音符池)
        if (note.active && note.是否可以点击触发 && (!nearest || note.position.x > nearest->position.x))
            nearest = &note;

    // Faster notes get more room: 3.5 seconds give a width of 1, 1.5 seconds give 1.6. The limit
    // of 80 then becomes 128, and the Perfect limit of 10 becomes 16.
    const float width = nearest ? (3.5f - nearest->音符速度) * 0.3f + 1 : 0;
    const float off = nearest ? std::abs(nearest->position.x - 判定线) : 0;
    const bool safe = bard.黛丝大招期间Perfect判定 == 2;
    if (!nearest || off > 80 * width) {
        if (safe)
            return;
        ++乱点次数;
        bard.释加眩晕控制(0.2f, 0, 技能名::心灵之音, -1, -1);
        bard.黛丝音符连击层数 = 0;
        return 判定("Fail");
    }
    const bool perfect = off <= 10 * width;
    const bool golden = nearest->是金色音符判定 || bard.黛丝大招期间全部金音符 == 2;
    弹奏(perfect ? 1.5f : 1);
    // Under protection a Good tap counts and reads as Perfect, but 弹回 still gets the true result,
    // so the healing half-way needs a real one.
    ++(perfect || safe ? Perfect次数 : Good次数);
    连击(perfect || safe ? "Perfect" : "Good");
    弹回(*nearest, golden, perfect);
}

void VKR_05_音乐模式机制总控::音符漏掉(bool 金音符)
{
    auto& bard = *锁定角色调用;
    // Protected, a missed note heals at once, and while the strip is in use another is sent off as
    // Perfect.
    if (bard.黛丝大招期间Perfect判定 == 2) {
        const bool golden = 金音符 || bard.黛丝大招期间全部金音符 == 2;
        弹奏(1.5f);
        ++Perfect次数;
        连击("Perfect");
        bard.黛丝计算恢复效果(golden ? 2 : 1, 1);
        if (操作激活)
            音符飞行(golden, true);
        return;
    }
    bard.音符失误(金音符); // still with the combo that it ends
    bard.黛丝音符连击层数 = 0;
    // Notes that land after a death don't count as dropped.
    if (bard.有人阵亡())
        return;
    ++空过次数;
    判定("Drop");
}

void VKR_05_音乐模式机制总控::连击(const char* 名称)
{
    ++锁定角色调用->黛丝音符连击层数;
    判定(名称);
}

void VKR_05_音乐模式机制总控::判定(const char* 名称)
{
    const std::string_view word = 名称;
    const bool missed = word == "Fail" || word == "Drop";
    if (missed)
        播放场景音效("音效/失误" + std::to_string(engine::random(1, 5)));
    判定名称.text = word;
    判定名称.color = missed ? engine::Color() : engine::Color(1, 178 / 255.0f, 0);
    // Restarted, so that the end of an earlier word's two seconds doesn't blank this one.
    restart(&VKR_05_音乐模式机制总控::显示两秒);
}

engine::Routine VKR_05_音乐模式机制总控::显示两秒()
{
    const int combo = 锁定角色调用->黛丝音符连击层数;
    判定名称.alpha = 1;
    连击数.text = combo > 1 ? std::to_string(combo) : "";
    co_await wait(2);
    判定名称.alpha = 0;
    连击数.text.clear();
}

void VKR_05_音乐模式机制总控::开始自动战斗状态()
{
    播放场景音效("音效/连击状态开始");
    乐谱底部.material.name = "吉他弹唱SHADER";
}

void VKR_05_音乐模式机制总控::关闭自动状态()
{
    播放场景音效("音效/连击状态结束");
    乐谱底部.material = {};
}

void VKR_05_音乐模式机制总控::全体可用音符暂停()
{
    for (auto& note : 音符池)
        note.暂停(true);
}

void VKR_05_音乐模式机制总控::全体可用音符开始移动()
{
    for (auto& note : 音符池)
        note.暂停(false);
}

// How well the player plays, as a running mean by rounds: other people's matches play this bard by it.
void VKR_05_音乐模式机制总控::更新学习数据()
{
    auto& learned = 总督调用->角色特殊数据存储;
    const int round = 总督调用->当前战斗回合数;
    if (round < 1 || learned.size() < 8)
        return;
    // Rounds 1 to 5, 6 to 10, 11 to 15 and the rest have a mean each. Round 7 is number 2 of
    // bracket 1; round 23 is number 8 of bracket 3.
    const int bracket = std::min((round - 1) / 5, 3), number = round - 5 * bracket;
    // Three stray taps weigh as one note: 2 dropped, 5 Perfect, 2 Good and 3 stray give 200 / 10 =
    // 20 percent.
    const int dropped = 100 * 空过次数 / std::max(1, 空过次数 + Perfect次数 + Good次数 + 乱点次数 / 3);
    const int good = 100 * Good次数 / std::max(1, Good次数 + Perfect次数);
    // At number 3 a mean of 30 and a value of 60 give (30 * 2 + 60) / 3 = 40. Number 1 overwrites
    // what was there.
    const auto learn = [number](int& mean, int value) { mean = (mean * (number - 1) + value) / number; };
    learn(learned[bracket], dropped);
    learn(learned[bracket + 4], good);
}
