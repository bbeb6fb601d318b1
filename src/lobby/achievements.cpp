/*
 * Shows the player's achievements, lets up to two unlocked perks be active, and announces new
 * achievements. 外部根据时机调用 resets the panel's totals and refills the cells from the controller's
 * state list and the account's counts; the counted cells report their levels back to be summed,
 * and the saved perks are then activated again. A click on a perk goes from the cell to the panel,
 * which keeps its two places, the controller's saved slots and the navigation's count in step. The
 * announcement is separate: one routine shows a name and then whichever name was left waiting.
 */
#include "lobby/achievements.h"

#include "engine/resources.h"
#include "lobby/navigation.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;
using engine::Sprite;
using engine::tween;

namespace {

struct 局外成就 {
    Words 名称; // the Chinese one names the icon, too
    Words 计数名称;
    // A pointer to a member picks the account field to count, so one loop can serve the whole
    // table with 本局帐号信息.*row.计数.
    int 账号信息::*计数;
    // The steps must ascend, since the level is found by binary search.
    int 阶段[5];
};
// A row's index is also the index of its cell and, doubled, of its entry in the state list, so the
// order of rows can't change on its own.
constexpr 局外成就 局外成就表[6] = {{{"常胜将军", "Victor"}, {"第一名", "first places"}, &账号信息::cj, {10, 20, 50, 100, 200}},
    {{"身经百战", "Veteran"}, {"前四名", "top fours"}, &账号信息::sc, {20, 50, 100, 200, 400}},
    {{"碎片收藏家", "Spirit Collector"}, {"英灵碎片", "spirit"}, &账号信息::ljsp, {10, 30, 100, 300, 600}},
    {{"星能富豪", "Star Tycoon"}, {"星能", "stars"}, &账号信息::ljxn, {1000, 2000, 4000, 8000, 16000}},
    {{"抽奖达人", "Lucky Drawer"}, {"抽奖", "draws"}, &账号信息::ljcj, {50, 100, 200, 400, 800}},
    {{"积极反馈", "Good Critic"}, {"平衡投票", "votes"}, &账号信息::ljjy, {20, 50, 100, 200, 400}}};

struct 局内成就 {
    Words 名称, 解锁提示, 效果;
};
// The row index is the perk's number: it is saved in 成就激活设置存档 and added to 局内起点 to find the state.
// Moving a row would turn a saved perk into another one. The Chinese name also finds the icon, so
// the two change together.
constexpr 局内成就 局内成就表[21] = {
    {{"礼盒收藏家", "Gift Collector"}, {"一局获得三次幸福礼盒", "Take the gift box three times in a match"},
        {"遗物支援30%出现幸福礼盒", "Gift box offered 30%"}},
    {{"大满贯", "Grand Slam"}, {"从开始到结束全部取得胜利", "Win every fight of a match"},
        {"连胜金币上限+10", "Win streak gold cap +10"}},
    {{"卧薪藏胆", "Comeback"}, {"连败15回合后，最终取得胜利", "Win after 15 losses in a row"},
        {"连败金币上限+10", "Loss streak gold cap +10"}},
    {{"装备大师", "Gear Master"}, {"所有装备都至少穿戴一次", "Wear every gear once"},
        {"装备支援可免费刷新一次", "One free gear refresh"}},
    {{"遗物大师", "Relic Master"}, {"所有遗物都至少使用一次", "Use every relic once"},
        {"遗物支援可免费刷新一次", "One free relic refresh"}},
    {{"孤胆英雄", "Lone Hero"}, {"一局战胜过所有玩家", "Beat all seven in a match"}, {"连胜伤害提升", "More streak damage"}},
    {{"生存者", "Survivor"}, {"一局战斗到三十回合", "Reach round 30"}, {"21回合起每回合生命+1", "+1 life a round from round 21"}},
    {{"快速收割", "Quick Reaper"}, {"开局2秒内击杀敌人", "Defeat a hero within 2 s"}, {"大招伤害+10%", "Ultimate +10%"}},
    {{"遗宝探索者", "Treasure Hunter"}, {"一局获得三次七星遗宝", "Take the star treasure three times in a match"},
        {"遗物支援30%出现七星遗宝", "Star treasure offered 30%"}},
    {{"不败传说", "Unbeaten"}, {"与对手打成平局", "End a fight in a draw"}, {"平局获得500金币", "+500 gold for a draw"}},
    {{"命悬一线", "By a Thread"}, {"生命为1时取得胜利", "Win with 1 life left"},
        {"生命到过1后每回合每遗物+2", "Once at 1 life: +2/relic/round"}},
    {{"隐身者", "Ghost"}, {"不击杀任何敌人获得前四", "Top 4 without a kill"}, {"伤害提升时间提前2秒", "Damage ramp 2 s earlier"}},
    {{"均衡大师", "Balanced"}, {"八个流派各获得10张不同卡", "10 different cards in eight schools"},
        {"满10张卡的流派伤害+5%", "10 of a school: damage +5%"}},
    {{"速战速决", "Blitz"}, {"13回合内取得胜利", "Win within 13 rounds"}, {"对手生命-1", "Opponents -1 life"}},
    {{"认真一击", "Serious Blow"}, {"单次伤害超过4000", "One hit above 4000"}, {"暴击率+3%", "Crit +3%"}},
    {{"生存大师", "Healthy"}, {"败过三次仍以50生命获胜", "Win with 50 life after 3 losses"}, {"初始生命+5", "Start life +5"}},
    {{"家财万贯", "Wealthy"}, {"20回合时获得12000金币", "12000 gold by round 20"}, {"利息上限+10", "Interest cap +10"}},
    {{"资源富翁", "Resourceful"}, {"一次战斗获得200流派金币", "200 school gold in a fight"},
        {"战斗金币+20%", "Battle gold +20%"}},
    {{"bug发明家", "Bug Inventor"}, {"一场战斗连续读档10次", "Reload one match 10 times"}, {"随机皮肤", "Random skin"}},
    {{"连环杀手", "Serial Killer"}, {"亲自淘汰5名对手", "Eliminate 5 opponents"}, {"淘汰对手生命+2", "Elimination: +2 life"}},
    {{"超大的", "Huge"}, {"生命上限超过15000", "Max life above 15000"}, {"角色生命上限+70", "Hero life +70"}},
};

constexpr engine::Color 青色{"#8AFAF4"}, 金色{"#FAE98A"}, 白色;

// The controller's list has two entries for each achievement outside matches, then one for each inside.
constexpr int 局内起点 = 成就号::状态起点;

// Achievements are announced by the Chinese name, which their icon has, too.
const 局内成就* 查找局内成就(const std::string& 名称)
{
    // The search compares with the Chinese name even when English is displayed. Callers get null
    // for an unknown name and fall back to the text they were given.
    const auto* row = std::ranges::find_if(局内成就表, [&](const 局内成就& 成就) { return 名称 == 成就.名称.chinese; });
    return row == std::end(局内成就表) ? nullptr : row;
}

// The list's first children take its first places.
void 按顺序排列(engine::Node& list)
{
    // The positions are copied before the first one is written, as the loop below would otherwise
    // overwrite places still to be handed out.
    std::vector<engine::Vec3> places;
    for (engine::Node* cell : list.children)
        places.push_back(cell->position);
    // Higher y comes first, then smaller x: (0, 0), (100, 0), (0, -50) reads as two cells above
    // and one below. Cells of one row need exactly the same y.
    std::sort(places.begin(), places.end(), [](auto a, auto b) { return a.y != b.y ? a.y > b.y : a.x < b.x; });
    for (std::size_t i = 0; i < places.size(); ++i)
        list.children[i]->position = places[i];
}

const Words 未激活{"- 未激活 -", "- inactive -", 40, 25}, 未选择{"- 未选择 -", "- inactive -", 40, 25};

} // namespace

