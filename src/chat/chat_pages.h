#pragma once

#include "chat/chat_window.h"

// The chat of the scene.
class 聊天页面组 : public engine::Node {
public:
    using Node::Node;

    聊天窗口脚本控制 聊天窗口{this, "聊天窗口"};
};
