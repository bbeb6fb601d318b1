/*
 * Keeps the kinds of the stored arrows as a stack, shown by images on a background that fits their
 * number. 当前箭数量 is both the count and the index of the next free place; 初始设置箭矢效果 resets it and
 * stores one plain arrow.
 */
#include "battle/arrows.h"

#include "engine/tween.h"

void VKR_LP_Yao专属::初始设置箭矢效果()
{
    for (auto& arrow : 箭矢)
        arrow.active = false;
    箭矢类型 = {};
    当前箭数量 = 0;
    添加箭矢(普通);
}

void VKR_LP_Yao专属::添加箭矢(int 种类)
{
    static constexpr engine::Color colors[] = {"#FFFFFF", "#47EE53", "#EE5050", "#47EEEE", "#EEBF47", "#B947EE"};
    // A full quiver drops the new arrow.
    if (当前箭数量 >= 箭矢.size())
        return;
    auto& arrow = 箭矢[当前箭数量];
    arrow.active = true;
    if (种类 >= 普通 && 种类 <= 破甲)
        arrow.color = colors[种类];
    箭矢类型[当前箭数量++] = 种类;
    设置当前展示面积();
}

int VKR_LP_Yao专属::使用箭矢()
{
    if (当前箭数量 == 0)
        return 普通;
    箭矢[--当前箭数量].active = false;
    设置当前展示面积();
    // The lowered count is now the index of the arrow just taken, whose kind is still stored
    // there.
    return 箭矢类型[当前箭数量];
}

void VKR_LP_Yao专属::设置当前展示面积()
{
    constexpr int 每行箭数 = 10;
    constexpr engine::Vec2 两行大小{280, 70};
    const engine::Vec2 大小 = 当前箭数量 > 每行箭数 ? 两行大小 : engine::Vec2{float(24 * 当前箭数量 + 40), 46};
    engine::kill_tweens(设置黑底范围);
    // Five arrows need 160 by 46, which puts the centre at {-60, 12}; the left edge stays at -140
    // and the upper one at 35, as at full size.
    设置黑底范围.position = {(大小.x - 两行大小.x) / 2, (两行大小.y - 大小.y) / 2}; // it grows from its upper left corner
    if (当前箭数量 > 每行箭数)
        engine::tween(设置黑底范围).resize(大小, 0.2);
    else
        设置黑底范围.size = 大小;
}
