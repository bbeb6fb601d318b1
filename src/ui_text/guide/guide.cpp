/*
 * Guides a new player with a figure who speaks while a frame marks her subject and darkness covers
 * the rest. Lobby tips are found by name and match steps by number; both open with 展开提示, speak
 * with 说 and set their targets with 框住, which 每帧更新 then follows until 结束提示框. The world meanwhile
 * runs at a tenth of its speed, so durations are multiplied by the scale to keep their real
 * length. 当前是提示几模块 holds the next step of the match, and a press shows it and counts on.
 */
#include "ui_text/guide/guide.h"

#include "attributes/hero.h"
#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "cards/shop_card.h"
#include "cards/shop_row.h"
#include "engine/resources.h"
#include "engine/world.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/language.h"
#include "ui_text/settings/battle_settings.h"
#include "ui_text/settings/stored_settings.h"

#include <algorithm>

using engine::Area;
using engine::load;
using engine::time_scale;
using engine::tween;
using engine::Vec2;

namespace {

using 指引 = VKR_UI提示模块控制;
using 界面 = VKR_UI显示关闭总控调整;
using 锚点 = 指引目标 指引::*;
using 面板 = engine::Link<engine::Node> 界面::*;

// 名称 is the key that callers pass; 配音 and 表情 become part of the paths of the voice clip and the
// picture.
struct 大厅提示 {
    const char* 名称;
    int 配音, 表情;
    锚点 目标; // none: the whole page
    Words 文字;
};
constexpr 大厅提示 大厅提示表[] = {
    {"新手小课堂提示", 0, 0, &指引::小课堂位置,
        {"首次进入游戏的玩家，不了解游戏的基础规则可以在小课堂，可以在这里快速入门",
            "New here? The lessons teach you the basics of the game"}},
    {"排位提示", 1, 1, &指引::开始按钮位置,
        {"看完以后，可以在这里进入初始战斗！会有我的继续引导哦", "Then begin your first match here! I will go on guiding you"}},
    {"首次进入排位", 2, 2, nullptr,
        {"这里是游戏的核心玩法，通过不断提升自己的段位，解锁和探索更多玩法，也可以遇到更高更强的对手",
            "This is the heart of the game: climb the tiers, unlock more, and meet stronger opponents"}},
    {"首次角色选择提示", 3, 1, &指引::角色卡位置,
        {"开战之前，先选择一位适合自己的英雄吧", "Before the fight, choose a hero who suits you"}},
    {"解锁擂主挑战功能", 5, 1, &指引::擂主按钮位置,
        {"这里可以使用当日的战斗数据，与其他高手玩家进行切磋，当日擂主可以获得丰厚奖励。",
            "Here today's results take on other masters; the champion of the day is richly rewarded."}},
};

// A step of the tutorial match at which something is said. At the other steps the guide closes, but for those named below.
struct 对局提示 {
    int 第几步, 表情;
    Words 文字;
    锚点 目标, 第二目标 = nullptr;
    bool 箭头 = false;
    面板 出现[2] = {}; // pieces of the HUD that come with it
};
// 显示对局提示 and 玩家点击提示模块 treat these steps specially, so a row that is renumbered must take its
// constant along.
constexpr int 第一步 = 0, 费用 = 1, 买卡 = 2, 等待买卡 = 3, 看流派 = 8, 刷新 = 11, 排行榜 = 19, 告别 = 24, 最后一步 = 25;
// Rows stay in rising order, as 略过提示 needs. Steps 5, 10, 14, 16, 23 and 25 have none: reaching one
// closes the guide until 玩家点击提示模块 is called again from elsewhere.
constexpr 对局提示 对局提示表[] = {
    {.第几步 = 第一步,
        .表情 = 0,
        .文字 = {"卡牌是提升<color=#FFC800>角色强度</color>的主要来源",
            "Cards are what makes your <color=#FFC800>hero stronger</color>"},
        .目标 = &指引::卡牌行位置},
    {.第几步 = 费用,
        .表情 = 5,
        .文字 = {"但是获得<color=#FFC800>卡牌</color>，是需要<color=#FFC800>费用</color>的",
            "But a <color=#FFC800>card</color> has its <color=#FFC800>price</color>"},
        .目标 = &指引::金币位置,
        .出现 = {&界面::金币显示控制}},
    {.第几步 = 买卡,
        .表情 = 1,
        .文字 = {"尝试<color=#FFC800>购买</color>一张<color=#FFC800>卡牌</color>吧～",
            "Try to <color=#FFC800>buy</color> a <color=#FFC800>card</color>!"},
        .目标 = &指引::第一张卡位置,
        .箭头 = true},
    {.第几步 = 4,
        .表情 = 0,
        .文字 = {"您可以继续购买卡牌提升自己\n也可以立刻<color=#FFC800>开始战斗！</color>",
            "Buy more cards to grow,\nor <color=#FFC800>begin the fight!</color>"},
        .目标 = &指引::选择开战位置,
        .第二目标 = &指引::卡牌行位置,
        .出现 = {&界面::流派显示控制, &界面::准备好了开关控制}},
    {.第几步 = 6,
        .表情 = 0,
        .文字 = {"这里可以查看玩家的基础属性信息！～", "Here you see the players' main numbers!"},
        .目标 = &指引::玩家头像数据位置,
        .第二目标 = &指引::敌人头像数据位置,
        .箭头 = true,
        .出现 = {&界面::左右头像显示关闭}},
    {.第几步 = 7,
        .表情 = 2,
        .文字 = {"每场战斗最多可以持续50秒。", "A fight lasts 50 seconds at most."},
        .目标 = &指引::本局战斗时间位置},
    {.第几步 = 看流派,
        .表情 = 4,
        .文字 = {"点击角色可以获取该玩家的流派信息", "Tap a hero to see that player's schools"},
        .目标 = &指引::敌人角色数据位置,
        .箭头 = true},
    {.第几步 = 9,
        .表情 = 0,
        .文字 = {"每场战斗结束，玩家血量会根据对手的伤害进行变化。",
            "After each fight, the loser's life goes down by the opponent's damage."},
        .目标 = &指引::对战数据UI位置},
    {.第几步 = 刷新,
        .表情 = 0,
        .文字 = {"当没有适合自己的卡牌，可以选择刷新本组卡牌", "If no card suits you, refresh them"},
        .目标 = &指引::刷新按钮位置,
        .出现 = {&界面::非鼠鼠模式刷新模块}},
    {.第几步 = 12,
        .表情 = 0,
        .文字 = {"或者随机获得一张卡，刷新本组卡牌", "Or take a random card and refresh the rest"},
        .目标 = &指引::随机刷新按钮位置},
    {.第几步 = 13,
        .表情 = 0,
        .文字 = {"不需要每回合自动刷新卡牌时，也可以锁定卡牌", "To keep the cards for the next round, lock them"},
        .目标 = &指引::锁定按钮位置},
    {.第几步 = 15,
        .表情 = 5,
        .文字 = {"遗物是玩家统筹本局节奏极为重要的一部分，需要珍重选择！",
            "Relics set the rhythm of your match: choose with care!"},
        .目标 = &指引::遗物UI定位位置,
        .出现 = {&界面::遗物面板显示开关控制}},
    {.第几步 = 17,
        .表情 = 4,
        .文字 = {"装备是提升角色强度的好帮手！", "Gear makes your hero stronger!"},
        .目标 = &指引::遗物UI定位位置},
    {.第几步 = 18,
        .表情 = 2,
        .文字 = {"还有一些常用的功能，可以在这里查阅到～。", "You find more useful things here."},
        .目标 = &指引::常用功能位置,
        .出现 = {&界面::功能设置按键}},
    {.第几步 = 19,
        .表情 = 0,
        .文字 = {"排行榜可以查看这里的最强玩家", "The ranking shows the strongest players"},
        .目标 = &指引::排行榜锁定位置},
    {.第几步 = 20,
        .表情 = 1,
        .文字 = {"图鉴一栏可以查询技能、装备、遗物等信息", "The codex explains cards, gear and relics"},
        .目标 = &指引::图鉴锁定位置},
    {.第几步 = 21,
        .表情 = 2,
        .文字 = {"统计面板，可以直接查看到当前整体的玩家状况", "The statistics show how all players are doing"},
        .目标 = &指引::统计锁定位置},
    {.第几步 = 22,
        .表情 = 4,
        .文字 = {"最后，喜欢深入了解游戏的玩家，可以点击这里进行进阶提示学习", "To learn more, tap here for the advanced hints"},
        .目标 = &指引::进阶提示锁定位置,
        .出现 = {&界面::提示按钮开关控制}},
};

constexpr Words 买到卡牌{"卡牌购买成功，获得了该卡牌<color=#FFC800>流派</color>提升～",
    "The card is yours, and its <color=#FFC800>school</color> has grown!"};
constexpr Words 没买到卡牌{"这次没有买成～等<color=#FFC800>金币</color>足够了，再点击卡牌就可以购买",
    "That didn't work. Tap the card again once you have enough <color=#FFC800>gold</color>"};
constexpr Words 恭喜胜利{"恭喜你已经成功掌握到了要领，取得了胜利", "Well done! You have the knack, and the victory."};
constexpr Words 失败了不气馁{
    "虽然失败了，但是不要气馁，下次一定可以赢回来的！～", "You lost, but take heart: the next one will be yours!"};
constexpr Words 进了前四{
    "恭喜进入前四，获得了积分，下次一定可以拿到第一的！～", "The top four, and points for it! Next time you will come first."};

constexpr float 慢速 = 0.1f;
constexpr Vec2 屏幕边 = engine::screen.high, 暗处边{4000, 2500}; // wide and high windows show more than the canvas
// Where she covers nothing of the two pages that she talks about as a whole.
constexpr Vec2 赛季之路空处{-180, 225}, 结束画面空处{-660, 900};

void 显示(界面& 开关, const 对局提示& step)
{
    // The places that a step leaves unfilled are null.
    for (面板 piece : step.出现)
        if (piece)
            (开关.*piece)->active = true;
}

// Centres the node on the area; 比例 changes only the size, so a frame grows out of its middle.
void 放到(engine::Node& node, const Area& area, float 比例 = 1)
{
    node.position = area.middle();
    node.size = {area.size().x * 比例, area.size().y * 比例};
}

// Dark parts that meet on whole pixels, at the usual sizes of a window, show no seam.
Vec2 对齐(Vec2 point)
{
    // On a grid of 12, 100 goes to 96 and 103 to 108. Parts that share an edge round it alike and
    // therefore meet.
    constexpr float 格 = 12;
    return {std::round(point.x / 格) * 格, std::round(point.y / 格) * 格};
}

} // namespace

