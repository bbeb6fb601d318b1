#pragma once
// The chat's emotes, in the order of their buttons. The Chinese phrase is what travels, and it names the picture.

#include "ui_text/words_table.h"

inline constexpr Words 表情短语表[16] = {{"Zzz", "Zzz"}, {"。。。", "。。。"}, {"到我登场了", "It's my turn!"}, {"哟～", "Yo~"},
    {"失算了", "Miscalculated!"}, {"我不服！", "I'm not!"}, {"赞～", "Great~"}, {"？！", "？！"}, {"你好", "Hello"},
    {"呜呜呜～～", "Wuwuwu~"}, {"哼～", "Humph~"}, {"啊嘞？", "Huh?"}, {"嗯？", "Hm?"}, {"嘿嘿", "Hehe"},
    {"失误，失误～～", "Oops, my bad~"}, {"老板大气！～", "Generous, boss!"}};
