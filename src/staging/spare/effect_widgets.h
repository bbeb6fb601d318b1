#pragma once
// Small things for a battlefield, each of which moves one effect.

#include "engine/engine.h"

// Spawns a copy of an effect below the node that it is given.
using 特效模板 = std::function<engine::Node&(engine::Node&)>;

class UI_BUFF特效代码控制 : public engine::Node {
public:
    using Node::Node;
    engine::Skeleton 特效_BUFF红黄蓝绿{this, "特效_BUFF红黄蓝绿"}, 特效_时间回溯{this, "特效_时间回溯"};

    void 特效展示(std::string_view 特效名称);

private:
    void created() override;
};

class UI_基础属性提升 : public engine::Node {
public:
    using Node::Node;
    engine::Image 提升类型图片{this, "提升类型图片"};
    engine::Motion 图片动画{&提升类型图片, "图片动画"};
    engine::Text 提升数字{this, "提升数字"};
    engine::Skeleton 军团BUFF提升{this, "军团BUFF提升"};

    void UI_基础属性提升特效展示();

private:
    void created() override;
    void 隐藏() { active = false; }
};

// A jet of flame that reaches as far as the squares that it hits.
class UI_喷火兵_技能1 : public engine::Node {
public:
    using Node::Node;
    engine::Node 火焰位置{this, "火焰位置"};
    engine::Parts<engine::Node, 7> 火焰特效{&火焰位置, "火焰特效"};
    engine::Parts<engine::Node, 5> 尾巴特效{this, "尾巴特效"};

    void 设置喷火命中几个人(int 格子);
};

class UI_地面火焰灼烧 : public engine::Node {
public:
    using Node::Node;
    engine::Parts<engine::Image, 12> 地面火焰灼烧{this, "地面火焰灼烧"}; // by position

    void 设置地面火焰灼烧开启(int 位置几);
    void 设置地面火焰灼烧关闭(int 位置几);
    void 地面火焰全部关闭(); // but for the first
};

class UI_地图场景切换 : public engine::Node {
public:
    using Node::Node;
    engine::Image 游戏背景地图{this, "游戏背景地图"};
    engine::Material 特效进场贴图, 普通贴图;
    engine::Node 场景跟随{this, "场景跟随"};

    void 地图切换();
};

class UI_控制受击特效大小 : public engine::Node {
public:
    using Node::Node;
    engine::List<engine::Link<engine::Node>> 大小调整特效;

    void 大小调整(float 倍数);
};

class UI_特效增加距离效果 : public engine::Node {
public:
    using Node::Node;
    struct 喷射粒子 : engine::Particles {
        using Particles::Particles;
        float 初始速度 = 0;
    };
    喷射粒子 特效加长{this, "特效加长"};

    void 增加距离调整(int 增加距离) { 特效加长.初始速度 = 11 * float(增加距离); }
};

class UI_通用技能特效 : public engine::Node {
public:
    using Node::Node;
    特效模板 冲刺特效, 喷血特效, 中毒特效;

    void 冲刺调用(int 位置几, int 方向);
};

class 控制特效开启关闭 : public engine::Node {
public:
    using Node::Node;
    engine::List<engine::Link<engine::Particles>> 粒子特效;

    void 粒子特效开启();
    void 粒子特效关闭();
};

// A picture that slides through its frame for ever.
class UVscroll : public engine::Image {
public:
    using Image::Image;
    float scrollSpeedX = 0.5f, scrollSpeedY = 0.5f;

private:
    void created() override;
    void 滚动();
};

class 战斗UI公共特效调取 : public engine::Node {
public:
    using Node::Node;
    特效模板 骷髅法师噬取生命球, 自爆倒计时特效, 镰刀人标记特效, 乐符标记特效, 禁止攻击特效, 复活特效, 创建BUFF特效, 魔砖法球,
        粘液分裂, 碰撞特效, 嘲讽特效, 手里剑投掷特效, 治疗法球, 魔法法球, 光环BUFF特效;
};
