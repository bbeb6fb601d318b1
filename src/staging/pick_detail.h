#pragma once
// What stands beside the hero cards: a hero's details, and the row of schools from which a limit-break card is made.

#include "engine/engine.h"

class VKR_角色属性总控;

class VKR_00_选人展开详细内容面板 : public engine::Node {
public:
    using Node::Node;

    void 设置显示内容(const std::string& 角色名字);
    void 关闭内容显示();
};

// A tap on a school shows its name; in the limit-break step two taps make the pair card of two schools.
class VKR_00_选人阶段点击本轮流派提示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    bool 是破限回合 = false;
    engine::Array<int, 2> 激活流派 = engine::filled<int, 2>(-1); // -1: free
    int 累计激活数量 = 0;

    void 初始化();
    void 进入破限回合开始选择();
    void 点击选人界面流派介绍解释(int 位置几);
    void 重新选择();
};

// Two side pieces that swing open and shut.
class 卡牌角色选取UI扩展开 : public engine::Node {
public:
    using Node::Node;

    engine::Node 扩展左方向{this, "扩展左方向"}, 扩展右方向{this, "扩展右方向"};

    void 点击扩展开UI();
    void 点击收回UI();
};
