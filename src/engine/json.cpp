/*
 * Reads JSON with Boost.JSON into a tree that a Document owns, and writes strings and numbers as
 * JSON text. A Value is only a pointer into that tree, null for something missing, so it must not
 * outlive its Document. Ask for the kind first: the typed getters do not check it. A text that
 * cannot be read leaves no tree, only an error with its place.
 */
#include "engine/palette.h"
#include "engine/record.h"

#include <algorithm>
#include <boost/json.hpp>
#include <charconv>
#include <cmath>

namespace engine::json {

namespace {

const boost::json::value& of(const void* value) { return *static_cast<const boost::json::value*>(value); }

std::string place_of(std::string_view text, std::size_t at)
{
    std::size_t line = 1, start = 0;
    for (std::size_t i = 0; i < at && i < text.size(); ++i)
        if (text[i] == '\n') {
            ++line;
            start = i + 1;
        }
    return "line " + std::to_string(line) + ", column " + std::to_string(at - start + 1);
}

} // namespace

Document::Document(std::string_view text)
{
    boost::json::parse_options options;
    options.max_depth = 64;
    boost::json::stream_parser parser({}, options);
    boost::system::error_code problem;
    std::size_t read = parser.write_some(text.data(), text.size(), problem);
    // The parser stops after the first complete value. Blanks may follow it, anything else is an
    // error at that place.
    if (!problem && read < text.size() && text.find_first_not_of(" \t\r\n", read) != std::string_view::npos)
        problem = boost::json::error::extra_data;
    // Finds a text that breaks off too early, such as "[1,".
    if (!problem)
        parser.finish(problem);
    if (problem)
        error = place_of(text, read) + ": " + problem.message();
    else
        value_ = new boost::json::value(parser.release());
}

Document::~Document() { delete static_cast<boost::json::value*>(value_); }
Value Document::root() const { return Value(value_); }

Value::Kind Value::kind() const
{
    if (!value_)
        return missing;
    switch (of(value_).kind()) {
    case boost::json::kind::null: return null;
    case boost::json::kind::bool_: return boolean;
    case boost::json::kind::string: return string;
    case boost::json::kind::array: return list;
    case boost::json::kind::object: return object;
    default: return number;
    }
}

bool Value::boolean_value() const { return of(value_).get_bool(); }

double Value::number_value() const
{
    const auto& value = of(value_);
    return value.is_int64() ? double(value.get_int64()) : value.is_uint64() ? double(value.get_uint64()) : value.get_double();
}

// Takes 3.0 as 3 but refuses 3.5, and leaves `out` alone when it fails. Reals end at 9e15, just
// below 2^53, up to which a double holds every whole number exactly.
bool Value::integer(std::int64_t& out) const
{
    if (kind() != number)
        return false;
    const auto& value = of(value_);
    if (value.is_int64()) {
        out = value.get_int64();
        return true;
    }
    double real = number_value();
    if (real != std::floor(real) || std::abs(real) > 9e15)
        return false;
    out = std::int64_t(real);
    return true;
}

std::string_view Value::text() const
{
    const auto& text = of(value_).get_string();
    return {text.data(), text.size()};
}

int Value::size() const
{
    // Gives 0 for a missing value too, so a loop over it does nothing.
    return kind() == list ? int(of(value_).get_array().size()) : kind() == object ? int(of(value_).get_object().size()) : 0;
}

// Needs a list and an index from 0 to below size().
Value Value::at(int index) const { return Value(&of(value_).get_array()[std::size_t(index)]); }

Value Value::find(std::string_view key) const
{
    // An absent key gives a missing Value, and so does a search in one, so searches can be
    // chained.
    return kind() == object ? Value(of(value_).get_object().if_contains({key.data(), key.size()})) : Value();
}

std::string_view Value::key_at(int index) const
{
    auto key = (of(value_).get_object().begin() + index)->key();
    return {key.data(), key.size()};
}

Value Value::value_at(int index) const { return Value(&(of(value_).get_object().begin() + index)->value()); }

// Returns false so that a caller can report and give up in one statement.
bool Problem::fail(const std::string& where, std::string_view expected)
{
    text = (where.empty() ? std::string("the whole") : where) + ": expected " + std::string(expected);
    return false;
}

// Only an empty text or one with '#' goes to Color; other names must match the palette exactly, or
// there is no colour.
std::optional<Color> color_of(std::string_view text)
{
    if (text.empty() || text.starts_with('#'))
        return Color(text);
    const auto* named = std::ranges::find(palette::names, text, [](auto& known) { return known.first; });
    return named == std::end(palette::names) ? std::nullopt : std::optional(named->second);
}

void write(std::string& out, std::string_view text)
{
    static constexpr char hex[] = "0123456789abcdef";
    out += '"';
    for (char c : text) {
        switch (c) {
        case '"': out += "\\\""; break;
        case '\\': out += "\\\\"; break;
        case '\n': out += "\\n"; break;
        case '\r': out += "\\r"; break;
        case '\t': out += "\\t"; break;
        default:
            if (static_cast<unsigned char>(c) < 0x20) {
                out += "\\u00";
                out += hex[c >> 4];
                out += hex[c & 15];
            } else {
                out += c;
            }
        }
    }
    out += '"';
}

namespace {

template <class Number>
void write_number(std::string& out, Number number)
{
    char digits[64];
    auto end = std::to_chars(digits, digits + sizeof digits, number).ptr;
    out.append(digits, end);
}

} // namespace

void write(std::string& out, std::int64_t number) { write_number(out, number); }
// JSON cannot spell infinity or NaN, so they become 0.
void write(std::string& out, double number) { std::isfinite(number) ? write_number(out, number) : void(out += '0'); }
// Not passed on as a double, because the shortest digits for 0.1f are 0.1 only while it is a
// float.
void write(std::string& out, float number) { std::isfinite(number) ? write_number(out, number) : void(out += '0'); }

} // namespace engine::json
