// What a hit, a critical hit, an ultimate, a dodge and a wound set off: lists of effects, each asked in its place.

#include "battle/fighter.h"
#include "hud/statistics.h"
#include "ui_text/language.h"

#include <span>

namespace {

enum class 附加 { 中毒, 寒冰, 破甲, 怒火, 护甲, 恢复, 能量, 反击能量 };

// A row names its field by member pointer, so the tables can be static and constant while 触发 reads
// the strength from whichever unit calls it.
struct 触发项 {
    int 战斗状态::*数值; // above 0: the strength
    附加 效果;
    int 流派 = -1, 技能几 = -1;
    std::string_view 名称 = "";
    int 百分比 = 100; // its chance; a certain one draws nothing
};

} // namespace

// 各项 only points at rows that it does not own; the tables below are static, so they outlast each
// call.
struct VKR_战斗UI控制角色::触发表 {
    随机流::编号 流;
    std::span<const 触发项> 各项;
};

// Debuffs go to the opponent, everything else to the unit itself.
void VKR_战斗UI控制角色::触发(const 触发表& 表, int 倍数)
{
    auto& foe = *对方单位数据调用;
    for (const auto& row : 表.各项) {
        // 倍数 scales the strength and not the chance: 30 with a factor of 2 gives 60 from a single
        // draw.
        const int amount = this->*row.数值 * 倍数;
        // The strength is tested before the draw, so an effect that the unit lacks takes no number
        // from the stream and leaves the later draws as they were.
        if (amount < 1 || (row.百分比 < 100 && !抽中(row.百分比, 表.流)))
            continue;
        switch (row.效果) {
        case 附加::中毒: foe.释加中毒(amount, row.名称, row.流派, row.技能几); break;
        case 附加::寒冰: foe.释加寒冰(amount, row.名称, row.流派, row.技能几, false); break;
        case 附加::破甲: foe.释加破甲(amount, row.名称, row.流派, row.技能几); break;
        case 附加::怒火: 释加怒火(amount, row.名称, row.流派, row.技能几, false); break;
        case 附加::护甲: 释加护甲(amount, row.名称, row.流派, row.技能几, false); break;
        case 附加::恢复: 释加恢复(amount, true, row.流派, row.技能几); break;
        case 附加::能量: 恢复蓝量(float(amount)); break;
        case 附加::反击能量: 释加反击能量(amount); break;
        }
    }
}

void VKR_战斗UI控制角色::概率控制(float 百分比, float 持续时间, std::string_view 名称, int 流派几, int 技能几, 随机流::编号 流)
{
    auto& foe = *对方单位数据调用;
    if (foe.可被控制() && 抽中(百分比, 流))
        foe.释加眩晕控制(持续时间, 0, 名称, 流派几, 技能几);
}

void VKR_战斗UI控制角色::概率金币(int 百分比, int 枚数, 随机流::编号 流)
{
    if (抽中(百分比, 流))
        获得金币(枚数);
}

