#pragma once
// The moment at which an ultimate begins: the stage dims, rays turn behind the hero, and the skill slams in.

#include "engine/widgets.h"

class 大招光芒 : public engine::Node {
public:
    using Node::Node;

    engine::Image 暗幕{this, "暗幕"}, 光芒{this, "光芒"};

    void 展开(const engine::Sprite* 技能图片); // the rays have the skill's colours
};

class 大招招牌 : public engine::Node {
public:
    using Node::Node;

    engine::Image 技能图标{this, "技能图标"};
    engine::Text 技能名称{this, "技能名称"};

    void 砸下(const engine::Sprite* 技能图片, std::string 名称);
};
