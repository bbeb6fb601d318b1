/*
 * Turns the Chinese name of a source into the text and picture the player sees. Both lookups go
 * through fixed tables keyed by that Chinese name, so an entry is found only when it is spelled
 * exactly as reported. Where a name stands in several tables, the order of the searches decides
 * which one counts.
 */
#include "hud/sources.h"

#include "attributes/hero.h"
#include "attributes/hero_texts.h"
#include "attributes/hero_texts_table.h"
#include "cards/tables.h"
#include "engine/resources.h"
#include "items/tables.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

#include <unordered_map>

using engine::load;
using engine::Sprite;

namespace {

// The number is 1 or 2, and several names may share an icon: 救赎 and 虔诚 both lead to skill 1 of
// 大主教.
struct 英雄技能图标 {
    std::string_view 名称, 英雄;
    int 技能几;
};
constexpr 英雄技能图标 英雄技能图标表[] = {{"连射", "耀", 2}, {"蓄力一击", "翼", 1}, {"旋刃", "镰刀人", 1}, {"狂镰", "镰刀人", 2},
    {"腐烂", "屠夫", 1}, {"钩子", "屠夫", 2}, {"苍击", "苍", 2}, {"蓄劈", "伶", 1}, {"恶灵驱散", "伶", 2}, {"救赎", "大主教", 1},
    {"虔诚", "大主教", 1}, {"祈祷", "大主教", 2}, {"丽娜绝技", "珂丽娜", 2}, {"贯穿一击", "弗利帝", 2}, {"空气斩", "莉莉嗒", 1},
    {"诛杀剑阵", "莉莉嗒", 2}, {"时间扭曲", "爱丽丝", 1}, {"时光回溯", "爱丽丝", 2}, {"神圣恢复", "白夜", 1}, {"灭陨", "白夜", 2},
    {"致命滚刀", "恶将", 1}, {"滚刀肉", "恶将", 2}, {"霜准", "灵敏", 1}, {"冰霜连刺", "灵敏", 2}, {"酿酒", "醉酒仙", 1},
    {"酒足饭饱", "醉酒仙", 2}, {"赌赌赌", "杜苟", 1}, {"赌技之炫", "杜苟", 2}, {"士气提升", "骑士长", 2}, {"赠与", "诅咒勇者", 2},
    {"内寒体质", "鹿大师", 1}, {"寒气外泄", "鹿大师", 2}, {"音乐家", "黛丝", 1}, {"心灵之音", "黛丝", 2},
    {"大比兜", "大比兜之祖", 2}, {"防御反击", "虎喵", 2}};

struct 固定图标 {
    std::string_view 名称;
    const char* 路径;
};
constexpr 固定图标 固定图标表[] = {{"普攻", "RXN_JN/流派标志/0"}, {"中毒", "RXN_JN/流派标志/2"},
    {"宠物攻击", "RXN_JN/流派标志/5"}, {"战力威慑", "RXN_JN/0/21"}, {"消费自由", "RXN_JN/12/20"}, {"热火恢复", "RXN_JN/1/9"},
    {"冷霜恢复", "RXN_JN/1/8"}, {"冷霜冰刃", "RXN_JN/8/19"}, {"鸡总震荡", "裁判/9"}, {"无敌抵抗", "主动技能/护罩"},
    {"坚守莱姆", "角色技能/史莱姆王大招"}, {"奴仆自爆", "角色技能/机统被动"}, {"狂轰乱炸", "角色技能/机统大招"},
    {"水浪冲击", "角色技能/水人大招"}, {"变体攻击", "角色技能/水人被动"}, {"完美抵挡", "角色技能/虎喵被动"},
    {"异常转化", "角色技能/虎喵被动"}, {"上膛", "角色技能/喷火兵被动"}, {"烈焰", "角色技能/喷火兵大招"},
    {"火海", "角色技能/喷火兵大招"}, {"星陨", "角色技能/星月大招"}, {"无形保护", "主动技能/护罩"}};

// Tries the three folders in the order listed and returns the first picture that exists, so a name
// present in two of them gets the earlier one.
const Sprite* 装备图标(const std::string& 名称)
{
    for (const char* 等级 : {"初级装备/", "高级装备/", "传说装备/"})
        if (const std::string 路径 = "角色装备/" + (等级 + 名称); engine::has_picture(路径))
            return load<Sprite>(路径);
    return nullptr;
}

// Compares with the Chinese column whatever the language of the moment, since that is the form in
// which names arrive.
const Sprite* 卡牌图标(const std::string& 名称)
{
    for (const auto& [流派, 技能几, 中文, 英文] : 卡牌名称表)
        if (名称 == 中文)
            return 卡牌图案(流派, 技能几);
    return nullptr;
}

// What has no name in any catalogue.
constexpr Words 其他来源[] = {{"你", "You"}, {"普攻", "Attack"}, {"中毒", "Poison"}, {"宠物攻击", "Summon Attack"},
    {"热火恢复", "Heat Healing"}, {"冷霜恢复", "Frost Healing"}, {"恢复抑制", "Healing Block"}, {"鸡总震荡", "Rooster Quake"},
    {"无敌抵抗", "Invincible"}, {"无形保护", "Unseen Guard"}, {"坚守莱姆", "Steadfast Slime"}, {"奴仆自爆", "Minion Blast"},
    {"狂轰乱炸", "Bombardment"}, {"水浪冲击", "Wave Crash"}, {"变体攻击", "Variant Attack"}, {"完美抵挡", "Perfect Block"},
    {"上膛", "Reload"}, {"烈焰", "Blaze"}, {"火海", "Sea of Fire"}, {"救赎", "Redemption"}, {"神圣恢复", "Holy Healing"},
    {"反击伤害", "Counter"}, {"机械枪", "Gun"}, {"晕眩", "Stun"}, {"未知数据", "Other"}};

// emplace keeps the first entry of a key, so 其他来源 wins over hero skills, those over equipment, and
// cards come last. The map holds views, so the tables must outlive it.
std::unordered_map<std::string_view, std::string_view> 收集英文名称()
{
    std::unordered_map<std::string_view, std::string_view> 名称;
    for (const Words& 来源 : 其他来源)
        名称.emplace(来源.chinese, 来源.english);
    for (const 英雄文字& 英雄 : 英雄文字表) {
        for (std::size_t 技能 = 0; 技能 < 2; ++技能)
            名称.emplace(英雄.技能名称[0][技能], 英雄.技能名称[1][技能]);
    }
    for (const auto& 一阶 : 装备表)
        for (const 装备行& 装备 : 一阶)
            名称.emplace(装备.名称.chinese, 装备.名称.english);
    for (const auto& [流派, 技能几, 中文, 英文] : 卡牌名称表)
        名称.emplace(中文, 英文);
    return 名称;
}

} // namespace

