// 星月: a rain of meteors that grows with every ultimate, and stars that bounce.

#include "battle/fighter.h"

// Rains meteors, one more with each ultimate up to ten, and each hit may bounce back as healing
// and then strike again for double.
void VKR_战斗UI控制角色::大招_星月(int)
{
    if (抽中(星月释放概率额外增加, 随机流::大招))
        ++星月释放流行数量;
    // The count is raised after each cast, so it may stand at 11 here and is brought back to 10.
    星月释放流行数量 = std::min(星月释放流行数量, 10);
    start(&VKR_战斗UI控制角色::星月大招造成伤害, float(星月释放流行数量));
    角色技能展示控制(玩家几, std::to_string(星月释放流行数量), "星月大招流星雨");
    ++星月释放流行数量;
}

engine::Routine VKR_战斗UI控制角色::星月大招造成伤害(float 流行数量)
{
    auto& foe = *对方单位数据调用;
    co_await wait(0.4);
    for (int meteor = 0; meteor < int(流行数量); ++meteor) {
        const int damage = int(大招倍率() * 80);
        foe.角色受伤(float(damage), 伤害::法术, "星陨", -1, -1);
        if (抽中(星月大招命中敌人概率弹射, 随机流::流星)) {
            弹道类型技能展示通用调用(foe.玩家几, 当前角色 + "返回", 0);
            co_await wait(0.3);
            释加恢复(damage, true, 非卡牌来源, 治疗来源::星陨);
            if (抽中(星闪反弹在反弹, 随机流::流星)) {
                弹道类型技能展示通用调用(玩家几, 当前角色 + "在反弹", 0);
                co_await wait(0.2);
                foe.角色受伤(float(2 * damage), 伤害::法术, "星陨", -1, -1);
            }
        }
        foe.当前能量值 -= float(星陨命中减少能量值);
        // Spreads the rain over about a second: ten meteors wait 0.1 each. Bounces lengthen it.
        co_await wait(1 / 流行数量);
    }
}
