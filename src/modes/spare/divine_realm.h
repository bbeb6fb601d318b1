#pragma once
// The divine realm's skills and oracles.

#include "engine/engine.h"

class UI_神域技能调用 {
public:
    // What a skill does; empty for another name.
    static std::string 返回神域技能介绍(std::string_view 神域技能名称);
    // A class's skill in slot 0 to 3; empty outside.
    static std::string 返回主动技能名称(std::string_view 类型, int 位置几);
};

class UI_神谕模块显示 : public engine::Node {
public:
    using Node::Node;

    engine::Image 等级背景{this, "等级背景"}, 技能图片{this, "技能图片"}, 框框{this, "框框"};
    engine::Text 技能文字介绍{this, "技能文字介绍"};

    void 设置神谕技能(const std::string& 名称, int 等级);
};

class UI_神谕者释放神谕技 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<engine::Node, 2> 神谕者位置动态变化{this, "神谕者位置动态变化"}; // left, right
    engine::Image 神谕者图片[2]{{&神谕者位置动态变化[0], "神谕者图片"}, {&神谕者位置动态变化[1], "神谕者图片"}};
    engine::Text 神谕者名称[2]{{&神谕者位置动态变化[0], "神谕者名称"}, {&神谕者位置动态变化[1], "神谕者名称"}};

    void 设置神谕者释放演示(int 玩家几);
    void 关闭神谕者显示();
};
