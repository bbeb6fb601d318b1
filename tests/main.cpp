#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/save_file.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <unistd.h>

// The font library keeps its tables until the program ends.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }

namespace {

// No test inherits the log, the dice, the saves or the assets of the one that happens to run before it.
class FreshStart : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override
    {
        engine::clear_log();
        engine::seed_random(1);
        engine::set_save_folder(saves_.string());
        if (engine::asset_folder() != ASSET_FOLDER)
            engine::set_asset_folder(ASSET_FOLDER);
    }
    void OnTestEnd(const testing::TestInfo&) override { std::filesystem::remove_all(saves_); }

    const std::filesystem::path saves_ = std::filesystem::temp_directory_path() / ("saves" + std::to_string(getpid()));
};

} // namespace

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    engine::print_no_log();
    testing::UnitTest::GetInstance()->listeners().Append(new FreshStart);
    return RUN_ALL_TESTS();
}
