/*
 * Turns a card's school and column into what the player reads and sees of it. Names are copied
 * into a grid when the node is created, so after a change of language 初始化卡牌名称 has to run again;
 * the other texts are picked from the tables at each call. For a description the key is put in
 * stored order, 行号 finds its row, 写出数值 formats each number and 填入数值 sets them into the template. A
 * language other than 0 or 1 leaves the grid unfilled and those other texts empty.
 */
#include "cards/catalogue.h"

#include "cards/keywords.h"
#include "cards/tables.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

namespace {

bool 有文本(int 语言) { return 语言 == 0 || 语言 == 1; }
const char* 选择(const Words& 文本, int 语言) { return 语言 == 1 ? 文本.english : 文本.chinese; }

// The card's place in the tables, which leave out what is no card.
int 行号(卡牌字典 卡牌)
{
    int 之前的流派 = 卡牌.卡牌流派;
    // School s has 22 - s rows, because a pair stands only under its lower school. {0, 1} is row
    // 0, {1, 2} is row 22 and {2, 3} is row 43. The key must be in stored order, or the row is
    // wrong.
    return 之前的流派 * 22 - 之前的流派 * (之前的流派 - 1) / 2 + 卡牌.卡牌技能几 - 之前的流派 - 1;
}

// Takes a number in tenths or hundredths: 250 with two places is 2.50, or 2.5 without its zeros,
// and 200 becomes plain 2.
std::string 小数(int 数值, int 位数, bool 保留零)
{
    int 单位 = 位数 == 2 ? 100 : 10;
    std::string 文本 = fmt::format("{}.{:0{}}", 数值 / 单位, 数值 % 单位, 位数);
    if (!保留零) {
        文本.erase(文本.find_last_not_of('0') + 1);
        if (文本.back() == '.')
            文本.pop_back();
    }
    return 文本;
}

// 等级 from 1 to 5. The limit break raises the number and cuts what is left over.
std::string 写出数值(const 说明数值& 数值, int 等级, int 破限百分比, bool 单级)
{
    int 基础 = 数值.各级[等级 - 1];
    // Such a number is stored in tenths, and at level 5 it is shown whole: 250 reads 25 and not
    // 25.0.
    bool 取整 = 数值.写法 == 说明数值::满级取整 && 等级 == 5 && 单级;
    if (取整)
        基础 /= 10;
    // Whole-number division drops the rest: 15 with a limit break of 15 percent is 17.25 and
    // becomes 17.
    int 结果 = 数值.写法 == 说明数值::不破限 ? 基础 : (100 + 破限百分比) * 基础 / 100;
    if (数值.写法 == 说明数值::十分之一 || 数值.写法 == 说明数值::五倍)
        return std::to_string(数值.写法 == 说明数值::五倍 ? 5 * 结果 : 结果 / 10);
    if (数值.写法 == 说明数值::整数 || 数值.写法 == 说明数值::不破限 || 取整)
        return std::to_string(结果);
    return 小数(结果, 数值.写法 == 说明数值::两位小数 ? 2 : 1, 单级 && 数值.写法 != 说明数值::最短小数);
}

// Puts in for "{}", "{%}" or "{s}" what `写出` makes of the number's place and its unit.
template <class Write>
std::string 填入数值(std::string_view 模板, Write&& 写出)
{
    std::string 结果;
    for (int 第几个 = 0;; ++第几个) {
        auto 开始 = 模板.find('{'), 结束 = 模板.find('}');
        结果 += 模板.substr(0, 开始);
        if (开始 == 模板.npos)
            return 标出关键词(结果);
        // What stands between the braces is the unit, handed on for the writer to place after the
        // number. Braces must come in pairs, or the cut goes wrong.
        结果 += 写出(第几个, 模板.substr(开始 + 1, 结束 - 开始 - 1));
        模板.remove_prefix(结束 + 1);
    }
}

} // namespace

void VKR_卡牌名称及简介返回::created() { 初始化卡牌名称(); }

void VKR_卡牌名称及简介返回::初始化卡牌名称()
{
    设置每种流派技能总数 = 23;
    const int 语言 = 总督调用->当前设置语言编号;
    if (!有文本(语言))
        return;
    for (const 卡牌名称行& 行 : 卡牌名称表) {
        (*名称[行.流派])[行.技能几] = 语言 == 1 ? 行.英文 : 行.中文;
        // Pair cards are entered both ways round, so _返回名称 finds them without putting the key in
        // order.
        if (是双流派(行.技能几))
            (*名称[行.技能几])[行.流派] = (*名称[行.流派])[行.技能几];
    }
    for (int 流派 = 0; 流派 < 16; ++流派)
        (*名称[流派])[流派] = 流派 <= 11 ? "/" : "自身";
}

std::string VKR_卡牌名称及简介返回::_返回名称(int 流派几, int 技能代号) const
{
    return !是流派(流派几) ? "" : (*名称[流派几])[技能代号];
}

std::string VKR_卡牌名称及简介返回::返回彩色名称(卡牌字典 卡牌) const
{
    return fmt::format("<color={}>{}</color>", 返回稀有度(卡牌.卡牌技能几).颜色, _返回名称(卡牌.卡牌流派, 卡牌.卡牌技能几));
}

