#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// Star energy for the first login of a day.
class VKR_0_每日登陆奖励 : public engine::Node {
public:
    VKR_0_每日登陆奖励(engine::Node* parent, std::string name);

    engine::Motion 动态展开{this, "动态展开"};
    engine::Image 奖励图片{this, "奖励图片"};
    engine::Text 奖励内容{this, "奖励内容"};
    engine::Button 确认按钮{this, "点击确认", &VKR_0_每日登陆奖励::点击确认};
    engine::Text 确认text{&确认按钮, "确认text"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 隐藏显示主页面;

    void 初始化展开();
    void 点击确认();

private:
    bool 盖住了主页 = false; // the player may be on another page by the time it opens
};
