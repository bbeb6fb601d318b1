/*
 * Switches the growth page between its four tabs. A click resets every tab and page, then marks
 * and shows the chosen one and has its module refresh itself. The limit break tab stays shut below
 * 5000 points.
 */
#include "lobby/growth_page.h"

#include "lobby/achievements.h"
#include "lobby/dipper_items.h"
#include "lobby/limit_break.h"
#include "lobby/pets.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/text_table.h"

using engine::tween;

namespace {

constexpr int 破限所需积分 = 5000;

} // namespace

VKR_主页面_局外控制调用::VKR_主页面_局外控制调用(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮文字.size(); ++i)
        按钮文字[i].on_click = [this, i] { 点击激活页面几(i); };
}

void VKR_主页面_局外控制调用::初始化()
{
    // The table's rows are in another order than the tabs: pets take row 11, the others rows 0 to
    // 2.
    constexpr int word_of_tab[4] = {11, 0, 1, 2};
    for (int i = 0; i < 按钮文字.size(); ++i) {
        按钮文字[i].text = 调用脚本::翻译共用->局外类型内容整合[word_of_tab[i]];
        按钮文字[i].state = i == 破限页 && 总督调用->游戏本局玩家积分 < 破限所需积分 ? "locked" : "";
    }
    for (auto& page : 页面显示关闭控制)
        hide(*page);
}

void VKR_主页面_局外控制调用::点击激活页面几(int 位置几)
{
    // Checked before anything changes, so at 4999 points the page that was open stays open.
    if (位置几 == 破限页 && 总督调用->游戏本局玩家积分 < 破限所需积分) {
        短错误声();
        return 弹出提示(双语("暂未开放：5000积分后开放", "Not open yet: it opens at 5000 points"));
    }
    // Must come before the marking, since it clears the state of all tabs and hides all pages.
    初始化();
    按钮文字[位置几].state = "chosen";
    show(*页面显示关闭控制[位置几], 0.5);
    switch (位置几) {
    case 宠物页: 宠物->玩家初始化宠物情况(); break;
    case 道具页: 道具->玩家初始化道具情况(); break;
    case 成就页:
        成就->外部根据时机调用(); // the counts have gone on since the login
        成就->玩家初始化成就情况();
        break;
    case 破限页: 破限->玩家初始化破限情况(); break;
    }
    点击声();
    kill_tweens(*位置旋转);
    tween(*位置旋转).rotate({0, 120}, 0.5);
}
