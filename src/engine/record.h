/*
 * Turns the field list of a struct into JSON reading and writing at compile time. FIELDS generates
 * visit_fields, and json::read and json::write_value call it with a visitor, then recurse into
 * each field by its type. read_json parses the text into a Document, fills a copy of the record
 * and moves it back only on success; the file variants add logging. Values merely borrow from
 * their Document, so it must outlive the reading. A type that is to be both read and written needs
 * a matching branch in both functions.
 */
#pragma once
// Records: plain structs with one field list, used for JSON, save files and copying alike.
//
//     struct Message { std::string kind, text; List<int> numbers = absent; FIELDS(kind, text, numbers) };

#include "engine/containers.h"
#include "engine/math.h"

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Calls visit("name", field) for each field, in this order.
#define FIELDS(...)                                                                                                              \
    template <class Self, class Visit>                                                                                           \
    static void visit_fields([[maybe_unused]] Self& self, [[maybe_unused]] Visit&& visit)                                        \
    {                                                                                                                            \
        ENGINE_EACH(ENGINE_FIELD, __VA_ARGS__)                                                                                   \
    }
// The field's own name becomes the JSON key, so renaming a field changes the format of files
// already written.
#define ENGINE_FIELD(name) visit(#name, self.name);

// Applies a macro to up to 340 arguments.
#define ENGINE_PARENS ()
// Each level scans its arguments four times over, which makes 256 scans at the innermost one.
// Every scan unfolds one more step of the list, since a macro cannot simply call itself.
#define ENGINE_EXPAND(...) ENGINE_EXPAND4(ENGINE_EXPAND4(ENGINE_EXPAND4(ENGINE_EXPAND4(__VA_ARGS__))))
#define ENGINE_EXPAND4(...) ENGINE_EXPAND3(ENGINE_EXPAND3(ENGINE_EXPAND3(ENGINE_EXPAND3(__VA_ARGS__))))
#define ENGINE_EXPAND3(...) ENGINE_EXPAND2(ENGINE_EXPAND2(ENGINE_EXPAND2(ENGINE_EXPAND2(__VA_ARGS__))))
#define ENGINE_EXPAND2(...) ENGINE_EXPAND1(ENGINE_EXPAND1(ENGINE_EXPAND1(ENGINE_EXPAND1(__VA_ARGS__))))
#define ENGINE_EXPAND1(...) __VA_ARGS__
#define ENGINE_EACH(macro, ...) __VA_OPT__(ENGINE_EXPAND(ENGINE_EACH_STEP(macro, __VA_ARGS__)))
// ENGINE_EACH_AGAIN is not yet followed by its parentheses when it is first scanned, so it stays
// as it is until the next scan. __VA_OPT__ drops this tail after the last argument and so ends the
// list.
#define ENGINE_EACH_STEP(macro, first, ...) macro(first) __VA_OPT__(ENGINE_EACH_AGAIN ENGINE_PARENS(macro, __VA_ARGS__))
#define ENGINE_EACH_AGAIN() ENGINE_EACH_STEP

