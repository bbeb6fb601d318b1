// The way of one hit, second half: armour, counter-attack, multipliers, shields and shares, and what is left of it.

#include "battle/hit.h"

#include "hud/combat_log.h"
#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "hud/statistics.h"
#include "match/controller.h"
#include "ui_text/language.h"

void VKR_战斗UI控制角色::护甲抵挡(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    // Of a hit of 600 against 100 armour, a factor of 3 takes off 300. The armour is then gone, so
    // the subtraction further down finds none left to count again.
    if (护甲超5倍时增倍抵消 >= 1 && 护甲值 != 0 && 击.数值 >= 5 * 护甲值) {
        展示("珂丽娜被动触发特效");
        击.数值 -= 护甲值 * float(护甲超5倍时增倍抵消);
        护甲值 = 0;
        设置显示buff状态();
    }
    const float light = 抽中(光之盾固值减伤, 随机流::受击) ? 500 : 0;
    // Armour below zero is armour break and makes the hit larger: at -50, a hit of 200 becomes
    // 250. The attacker's fixed break is set against armour in the same sum, 1.6 times as strong
    // with 破魔缠身.
    击.数值 -=
        light + 护甲值 + float(固定护甲减伤效果) - (attacker.破魔缠身 >= 1 ? 1.6f : 1.0f) * float(attacker.固定破甲增伤效果);
    // Comes on top of the break already counted: at -100 armour and 50 percent, a bullet gains
    // another 50.
    if (击.子弹 && 护甲值 < 0 && attacker.子弹对破甲提升百分比 >= 1)
        击.数值 -= 护甲值 * float(attacker.子弹对破甲提升百分比) / 100;
    if (击.技能 == 技能名::机械枪生命 && attacker.生命上限子弹等级 >= 1)
        击.数值 += 当前生命值 * float(attacker.生命上限子弹等级) / 100;
    if (击.普攻伤害 && attacker.板上定钉 >= 1)
        击.数值 -= 0.5f * 闪避率;
    if (击.普攻伤害 && 板上定钉 < 0)
        击.数值 -= 0.5f * 闪避率;
}

void VKR_战斗UI控制角色::完美抵挡(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (完美抵挡降低敌人本场暴伤 > 0) {
        attacker.暴击率 -= 2;
        attacker.刷新面板(面板::暴击);
    }
    // A reply carries the name 完美抵挡 and is itself not answered, so two fighters who both have this
    // cannot throw replies back and forth.
    if (完美抵挡伤害造成伤害 > 0 && 击.技能 != 技能名::完美抵挡 && 完美抵挡伤害CD == 0) {
        展示("完美抵挡");
        start(&VKR_战斗UI控制角色::虎喵完美抵挡内置CD);
        attacker.角色受伤(0.2f * std::max(护甲值, 0.0f) + 完美抵挡伤害造成伤害, 伤害::物理, 技能名::完美抵挡, -1, -1);
    }
    // The blocked hit still enters the attacker's statistics, with zero damage.
    attacker.战斗数据传输->添加伤害类型战斗数据(场地() - 1, std::string(击.技能), std::string(击.类型), 0, 0, 击.流派, 击.技能几);
    击.数值 = 0;
    抵挡演示();
}

void VKR_战斗UI控制角色::抵挡之后(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (击.子弹 && attacker.创伤增伤伤害 >= 1) {
        // The sum grows before it is added: starting from zero with 10 for each bullet, the first
        // gains 10, the second 20, the third 30.
        当前创伤累计数值 += attacker.创伤增伤伤害;
        击.数值 += float(当前创伤累计数值);
    }
    // The sign of an item's value tells whom it serves: positive heals the one who was hit,
    // negative the attacker. The chance and the amount are the same both ways.
    if (装备抽中(受伤25概率恢复生命, 25, 随机流::受击))
        (受伤25概率恢复生命 > 0 ? *this : attacker).释加恢复(std::abs(受伤25概率恢复生命), true, 非卡牌来源, 治疗来源::狗骨头);
}

