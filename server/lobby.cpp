// The lobby: profile, shop, gifts, growth.

#include "match/shared_tables.h"
#include "server/hall.h"

#include <array>
#include <charconv>

using engine::List;

namespace {

constexpr int rename_price = 2000;

int whole_number(std::string_view text)
{
    int number = 0;
    auto [end, problem] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (problem != std::errc() || end != text.data() + text.size())
        throw BadRequest("no number");
    return number;
}

List<int> whole_numbers(std::string_view text)
{
    List<int> numbers;
    for (std::size_t begin = 0; begin <= text.size();) {
        auto end = std::min(text.find(',', begin), text.size());
        numbers.add(whole_number(text.substr(begin, end - begin)));
        begin = end + 1;
    }
    return numbers;
}

// [table, column, account, text, number]: only these columns, and only the sender's own row.
void change_column(Request& request)
{
    auto change = request.read<List<std::string>>();
    if (change.size() != 5 || change[0] != "账号")
        throw BadRequest("no such column");
    auto& record = request.account().record;
    const std::string &column = change[1], &text = change[3];
    if (column == "当前存档标识符") {
        record.cdbsf = whole_number(change[4]);
        request.account().notes.match_under_way = true; // also in a room, and when a saved one goes on
    } else if (column == "玩家头像") {
        record.wjtx = std::clamp(whole_number(change[4]), 1, 100);
    } else if (column == "头像框") {
        record.txk = std::clamp(whole_number(change[4]), 1, 100);
    } else if (column == "成就系统") {
        auto states = whole_numbers(text);
        if (states.size() != record.cjxt.size())
            throw BadRequest("achievements of another length");
        record.cjxt = states;
        record.ljcj = int(std::count_if(states.begin() + 12, states.end(), [](int state) { return state > 0; }));
    } else if (column == "道具剩余次数") {
        // The game repairs a list that came damaged; it cannot give itself items.
        if (record.djcs.size() != 8)
            record.djcs = List<int>::of(8, 2);
    } else {
        throw BadRequest("no such column");
    }
    request.acknowledge();
}

// The acknowledgement goes first: the game may ask for the next thing as soon as it hears about the name.
void rename(Request& request)
{
    auto wish = request.read<字体结合数字数组字典>();
    std::string name = wish.stsz.get(0);
    Account& account = request.account();
    bool first_name = account.record.mrdl == 2;
    bool possible = (first_name || account.record.xn >= rename_price) && request.hall.accounts.rename(account, name);
    if (possible && first_name)
        account.record.mrdl = 0;
    else if (possible)
        account.add_energy(-rename_price);
    request.acknowledge();
    request.reply_text(possible ? "yhmbcz" : "yhmycz", "");
}

List<int> lottery_prize(Account& account, engine::SeededRandom& dice)
{
    auto& record = account.record;
    int roll = dice.between(0, 100);
    if (roll < 70) {
        int item = dice.between(0, 7);
        record.djcs[item] += 10;
        return {1, item};
    }
    if (roll < 95) {
        int avatar = dice.between(1, 39);
        if (!record.yytx.contains(avatar))
            record.yytx.add(avatar);
        return {2, avatar};
    }
    int hero = dice.between(19, 23);
    if (record.yyjs.contains(hero))
        account.add_shards(26); // owned already: half its price
    else
        record.yyjs.add(hero);
    return {3, hero};
}

// [good, account, random number]
void buy(Request& request)
{
    int good = request.numbers(3)[0];
    if (good < 0 || good > 11)
        throw BadRequest("no such good");
    Account& account = request.account();
    auto& record = account.record;
    bool item = good < 8;
    int count = item ? record.sdfm.get(2 * good) : good == 8 ? 5 : 1;
    int tenths = item ? std::min(record.sdfm.get(2 * good + 1, 10), 10) : 10;
    int price = good == 11 ? 0 : count * tenths * 商店单价表[good] / 10; // a name is paid when it changes
    bool possible = count > 0 && record.xn >= price && (good != 9 || record.tpcs > 0);
    if (!possible)
        return request.acknowledge(); // the next login puts the game right
    account.add_energy(-price);
    record.ljshop += good == 11 ? rename_price : price;
    record.dj += price;
    if (good == 10)
        return request.reply("Vkr_CJ_FH", lottery_prize(account, request.hall.dice));
    if (item) {
        record.djcs[good] += count;
        record.sdfm[2 * good] = 0;
    } else if (good == 8) {
        account.add_shards(5);
    } else if (good == 9) {
        --record.tpcs;
    }
    request.acknowledge();
}

void redeem_code(Request& request)
{
    auto typed = request.read<字体结合数字数组字典>();
    int gift = request.hall.options.gift_codes.index_of(typed.stsz.get(0)) + 1;
    Account& account = request.account();
    auto& record = account.record;
    if (gift < 1 || gift > 5)
        return request.reply("Vkr_dhm_fh", -1);
    if (std::exchange(record.dhm[gift], 1) != 0)
        return request.reply("Vkr_dhm_fh", -2);
    constexpr int energy[] = {0, 666, 1888, 999, 0, 0};
    account.add_energy(energy[gift]);
    if (gift == 2) {
        record.vip = 1;
        record.vipsyts = 7;
    } else if (gift == 4) {
        account.add_shards(100);
    } else if (gift == 5 && !record.cw.contains(3)) {
        record.cw.add(3);
    }
    request.reply("Vkr_dhm_fh", gift);
}

// [account, 6 or 7]: codes that the game knows by itself.
void book_known_code(Request& request)
{
    int code = request.numbers(2)[1];
    auto& record = request.account().record;
    if ((code != 6 && code != 7) || std::exchange(record.dhm[code], 1) != 0)
        return;
    for (int item : code == 6 ? std::array{0, 1, 6} : std::array{2, 3, 4})
        record.djcs[item] += code == 6 ? 8 : 6;
}

void sign_in_for_the_week(Request& request)
{
    int day = request.hall.now().weekday;
    Account& account = request.account();
    if (std::exchange(account.record.zqd[day], 1) == 0)
        account.add(周签到奖励表[day].内容, 周签到奖励表[day].数量);
    request.acknowledge();
}

void take_daily_reward(Request& request)
{
    Account& account = request.account();
    if (account.record.mrdl == 0) {
        account.add_energy(300);
        account.record.mrdl = 1;
    }
    request.acknowledge();
}

// [account, node, …]
void claim_season_nodes(Request& request)
{
    auto nodes = request.numbers(1);
    Account& account = request.account();
    auto& record = account.record;
    bool any = false;
    for (int i = 1; i < nodes.size(); ++i) {
        int node = nodes[i];
        if (node < 0 || node >= record.sjjl.size() || record.jf < 赛季奖励积分(node) || std::exchange(record.sjjl[node], 1) != 0)
            continue;
        account.add(赛季奖励表[node].内容, 赛季奖励表[node].数量);
        any = true;
    }
    request.acknowledge(any ? 奖励已发放 : 已收到);
}

void take_daily_pool(Request& request)
{
    Account& account = request.account();
    auto& record = account.record;
    if (record.pwjlcs > 0 && record.pwlscs > 0)
        account.add_energy(每日挑战星能池(record.pwlscs, record.jf));
    record.pwjlcs = record.pwlscs = 0;
    request.acknowledge();
}

void raise_limit_break(Request& request)
{
    int school = request.numbers(2)[1];
    Account& account = request.account();
    int& level = account.record.pxdj[school];
    if (level >= 1 && level < 10 && account.record.ylsp >= 破限价格表[level]) {
        account.add_shards(-破限价格表[level]);
        ++level;
    }
    request.acknowledge();
}

void roll_limit_breaks_back(Request& request)
{
    Account& account = request.account();
    int paid = 0;
    for (int& level : account.record.pxdj)
        paid += 破限累计表[std::clamp(std::exchange(level, 1), 0, 10)];
    account.add_shards(paid - paid / 10);
    request.acknowledge();
}

void unlock_hero(Request& request)
{
    int hero = request.numbers(2)[1];
    static const List<int> for_sale{11, 15, 19, 20, 21, 22, 23};
    Account& account = request.account();
    int price = hero == 23 ? 188 : 52;
    if (for_sale.contains(hero) && !account.record.yyjs.contains(hero) && account.record.ylsp >= price) {
        account.add_shards(-price);
        account.record.yyjs.add(hero);
    }
    request.acknowledge();
}

} // namespace

const RequestKinds lobby_requests{
    {"Vkr_GX_TongYi_int", {change_column, RequestKind::books}},
    {"Vkr_GX_TongYi_string", {change_column, RequestKind::books}},
    {"yhm_xg", {rename, RequestKind::books}},
    {"Vkr_SD_GM", {buy, RequestKind::books}},
    {"VKR_YCXDHM", {redeem_code, RequestKind::books}},
    {"VKR_DHM", {book_known_code, RequestKind::books}},
    {"Vkr_ZQD", {sign_in_for_the_week, RequestKind::books}},
    {"Vkr_DLJL", {take_daily_reward, RequestKind::books}},
    {"Vkr_SJJL", {claim_season_nodes, RequestKind::books}},
    {"Vkr_MeiRiFQ", {take_daily_pool, RequestKind::books}},
    {"Vkr_PXTS", {raise_limit_break, RequestKind::books}},
    {"Vkr_PXFH", {roll_limit_breaks_back, RequestKind::books}},
    {"Vkr_HDJS", {unlock_hero, RequestKind::books}},
};
