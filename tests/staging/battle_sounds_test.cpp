// Which sounds a fight asks for.

#include "../battle/fight.h"

#include "engine/sound.h"
#include "staging/battle_sounds.h"

#include <set>

namespace {

struct BattleSounds : Fight {
    VKR_角色战斗音效调用& bank = *one.角色战斗音效调用;

    // The paths since the last call, without the number of the take.
    static std::string heard()
    {
        std::string paths;
        for (const engine::Shot& shot : engine::take_shots())
            paths += shot.clip->path.substr(0, shot.clip->path.size() - 1);
        return paths;
    }
};

} // namespace

TEST_F(BattleSounds, AHitSoundsLikeWeaponOrBody)
{
    // The same 苍 sounds of metal on 骑士长, of water on 水人 and of nothing on 黛丝, so there the
    // target's body decides. 镰刀人 keeps his blade even on 骑士长.
    const struct {
        const char *攻击者, *目标, *声音;
    } table[] = {
        {"镰刀人", "骑士长", "音效/命中/锋刃"},
        {"翼", "黛丝", "音效/命中/弓箭"},
        {"苍", "骑士长", "音效/命中/金属"},
        {"苍", "水人", "音效/命中/水"},
        {"苍", "黛丝", ""},
    };
    // Throws away whatever the set-up asked for, so that the first row hears its own hit alone.
    heard();
    for (auto& row : table) {
        bank.播放普通攻击命中音效(row.攻击者, row.目标);
        EXPECT_EQ(heard(), row.声音);
    }
    bank.播放音效("没有的技能");
    EXPECT_EQ(heard(), "");
}

TEST_F(BattleSounds, EveryHeroHasAnUltimateOfItsOwn)
{
    std::set<std::string> recipes;
    for (const std::string& hero : governor.玩家可以选择角色名称)
        for (const char* stage : {"/4", "/5"}) {
            // The insertion fails on a recipe already in the set, so neither two heroes nor the
            // two stages of one hero may share a recipe.
            const engine::SoundOrigin* origin = engine::origin_of("音效/角色/" + hero + stage);
            ASSERT_TRUE(origin) << hero;
            EXPECT_TRUE(recipes.insert(origin->recipe).second) << hero;
        }
}

TEST_F(BattleSounds, MusicPlaysFromTheStart)
{
    EXPECT_TRUE(governor.控制背景音乐大小->playing() && governor.控制背景音乐大小->clip);
}
