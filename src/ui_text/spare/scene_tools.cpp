/*
 * Small scene helpers that work without being called: the clock, flipbook and key watchers
 * register a per-frame method in their constructors, the node search runs once from a timer, and
 * the last class logs a line when it is created.
 */
#include "ui_text/spare/scene_tools.h"

#include "engine/calendar.h"
#include "engine/keys.h"
#include "engine/log.h"
#include "engine/world.h"

#include <fmt/format.h>

时钟::时钟(engine::Node* parent, std::string name) : Node(parent, std::move(name)) { each_frame(&时钟::转动指针); }

void 时钟::GetNowTime()
{
    engine::Date now = engine::today();
    h = now.hour, m = now.minute, s = now.second;
}

// The hands point to the right when they are not turned, and turn clockwise.
void 时钟::转动指针()
{
    GetNowTime();
    // At 3:30:00 the sum is 90 + 15 - 90 = 15, so the hand turns to -15, just below the right.
    // Hours from 13 on add a full turn and need no wrapping.
    hourHand.rotation.z = -(float(h) * 30 + float(m) * 0.5f + float(s) / 120 - 90);
    minuteHand.rotation.z = -(float(m) * 6 + float(s) * 0.1f - 90);
    secondHand.rotation.z = -(float(s) * 6 - 90);
}

ShowCase::ShowCase(engine::Node* parent, std::string name) : Node(parent, std::move(name)) { each_frame(&ShowCase::翻页); }

void ShowCase::翻页()
{
    // At speed 2, 1.2 s on the engine's clock gives 2, the third child. Once the number reaches
    // the child count, no child matches and all are hidden.
    int shown = int(engine::now() * speed);
    for (int i = 0; i < int(children.size()); ++i)
        children[std::size_t(i)]->active = i == shown;
}

void 查找物体脚本::started()
{
    after(2, [this] {
        const engine::Node* top = this;
        // Climbing to the root makes the search cover the whole tree, not just what hangs below
        // this node.
        while (top->parent)
            top = top->parent;
        列出(*top);
    });
}

void 查找物体脚本::列出(const engine::Node& below) const
{
    for (const engine::Node* child : below.children) {
        if (child->class_name() == 查找标签内容)
            engine::log("按标签（多个）：  " + child->name);
        列出(*child);
    }
}

测试_播放速度调整代码::测试_播放速度调整代码(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    each_frame(&测试_播放速度调整代码::查看按键);
}

void 测试_播放速度调整代码::查看按键()
{
    for (auto [key, change] : {std::pair('A', -0.2f), std::pair('D', 0.2f)})
        if (engine::key_pressed(key)) {
            当前播放速度 += change;
            engine::log(fmt::format("{}键被按下,当前播放速度为{}", key, 当前播放速度));
            改变角色动画播放速度(当前播放速度);
        }
}

void 测试_播放速度调整代码::改变角色动画播放速度(float 新的速度) { 测试动画内容->time_scale = 新的速度; }

GameSettings::GameSettings(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    each_frame(&GameSettings::查看鼠标);
}

void GameSettings::查看鼠标()
{
    if (engine::key_pressed(engine::keys::middle_mouse))
        engine::log("鼠标中键被点击了。");
}

void VKR_热更新传递::created() { engine::log("原始代码"); }
