#pragma once

#include "attributes/school_bar.h"
#include "cards/shop_card.h"
#include "engine/effects.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "hud/statistics.h"
#include "ui_text/guide/target.h"

class VKR_角色匹配栏总控制;
class VKR_详细讲台面板控制;

// One mark over the battle HUD; blinks once it is chosen.
class VKR_提示button控制调用 : public engine::Node {
public:
    using Node::Node;

    engine::Node 被点击后显示关闭物体{this, "被点击后显示关闭物体"};
    engine::Node 闪烁物体{this, "闪烁物体"};
    engine::Motion 闪烁开关{&闪烁物体, "闪烁开关"};
    engine::Text 名称{this, "名称"};
    指引目标 目标; // the piece of the HUD that it lies on

    void 对准目标(); // it stays away while that is not to be seen
    void 设置点击目标();
    void 设置恢复显示状态();
};

// Slows the match down and lays marks over the HUD that explain it.
class VKR_提示线按钮 : public engine::Node {
public:
    VKR_提示线按钮(engine::Node* parent, std::string name);

    enum { 金币, 角色, 卡牌, 流派, 淘汰, 统计, 刷新, 标记数 };

    engine::Node 背景{this, "背景"};
    engine::Parts<VKR_提示button控制调用, 标记数> 提示标记{this, "提示标记"};
    engine::Node 提示按钮1{this, "提示按钮1"}; // back to the match
    engine::Node 提示按钮2{this, "提示按钮2"}; // how the mouse referee refreshes, also in the matches of others
    engine::Link<engine::AudioSource> 背景音效大小;
    engine::Link<VKR_详细讲台面板控制> 讲台; // tells more about a chosen mark
    engine::Link<VKR_角色匹配栏总控制> 玩家栏;
    engine::CameraFilter 模糊动态{this, "模糊动态"};
    engine::List<engine::Link<engine::Node>> UI界面交换按钮控制;

    void 设置显示提示开启();
    void 设置显示提示关闭();
    void 点击了提示按钮几(int 位置几);
    void 继续查看提示调用();

private:
    void 显示标记(bool on);
    void 跟随目标();
    void 讲解(int 位置几, int 页面);
    void 模糊(float 强度, double 秒);
};

// A narrated lecture about one of eight topics of a match.
class VKR_详细讲台面板控制 : public engine::Node {
public:
    VKR_详细讲台面板控制(engine::Node* parent, std::string name);

    engine::Node 金币详细介绍展示{this, "金币详细介绍展示"};
    engine::Node 角色信息介绍展示{this, "角色信息介绍展示"};
    engine::Node 卡牌界面介绍展示{this, "卡牌界面介绍展示"};
    engine::Node 统计页面介绍展示{this, "统计页面介绍展示"};
    engine::Node 流派页面介绍展示{this, "流派页面介绍展示"};
    engine::Node 玩家对战页面介绍展示{this, "玩家对战页面介绍展示"};
    engine::Node 非鼠模式刷新卡介绍展示{this, "非鼠模式刷新卡介绍展示"};
    engine::Node 鼠模式刷新卡介绍展示{this, "鼠模式刷新卡介绍展示"};
    engine::Node 介绍条位置调整{this, "介绍条位置调整"};
    engine::Node 介绍员位置调整{this, "介绍员位置调整"};
    engine::Image 解说员图片替换{&介绍员位置调整, "解说员图片替换"}; // his mood, beside his head
    engine::Motion 解说员动态{&介绍员位置调整, "解说员动态"};
    engine::Text 介绍内容{&介绍条位置调整, "介绍内容"};
    engine::Node 朗读内容进度调{&介绍条位置调整, "朗读内容进度调"};
    VKR_获得技能卡牌控制 卡牌设置1{&卡牌界面介绍展示, "卡牌设置1"}, 卡牌设置2{&卡牌界面介绍展示, "卡牌设置2"},
        卡牌设置3{&卡牌界面介绍展示, "卡牌设置3"};
    VKR_伤害统计单项控制 调整伤害数值1{&统计页面介绍展示, "调整伤害数值1"}, 调整伤害数值2{&统计页面介绍展示, "调整伤害数值2"},
        调整伤害数值3{&统计页面介绍展示, "调整伤害数值3"};
    流派等级栏位 流派经验控制{&流派页面介绍展示, "流派经验控制"};
    engine::Button 关闭按钮{this, "全部关闭", &VKR_详细讲台面板控制::回到提示};
    engine::Text 提升角色生命数值{&流派页面介绍展示, "提升角色生命数值"};
    engine::Text 角色等级提升{&流派页面介绍展示, "角色等级提升"};
    engine::Text 流派属性提升内容{&流派页面介绍展示, "流派属性提升内容"};
    engine::Link<VKR_提示线按钮> 提示线;

    void 玩家点击了页面几(int 编号);
    void 全部关闭();

private:
    void 回到提示();
    void 显示示例(int 编号);
    engine::Routine 流派经验介绍表现();
};
