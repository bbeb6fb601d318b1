#pragma once
// Sounds by their resource path, at a share of the effect volume.

#include "engine/resources.h"
#include "match/hub.h"

// One at a time: a new one cuts the last.
inline void 播放界面音效(const engine::AudioClip* clip, float share = 1)
{
    调用脚本::单独播放音效(调用脚本::音效声音大小 * share, clip);
}
inline void 播放界面音效(const std::string& path, float share = 1) { 播放界面音效(engine::load<engine::AudioClip>(path), share); }

// These overlap.
inline void 播放场景音效(const engine::AudioClip* clip, float share = 1)
{
    engine::play_at(clip, 调用脚本::音效声音大小 * share);
}
inline void 播放场景音效(const std::string& path, float share = 1) { 播放场景音效(engine::load<engine::AudioClip>(path), share); }

// The clip of this path, or a random one of "path0", "path1" and so on; none where there is none.
const engine::AudioClip* 随机音效(const std::string& path);
