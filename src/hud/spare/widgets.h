#pragma once
// Small widgets that work by themselves wherever a page holds one. No page of the game does at present.

#include "engine/tween.h"
#include "engine/widgets.h"

// Keeps what stands under a turning parent upright.
class Vexo字体方向一直朝上 : public engine::Node {
public:
    using Node::Node;
    std::vector<engine::Link<engine::Node>> Vexo文档;
    void enabled() override;

private:
    engine::Routine 每帧摆正();
};

// A stopwatch: 01:05.
class 时间脚本 : public engine::Text {
public:
    using Text::Text;
    int 分 = 0, 秒 = 0, 经过的时间 = 0;
    void 开始计时();
    void 关闭计时();

private:
    void 时间每秒();
};

// Rests for ten seconds after each press.
class 被动技能被点击脚本 : public engine::Node {
public:
    using Node::Node;
    void 被点击后();
    void created() override;

private:
    void 恢复();
};

class VKR_遭遇敌人面板 : public engine::Node {
public:
    using Node::Node;
    engine::Image 角色头像{this, "角色头像"};
    engine::Text 战斗力缩影{this, "战斗力缩影"}, 玩家名称{this, "玩家名称"};
};

// One place of an ammunition bar; loading it makes it pop up.
class 子弹格 : public engine::Image {
public:
    using Image::Image;
    std::string 属性; // element, empty: plain
    engine::Motion 装填{this, "装填"};
    void 装入(const std::string& 属性, engine::Color 颜色);
    void created() override;
};

class JZ_喷火兵机制 : public engine::Node {
public:
    using Node::Node;
    engine::Parts<子弹格, 10> 子弹数{this, "子弹数"};
    int 当前子弹数量 = 0, 最大子弹数 = 10;
    void 填装普通子弹();
    void 消耗一颗子弹();
};

// 随机值: 0 to 100.
class JZ_特殊弓手机制 : public engine::Node {
public:
    using Node::Node;
    engine::Parts<子弹格, 10> 子弹数{this, "子弹数"};
    int 当前子弹数量 = 0, 最大子弹数 = 10;
    int 用毒高手 = 0;          // how much likelier poison is
    bool 大招装填毒箭 = false; // the ultimate loads poison only
    std::string 当前消耗的子弹属性;

    void 填装普通子弹();
    void 填装特殊子弹(int 随机值);
    void 大招快速填装特殊子弹(int 随机值);
    void 消耗一颗属性子弹();

private:
    void 装入属性(const std::string& 属性);
    engine::Array<std::string, 3> 箭; // the ultimate's pattern
    int 绑定数字 = 0;                 // its next arrow
};

class UI_放弃游戏进入窗口 : public engine::Node {
public:
    using Node::Node;
    engine::Node 手指头{this, "手指头"};
    void 进入窗口(float 等待时间);
    void 退出窗口();
};

// What a unit will do in this turn.
class 完成部署显示调用 : public engine::Node {
public:
    using Node::Node;
    engine::Text 部署类型{this, "部署类型"};
    engine::Motion 动态行动提示{this, "动态行动提示"};
    void 部署类型展示(int 展示状态几);
    void 取消显示();
    void created() override;
};
