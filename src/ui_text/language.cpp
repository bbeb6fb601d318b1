/*
 * Picks Chinese or English text by the language number in the shared controller, for labels, mixed
 * captions and captions split by a bar.
 */
#include "ui_text/language.h"

#include "engine/widgets.h"
#include "match/controller.h"
#include "match/hub.h"

// Without a controller the answer is 0, so texts asked for before it exists come out in Chinese.
int 当前语言() { return 调用脚本::总督调用公共 ? 调用脚本::总督调用公共->当前设置语言编号 : 0; }

std::string 附英文(const std::string& 中文, const std::string& 英文) { return 当前语言() == 1 ? 英文 + ' ' + 中文 : 中文; }

void 写(engine::Text& label, const Words& words)
{
    label.text = 双语(words.chinese, words.english);
    // A size of 0 means that the words bring none, and the label keeps its own.
    if (float size = 双语(words.chinese_size, words.english_size))
        label.font_size = size;
}

std::string 场景文字(const std::string& 双语文字)
{
    const auto bar = 双语文字.find('|');
    // A bar at the very end doesn't count: "VS|" has its bar at 2 and a size of 3, so both
    // languages get "VS".
    const bool has_english = bar != std::string::npos && bar + 1 < 双语文字.size();
    // Without a bar, substr(0, npos) gives the whole text.
    return 当前语言() == 1 && has_english ? 双语文字.substr(bar + 1) : 双语文字.substr(0, bar);
}
