#pragma once
// A developer's page that tries the game store by itself.

#include "engine/store.h"
#include "engine/widgets.h"

class 测试_测试脚本 : public engine::Node {
public:
    测试_测试脚本(Node* parent, std::string name);
    void started() override;

    engine::Text 提示内容{this, "提示内容"};
    engine::Node 登录按钮{this, "点击登录"}, 动态按钮{this, "点击内嵌动态"};
    std::optional<engine::Store::Account> 返回TAP数据内容;

    void 点击登录();
    void 点击内嵌动态();

private:
    void 初始TAPSDK();
    void Tap授权登录判断();
};