std::string 来源名称(const std::string& 名称)
{
    if (当前语言() == 0)
        return 名称;
    // Built once, at the first call in a language other than 0, and kept from then on.
    static const auto 英文名称 = 收集英文名称();
    if (const auto 找到 = 英文名称.find(名称); 找到 != 英文名称.end())
        return std::string(找到->second);
    // Hero names are not collected in the map. The table is checked first, so that 读取角色信息 is asked
    // only about names listed there.
    const bool 是英雄 = std::ranges::find(英雄文字表, 名称, &英雄文字::英雄) != 英雄文字表.end();
    return 是英雄 ? 读取角色信息(名称).角色名称多语种.get(0) : 名称;
}

const Sprite* 来源图片(const std::string& 名称, const VKR_角色技能图标调用& 英雄技能)
{
    if (const auto 技能 = std::ranges::find(英雄技能图标表, 名称, &英雄技能图标::名称); 技能 != std::end(英雄技能图标表))
        return 英雄技能.图片返回(技能->英雄, 技能->技能几);
    if (const auto 固定 = std::ranges::find(固定图标表, 名称, &固定图标::名称); 固定 != std::end(固定图标表))
        return load<Sprite>(固定->路径);
    // A name that is both a card and a piece of equipment gets the card's picture; null comes back
    // when neither knows it.
    const Sprite* 卡牌 = 卡牌图标(名称);
    return 卡牌 ? 卡牌 : 装备图标(名称);
}
