/*
 * A picture and three texts that belong together and are filled by a single call.
 */
#pragma once

#include "engine/widgets.h"

// A thing on sale.
class UI_售卖物品控制 : public engine::Node {
public:
    using Node::Node;

    engine::Image 物品图片{this, "物品图片"};
    engine::Text 名字{this, "名字"};
    engine::Text 数量{this, "数量"};
    engine::Text 价格{this, "价格"};

    void 设置装备(const std::string& _装备名称, int _数量, int _价格);
};
