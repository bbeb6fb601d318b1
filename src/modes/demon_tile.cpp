/*
 * Runs one tile with two sides: its type on the front, an item with a level on the back. The board
 * sets a state, which 进入状态() turns into border, visible content, clickability and height, while
 * flips and swaps store their values first and then show them through 翻面(). A click is passed up
 * to the board, which decides about the mark.
 */
#include "engine/motions.h"
#include "engine/resources.h"
#include "modes/demon_board.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

using engine::tween;

namespace {

constexpr float 沉下深度 = 150;

// The canvas has no depth, so what sinks also slides a little down the screen.
engine::Vec3 平台位置(float 深度) { return {0, -深度 / 15, 深度}; }

} // namespace

void MW_一块地::created()
{
    显示激活状态.active = 阻挡装饰.active = false;
    engine::set_wobble(动画, 5, 0.2f);
    engine::set_pop_up(激活动画, 0.5f);
    激活动画.hides_at_end = true;
    on_click = [this] { 点击自身(); };
    设置陷阱等级显示(0);
}

void MW_一块地::设置地块显示内容(MW_魔王玩法总代码控制调用& 倒入调用)
{
    外部调用 = 倒入调用;
    当前是隔墙 = 背面 = 阻挡装饰.active = false;
    当前是否显示内容 = 显示内容.active = true;
    地块流派 = engine::random(0, 8);
    显示内容.sprite = 流派标志图片(地块流派);
    当前道具等级 = 0;
    当前特殊地块编号 = -1;
    设置陷阱等级显示(0);
}

void MW_一块地::设置地块的状态(地块状态 状态)
{
    // In the order of 地块状态, whose value is the index; a new state needs its method at the same
    // place here.
    constexpr void (MW_一块地::*设置[])() = {&MW_一块地::设置为阻挡装饰, &MW_一块地::设置成基础地块显示,
        &MW_一块地::设置为角色自身出发位置, &MW_一块地::设置为即将行动地块, &MW_一块地::设置为不可使用地块,
        &MW_一块地::设置为可使用地块一排未使用的, &MW_一块地::移动目标位置};
    (this->*设置[int(状态)])();
    设置当前地块现实状态测试.text =
        fmt::format("方向：{}\n排数：{}\n位置：{}", 当前地块是方向几, 当前是己方当前排第几个, 当前是第几排第几张);
}

// What a state sets on a tile.
struct MW_一块地::状态外观 {
    const char* 边框 = "";
    bool 有内容 = true, 可点击 = false;
    float 深度 = 0;
    double 时间 = 0.2;
};

void MW_一块地::设置为阻挡装饰() { 进入状态(地块状态::隔墙, {.有内容 = false}); }
void MW_一块地::设置成基础地块显示() { 进入状态(地块状态::基础, {}); }
void MW_一块地::设置为角色自身出发位置() { 进入状态(地块状态::出发位置, {.边框 = "玩家自身地块", .有内容 = false}); }
void MW_一块地::设置为即将行动地块() { 进入状态(地块状态::即将行动, {.边框 = "增益地块", .可点击 = true}); }
void MW_一块地::设置为不可使用地块() { 进入状态(地块状态::不可使用, {.边框 = "废弃地块", .深度 = 沉下深度}); }
void MW_一块地::设置为可使用地块一排未使用的() { 进入状态(地块状态::可使用, {.边框 = "危险地块", .可点击 = true, .时间 = 0.1}); }
void MW_一块地::移动目标位置() { 进入状态(地块状态::移动目标, {.边框 = "玩家目标地块", .有内容 = false}); }

void MW_一块地::进入状态(地块状态 状态, const 状态外观& 外观)
{
    当前地块是状态几 = 状态;
    当前是隔墙 = 阻挡装饰.active = 状态 == 地块状态::隔墙;
    当前是否显示内容 = 外观.有内容;
    显示当前图片();
    边框.material = {外观.边框};
    interactable = 外观.可点击;
    升降平台(外观.深度, 外观.时间);
}

