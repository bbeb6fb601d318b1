#include "window/synth.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <numbers>
#include <random>
#include <sstream>
#include <stdexcept>

namespace window {

namespace {

using Samples = std::vector<float>;
constexpr float pi = std::numbers::pi_v<float>;
constexpr float music_level = 0.12f; // root mean square: about that of a busy fight's effects
constexpr float loudest = 0.95f;

std::size_t samples_in(float seconds) { return std::size_t(seconds * sample_rate); }
float ratio_of(float half_tones) { return std::exp2(half_tones / 12); }

std::vector<std::string> words_of(const std::string& text)
{
    std::istringstream in(text);
    return {std::istream_iterator<std::string>(in), {}};
}

template <class Map>
const auto& named(const Map& map, const std::string& name)
{
    const auto found = map.find(name);
    if (found == map.end())
        throw std::runtime_error("no \"" + name + "\" to make it from");
    return found->second;
}

void amplify(Samples& samples, float factor)
{
    for (float& sample : samples)
        sample *= factor;
}

float peak_of(const Samples& samples)
{
    float peak = 1e-9f;
    for (float sample : samples)
        peak = std::max(peak, std::abs(sample));
    return peak;
}

void add(Samples& to, const Samples& sound, std::size_t at, float gain = 1)
{
    to.resize(std::max(to.size(), at + sound.size()));
    for (std::size_t i = 0; i < sound.size(); ++i)
        to[at + i] += gain * sound[i];
}

// A sound that reaches beyond the end of the loop goes on at its beginning.
void add_to_loop(Samples& loop, const Samples& sound, std::size_t at, float gain)
{
    at %= loop.size();
    for (float sample : sound) {
        loop[at] += gain * sample;
        at = at + 1 == loop.size() ? 0 : at + 1;
    }
}

// Tones.

float noise(std::minstd_rand& random) { return float(random()) / float(std::minstd_rand::max()) * 2 - 1; }

// A sawtooth wave whose jump is smoothed, since a sharp one would add a whistling sound.
float saw(float phase, float step)
{
    const float before = std::max(1 - (1 - phase) / step, 0.0f), after = std::max(1 - phase / step, 0.0f);
    return 2 * phase - 1 - before * before + after * after;
}

using Shape = float (*)(float phase, float step);
const std::map<std::string, Shape> shapes = {
    {"sine", [](float phase, float) { return std::sin(2 * pi * phase); }},
    {"triangle", [](float phase, float) { return 4 * std::abs(phase - 0.5f) - 1; }},
    {"saw", saw},
    {"square", [](float phase, float step) { return saw(phase, step) - saw(phase + (phase < 0.5f ? 0.5f : -0.5f), step); }},
};

// For each sample, the part of a period by which the wave goes on.
Samples steps_of(const SoundLayer& layer, float pitch, std::size_t length)
{
    Samples steps(length);
    const double glide = layer.to > 0 ? std::pow(double(layer.to / layer.hz), 1 / double(length)) : 1;
    double step = layer.hz * pitch / sample_rate;
    for (std::size_t i = 0; i < length; ++i, step *= glide) {
        const float wobble =
            layer.wobble == 0 ? 1 : ratio_of(layer.wobble * std::sin(2 * pi * layer.rate * float(i) / sample_rate));
        steps[i] = std::min(float(step) * wobble, 0.45f);
    }
    return steps;
}

// Adds one overtone. The higher it is, the softer it is and the sooner it fades.
void add_partial(Samples& to, Shape shape, const Samples& steps, float multiple)
{
    const float fading = std::exp(-(multiple - 1) / float(to.size()));
    float phase = 0, gain = 1 / std::sqrt(multiple);
    for (std::size_t i = 0; i < to.size(); ++i, gain *= fading) {
        const float step = steps[i] * multiple;
        if (step < 0.5f)
            to[i] += gain * shape(phase, step);
        phase += step;
        phase -= std::floor(phase);
    }
}

// A plucked string: a burst of noise is repeated with the string's period and gets duller each time.
void pluck(Samples& to, float step, std::minstd_rand& random)
{
    const float period = std::max(1 / step - 0.5f, 2.0f), part = period - std::floor(period);
    const auto whole = std::size_t(period);
    float soft = 0, mean = 0;
    const std::size_t burst = std::min(whole + 2, to.size());
    for (std::size_t i = 0; i < burst; ++i)
        mean += to[i] = soft += 0.4f * (noise(random) - soft);
    for (std::size_t i = 0; i < burst; ++i)
        to[i] -= mean / float(burst);
    for (std::size_t i = burst; i < to.size(); ++i)
        to[i] = 0.5f * ((1 - part) * to[i - whole] + to[i - whole - 1] + part * to[i - whole - 2]);
}

// A band-pass filter around the frequency that each step gives.
void filter(Samples& samples, const Samples& steps, float narrow)
{
    float band = 0, low = 0;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        const float g = pi * steps[i];
        const float high = (samples[i] - (1 / narrow + g) * band - low) / (1 + g / narrow + g * g);
        samples[i] = g * high + band;
        band = g * high + samples[i];
        low += 2 * g * samples[i];
    }
}

void shape_loudness(Samples& samples, const SoundLayer& layer)
{
    const auto length = float(samples.size());
    const float attack = std::max(layer.attack * sample_rate, 1.0f), release = length / 5;
    const float fading = std::exp(-layer.fade / std::max(length - attack, 1.0f));
    float level = 1;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        const float rise = float(i) / attack;
        if (rise > 1)
            level *= fading;
        samples[i] *= std::min(rise * rise, level) * std::min((length - float(i)) / release, 1.0f);
    }
    amplify(samples, layer.gain / peak_of(samples));
}

