/*
 * Turns playing sources and one-shots into voices and sums them into the device's buffer. Once a
 * frame follow() starts voices, copies each source's settings into its voice and removes the ended
 * ones; mix() moves the voices along their waves and marks those that end. Both threads share the
 * voices under mutex_, while mix() never touches waves_.
 */
#include "window/mixer.h"

#include <algorithm>
#include <cmath>

namespace window {

namespace {

constexpr std::size_t most_voices = 32;                  // nobody could tell more of them apart
constexpr double least_gap = 0.04 * sample_rate;         // so twenty coins in one frame sound like one coin and not like a bang
constexpr float volume_step = 1 / (0.01f * sample_rate); // silence to full takes a hundredth of a second, so nothing clicks
constexpr float knee = 0.7f;

// Keeps quiet samples as they are and compresses loud ones, so that the sum never clips.
float limited(float sample)
{
    // A sum of 1.0 is 0.3 over the knee and comes out as 0.7 + 0.3 * tanh(1), about 0.93.
    const float over = std::abs(sample) - knee;
    return over <= 0 ? sample : std::copysign(knee + (1 - knee) * std::tanh(over / (1 - knee)), sample);
}

} // namespace

void Mixer::follow()
{
    const auto started = engine::take_started_sources();
    std::lock_guard lock(mutex_);
    // A source that was started again lets go of its old voice, which dies away while a new one
    // begins; otherwise both would follow it.
    for (Voice& voice : voices_)
        if (std::ranges::any_of(started, [&](auto& source) { return source.get() == voice.source.get(); }))
            voice.source = nullptr;
    for (const auto& source : started)
        if (source && source->playing())
            begin(*source);
    for (const engine::Shot& shot : engine::take_shots())
        shoot(shot);
    for (Voice& voice : voices_)
        if (voice.follows)
            follow(voice);
    voices_.remove_if([](const Voice& voice) { return voice.ended; });
}

Mixer::Voice& Mixer::begin(const engine::AudioClip& clip, float volume)
{
    const engine::SoundOrigin* known = engine::origin_of(clip.path);
    const engine::SoundOrigin origin = known ? *known : engine::SoundOrigin();
    Kept& kept = waves_[origin.file.empty() ? origin.recipe : origin.file];
    kept.begun = ++voices_begun_;
    if (!kept.wave.valid()) {
        kept.wave = std::async(std::launch::async, maker_, origin);
        // The wave just begun has the highest number, so it is not the one erased and `kept` stays
        // valid.
        forget_old_tunes();
    }
    Voice& voice = voices_.emplace_back();
    voice.clip = &clip;
    voice.wave = kept.wave;
    voice.volume = voice.heard = std::clamp(volume, 0.0f, 1.0f);
    return voice;
}

// A tune takes megabytes. Those of the lobby, the base and the arena are kept; any other is made again when it is next played.
void Mixer::forget_old_tunes()
{
    constexpr std::size_t long_wave = 10 * sample_rate;
    constexpr int most_tunes = 3;
    std::vector<decltype(waves_)::iterator> tunes;
    // Only finished waves count, as dropping the last future of a running std::async would block.
    // A voice still playing an erased tune holds its own shared future.
    for (auto kept = waves_.begin(); kept != waves_.end(); ++kept)
        if (kept->second.wave.wait_for(std::chrono::seconds(0)) == std::future_status::ready
            && kept->second.wave.get().size() > long_wave)
            tunes.push_back(kept);
    if (std::ssize(tunes) > most_tunes)
        waves_.erase(std::ranges::min(tunes, {}, [](auto kept) { return kept->second.begun; }));
}

void Mixer::begin(engine::AudioSource& source)
{
    if (!source.clip)
        return;
    Voice& voice = begin(*source.clip, source.volume);
    voice.follows = true;
    voice.source = source;
    voice.at = double(source.time()) * sample_rate;
}

void Mixer::shoot(const engine::Shot& shot)
{
    // A voice whose wave is still being made stays at its start, so it too can hold back further
    // shots of its clip.
    const auto just_begun = [&](const Voice& voice) { return voice.clip == shot.clip && voice.at < least_gap; };
    if (voices_.size() < most_voices && std::ranges::none_of(voices_, just_begun))
        begin(*shot.clip, shot.volume);
}

void Mixer::follow(Voice& voice)
{
    engine::AudioSource* source = voice.source.get();
    const bool plays = source && source->playing();
    if (plays && source->clip == voice.clip) {
        voice.volume = std::clamp(source->volume, 0.0f, 1.0f);
        voice.pitch = std::max(source->pitch, 0.0f);
        voice.loop = source->loop;
        return;
    }
    // With no source and volume 0, the voice is ended by add() once `heard` has come down to zero.
    voice.follows = false;
    voice.source = nullptr;
    voice.volume = 0;
    if (plays) // its clip was changed as it played
        begin(*source);
}

void Mixer::mix(std::span<float> output)
{
    std::ranges::fill(output, 0.0f);
    std::lock_guard lock(mutex_);
    for (Voice& voice : voices_)
        if (voice.wave.wait_for(std::chrono::seconds(0)) == std::future_status::ready)
            add(voice, output);
    std::ranges::transform(output, output.begin(), limited);
}

void Mixer::add(Voice& voice, std::span<float> output)
{
    const Wave& wave = voice.wave.get();
    const auto length = double(wave.size());
    for (float& sample : output) {
        if (voice.loop && voice.at >= length && length > 0)
            voice.at = std::fmod(voice.at, length);
        // A voice that follows a source lives on at volume 0, since the source may get louder
        // again. An empty wave ends here, before it is indexed.
        voice.ended = voice.at >= length || (!voice.follows && voice.heard == 0);
        if (voice.ended)
            return;
        const auto index = std::size_t(voice.at);
        // At 10.25 this is three quarters of sample 10 and one quarter of sample 11; the last
        // sample blends into the first, as a loop needs.
        const float between =
            std::lerp(float(wave[index]), float(wave[(index + 1) % wave.size()]), float(voice.at - double(index)));
        voice.heard += std::clamp(voice.volume - voice.heard, -volume_step, volume_step);
        sample += voice.heard * between / INT16_MAX;
        voice.at += double(voice.pitch);
    }
}

// Takes no lock, so it must not run alongside follow(), which can add and erase waves.
void Mixer::wait_for_waves()
{
    for (auto& [name, kept] : waves_)
        kept.wave.wait();
}

} // namespace window
