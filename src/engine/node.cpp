/*
 * Keeps the tree of nodes and what hangs on each: links, timers, tweens and steps. A child enters
 * its parent's list in its constructor and leaves it in its destructor or, if spawned, in remove.
 * Timers and steps live in the World and refer back to their node, so the destructor clears them
 * there. Without a running world the tree and the links still work, while ending timers and
 * looking up a class do nothing.
 */
#include "engine/node.h"

#include "engine/log.h"
#include "engine/world_state.h"

#include <cxxabi.h>
#include <numbers>

namespace engine {

void throw_index(long long index, std::size_t size)
{
    throw std::out_of_range("index " + std::to_string(index) + " in " + std::to_string(size) + " entries");
}

namespace {

std::string_view readable_name(const std::type_info& type)
{
    static std::unordered_map<const std::type_info*, std::string> names;
    // References into an unordered_map survive later insertions, so the views handed out stay
    // valid.
    std::string& name = names[&type];
    if (name.empty()) {
        int status = 0;
        // __cxa_demangle allocates its result with malloc, hence std::free as the deleter.
        std::unique_ptr<char, decltype(&std::free)> text(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status), &std::free);
        name = status == 0 ? text.get() : type.name();
    }
    return name;
}

} // namespace

Active& Active::operator=(bool on)
{
    if (std::exchange(on_, on) == on)
        return *this;
    // Under an inactive parent only the flag changes, since the node was out of the scene before
    // and still is.
    if (auto* world = running_world(); world && (!node_.parent || node_.parent->active_in_scene()))
        on ? world->enable(node_) : world->disable(node_);
    return *this;
}

Node::Node(Node* parent_node, std::string node_name) : name(std::move(node_name)), parent(parent_node)
{
    if (parent)
        parent->children.push_back(this);
}

Node::~Node()
{
    // The list is emptied first and each child's parent cleared, so a child's destructor does not
    // change the list during this loop. Parts held as members of a derived class are gone by now
    // and have taken themselves out.
    for (Node* child : std::exchange(children, {})) {
        child->parent = nullptr;
        if (child->spawned_)
            delete child;
    }
    if (parent) {
        // Members are destroyed last to first, so searching from the back finds them quickly.
        // next(it).base() is the forward iterator to the element that `it` stands on.
        auto& siblings = parent->children;
        if (auto it = std::find(siblings.rbegin(), siblings.rend(), this); it != siblings.rend())
            siblings.erase(std::next(it).base());
    }
    drop_links();
    auto* world = running_world();
    if (!world)
        return;
    stop_all_timers();
    kill_tweens(*this);
    // Entries are blanked, not erased, so the others keep their places in the list.
    if (steps_)
        for (auto* steps : {&world->frame_steps, &world->physics_steps})
            for (auto& step : *steps)
                if (step.node == this)
                    step.node = nullptr;
    if (type_) {
        auto& kin = world->classes[type_];
        --kin.count;
        // XOR takes this address out again: with nodes a and b folded to a^b, removing a leaves b,
        // which only_one can then read as a pointer.
        kin.folded ^= std::uintptr_t(this);
    }
    if (!started_)
        std::replace(world->to_start.begin(), world->to_start.end(), this, static_cast<Node*>(nullptr));
}

bool Node::active_in_scene() const
{
    for (const Node* node = this; node; node = node->parent)
        if (!node->active || node->removed_)
            return false;
    return true;
}

bool Node::visible() const
{
    for (const Node* node = this; node; node = node->parent)
        if (!node->active || node->removed_ || node->alpha <= 0)
            return false;
    return true;
}

namespace {

Vec3 turned(Vec3 v, float degrees)
{
    if (degrees == 0)
        return v;
    float angle = degrees * std::numbers::pi_v<float> / 180, c = std::cos(angle), s = std::sin(angle);
    return {v.x * c - v.y * s, v.x * s + v.y * c, v.z};
}

// A holder scaled to 0 has no inverse; 0 keeps infinities and NaN out of the position.
float divided(float a, float b) { return b == 0 ? 0 : a / b; }

} // namespace

// Goes from the innermost holder outwards, and in each scales, turns, then shifts. Position (1, 0)
// in a holder with scale 2, rotation 90 and position (5, 0) becomes (2, 0), (0, 2) and at last (5,
// 2).
Vec3 Node::world_position() const
{
    Vec3 place = position;
    for (const Node* holder = parent; holder; holder = holder->parent) {
        place = {place.x * holder->scale.x, place.y * holder->scale.y, place.z * holder->scale.z};
        place = turned(place, holder->rotation.z) + holder->position;
    }
    return place;
}

// Undoes world_position, so holders go outermost first and each step is reversed: (5, 2) in the
// holder of that example becomes (0, 2), (2, 0) and (1, 0).
void Node::set_world_position(Vec3 place)
{
    std::vector<const Node*> holders;
    for (const Node* holder = parent; holder; holder = holder->parent)
        holders.push_back(holder);
    for (auto holder = holders.rbegin(); holder != holders.rend(); ++holder) {
        Vec3 scale = (*holder)->scale;
        place = turned(place - (*holder)->position, -(*holder)->rotation.z);
        place = {divided(place.x, scale.x), divided(place.y, scale.y), divided(place.z, scale.z)};
    }
    position = place;
}

int Node::child_index() const
{
    return parent ? int(std::find(parent->children.begin(), parent->children.end(), this) - parent->children.begin()) : 0;
}

