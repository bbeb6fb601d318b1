#pragma once
// Writes out a whole game as text, so that two games can be compared: one that was closed or played before, and one that was not.
// It runs over the FIELDS lists and over the nodes, so what is added later is compared too.

#include "match/whole_match.h"
#include "scene/scene.h"

#include <gtest/gtest.h>

#include <map>
#include <set>

using Lines = std::map<std::string, std::string>; // what it is, and its value

// Stands for the start value of any field.
struct AnyValue {
    template <class T>
    operator T() const;
};

// A plain struct takes a start value for each of its fields, and no more.
template <class T, std::size_t... I>
constexpr int count_fields(std::index_sequence<I...>)
{
    if constexpr (requires { T{((void)I, AnyValue())..., AnyValue()}; })
        return count_fields<T>(std::make_index_sequence<sizeof...(I) + 1>());
    else
        return int(sizeof...(I));
}

template <class T>
void write_fields(Lines& lines, const std::string& name, const T& value)
{
    if constexpr (engine::Record<T>) {
        int listed = 0;
        T::visit_fields(value, [&](const char* field, const auto& part) {
            write_fields(lines, name + "." + field, part);
            ++listed;
        });
        EXPECT_EQ(listed, count_fields<T>(std::index_sequence<>())) << name << " has a field that its FIELDS lack";
    } else if constexpr (engine::json::is_array<T> || engine::json::is_list<T>) {
        for (int i = 0; i < value.size(); ++i)
            write_fields(lines, name + "[" + std::to_string(i) + "]", value[i]);
    } else {
        lines[name] = engine::write_json(value);
    }
}

// What the match holds.
inline Lines match_of(Scene& scene)
{
    Lines lines;
    write_fields(lines, "对局", 取出全貌(scene.controller()));
    return lines;
}
// The same, with the save, the arena, the room and the settings around it.
inline Lines state_of(Scene& scene)
{
    auto& match = scene.controller();
    Lines lines = match_of(scene);
    write_fields(lines, "存档", static_cast<const 存档状态&>(match));
    write_fields(lines, "擂台", static_cast<const 擂台状态&>(match));
    write_fields(lines, "联网", static_cast<const 联网状态&>(match));
    write_fields(lines, "设置", static_cast<const 设置状态&>(match));
    return lines;
}

// Every text on screen, by its place in the tree. Nodes of one name are told apart by their order among those that are shown.
inline void write_texts(
    Lines& lines, const engine::Node& node, const std::string& path, const std::set<const engine::Node*>& away)
{
    if (auto* text = dynamic_cast<const engine::Text*>(&node); text && !text->text.empty())
        lines[path] = text->text;
    std::vector<const engine::Node*> shown;
    std::ranges::copy_if(node.children, std::back_inserter(shown), [&](const engine::Node* child) {
        return child->active && child->alpha > 0 && child->scale.x != 0 && !away.contains(child);
    });
    // Floating numbers are used again, so their order tells nothing.
    std::ranges::stable_sort(shown, {}, [](const engine::Node* child) {
        auto* text = dynamic_cast<const engine::Text*>(child);
        return text ? text->text : "";
    });
    std::map<std::string, int> twins;
    for (const engine::Node* child : shown) {
        const int number = twins[child->name]++;
        write_texts(lines, *child, path + "/" + child->name + (number > 0 ? "#" + std::to_string(number) : ""), away);
    }
}
inline Lines texts_of(Scene& scene)
{
    // The camera stands in one of the places, and the sign tells that one's round.
    engine::Node* const places[] = {
        &scene.places.入场舞台, &scene.places.大本营, &scene.arenas[0], &scene.arenas[1], &scene.arenas[2], &scene.arenas[3]};
    engine::Node* const signs[] = {nullptr, &scene.round_sign.回合数[4], &scene.round_sign.回合数[0], &scene.round_sign.回合数[1],
        &scene.round_sign.回合数[2], &scene.round_sign.回合数[3]};
    std::set<const engine::Node*> away;
    for (int place = 0; place < 6; ++place)
        if (place != scene.cards.发牌总控.卡片展开控制.当前所在场景)
            away.insert({places[place], signs[place]});
    Lines lines;
    write_texts(lines, scene, "", away);
    return lines;
}

// One line for each difference, in order; empty where there is none. `expected` says which differences are meant to be.
inline std::string differences(
    const Lines& first, const Lines& second, const std::function<bool(const std::string& name)>& expected = {})
{
    std::string report;
    Lines names = first;
    names.insert(second.begin(), second.end());
    for (const auto& [name, value] : names) {
        const auto a = first.find(name), b = second.find(name);
        const std::string left = a == first.end() ? "(none)" : a->second, right = b == second.end() ? "(none)" : b->second;
        if (left != right && !(expected && expected(name)))
            report += name + ": " + left + " | " + right + "\n";
    }
    return report;
}
