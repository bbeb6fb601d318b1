/*
 * Deals the row of shop cards and switches the panel between the cards, the statistics and its
 * folded state. Dealing goes through 放上卡牌, which writes card, level and sold flag into the arrays
 * of 全局总管部署调用 and then has 显示出售卡牌 draw from them; a loaded match is drawn from the same arrays
 * without a new deal. The draws compare a candidate with the row so far to keep its cards
 * different. 隐藏 tells whether the panel is folded, and opening a tab while it is set unfolds the
 * panel first.
 */
#include "cards/shop_row.h"

#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/layout.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "hud/statistics_board.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/hub.h"
#include "modes/referee_offers.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"

namespace {

const engine::Color 选中颜色{77 / 255.0f, 47 / 255.0f, 0}, 未选颜色{0, 0, 0};
constexpr float 收起距离 = 400;

} // namespace

void VKR_卡牌展开模块控制::created()
{
    for (int i = 0; i < 四张卡牌控制.size(); ++i) {
        auto& 位置 = 四张卡牌控制[i];
        位置.当前卡牌是位置几 = i;
        // The reference names the element of the row and not the loop variable's own storage, so
        // it stays valid after the loop.
        位置.on_click = [&位置] { 位置.点击卡牌获得技能(); };
    }
    左侧卡牌显示按钮控制.on_click = [this] { 外部点击卡牌界面(); };
    右侧数据显示按钮控制.on_click = [this] { 点击数据统计(); };
    隐藏显示按钮图标.on_click = [this] { 点击隐藏or展开显示(); };
    底部装饰.active = 数据统计最外部控制.active = false;
}

void VKR_卡牌展开模块控制::started()
{
    // The height is taken before any folding; 展开, 收起 and 升起比例 all measure from it.
    展开高度 = position.y;
    each_frame(&VKR_卡牌展开模块控制::让出竞技场);
}

// This relies on the scene numbering: the arenas must come at the end, from 竞技场一 on.
bool VKR_卡牌展开模块控制::在竞技场() const { return 当前所在场景 >= 竞技场一; }

// Gives 1 when fully up and 0 when folded: 100 below the raised height is 1 - 100 / 400 = 0.75.
float VKR_卡牌展开模块控制::升起比例() const { return 1 - (展开高度 - position.y) / 收起距离; }

// In an arena the tabs step down onto the awning, out of the fighters' way, and the relics climb above the opponent's panel.
void VKR_卡牌展开模块控制::让出竞技场()
{
    constexpr float 页签下移 = 90, 遗物上移 = 790;
    页签.position.y = 在竞技场() ? -页签下移 : 0;
    // Positions are worked out from the layout in each frame, never from the last position, so the
    // shifts do not add up.
    const engine::Vec2 提示位置 = engine::laid_out(提示显示), 箭头旁{452, 572};
    提示显示.position = 在竞技场() ? 箭头旁 : 提示位置; // above the arrow it would lie on the fighters
    // The simplified layout enlarges the row. Four cards have no room for that, and the relics keep their place.
    constexpr float 平常大小 = 0.6f;
    // At a scale of 0.75 放大 is 1.25. Three cards grow with it, while four get 1 / 1.25 = 0.8 and
    // keep their ordinary size. The relic position is divided by the same growth to cancel it.
    const float 放大 = scale.x / 平常大小, 内容放大 = 四张卡牌控制[3].active ? 1 : 放大;
    卡牌显示控制.scale = 锁定判定->锁定卡牌表现.scale = engine::Vec3{1, 1, 1} * (内容放大 / 放大);
    const engine::Vec2 遗物原位 = engine::laid_out(遗物位置);
    遗物位置.position = {遗物原位.x / 内容放大, (遗物原位.y + (在竞技场() ? 遗物上移 : 0)) / 内容放大};
    遗物位置.state = 在竞技场() ? "arena" : "";
    // A fourth card needs the room of that panel.
    全局总管部署调用->左下角角色信息控制->state = 四张卡牌控制[3].visible() ? "crowded out" : "";
}

