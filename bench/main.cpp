/*
 * Runs the registered benchmarks on SDL's dummy devices, except where the environment already
 * names a driver.
 */
#include "engine/log.h"
#include "engine/resources.h"

#include <benchmark/benchmark.h>

#include <cstdlib>

int main(int argc, char** argv)
{
    engine::set_asset_folder(ASSET_FOLDER);
    engine::print_no_log();
    for (const char* devices : {"SDL_VIDEODRIVER", "SDL_AUDIODRIVER"})
        setenv(devices, "dummy", 0);
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
