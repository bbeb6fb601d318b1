#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

// One of the three places where a short message can appear.
class 提示栏 : public engine::Node {
public:
    提示栏(engine::Node* parent, std::string name);

    engine::Text 提示内容{this, "提示内容"};
    engine::Motion 出现动画{this, "出现动画"};
    bool 正在使用判断 = false; // its text is being typed

    bool 空闲() const { return alpha == 0 && !正在使用判断; }
    void 显示(const std::string& 显示内容);
};

enum class 提示场合 { 大厅, 大本营, 竞技场 };

// Tells the player something short. Messages never wait: a fourth one replaces the first.
class UI_提示书写 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<提示栏, 3> 提示{this, "提示"};
    std::function<提示场合()> 当前场合 = [] { return 提示场合::大厅; }; // each has a place where toasts cover least

    void 设置提示内容(const std::string& 提示信息);
    void 使用提示1显示(const std::string& 显示内容);
};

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

private:
    void 关闭();
};
