#include "ui_text/language.h"

#include "cards/dealer.h"
#include "engine/widgets.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/text_table.h"
#include "ui_text/toast.h"

int 当前语言() { return 调用脚本::总督调用公共 ? 调用脚本::总督调用公共->当前设置语言编号 : 0; }

void 写(engine::Text& label, const Words& words)
{
    label.text = 双语(words.chinese, words.english);
    if (float size = 双语(words.chinese_size, words.english_size))
        label.font_size = size;
}

void 显示提示(int 编号)
{
    调用脚本::总督调用公共->玩家卡牌数据调用->UI_提示框->设置提示内容(调用脚本::翻译共用->提示窗口内容整合[编号]);
}
