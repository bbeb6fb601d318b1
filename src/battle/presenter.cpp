/*
 * Turns the name of a skill into what is seen in an arena. 角色技能演示 searches the table and hands
 * each matching row, bundled with the asking side as a 演示, to the row's behaviour, which creates,
 * places and moves an effect. Some effects get a removal time; others are entered in 持续特效 and go
 * when 战斗结束消除持续展示特效 runs. Strikes build a row on the spot, while ultimates and projectiles spawn
 * their nodes directly. Methods that look at a hero need 玩家1 and 玩家2 linked beforehand.
 */
#include "battle/presenter.h"

#include "attributes/hero_texts.h"
#include "battle/arc.h"
#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/presenter_table.h"
#include "battle/ultimate_show.h"
#include "cards/catalogue.h"
#include "engine/clip_particles.h"
#include "engine/log.h"
#include "engine/random.h"
#include "staging/battle_sounds.h"
#include "staging/thrown_skill.h"

#include <charconv>

using engine::tween;

namespace {

constexpr double 最长特效 = 5;   // seconds; no style that runs out lasts longer
constexpr double 特效间隔 = 0.8; // the same effect does not come again sooner

std::optional<int> 整数(std::string_view 文字)
{
    int value = 0;
    const auto [end, error] = std::from_chars(文字.data(), 文字.data() + 文字.size(), value);
    // The whole text must be a number: "12a" stops from_chars early and gives nothing, as do an
    // empty text and a value too large for int.
    return error == std::errc() && end == 文字.data() + 文字.size() ? std::optional(value) : std::nullopt;
}

float 随机偏离(float 范围) { return 范围 > 0 ? float(engine::random(-int(范围), int(范围))) : 0; }

} // namespace

// One row, asked for by one fighter.
struct 演示 {
    // References and views only: a 演示 is good for the call that builds it, so a behaviour must not
    // keep it.
    VKR_控制弹道攻击脚本& 控制;
    const 技能特效行& 行;
    int 玩家几;
    std::string_view 角色名称; // for some rows a number, or a card

    engine::Node& 位置() const { return 行.方式.后方 ? *控制.后方特效代码位置 : 控制; }
    std::string_view 名称() const { return 玩家几 == 1 || 行.方式.左侧特效.empty() ? 行.特效 : 行.方式.左侧特效; }

    template <class T>
    T& 创建() const
    {
        // The name matters beyond the lookup: 技能特效::created takes it as the style, and 闪现 finds a
        // running effect by it.
        T& effect = 位置().spawn<T>(std::string(名称()));
        // Placed first, because a rise in 移动 starts from the height set here.
        摆放(effect);
        移动(effect);
        return effect;
    }
    template <class T>
    T& 创建片刻(double 秒) const
    {
        T& effect = 创建<T>();
        effect.remove_after(秒);
        return effect;
    }
    template <class T>
    T& 创建到结束() const
    {
        T& effect = 创建<T>();
        控制.持续特效.push_back(effect);
        return effect;
    }

private:
    void 摆放(engine::Node& effect) const
    {
        const 特效方式& how = 行.方式;
        const auto variant = std::ranges::find(how.变体, 角色名称, &特效变体::角色);
        // Without a variant for this hero or level the size is 1 and nothing is lifted.
        const 特效变体 own = variant == how.变体.end() ? 特效变体{角色名称, 1} : *variant;
        const bool mirrored = 行.朝向 == (玩家几 == 1 ? 画给::左侧 : 画给::右侧);
        effect.position = {行.x.在(玩家几) + 随机偏离(how.散布.x), 行.y.在(玩家几) + own.抬高 + 随机偏离(how.散布.y)};
        // An elevation of 30 stays 30 on the right and becomes -30 on the left.
        effect.rotation.z = how.仰角 * 身后.在(玩家几) + 随机偏离(float(how.歪斜));
        effect.scale = {mirrored ? -own.大小 : own.大小, own.大小, 1};
    }
    void 移动(engine::Node& effect) const
    {
        const 特效方式& how = 行.方式;
        if (how.移动时间 > 0)
            tween(effect).move_x(how.移到.在(玩家几), how.移动时间).yoyo(how.往返 ? 2 : 1);
        if (how.上升 > 0)
            tween(effect).move_y(effect.position.y + how.上升, 0.7);
    }
};

