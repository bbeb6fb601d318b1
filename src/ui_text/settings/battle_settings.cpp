/*
 * Runs the battle's settings panel and shows or hides the match's interface. The switches write to
 * the shared 总督调用->设置按钮, where 0 is the first choice of a pair (regular, on) and 1 the second
 * (simplified, off). A display mode goes through 应用布局, which ends with all scenery hidden, and
 * then turns on what it needs. Modes that shouldn't change the player's choices run inside 保留选择.
 */
#include "ui_text/settings/battle_settings.h"

#include "cards/dealer.h"
#include "hud/character_panel.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/choice.h"
#include "ui_text/settings/stored_settings.h"

using engine::tween;

// What a battlefield's layout shows besides its scenery.
struct 战场布局 {
    // 信息 governs the info panels and the gold, 卡牌面板 is the scale of the card panel.
    bool 简化, 信息, 流派面板, 数据面板, 家庭装饰;
    float 卡牌面板;
};

namespace {

constexpr engine::Color 选中颜色{248 / 255.0f, 166 / 255.0f, 111 / 255.0f}, 未选颜色{142 / 255.0f, 142 / 255.0f, 142 / 255.0f};

// The values follow the order of the fields in 战场布局, so a new field in the middle shifts them.
constexpr 战场布局 常规布局{false, true, true, true, true, 0.6f}, 简化布局{true, true, false, false, false, 0.65f},
    擂台布局{false, false, false, true, false, 0.6f};

template <class Nodes>
void 显示全部(Nodes& nodes, bool on)
{
    for (auto& node : nodes)
        if (node)
            node->active = on;
}

} // namespace

VKR_UI设置面板控制::VKR_UI设置面板控制(engine::Node* parent, std::string name) : 音量帧数设置(parent, std::move(name))
{
    active = false;
    // Both labels toggle: a click on the mode already chosen switches to the other one.
    常规字体.on_click = 简化字体.on_click = [this] { 点击常规or简化设置(); };
    反击反白按钮颜色[0].on_click = [this] { 设置反击闪白开启(); };
    反击反白按钮颜色[1].on_click = [this] { 设置反击闪白关闭(); };
    for (int i : {0, 1}) {
        开关数据面板按钮颜色[i].on_click = [this, i] { 点击开关数据面板(i == 0); };
        开关流派面板按钮颜色[i].on_click = [this, i] { 点击开关流派面板(i == 0); };
    }
}

void VKR_UI设置面板控制::写上文字()
{
    constexpr Words rows[7] = {{"UI设置：", "UI Settings:", 60, 40}, {"背景音乐：", "Music:", 60, 40},
        {"音效：", "Sound:", 60, 40}, {"帧数设置：", "FPS:", 60, 40}, {"数据面板：", "Data Panel:", 60, 40},
        {"流派面板：", "Build Panel:", 60, 40}, {"反击闪白：", "Counter Flash:", 60, 40}};
    // The loop follows the number of labels, so rows needs an entry for each of them.
    for (int i = 0; i < 设置面板UItext.size(); ++i)
        写(设置面板UItext[i], rows[i]);
    写(常规字体, {"常规", "Regular", 60, 26});
    写(简化字体, {"简化", "Simplified", 60, 26});
    for (auto* pair : {&开关数据面板text, &开关流派面板text, &反击反白text}) {
        写((*pair)[0], {"开", "On"});
        写((*pair)[1], {"关", "Off"});
    }
}

void VKR_UI设置面板控制::展开设置按钮()
{
    写上文字();
    const auto& settings = 总督调用->设置按钮;
    标记模式(settings[设置项::简化界面] == 1);
    // 标记模式 has just started a slide to 165. Stopping it and setting the place directly lets the
    // panel open with the marker already there, so this must come after that call.
    if (settings[设置项::简化界面] == 1) {
        kill_tweens(白色底部调整位置);
        白色底部调整位置.position.x = 165;
    }
    显示音量和帧数();
    标记选择(开关数据面板按钮颜色, 开关数据面板text, settings[设置项::数据面板]);
    标记选择(开关流派面板按钮颜色, 开关流派面板text, settings[设置项::流派面板]);
    标记选择(反击反白按钮颜色, 反击反白text, settings[设置项::反击闪白]);
    active = true;
    展开动画.restart();
    点击声();
}

