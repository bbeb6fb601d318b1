#pragma once
// The achievements of a match that bring a perk, in the order of their page. Two of them can be active.

namespace 成就号 {

enum {
    礼盒收藏家,
    大满贯,
    卧薪藏胆,
    装备大师,
    遗物大师,
    孤胆英雄,
    生存者,
    快速收割,
    遗宝探索者,
    不败传说,
    命悬一线,
    隐身者,
    均衡大师,
    速战速决,
    认真一击,
    生存大师,
    家财万贯,
    资源富翁,
    bug发明家,
    连环杀手,
    超大的,
    旧版命悬一线已触发 = 100, // stood in the settings in place of 命悬一线 once it had fired
};

inline constexpr int 状态起点 = 12; // where the first of them stands in an account's list of achievements

} // namespace 成就号
