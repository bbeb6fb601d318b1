/*
 * Gives each item number a name and books rewards on the device. Both rely on the order of the
 * item numbers: up to 北极星 they index the player's item counts directly, and above 星能 they wait for
 * the next login.
 */
#include "lobby/things.h"

#include "match/controller.h"

#include <map>

const Words& 物品名称(int 物品编号)
{
    // In English a dipper item is called by what it is for, as in the shop.
    const auto 北斗 = [](int 编号, const char* 中文) {
        // The shared table has three entries before these: item 0 takes its English name from
        // entry 3, item 6 from entry 9.
        return std::pair<const int, Words>{编号, {中文, words::局外类型内容整合[编号 + 3].english}};
    };
    static const std::map<int, Words> 名称表{北斗(0, "摇光"), 北斗(1, "开阳"), 北斗(2, "玉衡"), 北斗(3, "天权"), 北斗(4, "天玑"),
        北斗(5, "天璇"), 北斗(6, "天枢"), 北斗(物品::北极星, "北极星"), {物品::英灵碎片, {"英灵碎片", "Spirit"}},
        {物品::星能, {"星能", "Stars"}}, {物品::桂冠头像框, {"桂冠头像框", "Laurel frame"}},
        {物品::白鸭, {"宠物：白鸭", "White duck"}}, {物品::黑鸭, {"宠物：黑鸭", "Black duck"}}};
    // Static like the map, so the returned reference stays valid; an unknown number gets two empty
    // names.
    static constexpr Words 无名{"", ""};
    auto found = 名称表.find(物品编号);
    return found == 名称表.end() ? 无名 : found->second;
}

bool 登录后到账(int 物品编号) { return 物品编号 > 物品::星能; }

void 发放(VKR_角色属性总控& 总督, 奖励 内容)
{
    // The number is used as an index, so it must not be negative. Whatever matches no branch
    // changes nothing here.
    if (内容.内容 <= 物品::北极星)
        总督.玩家道具数量[内容.内容] += 内容.数量;
    else if (内容.内容 == 物品::英灵碎片)
        总督.英灵碎片增加(内容.数量);
    else if (内容.内容 == 物品::星能)
        总督.获得星能(内容.数量);
}