std::string 局内成就名称(const std::string& 名称)
{
    const 局内成就* 成就 = 查找局内成就(名称);
    return 成就 ? 双语(成就->名称) : 名称;
}

std::string 局内成就简介(const std::string& 名称, const std::string& 中文简介)
{
    const 局内成就* 成就 = 查找局内成就(名称);
    // Without a complete list the counted cells are left as they are.
    return 成就 ? 双语(中文简介.c_str(), 成就->解锁提示.english) : 中文简介;
}

VKR_00_主页面成就预制体::VKR_00_主页面成就预制体(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击自身(); };
}

void VKR_00_主页面成就预制体::设置自身局外展示内容模块(
    const Sprite* 局外成就图片, const std::string& 名称, int 当前数值, int 编号)
{
    // The constructor gave each cell a click handler for perks; a counted one can't be switched
    // on, so it is removed.
    on_click = nullptr;
    成就名称.font_size = 双语(35, 20);
    state = "counted";
    int level = 0;
    if (编号 >= 0 && 编号 < std::ssize(局外成就表)) {
        const auto& steps = 局外成就表[编号].阶段;
        // upper_bound counts the steps already reached. A count of 20 against 10, 20, 50, 100, 200
        // gives level 2, the text (20/50) and a bar at 0.4. At level 5 there is no next step, so
        // the lines below test for it before reading steps[level].
        level = int(std::ranges::upper_bound(steps, 当前数值) - std::begin(steps));
        完成进度.text = level == 5 ? "MAX" : "(" + std::to_string(当前数值) + "/" + std::to_string(steps[level]) + ")";
        进度条.fill = level == 5 ? 1 : float(当前数值) / float(steps[level]);
        写(效果说明, 局外成就表[编号].计数名称);
    }
    成就名称.text = 名称 + (level == 0 ? "" : level == 5 ? " Max" : " " + std::to_string(level));
    底部.color = level >= 3 ? 金色 : 青色;
    if (level == 0)
        底部.color.a = 0;
    成就图片.sprite = 局外成就图片;
    // The panel adds this level to its sum, so a refill has to start from zero or the levels count
    // twice.
    成就总调用返回->局外等级提升(level);
}

