#pragma once
// Sound as state that tests read and the window plays.

#include "engine/node.h"

namespace engine {

struct AudioClip {
    std::string path;
};

// A file below assets/ comes before the recipe from assets/sounds.json. With neither, the path is silent on purpose.
struct SoundOrigin {
    std::string file, recipe;
};
const SoundOrigin* origin_of(std::string_view path); // none, without a report, where the data does not know the path

class AudioSource : public Node {
public:
    using Node::Node;
    const AudioClip* clip = nullptr; // none is silence
    float volume = 1, pitch = 1;
    bool loop = false;

    void play(); // from the start; cuts what this source played
    void pause();
    void stop();
    bool playing() const { return playing_; }
    float time() const; // seconds played; whoever plays a loop knows its length
    void set_time(float seconds);
    int plays = 0; // how often it began; the window follows it

private:
    bool playing_ = false;
    double since_ = 0, offset_ = 0;
};

// The sources that began or jumped since the last call.
std::vector<Link<AudioSource>> take_started_sources();

// A one-shot that overlaps others.
void play_at(const AudioClip* clip, float volume);

struct Shot {
    const AudioClip* clip;
    float volume;
};
// One-shots since the last call of take_shots (bounded); the window takes them each frame.
const std::vector<Shot>& shots();
std::vector<Shot> take_shots();

} // namespace engine
