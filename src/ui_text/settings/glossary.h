#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

// One entry of the glossary: picture, term and explanation.
class VKR_UI常规信息解析设置 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 出现动画{this, "出现动画"};
    engine::Node 黑色底部{this, "黑色底部"};
    engine::Image 解析底部{this, "解析底部"};
    engine::Image 解析图片{this, "解析图片"};
    engine::Text 解析名词{this, "解析名词"};
    engine::Text 解析内容{this, "解析内容"};

    void 设置解析内容为(const std::string& 解析内容是);
};
