// From the hero pick over the referee draw and the entrance to the base.

#include "tests/tour/tour.h"

TEST_P(Tour, StagingFromThePickToTheBase)
{
    // The change runs after the defaults of log_in, so 6500 points replace the usual 3000.
    log_in([](账号信息& account) { account.vip = 1, account.jf = 6500; });
    auto& pick = scene().staging.选人页面;
    play_until([&] { return hand().spot_of(pick.刷新按钮).has_value(); });
    press(pick.刷新按钮);
    press(pick.角色模块[1]);
    press(pick.本局可用流派显示[2]);
    stop("pick", pick.选择按钮);
    // The name is copied while the pick page still shows it, for the comparison with the player's
    // record in the base at the very end.
    const std::string hero = pick.角色模块[1].当前卡牌角色名称;
    press(pick.详情按钮, 3);
    stop("pick-details", pick.详情按钮);
    press(pick.详情按钮);
    press(pick.选择按钮);

    stop("pick-limit-break", pick.本局可用流派显示[0]);
    press(pick.本局可用流派显示[0]);
    press(pick.本局可用流派显示[3]);
    stop("pick-limit-break-card", pick.坡限卡确认);
    press(pick.坡限卡确认, 6);

    auto& draw = pick.进入裁判选择阶段界面;
    stop("referee", draw.详情按钮);
    press(draw.详情按钮);
    stop("referee-rules", draw.确认按钮);
    press(draw.确认按钮, 4);

    auto& versus = scene().staging.起始对垒面板;
    EXPECT_TRUE(versus.初始战斗评级.visible());
    stop("versus", scene().places);
    // The wait outlasts the versus text: afterwards it must be gone and every place must show its
    // figure.
    wait(5.5);
    EXPECT_FALSE(versus.本局对垒text.visible());
    for (auto& place : scene().places.初始对战角色显示.角色进场设计)
        EXPECT_TRUE(place.角色.visible());
    stop("entrance", scene().places);
    play_rounds(0);
    EXPECT_EQ(match().玩家全局信息存储[0].jsmc, hero);
}

TEST_P(Tour, StagingMarksTheLockedHero)
{
    log_in();
    auto& pick = scene().staging.选人页面;
    play_until([&] { return hand().spot_of(pick.刷新按钮).has_value(); });
    // Set between two looks at the page: the refresh that follows is what has to put the locked
    // hero into the first place.
    match().当前道具使用情况[2] = 100;
    press(pick.刷新按钮);
    EXPECT_EQ(pick.角色模块[0].当前卡牌角色名称, match().玩家可以选择角色名称[0]);
    press(pick.角色模块[1]);
    stop("pick-locked", pick.选择按钮);
}

TEST_P(Tour, StagingOfTheBaseInEachStyle)
{
    log_in();
    begin_match();
    match().当前战斗激活宠物 = 1;
    auto& base = scene().places.基地场景;
    // Joins the names of all visible decorations, so comparing with a single style also proves
    // that no second one is shown: two at once would give a longer string.
    const auto styles_shown = [&] {
        std::string shown;
        for (auto& style : base.场景装饰)
            shown += style.visible() ? style.当前场景为 : "";
        return shown;
    };
    for (auto [hero, style] :
        {std::pair("耀", "恶灵"), {"翼", "军团"}, {"星月", "神域"}, {"水人", "中立"}, {"杜苟", "洞穴"}, {"机统", "机械"}}) {
        base.初始状态设置(hero);
        wait(2.5);
        EXPECT_EQ(styles_shown(), style);
        stop(std::string("base-") + style, scene().ready_button);
    }
    // The opening display names no hero, so the style of the last one, 机统, has to remain.
    match().场景设置->开局常规显示();
    EXPECT_EQ(styles_shown(), "机械");
}
