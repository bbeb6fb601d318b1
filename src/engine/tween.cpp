/*
 * Moves fields of nodes from one value to another over time. The start functions take a record
 * from the TweenStore and fill in its target; update then begins those that are due, turns the
 * elapsed time into an eased way and lets show write the field. A Tween is only an index and a
 * generation, so a handle whose record has ended does nothing. Ended records stay listed until
 * update has gone through the list, and only then may their slots be reused. Motion builds a set
 * of such tweens from its steps, with one more that marks the end.
 */
#include "engine/tween.h"

#include "engine/layout.h"
#include "engine/log.h"
#include "engine/random.h"
#include "engine/widgets.h"
#include "engine/world_state.h"

#include <numbers>

namespace engine {

float eased(Ease ease, float t)
{
    constexpr float pi = std::numbers::pi_v<float>, over = 1.70158f;
    // The ends are exact, which the curves alone are not: in_expo would begin at about 0.001.
    if (t <= 0)
        return 0;
    if (t >= 1)
        return 1;
    // Dips below 0 before it rises: 0.5 gives about -0.09. Its mirror, out_back, therefore
    // overshoots to about 1.09 at that point, so callers must bear ways outside 0 to 1.
    auto in_back = [](float x) { return x * x * ((over + 1) * x - over); };
    auto in_expo = [](float x) { return std::exp2(10 * (x - 1)); };
    // The first half is the curve at double speed and half height, the second its mirror image:
    // in_out_quad at 0.75 is 1 - 0.25 / 2 = 0.875.
    auto both = [t](auto in) { return t < 0.5f ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2; };
    switch (ease) {
    case Ease::linear: return t;
    case Ease::in_quad: return t * t;
    case Ease::out_quad: return t * (2 - t);
    case Ease::in_out_quad: return both([](float x) { return x * x; });
    case Ease::in_sine: return 1 - std::cos(t * pi / 2);
    case Ease::out_sine: return std::sin(t * pi / 2);
    case Ease::in_out_sine: return (1 - std::cos(t * pi)) / 2;
    case Ease::in_back: return in_back(t);
    case Ease::out_back: return 1 - in_back(1 - t);
    case Ease::in_out_back: return both(in_back);
    case Ease::in_expo: return in_expo(t);
    case Ease::out_expo: return 1 - in_expo(1 - t);
    }
    return t;
}

Tween TweenStore::add(Node& node, float* field, unsigned axes, double for_seconds)
{
    if (free.empty()) {
        free.push_back(std::uint32_t(records.size()));
        records.emplace_back();
    }
    std::uint32_t index = free.back();
    free.pop_back();
    // The slot goes back to the free ones only in update. Were it freed when its tween ends, it
    // could be taken again while still listed, and would then be listed twice.
    running.push_back(index);
    TweenRecord& record = records[index];
    record.node = &node;
    record.field = field;
    record.axes = std::uint8_t(axes);
    record.kind = TweenRecord::floats;
    record.ease = Ease::out_quad;
    record.yoyo = record.begun = record.paused = false;
    record.loops = 1;
    // The moment of the timed call or event that starts it, not the frame's time, so that chains
    // of tweens do not lose the rest of each frame.
    record.start = world.moment;
    record.duration = std::max<Nanoseconds>(nanoseconds(for_seconds), 0);
    ++node.tweens_;
    return Tween(index, record.generation);
}

// Null without a running world, and for a tween that has ended, even when its slot already serves
// another one.
TweenRecord* TweenStore::find(const Tween& tween)
{
    auto* world = running_world();
    if (!world || tween.index_ >= world->tweens.records.size())
        return nullptr;
    TweenRecord& record = world->tweens.records[tween.index_];
    return record.node && record.generation == tween.generation_ ? &record : nullptr;
}

// Needs a record that still has its node. The finishing call is dropped, not run; update takes it
// out beforehand when a tween ends by itself.
void TweenStore::end(TweenRecord& record)
{
    --record.node->tweens_;
    record.node = nullptr;
    ++record.generation;
    record.done = nullptr;
    record.extra.reset();
}

void TweenStore::kill(Node& node)
{
    // The node's own count of tweens ends the search as soon as the last one is found.
    for (std::size_t i = 0; node.tweens_ && i < running.size(); ++i)
        if (records[running[i]].node == &node)
            end(records[running[i]]);
}

// Runs at the first update after the delay, so a tween starts from the value its field has by
// then, not from the one it had when it was made.
void TweenStore::begin(TweenRecord& record)
{
    record.begun = true;
    switch (record.kind) {
    case TweenRecord::whole: record.from[0] = float(*record.extra->whole); break;
    case TweenRecord::typing: static_cast<Text*>(record.node)->text.clear(); break;
    default:
        // Bit i stands for the i-th number: axes 5 takes the first and the third and leaves the
        // second alone.
        for (int i = 0; i < 4; ++i)
            if (record.axes >> i & 1)
                record.from[i] = record.field[i];
        // The node's present place becomes the first point, so the path leads on from where the
        // node stands.
        if (record.kind == TweenRecord::path)
            record.extra->points.insert(record.extra->points.begin(), {record.from[0], record.from[1], record.from[2]});
    }
}

namespace {

// The first `letters` letters of the text, with all of its tags, so that every opened tag is also closed.
void type_out(const std::string& whole, int letters, std::string& shown)
{
    shown.clear();
    for (std::size_t i = 0; i < whole.size();) {
        // A tag is copied whole and not counted. A < with no > after it counts as a letter.
        std::size_t end = whole[i] == '<' ? whole.find('>', i) : std::string::npos;
        if (end != std::string::npos) {
            shown.append(whole, i, end + 1 - i);
            i = end + 1;
            continue;
        }
        end = i + 1;
        // Bytes of the form 10xxxxxx continue a UTF-8 letter, so a letter is never cut in two.
        while (end < whole.size() && (whole[end] & 0xC0) == 0x80)
            ++end;
        // The loop goes on after the last letter, because closing tags may still follow.
        if (letters-- > 0)
            shown.append(whole, i, end - i);
        i = end;
    }
}

Vec3 point_on(const std::vector<Vec3>& points, Path kind, float way)
{
    // Needs two points or more. With five points there are four stretches: way 0.6 gives place
    // 2.4, which is 0.4 into the third. The limit on i keeps way 1 and beyond on the last stretch.
    float place = way * float(points.size() - 1);
    std::size_t i = std::min(std::size_t(place), points.size() - 2);
    float t = place - float(i);
    Vec3 b = points[i], c = points[i + 1];
    if (kind == Path::straight)
        return b + (c - b) * t;
    // A Catmull-Rom curve: it passes through b at t = 0 and c at t = 1, and the neighbours a and d
    // bend it. At either end of the path the missing neighbour is replaced by the end point
    // itself.
    Vec3 a = i > 0 ? points[i - 1] : b, d = i + 2 < points.size() ? points[i + 2] : c;
    return (b * 2 + (c - a) * t + (a * 2 - b * 5 + c * 4 - d) * (t * t) + (b * 3 - a - c * 3 + d) * (t * t * t)) * 0.5f;
}

// Nothing here is drawn by chance: the same way gives the same offset. Each axis swings at a rate
// of its own, and randomness only shifts y and z against x.
Vec3 shaken(const Shake& shake, float way)
{
    if (way >= 1)
        return {};
    float force = shake.fade_out ? 1 - way : 1;
    // A vibrato of 10 makes ten half swings along x, five to each side.
    float turn = way * float(shake.vibrato) * std::numbers::pi_v<float>;
    float off = shake.randomness / 90;
    return {shake.strength.x * force * std::sin(turn), shake.strength.y * force * std::sin(turn * 1.37f + off),
        shake.strength.z * force * std::sin(turn * 0.83f + 2 * off)};
}

} // namespace

void TweenStore::show(TweenRecord& record, float way)
{
    switch (record.kind) {
    case TweenRecord::floats:
        // At way 1 the target itself is written, since the sum could miss it by a rounding error.
        for (int i = 0; i < 4; ++i)
            if (record.axes >> i & 1)
                record.field[i] = way == 1 ? record.to[i] : record.from[i] + (record.to[i] - record.from[i]) * way;
        break;
    // Reckoned anew from both ends, so rounding does not add up: from 0 to 10, way 0.26 shows 3.
    case TweenRecord::whole:
        *record.extra->whole = int(std::lround(record.from[0] + (record.to[0] - record.from[0]) * way));
        break;
    case TweenRecord::typing:
        type_out(record.extra->text, int(std::lround(way * float(record.extra->letters))), static_cast<Text*>(record.node)->text);
        break;
    case TweenRecord::path: {
        Vec3 place = way == 1 ? record.extra->points.back() : point_on(record.extra->points, record.extra->path, way);
        record.field[0] = place.x;
        record.field[1] = place.y;
        record.field[2] = place.z;
        break;
    }
    // The offset is added to the place read in begin, so the node returns there when the shake
    // ends.
    case TweenRecord::shake: {
        Vec3 off = shaken(record.extra->shake, way);
        record.field[0] = record.from[0] + off.x;
        record.field[1] = record.from[1] + off.y;
        record.field[2] = record.from[2] + off.z;
        break;
    }
    }
}

void TweenStore::update()
{
    // Tweens that a finishing call starts are appended behind count and get their first turn in
    // the next frame.
    for (std::size_t i = 0, count = running.size(); i < count; ++i) {
        TweenRecord& record = records[running[i]];
        if (!record.node)
            continue;
        if (record.paused) {
            // The start moves along by the time since the last update, so the elapsed part stays
            // the same throughout the pause.
            record.start += world.frame_time - world.tween_time;
            continue;
        }
        Nanoseconds elapsed = world.frame_time - record.start;
        if (elapsed < 0)
            continue;
        if (!record.begun)
            begin(record);
        // With 0.5 s a leg and 1.2 s gone, it is leg 2, counted from 0, and 0.2 s into it. Without
        // a duration, leg equals loops, so a finite tween ends at once.
        Nanoseconds leg = record.duration > 0 ? elapsed / record.duration : record.loops;
        if (record.loops >= 0 && leg >= record.loops) {
            // With yoyo an even number of legs ends back at the start, an odd one at the target.
            show(record, record.yoyo && record.loops % 2 == 0 ? 0.0f : 1.0f);
            // The finishing call runs at the exact end, not at the frame's time, so what it starts
            // follows without a gap.
            world.moment = record.start + record.duration * record.loops;
            // The call and the node are taken out first, because end clears both. The record has
            // ended before the call runs, so its handle no longer counts as playing there.
            auto done = std::move(record.done);
            Node& node = *record.node;
            end(record);
            if (done)
                guard(node, "end of a tween", done);
        } else if (record.duration > 0) {
            float way = eased(record.ease, float(elapsed - leg * record.duration) / float(record.duration));
            // Odd legs run the same curve backwards.
            show(record, record.yoyo && leg % 2 == 1 ? 1 - way : way);
        }
    }
    // Only after the loop, because paused tweens still need the previous frame's time.
    world.tween_time = world.frame_time;
    // Closes the gaps while keeping the order in which tweens were started.
    std::size_t kept = 0;
    for (std::uint32_t index : running)
        if (records[index].node)
            running[kept++] = index;
        else
            free.push_back(index);
    running.resize(kept);
}

// Moves the start, so repeated delays add up.
Tween Tween::delay(double for_seconds)
{
    if (auto* record = TweenStore::find(*this))
        record->start += nanoseconds(for_seconds);
    return *this;
}

Tween Tween::ease(Ease curve)
{
    if (auto* record = TweenStore::find(*this))
        record->ease = curve;
    return *this;
}

// A negative number repeats without end.
Tween Tween::loops(int legs)
{
    if (auto* record = TweenStore::find(*this))
        record->loops = legs;
    return *this;
}

// The way back is a leg of its own: yoyo(2) goes there and returns once.
Tween Tween::yoyo(int legs)
{
    if (auto* record = TweenStore::find(*this)) {
        record->yoyo = true;
        record->loops = legs;
    }
    return *this;
}

Tween Tween::then(std::function<void()> done)
{
    if (auto* record = TweenStore::find(*this))
        record->done = std::move(done);
    return *this;
}

void Tween::pause(bool on)
{
    if (auto* record = TweenStore::find(*this))
        record->paused = on;
}

// Leaves the field at the value it has reached and does not run the finishing call.
void Tween::kill()
{
    if (auto* record = TweenStore::find(*this))
        running_world()->tweens.end(*record);
}

bool Tween::playing() const { return TweenStore::find(*this) != nullptr; }

void kill_tweens(Node& node)
{
    if (auto* world = running_world())
        world->tweens.kill(node);
}

bool tweening(const Node& node) { return TweenStore::moves(node); }

namespace {

// Sets the mark on what is listed now; tweens started later run. Resuming also wakes those that
// were paused one by one.
void pause_all(bool paused)
{
    if (auto* world = running_world())
        for (std::uint32_t index : world->tweens.running)
            world->tweens.records[index].paused = paused;
}

void fade_group(Node& group, float alpha, double seconds)
{
    // An earlier fade of this group must end first, or both would write alpha in each frame. Other
    // tweens of the group go on.
    if (auto* world = running_world(); world && tweening(group))
        for (std::uint32_t index : world->tweens.running)
            if (TweenRecord& record = world->tweens.records[index]; record.node == &group && record.field == &group.alpha)
                world->tweens.end(record);
    // Follows the target at once: a group that fades out takes no more input while it is still
    // visible.
    group.takes_input = alpha > 0;
    if (seconds > 0)
        tween(group).fade(alpha, seconds);
    else
        group.alpha = alpha;
}

} // namespace

void show(Node& group, double seconds) { fade_group(group, 1, seconds); }
void hide(Node& group, double seconds) { fade_group(group, 0, seconds); }

void ignore_double_click(Node& group, double seconds)
{
    group.takes_input = false;
    group.after(seconds, [&group] { group.takes_input = true; });
}

void pause_all_tweens() { pause_all(true); }
void resume_all_tweens() { pause_all(false); }

namespace tweens {

namespace {

TweenStore& store() { return World::current().implementation().tweens; }

// Gives the first of several floats; begin and show reach the others as field[1] and so on, so
// they must lie side by side in the node.
float* field_of(Node& node, Property property)
{
    switch (property) {
    case Property::position: return &node.position.x;
    case Property::rotation: return &node.rotation.x;
    case Property::scale: return &node.scale.x;
    case Property::size: return &node.size.x;
    case Property::color: return &node.color.r;
    case Property::value: break;
    }
    return &node.alpha;
}

TweenRecord::Extra& extra_of(TweenRecord& record, TweenRecord::Kind kind)
{
    record.kind = kind;
    record.extra = std::make_unique<TweenRecord::Extra>();
    return *record.extra;
}

} // namespace

Tween start(Node& node, Property property, unsigned axes, Vec3 target, double seconds)
{
    Tween tween = store().add(node, field_of(node, property), axes, seconds);
    float* to = TweenStore::find(tween)->to;
    to[0] = target.x;
    to[1] = target.y;
    to[2] = target.z;
    return tween;
}

Tween start_color(Node& node, Color target, double seconds)
{
    // 15 sets four bits: red, green, blue and alpha.
    Tween tween = store().add(node, &node.color.r, 15, seconds);
    float* to = TweenStore::find(tween)->to;
    to[0] = target.r;
    to[1] = target.g;
    to[2] = target.b;
    to[3] = target.a;
    return tween;
}

Tween start_value(Node& node, float* field, float target, double seconds)
{
    Tween tween = store().add(node, field, 1, seconds);
    TweenStore::find(tween)->to[0] = target;
    return tween;
}

Tween start_value(Node& node, int* field, int target, double seconds)
{
    // There is no float field here; the pointer to the whole number is kept in the extra part. It
    // is written until the tween ends and must stay valid that long.
    Tween tween = store().add(node, nullptr, 1, seconds);
    TweenRecord& record = *TweenStore::find(tween);
    extra_of(record, TweenRecord::whole).whole = field;
    record.to[0] = float(target);
    return tween;
}

Tween start_typing(Text& text, std::string content, double seconds)
{
    Tween tween = store().add(text, nullptr, 0, seconds);
    TweenRecord& record = *TweenStore::find(tween);
    auto& extra = extra_of(record, TweenRecord::typing);
    // Counts as type_out does, one for each UTF-8 letter and none for tags, so that way 1 shows
    // the whole text.
    for (char c : without_tags(content))
        extra.letters += (c & 0xC0) != 0x80;
    extra.text = std::move(content);
    record.ease = Ease::linear;
    return tween;
}

// The points do not include the present place, which begin puts in front. At least one is needed,
// as point_on wants two.
Tween start_path(Node& node, std::vector<Vec3> points, double seconds, Path kind)
{
    Tween tween = store().add(node, &node.position.x, 7, seconds);
    auto& extra = extra_of(*TweenStore::find(tween), TweenRecord::path);
    extra.points = std::move(points);
    extra.path = kind;
    return tween;
}

Tween start_shake(Node& node, Property property, Shake shake, double seconds)
{
    Tween tween = store().add(node, field_of(node, property), 7, seconds);
    TweenRecord& record = *TweenStore::find(tween);
    extra_of(record, TweenRecord::shake).shake = shake;
    // The swing is reckoned from the way, so another curve would make it speed up or slow down.
    record.ease = Ease::linear;
    return tween;
}

} // namespace tweens

void Motion::begin()
{
    Node& node = *parent;
    if (steps.empty())
        log_missing("steps for the motion", layout_key(*this));
    running_.clear();
    begun_ = true;
    // A step with its own start value sets it right here, even if its tween is delayed. Of several
    // such steps of one kind, the last one's value is what shows until a tween moves it.
    for (const Step& step : steps) {
        Vec3 from = step.from, to = step.to;
        Tween tween = [&] {
            switch (step.kind) {
            case Step::move:
                if (!step.from_current)
                    node.position = from;
                return engine::tween(node).move(to, step.seconds);
            case Step::rotate:
                if (!step.from_current)
                    node.rotation = from;
                return engine::tween(node).rotate(to, step.seconds);
            case Step::scale:
                if (!step.from_current)
                    node.scale = from;
                return engine::tween(node).scale(to, step.seconds);
            case Step::tint:
                if (!step.from_current)
                    node.color = {from.x, from.y, from.z, node.color.a};
                // Alpha is aimed at its present value, as a tint gives only red, green and blue.
                return engine::tween(node).tint({to.x, to.y, to.z, node.color.a}, step.seconds);
            case Step::fill:
                if (auto* image = dynamic_cast<Image*>(&node)) {
                    if (!step.from_current)
                        image->fill = from.x;
                    return engine::tween(*image).fill(to.x, step.seconds);
                }
                break;
            case Step::fade: break;
            }
            if (!step.from_current)
                node.alpha = from.x;
            return engine::tween(node).fade(to.x, step.seconds);
        }();
        tween.delay(step.delay).ease(step.ease);
        step.yoyo ? tween.yoyo(step.loops) : tween.loops(step.loops);
        running_.push_back(tween);
    }
    double longest = 0;
    bool endless = false;
    for (const Step& step : steps) {
        endless |= step.loops < 0;
        // A delay of 0.5 s and three legs of 2 s make 6.5 s; the longest step decides when the
        // motion ends.
        longest = std::max(longest, double(step.delay) + double(step.seconds) * step.loops);
    }
    // A fade of the motion's own alpha to the value it already has serves as a clock. It stands in
    // running_ too, so pausing or stopping the motion holds or kills it as well. With an endless
    // step there is none, and on_end is not called.
    if (!endless)
        running_.push_back(engine::tween(*this).fade(alpha, longest).then([this] {
            // Cleared before on_end, so that on_end may call play and have the motion begin anew.
            playing_ = begun_ = false;
            if (hides_at_end)
                parent->active = false;
            if (on_end)
                on_end();
        }));
}

void Motion::play()
{
    // A motion that is playing goes on undisturbed. After a pause begun_ is still true, so its
    // tweens continue where they stood instead of being made again.
    if (std::exchange(playing_, true))
        return;
    if (!begun_)
        begin();
    else
        for (const Tween& tween : running_)
            if (auto* record = TweenStore::find(tween))
                record->paused = false;
}

void Motion::pause()
{
    playing_ = false;
    for (const Tween& tween : running_)
        if (auto* record = TweenStore::find(tween))
            record->paused = true;
}

// The nodes keep the values they have reached, and on_end does not run, because the tween that
// would call it is killed.
void Motion::stop()
{
    for (Tween& tween : running_)
        tween.kill();
    running_.clear();
    playing_ = begun_ = false;
}

void Motion::rewind()
{
    stop();
    for (const Step& step : steps) {
        // A step that starts from the current value has no start to go back to.
        if (step.from_current)
            continue;
        switch (step.kind) {
        case Step::move: parent->position = step.from; break;
        case Step::rotate: parent->rotation = step.from; break;
        case Step::scale: parent->scale = step.from; break;
        case Step::fade: parent->alpha = step.from.x; break;
        case Step::tint: parent->color = {step.from.x, step.from.y, step.from.z, parent->color.a}; break;
        case Step::fill:
            if (auto* image = dynamic_cast<Image*>(parent))
                image->fill = step.from.x;
            break;
        }
    }
}

void Motion::restart()
{
    // rewind also stops the motion, which clears both flags; otherwise play would return at once
    // or merely resume.
    rewind();
    ++restarts;
    play();
}

} // namespace engine
