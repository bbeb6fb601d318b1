/*
 * Fills one glossary entry from a fixed table that gives each term its picture, sizes, colour and
 * place in the text table. The caller passes a Chinese key; the row found for it selects the
 * picture and layout, while the visible term and explanation come from the shared word list, in
 * the language last written there. Calling again with the same key therefore refreshes the entry
 * after a language change.
 */
#include "ui_text/settings/glossary.h"

#include "engine/resources.h"
#include "match/hub.h"
#include "ui_text/text_table.h"

#include <algorithm>

using engine::load;
using engine::Sprite;

namespace {

constexpr engine::Color 灰{150 / 255.0f, 150 / 255.0f, 150 / 255.0f}, 青{121 / 255.0f, 1, 1}, 橙{1, 200 / 255.0f, 122 / 255.0f},
    金{1, 200 / 255.0f, 0};

struct 名词解析 {
    const char* 名词;
    const char* 图片;
    engine::Vec2 图片大小;
    float 底部宽;
    engine::Color 颜色;
    int 词语; // the term's entry in the text table; its explanation follows
};

// The keys are matched exactly, brackets included, and stay Chinese in either language. Each row
// takes two text entries, so the last number steps by two: 中毒 has 15, which gives its name from
// entry 15 and its explanation from entry 16.
constexpr 名词解析 名词解析表[] = {
    {"[负面状态]", "RXN_JN/流派标志/护甲破甲", {80, 80}, 1070, 灰, 11},
    {"[状态]", "RXN_JN/流派标志/护甲破甲", {80, 80}, 1070, 灰, 13},
    {"中毒", "RXN_JN/流派标志/中毒流", {80, 80}, 1070, 灰, 15},
    {"护甲破甲", "RXN_JN/流派标志/护甲破甲", {80, 80}, 1070, 灰, 17},
    {"热火冷霜", "RXN_JN/流派标志/热火冷霜", {80, 80}, 1070, 灰, 19},
    {"流派等级", "图标/流派等级", {50, 20}, 1000, 青, 21},
    {"沉默", "图标/沉默", {60, 50}, 680, 橙, 23},
    {"[反选]", "图标/沉默", {60, 50}, 680, 橙, 25},
    {"[机械奴仆]", "图标/沉默", {60, 50}, 680, 橙, 27},
    {"[普攻触发]", "图标/沉默", {60, 50}, 680, 橙, 29},
    {"[空选]", "图标/沉默", {60, 50}, 680, 橙, 31},
    {"[诅咒装备]", "图标/沉默", {60, 50}, 680, 橙, 33},
    {"晕眩", "图标/眩晕", {70, 70}, 1200, 橙, 35},
    {"卡牌", "图标/卡牌", {60, 70}, 1150, 青, 37},
    {"英雄等级", "图标/英雄等级", {100, 100}, 1200, 青, 39},
    {"胜利伤害", "图标/胜利伤害", {60, 60}, 1200, 青, 41},
    {"金币", "图标/金币", {50, 50}, 900, 金, 43},
    {"回合奖励", "图标/金币", {50, 50}, 1200, 金, 45},
    {"物理伤害", "图标/物理伤害", {80, 80}, 1200, 橙, 47},
    {"法术伤害", "图标/法术伤害", {80, 80}, 1200, 橙, 49},
    {"神圣伤害", "图标/神圣伤害", {80, 80}, 1200, 橙, 51},
    {"暴击伤害", "图标/神圣伤害", {80, 80}, 1200, 橙, 53},
    {"[音符]", "图标/沉默", {60, 50}, 680, 橙, 55},
    {"[音符判定]", "图标/沉默", {60, 50}, 680, 橙, 57},
    {"反击", "图标/反击", {70, 70}, 1200, 橙, 59},
};

constexpr float 名词字号 = 40; // the size that a term's own size tags are measured against

} // namespace

void VKR_UI常规信息解析设置::设置解析内容为(const std::string& 解析内容是)
{
    出现动画.restart();
    auto term = std::find_if(std::begin(名词解析表), std::end(名词解析表), [&](auto& row) { return 解析内容是 == row.名词; });
    // An unknown key leaves the previous picture and words in place, though the motion has already
    // restarted.
    if (term == std::end(名词解析表))
        return;
    解析图片.sprite = load<Sprite>(term->图片);
    解析底部.sprite = load<Sprite>("图标/解析底部");
    解析图片.size = term->图片大小;
    黑色底部.size = {term->底部宽, 120};
    解析名词.color = term->颜色;
    解析名词.font_size = 名词字号;
    const auto& words = 调用脚本::翻译共用->设置列表里用到的词语整合;
    解析名词.text = words[term->词语];
    解析内容.text = words[term->词语 + 1];
}
