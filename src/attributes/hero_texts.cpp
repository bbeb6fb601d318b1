/*
 * Answers what a hero's skills, talents and summons are called and do, from fixed tables. A query
 * finds the hero by name and checks the numbers it was given before it uses them as indices, so an
 * unknown hero or a number out of range yields an empty text or no picture. Summons differ: a hero
 * without an entry gets the ordinary description. The language is read from the controller at each
 * call, so a change shows in the next text asked for.
 */
#include "attributes/hero_texts.h"

#include "attributes/hero_texts_table.h"
#include "engine/resources.h"
#include "match/controller.h"

#include <charconv>

namespace {

const 英雄文字* 查找英雄(std::string_view 角色名称)
{
    const auto 找到 = std::ranges::find(英雄文字表, 角色名称, &英雄文字::英雄);
    return 找到 == 英雄文字表.end() ? nullptr : &*找到;
}

// 种类 points to the member to read, so name, summary and explanation share one lookup and its
// checks. 技能几 counts from 1, the table from 0.
std::string_view 技能文字(std::string_view 角色名称, int 技能几, int 语言, std::array<英雄文字::两项, 2> 英雄文字::*种类)
{
    const 英雄文字* 英雄 = 查找英雄(角色名称);
    if (!英雄 || (技能几 != 1 && 技能几 != 2) || (语言 != 0 && 语言 != 1))
        return {};
    return (英雄->*种类)[std::size_t(语言)][std::size_t(技能几 - 1)];
}

struct 召唤说明 {
    std::string_view 英雄;
    std::array<std::string_view, 2> 文字;
};
constexpr 召唤说明 召唤说明表[] = {
    {"骑士长",
        {"释放大招时,为骑士长增加20点<color=#FA8C41>护甲</color>",
            "When using ultimate, add 20 <color=#FA8C41>armor</color> to the Knight - Captain"}},
    {"鹿大师",
        {"木桩\n无法<color=#FF676B>攻击</color>,但受到伤害减少<color=#FFF836>50%</color>",
            "Stake\nCannot <color=#FF676B>attack</color>, but takes <color=#FFF836>50%</color> less damage"}},
    {"史莱姆王",
        {"史莱姆士兵\n拥有角色被动：<color=#53F7FF>[粘液体质]</color>效果",
            "Slime Soldier\nHas character passive: <color=#53F7FF>[Sticky Constitution]</color> effect"}},
    {"机统",
        {"机械奴仆：初始进行自爆,造成召唤单位<color=#FFF836>当前生命值</color>点<color=#FF676B>伤害</color>",
            "Mechanical Servant: Self - detonate initially, deal <color=#FFF836>current HP</color> "
            "<color=#FF676B>damage</color> to the enemy"}},
};
constexpr 召唤说明 普通召唤说明 = {"",
    {"普通召唤：100<color=#FFF836>生命</color>，20<color=#FF676B>攻击</color>，攻击间隔1.5s，分担<color=#FFF836>50%</color>伤害",
        "Normal Summon: 100 <color=#FFF836>HP</color>, 20 <color=#FF676B>ATK</color>, 1.5s ATK interval, Share "
        "<color=#FFF836>50%</color> damage"}};

} // namespace

const engine::Sprite* VKR_角色技能图标调用::图片返回(std::string_view 角色名称, int 技能几) const
{
    if (!查找英雄(角色名称) || (技能几 != 1 && 技能几 != 2))
        return nullptr;
    return engine::load<engine::Sprite>("角色技能/" + std::string(角色名称) + (技能几 == 1 ? "被动" : "大招"));
}

std::string VKR_角色技能图标调用::返回技能名称(std::string_view 角色名称, int 技能几) const
{
    return std::string(技能文字(角色名称, 技能几, 总督调用->当前设置语言编号, &英雄文字::技能名称));
}

std::string VKR_角色技能图标调用::技能简介解释返回(std::string_view 角色名称, int 技能几) const
{
    return std::string(技能文字(角色名称, 技能几, 总督调用->当前设置语言编号, &英雄文字::技能简介));
}

std::string VKR_角色技能图标调用::技能解释返回(std::string_view 角色名称, int 技能几, float 当前玩家的大招提升百分百) const
{
    std::string_view 文字 = 技能文字(角色名称, 技能几, 总督调用->当前设置语言编号, &英雄文字::技能解释);
    std::string 解释;
    // A number in braces is a base figure that grows with the bonus: {100} at 0.25 is written as
    // 125, and fractions are cut. Text without braces passes unchanged.
    for (std::size_t 开始; (开始 = 文字.find('{')) != 文字.npos;) {
        int 基数 = 0;
        const char* 结束 = std::from_chars(文字.data() + 开始 + 1, 文字.data() + 文字.size(), 基数).ptr;
        解释 += 文字.substr(0, 开始);
        解释 += std::to_string(int(float(基数) * (1 + 当前玩家的大招提升百分百)));
        // Drops the number and the one character after it. The table must therefore close the
        // brace right behind the digits, with no blank or unit between.
        文字.remove_prefix(std::size_t(结束 - 文字.data()) + 1);
    }
    return 解释 += 文字;
}

std::string VKR_角色技能图标调用::特殊召唤解释返回(std::string_view 角色名称) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    if (语言 != 0 && 语言 != 1)
        return "";
    const auto 找到 = std::ranges::find(召唤说明表, 角色名称, &召唤说明::英雄);
    return std::string((找到 == std::end(召唤说明表) ? 普通召唤说明 : *找到).文字[std::size_t(语言)]);
}

std::string VKR_角色天赋树内容调用::天赋树内容返回(std::string_view 角色名称, int 左右, int 阶段几) const
{
    const 英雄文字* 英雄 = 查找英雄(角色名称);
    const int 语言 = 总督调用->当前设置语言编号;
    if (!英雄 || 阶段几 < 1 || 阶段几 > 3 || (语言 != 0 && 语言 != 1))
        return "";
    // Any 左右 other than 1 reads the right column, so unlike the row it needs no check.
    return std::string(英雄->天赋[std::size_t(语言)][std::size_t(阶段几 - 1)][左右 == 1 ? 0 : 1]);
}
