#include "lobby/navigation.h"

#include "engine/resources.h"
#include "engine/store.h"
#include "lobby/achievements.h"
#include "lobby/activities.h"
#include "lobby/album.h"
#include "lobby/dipper_items.h"
#include "lobby/growth_page.h"
#include "lobby/leaderboards.h"
#include "lobby/mode_chooser.h"
#include "lobby/pets.h"
#include "lobby/shop.h"
#include "match/controller.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/settings_page.h"

using engine::tween;

namespace {

// What the tab bar and the ground do when a page opens; -1 leaves them as they are.
struct 页面外观 {
    int 亮起, 标记, 转到; // label, place of the marker, degrees
    bool 标记动;          // the marker's own animation runs
    const char* 天色;     // the ground's state
};
constexpr 页面外观 外观[10] = {
    {0, 0, 0, true, ""},
    {1, 1, 0, false, ""},
    {2, 2, 60, true, "violet"},
    {3, 3, 120, true, "green"},
    {3, -1, -1, false, "green"},
    {4, 4, 180, false, "coral"},
    {6, 6, 300, true, "rose"},
    {3, -1, -1, false, "green"},
    {5, 5, 240, false, "sand"},
    {9, 9, -1, true, "green"},
};

constexpr engine::Color 灰色{"#656565"}, 亮色{"#D1D1D1"};

} // namespace

VKR_00_主页面常规导航::VKR_00_主页面常规导航(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    constexpr int 标签页面[] = {主页, 排行榜, 相册, 局外, 店铺, 设置, 活动};
    for (engine::Node& lock : 未开放提示)
        lock.on_click = [] {
            短错误声();
            弹出提示(双语("积分超过1000后开放，先打一场排位赛吧", "Opens above 1000 points: play a ranked match first"));
        };
    活动提示.active = false;
    局外text.font_size = 20;       // what the size in its text is measured against
    点击按钮字体[6].text = "活动"; // the text table has no entry for it; its look has both languages
    for (int i = 0; i < 点击按钮字体.size(); ++i)
        if (i < int(std::size(标签页面)))
            点击按钮字体[i].on_click = [this, page = 标签页面[i]] { 点击了位置几(page); };
        else
            点击按钮字体[i].active = false;
}

void VKR_00_主页面常规导航::created()
{
    常规背景音乐变化 = engine::load<engine::AudioClip>("音乐/大厅");
    进入商店音乐变化 = engine::load<engine::AudioClip>("音乐/商店");
    新角色背景音乐变化 = engine::load<engine::AudioClip>("音乐/新角色");
}

void VKR_00_主页面常规导航::点击了位置几(int 位置几)
{
    if (总督调用->从新设计主页面)
        切换主基地(位置几 == 主页 || 位置几 == 排行榜);
    if (位置几 == 排行榜)
        return 打开排行榜();
    if (位置几 == 局外 && 总督调用->当前有存档判定) {
        短错误声();
        return 弹出提示(附英文("有存档期间，无法修改局外内容", "Continue or quit your saved match first"));
    }
    if (位置几 == 当前点击页面)
        return;

    总督调用->点击其他页面归位主页面特殊UI();
    点击声();
    hide(道具页面->延迟显示);
    hide(成就页面->延迟显示);
    hide(宠物页面->延迟显示);
    show(*页面内容[位置几], 0.5);
    if (位置几 == 活动)
        多活动模块调用->玩家点击了位置几(VKR_0_多活动功能模块设计::新角色介绍);

    显示页面外观(位置几);
    更新页面内容(位置几);
    if (当前点击页面 >= 0)
        hide(*页面内容[当前点击页面], 0.5);
    当前点击页面 = 位置几;
}

void VKR_00_主页面常规导航::切换主基地(bool 新主基地)
{
    显示后面新主基地->active = 新主基地;
    新主基地 ? hide(*主页面显示, 0.2) : show(*主页面显示, 0.2);
}

void VKR_00_主页面常规导航::打开排行榜()
{
    切换常规背景音效();
    显示页面外观(排行榜);
    if (当前点击页面 >= 0)
        hide(*页面内容[当前点击页面], 0.5);
    排行榜调用->active = true;
    show(*排行榜调用); // another page may have faded it out
    排行榜调用->点击展开排行榜动态(true);
    hide(*this, 0.5);
    当前点击页面 = 排行榜;
    总督调用->头像框选择状态恢复调用->退出聊天室或战绩显示();
    总督调用->点击其他页面归位主页面特殊UI();
}

void VKR_00_主页面常规导航::排行榜点击了返回()
{
    显示页面外观(主页);
    show(*页面内容[主页], 0.5);
    show(*this, 0.5);
    隐藏显示更新button按钮->active = true;
    当前点击页面 = 主页;
}

void VKR_00_主页面常规导航::显示页面外观(int 位置几)
{
    const 页面外观& look = 外观[位置几];
    if (look.标记 >= 0)
        tween(按钮位置变化).move_x(点击按钮字体[look.标记].position.x, 0.2);
    if (look.标记动)
        标记动态.restart();
    for (int i = 0; i < 点击按钮字体.size(); ++i) {
        点击按钮字体[i].color = i == look.亮起 ? 亮色 : 灰色;
        点击按钮字体[i].state = i == look.亮起 ? "chosen" : "";
    }
    位置旋转->state = look.天色;
    if (look.转到 >= 0) {
        kill_tweens(*位置旋转);
        tween(*位置旋转).rotate({0, float(look.转到)}, 0.5);
    }
}