void VKR_卡牌展开模块控制::点击抖动卡牌(bool 是否触发刷新机制)
{
    if (是否触发刷新机制)
        触发刷新遗物();
    // The comparison starts from an empty row, so a card of the old row may come again but none
    // comes twice in the new one.
    本排卡牌 本排 = engine::filled<卡牌字典, 4>(无卡牌);
    for (int i = 0; i < 四张卡牌控制.size(); ++i) {
        // The flags of inactive places are cleared too, since 读档卡牌状态 counts all of them.
        全局总管部署调用->当前卡牌购买状态记录[i] = false;
        if (!四张卡牌控制[i].active)
            continue;
        本排[i] = 抽取不同的卡(本排);
        // The gift is offered for the first place only, while the row holds nothing else it could
        // repeat; the later draws then avoid it.
        if (i == 0)
            本排[i] = 巅峰之旅赠送传奇卡(本排[i]);
        放上卡牌(i, 本排[i]);
    }
}

void VKR_卡牌展开模块控制::触发刷新遗物()
{
    auto& 总督 = *全局总管部署调用;
    for (int 遗物位置 = 0; 遗物位置 < 3; ++遗物位置) {
        // The relic works in as many cases of a hundred as its value says: with 20, the draws from
        // 80 to 99 pass.
        if (总督.持有遗物(0, 遗物位置) != 遗物::诡异刷新球 || engine::random(0, 100) < 100 - 遗物数值(遗物::诡异刷新球))
            continue;
        播放场景音效(调用脚本::UI装备触发音效共用, 0.5f);
        锁定判定->设置遗物次数(遗物位置, 1);
        ++总督.诡异刷新球累计获得刷新次数;
        锁定判定->刷新状态调整();
    }
    if (总督.杜苟刷新提升概率 >= 1)
        总督.设置当前杜苟的概率(总督.杜苟当前概率 + 总督.杜苟刷新提升概率, 总督.杜苟当前空选概率);
}

// None when the pool has too few different cards left for this player.
卡牌字典 VKR_卡牌展开模块控制::抽取不同的卡(const 本排卡牌& 已有) const
{
    // Drawing again on a repeat keeps the pool's own odds for the remaining cards; the limit ends
    // the search when nearly all that is left is already in the row.
    for (int 次数 = 0; 次数 < 300; ++次数) {
        卡牌字典 卡牌 = 锁定判定->获取当前随机卡(false, 0, 0, false);
        if (卡牌 == 无卡牌 || std::find(已有.begin(), 已有.end(), 卡牌) == 已有.end())
            return 卡牌;
    }
    return 无卡牌;
}

// Today's field may give a legendary card of the first mastered school, once in a match.
卡牌字典 VKR_卡牌展开模块控制::巅峰之旅赠送传奇卡(卡牌字典 抽到的卡)
{
    auto& 总督 = *全局总管部署调用;
    if (总督.当日巅峰之旅 != 愉悦领域 || 总督.巅峰之旅累积次数 != 0)
        return 抽到的卡;
    const auto& 经验 = 锁定判定->所有玩家流派等级[0];
    auto 精通 = std::find_if(经验.begin(), 经验.end(), [](int 数值) { return 数值 >= 40; });
    if (精通 == 经验.end())
        return 抽到的卡;
    // The chance is used up here, even if the player turns out to own both cards and keeps the one
    // drawn.
    总督.巅峰之旅累积次数 = 1;
    // The upper bound is not drawn, so this gives 21 or 22, and 43 minus it is the other one.
    const int 流派 = int(精通 - 经验.begin()), 先看 = engine::random(21, 23);
    for (int 技能几 : {先看, 43 - 先看})
        if (锁定判定->返回玩家该张卡牌的技能等级(0, {流派, 技能几}) == 0)
            return {流派, 技能几};
    return 抽到的卡;
}

void VKR_卡牌展开模块控制::放上卡牌(int 位置几, 卡牌字典 卡牌)
{
    auto& 总督 = *全局总管部署调用;
    // The arrays are filled first because 显示出售卡牌 takes card, level and flag from them.
    总督.当前显示出售卡牌情况[位置几] = 卡牌;
    总督.出售卡牌等级[位置几] = 锁定判定->返回玩家该张卡牌的技能等级(0, 卡牌);
    总督.当前卡牌购买状态记录[位置几] = false;
    显示出售卡牌(位置几);
    if (总督.点灵成金 >= 1 && 是卡牌(卡牌) && !是普通(卡牌.卡牌技能几))
        触发点灵成金();
}

