/*
 * Settles a finished match and plays the results page. The rewards are drawn early into a flat
 * list and sent to the server; the page later reads that same list to credit and show them.
 * Control passes along a chain of routines: the reward routine ends by restarting the page's own,
 * which goes through achievements, battle record, points, cards, equipment and relics. Entry 0 of
 * the controller's player records, the player's own, feeds most of these steps.
 */
#include "staging/results.h"

#include "cards/catalogue.h"
#include "engine/resources.h"
#include "engine/store.h"
#include "lobby/achievements.h"
#include "lobby/rank_tiers.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/ranked_points.h"
#include "net/messages.h"
#include "staging/end_screens.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

#include <algorithm>

using engine::tween;

namespace {

using 物品::星能, 物品::英灵碎片;

} // namespace

// Called as soon as the server has the match, so that whoever closes the game before the results page has the rewards, too.
void VKR_07_结算基础奖励::设置本局胜利奖励情况()
{
    int 排名 = 总督调用->战况(0).出局排名第几;
    auto& 帐号 = 总督调用->本局帐号信息;
    // The comparisons add 1 or 0: cj counts first places, sc places among the first four.
    帐号.cj += 排名 == 1;
    帐号.sc += 排名 <= 4;
    // Fun matches do not advance the daily challenge and earn no bonus from it.
    双倍积分额外结算奖励 = 总督调用->匹配模式 ? 0 : 推进每日挑战(帐号, 排名, 总督调用->游戏本局玩家积分);
    抽取奖励(排名);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_JSJL", 奖励啥呢));
}

void VKR_07_结算基础奖励::抽取奖励(int 排名)
{
    int 倍数 = 总督调用->匹配模式 ? 1 : 2, 成就等级 = 总督调用->局外成就等级;
    engine::List<int> 道具池{0, 1, 2, 3, 4, 5, 6};
    // The list starts with the account, followed by pairs of kind and amount. The display routine
    // relies on this layout.
    奖励啥呢 = {总督调用->玩家登录账号ID};

    auto 加入 = [&](int 种类, int 数量) {
        奖励啥呢.add(种类);
        奖励啥呢.add(数量);
    };
    auto 加入道具 = [&](int 数量) {
        int 位置 = engine::random(0, 道具池.size());
        加入(道具池[位置], 数量);
        // Removing the drawn item keeps one match from giving the same item twice.
        道具池.remove_at(位置);
    };
    bool 是VIP = VIP判定 >= 1;
    // From ten counted matches a day on, the placing no longer matters: a ranked match gives 20 *
    // 2 = 40 star energy and one item.
    if (总督调用->今日累计战斗次数 >= 10) {
        加入(星能, 20 * 倍数);
        加入道具(1);
    } else if (排名 == 1) {
        // A ranked win with a roll of 40 and achievement level 3 gives 2 * (40 + 3) = 86.
        加入(星能, 倍数 * (engine::random(20, 60) + 成就等级));
        加入道具(倍数);
        加入道具(倍数 + 1);
        if (是VIP)
            加入道具(2 * 倍数);
        加入(英灵碎片, 倍数);
    } else if (排名 >= 5) {
        加入(星能, 倍数 * (engine::random(10, 30) + 成就等级));
        加入道具(倍数);
        if (是VIP)
            加入道具(倍数);
    } else {
        加入(星能, 倍数 * (engine::random(10, 40) + 成就等级));
        加入道具(倍数);
        if (是VIP)
            加入道具(engine::random(1, 3));
        加入(英灵碎片, 倍数);
    }
    // The division drops the account at the front: 9 entries are 4 rewards.
    奖励内容数量 = 奖励啥呢.size() / 2;
    // Index 2 is the amount of the first pair, so each branch above has to add the star energy
    // first.
    engine::store().advance_achievement("GU_XF_BP7_516", 奖励啥呢[2]);
}

void VKR_07_结算基础奖励::展示一项奖励(int 物品编号, int 数量, int 品质, int 翻倍)
{
    // Uses up the next free slot. At most six are needed: five for a VIP's first place and one for
    // the daily bonus.
    获奖预制体[当前奖励内容到几++].设置获得奖励内容(物品编号, 数量, 品质, 翻倍);
}

void VKR_07_结算基础奖励::排列奖励()
{
    constexpr float 格距 = 456;
    constexpr int 一行容纳 = 5;
    const int 数量 = 当前奖励内容到几;
    // Up to five rewards keep full size; six shrink the row to 5/6 so that it stays as wide as
    // five.
    const float 缩放 = float(一行容纳) / float(std::max(数量, 一行容纳));
    scale = {缩放, 缩放, 1};
    // Centres the row around 0: two rewards stand at -228 and 228.
    for (int i = 0; i < 数量; ++i)
        获奖预制体[i].position = {(float(i) - float(数量 - 1) / 2) * 格距, 0};
}

