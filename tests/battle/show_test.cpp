/*
 * Sets off single moments of a fight and checks what a player would see of them: nodes, words,
 * places, colours and poses. The fixture watches the first arena and finds effects by name among
 * the active children of a node, so an effect that has ended counts as gone. Tests call the
 * presenter directly or let a blow, a stun or an animation event reach it, then let the world run
 * for a while before they look. Where a node alone does not tell enough, the drawing classes of
 * the window work out the figure, sparks or frame, and the result is measured.
 */
#include "attributes/hero.h"
#include "battle/presenter_table.h"
#include "engine/clip_particles.h"
#include "engine/layout.h"
#include "engine/resources.h"
#include "fight.h"
#include "window/figures.h"
#include "window/scene_view.h"
#include "window/sparks.h"

// What is seen of a fight.
struct Show : Fight {
    // The first fighter's presenter shows effects for both sides; the side is passed to it as 1 or
    // 2.
    VKR_控制弹道攻击脚本& presenter = *one.弹道控制脚本;

    Show() { governor.当前是在场地几页面 = 1; }

    // Only direct children are searched, not the whole tree below the parent.
    std::vector<engine::Node*> named(const engine::Node& parent, std::string_view name) const
    {
        std::vector<engine::Node*> found;
        for (engine::Node* child : parent.children)
            if (child->active && child->name == name)
                found.push_back(child);
        return found;
    }
    // Where its parts are drawn now.
    std::vector<engine::Matrix> pose(const engine::Skeleton& figure)
    {
        std::vector<engine::Matrix> places;
        for (const auto& part : figures.pose(figure, 0))
            places.push_back(part.place);
        return places;
    }
    window::Figures figures;
};

TEST_F(Show, EveryEffectProjectileAndUltimateHasAStyleOfItsOwn)
{
    stand();
    for (int side : {1, 2}) {
        for (const auto& row : 技能特效表) {
            const auto& key = row.名目;
            // A negative school marks a row that is named by its skill text; for the others the
            // name is looked up from the card's two numbers.
            const std::string name = key.流派 < 0 ? std::string(key.技能) : presenter.卡牌名称->_返回名称(key.流派, key.技能几);
            presenter.角色技能演示(side, row.方式.角色.empty() ? "3" : row.方式.角色, name);
        }
        for (const auto& row : 弹道表)
            presenter.弹道目标到目标(side, row.名称, 0.5f);
    }
    const auto& styles = window::particle_styles();
    int effects = 0;
    // The walk takes in inactive nodes as well, so effects that are already over are checked too.
    // It is a std::function because the lambda has to call itself.
    const std::function<void(const engine::Node&)> check = [&](const engine::Node& node) {
        if (auto* system = dynamic_cast<const engine::Particles*>(&node)) {
            EXPECT_TRUE(styles.contains(system->style.empty() && node.look ? node.look->particles : system->style)) << node.name;
            ++effects;
        }
        for (const engine::Node* child : node.children)
            check(*child);
    };
    check(scene.arenas[0]);
    // Without this the test would also pass if the walk found hardly any particles.
    EXPECT_GT(effects, int(技能特效表.size()));
    for (const std::string& hero : governor.玩家可以选择角色名称) {
        EXPECT_TRUE(styles.contains(hero + "/大招命中")) << hero;
        for (const auto& clip : 读取角色信息(hero).角色Spine.clips)
            if (clip.name.starts_with("VKR_DaZhao")) {
                // The first ten characters are the prefix, so VKR_DaZhao02 would ask for the style
                // that ends in 大招02.
                EXPECT_TRUE(styles.contains(hero + "/大招" + clip.name.substr(10))) << hero << clip.name;
            }
    }
}

