#include "window/typing.h"

#include <algorithm>
#include <glib.h>

namespace window {

namespace {

bool begins_letter(char byte) { return (byte & 0xC0) != 0x80; }

int letters_in(std::string_view text) { return int(std::ranges::count_if(text, begins_letter)); }

// The byte at which that letter begins, or the end of the text.
std::size_t byte_of(std::string_view text, int letter)
{
    std::size_t at = 0;
    while (at < text.size() && !(begins_letter(text[at]) && letter-- <= 0))
        ++at;
    return at;
}

bool is_control(std::string_view letter)
{
    return letter < " " || letter == "\x7F" || (letter >= "\u0080" && letter < "\u00A0")
        || (letter >= "\u2028" && letter <= "\u202E") || (letter >= "\u2066" && letter <= "\u2069");
}

// Leaves out bytes that are no UTF-8, too: the clipboard may hold any.
std::string without_controls(std::string_view text)
{
    std::string plain;
    while (!text.empty()) {
        const bool valid = g_utf8_get_char_validated(text.data(), gssize(text.size())) <= 0x10FFFF; // else an error code
        const std::string_view letter = text.substr(0, valid ? g_utf8_next_char(text.data()) - text.data() : 1);
        if (valid && !is_control(letter))
            plain += letter;
        text.remove_prefix(letter.size());
    }
    return plain;
}

// As many of the letters as the field still takes.
std::string_view that_fit(const engine::InputField& field, std::string_view letters)
{
    if (field.limit <= 0)
        return letters;
    const int room = field.limit - engine::utf16_length(field.text);
    int count = std::max(room, 0);
    while (engine::utf16_length(letters.substr(0, byte_of(letters, count))) > room && count > 0)
        --count;
    return letters.substr(0, byte_of(letters, count));
}

} // namespace

void Typing::into(engine::InputField* field, int caret) { field_ = field, caret_ = caret; }

// The field that takes the keys, or none if it is no longer in sight.
engine::InputField* Typing::field() const
{
    engine::Node* field = field_.get();
    return field && field->visible() ? static_cast<engine::InputField*>(field) : nullptr;
}

int Typing::caret() const { return std::min(caret_, field() ? letters_in(field()->text) : 0); }

void Typing::type(std::string_view letters)
{
    engine::InputField* into = field();
    if (!into)
        return;
    const std::string typed = without_controls(letters);
    const int behind = letters_in(into->text) - caret();
    std::string text = into->text;
    into->change(text.insert(byte_of(text, caret()), that_fit(*into, typed)));
    caret_ = letters_in(into->text) - behind;
}

void Typing::erase(int letters)
{
    engine::InputField* from = field();
    if (!from)
        return;
    const int first = std::max(caret() - std::max(letters, 0), 0);
    const std::size_t begin = byte_of(from->text, first), end = byte_of(from->text, caret() - std::min(letters, 0));
    caret_ = first;
    if (begin < end)
        from->change(std::string(from->text).erase(begin, end - begin));
}

void Typing::move(int letters) { caret_ = std::max(caret() + letters, 0); }

} // namespace window
