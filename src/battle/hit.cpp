// The way of one hit, first half: does it land, does it crit, and how strong is it before armour.

#include "battle/hit.h"

#include "battle/presenter.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "hud/combat_log.h"
#include "hud/floating_numbers.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "match/controller.h"
#include "ui_text/language.h"

// Takes one blow on the fighter who receives it; the attacker is always the other unit. Reflection
// and invulnerability may end it early, then a draw decides between dodge and hit. A hit passes
// through control effects, critical hit, bonuses, charge and armour in that order, each step
// changing the same record. The steps read talents from both sides, and some strike back through
// this same entry, so their order and the early returns matter.
void VKR_战斗UI控制角色::角色受伤(
    float 损失生命值, std::string_view 伤害类型, std::string_view 技能名称, int 流派编号, int 技能编号)
{
    const 连锁 link = 加入连锁(连锁::种类::受伤);
    if (link.中断)
        return;
    // Cleared first, so that a blow which ends early leaves no mark from the one before.
    受击留痕 = false;

    一击 hit{损失生命值, 伤害类型, 技能名称, 流派编号, 技能编号, 判定为普攻伤害(技能名称)};
    if (反戈反射(hit))
        return;
    if (有人阵亡() || (!开始战斗判定 && !对方单位数据调用->开始战斗判定)) // a blow may land after the player has left the match
        return;
    if (无敌状态判定)
        return 飘字(双语("免疫", "Immune"));
    // Becomes an ordinary spell here, so that later checks by type treat it as one; the flag
    // remembers that broken armour must not wear off.
    if (hit.类型 == 伤害::不消耗破甲法术) {
        hit.保留破甲 = true;
        hit.类型 = 伤害::法术;
    }
    if (!判定命中(hit))
        return 闪避攻击(hit);

    命中附带控制(hit);
    // Holy damage skips critical hits and armour altogether.
    if (hit.类型 != 伤害::神圣) {
        判定暴击(hit);
        护甲之前增减(hit);
        结算暴击(hit);
        结算蓄力(hit);
        护甲抵挡(hit);
        // Armour can push the value below zero, which counts as a perfect block.
        if (hit.数值 < 0)
            完美抵挡(hit);
        else
            抵挡之后(hit);
    }
    // Armour wears off even on holy hits, unless a talent stops it or this blow spares broken
    // armour.
    if (!(hit.保留破甲 && 护甲值 < 0) && 最终防御触发护甲不衰减 == 0 && 圣盾改变护盾消耗逻辑 == 0)
        护甲进行减损();
    hit.数值 = std::max(hit.数值, 0.0f);
    // A false result ends the blow without the effects that follow a hit.
    if (hit.数值 > 0 && !结算伤害(hit))
        return;
    受击之后(hit);
    受击留痕 = hit.数值 > 0;
}

bool VKR_战斗UI控制角色::判定为普攻伤害(std::string_view 技能名称) const
{
    if (技能名称 == 技能名::正义之剑 || 技能名称 == 技能名::普攻)
        return true;
    for (int column : {19, 20, 22})
        if (技能名称 == 技能名称返回->_返回名称(0, column))
            return true;
    return false;
}

bool VKR_战斗UI控制角色::反戈反射(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    // The draw comes last, so it is made only when reflection is possible.
    if (反戈一击 < 1 || !attacker.可被控制() || !抽中(15, 随机流::受击))
        return false;
    飘字(双语("反戈", "Reflect"));
    展示("反戈一击");
    // The attacker takes the blow in full with its type and name, and goes through dodge and
    // armour as the receiver.
    attacker.角色受伤(击.数值, 击.类型, 击.技能, 13, 22);
    attacker.释加眩晕控制(0.1f, 0, "反戈一击", 13, 22);
    return true;
}

