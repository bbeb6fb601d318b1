#include "staging/sounds.h"

#include "engine/random.h"

const engine::AudioClip* 随机音效(const std::string& path)
{
    if (const auto* only = engine::load<engine::AudioClip>(path))
        return only;
    engine::List<const engine::AudioClip*> clips;
    while (const auto* next = engine::load<engine::AudioClip>(path + std::to_string(clips.size())))
        clips.add(next);
    return clips.empty() ? nullptr : clips[engine::random(0, clips.size())];
}
