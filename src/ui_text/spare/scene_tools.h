#pragma once
// Small things that a scene may hold: a wall clock, a flipbook, and what developers look at while they build a page.

#include "engine/skeleton.h"
#include "engine/widgets.h"

// A wall clock that shows the device's time.
class 时钟 : public engine::Node {
public:
    时钟(engine::Node* parent, std::string name);

    engine::Node hourHand{this, "hourHand"}, minuteHand{this, "minuteHand"}, secondHand{this, "secondHand"};
    int h = 0, m = 0, s = 0;

    void GetNowTime();

private:
    void 转动指针();
};

// Shows its children one after another, then nothing.
class ShowCase : public engine::Node {
public:
    ShowCase(engine::Node* parent, std::string name);

    float speed = 1; // children per second

private:
    void 翻页();
};

// Logs the names of all nodes of this class two seconds after it began.
class 查找物体脚本 : public engine::Node {
public:
    using Node::Node;

    std::string 查找标签内容;

    void started() override;

private:
    void 列出(const engine::Node& below) const;
};

// The keys A and D slow a figure down and speed it up.
class 测试_播放速度调整代码 : public engine::Node {
public:
    测试_播放速度调整代码(engine::Node* parent, std::string name);

    engine::Link<engine::Skeleton> 测试动画内容;
    float 当前播放速度 = 1;

    void 改变角色动画播放速度(float 新的速度);

private:
    void 查看按键();
};

// Logs each press of the middle mouse button.
class GameSettings : public engine::Node {
public:
    GameSettings(engine::Node* parent, std::string name);

private:
    void 查看鼠标();
};

class VKR_热更新传递 : public engine::Node {
public:
    using Node::Node;
    void created() override;
};