// Copies may overlap here, since nothing looks for an earlier one as 闪现 does.
void 连发(const 演示& 演示) { 演示.创建片刻<技能特效>(最长特效).玩家几 = 演示.玩家几; }

// Late in a match skills go off many times a second; one of each at a time leaves the fighters in sight.
void 闪现(const 演示& 演示)
{
    for (engine::Node* other : 演示.位置().children) {
        auto* same = other->name == 演示.名称() ? dynamic_cast<技能特效*>(other) : nullptr;
        if (!same || same->玩家几 != 演示.玩家几)
            continue;
        // A younger twin swallows the request; an older one makes way for the new effect.
        if (same->age() < 特效间隔)
            return;
        same->remove();
        break;
    }
    连发(演示);
}

void 持续到结束(const 演示& 演示) { 演示.创建到结束<技能特效>().玩家几 = 演示.玩家几; }

void 提示连续施法(const 演示& 演示) { 演示.创建片刻<VKR_TX_连续施法>(1.5).提示显示(std::string(演示.角色名称)); }

void 展示废除卡(const 演示& 演示)
{
    if (const auto card = VKR_控制弹道攻击脚本::string转int数组(演示.角色名称))
        演示.创建片刻<VKR_TX_技能废除>(1.5).废除技能图片(演示.控制.卡牌名称->_返回技能图片((*card)[0], (*card)[1]));
}

void 降下流星(const 演示& 演示)
{
    if (const auto count = 整数(演示.角色名称))
        演示.创建片刻<VKR_XY_大招流行数量控制>(2.5).设置流行数量(*count);
}

void 甩出钩子(const 演示& 演示) { 演示.创建片刻<VKR_TX_屠夫钩子>(0.7); }

void 喊话(const 演示& 演示) { 演示.创建<VKR_06_文字效果配音控制>().设置配音内容(演示.行.名目.技能 == "Ka" ? 0 : 1); }

void 召出大比兜(const 演示& 演示) { 演示.控制.大比兜技能特效[演示.玩家几] = 演示.创建到结束<VKR_CX_DBD>(); }

void 开始祈祷(const 演示& 演示)
{
    auto& priest = 演示.控制.玩家(演示.玩家几);
    if (auto* running = priest.绑定大主教大招特效.get()) { // one at a time: a second ultimate hurries the first
        // A countdown of 8 drops to 3, while one of 2 stays; no second prayer is created.
        running->当前倒计时 = std::min(running->当前倒计时, 3);
    } else if (const auto seconds = 整数(演示.角色名称)) {
        auto& prayer = 演示.创建到结束<VKR_TX_祈祷>();
        // Linked both ways: the prayer knows its priest, and the priest's link is what the next
        // call checks.
        prayer.绑定角色 = priest;
        priest.绑定大主教大招特效 = prayer;
        prayer.设置祈祷开始时间(*seconds, 演示.玩家几);
    }
}

void 立即祈祷(const 演示& 演示)
{
    // Not entered in the priest's link, so it neither hurries a running prayer nor counts as one.
    auto& prayer = 演示.创建到结束<VKR_TX_祈祷>();
    prayer.绑定角色 = 演示.控制.玩家(演示.玩家几);
    prayer.直接开始释放大招伤害();
}

void 技能特效::created()
{
    style = name;
    play();
}

void VKR_控制弹道攻击脚本::created()
{
    大比兜技能特效.fill(nullptr); // not another arena's companion
}

std::optional<engine::Array<int, 2>> VKR_控制弹道攻击脚本::string转int数组(std::string_view 转化内容)
{
    const std::size_t comma = 转化内容.find(',');
    if (comma == 转化内容.npos)
        return {};
    // Split at the first comma. "3,18" gives 3 and 18; "3,18,1" and "3, 18" fail, since the second
    // part must be a number with nothing around it.
    const auto first = 整数(转化内容.substr(0, comma)), second = 整数(转化内容.substr(comma + 1));
    if (!first || !second)
        return {};
    return engine::Array<int, 2>{*first, *second};
}

