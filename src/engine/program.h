#pragma once
// What the game asks of the program that runs it. The frame loop looks here in every frame.

namespace engine {

struct Program {
    enum class Wish { run, restart, quit }; // restart: the scene anew, from its first page
    Wish wish = Wish::run;
    int frame_rate = 60;
};

inline Program& program()
{
    static Program the_program;
    return the_program;
}

} // namespace engine
