/*
 * Runs the pages of victory and defeat that come up when a match or a challenge ends. An entry
 * method fills a page in a fixed order: 打开 sets up the common part and remembers the kind of
 * ending, 恢复初始状态 folds the pictures back to their start, and a restarted routine unfolds them with
 * sound and hero clips. The remembered kind later decides which buttons appear and where the way
 * back leads.
 */
#include "staging/end_screens.h"

#include "attributes/hero.h"
#include "cards/dealer.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "lobby/rank_tiers.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/records.h"
#include "net/client.h"
#include "net/room_sync.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <algorithm>
#include <ranges>

using engine::Ease;
using engine::tween;

namespace {

// Chinese splits off the hours while English lets the minutes run on: 3725 s gives 1时2分5秒 and "62
// min 5 s".
std::string 战斗时间文字(int 秒数)
{
    return 双语(fmt::format("战斗时间：{}时{}分{}秒", 秒数 / 3600, 秒数 / 60 % 60, 秒数 % 60),
        fmt::format("Time: {} min {} s", 秒数 / 60, 秒数 % 60));
}

// What the end of a challenge says, followed by the seconds it took.
struct 挑战结果 {
    int 判定;
    Words 胜利, 失败;
};
constexpr 挑战结果 挑战结果表[] = {
    {挑战判定::擂主, {"挑战擂主成功！\n挑战用时：", "You beat the champion!\nTime: "},
        {"挑战失败！\n挑战用时：", "The champion holds the seat!\nTime: "}},
    {挑战判定::天梯, {"恭喜你！挑战天梯成功！\n挑战用时：", "You climbed the ladder!\nTime: "},
        {"登梯失败！\n挑战用时：", "No step up this time!\nTime: "}},
    {挑战判定::超时, {nullptr, nullptr}, {"挑战超时！(超过180秒)\n挑战用时：", "Out of time! (over 180 s)\nTime: "}},
    {挑战判定::支持者, {"支持者胜利！\n挑战用时：", "Your contender won!\nTime: "},
        {"支持者失败！\n挑战用时：", "Your contender lost!\nTime: "}},
};

// Null for a value that has no row, so callers must check before they read a text.
const 挑战结果* 返回挑战结果(int 判定)
{
    auto* row = std::ranges::find(挑战结果表, 判定, &挑战结果::判定);
    return row == std::end(挑战结果表) ? nullptr : row;
}

// The figure of both screens is the player's own hero.
const engine::SkeletonData* 本局角色(const VKR_角色属性总控& 总督)
{
    const std::string 名称 = 总督.玩家全局信息存储.size() > 0 ? 总督.玩家全局信息存储[0].jsmc : "";
    return 名称.empty() ? nullptr : &读取角色信息(名称).角色Spine;
}

// Heroes name their clips alike, but not the same: "VKR_ShengLi", "VKR_ShengLi01".
void 播放(engine::Skeleton& 角色, std::string_view 动作, bool 循环)
{
    if (!角色.data)
        return;
    // The first clip whose name contains the word is played, so "ShengLi" finds both spellings.
    // Without a match nothing new is started.
    for (const engine::Clip& 片段 : 角色.data->clips)
        if (片段.name.find(动作) != std::string::npos)
            return 角色.play(片段.name, 循环);
}

// The player with the most fights won; of two, the one who earned more.
int 返回MVP(const VKR_角色属性总控& 总督)
{
    // Pairs compare wins first and money only on a tie: 5 wins with 90 gold beat 4 wins with 200.
    // If both are equal, the lower slot is returned. The list must not be empty.
    const auto 成绩 = [&](int 玩家几) { return std::pair(总督.战况(玩家几).当前玩家总胜次, 总督.战况(玩家几).玩家总经济); };
    return std::ranges::max(std::views::iota(0, 总督.玩家全局信息存储.size()), {}, 成绩);
}

} // namespace

std::string 名次文字(int 名次) { return fmt::format(fmt::runtime(双语("第{}名", "No. {}")), 名次); }

void 结束画面::created()
{
    画面.active = false;
    关闭具体数据();
    擂主回到主页面按钮.active = 正常战斗主页面按钮.active = false;
}