// Armour and armour break wear off with every hit.
void VKR_战斗UI控制角色::护甲进行减损()
{
    // Armour of 10000 or more does not wear off, and armour break stays for as long as the
    // opponent has 持久破甲.
    const bool lasting = 护甲值 == 0 || 护甲值 >= 10000 || (护甲值 < 0 && 对方单位数据调用->持久破甲 != 0);
    if (!lasting) {
        float cleansed = 0;
        if (护甲值 < 0) {
            const float faster = float(破甲衰减比率增加) / 100;
            // Taken from the old value, so it has to come before the multiplication. At -200
            // armour and 10 percent faster decay, 80 is cleansed and -120 remains.
            cleansed = -护甲值 * (0.3f + faster);
            护甲值 *= 0.7f - faster;
        } else {
            损耗护甲(0.3f);
        }
        // Shares of a rest would go on for ever, so less than 1 counts as nothing.
        if (std::abs(护甲值) < 1)
            护甲值 = 0;
        大护甲状态.active = 护甲值 > 100;
        大破甲状态.active = 护甲值 < -100;
        异常转化(cleansed);
        设置显示buff状态();
    }
    // Asked even when this hit wore nothing off, because an earlier loss may have left 100 or more
    // on the count.
    光之盾反击();
}

// With the holy shield, armour wears off with time instead.
void VKR_战斗UI控制角色::圣盾装备仅护甲进行减损()
{
    // Armour break does not fade on this way; only armour above zero wears off.
    if (护甲值 <= 0)
        return;
    损耗护甲(0.35f);
    if (护甲值 < 1)
        护甲值 = 0;
    大护甲状态.active = 护甲值 > 100;
    设置显示buff状态();
    光之盾反击();
}

void VKR_战斗UI控制角色::损耗护甲(float 比率)
{
    // With a rate of 0.3 and 10 percent less wear, 200 armour loses 40.
    const float loss = 护甲值 * (比率 - float(护甲削减百分比降低) / 100);
    if (光之盾固值减伤 >= 1)
        累计损失护甲100判定 += int(loss);
    护甲值 -= loss;
}

// Every 100 armour lost, the light shield cleanses its holder and strikes.
void VKR_战斗UI控制角色::光之盾反击()
{
    if (光之盾固值减伤 < 1 || 累计损失护甲100判定 < 100)
        return;
    // One strike for each call: of 250 counted, 150 wait for the next. The count is lowered before
    // the strike, so whatever the strike sets off finds it already paid.
    累计损失护甲100判定 -= 100;
    float cleansed = 0;
    if (护甲值 < 0) {
        cleansed = -0.3f * 护甲值;
        释加护甲(int(cleansed), "光之盾", 11, 22, true);
    }
    if (热度值 < 0)
        释加怒火(int(-0.3f * 热度值), "光之盾", 11, 22, true);
    if (中毒值 > 0) {
        统计(&VKR_统计数据面板控制模块::抵抗中毒战斗数据, "光之盾", 0.3f * 中毒值, 11, 22);
        cleansed += 0.3f * 中毒值;
        中毒值 = std::trunc(中毒值) * 0.7f;
    }
    异常转化(cleansed);
    对方单位数据调用->角色受伤(100, 伤害::法术, "光之盾", 11, 22);
}

