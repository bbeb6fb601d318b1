#pragma once
// Every node of this area that the scene has once.

#include "net/client.h"
#include "net/local_saves.h"
#include "net/room_sync.h"
#include "net/wait_overlay.h"

class 网络页面组 : public engine::Node {
public:
    using Node::Node;

    KX_client 网络信息传递模块{this, "网络信息传递模块"};
    房间同步 房间{this, "房间同步"};
    VKR_本地数据存储调用 存档读档数据调用{this, "存档读档数据调用"};
    VKR_连接信息未按时回收提示 信息第一时间未收到开启重连模式{this, "信息第一时间未收到开启重连模式"};
    VKR_000_发生网络错误返回提示 重要错误返回调用{this, "重要错误返回调用"};
};
