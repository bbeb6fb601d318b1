/*
 * Moves puppets by formula instead of stored key frames. `pose_of` starts with breathing, lets
 * `play_clip` find a gesture by the clip's name and run it at the clip's share of time, and lets
 * `bear` add what the figure suffers. `Figures::pose` then turns the resulting `Pose` into one
 * matrix for each part and pairs it with the part's stamp, which `figure` builds once for each
 * name and skin. Gestures take a time from 0 to 1, so the same one serves clips of any length.
 */
#include "window/figures.h"

#include "engine/log.h"
#include "engine/skeleton.h"
#include "window/pictures.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace window {

using engine::Matrix;
using engine::Vec2;

namespace {

constexpr float two_pi = 2 * std::numbers::pi_v<float>;

// How a gesture turns and moves the parts of a puppet at one moment.
struct Pose {
    float lean = 0, step = 0, hop = 0;  // of the whole figure: degrees, units to the left, units up
    float stretch = 0;                  // of the body, upwards
    float head = 0, prop = 0, back = 0; // degrees
    float lift = 0;                     // of the head, upwards
    float size = 1;
    float width = 1; // below 0 it has turned its back
};

struct Joint {
    std::string_view part;
    Vec2 at;
};
// The point under the figure about which it leans, grows and stretches, so that it stays on the
// ground meanwhile.
constexpr Vec2 ground{0, -262};
// The points about which single parts turn. A part that is not listed moves with the body.
constexpr Joint joints[] = {
    {"head", {0, -50}}, {"prop", {-80, -70}}, {"frontArm", {-80, -70}}, {"backArm", {90, -60}}, {"wings", {0, -40}}};

float smooth(float from, float to, float t)
{
    // `from` and `to` must differ. Before and after them the result stays at 0 and 1, and it
    // starts and stops softly: smooth(0.2, 0.6, 0.3) has x = 0.25 and gives 0.156.
    float x = std::clamp((t - from) / (to - from), 0.0f, 1.0f);
    return x * x * (3 - 2 * x);
}

// Rises from 0 to 1 between `from` and `top`, then falls to 0 at `to`.
float peak(float from, float top, float to, float t) { return smooth(from, top, t) * (1 - smooth(top, to, t)); }

void breathe(Pose& pose, float seconds)
{
    float swing = std::sin(seconds * two_pi / 1.8f);
    // Runs from 0 to 0.03, so breathing never makes the body shorter than at rest. Head and prop
    // follow 0.15 and 0.3 seconds later, which makes them seem to hang loosely.
    pose.stretch = 0.015f + 0.015f * swing;
    pose.head = 1.5f * std::sin((seconds - 0.15f) * two_pi / 1.8f);
    pose.prop = 4 * std::sin((seconds - 0.3f) * two_pi / 1.8f);
    pose.back = -2 * swing;
}

// Attacks. Each hits at 45 % of its clip.

// Leans back, lunges with the prop swinging, and slides home.
void swing(Pose& pose, float t)
{
    // Two peaks of opposite sign make a wind-up and a blow. At 0.45 the first has faded and the
    // second is full: lean 10, step 260, prop 70. These lines set the values and so replace the
    // breath, while the stretch goes on breathing.
    pose.lean = -8 * peak(0, 0.2f, 0.4f, t) + 10 * peak(0.25f, 0.45f, 0.8f, t);
    pose.step = 260 * peak(0.2f, 0.45f, 1, t);
    pose.prop = -50 * peak(0, 0.22f, 0.4f, t) + 70 * peak(0.25f, 0.45f, 0.85f, t);
    pose.head = 6 * peak(0.2f, 0.45f, 0.9f, t);
}

void thrust(Pose& pose, float t)
{
    pose.lean = -8 * peak(0, 0.25f, 0.4f, t) + 18 * peak(0.3f, 0.45f, 0.8f, t);
    pose.step = -50 * peak(0, 0.28f, 0.4f, t) + 330 * peak(0.32f, 0.45f, 1, t);
    pose.prop = 35 * peak(0, 0.3f, 1, t);
}

void smash(Pose& pose, float t)
{
    // The swing comes first because it sets lean, step, prop and head; what follows adds to it.
    // The hop ends at 0.45, with the hit, and the body is squashed just after.
    swing(pose, t);
    pose.hop = 130 * peak(0.12f, 0.3f, 0.45f, t);
    pose.stretch -= 0.14f * peak(0.4f, 0.48f, 0.65f, t);
}

void twirl(Pose& pose, float t)
{
    swing(pose, t);
    // Replaces the prop's swing with a full turn, so that it ends as it began.
    pose.prop = 360 * smooth(0.15f, 0.6f, t);
}

// A short snap, for those who stand close together.
void snap(Pose& pose, float t)
{
    swing(pose, t);
    // Keeps 78 of the swing's 260 units.
    pose.step *= 0.3f;
    pose.hop = 40 * peak(0.25f, 0.4f, 0.55f, t);
}

void toss(Pose& pose, float t)
{
    pose.lean = -10 * peak(0, 0.25f, 0.45f, t) + 8 * peak(0.3f, 0.45f, 0.8f, t);
    pose.prop = -60 * peak(0, 0.25f, 0.42f, t) + 60 * peak(0.3f, 0.47f, 0.9f, t);
}

// Aims, and is pushed back by the shot.
void shoot(Pose& pose, float t)
{
    // Begins just before the hit and fades slowly. The negative step moves the figure backwards,
    // while the aim in the prop is still held.
    const float recoil = peak(0.42f, 0.5f, 0.9f, t);
    pose.prop = -14 * peak(0, 0.35f, 1, t) - 12 * recoil;
    pose.lean = 4 * peak(0, 0.35f, 0.5f, t) - 7 * recoil;
    pose.step = -45 * recoil;
}

void cast(Pose& pose, float t)
{
    const float raised = peak(0, 0.45f, 1, t);
    pose.hop = 35 * raised;
    pose.prop = -55 * raised;
    pose.back = 60 * raised;
    pose.head = -6 * raised;
}

// Ultimates. Each strikes a little after the middle of its clip.

void rise(Pose& pose, float t)
{
    const float up = peak(0, 0.35f, 1, t);
    pose.hop = 60 * up;
    // One swing to each side during the clip, widest while the figure is up.
    pose.prop = 80 * std::sin(t * two_pi) * up;
    pose.head = -8 * up;
}

void leap(Pose& pose, float t)
{
    // The hop is over at 0.54, just as the step reaches its furthest point, so the figure lands
    // where it strikes.
    pose.hop = 170 * peak(0.2f, 0.4f, 0.54f, t);
    pose.step = 520 * peak(0.25f, 0.53f, 1, t);
    pose.lean = -12 * peak(0.1f, 0.35f, 0.5f, t) + 16 * peak(0.42f, 0.54f, 0.8f, t);
    pose.prop = -90 * peak(0.1f, 0.38f, 0.5f, t) + 70 * peak(0.45f, 0.54f, 0.9f, t);
}

void charge(Pose& pose, float t)
{
    pose.step = -90 * peak(0, 0.35f, 0.5f, t) + 560 * peak(0.4f, 0.53f, 1, t);
    pose.lean = -10 * peak(0, 0.35f, 0.48f, t) + 22 * peak(0.4f, 0.53f, 0.85f, t);
    pose.prop = 35 * peak(0.2f, 0.5f, 1, t);
}

// Turns like a paper figure on its stick.
void whirl(Pose& pose, float t)
{
    constexpr float thinnest = 0.4f; // a paper figure seen from the side would vanish
    // Three full turns with a soft start and end; the cosine is the width seen, and below 0 the
    // back is shown.
    const float width = std::cos(3 * two_pi * smooth(0.1f, 0.9f, t));
    // The sign is kept while the size is held up: 0.1 becomes 0.4, and -0.1 becomes -0.4.
    pose.width = std::copysign(std::max(std::abs(width), thinnest), width);
    pose.step = 240 * peak(0.1f, 0.5f, 1, t);
    pose.prop = pose.back = -50 * peak(0, 0.3f, 1, t);
}

void roar(Pose& pose, float t)
{
    const float loud = peak(0.35f, 0.53f, 1, t);
    // Crouches first and then swells up, on top of the breath. The trembling below, 14 swings in a
    // clip, grows and fades with the roar.
    pose.stretch += -0.16f * peak(0, 0.35f, 0.5f, t) + 0.1f * loud;
    pose.step = 14 * std::sin(t * 14 * two_pi) * loud;
    pose.head = -14 * loud;
    pose.prop = -70 * loud;
    pose.back = 80 * loud;
}

// Other gestures.

void flinch(Pose& pose, float t) { pose.lean = -14 * std::sin(t * 2 * two_pi) * (1 - t); }

void swell(Pose& pose, float t)
{
    // Does not come back to rest: at the end of the clip the body is stretched by a quarter.
    pose.stretch += 0.25f * t;
    pose.lean = 10 * t * std::sin(t * 8 * two_pi);
}

// Springs up and is gone.
void flash(Pose& pose, float t) { pose.size = 1.2f * peak(0, 0.25f, 1, t); }

void droop(Pose& pose, float)
{
    // Takes no account of the time, so the figure hangs its head for the whole clip.
    pose.stretch -= 0.1f;
    pose.lean = 7;
}

void taunt(Pose& pose, float t)
{
    pose.lean = 9 * std::sin(t * 2 * two_pi);
    pose.hop = 25 * std::abs(std::sin(t * 2 * two_pi));
}

// Three hops.
void cheer(Pose& pose, float t)
{
    pose.hop = 90 * std::abs(std::sin(t * 1.5f * two_pi));
    pose.prop = 30 * std::sin(t * 3 * two_pi);
    pose.back = 50;
}

// A chest rattles, and its lid springs off.
void burst(Pose& pose, float t)
{
    pose.lean = 7 * std::sin(t * 8 * two_pi) * peak(0, 0.4f, 0.6f, t);
    // The lid starts to rise while the last rattling fades, and it stays up to the end of the
    // clip.
    pose.lift = 130 * smooth(0.55f, 0.75f, t);
    pose.head -= 20 * smooth(0.55f, 0.85f, t);
}

struct Gesture {
    std::string_view name;
    void (*move)(Pose&, float share_of_clip);
};
constexpr Gesture gestures[] = {{"swing", swing}, {"thrust", thrust}, {"smash", smash}, {"twirl", twirl}, {"snap", snap},
    {"toss", toss}, {"shoot", shoot}, {"cast", cast}, {"rise", rise}, {"leap", leap}, {"charge", charge}, {"whirl", whirl},
    {"roar", roar}, {"flinch", flinch}, {"swell", swell}, {"flash", flash}, {"droop", droop}, {"taunt", taunt}, {"cheer", cheer},
    {"burst", burst}};

// The gesture whose word occurs in the clip's name. With none, the figure only breathes.
std::string_view gesture_in(std::string_view clip, const engine::SkeletonData& figure)
{
    // The first word that occurs wins, so "GongJi00" must stand before "GongJi": it has no
    // gesture, and otherwise it would be played as an attack. Attack and ultimate come from the
    // figure's own data.
    const std::pair<std::string_view, std::string_view> words[] = {{"GongJi00", ""}, {"GongJi", figure.attack},
        {"DaZhao", figure.ultimate}, {"BeiDong", figure.ultimate}, {"ShengLi", "cheer"}, {"GaoXing", "cheer"},
        {"FanZhi", "cheer"}, {"WanJia", "cheer"}, {"LingXian", "taunt"}, {"JiaoXiao", "taunt"}, {"HuNao", "taunt"},
        {"JieDuan03", "taunt"}, {"LuoHou", "droop"}, {"ShiBai", "droop"}, {"WeiXiu", "droop"}, {"ShouShang", "flinch"},
        {"ZiBao", "swell"}, {"action", "flash"}, {"DaKai", "burst"}};
    for (auto [word, gesture] : words)
        if (clip.find(word) != clip.npos)
            return gesture;
    return {};
}

void play_clip(Pose& pose, const engine::Skeleton& skeleton)
{
    const engine::Clip* clip = skeleton.data->find(skeleton.current());
    // A clip that is missing or has no length gives no gesture, which also keeps the division
    // below from dividing by zero.
    const std::string_view name = clip && clip->seconds > 0 ? gesture_in(clip->name, *skeleton.data) : "";
    if (name.empty())
        return;
    const auto* gesture = std::ranges::find(gestures, name, &Gesture::name);
    // A gesture named in the data but absent from the table is logged, and the figure just keeps
    // its pose.
    if (gesture == std::end(gestures))
        return engine::log_missing("gesture", name);
    // Past its end a clip holds its last moment.
    const float t = std::clamp(skeleton.clip_time() / clip->seconds, 0.0f, 1.0f);
    gesture->move(pose, t);
    // Ultimates also make the figure up to a quarter larger early in the clip.
    if (clip->name.find("DaZhao") != std::string::npos)
        pose.size += 0.25f * peak(0, 0.15f, 0.6f, t);
}

void bear(Pose& pose, const engine::Skeleton& skeleton)
{
    constexpr float hit_tilt = 9, whitest = 0.5f, half_width = 110;
    const engine::Bearing& bearing = skeleton.bearing;
    // The tilt grows with the whiteness and is full from 0.5 on; at 0.25 it is 4.5 degrees.
    pose.lean -= hit_tilt * std::min(skeleton.white / whitest, 1.0f);
    if (bearing.dazed) {
        pose.lean -= 6;
        pose.head -= 8;
        pose.prop = 55;
    }
    pose.lean -= 88 * bearing.fallen;
    pose.hop += half_width * bearing.fallen; // raised, so that it lies on the ground and not half below it
    pose.size *= bearing.growth;
}

Pose pose_of(const engine::Skeleton& skeleton, double seconds)
{
    Pose pose;
    // Figures breathe at different moments; one that is frozen or has fallen does not breathe at all.
    if (skeleton.clip_speed > 0 && skeleton.bearing.fallen == 0)
        breathe(pose, float(std::fmod(seconds * double(skeleton.bearing.breath), 1800)) + float(skeleton.data->name.size()));
    // The order matters: gestures overwrite parts of the breath, and the bearing comes last so
    // that a hit, a daze or a fall still shows during a gesture.
    play_clip(pose, skeleton);
    bear(pose, skeleton);
    return pose;
}

Matrix around(Vec2 joint, const Matrix& change)
{
    // Read from the right: the joint is brought to the origin, changed there and put back, so the
    // joint itself does not move.
    return Matrix::move(joint.x, joint.y) * change * Matrix::move(-joint.x, -joint.y);
}

Matrix part_place(std::string_view part, const Pose& pose)
{
    // These stay flat on the ground while the body stretches.
    if (part == "shadow" || part == "feet")
        return {};
    float degrees = part == "head"             ? pose.head
        : part == "prop" || part == "frontArm" ? pose.prop
        : part == "backArm" || part == "wings" ? pose.back
                                               : 0;
    Matrix turned;
    for (const Joint& joint : joints)
        if (joint.part == part && degrees != 0)
            turned = around(joint.at, Matrix::turn(degrees));
    if (part == "head")
        turned = Matrix::move(0, pose.lift) * turned;
    // A taller body gets narrower by half as much: a stretch of 0.1 gives 1.1 in height and 0.95
    // in width.
    return around(ground, Matrix::scale(1 - pose.stretch * 0.5f, 1 + pose.stretch)) * turned;
}

} // namespace

