// What is heard: the shipped sounds, and sources and one-shots in the mixer.

#include "engine/log.h"
#include "engine/resources.h"
#include "engine/save_file.h"
#include "engine/world.h"
#include "window/speaker.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <numeric>
#include <set>

namespace {

using window::sample_rate, window::Wave;

// The music counts up from 0, so a sample says where it stands; the click is flat and short.
struct Mixing : testing::Test {
    engine::World world;
    engine::AudioSource &music = world.create<engine::AudioSource>("music"),
                        &effects = world.create<engine::AudioSource>("effects");
    engine::AudioClip ramp{"音乐/大厅"}, click{"音效/点击"};
    // Makes waves by recipe: "click" gives 100 samples of 1000, any other 10000 samples from 0 to
    // 9999, which an INT16 sample can hold.
    window::Mixer mixer{[](const engine::SoundOrigin& origin) {
        Wave wave(origin.recipe != "click" ? 10000 : 100, 1000);
        if (origin.recipe != "click")
            std::iota(wave.begin(), wave.end(), 0);
        return wave;
    }};

    Mixing()
    {
        // The shots lie outside the world of this test, so what an earlier test left there is
        // taken out first.
        engine::take_shots();
        music.clip = &ramp;
        music.loop = true;
        effects.clip = &click;
    }
    // The last of so many further samples.
    float after(std::size_t samples)
    {
        // The mixer learns what sources and shots are doing only in follow(). Waiting for the
        // waves before mix() keeps a wave that is not ready from being missing in the output.
        mixer.follow();
        mixer.wait_for_waves();
        std::vector<float> output(samples);
        mixer.mix(output);
        // The mixer gives floats as parts of full scale; this turns them back into the ramp's
        // whole numbers.
        return std::round(output.back() * INT16_MAX);
    }
};

std::set<std::string> shipped_recipes()
{
    const engine::json::Document index(*engine::load_text("sounds.json"));
    std::set<std::string> recipes;
    for (int i = 0; i < index.root().size(); ++i) {
        const engine::json::Value entry = index.root().value_at(i);
        // An entry is either one recipe or a list of them.
        if (entry.kind() == engine::json::Value::string)
            recipes.emplace(entry.text());
        else
            for (int k = 0; k < entry.size(); ++k)
                recipes.emplace(entry.at(k).text());
    }
    // An empty recipe stands for silence, so there is nothing to make.
    recipes.erase("");
    return recipes;
}

} // namespace

TEST_F(Mixing, OtherSoundsLeaveTheMusicAlone)
{
    effects.play();
    after(1000);
    music.play();
    after(1000);
    effects.play();
    for (int coin = 0; coin < 20; ++coin)
        engine::play_at(&click, 1);
    // The music has given samples 0 to 999, so the next one is 1000. The source's click and the
    // twenty shots together add 1000 once, not 21 times.
    EXPECT_EQ(after(1), 1000 + 1000); // and one click stands for all that come together
    EXPECT_EQ(after(1000), 2000);
    // 10000 samples are one full round of the ramp, so it ends where it began.
    EXPECT_EQ(after(10000), 2000);
    music.stop();
    EXPECT_EQ(after(1000), 0);
}

TEST_F(Mixing, ASourceIsHeardAtItsPlacePitchAndVolume)
{
    music.play();
    music.set_time(15000.0f / sample_rate); // once round, and half
    EXPECT_EQ(after(1), 5000);
    music.pitch = 2;
    music.volume = 0.5f;
    // The next position is 5001 and each sample now goes on by 2, so the thousandth stands at
    // 6999. Half of that is 3499.5, which rounds up to 3500, hence the + 1.
    EXPECT_EQ(after(1000), (5001 + 2 * 999 + 1) / 2);
    // The music goes on with the new clip without another play(). The click has only 100 samples,
    // but the source loops, so 1000 at half volume is still heard after 1000 more.
    music.clip = &click;
    after(1);
    EXPECT_EQ(after(1000), 500);
}

