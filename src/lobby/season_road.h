#pragma once

#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "lobby/daily_challenge.h"

class VKR_UI提示模块控制;
class VKR_登录页面操控;
class VKR_角色属性总控;

// Marks on the road what opens at these points.
class VKR_00_主页面解锁功能通用 : public engine::Node {
public:
    using Node::Node;

    int 当前解锁积分数字 = 0;
    engine::Node 画布隐藏{this, "画布隐藏"};
    engine::Node 已激活判定{this, "已激活判定"};
    engine::Text 名称{this, "名称"};
    engine::Text 已解锁{this, "已解锁"};

    void 设置自身状态(int 玩家积分);
};

// One reward on the road.
class VKR_00_旅程奖励解锁内容 : public engine::Node {
public:
    using Node::Node;

    engine::Node 获取状态{this, "获取状态"};
    engine::Image 解锁内容图片{&获取状态, "解锁内容图片"};
    engine::Text 解锁内容text{&获取状态, "解锁内容text"};
    engine::Node 已获得判定{this, "已获得判定"};

    void 设置初始化奖励内容(int 编号, int 数量);
    void 设置为靠近奖励状态();
    void 设置解锁内容显示状态(bool 已获得);
};

// The season's road of rewards, and the way into a ranked match. The daily challenge and the peak road are its other views.
class VKR_00_主页面赛季路程控制 : public engine::Node {
public:
    VKR_00_主页面赛季路程控制(engine::Node* parent, std::string name);
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_登录页面操控> 开始页面;
    engine::Link<VKR_00_排位激励> 排位激励提示;
    engine::Link<VKR_00_巅峰之旅> 巅峰之旅;
    engine::Link<VKR_UI提示模块控制> 提示页面判定;
    engine::Link<engine::Node> 常规导航;

    engine::Node 排位之旅{this, "排位之旅"};
    engine::Motion 展开动画{&排位之旅, "展开动画"};
    engine::Node 卷轴移动{&排位之旅, "卷轴移动"};
    engine::Node 控制当前延展位置{&卷轴移动, "控制当前延展位置"};
    engine::Parts<VKR_00_旅程奖励解锁内容, 39> 解锁内容显示控制{&卷轴移动, "解锁内容显示控制"};
    engine::Parts<VKR_00_主页面解锁功能通用, 26> 解锁功能调用{&卷轴移动, "解锁功能调用"};
    engine::Skeleton 小猫咪动画{&卷轴移动, "小猫咪动画"};
    engine::Text 你在这里text{&小猫咪动画, "你在这里text"};

    engine::Node 移动段位目标{&排位之旅, "移动段位目标"};
    engine::Parts<engine::Image, 8> 所有段位激活控制{&移动段位目标, "所有段位激活控制"};
    engine::Parts<engine::Text, 8> 段位text{&移动段位目标, "段位text"};
    engine::Button 列表按钮{&排位之旅, "点击显示隐藏流派可用角色", this, &VKR_00_主页面赛季路程控制::点击显示隐藏流派可用角色};
    engine::Text 提示词{&排位之旅, "提示词"};
    engine::Node 当前可用流派{&排位之旅, "当前可用流派"}, 当前可用角色{&排位之旅, "当前可用角色"};
    engine::Parts<engine::Image, 16> 可以使用流派显示控制{
        &当前可用流派, "可以使用流派显示控制"}; // in the order in which they open
    engine::Parts<engine::Text, 16> 流派text{&当前可用流派, "流派text"};
    engine::Parts<engine::Image, 17> 可以使用角色显示控制{&当前可用角色, "可以使用角色显示控制"};
    engine::Parts<engine::Text, 17> 角色text{&当前可用角色, "角色text"};
    int 当前显示隐藏状态 = 0; // 1 schools, 2 heroes that can be used

    engine::Parts<engine::Node, 4> 排位激励显示关闭三个{this, "排位激励显示关闭三个"};
    engine::Node 测试版本提示内容{this, "测试版本提示内容"}, 测试版本显示内容{this, "测试版本显示内容"};
    engine::Button 终焉之眼按钮{&排位之旅, "点击终焉之眼", this, &VKR_00_主页面赛季路程控制::点击终焉之眼};
    engine::Text 终焉之眼text{&终焉之眼按钮, "终焉之眼text"};
    engine::Button 领取按钮{
        &排位之旅, "点击获取所有可以获取的奖励", this, &VKR_00_主页面赛季路程控制::点击获取所有可以获取的奖励};
    engine::Text 领取text{&领取按钮, "领取text"};
    engine::Node 战斗button{&排位之旅, "战斗button"};
    engine::Text 战斗text{&战斗button, "战斗text"};
    排位激励指头 激励提示{&排位之旅, "激励提示"};
    engine::Button 关闭按钮{this, "点击X关闭了排位模式", &VKR_00_主页面赛季路程控制::点击X关闭了排位模式};

    const engine::AudioClip *开始出现音效 = nullptr, *滑动音效 = nullptr;
    int 当前分数 = 0; // points when the road was opened

    void 初始展开动画效果();
    void 更新可以获得奖励内容();
    void 点击获取所有可以获取的奖励();
    void 点击更新当前赛季奖励数据();
    void 点击排位模式开始了();
    void 点击X关闭了排位模式();
    void 点击显示隐藏流派可用角色();
    void 点击终焉之眼();
    void 初始化每日挑战界面();
    void 初始展开巅峰之路();
    // Starts a ranked match.
    void 点击战斗();

private:
    void 显示装饰(bool 赛季路程);
    void 滚动到当前位置();
    engine::Routine 展开赛季路程();
};
