// Equipment changes the fighter before a fight; curses and gifts do so in the middle of one.

#include "attributes/equipment_effects.h"

#include "battle/fighter.h"
#include "battle/opening.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "items/relics.h"
#include "match/controller.h"

int VKR_角色属性总控::装备生效回合(int 位置几) const
{
    static constexpr engine::Array<int, 4> 通常{{5, 10, 15, 20}}, 兔裁判时{{4, 8, 12, 16}};
    return (本轮裁判选择编号是几 == 兔裁判 ? 兔裁判时 : 通常)[位置几];
}

// The local player's own items work from the shop on in which he takes them, since that is where he counts on them.
static int 物品回合(const VKR_角色属性总控& 总控, int 玩家几) { return 总控.当前战斗回合数 + (玩家几 == 0 && !总控.战斗中判定); }

int VKR_角色属性总控::当前生效装备(int 玩家几, int 位置几) const
{
    return 物品回合(*this, 玩家几) >= 装备生效回合(位置几) ? 玩家全局信息存储[玩家几].zbxz.get(位置几, -1) : -1;
}

int VKR_角色属性总控::遗物生效回合(int 位置几) const
{
    static constexpr engine::Array<int, 3> 通常{{3, 8, 13}}, 兔裁判时{{3, 6, 10}};
    return (本轮裁判选择编号是几 == 兔裁判 ? 兔裁判时 : 通常)[位置几];
}

int VKR_角色属性总控::当前生效遗物(int 玩家几, int 位置几) const
{
    return 物品回合(*this, 玩家几) >= 遗物生效回合(位置几) ? 玩家全局信息存储[玩家几].ywxz.get(位置几, -1) : -1;
}

void VKR_角色属性总控::更新所有玩家装备属性信息(int 更新位置几, int 玩家几数据)
{
    VKR_战斗UI控制角色& 角色 = *所有玩家控制[更新位置几];
    穿上装备({*this, 角色, 玩家几数据});
    角色.刷新生命();
}

void VKR_角色属性总控::更新所有玩家装备属性提升反向(
    int 装备等级几, int 装备编号几, VKR_战斗UI控制角色& 调整角色属性, int 正反, bool 是否激活装备初始特效)
{
    写入装备效果({*this, 调整角色属性, 调整角色属性.绑定玩家编号}, 装备等级几, 装备编号几, 正反,
        是否激活装备初始特效 ? &调整角色属性 : nullptr);
    调整角色属性.刷新生命();
}

void 写入装备效果(const 效果对象& 对象, int 阶级, int 代号, int 正反, VKR_战斗UI控制角色* 战斗中)
{
    for (const 装备效果& 效果 : 装备效果表) {
        if (效果.阶级 != 阶级 || 效果.代号 != 代号)
            continue;
        const float 数值 = 效果.数值 * float(正反);
        switch (效果.方式) {
        case 写入方式::增加: 效果.字段.增加(对象.角色, 数值); break;
        case 写入方式::生命: 增减生命(对象.角色, int(数值)); break;
        case 写入方式::不分正反设置: 效果.字段.设为(对象.角色, 效果.数值); break;
        case 写入方式::不分正反增加: 效果.字段.增加(对象.角色, 效果.数值); break;
        case 写入方式::函数: 效果.函数(对象, 正反, 战斗中); break;
        default: 效果.字段.设为(对象.角色, 数值);
        }
    }
}

void 穿上装备(const 效果对象& 对象)
{
    const auto& [总控, 角色, 玩家几] = 对象;
    for (int 位置几 = 0; 位置几 < 4; ++位置几)
        写入装备效果(对象, std::min(位置几 + 1, 3), 总控.当前生效装备(玩家几, 位置几), 1);
    角色.基础攻击力 = std::max(角色.基础攻击力 + float(总控.玩家几累计增加攻击[玩家几]), 1.0f);
    增减生命(角色, 总控.玩家几累计增加生命上限[玩家几]);
}

// Twice the other sign turns a piece that counts once into its opposite.
void 反转装备(const 效果对象& 对象, int 正反)
{
    for (int 次数 = 0; 次数 < 2; ++次数)
        for (int 阶级 = 1; 阶级 <= 3; ++阶级)
            写入装备效果(对象, 阶级, 对象.总控.当前生效装备(对象.玩家几, 阶级 - 1), 正反);
}

// The richer its owner, the harder he hits.
void 装备函数::金抠(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色*)
{
    const int 增伤 = 2 * (对象.总控.战况(对象.玩家几).当前玩家金币 / 100) * 正反;
    对象.角色.造成魔法伤害百分比增加 += 增伤;
    对象.角色.造成物理伤害百分比增加 += 增伤;
}

void 装备函数::圣盾(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色*)
{
    if (正反 != 0)
        对象.角色.圣盾改变护盾消耗逻辑 = 正反 > 0;
}

void 装备函数::恶魔交易(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中)
{
    对象.角色.基础攻击力 = std::max(对象.角色.基础攻击力 + float(66 * 正反), 1.0f);
    if (战斗中)
        恶魔交易生效(*战斗中, 正反);
    else
        对象.角色.恶魔交易 = 正反;
}

void 装备函数::魔能护盾(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中)
{
    if (!战斗中)
        对象.角色.开战减伤35持续5秒 = 正反;
    else if (正反 != 0)
        战斗中->start(&VKR_战斗UI控制角色::魔能护盾触发, 35 * 正反);
}

void 装备函数::恶稳(const 效果对象& 对象, int 正反, VKR_战斗UI控制角色* 战斗中)
{
    if (战斗中)
        恶稳生效(*战斗中, 正反);
    else
        对象.角色.恶稳 = 正反;
}

void 恶魔交易生效(战斗状态& 角色, int 正反)
{
    if (正反 != 0)
        增减生命(角色, -正反 * int(float(角色.生命上限) * 0.33f));
}

// Luck may go either way; a curse makes it go down more often.
void 恶稳生效(VKR_战斗UI控制角色& 角色, int 正反)
{
    if (正反 == 0)
        return;
    const float 下限 = 正反 > 0 ? -25 : -50;
    角色.暴击率 += float(角色.获取随机数值("恶稳", 随机流::开战)) * 75 / 100 + 下限;
    角色.闪避率 += float(角色.获取随机数值("恶稳", 随机流::开战)) * 75 / 100 + 下限;
}

namespace {

// What a relic held at the end is worth in the arena record.
int 擂台金币价值(遗物 持有遗物)
{
    using enum 遗物;
    switch (持有遗物) {
    case 无: return 350;
    case 写轮眼: return 400;
    case 死士徽章:
    case 信用卡:
    case 保护伞:
    case 香槟:
    case 嗜血剑:
    case 超级药瓶:
    case 骨灰盒:
    case 古代披风:
    case 凤凰蛋:
    case 金刚罩:
    case 帝王漏斗:
    case 收租令:
    case 不败旗帜: return 300;
    default: return 0;
    }
}

} // namespace

void VKR_角色属性总控::计算一些其他遗物增加金币计算()
{
    int& 金币 = 擂台赛数据记录[擂台数据::额外金币];
    for (int 位置几 = 0; 位置几 < 3; ++位置几)
        金币 += 擂台金币价值(返回遗物(位置几 + 1, 玩家全局信息存储[0].ywxz.get(位置几, -1)));
    const auto 报告 = [&] { engine::log("擂台赛数据记录[5]" + std::to_string(金币)); };
    if (金币 >= 2000) {
        报告();
        金币 = 2000;
    }
    报告();
}
