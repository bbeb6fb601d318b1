#pragma once
// SQLite with checked calls: every failure throws, and what is committed is on the disk.

#include <cstdint>
#include <map>
#include <stdexcept>
#include <string>
#include <string_view>
#include <type_traits>

struct sqlite3;
struct sqlite3_stmt;

class DatabaseError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// The endings of the names of the files that an open data base has.
inline constexpr const char* database_files[] = {"", "-wal", "-shm"};

// Only its owner may read the file.
void keep_private(const std::string& file);

class Database {
public:
    explicit Database(const std::string& file);
    ~Database();
    Database(const Database&) = delete;
    Database& operator=(const Database&) = delete;

    // One run of a statement; its values stand for the question marks.
    class Query {
    public:
        ~Query();
        Query(const Query&) = delete;
        Query& operator=(const Query&) = delete;
        bool next(); // steps to the next row
        std::int64_t number(int column) const;
        int integer(int column) const { return int(number(column)); }
        std::string text(int column) const;

    private:
        friend class Database;
        template <class... Values>
        Query(sqlite3* database, sqlite3_stmt* statement, const Values&... values) : database_(database),
                                                                                     statement_(statement)
        {
            [[maybe_unused]] int place = 0;
            (bind_value(++place, values), ...);
        }
        void bind(int place, std::int64_t number);
        void bind(int place, std::string_view text);
        template <class T>
        void bind_value(int place, const T& value)
        {
            if constexpr (std::is_integral_v<T>)
                bind(place, std::int64_t(value));
            else
                bind(place, std::string_view(value));
        }
        sqlite3* database_;
        sqlite3_stmt* statement_;
    };

    template <class... Values>
    Query query(const char* sql, const Values&... values)
    {
        return Query(database_, prepared(sql), values...);
    }
    // For statements without a result.
    template <class... Values>
    void run(const char* sql, const Values&... values)
    {
        query(sql, values...).next();
    }
    // The first number of the first row, or `otherwise`.
    template <class... Values>
    std::int64_t number(std::int64_t otherwise, const char* sql, const Values&... values)
    {
        auto rows = query(sql, values...);
        return rows.next() ? rows.number(0) : otherwise;
    }
    std::int64_t last_id() const;

    // All or nothing: undone unless it is committed.
    class Transaction {
    public:
        explicit Transaction(Database& database) : database_(database) { database_.run("BEGIN IMMEDIATE"); }
        ~Transaction();
        void commit();

    private:
        Database& database_;
        bool open_ = true;
    };

private:
    sqlite3_stmt* prepared(const char* sql);
    sqlite3* database_ = nullptr;
    std::map<std::string, sqlite3_stmt*> statements_; // by their text
};
