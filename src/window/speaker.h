#pragma once
// Plays what the scene's audio sources and one-shots ask for.

#include "engine/sound.h"

#include <unordered_map>
#include <vector>

struct Mix_Chunk;

namespace window {

class Speaker {
public:
    Speaker();
    ~Speaker();
    Speaker(const Speaker&) = delete;

    void play(engine::Node& scene); // once a frame

private:
    struct Voice {
        engine::Link<engine::AudioSource> source;
        int channel = -1, plays = 0;
    };
    struct Sound {
        std::vector<std::int16_t> samples;
        Mix_Chunk* chunk = nullptr;
    };
    void look_for_sources(engine::Node& node);
    void follow(Voice& voice);
    Mix_Chunk* chunk(const engine::AudioClip& clip);

    bool open_ = false;
    int frame_ = 0;
    std::unordered_map<const engine::AudioClip*, Sound> sounds_;
    std::vector<Voice> voices_;
};

} // namespace window