void VKR_00_主页面成就预制体::设置自身模块图片名称(
    const Sprite* 图片, const std::string& 名称, int 激活状态, const std::string& 提示内容, int 位置几)
{
    bool open = 激活状态 > 0;
    // Refilling also drops the selection. 恢复局内成就 must therefore run after it and relies on this
    // flag being false.
    激活判定 = false;
    显示选中(false);
    成就编号位置几 = 位置几;
    成就名称.text = open ? 名称 : "";
    成就名称.font_size = 双语(35, 20);
    完成进度.text = open ? "" : 提示内容;
    完成进度.font_size = 双语(22, 18);
    完成进度.position = {0, open ? -119.0f : -85.0f};
    底部.color = 青色;
    底部.active = open;
    state = open ? "" : "locked";
    效果说明.text = open ? 双语(局内成就表[位置几].效果) : "";
    alpha = open ? 1 : 0.65f;
    // A locked perk takes no input, which keeps it from being activated by a click.
    takes_input = open;
    成就图片.sprite = 图片;
}

void VKR_00_主页面成就预制体::显示选中(bool on)
{
    激活判定 = on;
    点击状态显示关闭.color = on ? 青色 : 白色;
    点击状态显示关闭.material = on ? engine::Material{"选中", {}} : engine::Material{};
}

void VKR_00_主页面成就预制体::初始化激活()
{
    // The panel ignores a perk when both places are taken, but the cell would be marked all the
    // same. Callers have to make sure that a place is free.
    成就总调用返回->玩家点击激活了局内编号几(成就编号位置几);
    显示选中(true);
}

void VKR_00_主页面成就预制体::点击自身()
{
    if (成就总调用返回->总督调用->当前有存档判定)
        return 弹出提示(提示语::存档中不可调整成就);
    if (激活判定) {
        点击声();
        成就总调用返回->玩家点击取消了局内编号几(成就编号位置几);
        return 显示选中(false);
    }
    // Two active perks are the limit: a third click shakes the counter and changes nothing.
    if (成就总调用返回->当前激活局内成就数量 > 1) {
        成就总调用返回->统计抖动.restart();
        return 错误声();
    }
    播放界面音效("音效/成就激活", 0.5f);
    初始化激活();
}

