#pragma once
// Names that the rules of a fight ask for, so that the compiler knows them.

// Kinds of damage. The rules ask for them by name, and a hit of any other kind passes them all.
namespace 伤害 {

inline constexpr char 物理[] = "物理";
inline constexpr char 法术[] = "法术";
inline constexpr char 神圣[] = "神圣"; // nothing blocks it
inline constexpr char 中毒[] = "中毒";
inline constexpr char 不消耗破甲法术[] = "不消耗破甲法术"; // magic that leaves armour break in place
inline constexpr char 魔法[] = "魔法";                     // what death deals: it counts as none of the above

} // namespace 伤害

// The skills that rules treat in their own way. Any other name is only what the statistics and the log call a hit.
namespace 技能名 {

inline constexpr char 普攻[] = "普攻", 普攻Perfect[] = "普攻Perfect"; // a normal attack; a note struck perfectly
inline constexpr char 心灵之音[] = "心灵之音", 心灵之音Perfect[] = "心灵之音Perfect";
inline constexpr char 正义之剑[] = "正义之剑";
inline constexpr char 额外反击2[] = "额外反击2"; // a charged attack between the attacks
inline constexpr char 宠物攻击[] = "宠物攻击";
inline constexpr char 机械枪[] = "机械枪", 机械枪生命[] = "机械枪生命", 机械枪寒霜[] = "机械枪寒霜", 机械枪中毒[] = "机械枪中毒",
                      机械枪法术[] = "机械枪法术";
inline constexpr char 无法暴击[] = "无法暴击";
inline constexpr char 刃铠[] = "刃铠";
inline constexpr char 完美抵挡[] = "完美抵挡";
inline constexpr char 鸡总震荡[] = "鸡总震荡";

inline constexpr char 钩子[] = "钩子";
inline constexpr char 灭陨[] = "灭陨";
inline constexpr char 苍击[] = "苍击";
inline constexpr char 丽娜绝技[] = "丽娜绝技";
inline constexpr char 贯穿一击[] = "贯穿一击";
inline constexpr char 诛杀剑阵[] = "诛杀剑阵";
inline constexpr char 滚刀肉[] = "滚刀肉", 致命滚刀[] = "致命滚刀";

} // namespace 技能名

// The gun's bullets. 0 is an empty place in the magazine.
namespace 弹种 {

enum { 普通 = 1, 恢复, 寒霜, 怒火, 护甲, 哑弹, 中毒, 魔法, 生命 };

} // namespace 弹种

// A fighter's random streams. Each rule draws from its own, and the numbers choose the seeds.
namespace 随机流 {

enum 编号 {
    起始 = 0, // the trace of chance in the attack speed; coins that get lost
    三连发,
    枪械,
    开战, // equipment that draws before the fight, and a counter's coins
    大招,
    眩晕,
    毒性衰减,
    召唤 = 8,
    攻击眩晕,
    中毒,
    护甲,
    破甲,
    箭矢,
    怒火,
    寒霜,
    恢复,
    失血,
    暴击,
    闪避与反击,
    受击, // a hit and all that it sets off
    弹射,
    流星,
    攻击方式,
    投掷,
    追加, // more swords of 莉莉嗒, and the cards that are devoured
    吟唱 = 29,
};

} // namespace 随机流
