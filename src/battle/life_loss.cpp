// Where a hit's final amount leaves a fighter's life: what a low life sets off, and the ways to escape death.

#include "battle/fighter.h"
#include "match/controller.h"
#include "ui_text/language.h"

// The order matters: threshold rules see the old life and may cut the loss to 0, 扣除生命 then deducts
// it and reports a deadly loss, and only after that are replay, escape and death weighed.
void VKR_战斗UI控制角色::通用角色_损失生命值(float 损失生命值, bool 至死, std::string_view 技能名称)
{
    if (有人阵亡())
        return;
    // Uses the loss as it came in, before a threshold rule can zero it: 20 percent of a loss of
    // 150 adds 30.
    if (损血增伤百分比 >= 1)
        增加反击增伤数值(int(float(损血增伤百分比) * 损失生命值 / 100));
    生命阈值触发(损失生命值);

    // Taken after the threshold rules, so a replay rolls back the deduction but keeps a life that
    // those rules have set.
    const float life = 当前生命值;
    const int maximum = 生命上限;
    const bool dying = 扣除生命(损失生命值, 至死);
    损失生命之后();
    if (!dying || 角色阵亡判定) {
        判断是否强制更新联网生命信息();
    } else if (!当前数据是分身判定 && 回放未结束()) {
        // A replayed fighter dies only when its record says so.
        当前生命值 = life;
        生命上限 = maximum;
        return;
    } else if (!逃过死亡(损失生命值, 至死)) {
        当前生命值 = 0;
        if (技能名称 == 技能名::鸡总震荡) {
            阵亡方式 = 被震倒;
            start(&VKR_战斗UI控制角色::角色阵亡, true);
        } else if (走马灯 == 2)
            当前生命值 = 1;
        else
            start(&VKR_战斗UI控制角色::角色阵亡, false);
    }
    if (角色阵亡判定) // perhaps of what this loss has set off: then nothing has saved it
        当前生命值 = 0;
    更新当前血量UI();
}

// Looks at the life before this loss: a loss that crosses a threshold sets it off at the next one.
void VKR_战斗UI控制角色::生命阈值触发(float& 损失生命值)
{
    auto& foe = *对方单位数据调用;
    const auto below = [this](float share) { return 当前生命值 <= share * float(生命上限); };
    if (魔精60生命释放大招 >= 1 && below(0.6f) && !大招进行中() && 珂丽娜蓄力阶段判定 == 0) {
        魔精60生命释放大招 = 0;
        角色释放大招通用();
    }
    if (忍衣增加闪避 != 0 && below(0.5f)) {
        闪避率 += float(忍衣增加闪避);
        忍衣增加闪避 = 0;
    }
    if (foe.死神装备 >= 1 && below(0.2f)) {
        foe.展示("死神");
        foe.死神装备 = 0;
        角色受伤(0.3f * float(生命上限), 伤害::魔法, "死神", -1, -1);
    }
    if (死神装备 < 0 && below(0.2f)) {
        展示("死神");
        死神装备 = 0;
        角色受伤(0.3f * float(生命上限), 伤害::魔法, "死神", -1, -1);
    }
    // Also catches a deadly loss from above 40%: with 900 of 1000 left and a loss of 950, life
    // becomes 400 and the loss 0. The caller sees that 0 through the reference, and the 50% rules
    // below now hold too.
    if (百分比40生命免疫伤害 >= 1 && (当前生命值 <= 损失生命值 || below(0.4f))) {
        当前生命值 = 0.4f * float(生命上限);
        百分比40生命免疫伤害 = 0;
        start(&VKR_战斗UI控制角色::无敌触发, 1);
        损失生命值 = 0;
    }
    if (below(0.5f)) {
        if (克苏鲁之眼生命过低强制释放大招 >= 1 && !大招进行中()) {
            克苏鲁之眼生命过低强制释放大招 = 0;
            角色释放大招通用();
        }
        if (const int pot = std::exchange(尿壶, 0); pot >= 1)
            获得金币(20);
        else if (pot < 0)
            金币流特效显示调用.减少金币数字(20);
    }
    if (below(0.3f)) {
        if (生命回响 >= 1) {
            生命回响状态中 = 1;
            生命回响 = 生命回响累计生命计算结果 = 0;
            start(&VKR_战斗UI控制角色::生命回响状态持续);
        }
        if (生命低于30触发闪避率提升 >= 1) {
            生命低于30触发闪避率提升 = 0;
            start(&VKR_战斗UI控制角色::折射倒计时);
        }
        if (刃铠 == 1)
            start(&VKR_战斗UI控制角色::刃铠倒计时);
    }
}

// Returns whether the loss is deadly. A network client deducts nothing, since its life comes from
// the host's figures in 判断是否强制更新联网生命信息.
bool VKR_战斗UI控制角色::扣除生命(float 损失生命值, bool 至死)
{
    if (是联网客户端())
        return false;
    if (粘液体质 != 0 || 耶稣架 > 0) {
        // Decided on the float, because the cast below drops the fraction: life 10 and loss 10.5
        // leave -0.5, though only 10 is passed on. 至死 is not asked on this path; 逃过死亡 does that.
        const float rest = 当前生命值 - 损失生命值;
        更改生命值并刷新生命上限(-int(损失生命值));
        if (rest > 0)
            return false;
        当前生命值 = 0;
        return true;
    }
    当前生命值 -= 损失生命值;
    if (当前生命值 > 0)
        return false;
    当前生命值 = 至死 ? 0 : 1;
    return 至死;
}

