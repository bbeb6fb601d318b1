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
    engine::Motion 动态暂停{&读秒底部, "动态暂停"};
    engine::Particles 大招召唤特效{this, "大招召唤特效"}, 发射弹幕特效{this, "发射弹幕特效"}, 命中特效{this, "命中特效"};

    void created() override;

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
    engine::Line 大比兜连接线{&大比兜位置调整, "大比兜连接线"}, 大比兜攻击线{&大比兜位置调整, "大比兜攻击线"};
    engine::Skeleton 阴影{&大比兜位置调整, "阴影"}, 身体{&大比兜位置调整, "身体"};
    engine::Node 命中点位置调整{&大比兜位置调整, "命中点位置调整"};
    engine::Particles 大比兜命中粒子{this, "大比兜命中粒子"}, 大比兜命中特效{&命中点位置调整, "大比兜命中特效"},
        大比兜起风特效{&大比兜位置调整, "大比兜起风特效"};

    void created() override;

    void 移动状态(int 去位置几);
    void 攻击动画();
    void 大招动画();
    void 角色胜利();
    void 角色失败(); // without a caller

private:
    void 播放(std::string_view 动画, bool 循环, float 速度 = 1);
    void 初始化状态();
    void 待机状态();
    void 瞄准(float 位置);
    engine::Routine 移动表现调用();
    engine::Routine 攻击表现调用();
    engine::Routine 大招表现调用();
};

// The meteors of 星月, with one pair of sounds for each.
class VKR_XY_大招流行数量控制 : public engine::Node {
public:
    using Node::Node;

    engine::Particles 流行特效数量{this, "流行特效数量"}, 命中地特效数量{this, "命中地特效数量"};

    void 设置流行数量(int 几个);

private:
    engine::Routine 音效配合(int 几个);
};

// The hook of 屠夫: flies out as soon as it exists, and pulls.
class VKR_TX_屠夫钩子 : public engine::Node {
public:
    using Node::Node;

    engine::Image 链子图片变化{this, "链子图片变化"};
    engine::Image 钩子{this, "钩子"};
    engine::Particles 钩子命中点特效{&钩子, "钩子命中点特效"};

    void created() override;

private:
    void 收回();
};

// The card that 克苏鲁之眼 abolished.
class VKR_TX_技能废除 : public engine::Node {
public:
    using Node::Node;

    engine::Image 废除技能{this, "废除技能"};
    engine::Motion 烧毁{&废除技能, "烧毁"};

    void 废除技能图片(const engine::Sprite* 废除图片提示);
};

class VKR_TX_连续施法 : public engine::Node {
public:
    using Node::Node;

    engine::Text 提示内容{this, "提示内容"};

    void 提示显示(const std::string& 施放次数);
};

// What shows behind a hero: the wings of 翼.
class VKR_设置角色后方特效显示控制 : public engine::Node {
public:
    using Node::Node;

    void 展示特效(std::string_view 角色名称, int 玩家几);
};
