#pragma once
// "Round 3", across the screen before a fight of the special modes.

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_DD_回合显示调用 : public engine::Node {
public:
    using Node::Node;
    engine::Skeleton 动画播放{this, "动画播放"};
    engine::Text 内容{this, "内容"};
    engine::Motion 弹出{&内容, "弹出"};

    void 播放回合(int 回合数字);
    void created() override;
};
