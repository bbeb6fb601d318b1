// What a fighter's schools and effect fields do at the opening of a fight and in every battle second.

#include "attributes/hero.h"
#include "attributes/school_tiers.h"
#include "battle/bubble.h"
#include "battle/fighter.h"
#include "cards/dealer.h"
#include "match/controller.h"

namespace {

using 状态 = 战斗状态;

// One bonus of a school: what its tiers 1 to 4 add to a field.
struct 流派加成 {
    int 流派;
    // 加 sets exactly one of the two pointers, and 流派阶段加成 chooses by it.
    int 状态::*整数 = nullptr;
    float 状态::*小数 = nullptr;
    float 阶段[4];
    bool 祈愿 = true; // grows with the prayer
};

constexpr 流派加成 加(int 流派, int 状态::*字段, float a, float b, float c, float d, bool 祈愿 = true)
{
    return {流派, 字段, nullptr, {a, b, c, d}, 祈愿};
}
constexpr 流派加成 加(int 流派, float 状态::*字段, float a, float b, float c, float d)
{
    return {流派, nullptr, 字段, {a, b, c, d}};
}

// The four numbers are totals, not steps: tier 3 of school 0 brings 9 attack, not 3 + 6 + 9.
// Several rows may share a school.
constexpr 流派加成 加成表[] = {
    加(0, &状态::基础攻击力, 3, 6, 9, 15),
    加(0, &状态::攻击速度, 0.1f, 0.2f, 0.3f, 0.5f),
    加(1, &状态::恢复额外增加恢复数值, 5, 10, 15, 25),
    加(2, &状态::释加中毒层数增加, 2, 3, 5, 7),
    加(2, &状态::中毒数值触发间隔, 0, -1, -1, -2),
    加(3, &状态::受到魔法伤害降低百分比, 5, 10, 15, 25),
    加(3, &状态::提升生命上限百分比, 3, 6, 9, 15),
    加(4, &状态::大招提升百分比, 10, 20, 30, 50),
    加(4, &状态::能量值回复速度, 2, 4, 6, 10),
    加(5, &状态::召唤单位生命上限提升百分比, 10, 17, 25, 40),
    加(5, &状态::提升召唤攻击速度, 6, 12, 18, 30),
    加(6, &状态::暴击伤害百分比, 20, 30, 40, 70),
    加(6, &状态::暴击率, 3, 5, 7, 10),
    加(7, &状态::受到物理伤害降低百分比, 7, 12, 18, 25),
    加(7, &状态::闪避率, 2, 4, 6, 10),
    加(8, &状态::寒霜层数增加百分比, 12, 24, 36, 60),
    加(9, &状态::怒火层数增加百分比, 12, 24, 36, 60),
    加(10, &状态::释加破甲层数增加, 2, 4, 6, 10),
    加(11, &状态::释加护甲层数增加, 2, 4, 6, 10),
    加(12, &状态::金币获取提升百分比, 40, 70, 100, 150),
    加(13, &状态::控制时间提升百分比, 0.1f, 0.2f, 0.3f, 0.5f),
    加(14, &状态::受击恢复反击能量, 6, 8, 10, 14, false),
    加(14, &状态::损血增伤百分比, 10, 15, 20, 30, false),
    加(15, &状态::战斗创建机械判定, 1, 1, 1, 1, false),
    加(15, &状态::提升机械基础攻击力, 40, 60, 80, 100),
};

} // namespace

