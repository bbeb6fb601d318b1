/*
 * Turns resource paths into loaded objects and keeps the results in one cache, keyed by type and
 * path. The typed lookups hand find a small read function, which runs only on a cache miss, and
 * whatever it returns is stored, null included. Pictures and sounds are looked up in JSON index
 * files, which are cached the same way under the type Index, while skeletons are parsed from a
 * file of their own. The pointers given out belong to the cache and end when set_asset_folder
 * clears it.
 */
#include "engine/resources.h"

#include "engine/log.h"
#include "engine/sound.h"

#include <filesystem>
#include <fstream>
#include <map>
#include <sstream>
#include <unordered_map>

namespace engine {

namespace {

std::string assets = "assets";

using Cache = std::map<std::pair<std::type_index, std::string>, std::shared_ptr<void>, std::less<>>;
Cache& cache()
{
    static Cache loaded;
    return loaded;
}

// Paths are names below assets/, never ways out of it.
bool stays_inside(std::string_view path)
{
    // The check goes by the parts of the text, so "a/../b" is refused too, although it would end
    // up inside.
    std::filesystem::path parts(path);
    if (path.empty() || parts.is_absolute())
        return false;
    for (const auto& part : parts)
        if (part == "..")
            return false;
    // The system ends a file name at a null character, so the file opened would not be the one
    // checked here.
    return path.find('\0') == std::string_view::npos;
}

// The resource paths that a JSON object names as its keys.
struct Index {
    std::unordered_map<std::string, json::Value> entries;
    std::shared_ptr<json::Document> document;
};

// A missing file gives an empty index rather than null, which is why index_of can dereference the
// result untested. As that index is cached, a malformed file is logged once and not at each
// lookup.
std::shared_ptr<void> read_index(const std::string& file)
{
    auto index = std::make_shared<Index>();
    if (auto text = load_text(file)) {
        index->document = std::make_shared<json::Document>(*text);
        if (!index->document->error.empty())
            log_bad_file(file, index->document->error);
        // If a key occurs twice, emplace keeps the first value.
        json::Value root = index->document->root();
        for (int i = 0; i < root.size(); ++i)
            index->entries.emplace(root.key_at(i), root.value_at(i));
    }
    return index;
}

const Index& index_of(std::string_view file)
{
    return *static_cast<const Index*>(resources::find(typeid(Index), file, read_index));
}

// sounds.json names a path itself, or the list that its last number counts in, or its folder.
json::Value sound_entry(const std::string& path)
{
    const auto& entries = index_of("sounds.json").entries;
    const auto entry = [&](const std::string& key) { return entries.contains(key) ? entries.at(key) : json::Value(); };
    if (entry(path).kind() == json::Value::string)
        return entry(path);
    // For "steps/wood12" the last character that is no digit is at 9, so digits is 10, the list is
    // looked up as "steps/wood" and the number is 12. A path of digits alone gives npos + 1, which
    // is 0.
    const std::size_t digits = path.find_last_not_of("0123456789") + 1;
    const json::Value list = entry(path.substr(0, digits));
    if (list.kind() == json::Value::list && digits < path.size()) {
        // A number too big for long becomes the largest long, so it lands past the end of the list
        // like any other that is too high.
        const long number = std::strtol(path.c_str() + digits, nullptr, 10);
        // Numbers count from 0. One past the end gives an empty value at once, without a try at
        // the folder.
        return number < list.size() ? list.at(int(number)) : json::Value();
    }
    // The key keeps its slash: "ui/click" asks for "ui/". Without a slash, npos + 1 makes it the
    // empty key.
    return entry(path.substr(0, path.rfind('/') + 1));
}

std::string sound_file(const std::string& path)
{
    // With an error code, exists answers false for a folder that cannot be read, where it would
    // otherwise throw.
    std::error_code unreadable;
    for (const char* ending : {".ogg", ".wav", ".flac", ".mp3"})
        if (std::string file = assets + '/' + path + ending; stays_inside(path) && std::filesystem::exists(file, unreadable))
            return file;
    return {};
}

// Runs outside the cached read, so a missing item is logged at each request, even though its null
// is already cached.
template <class T>
const T* reported(const void* found, std::string_view kind, std::string_view path)
{
    if (!found)
        log_missing(kind, path);
    return static_cast<const T*>(found);
}

} // namespace

void set_asset_folder(std::string folder)
{
    assets = std::move(folder);
    take_shots(); // their clips go with the cache
    cache().clear();
}

const std::string& asset_folder() { return assets; }

std::shared_ptr<const std::string> load_text(std::string_view path)
{
    if (!stays_inside(path))
        return nullptr;
    std::ifstream file(std::filesystem::path(assets) / path, std::ios::binary);
    if (!file)
        return nullptr;
    std::ostringstream text;
    // Inserting an empty file sets the fail bit of the string stream, which is not tested, so such
    // a file gives an empty text and not null.
    text << file.rdbuf();
    return std::make_shared<const std::string>(std::move(text).str());
}

// The read runs to its end before its result goes into the map, so it may call find itself, as the
// sprite read does through index_of. A cached null is an entry too: a file added later is not
// noticed until the cache is cleared.
const void* resources::find(std::type_index type, std::string_view path, std::shared_ptr<void> (*read)(const std::string& path))
{
    std::pair key(type, std::string(path));
    auto found = cache().find(key);
    if (found == cache().end())
        found = cache().emplace(key, read(key.second)).first;
    return found->second.get();
}

bool has_picture(std::string_view path) { return index_of("pictures.json").entries.contains(std::string(path)); }

const Sprite* resources::sprite(std::string_view path)
{
    auto read = [](const std::string& name) -> std::shared_ptr<void> {
        return has_picture(name) ? std::make_shared<Sprite>(name) : nullptr;
    };
    return reported<Sprite>(find(typeid(Sprite), path, read), "picture", path);
}

// Null only when the path is neither listed in the index nor present as a file. It logs nothing,
// so callers can ask whether a sound exists.
const SoundOrigin* origin_of(std::string_view path)
{
    auto read = [](const std::string& name) -> std::shared_ptr<void> {
        const json::Value entry = sound_entry(name);
        const bool listed = entry.kind() == json::Value::string;
        const SoundOrigin origin{sound_file(name), std::string(listed ? entry.text() : "")};
        return listed || !origin.file.empty() ? std::make_shared<SoundOrigin>(origin) : nullptr;
    };
    return static_cast<const SoundOrigin*>(resources::find(typeid(SoundOrigin), path, read));
}

const AudioClip* resources::audio(std::string_view path)
{
    const SoundOrigin* origin = reported<SoundOrigin>(origin_of(path), "sound", path);
    // A sound listed with an empty text and without a file has an origin, so it is not logged as
    // missing, but there is no clip to make from it.
    if (!origin || (origin->file.empty() && origin->recipe.empty()))
        return nullptr;
    auto read = [](const std::string& name) -> std::shared_ptr<void> { return std::make_shared<AudioClip>(name); };
    return static_cast<const AudioClip*>(find(typeid(AudioClip), path, read));
}

const SkeletonData* resources::skeleton(std::string_view path)
{
    auto read = [](const std::string& name) -> std::shared_ptr<void> {
        auto text = load_text(name + ".json");
        auto data = std::make_shared<SkeletonData>();
        // The record is filled in place and dropped when reading fails, so a half-read skeleton
        // never gets into the cache.
        return text && read_asset(name + ".json", *text, *data) ? data : nullptr;
    };
    return reported<SkeletonData>(find(typeid(SkeletonData), path, read), "skeleton", path);
}

} // namespace engine
