/*
 * Moves accounts between database rows and memory, and applies the rules by which they change:
 * earnings, hero ratings, and what a new day or week brings. Loading parses two JSON columns into
 * an Account and brings older contents up to date on the way. Changes then live in the caller's
 * copy until it is passed to save. The renewal functions work on such a copy without touching the
 * database, and take the day or minute from their caller.
 */
#include "server/account.h"

#include "match/shared_tables.h"
#include "net/typed_text.h"
#include "server/database.h"

#include <chrono>

using engine::List;

void Account::add_energy(int amount)
{
    // Spending comes in as a negative amount: -30 lowers the balance xn by 30 and leaves the
    // lifetime total ljxn alone. Nothing here stops the balance from falling below zero, so
    // callers compare it with the price first.
    record.xn += amount;
    record.ljxn += std::max(amount, 0);
}

void Account::add_shards(int amount)
{
    record.ylsp += amount;
    record.ljsp += std::max(amount, 0);
}

void Account::add(int kind, int amount)
{
    constexpr int laurel_frame = 3, white_duck = 1, black_duck = 2;
    // Small kinds are direct indexes into djcs and are tested first, so the named kinds below are
    // reached only if they lie outside that list. For frames and ducks the amount plays no part.
    if (kind >= 0 && kind < record.djcs.size())
        record.djcs[kind] += amount;
    else if (kind == 物品::英灵碎片)
        add_shards(amount);
    else if (kind == 物品::星能)
        add_energy(amount);
    else if (kind == 物品::桂冠头像框)
        add_once(record.yytxk, laurel_frame);
    else if (kind == 物品::白鸭 || kind == 物品::黑鸭)
        add_once(record.cw, kind == 物品::白鸭 ? white_duck : black_duck);
}

int Account::rating(int hero) const
{
    const int rating = notes.hero_ratings.get(hero);
    // Zero can serve as the mark for "never ranked" because rate stores nothing below 1.
    return rating == 0 ? first_rating : rating;
}

// A hero's rating rises by a point for each player who was beaten and falls by one for each who was better. It is also drawn
// towards the rating that the opponents should have, because beating the same ones again proves nothing new.
void Account::rate(int hero, int place)
{
    const int before = rating(hero), won = 8 - place, lost = place - 1;
    // With 1500 points the usual rating is 50. A hero at 90 who comes fourth gains 4, loses 3 and
    // is drawn down by 40 / 10 = 4, which makes 87. The division drops fractions, so a distance
    // below 10 has no pull.
    const int after = std::max(1, before + won - lost - (before - usual_rating(record.jf)) / 10);
    notes.hero_ratings[hero] = after;
    record.jszhcj[hero] = std::max(record.jszhcj[hero], after);
}

bool add_once(List<int>& owned, int thing)
{
    if (owned.contains(thing))
        return false;
    owned.add(thing);
    return true;
}

namespace {

constexpr std::string_view first_name = "旅人"; // followed by the account's number
constexpr int first_energy = 500;

账号信息 new_record(int id)
{
    账号信息 record;
    record.ID = id;
    record.zhm = std::string(first_name) + std::to_string(id);
    record.jf = 1000;
    record.wjtx = record.txk = 1;
    record.yytx = {0};
    record.yytxk = {1, 2};
    record.syjycs = 5;
    record.cjxt = List<int>::of(achievements);
    record.djcs = List<int>::of(8, 2);
    record.yw1cs = List<int>::of(36);
    record.yw2cs = List<int>::of(34);
    record.yw3cs = List<int>::of(32);
    record.zb1cs = record.zb2cs = record.zb3cs = List<int>::of(35);
    // Starting energy does not count as earned, so ljxn is not raised here, and mend_totals
    // subtracts the same constant.
    record.xn = first_energy;
    record.sjjl = List<int>::of(39);
    record.jszgzj = record.jsjf = record.jszhcj = List<int>::of(28);
    record.pxdj = List<int>::of(16, 1);
    record.dhm = List<int>::of(8);
    record.zqd = List<int>::of(7);
    // renew turns only a 1 back into 0, so this 2 outlasts any change of day.
    record.mrdl = 2;
    // The same value that the ladder's rank_of gives for an account without a rank.
    record.ttpm = -1;
    return record;
}

// Whether a player may take this name: it holds no markup or invisible characters, and is none that the server gives.
bool proper_name(const std::string& name)
{
    // Refuses the first name followed by digits alone, since some account gets or will get exactly
    // that from new_record. The bare first name, or one with other characters after it, passes
    // this test.
    bool given_by_server = name.starts_with(first_name) && name != first_name && 全是数字(name.substr(first_name.size()));
    return 显示宽度(name) >= 最短名字 && 显示宽度(name) <= 最长名字 && !given_by_server && name == 去空白(name)
        && name.find_first_of(名字禁用符号) == name.npos && !含有(name, 控制字符) && !含有(name, 隐形字符);
}

} // namespace