bool VKR_战斗UI控制角色::判定命中(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    float dodge = 总闪避率();
    // With 60 dodge, a magic rate of 50 and 10 from the boots, spells meet 60 * 50 / 100 + 10 =
    // 40. The cap is 80.
    if (击.类型 == 伤害::法术)
        dodge = std::min(dodge * 魔法闪避率 / 100 + float(圣靴增加魔法闪避), 80.0f);
    // Counts whole hundreds: 250 frost adds 20, 199 adds 10.
    if (寒霜增加命中下降 >= 1 && attacker.热度值 <= -100)
        dodge += float(10 * (int(attacker.冷霜值()) / 100));
    // Below zero, so that a draw of zero or more is enough.
    if (击.类型 == 伤害::神圣 || 击.类型 == 伤害::中毒)
        dodge = -1;

    float roll = float(获取随机数值("闪避", 随机流::受击));
    if (击.技能 == 技能名::钩子) {
        // The floor of 45 comes before the talent, which can therefore bring the hook's dodge
        // chance below it.
        dodge = std::max(dodge, 45.0f);
        if (attacker.屠夫大招命中率增加 >= 1)
            dodge -= float(attacker.屠夫大招命中率增加);
    }
    if (击.普攻伤害 && attacker.伶蓄力状态 >= 1 && attacker.蓄力状态命中率提升 >= 1)
        dodge -= float(attacker.蓄力状态命中率提升);
    dodge *= 1 - float(attacker.减少对手闪避成功率) / 100;
    // Dodge is capped at 100 in the final comparison, so this roll reaches it whatever the dodge
    // rate.
    if (击.普攻伤害 && (attacker.板上定钉 >= 1 || 板上定钉 < 0))
        roll = 100;
    if (attacker.骑士长攻击提升命中率 >= 1)
        roll += attacker.基础攻击力 / 15;
    // A stunned fighter is hit whatever the draw.
    return roll + attacker.命中率 >= std::min(dodge, 100.0f) || 眩晕状态判定;
}

namespace {

// The burst of an ultimate begins with its strike, and goes again when that is dodged.
void 收回大招命中(const VKR_战斗UI控制角色& 攻击者)
{
    for (engine::Node* effect : 攻击者.弹道控制脚本->children) {
        auto* burst = dynamic_cast<技能特效*>(effect);
        if (burst && burst->玩家几 == 攻击者.玩家几 && burst->age() == 0 && burst->name == 攻击者.当前角色 + "/大招命中")
            return burst->remove();
    }
}

} // namespace

void VKR_战斗UI控制角色::闪避攻击(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    auto& match = *斗技场总控调用;
    记入战报(战报::闪避, attacker.当前角色, 击.技能, "你", 击.数值, "", 击.流派, 击.技能几);
    // Nonzero, as a negative value counts too: the tenth dodge then takes one attack away instead
    // of giving it.
    if (闪避10次增加1攻击 != 0 && ++闪避次数累计 == 10) {
        const int gain = 闪避10次增加1攻击 > 0 ? 1 : -1;
        闪避次数累计 = 0;
        基础攻击力 += float(gain);
        刷新面板(面板::攻击);
        永久提升(gain, 0);
        const int gained = match.局内计算永久提升攻击[绑定玩家编号] + match.玩家几累计增加攻击[绑定玩家编号];
        装备触发效果显示("忍道靴", "初级装备", 0, 双语("攻击", "ATK ") + std::to_string(gained));
    }
    // The sign chooses the victim: positive strikes the attacker, negative the dodger. Holy damage
    // gives the boots no new trigger, so they cannot answer each other endlessly.
    if (圣靴增加魔法闪避 != 0 && 击.类型 == 伤害::法术 && 抽中(50, 随机流::受击))
        (圣靴增加魔法闪避 > 0 ? attacker : *this).角色受伤(2 * 总闪避率(), 伤害::神圣, "圣靴", -1, -1);
    if (每次闪避50概率造成神圣伤害 >= 1 && 击.类型 != 伤害::神圣 && 抽中(30, 随机流::受击))
        attacker.角色受伤(击.数值, 伤害::神圣, "神圣反射", 7, 21);
    闪避添加其他流派效果();
    闪避演示();
    if (场地在屏幕上()) {
        收回大招命中(attacker);
        掉血演示控制->玩家显示字体("Miss");
    }
    闪避触发被动装备or角色();
}

