/*
 * Finds the drawing of an icon by its name in a JSON file, which is read whole on the first
 * request. The map holds views into the document's text, so the document has to live as long as
 * the map. A name that is not found gives an empty view, as does every name when there is no file.
 */
#include "window/icons.h"

#include "engine/log.h"
#include "engine/record.h"
#include "engine/resources.h"

#include <fstream>
#include <unordered_map>

namespace window {

namespace {

// The icon set is one file of 4 MB. It is parsed once, and only the position of each icon in the text is kept.
class IconSet {
public:
    IconSet() : document_(read_file())
    {
        if (!document_.error.empty()) {
            engine::log_warning("The icon set is not installed; plain tiles take the icons' place.");
            return;
        }
        auto icons = document_.root().find("icons");
        for (int i = 0; i < icons.size(); ++i)
            bodies_.emplace(icons.key_at(i), icons.value_at(i).find("body").text());
        // Aliases come after the icons because each is resolved through body at once. emplace
        // keeps the first entry, so an alias never replaces an icon of the same name.
        auto aliases = document_.root().find("aliases");
        for (int i = 0; i < aliases.size(); ++i)
            bodies_.emplace(aliases.key_at(i), body(aliases.value_at(i).find("parent").text()));
    }
    std::string_view body(std::string_view name) const
    {
        auto found = bodies_.find(name);
        return found == bodies_.end() ? std::string_view() : found->second;
    }

private:
    static std::string read_file()
    {
        std::ifstream file(engine::asset_folder() + "/icons.json", std::ios::binary | std::ios::ate); // here in an installed game
        if (!file)
            file.open(engine::asset_folder() + "/../node_modules/@iconify-json/game-icons/icons.json",
                std::ios::binary | std::ios::ate);
        // Both ways of opening start at the end of the file, so tellg gives its size.
        std::string text(file ? std::size_t(file.tellg()) : 0, '\0');
        file.seekg(0).read(text.data(), std::ssize(text));
        return text;
    }

    engine::json::Document document_;
    std::unordered_map<std::string_view, std::string_view> bodies_;
};

} // namespace

std::string_view icon_body(std::string_view name)
{
    static const IconSet set;
    return set.body(name);
}

} // namespace window
