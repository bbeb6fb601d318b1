#pragma once

#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面赛季路程控制;
class VKR_角色属性总控;
struct 账号信息;

// Three fingers beside the battle button: streak, pool and double points.
class 排位激励指头 : public engine::Node {
public:
    using Node::Node;

    engine::Motion 动态{this, "动态"};
    engine::Parts<engine::Text, 3> 指头{this, "指头"};

    void 展开(const 账号信息& account, int 积分);
};

// A run of ranked matches a day that doubles a pool of star energy.
class VKR_00_排位激励 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_00_主页面赛季路程控制> 排位主界面;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Text 文本标头{this, "文本标头"};
    engine::Text 文本介绍{this, "文本介绍"};
    engine::Parts<engine::Text, 7> 奖池阶梯{this, "奖池阶梯"}; // the pool after one win, after two, and so on
    engine::Node 标签栏{this, "标签栏"};
    engine::Button 每日挑战拇指{&标签栏, "点击每日挑战按钮", this, &VKR_00_排位激励::点击每日挑战按钮};
    engine::Image 每日挑战底颜色{&每日挑战拇指, "每日挑战底颜色"};
    engine::Button 排位积分拇指{&标签栏, "点击排位双倍积分按钮", this, &VKR_00_排位激励::点击排位双倍积分按钮};
    engine::Image 排位积分底颜色{&排位积分拇指, "排位积分底颜色"};
    engine::Image 双倍积分条{this, "双倍积分条"};
    engine::Text 双倍积分{&双倍积分条, "双倍积分"};
    engine::Button 放弃按钮{this, "放弃直接获取当前星能池子奖励", &VKR_00_排位激励::放弃直接获取当前星能池子奖励};
    engine::Text 放弃按钮内容{&放弃按钮, "放弃按钮内容"};
    engine::Button 挑战按钮底{this, "点击挑战", &VKR_00_排位激励::点击挑战};
    engine::Text 挑战按钮{&挑战按钮底, "挑战按钮"};

    void 玩家每日挑战大于0点击排位激活();
    void 点击每日挑战按钮();
    void 点击排位双倍积分按钮();
    void 点击挑战();
    void 放弃直接获取当前星能池子奖励();

private:
    int 当前星能池() const;
    void 选择标签(bool 每日挑战);
    void 显示奖池阶梯();
};

// The peak road from 8000 points, with a rule of the day.
class VKR_00_巅峰之旅 : public engine::Node {
public:
    VKR_00_巅峰之旅(engine::Node* parent, std::string name);
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面赛季路程控制> 排位主界面;
    engine::Array<const engine::Sprite*, 10> 巅峰之旅地形; // by field
    engine::Motion 展开动画{this, "展开动画"};
    engine::Image 巅峰之旅地图{this, "巅峰之旅地图"};
    engine::Text 巅峰之旅挑战变化{this, "巅峰之旅挑战变化"};
    engine::Image 巅峰之旅地图2{this, "巅峰之旅地图2"};
    engine::Motion 展开其他内容01{&巅峰之旅地图2, "展开其他内容01"}, 展开其他内容02{&巅峰之旅挑战变化, "展开其他内容02"};
    engine::Skeleton 小猫咪动画阴影{this, "小猫咪动画阴影"}, 小猫咪动画{this, "小猫咪动画"};
    engine::Node 战斗button{this, "战斗button"};
    engine::Text 战斗text{&战斗button, "战斗text"};
    排位激励指头 激励提示{this, "激励提示"};
    const engine::AudioClip *开始出现音效 = nullptr, *滑动音效 = nullptr;

    void 初始化巅峰之旅();
    int 今日随机数(int min, int max); // the same all day on every device
    void 设置场地内容变化(int 场地几);

private:
    engine::Routine 展开赛季路程();
};
