#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面商店贩卖单体;
class VKR_角色属性总控;

// Opens a lottery ticket; the server decides what is inside.
class VKR_00_主页面商店抽奖卷 : public engine::Node {
public:
    VKR_00_主页面商店抽奖卷(engine::Node* parent, std::string name);

    engine::Image 抽奖卷动态{this, "抽奖卷动态"};
    engine::Motion 抽奖卷动效{&抽奖卷动态, "抽奖卷动效"};
    engine::Node 隐藏显示抽奖滚动{this, "隐藏显示抽奖滚动"}; // the reel turns behind it
    engine::Node 抽奖滚轮{&隐藏显示抽奖滚动, "抽奖滚轮"};
    engine::Parts<engine::Image, 10> 抽奖图片{&抽奖滚轮, "抽奖图片"};
    engine::Node 动态框框{this, "动态框框"};
    engine::Text 恭喜获得text{this, "恭喜获得text"};
    engine::Text 抽奖名称{this, "抽奖名称"}, 抽奖数量{&动态框框, "抽奖数量"}, 价格{this, "价格"};
    engine::Text 抽奖可获得提示{this, "抽奖可获得提示"};
    engine::Text 奖励罗列{this, "奖励罗列"};
    engine::Motion 恭喜获得{&恭喜获得text, "恭喜获得"};
    engine::Node 抽到角色已拥有{this, "抽到角色已拥有"};
    engine::Text 已拥有转化为{&抽到角色已拥有, "已拥有转化为"};
    engine::Button 抽奖按钮{this, "抽奖按钮", &VKR_00_主页面商店抽奖卷::点击抽奖};
    engine::Button 放弃按钮{this, "放弃按钮", &VKR_00_主页面商店抽奖卷::点击取消抽奖};
    engine::Text 抽奖text{&抽奖按钮, "抽奖text"};
    engine::Text 不抽了{&放弃按钮, "不抽了"};
    engine::Link<VKR_00_主页面商店贩卖单体> 调用抽奖卷购买传递;
    engine::Link<VKR_角色属性总控> 总督调用;
    int 转化碎片数量 = 0; // for a hero that was owned already

    void 初始状态等待抽奖();
    void 点击抽奖();
    void 点击取消抽奖();
    void 点击确认抽奖(const engine::List<int>& 奖励);
    void 恢复设置();
    std::string 转化成抽奖名字(int 种类, int 编号); // gives the prize, too

private:
    void 更新按钮();
    void 打开抽奖卷(int 种类, int 编号);
    void 停下滚轮(int 种类, int 编号);
};