void VKR_战斗UI控制角色::攻击目标触发效果(float 伤害数据, bool 是莉莉塔的触发效果)
{
    using 状态 = 战斗状态;
    // Rows are tried from top to bottom on one stream, so a changed order changes which number
    // decides which effect.
    static constexpr 触发项 cards[] = {
        {&状态::普攻命中40概率中毒, 附加::中毒, 0, 2, "普攻中毒", 40},
        {&状态::普攻命中40概率增甲, 附加::护甲, 0, 11, "", 40},
        {&状态::普攻命中40概率破甲, 附加::破甲, 0, 10, "", 40},
        {&状态::普攻命中40概率寒冰, 附加::寒冰, 0, 8, "", 40},
        {&状态::普攻命中40概率怒火, 附加::怒火, 0, 9, "", 40},
        {&状态::普攻命中40概率恢复, 附加::恢复, 0, 1, "", 40},
        {&状态::普攻命中60概率回蓝, 附加::能量, 0, 4, "", 50},
    };
    // Kept apart from the cards because the stun attempt comes between the two, and 触发 runs a
    // table in one go.
    static constexpr 触发项 counter[] = {{&状态::攻击概率添加反击能量, 附加::反击能量, 0, 14, "", 40}};

    auto& foe = *对方单位数据调用;
    // The one who is struck gains counter energy, unless he is stunned at that moment or the
    // caller sets 是莉莉塔的触发效果.
    if (!是莉莉塔的触发效果 && foe.受击恢复反击能量 >= 1 && !foe.眩晕状态判定)
        foe.释加反击能量(foe.受击恢复反击能量);
    普攻触发装备();
    普攻触发英雄();
    普攻触发吸血(伤害数据);
    普攻触发戒指();
    概率金币(攻击概率获得金币, 1, 随机流::受击);
    触发({随机流::受击, cards});
    概率控制(float(每次攻击概率控制), 0.2f, "攻击眩晕", 0, 13, 随机流::攻击眩晕);
    触发({随机流::受击, counter});
    if (每次攻击提升攻击力上限 >= 1) {
        // Grows by a third of its cap with each hit: a cap of 30 gives 10, 20, 30 and then stays.
        每次攻击提升攻击力数值 = std::min(每次攻击提升攻击力上限, 每次攻击提升攻击力数值 + 每次攻击提升攻击力上限 / 3);
        刷新面板(面板::攻击);
    }
    if (攻击有100概率额外攻击一次 > 0 && 攻击有100连续攻击判定 == 0) {
        触发黛丝音符();
        // 攻击有100概率额外攻击一次 is the switch and the length of the lock at once. The lock goes up before
        // the extra attack, so a hit that lands while it holds cannot ask for another.
        restart(&VKR_战斗UI控制角色::额外攻击一次时间判定, 攻击有100概率额外攻击一次);
        额外攻击(0, 19);
    }
    if (攻击无敌斩 >= 1 && 无敌斩内置CD == 0) {
        角色技能展示控制(foe.玩家几, 当前角色, 卡名(0, 22));
        start(&VKR_战斗UI控制角色::无敌斩冷却);
    }
    正义之剑();
}

void VKR_战斗UI控制角色::普攻触发装备()
{
    auto& foe = *对方单位数据调用;
    // The left test shields the increment, so hits count only at 1. The seventh starts the hold,
    // which sets 2 and so stops the count until it ends.
    if (坚守铠甲 == 1 && ++坚守铠甲计算累计攻击次数 == 7) {
        坚守铠甲计算累计攻击次数 = 0;
        start(&VKR_战斗UI控制角色::开启坚守状态);
    }
    if (克苏鲁之眼攻击概率废掉对手技能卡 >= 1 && 抽中(15, 随机流::受击))
        foe.调用克苏鲁之眼大招效果(1);
    if (绯红刺刀 > 0) {
        // Counts its own hits from 1; the 30th strikes and begins anew.
        const int hits = 绯红刺刀++;
        // Each third hit shows the stage reached: hit 12 shows 4, hit 30 shows 10.
        if (hits % 3 == 0)
            foe.装备触发效果显示("绯红刺刀", "高级装备", 0, std::to_string(hits / 3));
        if (hits == 30) {
            展示("绯红");
            foe.角色受伤(1000, 伤害::神圣, "绯红刺刀", -1, -1);
            // Back to 1 rather than 0, since 0 would fail the test above and end the counting.
            绯红刺刀 = 1;
        }
    }
    if (奇怪匕首 != 0)
        奇怪匕首触发();
}