engine::Routine VKR_07_结算基础奖励::分别播放奖励展示()
{
    // The counter rises only at the end of this routine, so 0, 1 and 2 are the day's first three
    // matches.
    bool 是前三场 = 总督调用->今日累计战斗次数 <= 2;
    for (auto& 奖励 : 获奖预制体)
        奖励.active = false;
    当前奖励内容到几 = 0;
    for (int k = 0; k < 奖励内容数量; ++k) {
        int 种类 = 奖励啥呢[2 * k + 1], 数量 = 奖励啥呢[2 * k + 2];
        if (种类 == 星能)
            总督调用->获得星能(数量);
        else if (种类 == 英灵碎片)
            总督调用->英灵碎片增加(数量);
        else
            总督调用->玩家道具数量[种类] += 数量;
        展示一项奖励(种类, 数量, 种类 == 英灵碎片, 是前三场 ? 2 : 1);
    }
    if (双倍积分额外结算奖励) {
        总督调用->获得星能(双倍积分额外结算奖励);
        展示一项奖励(星能, 双倍积分额外结算奖励, 1, 1);
        // Cleared once paid, so that another run does not pay the bonus again.
        双倍积分额外结算奖励 = 0;
    }
    排列奖励();
    翻倍英文.active = 是前三场;
    co_await wait(是前三场 ? 3 : 2);
    // Hands over to the results page, which carries on with its own routine.
    奖励完成后返回继续->返回继续发放奖励();
    ++总督调用->今日累计战斗次数;
}

void VKR_07_结算画面代码::created()
{
    active = false;
    for (auto& 星星 : 该段位星级)
        星星.outline_color = engine::Color("#6E5A78");
    返回按钮.on_click = [this] {
        // Both buttons are locked, as either one leaves the page.
        返回按钮.interactable = 挑战擂主按钮.interactable = false; // the way back takes a while
        总督调用->恢复到主页面UI();
    };
    挑战擂主按钮.on_click = [this] {
        返回按钮.interactable = 挑战擂主按钮.interactable = false;
        总督调用->直接跳转至擂台赛界面();
    };
}

void VKR_07_结算画面代码::按顺序展示本轮战况()
{
    卡牌结算位置.active = 成就结算位置.active = 积分结算位置.active = 解锁新内容位置.active = false;
    本局拿卡展示位置.content.remove_spawned_children();
    本局拿卡展示位置.content.size.y = 0;
    本局拿卡展示位置.vertical = 1;
    返回按钮.active = 挑战擂主按钮.active = false;
    for (engine::Text* 一行 : {&胜负情况, &经济情况})
        一行->text.clear();
    卡牌说明.text = 双语("正在整理本局卡牌…", "Gathering your cards…");
    总督调用->显示提示->收起(); // it would cover the rewards, and the page lists the achievements itself
    显示积分说明();

    engine::hide(*登录页面初始);
    大主页面->active = true;
    engine::show(*大主页面);
    大主页面->position = {};
    大主页面->rotation = {};
    active = true;

    const 角色整局信息存储字典& 记录 = 总督调用->玩家全局信息存储[0];
    设置难度展示页面.设置显示角色及难度(总督调用->当前匹配难度等级, std::to_string(记录.hx1), std::to_string(记录.hx2), 记录.jsmc,
        总督调用->祈愿流派[0], 总督调用->本局转化流派[0]);
    int 名次 = 总督调用->战况(0).出局排名第几;
    名次text.text = 名次文字(名次);
    奖杯.active = 名次 <= 3;
    基础奖励模块.active = true;
    // The rest of the page waits for this routine, which calls 返回继续发放奖励 when it is done.
    基础奖励模块.restart(&VKR_07_结算基础奖励::分别播放奖励展示);
}

// Shows the page without a match: every player gets the same sample record, and the rewards are
// drawn as usual, including the message to the server.
void VKR_07_结算画面代码::测试展开效果模拟()
{
    const 角色整局信息存储字典 示例{.jsmc = "镰刀人",
        .hqkplpj = {1, 1, 5, 5, 1},
        .hqkpjnj = {1, 5, 5, 18, 21},
        .zbxz = {0, 1, 2, -1},
        .ywxz = {0, 1, 2},
        .hx1 = 1,
        .hx2 = 5,
        .jsjf = 1000};
    std::ranges::fill(总督调用->玩家全局信息存储, 示例);
    总督调用->战况(0) = {.当前角色名称 = 示例.jsmc};
    总督调用->判断本局解锁的新成就编号内容及名称 = {
        "孤胆英雄", "本场所有玩家均战胜过！", "快速收割", "开局2秒内击杀敌人", "连环杀手", "亲自淘汰5名对手～！"};
    基础奖励模块.设置本局胜利奖励情况();
    按顺序展示本轮战况();
}