// Finds the fighter's seat through the pairing of its arena, then adds life and bonuses for each
// school that has reached a tier. The amounts are added to fields, so a repeat without a reset
// would count them twice.
void VKR_战斗UI控制角色::根据流派提升属性效果()
{
    static constexpr int life[] = {0, 60, 180, 360, 600};
    auto& match = *斗技场总控调用;
    const engine::List<int>* pairs[] = {&match.第1组信息, &match.第2组信息, &match.第3组信息, &match.第4组信息};
    // Arenas count from 1 and so do sides, hence both subtractions. A missing seat gives -1, and
    // the fighter gets no school bonus.
    const int seat = pairs[场地() - 1]->get(玩家几 - 1, -1);
    if (seat < 0)
        return;
    const auto& levels = 获取流派等级->所有玩家流派等级[seat];
    玩家当前召唤等级 = levels[5];
    for (int school = 0; school < levels.size(); ++school) {
        const int tier = 流派阶段(levels[school], match.精算天才[绑定玩家编号] >= 1);
        if (tier == 0)
            continue;
        // Counted per school: one at tier 2 and two at tier 1 give 180 + 60 + 60 = 300 life. The
        // prayer doesn't enlarge it.
        更改生命值并刷新生命上限(life[tier]);
        const float prayer = match.祈愿流派[绑定玩家编号] == school ? 1.5f : 1;
        流派阶段加成(school, tier, prayer);
    }
    刷新全部面板();
}

void VKR_战斗UI控制角色::流派阶段加成(int 流派, int 阶段, float 祈愿倍率)
{
    // These replace what cards, equipment and talents have brought.
    if (流派 == 5 && 阶段 == 3)
        召唤单位生命上限提升百分比 = 0;
    if (流派 == 14) {
        受击恢复反击能量 = 0;
        反击能量条显示关闭.active = true;
        反击能量条显示.material = {};
    }
    if (流派 == 15)
        战斗创建机械判定 = 0;
    for (const auto& row : 加成表) {
        if (row.流派 != 流派)
            continue;
        // Integer fields drop the fraction towards zero: 3 * 1.5 adds 4, and -1 * 1.5 adds -1.
        // Float fields keep it, except attack at tier 3 of school 0, where 9 * 1.5 = 13.5 adds 13.
        const float amount = row.阶段[阶段 - 1] * (row.祈愿 ? 祈愿倍率 : 1);
        if (row.整数)
            this->*row.整数 += int(amount);
        else
            this->*row.小数 += 流派 == 0 && 阶段 == 3 && row.小数 == &状态::基础攻击力 ? std::trunc(amount) : amount;
    }
    // The current speed is a field of its own and would otherwise stay at the value before the
    // bonus.
    if (流派 == 0)
        当前变化攻击速度 = 攻击速度;
}

// 削弱对手 compares both life limits, so both fighters must have all their bonuses by now.
void VKR_战斗UI控制角色::双方提升结束最后进行初始负面提升计算()
{
    削弱对手();
    开战大招();
    杜苟起手();
    开战状态();
    重新计时(&VKR_战斗UI控制角色::每2秒进行一次, 0.3, 1);
    if (每2秒一次寒霜冲击 >= 1)
        展示(卡名(8, 21));
    重新计时(&VKR_战斗UI控制角色::每3秒触发事件, 3, 3);
    start(&VKR_战斗UI控制角色::延迟造成起手伤害);
}

void VKR_战斗UI控制角色::削弱对手()
{
    auto& foe = *对方单位数据调用;
    // Only the weaker side gains: with 1500 against 2200 the opponent loses 700. This comes before
    // the percentage cut below, which then works on the lowered limit.
    if (爱丽丝梦境血量平等 >= 1 && 生命上限 < foe.生命上限)
        foe.削减生命上限(foe.生命上限 - 生命上限);
    // Taken and cleared in one step, so it works once; a negative field turns the 35 into -35.
    if (开战减伤35持续5秒 != 0)
        start(&VKR_战斗UI控制角色::魔能护盾触发, std::exchange(开战减伤35持续5秒, 0) > 0 ? 35 : -35);
    if (泰然不惊 >= 1) {
        展示("泰然不惊");
        start(&VKR_战斗UI控制角色::泰然不惊造成眩晕, 4.5f);
        start(&VKR_战斗UI控制角色::无敌触发, 4.5f);
        泰然不惊 = 0;
    }
    if (初始敌人普攻减少固定数值 != 0) {
        // A negative field raises the opponent's attack.
        foe.基础攻击力 -= float(初始敌人普攻减少固定数值);
        foe.刷新面板(面板::攻击);
    }
    // Only life above 2000 is cut: 10 percent of a limit of 3000 takes 100.
    if (敌方生命上限降低百分比 >= 1 && foe.生命上限 >= 2001)
        foe.削减生命上限(敌方生命上限降低百分比 * (foe.生命上限 - 2000) / 100);
    if (起始添加敌人魔力值上限 >= 1)
        foe.释放大招上限提升 = 起始添加敌人魔力值上限;
    if (减少敌人暴击率 >= 1) {
        foe.暴击率 -= float(减少敌人暴击率);
        foe.刷新面板(面板::暴击);
    }
    if (减少敌人闪避率 >= 1) {
        foe.闪避率 -= float(减少敌人闪避率);
        foe.刷新面板(面板::闪避);
    }
}