// Comes before the page's own reset and routine. It has to undo what an earlier result left
// behind: a changed podium text, open details and the buttons on the battlefield.
void 结束画面::打开(结束判定 判定)
{
    当前结束判定 = 判定;
    画面.active = true;
    返回按钮.active = true;
    名次.text = 双语("挑战者", "Challenger");                                   // unless there is a place to tell
    查看战斗按钮.active = !总督调用->主页面登陆UI->新主页面完全关闭->visible(); // a result that was sent again comes to the lobby
    详细数据按钮.active = 判定 == 结束判定::正常对局; // a challenge is one fight, without standings or points
    关闭具体数据();
    擂主回到主页面按钮.active = 正常战斗主页面按钮.active = false;
    engine::kill_tweens(画面);
    // The page can be seen while it fades in but not pressed; the routine of either page turns
    // input on after one second.
    画面.takes_input = false;
    画面.alpha = 0;
    tween(画面).fade(1, 0.25);
}

void 结束画面::显示挑战结果(const Words& 结果, int 用时)
{
    外部常规显示数据.text = 双语(结果) + std::to_string(用时) + 双语("秒", " s");
}

// Slot 0 is the local player. The last column belongs to whoever 返回MVP picks, which may be the
// same player.
void 结束画面::填写具体数据()
{
    const auto& 总督 = *总督调用;
    const auto 头像 = [&](int 玩家几) { return 读取角色信息(总督.玩家全局信息存储[玩家几].jsmc).角色头像(); };

    const 对局匹配数据字典& 自身 = 总督.战况(0);
    本局角色头像.sprite = 头像(0);
    具体数据内容.text =
        fmt::format(fmt::runtime(双语("{}胜 {}负\n结束回合：{}\n总经济：{}", "{} won, {} lost\nRounds: {}\nGold earned: {}")),
            自身.当前玩家总胜次, 自身.当前玩家总败次, 总督.玩家全局信息存储[0].jshh, 自身.玩家总经济);

    const int 积分 = 总督.游戏本局玩家积分, 赛季排名 = 总督.游戏玩家赛季服务器排名;
    段位图片.sprite = 总督.返回段位图片及内容->返回段位图片(积分);
    挑战积分内容.text = fmt::format(fmt::runtime(双语("{}\n赛前积分：{}\n赛季排名：{}", "{}\nPoints before: {}\nSeason: {}")),
        总督.返回段位图片及内容->返回段位名称(积分), 积分, 赛季排名 > 0 ? 名次文字(赛季排名) : 双语("未上榜", "unranked"));

    const int 最佳位置 = 返回MVP(总督);
    const 对局匹配数据字典& 最佳 = 总督.战况(最佳位置);
    MVP头像.sprite = 头像(最佳位置);
    统计MVP.text = fmt::format(fmt::runtime(双语("{}\n{}胜 {}负\n总经济：{}", "{}\n{} won, {} lost\nGold earned: {}")),
        最佳.当前玩家名称, 最佳.当前玩家总胜次, 最佳.当前玩家总败次, 最佳.玩家总经济);
}

void 结束画面::展开具体数据()
{
    填写具体数据();
    详细数据.active = true;
    关闭开启数据动画.restart();
    tween(具体数据内容).move_x(76, 0.5);
    tween(挑战积分内容).move_x(100, 0.5);
    tween(统计MVP).move_x(100, 0.5);
}

// Also serves as the reset in created and 打开. The slides are stopped first, or they would carry
// the texts away from the start positions from which the next opening moves them.
void 结束画面::关闭具体数据()
{
    详细数据.active = false;
    for (engine::Text* 文字 : {&具体数据内容, &挑战积分内容, &统计MVP})
        engine::kill_tweens(*文字);
    具体数据内容.position = {66, -56, 0};
    挑战积分内容.position = 统计MVP.position = {90, 0, 0};
}

// Serves the button on the page as well as the two on the battlefield, so it clears those two
// first, whichever was pressed.
void 结束画面::点击返回主页面按钮()
{
    擂主回到主页面按钮.active = 正常战斗主页面按钮.active = false;
    if (当前结束判定 == 结束判定::正常对局) {
        画面.active = false;
        总督调用->玩家点击返回主页面进行本局清算();
    } else {
        返回按钮.active = 查看战斗按钮.active = false; // the page itself stays until the lobby is back
        总督调用->直接跳转至擂台赛界面();
    }
}

