#pragma once
// Everything about a fighter that begins anew with each fight, with its start values. Setup assigns a fresh 战斗状态.

#include "battle/chain.h"
#include "battle/effect_fields.h"
#include "battle/hero_fields.h"
#include "cards/card.h"

struct 基础状态 {
    int 生命上限 = 1;
    float 当前生命值 = 0;
    float 基础攻击力 = 0;
    float 攻击速度 = 1;         // of this fight
    float 当前变化攻击速度 = 1; // before heat and other modifiers
    float 攻击间隔 = 0;         // seconds of rest after each attack
    float 命中率 = 0;
    float 闪避率 = 0, LLSS_临时增加闪避率 = 0, 魔法闪避率 = 0;
    float 暴击率 = 0, 法术暴击率 = 0;
    int 暴击伤害百分比 = 50;
    int 运气值 = 0; // shifts every draw
    float 全部伤害提升百分比 = 0;
    float 随着时间增加整体伤害提升百分比 = 0;
    int 伤害提升时间 = 0, 跟随时间伤害提升百分比率 = 0; // the referee's ramp: from which second, percent a second
    float 攻击1动画间隔 = 0, 攻击2动画间隔 = 0, 大招1动画间隔 = 0;

    // Energy and the ultimate.
    float 当前能量值 = 0, 能量值回复速度 = 0;
    int 释放大招上限提升 = 0; // more than 100 energy for the ultimate
    int 大招提升百分比 = 0;
    int 大招施放中判定 = 0;
    bool 放完大招限制回蓝 = false;
    bool 待机期间释放了大招判定 = false;

    // Signed statuses: fury above 0 and frost below, armour above 0 and armour break below.
    float 热度值 = 0, 护甲值 = 0, 中毒值 = 0;
    float 持久破甲 = 0;
    float 麻痹状态 = 0, 麻痹降低攻速 = 0; // in ticks of 0.1 s; share of the attack speed
    float 冰封状态 = 0;
    bool 眩晕状态判定 = false, 不可添加晕眩状态判定 = false, 免疫控制 = false;
    bool 无敌状态判定 = false, 沉默状态判定 = false, 无法释加和获取任何BUFF = false;
    float 释加眩晕控制计算 = 0, 控制条上限 = 1; // the stun bar and what fills it

    // The counter-attack bar and the bonus of the next counter.
    int 反击能量 = 0, 反击增伤 = 0;

    bool 有召唤技能判定 = false;
    int 玩家当前召唤等级 = 0;

    // Time.
    bool 开始战斗判定 = false, 角色阵亡判定 = false;
    bool 当前可否改变速度 = true;
    int 累计战斗时间 = 0;      // battle seconds
    int 一秒触发判定次数 = 0;  // ticks of 0.1 s in the current one
    int 每秒触发次数 = 0;      // calls of the one-second timer
    int 中毒累计次数 = 0;      // ticks since the last poison damage
    int 中毒数值触发间隔 = 10; // ticks between the poison damages that the opponent takes
    int 随机数出现次数 = 0;    // draws, over all streams

    float 体型 = 1;     // of the figure; a slime's grows
    int 已结算金币 = 0; // net coins of this fight, once it is over

    连锁::记录 连锁记录;  // side 1 keeps it for both
    int 结算中的损失 = 0; // life that hits under way are about to take
    bool 内寒体质冷却中 = false, 限制恢复冷却中 = false;

    // What the host of an online room last said; -9999 is nothing yet.
    static constexpr int 未收到 = -9999;
    int 服务器更新当前生命 = 未收到, 服务器更新最大生命 = 未收到;

    // How it fell; the host of a room tells the guests. Only the first is a kill.
    enum { 被击杀, 被震倒, 到时间 };
    int 阵亡方式 = 被击杀;

    engine::List<卡牌字典等级> 本局累计废除卡牌;
};

struct 战斗状态 : 基础状态, 效果字段, 英雄字段 {
    float 计算当前攻击伤害() const;
    int 粘液体质提升攻击力() const; // a slime hits harder the larger it is
};
