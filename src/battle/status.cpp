// Statuses: armour and armour break, fury and frost, poison, healing, and the stun bar. Each is called on the unit that gets it.

#include "attributes/hero.h"
#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "hud/combat_log.h"
#include "hud/statistics.h"
#include "match/controller.h"
#include "ui_text/language.h"

using 统计模块 = VKR_统计数据面板控制模块;

// What strengthens its receiver does not reach everybody.
bool VKR_战斗UI控制角色::增益受阻() const
{
    // The sign of 吉乐 tells whose copy works: a positive one on the opponent or a negative one on
    // this unit blocks gains, and only during this unit's stun.
    return 无法释加和获取任何BUFF || (眩晕状态判定 && (对方单位数据调用->吉乐 >= 1 || 吉乐 < 0));
}

// How much of a change fits below the bound of 1200. Negative amounts go down; who stands beyond a bound may come back.
float VKR_战斗UI控制角色::限制层数(float 当前层数, float 增加层数) const
{
    // Without the lock a change passes whole. With it, 80 on top of 1150 becomes 50, and a gain at
    // 1250 becomes -50, so callers must accept a result whose sign differs from the request.
    if (!斗技场总控调用->是否锁定上限)
        return 增加层数;
    if (增加层数 > 0 && 当前层数 + 增加层数 > 1200)
        return 1200 - std::trunc(当前层数);
    if (增加层数 < 0 && 当前层数 + 增加层数 < -1200)
        return -1200 - std::trunc(当前层数);
    return 增加层数;
}

void VKR_战斗UI控制角色::释加破甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几)
{
    auto& giver = *对方单位数据调用;
    // The link is a local that lives until the function returns, so the effects set off below run
    // while it is held.
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断)
        return;
    if (无敌状态判定)
        return 统计(&统计模块::释加破甲战斗数据, "无敌抵抗", float(数值), -1, -1);
    if (giver.无法释加和获取任何BUFF)
        return;
    if (低位抽中(敌人释加破甲概率失败, 随机流::破甲))
        return 统计(&统计模块::释加破甲战斗数据, "破甲抵抗", float(数值), 10, 17);
    // The side effects come before the bonuses and the bound, so they fire even when the bound
    // later leaves no break to apply.
    giver.BUFF获得触发调用(技能名称, VKR_LP_Yao专属::破甲);
    if (giver.破甲概率添加中毒 >= 1 && 低位抽中(35, 随机流::破甲))
        释加中毒(giver.破甲概率添加中毒, "破甲中毒", 2, 10);
    if (giver.破甲概率释加寒霜 >= 1 && 低位抽中(30, 随机流::破甲))
        释加寒冰(giver.破甲概率释加寒霜, "", 8, 10, false);
    if (giver.破甲概率释加怒火 >= 1 && 低位抽中(30, 随机流::破甲))
        giver.释加怒火(giver.破甲概率释加怒火, "", 9, 10, false);

    // Bonuses apply in turn and lose their fraction each time: 20 with 5 extra is 25, 50 percent
    // during a stun makes 37, and 破魔缠身 makes 59.
    数值 += giver.释加破甲层数增加;
    if (giver.控制期间破甲提升百分比 >= 1 && 眩晕状态判定)
        数值 = int((1 + float(giver.控制期间破甲提升百分比) / 100) * float(数值));
    if (giver.破魔缠身 >= 1)
        数值 = int(float(数值) * 1.6f);
    // Break moves armour down, so the sign is turned on the way in and back again on the way out.
    // At -1190 armour, 30 break becomes 10, and the counter bonus, gold and records below use that
    // 10.
    数值 = -int(限制层数(护甲值, float(-数值)));
    if (giver.破甲反击增伤 >= 1)
        giver.增加反击增伤数值(int(float(giver.破甲反击增伤) * float(数值) / 100));
    // The break becomes armour for the giver and this unit loses none. Passing true goes straight
    // to 增加护甲, so the armour bonuses are not put on top of the break bonuses.
    if (giver.转化装备 >= 1)
        return giver.释加护甲(数值, 技能名称, 流派几, 技能几, true);
    if (giver.累计释加破甲获得金币 >= 1) {
        giver.累计400破甲计算 += 数值;
        // One call pays at most once and keeps the rest: 390 plus 30 pays and leaves 20.
        if (giver.累计400破甲计算 >= 400) {
            giver.累计400破甲计算 -= 400;
            giver.获得金币(giver.累计释加破甲获得金币);
        }
    }
    统计(&统计模块::释加破甲战斗数据, 技能名称, float(数值), 流派几, 技能几);
    记入战报(战报::护甲, giver.当前角色, "DEBUFF", "你", float(-数值), 技能名称, 流派几, 技能几);
    护甲值 -= float(数值);
    设置显示buff状态();
}

