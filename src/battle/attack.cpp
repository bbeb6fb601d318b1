// The attack loop: animations back to back, whose events are the hits, throws and notes.

#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"
#include "match/controller.h"

float 战斗状态::计算当前攻击伤害() const
{
    return 苍固定提升攻击数值 + 基础攻击力 + float(普攻暴击提升攻击累计) + float(闪避提升攻击累计) + float(每次攻击提升攻击力数值)
        + float(粘液体质提升攻击力());
}

// One percent of the life limit times the multiplier: a limit of 2000 and a multiplier of 2 give
// 40. A negative 粘液体质 counts like a positive one.
int 战斗状态::粘液体质提升攻击力() const { return 粘液体质 == 0 ? 0 : 粘液提升效果翻倍 * (生命上限 / 20 * 20 / 100); }

// Starts one attack only. The animation's own events bring the hits, and its end event starts
// 每次攻击结束判断行为, which calls this again after the pause. An early return therefore stops the loop
// until something else starts it.
void VKR_战斗UI控制角色::一直进行普通攻击循环(int 攻击方式几)
{
    if (眩晕状态判定 || !开始战斗判定 || 大招进行中())
        return;
    播放阶段声音(攻击方式几 - 1);
    播放动画("VKR_GongJi0" + std::to_string(攻击方式几), false);
    // The speed is set before the bonus below grows, so each 25 counts from the next attack on.
    // From 0 the bonus reaches 100 after four attacks and stops there, which is 1.0 more speed.
    动画攻击速度计算调整();
    刷新面板(面板::攻速);
    if (攻击增加几攻速 > 0 && 攻击增加攻速累计 < 100)
        攻击增加攻速累计 += 25;
}

// Fury's pull on the speed fades as it grows.
static float 怒火攻速(float 怒火)
{
    // 500 fury gives 1, 750 gives 1.5 * 0.875 = 1.3125, and 1000 gives 2 * 0.75 = 1.5.
    float fading = 1;
    if (怒火 >= 2000)
        fading = std::max(0.66f - (怒火 - 2000) / 6000, 0.5f);
    else if (怒火 >= 1000)
        fading = 0.75f - (怒火 - 1000) / 3000;
    else if (怒火 > 500)
        fading = 1 - (怒火 - 500) / 2000;
    return 怒火 / 500 * fading;
}

float VKR_战斗UI控制角色::动画攻击速度计算调整()
{
    // The 1 is merely returned; the animation keeps the speed that it had.
    if (!开始战斗判定 || 眩晕状态判定 || 冰封状态 == 1)
        return 1;
    当前变化攻击速度 = 攻击速度 + float(攻击增加攻速累计) / 100;
    float speed = 当前变化攻击速度 + 苍固定提升攻速数值;
    if (热度值 > 0) {
        float fury = 怒火攻速(热度值);
        if (烈焰领域 >= 1)
            fury *= 1 + float(计算累计怒火流技能技能种数) / 20;
        // Fury goes in once here. A positive 热血头巾 then adds it a second time, and a negative one
        // takes it out again.
        speed += fury;
        if (热血头巾 >= 1)
            speed += fury;
        else if (热血头巾 <= -1)
            speed -= fury;
    } else if (热度值 < 0) {
        // A 冷霜值 of 500 halves the speed, and further frost slows it ever less, never down to 0.
        speed /= 1 + 冷霜值() / 500;
    }
    if (卓越匕首增加攻速 != 0)
        speed *= 1 + float(卓越匕首增加攻速) / 100;
    if (麻痹降低攻速 > 0)
        speed *= 1 - 麻痹降低攻速;
    // Kept between 0.4 and 4, then cut down to tenths: 1.27 becomes 1.2.
    speed = float(int(std::clamp(speed, 0.4f, 4.0f) * 10)) * 0.1f;
    改变角色动画播放速度(speed);
    return speed;
}

void VKR_战斗UI控制角色::改变角色动画播放速度(float 新的速度)
{
    // Figure and shadow share one speed so that they stay in step. While the speed is locked,
    // 动画攻击速度计算调整 still returns the new value, though it is not played.
    if (当前可否改变速度)
        角色_spine动画.time_scale = 角色阴影_spine动画.time_scale = 新的速度;
}