void VKR_卡牌展开模块控制::显示出售卡牌(int 位置几)
{
    const auto& 总督 = *全局总管部署调用;
    const 卡牌字典 卡牌 = 总督.当前显示出售卡牌情况[位置几];
    auto& 位置 = 四张卡牌控制[位置几];
    if (!是卡牌(卡牌)) {
        // The code -1 keeps later price refreshes away from an empty place.
        位置.当前卡牌流派代号 = 位置.当前卡牌流派技能代号 = -1;
        return 位置.设置成空卡牌状态();
    }
    位置.刷新卡牌(卡牌.卡牌流派, 卡牌.卡牌技能几, 总督.出售卡牌等级[位置几]);
    if (!总督.当前卡牌购买状态记录[位置几])
        return;
    // The stored level dates from the deal, before the purchase, so the bought level is added for
    // the lamps.
    ++位置.当前卡牌等级;
    位置.已售馨显示();
}

void VKR_卡牌展开模块控制::抖动卡牌显示传奇卡()
{
    播放场景音效("音效/传奇卡牌刷新", 0.5f);
    本排卡牌 本排 = engine::filled<卡牌字典, 4>(无卡牌);
    for (int i = 0; i < 四张卡牌控制.size(); ++i) {
        if (!四张卡牌控制[i].active)
            continue;
        本排[i] = 抽取不同的传奇卡(本排);
        放上卡牌(i, 本排[i]);
    }
}

卡牌字典 VKR_卡牌展开模块控制::抽取不同的传奇卡(const 本排卡牌& 已有) const
{
    engine::List<卡牌字典> 可选;
    for (int 流派 : 全局总管部署调用->当前可用流派)
        for (int 技能几 : {21, 22}) {
            卡牌字典 卡牌 = 锁定判定->玩家的卡牌(0, {流派, 技能几});
            if (!锁定判定->不发给玩家(0, 卡牌, false) && std::find(已有.begin(), 已有.end(), 卡牌) == 已有.end())
                可选.add(卡牌);
        }
    // With no legendary card left to offer, the place becomes empty.
    return 可选.empty() ? 无卡牌 : engine::pick(可选);
}

void VKR_卡牌展开模块控制::原地刷新卡牌()
{
    // This is a reference to the shared row, so each replacement is already seen by the next draw.
    本排卡牌& 本排 = 全局总管部署调用->当前显示出售卡牌情况;
    for (int i = 0; i < 四张卡牌控制.size(); ++i) {
        auto& 位置 = 四张卡牌控制[i];
        if (!位置.active)
            continue;
        const int 技能几 = 位置.当前卡牌流派技能代号;
        const bool 不能再升级 = 是传说(技能几) || 锁定判定->不发给玩家(0, 本排[i], false) || 本排[i] == 无卡牌;
        // A card that can still rise is put back as it is, which updates its level and makes it
        // buyable again. A replacement is compared with the whole row, including the card it
        // replaces.
        放上卡牌(i, 不能再升级 ? 抽取不同的卡(本排) : 本排[i]);
    }
}

void VKR_卡牌展开模块控制::更换卡牌(int 位置几) { 放上卡牌(位置几, 抽取不同的卡(全局总管部署调用->当前显示出售卡牌情况)); }

// Every rare or legendary card dealt pays, a little less each time in a round.
void VKR_卡牌展开模块控制::触发点灵成金()
{
    auto& 总督 = *全局总管部署调用;
    // The count is raised after paying, so with a value of 30 the first card of the round pays 30
    // and the third 28. The deduction stops at 20.
    const int 金币 = 遗物数值(遗物::点灵成金) - 总督.点灵成金本轮累计次数;
    总督.战况(0).玩家总经济 += 金币;
    总督.点灵成金累计获得金币 += 金币;
    锁定判定->刷新金币和利息(金币, true);
    总督.记入擂台数据(擂台数据::额外金币, 金币);
    if (总督.点灵成金本轮累计次数 < 20)
        ++总督.点灵成金本轮累计次数;
}

