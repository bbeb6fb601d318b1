/*
 * The stage for the draw: a clock and an animal that move together under one node, and an
 * introduction with its buttons that appears once the referee is settled. Outside code begins with
 * 开始选择裁判, and the private steps follow from there.
 */
#pragma once
// Draws the referee, whose rules the match then follows.

#include "engine/engine.h"

class VKR_角色属性总控;
struct 裁判资料;

class VKR_00_本局裁判选择控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 选人页面关闭; // fades out when the draw begins

    engine::Node 大底部透明度控制{this, "大底部透明度控制"};
    engine::Image 后方展示{&大底部透明度控制, "后方展示"};
    // Parent of the clock hands and the animal, so one tween shifts and turns them as a whole.
    engine::Node 场景位置移动{&大底部透明度控制, "场景位置移动"};
    engine::Image 十二生肖确认角色{&场景位置移动, "十二生肖确认角色"};
    engine::Node 时针{&场景位置移动, "时针"}, 分针{&场景位置移动, "分针"};
    engine::Text 十二生肖字{&场景位置移动, "十二生肖字"};
    // The parent named here is the node that shakes: the whole scene for one, only the animal for
    // the other.
    engine::Motion 闹钟震动{&场景位置移动, "闹钟震动"}, 生肖震动{&十二生肖确认角色, "生肖震动"};
    engine::Motion 时针转动{&时针, "时针转动"}, 分针转动{&分针, "分针转动"};
    engine::Text 几点了text{&大底部透明度控制, "几点了text"};
    engine::Node 介绍展开{&大底部透明度控制, "介绍展开"};
    engine::Text 裁判介绍英文字母修改{&介绍展开, "裁判介绍英文字母修改"};
    engine::Text 字体小字补充修改{&介绍展开, "字体小字补充修改"};
    engine::Text 生肖裁判内容简介{&介绍展开, "生肖裁判内容简介"};
    engine::Text 详细内容展开{&介绍展开, "详细内容展开"};
    engine::Button 详情按钮{&介绍展开, "详情按钮", this, &VKR_00_本局裁判选择控制::点击详细内容展开};
    engine::Button 确认按钮{&介绍展开, "确认按钮"}; // ends the hero pick
    engine::Text 点击详情text{&详情按钮, "点击详情text"}, 确认text{&确认按钮, "确认text"};

    void created() override;

    void 开始选择裁判();
    void 点击详细内容展开();
    void 点击确认按钮();

private:
    void 恢复如初();
    engine::Routine 开始随机变化();
    void 更换图片(int 生肖);
    void 确定本轮裁判();
    int 抽取裁判() const;
    void 启用裁判(const 裁判资料& 资料);
    void 展示结果();
};
