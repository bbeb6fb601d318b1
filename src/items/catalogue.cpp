/*
 * Turns the static item tables into lists of names, descriptions, pictures and attributes in the
 * current language, and answers lookups by tier and code. Tiers run from 1 to 3 and index the
 * group tables as tier less one; a code is the position in the lists of that tier. 初始化装备遗物名称 must
 * have filled the lists before a lookup. Most lookups answer a tier out of range with an empty
 * result, but expect a valid code within a valid tier.
 */
#include "items/catalogue.h"

#include "cards/keywords.h"
#include "engine/resources.h"
#include "items/tables.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <algorithm>

namespace {

using 目录 = VKR_装备名称简介图片调用;

// Pointers to members let one loop serve all three tiers, though the catalogue keeps each list as
// a field of its own.
struct {
    const char* 文件夹;
    目录::文本 目录::*名称, 目录::*介绍;
    目录::图片 目录::*图片;
    engine::List<int> 目录::*流派;
    目录::文本 目录::*属性[3];
} constexpr 装备组[3] = {
    {"初级装备", &目录::初级装备名称, &目录::初级装备介绍, &目录::初级装备图片, &目录::初级装备流派,
        {&目录::初级装备01属性, &目录::初级装备02属性, &目录::初级装备03属性}},
    {"高级装备", &目录::高级装备名称, &目录::高级装备介绍, &目录::高级装备图片, &目录::高级装备流派,
        {&目录::高级装备01属性, &目录::高级装备02属性, &目录::高级装备03属性}},
    {"传说装备", &目录::传说装备名称, &目录::传说装备介绍, &目录::传说装备图片, &目录::传说装备流派,
        {&目录::传说装备01属性, &目录::传说装备02属性, &目录::传说装备03属性}},
};

struct {
    const char* 文件夹;
    目录::文本 目录::*名称, 目录::*介绍;
    目录::图片 目录::*图片;
} constexpr 遗物组[3] = {{"一阶遗物", &目录::一阶遗物名称, &目录::一阶遗物介绍, &目录::一阶遗物图片},
    {"二阶遗物", &目录::二阶遗物名称, &目录::二阶遗物介绍, &目录::二阶遗物图片},
    {"三阶遗物", &目录::三阶遗物名称, &目录::三阶遗物介绍, &目录::三阶遗物图片}},
            鼠鼠组[3] = {{"鼠鼠遗物", &目录::阶段一鼠鼠, &目录::阶段一鼠鼠介绍, &目录::阶段一鼠鼠图片},
                {"鼠鼠遗物", &目录::阶段二鼠鼠, &目录::阶段二鼠鼠介绍, &目录::阶段二鼠鼠图片},
                {"鼠鼠遗物", &目录::阶段三鼠鼠, &目录::阶段三鼠鼠介绍, &目录::阶段三鼠鼠图片}};

// Item texts show poison in a darker green than the cards do.
std::string 说明(const Words& 文本, const std::array<int, 3>& 数值 = {})
{
    // The text is a format string known only at run time, hence fmt::runtime. It may use up to
    // three figures, and those it does not use are ignored.
    std::string 结果 = 标出关键词(fmt::format(fmt::runtime(双语(文本)), 数值[0], 数值[1], 数值[2]));
    // The new colour does not match the search, so the loop moves on to the next hit and ends.
    for (std::size_t 位置 = 0; (位置 = 结果.find("#25C601", 位置)) != 结果.npos;)
        结果.replace(位置, 7, "#00B00D");
    return 结果;
}

const engine::Sprite* 物品图片(const std::string& 文件夹, const char* 中文名称)
{
    return engine::load<engine::Sprite>("角色装备/" + 文件夹 + "/" + 中文名称);
}

// A binary search, so 遗物表 must stay sorted by 编号, and the number asked for must be in it.
const 遗物行& 查找遗物(遗物 编号)
{
    return *std::lower_bound(
        std::begin(遗物表), std::end(遗物表), 编号, [](const 遗物行& 行, 遗物 目标) { return 行.编号 < 目标; });
}

bool 有该阶(int 阶段) { return 阶段 >= 1 && 阶段 <= 3; }

} // namespace

