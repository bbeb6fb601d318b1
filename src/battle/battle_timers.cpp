// What happens by itself while a fight runs: energy, the tick of a tenth of a second, and the calls every few seconds.

#include "battle/fighter.h"
#include "hud/statistics.h"
#include "match/controller.h"

void VKR_战斗UI控制角色::能量随时间恢复()
{
    if (角色阵亡判定 || !开始战斗判定 || 变更为攻击回篮 > 0)
        return;
    // The floor is written back to the field, so later changes start from at least 1.
    能量值回复速度 = std::max(能量值回复速度, 1.0f);
    恢复蓝量(能量值回复速度 * 0.02f);
}

void VKR_战斗UI控制角色::每秒进行一次判定开启()
{
    if (有人阵亡())
        return;
    中毒发作();
    // Strikes on every fourth tick, which is every 0.4 seconds, and starts counting anew.
    if (雷霆之怒 >= 1 && ++雷霆之怒累计次数上限 == 4) {
        雷霆之怒累计次数上限 = 0;
        播放音效判定("雷霆之怒命中");
        对方单位数据调用->角色受伤(20, 伤害::不消耗破甲法术, "雷霆之怒", 10, 21);
    }
    if (++一秒触发判定次数 == 10)
        一个战斗秒结束();
    麻痹消退();
}

void VKR_战斗UI控制角色::中毒发作()
{
    auto& foe = *对方单位数据调用;
    ++中毒累计次数;
    // The interval, like the chance not to fade, is read from the foe. The counter also runs while
    // there is no poison, so new poison may act on the very next tick.
    if (中毒值 <= 0 || 中毒累计次数 < foe.中毒数值触发间隔)
        return;
    中毒累计次数 = 0;
    角色受伤(中毒值, 伤害::中毒, "中毒", -1, -1);
    float released = 0;
    // Damage comes first at full strength, then the poison fades: 100 deals 100, leaves 70 and
    // hands 30 to 异常转化. If the draw succeeds nothing fades and nothing is converted.
    if (!抽中(foe.中毒40概率不衰减, 随机流::毒性衰减)) {
        released = 中毒值 * 0.3f;
        中毒值 *= 0.7f;
    }
    // Without this the poison would shrink for ever without reaching 0: 1.4 fades to 0.98 and is
    // dropped.
    if (int(中毒值) < 1)
        中毒值 = 0;
    大中毒状态.active = 中毒值 > 100;
    异常转化(released);
    设置显示buff状态();
}

// What wears off or is cleansed comes back as armour for those who can use it.
void VKR_战斗UI控制角色::异常转化(float 消退数值)
{
    // 30 released at 50 percent give 15 armour; a released amount of 1 or less gives none.
    if (消退数值 > 1 && 中毒破甲寒霜转化为百分比护甲 > 0)
        释加护甲(int(消退数值 * 中毒破甲寒霜转化为百分比护甲 / 100), "异常转化", -1, -1, true);
}

void VKR_战斗UI控制角色::一个战斗秒结束()
{
    一秒触发判定次数 = 0;
    --保护葫芦CD;
    ++累计战斗时间;
    伤害随时间提升();
    行动轨迹反转();
    热度消退();
    每秒添加流派效果();
    设置显示buff状态();
    if (圣盾改变护盾消耗逻辑 >= 1)
        圣盾装备仅护甲进行减损();
}

void VKR_战斗UI控制角色::伤害随时间提升()
{
    if (累计战斗时间 <= 伤害提升时间 - 时间提升伤害降低触发秒数)
        return;
    // Beginners end their fights sooner.
    if (const int points = 斗技场总控调用->规则积分(); 绑定玩家编号 == 0 && points <= 1499)
        随着时间增加整体伤害提升百分比 += float(跟随时间伤害提升百分比率) * float(1500 - points) / 500;
    // Added on top of the beginners' share: at 1000 points and a rate of 2, one second brings 2 *
    // 500 / 500 + 2 = 4.
    随着时间增加整体伤害提升百分比 += float(跟随时间伤害提升百分比率);
}