// The strange dagger deals in all five statuses; its cursed copy does the holder more harm than good.
void VKR_战斗UI控制角色::奇怪匕首触发()
{
    auto& foe = *对方单位数据调用;
    constexpr std::string_view name = "奇怪匕首";
    const int draw = 获取随机数值(name, 随机流::受击);
    // The limits are running sums, and one draw picks one status. The cursed copy gives armour or
    // fury to the foe below 70, the plain one only from 70 up. A draw of 50 thus hands the foe
    // fury from the cursed dagger but frost from the plain one.
    if (奇怪匕首 < 0) {
        if (draw < 35)
            foe.释加护甲(5, name, -1, -1, false);
        else if (draw < 70)
            foe.释加怒火(5, name, -1, -1, false);
        else if (draw < 80)
            foe.释加中毒(5, name, -1, -1);
        else if (draw < 90)
            foe.释加破甲(5, name, -1, -1);
        else
            foe.释加寒冰(5, name, -1, -1, false);
    } else if (draw < 22) {
        foe.释加破甲(5, name, -1, -1);
    } else if (draw < 45) {
        foe.释加中毒(5, name, -1, -1);
    } else if (draw < 70) {
        foe.释加寒冰(5, name, -1, -1, false);
    } else if (draw < 85) {
        foe.释加护甲(5, name, -1, -1, false);
    } else {
        foe.释加怒火(5, name, -1, -1, false);
    }
}

void VKR_战斗UI控制角色::普攻触发英雄()
{
    auto& foe = *对方单位数据调用;
    if (抽中(水人攻击概率造成变体攻击, 随机流::受击)) {
        foe.角色受伤(40 + 0.4f * 冷霜值(), 伤害::法术, "变体攻击", -1, -1);
        展示("变体攻击");
        // Life above 1000 sets the length, a tenth of a second for each further 1000: at 3000 the
        // stun is asked for with 0.2 seconds.
        if (生命上限 >= 1001)
            foe.释加眩晕控制(float(生命上限 - 1000) * 0.0001f, 0, "变体攻击", -1, -1);
    }
    if (机统每次攻击协同子弹补充 >= 1)
        机械枪属性调用.添加一发子弹(弹种::普通);
    if (机统射击命中敌人增加机械伤害 >= 1)
        机械枪属性调用.机械枪基础伤害 += 4;
    if (镰刀人普通攻击35概率触发旋刃 >= 1 && 抽中(45, 随机流::受击))
        触发镰刀人旋刃();
    if (变更为攻击回篮 >= 1)
        恢复蓝量(float(变更为攻击回篮));
    if (抽中(普攻概率添加普通子弹, 随机流::受击))
        机械枪属性调用.添加一发子弹(弹种::普通);
}

void VKR_战斗UI控制角色::普攻触发吸血(float 伤害数据)
{
    // Below zero the value works against its holder: the attacker, who is this unit, heals by a
    // share of the hit.
    const int theirs = 对方单位数据调用->攻击25概率吸取百分比生命;
    // The share is cut to whole life: 15 percent of a hit of 150 is 22.5 and heals 22.
    if (攻击25概率吸取百分比生命 >= 1 && 抽中(25, 随机流::受击))
        释加恢复(int(float(攻击25概率吸取百分比生命) * 伤害数据 / 100), true, 非卡牌来源, 治疗来源::血斧);
    if (theirs < 0 && 低位抽中(25, 随机流::受击))
        释加恢复(int(float(-theirs) * 伤害数据 / 100), true, 非卡牌来源, 治疗来源::血斧);
}

void VKR_战斗UI控制角色::普攻触发戒指()
{
    if (装备抽中(每次普攻增加攻击力, 50, 随机流::受击)) {
        // Only the sign of 每次普攻增加攻击力 matters for the step, which is one either way.
        基础攻击力 += 每次普攻增加攻击力 > 0 ? 1 : -1;
        刷新面板(面板::攻击);
    }
    const int ring = 普攻50概率随机释加破甲寒冰中毒;
    if (!装备抽中(ring, 50, 随机流::受击))
        return;
    // A negative ring turns its status on the wearer himself, with the same strength.
    auto& victim = ring > 0 ? *对方单位数据调用 : *this;
    const int amount = std::abs(ring), which = 获取随机数值("异常戒指", 随机流::受击);
    if (which < 34)
        victim.释加中毒(amount, "异常戒指", -1, -1);
    else if (which < 67)
        victim.释加破甲(amount, "异常戒指", -1, -1);
    else
        victim.释加寒冰(amount, "异常戒指", -1, -1, false);
}