namespace engine {

// Holds for types with FIELDS; the generic visitor accepts fields of differing types.
template <class T>
concept Record = requires(T& record)
{
    T::visit_fields(record, [](const char*, auto&) {});
};

namespace json {

// A parsed value; valid while its Document lives.
class Value {
public:
    // A null pointer is allowed, so a Value can be made without a Document.
    explicit Value(const void* value = nullptr) : value_(value) {}
    enum Kind { missing, null, boolean, number, string, list, object };
    Kind kind() const;
    bool boolean_value() const;
    double number_value() const;
    bool integer(std::int64_t& out) const; // false for 1.5 or what is too large
    std::string_view text() const;
    int size() const;
    Value at(int index) const;
    Value find(std::string_view key) const;
    std::string_view key_at(int index) const; // of an object's entries, in their order
    Value value_at(int index) const;

private:
    const void* value_;
};

class Document {
public:
    // `error` says where and what: "line 3, column 7: syntax error".
    explicit Document(std::string_view text);
    ~Document();
    // Not copyable, so no two Documents come to hold the same value_.
    Document(const Document&) = delete;
    Document& operator=(const Document&) = delete;
    Value root() const;
    std::string error;

private:
    void* value_ = nullptr;
};

// "#RRGGBB" and the like, or a name of the palette.
std::optional<Color> color_of(std::string_view text);

void write(std::string& out, std::string_view text);
void write(std::string& out, std::int64_t number);
void write(std::string& out, double number);
// A float has its own overload, so it is not widened to double on the way to the text.
void write(std::string& out, float number);

// Where in the record something did not fit.
struct Problem {
    std::string text;
    // While this is null, read skips the search for unknown keys altogether.
    std::vector<std::string>* unknown = nullptr; // collects the keys that no field has
    bool fail(const std::string& where, std::string_view expected);
};

// These are false unless a specialization matches, which lets read and write_value choose their
// branch at compile time.
template <class T>
inline constexpr bool is_list = false;
template <class T>
inline constexpr bool is_list<List<T>> = true;
template <class T>
inline constexpr bool is_array = false;
template <class T, std::size_t N>
inline constexpr bool is_array<Array<T, N>> = true;
template <class T>
inline constexpr bool is_optional = false;
template <class T>
inline constexpr bool is_optional<std::optional<T>> = true;
template <class T>
concept Map = requires
{
    typename T::mapped_type;
};

// Lays the JSON value over what `to` already holds; `where` is the path for messages, such as
// "lamps[2].color". A failure may leave `to` half filled, which is why read_json works on a copy.
// The order of the branches matters: bool is an integral type too and must come before the whole
// numbers.
template <class T>
bool read(Value from, T& to, const std::string& where, Problem& problem)
{
    // This is how an absent key keeps the field's start value.
    if (from.kind() == Value::missing)
        return true;
    if constexpr (Record<T>) {
        if (from.kind() != Value::object)
            return problem.fail(where, "an object");
        bool fits = true;
        int known = 0;
        T::visit_fields(to, [&](const char* name, auto& field) {
            const Value value = from.find(name);
            // Counts the fields found, so the slower search below runs only if the object has more
            // entries than that: with 3 entries and 2 known fields, one is left to name.
            known += value.kind() != Value::missing;
            // After the first misfit no further field is read, so the report stays with that one.
            fits = fits && read(value, field, where.empty() ? name : where + '.' + name, problem);
        });
        for (int i = 0; problem.unknown && known < from.size() && i < from.size(); ++i) {
            bool named = false;
            T::visit_fields(to, [&](const char* name, auto&) { named = named || from.key_at(i) == name; });
            if (!named)
                problem.unknown->push_back((where.empty() ? where : where + '.') + std::string(from.key_at(i)));
        }
        return fits;
    } else if constexpr (is_list<T>) {
        // Null and [] are different: null gives an absent list, which write_value turns into null
        // again.
        if (from.kind() == Value::null) {
            to = absent;
            return true;
        }
        if (from.kind() != Value::list)
            return problem.fail(where, "a list");
        // Clearing first gives every element its start values; otherwise keys missing in the JSON
        // would let old elements show through.
        to.clear();
        to.resize(from.size());
        for (int i = 0; i < from.size(); ++i)
            if (!read(from.at(i), to[i], where + '[' + std::to_string(i) + ']', problem))
                return false;
        return true;
    } else if constexpr (is_array<T>) {
        if (from.kind() != Value::list)
            return problem.fail(where, "a list");
        // The size is fixed: for three elements, [7, 8] leaves the third as it was, and a fourth
        // entry in the JSON is ignored.
        for (int i = 0; i < std::min(from.size(), T::size()); ++i)
            if (!read(from.at(i), to[i], where + '[' + std::to_string(i) + ']', problem))
                return false;
        return true;
    } else if constexpr (is_optional<T>) {
        if (from.kind() == Value::null) {
            to.reset();
            return true;
        }
        // emplace starts from a new value, so missing keys take the type's start values and not
        // those of an earlier content.
        return read(from, to.emplace(), where, problem);
    } else if constexpr (std::is_same_v<T, std::string>) {
        if (from.kind() == Value::null)
            to.clear();
        else if (from.kind() == Value::string)
            to = from.text();
        else
            return problem.fail(where, "a text");
        return true;
    } else if constexpr (std::is_same_v<T, Color>) {
        // A string that color_of cannot resolve fails just like a value of another kind.
        const auto color = from.kind() == Value::string ? color_of(from.text()) : std::nullopt;
        if (!color)
            return problem.fail(where, "a colour");
        to = *color;
        return true;
    } else if constexpr (std::is_same_v<T, bool>) {
        if (from.kind() != Value::boolean)
            return problem.fail(where, "true or false");
        to = from.boolean_value();
        return true;
    } else if constexpr (std::is_integral_v<T>) {
        std::int64_t number = 0;
        // Converting there and back detects a number too large for the field: 300 in an 8-bit
        // unsigned field would become 44, which differs, so it is refused.
        if (!from.integer(number) || number != std::int64_t(T(number)))
            return problem.fail(where, "a whole number");
        to = T(number);
        return true;
    } else if constexpr (std::is_floating_point_v<T>) {
        if (from.kind() != Value::number)
            return problem.fail(where, "a number");
        to = T(from.number_value());
        return true;
    } else {
        // Reached by types that no branch above takes; one that is no map either stops the build
        // here.
        static_assert(Map<T>, "this type has no JSON form");
        if (from.kind() != Value::object)
            return problem.fail(where, "an object");
        for (int i = 0; i < from.size(); ++i) {
            std::string key(from.key_at(i));
            // operator[] creates a missing entry and keeps an existing one, so the JSON adds to
            // the map: entries that it does not name remain.
            if (!read(from.value_at(i), to[key], where + '.' + key, problem))
                return false;
        }
        return true;
    }
}

// Mirrors read, with the branches in a like order; here too bool comes before the integers, or
// true would be written as a number.
template <class T>
void write_value(std::string& out, const T& value)
{
    auto items = [&](const auto& list) {
        out += '[';
        bool first = true;
        for (const auto& item : list) {
            // exchange returns the old flag, so the comma is left out only before the first item.
            if (!std::exchange(first, false))
                out += ',';
            write_value(out, item);
        }
        out += ']';
    };
    if constexpr (Record<T>) {
        out += '{';
        bool first = true;
        T::visit_fields(value, [&](const char* name, const auto& field) {
            if (!std::exchange(first, false))
                out += ',';
            write(out, std::string_view(name));
            out += ':';
            write_value(out, field);
        });
        out += '}';
    } else if constexpr (is_list<T>) {
        if (value.is_absent())
            out += "null";
        else
            items(value);
    } else if constexpr (is_array<T>) {
        items(value);
    } else if constexpr (is_optional<T>) {
        // An empty optional keeps its key with null, which read turns back into an empty one.
        if (value)
            write_value(out, *value);
        else
            out += "null";
    } else if constexpr (std::is_same_v<T, bool>) {
        out += value ? "true" : "false";
    } else if constexpr (std::is_integral_v<T>) {
        // All integer types share the one 64-bit overload.
        write(out, std::int64_t(value));
    } else if constexpr (std::is_floating_point_v<T>) {
        write(out, value);
    } else if constexpr (Map<T>) {
        out += '{';
        bool first = true;
        for (const auto& [key, item] : value) {
            if (!std::exchange(first, false))
                out += ',';
            write(out, std::string_view(key));
            out += ':';
            write_value(out, item);
        }
        out += '}';
    } else {
        // Whatever is left must convert to string_view, as std::string does; other types do not
        // compile.
        write(out, std::string_view(value));
    }
}

} // namespace json

// Fills the record from JSON: a missing key keeps its start value, an unknown one is ignored. On failure the record is untouched
// and `error` says where and what.
template <class T>
bool read_json(std::string_view text, T& record, std::string* error = nullptr, std::vector<std::string>* unknown = nullptr)
{
    json::Document document(text);
    // Starts with the parser's message, so a syntax error skips the reading and is reported like a
    // misfit.
    json::Problem problem{document.error, unknown};
    // A copy rather than a new T, because keys missing in the JSON must keep what the caller's
    // record holds.
    T fresh = record;
    if (problem.text.empty() && json::read(document.root(), fresh, "", problem)) {
        record = std::move(fresh);
        return true;
    }
    // Written only on failure; after a success the caller's string is as it was.
    if (error)
        *error = problem.text;
    return false;
}

void log_bad_file(std::string_view file, std::string_view problem);

// The same for a file's content, which may be of an older or a newer version; a failure is logged with the file's name.
template <class T>
bool read_json_file(std::string_view file, std::string_view text, T& record)
{
    std::string problem;
    if (read_json(text, record, &problem))
        return true;
    log_bad_file(file, problem);
    return false;
}

// The same for a file that comes with the game: a key that no field has is a slip, and logged too.
template <class T>
bool read_asset(std::string_view file, std::string_view text, T& record)
{
    std::string problem;
    std::vector<std::string> unknown;
    const bool fits = read_json(text, record, &problem, &unknown);
    if (!fits)
        log_bad_file(file, problem);
    // Unknown keys are logged even if the reading failed, and they do not change the result: a
    // record that fits still returns true.
    for (const std::string& key : unknown)
        log_bad_file(file, "unknown key " + key);
    return fits;
}

// No white space, fields in declared order, texts as they are.
template <class T>
std::string write_json(const T& value)
{
    std::string out;
    json::write_value(out, value);
    return out;
}

} // namespace engine