void VKR_战斗UI控制角色::行动轨迹反转()
{
    if (行动轨迹装备 == 0 || 累计战斗时间 < 26)
        return;
    const int sign = 行动轨迹装备 > 0 ? 1 : -1;
    // Setting it to 0 makes the turn happen once in a fight. The sign is taken beforehand: a
    // positive one gives up attack and ultimate for dodging and recovery, a negative one the
    // reverse.
    行动轨迹装备 = 0;
    基础攻击力 -= float(10 * sign);
    大招提升百分比 -= 10 * sign;
    闪避率 += float(10 * sign);
    恢复额外增加恢复数值 += 10 * sign;
    刷新面板(面板::攻击);
    刷新面板(面板::闪避);
}

void VKR_战斗UI控制角色::热度消退()
{
    if (热度值 == 0)
        return;
    // Fading frost can always be converted, fury only with 虎喵怒火减损计算转化护甲. Frost of -200 becomes
    // -140 and releases 60.
    const bool converts = 热度值 < 0 || 虎喵怒火减损计算转化护甲 > 0;
    const float released = converts ? std::abs(热度值) * 0.3f : 0;
    热度值 *= 0.7f;
    if (int(热度值) == 0)
        热度值 = 0;
    大热火状态.active = 热度值 > 100;
    大寒冰状态.active = 热度值 < -100;
    异常转化(released);
}

void VKR_战斗UI控制角色::麻痹消退()
{
    if (麻痹状态 <= 0)
        return;
    // The slowdown is set anew on each tick unless the fighter is immune, and the last tick clears
    // it together with the counter. A counter of 20 lasts two seconds.
    if (!免疫控制)
        麻痹降低攻速 = 0.5f;
    if (--麻痹状态 <= 0)
        麻痹状态 = 麻痹降低攻速 = 0;
}

void VKR_战斗UI控制角色::每一点五秒进行一次判定开启()
{
    if (有人阵亡() || X秒造成期间恢复伤害 < 1 || 期间回复生命 < 1)
        return;
    const float base = float(X秒造成期间恢复伤害);
    // The base grows by a half for every 100 life healed: 40 with 100 healed deals 60. The healed
    // amount is then reset, so the next interval counts only its own.
    const float damage = base * float(期间回复生命) / 200 + base;
    对方单位数据调用->角色受伤(damage, 伤害::物理, "1.5s治疗伤害", 1, 19);
    期间回复生命 = 0;
}

// Runs every second; its own effects come on every other one.
void VKR_战斗UI控制角色::每2秒进行一次()
{
    if (有人阵亡())
        return;
    // One fighter of the pair is enough, because the call handles the lives of both.
    if (玩家几 == 1)
        NEW_记录或读取当前血量情况(false);
    if (每秒触发次数 % 2 == 0)
        每两秒效果();
    if (每多少秒施放一次大招 > 0)
        固定间隔大招();
    // Raised last, since the playback above uses it as the index of the current second, beginning
    // with 0.
    ++每秒触发次数;
}

void VKR_战斗UI控制角色::每两秒效果()
{
    auto& foe = *对方单位数据调用;
    if (每2秒一次寒霜冲击 >= 1) {
        // A foe at -40 takes 80 + 60 = 140. The frost added on the next line counts only from the
        // next time.
        foe.角色受伤(foe.热度值 < 0 ? 80 - 1.5f * foe.热度值 : 80, 伤害::法术, "寒霜冲击", 8, 21);
        foe.释加寒冰(15, "", 8, 21, false);
    }
    if (每两秒获得冷霜 >= 1)
        foe.释加寒冰(每两秒获得冷霜, "唤水仪", -1, -1, false);
    else if (每两秒获得冷霜 <= -1)
        foe.释加怒火(-每两秒获得冷霜, "唤水仪", -1, -1, false);
    if (每两秒获得怒火 >= 1)
        释加怒火(每两秒获得怒火, "火种", -1, -1, false);
    else if (每两秒获得怒火 <= -1)
        释加寒冰(-每两秒获得怒火, "火种", -1, -1, false);
    if (抵抗之盾减少DEBUFF >= 1)
        抵抗之盾净化();
}