void VKR_07_结算画面代码::显示战况()
{
    const 对局匹配数据字典& 战况 = 总督调用->战况(0);
    const int 回合 = 总督调用->玩家全局信息存储[0].jshh; // a room's match may have gone on without the player
    胜负情况.text =
        fmt::format(fmt::runtime(双语("战胜：{}      战败：{}", "{} won, {} lost")), 战况.当前玩家总胜次, 战况.当前玩家总败次);
    经济情况.text =
        fmt::format(fmt::runtime(双语("总经济：{}  卡牌经济：{}  结束回合：{}", "Gold earned: {}   In cards: {}   Rounds: {}")),
            战况.玩家总经济, 战况.玩家卡牌经济, 回合);
}

void VKR_07_结算画面代码::显示积分说明()
{
    积分说明.text = 总督调用->匹配模式 ? 双语("匹配对局不计积分", "A fun match changes no points")
                                       : 双语("正在结算积分…", "Counting your points…");
}

void VKR_07_结算画面代码::返回继续发放奖励() { restart(&VKR_07_结算画面代码::延迟更新结算信息); }

void VKR_07_结算画面代码::初始化内容()
{
    for (auto& 装备 : 装备设置)
        装备.active = false;
    for (auto& 遗物 : 遗物设置)
        遗物.active = false;
}

void VKR_07_结算画面代码::切换结算音乐()
{
    auto& 音乐 = *总督调用->控制背景音乐大小;
    // The new clip starts only after the old one has faded out. The callback keeps a reference to
    // the music source, which must outlive the fade.
    tween(音乐).value(&音乐.volume, 0, 0.5).then([&音乐] {
        音乐.clip = engine::load<engine::AudioClip>("音乐/结算");
        淡入音乐(音乐);
        音乐.play();
    });
}

engine::Routine VKR_07_结算画面代码::延迟更新结算信息()
{
    返回按钮.active = 挑战擂主按钮.active = false;
    初始化内容();
    切换结算音乐();
    co_await 展示成就();
    显示战况();
    co_await wait(1);

    // In the test version, 5000 points or more turn the match into a fun match, which skips the
    // change of points. This has to precede the note and the test below.
    if (总督调用->测试BATE版本 && 总督调用->游戏本局玩家积分 >= 5000)
        总督调用->匹配模式 = true;
    显示积分说明();
    if (!总督调用->匹配模式)
        co_await 展示积分变化();
    播放界面音效("音效/结算出现");
    卡牌说明.text = 获得的卡牌().empty() ? 双语("本局没有获得卡牌", "You took no cards in this match") : "";
    卡牌结算位置.active = true;
    co_await wait(1.5);

    // The player may leave from here on, while the cards are still being dealt.
    返回按钮.active = 返回按钮.interactable = 挑战擂主按钮.interactable = true;
    挑战擂主按钮.active = 总督调用->战况(0).出局排名第几 <= 3;
    co_await 展示获得卡牌();
    co_await 展示装备遗物();
    // Cleared only after the points are settled, since 计算积分变化 reads 天璇 from it.
    总督调用->当前道具使用情况 = {};
}

engine::Routine VKR_07_结算画面代码::展示成就()
{
    engine::List<std::string> 内容 = 总督调用->判断本局解锁的新成就编号内容及名称;
    co_await wait(1);
    if (内容.empty())
        co_return;
    // The list alternates name and description, so ten strings are five achievements; an even
    // limit keeps the pairs whole.
    内容.resize(std::min(内容.size(), 10));
    成就结算位置.active = true;
    成就结算位置.size = {100, 700};
    成就结算位置.展示成就(内容);
    // Longer lists stay longer: six strings wait seven seconds.
    co_await wait(内容.size() + 1);
}

namespace {

constexpr const char *得分颜色 = "#8CFFA8", *失分颜色 = "#FF9DB5", *不变颜色 = "#FFF2DA";

// The results call the two highest tiers by other names than the rest of the game.
constexpr const char* 段位名称[] = {"青铜", "白银", "黄金", "钻石", "紫钻", "王者", "巅峰王者", "绝世王者"};

void 播放级别音效(bool 是升级)
{
    if (是升级)
        播放第二讲解("音效/段位升级");
    else
        播放界面音效("音效/段位掉级");
}

} // namespace

