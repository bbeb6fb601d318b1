#include "attributes/hero.h"
#include "engine/world.h"
#include "scene/scene.h"
#include "window/scene_view.h"

#include <benchmark/benchmark.h>

namespace {

// The first arena with both fighters striking, all bars and numbers changing, and the HUD around it.
struct Fight {
    Fight()
    {
        scene.lobby_screen.active = scene.login.active = false;
        scene.staging.选人页面.active = false;
        scene.places.镜头控制切换.唯一镜头.position = {1000, 150, -480};
        int side = 0;
        for (const char* hero : {"翼", "恶将"}) {
            auto& fighter = scene.fighter(side++);
            fighter.角色_spine动画.data = &读取角色信息(hero).角色Spine;
            fighter.角色_spine动画.play("VKR_GongJi01", true);
        }
        for (auto& entry : scene.hud.角色匹配栏总控制.简化版角色头像控制)
            entry.玩家游戏名称.text = "寒冰茅庐", entry.金币.text = "320", entry.排序数字.text = "47";
    }
    void strike()
    {
        ++blows;
        for (int side = 0; side < 2; ++side) {
            auto& fighter = scene.fighter(side);
            fighter._当前生命值.text = std::to_string(1000 - blows % 900);
            fighter._当前生命值表现.fill = 1 - float(blows % 900) / 1000;
            fighter._当前能量值表现.fill = float(blows % 100) / 100;
        }
    }

    engine::World world;
    Scene& scene = world.create<Scene>("场景");
    int blows = 0;
};

void DrawnFrameOfAFight(benchmark::State& state)
{
    Fight fight;
    window::Canvas canvas(int(state.range(0)), int(state.range(1)));
    window::SceneView view(canvas);
    for (auto _ : state) {
        fight.world.frame(1.0 / 60);
        if (fight.blows++ % 6 == 0)
            fight.strike();
        view.draw(fight.scene, engine::now());
    }
}
BENCHMARK(DrawnFrameOfAFight)->Args({1280, 720})->Args({1920, 1080})->Unit(benchmark::kMillisecond);

} // namespace