TEST_F(Show, AnUltimatesMomentKeepsStepWithItsClipAndEndsWithIt)
{
    stand("苍");
    one.角色_spine动画.time_scale = 2;
    one.角色释放大招通用();
    world.run(0.3, 0.02);
    const auto shown = named(presenter, "大招时刻");
    ASSERT_EQ(shown.size(), 1u);
    const auto& moment = static_cast<const engine::ClipParticles&>(*shown[0]);
    window::Sparks sparks;
    // At double speed 0.3 s of the world are 0.6 s of the clip. One frame of 0.02 s counts 0.04
    // there, which the tolerance of 0.05 covers.
    EXPECT_NEAR(moment.age(), 0.6, 0.05);
    EXPECT_FALSE(sparks.of(moment, 0).empty());
    one.释加眩晕控制(1.5f, 10, "test", -1, -1);
    EXPECT_TRUE(sparks.of(moment, 0).empty()) << "a stun breaks it off";
    one.角色释放大招通用();
    EXPECT_EQ(named(presenter, "大招时刻").size(), 1u) << "the next cast does not begin the last one anew";
}

TEST_F(Show, EffectsStandOnTheRightSideAndWordsAreNeverMirrored)
{
    struct Case {
        int side;
        const char *text, *skill, *effect;
        float x, width;
    };
    stand();
    // A negative width means mirrored. On side 2 刃铠技能特效 is turned round, while 连续施法提示 keeps a
    // positive width because it bears words.
    for (const Case& c : {Case{1, "", "绯红", "绯红技能特效", -350, 1}, {2, "", "刃铠", "刃铠技能特效", -350, -1},
             {2, "3", "连续施法", "连续施法提示", -350, 1}, {1, "", "冲击特效", "冲击特效_右", 450, -1},
             {2, "", "冲击特效", "冲击特效_左", -300, 1}, {1, "大主教", "坚守铠甲", "坚守状态特效", 500, 1.8f}}) {
        presenter.角色技能演示(c.side, c.text, c.skill);
        const auto shown = named(presenter, c.effect);
        ASSERT_EQ(shown.size(), 1u) << c.effect;
        EXPECT_EQ(shown[0]->position.x, c.x) << c.effect;
        EXPECT_FLOAT_EQ(shown[0]->scale.x, c.width) << c.effect;
    }
    // None of these texts is a pair of numbers, so each must be passed over without showing the
    // effect.
    for (const char* malformed : {"a,7", "1,2,3", "1", ""})
        presenter.角色技能演示(1, malformed, "克苏鲁之眼废除卡");
    EXPECT_TRUE(named(presenter, "克苏鲁之眼废除卡").empty());
}

TEST_F(Show, ABurstGoesAlongWithTheFighterThatItHits)
{
    stand("镰刀人", "苍");
    presenter.招式(1, "普攻");
    window::Canvas canvas(320, 180);
    window::SceneView view(canvas);
    // With nothing but the presenter drawn, the first item of the first sheet is the burst.
    view.show_only(&presenter);
    const auto burst = [&] {
        view.look(scene, engine::now());
        return view.frame().sheets.at(0).items.at(0).place.x;
    };
    // The clip is moved straight to 45 % of its length, where the body is far from its place,
    // without letting time pass for the burst.
    const auto lunge = [](VKR_战斗UI控制角色& unit) {
        unit.角色_spine动画.play("VKR_GongJi01", false);
        unit.角色_spine动画.skip_to(unit.角色_spine动画.clip_seconds("VKR_GongJi01") * 0.45f);
    };
    const float home = burst();
    lunge(one);
    EXPECT_NEAR(burst(), home, 30) << "it is the victim's";
    lunge(two);
    EXPECT_GT(burst(), home + 120);

    // So does the end of a summon's ray, while the summon stays.
    auto& summon = one.宠物[0];
    summon.宠物初始化(500, VKR_召唤单位控制::激光奴仆, 10, 10);
    // Stopping the growth leaves the summon at the size it had reached, so the full scale is then
    // set by hand.
    engine::kill_tweens(summon); // it is full-grown
    summon.scale = {1, 1, 1};
    int number = 0;
    summon.召唤宠物.on_event("ShangHai", number);
    auto& ray = summon.特殊召唤激光特效调用;
    view.show_only(&ray);
    const auto ends = [&] {
        view.look(scene, engine::now());
        // The ray is found by its node, as its rank among the items is not fixed. Its picture runs
        // from -50 to 50 along x, so these two points are its ends.
        const auto& stroke = *std::ranges::find(view.frame().sheets.at(0).items, &ray.激光, &window::Item::node);
        return std::pair(stroke.place * engine::Vec2{-50, 0}, stroke.place * engine::Vec2{50, 0});
    };
    // The victim is still in its lunge here; the second measurement follows once it is back at the
    // start of its clip.
    const auto [from, to] = ends();
    two.角色_spine动画.skip_to(0);
    const auto [from_home, to_home] = ends();
    EXPECT_NEAR(from.x, from_home.x, 1);
    EXPECT_GT(to.x, to_home.x + 120);
}

