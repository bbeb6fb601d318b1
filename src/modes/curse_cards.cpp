/*
 * Deals three cards after a delay and turns the one that is picked into items on the board.
 * 刷新卡牌给玩家() starts the routine that gives the cards one random look, a click goes from the card to
 * 点击了咒福(), and that asks the board to throw. The same cards serve for each deal, so 初始化() first
 * undoes the fade and the tweens that the last one left.
 */
#include "modes/curse_cards.h"

#include "cards/dealer.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "modes/demon_board.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

// The four looks of a deal.
struct 咒福外观 {
    int 图片; // -1: one for each place
    engine::Color 颜色;
    const char* 特效;
    float 起始, 目标, 特效时间;
    int 来回;
    float 出现时间;
};
constexpr 咒福外观 咒福外观表[] = {
    {0, {1, 1, 1}, "_FadeAmount", 1, 0, 0.5f, 1, 0.2f},
    {1, {1, 1, 1}, "_ShineLocation", 0, 1, 0.5f, 2, 0.5f},
    {-1, {1, 1, 1}, "_ChromAberrAmount", 0, 1, 0.35f, 2, 0.5f},
    {0, {0, 0, 0}, "_ChromAberrAmount", 0, 1, 0.35f, 2, 0.5f},
};

// What is printed on the card in each place.
struct 咒福文字 {
    Words 名称, 内容;
    const char* 图片;
};
constexpr 咒福文字 咒福文字表[] = {
    {{"荆棘之路", "Path of Thorns"}, {"魔王的藤蔓爬上了棋盘。", "The demon's vines creep over the board."}, "咒福/2"},
    {{"流火之夜", "Night of Fire"}, {"燃烧的星星坠落在路上。", "Burning stars fall on the way."}, "咒福/3"},
    {{"古树祝福", "Oak's Blessing"}, {"古树为旅人摇落了礼物。", "The old oak shakes down its gifts."}, "咒福/4"},
};

constexpr int 投掷数量 = 4, 道具种类数 = 15, 最高道具等级 = 3;

} // namespace

void MW_每日咒福::初始化(int 等级)
{
    alpha = 1;
    // The effect's tween writes through a pointer into the material of 背景图, so it has to be
    // stopped before that material is replaced.
    engine::kill_tweens(*this);
    engine::kill_tweens(背景图);
    engine::kill_tweens(闪光);
    背景图.material = {};
    闪光.alpha = 0;
    if (等级 < 1 || 等级 > std::ssize(咒福外观表))
        return;
    const 咒福外观& 外观 = 咒福外观表[等级 - 1];
    // With -1 the picture follows the place: 0, 1 and 2 load 咒福/2, 咒福/3 and 咒福/4.
    背景图.sprite = engine::load<engine::Sprite>("咒福/" + std::to_string(外观.图片 == -1 ? 位置几 + 2 : 外观.图片));
    背景图.color = 外观.颜色;
    背景图.material = {"咒福"};
    float& 特效 = 背景图.material.value(外观.特效);
    特效 = 外观.起始;
    // The last number counts single runs: 1 goes from 起始 to 目标 and stays there, 2 comes back to
    // 起始.
    tween(背景图).value(&特效, 外观.目标, 外观.特效时间).ease(engine::Ease::linear).yoyo(外观.来回);
    闪光.alpha = 外观.起始;
    tween(闪光).fade(外观.目标, 外观.特效时间).ease(engine::Ease::linear).yoyo(外观.来回);
    scale = {0, 0, 0};
    tween(*this).scale(0.9f, 外观.出现时间).ease(engine::Ease::out_back);
}

void MW_每日咒福::点击了自身()
{
    咒督调用->点击了咒福(位置几);
    tween(*this).scale(1.5f, 0.2);
    tween(*this).fade(0, 0.2);
}

void MW_每日咒福::设置为不可以点击() { tween(*this).fade(0, 0.2); }

void MW_总督调用::created()
{
    for (int i = 0; i < 每日诅咒卡.size(); ++i) {
        auto& 卡 = 每日诅咒卡[i];
        卡.位置几 = i;
        卡.增加格子图片.sprite = engine::load<engine::Sprite>(咒福文字表[i].图片);
        卡.on_click = [&卡] { 卡.点击了自身(); };
    }
    engine::hide(随机技能显示关闭);
}

void MW_总督调用::enabled()
{
    for (auto& 卡 : 每日诅咒卡) {
        写(卡.咒福名称, 咒福文字表[卡.位置几].名称);
        写(卡.咒福内容, 咒福文字表[卡.位置几].内容);
        写(卡.对方内容, {"向 4 块空地投下随机道具", "Throws a random item onto 4 empty tiles"});
    }
}

void MW_总督调用::started()
{
    总督调用->当前可用流派 = {0, 1, 2, 3, 4, 5, 6, 7};
    总督调用->玩家卡牌数据调用->初始所有玩家的卡牌字典();
    刷新卡牌给玩家();
}

void MW_总督调用::刷新卡牌给玩家() { start(&MW_总督调用::延迟刷新卡牌); }

engine::Routine MW_总督调用::延迟刷新卡牌()
{
    co_await wait(1.7);
    播放界面音效(随机音效("音效/咒福卡牌"));
    engine::show(随机技能显示关闭);
    // The upper bound of random() is left out, so this gives 1 to 4, the range that 初始化() accepts.
    int 等级 = 1 + engine::random(0, int(std::size(咒福外观表)));
    for (auto& 卡 : 每日诅咒卡)
        卡.初始化(等级);
}

void MW_总督调用::点击了咒福(int 几)
{
    engine::hide(随机技能显示关闭, 0.5);
    // The picked card is passed over, since its own click handler makes it grow as it fades.
    for (int i = 0; i < 每日诅咒卡.size(); ++i)
        if (i != 几)
            每日诅咒卡[i].设置为不可以点击();
    int 道具编号 = engine::random(0, 道具种类数), 道具等级 = engine::random(0, 最高道具等级 + 1);
    调用小弟->释放几个道具(投掷数量, 道具编号, 道具等级);
}
