// Whatever a server sends, the game goes on: a reply that fits nothing is logged and forgotten.

#include "engine/log.h"
#include "match/records.h"
#include "net/round_record.h"
#include "tests/net/scripted_server.h"

#include <gtest/gtest.h>

#include <random>

using namespace engine;

namespace {

constexpr const char* kinds[] = {"zhmm", "zhycz", "yzmcw", "yhmycz", "yhmbcz", "Vkr_ShouDaoShuJu", "Vkr_YouXiMoShi",
    "Vkr_PiPeiShuJu", "Vkr_CJ_FH", "Vkr_dhm_fh", "Vkr_JQPM_FH", "Vkr_PM_JY", "Vkr_PM_JS", "Vkr_PM_YW", "Vkr_PM_ZB",
    "Vkr_WanJiaPMFH", "TTPMFH", "Vkr_GXLZSJ", "Vkr_LT_SJFH", "Vkr_TT_SJFH", "Vkr_GXTT", "Vkr_LT_ZDPDFH", "Vkr_LTZCFH",
    "Vkr_LZ_ZCZ", "Vkr_LeiTaiPMFH", "Vkr_DD_WKQ", "Vkr_DD_KQ_FH", "Vkr_DD_ZDSJFH", "Vkr_DD_JSJD", "Vkr_DD_TPJD", "Vkr_DD_SJFH",
    "Vkr_ltxx_kpfh", "Vkr_ltxx_10", "OL_xtqr", "OL_CJfh", "OL_qtwj", "OL_KSFH", "OL_JSXZFH", "OL_ZD_HHTB_FH", "OL_ZD_HHSD",
    "OL_ZD_HP", "OL_QW_TB"};

// Records whose types are right and whose values are not.
class Payloads {
public:
    // Fixed seeds give the same payloads on each run, so a failure can be repeated from its seed.
    explicit Payloads(unsigned seed) : chance_(seed) {}

    std::string next()
    {
        // The draw is 0 to 8, and 8 takes the default branch. The record is picked without regard
        // to the message type, so a type can get fields it does not expect.
        switch (pick(9)) {
        case 0: return text<int>();
        case 1: return text<List<int>>();
        case 2: return text<List<std::string>>();
        case 3: return text<账号信息>();
        case 4: return text<List<角色整局信息存储字典>>();
        case 5: return text<字体结合数字数组字典>();
        case 6: return text<新版本挑战及擂主天梯数据返回>();
        case 7: return text<List<网络_回合信息_数据传递>>();
        default: return text<List<聊天信息分享卡牌发送服务器>>();
        }
    }

private:
    int pick(int end) { return int(chance_() % unsigned(end)); }
    template <class T>
    std::string text()
    {
        // The overload of fill is chosen by the type: records go through their fields and lists
        // through their elements, down to numbers and text.
        T value{};
        fill(value);
        return write_json(value);
    }
    void fill(int& value)
    {
        // The smallest int is written as a subtraction because 2147483648 does not fit an int.
        // About half of the numbers are drawn from 0 to 39, the other half from these edges.
        constexpr int edges[] = {-1, 0, 1, 7, 16, 28, 100, 2147483647, -2147483647 - 1};
        value = pick(2) ? pick(40) : edges[pick(9)];
    }
    void fill(float& value) { value = float(pick(1000)) - 10; }
    void fill(bool& value) { value = pick(2) == 0; }
    void fill(std::string& value) { value = pick(2) ? "翼" : std::string(std::size_t(pick(60)), '<'); }
    template <class T, std::size_t N>
    void fill(Array<T, N>& values)
    {
        for (auto& value : values)
            fill(value);
    }
    template <class T>
    void fill(List<T>& values)
    {
        values = List<T>();
        // From 0 to 11 elements, so empty lists occur too.
        for (int i = pick(12); i > 0; --i) {
            T value{};
            fill(value);
            values.add(value);
        }
    }
    template <Record T>
    void fill(T& record)
    {
        T::visit_fields(record, [&](const char*, auto& field) { fill(field); });
    }

    std::minstd_rand chance_;
};

TEST(HostileServer, TheGameOutlivesAnyReply)
{
    ScriptedServer server;
    for (unsigned seed = 1; seed <= 3; ++seed) {
        World world;
        auto& scene = world.create<Scene>("场景");
        // The server outlives the worlds and counts on: world number n brings the greetings to n,
        // which is its seed.
        ASSERT_TRUE(run_game_until(world, [&] { return server.count("bbhd") == int(seed); }));
        Payloads payloads(seed);
        std::vector<std::string> lines;
        for (int i = 0; i < 10; ++i)
            for (const char* kind : kinds)
                lines.push_back(write_json(消息{kind, payloads.next()}));
        server.answer_lines(lines);
        scene.governor.玩家登录账号ID = 7;
        // This one is well formed and comes after 420 hostile lines, 42 kinds ten times over, so
        // its text in the chat shows that the client read through them and still works.
        server.answer({"Vkr_ltxx_kpfh", R"({"wjmc":"x","ltnr":"the end","jspf":-1})"});
        EXPECT_TRUE(run_game_until(world, [&] { return scene.match_buttons.chat.text == "x:the end"; }));
        run_game(world, 5);
    }
}

} // namespace