const engine::Sprite* VKR_卡牌名称及简介返回::_返回技能图片(int 流派几, int 技能代号) const
{
    auto [流派, 技能几] = 规范卡牌(流派几, 技能代号);
    return 卡牌图案(流派, 技能几);
}

std::string VKR_卡牌名称及简介返回::_返回流派名称(int 流派几) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    return 有文本(语言) && 流派几 >= 0 && 流派几 <= 16 ? 选择(流派名称表[流派几], 语言) : "";
}

std::string VKR_卡牌名称及简介返回::_返回技能介绍(int 流派几, int 技能代号, int 等级) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    if (!有文本(语言) || !是卡牌({流派几, 技能代号}))
        return "";
    const 卡牌字典 卡牌 = 规范卡牌(流派几, 技能代号);
    const 卡牌说明行& 行 = 卡牌说明表[行号(卡牌)];
    const int 满级 = 是普通(卡牌.卡牌技能几) ? 5 : 3;

    if (等级 == -1)
        return 填入数值(语言 == 1 ? 行.英文 : 行.中文, [&](int 第几个, std::string_view 单位) {
            std::string 各级;
            for (int 级 = 1; 级 <= 满级; ++级)
                各级 += (级 > 1 ? "/" : "") + 写出数值(行.数值[第几个], 级, 0, false) + std::string(单位);
            return 各级;
        });

    // Only the first limit break entry is compared, and only for pair cards. Each added level is
    // worth 5 percent, so 3 levels give 15.
    const bool 破限 = 是双流派(卡牌.卡牌技能几) && 卡牌 == 卡牌字典{总督调用->破限卡流派[0], 总督调用->破限卡技能几[0]};
    const int 破限百分比 = 破限 ? 5 * 总督调用->破限卡增加等级[0] : 0;
    const char* 模板 = 语言 == 0 ? 行.中文 : 行.英文单级 ? 行.英文单级 : 行.英文;
    return 填入数值(模板, [&](int 第几个, std::string_view 单位) {
        // The clamp keeps 写出数值 inside its table, which it reads at 等级 - 1; a card not owned, at
        // level 0, is described as level 1.
        std::string 数值 = 写出数值(行.数值[第几个], std::clamp(等级, 1, 满级), 破限百分比, true);
        return (破限 ? "<color=#FFCF00>" + 数值 + "</color>" : 数值) + std::string(单位);
    });
}

// The school's four tiers; the value of the one that the player has reached is white.
std::string VKR_卡牌名称及简介返回::返回流派整体内容(int 当前流派代号, int 阶段几) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    if (!有文本(语言) || !是流派(当前流派代号) || 阶段几 < 0 || 阶段几 > 4)
        return "";
    const std::string_view 灰色 = "<color=#726F6F>", 结尾 = "</color>";
    std::string_view 余下 = 选择(流派说明表[当前流派代号].阶段内容, 语言);
    if (阶段几 == 0)
        return std::string(余下);

    std::string 结果;
    for (int 第几组 = 0;; ++第几组) {
        auto 开始 = 余下.find(灰色);
        if (开始 == 余下.npos)
            return 结果 += 余下;
        结果 += 余下.substr(0, 开始);
        余下.remove_prefix(开始 + 灰色.size());
        std::string_view 数值组 = 余下.substr(0, 余下.find(结尾));
        余下.remove_prefix(数值组.size());

        std::string_view 之前 = 数值组;
        // Drops one value for each tier below the reached one. With 10/20/30/40 and tier 2, 选中
        // becomes 20 and 之后 becomes /30/40, and 之前 is then cut anew to 10/. The closing tag stayed
        // in 余下, so the next round copies it behind them and ends the grey.
        for (int 阶段 = 1; 阶段 < 阶段几; ++阶段)
            之前.remove_prefix(之前.find('/') + 1);
        std::string_view 选中 = 之前.substr(0, 之前.find('/')), 之后 = 之前.substr(选中.size());
        之前 = 数值组.substr(0, 数值组.size() - 之前.size());
        bool 之前不变灰 = 当前流派代号 == 反击流 && 第几组 == 0; // the counter school's energy
        结果 += 之前不变灰 ? fmt::format("{}{}", 之前, 灰色) : fmt::format("{}{}", 灰色, 之前);
        结果 += fmt::format("<color=#FFFFFF>{}</color>{}", 选中, 之后);
    }
}

std::string VKR_卡牌名称及简介返回::返回图鉴流派提示词(int 流派编号) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    if (!有文本(语言) || !是流派(流派编号))
        return "";
    const char* 间隔 = 语言 == 0 && 流派编号 == 反击流 ? "  " : "   ";
    return fmt::format("{}：{}<color=#72AFD9><size=50>{}</size></color>", _返回流派名称(流派编号), 间隔,
        选择(流派说明表[流派编号].图鉴提示, 语言));
}

std::string VKR_卡牌名称及简介返回::返回图鉴第二提示词(int 流派编号) const
{
    const int 语言 = 总督调用->当前设置语言编号;
    return 有文本(语言) && 是流派(流派编号) ? 选择(流派说明表[流派编号].图鉴第二提示, 语言) : "";
}
