/*
 * Holds the word table, the toasts and the settings, guide and help pages as plain members of one
 * node, so that building this node builds them too and they end with it. Each member gets this
 * node as its parent and its own name as text.
 */
#pragma once

#include "ui_text/guide/first_naming.h"
#include "ui_text/guide/guide.h"
#include "ui_text/guide/help.h"
#include "ui_text/guide/mentor.h"
#include "ui_text/guide/prologue.h"
#include "ui_text/guide/referee_board.h"
#include "ui_text/log_console.h"
#include "ui_text/settings/battle_settings.h"
#include "ui_text/settings/settings_page.h"
#include "ui_text/text_table.h"
#include "ui_text/toast.h"

// The text table, messages, settings, guide and help pages of the scene.
class 文字页面组 : public engine::Node {
public:
    using Node::Node;

    // Members are built in the order of their declaration and destroyed in reverse, so the word
    // table exists before the pages below it and outlives them.
    ALL_所有需要翻译在这里调用 翻译共用{this, "翻译共用"};
    VKR_00_主页面首次登陆改名 首次改名{this, "首次改名"};
    VKR_0_开场动画设计 开场动画{this, "开场动画"};
    VKR_UI_0_界面设置主页 界面设置{this, "界面设置"};
    VKR_UI设置面板控制 战斗设置{this, "战斗设置"};
    VKR_UI显示关闭总控调整 显示关闭总控{this, "显示关闭总控"};
    VKR_01_初始战斗裁判简介模块 裁判简介{this, "裁判简介"};
    VKR_提示线按钮 提示线{this, "提示线"};
    VKR_详细讲台面板控制 详细讲台{this, "详细讲台"};
    VKR_00_主页面白夜引导 白夜引导{this, "白夜引导"};
    VKR_UI提示模块控制 新手提示{this, "新手提示"};
    UI_提示书写 提示书写{this, "提示书写"};
    热更新模块代码 日志{this, "日志"}; // with the setting "log-console"
};