void VKR_战斗UI控制角色::抵抗之盾净化()
{
    const float share = float(抵抗之盾减少DEBUFF) / 100;
    float cleansed = 0;
    if (热度值 < 0) {
        cleansed -= 热度值 * share;
        释加怒火(int(热度值 * -0.3f), "抵抗之盾", -1, -1, true);
    }
    if (护甲值 < 0) {
        const float part = -护甲值 * share;
        释加护甲(int(part * 0.3f), "抵抗之盾", -1, -1, true);
        cleansed += part;
    }
    if (中毒值 > 0) {
        // Recorded and summed before the poison is lowered, as both need the old value: 100 poison
        // at 20 percent counts 20 and leaves 80.
        统计(&VKR_统计数据面板控制模块::抵抗中毒战斗数据, "抵抗之盾", 中毒值 * share, -1, -1);
        cleansed += 中毒值 * share;
        中毒值 *= 1 - share;
    }
    异常转化(cleansed);
    设置显示buff状态();
}

void VKR_战斗UI控制角色::固定间隔大招()
{
    // Counts on while the ultimate is blocked, so an overdue one is released in the first second
    // that allows it.
    ++固定大招计算时间;
    if (每多少秒施放一次大招 > float(固定大招计算时间) || 眩晕状态判定 || !开始战斗判定 || 冰封状态 != 0 || 大招施放中判定 != 0)
        return;
    固定大招计算时间 = 0;
    角色释放大招通用();
}

void VKR_战斗UI控制角色::每3秒触发事件()
{
    if (有人阵亡())
        return;
    auto& foe = *对方单位数据调用;
    if (每3秒恢复40生命 >= 1)
        释加恢复(40, true, 非卡牌来源, 治疗来源::治疗法球);
    else if (每3秒恢复40生命 <= -1)
        foe.释加恢复(40, true, 非卡牌来源, 治疗来源::治疗法球);
    // A negative 液睛 on the foe works for this fighter. Frost on both sides adds up and fury counts
    // as 0: -50 and -30 give 180 damage, fixed now and dealt a second later.
    if (液睛 >= 1 || foe.液睛 <= -1) {
        展示("液睛");
        const float frost = std::max(-热度值, 0.0f) + std::max(-foe.热度值, 0.0f);
        start(&VKR_战斗UI控制角色::延迟造成伤害, 1, int(100 + frost), 伤害::法术, "液睛", 当前角色);
    }
}

// Every second of a fight's lives is kept for the record, or played back from one.
void VKR_战斗UI控制角色::NEW_记录或读取当前血量情况(bool 死亡添加判定)
{
    auto& foe = *对方单位数据调用;
    if (当前数据是分身判定 || foe.当前数据是分身判定)
        return;
    // As long as either fighter has recorded lives left, both are played back and nothing is
    // recorded. A death is recorded in any case.
    if (!死亡添加判定 && (回放未结束() || foe.回放未结束())) {
        const int second = 每秒触发次数;
        每秒回放更新玩家生命情况(second);
        foe.每秒回放更新玩家生命情况(second);
        return;
    }
    auto& history = 斗技场总控调用->玩家回放生命数值;
    history[绑定玩家编号].add(int(当前生命值));
    history[foe.绑定玩家编号].add(int(foe.当前生命值));
}

bool VKR_战斗UI控制角色::回放未结束() const { return 每秒触发次数 < 回放血量生命值.size(); }

void VKR_战斗UI控制角色::每秒回放更新玩家生命情况(int 触发次数)
{
    if (触发次数 >= 回放血量生命值.size())
        return;
    const int life = 回放血量生命值[触发次数];
    当前生命值 = float(std::max(life, 0));
    // The limit follows the recorded life here, but never falls below 1.
    if (粘液体质 != 0 || 耶稣架 >= 1)
        生命上限 = std::max(int(当前生命值), 1);
    // A recorded 0 means death, except that 走马灯 at 2 keeps the fighter at 1 life.
    if (life <= 0) {
        if (走马灯 == 2)
            当前生命值 = 1;
        else
            start(&VKR_战斗UI控制角色::角色阵亡, false);
    }
    更新当前血量UI();
}