void VKR_战斗UI控制角色::释加护甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算)
{
    auto& foe = *对方单位数据调用;
    if (直接计算)
        return 增加护甲(数值, 技能名称, 流派几, 技能几);
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断 || 增益受阻())
        return;
    if (无敌状态判定)
        return foe.统计(&统计模块::释加破甲战斗数据, "无敌抵抗", float(数值), -1, -1);
    if (低位抽中(foe.敌人获得护甲概率失败, 随机流::护甲))
        return foe.统计(&统计模块::释加破甲战斗数据, "护甲抵抗", float(数值), 11, 17);
    BUFF获得触发调用(技能名称, VKR_LP_Yao专属::护甲);
    获得护甲触发(数值);

    数值 += 释加护甲层数增加;
    // As with break, the fraction is cut at each step: 21 becomes 36, and 50 percent during the
    // opponent's stun makes 54.
    if (坚守铠甲 == 2)
        数值 = int(float(数值) * 1.75f);
    if (控制期间护甲提升百分比 >= 1 && foe.眩晕状态判定)
        数值 = int((1 + float(控制期间护甲提升百分比) / 100) * float(数值));
    // The armour turns into break on the opponent and is applied right here. A call to foe.释加破甲
    // would meet the same 转化装备 and turn the amount back into armour.
    if (转化装备 >= 1) {
        数值 = -int(foe.限制层数(foe.护甲值, float(-数值)));
        foe.护甲值 -= float(数值);
        foe.设置显示buff状态();
        return foe.统计(&统计模块::释加破甲战斗数据, 技能名称, float(数值), 流派几, 技能几);
    }
    增加护甲(数值, 技能名称, 流派几, 技能几);
    // Uses the armour after this gain: a value of 50 at 200 armour deals 50 * 200 / 100 + 40 =
    // 140.
    if (虎喵获得护甲造成护甲造成伤害 > 0 && 护甲值 > 0 && 抽中(25, 随机流::护甲))
        foe.角色受伤(虎喵获得护甲造成护甲造成伤害 * 护甲值 / 100 + 40, 伤害::物理, "无形保护", -1, -1);
    设置显示buff状态();
}

void VKR_战斗UI控制角色::增加护甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几)
{
    // The bound comes first, so the armour, the running total, the statistics and the battle log
    // agree on the amount that fitted.
    数值 = int(限制层数(护甲值, float(数值)));
    护甲值 += float(数值);
    累计获得护甲计算 += float(数值);
    统计(&统计模块::获得护甲战斗数据, 技能名称, float(数值), 流派几, 技能几);
    记入战报(战报::护甲, 当前角色, "DEBUFF", "你", float(数值), 技能名称, 流派几, 技能几);
}

// The brick strikes the opponent; its cursed copy strikes the holder.
void VKR_战斗UI控制角色::魔砖伤害(随机流::编号 流)
{
    if (魔砖 == 0 || !抽中(30, 流))
        return;
    (魔砖 > 0 ? *对方单位数据调用 : *this).角色受伤(30, 伤害::法术, "魔钻", -1, -1);
    装备触发效果显示("魔钻", "高级装备", 0, 双语("魔钻", "Diamond"));
}

