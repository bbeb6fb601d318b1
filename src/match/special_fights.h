#pragma once
// Fights between stored records.

#include "engine/random.h"

#include <optional>

class VKR_角色属性总控;

// A gamble-peak fight ends the same way however often it is fought that day. While an object of this class exists, random draws
// in such a fight give the same results all day. In other matches it changes nothing.
class 赌巅抽取 {
public:
    explicit 赌巅抽取(const VKR_角色属性总控& 局, int 第几次 = 0); // the number keeps the draws of one fight apart

private:
    std::optional<engine::SeededDraws> 抽数;
};

// 擂台赛类型: 1 arena champion or ladder, 2 gamble peak.
void 布置首场擂台(VKR_角色属性总控& 局, int 擂台赛类型);

// Over the arena: the backed hero and the next four opponents, and how the series stands.
void 展示赌巅对手(VKR_角色属性总控& 局);
void 展示赌巅比分(VKR_角色属性总控& 局);

// Whether his relics are mouse items. In the arena, each fighter brings what the referee of his own match gave him.
bool 携带鼠鼠(const VKR_角色属性总控& 局, int 玩家几);
