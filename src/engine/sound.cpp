/*
 * Keeps sound as a clock: a source reckons its place from real time, and started sources and
 * one-shots wait in two lists until they are taken, which empties the lists.
 */
#include "engine/sound.h"

#include "engine/world.h"

namespace engine {

namespace {

constexpr std::size_t kept_shots = 64;
std::vector<Shot> waiting_shots;
std::vector<Link<AudioSource>> started_sources;

void announce(AudioSource& source)
{
    // Drops dead links and this source's earlier entry, so it stands in the list once.
    std::erase_if(started_sources, [&](const auto& other) { return !other || other == &source; });
    started_sources.emplace_back(source);
}

} // namespace

void AudioSource::play()
{
    playing_ = true;
    set_time(0);
    ++plays;
}

void AudioSource::pause()
{
    // Must come before playing_ turns false, or time() would leave out the running part.
    offset_ = double(time());
    playing_ = false;
}

void AudioSource::stop()
{
    offset_ = 0;
    playing_ = false;
}

// Offset 2 and 3 real seconds at pitch 1.5 give 6.5.
float AudioSource::time() const { return float(offset_ + (playing_ ? (real_now() - since_) * double(pitch) : 0)); }

void AudioSource::set_time(float seconds)
{
    offset_ = double(seconds);
    since_ = real_now();
    announce(*this);
}

std::vector<Link<AudioSource>> take_started_sources() { return std::exchange(started_sources, {}); }

void play_at(const AudioClip* clip, float volume)
{
    if (clip && waiting_shots.size() < kept_shots)
        waiting_shots.push_back({clip, volume});
}

const std::vector<Shot>& shots() { return waiting_shots; }
std::vector<Shot> take_shots() { return std::exchange(waiting_shots, {}); }

} // namespace engine
