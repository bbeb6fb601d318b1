#pragma once
// What the popup of one school's cards is made of: its lines and the strip on which they are dragged.

#include "engine/widgets.h"

// One card: name and level; its text appears when it is tapped.
class VKR_流派等级名称图标显示控制 : public engine::Node {
public:
    using Node::Node;

    engine::Image 技能图片{this, "技能图片"};
    engine::Text 技能名称{this, "技能名称"};
    engine::Text 具体内容解释{this, "具体内容解释"};
    std::string 具体内容;

    // 卡牌类型等级: 1 normal, 2 rare, 3 legendary.
    void 设置流派显示内容(
        const engine::Sprite* 技能图片, std::string 技能名称, int 技能等级, int 卡牌类型等级, std::string 具体内容);
    void 点击伸展显示具体内容();
    void 点击了自己();
    void created() override;
};

// Follows the finger one and a half times as far, between 最小值 and 0.
class VKR_流派技能滑动控制模块 : public engine::Node {
public:
    using Node::Node;

    engine::Node 起点{this, "起点"};
    engine::Node 移动部位{&起点, "移动部位"};
    float 最小值 = 0;

    void 按下();
    void 拖动(engine::Vec2 移动距离);
    void created() override;

private:
    float 起始位置 = 0, 手指距离 = 0; // since it was pressed
};
