/*
 * Fills the cells of the results page and plays their entrances. A reward cell lays out as many
 * digit places as its amount has, then a routine spins them, stops them one by one from the left
 * and may end with the multiplied amount. Achievements come as a flat list of names and
 * descriptions, and a routine opens one cell for each pair, two seconds apart. The card and hero
 * cells are filled in a single call.
 */
#include "staging/settlement_cells.h"

#include "attributes/hero.h"
#include "engine/resources.h"
#include "lobby/achievements.h"
#include "lobby/things.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <algorithm>

using engine::tween;

void VKR_07_结算基础奖励预制体::created() { active = false; }

// An amount outside 0 to 9999 does not fit the four places and changes nothing, so a cell not yet
// filled stays hidden.
void VKR_07_结算基础奖励预制体::设置获得奖励内容(int 物品编号, int 数量, int 品质, int 翻倍)
{
    if (数量 < 0 || 数量 >= 10000)
        return;
    active = true;
    获得数量 = 数量;
    翻几倍 = 翻倍;
    获得物品图片.sprite = 道具图片(物品编号);
    物品名字.text = 双语(物品名称(物品编号));
    获得物品底部提示变化.color = 品质 ? engine::Color{"#672D00"} : engine::Color{0, 0, 0};
    // Shorter numbers start at place 1: 7 uses place 1, 45 uses 1 and 2, 450 uses 1 to 3. Place 0
    // joins only from 1000 up.
    数字底部[0].active = 数量 >= 1000;
    数字底部[1].active = true;
    数字底部[2].active = 数量 >= 10;
    数字底部[3].active = 数量 >= 100;
    排列数字();
    出现动画.restart();
    restart(&VKR_07_结算基础奖励预制体::播放随机展示);
}

// The places in use stand in the middle of their plate.
void VKR_07_结算基础奖励预制体::排列数字()
{
    constexpr float 位距 = 56;
    const auto 位数 = std::ranges::count_if(数字底部, [](const engine::Node& 底部) { return bool(底部.active); });
    // Centres the row: two places stand at -28 and 28, three at -56, 0 and 56. A hidden place does
    // not move x on, so it leaves no gap.
    float x = -位距 * float(位数 - 1) / 2;
    for (int i = 0; i < 数字底部.size(); ++i) {
        随机数字移动[i].active = 数字底部[i].active;
        数字底部[i].position = 随机数字移动[i].position = {x, 0};
        if (数字底部[i].active)
            x += 位距;
    }
}

engine::Routine VKR_07_结算基础奖励预制体::播放随机展示()
{
    播放界面音效("音效/奖励转动");
    前几次翻倍.text.clear();

    std::string 数字 = std::to_string(获得数量);
    int 位数 = int(数字.size()), 首位 = 位数 == 4 ? 0 : 1;
    for (int i = 0; i < 位数; ++i)
        转动中[首位 + i] = true;
    // A run cut short by a restart does not reach the cancel at its end, so a timer left from it
    // is dropped here.
    cancel(&VKR_07_结算基础奖励预制体::转动数字);
    repeat(&VKR_07_结算基础奖励预制体::转动数字, 0, 0.06);

    // Each wait begins when the digit before has stopped, so they add up: three digits stop after
    // 1, 2 and 3 seconds.
    double 等待[4] = {1, 1, 1, 1};
    if (位数 == 1)
        等待[0] = 2;
    if (位数 == 2)
        等待[0] = engine::random(1, 3);
    if (位数 == 4) {
        等待[1] = double(engine::random(0.75f, 1.5f));
        等待[2] = double(engine::random(0.5f, 1.0f));
        等待[3] = double(engine::random(0.3f, 0.6f));
    }
    for (int i = 0; i < 位数; ++i) {
        co_await wait(等待[i]);
        停在(首位 + i, 数字[std::size_t(i)] - '0');
    }
    cancel(&VKR_07_结算基础奖励预制体::转动数字);

    // The result is written from place 1 on, which leaves no room for a four-digit amount.
    if (翻几倍 >= 2 && 位数 < 4) {
        co_await wait(double(engine::random(0.5f, 0.8f)));
        显示翻倍结果();
    }
}

void VKR_07_结算基础奖励预制体::转动数字()
{
    for (int i = 0; i < 转动中.size(); ++i)
        if (转动中[i])
            随机数字移动[i].text = std::to_string(engine::random(0, 10));
}

