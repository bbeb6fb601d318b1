#pragma once
// Damage, healing and short words that fly up beside a fighter.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_掉血模块控制显示 : public engine::Node {
public:
    using Node::Node;
    int 玩家几 = 1; // side of the fighter: 1 or 2

    // 类型 "物理", "法术" or "神圣" colours the number; any other is shown as a word in its place.
    void 玩家掉血(const std::string& 类型, int 数值, bool 暴击判定);
    void 玩家显示字体(std::string 字体内容); // flies across the fighter
    void 玩家恢复(int 数值);
    void 玩家中毒(int 数值, bool 暴击判定);

private:
    using 字体池 = std::vector<engine::Text*>;
    engine::Text& 取出(字体池& 池, const char* 模板);
    void 掉血动态(engine::Text& 字体, engine::Vec3 起始点坐标, engine::Vec3 终点坐标);
    void 上升后收回(engine::Text& 字体, float 高度);

    字体池 创建掉血集合, 创建中毒集合, 创建恢复生命集合;
};