TEST_F(Show, AnEffectThatIsAskedForAgainAndAgainShowsOncePerSide)
{
    stand();
    // Thirty requests in 3 s, by turns for each side, may leave no more than one node per side.
    for (int i = 0; i < 30; ++i) {
        presenter.角色技能演示(1 + i % 2, "", "绯红");
        world.run(0.1, 0.02);
    }
    EXPECT_EQ(named(presenter, "绯红技能特效").size(), 2u);
}

TEST_F(Show, NumbersLieNeitherOnEachOtherNorOnTheFace)
{
    auto& numbers = *one.掉血演示控制;
    for (float growth : {1.0f, 1.4f}) {
        one.角色_spine动画.bearing.growth = growth;
        // The height of the face rises with the figure: 135 at growth 1 and about 318 at 1.4. A
        // number has to be over 200 to the side or over 200 above that.
        const float face = -322 + 457 * growth;
        for (int i = 0; i < 60; ++i) {
            world.run(0.04, 0.02);
            numbers.玩家掉血("物理", 173, i % 5 == 4);
            const auto shown = named(numbers, "普通伤害");
            // Keeps the numbers from passing the test by simply not being shown: from the second
            // blow on, at least two must be visible.
            ASSERT_GE(shown.size(), std::size_t(std::min(i + 1, 2)));
            for (const engine::Node* a : shown) {
                ASSERT_TRUE(std::abs(a->position.x) > 200 || a->position.y > face + 200) << growth;
                // A critical hit has a taller text, so the next number above it must keep 200 away
                // instead of 80.
                const float above = static_cast<const engine::Text*>(a)->text.starts_with("<size=18>Critical") ? 200 : 80;
                for (const engine::Node* b : shown) {
                    const engine::Vec3 apart = b->position - a->position;
                    ASSERT_TRUE(a == b || std::abs(apart.x) > 185 || apart.y > above || apart.y < -80) << growth;
                }
            }
        }
        world.run(1, 0.02);
        EXPECT_TRUE(named(numbers, "普通伤害").empty());
    }
}

TEST_F(Show, WordsBesideAFighterAreInThePlayersLanguage)
{
    stand();
    governor.当前设置语言编号 = 1;
    // The gourd blocks hits from 100 on, so the 300 below sets off both words.
    one.保护葫芦 = 1;
    one.角色受伤(300, "物理", "普攻", -1, -1);
    const auto shown = named(*one.掉血演示控制, "浅色伤害");
    ASSERT_EQ(shown.size(), 1u);
    EXPECT_EQ(static_cast<engine::Text*>(shown[0])->text, "Immune");
    EXPECT_EQ(one.装备效果提示控制->提示控制数量[0].装备显示数据内容.text, "Blocked");
}

