/*
 * Walks once over the sheets of a frame and turns each broken layout rule into a sentence that
 * begins with the name of the node at fault. The constructor does the whole walk: it finds the
 * topmost dialog first, then tests controls by asking the frame what a press at points of their
 * area would reach, and texts by where they were drawn. Sheets count as lying above those before
 * them in the list. The sentences gather in a set, so repeated ones collapse and the result comes
 * out sorted.
 */
#include "tests/tour/inspection.h"

#include "app/hand.h"
#include "engine/layout.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "window/labels.h"

#include <fmt/core.h>

#include <set>

using engine::Layer;
using window::Extent;
using window::Frame;
using window::Sheet;
using window::Touchable;

namespace {

const Extent screen = Extent::around(window::canvas_size);

// Climbs from the node through its parents and stops at the first one that is being tweened.
// Reaching the top, or starting from null, means that nothing moves.
bool is_moving(const engine::Node* node)
{
    while (node && !engine::tweening(*node))
        node = node->parent;
    return node != nullptr;
}

class Inspection {
public:
    explicit Inspection(const Frame& frame) : frame_(frame)
    {
        // This runs to its end before any control is inspected, because inspect_control compares
        // with the result. The last match wins, and empty dialog sheets don't count.
        for (const Sheet& sheet : frame.sheets)
            if (sheet.layer == Layer::dialog && !sheet.items.empty())
                dialog_ = &sheet;
        for (const Sheet& sheet : frame.sheets) {
            for (const Touchable& touchable : sheet.touchables)
                if (touchable.kind == Touchable::control)
                    inspect_control(touchable, sheet);
            for (const window::Item& item : sheet.items)
                for (int i = 0; i < item.stamp->picture.size(); ++i)
                    inspect_text(item, i, sheet);
        }
    }

    std::set<std::string> faults;

private:
    void inspect_control(const Touchable& control, const Sheet& sheet)
    {
        const auto points = points_in(control.on_canvas());
        auto reaches = [&](engine::Vec2 point) { return window::is_within(frame_.hit(point, false).handler, control.node); };
        if (points.empty() || !control.node->interactable)
            return;
        // One reachable point is enough here. The sheets lie in one array, so comparing their
        // addresses compares their order.
        const bool reached = std::ranges::any_of(points, reaches);
        if (reached && dialog_ && &sheet < dialog_)
            report(*control.node, "takes presses below the dialog " + name_of(*dialog_->window));
        // The first point is the one that has to be reached. Controls that are unseen or cover
        // everything are excused from this, but not from the rule about dialogs above.
        if (reaches(points[0]) || control.area == window::everywhere || control.unseen)
            return;
        const Frame::Hit over = frame_.hit(points[0], false);
        if (!over.touchable)
            return;
        if (reached)
            report(*control.node, "sticks out from under " + name_of(*over.touchable->node));
        else if (over.touchable->unseen && over.sheet->layer < Layer::guide)
            report(*control.node, "is seen, but its presses go to " + name_of(*over.touchable->node));
    }

    void inspect_text(const window::Item& item, int index, const Sheet& sheet)
    {
        const engine::Shape& shape = item.stamp->picture[index];
        if (shape.text.empty() || item.silhouette || item.alpha * shape.alpha < 0.5f)
            return;
        // Only the part left by the clip is judged. A text entirely off the screen, or whose
        // visible middle lies under a plate of a higher sheet, is passed over.
        const Extent drawn = item.stamp->extents[std::size_t(index)].mapped(item.place).within(item.clip);
        if (drawn.within(screen).empty() || is_covered(drawn.within(screen).middle(), sheet))
            return;
        const std::string words = '"' + engine::without_tags(shape.text) + '"';
        if (float size = shape.font_size * item.place.scale(); size < window::smallest_text - 0.5f && !is_moving(item.node))
            report(*item.node, fmt::format("shows {} in size {:.0f}", words, size));
        // What stands beside a control instead of in it stays behind when somebody moves that.
        const Frame::Hit below = frame_.hit(drawn.middle(), false);
        const engine::Node* button = below.handler;
        if (button && button != item.node && button->parent == item.node->parent && !item.node->on_click && button->look
            && button->look->has_place() && below.touchable->on_canvas().holds(drawn))
            report(*item.node, "shows " + words + " on " + name_of(*button) + " and does not move with it");
        // With a drawn size of 40 the spacing is 10, so the permitted height grows by 20.
        const float spacing = shape.font_size * item.place.scale() / 4; // a line is higher than its letters
        if (!Extent::around({screen.width() + 2, screen.height() + 2 * spacing}).holds(drawn))
            report(*item.node, "shows " + words + " over the screen's edge");
    }

    // The sheet must be an element of the frame's own list, since the search begins at the address
    // after it. For the last sheet the range is empty and the answer false.
    bool is_covered(engine::Vec2 point, const Sheet& below) const
    {
        return std::any_of(&below + 1, frame_.sheets.data() + frame_.sheets.size(), [&](const Sheet& sheet) {
            return std::ranges::any_of(
                sheet.touchables, [&](const Touchable& t) { return t.kind == Touchable::plate && !t.unseen && t.holds(point); });
        });
    }

    void report(const engine::Node& node, const std::string& fault) { faults.insert(name_of(node) + ' ' + fault); }

    const Frame& frame_;
    const Sheet* dialog_ = nullptr; // the topmost one
};

} // namespace

std::vector<std::string> inspect(const Frame& frame)
{
    const Inspection inspection(frame);
    return {inspection.faults.begin(), inspection.faults.end()};
}
