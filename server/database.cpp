/*
 * Runs SQL over one SQLite connection and turns failed opens, prepares, binds and steps into
 * DatabaseError. Each SQL text is prepared once and kept; a Query borrows that statement, binds
 * its values, steps through the rows and resets it when it ends. Two queries with the same text
 * must therefore not be alive at the same time.
 */
#include "server/database.h"

#include <cerrno>
#include <filesystem>
#include <sqlite3.h>

namespace fs = std::filesystem;

namespace {

const std::string way_out = ": put a copy of its folder back, or delete the folder to begin anew";

[[noreturn]] void fail(sqlite3* database)
{
    const int problem = sqlite3_errcode(database);
    const std::string file = sqlite3_db_filename(database, "main");
    if (problem == SQLITE_FULL || (problem == SQLITE_IOERR && sqlite3_system_errno(database) == ENOSPC))
        throw DatabaseError(file + ": the disk is full; free some space and try again");
    throw DatabaseError(
        file + ": " + sqlite3_errmsg(database) + (problem == SQLITE_CORRUPT || problem == SQLITE_NOTADB ? way_out : ""));
}

// SQLite treats an empty file as a new data base, so a file that has lost its content is refused.
void refuse_if_emptied(const std::string& file)
{
    std::error_code missing;
    // For a missing file file_size returns the largest value, not 0, so a new data base can still
    // be created.
    if (fs::file_size(file, missing) == 0)
        throw DatabaseError(file + " is empty" + way_out);
}

} // namespace

void keep_private(const std::string& file)
{
    std::error_code missing;
    fs::permissions(file, fs::perms::owner_read | fs::perms::owner_write, missing);
}

Database::Database(const std::string& file)
{
    refuse_if_emptied(file);
    int result = sqlite3_open(file.c_str(), &database_);
    if (result != SQLITE_OK) {
        // The message belongs to the connection, so it is copied before the close.
        std::string problem = sqlite3_errmsg(database_);
        sqlite3_close(database_);
        throw DatabaseError(file + ": " + problem);
    }
    // On Unix, SQLite gives new -wal and -shm files the permissions of the main file, so these are
    // set before WAL is switched on.
    for (const char* ending : database_files)
        keep_private(file + ending);
    sqlite3_busy_timeout(database_, 5000);
    run("PRAGMA journal_mode = WAL");
    run("PRAGMA synchronous = FULL"); // what is committed survives a power cut
}

Database::~Database()
{
    // sqlite3_close refuses to close a connection that still has statements.
    for (auto& [sql, statement] : statements_)
        sqlite3_finalize(statement);
    sqlite3_close(database_);
}

sqlite3_stmt* Database::prepared(const char* sql)
{
    // A new text gets a null entry, which stays null if preparing fails, so the next call tries
    // again.
    auto& statement = statements_[sql];
    if (!statement && sqlite3_prepare_v2(database_, sql, -1, &statement, nullptr) != SQLITE_OK)
        fail(database_);
    return statement;
}

std::int64_t Database::last_id() const { return sqlite3_last_insert_rowid(database_); }

Database::Query::~Query()
{
    sqlite3_reset(statement_);
    sqlite3_clear_bindings(statement_);
}

bool Database::Query::next()
{
    int result = sqlite3_step(statement_);
    if (result != SQLITE_ROW && result != SQLITE_DONE)
        fail(database_);
    return result == SQLITE_ROW;
}

std::int64_t Database::Query::number(int column) const { return sqlite3_column_int64(statement_, column); }

std::string Database::Query::text(int column) const
{
    // NULL becomes an empty string. The bytes are copied because SQLite's pointer ends with the
    // next step or reset.
    auto* bytes = reinterpret_cast<const char*>(sqlite3_column_text(statement_, column));
    return bytes ? std::string(bytes, std::size_t(sqlite3_column_bytes(statement_, column))) : std::string();
}

void Database::Query::bind(int place, std::int64_t number)
{
    if (sqlite3_bind_int64(statement_, place, number) != SQLITE_OK)
        fail(database_);
}

void Database::Query::bind(int place, std::string_view text)
{
    if (sqlite3_bind_text(statement_, place, text.data(), int(text.size()), SQLITE_TRANSIENT) != SQLITE_OK)
        fail(database_);
}

Database::Transaction::~Transaction()
{
    if (!open_)
        return;
    try {
        database_.run("ROLLBACK");
    } catch (const DatabaseError&) { // SQLite has already undone the transaction
    }
}

void Database::Transaction::commit()
{
    database_.run("COMMIT");
    // Reached only if COMMIT succeeded; after a failed one the destructor still rolls back.
    open_ = false;
}