void VKR_UI设置面板控制::关闭面板()
{
    点击声();
    active = false;
}

void VKR_UI设置面板控制::标记模式(bool 简化)
{
    当前是常规设置 = !简化;
    常规字体.color = 简化 ? 未选颜色 : 选中颜色;
    简化字体.color = 简化 ? 选中颜色 : 未选颜色;
    tween(白色底部调整位置).move_x(简化 ? 165 : -165, 0.2);
}

void VKR_UI设置面板控制::点击常规or简化设置()
{
    点击声();
    当前是常规设置 ? 设置为简化模式显示() : 设置为常规模式显示();
}

void VKR_UI设置面板控制::应用布局(const 战场布局& 选择)
{
    设置信息显示->active = 流派信息显示->active = 选择.信息;
    // A watcher sees no gold, even in a layout that shows the other information.
    金币显示->active = 选择.信息 && !总督调用->玩家卡牌数据调用->是OB状态;
    总督调用->设置按钮[设置项::简化界面] = 选择.简化;
    标记模式(选择.简化);
    // This call and the next also write their own settings, so a layout overwrites three of them:
    // display mode, school panel and data panel.
    点击开关流派面板(选择.流派面板);
    点击开关数据面板(选择.数据面板);
    显示全部(初始家庭装饰开关, 选择.家庭装饰);
    总督调用->简化模式 = 选择.简化;
    关闭所有场景元素();
    tween(*设置玩家卡牌面板控制改变).scale(选择.卡牌面板, 0.2);
}

void VKR_UI设置面板控制::设置为常规模式显示()
{
    应用布局(常规布局);
    for (auto& card : 卡牌设置简化or普通模式)
        if (card->state != "blank")
            card->设置为正常模式显示();
    // Null for a referee without scenery of his own; then nothing is turned on.
    if (auto* scenery = 裁判场景())
        显示全部(*scenery, true);
    点击声();
}

void VKR_UI设置面板控制::开局常规显示()
{
    保留选择([this] { 设置为常规模式显示(); });
}

void VKR_UI设置面板控制::设置为简化模式显示()
{
    应用布局(简化布局);
    for (auto& card : 卡牌设置简化or普通模式)
        if (card->state != "blank")
            card->设置为简化模式显示();
    显示全部(初始场景保留, true);
}

void VKR_UI设置面板控制::保留选择(const std::function<void()>& 显示)
{
    // Must be a copy and not a reference, since 显示 writes to the original, which is put back
    // afterwards.
    const auto 选择 = 总督调用->设置按钮;
    显示();
    总督调用->设置按钮 = 选择;
}

void VKR_UI设置面板控制::设置为擂台模式()
{
    保留选择([this] { 应用布局(擂台布局); });
    显示全部(初始场景保留, true);
}

void VKR_UI设置面板控制::设置为赌巅战斗模式()
{
    保留选择([this] { 应用布局(擂台布局); });
    // Has to follow 应用布局, whose 关闭所有场景元素 turns this scenery off.
    赌巅场景显示关闭->active = true;
}

VKR_UI设置面板控制::场景* VKR_UI设置面板控制::裁判场景()
{
    switch (总督调用->本轮裁判选择编号是几) {
    case 鼠裁判: return &裁判场景0_鼠鼠;
    case 牛裁判: return &裁判场景1_牛牛;
    case 兔裁判: return &裁判场景3_脱兔;
    case 鸡裁判: return &裁判场景9_鸡总;
    case 猪裁判: return &裁判场景11_亥猪;
    }
    return nullptr;
}

void VKR_UI设置面板控制::关闭所有场景元素()
{
    赌巅场景显示关闭->active = false;
    for (auto* scenery : {&裁判场景0_鼠鼠, &裁判场景1_牛牛, &裁判场景3_脱兔, &裁判场景9_鸡总, &裁判场景11_亥猪, &初始场景保留})
        显示全部(*scenery, false);
}

