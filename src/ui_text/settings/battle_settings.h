#pragma once

#include "engine/tween.h"
#include "ui_text/settings/shared_settings.h"

class VKR_UI_角色面板;
class VKR_获得技能卡牌控制;
struct 战场布局;

// The settings during a match, and the layout of the battlefield that they choose.
class VKR_UI设置面板控制 : public 音量帧数设置 {
public:
    VKR_UI设置面板控制(engine::Node* parent, std::string name);

    using 场景 = engine::Array<engine::Link<engine::Node>, 5>; // some may be missing

    engine::Parts<engine::Text, 7> 设置面板UItext{this, "设置面板UItext"};
    场景 初始场景保留;
    engine::Link<engine::Node> 赌巅场景显示关闭;
    场景 裁判场景0_鼠鼠;
    场景 裁判场景1_牛牛;
    场景 裁判场景3_脱兔;
    场景 裁判场景9_鸡总;
    场景 裁判场景11_亥猪;
    engine::Array<engine::Link<VKR_获得技能卡牌控制>, 4> 卡牌设置简化or普通模式;
    engine::Link<engine::Node> 设置玩家卡牌面板控制改变;
    engine::List<engine::Link<engine::Node>> 初始家庭装饰开关;
    bool 当前是常规设置 = true;
    engine::Node 模式开关{this, "模式开关"};
    engine::Node 白色底部调整位置{&模式开关, "白色底部调整位置"};
    engine::Text 常规字体{this, "常规字体"};
    engine::Text 简化字体{this, "简化字体"};
    engine::Link<engine::Node> 金币显示;
    engine::Link<engine::Node> 设置信息显示;
    engine::Link<engine::Node> 流派信息显示;
    engine::Parts<engine::Image, 2> 开关数据面板按钮颜色{this, "开关数据面板按钮颜色"};
    engine::Parts<engine::Text, 2> 开关数据面板text{开关数据面板按钮颜色, "开关数据面板text"};
    engine::Parts<engine::Image, 2> 开关流派面板按钮颜色{this, "开关流派面板按钮颜色"};
    engine::Parts<engine::Text, 2> 开关流派面板text{开关流派面板按钮颜色, "开关流派面板text"};
    engine::Link<engine::Node> 设置按钮位置调整;
    engine::Link<engine::Node> 进阶提示按钮位置调整;
    engine::Parts<engine::Image, 2> 反击反白按钮颜色{this, "反击反白按钮颜色"};
    engine::Parts<engine::Text, 2> 反击反白text{反击反白按钮颜色, "反击反白text"};

    engine::Motion 展开动画{this, "展开动画"};
    engine::Button 关闭按钮{this, "关闭面板", &VKR_UI设置面板控制::关闭面板};

    void 展开设置按钮();
    void 关闭面板();
    void 点击常规or简化设置();
    void 设置为常规模式显示();
    void 开局常规显示(); // the same, but the player's choices stay for the match setup
    void 设置为简化模式显示();
    void 设置为擂台模式();
    void 设置为赌巅战斗模式();
    void 关闭所有场景元素();
    void 点击开关数据面板(bool 开启);
    void 点击开关流派面板(bool 开启);
    void 设置反击闪白开启();
    void 设置反击闪白关闭();

private:
    void 写上文字();
    void 标记模式(bool 简化);
    void 应用布局(const 战场布局& 选择);
    void 保留选择(const std::function<void()>& 显示); // what is shown meanwhile is nobody's choice
    场景* 裁判场景();
    void 设置反击闪白(int 档);
};

// Switches the pieces of the battle HUD on and off.
class VKR_UI显示关闭总控调整 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 流派显示控制;
    engine::Link<VKR_UI_角色面板> 角色对战面板信息UI; // its details are put away
    engine::Link<engine::Node> 隐藏角色对战面板UI;
    engine::Link<engine::Node> 数据统计UI;
    engine::Link<engine::Node> 左右头像显示关闭;
    engine::Link<engine::Node> 功能设置按键;
    engine::Link<engine::Node> 金币显示控制;
    engine::Link<engine::Node> 准备好了开关控制;
    engine::Link<engine::Node> 提示按钮开关控制;
    engine::Link<engine::Node> 遗物面板显示开关控制;
    engine::Link<engine::Node> 鼠鼠模式刷新模块;
    engine::Link<engine::Node> 非鼠鼠模式刷新模块;

    void 检测到是非新手数据玩家();
    void 显示战斗界面(); // the same, but a tutorial match stays one
    void 设置显示状态初始();

private:
    void 显示界面(bool on);
    void 应用设置();
};
