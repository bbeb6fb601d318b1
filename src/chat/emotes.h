#pragma once
// The chat's emotes, in the order of their buttons. The Chinese phrase is what travels, and it names the picture.

#include "ui_text/words_table.h"

#include <algorithm>

inline constexpr Words 表情短语表[16] = {{"Zzz", "Zzz"}, {"。。。", "。。。"}, {"到我登场了", "It's my turn!"}, {"哟～", "Yo~"},
    {"失算了", "Miscalculated!"}, {"我不服！", "I'm not!"}, {"赞～", "Great~"}, {"？！", "？！"}, {"你好", "Hello"},
    {"呜呜呜～～", "Wuwuwu~"}, {"哼～", "Humph~"}, {"啊嘞？", "Huh?"}, {"嗯？", "Hm?"}, {"嘿嘿", "Hehe"},
    {"失误，失误～～", "Oops, my bad~"}, {"老板大气！～", "Generous, boss!"}};

// None for any other text.
inline const Words* 查找表情(const std::string& 内容)
{
    const Words* 短语 = std::ranges::find(表情短语表, 内容, &Words::chinese);
    return 短语 == std::end(表情短语表) ? nullptr : 短语;
}