void Node::bring_to_front()
{
    // The siblings keep their order: b in a b c d gives a c d b.
    if (parent)
        std::rotate(
            parent->children.begin() + child_index(), parent->children.begin() + child_index() + 1, parent->children.end());
}

void Node::send_to_back()
{
    if (parent)
        std::rotate(
            parent->children.begin(), parent->children.begin() + child_index(), parent->children.begin() + child_index() + 1);
}

std::string_view Node::class_name() const { return readable_name(type_ ? *type_ : typeid(*this)); }

void Node::drop_links()
{
    // point_at(nullptr) moves links_ on to the next link, which ends the loop.
    while (links_)
        links_->point_at(nullptr);
}

void Node::adopt(Node& child)
{
    // This mark makes the parent's destructor delete the child, and lets remove take it out for
    // good.
    child.spawned_ = true;
    if (auto* world = running_world(); world && created_)
        world->awaken(child);
}

void Node::remove()
{
    if (removed_)
        return;
    if (!spawned_) {
        stop_all_timers();
        kill_tweens(*this);
        active = false;
        return;
    }
    // Switched off while the parent is still known, because Active asks the parent whether the
    // hooks are due.
    active = false;
    if (parent)
        std::erase(parent->children, this);
    parent = nullptr;
    if (auto* world = running_world()) {
        world->retire(*this);
        // Only queued, not deleted, so a node can remove itself from within its own methods.
        // Without a world it is deleted at once, and nothing may touch it afterwards.
        world->removed.push_back(this);
    } else {
        delete this;
    }
}

void Node::remove_after(double for_seconds)
{
    after(for_seconds, [this] { remove(); });
}

void Node::remove_spawned_children()
{
    // Runs backwards because remove erases the child from this list; the indices still to come
    // stay valid.
    for (std::size_t i = children.size(); i-- > 0;)
        if (children[i]->spawned_)
            children[i]->remove();
}

bool Node::click()
{
    if (!on_click || !interactable)
        return false;
    for (const Node* node = this; node; node = node->parent)
        if (!node->active || !node->takes_input || node->removed_)
            return false;
    auto handler = on_click; // a copy, because the handler may replace itself
    guard(*this, "click", handler);
    return true;
}

bool Node::can_start() const { return active_in_scene(); }

void Node::run(Routine routine, MethodKey key)
{
    auto& timers = World::current().implementation().timers;
    TimerId id = timers.add(*this, key);
    Timer* timer = timers.find(id);
    timer->routine = routine.release();
    // The routine and its timer must know each other before resume runs the routine up to its
    // first wait.
    timer->routine.promise().timer = id;
    timer->resume = timer->routine;
    timers.resume(id);
}

void Node::end_timers(MethodKey key)
{
    auto* world = running_world();
    if (!world)
        return;
    for (std::uint32_t index = first_timer_; index != none;) {
        Timer& timer = world->timers.at(index);
        // Read before the timer ends, since ending it takes it off this chain.
        std::uint32_t next = timer.next;
        if (timer.key == key)
            world->timers.end(index);
        index = next;
    }
}

bool Node::has_timer(MethodKey key) const
{
    if (auto* world = running_world())
        for (std::uint32_t index = first_timer_; index != none; index = world->timers.at(index).next)
            if (world->timers.at(index).key == key)
                return true;
    return false;
}

void Node::stop_all_timers()
{
    if (auto* world = running_world())
        while (first_timer_ != none)
            world->timers.end(first_timer_);
}

void Node::add_call(std::function<void()> call, MethodKey key, double first, double period)
{
    auto& world = World::current().implementation();
    TimerId id = world.timers.add(*this, key);
    Timer* timer = world.timers.find(id);
    timer->call = std::move(call);
    // A negative period means a single call. A period of 0 becomes 1 nanosecond, so that each
    // repetition still moves forward in time.
    timer->period = period < 0 ? -1 : std::max<Nanoseconds>(nanoseconds(period), 1);
    world.timers.schedule(id, world.begins() + nanoseconds(std::max(first, 0.0)));
}

void Node::add_step(std::function<void()> call, bool physics)
{
    auto& world = World::current().implementation();
    (physics ? world.physics_steps : world.frame_steps).push_back({this, std::move(call)});
    // The count lets the destructor skip the search through both step lists for nodes without
    // steps.
    ++steps_;
}

void LinkBase::point_at(Node* node)
{
    if (node_) {
        (previous_ ? previous_->next_ : node_->links_) = next_;
        if (next_)
            next_->previous_ = previous_;
    }
    node_ = node;
    previous_ = next_ = nullptr;
    if (node) {
        next_ = std::exchange(node->links_, this);
        if (next_)
            next_->previous_ = this;
    }
}

Node* LinkBase::only_one(const std::type_info& type)
{
    auto* world = running_world();
    if (!world)
        return nullptr;
    auto kin = world->classes.find(&type);
    // Only with a count of 1 is the folded value a real address; with several nodes it is a
    // mixture and must not be used.
    return kin != world->classes.end() && kin->second.count == 1 ? reinterpret_cast<Node*>(kin->second.folded) : nullptr;
}

void LinkBase::throw_nothing(const std::type_info& type)
{
    throw std::logic_error("a link to " + std::string(readable_name(type)) + " points at nothing");
}

} // namespace engine