VKR_UI提示模块控制::VKR_UI提示模块控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    卡牌按钮button.active = 剪头.active = false;
    on_click = [this] { 玩家点击提示模块(); };
    卡牌按钮button.on_click = [this] { 买下第一张卡(); };
    each_frame(&VKR_UI提示模块控制::每帧更新);
}

void VKR_UI提示模块控制::created()
{
    // The links are still unset while the constructor runs, so what depends on them waits until
    // here.
    总督调用->新手教程UI展示.on_click = [this] { 开始上课(); };
    提示官身体.reset(&读取角色信息("星月").角色Spine);
    // A factor of 10 in a world at 0.1 gives her normal speed.
    提示官身体.time_scale = 1 / 慢速; // she alone keeps her pace
}

// The lesson begins before the first fight or not at all. Whoever does without it has the whole HUD.
void VKR_UI提示模块控制::邀请上课()
{
    // Without this, presses would still be taken as answers to a lobby tip.
    是主页面教程 = false;
    开关UI调用->显示战斗界面();
    总督调用->新手教程UI展示.active = 总督调用->当前战斗回合数 == 0;
}

void VKR_UI提示模块控制::开始上课()
{
    总督调用->新手教程UI展示.active = false;
    当前是提示几模块 = 第一步;
    // Goes through the press handler, which shows step 0 and leaves 1 as the next.
    玩家点击提示模块();
}