void VKR_战斗UI控制角色::命中附带控制(const 一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (击.技能 == 技能名::钩子 && 可被控制())
        释加眩晕控制(1, -5, 技能名::钩子, -1, -1);
    // Asks only about control immunity, not the wider check used for the other stuns.
    if (击.技能 == 技能名::灭陨 && !免疫控制) {
        重新眩晕(0.3f);
        统计(&VKR_统计数据面板控制模块::添加控制类型战斗数据, 技能名::灭陨, 0.3f, -1, -1);
        屏幕震动(2);
    }
    // At 150 attack the stun lasts 150 / 30 * 0.1 + 0.3 = 0.8 seconds; the limit of 1.5 is reached
    // at 360.
    if (击.技能 == 技能名::苍击 && 可被控制())
        释加眩晕控制(std::min(attacker.计算当前攻击伤害() / 30 * 0.1f + 0.3f, 1.5f), 4, 技能名::苍击, -1, -1);
    if (抽中(受伤百分比概率掉落金币, 随机流::受击))
        获得金币(1);
}

void VKR_战斗UI控制角色::判定暴击(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    static constexpr std::string_view bullets[] = {
        技能名::机械枪, 技能名::机械枪生命, 技能名::机械枪寒霜, 技能名::机械枪中毒, 技能名::机械枪法术};
    击.子弹 = std::find(std::begin(bullets), std::end(bullets), 击.技能) != std::end(bullets);

    int more = 0;
    // The ring favours the attacker with less life, its negative form the one with more. Equal
    // lives give -15 in both cases.
    if (attacker.折磨戒指 >= 1)
        more = attacker.当前生命值 >= 当前生命值 ? -15 : 15;
    else if (attacker.折磨戒指 < 0)
        more = attacker.当前生命值 > 当前生命值 ? 15 : -15;
    if (attacker.滚刀肉期间暴击率提升 >= 1 && attacker.滚刀触发状态判定 == 1)
        more += 15;
    if (attacker.珂丽娜大招暴击率提升 >= 1 && 击.技能 == 技能名::丽娜绝技)
        more += 50;
    // The suffix is cut so that later steps recognise the plain name, and the basic attack flag is
    // worked out again from it.
    if (击.技能 == 技能名::心灵之音Perfect || 击.技能 == 技能名::普攻Perfect) {
        more += 50;
        击.技能.remove_suffix(std::string_view("Perfect").size());
        击.普攻伤害 = 判定为普攻伤害(击.技能);
    }

    击.暴击 = 抽取暴击(击, more);
    if (击.暴击)
        击.暴击伤害 = attacker.暴击伤害百分比;
    if (击.暴击 && 击.技能 == 技能名::宠物攻击 && 击.类型 == 伤害::物理 && attacker.宠物暴击伤害增加百分比 >= 1)
        击.暴击伤害 += attacker.宠物暴击伤害增加百分比;

    // A forced critical hit brings no critical damage of its own.
    if (attacker.皇家镰刀 >= 1 && attacker.物理未暴击次数 >= 3 && 击.类型 != 伤害::中毒)
        击.暴击 = true;
    if (attacker.大招施放中判定 == 1
        && ((击.类型 == 伤害::物理 && attacker.大招期间物理伤害必定暴击 >= 1)
            || (击.类型 == 伤害::法术 && attacker.大招期间法术伤害必定暴击 >= 1)))
        击.暴击 = true;
    if (击.子弹) {
        if (attacker.机械攻击破甲 >= 1)
            释加破甲(attacker.机械攻击破甲, "精致弹药", -1, -1);
        else if (attacker.机械攻击破甲 < 0)
            释加护甲(-attacker.机械攻击破甲, "精致弹药", -1, -1, false);
        // Replaces every earlier result for bullets, forced ones too. With 40 critical rate and 50
        // percent, a draw of 80 or more is needed.
        击.暴击 = attacker.机械攻击暴击率 >= 1
            && float(获取随机数值("机械暴击", 随机流::受击)) >= 100 - attacker.暴击率 * float(attacker.机械攻击暴击率) / 100;
    }
    if (击.技能 == 技能名::无法暴击)
        击.暴击 = false;
}

