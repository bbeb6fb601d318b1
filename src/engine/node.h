#pragma once
// Everything in the scene is a Node. A game class derives from Node and owns its parts as members:
//
//     class Clock : public engine::Node {
//     public:
//         using Node::Node;
//         engine::Text seconds{this, "seconds"};
//         engine::Parts<engine::Image, 3> lamps{this, "lamps"};
//         engine::Link<Referee> referee;   // owned by somebody else
//     };

#include "engine/containers.h"
#include "engine/math.h"
#include "engine/routine.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <typeinfo>

namespace engine {

class World;
class LinkBase;
struct Look;

// Back to front. A node without a layer lies on its parent's. From `page` on, the last one opened lies on top of its layer.
enum class Layer : std::uint8_t { inherit, scene, stage, panel, hud, page, dialog, guide, alert, toast };

// Whether a node takes part in the scene; switching it runs the hooks `enabled` and `disabled` at once.
class Active {
public:
    operator bool() const { return on_; }
    Active& operator=(bool on);
    Active& operator=(const Active& other) { return *this = bool(other); }

private:
    friend class Node;
    friend class World;
    explicit Active(Node& node) : node_(node) {}
    Active(const Active&) = delete;
    Node& node_;
    bool on_ = true;
};

class Node {
public:
    Node(Node* parent, std::string name);
    virtual ~Node();
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;

    std::string name;
    Node* parent = nullptr;
    std::vector<Node*> children; // painted in this order, so the last lies on top

    Active active{*this};
    bool takes_input = true;  // for the node and all that it holds
    bool interactable = true; // as a button: greyed out when false
    Layer layer = Layer::inherit;
    Vec3 position; // local; y goes up
    Vec3 rotation; // local, degrees
    Vec3 scale{1, 1, 1};
    static constexpr Vec2 start_size{100, 100};
    Vec2 size = start_size;
    Color color;
    float alpha = 1;            // for the node and all that it holds
    const Look* look = nullptr; // what the layout data says about it
    std::string state;          // such as "chosen": its look and those of its parts say what that looks like

    std::function<void()> on_click;
    std::function<void(Vec2)> on_press, on_release; // get the pointer's place on the canvas
    std::function<void(Vec2)> on_drag;              // gets the way since the last call
    std::function<void(float)> on_wheel;            // gets the notches, upwards; also over the controls that it holds

    // Hooks: when its whole tree is built; each time it becomes active; before its first active frame.
    virtual void created() {}
    virtual void enabled() {}
    virtual void disabled() {}
    virtual void started() {}

    bool active_in_scene() const; // it and everything that holds it
    bool visible() const;         // active in the scene and nowhere faded out
    Vec3 world_position() const;
    void set_world_position(Vec3 place);
    int child_index() const;
    void bring_to_front(); // last child: on top
    void send_to_back();   // first child: the top row of a list
    template <class T>
    T* find() const // the first T below this node, or none
    {
        for (Node* child : children) {
            if (auto* found = dynamic_cast<T*>(child))
                return found;
            if (auto* found = child->find<T>())
                return found;
        }
        return nullptr;
    }
    // The class it was built as, for logs and layout data: "VKR_战斗时间控制".
    std::string_view class_name() const;

    // A new child that this node owns until it is removed.
    template <class T, class... Args>
    T& spawn(std::string child_name, Args&&... args)
    {
        auto* child = new T(this, std::move(child_name), std::forward<Args>(args)...);
        adopt(*child);
        return *child;
    }
    // Leaves the scene now; its timers and tweens end. A part that its owner holds as a member is only switched off.
    void remove();
    void remove_after(double seconds);
    void remove_spawned_children();

    // Presses it as a person would: false when it is hidden, blocked or not interactable.
    bool click();

    // Runs the method up to its first wait. Does nothing while the node is not active in the scene.
    template <class T, class... P, class... A>
    void start(Routine (T::*method)(P...), A&&... args)
    {
        if (can_start())
            run((static_cast<T*>(this)->*method)(std::forward<A>(args)...), MethodKey(method));
    }
    // Ends every run of the method; one that stops itself finishes its section.
    template <class T, class... P>
    void stop(Routine (T::*method)(P...))
    {
        end_timers(MethodKey(method));
    }
    template <class T, class... P, class... A>
    void restart(Routine (T::*method)(P...), A&&... args)
    {
        stop(method);
        start(method, std::forward<A>(args)...);
    }
    template <class T, class... P>
    bool running(Routine (T::*method)(P...)) const
    {
        return has_timer(MethodKey(method));
    }

    // Calls the method after `first` seconds (0: the next slice) and then every `period` seconds, also while the node is
    // inactive.
    template <class T>
    void repeat(void (T::*method)(), double first, double period)
    {
        add_call([self = static_cast<T*>(this), method] { (self->*method)(); }, MethodKey(method), first, period);
    }
    // Calls the method once, after a time.
    template <class T>
    void after(double seconds, void (T::*method)())
    {
        add_call([self = static_cast<T*>(this), method] { (self->*method)(); }, MethodKey(method), seconds, -1);
    }
    void after(double seconds, std::function<void()> call) { add_call(std::move(call), MethodKey(), seconds, -1); }
    // Ends `repeat` and `after` of the method.
    template <class T>
    void cancel(void (T::*method)())
    {
        end_timers(MethodKey(method));
    }
    void stop_all_timers();

