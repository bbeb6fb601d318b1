/*
 * Gives a tree of nodes its looks and places from the JSON files of the layout folder. All files
 * form one table; the entries that fit a node are laid over each other, the general ones first,
 * and the result is cached. A node's look has to be set before it is placed, because laid_out
 * reads it from there. Parents are placed before their children, whose places may be converted
 * through them.
 */
#include "engine/layout.h"

#include "engine/log.h"
#include "engine/matrix.h"
#include "engine/motions.h"
#include "engine/resources.h"

#include <charconv>
#include <filesystem>
#include <map>
#include <unordered_map>

namespace engine {

namespace {

constexpr std::pair<std::string_view, Layer> layers[] = {{"scene", Layer::scene}, {"stage", Layer::stage},
    {"panel", Layer::panel}, {"hud", Layer::hud}, {"page", Layer::page}, {"dialog", Layer::dialog}, {"guide", Layer::guide},
    {"alert", Layer::alert}, {"toast", Layer::toast}};

// The search for an owner passes over such nodes, so putting a field into an engine container does
// not change its keys.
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
    // A name without a closing bracket counts as number 0.
    number = 0;
    std::size_t bracket = name.ends_with(']') ? name.rfind('[') : std::string_view::npos;
    if (bracket == std::string_view::npos)
        return name;
    std::from_chars(name.data() + bracket + 1, name.data() + name.size(), number);
    return name.substr(0, bracket);
}

// Copies only what differs from an untouched Look. An entry therefore cannot set a field back to
// its default: after a scale of 2, a scale of 0 leaves 2.
void overlay(Look& look, const Look& said)
{
    static const Look unsaid;
    auto take = [&](auto Look::*... member) {
        ((said.*member != unsaid.*member ? void(look.*member = said.*member) : void()), ...);
    };
    // These three go together; otherwise a general `within` would still win over a more special
    // `at`.
    if (said.has_place())
        look.at = said.at, look.within = said.within, look.rows = said.rows;
    take(&Look::scale, &Look::turn, &Look::size, &Look::figure, &Look::layer, &Look::color, &Look::pinned, &Look::caption,
        &Look::hides, &Look::with, &Look::when, &Look::unless, &Look::whole, &Look::covers, &Look::clips, &Look::press,
        &Look::enter, &Look::veil, &Look::motion, &Look::particles, &Look::shapes);
}

// All files as one table, and the looks that nodes got from it.
class Looks {
public:
    Looks()
    {
        for (const std::string& file : layout_files()) {
            Entries entries;
            // The text is wrapped as the one field of Entries, so that each file can be a plain
            // table of names. The merge keeps what is already there: if two files have the same
            // key, the first in sorted order wins.
            if (auto text = load_text(file); text && read_asset(file, "{\"looks\":" + *text + '}', entries))
                all_.merge(entries.looks);
        }
    }

    const Look* find(const Node& node)
    {
        if (all_.empty())
            return nullptr;
        const Node* owner = owner_of(node);
        // The key holds all that layout_keys depends on: class and name of both the owner and the
        // node. Nodes that agree in these share one answer, and "no look" is remembered as well.
        key_.assign(owner ? owner->class_name() : "").append("/").append(owner ? owner->name : "");
        key_.append(".").append(node.name).append(":").append(node.class_name());
        auto known = found_.find(key_);
        if (known == found_.end())
            known = found_.emplace(key_, merged(node)).first;
        return known->second;
    }

private:
    struct Entries {
        std::map<std::string, Look> looks;
        FIELDS(looks)
    };

    // Nodes of which the same entries speak share one look, and so their pictures.
    const Look* merged(const Node& node)
    {
        std::vector<const Look*> entries;
        for (const std::string& key : layout_keys(node))
            if (auto said = all_.find(key); said != all_.end())
                entries.push_back(&said->second);
        if (entries.empty())
            return nullptr;
        // The entries' addresses serve as the key. Elements of a std::map do not move, so the
        // pointers that nodes hold stay good while more looks are added.
        auto [found, is_new] = merged_.try_emplace(entries);
        Look& look = found->second;
        if (is_new) {
            for (const Look* said : entries) {
                // The shared look goes below the entry that names it, so the entry's own words
                // win.
                if (!said->like.empty())
                    overlay(look, shared(said->like));
                overlay(look, *said);
            }
            // Comes after all entries, because a later list of shapes replaces an earlier one as a
            // whole.
            look.shapes = spelled_out(look.shapes);
        }
        return &look;
    }

    const Look& shared(const std::string& name) const
    {
        static const Look none;
        auto found = all_.find(name);
        if (found == all_.end())
            log_missing("shared look", name);
        return found == all_.end() ? none : found->second;
    }

    // The pieces with their rows repeated and their shared looks filled in.
    List<Piece> spelled_out(const List<Piece>& pieces) const
    {
        List<Piece> all;
        for (const Piece& row : pieces)
            for (int i = 0; i < row.count; ++i) {
                // With x 5, a count of 3, a step of 10 and no turn, the pieces lie at 5, 15 and
                // 25, and the middle one takes the other colour.
                Piece piece = row;
                piece.count = 1;
                static_cast<Shape&>(piece) = turned(piece, float(i) * row.turn);
                piece.x += float(i) * row.step[0], piece.y += float(i) * row.step[1];
                if (row.other && i % 2)
                    piece.color = *row.other;
                if (piece.like.empty())
                    all.add(std::move(piece));
                else
                    add_shared(all, piece);
            }
        return all;
    }

