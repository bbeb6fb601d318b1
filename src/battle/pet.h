#pragma once
// The two pets beside an arena. They don't fight: they taunt, cheer and sulk with the fight.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_战斗UI控制角色;

class VKR_03_宠物表现展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_战斗UI控制角色> P1数据信息; // the arena's unit of side 1

    // By side, 0 and 1.
    engine::Parts<engine::Node, 2> 玩家几宠物显示关闭{this, "玩家几宠物显示关闭"};
    engine::Skeleton P1宠物阴影{&玩家几宠物显示关闭[0], "P1宠物阴影"}, P1宠物{&玩家几宠物显示关闭[0], "P1宠物"};
    engine::Skeleton P2宠物阴影{&玩家几宠物显示关闭[1], "P2宠物阴影"}, P2宠物{&玩家几宠物显示关闭[1], "P2宠物"};
    engine::Parts<engine::Particles, 2> P几出现特效{this, "P几出现特效"};
    engine::Image P1表情图片{&玩家几宠物显示关闭[0], "P1表情图片"}, P2表情图片{&玩家几宠物显示关闭[1], "P2表情图片"};
    engine::Motion P1对话框{&P1表情图片, "P1对话框"}, P2对话框{&P2表情图片, "P2对话框"};

    int 当前表情状态判断 = 0; // 0 normal, 1 and 2 that side leads, 3 late in the fight
    int 玩家1血量领先连续次数 = 0, 玩家2血量领先连续次数 = 0;

    void 设置宠物显示(int P几, int 当前激活宠物代号);
    void 宠物回收();
    void 玩家几胜利宠物欢呼(int 玩家几);
    void 影响管家中断(int 情况几); // 0 and 1: that side leads, 2: both taunt; without a caller
    void created() override;

private:
    void 更新宠物显示类型(int P几, int 编号几);
    void 弹出对话框(int P几);
    engine::Routine 延迟开始表情宠物表情展示();
    void 两秒运行一次表情变化();
    void 每2秒进行一次语言领先判定(int P几优先);
    engine::Routine 延迟();

    // Moods, by side 0 and 1.
    void 正常状态(int P几), 叫嚣(int P几), 连续领先(int P几), 连续落后(int P几), 最后阶段(int P几);
    void 胜利(int P几), 大胜(int P几), 失败(int P几);
    void 正常随机动作(int 玩家几);
    void 一方领先(int P几);
    void 双方叫嚣();
    void 表现心情(int P几, const char* 动画, std::array<const char*, 2> 表情); // with one of the two pictures

    bool 影响触发中判断 = false;
};
