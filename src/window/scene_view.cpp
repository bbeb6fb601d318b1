#include "window/scene_view.h"

#include "engine/effects.h"
#include "engine/layout.h"
#include "engine/skeleton.h"
#include "engine/widgets.h"
#include "engine/world.h"
#include "window/blocks.h"

#include <algorithm>

namespace window {

using engine::Color;
using engine::Layer;
using engine::Matrix;
using engine::Node;
using engine::Vec2;

namespace {

constexpr float canvas_width = 3840, canvas_height = 2160;
constexpr float smallest_touch = 148, touch_margin = 30;
constexpr float pressed_depth = 14;

bool handles_pointer(const Node& node)
{
    Kind kind = kind_of(node);
    return node.on_click || node.on_press || node.on_drag || node.on_release || kind == Kind::input || kind == Kind::slider
        || kind == Kind::dropdown || kind == Kind::scroll;
}

bool of_the_engine(const Node& node) { return node.class_name().starts_with("engine::"); }

bool holds(const Extent& area, Vec2 point)
{
    return point.x >= area.left && point.x <= area.right && point.y >= area.bottom && point.y <= area.top;
}

Node* find_by_name(Node& node, std::string_view name)
{
    if (node.name == name)
        return &node;
    for (Node* child : node.children)
        if (Node* found = find_by_name(*child, name))
            return found;
    return nullptr;
}

// From its left to its right edge, and high enough to be scenery.
bool crosses_page(const engine::Picture& picture, const Matrix& place)
{
    if (picture.empty() || place.b != 0 || place.c != 0)
        return false;
    Extent e = extent(picture);
    float left = place.a * (place.a < 0 ? e.right : e.left) + place.x,
          right = place.a * (place.a < 0 ? e.left : e.right) + place.x;
    return left <= -canvas_width / 2 && right >= canvas_width / 2 && std::abs(place.d) * (e.top - e.bottom) > canvas_height / 4;
}

float brightness(Color c) { return 0.3f * c.r + 0.59f * c.g + 0.11f * c.b; }

} // namespace

void SceneView::draw(Node& scene, double seconds)
{
    seconds_ = seconds;
    float scale = std::min(float(canvas_.width()) / canvas_width, float(canvas_.height()) / canvas_height);
    to_pixels_ = {scale, 0, 0, -scale, float(canvas_.width()) / 2, float(canvas_.height()) / 2};
    scene_ = &scene;
    if (!camera_)
        camera_ = scene.find<engine::Camera>();
    for (int i = 0; i < layer_count; ++i)
        items_[i].clear(), touchables_[i].clear();
    clips_.clear();
    hidden_lengths_.clear();
    options_.clear();
    flow_.forget();

    Context context;
    if (page_) {
        context.layer = Layer::panel;
        visit(*page_, context);
    } else {
        visit(scene, context);
    }
    Context above;
    above.layer = Layer::toast;
    for (const Transition::Piece& piece : transition_.pieces(engine::real_now()))
        add(piece.stamp, piece.place, above, {}, 1, true);
    paint();
    pictures_.end_frame();
    sparks_.end_frame(seconds_);
    canvas_.end_frame();
}

// How many of the lowest items are the same as in the last frame.
std::size_t SceneView::count_unchanged()
{
    std::vector<Painted> now;
    now.push_back({0, 0, to_pixels_, float(canvas_.width()), {}, {}, false});
    for (const auto& layer : items_)
        for (const Item& i : layer)
            now.push_back({i.stamp->id, i.stamp->clip, i.place, i.alpha, i.silhouette,
                i.clip < 0 ? Extent{} : clips_[std::size_t(i.clip)], i.moves});
    auto differ = std::ranges::mismatch(now, painted_).in1;
    std::size_t same = std::size_t(differ - now.begin());
    painted_ = std::move(now);
    return same > 0 ? same - 1 : 0;
}

void SceneView::paint()
{
    // What stayed the same for a while, from the lowest item on, is painted once and remembered.
    constexpr std::size_t a_while = 16;
    std::size_t same = count_unchanged(), wanted = 0, at = 0;
    steady_ = std::min(steady_, same);
    if (++frames_ % a_while == 0)
        wanted = std::exchange(steady_, same);
    if (remembered_ > same)
        remembered_ = 0;
    if (remembered_ > 0)
        canvas_.recall();
    else
        canvas_.clear(palette::ink);

    int clip = -1;
    for (const auto& layer : items_)
        for (const Item& item : layer) {
            // A window of another form than the page shows more of its scenery and veils.
            bool wide = crosses_page(item.stamp->picture, item.place), veil = wide && item.stamp->picture.size() == 1;
            Matrix place = to_pixels_ * (veil ? item.place * Matrix::scale(3, 3) : item.place);
            if (at++ < remembered_) {
                canvas_.keep(*item.stamp, place, item.moves);
                continue;
            }
            if (std::exchange(clip, item.clip) != item.clip) {
                if (item.clip < 0) {
                    canvas_.remove_clip();
                } else {
                    const Extent& e = clips_[std::size_t(item.clip)];
                    Vec2 a = to_pixels_ * Vec2{e.left, e.top}, b = to_pixels_ * Vec2{e.right, e.bottom};
                    canvas_.set_clip(a.x, a.y, b.x, b.y);
                }
            }
            canvas_.draw(*item.stamp, place, item.alpha, item.silhouette, item.moves);
            if (wide && !veil) {
                constexpr Vec2 edge{2340, canvas_height / 2}; // scenery is 4700 wide
                Vec2 a = to_pixels_ * Vec2{-edge.x, edge.y}, b = to_pixels_ * Vec2{edge.x, -edge.y};
                canvas_.extend_edges(a.x, a.y, b.x, b.y);
            }
            if (at == wanted) {
                canvas_.remember();
                remembered_ = wanted;
            }
        }
    canvas_.remove_clip();
}

void SceneView::add(
    const Stamp* stamp, const Matrix& place, const Context& context, std::optional<Color> silhouette, float share, bool moves)
{
    Item item{stamp, place, context.alpha * share, silhouette, context.clip, moves};
    if (context.layer <= Layer::stage)
        item.place.x += context.sway * (context.layer == Layer::scene ? 0.5f : 1);
    items_[int(context.layer)].push_back(std::move(item));
}

void SceneView::visit(Node& node, Context context)
{
    Kind kind = kind_of(node);
    if (!node.active || kind == Kind::silent
        || (node.look && (node.look->hides || (!node.look->with.empty() && !shows(node.look->with)))))
        return;
    context.alpha *= node.alpha;
    context.takes_input = context.takes_input && node.takes_input;
    if (node.layer != Layer::inherit)
        context.layer = node.layer;
    if (context.alpha <= 0.004f || (kind == Kind::image && !static_cast<engine::Image&>(node).shown)) {
        if (context.takes_input && node.on_press)
            cover_canvas(node, context); // what is faded out may still hold the pointer
        return;
    }
    context.grey = context.grey || (!node.interactable && node.on_click);
    if (kind == Kind::place && !enter_place(static_cast<engine::Place&>(node), context))
        return;
    if (kind != Kind::place)
        context.place = place_of(node, context);

    if (node.look && node.look->covers && context.alpha > 0.99f)
        for (int i = 0; i < int(Layer::popup); ++i)
            items_[i].clear(), touchables_[i].clear();
    if (!node.look && !context.arranged && !of_the_engine(node) && kind == Kind::plain)
        add_plate_behind(node, context);
    add_picture(node, context);
    if (!(node.look && node.look->whole))
        visit_children(node, context);
}

void SceneView::visit_children(Node& node, const Context& context)
{
    if (kind_of(node) != Kind::scroll) {
        for (Node* child : node.children)
            visit(*child, context);
        return;
    }
    // Its content moves behind an opening of its size.
    auto& view = static_cast<engine::ScrollView&>(node);
    Context inside = context;
    Vec2 content = flow_.arrange(view.content, node.look && node.look->size[0] > 0 ? node.look->size[0] : 3200);
    Vec2 opening{std::max(node.size.x, content.x), node.size.y > 200 ? node.size.y : std::min(content.y, 1300.0f)};
    inside.arranged = true;
    float top = (opening.y - content.y) / 2;
    if (view.content.size.y > Node::start_size.y) // rules place its parts, from its upper edge down
        content = view.content.size, top = opening.y / 2, inside.arranged = false;
    hidden_lengths_[&view] = std::max(0.0f, content.y - opening.y);
    inside.place = context.place * Matrix::move(0, top + (1 - view.vertical) * hidden_lengths_[&view]);
    Vec2 a = context.place * Vec2{-opening.x / 2 - 20, -opening.y / 2},
         b = context.place * Vec2{opening.x / 2 + 20, opening.y / 2};
    clips_.push_back({a.x, a.y, b.x, b.y});
    inside.clip = int(clips_.size()) - 1;
    for (Node* child : view.content.children)
        visit(*child, inside);
}

bool SceneView::shows(const std::string& name)
{
    auto [found, is_new] = companions_.try_emplace(name, nullptr);
    if (is_new)
        found->second = find_by_name(*scene_, name);
    const Node* node = found->second.get();
    return node && node->visible() && (kind_of(*node) != Kind::place || is_before_eye(static_cast<const engine::Place&>(*node)));
}

bool SceneView::is_before_eye(const engine::Place& place) const
{
    return !camera_ || std::abs(place.world_position().x - camera_->world_position().x) <= place.reach;
}

// A place is seen while the camera stands before it, a little nearer at first.
bool SceneView::enter_place(const engine::Place& place, Context& context) const
{
    if (page_ != &place && !is_before_eye(place))
        return false;
    engine::Vec3 at = place.world_position(), eye = camera_ && page_ != &place ? camera_->world_position() : at;
    float nearness = 1 + std::clamp(-eye.z - 480, 0.0f, 100.0f) / 1400;
    context.place = Matrix::scale(nearness, nearness) * Matrix::move(at.x - eye.x, 0);
    context.layer = Layer::scene;
    context.sway = 12 * place.rotation.y;
    return true;
}

Matrix SceneView::place_of(const Node& node, const Context& context)
{
    Matrix local = engine::matrix_in_parent(node);
    if (node.look && node.look->covers)
        local.a = local.d; // a page's ground never turns away
    if (Flow::has_place(node)) {
        if (node.look->pinned) {
            Vec2 spot = engine::laid_out(node);
            local.x = spot.x, local.y = spot.y;
            local.a = std::abs(local.a);
        }
    } else if (context.arranged) {
        Vec2 spot = flow_.spot(node);
        local.x = spot.x, local.y = spot.y;
    }
    if (&node == pressed)
        local.y -= pressed_depth;
    return context.place * local;
}

// A page that the data does not describe lies on a paper plate, its parts in rows.
void SceneView::add_plate_behind(Node& page, Context& context)
{
    Vec2 size = flow_.arrange(page);
    if (size.x <= 0)
        return;
    context.arranged = true;
    context.layer = std::max(context.layer, Layer::popup);
    size = {std::max(size.x + 200, 900.0f), std::max(size.y + 200, 400.0f)};
    auto [found, is_new] = plates_.try_emplace(std::uint64_t(size.x) << 32 | std::uint64_t(size.y));
    if (is_new) {
        engine::Picture picture;
        add_plate(picture, size, palette::plum, palette::ink, 26);
        found->second = Stamp(std::move(picture));
    }
    add(&found->second, context.place, context);
    if (context.takes_input)
        touchables_[int(context.layer)].push_back(
            {&page, context.place, {-size.x / 2, -size.y / 2, size.x / 2, size.y / 2}, context.clip, true});
}

void SceneView::add_picture(Node& node, const Context& context)
{
    Kind kind = kind_of(node);
    if (kind == Kind::skeleton)
        return add_figure(static_cast<engine::Skeleton&>(node), context);
    if (kind == Kind::particles) {
        for (const Sparks::Spark& spark : sparks_.of(static_cast<engine::Particles&>(node), seconds_))
            add(spark.stamp, context.place * spark.place, context, {}, spark.alpha, true);
        return;
    }
    if (kind == Kind::line)
        return add_line(node, context);
    if (kind == Kind::filter)
        return add_filter(static_cast<engine::CameraFilter&>(node), context);
    if (open_list == &node)
        add_options(static_cast<engine::Dropdown&>(node), context);
    const Stamp* stamp = pictures_.of(node);
    if (stamp) {
        auto* image = kind == Kind::image ? static_cast<engine::Image*>(&node) : nullptr;
        bool tinted = image && image->sprite && !image->outline && node.color != Color();
        add(stamp, context.place, context, {}, tinted ? node.color.a : 1);
        if (tinted && brightness(node.color) < 0.95f)
            add(stamp, context.place, context, palette::ink, (1 - brightness(node.color)) * 0.75f * node.color.a);
        if (context.grey && node.size.x < canvas_width)
            add(stamp, context.place, context, palette::quiet, 0.6f);
    }
    if (!context.takes_input)
        return;
    bool handles = handles_pointer(node);
    if (!handles && !(stamp && context.layer >= Layer::popup && context.layer != Layer::toast))
        return;
    bool sized = node.size != Node::start_size || (node.look && node.look->size[0] != 0);
    if (!stamp && kind == Kind::plain && !sized)
        return cover_canvas(node, context);
    Extent area = stamp ? extent(stamp->picture) : Extent{-node.size.x / 2, -node.size.y / 2, node.size.x / 2, node.size.y / 2};
    if (handles) {
        float x = std::max(touch_margin, (smallest_touch - area.right + area.left) / 2);
        float y = std::max(touch_margin, (smallest_touch - area.top + area.bottom) / 2);
        if (area.right - area.left < smallest_touch)
            area.left -= x, area.right += x;
        if (area.top - area.bottom < smallest_touch)
            area.bottom -= y, area.top += y;
    }
    touchables_[int(context.layer)].push_back({&node, context.place, area, context.clip, !handles && kind != Kind::text});
}

// The options hang below their list, on top of everything.
void SceneView::add_options(const engine::Dropdown& list, const Context& context)
{
    constexpr Vec2 row{1000, 130};
    Context above = context;
    above.layer = Layer::toast;
    for (int i = 0; i < list.options.size(); ++i) {
        Vec2 at = context.place * Vec2{};
        at = {std::clamp(at.x, row.x / 2 - 1900, 1900 - row.x / 2), at.y - row.y * (float(i) + 1.1f)};
        options_.push_back({at.x - row.x / 2, at.y - row.y / 2, at.x + row.x / 2, at.y + row.y / 2});
        std::uint64_t key = std::hash<std::string>()(list.options[i]) | 1;
        auto [found, is_new] = plates_.try_emplace(key);
        if (is_new) {
            engine::Shape ground = box(0, 0, row.x, row.y, 30, i % 2 ? palette::sand : palette::paper);
            ground.rim = palette::ink, ground.rim_width = 9;
            engine::Shape label = text(list.options[i], 60, palette::ink);
            label.tags = false;
            found->second = Stamp(engine::Picture{ground, label});
        }
        add(&found->second, Matrix::move(at.x, at.y), above);
    }
}

int SceneView::option_at(Vec2 point) const
{
    for (std::size_t i = 0; i < options_.size(); ++i)
        if (holds(options_[i], point))
            return int(i);
    return -1;
}

// Noise, blur and flashes are one veil over the whole picture.
void SceneView::add_filter(const engine::CameraFilter& filter, const Context& context)
{
    static const Stamp veil(box(0, 0, 8000, 4000, 0, palette::ink)), flash(box(0, 0, 8000, 4000, 0, palette::paper));
    if (!filter.on)
        return;
    Context above = context;
    above.layer = Layer::popup;
    bool bright = filter.name.find("反击") != filter.name.npos;
    add(bright ? &flash : &veil, Matrix(), above, {}, std::clamp(filter.strength, 0.0f, 1.0f) * 0.5f);
}

// A handler without a picture of its own takes the pointer everywhere.
void SceneView::cover_canvas(Node& node, const Context& context)
{
    constexpr float far = 4000;
    touchables_[int(context.layer)].push_back({&node, Matrix(), {-far, -far, far, far}, -1, true});
}

void SceneView::add_figure(const engine::Skeleton& skeleton, const Context& context)
{
    Matrix whole = context.place;
    if (skeleton.look && skeleton.look->figure[0] != 0)
        whole = whole * Matrix::scale(skeleton.look->figure[0], skeleton.look->figure[1]);
    for (const Figures::Part& part : figures_.pose(skeleton, seconds_)) {
        Matrix place = whole * part.place;
        add(part.stamp, place, context, {}, skeleton.color.a, true);
        if (skeleton.white > 0)
            add(part.stamp, place, context, palette::white, skeleton.white, true);
        if (float dark = 1 - brightness(skeleton.color); dark > 0.05f)
            add(part.stamp, place, context, skeleton.color, dark * 0.8f, true);
    }
}

void SceneView::add_line(const Node& node, const Context& context)
{
    auto& line = static_cast<const engine::Line&>(node);
    static const Stamp stroke(box(0, 0, 100, 100, 0, palette::paper));
    for (int i = 1; i < line.points.size(); ++i) {
        engine::Vec3 a = line.points[i - 1], b = line.points[i];
        float x = b.x - a.x, y = b.y - a.y, length = std::hypot(x, y);
        if (length > 0) // the stroke's own axes: along the line, and its width across
            add(&stroke,
                context.place
                    * Matrix{x / 100, y / 100, -y / length * line.width / 100, x / length * line.width / 100, (a.x + b.x) / 2,
                        (a.y + b.y) / 2},
                context, {}, 1, true);
    }
}

Vec2 SceneView::on_canvas(Vec2 pixel) const { return to_pixels_.inverse() * pixel; }

float SceneView::hidden_length(const engine::ScrollView& view) const
{
    auto found = hidden_lengths_.find(&view);
    return found == hidden_lengths_.end() ? 0 : found->second;
}

Vec2 SceneView::on_node(const Node& node, Vec2 canvas_point) const
{
    for (const auto& layer : touchables_)
        for (const Touchable& t : layer)
            if (t.node == &node)
                return t.place.inverse() * canvas_point;
    return canvas_point;
}

Node* SceneView::node_at(Vec2 point) const
{
    for (int layer = layer_count - 1; layer >= 0; --layer)
        for (auto t = touchables_[layer].rbegin(); t != touchables_[layer].rend(); ++t) {
            if (t->clip >= 0 && !holds(clips_[std::size_t(t->clip)], point))
                continue;
            if (!holds(t->area, t->place.inverse() * point))
                continue;
            for (Node* node = t->node; node; node = node->parent)
                if (handles_pointer(*node))
                    return node->interactable ? node : nullptr;
            if (t->blocks)
                return nullptr;
        }
    return nullptr;
}

} // namespace window
