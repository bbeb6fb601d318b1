/*
 * Fills a `Motion` with steps, either from the data file "motions" or from a few fixed recipes.
 * `set_steps` looks up the named list, turns its words into enum values and its numbers into start
 * and end values based on the node as it stands at that moment. The recipes put their numbers in
 * directly, so these do not count from the node's present state. `wait_behind` times a screen
 * transition against a wait.
 */
#include "engine/motions.h"

#include "engine/effects.h"
#include "engine/log.h"
#include "engine/resources.h"

#include <map>

namespace engine {

namespace {

// One step as the data gives it; fields that are left out keep these defaults.
struct StepData {
    std::string kind, ease = "out_quad";
    List<float> from, to; // without `from` it starts where the node stands
    float seconds = 0.3f, delay = 0;
    int loops = 1;
    bool yoyo = false;
    FIELDS(kind, ease, from, to, seconds, delay, loops, yoyo)
};

// In the order of their enums.
constexpr std::string_view kinds[] = {"move", "rotate", "scale", "fade", "tint", "fill"};
constexpr std::string_view eases[] = {"linear", "in_quad", "out_quad", "in_out_quad", "in_sine", "out_sine", "in_out_sine",
    "in_back", "out_back", "in_out_back", "in_expo", "out_expo"};

// The index in the table becomes the enum value, so a new enum entry needs its name at the same
// place. An unknown name is logged and gives 0, which is "move" or "linear".
int number_of(const auto& names, const std::string& name)
{
    auto found = std::ranges::find(names, name);
    if (found != std::end(names))
        return int(found - std::begin(names));
    log_missing("kind of step or ease", name);
    return 0;
}

// Moves and turns are added to the node's present values and scales multiply them: 2, 3 on a node
// scaled 1.5, 1 gives 3, 3. The other kinds take their numbers as they are.
Vec3 value_of(const List<float>& numbers, Motion::Step::Kind kind, const Node& node)
{
    const float x = numbers.get(0);
    switch (kind) {
    case Motion::Step::move: return node.position + Vec3(x, numbers.get(1));
    case Motion::Step::rotate: return node.rotation + Vec3(0, 0, x);
    case Motion::Step::scale: return {node.scale.x * x, node.scale.y * numbers.get(1, x), node.scale.z};
    default: return {x, numbers.get(1), numbers.get(2)};
    }
}

} // namespace

void set_steps(Motion& motion, const std::string& name)
{
    const auto* all = load<std::map<std::string, List<StepData>>>("motions");
    // An unknown name leaves the motion's former steps in place. Past this point the motion needs
    // a parent, whose values are read below.
    if (!all || !all->contains(name))
        return log_missing("motion", name);
    motion.steps.clear();
    for (const StepData& data : all->at(name)) {
        const auto kind = Motion::Step::Kind(number_of(kinds, data.kind));
        motion.steps.push_back({.kind = kind,
            .from = value_of(data.from, kind, *motion.parent),
            .to = value_of(data.to, kind, *motion.parent),
            .from_current = data.from.empty(),
            .seconds = data.seconds,
            .delay = data.delay,
            .ease = Ease(number_of(eases, data.ease)),
            .loops = data.loops,
            .yoyo = data.yoyo});
    }
}

// `transition` is taken by value because the coroutine still needs it after the first wait. With 3
// seconds it waits 2.6, starts the transition and waits the last 0.4.
Routine wait_behind(std::string transition, double seconds)
{
    co_await Node::wait(seconds - transition_covers);
    show_transition(transition);
    co_await Node::wait(transition_covers);
}

void set_pop_up(Motion& motion, float seconds)
{
    motion.steps = {
        {.kind = Motion::Step::scale, .from = {0, 0, 0}, .to = {1, 1, 1}, .seconds = seconds, .ease = Ease::out_back}};
}

void set_short_showing(Motion& motion, float seconds)
{
    // Has to come first, as it replaces the whole list; the fade is then added behind it.
    set_pop_up(motion);
    motion.steps.push_back({.from = {1, 0, 0}, .to = {0, 0, 0}, .seconds = 0.4f, .delay = seconds});
    motion.rewind();
}

void set_wobble(Motion& motion, float degrees, float seconds)
{
    motion.steps = {{.kind = Motion::Step::rotate, .from = {0, 0, degrees}, .seconds = seconds, .ease = Ease::out_back}};
}

void set_swing(Motion& motion, float degrees, float seconds)
{
    // The ends lie on both sides of 0, so 10 degrees make an arc of 20.
    motion.steps = {{.kind = Motion::Step::rotate,
        .from = {0, 0, -degrees},
        .to = {0, 0, degrees},
        .seconds = seconds,
        .ease = Ease::in_out_sine,
        .loops = -1,
        .yoyo = true}};
}

} // namespace engine
