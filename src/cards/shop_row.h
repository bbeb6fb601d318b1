#pragma once
// The shop panel at the bottom: deals the cards on offer, folds away and switches to the statistics.

#include "attributes/relic_slots.h"
#include "cards/shop_card.h"

class VKR_外部统计总控制;
class VKR_滑动控制摄像头角度;
class VKR_统计数据面板控制模块;
class VKR_鼠鼠模式刷新控制;

class VKR_卡牌展开模块控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 全局总管部署调用;
    engine::Link<VKR_发牌总控代码> 锁定判定;
    engine::Link<VKR_鼠鼠模式刷新控制> 鼠鼠刷新显示控制;
    engine::Link<VKR_统计数据面板控制模块> 数据面板控制P1, 数据面板控制P2;
    engine::Link<VKR_外部统计总控制> 外部统计调用设置;
    engine::Array<engine::Link<VKR_滑动控制摄像头角度>, 6> 镜头控制调用; // by 当前所在场景

    bool 当前卡牌为空 = false; // the whole row was emptied
    int 当前所在场景 = 0;      // 0 entrance, 1 the player's base, 2 to 5 the arenas
    bool 隐藏 = false;         // folded away

    engine::Node 页签{this, "页签"};
    engine::Image 左侧卡牌显示按钮控制{&页签, "左侧卡牌显示按钮控制"};
    engine::Image 右侧数据显示按钮控制{&页签, "右侧数据显示按钮控制"};
    engine::Text 卡牌界面text{&左侧卡牌显示按钮控制, "卡牌界面text"}, 数据统计text{&右侧数据显示按钮控制, "数据统计text"};
    engine::Image 隐藏显示按钮图标{&页签, "隐藏显示按钮图标"};
    engine::Node 底部装饰{this, "底部装饰"};  // only while folded away
    engine::Text 提示显示{&页签, "提示显示"}; // only while open
    engine::Node 卡牌显示控制{this, "卡牌显示控制"};
    engine::Parts<VKR_获得技能卡牌控制, 4> 四张卡牌控制{&卡牌显示控制, "四张卡牌控制"};
    engine::Node 刷新_随机_锁定列控制{&卡牌显示控制, "刷新_随机_锁定列控制"};
    遗物栏 遗物位置{&卡牌显示控制, "遗物位置"};
    engine::Node 数据统计最外部控制{this, "数据统计最外部控制"};

    bool 在竞技场() const;
    float 升起比例() const; // 0 folded away, 1 open
    void 设置成三张卡牌选择();
    void 设置成四张卡牌选择();
    void 点击卡牌展开();
    void 点击数据统计();
    void 隐藏数据统计();
    void 点击隐藏or展开显示();
    void 隐藏卡牌获取显示();
    void 显示卡牌获取显示();
    void 外部点击卡牌界面();

    // Deals a new row. Relics that answer to a refresh act only when the flag is set.
    void 点击抖动卡牌(bool 是否触发刷新机制);
    void 抖动卡牌显示传奇卡();
    void 原地刷新卡牌(); // only cards that can rise no further
    void 更换卡牌(int 位置几);
    void 判断是否全部售馨();
    void 刷新价格判定();
    void 所有卡牌设置为空();
    void 放上卡牌(int 位置几, 卡牌字典 卡牌);
    void 读档卡牌状态(); // shows the row as the match has it
    void 显示出售卡牌(int 位置几);
    void 触发点灵成金();

    void created() override;
    void started() override;

private:
    using 本排卡牌 = engine::Array<卡牌字典, 4>; // by position

    void 让出竞技场();
    void 触发刷新遗物();
    卡牌字典 抽取不同的卡(const 本排卡牌& 已有) const;
    卡牌字典 抽取不同的传奇卡(const 本排卡牌& 已有) const;
    卡牌字典 巅峰之旅赠送传奇卡(卡牌字典 抽到的卡);
    void 排列卡牌(std::initializer_list<float> 各张位置, float 按钮列位置, float 鼠鼠刷新位置);
    void 选中页签(const engine::Image* 选中); // none while folded away
    void 展开();
    void 收起();
    float 展开高度 = 0;
};