// The page is hidden but keeps its contents, and one battlefield button, chosen by the kind of
// ending, takes over its way back.
void 结束画面::点击返回查看战斗信息()
{
    画面.active = false;
    engine::show(*总督调用->游戏内UI显示关闭);
    正常战斗主页面按钮.active = 当前结束判定 == 结束判定::正常对局;
    擂主回到主页面按钮.active = 当前结束判定 == 结束判定::擂台;
    if (当前结束判定 == 结束判定::正常对局)
        展示最后战况();
}

// A match ends at the base, where the standings and the figures of the last fight are what is left of the battle. There is
// nothing to buy any more.
void 结束画面::展示最后战况()
{
    总督调用->获取随机名称->点击显示自身5秒();
    if (总督调用->OL_自身被淘汰) // a room's match goes on, to be watched
        return;
    总督调用->玩家卡牌数据调用->设置成OB视角卡牌显示();
    总督调用->玩家卡牌数据调用->卡片展开控制.点击数据统计();
}

void UI_游戏胜利控制::设置VKR胜利数据(int 战斗时间, int 玩家排名第几, int 总玩家数, const std::string& 玩家当前段位)
{
    打开(结束判定::正常对局);
    恢复初始状态();
    restart(&UI_游戏胜利控制::胜利动画展示);
    名次.text = 名次文字(1);
    // Place 1 of 8 gives 100 / 8 = 12, so the text says ahead of 88%. A place of 0 skips the
    // division and counts as 100, which the cap at 99 turns into 1%.
    int 排名百分比 = 玩家排名第几 == 0 ? 100 : 100 * 玩家排名第几 / 总玩家数;
    int 超越百分比 = 100 - std::min(排名百分比, 99);
    外部常规显示数据.text = fmt::format(fmt::runtime(双语("{}\n大吉大利，恭喜吃鸡\n当前段位：【{}】（已超越{}%玩家）",
                                            "{}\nYou are the last one standing!\nRank: {} (ahead of {}% of all players)")),
        战斗时间文字(战斗时间), 玩家当前段位, 超越百分比);
}

void UI_游戏胜利控制::设置VKR擂主胜利显示(int 判定, int 用时)
{
    打开(结束判定::擂台);
    恢复初始状态();
    restart(&UI_游戏胜利控制::胜利动画展示);
    if (判定 == 挑战判定::擂主)
        名次.text = 双语("擂主", "Champion");
    const 挑战结果* 结果 = 返回挑战结果(判定);
    // A timeout has no victory text and an unknown value has no row; both fall back to the words
    // of the trial.
    显示挑战结果(结果 && 结果->胜利.chinese ? 结果->胜利 : Words{"测试模拟结束\n用时：", "The trial is over\nTime: "}, 用时);
}

void UI_游戏胜利控制::恢复初始状态()
{
    for (engine::Image* 图 : {&金条, &红色丝带条})
        engine::kill_tweens(*图);
    胜利_骨骼动画.reset(本局角色(*总督调用));
    WIN字体.text = 双语("胜利", "Victory");
    彩纸.active = false;
    // Height 0 folds the bar flat. The ribbon starts at full size, and the routine turns it over
    // by taking its x scale from 2 to -2.
    金条.scale = {2, 0, 1};
    红色丝带条.scale = {2, -2, 1};
}

engine::Routine UI_游戏胜利控制::胜利动画展示()
{
    co_await wait(1);
    画面.takes_input = true;
    engine::play_at(engine::load<engine::AudioClip>("音效/胜利"), 0.7f);
    播放(胜利_骨骼动画, "ShengLi", false);
    彩纸.active = true;
    tween(红色丝带条).scale({-2, -2, 1}, 0.75).ease(Ease::out_back);
    tween(金条).scale({2, 2, 1}, 1).ease(Ease::out_back);
    co_await wait(2);
    播放(胜利_骨骼动画, "DaiJi", true);
}

void UI_游戏胜利控制::显示天梯排名(int 排名) { 名次.text = 名次文字(排名); }

void UI_游戏胜利控制::测试胜利返回问题()
{
    画面.active = false;
    总督调用->恢复到主页面UI();
}

