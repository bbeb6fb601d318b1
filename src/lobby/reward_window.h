#pragma once

#include "engine/skeleton.h"
#include "engine/widgets.h"

class VKR_00_主页面赛季路程控制;
class VKR_角色属性总控;

// Opens a chest with the season's rewards.
class VKR_00_道具奖励通用窗口 : public engine::Node {
public:
    VKR_00_道具奖励通用窗口(engine::Node* parent, std::string name);

    engine::Node 尺寸大小{this, "尺寸大小"};
    engine::Skeleton 宝箱动画{this, "宝箱动画"};
    engine::Parts<engine::Image, 10> 奖励图片{this, "奖励图片"};
    engine::Parts<engine::Text, 10> 奖励数量{this, "奖励数量"};
    engine::Node 大于十个展开这个{this, "大于十个展开这个"};
    engine::Link<VKR_00_主页面赛季路程控制> 显示UI控制变化;
    engine::Link<VKR_角色属性总控> 总督调用;
    bool 大于10个判定 = false;

    void 展开奖励内容(const engine::List<int>& 可以获得奖励内容编号);
    void 获得奖励本地客户端更新数据显示(int 奖励编号);

private:
    engine::Routine 展示奖励(engine::List<int> 奖励);
};

// A thing on sale.
class UI_售卖物品控制 : public engine::Node {
public:
    using Node::Node;

    engine::Image 物品图片{this, "物品图片"};
    engine::Text 名字{this, "名字"};
    engine::Text 数量{this, "数量"};
    engine::Text 价格{this, "价格"};

    void 设置装备(const std::string& _装备名称, int _数量, int _价格);
};