    // Calls the method while the node is active: once per frame for what is seen or pressed, once per physics step of 0.02 s for
    // the rules.
    template <class T>
    void each_frame(void (T::*method)())
    {
        add_step([self = static_cast<T*>(this), method] { (self->*method)(); }, false);
    }
    template <class T>
    void each_physics_step(void (T::*method)())
    {
        add_step([self = static_cast<T*>(this), method] { (self->*method)(); }, true);
    }

    // Inside a routine: `co_await wait(0.5);`. Waits count from the moment the last one was due, so their sums are exact.
    static Wait wait(double seconds) { return {Wait::game_time, seconds}; } // 0: the next slice
    static Wait wait_real(double seconds) { return {Wait::real_time, seconds}; }
    static Wait end_of_frame() { return {Wait::frame_end}; } // for what moves with each frame; not for rules
    template <class Condition>
    static auto until(Condition holds) // looked at now and once per frame
    {
        return WaitUntil<Condition>(std::move(holds));
    }

private:
    friend class World;
    friend class LinkBase;
    friend class Active;
    friend class Timers;
    friend struct TweenStore;

    void adopt(Node& child);
    void drop_links();
    bool can_start() const;
    void run(Routine routine, MethodKey key);
    void end_timers(MethodKey key);
    bool has_timer(MethodKey key) const;
    void add_call(std::function<void()> call, MethodKey key, double first, double period);
    void add_step(std::function<void()> call, bool physics);

    const std::type_info* type_ = nullptr; // known once its tree is built
    LinkBase* links_ = nullptr;            // every link that points here
    std::uint32_t first_timer_ = ~0u;      // its timers, chained inside the world
    std::uint16_t tweens_ = 0, steps_ = 0;
    bool spawned_ = false, removed_ = false, created_ = false, started_ = false;
};

// N nodes owned by a member: `engine::Parts<engine::Image, 3> lamps{this, "lamps"};` builds "lamps[0]" to "lamps[2]".
template <class T, std::size_t N>
class Parts {
public:
    Parts(Node* parent, const std::string& name) : Parts([parent](int) { return parent; }, name, std::make_index_sequence<N>()) {}
    // One on each of the first N of these: the captions of buttons.
    template <class P, std::size_t M>
    requires(M >= N) Parts(Parts<P, M>& parents, const std::string& name)
        : Parts([&](int i) { return &parents[i]; }, name, std::make_index_sequence<N>())
    {
    }

    T& operator[](long long i) { return checked(items_, i); }
    const T& operator[](long long i) const { return checked(items_, i); }
    static constexpr int size() { return int(N); }
    auto begin() { return items_.begin(); }
    auto end() { return items_.end(); }

private:
    template <class ParentOf, std::size_t... I>
    Parts(ParentOf parent_of, const std::string& name, std::index_sequence<I...>)
        : items_{{T(parent_of(int(I)), name + '[' + std::to_string(I) + ']')...}}
    {
    }
    std::array<T, N> items_;
};

class LinkBase {
public:
    LinkBase() = default;
    LinkBase(const LinkBase& other) : set_(other.set_) { point_at(other.node_); }
    LinkBase& operator=(const LinkBase& other)
    {
        set_ = other.set_;
        point_at(other.node_);
        return *this;
    }
    ~LinkBase() { point_at(nullptr); }

protected:
    void point_at(Node* node);
    static Node* only_one(const std::type_info& type); // the scene's one node of that very class, or none
    [[noreturn]] static void throw_nothing(const std::type_info& type);

    friend class Node;
    Node* node_ = nullptr;
    LinkBase *next_ = nullptr, *previous_ = nullptr;
    bool set_ = false;
};

// Points at a node that somebody else owns; empties itself when that node goes. A link that nobody set finds the scene's one T by
// itself.
template <class T>
class Link : public LinkBase {
public:
    Link() = default;
    Link(T* node) { *this = node; }
    Link(T& node) { *this = &node; }
    Link& operator=(T* node)
    {
        set_ = true;
        target_ = node;
        point_at(node);
        return *this;
    }
    Link& operator=(T& node) { return *this = &node; }

    // None where it points at nothing.
    T* get() const
    {
        if (!node_ && !set_)
            const_cast<Link*>(this)->search();
        return node_ ? target_ : nullptr;
    }
    T* operator->() const
    {
        if (T* node = get())
            return node;
        throw_nothing(typeid(T));
    }
    T& operator*() const { return *operator->(); }
    explicit operator bool() const { return get() != nullptr; }
    friend bool operator==(const Link& a, const T* b) { return a.get() == b; }

private:
    void search()
    {
        if (Node* found = only_one(typeid(T))) {
            target_ = static_cast<T*>(found);
            point_at(found);
        }
    }
    T* target_ = nullptr;
};

} // namespace engine
