/*
 * Finds repeated values and runs of three in a list of numbers.
 */
#include "attributes/school_patterns.h"

#include <set>

namespace {

engine::List<int> 至少出现(std::span<const int> 数组, int 次数)
{
    engine::List<int> 结果;
    // The result keeps the order of first appearance: {5, 0, 3, 5, 0} gives {5} for pairs.
    for (int 数值 : 数组)
        if (数值 != 0 && !结果.contains(数值) && std::count(数组.begin(), 数组.end(), 数值) >= 次数)
            结果.add(数值);
    return 结果;
}

} // namespace

engine::List<int> 判断是否有对子(std::span<const int> 数组) { return 至少出现(数组, 2); }
engine::List<int> 判断是否有三条(std::span<const int> 数组) { return 至少出现(数组, 3); }

int 返回三顺最高数(std::span<const int> 数组)
{
    if (数组.size() < 3)
        throw std::invalid_argument("List must contain at least 3 numbers.");
    // Sorted downwards without duplicates, so the first hit is the highest: in {3, 5, 4, 4, 9} the
    // 9 fails and 5 is returned.
    const std::set<int, std::greater<>> 各数(数组.begin(), 数组.end());
    for (int 最高 : 各数)
        if (各数.contains(最高 - 1) && 各数.contains(最高 - 2))
            return 最高;
    return -1;
}