void VKR_战斗UI控制角色::释加恢复(int 数值, bool 可重复恢复, int 流派编号, int 技能编号)
{
    auto& foe = *对方单位数据调用;
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断 || 增益受阻() || 有人阵亡())
        return;
    // For 非卡牌来源 the 技能编号 is a number in the table of source names. The name must be fetched before
    // both numbers are overwritten with -1.
    const std::string source = 流派编号 == 非卡牌来源 ? 返回治疗统计数据当前名称(技能编号) : 卡名(流派编号, 技能编号);
    if (流派编号 == 非卡牌来源)
        流派编号 = 技能编号 = -1;
    const auto blocked = [&](const char* reason, int school, int column) {
        战斗数据传输->添加治疗类型战斗数据(场地() - 1, reason, 伤害::神圣, float(数值), float(-数值), school, column);
    };
    // Healing of 1000 or more skips both suppressions. Below that, 时间扭曲 swallows one heal and
    // starts the opponent's cooldown, during which heals get past it.
    if (数值 <= 999) {
        if (低位抽中(foe.概率破坏恢复, 随机流::恢复))
            return blocked("恢复抑制", 1, 17);
        if (foe.爱丽丝限制对手恢复 >= 1 && !foe.限制恢复冷却中) {
            blocked("时间扭曲", -1, -1);
            return foe.start(&VKR_战斗UI控制角色::爱丽丝限制恢复进入CD);
        }
    }
    if (大主教恢复减少读秒时间 >= 1 && 绑定大主教大招特效 && 绑定大主教大招特效->当前倒计时 >= 4) {
        展示("大主教被动特效");
        绑定大主教大招特效->祈祷时间强制减少(1);
    }
    if (抽中(恢复概率获得恢复子弹, 随机流::恢复))
        机械枪属性调用.添加一发子弹(弹种::恢复);
    // The repeat passes false, so it cannot repeat itself by this roll. It gets the raw amount and
    // works out its own bonuses.
    if (概率50额外恢复 >= 1 && 可重复恢复 && 抽中(50, 随机流::恢复))
        释加恢复(数值, false, 流派编号, 技能编号);
    if (染额外恢复 != 0 && 抽中(20, 随机流::恢复)) {
        if (染额外恢复 > 0)
            释加恢复(染额外恢复, false, 非卡牌来源, 治疗来源::染);
        else
            角色受伤(float(-染额外恢复), 伤害::神圣, "染", -1, -1);
    }

    // Suppression can bring the amount below 1, and then the heal ends without a record, though
    // the rolls above have already had their effect.
    数值 = 恢复数值计算(数值);
    if (数值 < 1)
        return;
    if (X秒造成期间恢复伤害 >= 1)
        期间回复生命 += 数值;
    恢复触发();
    if (有人阵亡()) // of what this healing has set off
        return;
    // In this state the healing is banked at double value instead of raising life: 60 adds 120 to
    // the sum, and no heal is recorded.
    if (生命回响状态中 != 0) {
        生命回响累计生命计算结果 += 2 * 数值;
        return;
    }
    // The records and the display use the amount returned here, which need not equal the one
    // requested.
    const int healed = 通用血量变化表现(数值);
    战斗数据传输->添加治疗类型战斗数据(场地() - 1, source, "治疗", float(healed), 0, 流派编号, 技能编号);
    记入战报(战报::恢复, 当前角色, "DEBUFF", "你", float(healed), source, -1, -1);
    恢复演示(healed);
}

