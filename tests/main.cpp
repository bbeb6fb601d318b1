#include "engine/log.h"
#include "engine/resources.h"
#include "engine/save_file.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <unistd.h>

// The font library keeps its tables until the program ends.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    const auto saves = std::filesystem::temp_directory_path() / ("saves" + std::to_string(getpid()));
    engine::set_save_folder(saves.string());
    const int result = RUN_ALL_TESTS();
    std::filesystem::remove_all(saves);
    return result;
}