void VKR_卡牌展开模块控制::读档卡牌状态()
{
    const auto& 总督 = *全局总管部署调用;
    // In mouse mode one pick ends the offer, so a single sold card empties the row after loading.
    if (总督.鼠模式() && std::ranges::count(总督.当前卡牌购买状态记录, true) > 0)
        return 所有卡牌设置为空();
    当前卡牌为空 = false;
    for (int i = 0; i < 四张卡牌控制.size(); ++i)
        if (四张卡牌控制[i].active)
            显示出售卡牌(i);
}

void VKR_卡牌展开模块控制::判断是否全部售馨()
{
    for (auto& 位置 : 四张卡牌控制)
        if (位置.active && !位置.已售馨判定)
            return;
    for (auto& 位置 : 四张卡牌控制) // a double click must not buy a card that nobody has seen yet
        位置.restart(&VKR_获得技能卡牌控制::延迟可以购买);
    点击抖动卡牌(true);
}

void VKR_卡牌展开模块控制::刷新价格判定()
{
    for (int i = 0; i < 四张卡牌控制.size(); ++i)
        if (四张卡牌控制[i].active)
            四张卡牌控制[i].刷新费用显示等(i);
}

void VKR_卡牌展开模块控制::所有卡牌设置为空()
{
    当前卡牌为空 = true;
    for (auto& 位置 : 四张卡牌控制)
        位置.设置成空卡牌状态();
}

void VKR_卡牌展开模块控制::设置成三张卡牌选择() { 排列卡牌({-650, -100, 450}, -250, -100); }
void VKR_卡牌展开模块控制::设置成四张卡牌选择() { 排列卡牌({-800, -300, 200, 700}, 0, 0); }

void VKR_卡牌展开模块控制::排列卡牌(std::initializer_list<float> 各张位置, float 按钮列位置, float 鼠鼠刷新位置)
{
    // The number of positions given decides how many cards are on sale; the places beyond it are
    // switched off and later skipped when dealing.
    锁定判定->出售张数 = int(各张位置.size());
    for (int i = 0; i < 四张卡牌控制.size(); ++i) {
        四张卡牌控制[i].active = i < 锁定判定->出售张数;
        if (四张卡牌控制[i].active)
            四张卡牌控制[i].position = {各张位置.begin()[i], 0};
    }
    刷新_随机_锁定列控制.position.x = 按钮列位置;
    锁定判定->锁定卡牌表现.state = 四张卡牌控制[3].active ? "four" : "";
    鼠鼠刷新显示控制->position.x = 鼠鼠刷新位置;
    点击卡牌展开();
}

void VKR_卡牌展开模块控制::选中页签(const engine::Image* 选中)
{
    // A null argument matches neither button, which is how 收起 clears both.
    for (auto* 按钮 : {&左侧卡牌显示按钮控制, &右侧数据显示按钮控制}) {
        按钮->color = 按钮 == 选中 ? 选中颜色 : 未选颜色;
        按钮->state = 按钮 == 选中 ? "chosen" : "";
    }
}

void VKR_卡牌展开模块控制::点击卡牌展开()
{
    if (隐藏) {
        // 展开 has cleared 隐藏 and opened a tab by the time this returns, so going on would only
        // repeat the work.
        点击隐藏or展开显示(); // which shows this tab
        engine::tween(左侧卡牌显示按钮控制).shake(0.5, {.strength = {5, 5, 0}});
        return;
    }
    if (锁定判定->锁定判定) {
        锁定判定->锁定卡牌表现.active = true;
        锁定判定->挂锁动效.restart();
    }
    选中页签(&左侧卡牌显示按钮控制);
    卡牌显示控制.active = true;
    隐藏数据统计();
    for (auto& 位置 : 四张卡牌控制)
        if (位置.active)
            位置.动效.restart();
}

