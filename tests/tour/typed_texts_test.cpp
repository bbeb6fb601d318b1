// What other players type is shown as they typed it, on every page that shows it.

#include "tests/tour/tour.h"

namespace {

// An older server has let names and speeches through that would cover the screen.
void spoil(Database data)
{
    // The order matters for the reign: it copies the speech from the ladder, so it must come after
    // the ladder's update to carry the tag too. The first two chat lines hold half a tag each,
    // "<size=9000 " and ">█". Neither is markup alone, but they would form a tag if a page joined
    // the lines into one text unaltered.
    for (const char* change : {
             "UPDATE accounts SET record = json_set(record, '$.zhm', '<size=9000>' || id) WHERE login IS NULL",
             "UPDATE records SET content = json_set(content, '$.wjmc', '<size=9000>' || account)",
             "UPDATE ladder SET speech = '<size=9000>' || rank",
             "INSERT INTO reigns (account, record, speech, day, supporters) "
             "SELECT account, record, speech, 99999999, '[\"<size=9000>\"]' FROM ladder WHERE rank = 1",
             R"(INSERT INTO chat (content) VALUES ('{"wjmc":"one","ltnr":"<size=9000 ","jspf":-1}'),)"
             R"(('{"wjmc":"two","ltnr":">█","jspf":-1}'), ('{"wjmc":"<size=9000>","ltnr":"<size=9000>█","jspf":-1}'))",
         })
        data.run(change);
}

// The names of the texts in sight that hold it.
std::set<std::string> showing(const engine::Node& node)
{
    std::set<std::string> names;
    if (const auto* text = dynamic_cast<const engine::Text*>(&node); text && text->visible())
        if (text->text.find("size=9000") != std::string::npos) {
            // The name is cut at its first bracket, so that numbered texts of one list count as
            // one name. Without a bracket, find gives npos and substr keeps the whole name.
            names.insert(text->name.substr(0, text->name.find('[')));
            // If taking tags out changes nothing, the typed tag no longer works as markup. This is
            // checked on each call, also where the caller asks for a single name.
            EXPECT_EQ(engine::without_tags(text->text), text->text) << text->name;
        }
    for (const engine::Node* child : node.children)
        names.merge(showing(*child));
    return names;
}

using Names = std::set<std::string>;

TEST_P(Tour, TypedTextsAreNoMarkup)
{
    set_date(2026, 3, 1, 12); // a Sunday
    log_in();
    // The rows are spoilt between two logins, so that the pages are filled from the changed data
    // after the new start.
    spoil(books());
    start();
    log_in_again();
    EXPECT_EQ(showing(scene()), (Names{"擂主名称"}));
    press(scene().profile.聊天室button);
    EXPECT_EQ(showing(scene()), (Names{"玩家名字", "玩家输入内容"}));
    stop("typed chat", scene().chat.聊天窗口.大厅返回按钮);
    press(scene().chat.聊天窗口.大厅返回按钮);
    stop("typed chat summary", scene().profile.聊天室button);

    press(tab(boards_tab), 2);
    // Here other texts may hold the tag as well. The comparisons with a whole set also fail when a
    // text is missing or an unexpected one joins.
    EXPECT_TRUE(showing(scene()).contains("玩家名称"));
    stop("typed board", scene().lobby.排行榜.关闭按钮);
    press(scene().lobby.排行榜.关闭按钮);

    press(scene().profile.NEW_擂台按钮, 2);
    EXPECT_EQ(showing(scene()), (Names{"玩家名称", "对玩家说的话窗口"}));
    press(scene().modes.天梯玩法.按钮颜色变化擂台赛, 2);
    EXPECT_EQ(showing(scene()), (Names{"提示玩家名称", "玩家名称", "对玩家说的话窗口"}));
    stop("typed champion", scene().modes.擂主赛.返回按钮显示关闭);
    press(scene().modes.擂主赛.选项底部[2], 3);
    EXPECT_EQ(showing(scene()), (Names{"玩家名称"}));
    press(scene().modes.擂主赛.返回按钮显示关闭, 2);

    begin_match();
    press(scene().ready_button, 6);
    EXPECT_TRUE(showing(scene()).contains("玩家游戏名称"));
    stop("typed names in a fight", scene().match_buttons.chat);
}

} // namespace
