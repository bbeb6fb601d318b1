#include "lobby/start_page.h"

#include "engine/random.h"
#include "engine/resources.h"
#include "lobby/achievements.h"
#include "lobby/codex.h"
#include "lobby/dipper_items.h"
#include "lobby/limit_break.h"
#include "lobby/pets.h"
#include "lobby/release_notes.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/resume_dialog.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;
using engine::tween;

void VKR_登录页面操控::created()
{
    返回主页面音效 = load<engine::AudioClip>("音效/返回主页面");
    播放进入选项声音 = load<engine::AudioClip>("音效/进入选项");
}

void VKR_登录页面操控::点击单人匹配模式()
{
    hide(*新主页面完全关闭);
    进入选人页面();
}

void VKR_登录页面操控::进入选人页面()
{
    kill_tweens(*开关闭主页面UI);
    开关闭主页面UI->takes_input = false;
    开关闭主页面UI->alpha = 1;
    tween(*开关闭主页面UI).fade(0.3f, 0.5);
    hide(*开关闭选人页面UI);
    show(*开关闭选人页面UI, 0.5);
    进入游戏初始化游戏内容->玩家点击进入游戏(false);
}

void VKR_登录页面操控::点击返回主页面()
{
    if (进入游戏初始化游戏内容->游戏本局玩家积分 > 1000)
        show(*限制擂台功能);
    else
        hide(*限制擂台功能);
    show(*常规导航上方栏, 0.2);
    控制背景音乐大小->volume = 调用脚本::背景声音大小;
    调用脚本::单独播放音效(调用脚本::音效声音大小, 返回主页面音效);
    设置所有页面不显示();
    hide(*开关闭主页面UI);
    show(*开关闭主页面UI, 0.5);
    新主页面完全关闭->active = true; // a resumed match has switched it off
    show(*新主页面完全关闭);
}

void VKR_登录页面操控::设置所有页面不显示()
{
    for (auto* page : {&设置页面UI, &更新日记页面UI, &图鉴页面UI, &开关闭主页面UI})
        hide(**page, (*page)->alpha > 0 ? 0.4 : 0);
}

void VKR_登录页面操控::展开页面(engine::Node& 页面)
{
    hide(*常规导航上方栏, 0.2);
    hide(页面);
    show(页面, 0.4);
}

void VKR_登录页面操控::点击了确认进入()
{
    调用脚本::单独播放音效(调用脚本::音效声音大小, 播放进入选项声音);
    if (当前选择模块 != 0) {
        控制背景音乐大小->volume = 调用脚本::背景声音大小 * 0.5f;
        设置所有页面不显示();
    }
    switch (当前选择模块) {
    case 0:
        hide(*常规导航上方栏, 0.2);
        hide(*头像框显示关闭, 0.2);
        if (进入游戏初始化游戏内容->回忆碎片按钮->active)
            进入游戏初始化游戏内容->记忆碎片控制调用->进入回忆碎片页面();
        break;
    case 1: 展开页面(*设置页面UI); break;
    case 2:
        展开页面(*图鉴页面UI);
        图鉴面板->点击位置几(0);
        break;
    case 3:
        更新内容更新->设置更新内容版本(8);
        展开页面(*更新日记页面UI);
        break;
    }
}

void VKR_登录页面操控::进入更新统计面板()
{
    更新内容更新->设置更新内容版本(8);
    控制背景音乐大小->volume = 调用脚本::背景声音大小 * 0.5f;
    设置所有页面不显示();
    调用脚本::单独播放音效(调用脚本::音效声音大小, 播放进入选项声音);
    展开页面(*更新日记页面UI);
}

void VKR_登录页面操控::关闭输入角色框()
{
    show(*常规导航上方栏, 0.2);
    show(*头像框显示关闭, 0.2);
}

void VKR_主页面_局外控制调用::初始化()
{
    写(宠物text, {"宠物", "Pets"});
    写(道具text, {"道具", "Items"});
    写(成就text, {"成就", "Feats"});
    写(破限text, {"破限", "Limit"});
    for (auto& page : 页面显示关闭控制)
        hide(*page);
}

