// The album and the codex, in the lobby and in a match.

#include "lobby/match_codex.h"
#include "tests/tour/tour.h"

#include <algorithm>

namespace {

TEST_P(Tour, TheAlbumTurnsItsPagesAndSellsAHero)
{
    constexpr int shards = 2000;
    // The changes are made to the account before the game shows it, so the album finds the shards
    // and records already there.
    log_in([](账号信息& account) {
        account.ylsp = shards;
        account.jszgzj = {1, 3, 0, 2};
        account.jszhcj = {88, 61, 0, 74};
        account.jsjf = {420, 90, 0, 260};
    });
    EXPECT_EQ(scene().profile.天梯排行.text, english() ? "Ladder rank: unranked" : "我的排名：未上榜");
    auto& album = scene().lobby.角色相册;
    press(tab(album_tab));
    EXPECT_EQ(album.标题text.text, english() ? "Valiant soul" : "英 灵 手 册");
    // The lobby keeps the Chinese names as keys and translates only what it shows, so the two are
    // equal just when the language is not English.
    EXPECT_EQ(album.前三名数据[0].角色名称.text == match().玩家可以选择角色名称[0], !english());
    stop("album-cover", album.右翻页按钮);
    press(album.右翻页按钮);
    stop("album-first-page", album.左翻页按钮);
    press(album.详情控制.按钮);
    stop("album-help", album.详情控制.按钮);
    press(album.详情控制.按钮);
    press(album.页数标签[2]);
    stop("album-last-page", album.左翻页按钮);
    for (int page : {2, 1, 0}) {
        // The album stands on its last page here. Three steps back must end on page 0, where the
        // arrow to the left disappears.
        press(album.左翻页按钮, 1);
        EXPECT_EQ(album.当前页数, page);
        EXPECT_EQ(album.左翻页按钮.active, page > 0);
    }

    press(album.页数标签[1]);
    auto& cards = album.角色相册单体;
    // Looks for a card that is in use, asks for shards and still shows its back. Which hero that
    // is depends on the album's order, so the test does not name one.
    const auto for_sale = std::ranges::find_if(
        cards, [](auto& card) { return card.active && card.需要碎片开关显示.active && card.当前正反 == -1; });
    ASSERT_NE(for_sale, cards.end());
    // Both are read before the purchase, since unlocking changes the card.
    const int hero = for_sale->当前角色名称编号, price = for_sale->当前需要解锁碎片;
    press(*for_sale, 0.4);
    EXPECT_TRUE(for_sale->解锁动画.visible());
    wait(2);
    EXPECT_FLOAT_EQ(for_sale->scale.x, -1) << "it would be mirrored";
    start();
    // After a new start the balance and the unlocked hero can only come from the server, so this
    // proves that the purchase was stored there.
    log_in_again();
    EXPECT_EQ(match().玩家当前英灵碎片, shards - price);
    EXPECT_FALSE(match().需要购买解锁编号.contains(hero));
}

TEST_P(Tour, TheAlbumSaysWhatAHeroNeedsBesidesItsPrice)
{
    constexpr int eye = 23; // the last of its page; the same place of the next page is empty
    log_in([](账号信息& account) { account.ylsp = 2000; });
    auto& album = scene().lobby.角色相册;
    press(tab(album_tab));
    press(album.页数标签[1]);
    auto& cards = album.角色相册单体;
    const auto card = std::ranges::find_if(cards, [](auto& card) { return card.active && card.当前角色名称编号 == eye; });
    ASSERT_NE(card, cards.end());
    EXPECT_NE(card->出场条件.text.find("9000"), std::string::npos);
    stop("album-for-sale", album.左翻页按钮);
    // The wait is short on purpose: the page is turned while the card is still unlocking, and the
    // running animation must not write onto the next page.
    press(*card, 0.1);
    press(album.页数标签[2]);
    EXPECT_FALSE(match().需要购买解锁编号.contains(eye));
    for (auto& other : cards)
        EXPECT_TRUE(other.当前角色名称 != "空" || other.state == "blank");
    press(album.页数标签[1]);
    // The attempt has left the hero locked, and the card says so again once its page is back.
    EXPECT_EQ(card->角色碎片数量.text, english() ? "Locked" : "未解锁");
    stop("album-bought", album.左翻页按钮);
}

TEST_P(Tour, AnAlbumCardLeadsToItsHeroAndBack)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& album = lobby.角色相册;
    press(tab(album_tab));
    stop("album-cover-empty", album.右翻页按钮);
    press(album.右翻页按钮);
    auto& card = album.角色相册单体[1];
    press(card);
    EXPECT_EQ(lobby.角色面板.角色详细面板控制.名字称号.text, card.角色名称.text);
    stop("codex-from-album", lobby.图鉴.返回按钮);
    press(lobby.图鉴.返回按钮);
    // The way back must lead to the album with this card in reach, not just to the lobby.
    EXPECT_TRUE(hand().spot_of(card));
}