void VKR_UI设置面板控制::点击开关数据面板(bool 开启)
{
    点击声();
    总督调用->进行UI控制判定->数据统计UI->active = 开启;
    auto& 商店 = 总督调用->玩家卡牌数据调用->卡片展开控制;
    // The bool becomes an alpha of 1 or 0.
    商店.右侧数据显示按钮控制.alpha = 开启; // each change of arena sets `active`
    // A watcher has nothing else in his stall.
    if (!开启 && !商店.隐藏 && !商店.卡牌显示控制.active)
        总督调用->玩家卡牌数据调用->是OB状态 ? 商店.点击数据统计() : 商店.点击卡牌展开();
    // Stored the other way round: 0 is on and 1 is off, which is also the index of the button to
    // mark.
    总督调用->设置按钮[设置项::数据面板] = !开启;
    标记选择(开关数据面板按钮颜色, 开关数据面板text, !开启);
}

void VKR_UI设置面板控制::点击开关流派面板(bool 开启)
{
    点击声();
    总督调用->进行UI控制判定->流派显示控制->active = 开启;
    总督调用->设置按钮[设置项::流派面板] = !开启;
    进阶提示按钮位置调整->position = {开启 ? -435.0f : 345.0f, 0};
    float& x = 设置按钮位置调整->position.x; // makes room for the panel, or takes its place
    // The sign of x tells on which side the button stands, so a repeated call doesn't move it
    // again. From 300, opening gives -325 and a second opening leaves it; closing brings back 300.
    if (开启 ? x > 0 : x < 0)
        x += 开启 ? -625 : 625;
    标记选择(开关流派面板按钮颜色, 开关流派面板text, !开启);
}

void VKR_UI设置面板控制::设置反击闪白(int 档)
{
    点击声();
    总督调用->设置按钮[设置项::反击闪白] = 档;
    标记选择(反击反白按钮颜色, 反击反白text, 档);
}

void VKR_UI设置面板控制::设置反击闪白开启() { 设置反击闪白(0); }
void VKR_UI设置面板控制::设置反击闪白关闭() { 设置反击闪白(1); }

void VKR_UI显示关闭总控调整::显示界面(bool on)
{
    for (auto* piece : {&流派显示控制, &数据统计UI, &金币显示控制, &左右头像显示关闭, &功能设置按键, &准备好了开关控制,
             &提示按钮开关控制, &遗物面板显示开关控制})
        (*piece)->active = on;
    角色对战面板信息UI->详情.active = false;
}

void VKR_UI显示关闭总控调整::检测到是非新手数据玩家()
{
    总督调用->新手教程判定 = false;
    显示战斗界面();
}

void VKR_UI显示关闭总控调整::显示战斗界面()
{
    显示界面(true);
    隐藏角色对战面板UI->active = true;
    // Exactly one of the two refresh modules is on, depending on the mode.
    鼠鼠模式刷新模块->active = 总督调用->鼠模式();
    非鼠鼠模式刷新模块->active = !总督调用->鼠模式();
    应用设置();
}

void VKR_UI显示关闭总控调整::应用设置()
{
    VKR_UI设置面板控制& panel = *总督调用->场景设置;
    auto& settings = 总督调用->设置按钮;
    if (settings[设置项::简化界面] == 0) {
        panel.设置为常规模式显示();
    } else {
        弹出提示(提示语::设置已更新);
        panel.设置为简化模式显示();
    }
    settings[设置项::帧数] == 0 ? panel.设置帧数为60帧() : panel.设置帧数为30帧();
    // One value goes to both the slider and the shared volume, so the two agree.
    panel.音效声音调整.value = 调用脚本::音效声音大小 = 读取音量(settings[设置项::音效音量]);
    panel.背景音效调整.value = 调用脚本::背景声音大小 = 读取音量(settings[设置项::音乐音量]);
    panel.点击开关数据面板(settings[设置项::数据面板] == 0);
    panel.点击开关流派面板(settings[设置项::流派面板] == 0);
}

void VKR_UI显示关闭总控调整::设置显示状态初始()
{
    显示界面(false);
    // 显示界面 doesn't cover the refresh modules, so they are turned off here; 显示战斗界面 later picks one.
    鼠鼠模式刷新模块->active = 非鼠鼠模式刷新模块->active = false;
}
