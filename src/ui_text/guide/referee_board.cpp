/*
 * Fills and shows the board that presents the referee of a match in up to four pages. 初始化最初状态
 * stores the referee and starts a delayed opening, which shows page 0; the tabs then call 设置简介内容
 * with their own index. That method fades all pages out, lights the chosen tab and copies the
 * matching row of a constant table into the page. The current page number outlives a closing, so
 * the board can come back where it was. On closing, the player's choice may be noted in the hub
 * for this referee.
 */
#include "ui_text/guide/referee_board.h"

#include "engine/resources.h"
#include "hud/round_sign.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::tween;

namespace {

// The pair of 裁判 and 页 is the key of a row and should occur once: the search doesn't stop at a
// match, so a later double would win.
struct 裁判简介 {
    // 页 is also the index of the tab and of the page's parts, so it runs from 0 to 3.
    int 裁判, 页;
    Words 图注;
    // Both are shown whatever the language, in separate texts, while 图注 goes through 双语. A changed
    // figure has to be changed in both.
    const char *文字, *英文; // in English, the Chinese stands below
};
// Pages 0 to 3 follow the tabs: referee, rule, numbers, cards. 鼠裁判 and 牛裁判 have all four, the
// others stop at page 2. The figures are plain text from which nothing here is computed, so a
// changed match rule has to be carried over by hand. The size tags of the headings are chosen
// against the base size set in the constructor.
constexpr 裁判简介 简介表[] = {
    {鼠裁判, 0, {"不靠金币，\n只管战斗", "Gold counts little: just fight"},
        "地下暗涌，越战越勇。\n"
        "在这场角斗场里,尽管战斗就好啦!~\n"
        "<color=#E0E0E0>【鼠肖裁】</color>拥有特殊游戏机制<color=#E0E0E0>【鼠援】</color>\n"
        "无回合奖励,连胜连败金币奖励,金币在这里不太流通\n"
        "所有卡牌获取均为满级卡效果\n"
        "( ⁼̴̀ .̫ ⁼̴ )✧ʕ•̫͡• ʔ•̫͡•ʕ•̫͡•ʔ•͓͡•ʔ",
        "Just fight, the gold will not help you!\n"
        "His own rule is the <color=#E0E0E0>[Mouse aid]</color>\n"
        "Neither rounds nor streaks pay gold\n"
        "Every card comes at its full level"},
    {鼠裁判, 1, {"鼠援\n代替遗物", "Mice help you instead of relics"},
        "所有<color=#E0E0E0>【遗物】</color>替换为<color=#E0E0E0>【鼠援】</color>\n"
        "智慧鼠：提升刷新能量点数\n"
        "战斗鼠：对玩家造成伤害提升\n"
        "囤囤鼠：提升玩家生命上限\n"
        "无敌鼠：免疫伤害次数\n"
        "灵感鼠：提升获取技能卡的质量\n"
        "成长鼠：每回合提升流派经验",
        "Mice come instead of <color=#E0E0E0>relics</color>:\n"
        "Wise: refresh energy. Fighting: damage to players\n"
        "Hoarding: life. Invincible: blocks losses of life\n"
        "Inspiring: better cards. Growing: school experience each round"},
    {鼠裁判, 2, {"一战50秒，\n没有回合奖励", "Fights of 50 s; rounds pay nothing"},
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n"
        "战斗时间：<color=#E0E0E0>50秒</color>\n"
        "提升伤害时间：<color=#E0E0E0>20秒</color>\n"
        "每秒提升百分比：<color=#E0E0E0>5%</color>\n"
        "回合奖励：<color=#8DFF5D>0</color>\n"
        "连胜奖励：<color=#8DFF5D>0</color>\n"
        "连败奖励：<color=#8DFF5D>0</color>\n"
        "时间结束血量百分比多者胜",
        "Fights last <color=#E0E0E0>50 s</color>\n"
        "From second 20 on, damage rises by <color=#E0E0E0>5%</color> a second\n"
        "Each round pays <color=#E0E0E0>0</color> gold\n"
        "Streaks pay nothing\n"
        "When time is up, the higher share of life wins"},
    {鼠裁判, 3, {"每回合一张\n满级卡", "One card a round, at full level"},
        "<size=40><color=#E0E0E0>技能卡牌：</color></size>\n"
        "玩家购选卡牌均为<color=#E0E0E0>满级</color>卡\n"
        "每回合只能选购一张技能卡牌\n"
        "<size=40><color=#E0E0E0>卡牌刷新：</color></size>\n"
        "每次刷新需要<color=#E0E0E0>6</color>点能量\n"
        "每次胜利获得<color=#E0E0E0>1</color>点能量\n"
        "每次失败获得<color=#E0E0E0>2</color>点能量",
        "You take <color=#E0E0E0>one</color> card a round, at its <color=#E0E0E0>full</color> level\n"
        "A refresh takes <color=#E0E0E0>6</color> energy\n"
        "A win gives <color=#E0E0E0>1</color> energy, a loss <color=#E0E0E0>2</color>"},
    {牛裁判, 0, {"卡牌\n种在大棚里", "Your cards grow in a greenhouse"},
        "脚踏实地，勤奋努力，持之以恒。\n"
        "当玩家战斗疲惫时会弹琴鼓舞大家好好表现\n"
        "<color=#E0E0E0>【牛肖裁】</color>拥有特殊游戏机制<color=#E0E0E0>【大棚】</color>\n"
        "玩家购买卡牌会进入<color=#E0E0E0>【大棚】</color>\n"
        "每回合选购<color=#E0E0E0>设备</color>可提升大棚中的卡牌等级\n"
        "合理利用设备位置，可以快速成型取得优势 \n"
        "ヾ(◍°∇°◍)ﾉﾞ",
        "Hard work pays, and he plays for the weary\n"
        "His own rule is the <color=#E0E0E0>[Greenhouse]</color>\n"
        "The cards that you buy are planted there\n"
        "A <color=#E0E0E0>device</color> each round raises their levels: place it well"},
    {牛裁判, 1, {"设备提升\n周围的卡牌", "Devices raise the cards near them"},
        "大棚格子为8X5\n"
        "每回合可获得设备卡\n"
        "设备可以提升对应位置的卡牌等级\n"
        "随着回合推移可获得更高等阶设备\n"
        "17回合后停止发放设备\n"
        "每次战斗准备阶段可以进入规整\n"
        "不需要的卡牌和设备可以拖入回收站",
        "The greenhouse has 8 x 5 plots\n"
        "Each round offers a device, better ones as time goes on\n"
        "A device raises the cards on the plots that it marks\n"
        "After round 17 no more devices come\n"
        "Drag what you don't need into the recycle bin"},
    {牛裁判, 2, {"一战50秒，\n每回合150金币", "Fights of 50 s; 150 gold a round"},
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n"
        "战斗时间：<color=#E0E0E0>50秒</color>\n"
        "提升伤害时间：<color=#E0E0E0>20秒</color>\n"
        "每秒提升百分比：<color=#E0E0E0>6%</color>\n"
        "回合奖励：<color=#8DFF5D>150</color>\n"
        "连胜奖励：<color=#E0E0E0>50+(连胜-1)*20(最高100)</color>\n"
        "连败奖励：<color=#E0E0E0>损失生命*20+(连败-1)*15(最高60)</color>\n"
        "时间结束血量百分比多者胜",
        "Fights last <color=#E0E0E0>50 s</color>\n"
        "From second 20 on, damage rises by <color=#E0E0E0>6%</color> a second\n"
        "Each round pays <color=#E0E0E0>150</color> gold\n"
        "A win: 50, and 20 for each further one in a row (at most 100)\n"
        "A loss: 20 for each life lost, and 15 for each further one (at most 60)\n"
        "When time is up, the higher share of life wins"},
    {牛裁判, 3, {"稀有卡和传说卡\n需要更多肥力", "Rarer cards need richer soil"},
        "<size=40><color=#E0E0E0>技能卡牌：</color></size>\n"
        "稀有卡：需要2/4/6 等级激活1/2/3星效果\n"
        "传说卡：需要3等级激活效果\n"
        "<size=40><color=#E0E0E0>设备卡牌：</color></size>\n"
        "设备可以提升对应位置的卡牌等级",
        "Rare cards: star 1, 2 and 3 at level <color=#E0E0E0>2, 4 and 6</color>\n"
        "Legendary cards work from level <color=#E0E0E0>3</color> on\n"
        "Devices raise the levels of the cards that they mark"},
    {兔裁判, 0, {"生命更少，\n金币更多", "Less life, more gold"},
        "天真活泼,自由好动,动如脱兔\n"
        "兔子们快速补给资源,使得战斗节奏更快!。\n"
        "每回合战斗<color=#E0E0E0>40</color>秒\n"
        "<color=#E0E0E0>【兔肖裁】</color>模式玩家生命降低,回合奖励增加\n"
        "\n"
        "✧ʕ̢̣̣̣̣̩̩̩̩·͡˔· Ɂ̡̣̣̣̣̩̩̩̩✧",
        "Supplies come quick as a rabbit, and so does the end\n"
        "A fight lasts <color=#E0E0E0>40</color> seconds\n"
        "Players have less life, and rounds pay more"},
    {兔裁判, 1, {"装备和遗物\n来得更早", "Gear and relics come earlier"},
        "<size=40><color=#E0E0E0>装备,遗物支援提前：</color></size>\n"
        "遗物支援由3/8/13 => 3/6/10回合\n"
        "装备支援由5/10/15 => 4/8/12回合",
        "Relics: rounds <color=#E0E0E0>3, 6 and 10</color>, not 3, 8 and 13\n"
        "Gear: rounds <color=#E0E0E0>4, 8 and 12</color>, not 5, 10 and 15"},
    {兔裁判, 2, {"一战40秒，\n每回合600金币", "Fights of 40 s; 600 gold a round"},
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n"
        "战斗时间：<color=#8DFF5D>40秒</color>\n"
        "提升伤害时间：<color=#8DFF5D>10秒</color>\n"
        "每秒提升百分比：<color=#E0E0E0>6%</color>\n"
        "回合奖励：<color=#F66957>600</color>\n"
        "连胜奖励：<color=#E0E0E0>50+(连胜-1)*20(最高100)</color>\n"
        "连败奖励：<color=#E0E0E0>损失生命*20+(连败-1)*15(最高60)</color>\n"
        "时间结束血量百分比多者胜",
        "Fights last <color=#E0E0E0>40 s</color>\n"
        "From second 10 on, damage rises by <color=#E0E0E0>6%</color> a second\n"
        "Each round pays <color=#E0E0E0>600</color> gold\n"
        "A win: 50, and 20 for each further one in a row (at most 100)\n"
        "A loss: 20 for each life lost, and 15 for each further one (at most 60)\n"
        "When time is up, the higher share of life wins"},
    {鸡裁判, 0, {"打得太久，\n他就亲自下场", "He joins a fight that drags on"},
        "性格暴躁，容易生气，当战斗达不到预期时，会加入战斗。促使快速结束回家安静的看书。\n"
        "每回合战斗<color=#E0E0E0>50</color>秒\n"
        "<color=#E0E0E0>【鸡肖裁】</color>拥有特殊机制<color=#E0E0E0>【震荡】</color>\n"
        "\n"
        "₍•ʚ•₎•ʚ•₎•ʚ•₎",
        "He has a temper: a fight that drags on, he joins himself, to get home to his book\n"
        "A fight lasts <color=#E0E0E0>50</color> seconds\n"
        "His own rule is the <color=#E0E0E0>[Shock wave]</color>"},
    {鸡裁判, 1, {"震荡波\n伤害双方", "His shock waves hit both heroes"},
        "倒计时第二十秒开始，每2秒对所有角色\n"
        "造成一次<color=#E0E0E0>200</color>点<color=#6BE7F3>法术伤害</color>。",
        "In the last 20 seconds, every 2 seconds a wave deals <color=#E0E0E0>200</color> <color=#6BE7F3>spell damage</color> to "
        "both heroes"},
    {鸡裁判, 2, {"一战50秒，\n每回合300金币", "Fights of 50 s; 300 gold a round"},
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n"
        "战斗时间：<color=#E0E0E0>50秒</color>\n"
        "提升伤害时间：<color=#E0E0E0>30秒</color>\n"
        "每秒提升百分比：<color=#8DFF5D>5%</color>\n"
        "回合奖励：<color=#E0E0E0>300</color>\n"
        "连胜奖励：<color=#E0E0E0>50+(连胜-1)*20(最高100)</color>\n"
        "连败奖励：<color=#E0E0E0>损失生命*20+(连败-1)*15(最高60)</color>\n"
        "时间结束血量百分比多者胜",
        "Fights last <color=#E0E0E0>50 s</color>\n"
        "From second 30 on, damage rises by <color=#E0E0E0>5%</color> a second\n"
        "Each round pays <color=#E0E0E0>300</color> gold\n"
        "A win: 50, and 20 for each further one in a row (at most 100)\n"
        "A loss: 20 for each life lost, and 15 for each further one (at most 60)\n"
        "When time is up, the higher share of life wins"},
    {猪裁判, 0, {"他想换掉\n你的角色", "He offers you another hero"},
        "变化莫测，无法预测，当战斗到一定回合时，可以随机成其他角色。需要快速适应新的角色的战斗。\n"
        "<color=#E0E0E0>【亥猪！】</color>拥有特殊机制<color=#E0E0E0>【变化】</color>\n"
        "\n"
        "(◍•̌⚇•̑◍)ˀ̣ˀ̣",
        "Nobody knows what he will do next: in some rounds you may become another hero, and must learn to fight anew\n"
        "His own rule is the <color=#E0E0E0>[Change]</color>"},
    {猪裁判, 1, {"第4、9、14回合\n换角色", "A new hero in rounds 4, 9 and 14"},
        "第4/9/14轮可以转换一次角色，从新获得一起祈福支援。",
        "Before rounds 4, 9 and 14 you may change into another hero, and then wish once more"},
    {猪裁判, 2, {"一战50秒，\n每回合300金币", "Fights of 50 s; 300 gold a round"},
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n"
        "战斗时间：<color=#E0E0E0>50秒</color>\n"
        "提升伤害时间：<color=#E0E0E0>30秒</color>\n"
        "每秒提升百分比：<color=#E0E0E0>6%</color>\n"
        "回合奖励：<color=#E0E0E0>300</color>\n"
        "连胜奖励：<color=#E0E0E0>50+(连胜-1)*20(最高100)</color>\n"
        "连败奖励：<color=#E0E0E0>损失生命*20+(连败-1)*15(最高60)</color>\n"
        "时间结束血量百分比多者胜",
        "Fights last <color=#E0E0E0>50 s</color>\n"
        "From second 30 on, damage rises by <color=#E0E0E0>6%</color> a second\n"
        "Each round pays <color=#E0E0E0>300</color> gold\n"
        "A win: 50, and 20 for each further one in a row (at most 100)\n"
        "A loss: 20 for each life lost, and 15 for each further one (at most 60)\n"
        "When time is up, the higher share of life wins"},
};

constexpr engine::Color 灰(int value) { return {float(value) / 255, float(value) / 255, float(value) / 255}; }
constexpr engine::Color 选中文字{1, 200 / 255.0f, 0};

// Has to agree with 简介表: these referees have no row for page 3, so their fourth tab is hidden.
// Giving one of them a fourth page means changing both places.
constexpr bool 只有三页(int 裁判) { return 裁判 == 兔裁判 || 裁判 == 鸡裁判 || 裁判 == 猪裁判; }

} // namespace

