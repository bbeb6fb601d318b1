/*
 * Looks for the path itself first, then counts numbered variants from 0 up to the first gap.
 */
#include "staging/sounds.h"

#include "engine/random.h"
#include "engine/sound.h"

const engine::AudioClip* 随机音效(const std::string& path)
{
    int count = 0;
    while (!engine::origin_of(path) && engine::origin_of(path + std::to_string(count)))
        ++count;
    return engine::load<engine::AudioClip>(count == 0 ? path : path + std::to_string(engine::random(0, count)));
}