engine::Tween MW_一块地::升降平台(float 深度, double 时间) { return tween(位置落下抬起).move(平台位置(深度), 时间); }

void MW_一块地::设置陷阱等级显示(int 等级)
{
    // Hidden content shows no level. Otherwise level 2 turns on the first two of the three
    // pictures, and a level above 3 leaves them as they were.
    if (!当前是否显示内容)
        等级 = 0;
    if (等级 <= 陷阱等级图片.size())
        for (int i = 0; i < 陷阱等级图片.size(); ++i)
            陷阱等级图片[i].active = i < 等级;
}

// Of the side on show.
void MW_一块地::显示当前图片()
{
    const engine::Sprite* 图片 = 背面 ? 返回道具图片() : 地块流派 == -1 ? nullptr : 流派标志图片(地块流派);
    显示内容.active = 图片 && 当前是否显示内容;
    if (显示内容.active)
        显示内容.sprite = 图片;
}

// The picture fades, the tile folds, and the other side shows.
void MW_一块地::翻面()
{
    // The fade and the fold both take 0.2 seconds, so the picture changes when the tile is folded
    // flat. The callback reads 背面 at that moment, so the callers set it beforehand.
    tween(显示内容).tint({1, 1, 1, 0}, 0.2).then([this] {
        state = 背面 ? "back" : "";
        显示内容.color = {};
        显示当前图片();
    });
    // An interrupted fold would leave the tile squeezed, and the next one would start from there.
    engine::kill_tweens(整体变化);
    整体变化.scale = {1, 1, 1};
    tween(整体变化).scale({1, 0, 1}, 0.2).yoyo(2);
}

void MW_一块地::更新正面()
{
    设置陷阱等级显示(0);
    背面 = false;
    翻面();
}

void MW_一块地::更新背面()
{
    设置陷阱等级显示(当前道具等级);
    背面 = true;
    翻面();
}

const engine::Sprite* MW_一块地::返回道具图片() const
{
    return 当前特殊地块编号 == -1 ? nullptr : engine::load<engine::Sprite>("棋盘道具/" + std::to_string(当前特殊地块编号));
}

void MW_一块地::翻转地块() { 背面 ? 更新正面() : 更新背面(); }

void MW_一块地::更新当前地块的道具情况(int 等级, int 内容编号)
{
    当前道具等级 = 等级;
    当前特殊地块编号 = 内容编号;
}

void MW_一块地::设置背面道具内容变化(int 地块类型, int 等级)
{
    更新当前地块的道具情况(等级, 地块类型);
    动画.restart();
    // With the front up, the item is only stored; it comes into view when the tile is flipped.
    if (!背面)
        return;
    当前是否显示内容 = 显示内容.active = true;
    设置陷阱等级显示(等级);
    显示内容.sprite = 返回道具图片();
}

void MW_一块地::与对方交换演示(int 流派, int 特殊地块编号, int 道具等级)
{
    地块流派 = 流派;
    更新当前地块的道具情况(道具等级, 特殊地块编号);
    背面 ? 更新背面() : 更新正面();
    地块刷新自己演示();
}

void MW_一块地::地块刷新自己演示()
{
    当前激活 = false;
    激活动画.restart();
}

void MW_一块地::清空选中提示() { 显示激活状态.active = 当前激活 = false; }

void MW_一块地::设置地台动态表现()
{
    // The state change has just started its own move of this node, which would work against the
    // rise. Each path row waits 0.1 seconds longer, so row 6 starts after 0.6; a wall has row -1,
    // which max() turns into no delay.
    engine::kill_tweens(位置落下抬起);
    位置落下抬起.position = 平台位置(沉下深度);
    升降平台(0, 0.8).ease(engine::Ease::out_back).delay(std::max(当前是己方当前排第几个, 0) * 0.1);
}

void MW_一块地::点击自身()
{
    动画.restart();
    外部调用->标记地块(*this);
}
