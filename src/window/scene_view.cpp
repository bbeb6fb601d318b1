/*
 * Turns the tree of nodes into a frame: sheets with the pictures to paint and the areas that can
 * be pressed. `look` sets up a sheet for each layer, walks the tree with `visit` and then sorts
 * the sheets; `draw` puts the transition on top and hands the frame to the painter. On the way
 * down, a `Context` gathers place, alpha, clip, sheet and handler, and each node works on its own
 * copy, so a change reaches only its branch. The pointer code later reads the frame, the scroll
 * bars and the options that the last look left behind.
 */
#include "window/scene_view.h"

#include "engine/effects.h"
#include "engine/encounter.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "engine/world.h"
#include "window/blocks.h"
#include "window/states.h"

#include <algorithm>

namespace window {

using engine::Color;
using engine::Layer;
using engine::Matrix;
using engine::Node;
using engine::Vec2;

namespace {

// In the units of the pressed node's parent. `place_of` takes it off, and `visit` gives it back to
// the press area.
constexpr float pressed_depth = 14;
// Just above 1/255, the smallest step of a colour channel of eight bits.
constexpr float unseen = 0.004f; // too little alpha to change a pixel

// The first sheets are those of the layers, for everything that lies in no page or dialog of its own.
constexpr std::size_t sheet_of(Layer layer) { return std::size_t(layer) - 1; }
// The layer with the value 1 has sheet 0, and so on without a gap up to `toast`. These indices
// hold only until `order_sheets` runs.
constexpr std::size_t layer_count = sheet_of(Layer::toast) + 1;

bool handles_pointer(const Node& node, Kind kind)
{
    // The kinds need no handler, since the pointer code itself types, slides, opens or scrolls for
    // them.
    return node.on_click || node.on_press || node.on_drag || node.on_release || node.on_wheel || kind == Kind::input
        || kind == Kind::slider || kind == Kind::dropdown || kind == Kind::scroll;
}

// The words in use are "through" (the node and its branch take no presses), "screen" (it takes
// them on the whole canvas, even while faded) and "area" (it can be pressed though it draws
// nothing).
bool press_is(const Node& node, std::string_view kind) { return node.look && node.look->press == kind; }

// How far the gesture of the figure beside this node has moved that figure, in the node's own units.
Matrix with_figure_beside(const Node& node)
{
    // The node must have a parent. If several figures lie beside it, the last one counts, as the
    // search runs backwards.
    const auto& siblings = node.parent->children;
    const auto found = std::find_if(siblings.rbegin(), siblings.rend(), [](Node* n) { return kind_of(*n) == Kind::skeleton; });
    if (found == siblings.rend() || !(*found)->look)
        return {};
    const Vec2 shift = Figures::shift(static_cast<const engine::Skeleton&>(**found));
    // The look's `figure` brings the shift to the parent's units, and the division brings it to
    // the node's own: a shift of 10 with a figure scale of 2 and a node scale of 0.5 gives 40.
    return Matrix::move(shift.x * (*found)->look->figure[0] / node.scale.x, shift.y * (*found)->look->figure[1] / node.scale.y);
}

struct Fight {
    const engine::Encounter* room = nullptr;
    const Node* fighter = nullptr; // whose thing it is; none for what the room itself shows
    // From the units of the node that shows something to those of the room.
    Matrix to_room;
};

// The fight in which this node shows something, if any: it lies in the room of the two, or in a fighter, who is beside that room.
Fight fight_around(const Node& node)
{
    Matrix to_parent;
    for (const Node* at = &node; at->parent; at = at->parent) {
        // Each step puts the next matrix on the left, so this leads from the node's units to those
        // of the parent just reached.
        to_parent = engine::matrix_in_parent(*at) * to_parent;
        if (auto* room = dynamic_cast<const engine::Encounter*>(at->parent))
            return {room, nullptr, to_parent};
        for (const Node* beside : at->parent->children)
            if (auto* room = dynamic_cast<const engine::Encounter*>(beside)) {
                // The branch that holds one of the two figures is that fighter. His units reach
                // the room by way of the parent they share, hence the inverse.
                if (is_within(room->sides[0].figure, at) || is_within(room->sides[1].figure, at))
                    return {room, at, engine::matrix_in_parent(*room).inverse() * to_parent};
                // The nearest room decides: a bystander beside it belongs to no fight, and nothing
                // further up is searched.
                return {};
            }
    }
    return {};
}

// How far a place goes along with the two that fight, in the units of the node that shows something there. A fighter's own
// things keep their places, but what they do to the opponent goes along with him.
Matrix with_fighters(const Fight& fight, Vec2 place)
{
    if (!fight.room || !fight.room->sides[0].figure)
        return {};
    const auto& [one, two] = fight.room->sides;
    // 0 at the home of the first and 1 at that of the second: with homes at -400 and 400, a place
    // at 200 has 0.75. The homes have to differ, as their distance is the divisor.
    const float share = std::clamp(((fight.to_room * place).x - one.home) / (two.home - one.home), 0.0f, 1.0f);
    Vec2 way;
    for (auto [side, part] : {std::pair(&one, 1 - share), {&two, share}}) {
        // For a fighter's thing his own part is 0, and the opponent's grows from 0 in the middle
        // to 1 at his home. At 0.75 it is 0.5, whereas a thing of the room itself would take 0.25
        // of one shift and 0.75 of the other.
        if (fight.fighter)
            part = is_within(side->figure, fight.fighter) ? 0 : std::max(2 * part - 1, 0.0f);
        if (side->figure->look) {
            const Vec2 shift = Figures::shift(*side->figure);
            way.x += part * shift.x * side->figure->look->figure[0], way.y += part * shift.y * side->figure->look->figure[1];
        }
    }
    // The way is measured in the room, so a place is taken there, moved, and taken back to the
    // node's own units.
    return fight.to_room.inverse() * Matrix::move(way.x, way.y) * fight.to_room;
}

// Depth first, so of several nodes with the same name the first in tree order is found, whether it
// is active or not.
Node* find_by_name(Node& node, std::string_view name)
{
    if (node.name == name)
        return &node;
    for (Node* child : node.children)
        if (Node* found = find_by_name(*child, name))
            return found;
    return nullptr;
}

// Whether a row of a list is scrolled out of sight and can be skipped. A list may have thousands of rows; only rows without
// controls may be skipped.
bool is_scrolled_away(const Node& row, const Matrix& place, const Extent& opening)
{
    // "through" is the sign of a row without controls, because `visit` adds no areas below such a
    // node and skipping it loses none. The row's box is mapped first, since the opening is already
    // a clip on the canvas.
    return row.look && row.look->press == "through"
        && Extent::around(row.size).mapped(place * Matrix::move(row.position.x, row.position.y)).within(opening).empty();
}

} // namespace

// The sheet for the transition is added only after `look` has sorted the others, so it lies above
// them all. It gets no areas to press.
void SceneView::draw(Node& scene, double seconds)
{
    look(scene, seconds);
    frame_.sheets.push_back({.layer = Layer::toast});
    for (const Transition::Piece& piece : transition_.pieces(engine::real_now()))
        add(scene, piece.stamp, piece.place, {.sheet = frame_.sheets.size() - 1}, {}, 1, true);
    painter_.paint(frame_, to_pixels_);
}

void SceneView::look(Node& scene, double seconds)
{
    seconds_ = seconds;
    // The smaller ratio, so that the whole canvas fits into the window.
    float scale = std::min(float(canvas_.width()) / canvas_size.x, float(canvas_.height()) / canvas_size.y);
    // The canvas has its origin in the middle and y upwards, pixels have y downwards. In a window
    // of 1000 by 600 at scale 0.5, the point (0, 100) lands on pixel (500, 250).
    to_pixels_ = {scale, 0, 0, -scale, float(canvas_.width()) / 2, float(canvas_.height()) / 2};
    if (scene_.get() != &scene)
        begin_scene(scene);
    // A scene without a camera is searched again at each look, so that one added later is found.
    if (!camera_)
        camera_ = scene.find<engine::Camera>();
    // Built afresh each time, because `order_sheets` drops the empty sheets and `sheet_of` needs
    // one for each layer, in order.
    frame_.sheets.assign(layer_count, {});
    for (std::size_t i = 0; i < layer_count; ++i)
        frame_.sheets[i].layer = Layer(i + 1);
    bars_.clear();
    options_.clear();
    flow_.forget();
    pictures_.begin_frame(pressed, typing);

    // With a page set, only that page is visited and the rest of the scene is left out.
    visit(page_ ? *page_ : scene, {.sheet = sheet_of(page_ ? Layer::panel : Layer::scene)});
    // The order matters: the walk uses indices of sheets, which sorting breaks, and the search for
    // a lone field needs the final order to tell which fields are covered.
    order_sheets();
    enter_lone_field();
    sparks_.end_frame();
}

// Forgets the nodes of the former scene, since new nodes may lie at the same addresses.
void SceneView::begin_scene(Node& scene)
{
    scene_ = &scene;
    camera_ = nullptr;
    pressed = nullptr;
    transition_ = {};
    companions_.clear();
    // `looks_` and `entered_` are not set back. The count goes on, so dialogs of the new scene are
    // later than `entered_` and can still have their field entered.
    opened_.clear();
}

// Sorts the pages and dialogs by the moment at which each was first seen. None counts as older than the one that holds it.
void SceneView::order_sheets()
{
    std::erase_if(frame_.sheets,
        [](const Sheet& sheet) { return sheet.behind.empty() && sheet.items.empty() && sheet.touchables.empty(); });
    // Only sheets of this look are noted again, so a page that was gone for one look counts as
    // newly opened when it returns.
    const auto before = std::exchange(opened_, {});
    ++looks_;
    // Sheets are still in the order of the walk here, so a holder has its moment before what it
    // holds. A dialog known since look 12 that now lies in a page opened at look 40 gets 40 as
    // well.
    for (Sheet& sheet : frame_.sheets) {
        if (!sheet.window)
            continue;
        auto known = before.find(sheet.window);
        sheet.opened = known == before.end() ? looks_ : known->second;
        for (const auto& [holder, opened] : opened_)
            if (is_within(sheet.window, holder))
                sheet.opened = std::max(sheet.opened, opened);
        opened_[sheet.window] = sheet.opened;
    }
    // Stable, so that sheets with the same layer and moment keep the order of the tree and an
    // inner dialog stays above its holder.
    std::ranges::stable_sort(frame_.sheets, {}, [](const Sheet& sheet) { return std::pair(sheet.layer, sheet.opened); });
}

// When a dialog with a single input field opens, the keys go to that field.
void SceneView::enter_lone_field()
{
    // `entered_` makes this happen once for each opening; otherwise the field would take the keys
    // again right after the player had left it. A dialog is tried at each look until it has
    // exactly one field that can be reached.
    for (const Sheet& sheet : frame_.sheets)
        if (sheet.layer >= Layer::dialog && sheet.opened > entered_)
            if (const auto found = fields(sheet); found.size() == 1)
                typing.into(found.front()), entered_ = sheet.opened;
}

bool SceneView::is_shown(const Node& node)
{
    const engine::Look* look = node.look;
    // A node whose look hides something is itself never shown. One that is tied to another by
    // `with` is shown only along with that one.
    return !look
        || (look->hides.empty() && (look->with.empty() || shows(look->with))
            && fits_state(look->when, look->unless, node, pressed));
}

// Adds a node and its branch to the frame. State that the children inherit is settled first, then
// the sheet, then veil and press area, then the content; the area's size comes last, as it may
// depend on what was drawn.
void SceneView::visit(Node& node, Context context)
{
    if (!node.active)
        return;
    const Kind kind = kind_of(node);
    if (kind == Kind::silent || !is_shown(node))
        return;
    context.alpha *= node.alpha;
    context.takes_input = context.takes_input && node.takes_input;
    context.through = context.through || press_is(node, "through");
    // An image that is not shown takes its whole branch with it, just like one that is too clear
    // to be seen. Only a node that holds the screen goes on from here, to catch presses without
    // drawing.
    const bool faded = context.alpha <= unseen || (kind == Kind::image && !static_cast<engine::Image&>(node).shown);
    const bool holds_screen = context.takes_input && press_is(node, "screen");
    if (faded && !holds_screen)
        return;
    if (kind != Kind::place)
        context.place = place_of(node, context);
    else if (!enter_place(static_cast<engine::Place&>(node), context))
        return;
    // A branch shrunk to nothing is left out, since the press areas need the inverse of its
    // matrix.
    if (context.place.scale() < 1e-4f)
        return;
    // The scale that the looks alone give, without tweens. The rasters take it as the size at
    // which a tween will probably end.
    if (node.look && node.look->scale != 0)
        context.unit *= std::abs(node.look->scale);
    if (engine::tweening(node))
        context.pace = Item::tweening;
    const std::size_t sheet_around = context.sheet;
    enter_layer(node, context);
    context.grey = context.grey || (!node.interactable && node.on_click);

    const bool is_control = context.takes_input && !context.through && handles_pointer(node, kind);
    // From here on, presses on the parts of this node lead to it, until a part that is a control
    // itself takes over.
    if (is_control)
        context.handler = &node;
    if (!faded && node.look && node.look->veil > 0)
        add_veil(node, context);

    // The area of a control lies under its parts, so it is added before them; its size is filled in once they are known.
    const std::size_t own = frame_.sheets[context.sheet].touchables.size(),
                      first_item = frame_.sheets[context.sheet].items.size();
    // This may add nothing, for instance within a branch marked "through", which is why the entry
    // is checked again below.
    if (is_control || holds_screen)
        touch(node, is_control ? Touchable::control : Touchable::plate, {}, context);
    if (!faded)
        visit_content(node, context);
    // Only where the fading starts, or where a faded branch enters another sheet. Nodes below with
    // an alpha of 1 already lie within that range.
    if (context.alpha < 1 && (node.alpha < 1 || context.sheet != sheet_around))
        fade_as_one(first_item, context);
    auto& touchables = frame_.sheets[context.sheet].touchables;
    // The entry may be missing: `touch` may have left it out, or a covering page in this branch
    // has emptied the sheet.
    if (own >= touchables.size() || touchables[own].node != &node || !(is_control || holds_screen))
        return;
    touchables[own].area = control_area(node, context, first_item);
    // A pressed button moves down, but its area still reaches as high as before.
    if (&node == pressed && !touchables[own].area.empty() && touchables[own].area != everywhere)
        touchables[own].area.top += pressed_depth / std::abs(node.scale.y);
    touchables[own].unseen = frame_.sheets[context.sheet].items.size() == first_item;
    // `everywhere` is meant in canvas units, so the node's own place must not move or shrink it.
    if (touchables[own].area == everywhere)
        touchables[own].place = {};
    if (touchables[own].area.empty())
        touchables.erase(touchables.begin() + std::ptrdiff_t(own));
}

void SceneView::fade_as_one(std::size_t first_item, const Context& context)
{
    Sheet& sheet = frame_.sheets[context.sheet];
    // Overlapping parts would show through each other if each were faded alone. A single item has
    // nothing to show through, so it needs no group.
    if (sheet.items.size() >= first_item + 2)
        sheet.fades.push_back({first_item, sheet.items.size(), context.alpha});
}

void SceneView::enter_layer(const Node& node, Context& context)
{
    const Layer around = frame_.sheets[context.sheet].layer;
    if (node.layer >= Layer::page) {
        context.sheet = frame_.sheets.size();
        // A dialog inside a page never gets a lower layer than that page. It also starts without
        // the handler and clip around it, so a list that holds it neither cuts it nor gets its
        // presses.
        frame_.sheets.push_back({.layer = std::max(node.layer, around), .window = &node});
        context.handler = nullptr;
        context.clip = everywhere;
    } else if (node.layer != Layer::inherit && around < Layer::page) {
        // Inside a page or dialog the lower layers are ignored, or its parts would fall behind it.
        context.sheet = sheet_of(node.layer);
    }
    // Whatever lies below the pages cannot be seen behind such a page and is dropped. While the
    // page still fades in, it has to stay.
    if (node.look && node.look->covers && context.alpha > 0.99f)
        for (std::size_t i = 0; i < sheet_of(Layer::page); ++i)
            frame_.sheets[i].clear();
}

void SceneView::visit_content(Node& node, const Context& context)
{
    add_picture(node, context);
    // The picture already shows the parts, so the children are not visited.
    if (node.look && node.look->whole)
        return;
    if (kind_of(node) == Kind::scroll)
        return visit_scroll_view(static_cast<engine::ScrollView&>(node), context);
    Context inside = context;
    // Cut with the clip around it, so that a clip can only become narrower further down.
    if (node.look && node.look->clips)
        inside.clip = Extent::around(node.size).mapped(context.place).within(context.clip);
    for (Node* child : node.children)
        visit(*child, inside);
}

// The content of a scroll view moves behind an opening of the view's size.
void SceneView::visit_scroll_view(engine::ScrollView& view, const Context& context)
{
    Context inside = context;
    Vec2 content = flow_.arrange(view.content, view.look && view.look->size[0] > 0 ? view.look->size[0] : 3200, context.unit);
    // A view without a real height of its own shows up to 1300 units: content of 2000 gives an
    // opening of 1300 and leaves 700 hidden.
    Vec2 opening{std::max(view.size.x, content.x), view.size.y > 200 ? view.size.y : std::min(content.y, 1300.0f)};
    inside.arranged = true;
    // Puts the upper edges of content and opening together. With 2000 in 1300 this is -350, and
    // -350 + 1000 is 650, the upper edge of the opening.
    float top = (opening.y - content.y) / 2;
    if (view.content.size.y > Node::start_size.y) // game code places the rows itself, from the upper edge down
        content = view.content.size, top = opening.y / 2, inside.arranged = false;
    const float hidden = bars_[&view].hidden = std::max(0.0f, content.y - opening.y);
    // At `vertical` 1 the content is at its top; at 0 it has moved up by all that is hidden, so
    // that its end shows.
    inside.place = context.place * Matrix::move(0, top + (1 - view.vertical) * hidden);
    // Rows may stick out by 20 units on either side without being cut.
    inside.clip = Extent::around({opening.x + 40, opening.y}).mapped(context.place).within(context.clip);
    for (Node* child : view.content.children)
        if (inside.arranged || !is_scrolled_away(*child, inside.place, inside.clip))
            visit(*child, inside);
    if (hidden > 1)
        add_scroll_bar(view, opening, context);
}

bool SceneView::shows(const std::string& name)
{
    // A name that is not found is kept too, so the tree is searched and the gap is logged only
    // once for each scene.
    auto [found, is_new] = companions_.try_emplace(name, nullptr);
    if (is_new && !(found->second = find_by_name(*scene_, name)))
        engine::log_missing("node to show something with", name);
    const Node* node = found->second.get();
    // A place can be visible as a node and yet lie away from the camera, which counts as not
    // shown.
    return node && node->visible() && (kind_of(*node) != Kind::place || is_before_eye(static_cast<const engine::Place&>(*node)));
}

bool SceneView::is_before_eye(const engine::Place& place) const
{
    return !camera_ || std::abs(place.world_position().x - camera_->world_position().x) <= place.reach;
}

// Only the place before the camera is seen. The camera's movements move only the stage; the scenery counts as far away and stays.
bool SceneView::enter_place(const engine::Place& place, Context& context) const
{
    constexpr engine::Vec3 usual_eye{0, 150, -480};
    constexpr float floor = -590;                  // the height that stays where it is when the camera comes nearer
    constexpr float height = 1160;                 // a raised stage is drawn smaller, so that its upper edge stays in sight
    constexpr float per_unit = 2, per_degree = 12; // canvas units
    constexpr float per_degree_of_pitch = 2;       // with more, the shop or the bars at the top would cover the stage
    // The page that is looked at alone needs no camera before it; it is seen from the usual eye.
    if (page_ != &place && !is_before_eye(place))
        return false;
    const float x = place.world_position().x;
    const engine::Vec3 eye = camera_ && page_ != &place ? camera_->world_position() - engine::Vec3(x, 0) : usual_eye;
    // A lift of 116 gives 0.9. `place_of` enlarges captions by the inverse, so that they stay
    // readable.
    context.shrunk = 1 - place.lift / height;
    // An eye at -400 instead of -480 gives a zoom of 1.2. Beyond the limits the camera's way has
    // no further effect.
    const float zoom = context.shrunk * (eye.z < 0 ? std::clamp(usual_eye.z / eye.z, 0.8f, 1.3f) : 1);
    const float lift = place.lift + (eye.z < 0 ? std::clamp(usual_eye.y - eye.y, -50.0f, 50.0f) * per_unit : 0);
    // A place starts anew, wherever it lies in the tree, since the camera decides what is seen of
    // it.
    context.place = {};
    context.sheet = sheet_of(Layer::scene);
    context.sway = per_degree * place.rotation.y;
    // Read from the right: the floor goes to 0, is scaled there and goes back, so that it keeps
    // its height at each zoom. Then sway, lift and pitch are added.
    context.lens = Matrix::move(context.sway - eye.x, floor + lift - per_degree_of_pitch * place.rotation.x)
        * Matrix::scale(zoom, zoom) * Matrix::move(0, -floor);
    return true;
}

Matrix SceneView::place_of(const Node& node, const Context& context)
{
    Matrix local = engine::matrix_in_parent(node);
    if (node.look && node.look->covers)
        local.a = local.d; // the background of a page is never turned
    if (Flow::has_place(node)) {
        // The look's spot replaces the one that game code gave, and `abs` undoes a mirrored parent
        // or node scale.
        if (node.look->pinned) {
            Vec2 spot = engine::laid_out(node);
            local.x = spot.x, local.y = spot.y;
            local.a = std::abs(local.a);
        }
    } else if (context.arranged) {
        Vec2 spot = flow_.spot(node);
        local.x = spot.x, local.y = spot.y;
    }
    // After the layouts, which overwrite y and would undo the step.
    if (&node == pressed)
        local.y -= pressed_depth;
    if (node.look && node.look->caption) {
        const float x = (*node.look->caption)[0], y = (*node.look->caption)[1], growth = 1 / context.shrunk;
        // Grows about the caption's own point, which stays where it is. With the stage shrunk to
        // 0.8 the growth is 1.25, and both together give 1.
        local = Matrix::move(x, y) * Matrix::scale(growth, growth) * Matrix::move(-x, -y) * local;
    }
    return context.place * local;
}

// The camera's part comes in only when an item or area is added, by the sheet it goes to: all of
// it for the stage, half the sway for the scene, none elsewhere. Pictures and press areas both
// have to pass through here, or they would lie apart.
Matrix SceneView::swayed(Matrix place, const Context& context) const
{
    if (context.sheet == sheet_of(Layer::stage))
        return context.lens * place;
    if (context.sheet == sheet_of(Layer::scene))
        place.x += context.sway / 2;
    return place;
}

// `share` is this item's part of the alpha gathered so far. With `moves`, the item counts as
// moving whatever its context says, which gets it an upright raster for many places. The node is
// noted so that `control_area` and `letters_before` can find its items.
void SceneView::add(const Node& node, const Stamp* stamp, const Matrix& place, const Context& context,
    std::optional<Color> silhouette, float share, bool moves)
{
    frame_.sheets[context.sheet].items.push_back({stamp, swayed(place, context), context.alpha * share, silhouette, context.clip,
        moves ? Item::moving : context.pace, context.unit, &node});
}

void SceneView::add_veil(const Node& node, const Context& context)
{
    static const Stamp veil(box(0, 0, 8000, 5000, 0, palette::ink));
    Context screen = context;
    screen.place = {}, screen.clip = everywhere;
    add(node, &veil, {}, screen, {}, node.look->veil);
    // A dialog that takes no input and is still more than half clear leaves what lies behind it
    // open to the pointer.
    if (context.takes_input || context.alpha >= 0.5f)
        touch(node, Touchable::plate, everywhere, screen);
}

void SceneView::add_picture(Node& node, const Context& context)
{
    Kind kind = kind_of(node);
    if (kind == Kind::skeleton)
        return add_figure(static_cast<engine::Skeleton&>(node), context);
    // No return here, as a node may have both particles and a picture, and the picture then lies
    // above them.
    if (kind == Kind::particles || (node.look && !node.look->particles.empty()))
        add_sparks(node, context);
    if (kind == Kind::line)
        return add_line(node, context);
    if (kind == Kind::filter)
        return add_filter(static_cast<engine::CameraFilter&>(node), context);
    if (kind == Kind::dropdown && open_list == &node)
        add_options(static_cast<engine::Dropdown&>(node), context);
    const Stamp* stamp = pictures_.of(node, context.unit);
    if (!stamp)
        return;
    auto* image = kind == Kind::image ? static_cast<engine::Image*>(&node) : nullptr;
    bool tinted = image && image->sprite && !image->outline && node.color != Color();
    add(node, stamp, context.place, context, {}, tinted ? node.color.a : 1);
    // Only the brightness of the tint is shown, as ink over the picture: at a brightness of 0.4
    // the ink has 0.6 * 0.75, or 0.45.
    if (tinted && brightness(node.color) < 0.95f)
        add(node, stamp, context.place, context, palette::ink, (1 - brightness(node.color)) * 0.75f * node.color.a);
    if (context.grey && node.size.x < canvas_size.x && !shows_disabled(node))
        add(node, stamp, context.place, context, palette::grey, 0.6f);
    if (!tinted || node.color.a > unseen)
        touch_picture(node, *stamp, context);
}

void SceneView::touch(const Node& node, Touchable::Kind kind, const Extent& area, const Context& context)
{
    Sheet& sheet = frame_.sheets[context.sheet];
    // A toast takes presses only for a control in it, so that a mere message does not block what
    // it covers.
    if (!context.through && (sheet.layer != Layer::toast || context.handler))
        sheet.touchables.push_back({kind, &node, context.handler, swayed(context.place, context), area, context.clip});
}

void SceneView::touch_picture(const Node& node, const Stamp& stamp, const Context& context)
{
    if (context.handler)
        touch(node, Touchable::mark, stamp.extent, context);
    // Pictures that are more clear than not let presses through.
    if (context.alpha >= 0.5f)
        for (const Extent& plate : stamp.plates)
            touch(node, Touchable::plate, plate, context);
}

// The area in which a control can be pressed: its size if it has one, or else all that it and its parts draw. Without anything
// drawn it is empty, unless its look says otherwise.
Extent SceneView::control_area(const Node& node, const Context& context, std::size_t first_item)
{
    const auto& items = frame_.sheets[context.sheet].items;
    if (press_is(node, "screen"))
        return everywhere;
    if (items.size() <= first_item && !press_is(node, "area"))
        return {};
    // A size counts when game code has changed it from the start size or when the look gives one.
    if (node.size != Node::start_size || (node.look && node.look->size[0] != 0))
        return Extent::around(node.size);
    if (items.size() > first_item && items[first_item].node == &node && kind_of(node) != Kind::skeleton)
        return items[first_item].stamp->extent;
    Extent drawn;
    // The items already hold their swayed places, so the way back to the node needs the same sway.
    const Matrix to_node = swayed(context.place, context).inverse();
    for (std::size_t i = first_item; i < items.size(); ++i)
        drawn.add(items[i].stamp->extent.mapped(items[i].place).within(items[i].clip).mapped(to_node));
    return drawn;
}

// The options of an open dropdown hang below it, on top of everything else.
void SceneView::add_options(const engine::Dropdown& list, const Context& context)
{
    const Vec2 row{std::max(list.size.x * context.place.scale(), 760.0f), 130};
    // A new context, so that neither the clip nor the fading of a surrounding list or page
    // applies.
    const Context above{.sheet = sheet_of(Layer::toast)};
    for (int i = 0; i < list.options.size(); ++i) {
        Vec2 at = context.place * Vec2{list.size.x / 2, 0};
        at.x -= row.x / 2; // aligned with its right edge
        // Keeps the row within 1900 units of the middle: at a width of 760 its centre stays
        // between -1520 and 1520. The first row's centre is 1.1 rows, or 143 units, below that of
        // the list.
        at = {std::clamp(at.x, row.x / 2 - 1900, 1900 - row.x / 2), at.y - row.y * (float(i) + 1.1f)};
        // In the order of the list's options, because a press takes the index found here as the
        // choice.
        options_.push_back(Extent::around(row).mapped(Matrix::move(at.x, at.y)));
        engine::Shape ground = box(0, 0, row.x, row.y, 30,
            i == list.index ? palette::marigold
                : i % 2     ? palette::sand
                            : palette::paper);
        ground.rim = palette::ink, ground.rim_width = 9;
        engine::Shape label = text(list.options[i], 60, palette::ink);
        label.tags = false;
        add(list, pictures_.kept({ground, label}), Matrix::move(at.x, at.y), above);
    }
}

void SceneView::add_scroll_bar(const engine::ScrollView& view, Vec2 opening, const Context& context)
{
    ScrollBar& bar = bars_[&view];
    // Divided by the unit, so that the bar is equally wide whatever scale the looks give the list.
    const float width = 22 / context.unit, x = opening.x / 2 + width;
    // The thumb takes the share of the trough that the opening has of the content: 1300 * 1300 /
    // 2000 is 845. It never gets too short to hold.
    const float length = std::max(opening.y * opening.y / (opening.y + bar.hidden), 5 * width);
    engine::Shape trough = box(0, 0, width, opening.y, width, palette::ink),
                  thumb = box(0, 0, width * 1.3f, length, width, palette::marigold);
    trough.alpha = 0.3f;
    thumb.rim = palette::ink, thumb.rim_width = width / 4;
    add(view, pictures_.kept({trough}), context.place * Matrix::move(x, 0), context);
    add(view, pictures_.kept({thumb}), context.place * Matrix::move(x, (view.vertical - 0.5f) * (opening.y - length)), context);
    // Three times as wide as the trough that is drawn, so that it is easier to hit.
    const Extent grip = Extent::around({3 * width, opening.y}).mapped(Matrix::move(x, 0));
    // Kept in canvas units, with the thumb's length in the same ratio, because the pointer code
    // turns a point back into a scroll position with them.
    bar.trough = grip.mapped(swayed(context.place, context));
    bar.thumb = bar.trough.height() * length / opening.y;
    if (context.handler == &view)
        touch(view, Touchable::mark, grip, context);
}

// All camera filters are drawn as one box in the filter's colour, over the whole picture or on the filter's own layer. The rules
// give strengths from a few thousandths to 1, and each of them has to be visible.
void SceneView::add_filter(const engine::CameraFilter& filter, const Context& context)
{
    constexpr float thickest = 0.5f, curve = 0.25f;
    if (!filter.on)
        return;
    Context above = context;
    if (filter.layer == Layer::inherit)
        above.sheet = sheet_of(Layer::page);
    const Stamp* veil = pictures_.kept({box(0, 0, 8000, 4000, 0, filter.color == Color() ? palette::ink : filter.color)});
    // The fourth root lifts the weak ones: a strength of 0.0016 gives 0.2 and so an alpha of 0.1,
    // while 1 gives 0.5. The sign makes no difference.
    add(filter, veil, Matrix(), above, {}, thickest * std::pow(std::min(std::abs(filter.strength), 1.0f), curve));
}

void SceneView::add_sparks(const Node& node, const Context& context)
{
    Sheet& sheet = frame_.sheets[context.sheet];
    const auto& sparks = sparks_.of(node, seconds_);
    if (sparks.empty())
        return;
    const Fight fight = fight_around(node);
    for (const Sparks::Spark& spark : sparks) {
        Matrix along;
        if (spark.clings)
            along = with_figure_beside(node);
        else if (!spark.lasts || node.parent != fight.room) // what lasts keeps its place, unless it is thrown
            along = with_fighters(fight, {spark.place.x, spark.place.y});
        add(node, spark.stamp, context.place * along * spark.place, context, {}, spark.alpha, true);
        // Added the usual way first, to get the same alpha, clip and sway, and then moved to the
        // list behind the items.
        if (spark.behind)
            sheet.behind.push_back(sheet.items.back()), sheet.items.pop_back();
    }
}

void SceneView::add_figure(const engine::Skeleton& skeleton, const Context& context)
{
    Matrix whole = context.place;
    if (skeleton.look && skeleton.look->figure[0] != 0)
        whole = whole * Matrix::scale(skeleton.look->figure[0], skeleton.look->figure[1]);
    const Color tint{skeleton.color.r, skeleton.color.g, skeleton.color.b}; // its alpha is that of the whole figure
    Context body = context;
    body.alpha *= skeleton.color.a;
    if (body.alpha <= unseen)
        return;
    const std::size_t first_item = frame_.sheets[context.sheet].items.size();
    for (const Figures::Part& part : figures_.pose(skeleton, seconds_)) {
        Matrix place = whole * part.place;
        add(skeleton, part.stamp, place, body, {}, 1, true);
        // Each coat follows its part at once, so that the parts in front cover it too.
        if (skeleton.bearing.wash.a > 0)
            add(skeleton, part.stamp, place, body, skeleton.bearing.wash, 1, true);
        if (skeleton.white > 0)
            add(skeleton, part.stamp, place, body, palette::white, skeleton.white, true);
        if (float dark = 1 - brightness(tint); dark > 0.05f)
            add(skeleton, part.stamp, place, body, tint, dark * 0.8f, true);
        // `touch` applies the node's place again, so the part's extent is first brought back to
        // the node's units.
        if (context.handler)
            touch(skeleton, Touchable::mark, part.stamp->extent.mapped(context.place.inverse() * place), context);
    }
    // Only for the figure's own colour; `visit` sees to the alpha of the node.
    if (skeleton.color.a < 1)
        fade_as_one(first_item, body);
}

void SceneView::add_line(const Node& node, const Context& context)
{
    auto& line = static_cast<const engine::Line&>(node);
    static const Stamp stroke(box(0, 0, 100, 100, 0, palette::paper));
    const Fight fight = fight_around(node);
    const auto point = [&](int i) {
        const Vec2 place{line.points[i].x, line.points[i].y};
        // Each point goes along by itself, so a line between the two fighters stretches as they
        // move apart.
        return with_fighters(fight, place) * place;
    };
    for (int i = 1; i < line.points.size(); ++i) {
        const Vec2 a = point(i - 1), b = point(i);
        float x = b.x - a.x, y = b.y - a.y, length = std::hypot(x, y);
        // A line from (0, 0) to (300, 400) with a width of 10 has the columns (3, 4) and (-0.08,
        // 0.06), which turn the 100 units of the box into 500 along and 10 across. Without a
        // length there is no direction to divide by.
        if (length > 0) // along the line, and across it for its width
            add(node, &stroke,
                context.place
                    * Matrix{x / 100, y / 100, -y / length * line.width / 100, x / length * line.width / 100, (a.x + b.x) / 2,
                        (a.y + b.y) / 2},
                context, line.color == Color() ? palette::paper : line.color, 1, true);
    }
}

// Leaves out fields that are disabled or covered at their middle. The order is that of the walk,
// and the tab key follows it.
std::vector<engine::InputField*> SceneView::fields(const Sheet& sheet) const
{
    std::vector<engine::InputField*> found;
    for (const Touchable& t : sheet.touchables)
        if (t.kind == Touchable::control && kind_of(*t.node) == Kind::input && node_at(t.on_canvas().middle()) == t.node)
            found.push_back(static_cast<engine::InputField*>(t.handler));
    return found;
}

// The point is on the canvas and is taken back to the units of the typed text. A field whose text
// is not in the frame gives 0.
int SceneView::letters_before(const engine::InputField& field, Vec2 point) const
{
    for (const Sheet& sheet : frame_.sheets)
        for (const Item& item : sheet.items)
            if (const engine::Shape* typed = item.node == &field ? typed_text(field, item.stamp->picture) : nullptr)
                return window::letters_before(*typed, (item.place.inverse() * point).x);
    return 0;
}

ScrollBar SceneView::bar_of(const engine::ScrollView& view) const
{
    auto found = bars_.find(&view);
    // A view that the last look did not reach gets an empty bar, with nothing to hold.
    return found == bars_.end() ? ScrollBar() : found->second;
}

Node* SceneView::node_at(Vec2 point) const
{
    Node* control = frame_.hit(point).handler;
    // A disabled control counts as none, though it still hides what lies below it.
    return control && control->interactable ? control : nullptr;
}

} // namespace window
