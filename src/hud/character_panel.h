#pragma once
// One player's build in a corner of the screen, and his talent choices.

#include "attributes/school_badge.h"
#include "attributes/talent_panel.h"

class VKR_角色技能图标调用;
class VKR_角色天赋树内容调用;
class VKR_角色属性总控;
class VKR_装备名称简介图片调用;

class VKR_UI_角色面板 : public engine::Node {
public:
    using Node::Node;

    engine::Node 遮挡{this, "遮挡"}; // behind the details: a press anywhere closes them
    engine::Node 详情{this, "详情"};
    engine::Button 关闭详情{&详情, "关闭详情", this, &VKR_UI_角色面板::点击取消角色面板恢复正常显示状态};
    engine::Parts<engine::Node, 3> 遗物{&详情, "遗物"};
    engine::Parts<engine::Image, 3> 遗物图片{遗物, "遗物图片"};
    engine::Parts<engine::Text, 3> 遗物名称{遗物, "遗物名称"};
    engine::Text 被动技能名称{&详情, "被动技能名称"}, 大招技能名称{&详情, "大招技能名称"};
    engine::Text 被动技能介绍text{&详情, "被动技能介绍text"}, 主动技能介绍text{&详情, "主动技能介绍text"};
    engine::Parts<engine::Text, 3> 装备名称{&详情, "装备名称"}, 装备介绍text{&详情, "装备介绍text"};
    engine::Parts<engine::Text, 3> 装备额外属性介绍text01{&详情, "装备额外属性介绍text01"};
    engine::Parts<engine::Text, 3> 装备额外属性介绍text02{&详情, "装备额外属性介绍text02"};
    engine::Parts<engine::Text, 3> 装备额外属性介绍text03{&详情, "装备额外属性介绍text03"};

    engine::Node 底板{this, "底板"}; // the panel itself, which opens the details
    engine::Image 角色立绘{&底板, "角色立绘"};
    engine::Text 玩家账号名称{&底板, "玩家账号名称"}, 英雄名称{&底板, "英雄名称"};
    engine::Text 玩家等级{&底板, "玩家等级"};
    engine::Text 攻击text{&底板, "攻击text"}, 攻速text{&底板, "攻速text"}, 暴击率text{&底板, "暴击率text"},
        闪避率text{&底板, "闪避率text"};
    engine::Parts<engine::Image, 4> 拇指{&底板, "拇指"};                // the icons of the four numbers
    engine::Parts<engine::Text, 4> 装备显示开关{&底板, "装备显示开关"}; // an empty slot tells the round that fills it
    engine::Parts<engine::Image, 4> 装备{&底板, "装备"};
    engine::Image 诅咒显示开关{&底板, "诅咒显示开关"};
    engine::Image 被动技能{&底板, "被动技能"}, 大招技能{&底板, "大招技能"};
    VKR_流派设置通用 推荐流派01{&底板, "推荐流派01"}, 推荐流派02{&底板, "推荐流派02"};
    engine::Node 命轮{&底板, "命轮"}; // opens the talent tree
    engine::Text 点击选择命轮text{&命轮, "点击选择命轮text"}, 角色命轮text{&命轮, "角色命轮text"};
    engine::Parts<engine::Text, 3> 命轮标记{&命轮, "命轮标记"}; // one for each row of the tree
    engine::Image 天赋可以获取提示{&命轮, "天赋可以获取提示"};
    engine::Motion 提示跳动{&天赋可以获取提示, "提示跳动"};
    VKR_天赋树情况设置调用 对应天赋树设置{this, "对应天赋树设置"};
    engine::Motion 展开{&详情, "展开"};

    engine::Link<VKR_角色属性总控> 网络数据调用;
    engine::Link<VKR_角色技能图标调用> 角色技能图标调用;
    engine::Link<VKR_角色天赋树内容调用> 天赋树内容调用返回;
    engine::Link<VKR_装备名称简介图片调用> 装备图标调用;

    int 左1右0 = 0;
    int 当前是玩家几的数据 = 0; // player slot

    // 强制显示装备几: an equipment slot (1 to 4) to show before its round, or 0. True when the local player may choose a talent.
    bool 设置角色相关信息(int 玩家几, int 强制显示装备几);
    void 点击了角色面板();                   // details
    void 点击取消角色面板恢复正常显示状态(); // no details

    void 最初是数据更新属性数据(const std::string& 初始角色);
    void 回到营地更新基础数据(int 基础攻击, float 攻击速度, int 暴击率, int 闪避率);
    void 更新数据几(int 数据几, int 玩家几); // 0 attack, 1 speed, 2 critical, 3 dodge; of battle unit 玩家几

    void 自身装备变为诅咒状态();
    void 自身装备清除诅咒状态();
    void 点击自身装备(int 位置几);
    void 点击自身遗物(int 位置几);
    void 设置流派显示状态(int 第一推荐流派, int 第二推荐流派); // -1 hides one
    void created() override;

private:
    void 移入详情(engine::Node& 图标, float 行高);
    void 设置详情开启(bool 开启);
    void 设置装备栏(int 强制显示装备几);
    void 设置文字语言();
    void 展示遗物();
    void 展示装备();
    void 展示技能();
    engine::Parts<engine::Text, 3>& 额外属性(int 装备几); // 0 to 2

    engine::Array<int, 4> 当前数据; // the four numbers as last shown
};