bool VKR_战斗UI控制角色::抽取暴击(const 一击& 击, int 暴击修正)
{
    auto& attacker = *对方单位数据调用;
    const float chance = attacker.暴击率 + float(暴击修正);
    // Each hit that gets here spends one charge, whatever its damage type; bullets and pets spend
    // none.
    if (!击.子弹 && attacker.前三次攻击必定暴击 >= 1 && 击.技能 != 技能名::宠物攻击) {
        --attacker.前三次攻击必定暴击;
        return true;
    }
    // A chance of 30 at a spell rate of 50 needs a draw above 85, while a physical hit needs 70 or
    // more.
    if (击.类型 == 伤害::法术)
        return float(获取随机数值("法术暴击", 随机流::受击)) > 100 - chance * attacker.法术暴击率 / 100;
    if (击.类型 == 伤害::物理)
        return (击.技能 != 技能名::宠物攻击 || attacker.宠物攻击可以暴击)
            && float(获取随机数值("暴击", 随机流::受击)) >= 100 - chance;
    return 击.类型 == 伤害::中毒 && attacker.毒蛊 >= 1 && 抽中(20, 随机流::受击);
}

void VKR_战斗UI控制角色::护甲之前增减(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    // 90 heat adds 20 damage. Added before the critical hit, so it is multiplied as well.
    if (击.技能 == 技能名::普攻 && attacker.喷火兵怒火提升伤害 >= 1 && attacker.热度值 > 0) {
        击.数值 += attacker.热度值 / 4.5f;
        if (attacker.普攻击计算对方怒火数值 >= 1 && 热度值 > 0)
            击.数值 += 热度值 / 4.5f;
    }
    // A draw of 30 lets 70 percent through.
    if (鹿大师八卦阵开始判定 >= 1)
        击.数值 *= float(100 - 获取随机数值("八卦阵", 随机流::受击)) * 0.01f;
    if (击.物理或法术()) {
        // Runs from 50 percent at a draw of 0 to 220 at 100; a draw of 50 gives 135.
        if (attacker.每次攻击百分比浮动 >= 1)
            击.数值 *= (float(获取随机数值("伤害浮动", 随机流::受击)) * 1.7f + 50) * 0.01f;
        if (attacker.金钱诱惑 >= 1)
            金钱诱惑减伤(击);
    }
    if (击.技能 == 技能名::普攻 && 敌人普攻伤害降低百分比 > 0)
        击.数值 *= 1 - 敌人普攻伤害降低百分比 / 100;
}

// A rich attacker pays for a blow that follows; a poor one may strike at half strength and find a coin.
void VKR_战斗UI控制角色::金钱诱惑减伤(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    auto& match = *斗技场总控调用;
    const int slot = attacker.绑定玩家编号;
    int& gold = match.战况(slot).当前玩家金币;
    // A clone takes the other branch however much gold its slot holds.
    if (gold >= 1000 && !attacker.当前数据是分身判定) {
        if (slot == 0) {
            match.玩家卡牌数据调用->刷新金币和利息(-10, false);
            if (match.是客机())
                match.结算时额外金币奖励数值 -= 10; // like all gold of the fight, it is in the host's numbers
        } else {
            gold -= 10;
            match.获取随机名称->更新玩家几的数据信息更新(slot);
        }
        start(&VKR_战斗UI控制角色::触发金钱诱惑);
    } else if (抽中(49, 随机流::受击)) {
        击.数值 *= 0.5f;
        attacker.获得金币(1);
    }
}