void VKR_主页面_局外控制调用::点击激活页面几(int 位置几)
{
    if (位置几 == 3 && 总督调用->游戏本局玩家积分 <= 4999) {
        短错误声();
        return 弹出提示(9);
    }
    初始化();
    show(*页面显示关闭控制[位置几], 0.5);
    switch (位置几) {
    case 0: 宠物->玩家初始化宠物情况(); break;
    case 1: 道具->玩家初始化道具情况(); break;
    case 2: 成就->玩家初始化成就情况(); break;
    case 3: 破限->玩家初始化破限情况(); break;
    }
    点击声();
    kill_tweens(*位置旋转);
    tween(*位置旋转).rotate({0, 120}, 0.5);
}

UI_主页上方功能按钮控制::UI_主页上方功能按钮控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 文字按钮.size(); ++i)
        文字按钮[i].on_click = [this, i] { 点击位置几(i); };
}

void UI_主页上方功能按钮控制::点击位置几(int 位置几)
{
    for (engine::Text& label : 文字按钮)
        label.color = {116 / 255.0f, 204 / 255.0f, 226 / 255.0f, 188 / 255.0f};
    tween(文字按钮[位置几]).tint({}, 0.5);
    tween(按钮光).move_x(150 * float(位置几) - 700, 0.2);
    选择光.scale = {1, 0, 1};
    tween(选择光).scale({1, 2, 1}, 0.2).delay(0.2);
    hide(对应UI页面控制[当前是页面几], 0.5);
    tween(对应UI页面控制[当前是页面几]).move_z(-22, 0.5);
    当前是页面几 = 位置几;
    show(对应UI页面控制[位置几], 0.5);
    tween(对应UI页面控制[位置几]).move_z(0, 0.5);
}

void UI_初始页面UI控制::设置转换到主页面()
{
    控制主页面UI.takes_input = false;
    tween(控制主页面UI).fade(0, 0.25).then([this] {
        假画布.active = false;
        画布展开.active = true;
        画布展开.material.value("_RollValue") = 1;
        隐藏初始按键.takes_input = true;
        tween(隐藏初始按键).fade(1, 0.25).delay(0.25);
    });
    tween(画布展开).value(&画布展开.material.value("_RollValue"), 0.045f, 0.5).delay(0.25);
    tween(左手).tint({}, 0.1);
    tween(右手).tint({}, 0.1);
    tween(左手).move_x(-1.93f, 0.95).delay(0.25);
    tween(右手).move_x(2.18f, 0.95).delay(0.25);
    for (engine::Node* head : {&头, &爸爸头})
        tween(*head).move_y(engine::random(-3.8f, -3.0f), 0.475).delay(0.25);
    tween(控制云彩UI).fade(0, 0.75);
}

void UI_初始页面UI控制::设置进入到闯关页面()
{
    hide(隐藏初始按键, 0.25);
    tween(左手).move_x(-7.87f, 0.375).delay(0.25);
    tween(右手).move_x(8.05f, 0.375).delay(0.25);
    for (engine::Node* head : {&头, &爸爸头})
        tween(*head).move_y(-4.6f, 0.475).delay(0.25);
    控制云彩UI.alpha = 0;
    float& roll = 画布展开.material.value("_RollValue");
    roll = 0.045f;
    tween(画布展开).value(&roll, 1, 0.5).delay(0.25).then([this] {
        constexpr engine::Color transparent{1, 1, 1, 0};
        tween(控制云彩UI).fade(1, 0.15);
        tween(左手).tint(transparent, 0.1);
        tween(右手).tint(transparent, 0.1);
        show(控制主页面UI, 0.5);
        画布展开.active = false;
        假画布.active = true;
    });
}

void 匹配玩家脚本控制::created() { 连线设置.points = {连接头.world_position(), 连接主位.world_position()}; }

void 匹配玩家脚本控制::设置匹配玩家数据(int 头像ID, int 头像框ID, int 积分)
{
    头像.sprite = load<engine::Sprite>("玩家头像/头像" + std::to_string(头像ID));
    头像框.sprite = load<engine::Sprite>("玩家头像框/头像框" + std::to_string(头像框ID));
    积分text.text = std::to_string(积分);
    匹配成功恢复状态();
}

void 匹配玩家脚本控制::匹配成功恢复状态()
{
    连线设置.active = false;
    头像动态.rewind();
}

void 匹配玩家脚本控制::设置连线材质并显示(const engine::Material& 连接现实类型, bool 向我通话)
{
    连线设置.active = true;
    连线材质 = 连接现实类型;
    if (向我通话)
        头像动态.restart();
}