// Looks the animation's event up by name and runs its handler; an unknown name does nothing. The
// number is passed by reference, so a handler can change it for the caller.
void VKR_战斗UI控制角色::关于用户定义事件(const std::string& 事件, int& 数值)
{
    using 单位 = VKR_战斗UI控制角色;
    struct 动画事件 {
        std::string_view 名称;
        void (*处理)(单位&, int&);
    };
    static constexpr 动画事件 events[] = {
        {"Tu", [](单位& u, int&) { u.展示("Tu"); }},
        {"Ka", [](单位& u, int&) { u.上弹(); }},
        {"TanShe", [](单位& u, int& note) { u.弹出音符(note); }},
        {"TouZhi", [](单位& u, int& n) { u.播放阶段声音(n + 1), u.投掷动画延迟造成伤害(1, true); }},
        {"TouZhi2", [](单位& u, int& n) { u.播放阶段声音(n + 1), u.投掷动画延迟造成伤害(2, true); }},
        {"ShangHai",
            [](单位& u, int& n) {
                // An event with 0 counts as hit 1. Hits 1 and 2 play the sounds 2 and 3, and later
                // hits play 2 again.
                n = std::max(n, 1);
                u.播放阶段声音(n <= 2 ? n + 1 : 2);
                u.普通攻击对敌人造成伤害(n);
            }},
        {"TeXiao", [](单位& u, int&) { u.当前角色 == "屠夫" ? u.展示("大招") : void(); }},
        {"DaZhaoShangHai", [](单位& u, int& hit) { u.大招生效(hit); }},
        {"GongJiJieShu", [](单位& u, int&) { u.start(&单位::每次攻击结束判断行为); }},
    };
    for (const auto& event : events)
        if (event.名称 == 事件)
            return event.处理(*this, 数值);
}

void VKR_战斗UI控制角色::上弹()
{
    释加怒火(上弹提升怒火 + 20, "上膛", -1, -1, false);
    展示("Ka");
}

void VKR_战斗UI控制角色::弹出音符(int 音符)
{
    播放阶段声音(音符 + 1);
    // When the player plays the music himself, the note goes to the music mode and no projectile
    // is started here.
    if (黛丝由玩家弹奏())
        斗技场总控调用->黛丝音乐模式开关调用->射出音符(音符);
    else
        弹射动画延迟造成伤害(技能名::普攻, 音符, false);
}

engine::Routine VKR_战斗UI控制角色::每次攻击结束判断行为()
{
    if (!开始战斗判定)
        co_return;
    const float pause = 攻击后停顿();
    // Cleared before the wait so that afterwards it tells whether an ultimate began during the
    // pause. In that case this routine ends without starting another attack.
    待机期间释放了大招判定 = false;
    if (pause != 0 && !大招进行中()) // a wave's way back may find the next one begun
        播放动画(当前角色 == "黛丝" ? "VKR_GongJi00" : "DaiJi", true);
    co_await wait(pause);
    if (有人阵亡() || 待机期间释放了大招判定)
        co_return;
    if (恶将暴击触发致命滚刀 > 0)
        滚刀触发状态判定 = 0;
    大招施放中判定 = 0;
    一直进行普通攻击循环(下次攻击方式());
}

float VKR_战斗UI控制角色::攻击后停顿() const
{
    // A negative interval counts as 0 before the extras are added. An interval of 0.2 with 静蓄反击
    // and a distance of 2 gives 0.2 + 0.5 + 1 = 1.7 seconds, or 1.1 when the distance weighs 0.2 a
    // step.
    float pause = std::max(攻击间隔, 0.0f);
    if (静蓄反击 > 0)
        pause += 0.5f;
    if (破魔缠身 > 0)
        pause += 0.3f;
    if (大比兜当前距离 > 0)
        pause += float(大比兜当前距离) * (大比兜降低距离影响攻击间隔 > 0 ? 0.2f : 0.5f);
    return pause;
}

int VKR_战斗UI控制角色::下次攻击方式()
{
    // Drawn before the hero is looked at, so this call to the random stream is made whoever
    // fights.
    const bool second = 抽中(30, 随机流::攻击方式);
    if (当前角色 == "伶") {
        // A charged slash is always attack 2; the last ultimate may still owe some.
        const bool owed = 伶大招连续释放几次被动 > 0;
        // An owed slash is used up even when the draw alone would have given one.
        if (owed)
            --伶大招连续释放几次被动;
        伶蓄力状态 = second || owed;
        return 伶蓄力状态 ? 2 : 1;
    }
    if (当前角色 == "鹿大师")
        return 鹿大师隔山打牛 > 0 && 宠物[0].存活() ? 2 : 1;
    return second ? 2 : 1;
}

