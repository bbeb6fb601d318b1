#pragma once
// What frames a fighter's end: the tombstone of the fallen, and the banner of the local player's kill.

#include "engine/engine.h"

struct 角色信息;

class VKR_角色死亡演绎展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Skeleton> 角色形象; // of the fighter
    engine::Skeleton 倒下的身影{this, "倒下的身影"};
    engine::Image 墓碑{this, "墓碑"};
    engine::Motion 墓碑动画{&墓碑, "墓碑动画"};
    engine::Image 死亡鬼魂{this, "死亡鬼魂"};
    engine::Particles 生成死亡特效{this, "生成死亡特效"};

    void created() override;

    void 阵亡展开();
    void 恢复如初();

private:
    void 向后倒下();
};

class VKR_03_角色必杀展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<engine::Node> 隐藏遮挡UI; // steps aside while the banner shows
    const 角色信息* 导入信息 = nullptr;

    engine::Node 整体透明度变化{this, "整体透明度变化"};
    engine::Node 位置调整{&整体透明度变化, "位置调整"};
    engine::Image 角色底{&位置调整, "角色底"}, 角色头像{&位置调整, "角色头像"}, 角色前方{&位置调整, "角色前方"};
    engine::Text 角色名字{&位置调整, "角色名字"};
    engine::Skeleton 动画播放{&整体透明度变化, "动画播放"};

    void created() override;

    void 开始展示角色斩杀(const std::string& 角色名称);

private:
    engine::Routine 展示结束();
};
