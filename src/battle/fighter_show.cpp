// What a fighter shows and sounds like. Only the arena on screen is shown; nothing here decides anything.

#include "battle/bubble.h"
#include "battle/fighter.h"
#include "battle/presenter.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "match/controller.h"
#include "staging/battle_sounds.h"
#include "staging/death_show.h"
#include "ui_text/feedback.h"

namespace {

// Lets an effect start again only when it is older than the interval, so that a quick run of blows
// does not keep cutting it back to its beginning.
void 偶尔播放(engine::Particles& 特效, double 间隔 = 0.7, const char* 样式 = "")
{
    if (特效.age() <= 间隔)
        return;
    特效.style = 样式; // none: that of its look
    特效.play();
}

} // namespace

void VKR_战斗UI控制角色::播放动画(std::string_view 动画, bool 循环)
{
    角色_spine动画.play(动画, 循环);
    角色阴影_spine动画.play(动画, 循环);
    // The prefix also catches longer names that begin the same way.
    if (动画.starts_with("VKR_DaZhao") && 场地在屏幕上())
        弹道控制脚本->大招时刻(玩家几);
}

void VKR_战斗UI控制角色::播放阶段声音(int 阶段几)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放角色整套音效(当前角色, 阶段几);
}

void VKR_战斗UI控制角色::播放音效判定(std::string_view 音效名称)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放音效(std::string(音效名称));
}

void VKR_战斗UI控制角色::普通攻击命中音效(const std::string& 角色命中, const std::string& 被命中角色)
{
    if (场地在屏幕上())
        角色战斗音效调用->播放普通攻击命中音效(角色命中, 被命中角色);
}

// The parameters 玩家几 and 当前角色 hide the members of the same names, so the caller decides whose
// skill is shown.
void VKR_战斗UI控制角色::角色技能展示控制(int 玩家几, std::string_view 当前角色, std::string_view 展示名称)
{
    if (场地在屏幕上())
        弹道控制脚本->角色技能演示(玩家几, 当前角色, 展示名称);
}

void VKR_战斗UI控制角色::弹道类型技能展示通用调用(int 玩家几, std::string_view 技能名称, float 弹道时间)
{
    if (场地在屏幕上())
        弹道控制脚本->弹道目标到目标(玩家几, 技能名称, 弹道时间);
}

void VKR_战斗UI控制角色::装备触发效果显示(
    std::string_view _装备名称, std::string_view _装备类型, int 数值, std::string_view 显示数据内容)
{
    if (场地在屏幕上())
        装备效果提示控制->触发装备效果显示(std::string(_装备名称), std::string(_装备类型), 数值, std::string(显示数据内容));
}

void VKR_战斗UI控制角色::飘字(std::string_view 内容)
{
    if (场地在屏幕上())
        掉血演示控制->玩家掉血(std::string(内容), -1, false);
}

void VKR_战斗UI控制角色::屏幕震动(int 震动幅度)
{
    if (场地在屏幕上())
        engine::tween(*斗技场总控调用->镜头震动).shake(1, {{float(震动幅度), float(震动幅度), 0}});
}

void VKR_战斗UI控制角色::更新表情(int 类型)
{
    static constexpr const char* pictures[] = {
        "嘿嘿", "到我登场了", "失误，失误～～", "哟～", "哼～", "。。。", "老板大气！～", "？！", "Zzz", "赞～"};
    // The number is used as an index unchecked, so callers must keep it within 0 to 9.
    表情图片.sprite = engine::load<engine::Sprite>(std::string("表情包/") + pictures[类型]);
    弹出(表情包);
}

// After the blow: only what hurt shows a burst.
void VKR_战斗UI控制角色::角色受伤泛白()
{
    if (!场地在屏幕上() || !受击留痕)
        return;
    for (auto* view : {&角色_spine动画, &角色阴影_spine动画}) {
        // A shake cut short would leave the figure off its place, hence the return to zero before
        // the next one.
        engine::kill_tweens(*view);
        view->position = {};
        engine::tween(*view).shake(0.2, {{12, 6, 0}});
    }
    受伤特效.position = {0, 55, 0};
    受伤特效.rotation = {3, 0, float(engine::random(-25, 25))};
    受伤特效.play();
    角色_spine动画.white = 0.5f;
    engine::tween(角色_spine动画).value(&角色_spine动画.white, 0, 0.2);
}

void VKR_战斗UI控制角色::大招登场()
{
    if (场地在屏幕上())
        弹道控制脚本->大招登场(玩家几);
}

void VKR_战斗UI控制角色::展示招式(std::string_view 种类)
{
    if (场地在屏幕上())
        弹道控制脚本->招式(玩家几, 种类);
}

void VKR_战斗UI控制角色::倒下()
{
    墓碑控制->阵亡展开();
    for (engine::Node* thing : std::initializer_list<engine::Node*>{&角色_spine动画, &角色阴影_spine动画, &_血量槽, &醉酒仙UI开关,
             &_能量优先提示, &反击能量条显示关闭, &耀_专属机制控制, &眩晕buff特效, &免疫控制BUFF, &大热火状态, &大寒冰状态,
             &大破甲状态, &大护甲状态, &大中毒状态})
        thing->active = false;
    特殊BUFF显示调用.alpha = 特殊BUFF显示调用自身提升.alpha = _角色控制表现圈.fill = 0;
}

