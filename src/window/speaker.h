#pragma once
// The sound device. A clip is heard from its file if it has one, and is made from its recipe if not.

#include "window/mixer.h"

namespace window {

class Speaker {
public:
    Speaker();
    ~Speaker();
    Speaker(const Speaker&) = delete;

    void play();                                           // once a frame
    Wave wave_of(const engine::SoundOrigin& origin) const; // empty, and an error in the log, when it cannot be had

private:
    Synth synth_;
    Mixer mixer_{[this](const engine::SoundOrigin& origin) { return wave_of(origin); }};
    bool open_ = false;
};

} // namespace window
