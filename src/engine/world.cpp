/*
 * Runs the one current world: it owns the root node, moves time forward and takes nodes through
 * being created, enabled, started and disabled. A frame starts new nodes, runs the fixed slices
 * that game time has reached, then timers, frame steps and tweens. Removed nodes are deleted last,
 * so pointers to them hold until then. Real time ignores the time scale, while slices and tweens
 * follow game time.
 */
#include "engine/world.h"

#include "engine/layout.h"
#include "engine/log.h"
#include "engine/world_state.h"

namespace engine {

namespace {

World* current_world = nullptr;

} // namespace

World::World() : implementation_(std::make_unique<Implementation>())
{
    if (current_world)
        throw std::logic_error("a world is running already");
    current_world = this;
    implementation_->root = std::make_unique<Node>(nullptr, "world");
    implementation_->awaken(*implementation_->root);
}

World::~World()
{
    implementation_->timers.end_all();
    // From here on running_world() gives null, so code that asks for it while nodes are destroyed
    // finds none.
    implementation_->ending = true;
    implementation_->root.reset();
    for (Node* node : implementation_->removed)
        delete node;
    implementation_->removed.clear();
    current_world = nullptr;
}

World& World::current()
{
    if (!current_world)
        throw std::logic_error("no world is running");
    return *current_world;
}

World::Implementation* running_world()
{
    return current_world && !current_world->implementation().ending ? &current_world->implementation() : nullptr;
}

Node& World::root() { return *implementation_->root; }

void World::frame(double real_seconds)
{
    Implementation& w = *implementation_;
    w.start_new();
    w.real_moment = w.real_time += nanoseconds(real_seconds);
    w.frame_time += nanoseconds(real_seconds * double(w.time_scale));

    // If a slice were 20 ms and game time stood at 50 ms, slices would end at 20 and 40; the other
    // 10 ms wait for a later frame.
    while (w.slice_time + w.slice <= w.frame_time)
        w.run_slice();
    // A slice leaves its own time here, which may lie behind the frame's.
    w.moment = w.frame_time;
    w.timers.run_frame();
    w.run_steps(w.frame_steps);
    w.tweens.update();
    w.moment = w.frame_time;
    w.timers.run_frame_end();

    // Deleting a node may remove others, so the list is taken out before the loop over it, until
    // no more come.
    while (!w.removed.empty()) {
        auto removed = std::exchange(w.removed, {});
        for (Node* node : removed)
            delete node;
    }
}

void World::run(double for_seconds, double step)
{
    // The last step is shortened to end on time: 1 second in steps of 0.3 ends with one of 0.1.
    for (auto end = implementation_->real_time + nanoseconds(for_seconds); implementation_->real_time < end;)
        frame(std::min(step, seconds(end - implementation_->real_time)));
}

bool World::run_until(const std::function<bool()>& condition, double limit_seconds, double step)
{
    // The condition is tested before the limit, so one that already holds succeeds even with a
    // limit of 0.
    for (auto end = implementation_->real_time + nanoseconds(limit_seconds); !condition(); frame(step))
        if (implementation_->real_time >= end)
            return false;
    return true;
}

double now() { return seconds(World::current().implementation().moment); }
double real_now() { return seconds(World::current().implementation().real_moment); }
float& time_scale() { return World::current().implementation().time_scale; }

namespace {

// The message of the exception that is being handled.
std::string failure_text()
{
    try {
        throw;
    } catch (const std::exception& failure) {
        return failure.what();
    } catch (...) {
        return "unknown failure";
    }
}

} // namespace

// Call only while an exception is being handled: failure_text() throws it again, and with none the
// program ends.
void log_failure(const Node& node, const char* what)
{
    log_error(std::string(node.class_name()) + " \"" + node.name + "\", " + what + ": " + failure_text());
}

bool safely_run(std::string_view name, void (*call)(void*), void* self)
{
    try {
        call(self);
        return true;
    } catch (...) {
        log_error(std::string(name) + ": " + failure_text());
        return false;
    }
}

void World::Implementation::run_slice()
{
    in_slice = true;
    moment = slice_time += slice;
    run_steps(physics_steps);
    timers.run_slice();
    skeletons.update(slice_time);
    in_slice = false;
}

void World::Implementation::run_steps(std::deque<Step>& steps)
{
    bool gone = false;
    // The count is fixed first, so steps added meanwhile wait for the next run. Entries without a
    // node are erased only after the loop, which keeps the indices right.
    for (std::size_t i = 0, count = steps.size(); i < count; ++i) {
        Step& step = steps[i];
        if (!step.node)
            gone = true;
        else if (step.node->active_in_scene())
            guard(*step.node, "each frame", step.call);
    }
    if (gone)
        std::erase_if(steps, [](const Step& step) { return !step.node; });
}

void World::Implementation::enroll(Node& node)
{
    if (!node.type_) {
        // While a constructor runs, typeid gives only the class built so far, so enrolling must
        // wait until the node is complete.
        node.type_ = &typeid(node);
        Kin& kin = classes[node.type_];
        ++kin.count;
        kin.folded ^= std::uintptr_t(&node);
    }
    for (Node* child : node.children)
        enroll(*child);
}

void World::Implementation::awaken(Node& node)
{
    // The whole subtree is enrolled and laid out before the first created() runs. Parents come
    // before children, and created_ keeps a second awakening from repeating the call.
    enroll(node);
    apply_layout(node);
    auto create = [](auto& self, Node& n) -> void {
        if (std::exchange(n.created_, true))
            return;
        guard(n, "created", [&] { n.created(); });
        for (std::size_t i = 0; i < n.children.size(); ++i)
            self(self, *n.children[i]);
    };
    create(create, node);
    if (node.active_in_scene())
        enable(node);
}

void World::Implementation::enable(Node& node)
{
    if (!node.created_)
        return;
    if (!node.started_)
        to_start.push_back(&node);
    guard(node, "enabled", [&] { node.enabled(); });
    for (std::size_t i = 0; i < node.children.size(); ++i)
        if (node.children[i]->active)
            enable(*node.children[i]);
}

void World::Implementation::disable(Node& node)
{
    if (!node.created_)
        return;
    guard(node, "disabled", [&] { node.disabled(); });
    for (std::size_t i = 0; i < node.children.size(); ++i)
        if (node.children[i]->active)
            disable(*node.children[i]);
}

void World::Implementation::start_new()
{
    // A node can be queued twice, so started_ is checked and set before the call. Nodes queued
    // meanwhile start in this same pass; an inactive one is dropped and queued again when next
    // enabled.
    for (std::size_t i = 0; i < to_start.size(); ++i) {
        Node* node = to_start[i];
        if (node && !node->started_ && node->active_in_scene()) {
            node->started_ = true;
            guard(*node, "started", [&] { node->started(); });
        }
    }
    to_start.clear();
}

// Ends the timers, tweens and links of the whole subtree at once, but deletes nothing.
void World::Implementation::retire(Node& node)
{
    node.removed_ = true;
    node.stop_all_timers();
    kill_tweens(node);
    node.drop_links();
    for (Node* child : node.children)
        retire(*child);
}

} // namespace engine
