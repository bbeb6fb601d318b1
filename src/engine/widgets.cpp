/*
 * Measures and strips marked-up text, reads numbers from labels and applies a person's changes to
 * controls. A change checks or limits the new value and stores it before the handler runs, so the
 * handler sees the control in its new state.
 */
#include "engine/widgets.h"

#include "engine/world_state.h"

#include <cctype>
#include <charconv>

namespace engine {

namespace {

bool begins_tag(std::string_view text)
{
    return text.size() > 1 && text[0] == '<' && (text[1] == '/' || std::isalpha(static_cast<unsigned char>(text[1])));
}

} // namespace

int utf16_length(std::string_view text)
{
    int units = 0;
    // Continuation bytes count nothing and four-byte characters count two: "aé😀" gives 1 + 1 + 2 =
    // 4.
    for (unsigned char c : text)
        units += (c & 0xC0) != 0x80 ? (c >= 0xF0 ? 2 : 1) : 0;
    return units;
}

std::string without_tags(std::string_view text)
{
    std::string plain;
    for (std::size_t i = 0; i < text.size();) {
        // A '<' that begins no tag, or that no '>' follows, stays as text, as in "a < b".
        std::size_t end = begins_tag(text.substr(i)) ? text.find('>', i) : std::string_view::npos;
        if (end == std::string_view::npos)
            plain += text[i++];
        else
            i = end + 1;
    }
    return plain;
}

int Text::number(int otherwise) const
{
    int value = otherwise;
    const char* begin = text.data() + (text.starts_with('+') ? 1 : 0);
    auto [end, problem] = std::from_chars(begin, text.data() + text.size(), value);
    return problem == std::errc() && end == text.data() + text.size() ? value : otherwise;
}

void Slider::change(float to)
{
    value = std::clamp(to, minimum, maximum);
    // A copy is called, so the handler may replace on_change while it runs.
    if (auto handler = on_change)
        guard(*this, "change", [&] { handler(value); });
}

void InputField::change(std::string to)
{
    if (limit > 0 && utf16_length(to) > limit)
        return;
    text = std::move(to);
    if (auto handler = on_change)
        guard(*this, "change", [&] { handler(text); });
}

void Dropdown::change(int to)
{
    if (to == index || to < 0 || to >= options.size())
        return;
    index = to;
    if (auto handler = on_change)
        guard(*this, "change", [&] { handler(index); });
}

} // namespace engine
