#pragma once
// What a node can show and take: text, pictures, and the controls of a page. A group, a panel or a button is a plain Node.

#include "engine/node.h"

#include <map>

namespace engine {

struct Sprite;

// Units that a text counts in where lengths matter: names, codes, log lines.
int utf16_length(std::string_view text);
// Without <color=…>, <size=…> and their ends.
std::string without_tags(std::string_view text);

// A button that presses a method of the page that holds it, and carries its name:
//
//     engine::Button 确定按钮{this, "确定更改名字", &VKR_00_主页面商店改名功能::确定更改名字};
class Button : public Node {
public:
    using Node::Node;
    template <class T>
    Button(T* page, std::string name, void (T::*pressed)()) : Node(page, std::move(name))
    {
        on_click = [page, pressed] { (page->*pressed)(); };
    }
    template <class T>
    Button(T* page, std::string name, void (T::*pressed)(int), int number) : Node(page, std::move(name))
    {
        on_click = [page, pressed, number] { (page->*pressed)(number); };
    }
    template <class T>
    Button(Node* parent, std::string name, T* page, void (T::*pressed)()) : Node(parent, std::move(name))
    {
        on_click = [page, pressed] { (page->*pressed)(); };
    }
};

class Text : public Node {
public:
    using Node::Node;
    std::string text; // <color=#RRGGBB> and <size=n> mark up parts of it
    float font_size = 56;

    // The text as a whole number, for labels that rules read back; `otherwise` when it is none.
    int number(int otherwise = 0) const;
};

// A look with named values that code changes, such as a glow.
struct Material {
    std::string name;
    std::map<std::string, float, std::less<>> values{};

    Material() = default;
    Material(std::string name, std::map<std::string, float, std::less<>> values = {})
        : name(std::move(name)),
          values(std::move(values))
    {
    }
    Material(const Material&) = default;
    // Copies the values one by one, because a tween may hold a pointer to one of them.
    Material& operator=(const Material& other)
    {
        name = other.name;
        for (auto& [key, number] : values)
            number = 0;
        for (auto& [key, number] : other.values)
            value(key) = number;
        return *this;
    }
    float& value(std::string_view key) { return values.try_emplace(std::string(key)).first->second; }
};

class Image : public Node {
public:
    using Node::Node;
    const Sprite* sprite = nullptr;
    float fill = 1; // 0 to 1; shown clamped
    bool shown = true;
    Material material;
    bool outline = false;
    Color outline_color;
};

// Setting `value`, `text` or `index` from code calls no handler; a person's change does.
class Slider : public Node {
public:
    using Node::Node;
    float value = 0, minimum = 0, maximum = 1;
    std::function<void(float)> on_change;
    void change(float to); // as a person would
};

class InputField : public Node {
public:
    using Node::Node;
    std::string text, placeholder;
    bool secret = false;
    int limit = 0; // UTF-16 units; 0: none
    std::function<void(const std::string&)> on_change;
    void change(std::string to);
};

class Dropdown : public Node {
public:
    using Node::Node;
    List<std::string> options;
    int index = 0; // -1: nothing chosen
    std::function<void(int)> on_change;
    std::string label() const { return options.get(index); }
    void change(int to);
};

class ScrollView : public Node {
public:
    using Node::Node;
    float vertical = 1; // 1 top to 0 end
    bool scrolls = true;
    Node content{this, "content"};
    std::function<void(float)> on_change;
};

} // namespace engine