// The sword of justice turns a hit back on the attacker; the cursed one repeats it.
void VKR_战斗UI控制角色::正义之剑()
{
    auto& holder = *对方单位数据调用;
    // Copied because 正义之剑内置CD sets the field to 0 for its pause, while the branches below still
    // need the sign. That pause is started before the blow, so the answer cannot set off the sword
    // again within it.
    const int sword = holder.正义之剑反击攻击;
    if (!装备抽中(-sword, 50, 随机流::受击)) // the attacker draws: his luck is against the holder
        return;
    if (sword > 0)
        holder.触发黛丝音符();
    holder.start(&VKR_战斗UI控制角色::正义之剑内置CD, 0.1f);
    holder.装备触发效果显示("正义之剑", "传说装备", 1, 双语("次", "×"));
    // Both direct blows use the attacker's own attack value, since this unit is the attacker: the
    // cursed sword lands it on the holder once more, the plain one on the attacker. A ranged
    // holder throws instead.
    if (sword < 0)
        holder.角色受伤(计算当前攻击伤害(), 伤害::物理, 技能名::正义之剑, -1, -1);
    else if (holder.是远程())
        holder.投掷动画延迟造成伤害(1, true);
    else
        角色受伤(计算当前攻击伤害(), 伤害::物理, 技能名::正义之剑, -1, -1);
    holder.额外攻击演示(1);
}

void VKR_战斗UI控制角色::暴击添加其他流派效果()
{
    using 状态 = 战斗状态;
    static constexpr 触发项 before_stun[] = {
        {&状态::暴击恢复生命值, 附加::恢复, 1, 6},
        {&状态::暴击添加中毒, 附加::中毒, 2, 6, "暴击中毒"},
        {&状态::每次暴击恢复魔法值, 附加::能量},
        {&状态::每次暴击添加冰冻, 附加::寒冰, 6, 8},
        {&状态::每次暴击添加怒火, 附加::怒火, 6, 9},
        {&状态::每次暴击添加破甲, 附加::破甲, 6, 10},
    };
    static constexpr 触发项 after_stun[] = {
        {&状态::每次暴击添加护甲, 附加::护甲, 6, 11},
        {&状态::暴击获得反击能量, 附加::反击能量},
    };

    auto& foe = *对方单位数据调用;
    概率金币(每次暴击概率获得金币, 2, 随机流::暴击);
    触发({随机流::暴击, before_stun});
    概率控制(float(每次暴击添加控制), 0.2f, "暴击眩晕", 6, 13, 随机流::暴击);
    触发({随机流::暴击, after_stun});
    // The share is cut to a whole number: 3 percent of a 生命上限 of 2350 is 70.5 and deals 70.
    if (暴击造成生命上限百分比神圣伤害 >= 1)
        foe.角色受伤(std::trunc(float(foe.生命上限 * 暴击造成生命上限百分比神圣伤害) / 100), 伤害::神圣, "神圣暴击", 6, 19);
    if (暴击概率神圣伤害300 >= 1 && 抽中(25, 随机流::暴击)) {
        foe.角色受伤(300, 伤害::神圣, "巨力重击", 6, 22);
        // 重新眩晕 asks about immunity by itself; the test here also keeps the statistics from booking
        // 0.3 seconds for an immune foe.
        if (!foe.免疫控制) {
            foe.重新眩晕(0.3f);
            foe.统计(&VKR_统计数据面板控制模块::添加控制类型战斗数据, "巨力重击", 0.3f, 6, 22);
        }
    }
    // While the flag is up, further critical hits pass this by. Without it each would begin the
    // animation anew and multiply time_scale by 1.3 once more.
    if (恶将暴击触发致命滚刀 >= 1 && 滚刀触发状态判定 == 0) {
        滚刀触发状态判定 = 1;
        播放动画("VKR_BeiDong", false);
        if (恶将技能施放速度 >= 1)
            for (auto* view : {&角色_spine动画, &角色阴影_spine动画})
                view->time_scale *= 1.3f;
    }
}

