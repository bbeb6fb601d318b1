#pragma once
// What the mouse and the pig referee add to the shop.

#include "engine/engine.h"

class VKR_角色属性总控;

// The mouse's refreshes cost energy instead of gold.
class VKR_鼠鼠模式刷新控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    static constexpr int 刷新消耗 = 6;
    int 刷新能量值 = 0;

    engine::Node 外圈{this, "外圈"};
    engine::Image 能量旋转条{this, "能量旋转条"};
    engine::Text 刷新能量信息{this, "刷新能量信息"};
    engine::Motion 动画{this, "动画"}, 刷新动画{&刷新能量信息, "刷新动画"}, 外圈圈动画{&外圈, "外圈圈动画"};

    void created() override;

    void 初始化能量状态();
    void 设置能量数值(int 数量); // adds
    void 点击刷新();
};

// The pig offers gold for a forced change of hero.
class VKR_01_猪猪模式变化选择按钮 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;

    engine::Image 长黑影{this, "长黑影"};
    engine::Image 光晕{this, "光晕"}; // behind the pig
    engine::Motion 火山{&长黑影, "火山"}, 底部颜色变化{&光晕, "底部颜色变化"};
    engine::Skeleton 猪裁判{this, "猪裁判"};
    engine::Motion 展开动画{&猪裁判, "展开动画"};
    engine::Text 文字内容{this, "文字内容"};
    engine::Node 按钮显示关闭{this, "按钮显示关闭"};
    engine::Button 接受按钮{&按钮显示关闭, "接受按钮"}, 拒绝按钮{&按钮显示关闭, "拒绝按钮"};
    engine::Text 当前金币{&按钮显示关闭, "当前金币"};

    void created() override;

    void 点击展开效果();
    void 点击按钮选择结束(int 选择); // 1 accepts, 2 refuses
    void 初始化();
};
