/*
 * Both calls start their tweens together, so a piece finishes turning after half a second while it
 * still slides for the other half.
 */
#include "staging/spare/pick_expander.h"

using engine::tween;

void 卡牌角色选取UI扩展开::点击扩展开UI()
{
    tween(扩展左方向).rotate({0, 0, -90}, 0.5);
    tween(扩展右方向).rotate({0, 0, 90}, 0.5);
    tween(扩展左方向).move({-88, 61.5f, 0}, 1);
    tween(扩展右方向).move({122, 61.5f, 0}, 1);
}

void 卡牌角色选取UI扩展开::点击收回UI()
{
    for (engine::Node* 方向 : {&扩展左方向, &扩展右方向}) {
        tween(*方向).rotate({0, 0, 0}, 0.5);
        tween(*方向).move({0, 61.5f, 0}, 1);
    }
}