void VKR_控制弹道攻击脚本::角色技能演示(int 玩家几攻击, std::string_view 角色名称, std::string_view 技能类型)
{
    if (技能类型.empty())
        return engine::log_error("出现了无名字的特效?");
    // There is no stop at the first match, so one skill can show several rows.
    for (const auto& row : 技能特效表) {
        const 特效名目& key = row.名目;
        // A negative school marks a row found by its text; otherwise the card's name from the
        // catalogue is compared.
        const bool named = key.流派 < 0 ? key.技能 == 技能类型 : 技能类型 == 卡牌名称->_返回名称(key.流派, key.技能几);
        if (named && (row.方式.角色.empty() || row.方式.角色 == 角色名称))
            row.行为({*this, row, 玩家几攻击, 角色名称});
    }
}

void VKR_控制弹道攻击脚本::招式(int 玩家几, std::string_view 种类)
{
    // Must outlive the call below, because the row only views this text.
    const std::string name = 玩家(玩家几).当前角色 + '/' + std::string(种类);
    连发({*this, {"", name, 己方, {}, 画给::右侧}, 玩家几, {}});
}

void VKR_控制弹道攻击脚本::大招登场(int 玩家几)
{
    constexpr engine::Vec2 招牌位置{320, 130}; // towards the middle, clear of the hero and the numbers
    auto& hero = 玩家(玩家几);
    const auto* picture = 技能图标->图片返回(hero.当前角色, 2);
    auto& rays = 后方特效代码位置->spawn<大招光芒>("大招光芒");
    rays.position = hero.position;
    rays.展开(picture);
    auto& sign = spawn<大招招牌>("大招招牌");
    // 身后 points away from the opponent, so the minus moves the sign inwards: 320 to the left for
    // side 1, to the right for side 2.
    sign.position = hero.position + engine::Vec3(-招牌位置.x * 身后.在(玩家几), 招牌位置.y);
    sign.砸下(picture, 技能图标->返回技能名称(hero.当前角色, 2));
}

void VKR_控制弹道攻击脚本::大招时刻(int 玩家几)
{
    constexpr std::string_view 动画名 = "VKR_DaZhao"; // some heroes have a second one, with a number
    auto& hero = 玩家(玩家几);
    // The clip node holds no owner, so its x tells the side; the exact comparison works because x
    // was set from the same constant.
    for (engine::Node* earlier : children) // it would begin anew with the clip
        if (earlier->name == "大招时刻" && earlier->position.x == 己方.在(玩家几)) {
            earlier->remove();
            break;
        }
    auto& moment = spawn<engine::ClipParticles>("大招时刻");
    // What follows the prefix picks the variant: "VKR_DaZhao2" gives "/大招2". The ultimate's clip
    // must already be current, as substr throws on a shorter name.
    moment.style = hero.当前角色 + "/大招" + std::string(hero.角色_spine动画.current().substr(动画名.size()));
    moment.position = {己方.在(玩家几), 0};
    moment.scale = {身后.在(玩家几), 1, 1};
    moment.play_with(hero.角色_spine动画);
    moment.remove_after(最长特效);
}

void VKR_控制弹道攻击脚本::弹道目标到目标(int 玩家几攻击, std::string_view 关系名称, float 弹道时间)
{
    const auto row = std::ranges::find(弹道表, 关系名称, &弹道行::名称);
    if (row == 弹道表.end())
        return;
    // The row's own flight time wins over the caller's.
    const float seconds = row->飞行时间 > 0 ? row->飞行时间 : 弹道时间;
    const engine::Vec3 from{row->起点x.在(玩家几攻击), row->起点y}, to{row->终点x.在(玩家几攻击), 0};

    auto& thrown = spawn<UI_投掷技能特效>(std::string(row->特效));
    thrown.position = from;
    thrown.scale = {-身后.在(玩家几攻击), 1, 1};
    // Covers the wait before the throw as well as the flight.
    thrown.技能持续时间 = row->延迟 + seconds;
    thrown.技能开启();
    const float bend = engine::random(row->最小弯度, row->最大弯度);
    tween(thrown).path(弧线(from, to, bend, 20), seconds).delay(row->延迟).ease(engine::Ease::out_sine);
}

void VKR_控制弹道攻击脚本::战斗结束消除持续展示特效()
{
    // The list is emptied before anything is removed, and links whose effect has already gone are
    // skipped.
    for (auto& effect : std::exchange(持续特效, {}))
        if (effect)
            effect->remove();
}