void VKR_主界面_成就::外部根据时机调用()
{
    局外成就累计等级 = 0;
    写(局外成就提示变化, 未激活);
    写(局内1成就提示变化, 未选择);
    写(局内2成就提示变化, 未选择);
    局外激活显示提示.active = 局内激活显示1提示.active = 局内激活显示2提示.active = false;
    // Just the displayed places are emptied here. The saved slots stay, as 恢复局内成就 reads them at
    // the end of the update.
    局内1现编号是 = 局内2现编号是 = -1;
    // The navigation is told differences, so the old number is taken back in one go. With two
    // perks active it gets -2, then +1 for each that is restored.
    常规导航->局外激活数量(-std::exchange(当前激活局内成就数量, 0));
    显示局内数量();
    设置所有成就更新();
}

void VKR_主界面_成就::设置所有成就更新()
{
    for (engine::Text* mark : {&局外激活显示提示, &局内激活显示1提示, &局内激活显示2提示})
        写(*mark, {"激活！", "Act！", 35, 27});
    const auto& states = 总督调用->当前成就状态情况;
    // A list that is too short counts as not ready: perks are then shown locked, with state 0,
    // instead of reading past its end.
    bool complete = states.size() >= 局内起点 + 局内预制体更新.size();
    for (int i = 0; complete && i < 局外预制体更新.size(); ++i) {
        const 局外成就& row = 局外成就表[i];
        if (states[2 * i] > 0)
            局外预制体更新[i].send_to_back();
        局外预制体更新[i].设置自身局外展示内容模块(
            load<Sprite>(std::string("成就/") + row.名称.chinese), 双语(row.名称), 总督调用->本局帐号信息.*row.计数, i);
    }
    for (int i = 0; i < 局内预制体更新.size(); ++i) {
        const 局内成就& row = 局内成就表[i];
        int state = complete ? states[局内起点 + i] : 0;
        if (state == 1)
            局内预制体更新[i].send_to_back();
        局内预制体更新[i].设置自身模块图片名称(
            load<Sprite>(std::string("成就/") + row.名称.chinese), 双语(row.名称), state, 双语(row.解锁提示), i);
    }
    // Places follow the order of children, so sorting comes after the loops that move unlocked
    // cells.
    按顺序排列(局外列表);
    按顺序排列(局内列表);
    恢复局内成就();
}

// A stored perk that is not unlocked, or stands in both places, is dropped.
void VKR_主界面_成就::恢复局内成就()
{
    auto& slots = 总督调用->成就激活设置存档;
    // Activation writes to the same slots, so they are copied and cleared first. A stored 5 and 5
    // ends as 5 and -1, because the second finds the cell already selected; a stored -1 and 7
    // moves 7 to the first slot.
    engine::Array<int, 2> stored{{slots[1], slots[2]}};
    slots[1] = slots[2] = -1;
    for (int perk : stored)
        if (perk >= 0 && perk < 局内预制体更新.size() && 总督调用->当前成就状态情况.get(局内起点 + perk) == 1
            && !局内预制体更新[perk].激活判定)
            局内预制体更新[perk].初始化激活();
}

void VKR_主界面_成就::玩家初始化成就情况()
{
    hide(延迟显示);
    延迟显示.takes_input = true;
    tween(延迟显示).fade(1, 0.5).delay(0.3);
}

void VKR_主界面_成就::显示局内数量()
{
    局内成就统计.text = 双语("局内成就:(", "Achmt:(") + std::to_string(当前激活局内成就数量) + "/2)";
}

