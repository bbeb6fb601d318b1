#pragma once
// What the player sees when the server is slow or refuses.

#include "engine/effects.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class KX_client;

// Blocks input while a request waits for its answer; shows itself after 2 s and offers to send again after 7 s.
class VKR_连接信息未按时回收提示 : public engine::Node {
public:
    VKR_连接信息未按时回收提示(Node* parent, std::string name);

    engine::Link<KX_client> 传输代码调用;
    engine::CameraFilter 网络断开特效{this, "网络断开特效"};
    engine::Image 信息条{this, "信息条"};
    engine::Text 服务器地址{this, "服务器地址"}; // of somebody else's server: the player may have mistyped it
    engine::Motion 信息条动态控制{&信息条, "信息条动态控制"};
    engine::Motion 盒子收到信息动态{&信息条, "盒子收到信息动态"};
    engine::Button 从新发送按钮{this, "点击重新发送", &VKR_连接信息未按时回收提示::点击重新发送};
    bool 收到信息判定 = false;

    void 延迟等待服务器信息();
    void 点击重新发送();
    void 服务器信息已收到(); // unblocks input at once; the overlay fades out

private:
    engine::Routine 延迟判定重新发送();
    void 淡出();
    engine::Vec2 信息条尺寸{}; // its size before it was folded up for the first time
};

// A refusal that ends what the player was doing.
class VKR_000_发生网络错误返回提示 : public engine::Node {
public:
    VKR_000_发生网络错误返回提示(Node* parent, std::string name);

    enum { 未连接, 版本过旧, 维护中, 未知错误, 已在运行, 磁盘已满 }; // its own codes; the others are those of `回复码`
    int 当前错误代号 = 未连接;
    engine::Text 错误内容提示{this, "错误内容提示"};
    engine::Button 确认按钮{this, "点击了确认", &VKR_000_发生网络错误返回提示::点击了确认};
    engine::Node 退出提示{this, "退出提示"}; // shown instead of the button if the error leaves nothing to do
    engine::Motion 动态展示{this, "动态展示"};

    void 返回服务器错误(int 错误代号);
    void 点击了确认();
};
