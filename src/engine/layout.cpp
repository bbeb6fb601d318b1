#include "engine/layout.h"

#include "engine/matrix.h"
#include "engine/node.h"
#include "engine/resources.h"

#include <charconv>
#include <filesystem>
#include <map>
#include <unordered_map>

namespace engine {

namespace {

constexpr std::pair<std::string_view, Layer> layers[] = {{"scene", Layer::scene}, {"stage", Layer::stage},
    {"panel", Layer::panel}, {"hud", Layer::hud}, {"popup", Layer::popup}, {"toast", Layer::toast}};

bool of_the_engine(const Node& node) { return node.class_name().starts_with("engine::"); }

// The part of the game whose field the node is, or none.
const Node* owner_of(const Node& node)
{
    const Node* owner = node.parent;
    while (owner && of_the_engine(*owner))
        owner = owner->parent;
    return owner;
}

// "lamps[2]" is number 2 of the lamps.
std::string_view plain_name(std::string_view name, int& number)
{
    number = 0;
    std::size_t bracket = name.ends_with(']') ? name.rfind('[') : std::string_view::npos;
    if (bracket == std::string_view::npos)
        return name;
    std::from_chars(name.data() + bracket + 1, name.data() + name.size(), number);
    return name.substr(0, bracket);
}

// All files of the folder as one table, and the looks that nodes got from it.
class Looks {
public:
    Looks()
    {
        std::error_code none;
        std::vector<std::string> files;
        for (const auto& file : std::filesystem::directory_iterator(asset_folder() + "/layout", none))
            if (file.path().extension() == ".json")
                files.push_back("layout/" + file.path().filename().string());
        std::sort(files.begin(), files.end());
        for (const std::string& file : files) {
            Entries entries;
            if (auto text = load_text(file); text && read_json_file(file, "{\"looks\":" + *text + '}', entries))
                all_.merge(entries.looks);
        }
    }

    const Look* find(const Node& node)
    {
        if (all_.empty())
            return nullptr;
        const Node* owner = owner_of(node);
        int number;
        std::string_view field = plain_name(node.name, number);
        key_.assign(owner ? owner->class_name() : "").append("/").append(owner ? owner->name : "");
        key_.append(".").append(node.name).append(":").append(node.class_name());
        auto known = found_.find(key_);
        if (known == found_.end())
            known = found_.emplace(key_, merged(node, owner, field)).first;
        return known->second.get();
    }

private:
    struct Entries {
        std::map<std::string, Look> looks;
        FIELDS(looks)
    };

    // What is said of this owner's field goes before what its class says of the field, and that before the node's own class.
    std::unique_ptr<Look> merged(const Node& node, const Node* owner, std::string_view field) const
    {
        std::unique_ptr<Look> look;
        auto take = [&](std::string key) {
            auto said = all_.find(key);
            if (said == all_.end())
                return;
            if (!look)
                look = std::make_unique<Look>();
            overlay(*look, said->second);
        };
        take(std::string(node.class_name()));
        if (owner) {
            take(std::string(owner->class_name()).append(".").append(field));
            if (field != node.name)
                take(std::string(owner->class_name()).append(".").append(node.name));
            take(std::string(owner->name).append(".").append(field));
        }
        return look;
    }

    static void overlay(Look& look, const Look& said)
    {
        static const Look unsaid;
        auto take = [&](auto Look::*member) {
            if (said.*member != unsaid.*member)
                look.*member = said.*member;
        };
        take(&Look::at), take(&Look::scale), take(&Look::turn), take(&Look::size), take(&Look::figure), take(&Look::layer);
        take(&Look::color), take(&Look::pinned), take(&Look::hides), take(&Look::whole), take(&Look::group), take(&Look::covers),
            take(&Look::with), take(&Look::shapes);
    }

    std::map<std::string, Look> all_;
    std::unordered_map<std::string, std::unique_ptr<Look>> found_;
    std::string key_;
};

Looks& looks()
{
    auto read = [](const std::string&) -> std::shared_ptr<void> { return std::make_shared<Looks>(); };
    return *static_cast<Looks*>(const_cast<void*>(resources::find(typeid(Looks), "layout", read)));
}

Vec2 place_on_owner(const Look& look, int number)
{
    auto point = [&](int i) { return Vec2{look.at[i][0], look.at[i][1]}; };
    int last = look.at.size() - 1;
    if (number <= last)
        return point(number);
    Vec2 step = last > 0 ? Vec2{point(last).x - point(last - 1).x, point(last).y - point(last - 1).y} : Vec2();
    return {point(last).x + step.x * float(number - last), point(last).y + step.y * float(number - last)};
}

Matrix matrix_to(const Node* node, const Node* owner)
{
    Matrix whole;
    for (; node && node != owner; node = node->parent)
        whole = matrix_in_parent(*node) * whole;
    return whole;
}

void place(Node& node, const Look& look)
{
    if (!look.at.empty()) {
        Vec2 spot = laid_out(node);
        node.position.x = spot.x, node.position.y = spot.y;
    }
    if (look.scale != 0)
        node.scale = {look.scale, look.scale, 1};
    if (look.turn != 0)
        node.rotation.z = look.turn;
    if (look.size != Array<float, 2>())
        node.size = {look.size[0], look.size[1]};
    if (look.color != Color())
        node.color = look.color;
    for (auto [name, layer] : layers)
        if (name == look.layer)
            node.layer = layer;
}

} // namespace

Vec2 laid_out(const Node& node)
{
    int number;
    plain_name(node.name, number);
    Vec2 on_owner = place_on_owner(*node.look, number);
    const Node* owner = owner_of(node);
    return node.parent == owner ? on_owner : matrix_to(node.parent, owner).inverse() * on_owner;
}

void apply_layout(Node& tree)
{
    tree.look = looks().find(tree);
    if (tree.look)
        place(tree, *tree.look);
    for (Node* child : tree.children)
        apply_layout(*child);
}

} // namespace engine
