#include "battle/presenter.h"

#include "attributes/hero_texts.h"
#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/presenter_table.h"
#include "battle/ultimate_show.h"
#include "cards/catalogue.h"
#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/tween.h"
#include "staging/battle_sounds.h"
#include "staging/thrown_skill.h"

#include <charconv>

namespace {

using 控制 = VKR_控制弹道攻击脚本;

int 整数(std::string_view 文字)
{
    int value = 0;
    std::from_chars(文字.data(), 文字.data() + 文字.size(), value);
    return value;
}

engine::Node& 普通特效(engine::Node& 位置, std::string_view 名称)
{
    auto& effect = 位置.spawn<技能特效>(std::string(名称));
    effect.sprite = engine::load<engine::Sprite>("特效/" + effect.name);
    return effect;
}

// These do more than show a picture.
struct 专属特效 {
    std::string_view 特效;
    engine::Node& (*创建)(engine::Node& 位置, std::string_view 技能, std::string_view 角色名称);
};
constexpr 专属特效 专属特效表[] = {
    {"连续施法提示",
        [](engine::Node& place, std::string_view, std::string_view count) -> engine::Node& {
            auto& effect = place.spawn<VKR_TX_连续施法>("连续施法提示");
            effect.提示显示(std::string(count));
            return effect;
        }},
    {"克苏鲁之眼废除卡",
        [](engine::Node& place, std::string_view, std::string_view card) -> engine::Node& {
            auto& effect = place.spawn<VKR_TX_技能废除>("克苏鲁之眼废除卡");
            const std::size_t comma = card.find(',');
            if (comma != card.npos)
                effect.废除技能图片(engine::Link<VKR_卡牌名称及简介返回>()->_返回技能图片(
                    整数(card.substr(0, comma)), 整数(card.substr(comma + 1))));
            return effect;
        }},
    {"星月大招流星雨",
        [](engine::Node& place, std::string_view, std::string_view count) -> engine::Node& {
            auto& effect = place.spawn<VKR_XY_大招流行数量控制>("星月大招流星雨");
            effect.设置流行数量(整数(count));
            return effect;
        }},
    {"屠夫钩子特效",
        [](engine::Node& place, std::string_view, std::string_view) -> engine::Node& {
            return place.spawn<VKR_TX_屠夫钩子>("屠夫钩子特效");
        }},
    {"文字配效",
        [](engine::Node& place, std::string_view skill, std::string_view) -> engine::Node& {
            auto& effect = place.spawn<VKR_06_文字效果配音控制>("文字配效");
            effect.设置配音内容(skill == "Ka" ? 0 : 1);
            return effect;
        }},
    {"大比兜预制体",
        [](engine::Node& place, std::string_view, std::string_view) -> engine::Node& {
            return place.spawn<VKR_CX_DBD>("大比兜预制体");
        }},
    {"大主教大招释放特效",
        [](engine::Node& place, std::string_view, std::string_view) -> engine::Node& {
            return place.spawn<VKR_TX_祈祷>("大主教大招释放特效");
        }},
};

} // namespace

void VKR_控制弹道攻击脚本::created()
{
    大比兜技能特效.fill(nullptr); // not another arena's companion
}

void VKR_控制弹道攻击脚本::角色技能演示(int 玩家几攻击, std::string_view 角色名称, std::string_view 技能类型)
{
    if (技能类型.empty())
        return engine::log_error("出现了无名字的特效?");
    auto& unit = *(玩家几攻击 == 1 ? 玩家1 : 玩家2);
    if (技能类型 == "大主教大招释放" && unit.绑定大主教大招特效) {
        // One prayer at a time: a second ultimate hurries the first.
        int& seconds = unit.绑定大主教大招特效->当前倒计时;
        seconds = std::min(seconds, 3);
        return;
    }
    for (const auto& row : 技能特效表) {
        const bool named = row.流派 < 0 ? row.技能 == 技能类型 : 技能类型 == 卡牌名称->_返回名称(row.流派, row.技能几);
        if (named && (row.方式.角色.empty() || row.方式.角色 == 角色名称))
            展示特效(row, 玩家几攻击, 角色名称);
    }
}

