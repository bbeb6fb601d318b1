/*
 * Runs the lesson screen: picking a lesson loads its film, and pressing play shows it with the
 * background music muted. A film has no picture clock of its own; the fill of its progress bar
 * decides which picture is seen. Picking a lesson, closing the screen and reaching the end of a
 * film go through 强制暂停视屏, which gives the volume back and rewinds. The summary of a lesson is
 * written after its film has ended.
 */
#include "ui_text/guide/mentor.h"

#include "engine/layout.h"
#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;
using engine::tween;

namespace {

struct 课程 {
    Words 名称;
    Words 总结;
};
// The index is the lesson number, shared with the lower buttons and the films; a new lesson needs
// a place in each.
constexpr 课程 课程表[5] = {{{"胜负", "Winning"},
                                {"「击败所有对手（生命归零）。每轮4场1v1，胜者攻击败者，连胜/后期伤害更高。」",
                                    "Bring all opponents to 0 life. Each round has four duels; the winner hurts the loser, more "
                                    "with a streak and late in the match."}},
    {{"金币", "Gold"},
        {"「2000积分起，100金币=+10利息，连胜/败赚更多，存or花钱？运营好，赢更快！！」",
            "From 2000 points on, 100 gold bring 10 interest; streaks pay more. Save or spend? Who manages well wins sooner!"}},
    {{"流派", "Schools"},
        {"「推荐主拿两个流派卡。单流派易崩盘！灵活搭配，制胜关键！」",
            "Take cards of two schools mainly. One alone breaks easily; a good mix wins!"}},
    {{"升阶", "Rising"},
        {"「购买技能卡提升流派等级，升阶解锁高级卡、专属加成和生命提升。」",
            "Cards raise their school. A higher rank unlocks better cards, a bonus and more life."}},
    {{"伤害", "Damage"}, {"「不同伤害类型，需要针对性应对！」", "Each kind of damage needs an answer of its own!"}}};

constexpr Words 大项名称[3] = {{"小课堂", "Lessons"}, {"英雄", "Heroes"}, {"玩法", "Modes"}};

constexpr engine::Color 深{7 / 255.0f, 7 / 255.0f, 7 / 255.0f}, 选中{1, 200 / 255.0f, 0},
    大项底{219 / 255.0f, 198 / 255.0f, 198 / 255.0f}, 大项选中底{200 / 255.0f, 59 / 255.0f, 62 / 255.0f};
constexpr float 熄灯 = 0.3f; // the first picture shows through the dark screen

// 星月 teaches the first three lessons, 白夜 the others.
constexpr Words 导师名称[2] = {{"白夜", "White Night"}, {"星月", "Star Moon"}};
constexpr const char* 导师图片[2] = {"角色形象/白夜", "角色形象/星月"};

// A row of buttons spreads out from its first one.
void 摊开(engine::Node& 按钮, const engine::Node& 第一个)
{
    // The target is read after the position has been overwritten, so laid_out must not follow the
    // current position. Only x moves back, so a row needs one common y.
    按钮.position = laid_out(第一个);
    tween(按钮).move_x(laid_out(按钮).x, 0.5).delay(0.5);
}

} // namespace

课程影片::课程影片(engine::Node* parent, std::string name) : Video(parent, std::move(name))
{
    seconds = 每课画面 * 每幅秒数;
    each_frame(&课程影片::换画面);
}

void 课程影片::装片(int 第几课)
{
    // A bar still filling from an earlier showing would otherwise move on from 0 and turn the
    // pictures.
    kill_tweens(进度);
    进度.fill = 0;
    第一幅 = 第几课 * 每课画面;
    换画面();
}

void 课程影片::放映()
{
    // Linear, so that the pictures get equal time: 3 pictures of 4.5 s fill the bar in 13.5 s.
    tween(进度).fill(1, seconds).ease(engine::Ease::linear);
    play();
}

void 课程影片::换画面()
{
    // In lesson 1, a fill of 0.5 gives 3 + 1 = picture 4. A full bar would give 3 + 3, the next
    // lesson's first picture, hence the limit.
    const int shown = 第一幅 + std::min(int(进度.fill * 每课画面), 每课画面 - 1);
    for (int i = 0; i < 画面.size(); ++i)
        画面[i].active = i == shown;
}

VKR_00_主页面白夜引导::VKR_00_主页面白夜引导(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    for (int i = 0; i < 上方UI.size(); ++i)
        上方UI[i].on_click = [this, i] { 点击大项几(i); };
    for (int i = 0; i < 下方UI.size(); ++i)
        下方UI[i].on_click = [this, i] { 点击选项几(i); };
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
        上方字体[i].text = 双语(大项名称[i]);
        摊开(上方UI[i], 上方UI[0]);
    }
    for (int i = 0; i < 下方UI.size(); ++i) {
        下方字体[i].text = 双语(课程表[i].名称);
        摊开(下方UI[i], 下方UI[0]);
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
    // Only the first heading has content; the others leave the chosen lesson, and a film that
    // plays, as they are.
    if (位置几 != 0) {
        错误声();
        教学内容详情.text = 双语("暂未开启...", "Not open yet...");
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
    视频播放.alpha = 熄灯;
    // Must be set before 强制暂停视屏 below, which loads the film of this lesson.
    当前位置几 = 位置几;
    for (int i = 0; i < 下方UI.size(); ++i) {
        下方字体[i].color = i == 位置几 ? 选中 : 深;
        下方UI[i].state = i == 位置几 ? "chosen" : "";
    }
    强制暂停视屏();
}

void VKR_00_主页面白夜引导::换导师(int 编号)
{
    const auto* picture = load<engine::Sprite>(导师图片[编号]);
    导师名字.text = 双语(导师名称[编号]);
    // The same mentor stays where he is; only a change, or the first call with -1 stored, slides a
    // picture in.
    if (std::exchange(当前导师, 编号) == 编号)
        return;
    导师图片切换.sprite = picture;
    const float x = laid_out(导师图片切换).x;
    导师图片切换.position.x = x - 600;
    tween(导师图片切换).move_x(x, 0.5);
}

void VKR_00_主页面白夜引导::播放当前视频()
{
    教学内容详情.text.clear();
    视频播放.stop();
    视频播放.装片(当前位置几);
    静音 = true;
    // Read before muting. A second start during a film would record 0, which the hidden play
    // button prevents.
    记录调整前的数值 = 背景音乐调整->volume;
    背景音乐调整->volume = 0;
    播放按钮.active = false;
    tween(视频播放).fade(1, 0.5);
    视频播放.放映();
}

void VKR_00_主页面白夜引导::强制暂停视屏()
{
    // The flag is cleared as it is read, so calls without a running film leave the volume alone.
    if (std::exchange(静音, false))
        背景音乐调整->volume = 记录调整前的数值;
    播放按钮.active = true;
    视频播放.stop();
    视频播放.装片(当前位置几);
}

void VKR_00_主页面白夜引导::视频播放结束调用()
{
    强制暂停视屏();
    tween(视频播放).fade(熄灯, 0.5);
    engine::log("视频播放结束");
    教学内容详情.text = 双语(课程表[当前位置几].总结);
}