void VKR_UI提示模块控制::展开提示()
{
    提示官位置调整.active = 对话内容位置.active = true;
    提示官身体.play("DaiJi", true);
    提示官动态.restart();
    takes_input = true;
    kill_tweens(*this); // it may still be fading out
    // The scale is set only further down, so this uses 慢速 itself: 0.02 slowed seconds are 0.2 real
    // ones.
    tween(*this).fade(1, 0.2 * 慢速);
    介绍场景荧光.active = true;
    背景音效大小->volume = 0.4f * 调用脚本::背景声音大小;
    time_scale() = 慢速;
    restart(&VKR_UI提示模块控制::延迟点击);
}

// Holds off presses while a tip is new, so that a hasty second one does not skip it. At a scale of
// 0.1 the wait is 0.15 slowed seconds, or 1.5 real ones. A restart begins the wait afresh.
engine::Routine VKR_UI提示模块控制::延迟点击()
{
    判定刚点击结束 = true;
    co_await wait(1.5 * time_scale());
    判定刚点击结束 = false;
}

void VKR_UI提示模块控制::抖动()
{
    float strength = 0.03f * time_scale();
    for (engine::Node* figure : {&提示官位置调整, &对话内容位置})
        tween(*figure).shake_scale(1, {{strength, strength, strength}});
}

