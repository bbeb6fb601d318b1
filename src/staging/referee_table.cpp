/*
 * Holds the data for five referees, which the draw reads once the number is settled. Each row ties
 * an animal to the angle of the hour hand, the words in two languages and the controller method
 * that switches its rules on. Since that method is stored as a member pointer, a new referee needs
 * a row here and a method there, but no new branch in the lookup.
 */
#include "staging/referee_table.h"

#include "match/controller.h"

// Rows are found by their animal number, so their order is free, but a number must not occur
// twice: the search stops at the first match. The rule texts only describe; the methods do the
// work, so a changed figure has to be altered in both languages and in the method. Adjacent
// literals are joined as they stand, so a sentence split across two needs its space at the end of
// the first. The leading blanks of the small print are part of the text and push it to the right.
const engine::Array<裁判资料, 5> 裁判资料表 = {{{
    {鼠裁判, "Mouse", {20, 0, 57}, &VKR_角色属性总控::设置为鼠鼠模式相关设置,
        {"                    裁判", "                    Referee"},
        {"超级节俭，任性发牌！", "Super thrifty, arbitrarily deal cards!", 55, 55},
        {"裁判：【Z】眉鼠眼\n所有角色获得卡牌为满级卡\n每轮可以购买一次\n20秒后每秒玩家伤害提升5%"
         "\n50秒强制结束战斗\n百分比血量高者胜利\n同样百分比血量多者胜利",
            "Referee: [Z] Meishu\nAll characters obtain cards at the maximum level.\nEach round, you can make a purchase "
            "once.\nThe player's damage increases by 5% every second after 20 seconds.\nThe battle will be forcibly ended after "
            "50 seconds.\nThe one with a higher percentage of health wins.\nThe one with more health at the same percentage "
            "wins.",
            55, 43}},
    {牛裁判, "cattle", {0, 0, 28}, &VKR_角色属性总控::设置为牛牛模式, {"                    裁判", "                    Referee"},
        {"<color=#FFFF00>排位奖励</color>,收获满满!", "Handsome rewards, great gains!", 55, 50},
        {"裁判：牛总裁\n玩家初始生命50=>40\n技能卡获得后进入耕种大棚\n每轮发放设备,提升技能卡等级\n每回合补给300=>150基础资金\n<"
         "color=#FFFF00>排位获胜积分翻倍，失败扣除积分减半！</color>",
            "Referee: President Niu\nPlayer's initial health: 50 => 40\nAfter obtaining the skill card, enter the farming "
            "greenhouse.\nEquipment will be distributed in each round to upgrade the level of the skill card.\nEach round's "
            "supply: 300 => 150 basic funds\nWinning scores are doubled, and points deducted for losing are halved!",
            55, 45}},
    {兔裁判, "rabbit", {0, 0, -30}, &VKR_角色属性总控::设置为兔兔模式,
        {"                    总裁", "                    Referee"},
        {"速战速决，补给充分!。", "Quick battle, quick win, well-supplied!", 55, 35},
        {"裁判：脱兔总裁\n玩家初始生命50=>30\n每回合补给300=>600基础资金\n10秒后每秒玩家伤害提升6%"
         "\n40秒强制结束战斗\n百分比血量高者胜利\n同样百分比血量多者胜利",
            "Referee: President Tuotu\nPlayer's initial health: 50 => 30\nEach round's supply: 300 => 600 basic funds\nThe "
            "player's damage increases by 6% every second after 10 seconds\nThe battle will be forcibly ended after 40 "
            "seconds\nThe one with a higher percentage of health wins\nThe one with more health at the same percentage wins",
            55, 43}},
    {鸡裁判, "chicken", {0, 0, -210}, &VKR_角色属性总控::设置为鸡总裁模式,
        {"                    总裁", "                    Referee"},
        {"脾气暴躁，容易暴怒。", "Grumpy and prone to rage.", 55, 50},
        {"裁判：鸡总裁\n30秒后每2秒对全体玩家造成：\n200点法术伤害\n30秒后每秒玩家伤害提升5%"
         "\n50秒强制结束战斗\n百分比血量高者胜利\n同样百分比血量多者胜利",
            "Referee: President Ji\nAfter 30 seconds, deal 200 points of magical damage to all players every 2 seconds:\nThe "
            "player's damage increases by 5% every second after 30 seconds.\nThe battle will be forcibly ended after 50 "
            "seconds.\nThe one with a higher percentage of health wins.\nThe one with more health at the same percentage wins.",
            55, 43}},
    {猪裁判, "Pig", {0, 0, 0}, &VKR_角色属性总控::设置为猪猪模式, {"                    总督", "                    Referee"},
        {"变化莫测，骇人听闻。", "Unpredictable and appalling", 55, 47},
        {"裁判：猪总裁\n4/9/14回合可以随机转化玩家角色：\n转化角色后可重新祈福\n30秒后每秒玩家伤害提升6%\n50秒强制结束战斗",
            "Referee: Hai Zhu\nIn the 4th, 9th, and 14th rounds, the player characters can be randomly "
            "transformed:\nAfter transforming the character, you can pray again.\nThe player's damage increases by 6% every "
            "second after 30 seconds.\nThe battle will be forcibly ended after 50 seconds.",
            55, 45}},
}}};
