// The match's own random numbers. Every device of an online room draws the same ones, so their order is part of the rules.

#include "engine/calendar.h"
#include "engine/random.h"
#include "match/controller.h"

namespace {

constexpr int 下一个(int 状态, int 偏移) { return (状态 * 4525 + 偏移 + 12643) % 101; }

} // namespace

int VKR_角色属性总控::获取伪随机数值()
{
    总控伪随机数通用 = 下一个(总控伪随机数通用, 0);
    if (总控伪随机数通用 == 100)
        总控伪随机数通用 = 下一个(100, 0);
    return 总控伪随机数通用;
}

int VKR_角色属性总控::主机使用随机数()
{
    const bool 从100开始 = 主机随机数 == 100;
    主机随机数 = 下一个(主机随机数, 随机数出现次数);
    if (主机随机数 == 100) {
        if (从100开始)
            随机数出现次数 += 30; // with this offset 100 follows on itself for ever
        主机使用随机数();
    }
    随机数出现次数 += 30;
    return 主机随机数;
}

int VKR_角色属性总控::今日固定随机数(int min, int max) const
{
    return engine::SeededRandom(std::uint64_t(engine::today().number())).between(min, max);
}