void VKR_UI提示模块控制::说(int 表情, const Words& 文字, double 秒)
{
    角色提示官.sprite = load<engine::Sprite>("提示官/" + std::to_string(表情));
    // The former line may still be typing and would write into the cleared text.
    kill_tweens(提示内容);
    提示内容.text.clear();
    tween(提示内容).type(双语(文字), 秒 * time_scale());
}

void VKR_UI提示模块控制::配音(const std::string& 名称)
{
    单独额外配音调用.volume = 1;
    单独额外配音调用.clip = load<engine::AudioClip>("配音/" + 名称);
    单独额外配音调用.play();
}

void VKR_UI提示模块控制::关掉战斗界面()
{
    总督调用->设置按钮[设置项::数据面板] = 1;
    开关UI调用->设置显示状态初始();
}

void VKR_UI提示模块控制::主页状态更新提示内容(const std::string& 更新提示内容名称)
{
    当前主页面内容 = 更新提示内容名称;
    是主页面教程 = true;
    active = true;
    展开提示();
    抖动();
    // This name has no row in 大厅提示表: it gets a voice clip, but no new words or frame.
    if (更新提示内容名称 == "道具、成就使用提示")
        return 配音("大厅4");
    for (const 大厅提示& tip : 大厅提示表)
        if (更新提示内容名称 == tip.名称) {
            配音("大厅" + std::to_string(tip.配音));
            关掉战斗界面();
            说(tip.表情, tip.文字, 0.5);
            // The table holds pointers to members, which become targets only together with this
            // object.
            框住(tip.目标 ? &(this->*tip.目标) : nullptr);
        }
}

void VKR_UI提示模块控制::玩家点击提示模块()
{
    if (判定刚点击结束)
        return;
    if (是主页面教程) {
        // The first lobby tip leads straight to the second, without closing in between.
        if (当前主页面内容 == "新手小课堂提示")
            主页状态更新提示内容("排位提示");
        else
            结束提示框();
        // From here on, presses count as steps of the match.
        if (当前主页面内容 == "首次角色选择提示")
            是主页面教程 = false;
        return;
    }
    展开提示();
    // At 等待买卡 a press does not count on; 买下第一张卡 leads past it, whether or not the purchase
    // succeeds.
    if (当前是提示几模块 > 最后一步 || 当前是提示几模块 == 等待买卡)
        return;
    if (当前是提示几模块 == 告别)
        说告别();
    else
        显示对局提示(当前是提示几模块);
    抖动();
    // Counts on even if the step had no row, or the next call would meet the same gap again.
    ++当前是提示几模块;
}

void VKR_UI提示模块控制::显示对局提示(int 第几步)
{
    配音("新手" + std::to_string(第几步));
    const auto* step = std::ranges::find(对局提示表, 第几步, &对局提示::第几步);
    if (step == std::end(对局提示表))
        return 结束提示框();
    合上页面();
    auto& 商店 = 总督调用->玩家卡牌数据调用->卡片展开控制;
    if ((第几步 == 第一步 || 第几步 == 刷新) && !商店.卡牌显示控制.active) // the statistics may lie in its place
        商店.点击卡牌展开();
    if (第几步 == 看流派) // the raised stall covers the fighters
        商店.隐藏卡牌获取显示();
    if (第几步 == 第一步) {
        // Known cards replace whatever lies in the first two places; 买下第一张卡 later buys the one at
        // 0.
        商店.放上卡牌(0, {恢复流, 增强卡});
        商店.放上卡牌(1, {攻击流, 增强卡});
        关掉战斗界面();
    }
    显示(*开关UI调用, *step);
    if (第几步 == 费用)
        tween(*开关UI调用->金币显示控制).shake_scale(0.5, {{0.1f, 0.1f, 0.1f}});
    if (第几步 == 排行榜) // the standings have faded out by now
        总督调用->获取随机名称->点击显示自身5秒();
    // Only at this step does the card itself take the press, and 继续提示 stays hidden meanwhile.
    卡牌按钮button.active = 第几步 == 买卡;
    // A second press right after the one that led here would otherwise buy the card before the
    // player has read anything.
    if (第几步 == 买卡)
        engine::ignore_double_click(卡牌按钮button, 0.5 * time_scale());
    剪头.active = step->箭头;
    说(step->表情, step->文字, 第几步 > 等待买卡 ? 1 : 0.5);
    框住(&(this->*step->目标), step->第二目标 ? &(this->*step->第二目标) : nullptr);
}

