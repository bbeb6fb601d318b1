// The lobby: profile, shop, gifts, growth.

#include "engine/log.h"
#include "match/shared_tables.h"
#include "net/typed_text.h"
#include "server/hall.h"

#include <charconv>

using engine::List;

namespace {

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

// [table, column, account, text, number]. Only the columns below can be changed, and only in the sender's own row.
void change_column(Request& request)
{
    auto change = request.read<List<std::string>>();
    if (change.size() != 5 || change[0] != "账号")
        throw BadRequest("no such column");
    auto& record = request.account().record;
    const std::string &column = change[1], &text = change[3];
    if (column == "当前存档标识符") {
        constexpr int most = 1'000'000; // far beyond those that a game sends
        record.cdbsf = std::clamp(whole_number(change[4]), -most, most);
        request.account().notes.match_under_way = true; // also in a room, and when a saved one goes on
    } else if (column == "玩家头像") {
        record.wjtx = std::clamp(whole_number(change[4]), 1, 头像数量);
    } else if (column == "头像框") {
        record.txk = std::clamp(whole_number(change[4]), 1, 头像框数量);
    } else if (column == "成就系统") {
        auto states = whole_numbers(text);
        if (states.size() != achievements)
            throw BadRequest("achievements of another length");
        record.cjxt = states;
    } else if (column == "道具剩余次数") {
        // The game may repair a damaged list, but it cannot give itself items.
        if (record.djcs.size() != 8)
            record.djcs = List<int>::of(8, 2);
    } else {
        throw BadRequest("no such column");
    }
    request.acknowledge();
}

void pay_shop(Account& account, int price)
{
    account.add_energy(-price);
    account.record.ljshop += price;
    account.record.dj += price;
}

// The acknowledgement comes first, because the game may send its next request as soon as it learns the new name.
void rename(Request& request)
{
    auto wish = request.read<字体结合数字数组字典>();
    std::string name = wish.stsz.get(0);
    Account& account = request.account();
    bool first_name = account.record.mrdl == 2;
    const ServerOptions& options = request.hall.options;
    // Names with a privilege cannot be taken, since otherwise the first player to take one would get it.
    bool reserved = options.privileged_names.contains(name) || options.third_frame_names.contains(name);
    bool possible = !reserved && name != account.record.zhm && (first_name || account.record.xn >= 改名价格)
        && request.hall.accounts.rename(account, name);
    if (possible && first_name)
        account.record.mrdl = 0;
    else if (possible)
        pay_shop(account, 改名价格);
    if (possible) // so that whoever runs the server can look up a player's number
        engine::log("Account " + std::to_string(account.id) + " is called " + for_the_log(name));
    request.acknowledge();
    request.reply_text(possible ? "yhmbcz" : "yhmycz", "");
}

// Those that the account does not have yet.
List<int> missing_avatars(const 账号信息& record)
{
    List<int> missing;
    for (int avatar = 1; avatar < 头像数量; ++avatar)
        if (!record.yytx.contains(avatar))
            missing.add(avatar);
    return missing;
}

List<int> lottery_prize(Account& account, engine::SeededRandom& dice)
{
    constexpr int item_percent = 70, avatar_percent = 25;
    auto& record = account.record;
    ++record.ljcj;
    int roll = dice.between(0, 100);
    const List<int> avatars = missing_avatars(record);
    if (roll < item_percent || (avatars.empty() && roll < item_percent + avatar_percent)) {
        int item = dice.between(0, 奖品::道具种类);
        account.add(item, 奖品::道具数量);
        return {奖品::道具, item};
    }
    if (roll < item_percent + avatar_percent) {
        int avatar = avatars[dice.between(0, avatars.size())];
        add_once(record.yytx, avatar);
        return {奖品::头像, avatar};
    }
    int hero = 奖品::首个角色 + dice.between(0, 奖品::角色种类);
    const int shards = add_once(record.yyjs, hero) ? 0 : 角色价格(hero) / 2;
    account.add_shards(shards);
    return {奖品::角色, hero, shards};
}

// Gives back the points that the latest match given up has cost.
void forgive_escape(Request& request)
{
    auto& [id, record, notes] = request.account();
    --record.tpcs;
    if (!notes.escapes.empty()) { // matches given up long ago have cost no points
        record.jf += notes.escapes.back();
        notes.escapes.resize(notes.escapes.size() - 1);
    }
    tell_escapes(request);
}

// [good, account, random number]
void buy(Request& request)
{
    int good = request.numbers(3)[0];
    if (good < 0 || good > 物品::改名卡)
        throw BadRequest("no such good");
    if (good == 物品::改名卡)
        return request.acknowledge(); // booked when the name was changed
    Account& account = request.account();
    auto& record = account.record;
    bool item = good <= 物品::北极星;
    int count = item ? record.sdfm.get(2 * good) : good == 物品::英灵碎片 ? 每份碎片数量 : 1;
    int price = 商店售价(good, count, item ? record.sdfm.get(2 * good + 1, 10) : 10);
    bool possible = count > 0 && record.xn >= price && (good != 物品::荀 || record.tpcs > 0);
    if (!possible)
        return request.acknowledge(); // the next login corrects what the game shows
    pay_shop(account, price);
    if (good == 物品::抽奖卷)
        return request.reply("Vkr_CJ_FH", lottery_prize(account, request.hall.dice));
    if (good == 物品::荀)
        return forgive_escape(request);
    account.add(good, count);
    if (item)
        record.sdfm[2 * good] = 0;
    request.acknowledge();
}

// The gift's number from 1, or 0 if there is no such code.
int gift_of(const std::string& code, const List<std::string>& given_codes)
{
    for (int i = 0; i < int(std::size(礼包表)); ++i)
        if (given_codes.empty() ? 是兑换码(code, 礼包表[i].默认兑换码) : i < given_codes.size() && 是兑换码(code, given_codes[i]))
            return i + 1;
    return 0;
}

void redeem_code(Request& request)
{
    std::string code = request.read<字体结合数字数组字典>().stsz.get(0);
    Hall& hall = request.hall;
    bool may_guess = hall.logins.wrong_gift_codes.take(request.address, hall.ticks());
    int number = may_guess ? gift_of(code, hall.options.gift_codes) : 0;
    if (number == 0)
        return request.reply("Vkr_dhm_fh", 兑换码无效);
    hall.logins.wrong_gift_codes.give_back(request.address);
    Account& account = request.account();
    auto& record = account.record;
    if (std::exchange(record.dhm[number], 1) != 0)
        return request.reply("Vkr_dhm_fh", 兑换码已用);
    const 礼包& gift = 礼包表[number - 1];
    account.add_energy(gift.星能);
    account.add_shards(gift.英灵碎片);
    if (gift.VIP天数 > 0) {
        record.vip = 1;
        // The next login takes off all days since the last one, also those before today.
        record.vipsyts = gift.VIP天数 + std::max(days_since(account.notes.day, hall.now()), 0);
    }
    if (gift.宠物 > 0)
        add_once(record.cw, gift.宠物);
    request.reply("Vkr_dhm_fh", number);
}

// [account, mark]. For codes that the game itself checks.
void book_known_code(Request& request)
{
    int mark = request.numbers(2)[1];
    Account& account = request.account();
    for (const 本地礼包& gift : 本地礼包表)
        if (gift.标记 == mark && std::exchange(account.record.dhm[mark], 1) == 0)
            for (int item : gift.道具)
                account.add(item, gift.数量);
}

void sign_in_for_the_week(Request& request)
{
    engine::Date today = request.hall.now();
    Account& account = request.account();
    renew_week(account, today); // the player may have logged in last week
    if (std::exchange(account.record.zqd[today.weekday], 1) == 0)
        account.add(周签到奖励表[today.weekday].内容, 周签到奖励表[today.weekday].数量);
    request.acknowledge();
}

void take_daily_reward(Request& request)
{
    Account& account = request.account();
    if (account.record.mrdl == 0) {
        account.add_energy(每日登录星能);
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
    pay_daily_pool(request.account());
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
    account.record.ylsp += paid - paid / 10; // earned before
    request.acknowledge();
}

void unlock_hero(Request& request)
{
    int hero = request.numbers(2)[1];
    Account& account = request.account();
    bool for_sale = std::ranges::count(出售角色, hero) > 0;
    if (for_sale && account.record.ylsp >= 角色价格(hero) && add_once(account.record.yyjs, hero))
        account.add_shards(-角色价格(hero));
    request.acknowledge();
}

} // namespace

void tell_escapes(Request& request)
{
    const auto& record = request.account().record;
    request.reply("Vkr_TPFH", List<int>{record.tpcs, record.jf});
}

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
