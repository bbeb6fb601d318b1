#pragma once
// What stands beside a fighter: rank badge, status stacks, combo counter and equipment triggers; and the coins that fly from him.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_发牌总控代码;
class VKR_角色属性总控;

class VKR_局内战斗段位显示设置 : public engine::Node {
public:
    using Node::Node;
    engine::Skeleton 段位特效{this, "段位特效"};
    engine::Image 场地等级图阴影{this, "场地等级图阴影"};
    engine::Image 场地等级图{this, "场地等级图"};
    engine::Text 玩家段位等级数字text{this, "玩家段位等级数字text"};
    engine::Parts<engine::Image, 4> 星星等级{this, "星星等级"};
    engine::Particles 胜利特效{this, "胜利特效"};
    engine::Motion 跳动{&场地等级图, "跳动"};
    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前是第几个 = 0; // the badge with 1 sounds for all at the start

    void 玩家初始化();
    void 设置玩家等级(int 积分);
    void 玩家进入战斗中();
    void 玩家胜利(float 音效大小);
    void 玩家失败();
    void 设置星星等级状态(int 小星星等级);
    void created() override;
};

// A signed stack: fury or frost, armour or armour break, poison.
class VKR_设置BUFF显示控制 : public engine::Node {
public:
    using Node::Node;
    engine::Node 有害底{this, "有害底"}; // red can't be read on ink
    engine::Image 流派底部{this, "流派底部"}, 流派图标{this, "流派图标"};
    engine::Text 当前层数{this, "当前层数"};
    std::string 当前流派名称; // "热火流", "护甲流" or "中毒流"

    void 设置层数(int 层数);
};

class VKR_05_连击次数显示调用 : public engine::Node {
public:
    using Node::Node;
    engine::Node 显示{this, "显示"};
    engine::Skeleton 增加次数特效动画{&显示, "增加次数特效动画"};
    engine::Text 连击次数{&显示, "连击次数"};
    int 当前连击次数 = 0;

    void 初始化();
    void 添加一次连击次数(bool 本场地); // 本场地: the fight is on screen
    void created() override;

private:
    engine::Routine 连击清空判定();
};

class UI_装备提示效果总控 : public engine::Node {
public:
    using Node::Node;
    struct 提示行 : engine::Node {
        using Node::Node;
        engine::Image 装备显示图片{this, "装备显示图片"};
        engine::Text 装备显示数据内容{this, "装备显示数据内容"};
        std::string 装备名称, 加成效果; // no name: free
        int 存储数值 = 0;
    };
    engine::Parts<提示行, 5> 提示控制数量{this, "提示控制数量"};

    // _装备类型: the folder of its picture, such as "初级装备".
    void 触发装备效果显示(const std::string& _装备名称, const std::string& _装备类型, int 数值, const std::string& 显示数据内容);
    void created() override;

private:
    void 显示(提示行& 行);
};

// Each coin that arrives at the gold counter pays one gold.
class VKR_金币流获取金币代码 : public engine::Node {
public:
    using Node::Node;
    engine::Node 提示不能点击{this, "提示不能点击"};
    engine::Motion 金币不足提示{&提示不能点击, "金币不足提示"};
    engine::Motion 跳动{this, "跳动"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_发牌总控代码> 刷新金币和利息;

    void 金币增加(engine::Vec3 获得金币位置, int 获得金币数量); // from a place in the world
    void 金币减少();                                            // without a caller
    void 金币不足();                                            // without a caller
    void created() override;

private:
    void 获得金币(engine::Vec3 目标位置, int 金币数量);
    void 金币到达();
};