// Pieces of the HUD that would have come with these steps are there without them.
void VKR_UI提示模块控制::略过提示(int 从第几步起)
{
    // One pass is enough because the rows rise: from 11 it takes 11, 12 and 13, then finds no 14.
    // The guide's own counter is left alone.
    for (const auto& step : 对局提示表)
        if (step.第几步 == 从第几步起) {
            显示(*开关UI调用, step);
            ++从第几步起;
        }
}

void VKR_UI提示模块控制::说告别()
{
    配音(胜利提示 ? "恭喜胜利" : "失败了不气馁");
    const int 名次 = 总督调用->战况(0).出局排名第几;
    // Without a victory, third place gets the words for the top four and fifth place those for a
    // defeat, both with the same voice clip.
    说(2, 胜利提示 ? 恭喜胜利 : 名次 >= 2 && 名次 <= 4 ? 进了前四 : 失败了不气馁, 1);
    总督调用->新手教程判定 = false;
    框住(nullptr);
}

void VKR_UI提示模块控制::买下第一张卡()
{
    auto& card = 总督调用->玩家卡牌数据调用->卡片展开控制.四张卡牌控制[0];
    // Looked up before the purchase, so it does not depend on what buying does to the card.
    for (流派等级栏位& school : 流派栏->当前流派控制显示)
        if (school.当前流派代号是 == card.当前卡牌流派代号)
            第一张流派卡位置 = school;
    // A reference, so its size can be compared before and after: only a longer list counts as a
    // purchase.
    const auto& 已获得 = 总督调用->玩家卡牌数据调用->玩家本局累计获得流派几;
    const int 之前 = 已获得.size();
    card.点击卡牌获得技能();
    restart(&VKR_UI提示模块控制::延迟点击); // what she says now is to be read, too
    已获得.size() > 之前 ? 玩家点击卡牌() : 买不了卡牌();
}

// The gold may be spent, or the row locked, before the lesson begins; it goes on all the same.
void VKR_UI提示模块控制::买不了卡牌()
{
    卡牌按钮button.active = 剪头.active = false;
    // Moves from 3 to 4, since presses on the page do not get past 等待买卡.
    ++当前是提示几模块;
    说(2, 没买到卡牌, 0.5);
    框住(&金币位置);
}

void VKR_UI提示模块控制::玩家点击卡牌()
{
    卡牌按钮button.active = 剪头.active = false;
    // After a purchase the counter is still 3 here, which picks the clip; it moves on only
    // afterwards.
    配音("新手" + std::to_string(当前是提示几模块));
    ++当前是提示几模块;
    说(2, 买到卡牌, 0.5);
    开关UI调用->流派显示控制->active = true;
    框住(&第一张流派卡位置);
}

void VKR_UI提示模块控制::结束提示框()
{
    提示官位置调整.active = 对话内容位置.active = false;
    提示官身体.stop();
    // This is also the sign by which 每帧更新 stops following the targets.
    takes_input = false;
    背景音效大小->volume = 调用脚本::背景声音大小;
    持续动态边框1.rewind();
    // Normal speed returns before the fade, whose 0.2 seconds are therefore not scaled.
    time_scale() = 1;
    kill_tweens(*this);
    tween(*this).fade(0, 0.2);
    提示位置及范围2.active = 介绍场景荧光.active = 剪头.active = false;
}

void VKR_UI提示模块控制::框住(const 指引目标* 第一个, const 指引目标* 第二个)
{
    目标 = 第一个;
    第二目标 = 第二个;
    // 跟随目标 multiplies the size of the frames by this, so they grow from nothing over 0.2 real
    // seconds.
    边框展开 = 0;
    tween(提示位置及范围).value(&边框展开, 1, 0.2 * time_scale());
    持续动态边框1.play();
    // Places everything now, so that nothing lingers at the former target until the next frame.
    跟随目标();
}

void VKR_UI提示模块控制::每帧更新()
{
    if (总督调用->战斗中判定)
        总督调用->新手教程UI展示.active = false;
    if (!takes_input)
        return;
    继续提示.active = !判定刚点击结束 && !卡牌按钮button.active;
    跟随目标();
}