void VKR_战斗UI控制角色::普通攻击对敌人造成伤害(int 攻击类型几)
{
    if (有人阵亡())
        return;
    auto& foe = *对方单位数据调用;
    // A factor on the damage: with 攻击1动画间隔 at 1.2 and an attack of 50, hit 1 deals 60. Hits other
    // than 1 and 2 use 1.
    const float length = 攻击类型几 == 1 ? 攻击1动画间隔 : 攻击类型几 == 2 ? 攻击2动画间隔 : 1;
    if (auto* companion = 弹道控制脚本->大比兜技能特效[玩家几].get(); companion && 当前角色 == "大比兜之祖") {
        if (大比兜当前距离 < 3 || 不大比兜攻击眩晕 != 0) {
            companion->攻击动画();
            播放音效判定("大比兜激光命中音效");
        } else {
            start(&VKR_战斗UI控制角色::大比兜触发);
        }
    }
    // Hit 2 shows the beam and goes on to the normal damage, while hit 3 ends here with the beam
    // alone.
    if (当前角色 == "克苏鲁之眼" && 攻击类型几 >= 2) {
        展示("克苏鲁之眼激光");
        if (攻击类型几 == 3)
            return;
    }
    展示招式("普攻");
    if (当前角色 == "莉莉嗒" && 攻击类型几 <= 2)
        莉莉嗒剑痕(攻击类型几);
    const float attack = 计算当前攻击伤害(); // with what her swords have just added
    // While the pet lives it takes the plain attack value itself and the foe takes four times as
    // much, without the length factor and as physical damage.
    if (当前角色 == "鹿大师" && 鹿大师隔山打牛 > 0 && 宠物[0].存活()) {
        宠物[0].宠物分担伤害(attack);
        foe.角色受伤(4 * attack, 伤害::物理, 技能名::普攻, -1, -1);
    } else {
        foe.角色受伤(length * attack, 普通攻击为魔法伤害 >= 1 ? 伤害::法术 : 伤害::物理, 技能名::普攻, -1, -1);
    }
    foe.角色受伤泛白();
}

void VKR_战斗UI控制角色::投掷动画延迟造成伤害(int 动作几, bool 可重复)
{
    struct 投掷 {
        std::string_view 角色;
        float 延迟;
        const char* 展示[2] = {}; // by attack; none: its projectile flies
    };
    static constexpr 投掷 throws[] = {
        {"史莱姆王", 0.25f, {"史莱姆王攻击", "史莱姆王攻击"}},
        {"水人", 0.25f, {"水人普通攻击", "水人普通攻击"}},
        {"机统", 0.4f, {"机统单次攻击", "机统单次攻击2"}},
        {"大主教", 0.25f, {"大主攻击命中", "大主攻击命中"}},
        {"爱丽丝", 0.7f},
        {"白夜", 0.3f},
        {"星月", 0.4f},
        {"翼", 0.25f},
        {"杜苟", 0.25f},
        {"耀", 0.25f},
    };
    const auto* row = std::find_if(std::begin(throws), std::end(throws), [this](const 投掷& t) { return t.角色 == 当前角色; });
    // A hero without a row throws with no delay and shows his projectile.
    const 投掷 thrown = row == std::end(throws) ? 投掷{当前角色, 0} : *row;
    const char* show = thrown.展示[动作几 - 1];
    if (!show)
        弹道类型技能展示通用调用(玩家几, 当前角色, 0);
    else
        展示(show);
    if (当前角色 == "耀")
        耀射箭(可重复);
    // The damage is fixed at the throw and cut to a whole number; a change of attack during the
    // delay no longer affects it.
    start(&VKR_战斗UI控制角色::延迟造成伤害, thrown.延迟, int(计算当前攻击伤害()), 伤害::物理, 技能名::普攻, 当前角色);
    if (抽中(星月普通攻击概率2次, 随机流::投掷))
        start(&VKR_战斗UI控制角色::延迟第二次附带射击, 0.15f);
}

engine::Routine VKR_战斗UI控制角色::延迟第二次附带射击(float 第二次延迟攻击时间)
{
    co_await wait(第二次延迟攻击时间);
    投掷动画延迟造成伤害(1, false);
}