TEST_F(Show, AComboCountsTheBlowsOfTwoSeconds)
{
    stand();
    auto& combo = *one.连击次数显示控制;
    // The two blows that count are the first and the last, 1.8 s apart and so still one combo. The
    // loop ends 0.6 s after the last, and 1.5 s more make 2.1 s, which closes it.
    for (const auto& [kind, skill] : {std::pair{"物理", "普攻"}, {"中毒", "中毒"}, {"物理", "宠物攻击"}, {"法术", "旋刃"}}) {
        two.角色受伤(10, kind, skill, -1, -1);
        world.run(0.6, 0.02);
    }
    EXPECT_EQ(combo.连击次数.text, "2") << "neither poison nor a summon counts";
    EXPECT_TRUE(combo.显示.active);
    world.run(1.5, 0.02);
    EXPECT_FALSE(combo.显示.active);
    EXPECT_EQ(combo.当前连击次数, 0);
}

TEST_F(Show, PetsFollowTheFortuneOfTheirFighters)
{
    stand();
    auto& pets = *one.宠物调用显示关闭等;
    const auto moods = [&] { return std::string(pets.P1宠物.current()) + ' ' + std::string(pets.P2宠物.current()); };
    pets.设置宠物显示(1, 1);
    pets.设置宠物显示(2, 3);
    one.当前生命值 = 500;
    world.run(13, 0.1);
    EXPECT_EQ(moods(), "LuoHou LingXian");
    // The first side is behind, yet its interruption puts it in the leading mood. The second call,
    // for the other side, must not undo that.
    pets.影响管家中断(0);
    pets.影响管家中断(2);
    world.run(1.9, 0.1);
    EXPECT_EQ(moods(), "LingXian LuoHou") << "an interruption holds against the next one and against the fight";
    pets.玩家几胜利宠物欢呼(2);
    world.run(5, 0.1);
    EXPECT_EQ(moods(), "ShiBai GaoXing") << "a long lead makes a great victory, and the mood lasts";

    stand();
    EXPECT_FALSE(pets.玩家几宠物显示关闭[1].active) << "the last fighter's pet does not stay";
}

TEST_F(Show, TheDoomCasterWearsRedAndWithHisHolyTalentGold)
{
    const auto robe = [&](int talent) {
        seat_both("白夜", "镰刀人");
        governor.战况(0).玩家当前等级 = 15;
        governor.玩家全局信息存储[0].tfsxz[2] = talent;
        governor.更新所有玩家天赋树属性提升(0, 0, 0);
        // The colour is read from the last picture of the part that is drawn last, so this depends
        // on the drawing order of the figure.
        return figures.pose(one.角色_spine动画, 0).back().stamp->picture.back().color;
    };
    const engine::Color red = robe(2), gold = robe(1);
    EXPECT_GT(red.r, 2 * red.g);
    EXPECT_GT(gold.g, 2 * gold.b);
}

TEST_F(Show, StatesChangeHowThePuppetStands)
{
    stand();
    const auto at_ease = pose(one.角色_spine动画);
    one.释加眩晕控制(1.5f, 10, "test", -1, -1);
    world.run(0.5, 0.02);
    EXPECT_NE(pose(one.角色_spine动画), at_ease);
    // The stun lasts 1.5 s and still holds after 0.5 s, so the changed pose is due to the state
    // and not to a shifted figure.
    EXPECT_EQ(one.角色_spine动画.position.x, 0) << "the push is over";

    two.粘液体质 = 1;
    two.更改生命值并刷新生命上限(20000);
    world.run(0.5, 0.02);
    const engine::Vec2 feet{0, -262};
    EXPECT_GT(pose(two.角色_spine动画)[1].scale(), 1.3f);
    // Growth about the origin would move the feet as well, at 1.3 from -262 down to about -341.
    // Their height must stay as it was.
    EXPECT_NEAR((pose(two.角色_spine动画)[1] * feet).y, feet.y, 0.01) << "a slime grows from its feet";
}