void VKR_卡牌展开模块控制::点击数据统计()
{
    // Unlike the card tab this does not return: unfolding normally opens the cards, and the steps
    // below then change to the statistics.
    if (隐藏) {
        点击隐藏or展开显示();
        engine::tween(右侧数据显示按钮控制).shake(0.5, {.strength = {5, 5, 0}});
    }
    锁定判定->锁定卡牌表现.active = false;
    数据面板控制P1->点击数据统计界面展开();
    数据面板控制P2->点击数据统计界面展开();
    外部统计调用设置->设置为正常数值显示();
    选中页签(&右侧数据显示按钮控制);
    卡牌显示控制.active = false;
    数据统计最外部控制.active = true;
    数据统计最外部控制.alpha = 0;
    数据统计最外部控制.position = {0, -150};
    engine::tween(数据统计最外部控制).fade(1, 0.3);
    engine::tween(数据统计最外部控制).move_y(0, 0.2);
}

void VKR_卡牌展开模块控制::隐藏数据统计()
{
    数据面板控制P1->关闭数据持续统计功能();
    数据面板控制P2->关闭数据持续统计功能();
    数据统计最外部控制.active = false;
}

void VKR_卡牌展开模块控制::点击隐藏or展开显示()
{
    // The old value is passed before it flips: true means that the panel is about to unfold.
    全局总管部署调用->流派信息获取->隐藏显示流派显示(隐藏);
    轻点击声(0.5f);
    隐藏 ? 展开() : 收起();
}

void VKR_卡牌展开模块控制::展开()
{
    auto &左侧面板 = *全局总管部署调用->左下角角色信息控制, &右侧面板 = *全局总管部署调用->右下角角色信息控制;
    // The flag must fall before a tab is opened at the end, or that tab would find the panel
    // folded and toggle it again.
    隐藏 = false;
    提示显示.active = true;
    底部装饰.active = false;
    隐藏显示按钮图标.state = "";
    锁定判定->锁定卡牌表现.active = 锁定判定->锁定判定;
    engine::tween(*this).move_y(展开高度, 0.2);
    engine::kill_tweens(左侧面板);
    engine::kill_tweens(右侧面板);
    镜头控制调用[当前所在场景]->正常视角场地();
    // The cards take no clicks until the left panel has finished its half-second turn.
    卡牌显示控制.takes_input = false;
    engine::tween(左侧面板).rotate({0, 0, 0}, 0.5).then([this] { 卡牌显示控制.takes_input = true; });
    engine::tween(右侧面板).rotate({0, 0, 0}, 0.5);
    锁定判定->是OB状态 ? 点击数据统计() : 点击卡牌展开();
}

void VKR_卡牌展开模块控制::收起()
{
    auto &左侧面板 = *全局总管部署调用->左下角角色信息控制, &右侧面板 = *全局总管部署调用->右下角角色信息控制;
    隐藏 = true;
    提示显示.active = false;
    底部装饰.active = true;
    隐藏显示按钮图标.state = "folded";
    锁定判定->锁定卡牌表现.active = false;
    选中页签(nullptr);
    隐藏数据统计();
    卡牌显示控制.active = false;
    engine::kill_tweens(*this); // the way up takes longer, and would have the last word
    engine::tween(*this).move_y(展开高度 - 收起距离, 0.1);
    engine::kill_tweens(左侧面板);
    engine::kill_tweens(右侧面板);
    镜头控制调用[当前所在场景]->仰视场地();
    engine::tween(左侧面板).rotate({5, 0, 0}, 0.5);
    engine::tween(右侧面板).rotate({5, 0, 0}, 0.5);
}

void VKR_卡牌展开模块控制::隐藏卡牌获取显示()
{
    // The toggle is called only in the matching state, so repeated calls leave a folded panel
    // folded.
    if (!隐藏)
        点击隐藏or展开显示();
}

void VKR_卡牌展开模块控制::显示卡牌获取显示()
{
    if (隐藏)
        点击隐藏or展开显示();
}

void VKR_卡牌展开模块控制::外部点击卡牌界面()
{
    // The sound belongs to the player's click; code that opens the tab itself calls 点击卡牌展开
    // directly and stays silent here.
    轻点击声(0.75f);
    点击卡牌展开();
}