std::optional<Accounts::Key> Accounts::find(const std::string& login)
{
    auto rows = database_.query("SELECT id, password FROM accounts WHERE login = ?", login);
    return rows.next() ? std::optional(Key{rows.integer(0), rows.text(1)}) : std::nullopt;
}

int Accounts::create(const std::string& login, const std::string& password_hash)
{
    // The row has to exist first, because the database assigns the id that new_record puts into
    // the record and the name. The call to save then fills the remaining columns.
    database_.run("INSERT INTO accounts (login, password) VALUES (?, ?)", login, password_hash);
    Account account;
    account.id = int(database_.last_id());
    account.record = new_record(account.id);
    save(account);
    return account.id;
}

void Accounts::set_password(int id, const std::string& password_hash)
{
    database_.run("UPDATE accounts SET password = ? WHERE id = ?", password_hash, id);
}

namespace {

// Accounts of older versions hold points in the fields that now hold the best rating of each hero.
void begin_ratings(Account& account)
{
    auto& [id, record, notes] = account;
    // Gives rate a full list to write into. It also marks the account as converted, since look_up
    // comes here only while the list is empty.
    notes.hero_ratings = List<int>::of(28);
    // Must precede the calls of rate, which keeps the larger value and would otherwise let the old
    // points stand as best ratings.
    std::ranges::fill(record.jszhcj, 0);
    for (int hero = 0; hero < std::min(record.jszhcj.size(), record.jszgzj.size()); ++hero)
        if (const int best_place = record.jszgzj[hero]; best_place > 0)
            account.rate(hero, best_place);
}

// Spending once lowered what an account had earned: that is at least what it owns and is known to have spent.
void mend_totals(账号信息& record)
{
    int shards = record.ylsp;
    for (int level : record.pxdj)
        shards += 破限累计表[std::clamp(level, 0, 10)];
    // Heroes that can also be won are left out of the sum, because owning one does not prove that
    // shards were paid for it.
    const auto may_be_won = [](int hero) { return hero >= 奖品::首个角色 && hero < 奖品::首个角色 + 奖品::角色种类; };
    for (int hero : 出售角色)
        if (record.yyjs.contains(hero) && !may_be_won(hero))
            shards += 角色价格(hero);
    // Taking the maximum means a total never falls, and mending it again at the next load changes
    // nothing.
    record.ljsp = std::max(record.ljsp, shards);
    record.ljxn = std::max(record.ljxn, record.xn - first_energy + record.dj);
}

} // namespace

std::optional<Account> Accounts::look_up(int id)
{
    auto rows = database_.query("SELECT record, notes FROM accounts WHERE id = ?", id);
    Account account;
    account.id = id;
    // The order counts: a column can be read only after next() has found the row. A missing row
    // and unreadable JSON both end as none.
    if (!rows.next() || !engine::read_json(rows.text(0), account.record) || !engine::read_json(rows.text(1), account.notes))
        return std::nullopt;
    // The converted ratings are only in this copy. Until a caller saves it, each look-up converts
    // anew.
    if (account.notes.hero_ratings.empty())
        begin_ratings(account);
    mend_totals(account.record);
    return account;
}

Account Accounts::load(int id)
{
    if (auto account = look_up(id))
        return std::move(*account);
    throw std::runtime_error("account " + std::to_string(id) + " cannot be read");
}

void Accounts::save(const Account& account)
{
    const auto& record = account.record;
    // Numbered parameters let the record and notes be bound once and used twice. IS NOT also
    // treats NULL as different from a text, which != would not. Name and points come from the
    // record, so comparing the record covers them.
    database_.run("UPDATE accounts SET name = ?1, points = ?2, record = ?3, notes = ?4 WHERE id = ?5 "
                  "AND (record IS NOT ?3 OR notes IS NOT ?4)", // writing an unchanged account would only take time
        record.zhm, record.jf, engine::write_json(record), engine::write_json(account.notes), account.id);
}

