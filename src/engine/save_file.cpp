/*
 * Keeps values in JSON object files below one folder and replaces such a file only as a whole.
 * saves::write merges the new values into those that values_of finds and passes the text to
 * write_whole_file, which writes a second file, syncs it and renames it over the old one. A file
 * that does not parse as an object is renamed by set_aside and then counts as empty, so the next
 * write starts afresh.
 */
#include "engine/save_file.h"

#include "engine/log.h"

#include <boost/json.hpp>
#include <fcntl.h>
#include <filesystem>
#include <fstream>
#include <unistd.h>

namespace engine {

namespace {

namespace fs = std::filesystem;

std::string& folder()
{
    static std::string name = "saves";
    return name;
}

fs::path path_of(std::string_view file) { return fs::path(folder()) / file; }

std::string content_of(const fs::path& path)
{
    std::ifstream in(path, std::ios::binary);
    return {std::istreambuf_iterator<char>(in), {}};
}

// Renames a file that cannot be read, so that somebody can still look into it.
void set_aside(const fs::path& path, const std::string& problem)
{
    std::error_code error;
    fs::rename(path, path.string() + ".damaged", error);
    log_bad_file(path.filename().string(), problem + "; it was set aside as " + path.filename().string() + ".damaged");
}

// A file that does not exist gives an empty object and no log entry. Valid JSON of another kind,
// such as a list, is set aside just like broken text.
boost::json::object values_of(std::string_view file)
{
    auto path = path_of(file);
    std::error_code error;
    if (!fs::is_regular_file(path, error))
        return {};
    boost::system::error_code problem;
    auto content = boost::json::parse(content_of(path), problem);
    if (problem || !content.is_object()) {
        set_aside(path, problem ? problem.message() : "no save file");
        return {};
    }
    return std::move(content.as_object());
}

bool write_all(int descriptor, std::string_view text)
{
    // One call may take only a part of the text, so the loop goes on with the rest.
    while (!text.empty()) {
        auto written = ::write(descriptor, text.data(), text.size());
        if (written <= 0)
            return false;
        text.remove_prefix(std::size_t(written));
    }
    // The data must reach the disk before the caller renames the file. Otherwise a crash could
    // leave the new name on incomplete content.
    return ::fsync(descriptor) == 0;
}

} // namespace

void set_save_folder(std::string name) { folder() = std::move(name); }
const std::string& save_folder() { return folder(); }

bool disk_is_full()
{
    // 1 << 20 bytes is 1 MiB. If the space cannot be asked for, as when the folder does not exist
    // yet, the disk does not count as full.
    constexpr std::uintmax_t least = 1 << 20;
    std::error_code error;
    return fs::space(folder(), error).available < least && !error;
}

bool write_whole_file(const std::string& path, std::string_view content)
{
    std::error_code error;
    fs::create_directories(fs::path(path).parent_path(), error);
    // It lies beside the target because a rename replaces a file in one step only within one file
    // system.
    std::string fresh = path + ".new";
    // A leftover from an interrupted write is truncated and used again.
    int descriptor = ::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    bool written = descriptor >= 0 && write_all(descriptor, content);
    // Taken before close, which may change errno.
    int problem = errno;
    if (descriptor >= 0)
        written = ::close(descriptor) == 0 && written;
    if (written && ::rename(fresh.c_str(), path.c_str()) == 0)
        return true;
    if (written)
        problem = errno;
    ::unlink(fresh.c_str());
    log_error(path + " could not be written: " + std::strerror(problem));
    return false;
}

std::optional<std::string> saves::read(std::string_view file, std::string_view key)
{
    auto values = values_of(file);
    auto* value = values.if_contains({key.data(), key.size()});
    // A stored JSON null comes back as the text "null", which is not the same as a missing key.
    return value ? std::optional(boost::json::serialize(*value)) : std::nullopt;
}

// The values must already be JSON text, as they are put in unquoted. With a and b in the file and
// a new b given, the old a is written first and then the new b, so no key appears twice.
bool saves::write(std::string_view file, const std::map<std::string, std::string>& values)
{
    std::string content = "{";
    auto add = [&](std::string_view key, std::string_view value) {
        // A size of 1 means that only the opening brace is there, so the first entry gets no
        // comma.
        content += content.size() > 1 ? ",\n" : "\n";
        json::write(content, key);
        content += ':';
        content += value;
    };
    for (const auto& [key, value] : values_of(file))
        if (!values.contains(std::string(key)))
            add({key.data(), key.size()}, boost::json::serialize(value));
    for (const auto& [key, value] : values)
        add(key, value);
    return write_whole_file(path_of(file).string(), content + "\n}\n");
}

void set_aside_saved(std::string_view file, const std::string& problem) { set_aside(path_of(file), problem); }

void move_saved(std::string_view file, std::string_view to)
{
    std::error_code error;
    fs::create_directories(path_of(to).parent_path(), error);
    fs::rename(path_of(file), path_of(to), error);
    // Having nothing to move is no error.
    if (error && error != std::errc::no_such_file_or_directory)
        log_error(std::string(file) + " could not be moved: " + error.message());
}

void delete_saved(std::string_view file)
{
    std::error_code error;
    // Removing a file that does not exist sets no error, so nothing is logged then.
    fs::remove(path_of(file), error);
    if (error)
        log_error(std::string(file) + " could not be deleted: " + error.message());
}

} // namespace engine