void VKR_战斗UI控制角色::释放大招触发效果()
{
    using 状态 = 战斗状态;
    static constexpr 触发项 first[] = {
        {&状态::释放大招恢复生命值, 附加::恢复, 1, 4},
        {&状态::释放大招添加中毒, 附加::中毒, 2, 4, "大招中毒"},
    };
    static constexpr 触发项 before_stun[] = {
        {&状态::释放大招添加寒冰, 附加::寒冰, 4, 8},
        {&状态::释放大招添加怒火, 附加::怒火, 4, 9},
        {&状态::释放大招添加破甲, 附加::破甲, 4, 10},
        {&状态::释放大招添加护甲, 附加::护甲, 4, 11},
    };
    static constexpr 触发项 after_stun[] = {{&状态::大招增加反击能量, 附加::反击能量}};

    if (能源回蓝 != 0)
        能源CD = 1;
    if (添加魔法子弹伤害百分比 >= 1)
        机械枪属性调用.添加一发子弹(弹种::魔法);
    概率金币(每次释放大招概率获得金币, 2, 随机流::大招);
    触发({随机流::大招, first});
    // 触发 passes over a strength below 1, so the negative side of this field is handled here: -20
    // poisons the unit itself with 20.
    if (释放大招添加中毒 < 0)
        释加中毒(-释放大招添加中毒, "大招自身中毒", 2, 4);
    触发({随机流::大招, before_stun});
    概率控制(每次释放大招概率眩晕敌人, 0.5f, "大招眩晕", 4, 13, 随机流::大招);
    触发({随机流::大招, after_stun});
    if (每次释放大招对敌人造成魔法伤害 >= 1) {
        展示(卡名(4, 20));
        对方单位数据调用->角色受伤(float(每次释放大招对敌人造成魔法伤害), 伤害::法术, "大招伤害", 4, 20);
    }
    if (释放大招伤害提升百分比 >= 1)
        大招提升百分比 += 释放大招伤害提升百分比;
}

// Statuses fill the quiver of 耀.
void VKR_战斗UI控制角色::BUFF获得触发调用(std::string_view 技能名称, int 传递数据)
{
    auto& quiver = 耀_专属机制控制;
    // The draw stands last, so a full quiver or a status named after the normal attack uses up no
    // number. The capacity doubles as the switch: below 1 there is no quiver to fill.
    if (耀最大箭矢 < 1 || quiver.当前箭数量 >= 耀最大箭矢 || 技能名称 == 技能名::普攻 || !抽中(33, 随机流::箭矢))
        return;
    const bool poisoned = 抽中(概率转化为中毒箭, 随机流::箭矢);
    quiver.添加箭矢(poisoned ? 1 : 传递数据);
}

void VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定()
{
    using 状态 = 战斗状态;
    static constexpr 触发项 before_stun[] = {
        {&状态::召唤每次攻击时秒恢复生命, 附加::恢复, 1, 5},
        {&状态::召唤每次攻击时释加中毒, 附加::中毒, 2, 5, "召唤中毒"},
    };
    static constexpr 触发项 after_stun[] = {
        {&状态::召唤每次攻击恢复魔法值, 附加::能量},
        {&状态::召唤每次攻击时释加寒霜, 附加::寒冰, 5, 8},
        {&状态::召唤每次攻击时释加怒火, 附加::怒火, 5, 9},
        {&状态::召唤每次攻击时释加破甲, 附加::破甲, 5, 10},
        {&状态::召唤每次攻击时释加护甲, 附加::护甲, 5, 11},
    };

    if (有人阵亡())
        return;
    if (抽中(召唤攻击概率添加普通子弹, 随机流::召唤))
        机械枪属性调用.添加一发子弹(弹种::普通);
    触发({随机流::召唤, before_stun});
    概率控制(float(召唤每次攻击时释加控制), 0.18f, "召唤眩晕", 5, 13, 随机流::召唤);
    触发({随机流::召唤, after_stun});
}

