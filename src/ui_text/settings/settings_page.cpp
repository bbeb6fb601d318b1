/*
 * Runs the lobby's settings page: it paints the language, quality and tab buttons, writes the
 * labels in the current language and fills the glossary entries of the chosen tab. 主页面初始化 brings
 * the page in line with the kept settings, and the click handlers set in the constructor take over
 * from there. A language change first refills the shared word list; the labels and the glossary
 * hold copies of its words, so both are written again afterwards.
 */
#include "ui_text/settings/settings_page.h"

#include "engine/program.h"
#include "engine/store.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/choice.h"
#include "ui_text/settings/stored_settings.h"
#include "ui_text/text_table.h"

namespace {

// The terms of each glossary tab.
constexpr const char* 解析名词[3][6] = {{"流派等级", "卡牌", "英雄等级", "胜利伤害", "金币", "回合奖励"},
    {"中毒", "护甲破甲", "热火冷霜", "沉默", "晕眩", "反击"}, {"物理伤害", "法术伤害", "神圣伤害"}};

} // namespace

VKR_UI_0_界面设置主页::VKR_UI_0_界面设置主页(engine::Node* parent, std::string name) : 音量帧数设置(parent, std::move(name))
{
    hide(*this);
    标记选择(质量按钮颜色, 质量字体颜色, 0);
    for (auto& entry : 设置解析内容)
        entry.state = "large";
    for (int i : {0, 1}) {
        质量按钮颜色[i].on_click = [this, i] { 设置游戏质量(i); };
        语言按钮颜色[i].on_click = [this, i] { 设置语言种类(i); };
    }
    for (int i = 0; i < 设置解析按钮.size(); ++i)
        设置解析按钮[i].on_click = [this, i] { 点击解析内容几(i); };
}

void VKR_UI_0_界面设置主页::主页面初始化()
{
    更新设置按钮下文字();
    设置语言种类(总督调用->当前设置语言编号);
    显示音量和帧数();
    engine::program().frame_rate = 读取帧率(总督调用->设置按钮[设置项::帧数]);
    商店功能.active = engine::store().current_account().has_value();
    点击解析内容几(0);
}

void VKR_UI_0_界面设置主页::更新设置按钮下文字()
{
    const auto& words = 调用脚本::翻译共用->设置列表里用到的词语整合;
    设置text.text = words[0];
    // Entry 0 is the title, 1 to 3 name the tabs and 4 to 8 the five setting rows; the glossary's
    // terms start at 11.
    for (int i = 0; i < 设置解析文字.size(); ++i)
        设置解析文字[i].text = words[1 + i];
    for (int i = 0; i < 设置按钮提示词.size(); ++i)
        设置按钮提示词[i].text = words[4 + i];
    质量字体颜色[0].text = 双语("高", "High");
    质量字体颜色[1].text = 双语("低", "Low");
    语言字体颜色[0].text = "中文";
    语言字体颜色[1].text = "English";
    图标作者.text = 双语("图标：game-icons.net，Lorc、Delapouite 等作者，许可 CC BY 3.0",
        "Icons: game-icons.net by Lorc, Delapouite and contributors, CC BY 3.0");
}

void VKR_UI_0_界面设置主页::设置语言种类(int 编号)
{
    点击声();
    // 主页面初始化 passes the language already in use, so opening the page repaints it without rewriting
    // the game's texts.
    if (编号 != 总督调用->当前设置语言编号) {
        调用脚本::翻译共用->玩家选择调整语言(编号);
        总督调用->登录后读取之前的激活成就信息(); // their names and effects are written only then
    }
    标记选择(语言按钮颜色, 语言字体颜色, 编号);
    更新设置按钮下文字();
    点击解析内容几(-1);
}

void VKR_UI_0_界面设置主页::设置游戏质量(int 编号)
{
    点击声();
    if (编号 == 0 || 编号 == 1)
        标记选择(质量按钮颜色, 质量字体颜色, 编号);
}

void VKR_UI_0_界面设置主页::点击解析内容几(int 解析内容编号)
{
    if (解析内容编号 >= 0)
        当前是切换几 = 解析内容编号;
    轻点击声(0.7f);
    标记选择(设置解析按钮, 设置解析文字, 当前是切换几, 219 / 255.0f);
    for (int i = 0; i < 设置解析内容.size(); ++i) {
        const char* term = 解析名词[当前是切换几][i];
        // Tab 2 names three terms; its other three places are null from initialisation, so entries
        // 3 to 5 are hidden.
        设置解析内容[i].active = term != nullptr;
        if (term)
            设置解析内容[i].设置解析内容为(term);
    }
}
