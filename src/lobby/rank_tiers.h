#pragma once

#include "engine/node.h"

namespace engine {
struct Sprite;
}

// Turns ranked points into a tier's picture, name and stars.
class VKR_返回段位图片及内容 : public engine::Node {
public:
    using Node::Node;

    int 小段位经验 = 200; // the points of one star

    const engine::Sprite* 返回段位图片(int 积分) const;
    std::string 返回段位名称(int 积分) const;
    int 返回小段位等级(int 积分) const;
    int 设置星星等级状态(int 多出来的积分) const;
};
