#pragma once

#include "engine/skeleton.h"
#include "engine/widgets.h"

class VKR_00_主页面赛季路程控制;
class VKR_角色属性总控;

// One reward that comes out of the chest.
class 宝箱奖励 : public engine::Image {
public:
    using Image::Image;

    engine::Text 名称{this, "名称"}, 奖励数量{this, "奖励数量"};
};

// Opens a chest with the season's rewards.
class VKR_00_道具奖励通用窗口 : public engine::Node {
public:
    VKR_00_道具奖励通用窗口(engine::Node* parent, std::string name);

    engine::Node 尺寸大小{this, "尺寸大小"};
    engine::Skeleton 宝箱动画{this, "宝箱动画"};
    engine::Parts<宝箱奖励, 10> 奖励图片{this, "奖励图片"};
    engine::Text 大于十个展开这个{this, "大于十个展开这个"};
    engine::Node 到账提示{this, "到账提示"}; // a pet or a frame comes with the next login
    engine::Node 收下按钮{this, "收下按钮"};
    engine::Link<VKR_00_主页面赛季路程控制> 显示UI控制变化;
    engine::Link<VKR_角色属性总控> 总督调用;
    bool 大于10个判定 = false;

    void 展开奖励内容(const engine::List<int>& 可以获得奖励内容编号);
    void 获得奖励本地客户端更新数据显示(int 奖励编号);

private:
    engine::Routine 展示奖励(engine::List<int> 节点);
};