const Figures::Figure& Figures::figure(const std::string& name, const std::string& skin)
{
    auto [found, is_new] = figures_.try_emplace(name + skin);
    // Later calls with the same name and skin get the finished parts.
    if (!is_new)
        return found->second;
    std::vector<std::pair<std::string, engine::Picture>> parts;
    for (engine::Shape shape : in_skin(figure_of(name), skin)) {
        std::string part = std::exchange(shape.part, {});
        // Only neighbouring shapes of one part are joined. If a part comes up again later, it gets
        // a second entry, which keeps the order of the shapes.
        if (parts.empty() || parts.back().first != part)
            parts.emplace_back(part, engine::Picture());
        parts.back().second.add(std::move(shape));
    }
    for (auto& [part, picture] : parts)
        found->second.parts.emplace_back(part, Stamp(std::move(picture)));
    return found->second;
}

Vec2 Figures::shift(const engine::Skeleton& skeleton)
{
    Pose pose;
    if (skeleton.data)
        play_clip(pose, skeleton);
    // Covers the gesture's own movement, without the rise of a fallen figure. Steps count to the
    // left, hence the minus.
    return {-pose.step, pose.hop};
}

const std::vector<Figures::Part>& Figures::pose(const engine::Skeleton& skeleton, double seconds)
{
    // The list is reused, so what a call returns holds until the next one. A skeleton without data
    // or name gives an empty list.
    pose_.clear();
    if (!skeleton.data || skeleton.data->name.empty())
        return pose_;
    const Pose pose = pose_of(skeleton, seconds);
    const Matrix size = Matrix::scale(pose.size * pose.width, pose.size);
    // Applied from the right: size, lean about the ground, then step and hop.
    const Matrix whole = Matrix::move(-pose.step, pose.hop) * around(ground, Matrix::turn(pose.lean) * size);
    // The shadow follows the step alone, so it stays below on the ground while the figure hops,
    // leans or falls. For the others the part's own turn is applied before the movement of the
    // whole.
    for (const auto& [part, stamp] : figure(skeleton.data->name, skeleton.skin).parts)
        pose_.push_back({&stamp, (part == "shadow" ? Matrix::move(-pose.step, 0) : whole) * part_place(part, pose)});
    return pose_;
}

} // namespace window
