/*
 * Plays the opening of an ultimate with two nodes that set their pictures, start all their tweens
 * at once and then remove themselves, so each serves for one showing.
 */
#include "battle/ultimate_show.h"

#include "engine/tween.h"

void 大招光芒::展开(const engine::Sprite* 技能图片)
{
    光芒.sprite = 技能图片;
    alpha = 0;
    engine::tween(*this).fade(1, 0.12);
    engine::tween(光芒).rotate(40, 1).ease(engine::Ease::linear);
    engine::tween(光芒).fade(0, 0.2).delay(0.35); // gone before the hero leaves for his opponent
    engine::tween(暗幕).fade(0, 0.25).delay(0.5);
    // The dimming is the last to fade, at 0.5 + 0.25 seconds; an earlier removal would cut it off.
    remove_after(0.75);
}

void 大招招牌::砸下(const engine::Sprite* 技能图片, std::string 名称)
{
    技能图标.sprite = 技能图片;
    技能名称.text = std::move(名称);
    scale = {1.8f, 1.8f, 1};
    alpha = 0;
    engine::tween(*this).fade(1, 0.1);
    engine::tween(*this).scale(1, 0.18).ease(engine::Ease::in_quad);
    engine::tween(技能图标).fade(0, 0.2).delay(0.5);
    engine::tween(技能名称).fade(0, 0.2).delay(0.5);
    remove_after(0.7);
}