TEST_P(Tour, TheCodexShowsHeroesSchoolsAndItems)
{
    log_in();
    auto& lobby = scene().lobby;
    auto& codex = lobby.图鉴;
    press(lobby.大页面.图鉴按钮);
    for (int page = 0; page < 5; ++page) {
        press(lobby.角色面板.角色详细面板控制.按钮[page]);
        stop("codex-hero-" + std::to_string(page), codex.返回按钮);
    }
    const auto& details = lobby.角色面板.角色详细面板控制;
    // Positions grow upwards, so the smaller y is the lower one.
    EXPECT_LT(details.天赋内容设置[0].position.y, details.级别可选[4].position.y) << "the first talents stand under level 5";
    for (auto [arrow, page] : {std::pair(&lobby.角色面板.向右翻页, "2/2"), {&lobby.角色面板.向左翻页, "1/2"}}) {
        press(*arrow);
        EXPECT_EQ(lobby.角色面板.当前页数提示text.text, page);
    }
    press(lobby.角色面板.所有流派按钮底色[攻击流]);
    EXPECT_EQ(lobby.角色面板.当前流派提示.text, "攻击流角色");

    press(codex.按钮颜色[1]);
    press(lobby.流派面板.流派控制面板[0].流派技能[11]);
    // The switch between all schools and those of the match makes no sense in the lobby, so no
    // spot of it may be reachable. The codex of a match does offer it.
    EXPECT_FALSE(hand().spot_of(lobby.流派面板.视图开关));
    stop("codex-schools", codex.返回按钮);
    press(lobby.流派面板.流派控制面板[1].流派技能[0]); // of the row that the window's edge cuts
    for (const window::Item& item : painted(lobby.流派面板.流派技能介绍内容)) {
        const window::Extent text = item.stamp->extent.mapped(item.place);
        // The text's box is moved to where it is painted and then cut to the clip. If the cut
        // changes nothing, the whole text can be read.
        EXPECT_EQ(text.within(item.clip), text) << "the card's text is cut off";
    }
    press(lobby.流派面板.流派点击按钮底[机械流]);
    // Choosing a school must scroll the list to it, or its first skill would lie outside the
    // window and could not be pressed.
    EXPECT_TRUE(hand().spot_of(lobby.流派面板.流派控制面板[机械流].流派技能[0]));
    press(codex.按钮颜色[2]);
    press(lobby.图鉴装备.按钮颜色[2]);
    stop("codex-equipment", codex.返回按钮);
    press(codex.按钮颜色[3]);
    stop("codex-relics", codex.返回按钮);
    press(lobby.图鉴遗物.遗物单独控制[0]);
    stop("codex-item-popup", scene().item_popup.关闭按钮);
}

TEST_P(Tour, TheCodexOfAMatchKnowsItsSchoolsAndRounds)
{
    log_in();
    begin_match(兔裁判);
    press(scene().match_buttons.codex);
    auto& codex = *scene().match_screen.find<局内图鉴>();
    // Pressing it leaves the view with just the schools of this match.
    press(codex.流派面板.视图开关);
    EXPECT_FALSE(codex.流派面板.显示全部);
    stop("match-codex-schools", codex.关闭按钮);
    press(codex.按钮底[1]);
    EXPECT_EQ(codex.图鉴装备.出现回合.text, english() ? "(Appears in rd 4)" : "(第四回合出现)");
    stop("match-codex-equipment", codex.关闭按钮);
    // The first click closes the codex and the second lands on whatever is now under the pointer.
    // It must not open anything again.
    double_click(codex.关闭按钮);
    EXPECT_FALSE(codex.visible());

    auto& board = scene().hud.统计面板总控制;
    press(scene().match_buttons.statistics);
    double_click(board.关闭按钮);
    EXPECT_FALSE(board.visible());
    EXPECT_FALSE(scene().chat.聊天窗口.visible()) << "it lies behind the close button";
}

} // namespace
