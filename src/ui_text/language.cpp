#include "ui_text/language.h"

#include "engine/widgets.h"
#include "match/controller.h"
#include "match/hub.h"

int 当前语言() { return 调用脚本::总督调用公共 ? 调用脚本::总督调用公共->当前设置语言编号 : 0; }

void 写(engine::Text& label, const Words& words)
{
    label.text = 双语(words.chinese, words.english);
    if (float size = 双语(words.chinese_size, words.english_size))
        label.font_size = size;
}
