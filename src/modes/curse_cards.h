#pragma once
// Curses and blessings: three cards are dealt, the one that is picked throws items onto the demon-king board.

#include "engine/engine.h"

class MW_总督调用;
class MW_魔王玩法总代码控制调用;
class VKR_角色属性总控;

class MW_每日咒福 : public engine::Node {
public:
    using Node::Node;

    engine::Link<MW_总督调用> 咒督调用;
    int 位置几 = 0;

    engine::Image 背景图{this, "背景图"};
    engine::Node 闪光{&背景图, "闪光"}; // as strong as the face's effect
    engine::Text 咒福名称{this, "咒福名称"}, 咒福内容{this, "咒福内容"}, 对方内容{this, "对方内容"};
    engine::Image 增加格子图片{this, "增加格子图片"};

    void 初始化(int 等级); // 1 to 4: its look
    void 点击了自身();
    void 设置为不可以点击();
};

class MW_总督调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<MW_魔王玩法总代码控制调用> 调用小弟;
    engine::Link<VKR_角色属性总控> 总督调用;

    engine::Node 随机技能显示关闭{this, "随机技能显示关闭"};
    engine::Parts<MW_每日咒福, 3> 每日诅咒卡{&随机技能显示关闭, "每日诅咒卡"};

    void created() override;
    void enabled() override;
    void started() override;

    void 刷新卡牌给玩家();
    void 点击了咒福(int 几);

private:
    engine::Routine 延迟刷新卡牌();
};