// What she talks about may still be sliding into its place.
void VKR_UI提示模块控制::跟随目标()
{
    // Asked again on every call: a target that has no area at the moment loses its frame and
    // regains it later.
    const auto first = 目标 ? 目标->范围() : std::nullopt, second = 第二目标 ? 第二目标->范围() : std::nullopt;
    提示位置及范围.active = first.has_value();
    提示位置及范围2.active = second.has_value();
    // Uses alpha because active holds the step's own choice of an arrow, which must outlast a
    // target's absence.
    剪头.alpha = first ? 1 : 0;
    if (second)
        放到(提示位置及范围2, *second, 边框展开);
    if (first) {
        放到(提示位置及范围, *first, 边框展开);
        // The button has its full size at once, while the frame around it still grows.
        放到(卡牌按钮button, *first);
        剪头.position = {first->middle().x, first->high.y};
    }
    const auto lit = joined(first, second);
    介绍场景荧光.alpha = lit ? 1 : 0.4f; // a tip about a whole page leaves it in sight
    照亮(first.value_or(Area{}), second.value_or(lit.value_or(Area{})));
    if (lit)
        return 避开(*lit);
    缩成窄条(true);
    讲解位置.position = 是主页面教程 ? 赛季之路空处 : 结束画面空处;
}

// Two frames side by side have a hole each.
void VKR_UI提示模块控制::照亮(Area 左, Area 右)
{
    // The steps below rely on 左 being the one that starts further left.
    if (左.low.x > 右.low.x)
        std::swap(左, 右);
    const bool 分开 = 左.high.x < 右.low.x;
    // The border is the left hole's right edge, so the right group darkens the gap. Areas from
    // -300 to -100 and from 120 to 400 part at -96: one group covers -4000 to -96, the other -96
    // to 4000.
    const float 分界 = 分开 ? 对齐(左.high).x : 暗处边.x;
    围暗(0, -暗处边.x, 分界, 分开 ? 左 : *joined(左, 右));
    // With a single hole the second group is pushed to the far right edge, where it covers next to
    // nothing.
    围暗(4, 分界, 暗处边.x, 分开 ? 右 : Area{暗处边, 暗处边});
}

void VKR_UI提示模块控制::围暗(int 第一块, float 左边, float 右边, const Area& 亮处)
{
    const Vec2 low = 对齐(亮处.low), high = 对齐(亮处.high);
    // The side parts take the full height and the other two only the width of the hole, so that no
    // two overlap.
    放到(暗处[第一块], {{左边, -暗处边.y}, {low.x, 暗处边.y}});
    放到(暗处[第一块 + 1], {{high.x, -暗处边.y}, {右边, 暗处边.y}});
    放到(暗处[第一块 + 2], {{low.x, -暗处边.y}, {high.x, low.y}});
    放到(暗处[第一块 + 3], {{low.x, high.y}, {high.x, 暗处边.y}});
}

// In a strip she is small and speaks in one line.
void VKR_UI提示模块控制::缩成窄条(bool 窄)
{
    const float 比例 = 窄 ? 0.45f : 1;
    讲解位置.state = 窄 ? "strip" : "";
    讲解位置.scale = {比例, 比例, 1};
}

// She stands above or below it, where there is more room.
void VKR_UI提示模块控制::避开(const Area& 亮处)
{
    constexpr float 箭头高度 = 150, 窄处 = 500;
    // Comes first, because it sets the scale from which her size follows. If the edge is at 1000,
    // an area from -600 to 600 leaves 400 above and below, less than 500, so she becomes a strip.
    缩成窄条(std::max(屏幕边.y - 亮处.high.y, 屏幕边.y + 亮处.low.y) < 窄处);
    const float 比例 = 讲解位置.scale.x;
    const Vec2 half{讲解位置.size.x * 比例 / 2, 讲解位置.size.y * 比例 / 2}, limit{屏幕边.x - half.x, 屏幕边.y - half.y};
    // An area with its middle in the lower half gets her above it, 150 further up if an arrow
    // stands there.
    const float y = 亮处.middle().y < 0 ? 亮处.high.y + (剪头.active ? 箭头高度 : 0) + half.y : 亮处.low.y - half.y;
    // Keeps her whole figure on the screen. std::clamp needs limits that are not negative, so she
    // must not be larger than the screen.
    讲解位置.position = {std::clamp(亮处.middle().x, -limit.x, limit.x), std::clamp(y, -limit.y, limit.y)};
}