void VKR_00_主页面常规导航::更新页面内容(int 位置几)
{
    隐藏显示更新button按钮->active = 位置几 == 主页;
    if (位置几 == 主页)
        总督调用->头像框选择状态恢复调用->更新大厅等级状态->更新当前大页面数据信息();
    else
        总督调用->头像框选择状态恢复调用->退出聊天室或战绩显示();

    if (位置几 == 相册)
        英灵相册->更新设置(); // a hero may have been won since
    位置几 == 相册 ? 英灵相册->展开动画.play() : 英灵相册->展开动画.pause();
    位置几 == 局外 ? 局外模块调用->点击激活页面几(1) : 局外模块调用->初始化();
    if (位置几 == 设置)
        设置页面->主页面初始化();
    if (位置几 == 店铺)
        店铺页面->初始店铺设置(总督调用->当前店铺售卖内容);
    else
        店铺页面->店长动态.pause();

    if (位置几 == 活动)
        活动提示.active = false; // its first tab has chosen the music
    else if (位置几 == 店铺)
        切换到商店背景音效();
    else
        切换常规背景音效();
}

void VKR_00_主页面常规导航::局外激活数量(int 增减减少)
{
    累计激活数量 = std::max(累计激活数量 + 增减减少, 0);
    局外text.text =
        累计激活数量 > 0 ? "         <size=20><color=#CBA135>(" + std::to_string(累计激活数量) + ")</color></size>" : "";
}

void VKR_00_主页面常规导航::点击增加星能途径按钮() { 弹出提示(提示语::暂未开放); }

void VKR_00_主页面常规导航::打开周签到()
{
    点击了位置几(活动);
    多活动模块调用->玩家点击了位置几(VKR_0_多活动功能模块设计::周签到);
}

void VKR_00_主页面常规导航::切换常规背景音效()
{
    if (总督调用->本局帐号信息.mrdl == 2) // the naming page comes next, with music of its own
        切换背景音乐->clip = 常规背景音乐变化;
    else
        切换音乐(常规背景音乐变化);
}

void VKR_00_主页面常规导航::切换到商店背景音效() { 切换音乐(进入商店音乐变化); }
void VKR_00_主页面常规导航::切换新角色背景音效() { 切换音乐(新角色背景音乐变化); }

float* VKR_00_主页面常规导航::播放位置(const engine::AudioClip* 曲目)
{
    return 曲目 == 常规背景音乐变化  ? &记录常规背景音乐播放位置
        : 曲目 == 进入商店音乐变化   ? &记录商店背景音乐播放位置
        : 曲目 == 新角色背景音乐变化 ? &记录新角色背景音乐播放位置
                                     : nullptr;
}

void VKR_00_主页面常规导航::切换音乐(const engine::AudioClip* 目标)
{
    engine::AudioSource& source = *切换背景音乐;
    bool fading = 正在切换到 && tweening(source);
    if (fading ? 正在切换到 == 目标 : source.clip == 目标)
        return;
    kill_tweens(source);
    正在切换到 = nullptr;
    if (source.clip == 目标) { // called back before the other track came
        淡入音乐(source);
        return;
    }
    if (float* left_at = 播放位置(source.clip))
        *left_at = source.time();
    正在切换到 = 目标;
    tween(source).value(&source.volume, 0, 0.5).then([this, &source, 目标] {
        正在切换到 = nullptr;
        source.clip = 目标;
        淡入音乐(source);
        source.play();
        source.set_time(*播放位置(目标));
    });
}

void VKR_00_主页面大页面控制::更新当前大页面数据信息()
{
    bool open = 总督调用->游戏本局玩家积分 > 新手积分;
    open ? show(*限制擂台功能) : hide(*限制擂台功能);
    局外按钮->interactable = 店铺按钮->interactable = open;
    for (engine::Node& lock : 常规导航->未开放提示)
        lock.active = !open;
    常规导航->局外text.active = open; // how much is switched on there
    模式选择->更新预览();
    auto& profile = *总督调用->头像框选择状态恢复调用;
    profile.显示天梯排名(); // the language may have changed
    profile.设置VIP标识();
}

VKR_00_主页面TAP社区按钮控制::VKR_00_主页面TAP社区按钮控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 玩家点击进入tap社区(); };
}

VKR_00_主页面TAP社区按钮控制::~VKR_00_主页面TAP社区按钮控制() { engine::store().stop_moments(); }

void VKR_00_主页面TAP社区按钮控制::玩家点击进入tap社区()
{
    点击声();
    engine::store().open_moments();
    弹出提示(提示语::暂未开放); // no store on this device has such a page
}

VKR_000_彩蛋主页面滑动::VKR_000_彩蛋主页面滑动(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    size = {3840, 2160};
    on_press = [this](engine::Vec2 place) { 初始事件X = place.x, 初始事件Y = place.y; };
    on_drag = [this](engine::Vec2 way) { 拖动(way); };
    on_release = [this](engine::Vec2) { 初始事件X = 初始事件Y = 0; };
}

void VKR_000_彩蛋主页面滑动::拖动(engine::Vec2 way)
{
    constexpr float degrees_per_unit = 0.02f * 2432 / 3840;
    bool right_half = 初始事件X > 0;
    float angle = 当前控制场景->rotation.y;
    if (angle > 180)
        angle -= 360;
    angle += (way.x + (right_half ? way.y : -way.y)) * degrees_per_unit;
    if (angle >= -5 && angle <= 5)
        当前控制场景->rotation = {当前控制场景->rotation.x, angle, 0};
    初始事件X += way.x;
    初始事件Y += way.y;
}
