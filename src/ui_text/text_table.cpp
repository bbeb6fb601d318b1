#include "ui_text/text_table.h"

#include "cards/catalogue.h"
#include "engine/log.h"
#include "engine/widgets.h"
#include "items/catalogue.h"
#include "lobby/dipper_items.h"
#include "match/controller.h"
#include "ui_text/words_table.h"

#include <algorithm>

namespace {

// Column of a word table's row, and the font size that its label takes with it.
struct 语言列 {
    const char* Words::*文字;
    float Words::*字号;
};
constexpr 语言列 语言列表[] = {{&Words::chinese, &Words::chinese_size}, {&Words::english, &Words::english_size}};

// Entries that no page has a label for.
const Words* const 无处显示[] = {
    // Several words in one line, spaced by blanks: the pages paint them one by one.
    &words::主页面选项text[7], &words::主页面选项text[8], &words::排行榜页面text[6],
    // The title is painted letter by letter.
    &words::主页面选项text[14],
    // Names that the season road has from another entry, or that it does not show.
    &words::解锁内容提示按顺序text[2], &words::解锁内容提示按顺序text[3], &words::解锁内容提示按顺序text[5],
    &words::解锁内容提示按顺序text[6], &words::解锁内容提示按顺序text[11], &words::解锁内容提示按顺序text[23],
    &words::解锁内容提示按顺序text[58],
    // An example of a hero's name.
    &words::英灵手册text[5],
    // Controls that the game does without: clearing the avatar, a leaderboard in a match, and two invitations to press.
    &words::头像设置text[3], &words::游戏战斗内UItext[0], &words::游戏战斗内UItext[10], &words::游戏战斗内UItext[11]};

template <std::size_t N>
void 写入(const 语言列& 列, ALL_所有需要翻译在这里调用::Labels<N>& labels, const engine::Array<Words, N>& table)
{
    for (int i = 0; i < int(N); ++i)
        if (engine::Text* label = labels[i].get()) {
            label->text = table[i].*列.文字;
            if (float size = table[i].*列.字号)
                label->font_size = size;
        } else if (std::ranges::find(无处显示, &table[i]) == std::end(无处显示)) {
            engine::log_missing("label for the text table's words", table[i].chinese);
        }
}

template <std::size_t N>
void 写入(const 语言列& 列, engine::Array<std::string, N>& texts, const engine::Array<Words, N>& table)
{
    for (int i = 0; i < int(N); ++i)
        texts[i] = table[i].*列.文字;
}

} // namespace

void ALL_所有需要翻译在这里调用::created() { 玩家选择调整语言(0); }

void ALL_所有需要翻译在这里调用::玩家选择调整语言(int 语言几)
{
    总督调用->当前设置语言编号 = 语言几;
    统一更新一下所有的TEXT文件();
}

void ALL_所有需要翻译在这里调用::统一更新一下所有的TEXT文件()
{
    总督调用->名字返回检测->初始化卡牌名称();
    总督调用->装备遗物名称内容调用->初始化装备遗物名称();
    if (int 语言 = 总督调用->当前设置语言编号; 语言 == 0 || 语言 == 1) {
        const 语言列& 列 = 语言列表[语言];
        写入(列, 主页面选项text, words::主页面选项text);
        写入(列, 头像设置text, words::头像设置text);
        写入(列, 主页面卷轴内容text, words::主页面卷轴内容text);
        写入(列, 解锁内容提示按顺序text, words::解锁内容提示按顺序text);
        写入(列, 排行榜页面text, words::排行榜页面text);
        写入(列, 英灵手册text, words::英灵手册text);
        写入(列, 聊天窗口text, words::聊天窗口text);
        写入(列, 提示窗口内容整合, words::提示窗口内容整合);
        写入(列, 局外类型内容整合, words::局外类型内容整合);
        写入(列, 设置列表里用到的词语整合, words::设置列表里用到的词语整合);
        写入(列, 擂台赛用到的词语整合, words::擂台赛用到的词语整合);
        写入(列, 游戏战斗内UItext, words::游戏战斗内UItext);
    }
    更新道具内容->更新文字信息();
    if (语言已更换)
        语言已更换();
}
