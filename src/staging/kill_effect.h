#pragma once
// The two seconds after a fighter falls in the arena on screen: the killer strikes once more while time slows down.

#include "engine/engine.h"

class VKR_03_角色必杀展示;
class VKR_战斗UI控制角色;
class VKR_角色属性总控;

class VKR_大招特效控制调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_03_角色必杀展示> 必杀UI显示;
    engine::Array<engine::Link<VKR_战斗UI控制角色>, 2> 玩家P几; // the arena's two fighters

    engine::Image 扩大图片{this, "扩大图片"}, 原色holo{this, "原色holo"}, 淡蓝色holo{this, "淡蓝色holo"}; // the killer's emblem
    engine::Particles 粒子特效{this, "粒子特效"};

    void created() override;

    void 设置斩杀动画(int 被击杀者调用); // 0 or 1
};