void VKR_控制弹道攻击脚本::展示特效(const 技能特效行& 行, int 玩家几攻击, std::string_view 角色名称)
{
    engine::Node& place = 行.方式.后方 ? *后方特效代码位置 : *this;
    const auto* special = std::find_if(std::begin(专属特效表), std::end(专属特效表), [&](auto& s) { return s.特效 == 行.特效; });
    const bool plain = special == std::end(专属特效表);
    engine::Node& effect = plain ? 普通特效(place, 行.特效) : special->创建(place, 行.技能, 角色名称);
    const auto spread = [](float reach) { return float(engine::random(-int(reach), int(reach))); };
    effect.position = {行.x.在(玩家几攻击) + spread(行.方式.散布.x), 行.y + spread(行.方式.散布.y)};
    const float facing = 玩家几攻击 == 1 ? 1 : -1;
    effect.scale = {facing, 1, 1};
    if (行.方式.移动时间 > 0)
        engine::tween(effect).move_x(行.方式.移到.在(玩家几攻击), 行.方式.移动时间).yoyo(行.方式.往返 ? 2 : 1);
    if (行.方式.上升 > 0)
        engine::tween(effect).move_y(行.y + 行.方式.上升, 0.7);

    if (行.方式.持续) {
        持续特效.push_back(effect);
        if (auto* companion = dynamic_cast<VKR_CX_DBD*>(&effect))
            大比兜技能特效[玩家几攻击] = *companion;
    } else if (auto* prayer = dynamic_cast<VKR_TX_祈祷*>(&effect)) {
        开始祈祷(*prayer, 行.技能 == "大主教宴请释放", 玩家几攻击, 整数(角色名称));
    } else if (auto* picture = dynamic_cast<技能特效*>(&effect)) {
        picture->弹出(facing);
    } else {
        effect.remove_after(2.5);
    }
}

void 技能特效::弹出(float 朝向)
{
    scale = {朝向 * 0.3f, 0.3f, 1};
    engine::tween(*this).scale({朝向, 1, 1}, 0.25).ease(engine::Ease::out_back);
    engine::tween(*this).fade(0, 0.35).delay(0.75);
    remove_after(1.1);
}

void VKR_控制弹道攻击脚本::开始祈祷(VKR_TX_祈祷& 祈祷, bool 立即释放, int 玩家几攻击, int 吟唱时间)
{
    auto& priest = *(玩家几攻击 == 1 ? 玩家1 : 玩家2);
    祈祷.绑定角色 = priest;
    持续特效.push_back(祈祷);
    if (立即释放)
        return 祈祷.直接开始释放大招伤害();
    priest.绑定大主教大招特效 = 祈祷;
    祈祷.设置祈祷开始时间(吟唱时间, 玩家几攻击);
}

void VKR_控制弹道攻击脚本::大招登场(int 玩家几)
{
    auto& hero = *(玩家几 == 1 ? 玩家1 : 玩家2);
    const auto* picture = 技能图标->图片返回(hero.当前角色, 2);
    auto& rays = 后方特效代码位置->spawn<大招光芒>("大招光芒");
    rays.position = hero.position;
    rays.展开(picture);
    auto& sign = spawn<大招招牌>("大招招牌");
    sign.position = hero.position + engine::Vec3(玩家几 == 1 ? -190.0f : 190.0f, 190);
    sign.砸下(picture, 技能图标->返回技能名称(hero.当前角色, 2));
}

void VKR_控制弹道攻击脚本::弹道目标到目标(int 玩家几攻击, std::string_view 关系名称, float 弹道时间)
{
    const auto row = std::find_if(弹道表.begin(), 弹道表.end(), [&](auto& r) { return r.名称 == 关系名称; });
    if (row == 弹道表.end())
        return;
    const float seconds = row->飞行时间 > 0 ? row->飞行时间 : 弹道时间;
    const engine::Vec2 from{row->起点x.在(玩家几攻击), row->起点y}, to{row->终点x.在(玩家几攻击), 0};
    const float way = std::hypot(from.x - to.x, from.y);
    const float height = engine::random(row->最小弯度, row->最大弯度) * way / 2.5f;
    const engine::Vec2 middle{(from.x + to.x) / 2, from.y / 2 + height};

    auto& thrown = spawn<UI_投掷技能特效>(std::string(row->特效));
    thrown.投掷名称 = row->特效;
    thrown.投掷技能物体.sprite = engine::load<engine::Sprite>("特效/" + thrown.name);
    thrown.position = {from.x, from.y};
    thrown.scale = {玩家几攻击 == 1 ? -1.0f : 1.0f, 1, 1};
    thrown.技能持续时间 = row->延迟 + seconds;
    std::vector<engine::Vec3> way_points;
    for (int i = 1; i <= 20; ++i) {
        const float t = float(i) / 20, u = 1 - t;
        way_points.push_back(
            {u * u * from.x + 2 * t * u * middle.x + t * t * to.x, u * u * from.y + 2 * t * u * middle.y + t * t * to.y});
    }
    engine::tween(thrown).path(std::move(way_points), seconds).delay(row->延迟).ease(engine::Ease::out_sine);
}

void VKR_控制弹道攻击脚本::战斗结束消除持续展示特效()
{
    for (auto& effect : std::exchange(持续特效, {}))
        if (effect)
            effect->remove();
}