// False means that a counter or 保护葫芦 swallowed the hit. True means that it landed, even if nothing
// was left of it. The order of the steps decides what each one sees, since they change the same
// number in turn.
bool VKR_战斗UI控制角色::结算伤害(一击& 击)
{
    if (击.物理或法术()) {
        滚刀肉吸血(击);
        if (反击吸收(击))
            return false;
    }
    if (受伤30概率恢复召唤生命值 >= 1 && 抽中(30, 随机流::受击))
        恢复召唤单位(受伤30概率恢复召唤生命值);
    击.数值 *= 1 + 结算伤害加成(击);
    // Shares that add up to -1 or less would turn the hit into a gain of life, so it ends at zero,
    // before the guards below are spent on it.
    if (击.数值 <= 0) {
        击.数值 = 0;
        return true;
    }
    // The cap comes before 葫芦抵挡, so a hit that it brings below 100 does not use that up.
    刃铠能源与上限(击);
    if (葫芦抵挡(击))
        return false;
    if (击.类型 != 伤害::神圣) {
        if (伶蓄力状态 >= 1 && 伶蓄力中受伤减少百分比 >= 1)
            击.数值 *= float(100 - 伶蓄力中受伤减少百分比) / 100;
        召唤单位分担(击);
        酒池吸收(击);
    }
    // While this state lasts, the damage goes to its own account. Life stays as it is, and neither
    // loss effects nor statistics follow.
    if (生命回响状态中 != 0) {
        生命回响累计生命计算结果 -= int(击.数值);
        return true;
    }
    if (击.类型 == 伤害::中毒)
        击.数值 = std::max(击.数值 + float(对方单位数据调用->中毒结算伤害增加), 0.0f);
    珂丽娜吸收(击);
    if (击.类型 != 伤害::神圣)
        累计损失生命(int(std::min(击.数值, float(生命上限))));
    受伤触发与飘字(击);
    神圣吸血(击);
    if (有人阵亡()) // of what the hit has set off: it takes no life any more
        return true;
    // Recorded before the life is taken, so the armour and the life in the log are those that the
    // hit met.
    伤害统计(击);
    const bool spared = 击.技能 == 技能名::鸡总震荡 && 玩家几 == 1 && 当前生命值 > 对方单位数据调用->当前生命值;
    通用角色_损失生命值(击.数值, !spared, 击.技能);
    if (击.数值 >= 4000 && 对方单位数据调用->是本地玩家())
        斗技场总控调用->解锁成就(成就号::认真一击, "认真一击", "单次伤害超过4000");
    return true;
}

bool VKR_战斗UI控制角色::反击吸收(const 一击& 击)
{
    // Once the bonus has reached 强制释放条件, the counter goes off with an empty bar and even under a
    // stun.
    const bool forced = 反击伤害条件限制 >= 1 && 强制释放条件 >= 1 && 反击增伤 >= 强制释放条件;
    if (!forced) {
        if (反击能量 < 反击触发能量() || 眩晕状态判定)
            return false;
        if (反击伤害条件限制 < 1) {
            飘字(双语("反击", "Counter"));
            触发反击技能及特效显示(击.数值, 击.类型);
            return true;
        }
        // A full bar can be held back for a hit worth it. With a limit of 500 and a forced release
        // at 600, a hit of 300 against 2000 life and a bonus of 200 waits; against 250 life it
        // would kill, so the counter is released.
        if (击.数值 < float(反击伤害条件限制) && 反击增伤 < 强制释放条件 && 当前生命值 >= 击.数值)
            return false;
    }
    触发反击技能及特效显示(击.数值, 击.类型);
    飘字(双语("灵击易动", "Spirit Strike"));
    return true;
}

void VKR_战斗UI控制角色::恢复召唤单位(int 恢复生命值)
{
    for (auto& summon : 宠物)
        if (summon.存活())
            summon.宠物恢复生命值(float(恢复生命值), false);
}