VKR_01_初始战斗裁判简介模块::VKR_01_初始战斗裁判简介模块(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    // The board stays hidden until the delayed opening asks for its first page.
    hide(*this);
    for (engine::Text& text : 每页介绍文字)
        text.font_size = 30; // its headings have 40
    for (int i = 0; i < 按钮底色.size(); ++i) {
        // The index is captured by value, so each tab keeps its own page number after the loop.
        按钮底色[i].on_click = [this, i] { 设置简介内容(i); };
    }
}

// Call this before any page is shown: the pages are looked up by the referee stored here, and the
// board opens by itself a moment later.
void VKR_01_初始战斗裁判简介模块::初始化最初状态(int 裁判编号)
{
    // There are four names, so 按钮字体颜色 must not have more entries than that.
    constexpr Words tabs[4] = {{"裁判", "Referee"}, {"机制", "Rule"}, {"数据", "Numbers"}, {"卡牌", "Cards"}};
    for (int i = 0; i < 按钮字体颜色.size(); ++i)
        写(按钮字体颜色[i], tabs[i]);
    标题.text = 返回裁判称呼(裁判编号);
    当前裁判编号 = 裁判编号;
    // No page has this number, so the opening always fills page 0 anew. Without it, a board left
    // on page 0 would keep the text of the previous referee.
    当前是第几页 = -1;
    // Comes last, so that the routine finds the new referee and the reset page number.
    start(&VKR_01_初始战斗裁判简介模块::延迟展开看板);
}