int VKR_07_结算画面代码::计算积分变化()
{
    auto& 总督 = *总督调用;
    const 角色整局信息存储字典& 记录 = 总督.玩家全局信息存储[0];
    const 排位结算 结算 = 结算排位(总督.本局帐号信息, 总督.战况(0).出局排名第几, 记录.jsjf, 总督.返回角色编号(记录.jsmc),
        {总督.当前道具使用情况[物品::天璇] >= 1, 总督.牛模式()});
    首次第一.active = 结算.首次第一;
    双倍积分奖励中.active = 结算.双倍.has_value();
    双倍积分奖励中.text = fmt::format("{}(+{})", 双语("排位双倍积分!", "Double points! "), 结算.双倍.value_or(0));
    return 结算.变化;
}

void VKR_07_结算画面代码::显示积分(int 变化, bool 是增加)
{
    // The record still holds the total from before the match; the change is added only for
    // display.
    int 积分 = 总督调用->玩家全局信息存储[0].jsjf + 变化;
    int 本级积分 = 积分 % 小段位经验;
    // The bar shows progress within the current level and starts again at 0 when a level is
    // reached.
    当前积分获得展示.text = fmt::format("{}{}{} ({})", 双语("积分变化：", "Points: "), 是增加 ? "+" : "", 变化, 积分);
    当前积分获得展示.color = engine::Color(变化 > 0 ? 得分颜色 : 变化 < 0 ? 失分颜色 : 不变颜色);
    当前积分获得展示条形提升.fill = float(本级积分) / float(小段位经验);
    本级积分text.text = fmt::format("{}/{}", 本级积分, 小段位经验);
}

engine::Routine VKR_07_结算画面代码::展示积分变化()
{
    播放界面音效("音效/结算出现");
    积分说明.text.clear();
    积分结算位置.active = true;
    int 原积分 = 总督调用->玩家全局信息存储[0].jsjf;
    设置玩家等级(原积分, false);
    int 变化 = 计算积分变化();
    显示积分(0, 变化 >= 1);
    co_await wait(1);

    播放界面音效("音效/积分增加");
    // One step more than the change, because the count begins at 0: -30 takes 31 steps, from 0
    // down to -30.
    int 步数 = std::abs(变化) + 1;
    // A level begins at its first point: a loss that ends exactly there keeps it.
    auto 返回级别 = [](int 积分) { return 积分 / 小段位经验; };
    int 级别 = 返回级别(原积分);
    for (int i = 0; i < 步数; ++i) {
        int 当前变化 = 变化 >= 1 ? i : -i;
        显示积分(当前变化, 变化 >= 1);
        // Stars and badge are redrawn only when a step crosses into another level.
        if (int 新级别 = 返回级别(原积分 + 当前变化); 新级别 != 级别) {
            播放级别音效(新级别 > 级别);
            设置玩家等级(原积分 + 当前变化, 新级别 > 级别);
            级别 = 新级别;
        }
        // Spreads the count over about two seconds, however large the change.
        co_await wait(2.0 / 步数);
    }
    调用脚本::单独额外配音调用共用->stop();
    co_await wait(1.5);
}

void VKR_07_结算画面代码::设置玩家等级(int 积分, bool 是升级演示)
{
    // Each tier spans 1000 points: 3450 gives 3 - 1 = 2, which starts at 3000 and leaves 450 for
    // the stars. Below 1000 the lowest tier applies.
    int 段位 = std::clamp(积分 / 1000 - 1, 0, 7);
    // The two highest tiers both count from 7000, so the stars go on from one to the other: 8200
    // is tier 7 with 1200 left over.
    int 段位起点 = 1000 * std::min(段位 + 1, 7);
    当前等级徽章标识.sprite = 段位徽记(段位);
    int 等级 = 设置星星等级状态(积分 - 段位起点, 是升级演示);
    段位评价.text = 双语(fmt::format("{}.Lv{}", 段位名称[段位], 等级),
        fmt::format("{} Lv{}", 总督调用->返回段位图片及内容->返回段位名称(积分), 等级));
}