Samples tone(const SoundLayer& layer, float pitch, float seconds, std::minstd_rand& random)
{
    Samples samples(std::max<std::size_t>(samples_in(seconds), 1));
    const Samples steps = steps_of(layer, pitch, samples.size());
    if (layer.wave == "noise") {
        std::ranges::generate(samples, [&] { return noise(random); });
        filter(samples, steps, layer.narrow);
    } else if (layer.wave == "string") {
        pluck(samples, steps[0], random);
    } else {
        add_partial(samples, named(shapes, layer.wave), steps, 1);
        for (float multiple : layer.partials)
            add_partial(samples, named(shapes, layer.wave), steps, multiple);
    }
    if (layer.band > 0)
        filter(samples, Samples(samples.size(), layer.band / sample_rate), layer.narrow);
    shape_loudness(samples, layer);
    return samples;
}

// `held`: the least time in seconds that the note sounds.
Samples sound(const engine::List<SoundLayer>& layers, float half_tones, float held = 0)
{
    Samples all;
    std::minstd_rand random(unsigned(1000 + 10 * half_tones));
    for (const SoundLayer& layer : layers) {
        const int notes = std::max(layer.notes.size(), 1);
        for (int i = 0; i < notes * layer.times; ++i) {
            const float pitch = ratio_of(half_tones + layer.notes.get(i % notes) + layer.scatter * noise(random));
            const float late = layer.scatter > 0 ? std::abs(noise(random)) : 0;
            add(all, tone(layer, pitch, std::max(layer.seconds, held), random),
                samples_in(layer.at + (float(i) + late) * layer.every));
        }
    }
    return all;
}

// Music.

// A word of a tune as half tones. A note is a degree of the scale with octave marks, as in "5" or "1'" or "6,"; several in one
// word sound together.
std::vector<float> half_tones_of(const std::string& word, const Tune& tune, int root)
{
    std::vector<float> tones;
    for (char sign : word) {
        if (const int degree = sign - '1' + root, size = tune.scale.size(); sign >= '1' && sign <= '9')
            tones.push_back(float(tune.scale[degree % size] + 12 * (degree / size)));
        else if (!tones.empty())
            tones.back() += sign == '\'' ? 12.0f : -12.0f;
    }
    return tones;
}

