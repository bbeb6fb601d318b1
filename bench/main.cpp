#include "engine/log.h"
#include "engine/resources.h"

#include <benchmark/benchmark.h>

int main(int argc, char** argv)
{
    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
