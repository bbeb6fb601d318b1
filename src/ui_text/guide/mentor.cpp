#include "ui_text/guide/mentor.h"

#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;
using engine::tween;

namespace {

struct 课程 {
    const char* 名称;
    const char* 总结;
};
constexpr 课程 课程表[5] = {{"胜负", "「击败所有对手（生命归零）。每轮4场1v1，胜者攻击败者，连胜/后期伤害更高。」"},
    {"金币", "「100金币=+10利息，连胜/败赚更多，存or花钱？运营好，赢更快！！」"},
    {"流派", "「推荐主拿两个流派卡。单流派易崩盘！灵活搭配，制胜关键！」"},
    {"升阶", "「购买技能卡提升流派等级，升阶解锁高级卡、专属加成和生命提升。」"}, {"伤害", "「不同伤害类型，需要针对性应对！」"}};

constexpr const char* 大项名称[3] = {"小课堂", "英雄", "玩法"};

constexpr engine::Color 深{7 / 255.0f, 7 / 255.0f, 7 / 255.0f}, 选中{1, 200 / 255.0f, 0},
    大项底{219 / 255.0f, 198 / 255.0f, 198 / 255.0f}, 大项选中底{200 / 255.0f, 59 / 255.0f, 62 / 255.0f}, 黑{0, 0, 0};

// 星月 teaches the first three lessons, 白夜 the others.
constexpr const char* 导师名称[2] = {"白夜", "星月"};
constexpr const char* 导师图片[2] = {"角色形象/白夜", "角色形象/星月"};

} // namespace

VKR_00_主页面白夜引导::VKR_00_主页面白夜引导(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    for (int i = 0; i < 上方UI.size(); ++i) {
        上方UI[i].on_click = [this, i] { 点击大项几(i); };
    }
    for (int i = 0; i < 下方UI.size(); ++i) {
        下方UI[i].on_click = [this, i] { 点击选项几(i); };
    }
    视频播放.on_end = [this] { 视频播放结束调用(); };
}

void VKR_00_主页面白夜引导::开启白夜引导提示()
{
    记录调整前的数值 = 背景音乐调整->volume;
    active = true;
    白夜导师.restart();
    显示关闭.alpha = 0;
    tween(显示关闭).fade(1, 0.5).delay(0.5);
    底板.rotation = {35, 35, float(engine::random(-15, 15))};
    tween(底板).rotate({0, 0, 0}, 0.5);
    for (int i = 0; i < 上方UI.size(); ++i) {
        上方字体[i].text = 场景文字(大项名称[i]);
        上方UI[i].position = {-880, 450};
        tween(上方UI[i]).move_x(-880 + 420 * float(i), 0.5).delay(0.5);
    }
    for (int i = 0; i < 下方UI.size(); ++i) {
        下方字体[i].text = 场景文字(课程表[i].名称);
        下方UI[i].position = {-655, -255};
        tween(下方UI[i]).move_x(-655 + 370 * float(i), 0.5).delay(0.5);
    }
    点击大项几(0);
    教学内容详情.text.clear();
}

void VKR_00_主页面白夜引导::关闭白夜引导()
{
    强制暂停视屏();
    active = false;
}

void VKR_00_主页面白夜引导::点击大项几(int 位置几)
{
    if (位置几 != 0) {
        错误声();
        教学内容详情.text = 场景文字("暂未开启...");
        return;
    }
    当前选项几 = 0;
    for (int i = 0; i < 上方UI.size(); ++i) {
        上方UI[i].color = i == 0 ? 大项选中底 : 大项底;
        上方字体[i].color = i == 0 ? 选中 : 深;
    }
    点击选项几(0);
}

void VKR_00_主页面白夜引导::点击选项几(int 位置几)
{
    点击声();
    换导师(位置几 <= 2 ? 1 : 0);
    教学内容详情.text.clear();
    kill_tweens(视频播放);
    视频播放.color = 黑;
    当前位置几 = 位置几;
    for (int i = 0; i < 下方UI.size(); ++i) {
        下方字体[i].color = i == 位置几 ? 选中 : 深;
        下方UI[i].sprite = load<engine::Sprite>(i == 位置几 ? "图标/选项选中" : "图标/选项");
    }
    强制暂停视屏();
}

void VKR_00_主页面白夜引导::换导师(int 编号)
{
    const auto* picture = load<engine::Sprite>(导师图片[编号]);
    导师名字.text = 导师名称[编号];
    if (std::exchange(当前导师, 编号) == 编号)
        return;
    导师图片切换.sprite = picture;
    导师图片切换.position = {-1735, -220};
    tween(导师图片切换).move_x(-1135, 0.5);
}

void VKR_00_主页面白夜引导::播放当前视频()
{
    教学内容详情.text.clear();
    视频播放.stop();
    视频播放.clip = "视频/小课堂" + std::to_string(当前位置几);
    静音 = true;
    记录调整前的数值 = 背景音乐调整->volume;
    背景音乐调整->volume = 0;
    播放按钮.active = false;
    tween(视频播放).tint({}, 0.5);
    视频播放.play();
}

void VKR_00_主页面白夜引导::强制暂停视屏()
{
    if (std::exchange(静音, false))
        背景音乐调整->volume = 记录调整前的数值;
    播放按钮.active = true;
    视频播放.stop();
}

void VKR_00_主页面白夜引导::视频播放结束调用()
{
    强制暂停视屏();
    tween(视频播放).tint(黑, 0.5);
    engine::log("视频播放结束");
    教学内容详情.text = 场景文字(课程表[当前位置几].总结);
}