// Percentages multiply in turn: 100 raised by 20 percent is 120, and 30 percent suppression leaves
// 84. Opposing armour of 80 would leave 4, but a fifth is kept, so 16 remains. The flat bonuses
// come last, untouched by percentages or armour.
int VKR_战斗UI控制角色::恢复数值计算(int 数值) const
{
    auto& foe = *对方单位数据调用;
    if (恢复生命效果提升百分比 >= 1)
        数值 = (恢复生命效果提升百分比 + 100) * 数值 / 100;
    if (foe.抑制对手回复百分比 >= 1)
        数值 = (100 - foe.抑制对手回复百分比) * 数值 / 100;
    if (抑制对手回复百分比 < 0)
        数值 = (100 + 抑制对手回复百分比) * 数值 / 100;
    if (斗技场总控调用->当日巅峰之旅 == 温顺领域)
        数值 = int(float(数值) * 1.1f);
    if (foe.降低敌人护甲数值恢复 > 0) {
        const int least = 数值 / 5;
        if (foe.护甲值 > 0)
            数值 -= int(foe.护甲值);
        数值 = std::max(数值, least);
    }
    return 数值 + 恢复额外增加恢复数值 + 双方恢复效果增加数值 + foe.双方恢复效果增加数值;
}

std::string VKR_战斗UI控制角色::返回治疗统计数据当前名称(int 数字编号)
{
    // Numbers begin at 1, and the order must match the 治疗来源 values that callers pass. 0 and 18
    // both fall outside the table.
    static constexpr const char* names[] = {"收集勋章", "治疗法球", "转化", "热火恢复", "冷霜恢复", "染", "血斧", "狗骨头",
        "腐烂", "医者自衣", "时光回溯", "星陨", "心灵之音", "坚守莱姆", "神圣恢复", "致命滚刀", "滚刀肉"};
    return 数字编号 >= 1 && 数字编号 <= int(std::size(names)) ? names[数字编号 - 1] : "未知数据";
}

void VKR_战斗UI控制角色::释加中毒(int 数值, std::string_view 技能名称, int 流派几, int 技能几)
{
    auto& giver = *对方单位数据调用;
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断)
        return;
    if (无敌状态判定)
        return giver.统计(&统计模块::抵抗中毒战斗数据, "无敌抵抗", float(数值), -1, -1);
    if (giver.无法释加和获取任何BUFF)
        return;
    giver.BUFF获得触发调用(技能名称, VKR_LP_Yao专属::中毒);
    if (低位抽中(giver.中毒触发添加中毒子弹, 随机流::中毒))
        giver.机械枪属性调用.添加一发子弹(弹种::中毒);
    if (giver.每次添加中毒吸取3点能量值 >= 1)
        被吸取能量();
    if (低位抽中(giver.释加中毒概率麻痹1秒, 随机流::中毒))
        麻痹状态 += 6;
    if (giver.中毒反击增伤 >= 1)
        giver.增加反击增伤数值(giver.中毒反击增伤);

    // A negative giver bonus can reduce the poison to zero but not turn it into a cure. Frost and
    // fury each scale this base, not one another: base 20, 50 frost at 40 percent adds 4, and 200
    // fury at 30 percent adds 12, giving 36.
    const float base = float(std::max(0, 数值 + giver.释加中毒层数增加));
    float stacks = base;
    if (giver.冰冻提升中毒效果 >= 1)
        stacks += 冷霜值() / 100 * base * float(giver.冰冻提升中毒效果) / 100;
    if (giver.怒火提升中毒效果 >= 1 && giver.热度值 > 0)
        stacks += giver.热度值 / 100 * base * float(giver.怒火提升中毒效果) / 100;
    if (减少中毒层数百分比 >= 1) {
        const float resisted = stacks * float(减少中毒层数百分比) / 100;
        统计(&统计模块::抵抗中毒战斗数据, "中毒抵抗", resisted, 2, 17);
        stacks -= resisted;
    }
    if (giver.转化装备 >= 1) {
        giver.释加恢复(int(stacks), false, 非卡牌来源, 治疗来源::转化);
        return giver.设置显示buff状态();
    }
    // The poison converted to healing above has already left, so this bound touches only what
    // lands: at 1190, 27 stacks become 10.
    if (斗技场总控调用->是否锁定上限)
        stacks = std::min(stacks, 1200 - 中毒值);
    记入战报(战报::中毒, giver.当前角色, "释加中毒", "你", stacks, 技能名称, 流派几, 技能几);
    统计(&统计模块::释加中毒战斗数据, 技能名称, stacks, 流派几, 技能几);
    中毒值 += stacks;
    设置显示buff状态();
}

