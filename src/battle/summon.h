#pragma once
// A summoned unit: it fights beside its owner, takes a share of the owner's damage and dies. Each fighter has four, hidden until
// called up.

#include "battle/laser.h"
#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/widgets.h"

class VKR_战斗UI控制角色;

class VKR_召唤单位控制 : public engine::Node {
public:
    using Node::Node;

    enum 种类 { 攻击史莱姆 = 5, 防御史莱姆 = 6, 自爆奴仆 = 7, 木桩 = 8, 骑士 = 9, 激光奴仆 = 10 }; // any other is an ordinary one

    engine::Link<VKR_战斗UI控制角色> 绑定玩家;
    int 当前是宠物几攻击 = 1; // its place, 1 to 4
    int 宠物类型几 = 0;
    float 最大生命值 = 0, 当前血量值 = 0;
    float 吸收伤害百分比 = 100;
    float 召唤单位初始伤害 = 0, 召唤单位攻击伤害 = 0;
    int 受到伤害减少百分比 = 0;
    int 该单位正在倒计时判定 = 0; // 1 while it waits for its revival

    engine::Skeleton 召唤宠物{this, "召唤宠物"}, 召唤宠物阴影{this, "召唤宠物阴影"};
    engine::Node 血条底{this, "血条底"};
    engine::Image 血条控制{&血条底, "血条控制"};
    engine::Text 召唤单位血量{&血条底, "召唤单位血量"};
    engine::Particles 三连击特效{this, "三连击特效"};
    engine::Particles 生成死亡特效{this, "生成死亡特效"}, 死亡冲击特效{this, "死亡冲击特效"}, 治疗自身BUFF{this, "治疗自身BUFF"};
    VKR_机械流激光代码控制 特殊召唤激光特效调用{this, "特殊召唤激光特效调用"};

    bool 存活() const { return 当前血量值 > 0 && active; } // it takes part

    void 宠物初始化(int 生命上限, int 宠物总类, float 吸收百分比, float 召唤单位伤害);
    void 宠物召唤出现特效();
    float 宠物攻击速度计算() const;
    // Heals 0.4 s later; with the flag, a dead one is revived instead.
    void 宠物恢复生命值(float 恢复生命值, bool 延迟恢复是否复活);
    void 宠物分担伤害(float 分担数值);
    void 宠物阵亡();
    void 设置召唤单位动画(int 攻击几);
    void 战斗结束宠物待机(); // without a caller
    void created() override;

private:
    bool 是史莱姆() const { return 宠物类型几 == 攻击史莱姆 || 宠物类型几 == 防御史莱姆; }
    float 体型() const; // of a slime
    void 换上外形();
    void 站到位置();
    engine::Vec3 对手位置() const; // seen from its owner
    void 生命变化之后();
    void 播放动画(std::string_view 动画, bool 循环, float 速度 = 1);
    void 播放声音(const char* 名称, float 比例);
    void 关于宠物定义事件(const std::string& 事件, int 数值);
    void 命中();
    void 命中表现();
    engine::Routine 冲向对手(std::function<void()> 到达);
    void 死亡冲锋();
    void 每三秒一次判定();
    engine::Routine 三连击();
    engine::Routine 阵亡延迟消失();
    engine::Routine 自爆机械奴仆动画演示();
};
