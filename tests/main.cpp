#include "engine/log.h"
#include "engine/resources.h"

#include <gtest/gtest.h>

// The font library keeps its tables until the program ends.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }

int main(int argc, char** argv)
{
    testing::InitGoogleTest(&argc, argv);
    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    return RUN_ALL_TESTS();
}
