#pragma once
// Follows the scene's audio sources and one-shots, and adds up what they sound like. Knows no device.

#include "engine/sound.h"
#include "window/synth.h"

#include <future>
#include <list>
#include <mutex>
#include <span>

namespace window {

class Mixer {
public:
    // Runs on a thread of its own, once for each file or recipe. A voice waits until its wave is there.
    using Maker = std::function<Wave(const engine::SoundOrigin&)>;
    explicit Mixer(Maker maker) : maker_(std::move(maker)) {}

    void follow();                     // the game's thread, once a frame
    void mix(std::span<float> output); // the device's thread
    void wait_for_waves();

private:
    // Each source has a voice of its own, so nothing else can cut it off.
    struct Voice {
        const engine::AudioClip* clip = nullptr;
        std::shared_future<Wave> wave;
        double at = 0; // samples
        float volume = 0, pitch = 1;
        float heard = 0; // follows the volume without a click
        bool loop = false;
        bool ended = false;
        bool follows = false; // a source; else it is a one-shot, or dying away
        engine::Link<engine::AudioSource> source;
    };
    Voice& begin(const engine::AudioClip& clip, float volume);
    void begin(engine::AudioSource& source);
    void shoot(const engine::Shot& shot);
    void follow(Voice& voice);
    static void add(Voice& voice, std::span<float> output);
    void forget_old_tunes();

    struct Kept {
        std::shared_future<Wave> wave;
        int begun = 0; // the voice that used it last
    };
    Maker maker_;
    std::map<std::string, Kept> waves_; // by file or recipe
    int voices_begun_ = 0;
    std::mutex mutex_;
    std::list<Voice> voices_;
};

} // namespace window
