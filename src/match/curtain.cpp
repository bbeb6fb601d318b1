#include "match/curtain.h"

#include "battle/fighter.h"
#include "chat/chat_window.h"
#include "engine/world.h"
#include "hud/standings_bar.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/whole_match.h"
#include "net/client.h"

using 总控 = VKR_角色属性总控;

void 对局落幕::enabled()
{
    for (engine::Node* 部分 : 对局部分)
        记下(*部分);
}

void 对局落幕::记下(const engine::Node& 节点)
{
    各原样[&节点] = {节点.active, 节点.takes_input, 节点.alpha, 节点.scale};
    for (const engine::Node* 部件 : 节点.children)
        记下(*部件);
}

void 对局落幕::停止(engine::Node& 节点)
{
    if (!各原样.contains(&节点))
        return; // made during the match: it needs its timers to go
    节点.stop_all_timers();
    for (engine::Node* 部件 : 节点.children)
        停止(*部件);
}

void 对局落幕::恢复(engine::Node& 节点)
{
    const auto 找到 = 各原样.find(&节点);
    if (找到 == 各原样.end()) { // made during the match: what is a window goes, the others come and go by themselves
        if (节点.layer >= engine::Layer::page)
            节点.remove();
        return;
    }
    hide(节点); // ends a fade
    const auto& [显示, 可按, 透明度, 大小] = 找到->second;
    节点.takes_input = 可按;
    节点.alpha = 透明度;
    节点.scale = 大小; // what pops up for a moment rests at no size
    节点.active = 显示;
    if (auto* 滤镜 = dynamic_cast<engine::CameraFilter*>(&节点))
        滤镜->on = false;
    for (engine::Node* 部件 : std::vector(节点.children))
        恢复(*部件);
}

void 对局落幕::停止战斗()
{
    auto& 局 = *总督调用;
    for (auto 回合 : {&总控::OL_更新对战信息, &总控::OL_客户端_等待权威数据更新})
        局.stop(回合);
    局.战斗中判定 = 局.主机接受信息判定 = false;
    for (auto& 头像 : 局.获取随机名称->简化版角色头像控制)
        头像.stop_all_timers(); // they let the opponents shop
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        局.第几组信息(场地).clear();
        auto& 时钟 = *局.四个斗技场控制_计时等[场地 - 1];
        时钟.stop_all_timers();
        时钟.开始计时 = false;
    }
    for (auto& 单位 : 局.所有玩家控制) {
        if (单位->开始战斗判定)
            单位->战斗结束();
        单位->stop_all_timers();
    }
}

void 对局落幕::收场()
{
    auto& 局 = *总督调用;
    停止战斗();
    const bool 等待服务器 = 局.running(&总控::网络等待显示异常提示通用);
    局.stop_all_timers();
    if (等待服务器)
        局.start(&总控::网络等待显示异常提示通用);
    for (engine::Node* 部分 : 对局部分) {
        停止(*部分);
        部分->takes_input = false;
    }
    hide(*局.游戏内UI显示关闭);
    局.网络信息传递模块->聊天功能控制调用->战斗内点击聊天窗口关闭();
    调用脚本::关闭讲解员播放音效();
    engine::time_scale() = 1;
}

void 对局落幕::落幕()
{
    for (engine::Node* 部分 : 对局部分)
        恢复(*部分);
    放回全貌(*总督调用, {});
    static_cast<擂台状态&>(*总督调用) = {};
}
