#include "server/tables.h"

#include "match/shared_tables.h"
#include "net/typed_text.h"
#include "server/database.h"

namespace {

// clang-format off
constexpr const char* tables[] = {
    "CREATE TABLE IF NOT EXISTS accounts (id INTEGER PRIMARY KEY AUTOINCREMENT, login TEXT UNIQUE, password TEXT, name TEXT, "
        "points INTEGER, record TEXT, notes TEXT)",
    "CREATE INDEX IF NOT EXISTS accounts_by_name ON accounts (name)",
    "CREATE INDEX IF NOT EXISTS accounts_by_points ON accounts (points)",
    "CREATE INDEX IF NOT EXISTS accounts_by_reigns ON accounts (iif(json_valid(record), json_extract(record, '$.lzcs'), -1) DESC)",
    // The address of each account's last login, and the one before.
    "CREATE TABLE IF NOT EXISTS sessions (account INTEGER PRIMARY KEY, address TEXT, address_before TEXT)",
    // The last requests that were booked since each account's last login, by their hash, with their answers.
    "CREATE TABLE IF NOT EXISTS answers (id INTEGER PRIMARY KEY, account INTEGER, request INTEGER, replies TEXT, "
        "UNIQUE (account, request))",

    "CREATE TABLE IF NOT EXISTS records (id INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER, day INTEGER, hero INTEGER, "
        "place INTEGER, points INTEGER, mouse INTEGER, used INTEGER DEFAULT 0, content TEXT)",
    "CREATE INDEX IF NOT EXISTS records_by_account ON records (account, day)",
    // Each player's newest match with and without the mouse referee, from which opponents are chosen.
    "CREATE TABLE IF NOT EXISTS newest_records (account INTEGER, mouse INTEGER, points INTEGER, record INTEGER, "
        "PRIMARY KEY (account, mouse)) WITHOUT ROWID",
    "CREATE INDEX IF NOT EXISTS newest_by_points ON newest_records (mouse, points)",
    "CREATE INDEX IF NOT EXISTS newest_by_age ON newest_records (mouse, record)",

    // kind: 0 hero, 1 equipment, 2 relic. Equipment and relics have 40 numbers for each tier or stage.
    "CREATE TABLE IF NOT EXISTS uses (kind INTEGER, number INTEGER, total INTEGER, firsts INTEGER, fours INTEGER, "
        "PRIMARY KEY (kind, number)) WITHOUT ROWID",
    "CREATE TABLE IF NOT EXISTS votes (kind INTEGER, number INTEGER, strong INTEGER, weak INTEGER, "
        "PRIMARY KEY (kind, number)) WITHOUT ROWID",

    // day: the day of the settlement that ends the reign.
    "CREATE TABLE IF NOT EXISTS reigns (id INTEGER PRIMARY KEY AUTOINCREMENT, account INTEGER, record INTEGER, speech TEXT, "
        "day INTEGER, streak INTEGER DEFAULT 0, supports INTEGER DEFAULT 0, supporters TEXT DEFAULT '[]', over INTEGER DEFAULT 0)",
    "CREATE INDEX IF NOT EXISTS reigns_by_state ON reigns (over)",
    "CREATE TABLE IF NOT EXISTS arena_rewards (account INTEGER, amount INTEGER)",
    "CREATE TABLE IF NOT EXISTS ladder (rank INTEGER PRIMARY KEY, account INTEGER UNIQUE, record INTEGER, speech TEXT)",
    "CREATE TABLE IF NOT EXISTS contenders (week INTEGER, place INTEGER, record INTEGER, PRIMARY KEY (week, place)) WITHOUT ROWID",

    "CREATE TABLE IF NOT EXISTS chat (id INTEGER PRIMARY KEY AUTOINCREMENT, content TEXT)",
};
// clang-format on

} // namespace

void prepare_tables(Database& database)
{
    constexpr int version = 4; // 0: data bases from before there were version numbers
    const auto found = database.number(0, "PRAGMA user_version");
    if (found > version)
        throw DatabaseError("the data base comes from a newer server");
    if (found == version)
        return;
    database.run("DROP TABLE IF EXISTS answers"); // older versions remember fewer, and all only until the next login
    for (const char* sql : tables)
        database.run(sql);
    if (database.number(0, "SELECT EXISTS (SELECT * FROM newest_records)") == 0)
        database.run("INSERT INTO newest_records SELECT account, mouse, points, max(id) FROM records GROUP BY account, mouse");
    database.run("UPDATE ladder SET speech = '' WHERE length(speech) > ?", 最长宣言); // longer ones come only from older versions
    // Older versions let the server's own players take the hero who can have neither gear nor relics.
    database.run("UPDATE records SET hero = 0, content = json_set(content, '$.jsmc', ?) WHERE hero = ? AND json_valid(content) "
                 "AND account IN (SELECT id FROM accounts WHERE login IS NULL)",
        可选角色[0], 查找角色编号("克苏鲁之眼"));
    database.run(("PRAGMA user_version = " + std::to_string(version)).c_str());
}