// 第几个 counts from 0; at() throws for an index past the stored figures.
int 遗物数值(遗物 目标, int 第几个) { return 查找遗物(目标).数值.at(std::size_t(第几个)); }

void 目录::created() { 初始化装备遗物名称(); }

// Every list is cleared before it is filled, so calling this again rebuilds the catalogue and does
// not append a second copy.
void 目录::初始化装备遗物名称()
{
    for (int 阶 = 0; 阶 < 3; ++阶) {
        const auto& 装备 = 装备组[阶];
        for (文本 目录::*栏 : {装备.名称, 装备.介绍, 装备.属性[0], 装备.属性[1], 装备.属性[2]})
            (this->*栏).clear();
        (this->*装备.图片).clear();
        (this->*装备.流派).clear();
        // Each row adds one entry to every list, which keeps a code valid across all of them. An
        // attribute that is missing is stored as an empty string for the same reason.
        for (const 装备行& 行 : 装备表[阶]) {
            (this->*装备.名称).add(双语(行.名称));
            (this->*装备.介绍).add(说明(行.介绍));
            (this->*装备.图片).add(物品图片(装备.文件夹, 行.名称.chinese));
            (this->*装备.流派).add(行.流派);
            for (int i = 0; i < 3; ++i)
                (this->*装备.属性[i]).add(行.属性[i].chinese ? 说明(行.属性[i]) : "");
        }

        const auto& 遗物栏 = 遗物组[阶];
        (this->*遗物栏.名称).clear();
        (this->*遗物栏.介绍).clear();
        (this->*遗物栏.图片).clear();
        for (int 代号 = 0; 代号 < 遗物总数[阶 + 1]; ++代号) {
            // The folder below comes from the number of the relic and not from the tier being
            // filled: a number such as 203 gives 203 / 100 - 1 = 1, the second folder.
            const 遗物行& 行 = 查找遗物(返回遗物(阶 + 1, 代号));
            (this->*遗物栏.名称).add(双语(行.名称));
            (this->*遗物栏.介绍).add(说明(行.介绍, 行.数值));
            (this->*遗物栏.图片).add(物品图片(遗物组[int(行.编号) / 100 - 1].文件夹, 行.名称.chinese));
        }

        const auto& 鼠鼠栏 = 鼠鼠组[阶];
        (this->*鼠鼠栏.名称).clear();
        (this->*鼠鼠栏.介绍).clear();
        (this->*鼠鼠栏.图片).clear();
        // Stored as the table has them; 返回物品 and 鼠鼠显示名称 put the English in front when they are
        // asked.
        for (const 鼠鼠行& 行 : 鼠鼠表[阶]) {
            (this->*鼠鼠栏.名称).add(行.名称);
            (this->*鼠鼠栏.介绍).add(行.介绍);
            (this->*鼠鼠栏.图片).add(物品图片(鼠鼠栏.文件夹, 行.名称));
        }
    }
}

// Neither count checks its tier, so callers must pass 1 to 3.
int 目录::装备数量(int 装等) const { return (this->*装备组[装等 - 1].名称).size(); }
int 目录::遗物数量(int 阶段) const { return (this->*遗物组[阶段 - 1].名称).size(); }

const engine::Sprite* 目录::装备图片返回(int 装等, int 装备代号) const
{
    if (!有该阶(装等))
        return nullptr;
    const 图片& 各图片 = this->*装备组[装等 - 1].图片;
    // Code -1 means an empty slot and gives no picture, as does a code past the end.
    return 装备代号 == -1 || 装备代号 >= 各图片.size() ? nullptr : 各图片[装备代号];
}