void UI_游戏失败控制::created()
{
    结束画面::created();
    each_frame(&UI_游戏失败控制::更新房间局势);
}

// Runs each frame, because the host role and the people in the room can change while the match
// goes on. The text needs a defeat in a room, the page left for the battlefield, and no fight in
// progress.
void UI_游戏失败控制::更新房间局势()
{
    const auto& 房间 = *总督调用->网络信息传递模块->房间往来调用;
    state = 总督调用->是主机() && 房间.还有真人() ? "hosting" : "";
    房间局势.active = 来自房间 && 正常战斗主页面按钮.active && !总督调用->战斗中判定;
    if (房间局势.active)
        房间局势.text = 房间.局势();
}

void UI_游戏失败控制::设置VKR失败数据(int 作战时间, int 最终排名, const std::string& 玩家当前段位)
{
    打开(结束判定::正常对局);
    画面.state = 最终排名 <= 4 ? "placed" : ""; // the better half wins points, and the lobby counts it as a victory
    恢复初始状态();
    restart(&UI_游戏失败控制::失败动画展示);
    名次.text = 名次文字(最终排名);
    外部常规显示数据.text = fmt::format(fmt::runtime(双语("{}\n最终排名：{}\n当前段位：【{}】", "{}\nPlace: {}\nRank: {}")),
        战斗时间文字(作战时间), 最终排名, 玩家当前段位);
}

void UI_游戏失败控制::设置VKR擂主失败显示(int 判定, int 用时)
{
    打开(结束判定::擂台);
    // The page may have shown a good place before; a leftover "placed" would make 失败动画展示 play the
    // victory sound and clip.
    画面.state.clear();
    恢复初始状态();
    restart(&UI_游戏失败控制::失败动画展示);
    if (const 挑战结果* 结果 = 返回挑战结果(判定))
        显示挑战结果(结果->失败, 用时);
}

void UI_游戏失败控制::恢复初始状态()
{
    for (engine::Image* 图 : {&黑条, &草, &墓碑[0], &墓碑[1], &墓碑[2], &墓碑叹号[0], &墓碑叹号[1], &墓碑叹号[2]})
        engine::kill_tweens(*图);
    失败_骨骼动画.reset(本局角色(*总督调用));
    // Noted at the moment of defeat, for 更新房间局势 to read in later frames.
    来自房间 = 总督调用->OL_自身被淘汰;
    黑条.scale = {2, 0, 1};
    草.scale = {0.4f, 0, 1};
    for (int i = 0; i < 墓碑.size(); ++i) {
        墓碑[i].scale = {0.3f, 0, 1};
        墓碑叹号[i].color = {};
        墓碑叹号[i].scale = {0, 0, 1};
    }
}

void UI_游戏失败控制::跳动叹号(int 第几个)
{
    // Back to nothing first, so that a mark already standing hops again.
    墓碑叹号[第几个].scale = {0, 0, 1};
    tween(墓碑叹号[第几个]).scale(1, 0.4).ease(Ease::out_back);
}

engine::Routine UI_游戏失败控制::失败动画展示()
{
    co_await wait(1);
    画面.takes_input = true;
    const bool 有名次 = 画面.state == "placed";
    engine::play_at(engine::load<engine::AudioClip>(有名次 ? "音效/胜利" : "音效/失败"), 0.7f);
    播放(失败_骨骼动画, 有名次 ? "ShengLi" : "ShiBai", false);
    tween(黑条).scale({2, 2, 1}, 1).ease(Ease::out_back);
    co_await wait(1);
    tween(草).scale({0.4f, 0.15f, 1}, 0.5);
    co_await wait(1);
    for (int i = 0; i < 墓碑.size(); ++i) {
        tween(墓碑[i]).scale({0.3f, 0.3f, 1}, 0.5);
        co_await wait(0.5);
        跳动叹号(i);
    }
    播放(失败_骨骼动画, "DaiJi", true);
    // Twenty more hops at gaps of 2 to 7 s; the routine then ends by itself, after 40 to 140 s.
    for (int i = 0; i < 20; ++i) {
        co_await wait(double(engine::random(2.0f, 7.0f)));
        跳动叹号(engine::random(0, 墓碑.size()));
    }
}
