#pragma once

#include "engine/widgets.h"

class VKR_00_外部角色统计面板;
class VKR_统计面板总控;
class VKR_装备名称简介图片调用;

// The codex's equipment, tier by tier.
class VKR_05_图鉴装备显示总控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    engine::Parts<engine::Image, 3> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 3> 按钮文字{this, "按钮文字"};
    engine::Text 装备等级{this, "装备等级"};
    engine::Text 出现回合{this, "出现回合"};

    void 点击装备阶级几(int 阶级几);
};

// The codex's relics, stage by stage.
class VKR_05_图鉴遗物显示总控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_装备名称简介图片调用> 遗物调用依据;
    engine::Parts<engine::Image, 3> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 3> 按钮文字{this, "按钮文字"};
    engine::Text 装备等级{this, "装备等级"};
    engine::Text 出现回合{this, "出现回合"};

    void 点击遗物阶级几(int 阶级几);
};

// The codex: heroes, schools, equipment and relics.
class VKR_00_外部面板图鉴统计 : public engine::Node {
public:
    using Node::Node;

    engine::Text 返回text{this, "返回text"};
    engine::Text 图鉴text{this, "图鉴text"};
    engine::Parts<engine::Image, 4> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 4> 字体颜色{this, "字体颜色"};
    engine::Link<VKR_00_外部角色统计面板> 角色面板;
    engine::Link<VKR_统计面板总控> 流派控制;
    engine::Link<VKR_05_图鉴装备显示总控制> 装备控制;
    engine::Link<VKR_05_图鉴遗物显示总控制> 遗物控制;
    engine::Link<engine::Node> 返回角色相册页面;

    void 点击位置几(int 位置几);
    void 初始状态();
    void 点击显示角色图鉴面板(int 显示角色编号);
    void 点击返回关闭当前页面();
    void 点击关闭可能开启的数据页面();
};

// The same pages for use during a match.
class VKR_流派_装备_神器切换 : public engine::Node {
public:
    using Node::Node;

    engine::Text 全部text{this, "全部text"};
    engine::Text 本局text{this, "本局text"};
    engine::Parts<engine::Image, 3> 按钮底{this, "按钮底"};
    engine::Parts<engine::Text, 3> 按钮名称{this, "按钮名称"};
    engine::Link<VKR_统计面板总控> 流派显示关闭;
    engine::Link<VKR_05_图鉴装备显示总控制> 装备显示关闭;
    engine::Link<VKR_05_图鉴遗物显示总控制> 遗物显示关闭;

    void 点击了位置几(int 位置几);
};
