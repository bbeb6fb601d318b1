#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面赛季路程控制;
class VKR_00_匹配模式总控;
class VKR_角色属性总控;

// The badge of the double points and the daily challenge, from 6000 points.
class VKR_00_主页面排位激励 : public engine::Node {
public:
    using Node::Node;

    engine::Node 连胜次数大耳朵{this, "连胜次数大耳朵"};
    engine::Node 可用积分大耳朵{this, "可用积分大耳朵"};
    engine::Node 小红点提示{this, "小红点提示"};
    engine::Motion 动态变化{this, "动态变化"};
    engine::Text 每日排位挑战剩余次数{this, "每日排位挑战剩余次数"};
    engine::Text 当前连续胜利状态{&连胜次数大耳朵, "当前连续胜利状态"};
    engine::Text 当前可用积分{&可用积分大耳朵, "当前可用积分"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 初始化显示();
    void 显示数字();
    void 关闭显示();
};

// Where a player chooses between the ranked road and a match of their own.
class VKR_00_主页面匹配排位选择 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 隐藏主菜单, 主页; // both make room for the mode's own page
    engine::Link<VKR_00_主页面赛季路程控制> 排位模式路程展示控制;
    engine::Link<VKR_00_匹配模式总控> 匹配模式选择模式控制;

    engine::Node 移动位置{this, "移动位置"};
    engine::Button 右按钮{&移动位置, "点击向右按钮", this, &VKR_00_主页面匹配排位选择::点击向右按钮};
    engine::Text 训练介绍text{&右按钮, "训练介绍text"};
    engine::Button 左按钮{&移动位置, "点击向左按钮", this, &VKR_00_主页面匹配排位选择::点击向左按钮};
    engine::Node 旋转轮盘{&左按钮, "旋转轮盘"}, 排位标志{&左按钮, "排位标志"};
    engine::Text 领取奖励显示关闭{&左按钮, "领取奖励显示关闭"}; // a reward of the season waits
    VKR_00_主页面排位激励 奖励激励提示{&左按钮, "奖励激励提示"};
    engine::Button 开始按钮{this, "点击进入玩法战斗", &VKR_00_主页面匹配排位选择::点击开始};
    engine::Motion 动态变化{&开始按钮, "动态变化"};
    engine::Array<const engine::AudioClip*, 2> 切换音效; // by mode
    enum 模式 { 排位, 训练 };
    int 当前模式 = 排位;

    // A saved match has to be finished or given up before a new one.
    void 点击开始();
    void 点击领取奖励(); // the season road, where the rewards are
    void 点击向左按钮();
    void 点击向右按钮();
    void 点击进入玩法战斗();
    void 玩家点击返回主菜单();
    void 切换到排位之路();
    void 切换到巅峰之旅();
    // Usable schools and heroes, and how far the season's rewards are.
    void 更新预览();

private:
    void 选择模式(int 新模式, float 轮盘角度, float 面板位置);
    void 摆放卡片(float 面板位置, double 秒);
};