// The poisoner draws energy out of the poisoned, and at times paralyses him.
void VKR_战斗UI控制角色::被吸取能量()
{
    auto& giver = *对方单位数据调用;
    const int energy = giver.每次添加中毒吸取3点能量值;
    当前能量值 -= float(energy);
    giver.当前能量值 += float(energy);
    giver.中毒吸取能量值累计 += energy;
    // The sum must pass 60, not just reach it. At 3 points a time, the 21st draw brings 63, sets
    // off the paralysis and leaves 3.
    if (giver.中毒吸取能量值累计 >= 61) {
        麻痹状态 += 21;
        giver.中毒吸取能量值累计 -= 60;
    }
    弹道类型技能展示通用调用(玩家几, "毒取精元", 0);
    刷新能量显示();
    giver.刷新能量显示();
}

void VKR_战斗UI控制角色::释加寒冰(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算)
{
    auto& giver = *对方单位数据调用;
    if (直接计算)
        return 增加寒霜(float(数值), 技能名称, 流派几, 技能几);
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断 || giver.无法释加和获取任何BUFF)
        return;
    // Frost and fury pull the same 热度值 in opposite directions. Resisted frost is entered under
    // this unit's fury, just as 释加怒火 enters resisted fury under the opponent's frost.
    if (无敌状态判定)
        return 统计(&统计模块::获得怒火战斗数据, "无敌抵抗", float(数值), -1, -1);
    if (抽中(敌人释放寒霜概率失败, 随机流::寒霜))
        return 统计(&统计模块::获得怒火战斗数据, "冰霜免疫", float(数值), 8, 17);
    giver.BUFF获得触发调用(技能名称, VKR_LP_Yao专属::寒霜);

    float stacks = float(数值 + std::max(giver.释加寒霜层数增加, 0));
    if (被释加寒霜时概率恢复生命 >= 1 && 抽中(50, 随机流::寒霜))
        释加恢复(被释加寒霜时概率恢复生命, true, 非卡牌来源, 治疗来源::冷霜恢复);
    if (低位抽中(giver.释加寒霜概率添加寒霜子弹, 随机流::寒霜))
        giver.机械枪属性调用.添加一发子弹(弹种::寒霜);
    if (giver.寒霜概率添加怒火 >= 1 && 低位抽中(30, 随机流::寒霜))
        giver.释加怒火(giver.寒霜概率添加怒火, "", 8, 9, false);
    if (giver.冷霜反击增伤 >= 1)
        giver.增加反击增伤数值(giver.冷霜反击增伤);
    if (giver.寒霜层数增加百分比 >= 1)
        stacks *= 1 + float(giver.寒霜层数增加百分比) / 100;
    if (giver.释加寒霜概率造成魔法冰锥伤害 >= 1 && 低位抽中(30, 随机流::寒霜)) {
        giver.展示(卡名(8, 19));
        // The cone deals at least 30: 48 stacks at 50 percent give 24, which is raised to 30.
        const float cone = std::max(stacks * float(giver.释加寒霜概率造成魔法冰锥伤害) / 100, 30.0f);
        giver.延迟造成伤害外部调用(0.5f, int(cone), 伤害::法术, "冷霜冰刃", 导入信息->角色名称);
    }
    // The counter takes the stacks before the bound and before conversion, so it also grows when
    // the heat stands at its limit or the frost becomes the giver's fury.
    累计寒霜(int(stacks));
    if (giver.转化装备 >= 1)
        return giver.释加怒火(int(stacks), 技能名称, 流派几, 技能几, true);
    增加寒霜(stacks, 技能名称, 流派几, 技能几);
    动画攻击速度计算调整();
    设置显示buff状态();
}