void VKR_战斗UI控制角色::损失200生命触发其他流派效果(int 触发几次效果)
{
    // Tested against 0 and not 1, so a negative value lowers the attack: -2 with 触发几次效果 at 3 takes
    // 6 away.
    if (损失200生命增加攻击 == 0)
        return;
    基础攻击力 += float(损失200生命增加攻击 * 触发几次效果);
    刷新面板(面板::攻击);
}

void VKR_战斗UI控制角色::损失400生命触发其他流派效果(int 触发几次效果)
{
    using 状态 = 战斗状态;
    static constexpr 触发项 poison[] = {{&状态::损失400生命添加中毒, 附加::中毒, 2, 3, "生命中毒"}};
    static constexpr 触发项 others[] = {
        {&状态::损失400生命恢魔法值, 附加::能量},
        {&状态::损失400生命对敌人增加寒霜, 附加::寒冰, 3, 8},
        {&状态::损失400生命提升怒火, 附加::怒火, 3, 9},
        {&状态::损失400生命对敌人添加破甲, 附加::破甲, 3, 10},
        {&状态::损失400生命增加护甲, 附加::护甲, 3, 11},
    };

    auto& foe = *对方单位数据调用;
    // One draw decides for the whole loss and only the coins are scaled: 3 steps bring 6 coins or
    // none.
    概率金币(损失生命概率获得金币, 2 * 触发几次效果, 随机流::失血);
    // Settled before the poison row below, so poison that this same loss adds to the foe is not
    // counted yet. A 中毒值 of 200 with 2 steps asks for 400 damage. The cut to 70 percent comes
    // once, however many steps there are, and would leave 140 of those 200.
    if (损失400生命结算中毒 != 0) {
        auto& victim = 损失400生命结算中毒 > 0 ? foe : *this;
        victim.角色受伤(victim.中毒值 * float(触发几次效果), 伤害::中毒, "中毒", -1, -1);
        victim.中毒值 *= 0.7f;
    }
    触发({随机流::失血, poison}, 触发几次效果);
    // The field is in hundredths of a second for each step: 20 over 2 steps is 0.4.
    if (损失400生命累加控制 >= 1 && foe.可被控制())
        foe.释加眩晕控制(float(损失400生命累加控制 * 触发几次效果) / 100, 0, "生命眩晕", 3, 13);
    触发({随机流::失血, others}, 触发几次效果);
}

