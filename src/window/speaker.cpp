#include "window/speaker.h"

#include "engine/log.h"
#include "window/synth.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <algorithm>

namespace window {

namespace {

constexpr int channels = 32;
constexpr int frames_between_looks = 30; // for sources that are new in the scene

int volume_of(float volume) { return int(std::clamp(volume, 0.0f, 1.0f) * MIX_MAX_VOLUME); }

} // namespace

Speaker::Speaker()
{
    open_ = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 && Mix_OpenAudio(sample_rate, AUDIO_S16SYS, 1, 1024) == 0;
    if (open_)
        Mix_AllocateChannels(channels);
    else
        engine::log_warning(std::string("No sound: ") + SDL_GetError());
}

Speaker::~Speaker()
{
    if (!open_)
        return;
    Mix_HaltChannel(-1);
    for (auto& [clip, sound] : sounds_)
        Mix_FreeChunk(sound.chunk);
    Mix_CloseAudio();
}

Mix_Chunk* Speaker::chunk(const engine::AudioClip& clip)
{
    Sound& sound = sounds_[&clip];
    if (!sound.chunk) {
        sound.samples = synthesise(clip.path, clip.seconds);
        sound.chunk = Mix_QuickLoad_RAW(reinterpret_cast<Uint8*>(sound.samples.data()), Uint32(sound.samples.size() * 2));
    }
    return sound.chunk;
}

void Speaker::play(engine::Node& scene)
{
    if (!open_) {
        engine::take_shots();
        return;
    }
    if (frame_++ % frames_between_looks == 0)
        look_for_sources(scene);
    for (const engine::Shot& shot : engine::take_shots()) {
        int channel = Mix_PlayChannel(-1, chunk(*shot.clip), 0);
        if (channel >= 0)
            Mix_Volume(channel, volume_of(shot.volume));
    }
    for (Voice& voice : voices_)
        follow(voice);
    std::erase_if(voices_, [](const Voice& voice) { return !voice.source; });
}

void Speaker::look_for_sources(engine::Node& node)
{
    if (auto* source = dynamic_cast<engine::AudioSource*>(&node))
        if (std::none_of(voices_.begin(), voices_.end(), [&](const Voice& voice) { return voice.source == source; }))
            voices_.push_back({engine::Link<engine::AudioSource>(source)});
    for (engine::Node* child : node.children)
        look_for_sources(*child);
}

void Speaker::follow(Voice& voice)
{
    engine::AudioSource* source = voice.source.get();
    bool sounds = source && source->playing() && source->clip;
    if (voice.channel >= 0 && (!sounds || source->plays != voice.plays)) {
        Mix_HaltChannel(voice.channel);
        voice.channel = -1;
    }
    if (!sounds)
        return;
    if (source->plays != voice.plays) {
        voice.plays = source->plays;
        voice.channel = Mix_PlayChannel(-1, chunk(*source->clip), source->loop ? -1 : 0);
    }
    if (voice.channel >= 0)
        Mix_Volume(voice.channel, volume_of(source->volume));
}

} // namespace window
