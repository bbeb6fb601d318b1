#pragma once
// Skill effects that do more than show: they count down, move in steps or carry a number.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_战斗UI控制角色;

// The prayer of 大主教: when its countdown ends, it deals the ultimate's damage, watched or not.
class VKR_TX_祈祷 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> 绑定角色;
    int 当前倒计时 = 0;
    int 初始倒计时 = 0; // what it counted down from; the damage grows with it

    engine::Node 读秒底部{this, "读秒底部"};
    engine::Text 倒计时时间{&读秒底部, "倒计时时间"};
    engine::Parts<engine::Text, 3> 祈祷内容{this, "祈祷内容"};
    engine::Particles 大招召唤特效{this, "大招召唤特效"}, 发射弹幕特效{this, "发射弹幕特效"}, 命中特效{this, "命中特效"};

    void 设置祈祷开始时间(int 起始时间, int 玩家几);
    void 祈祷时间强制减少(int 减少时间);
    void 直接开始释放大招伤害();

private:
    void 每秒进行一次();
    void 显示一句祈祷();
    void 倒数第二秒();
    void 祈祷结束();
    engine::Routine 延迟造成伤害();
    engine::Routine 直接开始释放大招伤害表现();

    int 当前祈祷内容第几个 = 0;
};

// The companion of 大比兜之祖, which leaps towards the opponent in steps 0 to 3.
class VKR_CX_DBD : public engine::Node {
public:
    using Node::Node;

    int 当前是在位置几 = 0;
    bool 大招释放中 = false;

    engine::Node 大比兜位置调整{this, "大比兜位置调整"};
    engine::Skeleton 阴影{&大比兜位置调整, "阴影"}, 身体{&大比兜位置调整, "身体"};
    engine::Line 大比兜连接线{this, "大比兜连接线"}, 大比兜攻击线{this, "大比兜攻击线"};
    engine::Particles 大比兜命中粒子{this, "大比兜命中粒子"}, 大比兜命中特效{this, "大比兜命中特效"},
        大比兜起风特效{this, "大比兜起风特效"};

    void 移动状态(int 去位置几);
    void 攻击动画();
    void 大招动画();
    void 角色胜利();
    void 角色失败();

private:
    void 播放(std::string_view 动画, bool 循环, float 速度 = 1);
    void 待机状态();
    engine::Routine 移动表现调用();
    engine::Routine 攻击表现调用();
    engine::Routine 大招表现调用();
};