void VKR_战斗UI控制角色::闪避添加其他流派效果()
{
    using 状态 = 战斗状态;
    static constexpr 触发项 first[] = {
        {&状态::闪避添加中毒, 附加::中毒, 2, 7, "闪避中毒"},
        {&状态::闪避恢复生命值, 附加::恢复, 1, 7},
    };
    static constexpr 触发项 before_stun[] = {
        {&状态::每次闪避恢复魔法值, 附加::能量},
        {&状态::闪避释加冰霜, 附加::寒冰, 7, 8},
        {&状态::闪避释加怒火, 附加::怒火, 7, 9},
        {&状态::闪避释加破甲, 附加::破甲, 7, 10},
        {&状态::闪避释加护甲, 附加::护甲, 7, 11},
    };
    static constexpr 触发项 counter[] = {{&状态::闪避获得反击能量, 附加::反击能量}};

    auto& foe = *对方单位数据调用;
    概率金币(每次闪避概率获得金币, 1, 随机流::闪避与反击);
    // The last step is shortened to fit: 98 with 5 more ends at 100, and from there the bonus no
    // longer grows.
    if (闪避提升子弹伤害 >= 1 && 闪避提升基础伤害 <= 99)
        闪避提升基础伤害 = std::min(100, 闪避提升基础伤害 + 闪避提升子弹伤害);
    触发({随机流::闪避与反击, first});
    if (闪避3秒内提升攻击 >= 1)
        restart(&VKR_战斗UI控制角色::闪避提升攻击控制);
    触发({随机流::闪避与反击, before_stun});
    概率控制(float(每次闪避添加控制), 0.3f, "闪避眩晕", 7, 13, 随机流::闪避与反击);
    触发({随机流::闪避与反击, counter});
    // Two who both throw magic back would never come to an end.
    const bool thrown_back =
        foe.每次闪避对敌人造成魔法伤害 >= 1 && foe.总闪避率() * foe.魔法闪避率 / 100 + float(foe.圣靴增加魔法闪避) >= 80;
    // For example, a foe with a 总闪避率 of 60, a 魔法闪避率 of 50 and 50 from 圣靴增加魔法闪避 reaches 30 + 50 =
    // 80. If he also throws magic back, this unit deals him none.
    if (每次闪避对敌人造成魔法伤害 >= 1 && !thrown_back)
        foe.角色受伤(float(每次闪避对敌人造成魔法伤害), 伤害::法术, "闪避反射伤害", 7, 20);
    if (角色闪避恢复召唤当前生命值 >= 1)
        恢复召唤单位(角色闪避恢复召唤当前生命值);
}

void VKR_战斗UI控制角色::闪避触发被动装备or角色()
{
    if (当前角色 == "镰刀人" && 抽中(35, 随机流::闪避与反击))
        触发镰刀人旋刃();
    if (当前角色 == "翼") {
        if (游离射手闪避时无敌时间 > 0)
            start(&VKR_战斗UI控制角色::无敌触发, 游离射手闪避时无敌时间);
        if (游离射手闪避提升下次伤害 >= 1)
            游离射手提升大招基础伤害 += 20;
        翼提升规避(3, 50);
    }
    const int shuriken = 闪避30概率造成闪避伤害;
    // The sign picks who is hit, the foe above zero and the dodger himself below it. The damage is
    // the dodge rate itself: 45 deals 45.
    if (装备抽中(shuriken, 30, 随机流::闪避与反击))
        (shuriken > 0 ? *对方单位数据调用 : *this).角色受伤(闪避率, 伤害::物理, "手里剑", -1, -1);
}

void VKR_战斗UI控制角色::受伤添加流派效果事件(std::string_view 伤害类型)
{
    using 状态 = 战斗状态;
    static constexpr 触发项 cards[] = {
        {&状态::受伤50概率添加中毒, 附加::中毒, 2, 18, "受伤中毒", 50},
        {&状态::受伤时百分50概率添加寒霜, 附加::寒冰, 8, 20, "", 50},
    };
    static constexpr 触发项 fury[] = {{&状态::受伤时百分50概率添加怒火, 附加::怒火, 9, 18, "", 50}};

    触发({随机流::受击, cards});
    if (受到伤害百分之40概率释加寒霜 >= 1 && !内寒体质冷却中 && 抽中(60, 随机流::受击)) {
        if (伤害类型 == 伤害::法术 && 法术伤害可以触发内涵体质 == 0)
            return;
        内寒体质();
    }
    触发({随机流::受击, fury});
}

bool VKR_战斗UI控制角色::是远程() const
{
    // Compared with 当前角色 as text, so a name must be spelled here exactly as it is there. 正义之剑 asks
    // this to choose between a throw and a direct blow.
    static constexpr std::string_view ranged[] = {"星月", "翼", "耀", "史莱姆王", "水人", "机统", "大主教"};
    return std::find(std::begin(ranged), std::end(ranged), 当前角色) != std::end(ranged);
}
