#pragma once
// Makes the game's effects and music from assets/synth.json; assets/sounds.md says how they are written.

#include "engine/record.h"

#include <map>
#include <vector>

namespace window {

inline constexpr int sample_rate = 44100;

using Wave = std::vector<std::int16_t>; // one channel

// One tone or one breath of noise.
struct SoundLayer {
    std::string wave = "sine"; // sine, triangle, saw, square, string or noise
    float hz = 440, to = 0;    // it glides from one to the other; noise lies around them
    float at = 0, seconds = 0.2f;
    float attack = 0.003f;        // seconds
    float fade = 4;               // 0 holds; 8 is gone at once
    float gain = 0.3f;            // its peak
    float band = 0;               // a tone is heard through a filter at this frequency
    float narrow = 1;             // of that filter, and of the one that shapes noise
    float wobble = 0, rate = 6;   // half tones, and times a second
    engine::List<float> partials; // further sines, as multiples of the first: bells, wood, glass
    engine::List<float> notes;    // it sounds once for each of these half tones,
    int times = 1;                // and all that so many times,
    float every = 0.1f;           // so far apart,
    float scatter = 0;            // each off by up to so many half tones, and out of step
    FIELDS(wave, hz, to, at, seconds, attack, fade, gain, band, narrow, wobble, rate, partials, notes, times, every, scatter)
};

// One player of a tune.
struct TunePart {
    std::string sound, notes;
    float octave = 0, gain = 1;
    bool chords = false;  // its degrees count from the bar's chord
    bool drum = false;    // keeps its own pitch and length
    int from = 0, to = 0; // bars; to 0: the end
    FIELDS(sound, notes, octave, gain, chords, drum, from, to)
};

struct Tune {
    float tempo = 100; // a beat is two steps
    int steps = 8, bars = 32;
    float key = 0;           // half tones from A
    engine::List<int> scale; // half tones of the degrees 1 to 7
    std::string chords;      // a degree for each bar
    engine::List<TunePart> parts;
    FIELDS(tempo, steps, bars, key, scale, chords, parts)
};

struct Synth {
    std::map<std::string, engine::List<SoundLayer>> sounds;
    std::map<std::string, Tune> tunes; // they repeat without a seam
    FIELDS(sounds, tunes)

    // Names of sounds or tunes, heard together: "gong-5 sparkle@0.2*0.5". Throws on a name that it does not know.
    Wave make(const std::string& recipe) const;
};

} // namespace window