int VKR_07_结算画面代码::设置星星等级状态(int 多出来的积分, bool 是升级演示)
{
    // The clamp covers totals below 1000, where the remainder is negative, and the top tier, where
    // it has no upper limit.
    int 点亮 = std::clamp(多出来的积分 / 小段位经验, 0, 该段位星级.size());
    for (int i = 0; i < 该段位星级.size(); ++i) {
        该段位星级[i].color = i < 点亮 ? engine::Color{1, 1, 1} : engine::Color{0, 0, 0};
        该段位星级[i].outline = i >= 点亮;
    }
    if (是升级演示) {
        // With no star lit, a new tier has just been reached, so the badge shakes instead of a
        // star.
        engine::Node& 刚达到 = 点亮 ? 该段位星级[点亮 - 1] : 当前等级徽章标识;
        tween(刚达到).shake_scale(0.5, {{0.5f, 0.5f, 0}});
    }
    return 点亮 + 1;
}

// A record also has entries for sales and for gambles that brought nothing.
engine::List<卡牌字典> VKR_07_结算画面代码::获得的卡牌() const
{
    const 角色整局信息存储字典& 记录 = 总督调用->玩家全局信息存储[0];
    engine::List<卡牌字典> 各张;
    // The lists run in parallel, one index per entry.
    for (int i = 0; i < 记录.hqkplpj.size(); ++i)
        if (卡牌字典 卡牌{记录.hqkplpj[i], 记录.hqkpjnj[i]}; 是卡牌(卡牌) && !是出售(记录.hqkpxfcb.get(i)))
            各张.add(卡牌);
    return 各张;
}

void VKR_07_结算画面代码::显示获得卡牌(卡牌字典 获得, int 第几张, int 总数)
{
    constexpr float 列距 = 246, 行距 = 280;
    constexpr int 列数 = 9;
    // Rounds up to whole rows: 10 cards give (10 + 8) / 9 = 2 rows, 560 high.
    本局拿卡展示位置.content.size.y = float((总数 + 列数 - 1) / 列数) * 行距;

    const auto [流派, 技能] = 获得;
    const auto& 图鉴 = *总督调用->名字返回检测;
    auto& 卡牌 = 本局拿卡展示位置.content.spawn<VKR_07_结算本局获得卡>("卡牌" + std::to_string(第几张));
    // Column 4 is the middle. Card 0 stands at -4 * 246 = -984, and card 9 opens the second row at
    // y = -1.5 * 280 = -420.
    卡牌.position = {float(第几张 % 列数 - 列数 / 2) * 列距, -(float(第几张 / 列数) + 0.5f) * 行距};
    // The skill number selects the look: below 18 is 1, 18 to 20 is 2, anything higher is 3.
    卡牌.设置本局获得卡(图鉴._返回技能图片(流派, 技能), 技能 < 18 ? 1 : 技能 <= 20 ? 2 : 3, 图鉴._返回名称(流派, 技能));
}

engine::Routine VKR_07_结算画面代码::展示获得卡牌()
{
    const engine::List<卡牌字典> 各张 = 获得的卡牌();
    const int 总数 = 各张.size();
    for (int i = 0; i < 总数; ++i) {
        if (i % 6 == 0)
            播放界面音效("音效/持续获得卡", 0.5f);
        显示获得卡牌(各张[i], i, 总数);
        // All cards together take about 1.5 seconds. With none the loop is skipped, so nothing is
        // divided by zero.
        co_await wait(1.5 / 总数);
    }
    调用脚本::单独额外配音调用共用->stop();
    co_await wait(0.5);
}

engine::Routine VKR_07_结算画面代码::展示装备遗物()
{
    const 角色整局信息存储字典& 记录 = 总督调用->玩家全局信息存储[0];
    for (int i = 0; i < 装备设置.size(); ++i) {
        if (i > 0)
            co_await wait(0.5);
        // The first -1 or the end of the list closes the row; entries after a gap are not shown.
        if (记录.zbxz.get(i, -1) == -1)
            break;
        播放界面音效("音效/获得装备", 0.5f);
        装备设置[i].active = true;
        // The first argument follows the position but stops at 3, so a fourth piece gets 3 as
        // well.
        装备设置[i].设置装备显示(std::min(i + 1, 3), 记录.zbxz[i], true);
    }
    co_await wait(1);
    for (int i = 0; i < 遗物设置.size(); ++i) {
        if (i > 0)
            co_await wait(0.5);
        if (记录.ywxz.get(i, -1) == -1)
            break;
        播放界面音效("音效/获得装备", 0.5f);
        遗物设置[i].active = true;
        // Under the mouse rules the relic numbers go through a display method of their own.
        if (总督调用->鼠模式())
            遗物设置[i].设置鼠鼠模式遗物显示(i + 1, 记录.ywxz[i]);
        else
            遗物设置[i].设置遗物显示(i + 1, 记录.ywxz[i], true);
    }
    co_await wait(2);
}