// The sum of all shares by which this hit grows or shrinks; stuns, energy and the combo that hang on them happen on the way.
float VKR_战斗UI控制角色::结算伤害加成(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    float sum = 0;
    if (attacker.损失生命增伤百分比 >= 1 && attacker.失血比例() > 0)
        sum = attacker.失血比例() * float(attacker.损失生命增伤百分比) / 10;
    // For the same value and the same loss of life, this takes off half as much as the attacker's
    // share adds.
    if (损失生命减伤百分比 >= 1 && 失血比例() > 0)
        sum -= 失血比例() * float(损失生命减伤百分比) / 20;
    if (击.普攻伤害) {
        static constexpr float by_distance[] = {0, 1, 3, 7};
        if (attacker.扳指 >= 1 && 眩晕状态判定)
            sum += 0.75f;
        // A distance of 2 adds 3, which alone makes the blow four times as strong. The clamp keeps
        // the index inside the table.
        if (attacker.大比兜距离越近伤害越高 >= 1)
            sum += by_distance[std::clamp(attacker.大比兜当前距离, 0, 3)];
        if (attacker.不大比兜攻击眩晕 >= 1 && attacker.大比兜当前距离 >= 1 && attacker.抽中(50, 随机流::受击))
            释加眩晕控制(1, 4, "大比兜", -1, -1);
    }
    if (击.类型 == 伤害::法术) {
        if (滚刀肉期间法术伤害降低 >= 1 && 滚刀触发状态判定 == 1)
            sum -= 0.6f;
        if (attacker.魔力法杖 >= 1)
            attacker.恢复蓝量(2);
        // Both percentages are multiplied with each other and only then turned into a share: 20
        // less and 50 more give 0.8 * 1.5 - 1 = 0.2.
        sum += (1 - float(受到魔法伤害降低百分比) / 100) * (1 + float(attacker.造成魔法伤害百分比增加) / 100) - 1;
        if (attacker.魔力法杖 < 0)
            attacker.恢复蓝量(-2);
    }
    if (击.类型 == 伤害::物理)
        sum += (1 - float(受到物理伤害降低百分比) / 100) * (1 + float(attacker.造成物理伤害百分比增加) / 100) - 1;
    if (双刃斧提伤 > 0 || attacker.双刃斧提伤 >= 1)
        sum += 0.3f;
    if (attacker.眩晕状态伤害提升百分比 >= 1 && 眩晕状态判定)
        sum += float(attacker.眩晕状态伤害提升百分比) / 100;
    if (击.类型 == 伤害::中毒) {
        // Poison knows only its own multiplier and what follows.
        sum = attacker.敌人损失百分比增加中毒效果 >= 1 && 失血比例() > 0
            ? 失血比例() * float(attacker.敌人损失百分比增加中毒效果) * 0.01f
            : 0;
    } else if (击.技能 != 技能名::宠物攻击) {
        attacker.连击次数显示控制->添加一次连击次数(场地在屏幕上());
    }
    if (attacker.随着时间增加整体伤害提升百分比 > 0)
        sum += attacker.随着时间增加整体伤害提升百分比 / 100;
    return sum + attacker.全部伤害提升百分比 / 100;
}

void VKR_战斗UI控制角色::刃铠能源与上限(一击& 击)
{
    // Of 500, 200 go back and 300 stay. The returned hit bears the name 刃铠, which keeps it from
    // being returned again.
    if (刃铠 == 2 && 击.物理或法术() && 击.技能 != 技能名::刃铠) {
        对方单位数据调用->角色受伤(0.4f * 击.数值, 伤害::法术, 技能名::刃铠, -1, -1);
        击.数值 *= 0.6f;
    }
    // A maximum life under 1000 counts as 1000: at 20 percent, a fighter with 800 can lose 200 to
    // one hit, not 160.
    if (每次受到伤害不超过百分比 > 0)
        击.数值 = std::min(击.数值, 每次受到伤害不超过百分比 * float(std::max(生命上限, 1000)) / 100);
    // Here a 能源CD other than zero means ready. Only hits above 100 qualify, so taking 100 off
    // leaves something: 150 becomes 50. With a negative value the hit grows by 100 instead.
    if (能源回蓝 != 0 && 能源CD != 0 && 击.数值 > 100 && 击.类型 != 伤害::神圣 && !放完大招限制回蓝) {
        const bool good = 能源回蓝 > 0;
        装备触发效果显示("能源", "高级装备", 0, good ? 双语("能量+10", "+10 energy") : 双语("能量-10", "-10 energy"));
        能源CD = 0;
        击.数值 += good ? -100 : 100;
        恢复蓝量(float(能源回蓝));
    }
}

