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

enum class 提示场合 { 页面, 大本营, 竞技场, 竞技场商店 }; // 页面: the lobby, and any dialog

// Tells the player what is wrong with what he typed, at the field.
void 拒绝输入(engine::InputField& 输入框, const std::string& 原因);

// Tells the player something short. Messages never wait: a fourth one replaces the first.
class UI_提示书写 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<提示栏, 3> 提示{this, "提示"};
    std::function<提示场合()> 当前场合 = [] { return 提示场合::页面; }; // each has a place where toasts cover least

    void 设置提示内容(const std::string& 提示信息);
    void 使用提示1显示(const std::string& 显示内容);

private:
    engine::Routine 跟随场合();
};