    void add_shared(List<Piece>& all, const Piece& place) const
    {
        // The shared shapes are spelled out first, so a shared look may itself be built from
        // others.
        for (Piece piece : spelled_out(shared(place.like).shapes)) {
            // The turn comes first, around the middle of the shared picture; only then is the
            // result scaled and moved to its place.
            static_cast<Shape&>(piece) = moved(turned(piece, place.rotation), place.x, place.y, place.scale);
            // The lip is no part of Shape, so it is scaled here. A negative one stays negative
            // under a positive scale and keeps its meaning.
            piece.lip *= place.scale;
            piece.alpha *= place.alpha;
            // Only shapes marked this way take the colour of the place; the others keep their own.
            if (piece.part == "color" && place.color != Color())
                piece.part.clear(), piece.color = place.color;
            if (!place.when.empty())
                piece.when = place.when;
            if (!place.unless.empty())
                piece.unless = place.unless;
            all.add(std::move(piece));
        }
    }

    std::map<std::string, Look> all_;
    std::map<std::vector<const Look*>, Look> merged_;
    std::unordered_map<std::string, const Look*> found_;
    std::string key_;
};

Looks& looks()
{
    auto read = [](const std::string&) -> std::shared_ptr<void> { return std::make_shared<Looks>(); };
    // The cast is needed because looking up a node also fills the caches.
    return *static_cast<Looks*>(const_cast<void*>(resources::find(typeid(Looks), "layout", read)));
}

// A row goes on after its last place in the same steps.
Vec2 place_in_row(const List<Array<float, 2>>& row, int number)
{
    // With places at x 0 and 10, number 4 lies 3 steps of 10 beyond the last, at 40. With a single
    // place the step is zero, so all later nodes share it. The row must not be empty.
    auto point = [&](int i) { return Vec2{row[i][0], row[i][1]}; };
    int last = row.size() - 1;
    if (number <= last)
        return point(number);
    Vec2 step = last > 0 ? Vec2{point(last).x - point(last - 1).x, point(last).y - point(last - 1).y} : Vec2();
    return {point(last).x + step.x * float(number - last), point(last).y + step.y * float(number - last)};
}

Matrix matrix_to(const Node* node, const Node* owner)
{
    Matrix whole;
    // Each parent is multiplied from the left, so the result takes a point from the node's space
    // to the owner's. Without an owner it goes up to the root.
    for (; node && node != owner; node = node->parent)
        whole = matrix_in_parent(*node) * whole;
    return whole;
}

Layer layer_named(const std::string& wanted)
{
    for (auto [name, layer] : layers)
        if (name == wanted)
            return layer;
    // An unknown name is logged, and the node then inherits its layer.
    log_missing("layer", wanted);
    return Layer::inherit;
}

void place(Node& node, const Look& look)
{
    // A value left at its default changes nothing, so what the code has set remains. Of the
    // position only x and y are given; z stays.
    if (look.has_place()) {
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
    if (!look.layer.empty())
        node.layer = layer_named(look.layer);
    if (auto* motion = look.motion.empty() ? nullptr : dynamic_cast<Motion*>(&node))
        set_steps(*motion, look.motion);
}

} // namespace

std::vector<std::string> layout_files()
{
    // With the error code, a missing folder gives an empty list instead of an exception.
    std::error_code none;
    std::vector<std::string> files;
    for (const auto& file : std::filesystem::recursive_directory_iterator(asset_folder() + "/layout", none))
        if (file.path().extension() == ".json")
            files.push_back(file.path().lexically_relative(asset_folder()).string());
    // Folders are listed in no fixed order; sorting settles which file wins for a key that is in
    // two of them.
    std::sort(files.begin(), files.end());
    return files;
}

// For "lamps[2]" of a Hall named "main", the keys after the node's class are "Hall.lamps",
// "Hall.lamps[2]" and "main.lamps". Later ones override earlier ones. Without an owner there is
// only the class.
std::vector<std::string> layout_keys(const Node& node)
{
    std::vector<std::string> keys{std::string(node.class_name())};
    const Node* owner = owner_of(node);
    if (!owner)
        return keys;
    int number;
    const std::string field(plain_name(node.name, number)), kind(owner->class_name());
    keys.push_back(kind + '.' + field);
    if (field != node.name)
        keys.push_back(kind + '.' + node.name);
    keys.push_back(owner->name + '.' + field);
    return keys;
}

std::string layout_key(const Node& node)
{
    auto keys = layout_keys(node);
    return keys[keys.size() > 1 ? 1 : 0];
}

// The node must already have a look, and that look a place.
Vec2 laid_out(const Node& node)
{
    const Look& look = *node.look;
    int number;
    plain_name(node.name, number);
    // With 3 nodes in a row and 40 between rows, number 7 is in row 2, takes place 1 there, and
    // has 80 added to its y.
    const int in_row = int(look.rows[0]), row = in_row > 0 ? number / in_row : 0;
    Vec2 place = place_in_row(look.within.empty() ? look.at : look.within, number - row * in_row);
    place.y += float(row) * look.rows[1];
    if (!look.within.empty())
        return place;
    const Node* owner = owner_of(node);
    // `at` is in the owner's units, so when other nodes lie between, the inverse turns it into
    // those of the parent.
    return node.parent == owner ? place : matrix_to(node.parent, owner).inverse() * place;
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
