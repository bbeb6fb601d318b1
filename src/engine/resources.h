#pragma once
// Loads data by its resource path, such as load<Sprite>("RXN_JN/0/1"). It is loaded once and kept. If a picture, sound or
// skeleton is missing, the result is null and the log says so.

#include "engine/record.h"
#include "engine/skeleton.h"
#include "engine/sound.h"

#include <memory>
#include <string>
#include <string_view>
#include <typeindex>

namespace engine {

// A picture from assets/pictures.json: an icon on a tile, or a puppet.
struct Sprite {
    std::string path;
};

// Where `assets/` is. The program and the tests set it once.
void set_asset_folder(std::string folder);
const std::string& asset_folder();

// The text of a file below assets/, or none. A path that leaves the folder finds nothing.
std::shared_ptr<const std::string> load_text(std::string_view path);

// Whether there is such a picture. Logs nothing if there is none.
bool has_picture(std::string_view path);

namespace resources {
const void* find(std::type_index type, std::string_view path, std::shared_ptr<void> (*read)(const std::string& path));
const Sprite* sprite(std::string_view path);
const AudioClip* audio(std::string_view path);
const SkeletonData* skeleton(std::string_view path);
} // namespace resources

// Any other record is read from assets/<path>.json by its field list. A malformed file is logged and gives null.
template <class T>
const T* load(std::string_view path)
{
    return static_cast<const T*>(resources::find(typeid(T), path, [](const std::string& file) -> std::shared_ptr<void> {
        auto text = load_text(file + ".json");
        if (!text)
            return nullptr;
        auto record = std::make_shared<T>();
        return read_asset(file + ".json", *text, *record) ? record : nullptr;
    }));
}
template <>
inline const Sprite* load<Sprite>(std::string_view path)
{
    return resources::sprite(path);
}
template <>
inline const AudioClip* load<AudioClip>(std::string_view path)
{
    return resources::audio(path);
}
template <>
inline const SkeletonData* load<SkeletonData>(std::string_view path)
{
    return resources::skeleton(path);
}

} // namespace engine
