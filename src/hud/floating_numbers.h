#pragma once
// Damage, healing and short words that fly up beside a fighter. No two lie on each other: each takes a free spot, or the oldest.

#include "engine/tween.h"
#include "engine/widgets.h"

#include <span>

class VKR_掉血模块控制显示 : public engine::Node {
public:
    using Node::Node;
    int 玩家几 = 1;            // side of the fighter: 1 or 2
    float 体型 = 1;            // how large its puppet is drawn
    bool 头顶没有空间 = false; // the fighter stands right under the bars

    // 类型 "物理", "法术" or "神圣" colours the number; any other is shown as a word in its place.
    void 玩家掉血(const std::string& 类型, int 数值, bool 暴击判定);
    void 玩家显示字体(std::string 字体内容); // flies across the fighter
    void 玩家恢复(int 数值);
    void 玩家中毒(int 数值, bool 暴击判定);

private:
    struct 占位 {
        engine::Text* 字体;
        engine::Vec2 中心, 大小;
        bool 相交(const 占位& 另一个) const;
    };

    engine::Text& 取出(std::string_view 模板);
    engine::Vec3 找空位(engine::Text& 字体, std::span<const engine::Vec2> 各位置, engine::Vec2 大小, float 标题高 = 0);
    bool 不可遮挡(const 占位& 位) const;
    void 掉血动态(engine::Text& 字体, engine::Vec3 起始点坐标, engine::Vec3 终点坐标, float 弹道时间, float 弹道曲率);
    void 上升后收回(engine::Text& 字体, float 高度);

    std::vector<engine::Text*> 字体池; // by their names, one pool for each template
    std::vector<占位> 各占位;          // oldest first
};