bool VKR_战斗UI控制角色::葫芦抵挡(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (击.数值 < 100)
        return false;
    // The fighter's own 保护葫芦 goes first. A negative one on the attacker blocks the attacker's hit,
    // and the cooldown falls on whoever holds it.
    auto* holder = 保护葫芦 >= 1 && 保护葫芦CD <= 0         ? this
        : attacker.保护葫芦 < 0 && attacker.保护葫芦CD <= 0 ? &attacker
                                                            : nullptr;
    if (!holder)
        return false;
    飘字(双语("免疫", "Immune"));
    holder->装备触发效果显示("保护葫芦", "初级装备", 0, 双语("完全抵挡", "Blocked"));
    holder->保护葫芦CD = 20;
    return true;
}

void VKR_战斗UI控制角色::召唤单位分担(一击& 击)
{
    int living = 0;
    bool stronger = false;
    for (auto& summon : 宠物)
        if (summon.存活()) {
            ++living;
            stronger |= summon.当前血量值 > 当前生命值;
        }
    if (living == 0)
        return;
    const float share = 召唤超过英雄血量提升分担率 >= 1 && stronger ? 0.8f : 0.5f;
    // With two living summons and the half share, a hit of 900 puts 225 on each and leaves 450.
    // One summon with more life than the fighter raises the share to 0.8 for all of them.
    const float each = 击.数值 * share / float(living);
    for (auto& summon : 宠物) {
        if (!summon.存活())
            continue;
        float damage = each * (1 + float(对方单位数据调用->敌方召唤受伤提升百分比) / 100) - float(召唤单位伤害减少固值);
        if (骑士长召唤分担伤害与等级挂钩 >= 1 && 玩家当前召唤等级 >= 1)
            damage -= float(骑士长召唤分担伤害与等级挂钩 * 玩家当前召唤等级);
        damage = std::max(damage, 0.0f);
        // Only the first slot can come back, and only once, since the percentage is cleared. It
        // returns with at least 1 life and takes nothing from this hit.
        if (&summon == &宠物[0] && summon.当前血量值 <= damage && 召唤阵亡复活生命百分比 >= 1) {
            if (场地在屏幕上())
                summon.宠物召唤出现特效();
            summon.当前血量值 = std::max(summon.最大生命值 * float(召唤阵亡复活生命百分比) / 100, 1.0f);
            召唤阵亡复活生命百分比 = 0;
            damage = 0;
        }
        summon.宠物分担伤害(damage);
    }
    // The fighter is relieved of the full share, whatever the summons really took. What their
    // reductions saved does not fall back on him.
    击.数值 *= 1 - share;
}

// What a loss sets off comes before the life is taken, and may be a greater loss again. Together they count for no more than
// the unit has to lose.
void VKR_战斗UI控制角色::累计损失生命(int 损失生命)
{
    const int outer = 结算中的损失;
    // With a maximum life of 1000 and 700 already being counted further out, a loss of 600 counts
    // as 300.
    损失生命 = std::min(损失生命, std::max(生命上限 - outer, 0));
    结算中的损失 += 损失生命;
    生命损失200累计计算 += 损失生命;
    // Exactly 200 is not yet enough. 450 sets the effect off twice and leaves 50. The rest is
    // stored before the call, because the effect may cause a loss that comes back here.
    if (生命损失200累计计算 >= 201) {
        const int times = 生命损失200累计计算 / 200;
        生命损失200累计计算 -= 200 * times;
        损失200生命触发其他流派效果(times);
    }
    生命损失400累计计算 += 损失生命;
    if (生命损失400累计计算 >= 401) {
        const int times = 生命损失400累计计算 / 400;
        生命损失400累计计算 -= 400 * times;
        损失400生命触发其他流派效果(times);
    }
    结算中的损失 = outer;
}

void VKR_战斗UI控制角色::受伤触发与飘字(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    const bool poison = 击.类型 == 伤害::中毒;
    if (!poison)
        受伤添加流派效果事件(击.类型);
    else if (attacker.屠夫中毒嗜取生命 >= 1)
        attacker.释加恢复(int(击.数值 * 0.2f), false, 非卡牌来源, 治疗来源::腐烂);
    if (场地在屏幕上()) {
        if (poison)
            中毒演示(int(击.数值), 击.暴击);
        else
            掉血演示控制->玩家掉血(std::string(击.类型), int(击.数值), 击.暴击);
    }
    if (poison && 装备抽中(受到中毒50概率恢复生命, 30, 随机流::受击))
        (受到中毒50概率恢复生命 > 0 ? *this : attacker)
            .释加恢复(std::abs(受到中毒50概率恢复生命), true, 非卡牌来源, 治疗来源::医者自衣);
}

