#pragma once
// The panel on which the player chooses a school: for a wish, for a swap, or for a relic.

#include "engine/tween.h"
#include "engine/widgets.h"
#include "items/relics.h"

class VKR_04_装备or遗迹商人控制;
class VKR_装备名称简介图片调用;
class VKR_角色属性总控;
struct Words;

// One school to choose. Its own picture is the school's ground.
class VKR_遗迹内点击框框 : public engine::Image {
public:
    using Image::Image;

    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前流派代号是 = 0;
    int 玩家点击遗物位置几 = -1; // relic slot, or -1
    std::string 流派名称, 当前面板展开类型;

    engine::Image 框框{this, "框框"};
    engine::Motion 框框动效{&框框, "框框动效"};
    engine::Image 图片{this, "图片"};
    engine::Text 点击名字{this, "点击名字"};
    engine::Image 经验条{this, "经验条"}; // how far the player has come with the school
    engine::Text 经验{&经验条, "经验"};

    void 设置流派信息(int 流派代号, const std::string& 遗物类型, int 点击位置几);
};

class VKR_遗物_祝福_替换通用代码 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备遗数据调用;
    engine::Link<VKR_04_装备or遗迹商人控制> 白华树离场控制;

    std::string 当前遗物名称;  // what the choice is for: "祈愿流派", "替换" or the relic's name
    int 当前点击遗物位置 = -1; // relic slot, or -1
    int 上方选择位置几 = 0, 下方选择位置几 = 0;
    bool 点击了上方流派 = false, 点击了下方流派 = false;
    int 当前是类型几 = 1; // 1 one school, 2 swap

    engine::Image 白桦林图片{this, "白桦林图片"};
    engine::Image 来源遗物图片{this, "来源遗物图片"}; // in the tree's place, when a relic asks
    engine::Text 来源遗物介绍{&来源遗物图片, "来源遗物介绍"};
    engine::Image 祝福选项01{this, "祝福选项01"}, 祝福选项02{this, "祝福选项02"};
    engine::Text 选择一个流派祈愿text{&祝福选项01, "选择一个流派祈愿text"};
    engine::Text 流派提升百分之50{&祝福选项01, "流派提升百分之50"};
    engine::Text 选择替换一个流派text{&祝福选项02, "选择替换一个流派text"};
    engine::Node 位置调整{this, "位置调整"};
    engine::Node 上栏位置{&位置调整, "上栏位置"}, 下栏位置{&位置调整, "下栏位置"};
    engine::Node 上栏控制{&上栏位置, "上栏控制"}, 下栏控制{&下栏位置, "下栏控制"};
    engine::Text 本轮展示名称{&上栏控制, "本轮展示名称"}, 下方本轮展示名称{&下栏控制, "下方本轮展示名称"};
    engine::Parts<VKR_遗迹内点击框框, 8> 主要流派{&上栏控制, "主要流派"};
    engine::Parts<VKR_遗迹内点击框框, 8> 禁用流派{&下栏控制, "禁用流派"};
    engine::Text 请选择text{this, "请选择text"};
    engine::Node 按钮底部动画{this, "按钮底部动画"}; // where the picked school appears
    engine::Motion 底部出现动效{&按钮底部动画, "底部出现动效"};
    engine::Node 按钮显示{this, "按钮显示"}; // the confirm button, once the picks are made
    engine::Text 按钮文字{&按钮显示, "按钮文字"};
    engine::Motion 按钮文字动效{&按钮文字, "按钮文字动效"};
    VKR_遗迹内点击框框 选择的流派{this, "选择的流派"};
    engine::Node 返回按钮{this, "返回按钮"};
    engine::Text 返回查看text{&返回按钮, "返回查看text"};
    engine::Node 测试面板{this, "测试面板"}; // only in test builds
    engine::Button 测试展开按钮{&测试面板, "测试展开效果", this, &VKR_遗物_祝福_替换通用代码::测试展开效果};
    engine::Button 测试恢复按钮{&测试面板, "恢复初始状态", this, &VKR_遗物_祝福_替换通用代码::恢复初始状态};

    void 出现白桦树给出选择(); // the wish merchant's two options
    void 当前是第四回合展示祝福内容();
    void 展开全部流派初始状态到变化选择();
    // Relics that act on a school, used from relic slot 位置几.
    void 祝福法盘(int 位置几);
    void 流派秘笈(int 位置几);
    void 幸运草(int 位置几);
    void 单一流派选择了位置几(int 位置几);
    void 替换流派选择了位置几(int 位置几);
    void 点击确认();
    void 玩家点击返回查看();
    void 测试展开效果() { 展开可以选择按钮(); }
    void 恢复初始状态() { 按钮初始状态(); }

    void created() override;

private:
    void 遗物选择流派(遗物 选择用途, int 位置几, const Words& 标题);
    void 准备选择(int 类型几);
    bool 是选择流派的遗物(const std::string& 名称) const;
    int 本局流派(int 位置几) const;
    void 展开单一流派初始状态到变化选择(const std::string& 遗物名称, int 遗物位置几);
    void 按钮初始状态();
    void 展开可以选择按钮();
};
