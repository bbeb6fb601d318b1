#pragma once
// Save files, which hold values by key. After a crash or on a full disk, the old file is still whole.

#include "engine/record.h"

#include <map>

namespace engine {

// Where save files lie. The program and the tests set it once; it is made when first needed.
void set_save_folder(std::string folder);
const std::string& save_folder();
bool disk_is_full();

namespace saves {
std::optional<std::string> read(std::string_view file, std::string_view key);
bool write(std::string_view file, const std::map<std::string, std::string>& values);
} // namespace saves

// The saved value, or `otherwise` when there is none. A damaged file is set aside and reported, and counts as none.
template <class T>
T load_saved(std::string_view file, std::string_view key, T otherwise = {})
{
    if (auto text = saves::read(file, key))
        read_json_file(file, *text, otherwise);
    return otherwise;
}

// Writes one key and keeps the others. False, and reported, when it could not be written.
template <class T>
bool save(std::string_view file, std::string_view key, const T& value)
{
    return saves::write(file, {{std::string(key), write_json(value)}});
}

void delete_saved(std::string_view file);
void move_saved(std::string_view file, std::string_view to); // in place of a file of that name
// Renames a file that can be read, but whose content cannot be used.
void set_aside_saved(std::string_view file, const std::string& problem);

// The file's whole new content, or the old one when it cannot be written. Only the owner can read it.
bool write_whole_file(const std::string& path, std::string_view content);

} // namespace engine
