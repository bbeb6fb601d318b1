#pragma once
// A school as a disc with its icon, wherever one is shown.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_流派设置通用 : public engine::Node {
public:
    using Node::Node;

    engine::Image 流派底部{this, "流派底部"};
    engine::Image 流派图标{this, "流派图标"};
    engine::Text 玩家数据流派单独流派显示{this, "玩家数据流派单独流派显示"}; // a plain number beside it
    engine::Node 祈祷流派显示关闭{this, "祈祷流派显示关闭"};                 // marks: blessed, converted
    engine::Node 转化流派显示关闭{this, "转化流派显示关闭"};
    engine::Motion 动效{this, "动效"};

    int 当前流派代号是 = -1;
    std::string 当前该流派是; // its name

    virtual void 设置流派显示(int 流派代号); // 0 to 15, or 16 for "all-round"
    void 设置玩家数据流派单独显示数值(int 累计经验值);
    void created() override;
};