物品说明 目录::返回物品(const std::string& 类型, int 阶段, int 代号) const
{
    if (类型 == "装备") {
        std::string 简介 = 返回装备简介(阶段, 代号);
        // An out-of-range tier leaves 简介 empty, and that test keeps 装备表 from being indexed with
        // it.
        if (const char* 英文 = 简介.empty() ? nullptr : 装备表[阶段 - 1][代号].英文; 英文 && 当前语言() == 1)
            简介 = 标出关键词(英文) + "\n" + 简介;
        return {装备图片返回(阶段, 代号), 返回装备名称(阶段, 代号), 简介, 返回装备属性(阶段, 代号)};
    }
    if (类型 == "遗物")
        return {遗物图片返回(阶段, 代号), 返回遗物名称(阶段, 代号), 返回遗物简介(阶段, 代号)};
    // Any other 类型 is treated as 鼠鼠.
    std::string 简介 = 返回鼠鼠简介(阶段, 代号);
    if (当前语言() == 1 && !简介.empty())
        简介 = 鼠鼠表[阶段 - 1][代号].英文 + ("\n" + 简介);
    return {鼠鼠图片返回(阶段, 代号), 鼠鼠显示名称(阶段, 代号), 简介};
}

std::string 目录::返回装备名称(int 装等, int 装备代号) const
{
    return 有该阶(装等) ? (this->*装备组[装等 - 1].名称)[装备代号] : "";
}

std::string 目录::返回装备简介(int 装等, int 装备代号) const
{
    return 有该阶(装等) ? (this->*装备组[装等 - 1].介绍)[装备代号] : "";
}

engine::Array<std::string, 3> 目录::返回装备属性(int 装等, int 装备代号) const
{
    engine::Array<std::string, 3> 属性;
    for (int i = 0; 有该阶(装等) && i < 3; ++i)
        属性[i] = (this->*装备组[装等 - 1].属性[i])[装备代号];
    return 属性;
}

int 目录::返回装备流派(int 装等, int 装备代号) const { return 有该阶(装等) ? (this->*装备组[装等 - 1].流派)[装备代号] : -1; }

const engine::Sprite* 目录::遗物图片返回(int 阶段, int 遗物代号) const
{
    return 有该阶(阶段) ? (this->*遗物组[阶段 - 1].图片)[遗物代号] : nullptr;
}

std::string 目录::返回遗物名称(int 阶段, int 遗物代号) const
{
    return 有该阶(阶段) && 遗物代号 != -1 ? (this->*遗物组[阶段 - 1].名称)[遗物代号] : "";
}

std::string 目录::返回遗物简介(int 阶段, int 遗物代号) const
{
    return 有该阶(阶段) ? (this->*遗物组[阶段 - 1].介绍)[遗物代号] : "";
}

const engine::Sprite* 目录::鼠鼠图片返回(int 阶段, int 鼠鼠代号) const
{
    return 有该阶(阶段) ? (this->*鼠鼠组[阶段 - 1].图片)[鼠鼠代号] : nullptr;
}

std::string 目录::返回鼠鼠名称(int 阶段, int 鼠鼠代号) const
{
    return 有该阶(阶段) && 鼠鼠代号 != -1 ? (this->*鼠鼠组[阶段 - 1].名称)[鼠鼠代号] : "";
}

std::string 目录::鼠鼠显示名称(int 阶段, int 鼠鼠代号) const
{
    const std::string 名称 = 返回鼠鼠名称(阶段, 鼠鼠代号);
    // The English name is found by code alone, so a code must mean the same 鼠鼠 in all three tiers.
    return 当前语言() == 1 && !名称.empty() ? 鼠鼠英文名[鼠鼠代号] + ('\n' + 名称) : 名称;
}

std::string 目录::返回鼠鼠简介(int 阶段, int 鼠鼠代号) const
{
    return 有该阶(阶段) ? (this->*鼠鼠组[阶段 - 1].介绍)[鼠鼠代号] : "";
}
