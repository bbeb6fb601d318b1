#pragma once
// Stacks shown beside a fighter: the swords that 莉莉嗒 puts on it, or the shield that 珂丽娜 stores.

#include "engine/widgets.h"

class VKR_战斗UI控制角色;

class VKR_设置特殊BUFF显示效果 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> 角色绑定调用;
    engine::Image 特殊BUFF图片{this, "特殊BUFF图片"};
    engine::Text 特殊BUFF层数{this, "特殊BUFF层数"};
    int 当前层数 = 0;
    int 释放剑阵层数 = 35; // at this many swords the sword array falls

    void 初始化BUFF显示(int 层数);
    void 莉莉嗒获得层数(int 层数);
    void 珂丽娜获得层数(int 层数);

private:
    void 设置显示类型(int 类型);
    void 判断是否显示();
};
