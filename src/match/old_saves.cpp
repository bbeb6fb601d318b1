/*
 * Rebuilds what an older save lacks from what it does hold: the referee's number, the recorded
 * random values, the round and the players' choices. For a running match the referee's mode comes
 * first, then random state, cards and relic effects; the merchant's visit is inferred last,
 * because it reads the mode and the blessing flag set before. A match left in the hero selection
 * gets only its cards and schools, and fresh player records if no referee was fixed.
 */
#include "match/old_saves.h"

#include "cards/dealer.h"
#include "items/merchant.h"
#include "match/controller.h"
#include "match/opponent_items.h"
#include "match/setup.h"
#include "modes/greenhouse.h"
#include "net/local_saves.h"

namespace {

void 采用裁判(VKR_角色属性总控& 局)
{
    const 耕地存档 耕地 = *局.牛牛耕地数据调用; // a new match under the ox begins with an empty one
    switch (局.本轮裁判选择编号是几) {
    case 鼠裁判: 局.设置为鼠鼠模式相关设置(); break;
    case 牛裁判: 局.设置为牛牛模式(); break;
    case 兔裁判: 局.设置为兔兔模式(); break;
    case 鸡裁判: 局.设置为鸡总裁模式(); break;
    case 猪裁判: 局.设置为猪猪模式(); break;
    }
    static_cast<耕地存档&>(*局.牛牛耕地数据调用) = 耕地;
}

void 接续随机数(VKR_角色属性总控& 局)
{
    局.结束前存储匹配信息 = 局.玩家几匹配上几局对手信息;
    局.总控伪随机数通用 = 局.记录开始前伪随机值;
    局.主机随机数 = 局.记录主机随机值;
}

// Relics take hold again, with the charges that the file has kept.
void 接续物品效果(VKR_角色属性总控& 局)
{
    const 物品效果 存档 = 局;
    // Emptied first, because some effects add to what is there, as 无敌鼠 does to 古代披风. The saved
    // charges go back only after 恢复其他玩家遗物, which writes the starting values of 古代披风 and 绝命稻草.
    static_cast<物品效果&>(局) = {};
    恢复其他玩家遗物(局);
    for (auto 剩余次数 : {&物品效果::贷款协议剩余次数, &物品效果::保护伞触发间隔, &物品效果::绝命稻草, &物品效果::古代披风})
        局.*剩余次数 = 存档.*剩余次数;
    for (int 位置 = 0; 位置 < 3; ++位置)
        if (int 编号 = 局.玩家全局信息存储[0].ywxz.get(位置, -1); 编号 != -1)
            局.玩家获得装备or遗物返回(局.鼠模式() ? "鼠鼠" : "遗物", 位置 + 1, 编号, true);
}

// The merchant of this round, if the player has nothing from him yet.
来访状态 推断来访(const VKR_角色属性总控& 局)
{
    const auto& 自己 = 局.玩家全局信息存储[0];
    if (!有商人来访(自己.jsmc))
        return {};
    const int 回合 = 局.当前战斗回合数;
    if (回合 == 1 && 局.解锁祈福模式 && 局.本局原有流派[0] == -1 && 局.祈愿流派[0] == -1)
        return {.等待选择 = true, .当前商店类型 = "祈愿", .当前商店等级 = 1};
    // Even steps are relics and odd ones equipment: step 3 is equipment at place 1, so it opens a
    // shop of level 2.
    for (int 次序 = 0; 次序 < 6; ++次序) {
        const bool 是遗物 = 次序 % 2 == 0;
        const int 位置 = 次序 / 2;
        if (回合 == 局.商人回合()[次序] && (是遗物 ? 自己.ywxz : 自己.zbxz).get(位置, -1) == -1)
            return {.等待选择 = true, .当前商店类型 = !是遗物 ? "装备" : 局.鼠模式() ? "鼠鼠" : "遗物", .当前商店等级 = 位置 + 1};
    }
    if (回合 == 局.商人回合()[6] && 局.持有遗物(0, 2) == 遗物::武器大师 && 自己.zbxz.get(3, -1) == -1)
        return {.等待选择 = true, .当前商店类型 = "装备", .当前商店等级 = 4};
    return {};
}

} // namespace

void 补全旧对局(VKR_角色属性总控& 局)
{
    局.解锁祈福模式 = 局.匹配模式 || 局.游戏本局玩家积分 >= 祈愿积分;
    局.本场战斗胜利判定 = false;
    局.命悬一线已触发 = 局.存档读档数据调用->基础信息存读档->成就设置存档.contains(成就号::旧版命悬一线已触发);
    采用裁判(局);
    接续随机数(局);
    局.玩家卡牌数据调用->战斗最初开始初始化(true, {}, {});
    局.玩家卡牌数据调用->设置刷新金币数值();
    接续物品效果(局);
    static_cast<来访状态&>(*局.装备or遗迹控制) = 推断来访(局);
}

void 补全旧选人(VKR_角色属性总控& 局)
{
    局.玩家卡牌数据调用->清空牌局();
    局.玩家卡牌数据调用->战斗最初开始初始化(true, {}, {});
    局.初始化祈愿转化可用流派();
    if (局.存档确定了裁判了 == -1)
        重置各玩家记录(局);
}
