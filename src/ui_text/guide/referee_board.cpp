#include "ui_text/guide/referee_board.h"

#include "engine/resources.h"
#include "hud/round_sign.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::tween;

namespace {

struct 裁判简介 {
    int 裁判, 页;
    const char *文字, *英文;
};
constexpr 裁判简介 简介表[] = {
    {0, 0,
        "地下暗涌，越战越勇。\n在这场角斗场里,尽管战斗就好啦!~\n<color=#E0E0E0>【鼠肖裁】</"
        "color>拥有特殊游戏机制<color=#E0E0E0>【鼠援】</"
        "color>\n无回合奖励,连胜连败金币奖励,金币在这里不太流通\n所有卡牌获取均为满级卡效果\n( ⁼̴̀ .̫ ⁼̴ )✧ʕ•̫͡• ʔ•̫͡•ʕ•̫͡•ʔ•͓͡•ʔ",
        "Wild under the ground, braver with every fight.\nIn this arena you only have to fight!\nThe "
        "<color=#E0E0E0>[Mouse]</color> has a rule of its own: <color=#E0E0E0>[Mouse aid]</color>\nNo gold for rounds or "
        "streaks: gold counts little here\nAll cards come at full level"},
    {0, 1,
        "所有<color=#E0E0E0>【遗物】</color>替换为<color=#E0E0E0>【鼠援】</"
        "color>"
        "\n智慧鼠：提升刷新能量点数\n战斗鼠：对玩家造成伤害提升\n囤囤鼠：提升玩家生命上限\n无敌鼠：免疫伤害次数\n灵感鼠：提升获取"
        "技能卡的质量\n成长鼠：每回合提升流派经验",
        "All <color=#E0E0E0>[relics]</color> become <color=#E0E0E0>[mouse aid]</color>\nWise mouse: more refresh "
        "energy\nFighting mouse: more damage to players\nHoarding mouse: more maximum life\nInvincible mouse: ignores some "
        "damage\nBright mouse: better skill cards\nGrowing mouse: school experience each round"},
    {0, 2,
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n战斗时间：<color=#E0E0E0>50秒</"
        "color>\n提升伤害时间：<color=#E0E0E0>20秒</color>\n每秒提升百分比：<color=#E0E0E0>6%</"
        "color>\n回合奖励：<color=#8DFF5D>0</color>\n连胜奖励：<color=#8DFF5D>0</color>\n连败奖励：<color=#8DFF5D>0</"
        "color>\n时间结束血量百分比多者胜",
        "<size=40><color=#E0E0E0>This referee's numbers:</color></size>\nFight: <color=#E0E0E0>50 s</color>\nDamage rises after: "
        "<color=#E0E0E0>20 s</color>\nRise each second: <color=#E0E0E0>6%</color>\nRound reward: <color=#8DFF5D>0</color>\nWin "
        "streak: <color=#8DFF5D>0</color>\nLoss streak: <color=#8DFF5D>0</color>\nWhen time is up, the higher share of life "
        "wins"},
    {0, 3,
        "<size=40><color=#E0E0E0>技能卡牌：</color></size>\n玩家购选卡牌均为<color=#E0E0E0>满级</"
        "color>卡\n每回合只能选购一张技能卡牌\n<size=40><color=#E0E0E0>卡牌刷新：</color></size>\n每次刷新需要<color=#E0E0E0>6</"
        "color>点能量\n每次胜利获得<color=#E0E0E0>1</color>点能量\n每次失败获得<color=#E0E0E0>2</color>点能量",
        "<size=40><color=#E0E0E0>Skill cards:</color></size>\nAll cards you buy have their <color=#E0E0E0>full "
        "level</color>\nOne skill card a round\n<size=40><color=#E0E0E0>Refresh:</color></size>\nA refresh needs "
        "<color=#E0E0E0>6</color> energy\nA win gives <color=#E0E0E0>1</color>\nA loss gives <color=#E0E0E0>2</color>"},
    {1, 0,
        "脚踏实地，勤奋努力，持之以恒。\n当玩家战斗疲惫时会弹琴鼓舞大家好好表现\n<color=#E0E0E0>【牛肖裁】</"
        "color>拥有特殊游戏机制<color=#E0E0E0>【大棚】</color>\n玩家购买卡牌会进入<color=#E0E0E0>【大棚】</"
        "color>\n每回合选购<color=#E0E0E0>设备</color>可提升大棚中的卡牌等级\n合理利用设备位置，可以快速成型取得优势 "
        "\nヾ(◍°∇°◍)ﾉﾞ",
        "Down to earth, hard-working, never tired.\nPlays music when fighters grow weary\nThe <color=#E0E0E0>[Ox]</color> has a "
        "rule of its own: the <color=#E0E0E0>[greenhouse]</color>\nCards you buy go into the "
        "<color=#E0E0E0>[greenhouse]</color>\nEach round a <color=#E0E0E0>device</color> raises cards there\nPlace devices well "
        "and you are soon ahead"},
    {1, 1,
        "大棚格子为8X5\n每回合可获得设备卡\n设备可以提升对应位置的卡牌等级\n随着回合推移可获得更高等阶设备\n20回合后停止发放设备"
        "\n每次战斗准备阶段可以进入规整\n不需要的卡牌和设备可以拖入回收站",
        "The greenhouse has 8 x 5 places\nYou get a device each round\nDevices raise the cards at their places\nLater rounds "
        "bring better devices\nNo devices after round 20\nTidy up before each fight\nWhat you do not need goes into the bin"},
    {1, 2,
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n战斗时间：<color=#E0E0E0>50秒</"
        "color>\n提升伤害时间：<color=#E0E0E0>20秒</color>\n每秒提升百分比：<color=#E0E0E0>6%</"
        "color>\n回合奖励：<color=#8DFF5D>150</color>\n连胜奖励：<color=#E0E0E0>50+20*连胜(最高100)</"
        "color>\n连败奖励：<color=#E0E0E0>损失生命*25+15*连败(最高60)</color>\n时间结束血量百分比多者胜",
        "<size=40><color=#E0E0E0>This referee's numbers:</color></size>\nFight: <color=#E0E0E0>50 s</color>\nDamage rises after: "
        "<color=#E0E0E0>20 s</color>\nRise each second: <color=#E0E0E0>6%</color>\nRound reward: <color=#8DFF5D>150</color>\nWin "
        "streak: <color=#E0E0E0>50+20*streak (at most 100)</color>\nLoss streak: <color=#E0E0E0>lost life*25+15*streak (at most "
        "60)</color>\nWhen time is up, the higher share of life wins"},
    {1, 3,
        "<size=40><color=#E0E0E0>技能卡牌：</color></size>\n稀有卡：需要2/4/6 "
        "等级激活1/2/3星效果\n传说卡：需要3等级激活效果\n<size=40><color=#E0E0E0>设备卡牌：</color></"
        "size>\n设备可以提升对应位置的卡牌等级",
        "<size=40><color=#E0E0E0>Skill cards:</color></size>\nRare cards reach 1/2/3 stars at level 2/4/6\nLegendary cards work "
        "from level 3\n<size=40><color=#E0E0E0>Devices:</color></size>\nDevices raise the cards at their places"},
    {3, 0,
        "天真活泼,自由好动,动如脱兔\n兔子们快速补给资源,使得战斗节奏更快!。\n每回合战斗<color=#E0E0E0>40</"
        "color>秒\n<color=#E0E0E0>【兔肖裁】</color>模式玩家生命降低,回合奖励增加\n\n✧ʕ̢̣̣̣̣̩̩̩̩·͡˔· Ɂ̡̣̣̣̣̩̩̩̩✧",
        "Lively, free and quick as a hare\nSupplies come early, so fights are fast!\nA fight lasts <color=#E0E0E0>40</color> "
        "seconds\nWith the <color=#E0E0E0>[Rabbit]</color> players have less life and rounds pay more"},
    {3, 1,
        "<size=40><color=#E0E0E0>装备,遗物支援提前：</color></size>\n遗物支援由3/8/13 => 3/6/10回合\n装备支援由5/10/15 => "
        "4/8/12回合",
        "<size=40><color=#E0E0E0>Gear and relics come earlier:</color></size>\nRelics in rounds 3/6/10 instead of 3/8/13\nGear "
        "in rounds 4/8/12 instead of 5/10/15"},
    {3, 2,
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n战斗时间：<color=#8DFF5D>40秒</"
        "color>\n提升伤害时间：<color=#8DFF5D>10秒</color>\n每秒提升百分比：<color=#E0E0E0>6%</"
        "color>\n回合奖励：<color=#F66957>600</color>\n连胜奖励：<color=#E0E0E0>50+20*连胜(最高100)</"
        "color>\n连败奖励：<color=#E0E0E0>损失生命*25+15*连败(最高60)</color>\n时间结束血量百分比多者胜",
        "<size=40><color=#E0E0E0>This referee's numbers:</color></size>\nFight: <color=#8DFF5D>40 s</color>\nDamage rises after: "
        "<color=#8DFF5D>10 s</color>\nRise each second: <color=#E0E0E0>6%</color>\nRound reward: <color=#F66957>600</color>\nWin "
        "streak: <color=#E0E0E0>50+20*streak (at most 100)</color>\nLoss streak: <color=#E0E0E0>lost life*25+15*streak (at most "
        "60)</color>\nWhen time is up, the higher share of life wins"},
    {9, 0,
        "性格暴躁，容易生气，当战斗达不到预期时，会加入战斗。促使快速结束回家安静的看书。\n每回合战斗<color=#E0E0E0>50</"
        "color>秒\n<color=#E0E0E0>【鸡肖裁】</color>拥有特殊机制<color=#E0E0E0>【震荡】</color>\n\n₍•ʚ•₎•ʚ•₎•ʚ•₎",
        "Hot-tempered: joins a fight that does not please him, to be home early with a quiet book.\nA fight lasts "
        "<color=#E0E0E0>50</color> seconds\nThe <color=#E0E0E0>[Rooster]</color> has a rule of its own: "
        "<color=#E0E0E0>[Shock]</color>"},
    {9, 1, "倒计时第二十秒开始，每3秒对所有角色\n造成一次<color=#E0E0E0>200</color>点<color=#6BE7F3>法术伤害</color>。",
        "From the twentieth second on, every 3 seconds\nall heroes take <color=#E0E0E0>200</color> <color=#6BE7F3>spell "
        "damage</color>."},
    {9, 2,
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n战斗时间：<color=#E0E0E0>50秒</"
        "color>\n提升伤害时间：<color=#E0E0E0>20秒</color>\n每秒提升百分比：<color=#8DFF5D>5%</"
        "color>\n回合奖励：<color=#E0E0E0>300</color>\n连胜奖励：<color=#E0E0E0>50+20*连胜(最高100)</"
        "color>\n连败奖励：<color=#E0E0E0>损失生命*25+15*连败(最高60)</color>\n时间结束血量百分比多者胜",
        "<size=40><color=#E0E0E0>This referee's numbers:</color></size>\nFight: <color=#E0E0E0>50 s</color>\nDamage rises after: "
        "<color=#E0E0E0>20 s</color>\nRise each second: <color=#8DFF5D>5%</color>\nRound reward: <color=#E0E0E0>300</color>\nWin "
        "streak: <color=#E0E0E0>50+20*streak (at most 100)</color>\nLoss streak: <color=#E0E0E0>lost life*25+15*streak (at most "
        "60)</color>\nWhen time is up, the higher share of life wins"},
    {11, 0,
        "变化莫测，无法预测，当战斗到一定回合时，会被强制随机成其他角色。需要快速适应新的角色的战斗。\n<color=#E0E0E0>【亥猪！】<"
        "/color>拥有特殊机制<color=#E0E0E0>【变化】</color>\n\n(◍•̌⚇•̑◍)ˀ̣ˀ̣",
        "Nobody can foresee him: after some rounds you are turned into another hero and must adapt quickly.\nThe "
        "<color=#E0E0E0>[Pig!]</color> has a rule of its own: <color=#E0E0E0>[Change]</color>"},
    {11, 1, "第4/9/14轮强制转换一次角色，从新获得一起祈福支援。",
        "In rounds 4, 9 and 14 your hero changes, and you get a new blessing."},
    {11, 2,
        "<size=40><color=#E0E0E0>本局裁判数据：</color></size>\n战斗时间：<color=#E0E0E0>50秒</"
        "color>\n提升伤害时间：<color=#E0E0E0>20秒</color>\n每秒提升百分比：<color=#E0E0E0>6%</"
        "color>\n回合奖励：<color=#E0E0E0>300</color>\n连胜奖励：<color=#E0E0E0>50+20*连胜(最高100)</"
        "color>\n连败奖励：<color=#E0E0E0>损失生命*25+15*连败(最高60)</color>\n时间结束血量百分比多者胜",
        "<size=40><color=#E0E0E0>This referee's numbers:</color></size>\nFight: <color=#E0E0E0>50 s</color>\nDamage rises after: "
        "<color=#E0E0E0>20 s</color>\nRise each second: <color=#E0E0E0>6%</color>\nRound reward: <color=#E0E0E0>300</color>\nWin "
        "streak: <color=#E0E0E0>50+20*streak (at most 100)</color>\nLoss streak: <color=#E0E0E0>lost life*25+15*streak (at most "
        "60)</color>\nWhen time is up, the higher share of life wins"},
};

constexpr engine::Color 灰(int value) { return {float(value) / 255, float(value) / 255, float(value) / 255}; }
constexpr engine::Color 选中文字{1, 200 / 255.0f, 0};

constexpr bool 只有三页(int 裁判) { return 裁判 == 兔裁判 || 裁判 == 鸡裁判 || 裁判 == 猪裁判; }

} // namespace

