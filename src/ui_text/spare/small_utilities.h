#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

#include <functional>

// A spawned thing that makes its sounds and removes itself after a time.
class N秒后删除自己 : public engine::Node {
public:
    using Node::Node;

    float 几秒后删除自己 = 0; // 0: not by itself
    std::function<engine::Node&(engine::Node& parent)> 删除自己后创建某物体;
    engine::Link<engine::Node> 死亡创建物{nullptr};
    const engine::AudioClip* 创建物体产生音效 = nullptr;
    engine::List<const engine::AudioClip*> 创建物品产生音效随机;
    const engine::AudioClip* 删除物体技能音效 = nullptr;
    float 创建音效大小 = 0; // 0 stands for 0.55, here and below
    float 延迟多少秒施放第二音效 = 0;
    float 延迟音效大小 = 0;
    const engine::AudioClip* 延迟创建音效 = nullptr;

    void started() override;
    void 几秒后删除自己外调(float 几秒);

private:
    engine::Routine 留下后续();
};

// Lets up to two of the selection boxes blink.
class CS_控制选择框闪烁 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 闪烁动画{this, "闪烁动画"};
    engine::List<engine::Link<engine::Image>> 控制闪烁; // box 0 always stays
    engine::List<engine::Link<engine::Text>> 对手选择text;

    void 控制闪烁几(int 闪烁1, int 闪烁2); // 0: none
    void 控制关闭闪烁();

private:
    void 隐藏选择框();
};
