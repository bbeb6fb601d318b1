#pragma once
// Every node of the card shop that the scene has once.

#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "cards/school_popup.h"

class 卡牌页面组 : public engine::Node {
public:
    using Node::Node;

    VKR_卡牌名称及简介返回 卡牌名称{this, "卡牌名称"};
    VKR_发牌总控代码 发牌总控{this, "发牌总控"};
    VKR_获得流派卡等级显示等 流派卡窗口{this, "流派卡窗口"};
};
