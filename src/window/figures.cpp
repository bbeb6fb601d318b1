#include "window/figures.h"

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

// Where each part is held, and how far it turns or moves.
struct Pose {
    float lean = 0, step = 0, hop = 0;  // of the whole figure: degrees, units to the left, units up
    float stretch = 0;                  // of the body, upwards
    float head = 0, prop = 0, back = 0; // degrees
    float size = 1;
};

struct Joint {
    std::string_view part;
    Vec2 at;
};
constexpr Vec2 ground{0, -262};
constexpr Joint joints[] = {
    {"head", {0, -50}}, {"prop", {-80, -70}}, {"frontArm", {-80, -70}}, {"backArm", {90, -60}}, {"wings", {0, -40}}};

float smooth(float from, float to, float t)
{
    float x = std::clamp((t - from) / (to - from), 0.0f, 1.0f);
    return x * x * (3 - 2 * x);
}

// Rises until `top`, then falls.
float peak(float from, float top, float to, float t) { return smooth(from, top, t) * (1 - smooth(top, to, t)); }

void breathe(Pose& pose, float seconds)
{
    float swing = std::sin(seconds * two_pi / 1.8f);
    pose.stretch = 0.015f + 0.015f * swing;
    pose.head = 1.5f * std::sin((seconds - 0.15f) * two_pi / 1.8f);
    pose.prop = 4 * std::sin((seconds - 0.3f) * two_pi / 1.8f);
    pose.back = -2 * swing;
}

// Leans back, lunges with the prop swinging, hits at 45 % of the clip, and slides home.
void strike(Pose& pose, float t)
{
    pose.lean = -8 * peak(0, 0.2f, 0.4f, t) + 10 * peak(0.25f, 0.45f, 0.8f, t);
    pose.step = 260 * peak(0.2f, 0.45f, 1, t);
    pose.prop = -50 * peak(0, 0.22f, 0.4f, t) + 70 * peak(0.25f, 0.45f, 0.85f, t);
    pose.head = 6 * peak(0.2f, 0.45f, 0.9f, t);
}

void throw_prop(Pose& pose, float t)
{
    pose.lean = -10 * peak(0, 0.25f, 0.45f, t) + 8 * peak(0.3f, 0.45f, 0.8f, t);
    pose.prop = -60 * peak(0, 0.25f, 0.42f, t) + 60 * peak(0.3f, 0.47f, 0.9f, t);
}

void ultimate(Pose& pose, float t)
{
    float up = peak(0, 0.35f, 1, t);
    pose.size = 1 + 0.25f * up;
    pose.hop = 60 * up;
    pose.prop = 80 * std::sin(t * two_pi) * up;
    pose.head = -8 * up;
}

void cheer(Pose& pose, float seconds)
{
    pose.hop = 90 * std::abs(std::sin(seconds * two_pi / 1.07f));
    pose.prop = 30 * std::sin(seconds * two_pi / 0.53f);
}

bool has_event(const engine::Clip& clip, std::string_view name)
{
    return std::any_of(
        clip.events.begin(), clip.events.end(), [&](const engine::ClipEvent& e) { return e.name.starts_with(name); });
}

Pose pose_of(const engine::Skeleton& skeleton, float seconds)
{
    Pose pose;
    breathe(pose, seconds);
    std::string_view name = skeleton.current();
    const engine::Clip* clip = skeleton.data->find(name);
    if (!clip || clip->seconds <= 0)
        return pose;
    float t = std::clamp(skeleton.clip_time() / clip->seconds, 0.0f, 1.0f);
    auto says = [&](std::string_view word) { return name.find(word) != name.npos; };
    if (says("GongJi00") || says("DaiJi"))
        return pose;
    if (says("GongJi"))
        has_event(*clip, "TouZhi") || has_event(*clip, "TanShe") ? throw_prop(pose, t) : strike(pose, t);
    else if (says("DaZhao") || says("BeiDong"))
        ultimate(pose, t);
    else if (says("ShengLi") || says("GaoXing") || says("FanZhi"))
        cheer(pose, skeleton.clip_time());
    return pose;
}

Matrix around(Vec2 joint, const Matrix& change)
{
    return Matrix::move(joint.x, joint.y) * change * Matrix::move(-joint.x, -joint.y);
}

Matrix part_place(std::string_view part, const Pose& pose)
{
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
    return around(ground, Matrix::scale(1 - pose.stretch * 0.5f, 1 + pose.stretch)) * turned;
}

} // namespace

const Figures::Figure& Figures::figure(const std::string& name)
{
    auto [found, is_new] = figures_.try_emplace(name);
    if (!is_new)
        return found->second;
    std::vector<std::pair<std::string, engine::Picture>> parts;
    for (engine::Shape shape : figure_of(name)) {
        std::string part = std::exchange(shape.part, {});
        if (parts.empty() || parts.back().first != part)
            parts.emplace_back(part, engine::Picture());
        parts.back().second.add(std::move(shape));
    }
    for (auto& [part, picture] : parts)
        found->second.parts.emplace_back(part, Stamp(std::move(picture)));
    return found->second;
}

const std::vector<Figures::Part>& Figures::pose(const engine::Skeleton& skeleton, double seconds)
{
    pose_.clear();
    if (!skeleton.data || skeleton.data->name.empty())
        return pose_;
    // Neighbours do not breathe in step.
    Pose pose =
        pose_of(skeleton, float(std::fmod(seconds * double(skeleton.time_scale), 1800)) + float(skeleton.data->name.size()));
    Matrix whole =
        Matrix::move(-pose.step, pose.hop) * around(ground, Matrix::turn(pose.lean) * Matrix::scale(pose.size, pose.size));
    for (const auto& [part, stamp] : figure(skeleton.data->name).parts)
        pose_.push_back({&stamp, (part == "shadow" ? Matrix::move(-pose.step, 0) : whole) * part_place(part, pose)});
    return pose_;
}

} // namespace window
