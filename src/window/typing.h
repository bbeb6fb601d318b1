#pragma once
// The field that takes the keys, and where in its text the next letter goes.

#include "engine/widgets.h"

namespace window {

class Typing {
public:
    static constexpr int at_end = 1 << 30;

    void into(engine::InputField* field, int caret = at_end); // none: the keys go to the game again
    engine::InputField* field() const;                        // or none
    int caret() const;                                        // how many letters stand before it

    // Each as a person does.
    void type(std::string_view letters); // without line breaks and the like
    void erase(int letters);             // before the caret; below 0: behind it
    void move(int letters);

private:
    engine::Link<engine::Node> field_{nullptr};
    int caret_ = 0;
};

} // namespace window