void VKR_07_结算基础奖励预制体::停在(int 第几位, int 数字)
{
    // Cleared first, or the spinning timer would write over the final digit.
    转动中[第几位] = false;
    数字底部[第几位].active = true;
    // Multiplying can open a further place: 60 doubled is 120, which needs place 3, so the row is
    // centred again.
    排列数字();
    随机数字移动[第几位].text = std::to_string(数字);
    tween(随机数字移动[第几位]).shake_scale(0.2, {{0.2f, 0.2f, 0}});
}

void VKR_07_结算基础奖励预制体::显示翻倍结果()
{
    播放讲解("音效/奖励翻倍", 0.3f);
    tween(前几次翻倍).type("前三场翻倍", 0.2);
    int 结果 = 获得数量 * 翻几倍;
    if (获得数量 >= 100) {
        // The first place takes all the hundreds: 600 doubled is 1200 and reads 12, 0, 0.
        停在(1, 结果 / 100); // may show a number of two digits
        停在(2, 结果 / 10 % 10);
        停在(3, 结果 % 10);
        return;
    }
    std::string 数字 = std::to_string(结果);
    for (std::size_t i = 0; i < 数字.size(); ++i)
        停在(int(i) + 1, 数字[i] - '0');
}

void VKR_07_结算成就预制体::设置成就显示(const std::string& 成就名字, const std::string& 内容)
{
    出现动画.restart();
    播放讲解("音效/获得成就");
    成就图片.sprite = engine::load<engine::Sprite>("成就/" + 成就名字);
    成就名称.text = 局内成就名称(成就名字);
    成就内容.text.clear();
    // The description is looked up now and carried into the callback, so its text stays empty
    // until the picture's tween is over.
    tween(成就图片).scale({0, 1, 1}, 0.25).ease(engine::Ease::linear).yoyo(4).then([this, 简介 = 局内成就简介(成就名字, 内容)] {
        成就图片动画.restart();
        tween(成就内容).type(简介, 0.5);
    });
}

void VKR_07_结算成就展示::展示成就(const engine::List<std::string>& 内容)
{
    for (auto& 成就 : 成就预制体)
        成就.active = false;
    // The routine reads this member between its waits. The list may hold at most ten strings, a
    // pair for each of the five cells.
    传递成就内容 = 内容;
    播放界面音效("音效/展示成就");
    restart(&VKR_07_结算成就展示::顺序播放, 内容.size() / 2);
}

engine::Routine VKR_07_结算成就展示::顺序播放(int 展示数量)
{
    for (int k = 0; k < 展示数量; ++k) {
        成就预制体[k].active = true;
        成就预制体[k].设置成就显示(传递成就内容[2 * k], 传递成就内容[2 * k + 1]);
        co_await wait(2);
    }
}

void VKR_07_结算本局获得卡::设置本局获得卡(const engine::Sprite* 图片, int 卡牌等级, const std::string& 名称)
{
    卡牌名称.text = 名称;
    卡牌图片.sprite = 图片;
    // Any other level keeps the frame colour that the cell already has.
    switch (卡牌等级) {
    case 1: 卡牌框颜色.color = {0, 1, 0, 155 / 255.0f}; break;
    case 2: 卡牌框颜色.color = {1, 0, 1, 155 / 255.0f}; break;
    case 3: 卡牌框颜色.color = {1, 0, 0}; break;
    default: break;
    }
}

void VKR_07_结算角色难度显示::设置显示角色及难度(int 当前难度, const std::string& 主要流派编号, const std::string& 次要流派编号,
    const std::string& 角色名称, int 强化流派, int 转化流派)
{
    const 角色信息& 角色 = 读取角色信息(角色名称);
    角色动画.reset(&角色.角色Spine);
    角色动画.play("DaiJi", true);
    角色名字.text = 角色.显示名称();
    登场动画.restart();
    alpha = 0;
    tween(*this).fade(1, 0.5);
    本局难度匹配等级.text = "LV." + std::to_string(当前难度);
    主要流派.sprite = 流派标志图片(std::atoi(主要流派编号.c_str()));
    次要流派.sprite = 流派标志图片(std::atoi(次要流派编号.c_str()));
    角色立绘.sprite = 英雄形象(角色名称);

    // -1 stands for no school. 强化流派 wins if both are given: 3 and 5 show 3, -1 and 5 show 5, and
    // two -1 hide the badge.
    int 特殊流派 = 强化流派 != -1 ? 强化流派 : 转化流派;
    流派通用调取.active = 特殊流派 != -1;
    if (特殊流派 == -1)
        return;
    流派通用调取.设置流派显示(特殊流派);
    // Just one of these two is on, by which of the arguments the badge came from.
    流派通用调取.祈祷流派显示关闭.active = 强化流派 != -1;
    流派通用调取.转化流派显示关闭.active = 强化流派 == -1;
}
