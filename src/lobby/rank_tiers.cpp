/*
 * Maps points to one of eight tiers and to the stars within it. Both the picture and the name go
 * through 段位, so they cannot disagree.
 */
#include "lobby/rank_tiers.h"

#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <algorithm>

namespace {

constexpr int 巅峰积分 = 8000; // the last tier begins here whatever a step is worth

int 段位(int 积分, int 小段位经验)
{
    if (积分 >= 巅峰积分)
        return 7;
    // With 200 points a star, a tier spans 1000: 3500 points give 2500 / 1000 = 2, gold. Fewer
    // than 1000 points clamp to 0. The step must not be zero.
    return std::clamp((积分 - 1000) / (5 * 小段位经验), 0, 6);
}

constexpr Words 段位名称[8] = {{"青铜", "Bronze"}, {"白银", "Silver"}, {"黄金", "Gold"}, {"钻石", "Diamond"},
    {"紫钻", "Purple Dmd"}, {"王者", "King"}, {"荣耀战神", "Glory Ares"}, {"巅峰战神", "Peak Ares"}};

} // namespace

const engine::Sprite* VKR_返回段位图片及内容::返回段位图片(int 积分) const { return 段位徽记(段位(积分, 小段位经验)); }

std::string VKR_返回段位图片及内容::返回段位名称(int 积分) const
{
    const Words& name = 段位名称[段位(积分, 小段位经验)];
    return 双语(name);
}

int VKR_返回段位图片及内容::返回小段位等级(int 积分) const
{
    if (积分 >= 18000)
        return 4;
    if (积分 >= 巅峰积分)
        return (积分 - 巅峰积分) / 2000 + 1;
    // Takes off the tiers already passed: 3500 - 1000 - 2000 leaves 500, which is 2 stars.
    return 设置星星等级状态(积分 - 1000 - 5 * 小段位经验 * 段位(积分, 小段位经验));
}

int VKR_返回段位图片及内容::设置星星等级状态(int 多出来的积分) const { return std::clamp(多出来的积分 / 小段位经验, 0, 4); }
