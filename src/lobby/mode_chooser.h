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
    engine::Text 当前连续胜利状态{this, "当前连续胜利状态"};
    engine::Text 当前可用积分{this, "当前可用积分"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 初始化显示();
    void 关闭显示();
};

// Where a player chooses between the ranked road and a match of their own.
class VKR_00_主页面匹配排位选择 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 隐藏主菜单;
    engine::Link<VKR_00_主页面赛季路程控制> 排位模式路程展示控制;
    engine::Link<VKR_00_匹配模式总控> 匹配模式选择模式控制;

    engine::Node 旋转轮盘{this, "旋转轮盘"};
    engine::Node 移动位置{this, "移动位置"};
    engine::Motion 动态变化{&移动位置, "动态变化"};
    engine::Button 右按钮{this, "点击向右按钮", &VKR_00_主页面匹配排位选择::点击向右按钮};
    engine::Button 左按钮{this, "点击向左按钮", &VKR_00_主页面匹配排位选择::点击向左按钮};
    engine::Text 领取奖励显示关闭{this, "领取奖励显示关闭"}; // a reward of the season waits
    engine::Button 开始按钮{this, "点击进入玩法战斗", &VKR_00_主页面匹配排位选择::点击进入玩法战斗};
    VKR_00_主页面排位激励 奖励激励提示{this, "奖励激励提示"};
    engine::Array<const engine::AudioClip*, 2> 切换音效; // by mode
    int 当前模式 = 0;                                    // 0 the ranked road, 1 match mode

    void 点击向左按钮();
    void 点击向右按钮();
    void 点击进入玩法战斗();
    void 玩家点击返回主菜单();
    void 切换到排位之路();
    void 切换到巅峰之旅();
    // Usable schools and heroes, and how far the season's rewards are.
    void 更新预览();

private:
    void 选择模式(int 模式, float 轮盘角度, float 面板位置);
};