// Every 100 frost may cut or hold the frozen.
void VKR_战斗UI控制角色::累计寒霜(int 层数)
{
    auto& giver = *对方单位数据调用;
    累计增加寒霜100判定 += 层数;
    if (累计增加寒霜100判定 < 101)
        return;
    // Only one hundred is taken per call. A jump to 250 triggers once and leaves 150, so the next
    // frost triggers again, however small.
    累计增加寒霜100判定 -= 100;
    if (const int cut = giver.每添加100寒霜造成伤害; cut != 0) {
        giver.装备触发效果显示("冰刃雪花", "传说装备", 0, 双语("冰刃", "Ice blade"));
        (cut > 0 ? *this : giver).角色受伤(float(std::abs(cut)), 伤害::法术, "冰刃雪花", -1, -1);
    }
    if (giver.每添加100寒冰添加控制 >= 1 && 可被控制())
        释加眩晕控制(float(giver.每添加100寒冰添加控制) * 0.01f, 0, "冰霜禁制", 8, 13);
}

// Whole stacks move the heat; the records keep the fraction.
void VKR_战斗UI控制角色::增加寒霜(float 层数, std::string_view 技能名称, int 流派几, int 技能几)
{
    // Frost lowers the heat, hence the two sign changes around the bound. With 25.5 frost at heat
    // 10 the heat falls by 25 to -15, while the records show 25.5.
    层数 = -限制层数(热度值, -层数);
    热度值 -= std::trunc(层数);
    统计(&统计模块::释加寒霜战斗数据, 技能名称, 层数, 流派几, 技能几);
    记入战报(战报::热度, 对方单位数据调用->当前角色, "DEBUFF", "你", -层数, 技能名称, 流派几, 技能几);
}

float VKR_战斗UI控制角色::增加怒火(float 层数, std::string_view 技能名称, int 流派几, int 技能几)
{
    层数 = 限制层数(热度值, 层数);
    热度值 += std::trunc(层数);
    统计(&统计模块::获得怒火战斗数据, 技能名称, 层数, 流派几, 技能几);
    return 层数;
}

void VKR_战斗UI控制角色::释加怒火(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算)
{
    auto& foe = *对方单位数据调用;
    const auto log = [&](float 层数) { 记入战报(战报::热度, 当前角色, "DEBUFF", "你", 层数, 技能名称, 流派几, 技能几); };
    if (直接计算) {
        log(增加怒火(float(数值), 技能名称, 流派几, 技能几));
        return 设置显示buff状态();
    }
    const 连锁 link = 加入连锁(连锁::种类::状态);
    if (link.中断 || 增益受阻())
        return;
    if (无敌状态判定)
        return foe.统计(&统计模块::释加寒霜战斗数据, "无敌抵抗", float(数值), -1, -1);
    if (低位抽中(foe.敌人释放怒火概率失败, 随机流::怒火))
        return foe.统计(&统计模块::释加寒霜战斗数据, "热火抵抗", float(数值), 9, 17);
    BUFF获得触发调用(技能名称, VKR_LP_Yao专属::怒火);
    获得怒火触发();

    // Only the unit's own bonus is held at zero or above; the sum may still go negative. A bonus
    // of 30 less 50 for the shield, plus 15 from the ring, is -5, so 20 fury becomes 19.
    int percent = std::max(0, 怒火层数增加百分比);
    if (foe.冰晶盾 > 0 || 冰晶盾 < 0)
        percent -= 50;
    if (暴怒戒指 != 0)
        percent += 暴怒戒指 > 0 ? int(暴击率) : -int(暴击率);
    const float stacks = float(数值 + 怒火获得层数固值增加) * (1 + float(percent) / 100);
    累计增加怒火100判定 += int(stacks);
    if (累计增加怒火100判定 >= 101) {
        累计增加怒火100判定 -= 100;
        if (每添加100怒火添加控制 >= 1 && foe.可被控制())
            foe.释加眩晕控制(float(每添加100怒火添加控制) * 0.01f, 0, "热火控制", 9, 13);
    }
    if (转化装备 >= 1)
        return foe.释加寒冰(int(stacks), 技能名称, 流派几, 技能几, true);
    // The gain is kept for the log because the burst that follows may set the heat back to 0.
    const float gained = 增加怒火(stacks, 技能名称, 流派几, 技能几);
    乱麻球爆发();
    log(gained);
    动画攻击速度计算调整();
    设置显示buff状态();
}