bool Accounts::rename(Account& account, const std::string& name)
{
    // The account's own row is left out of the count, so asking for the present name again
    // succeeds. The new name reaches the table only with the next save.
    if (!proper_name(name)
        || database_.number(0, "SELECT count(*) FROM accounts WHERE name = ? AND id != ?", name, account.id) > 0)
        return false;
    account.record.zhm = name;
    return true;
}

namespace {

// Converts a day that is written as yyyymmdd.
std::chrono::sys_days on_calendar(int day)
{
    using namespace std::chrono;
    // 20260105 splits into 2026, 1 and 5.
    return year(day / 10000) / (day / 100 % 100) / (day % 100);
}

} // namespace

int days_after(const engine::Date& day, int days)
{
    // Adding to a day count and converting back carries over month and year ends: one day after
    // 20260131 is 20260201.
    const std::chrono::year_month_day then = on_calendar(day.number()) + std::chrono::days(days);
    return int(then.year()) * 10000 + int(unsigned(then.month())) * 100 + int(unsigned(then.day()));
}

int days_since(int day, const engine::Date& today) { return int((on_calendar(today.number()) - on_calendar(day)).count()); }

// Weekdays count from 0 on Monday, so a Wednesday goes back by 2.
int monday_of(const engine::Date& day) { return days_after(day, -day.weekday); }

// The day is the seed, so renew and the arena arrive at the same minute without storing it
// anywhere.
int settlement_minute(const engine::Date& day) { return 30 + int(engine::SeededRandom(std::uint64_t(day.number())).next() % 30); }

void renew_week(Account& account, const engine::Date& today)
{
    int& week = account.notes.week;
    const int next_week = days_after(today, 7 - today.weekday); // has begun already if the clock was set back
    if (week == monday_of(today) || week == next_week)
        return;
    week = monday_of(today);
    account.record.zqd = List<int>::of(7);
}

void refill_double_points(Account& account, std::int64_t minute)
{
    constexpr std::int64_t minutes_each = 15, most = 双倍积分上限;
    auto& since = account.notes.double_points_since;
    // An unset start, or one in the future, begins now and brings nothing back yet.
    if (since == 0 || since > minute)
        since = minute;
    std::int64_t back = (minute - since) / minutes_each;
    // Moves on by whole quarters of an hour and keeps the rest: from 100 to minute 140, two points
    // return and the start becomes 130. It moves even when the limit cuts the points off, so time
    // spent at the limit is not saved up.
    since += back * minutes_each;
    account.record.ljnl = int(std::min(most, account.record.ljnl + back));
}

void pay_daily_pool(Account& account)
{
    auto& record = account.record;
    if (record.pwjlcs > 0 && record.pwlscs > 0)
        account.add_energy(每日挑战星能池(record.pwlscs, record.jf));
    // Cleared whether or not anything was paid, so a second call pays nothing.
    record.pwjlcs = record.pwlscs = 0;
}

bool renew(Account& account, const engine::Date& today, engine::SeededRandom& dice)
{
    auto& [id, record, notes] = account;
    // Stands before the early return, so the week is checked even if the day has been renewed
    // already.
    renew_week(account, today);
    if (notes.day == today.number() || notes.day == days_after(today, 1)) // the clock may have been set back
        return false;
    const int last_visit = std::exchange(notes.day, today.number());
    // Has to run before pwjlcs and pwlscs are reset below, or the pool of the last visit would be
    // lost unpaid.
    pay_daily_pool(account); // only a lost match empties it
    record.syjycs = 5;
    record.jrzdcs = 0;
    record.pwjlcs = 1;
    record.pwlscs = 0;
    record.ttmfcs = 3;
    record.ltjsfz = settlement_minute(today);
    if (record.mrdl == 1)
        record.mrdl = 0; // the daily reward can be claimed again
    if (record.vipsyts > 0) {
        // All days since the last visit are taken off at once: with 2 left and 3 days away, it
        // stops at 0 and vip ends.
        record.vipsyts = std::max(record.vipsyts - days_since(last_visit, today), 0);
        if (record.vipsyts == 0)
            record.vip = 0;
    }
    record.sdfm.clear();
    // Item i fills entries 2i and 2i + 1, so the two additions must keep their order.
    for (int item = 0; item < 8; ++item) {
        record.sdfm.add(dice.between(1, 4));  // on offer
        record.sdfm.add(dice.between(6, 11)); // tenths of the price
    }
    return true;
}
