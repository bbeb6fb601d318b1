/*
 * Animates a piece on the board: its figure and shadow, the card effect and speech bubble that
 * appear with it, and the change between the normal and the simplified view. The piece is first
 * set up as a picked hero or as the demon, and the hero's record is kept because speech draws on
 * it. The view flag decides the lean of whatever appears later, and delayed endings run as
 * routines that a newer call restarts.
 */
#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "modes/demon_board.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <cmath>
#include <numbers>

using engine::tween;

namespace {

constexpr float 头顶仰角 = -50;

// The canvas draws what leans as flatter; this much higher it looks upright again.
float 立起(float 角度) { return 1 / std::cos(角度 * std::numbers::pi_v<float> / 180); }

} // namespace

void MW_角色信息::created()
{
    engine::set_wobble(动画, 8, 0.25f);
    engine::set_pop_up(对话动画, 0.25f);
    获得提升效果.alpha = 内容对话.alpha = 显示角色.alpha = 0;
    显示角色.scale.y = 立起(棋盘倾角);
}

void MW_角色信息::播放(std::string_view 动作, bool 循环, float 速度)
{
    // Both get the same clip and speed, or the shadow would fall out of step with the figure.
    for (engine::Skeleton* 形象 : {&影子, &角色}) {
        形象->play(动作, 循环);
        形象->clip_speed = 速度;
    }
}

void MW_角色信息::初始化角色()
{
    const auto& 可选 = 总督调用->玩家可以选择角色名称;
    const std::string& 名称 = engine::pick(可选);
    导入信息 = &读取角色信息(名称);
    影子.reset(&导入信息->角色Spine);
    角色.reset(&导入信息->角色Spine);
    角色小图显示.sprite = 英雄头像(名称);
    播放("DaiJi", true, 1);
}

void MW_角色信息::初始化魔王()
{
    影子.data = 角色.data = engine::load<engine::SkeletonData>("动画/魔王");
    角色小图显示.sprite = engine::load<engine::Sprite>("棋盘/魔王");
    播放("DaiJi", true, 1);
}

void MW_角色信息::魔王震荡()
{
    // The figure is faded out in the simplified view, so an effect stands in for the clip.
    if (!当前是正常视角) {
        特效播放.play();
        return;
    }
    播放("VKR_DaZhao", false, 1.5f);
    restart(&MW_角色信息::动画结束);
}

engine::Routine MW_角色信息::动画结束()
{
    播放讲解(随机音效("音效/魔王撕吼"));
    co_await wait(1.7);
    // The clip before this one does not loop, so the idle one has to be put back.
    初始化魔王();
}

void MW_角色信息::角色移动结束() { 动画.restart(); }

// Shows a card of the tile's school that the player does not own; nothing is granted.
void MW_角色信息::获得能力提升(int 该地块流派)
{
    卡牌字典 卡牌 = 总督调用->玩家卡牌数据调用->获得单一流派可以获得卡牌(当前是第几个玩家, 该地块流派);
    if (!是卡牌(卡牌))
        return;
    bool 是双流派卡 = 是双流派(卡牌.卡牌技能几);
    流派底[1].active = 流派[1].active = 是双流派卡;
    // The bool serves as the bound: one pass for false, two for true. A card of two schools keeps
    // the second in 卡牌技能几; its badges sit at -19 and 19, a single one at 0.
    for (int i = 0; i <= 是双流派卡; ++i) {
        int 代号 = i ? 卡牌.卡牌技能几 : 卡牌.卡牌流派;
        流派底[i].position = 流派[i].position = {是双流派卡 ? (i ? 19.0f : -19.0f) : 0.0f, 0};
        流派底[i].sprite = 流派底图片(代号);
        流派[i].sprite = 流派标志图片(代号);
    }
    获得卡牌图片.sprite = 总督调用->名字返回检测->_返回技能图片(卡牌.卡牌流派, 卡牌.卡牌技能几);

    restart(&MW_角色信息::能力提升结束);
    engine::kill_tweens(获得提升效果);
    获得提升效果.rotation.x = 当前是正常视角 ? 头顶仰角 : 0; // a change of view may have been under way
    获得提升效果.scale = {0, 0, 0};
    获得提升效果.alpha = 1;
    获得提升效果.position = {0, -20, -50};
    tween(获得提升效果).move_y(50, 1);
    tween(获得提升效果).scale(1.5f, 0.5).ease(engine::Ease::out_back);
}

engine::Routine MW_角色信息::能力提升结束()
{
    co_await wait(1);
    tween(获得提升效果).fade(0, 0.5);
    获得提升效果.scale = {1, 1, 1};
    tween(获得提升效果).scale(2, 1);
    // The draw leaves out its upper end, so 71 to 99 lead to speech: 29 in 100.
    if (engine::random(0, 100) >= 71)
        角色说话();
}

void MW_角色信息::角色说话() { restart(&MW_角色信息::聊天窗口结束); }

engine::Routine MW_角色信息::聊天窗口结束()
{
    static constexpr const char* 表情[] = {"Zzz", "嘿嘿", "哼～", "啊嘞？", "赞～", "？！"};
    engine::kill_tweens(内容对话);
    内容对话.rotation.x = 当前是正常视角 ? 头顶仰角 : 0;
    内容对话.alpha = 0;
    tween(内容对话).fade(1, 0.2);
    对话动画.restart();
    const engine::List<std::string>& 常说 = 导入信息->角色喜欢说的话;
    // Draws of 51 to 99 choose a sentence, 49 in 100, but a hero without sentences falls back to a
    // picture. 初始化角色 must have set 导入信息 by now.
    bool 用文字 = engine::random(0, 100) >= 51 && !常说.empty();
    表情图.active = !用文字;
    文字内容.text = 用文字 ? 场景文字(engine::pick(常说)) : "";
    if (!用文字)
        表情图.sprite = engine::load<engine::Sprite>(std::string("表情包/") + engine::pick(表情));
    co_await wait(2);
    内容对话.alpha = 0;
}

void MW_角色信息::切换视角(bool 正常)
{
    当前是正常视角 = 正常;
    for (engine::Node* 部分 : {&获得提升效果, &内容对话})
        tween(*部分).rotate({正常 ? 头顶仰角 : 0.0f, 0, 0}, 0.5);
    // Two leans add up here, so their factors multiply; the 50 degrees alone give 1 / cos 50°,
    // about 1.56.
    tween(头顶).scale({1, 正常 ? 立起(头顶仰角) * 立起(棋盘倾角) : 1, 1}, 0.5);
    血条位置调整.rotation = {正常 ? -60.0f : 0.0f, 0, 0};
    tween(显示角色).fade(正常 ? 1 : 0, 0.2);
    tween(显示简化版).fade(正常 ? 0 : 1, 0.2);
}

void MW_角色信息::切换简化版显示() { 切换视角(false); }
void MW_角色信息::切换正常显示() { 切换视角(true); }