// Works from all the life missing below the maximum, not from the last loss. With 400 missing and
// a bonus of 50, attack speed gets 400 * 50 / 10000 = 2 and attack 200.
void VKR_战斗UI控制角色::损失生命之后()
{
    const float lost = float(生命上限) - 当前生命值;
    if (苍损失200生命增加攻击速度 >= 1) {
        苍固定提升攻速数值 = lost * float(苍损失200生命增加攻击速度) / 10000;
        刷新面板(面板::攻速);
    }
    if (苍损失生命增加攻击效果提升 >= 1) {
        苍固定提升攻击数值 = lost * float(苍损失生命增加攻击效果提升) / 100;
        刷新面板(面板::攻击);
    }
    if (卓越匕首增加攻速 != 0) {
        // At least 1, because 0 would switch the rule off. The sign is carried over: 350 missing
        // gives 3 or -3.
        const int hundreds = std::max(int(lost) / 100, 1);
        卓越匕首增加攻速 = 卓越匕首增加攻速 > 0 ? hundreds : -hundreds;
    }
    // The charge is spent only when a free place is found; otherwise a later loss tries again.
    if (血量50召唤宠物 >= 1 && 当前生命值 / float(生命上限) < 0.5f)
        for (int i = 0; i < 宠物.size(); ++i)
            if (!宠物[i].active && 宠物[i].该单位正在倒计时判定 == 0) {
                召唤宠物代码(i, 300 * 血量50召唤宠物, 血量50召唤宠物);
                血量50召唤宠物 = 0;
                break;
            }
}

// The ways out, in their order; false: none holds.
bool VKR_战斗UI控制角色::逃过死亡(float 损失生命值, bool 至死)
{
    if (爱丽丝临死触发回溯 >= 1) {
        临死回溯();
        return true;
    }
    if (最终防御 >= 1) {
        最终防御生效();
        return true;
    }
    // A living summon only lifts 至死, so the counter below still gets its chance before life is
    // simply set to 1.
    if (皇帝装备 >= 1)
        for (auto& summon : 宠物)
            if (summon.存活()) {
                飘字(双语("皇帝", "Emperor"));
                至死 = false;
            }
    if (反击能量 >= 反击触发能量() || (强制释放条件 >= 1 && 反击增伤 >= 强制释放条件)) {
        触发反击技能及特效显示(损失生命值, 伤害::法术);
        飘字(双语("绝地反击", "Last Stand"));
        当前生命值 = 1;
        return true;
    }
    if (!至死) {
        当前生命值 = 1;
        return true;
    }
    if (死亡复活50生命 >= 1) {
        复活();
        return true;
    }
    return false;
}

void VKR_战斗UI控制角色::临死回溯()
{
    爱丽丝临死触发回溯 = 0;
    当前生命值 = 1;
    展示("爱丽丝大招01");
    start(&VKR_战斗UI控制角色::爱丽丝大招倒计时, 0.5f);
    // Life is already 1 here, so a record of 800 heals 799, and a record of 1 or less heals
    // nothing.
    const float back = float(回溯自身生命记录.get(回溯时刻())) - 当前生命值;
    if (back > 0)
        释加恢复(int(back), false, 非卡牌来源, 治疗来源::时光回溯);
    if (爱丽丝大招恢复额外恢复自身生命值 >= 1)
        释加恢复(int(大招倍率() * float(爱丽丝大招恢复额外恢复自身生命值)), true, 非卡牌来源, 治疗来源::时光回溯);
}

void VKR_战斗UI控制角色::最终防御生效()
{
    最终防御 = 0;
    最终防御触发护甲不衰减 = 1;
    释加护甲(1200, "", 11, 21, false);
    当前生命值 = 1;
    start(&VKR_战斗UI控制角色::最终防御每秒消耗一次);
    展示(卡名(11, 21));
}

void VKR_战斗UI控制角色::复活()
{
    engine::tween(角色_spine动画).move({0, 100, 0}, 0.15).yoyo(2);
    展示("复活特效");
    死亡复活50生命 = 0;
    当前生命值 = 100;
    生命上限 = std::max(生命上限, 100); // a slime has lost its maximum with its life
    start(&VKR_战斗UI控制角色::无敌触发, 0.1f);
    // 35% of the maximum but at least 1000: a maximum of 4000 gives 1400, one of 2000 gives 1000.
    释加恢复(int(std::max(0.35f * float(生命上限), 1000.0f)), false, 3, 21);
    中毒值 = std::min(中毒值, 0.0f);
    热度值 = std::max(热度值, 0.0f);
    护甲值 = std::max(护甲值, 0.0f);
    设置显示buff状态();
}
