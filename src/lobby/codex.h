#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"
#include "items/item_cells.h"

class VKR_登录页面操控;
class VKR_00_外部角色统计面板;
class VKR_统计面板总控;
class VKR_装备名称简介图片调用;
class VKR_角色属性总控;
struct 阶级说明;

// The codex's items of one kind, a tier at a time.
class 图鉴阶级页面 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<engine::Image, 3> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 3> 按钮文字{按钮颜色, "按钮文字"};
    engine::Parts<engine::Motion, 3> 按钮动态{this, "按钮动态"};
    engine::Text 装备等级{this, "装备等级"}, 出现回合{this, "出现回合"};
    engine::Link<VKR_角色属性总控> 总督调用;
    bool 在对局中 = false; // then the rounds are those of the match's referee

protected:
    // Returns false for a tier that does not exist.
    bool 选择阶级(int 阶级几, const 阶级说明 (&说明)[3]);
};

class VKR_05_图鉴装备显示总控制 : public 图鉴阶级页面 {
public:
    VKR_05_图鉴装备显示总控制(engine::Node* parent, std::string name);

    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    engine::Parts<VKR_图鉴_装备展示, 36> 装备单独控制{this, "装备单独控制"};

    void 点击装备阶级几(int 阶级几);
};

class VKR_05_图鉴遗物显示总控制 : public 图鉴阶级页面 {
public:
    VKR_05_图鉴遗物显示总控制(engine::Node* parent, std::string name);

    engine::Link<VKR_装备名称简介图片调用> 遗物调用依据;
    engine::Parts<VKR_图鉴_遗物展示, 36> 遗物单独控制{this, "遗物单独控制"};

    void 点击遗物阶级几(int 阶级几);
};

// The codex: heroes, schools, equipment and relics.
class VKR_00_外部面板图鉴统计 : public engine::Node {
public:
    VKR_00_外部面板图鉴统计(engine::Node* parent, std::string name);

    engine::Link<VKR_00_外部角色统计面板> 角色面板;
    engine::Link<VKR_统计面板总控> 流派控制;
    engine::Link<VKR_05_图鉴装备显示总控制> 装备控制;
    engine::Link<VKR_05_图鉴遗物显示总控制> 遗物控制;
    engine::Link<VKR_登录页面操控> 开始页面;
    engine::Link<engine::Node> 返回角色相册页面;

    engine::Text 图鉴text{this, "图鉴text"};
    engine::Button 返回按钮{this, "点击返回关闭当前页面", &VKR_00_外部面板图鉴统计::点击返回关闭当前页面};
    engine::Text 返回text{&返回按钮, "返回text"};
    engine::Parts<engine::Image, 4> 按钮颜色{this, "按钮颜色"};
    engine::Parts<engine::Text, 4> 字体颜色{按钮颜色, "字体颜色"};

    void 点击位置几(int 位置几); // 0 heroes, 1 schools, 2 equipment, 3 relics
    void 初始状态();
    void 点击显示角色图鉴面板(int 显示角色编号);
    void 点击返回关闭当前页面();
    void 点击关闭可能开启的数据页面();
};

// The same pages for use during a match.
class VKR_流派_装备_神器切换 : public engine::Node {
public:
    VKR_流派_装备_神器切换(engine::Node* parent, std::string name);

    engine::Link<VKR_统计面板总控> 流派显示关闭;
    engine::Link<VKR_05_图鉴装备显示总控制> 装备显示关闭;
    engine::Link<VKR_05_图鉴遗物显示总控制> 遗物显示关闭;

    engine::Parts<engine::Image, 3> 按钮底{this, "按钮底"};
    engine::Parts<engine::Text, 3> 按钮名称{按钮底, "按钮名称"};
    engine::Parts<engine::Motion, 3> 按钮动态{this, "按钮动态"};

    void 点击了位置几(int 位置几); // 1 schools, 2 equipment, 3 relics
};
