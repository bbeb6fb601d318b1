// Every kind of request, with numbers that no game sends.

#include "server/hall.h"
#include "tests/server/test_server.h"

#include <ctime>
#include <regex>

namespace {

// What a game sends.
const RequestKinds* const all_kinds[] = {&login_requests, &match_requests, &lobby_requests, &board_requests, &arena_requests,
    &gamble_requests, &chat_requests, &room_requests};
// One well-formed payload for each kind, so that a changed number is judged as a number and not
// refused for its shape. A kind that is added to the tables above needs an entry here too, or the
// test stops at it.
const std::map<std::string_view, std::string> usual{
    {"bbhd", R"("")"},
    {"zhzc", R"({"zh":"player2","mm":"secret1"})"},
    {"zhmm", R"({"zh":"player2","mm":"secret1"})"},
    {"sjzc_dl", R"(["13800001111","secret1"])"},
    {"sjyzm", R"(["13800001111","123456"])"},
    {"Vkr_KaiShiLiuPai", "[0,1,2,3,4,5,6,7,0,1000,1,0]"},
    {"Vkr_DJ_XH", "[1,7,1]"},
    {"Vkr_XinXiChuanShu", engine::write_json(finished_match(1))},
    {"Vkr_PiPeiShuJuFanHui", "[3,0,4,1]"},
    {"Vkr_JSJL", "[1,20,50,3,2]"},
    {"Vkr_FQCD", "[1,1,0]"},
    {"Vkr_Bug_FK", "[3,10001]"},
    {"Vkr_GX_TongYi_int", R"(["账号","当前存档标识符","name","","5"])"},
    {"Vkr_GX_TongYi_string", R"(["账号","成就系统","name","0,1,2","0"])"},
    {"yhm_xg", R"({"stsz":["name1"],"intsz":[1]})"},
    {"Vkr_SD_GM", "[0,1,77]"},
    {"VKR_YCXDHM", R"({"stsz":["WELCOME1"],"intsz":[1]})"},
    {"VKR_DHM", "[1,6]"},
    {"Vkr_ZQD", "1"},
    {"Vkr_DLJL", "1"},
    {"Vkr_SJJL", "[1,0,1]"},
    {"Vkr_MeiRiFQ", "[1,1000]"},
    {"Vkr_PXTS", "[1,3]"},
    {"Vkr_PXFH", "1"},
    {"Vkr_HDJS", "[1,11]"},
    {"Vkr_JQPM", R"("name")"},
    {"Vkr_HQ_JS_PM", ""},
    {"Vkr_HQ_ZB_PM", ""},
    {"Vkr_HQ_YW_PM", ""},
    {"Vkr_WanJiaPaiMing", "15"},
    {"Vkr_HQ_JY_PM", ""},
    {"Vkr_CD_JY", "[0,3,1,1]"},
    {"Vkr_LT_SJ", R"("name")"},
    {"Vkr_LT_ZDPD", "1"},
    {"Vkr_LT_PK", "[25,-1,1,1]"},
    {"Vkr_LT_Win", R"({"stsz":["翼","name","!"],"intsz":[1,25,1]})"},
    {"Vkr_LT_Lose", "25"},
    {"VKR_LZZC", "[1,25]"},
    {"Vkr_LZ_ZC", ""},
    {"Vkr_LeiTaiPaiMing", "9"},
    {"Vkr_TT_SX", R"("name")"},
    {"Vkr_TT_PK", "[25,3]"},
    {"Vkr_TT_Win", R"({"stsz":["翼","name","!"],"intsz":[1,25,0,1,1000,3]})"},
    {"Vkr_TTPMN", "1"},
    {"Vkr_TTJL", "1"},
    {"Vkr_LeiTaiJiangLi", "1"},
    {"Vkr_LTZCJL", "1"},
    {"Vkr_DD_SJ", "1"},
    {"Vkr_DD_FHNR", "1"},
    {"Vkr_DD_JDPD", "1"},
    {"Vkr_DD_TZ", "[1,25,1000]"},
    {"Vkr_DD_PK", "25"},
    {"Vkr_DD_Save", "[1,1]"},
    {"Vkr_DD_LQJS", "1"},
    {"Vkr_ltxx", R"({"ID":1,"tx":1,"txk":1,"jf":1000,"ltnr":"hello","wjmc":"name","jsmc":"无","jspf":-1})"},
    {"Vkr_ltxx_kp", R"({"ID":1,"tx":1,"txk":1,"jf":1000,"ltnr":"","wjmc":"name","jsmc":"翼","jspf":50})"},
    {"Vkr_ltxx_gx", "1"},
    {"OL_xt", "[1,1]"},
    {"OL_CJ", "1"},
    {"OL_DKLJ", "[1,1]"},
    {"OL_KS", "0"},
    {"OL_JSXZ", R"({"stsz":["name","翼"],"intsz":[1,1,0,16,2],"cw":1})"},
    {"OL_ZYSD", "[1,1]"},
    {"OL_ZD_TBHH", R"({"fjh":1,"ID":1,"DQHH":0,"JB":300,"YW":1,"ZB":1,"ML":[1],"LPJ":[1],"JNJ":[16],"ZJ_PPSX":[0,1]})"},
    {"OL_ZD_TBSM", R"({"fjh":1,"ID":1,"nr":[10,10,10,10]})"},
    {"OL_ZD_QWJS", "[[1,0],[40,40],[300,300]]"},
    {"OL_WJTT", "1"},
    {"OL_HQHH", "1"},
    {"OL_QKFJ", ""},
};

// The payload with each of its numbers, and with all of them, as large and as small as they get; and lists of other lengths.
std::vector<std::string> out_of_bounds(const std::string& payload)
{
    // This also finds digits inside strings, so "player2" becomes "player2147483647" and a phone
    // number counts as a single number. It is static because the expression needs to be built only
    // once.
    static const std::regex number("-?[0-9]+");
    std::vector<std::string> all{"[]", engine::write_json(engine::List<int>::of(2000, 1))};
    // A payload with n numbers gives two lists and 2 * (n + 1) variants: "[1,7,1]" yields ten
    // payloads. One without numbers comes back unchanged, once for each extreme.
    for (const char* extreme : {"2147483647", "-2147483648"}) {
        all.push_back(std::regex_replace(payload, number, extreme));
        // The search runs over the untouched payload while each replacement works on a copy, so
        // the positions found stay right although the extremes are longer than what they replace.
        for (std::sregex_iterator found(payload.begin(), payload.end(), number), end; found != end; ++found)
            all.push_back(std::string(payload).replace(std::size_t(found->position()), std::size_t(found->length()), extreme));
    }
    return all;
}

using Requests = TestServer;

// Each payload may be answered or may cost the connection; both pass. What fails is the answer in
// `failed`, or a second or more of processor time.
TEST_F(Requests, OfEveryKindAreAnsweredOrRefusedAtOnceHoweverLargeTheirNumbers)
{
    Player player(server->port());
    const int id = player.log_in("player1").ID;
    const 消息 failed{"Vkr_ShouDaoShuJu", "17"};
    for (const auto* kinds : all_kinds)
        for (const auto& [kind, how] : *kinds) {
            ASSERT_TRUE(usual.contains(kind)) << kind << " has no example above";
            for (const std::string& payload : out_of_bounds(usual.at(kind))) {
                // The payload before may have ended the connection, so each one gets its own.
                // Connecting also drops what was still unread.
                player.connect(server->port());
                player.say("CL", engine::List<int>{id, -1});
                // A record needs a match that has begun; without one it would be tried only as a
                // record of no match.
                if (kind == "Vkr_XinXiChuanShu")
                    player.begin_match();
                const std::clock_t before = std::clock(); // so that a busy machine changes nothing
                player.send(std::string(kind), payload);
                // The answer to this marks the end of what the payload brought. If the server has
                // hung up instead, next() gives none and the loop below ends as well.
                player.send("bbhd", "");
                for (auto answer = player.next(); answer && answer->lx != "bbhd"; answer = player.next())
                    EXPECT_FALSE(*answer == failed) << kind << payload;
                EXPECT_LT(std::clock() - before, CLOCKS_PER_SEC) << kind << payload;
            }
            player.connect(server->port());
            // Spaces after a JSON value leave its meaning alone, so only the length can be the
            // reason for the refusal. One more than the longest is too long even where the usual
            // payload is empty.
            player.send(std::string(kind), usual.at(kind) + std::string(how.longest + 1, ' '));
            EXPECT_TRUE(player.gone()) << kind << " is longer than it can need to be";
        }
    // After all of that the server must still know the account and deal a full match of seven
    // opponents.
    player.connect(server->port());
    player.log_in("player1");
    EXPECT_EQ(read<engine::List<角色整局信息存储字典>>(player.begin_match()).size(), 7);
}

} // namespace
