#pragma once
// The button that ends the shop phase.

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;
class VKR_获得技能卡牌控制;

class VKR_03_点击准备好了按住 : public engine::Node {
public:
    using Node::Node;
    void created() override;
    void enabled() override;
    void disabled() override { 显示等待(false); }
    void 点击了准备好了按钮();

    engine::Image 蓄力图片{this, "蓄力图片"};
    engine::Image 裁判图标{this, "裁判图标"};
    engine::Text 隐藏点击UI{this, "隐藏点击UI"}; // gone while the round runs
    engine::Node 旋转小可爱{this, "旋转小可爱"};
    engine::Motion 等待动效{&旋转小可爱, "等待动效"};
    engine::Motion 按钮动效{this, "按钮动效"};
    engine::Link<VKR_角色属性总控> 总督控制调用;
    engine::Link<VKR_获得技能卡牌控制> 验证卡牌一是否已购买; // the shop row's first card
    const engine::AudioClip* 准备好了音效 = nullptr;

private:
    void 显示等待(bool 等待);
};