// The referee is not handed over but read from the member after the wait, so the value at that
// moment decides what is shown.
engine::Routine VKR_01_初始战斗裁判简介模块::延迟展开看板()
{
    co_await wait(1.5);
    // Shrunk to nothing before 设置简介内容 makes the board visible, so it grows from a point instead of
    // flashing up at full size. Growing takes 0.75 s, while the fade-in of 0.5 s runs alongside.
    scale = {0, 0, 0};
    tween(*this).scale(1, 0.75);
    设置简介内容(0);
}

// Expects a page from 0 to 3 and uses it as an index unchecked. The tabs pass their own index, and
// the fourth one is hidden where there is no such page.
void VKR_01_初始战斗裁判简介模块::设置简介内容(int 第几页)
{
    // Stands before the early return on purpose of effect: closing keeps the page number, so
    // asking for the same page again must still bring the board back.
    show(*this, 0.5);
    if (第几页 == 当前是第几页)
        return;
    当前是第几页 = 第几页;
    播放界面音效("音效/切换页面");
    // Has to come before the chosen tab is lit and its parts are shown. It resets every tab and
    // fades out every page, the chosen one included, so the other order would leave the board
    // blank.
    隐藏所有页面();
    // Set on each change of page, since the board may now serve another referee than before.
    按钮底色[3].active = !只有三页(当前裁判编号);
    按钮底色[第几页].color = 灰(103);
    按钮底色[第几页].state = "chosen";
    按钮字体颜色[第几页].color = 选中文字;
    for (engine::Node* part : 页面内容(第几页))
        show(*part, 0.5);
    // A plain search through a short table. If no row fits, the texts and the picture keep what
    // they last held.
    for (const 裁判简介& page : 简介表)
        if (page.裁判 == 当前裁判编号 && page.页 == 第几页) {
            每页介绍文字[第几页].text = page.文字;
            // The caption and the English text exist once for all pages. They are overwritten here
            // rather than faded with the page.
            图注.text = 双语(page.图注);
            英文介绍.text = page.英文;
            // The picture is found by number alone: referee 2 on page 1 would load 裁判简介/2/1.
            // Renumbering referees or pages therefore means moving the pictures too.
            每页图片内容[第几页].sprite = engine::load<engine::Sprite>(fmt::format("裁判简介/{}/{}", 当前裁判编号, 第几页));
        }
}