TEST_F(Show, ABlowThatArmourStopsShowsTheShieldInsteadOfABurst)
{
    stand();
    int attack = 1;
    two.护甲值 = 1000;
    one.角色_spine动画.on_event("ShangHai", attack);
    EXPECT_EQ(two.当前生命值, 1000);
    EXPECT_EQ(two.护甲特效.plays, 1);
    EXPECT_EQ(two.受伤特效.plays, 0);
    // The effects count their plays from the start, so the single burst at the end can only come
    // from this second, unarmoured blow.
    two.护甲值 = 0;
    one.角色_spine动画.on_event("ShangHai", attack);
    EXPECT_LT(two.当前生命值, 1000);
    EXPECT_EQ(two.受伤特效.plays, 1);
}

TEST_F(Show, TheKillerDashesWithoutHisBarsAndTheVictimTopples)
{
    stand("苍", "翼");
    const engine::Vec3 bars = one._血量槽.world_position();
    two.角色受伤(5000, "神圣", "test", -1, -1);
    // The dash returns to 0 before the 5 s are over, so the extremes are gathered frame by frame.
    // The bars are compared in each frame, as a short slip would not show at the end.
    float furthest = 0, fallen = 0;
    for (int i = 0; i < 250; ++i) {
        world.run(0.02, 0.02);
        furthest = std::min(furthest, one.身位.position.x);
        fallen = std::max(fallen, two.墓碑控制->倒下的身影.bearing.fallen);
        ASSERT_EQ(one._血量槽.world_position(), bars);
    }
    EXPECT_EQ(furthest, -600);
    EXPECT_NEAR(fallen, 1, 0.01);
    EXPECT_EQ(one.身位.position.x, 0);
    EXPECT_EQ(engine::time_scale(), 1);
    EXPECT_TRUE(two.墓碑控制->墓碑.active);
    EXPECT_FALSE(two._中毒BUFF->active);
}

TEST_F(Show, TheLastSecondsShowWhoWouldWinOnTime)
{
    stand();
    one.生命上限 = 4000;
    one.当前生命值 = 2000;
    one.更新当前血量UI();
    EXPECT_EQ(one._与敌人血量差值.text, "+1000");
    governor.裁判机制_裁判总时间 = 12;
    one.斗技场计时控制->竞技场开始计时();
    world.run(4, 0.02);
    // The first fighter has 1000 more life but only 2000 of 4000, against 1000 of 1000: 50 % less
    // 100 % gives -50 %. Late in the fight it is the share that is shown, not the points.
    EXPECT_EQ(one._与敌人血量差值.text, "-50%");
    EXPECT_EQ(two._与敌人血量差值.text, "+50%");
}

TEST_F(Show, APrayerStrikesAfterItsCountdownWithTheCountAsItsFactor)
{
    stand("大主教");
    one.大招提升百分比 = 20;
    presenter.角色技能演示(1, "8", "大主教大招释放");
    // The blow must fall between 8.3 s and 8.5 s after a count of 8. Its 240 equal 8 * 25, raised
    // by 20 %.
    world.run(8.3, 0.02);
    EXPECT_EQ(two.当前生命值, 1000);
    world.run(0.2, 0.02);
    EXPECT_NEAR(two.当前生命值, 1000 - 240, 1);
}

TEST_F(Show, StacksAndEquipmentLinesSayWhatHappened)
{
    stand();
    one._热度BUFF->设置层数(-24);
    // The number is shown without its sign; that the stacks are cold is told by the icon alone.
    EXPECT_EQ(one._热度BUFF->当前层数.text, "24");
    EXPECT_EQ(one._热度BUFF->流派图标.sprite->path, "RXN_JN/流派标志/8");
    for (int i = 0; i < 2; ++i)
        one.装备触发效果显示("灵韵", "初级装备", 20, "能量");
    // The same piece adds to its line, 20 + 20, and does not take a second one.
    EXPECT_EQ(one.装备效果提示控制->提示控制数量[0].装备显示数据内容.text, "40能量");
    EXPECT_TRUE(one.装备效果提示控制->提示控制数量[1].装备名称.empty());
}