VKR_01_初始战斗裁判简介模块::VKR_01_初始战斗裁判简介模块(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    for (engine::Text& text : 每页介绍文字)
        text.font_size = 30; // its headings have 40
    for (int i = 0; i < 按钮底色.size(); ++i) {
        按钮底色[i].on_click = [this, i] { 设置简介内容(i); };
    }
}

void VKR_01_初始战斗裁判简介模块::初始化最初状态(int 裁判编号)
{
    constexpr Words tabs[4] = {{"裁判", "Referee"}, {"机制", "Rule"}, {"数据", "Numbers"}, {"卡牌", "Cards"}};
    for (int i = 0; i < 按钮字体颜色.size(); ++i)
        写(按钮字体颜色[i], tabs[i]);
    标题.text = 返回裁判称呼(裁判编号);
    当前裁判编号 = 裁判编号;
    当前是第几页 = -1;
    start(&VKR_01_初始战斗裁判简介模块::延迟展开看板);
}

engine::Routine VKR_01_初始战斗裁判简介模块::延迟展开看板()
{
    co_await wait(1.5);
    scale = {0, 0, 0};
    tween(*this).scale(1, 0.75);
    设置简介内容(0);
}

void VKR_01_初始战斗裁判简介模块::设置简介内容(int 第几页)
{
    show(*this, 0.5);
    if (第几页 == 当前是第几页)
        return;
    当前是第几页 = 第几页;
    调用脚本::单独播放音效(调用脚本::音效声音大小, engine::load<engine::AudioClip>("音效/切换页面"));
    隐藏所有页面();
    按钮底色[3].active = 按钮字体颜色[3].active = !只有三页(当前裁判编号);
    按钮底色[第几页].color = 灰(103);
    按钮底色[第几页].state = "chosen";
    按钮字体颜色[第几页].color = 选中文字;
    for (engine::Node* part : 页面内容(第几页))
        show(*part, 0.5);
    for (const 裁判简介& page : 简介表)
        if (page.裁判 == 当前裁判编号 && page.页 == 第几页) {
            每页介绍文字[第几页].text = 双语(page.文字, page.英文);
            每页图片内容[第几页].sprite = engine::load<engine::Sprite>(fmt::format("裁判简介/{}/{}", 当前裁判编号, 第几页));
        }
}

std::array<engine::Node*, 3> VKR_01_初始战斗裁判简介模块::页面内容(int 第几页)
{
    return {&每页内容变化控制[第几页], &每页图片内容[第几页], &每页介绍文字[第几页]};
}

void VKR_01_初始战斗裁判简介模块::隐藏所有页面()
{
    for (int i = 0; i < 按钮底色.size(); ++i) {
        按钮底色[i].color = 灰(36);
        按钮底色[i].state.clear();
        按钮字体颜色[i].color = 灰(130);
        for (engine::Node* part : 页面内容(i))
            hide(*part, 0.5);
    }
}

void VKR_01_初始战斗裁判简介模块::点击取消(int 取消判定几)
{
    hide(*this, 0.5);
    if (取消判定几 == 1) {
        总督调用->进入游戏_裁判几提示状态判定[当前裁判编号] = true;
        调用脚本::单独播放音效(调用脚本::音效声音大小, engine::load<engine::AudioClip>("音效/永久关闭"));
    } else if (取消判定几 == 0) {
        点击声();
    }
}
