#pragma once
// The cells of the results page: rewards, achievements, cards and the hero.

#include "attributes/school_badge.h"
#include "engine/engine.h"

namespace engine {
struct Sprite;
}

// One reward; its digits roll like a slot machine before they stop.
class VKR_07_结算基础奖励预制体 : public engine::Node {
public:
    using Node::Node;

    int 获得数量 = 0, 翻几倍 = 1;

    engine::Image 获得物品底部提示变化{this, "获得物品底部提示变化"}, 获得物品图片{this, "获得物品图片"};
    engine::Text 物品名字{this, "物品名字"};
    engine::Parts<engine::Node, 4> 数字底部{&获得物品底部提示变化, "数字底部"};
    engine::Parts<engine::Text, 4> 随机数字移动{&获得物品底部提示变化, "随机数字移动"}; // the thousands first
    engine::Text 前几次翻倍{this, "前几次翻倍"};
    engine::Motion 出现动画{this, "出现动画"};

    void created() override;

    void 设置获得奖励内容(int 物品编号, int 数量, int 品质, int 翻倍);

private:
    engine::Routine 播放随机展示();
    void 排列数字();
    void 转动数字();
    void 停在(int 第几位, int 数字);
    void 显示翻倍结果();

    engine::Array<bool, 4> 转动中;
};

class VKR_07_结算成就预制体 : public engine::Node {
public:
    using Node::Node;

    engine::Image 成就图片{this, "成就图片"};
    engine::Motion 成就图片动画{&成就图片, "成就图片动画"};
    engine::Text 成就名称{this, "成就名称"}, 成就内容{this, "成就内容"};
    engine::Motion 出现动画{this, "出现动画"};

    void 设置成就显示(const std::string& 成就名字, const std::string& 内容);
};

// What the player achieved for the first time in this match.
class VKR_07_结算成就展示 : public engine::Node {
public:
    using Node::Node;

    engine::List<std::string> 传递成就内容; // name, description, name, …
    engine::Parts<VKR_07_结算成就预制体, 5> 成就预制体{this, "成就预制体"};

    void 展示成就(const engine::List<std::string>& 内容);

private:
    engine::Routine 顺序播放(int 展示数量);
};

class VKR_07_结算本局获得卡 : public engine::Node {
public:
    using Node::Node;

    engine::Image 卡牌框颜色{this, "卡牌框颜色"}, 卡牌图片{this, "卡牌图片"};
    engine::Text 卡牌名称{this, "卡牌名称"};

    void 设置本局获得卡(const engine::Sprite* 图片, int 卡牌等级, const std::string& 名称);
};

// The hero, its two main schools and how hard the match was.
class VKR_07_结算角色难度显示 : public engine::Node {
public:
    using Node::Node;

    engine::Skeleton 角色动画{this, "角色动画"};
    engine::Motion 登场动画{&角色动画, "登场动画"};
    engine::Image 角色立绘{this, "角色立绘"};
    engine::Text 角色名字{this, "角色名字"};
    engine::Image 主要流派{this, "主要流派"}, 次要流派{this, "次要流派"};
    VKR_流派设置通用 流派通用调取{this, "流派通用调取"};
    engine::Text 本局难度匹配等级{this, "本局难度匹配等级"};

    void 设置显示角色及难度(int 当前难度, const std::string& 主要流派编号, const std::string& 次要流派编号,
        const std::string& 角色名称, int 强化流派, int 转化流派);
};
