#include "window/synth.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <random>

namespace window {

namespace {

using Sound = std::vector<float>;
constexpr float two_pi = 2 * std::numbers::pi_v<float>;

float pitch(int half_tones_from_a) { return 440 * std::exp2(float(half_tones_from_a) / 12); }

// A plucked string of wood: a few overtones that die away quickly.
void pluck(Sound& to, float start, float frequency, float seconds, float loudness)
{
    std::size_t begin = std::size_t(start * sample_rate), length = std::size_t(seconds * sample_rate);
    for (std::size_t i = 0; i < length && !to.empty(); ++i) {
        float t = float(i) / sample_rate, fade = std::exp(-5 * t / seconds) * std::min(1.0f, t * 300);
        float wave = std::sin(two_pi * frequency * t) + 0.35f * std::sin(two_pi * 2 * frequency * t) * std::exp(-8 * t)
            + 0.15f * std::sin(two_pi * 3 * frequency * t) * std::exp(-14 * t);
        to[(begin + i) % to.size()] += wave * fade * loudness; // the end of music rings on in its beginning
    }
}

// A breath of air that begins bright or dull.
void hiss(Sound& to, float start, float seconds, float loudness, float bright)
{
    std::minstd_rand random(7);
    float last = 0;
    for (std::size_t i = 0; i < std::size_t(seconds * sample_rate); ++i) {
        std::size_t at = std::size_t(start * sample_rate) + i;
        if (at >= to.size())
            return;
        float share = float(i) / (seconds * sample_rate);
        float noise = float(random()) / float(std::minstd_rand::max()) * 2 - 1;
        last += (noise - last) * bright * (1 - 0.7f * share);
        to[at] += last * std::sin(share * two_pi / 2) * loudness;
    }
}

// Five tones that go with each other in any order.
constexpr int scale[] = {0, 2, 4, 7, 9};

void tune(Sound& to, float seconds, std::minstd_rand& random)
{
    int beats = std::max(8, int(seconds / 0.28f) / 8 * 8), step = 5, key = -12 + int(random() % 5);
    float beat = seconds / float(beats);
    for (int i = 0; i < beats; ++i) {
        if (i % 8 == 0)
            pluck(to, float(i) * beat, pitch(key - 12 + scale[random() % 3]), beat * 7, 0.16f);
        if (i % 4 == 2)
            hiss(to, float(i) * beat, 0.05f, 0.08f, 0.9f);
        if (random() % 8 > 5)
            continue;
        step = std::clamp(step + int(random() % 5) - 2, 0, 9);
        pluck(to, float(i) * beat, pitch(key + 12 * (step / 5) + scale[step % 5]), beat * 3, 0.13f);
    }
}

void notes(Sound& to, std::initializer_list<int> half_tones, float apart, float loudness = 0.3f)
{
    float at = 0;
    for (int tone : half_tones) {
        pluck(to, at, pitch(tone), 0.35f, loudness);
        at += apart;
    }
}

void thump(Sound& to, float frequency)
{
    pluck(to, 0, frequency, 0.2f, 0.6f);
    hiss(to, 0, 0.09f, 0.5f, 0.6f);
}

} // namespace

std::vector<std::int16_t> synthesise(const std::string& path, float seconds)
{
    Sound sound(std::size_t(std::max(seconds, 0.1f) * sample_rate));
    std::minstd_rand random(unsigned(std::hash<std::string>()(path)) | 1);
    auto says = [&](auto... words) { return ((path.find(words) != path.npos) || ...); };
    if (says("音乐"))
        tune(sound, seconds, random);
    else if (says("错误", "失败", "淘汰"))
        notes(sound, {-5, -9}, 0.12f);
    else if (says("胜利", "完成", "升级", "奖励", "获得"))
        notes(sound, {0, 4, 7, 12}, 0.09f);
    else if (says("金币", "购买"))
        notes(sound, {14, 19}, 0.06f);
    else if (says("命中", "受伤", "打击", "攻击", "斩", "爆"))
        thump(sound, 90 + float(random() % 60));
    else if (says("挥舞", "投掷", "闪避", "翻", "刷新"))
        hiss(sound, 0, 0.22f, 0.7f, 0.5f);
    else if (says("点击", "取消", "UI", "按钮"))
        notes(sound, {7}, 0, 0.22f);
    else
        notes(sound, {int(random() % 12), int(random() % 12) + 3}, 0.08f, 0.2f);
    std::vector<std::int16_t> samples(sound.size());
    std::transform(
        sound.begin(), sound.end(), samples.begin(), [](float s) { return std::int16_t(std::clamp(s, -1.0f, 1.0f) * 32000); });
    return samples;
}

} // namespace window
