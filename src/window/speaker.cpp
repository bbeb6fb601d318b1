#include "window/speaker.h"

#include "engine/log.h"
#include "engine/resources.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <algorithm>
#include <malloc.h>

namespace window {

namespace {

constexpr int buffer_samples = 1024;

void fill(void* mixer, Uint8* bytes, int size)
{
    static_cast<Mixer*>(mixer)->mix({reinterpret_cast<float*>(bytes), std::size_t(size) / sizeof(float)});
}

// The library converts whatever it reads to the device's format.
Wave read_file(const std::string& file)
{
    const std::unique_ptr<Mix_Chunk, decltype(&Mix_FreeChunk)> chunk(Mix_LoadWAV(file.c_str()), Mix_FreeChunk);
    if (!chunk)
        throw std::runtime_error(Mix_GetError());
    const std::span samples(reinterpret_cast<const float*>(chunk->abuf), chunk->alen / sizeof(float));
    Wave wave(samples.size());
    std::ranges::transform(samples, wave.begin(), [](float s) { return std::int16_t(std::clamp(s, -1.0f, 1.0f) * INT16_MAX); });
    return wave;
}

// Gives the memory of large buffers back to the system. A tune is made in buffers of many megabytes, which every thread would
// otherwise keep.
void give_large_buffers_back()
{
    constexpr int large = 1 << 20;
    mallopt(M_MMAP_THRESHOLD, large);
    mallopt(M_TRIM_THRESHOLD, 4 * large);
}

} // namespace

Speaker::Speaker()
{
    give_large_buffers_back();
    if (const auto* synth = engine::load<Synth>("synth"))
        synth_ = *synth;
    constexpr int no_changes = 0; // SDL converts for a device of another rate or with more channels
    open_ = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0
        && Mix_OpenAudioDevice(sample_rate, AUDIO_F32SYS, 1, buffer_samples, nullptr, no_changes) == 0;
    if (open_)
        Mix_HookMusic(fill, &mixer_);
    else
        engine::log_warning(std::string("No sound: ") + SDL_GetError());
}

Speaker::~Speaker()
{
    if (!open_)
        return;
    Mix_HookMusic(nullptr, nullptr);
    mixer_.wait_for_waves();
    Mix_CloseAudio();
}

void Speaker::play()
{
    if (open_)
        mixer_.follow();
}

Wave Speaker::wave_of(const engine::SoundOrigin& origin) const
{
    try {
        return origin.file.empty() ? synth_.make(origin.recipe) : read_file(origin.file);
    } catch (const std::exception& problem) {
        engine::log_error("The sound " + (origin.file.empty() ? origin.recipe : origin.file) + " is silent: " + problem.what());
        return {};
    }
}

} // namespace window
