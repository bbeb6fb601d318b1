#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

// A larger notice with a typed line, which closes after 2.5 s.
class UI_PVP提示框调用 : public engine::Node {
public:
    using Node::Node;

    engine::Text 文字内容{this, "文字内容"};
    engine::Text 大字内容{this, "大字内容"};
    engine::Text 小字内容{this, "小字内容"};
    engine::Motion 动画{this, "动画"};
    bool 可否被隐藏 = false;

    void 设置提示框(
        const std::string& 主文字内容text, const std::string& 大字内容text, const std::string& 小字内容text, bool 可否被点击取消);
    void 点击隐藏提示框();
    void created() override;

private:
    void 关闭();
};
