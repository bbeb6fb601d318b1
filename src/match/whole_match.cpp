/*
 * Copies the state of a running match into one record and back again. Both directions walk the
 * same list of pairs, live part beside record field, and differ only in the functor that says
 * which side is assigned. A part added to that list is therefore both saved and restored.
 */
#include "match/whole_match.h"

#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "hud/combat_log.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "items/merchant.h"
#include "match/controller.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"

namespace {

// Each part of the match beside its place in the record.
template <class 全貌, class 处理>
void 逐项(VKR_角色属性总控& 局, 全貌& 记录, 处理&& 处理一项)
{
    // The cast to the base part matters: without it the generic lambda would deduce the whole
    // controller as the type to assign.
    处理一项(static_cast<对局规则&>(局), 记录.规则);
    处理一项(static_cast<选人状态&>(局), 记录.选人);
    处理一项(static_cast<物品效果&>(局), 记录.物品);
    处理一项(static_cast<战局状态&>(局), 记录.战局);
    处理一项(static_cast<每局状态&>(局), 记录.每局);
    处理一项(static_cast<祈愿状态&>(局), 记录.祈愿);
    处理一项(static_cast<回合状态&>(局), 记录.回合);
    处理一项(static_cast<牌局状态&>(*局.玩家卡牌数据调用), 记录.牌局);
    处理一项(static_cast<耕地存档&>(*局.牛牛耕地数据调用), 记录.耕地);
    处理一项(static_cast<来访状态&>(*局.装备or遗迹控制), 记录.来访);
    处理一项(static_cast<流派栏状态&>(*局.流派信息获取), 记录.流派栏);
    // The record sets the bound of eight, so the controller must have at least that many displays.
    for (int i = 0; i < 记录.标记.size(); ++i)
        处理一项(static_cast<流派标记&>(局.流派信息获取->当前流派控制显示[i]), 记录.标记[i]);
    处理一项(局.控制按钮模式调用->鼠鼠刷新显示控制->刷新能量值, 记录.鼠鼠能量);
    处理一项(局.玩家全局信息存储, 记录.玩家);
    处理一项(局.获取随机名称->头像数据字典整理, 记录.战况);
    处理一项(局.获取随机名称->已布局, 记录.已布局);
    处理一项(static_cast<战斗统计&>(*局.统计面板01), 记录.统计[0]);
    处理一项(static_cast<战斗统计&>(*局.统计面板02), 记录.统计[1]);
    处理一项(局.添加战斗历史内容调用->本轮事件, 记录.战斗历史);
}

} // namespace

对局全貌 取出全貌(VKR_角色属性总控& 局)
{
    对局全貌 全貌;
    逐项(局, 全貌, [](const auto& 现有, auto& 记录) { 记录 = 现有; });
    return 全貌;
}

void 放回全貌(VKR_角色属性总控& 局, const 对局全貌& 全貌)
{
    逐项(局, 全貌, [](auto& 现有, const auto& 记录) { 现有 = 记录; });
}
