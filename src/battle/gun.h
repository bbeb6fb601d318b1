#pragma once
// The mechanical school's gun: a magazine of five typed bullets, one fired at the opponent in each cycle.

#include "battle/laser.h"
#include "battle/names.h"
#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/widgets.h"

class VKR_召唤单位控制;
class VKR_战斗UI控制角色;

class VKR_机械枪控制代码 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> 绑定角色信息;
    engine::Array<int, 5> 当前子弹; // a 弹种 each, or 0
    int 当前子弹数 = 0;
    int 当前消费子弹编号 = 0; // the kind fired last
    float 机械枪基础伤害 = 0;
    float 镭射每秒增加伤害数值 = 0;
    float 攻击速度 = 1;
    bool 游戏开始战斗 = false;
    bool 判定可以射击 = true;

    engine::Skeleton 机械枪SP_阴影{this, "机械枪SP_阴影"}, 机械枪SP{this, "机械枪SP"};
    engine::Text 子弹伤害数字{this, "子弹伤害数字"};
    engine::Parts<engine::Image, 5> 子弹图片背影{this, "子弹图片背影"}, 子弹图片{this, "子弹图片"};
    engine::Particles 蓄力特效{this, "蓄力特效"}, 机械故障特效{this, "机械故障特效"};
    engine::Parts<engine::Particles, 7> 子弹发射特效编号{this, "子弹发射特效编号"}, 子弹命中特效编号{this, "子弹命中特效编号"},
        子弹发射出口特效编号{this, "子弹发射出口特效编号"};
    engine::Parts<VKR_机械流激光代码控制, 5> 激光流派特效编号调用{this, "激光流派特效编号调用"};

    void 机械初始化();
    void 添加一发子弹(int 子弹类型);
    void 增加机械攻击速度2秒(int 速度百分比);
    void 游戏结束();
    void created() override;

private:
    bool 镭射模式() const;
    float 子弹伤害() const;
    float 常规速度() const;
    void 播放动画(std::string 动画, bool 循环, float 速度 = 1);
    void 播放声音(const char* 名称, float 比例);
    void 显示伤害();
    void 关于用户定义事件(const std::string& 事件);

    engine::Routine 延迟开始攻击();
    void N秒一次普通子弹补给();
    void 更新位置几一颗子弹(int 第几个, int 子弹类型);
    int 取出一枚子弹(); // 0: the magazine is empty

    void 可以开始射击了();
    engine::Routine 机械开始攻击();
    engine::Routine 三连发(int 蓄能情况);
    void 发射一次攻击子弹(int 蓄能情况, bool 是激光子弹, int 第几次攻击);
    void 消费一枚子弹并产生攻击弹道(int 蓄能情况);
    void 消费一枚激光子弹并产生攻击弹道(int 蓄能情况, int 第几次攻击);
    int 消费一枚子弹(); // its kind; 0: the magazine is empty
    void 消费子弹不攻击();
    engine::Routine 维修期间();
    engine::Routine 延迟命中(int 子弹类型, int 蓄能情况);
    engine::Routine 镭射激光命中(int 子弹类型, int 蓄能情况, int 第几次攻击);
    void 造成对应子弹伤害(int 子弹类型, int 蓄能情况); // charged: 4 times
    void 射出子弹表现(int 子弹类型, bool 蓄力);
    void 扔出手捧雷();
    engine::Routine 加速两秒(int 速度百分比);
};

// Counts down over a self-destructed mechanical minion and calls it up again.
class VKR_机械奴仆复活倒计时 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_召唤单位控制> 绑定召唤单位;
    engine::Image 图片倒计时{this, "图片倒计时"};
    engine::Text 倒计时text{this, "倒计时text"};
    int 总倒计时 = 0, 当前倒计时 = 0;
    int 当前生命上限 = 0;

    void 设置开始倒计时(int 倒计时时间, int 召唤单位生命上限传递);

private:
    engine::Routine 倒计时开始();
};
