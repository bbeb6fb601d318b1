#pragma once
// Every node of items and merchants that the scene has once.

#include "items/catalogue.h"
#include "items/merchant.h"
#include "items/school_choice.h"

class 装备页面组 : public engine::Node {
public:
    using Node::Node;

    VKR_装备名称简介图片调用 装备名称{this, "装备名称"};
    VKR_04_装备or遗迹商人控制 商人{this, "商人"};
    VKR_遗物_祝福_替换通用代码 流派选择{this, "流派选择"};
};