// The one list of what belongs to a page. Showing and hiding both use it, so a part added here is
// handled by both; the array size in the return type has to grow with it.
std::array<engine::Node*, 3> VKR_01_初始战斗裁判简介模块::页面内容(int 第几页)
{
    return {&每页内容变化控制[第几页], &每页图片内容[第几页], &每页介绍文字[第几页]};
}

void VKR_01_初始战斗裁判简介模块::隐藏所有页面()
{
    // One index runs over the tabs, their labels and the parts of the pages, so these groups must
    // have matching sizes.
    for (int i = 0; i < 按钮底色.size(); ++i) {
        按钮底色[i].color = 灰(36);
        // An empty state takes back the "chosen" that 设置简介内容 gives to a tab.
        按钮底色[i].state.clear();
        按钮字体颜色[i].color = 灰(130);
        for (engine::Node* part : 页面内容(i))
            hide(*part, 0.5);
    }
}

// The board is hidden whatever the value: 1 also notes the choice for this referee, 0 only clicks,
// and any other value closes it without a sound.
void VKR_01_初始战斗裁判简介模块::点击取消(int 取消判定几)
{
    hide(*this, 0.5);
    if (取消判定几 == 1) {
        // Indexed by the referee on display, so 初始化最初状态 must have run before. The flag is only
        // ever set here, not cleared.
        总督调用->进入游戏_裁判几提示状态判定[当前裁判编号] = true;
        播放界面音效("音效/永久关闭");
    } else if (取消判定几 == 0) {
        点击声();
    }
}
