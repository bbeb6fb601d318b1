// Hits that land some time after they are decided, and what travels back.

#include "battle/fighter.h"

void VKR_战斗UI控制角色::延迟造成伤害外部调用(
    float 延迟时间, int 造成伤害, std::string_view 伤害类型, std::string_view 技能名称, std::string_view 角色名称)
{
    // The texts are copied, because the routine goes on after the caller has returned and a view
    // might then point to nothing.
    start(&VKR_战斗UI控制角色::延迟造成伤害, 延迟时间, 造成伤害, std::string(伤害类型), std::string(技能名称),
        std::string(角色名称));
}

engine::Routine VKR_战斗UI控制角色::延迟造成伤害(
    float 延迟时间, int 造成伤害, std::string 伤害类型, std::string 技能名称, std::string 角色名称)
{
    co_await wait(延迟时间);
    auto& foe = *对方单位数据调用;
    foe.角色受伤(float(造成伤害), 伤害类型, 技能名称, -1, -1);
    foe.角色受伤泛白();
    if (角色名称 == "星月" && 抽中(星月攻击弹射百分比判定, 随机流::弹射))
        co_await 星闪返回(造成伤害, 伤害类型, 技能名称);
    if (技能名称 == 技能名::诛杀剑阵)
        播放音效判定("诛杀剑阵大招命中");
    if (角色名称 == "黛丝")
        co_await 音符弹回(延迟时间, 技能名称);
}

engine::Routine VKR_战斗UI控制角色::星闪返回(int 造成伤害, std::string 伤害类型, std::string 技能名称)
{
    auto& foe = *对方单位数据调用;
    弹道类型技能展示通用调用(foe.玩家几, 当前角色 + "返回", 0);
    co_await wait(0.3);
    // Heals by the damage that was decided on, not by what armour and shields let through.
    释加恢复(造成伤害, true, 非卡牌来源, 治疗来源::星陨);
    if (!抽中(星闪反弹在反弹, 随机流::弹射))
        co_return;
    弹道类型技能展示通用调用(玩家几, 当前角色 + "在反弹", 0);
    co_await wait(0.2);
    // The second throw strikes with double the first amount: 300 comes back as 600.
    foe.角色受伤(float(2 * 造成伤害), 伤害类型, 技能名称, -1, -1);
    foe.角色受伤泛白();
}

engine::Routine VKR_战斗UI控制角色::音符弹回(float 延迟时间, std::string 技能名称)
{
    auto& foe = *对方单位数据调用;
    // With 黛丝大招期间全部金音符 at 2 every note is golden, whatever the skill. Otherwise only the four
    // names compared here bounce at all.
    const bool golden = 技能名称 == 技能名::心灵之音 || 技能名称 == 技能名::心灵之音Perfect || 黛丝大招期间全部金音符 == 2;
    if (!golden && 技能名称 != 技能名::普攻 && 技能名称 != 技能名::普攻Perfect)
        co_return;
    弹道类型技能展示通用调用(foe.玩家几, golden ? "黛丝大招" : 当前角色, 延迟时间);
    if (golden)
        foe.释加眩晕控制(黛丝金色音符控制效果提升 >= 1 ? 0.3f : 0.2f, 0, 技能名::心灵之音, -1, -1);
    // The way back takes as long as the way there.
    co_await wait(延迟时间);
    if (!黛丝由玩家弹奏())
        弹射动画延迟造成伤害(golden ? 技能名::心灵之音 : 技能名::普攻, 1, true);
}