void VKR_战斗UI控制角色::伤害统计(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    static constexpr std::pair<std::string_view, 战报::种类> kinds[] = {
        {伤害::神圣, 战报::神圣}, {伤害::物理, 战报::物理}, {伤害::法术, 战报::法术}, {伤害::中毒, 战报::中毒}};
    for (const auto& [type, kind] : kinds)
        if (击.类型 == type)
            记入战报(kind, attacker.当前角色, 击.技能, "你", 击.数值, "", 击.流派, 击.技能几);
    const float armour = 护甲值 + float(光之盾固值减伤 + 固定护甲减伤效果 - 固定破甲增伤效果);
    attacker.战斗数据传输->添加伤害类型战斗数据(
        场地() - 1, std::string(击.技能), std::string(击.类型), 击.数值, 击.类型 == 伤害::神圣 ? 0 : -armour, 击.流派, 击.技能几);
}

// What follows every hit that landed, also one of which nothing was left.
void VKR_战斗UI控制角色::受击之后(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    当前生命值 = std::max(当前生命值, 0.0f);
    if (击.普攻伤害) {
        普通攻击命中音效(attacker.当前角色, 当前角色);
        attacker.攻击目标触发效果(击.数值, false);
    }
    if (受伤有100概率反击攻击一次 > 0 && 受伤有100连续攻击判定 == 0)
        受伤额外攻击();
    if (装备抽中(受伤30概率释加中毒, 30, 随机流::受击))
        (受伤30概率释加中毒 > 0 ? attacker : *this).释加中毒(std::abs(受伤30概率释加中毒), "毒铠", -1, -1);
    // Every hit moves the value one step towards zero and the fixed armour one step the other way:
    // 3 gives one point at each of three hits, -3 takes one at each.
    if (嘲讽战衣 != 0) {
        const int step = 嘲讽战衣 > 0 ? 1 : -1;
        嘲讽战衣 -= step;
        固定护甲减伤效果 += step;
    }
    if (attacker.浑浊破甲 == 0 || 击.数值 < 100)
        return;
    // A quarter of what was left of the hit: 400 gives 100, as armour break or, with a negative
    // value, as armour.
    const int quarter = int(0.25f * 击.数值);
    if (attacker.浑浊破甲 >= 1) {
        start(&VKR_战斗UI控制角色::触发浑浊倒计时, 1);
        释加破甲(quarter, "浑浊", -1, -1);
    } else {
        start(&VKR_战斗UI控制角色::触发浑浊倒计时, -1);
        释加护甲(quarter, "浑浊", -1, -1, false);
    }
}

void VKR_战斗UI控制角色::受伤额外攻击()
{
    触发黛丝音符();
    restart(&VKR_战斗UI控制角色::受伤额外攻击一次时间判定, 受伤有100概率反击攻击一次);
    额外攻击(0, 20);
}

// An attack between the attacks: thrown by those who throw, else struck, and charged while 伶 has charges left.
void VKR_战斗UI控制角色::额外攻击(int 流派几, int 技能几)
{
    if (是远程()) {
        投掷动画延迟造成伤害(1, true);
        额外攻击演示(1);
        return;
    }
    // The charge is taken before the blow, so an extra attack set off by that blow cannot use the
    // same one.
    const bool charged = 伶大招连续释放几次被动 >= 1;
    if (charged)
        --伶大招连续释放几次被动;
    对方单位数据调用->角色受伤(计算当前攻击伤害(), 伤害::物理, charged ? 技能名::额外反击2 : "额外反击", 流派几, 技能几);
    额外攻击演示(charged ? 2 : 1);
}