void VKR_主界面_成就::玩家点击激活了局内编号几(int 编号)
{
    // The first place is filled whenever it is free, even if the second is taken.
    bool first = 局内1现编号是 == -1;
    if (编号 < 0 || (!first && 局内2现编号是 != -1))
        return;
    (first ? 局内1现编号是 : 局内2现编号是) = 编号;
    总督调用->成就激活设置存档[first ? 1 : 2] = 编号;
    ++当前激活局内成就数量;
    显示局内数量();
    (first ? 动画2 : 动画3).restart();
    (first ? 局内激活显示1提示 : 局内激活显示2提示).active = true;
    const Words& effect = 局内成就表[编号].效果;
    写(first ? 局内1成就提示变化 : 局内2成就提示变化, {effect.chinese, effect.english, 40, 25});
    常规导航->局外激活数量(1);
}

void VKR_主界面_成就::玩家点击取消了局内编号几(int 编号)
{
    // Removing the first perk doesn't move the second one up; the gap is filled by the next
    // activation.
    for (int slot : {1, 2}) {
        int& shown = slot == 1 ? 局内1现编号是 : 局内2现编号是;
        if (shown != 编号)
            continue;
        shown = 总督调用->成就激活设置存档[slot] = -1;
        --当前激活局内成就数量;
        显示局内数量();
        (slot == 1 ? 局内激活显示1提示 : 局内激活显示2提示).active = false;
        写(slot == 1 ? 局内1成就提示变化 : 局内2成就提示变化, 未选择);
        常规导航->局外激活数量(-1);
    }
}

void VKR_主界面_成就::局外等级提升(int 提升等级)
{
    // Called once for each counted cell in a refill: levels 2 and 5 make 7. The controller gets
    // the running sum each time and so ends with the total.
    局外成就累计等级 += 提升等级;
    std::string total = std::to_string(局外成就累计等级);
    局外激活显示提示.active = 局外成就累计等级 > 0;
    局外成就统计.text = 双语("局外成就: Lv", "OOG: Lv") + total;
    写(局外成就提示变化, 未激活);
    if (局外成就累计等级 > 0)
        局外成就提示变化.text = 双语("结算星能+", "Settle star+") + total + 双语("，排位双倍", ", ranked x2");
    动画1.restart();
    总督调用->局外成就等级 = 局外成就累计等级;
}

VKR_06_成就完成提示::VKR_06_成就完成提示(engine::Node* parent, std::string name) : Node(parent, std::move(name)) { hide(*this); }

void VKR_06_成就完成提示::设置显示遗物(const std::string& _成就名称)
{
    // There is room for one waiting name. If B and then C arrive while A is showing, C replaces B
    // and is shown next.
    下一个成就名称 = _成就名称;
    if (当前正在播放数量 == 0)
        start(&VKR_06_成就完成提示::播放);
}

engine::Routine VKR_06_成就完成提示::播放()
{
    ++当前正在播放数量;
    while (!下一个成就名称.empty()) {
        // Taking the name empties the field, so the loop ends unless another arrives during the
        // five seconds of waiting below.
        std::string shown = std::exchange(下一个成就名称, "");
        播放场景音效("音效/获得成就");
        成就图片.sprite = load<Sprite>("成就/" + shown);
        成就名称text.text = 局内成就名称(shown);
        底部设置长度.size = {100, 155};
        tween(底部设置长度).resize({800, 155}, 0.5);
        展开动画.restart();
        tween(*this).fade(1, 0.5);
        co_await wait(4.5);
        tween(*this).fade(0, 0.5);
        co_await wait(0.5);
    }
    --当前正在播放数量;
}

void VKR_06_成就完成提示::收起()
{
    // A stopped routine doesn't reach its own decrement, so the counter is set to 0 by hand;
    // otherwise 设置显示遗物 would not start it again.
    stop(&VKR_06_成就完成提示::播放);
    当前正在播放数量 = 0;
    下一个成就名称.clear();
    // A fade still running could bring the hidden announcement back, so the tweens are ended
    // before hiding.
    engine::kill_tweens(*this);
    hide(*this);
}

void VKR_06_成就完成提示::测试显示()
{
    设置显示遗物("积极反馈");
    设置显示遗物("积极反馈");
}