void VKR_战斗UI控制角色::开战大招()
{
    if (魔能秘境 >= 1) {
        增益buff特效.play();
        // Added before the immediate ultimate below; 每6秒加强一次大招 later adds 30 each time it runs.
        大招提升百分比 += 60;
        展示(卡名(4, 22));
        播放音效判定("魔能秘境触发");
        重新计时(&VKR_战斗UI控制角色::每6秒加强一次大招, 6, 6);
    }
    if (开战立即释放大招 >= 1)
        角色释放大招通用();
}

void VKR_战斗UI控制角色::每6秒加强一次大招()
{
    增益buff特效.play();
    播放音效判定("魔能秘境触发");
    大招提升百分比 += 30;
}

// The gambler's opening hand: the schools' levels, read as cards.
void VKR_战斗UI控制角色::杜苟起手()
{
    auto& foe = *对方单位数据调用;
    std::string hand;
    if (杜苟起手护甲 >= 1) {
        hand += "[对子]";
        释加护甲(杜苟起手护甲, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手破甲 >= 1) {
        hand += "[对子]";
        foe.释加破甲(杜苟起手破甲, "赌赌赌", -1, -1);
    }
    if (杜苟起手冷霜 >= 1) {
        hand += "[顺子]";
        foe.释加寒冰(杜苟起手冷霜, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手热火 >= 1) {
        hand += "[散牌]";
        释加怒火(杜苟起手热火, "赌赌赌", -1, -1, false);
    }
    if (杜苟起手中毒 >= 1) {
        hand += "[三条]";
        foe.释加中毒(杜苟起手中毒, "赌赌赌", -1, -1);
    }
    if (杜苟起手法伤 >= 1) {
        hand += "[三条]";
        展示("杜苟大招");
        延迟造成伤害外部调用(1, int(大招倍率() * float(杜苟起手法伤)), "法术", "赌技之炫", 当前角色);
    }
    // Without any card in the hand no bubble pops up.
    if (hand.empty())
        return;
    对话框内容.text = hand;
    弹出(对话框);
}

void VKR_战斗UI控制角色::开战状态()
{
    auto& foe = *对方单位数据调用;
    if (开战释加寒霜 >= 1)
        foe.释加寒冰(开战释加寒霜, "", 8, 18, false);
    if (开战释加怒火 >= 1)
        释加怒火(开战释加怒火, "", 9, 19, false);
    if (开战释加破甲 >= 1)
        foe.释加破甲(开战释加破甲, "", 10, 18);
    if (开战获得护甲 >= 1)
        释加护甲(开战获得护甲, "", 11, 18, false);
    if (开始战斗施加中毒 >= 1) {
        foe.释加中毒(开始战斗施加中毒, "战前毒爆", 2, 19);
        // Only the exact amounts 100, 200 and 400 have a level to show; any other amount still
        // poisons.
        for (const auto& [amount, level] : {std::pair{100, "1"}, {200, "2"}, {400, "3"}})
            if (开始战斗施加中毒 == amount)
                角色技能展示控制(foe.玩家几, level, 卡名(2, 19));
    }
    if (破魔缠身 >= 1)
        展示(卡名(10, 22));
}

engine::Routine VKR_战斗UI控制角色::诅咒布偶惩罚(int 几秒)
{
    co_await wait(几秒);
    // Someone may have fallen during the wait, and then the doll does nothing.
    if (有人阵亡())
        co_return;
    if (诅咒布偶 > 0)
        对方单位数据调用->释加破甲(200, "诅咒布偶", -1, -1);
    else
        对方单位数据调用->释加护甲(200, "诅咒布偶", -1, -1, false);
}

void VKR_战斗UI控制角色::每秒添加流派效果()
{
    // Runs first because it can change attack and the life limit, which the steps after it read.
    每秒英雄效果();
    每秒造成伤害();
    每秒恢复();
    每秒状态();
    每五秒效果();
    if (++十秒一触发判定 == 9) {
        十秒一触发判定 = 0;
        获得金币(每10秒获得金币);
    }
}

void VKR_战斗UI控制角色::每秒英雄效果()
{
    auto& foe = *对方单位数据调用;
    if (醉酒机制 >= 1) {
        // A tenth or a twentieth of the drink. Fractions are dropped, so at the full rate an
        // amount below 10 drains nothing.
        const float drain = 每秒消耗酒减半 >= 1 ? 0.05f : 0.1f;
        酒数值变化(int(-drain * float(醉酒仙酒量值)));
        自身流失生命(int(drain * float(醉酒仙酒量值)));
    }
    if (召唤单位每秒恢复生命值 >= 1)
        恢复召唤单位(召唤单位每秒恢复生命值);
    if (时间回溯技能 >= 1) {
        ++时间回溯计时;
        记录回溯生命();
    }
    if (战力威慑 >= 1) {
        // At least 80, even for the weaker attacker: 300 against 250 gives 80, 300 against 150
        // gives 150.
        const float lead = std::max(计算当前攻击伤害() - foe.计算当前攻击伤害(), 80.0f);
        延迟造成伤害外部调用(0.3f, int(lead), "物理", "战力威慑", 导入信息->角色名称);
    }
    // The rise has no limit here, while the fall stops at -50.
    if (最高军勋 > 0)
        全部伤害提升百分比 += 2;
    else if (最高军勋 < 0)
        全部伤害提升百分比 = std::max(全部伤害提升百分比 - 2, -50.0f);
    if (水人转化 >= 1)
        水人转化生命攻击();
    if (屠夫腐烂 >= 1) {
        // The mercy halves only the bearer's own damage: with 45 it takes 22, and the opponent's
        // poison is 45 * 3 / 8 = 16 either way.
        角色受伤(float(屠夫腐烂不掉血 != 0 ? 屠夫腐烂 / 2 : 屠夫腐烂), "法术", "腐烂", -1, -1);
        foe.释加中毒(屠夫腐烂 * 3 / 8, "腐烂", -1, -1);
    }
}

// Water flows from attack into life when life is low, and back when it is high.
void VKR_战斗UI控制角色::水人转化生命攻击()
{
    // The bonus enlarges what is gained, not what is paid. At 50 percent, 10 attack and 0.1 speed
    // buy 300 life, and 200 life buy 15 attack and 0.15 speed.
    const float factor = 1 + float(水人转化数值提升百分比) / 100;
    const auto flow = [this](int life, float attack, float speed) {
        更改生命值并刷新生命上限(life);
        基础攻击力 += attack;
        当前变化攻击速度 = 攻击速度 += speed;
        刷新面板(面板::攻速);
        刷新面板(面板::攻击);
    };
    // Attack must be above 10, so that paying leaves some. From 800 to 1200 life nothing flows.
    if (当前生命值 < 800 && 基础攻击力 > 10)
        flow(int(200 * factor), -10, -0.1f);
    if (当前生命值 > 1200)
        flow(-200, 10 * factor, 0.1f * factor);
}

void VKR_战斗UI控制角色::每秒造成伤害()
{
    auto& foe = *对方单位数据调用;
    // Heat below zero counts as none, so 40 is the least.
    if (火焰轰炸 >= 1)
        foe.角色受伤(float(40 + std::max(int(热度值), 0)), "法术", "火焰轰炸", 9, 22);
    if (每秒造成最大生命值百分比物理伤害 >= 1) {
        展示(卡名(3, 18));
        foe.角色受伤(float(每秒造成最大生命值百分比物理伤害) * float(生命上限) / 100, "物理", "生命打击", 3, 18);
    }
}

void VKR_战斗UI控制角色::每秒恢复()
{
    if (每秒恢复损失生命百分比 > 0) {
        const float missing = float(生命上限) - 当前生命值;
        // At least 1, even when the missing share rounds down to nothing.
        释加恢复(std::max(int(每秒恢复损失生命百分比 * missing / 100), 1), true, 1, 3);
    }
    if (每秒恢复生命值 >= 1)
        释加恢复(每秒恢复生命值, true, 1, 16);
    // Kept from 1 to 200: 5 percent of 3000 heals 150, of 5000 only 200.
    if (每秒恢复最大生命值百分比 >= 1)
        释加恢复(std::clamp(生命上限 * 每秒恢复最大生命值百分比 / 100, 1, 200), true, 1, 20);
}

void VKR_战斗UI控制角色::每秒状态()
{
    auto& foe = *对方单位数据调用;
    if (每秒获得护甲 >= 1)
        释加护甲(每秒获得护甲, "", 11, 16, false);
    // A negative field becomes armour for the opponent: -5 gives 5.
    if (每秒释加破甲 >= 1)
        foe.释加破甲(每秒释加破甲, "每秒婆家", 10, 16);
    else if (每秒释加破甲 < 0)
        foe.释加护甲(-每秒释加破甲, "每秒护甲", 10, 16, false);
    // Grows with the fight: a field of 3 adds 30 when the battle time stands at 10.
    if (每秒增加战斗时间N的破甲 >= 1)
        foe.释加破甲(每秒增加战斗时间N的破甲 * 累计战斗时间, "", 10, 20);
    if (每秒添加中毒 >= 1)
        foe.释加中毒(每秒添加中毒, "每秒中毒", 2, 16);
    if (每秒增加寒霜 >= 1)
        foe.释加寒冰(每秒增加寒霜, "每秒冷霜", 8, 16, false);
    if (每秒增加怒火 >= 1)
        释加怒火(每秒增加怒火, "每秒热火", 9, 16, false);
    // The counter holds the rises so far; from 0 it allows five, after which the rate stays.
    if (每秒提升暴击率 >= 1 && 每秒提升暴击率上限累计 <= 4) {
        暴击率 += float(每秒提升暴击率);
        ++每秒提升暴击率上限累计;
        刷新面板(面板::暴击);
    }
    if (每秒提升闪避率 >= 1 && 每秒提升闪避率上限累计 <= 4) {
        闪避率 += float(每秒提升闪避率);
        ++每秒提升闪避率上限累计;
        刷新面板(面板::闪避);
    }
}

void VKR_战斗UI控制角色::每五秒效果()
{
    auto& foe = *对方单位数据调用;
    // Everything below runs on each fifth call only.
    if (++五秒一触发判定 < 5)
        return;
    五秒一触发判定 = 0;
    // If the opponent can't be controlled at this moment, the stun is lost until the next round of
    // five.
    if (每5秒添加控制 > 0 && foe.可被控制())
        foe.释加眩晕控制(每5秒添加控制, 0, "五秒一控制", 13, 20);
    const int lead = 金币流特效显示调用.现获得金币数量 - foe.金币流特效显示调用.现获得金币数量;
    if (定金锤 >= 1 && lead > 0) {
        展示(卡名(12, 18));
        // A hammer of 2 and a lead of 30 coins deal 2 * 30 + 100 = 160; without a lead it doesn't
        // strike.
        延迟造成伤害外部调用(1, 定金锤 * lead + 100, "法术", "定金锤", 当前角色);
    }
}