void play_part(Samples& loop, const Tune& tune, const TunePart& part, const engine::List<SoundLayer>& instrument, float key)
{
    const float step_seconds = 30 / tune.tempo;
    const auto chords = words_of(tune.chords);
    auto words = words_of(part.notes);
    std::erase(words, "|");
    const auto word_at = [&](int step) -> auto& { return words.at(std::size_t(step) % std::max<std::size_t>(words.size(), 1)); };

    std::map<std::pair<float, int>, Samples> made; // by pitch and length, since a part repeats a few notes
    const int end = (part.to > 0 ? part.to : tune.bars) * tune.steps;
    for (int step = part.from * tune.steps; step < end; ++step) {
        int length = 1;
        while (step + length < end && word_at(step + length) == "-")
            ++length;
        const int root = part.chords && !chords.empty() ? chords[std::size_t(step / tune.steps) % chords.size()][0] - '1' : 0;
        const float accent = step % 4 == 0 ? 1 : step % 2 == 0 ? 0.88f : 0.76f;
        for (float note : half_tones_of(word_at(step), tune, root)) {
            const float half_tones = note + 12 * part.octave + (part.drum ? 0 : key);
            Samples& samples = made[{half_tones, length}];
            if (samples.empty())
                samples = sound(instrument, half_tones, part.drum ? 0 : float(length) * step_seconds);
            add_to_loop(loop, samples, samples_in(float(step) * step_seconds), part.gain * accent);
        }
    }
}

// Adds reverb: four echoes of the whole loop. It goes from the end to the beginning, so what it reads is still unchanged, and no
// copy of the tune is needed.
void add_echoes(Samples& loop)
{
    constexpr std::pair<float, float> echoes[] = {{0.043f, 0.16f}, {0.097f, 0.13f}, {0.173f, 0.1f}, {0.281f, 0.06f}};
    const std::size_t longest = samples_in(std::end(echoes)[-1].first);
    Samples before(longest); // the loop's end, whose echoes reach into its beginning
    for (std::size_t i = 0; i < longest; ++i)
        before[longest - 1 - i] = loop[loop.size() - 1 - i % loop.size()];
    for (auto i = std::ptrdiff_t(loop.size()); i-- > 0;)
        for (auto [delay, gain] : echoes) {
            const std::ptrdiff_t from = i - std::ptrdiff_t(samples_in(delay));
            loop[std::size_t(i)] +=
                gain * (from >= 0 ? loop[std::size_t(from)] : before[std::size_t(from + std::ptrdiff_t(longest))]);
        }
}

Samples music(const Synth& synth, const Tune& tune, float half_tones)
{
    const std::size_t length = std::max<std::size_t>(samples_in(float(tune.bars * tune.steps) * 30 / tune.tempo), 1);
    Samples loop(length);
    for (const TunePart& part : tune.parts)
        play_part(loop, tune, part, named(synth.sounds, part.sound), tune.key + half_tones);
    add_echoes(loop);

    double energy = 1e-9;
    for (float sample : loop)
        energy += double(sample * sample);
    amplify(loop, music_level / float(std::sqrt(energy / double(loop.size()))));
    return loop;
}

// The number in a word of a recipe that follows the first of these signs. A plus or minus belongs to the number.
float number_after(const std::string& word, const char* signs, float otherwise)
{
    const std::size_t at = word.find_first_of(signs);
    return at == word.npos ? otherwise : std::stof(word.substr(word[at] == '-' ? at : at + 1));
}

} // namespace

Wave Synth::make(const std::string& recipe) const
{
    Samples all;
    for (const std::string& word : words_of(recipe)) {
        const std::string name = word.substr(0, word.find_first_of("+-@*"));
        const float half_tones = number_after(word, "+-", 0);
        const auto tune = tunes.find(name);
        Samples heard = tune == tunes.end() ? sound(named(sounds, name), half_tones) : music(*this, tune->second, half_tones);
        if (name == recipe) // a single tune is moved, since a copy would take many megabytes
            all = std::move(heard);
        else
            add(all, heard, samples_in(number_after(word, "@", 0)), number_after(word, "*", 1));
    }
    amplify(all, INT16_MAX * std::min(loudest / peak_of(all), 1.0f));
    return Wave(all.begin(), all.end());
}

} // namespace window