// The puppet shows how its fighter is: frozen, furious, stunned, beaten, shielded.
void VKR_战斗UI控制角色::姿态跟随状态()
{
    constexpr engine::Color 寒霜色{0.56f, 0.85f, 1, 0.35f}, 落败色{0.5f, 0.47f, 0.55f, 0.4f};
    constexpr double 盾牌间隔 = 1.5;
    constexpr float 身高 = 450;
    // Must run before the test for the screen. The shown value then keeps up in hidden arenas too,
    // and turning the camera to one does not set off an effect for armour gained long ago.
    const float 护甲变化 = 护甲值 - std::exchange(已显示护甲值, 护甲值);
    if (!场地在屏幕上())
        return;
    engine::Bearing& 姿态 = 角色_spine动画.bearing;
    姿态.dazed = 角色阵亡判定 || 眩晕buff特效.active;
    姿态.breath = 大热火状态.active ? 1.5f : 1;
    // Defeat outranks frost, and with neither the wash goes back to its default.
    姿态.wash = 角色阵亡判定 ? 落败色 : 大寒冰状态.active || 冰封状态 > 0 ? 寒霜色 : engine::Bearing().wash;
    // Moves both effects up with the puppet's head: at a growth of 1.2 they rise by 450 * 0.2 =
    // 90, at 1 they stay at 0.
    眩晕buff特效.position.y = 胜利表现特效.position.y = 身高 * (姿态.growth - 1);
    掉血演示控制->体型 = 姿态.growth;
    // The product is positive only when the value moves away from zero: 10 to 15 and -10 to -20
    // count, 15 to 10 and -20 to -10 do not.
    if (护甲变化 * 护甲值 > 0 && !角色阵亡判定) // it has grown, not worn off
        偶尔播放(护甲值 > 0 ? 护甲特效 : 破甲特效, 盾牌间隔);
}

void VKR_战斗UI控制角色::恢复演示(int 数值)
{
    if (!场地在屏幕上() || 数值 == 0) // at full life there is nothing to tell
        return;
    掉血演示控制->玩家恢复(数值);
    偶尔播放(恢复特效);
    // With a maximum life of 2000 the sound needs a heal of at least 50.
    if (数值 >= 生命上限 / 40) // the trickle of a late fight would never stop chiming
        播放场景音效("音效/恢复");
}

void VKR_战斗UI控制角色::抵挡演示()
{
    if (场地在屏幕上())
        偶尔播放(护甲特效, 0.25, "blocked");
}

void VKR_战斗UI控制角色::中毒演示(int 数值, bool 暴击)
{
    if (数值 == 0) // a last trace of it takes less than one life
        return;
    掉血演示控制->玩家中毒(数值, 暴击);
    偶尔播放(中毒特效);
}

// The figure steps aside, and a ghost of it slides off to each side.
void VKR_战斗UI控制角色::闪避演示()
{
    if (!场地在屏幕上())
        return;
    engine::kill_tweens(角色_spine动画);
    角色_spine动画.position = {};
    // Ending the tweens also stops the fading of a hit's white flash, which would otherwise stay
    // on the figure.
    角色_spine动画.white = 0;
    engine::tween(角色_spine动画).move({-40, 0, 2}, 0.1).yoyo(2);
    残影(角色_spine动画.current(), 角色_spine动画.time_scale, {-90, 90});
}

void VKR_战斗UI控制角色::额外攻击演示(int 攻击方式几)
{
    if (!场地在屏幕上())
        return;
    播放音效判定("额外攻击音效");
    // Both ghosts slide the same way here, at three times the normal speed, while the figure
    // itself goes on with its own attack.
    残影("VKR_GongJi0" + std::to_string(攻击方式几), 3, {50, 50});
}

void VKR_战斗UI控制角色::残影(std::string_view 动画, float 速度, std::array<float, 2> 滑到)
{
    const std::array ghosts{&闪避表现01, &闪避表现02};
    for (std::size_t i = 0; i < ghosts.size(); ++i) {
        engine::Skeleton& ghost = *ghosts[i];
        engine::kill_tweens(ghost);
        ghost.active = true;
        ghost.alpha = 0.4f;
        ghost.position = {};
        // Skin and growth are copied each time, since the figure may have changed either since the
        // last ghost.
        ghost.skin = 角色_spine动画.skin;
        ghost.bearing.growth = 角色_spine动画.bearing.growth;
        ghost.play(动画, false);
        // Starts the clip at the moment the figure has reached in its own, and so has to follow
        // play.
        ghost.skip_to(角色_spine动画.clip_time());
        ghost.time_scale = 速度;
        // The delays of 0.05 and 0.1 seconds make the second ghost trail the first. The callback
        // may hold the reference after the loop has ended, because it refers to a member of the
        // fighter and not to a local.
        engine::tween(ghost).move({滑到[i], 0, 2}, 0.2).delay(0.05 * double(i + 1)).then([&ghost] {
            ghost.position = {};
            ghost.active = false;
        });
    }
}