void VKR_战斗UI控制角色::获得怒火触发()
{
    if (抽中(释加怒火概率添加怒火子弹, 随机流::怒火))
        机械枪属性调用.添加一发子弹(弹种::怒火);
    if (获得怒火概率恢复生命 >= 1 && 抽中(20, 随机流::怒火))
        释加恢复(获得怒火概率恢复生命, true, 非卡牌来源, 治疗来源::热火恢复);
    if (获得怒火概率造成魔法火团伤害 >= 1 && 抽中(30, 随机流::怒火)) {
        展示(卡名(9, 20));
        start(&VKR_战斗UI控制角色::延迟造成火焰陨落伤害);
    }
    if (热火反击增伤 >= 1)
        增加反击增伤数值(热火反击增伤);
    魔砖伤害(随机流::怒火);
}

// At 200 fury the ball of yarn turns all of it into one blow; the opponent's cursed copy does so too.
void VKR_战斗UI控制角色::乱麻球爆发()
{
    auto& foe = *对方单位数据调用;
    // The first burst empties the heat, so a unit that meets both conditions still bursts once.
    // The reset follows the blow, which therefore carries the full amount.
    for (const bool holds : {热火超200造成法术伤害 >= 1, foe.热火超200造成法术伤害 < 0})
        if (holds && 热度值 >= 200) {
            foe.角色受伤(热度值, 伤害::法术, "乱麻球", -1, -1);
            展示("乱麻球");
            热度值 = 0;
        }
}

void VKR_战斗UI控制角色::释加眩晕控制(float 释加眩晕控制, int 被控前进距离, std::string_view 控制名称, int 流派编号, int 技能编号)
{
    auto& giver = *对方单位数据调用;
    if (眩晕状态判定 || !开始战斗判定 || 冰封状态 > 0 || 不可添加晕眩状态判定)
        return;
    if (低位抽中(敌人释加控制效果概率失效, 随机流::眩晕))
        return;
    // This value works as a fraction, not as whole percent: 0.2 makes the control 1.2 times as
    // strong.
    if (giver.控制时间提升百分比 > 0)
        释加眩晕控制 *= 1 + giver.控制时间提升百分比;
    if (释加眩晕控制 > 0) { // a missed golden note relieves its bard
        统计(&统计模块::添加控制类型战斗数据, 控制名称, 释加眩晕控制, 流派编号, 技能编号);
        记入战报(战报::控制, giver.当前角色, "对", "你", 释加眩晕控制, 控制名称, 流派编号, 技能编号);
    }
    if (giver.添加控制降低能量 >= 1) {
        当前能量值 -= float(giver.添加控制降低能量);
        刷新能量显示();
    }
    // Relief arrives as a negative amount and can empty the bar but not take it below zero.
    释加眩晕控制计算 = std::max(0.0f, 释加眩晕控制计算 + 释加眩晕控制);
    if (释加眩晕控制计算 >= 控制条上限) {
        const bool hooked = 被控前进距离 == -5;
        // The stun is the overshoot plus 1: with a limit of 3, reaching 3.3 stuns for 1.3. A hook,
        // known by its distance of -5, gives a fixed 0.8. Afterwards the bar is empty and the
        // limit 0.1 higher, so the next stun takes more.
        const float stun = hooked ? 0.8f : 释加眩晕控制计算 - (控制条上限 - 1);
        释加眩晕控制计算 = 0;
        重新眩晕(stun);
        控制条上限 += 0.1f;
    }
    if (被控前进距离 != 0)
        for (auto* view : {&角色_spine动画, &角色阴影_spine动画})
            engine::tween(*view).move_x(float(-20 * 被控前进距离), 0.1).yoyo(2);
    _角色控制表现圈.fill = 释加眩晕控制计算 / 控制条上限;
}
