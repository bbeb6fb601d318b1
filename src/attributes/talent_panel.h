#pragma once
// The talent tree of a character panel: three rows with a left and a right talent.

#include "engine/widgets.h"

class VKR_UI_角色面板;

// The level at which a row (0 to 2) opens.
constexpr int 天赋等级(int 行) { return 5 * (行 + 1); }

class VKR_天赋树情况设置调用 : public engine::Node {
public:
    using Node::Node;

    engine::Node 遮挡控制{this, "遮挡控制"};
    engine::Node 面板{this, "面板"};
    engine::Button 关闭按钮{&面板, "关闭按钮", this, &VKR_天赋树情况设置调用::关闭天赋界面};
    engine::Image 装饰光{&面板, "装饰光"};
    engine::Image 级别5解锁{&面板, "级别5解锁"}, 级别10解锁{&面板, "级别10解锁"}, 级别15解锁{&面板, "级别15解锁"};
    engine::Parts<engine::Text, 3> 左侧天赋技能介绍{&面板, "左侧天赋技能介绍"};
    engine::Parts<engine::Text, 3> 右侧天赋技能介绍{&面板, "右侧天赋技能介绍"};
    engine::Text 说明{&面板, "说明"}; // what there is to do
    engine::Node 左侧技能选择button{&面板, "左侧技能选择button"}, 右侧技能选择button{&面板, "右侧技能选择button"};
    engine::Text 左侧技能选择介绍{&左侧技能选择button, "左侧技能选择介绍"};
    engine::Text 右侧技能选择介绍{&右侧技能选择button, "右侧技能选择介绍"};
    engine::Image 左侧彩虹条{&左侧技能选择button, "左侧彩虹条"}, 右侧彩虹条{&右侧技能选择button, "右侧彩虹条"};

    engine::Link<VKR_UI_角色面板> 角色面板数据调用;          // the panel that holds this tree
    engine::Link<VKR_天赋树情况设置调用> 另一个天赋开启状态; // the other panel's tree
    engine::Link<engine::Text> 获取玩家当前等级;             // the panel's level label

    engine::Array<int, 3> 天赋选择状态; // per row: 0 open or closed, 1 left, 2 right
    bool 开启关闭状态 = false;
    bool 是玩家 = false;
    bool 右侧 = true; // the left one opens mirrored
    int 当前选择的是下方数第几行 = 1;

    void 玩家天赋状态初始设置(int 玩家等级, int 玩家几, int 等级5天赋选择, int 等级10天赋选择, int 等级15天赋选择);
    void 设置该角色天赋状态();
    void 点击左侧天赋选择();
    void 点击右侧天赋选择();
    void 点击展开天赋界面();
    void 关闭天赋界面();
    void created() override;

private:
    void 更新可选天赋(int 玩家等级);
    void 更新各行外观(int 玩家等级);
    void 更新说明();
    void 选择天赋(int 左1右2);
    void 开启天赋升级选择(int 下方数第几行);
    void 关闭天赋升级选择();
    void 面板非可操控状态更新();
    void 显示已选天赋(int 行数);
    void 开启遮挡();
    void 关闭遮挡();
};
