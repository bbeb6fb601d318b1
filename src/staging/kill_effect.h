#pragma once
// The two seconds after a fighter falls in the arena on screen: the killer strikes once more while time slows down.

#include "engine/engine.h"

class VKR_03_角色必杀展示;
class VKR_战斗UI控制角色;
class VKR_角色属性总控;
class VKR_角色技能图标调用;
struct 斩杀方式;

class VKR_大招特效控制调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_角色技能图标调用> 技能图标调用;
    engine::Link<VKR_03_角色必杀展示> 必杀UI显示;
    engine::Array<engine::Link<VKR_战斗UI控制角色>, 2> 玩家P几; // the arena's two fighters

    // The killer's emblem.
    engine::Image 扩大图片{this, "扩大图片"}, 淡蓝色holo{this, "淡蓝色holo"}, 原色holo{this, "原色holo"};
    engine::Particles 粒子特效{this, "粒子特效"};

    void created() override;

    void 设置斩杀动画(int 被击杀者调用); // 0 or 1

private:
    void 设置初始状态();
    void 设置斩杀特效位置();
    void 设置徽章();
    void 移动击杀者(float 位置, double 时间);
    void 移动镜头(engine::Vec3 位置);
    void 播放击杀者动画(std::string_view 动画, bool 循环, float 速度);
    void 出击();
    void 敌人被击杀();
    engine::Routine 慢镜头();
    engine::Routine 斩杀动画播放();
    engine::Routine 延迟释放特效(float 延迟, std::string 技能名称);
    engine::Routine 延迟释放攻击弹幕();

    int 击杀者编号是 = 0;
    const 斩杀方式* 方式 = nullptr;
    float 初始位置 = 0, 移动位置 = 0;
};
