#pragma once

#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "lobby/daily_challenge.h"

class ALL_所有需要翻译在这里调用;
class VKR_00_主页面匹配排位选择;
class VKR_UI提示模块控制;
class VKR_登录页面操控;
class VKR_角色属性总控;

// Marks on the road what opens at these points.
class VKR_00_主页面解锁功能通用 : public engine::Node {
public:
    using Node::Node;

    int 当前解锁积分数字 = 0;
    engine::Node 画布隐藏{this, "画布隐藏"};
    engine::Image 图片{&画布隐藏, "图片"};
    engine::Text 名称{this, "名称"}, 所需积分{this, "所需积分"};
    engine::Node 已激活判定{this, "已激活判定"};
    engine::Text 已解锁{&已激活判定, "已解锁"};

    void 设置自身状态(int 玩家积分);
};

// One reward on the road.
class VKR_00_旅程奖励解锁内容 : public engine::Node {
public:
    using Node::Node;

    engine::Node 开放状态{this, "开放状态"}; // pale until the points are reached; the words stay readable
    engine::Image 获取状态{&开放状态, "获取状态"}, 解锁内容图片{&开放状态, "解锁内容图片"};
    engine::Text 名称{this, "名称"}, 解锁内容text{this, "解锁内容text"}, 所需积分{this, "所需积分"};
    engine::Node 已获得判定{this, "已获得判定"};

    void 设置初始化奖励内容(int 编号, int 数量);
    void 设置为靠近奖励状态();
    void 设置解锁内容显示状态(bool 已获得);
    // As the player's points and earlier claims leave it; true when it can be claimed.
    bool 显示状态(int 节点, int 积分, bool 已领取);
};

// A school or a hero that the player's points have opened.
class 可用内容 : public engine::Image {
public:
    using Image::Image;

    engine::Text 名称{this, "名称"};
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
    engine::Link<VKR_00_主页面匹配排位选择> 模式选择;

    enum 视图 { 赛季之路, 每日挑战, 巅峰之路 };
    engine::Parts<engine::Node, 3> 视图按钮{this, "视图按钮"};

    engine::Node 排位之旅{this, "排位之旅"};
    engine::Motion 展开动画{&排位之旅, "展开动画"};

    engine::Node 移动段位目标{&排位之旅, "移动段位目标"};
    engine::Parts<engine::Image, 8> 所有段位激活控制{&移动段位目标, "所有段位激活控制"};
    engine::Parts<engine::Text, 8> 段位text{&移动段位目标, "段位text"};

    engine::Node 道路窗口{&排位之旅, "道路窗口"}; // the road is dragged behind it
    engine::Parts<engine::Node, 4> 排位激励显示关闭三个{&道路窗口, "排位激励显示关闭三个"};
    engine::Node 道路原点{&道路窗口, "道路原点"};
    engine::Node 卷轴移动{&道路原点, "卷轴移动"};
    engine::Node 控制当前延展位置{&卷轴移动, "控制当前延展位置"};
    engine::Parts<VKR_00_旅程奖励解锁内容, 39> 解锁内容显示控制{&卷轴移动, "解锁内容显示控制"};
    engine::Parts<VKR_00_主页面解锁功能通用, 26> 解锁功能调用{&卷轴移动, "解锁功能调用"};
    engine::Skeleton 小猫咪动画{&卷轴移动, "小猫咪动画"};
    engine::Text 你在这里text{&小猫咪动画, "你在这里text"};
    engine::Button 终焉之眼按钮{&卷轴移动, "点击终焉之眼", this, &VKR_00_主页面赛季路程控制::点击终焉之眼};
    engine::Text 终焉之眼text{&终焉之眼按钮, "终焉之眼text"}, 首领战text{&终焉之眼按钮, "首领战text"};
    engine::Slider 道路滑块{&排位之旅, "道路滑块"}; // how far along the road the window is

    engine::Button 列表按钮{&排位之旅, "点击显示隐藏流派可用角色", this, &VKR_00_主页面赛季路程控制::点击显示隐藏流派可用角色};
    engine::Node 当前可用流派{&排位之旅, "当前可用流派"}, 当前可用角色{&排位之旅, "当前可用角色"};
    engine::Text 提示词{&排位之旅, "提示词"};
    engine::Parts<可用内容, 16> 可以使用流派显示控制{&当前可用流派, "可以使用流派显示控制"}; // in the order in which they open
    engine::Parts<可用内容, 17> 可以使用角色显示控制{&当前可用角色, "可以使用角色显示控制"};
    int 当前显示隐藏状态 = 0; // 1 schools, 2 heroes that can be used

    engine::Node 测试版本提示内容{&排位之旅, "测试版本提示内容"}, 测试版本显示内容{&排位之旅, "测试版本显示内容"};
    engine::Text 我的积分{&排位之旅, "我的积分"};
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
    bool 可以每日挑战() const;
    // True when one of them can be claimed.
    bool 显示奖励();
    void 连接文字(ALL_所有需要翻译在这里调用& 文字表);

private:
    void 显示视图(视图 打开);
    void 显示列表(int 状态);
    void 显示段位和解锁();
    void 滚动到当前位置();
    void 延展道路();
    void 拖动道路(float 距离);
    void 移动滑块();
    engine::Routine 展开赛季路程();
};
