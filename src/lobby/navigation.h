#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面角色相册总控;
class VKR_00_主页面匹配排位选择;
class VKR_0_多活动功能模块设计;
class VKR_UI_0_界面设置主页;
class VKR_主界面_宠物;
class VKR_主界面_店铺;
class VKR_主界面_成就;
class VKR_主界面_道具;
class VKR_主页面_局外控制调用;
class VKR_排行榜总控制代码;
class VKR_角色属性总控;

// A new player's points. Growth, shop and the arena open above them.
inline constexpr int 新手积分 = 1000;

// The lobby's tab bar: opens its pages and owns its music.
class VKR_00_主页面常规导航 : public engine::Node {
public:
    VKR_00_主页面常规导航(engine::Node* parent, std::string name);
    void created() override;

    engine::Link<engine::Node> 主页面显示, 显示后面新主基地; // the classic home and the redesigned one
    engine::Link<engine::Node> 位置旋转;                     // the lobby's ground, which turns with the pages
    engine::Link<engine::AudioSource> 切换背景音乐;          // the game's one music source
    engine::Link<VKR_排行榜总控制代码> 排行榜调用;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_0_多活动功能模块设计> 多活动模块调用;
    engine::Link<VKR_主页面_局外控制调用> 局外模块调用;
    engine::Link<VKR_00_主页面角色相册总控> 英灵相册;
    engine::Link<VKR_主界面_道具> 道具页面;
    engine::Link<VKR_主界面_成就> 成就页面;
    engine::Link<VKR_主界面_宠物> 宠物页面;
    engine::Link<VKR_主界面_店铺> 店铺页面;
    engine::Link<VKR_UI_0_界面设置主页> 设置页面;

    const engine::AudioClip *常规背景音乐变化 = nullptr, *进入商店音乐变化 = nullptr, *新角色背景音乐变化 = nullptr;
    float 记录常规背景音乐播放位置 = 0, 记录商店背景音乐播放位置 = 0, 记录新角色背景音乐播放位置 = 0;

    engine::Node 按钮位置变化{this, "按钮位置变化"}; // marks the open tab
    engine::Motion 标记动态{&按钮位置变化, "标记动态"};
    // Home, leaderboard, album, growth, shop, settings, activities.
    engine::Parts<engine::Text, 10> 点击按钮字体{this, "点击按钮字体"};
    engine::Parts<engine::Node, 2> 未开放提示{this, "未开放提示"}; // padlocks over growth and shop, which say when they open
    engine::Text 局外text{this, "局外text"};
    engine::Link<engine::Node> 隐藏显示更新button按钮;
    engine::Node 活动提示{this, "活动提示"};

    enum 页面 { 主页, 排行榜, 相册, 局外, 店铺 = 5, 活动, 设置 = 8 }; // 4, 7 and 9 belong to growth
    engine::Array<engine::Link<engine::Node>, 10> 页面内容;
    int 当前点击页面 = -1;
    int 累计激活数量 = 0; // perks and items that come along to the next match

    void 点击了位置几(int 位置几);
    void 排行榜点击了返回();
    void 局外激活数量(int 增减减少);
    void 点击增加星能途径按钮();
    void 打开周签到();
    void 切换常规背景音效();
    void 切换到商店背景音效();
    void 切换新角色背景音效();

private:
    void 切换主基地(bool 新主基地);
    void 打开排行榜();
    void 显示页面外观(int 位置几);
    void 更新页面内容(int 位置几);
    void 切换音乐(const engine::AudioClip* 目标);
    float* 播放位置(const engine::AudioClip* 曲目);

    const engine::AudioClip* 正在切换到 = nullptr; // the track that a fade will bring
};

// The lobby's home page; its entries open with the player's points.
class VKR_00_主页面大页面控制 : public engine::Node {
public:
    using Node::Node;

    // All that leads away from the home page. It makes room for the chat, the recent results and the arena.
    engine::Node 入口{this, "入口"};
    engine::Node 签到按钮{&入口, "签到按钮"}, 更新按钮{&入口, "更新按钮"}, 图鉴按钮{&入口, "图鉴按钮"};
    engine::Node 签到提示{&签到按钮, "签到提示"};
    engine::Text 更新text{&更新按钮, "更新text"};

    engine::Link<engine::Node> 局外按钮, 店铺按钮, 限制擂台功能; // growth, shop and the arena
    engine::Link<VKR_00_主页面常规导航> 常规导航;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面匹配排位选择> 模式选择;

    void 更新当前大页面数据信息();
};

// Leads to the game's community.
class VKR_00_主页面TAP社区按钮控制 : public engine::Node {
public:
    VKR_00_主页面TAP社区按钮控制(engine::Node* parent, std::string name);
    ~VKR_00_主页面TAP社区按钮控制() override;

    void 玩家点击进入tap社区();
};

// Dragging it turns the lobby's ground.
class VKR_000_彩蛋主页面滑动 : public engine::Node {
public:
    VKR_000_彩蛋主页面滑动(engine::Node* parent, std::string name);

    engine::Link<engine::Node> 当前控制场景;
    float 初始事件X = 0;
    float 初始事件Y = 0;

    void 回复初始状态() {}

private:
    void 拖动(engine::Vec2 way);
};
