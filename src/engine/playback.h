#pragma once
// What whoever plays the sounds needs beside their state.

#include "engine/sound.h"

namespace engine {

// A file below assets/ comes before the recipe from assets/sounds.json. With neither, the path is silent on purpose.
struct SoundOrigin {
    std::string file, recipe;
};
const SoundOrigin* origin_of(std::string_view path); // none, without a report, where the data does not know the path

// The sources that began or jumped since the last call.
std::vector<Link<AudioSource>> take_started_sources();

} // namespace engine