TEST(Sounds, EveryShippedRecipeCanBeMade)
{
    // Each sound and tune once: a recipe only puts them together.
    const auto& synth = *engine::load<window::Synth>("synth");
    std::set<std::string> names;
    for (const std::string& recipe : shipped_recipes()) {
        std::istringstream words(recipe);
        // Cuts off what modifies a sound, so that "tune+12" leaves "tune".
        for (std::string word; words >> word;)
            names.insert(word.substr(0, word.find_first_of("+-@*")));
    }
    for (const std::string& name : names) {
        const Wave wave = synth.make(name);
        EXPECT_GT(std::ranges::max(wave), INT16_MAX / 20) << name;
        // A tune's last sample is held against its first, as when it goes round; a sound's against
        // silence.
        const int jump = synth.tunes.contains(name) ? wave.back() - wave.front() : wave.back();
        EXPECT_LT(std::abs(jump), INT16_MAX / 20) << name << " ends with a click";
    }
    EXPECT_THROW(synth.make("click nonsense"), std::runtime_error);
}

TEST(Sounds, ATuneFillsItsBarsWithItsDegrees)
{
    const std::string score = R"({"sounds": {"tone": [{"fade": 0}]}, "tunes": {"tune": {"tempo": 30, "steps": 2, "bars": 1,
        "scale": [0, 2, 4, 5, 7, 9, 11], "parts": [{"sound": "tone", "notes": "1 5,"}]}}})";
    window::Synth synth;
    ASSERT_TRUE(engine::read_json(score, synth));
    // +12 semitones lift the first degree from 440 to 880 hertz. The fifth is 7 semitones above,
    // about 1319, and its comma takes it an octave down to 659.
    const Wave wave = synth.make("tune+12");
    ASSERT_EQ(wave.size(), 2u * sample_rate);
    const auto hertz = [&](int second) {
        int rises = 0;
        // Counts for half a second from the middle part of a note, away from where it begins and
        // ends. Each rise through zero is one wave, so twice their number is the frequency, in
        // steps of 2.
        for (int i = second * sample_rate + sample_rate / 3, end = i + sample_rate / 2; i < end; ++i)
            rises += wave[std::size_t(i)] < 0 && wave[std::size_t(i) + 1] >= 0;
        return 2 * rises;
    };
    EXPECT_NEAR(hertz(0), 880, 3);
    EXPECT_NEAR(hertz(1), 659, 3);
}

TEST(Sounds, AFileIsPlayedInPlaceOfTheRecipe)
{
    namespace fs = std::filesystem;
    const fs::path folder = engine::save_folder();
    fs::create_directories(folder / "voice");
    // "list" gives list0 and list1, and "voice/" speaks for whatever name begins so. Hence
    // voice/goodbye is silent without a complaint, while list2 is unknown and logs one line.
    std::ofstream(folder / "sounds.json") << R"({"made": "click", "list": ["click", ""], "voice/": ""})";
    // A tenth of a second at half the rate, in one channel of 8 bits.
    const std::uint32_t rate = sample_rate / 2, length = rate / 10;
    const std::uint32_t header[] = {
        0x46464952, 36 + length, 0x45564157, 0x20746d66, 16, 0x10001, rate, rate, 0x80001, 0x61746164, length};
    // The stream is a temporary, so the file is closed and complete at the end of this statement,
    // before anything loads it.
    std::ofstream(folder / "voice/hello.wav", std::ios::binary).write(reinterpret_cast<const char*>(header), sizeof header)
        << std::string(length, char(192));
    engine::set_asset_folder(folder);

    EXPECT_EQ(engine::origin_of("list0")->recipe, "click");
    for (const char* silent : {"list1", "voice/goodbye"})
        EXPECT_EQ(engine::load<engine::AudioClip>(silent), nullptr);
    EXPECT_TRUE(engine::log_lines().empty());
    EXPECT_EQ(engine::load<engine::AudioClip>("list2"), nullptr);
    EXPECT_EQ(engine::log_lines().size(), 1u);

    // SDL reads this when the audio starts, so it has to be set before the Speaker is made.
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    const Wave wave = window::Speaker().wave_of(*engine::origin_of("voice/hello"));
    // At twice the file's rate, a tenth of a second is sample_rate / 10 samples; converting may
    // cost or add a few.
    EXPECT_NEAR(double(wave.size()), sample_rate / 10, 50);
    // In 8 bits silence is 128, so 192 is 64 of 128 above it, half of full scale.
    EXPECT_NEAR(wave.at(2000), INT16_MAX / 2, 500);
}