void VKR_战斗UI控制角色::结算暴击(一击& 击)
{
    auto& attacker = *对方单位数据调用;
    if (!击.暴击) {
        if (击.类型 == 伤害::物理) {
            if (attacker.灵敏物理不暴击添加冷霜 >= 1)
                释加寒冰(attacker.灵敏物理不暴击添加冷霜, "霜准", -1, -1, false);
            // Only physical hits count up, but a critical hit of any type resets the count. With
            // the scythe, three force the next.
            ++attacker.物理未暴击次数;
        }
        return;
    }
    attacker.物理未暴击次数 = 0;
    // The percentage of this hit was already copied, so the gain first helps the next critical
    // hit.
    if (attacker.弗利帝暴击后提升暴击伤害 >= 1)
        attacker.暴击伤害百分比 += attacker.弗利帝暴击后提升暴击伤害;
    if (attacker.弗利帝暴击后提升暴击率 >= 1) {
        attacker.暴击率 += 2;
        attacker.刷新面板(面板::暴击);
    }
    if (attacker.弗利帝大招暴击返还能量 >= 1 && 击.技能 == 技能名::贯穿一击)
        attacker.当前能量值 += 50;

    // With 50 critical damage, 30 dodge and a talent of 1, the total is 50 + 30 * 1 / 5 = 56; a
    // positive wristguard lowers it to 21.
    int percent = 击.暴击伤害;
    if (attacker.每2点闪避提升暴击伤害 >= 1)
        percent += int(attacker.总闪避率() * float(attacker.每2点闪避提升暴击伤害) / 5);
    if (防暴护腕 != 0)
        percent += 防暴护腕 > 0 ? -35 : 35;
    if (attacker.灵敏冷霜暴伤提升 >= 1)
        percent += int(冷霜值() / 3) * attacker.灵敏冷霜暴伤提升;
    attacker.暴击添加其他流派效果();
    if (击.普攻伤害 && attacker.普攻暴击3秒内提升攻击 >= 1)
        attacker.restart(&VKR_战斗UI控制角色::普攻暴击提升攻击控制);
    击.数值 *= 1 + float(percent) / 100;
    // Added after the multiplication, so frost is not raised by critical damage: 100 frost adds
    // 20.
    if (attacker.灵敏暴击附带冷霜伤害 >= 1)
        击.数值 += 冷霜值() * 0.2f;
}

void VKR_战斗UI控制角色::结算蓄力(一击& 击)
{
    // The counter-attack passes without a charged state, a basic attack only with one.
    auto& attacker = *对方单位数据调用;
    if (击.技能 != 技能名::额外反击2 && (击.技能 != 技能名::普攻 || attacker.伶蓄力状态 < 1))
        return;
    if (attacker.伶蓄力命中恢复魔法值 >= 1)
        attacker.恢复蓝量(float(attacker.伶蓄力命中恢复魔法值));
    // Applied after the critical hit, so both multiply: 100 with 50 percent critical damage
    // becomes 150, then 225.
    击.数值 *= 1.5f;
    if (attacker.蓄力攻击额外造成生命上限百分比 >= 1)
        击.数值 += attacker.当前生命值 * float(attacker.蓄力攻击额外造成生命上限百分比) / 100;
    释加破甲(int(attacker.大招倍率() * float(attacker.伶蓄力破甲效果提升 + 30)), "蓄劈", -1, -1);
    // Armour is negative here, so subtracting raises the damage: -100 at 50 percent adds 50.
    if (attacker.伶蓄力命中破甲结算提升百分比 >= 1 && 护甲值 < 0)
        击.数值 -= 护甲值 * float(attacker.伶蓄力命中破甲结算提升百分比) / 100;
}
