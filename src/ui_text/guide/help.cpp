/*
 * Lays marks over the running match and gives a short lecture on the one that is pressed. Opening
 * slows the match outside of rooms, lowers the music and shows the marks; a press goes through 讲解,
 * which clears them and opens the topic on the panel. 回到提示 fades the panel and brings the marks
 * back, while 设置显示提示关闭 restores speed, music and input. Marks and topics are tied by page number,
 * and durations are multiplied by the time scale so that they stay the same at either speed.
 */
#include "ui_text/guide/help.h"

#include "cards/card.h"
#include "engine/resources.h"
#include "engine/world.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::load;
using engine::time_scale;
using engine::tween;

namespace {

using 讲台 = VKR_详细讲台面板控制;

// Rows are searched for these numbers, so they need not follow the order of the marks or be
// without gaps.
constexpr int 金币页 = 0, 角色页 = 1, 卡牌页 = 2, 流派页 = 3, 淘汰页 = 5, 刷新页 = 6, 鼠刷新页 = 7, 统计页 = 8;

// One lecture: her words, voice and face, and the part of the panel that is shown with them.
struct 讲题 {
    int 页面;
    int 配音; // -1 none
    int 表情;
    engine::Node 讲台::*图示;
    Words 文字;
};
// The clip has a number of its own: 淘汰页 is page 5 but plays clip 4.
constexpr 讲题 讲题表[] = {
    {金币页, 0, 0, &讲台::金币详细介绍展示,
        {"合理利用，<color=#FFFFFF>金币利息</color>是获得<color=#FFFFFF>胜利</color>的重要手段",
            "Use your <color=#FFFFFF>interest</color> well: it leads to <color=#FFFFFF>victory</color>"}},
    {角色页, 1, 1, &讲台::角色信息介绍展示,
        {"角色的<color=#FFFFFF>主要信息</color>，都可以点击这里进行<color=#FFFFFF>查看</color>",
            "The <color=#FFFFFF>main facts</color> about a hero are <color=#FFFFFF>here</color>"}},
    {卡牌页, 2, 2, &讲台::卡牌界面介绍展示,
        {"技能卡分为<color=#FFFFFF>普通卡，稀有卡，传说卡</color>，分别用<color=#FFFFFF>绿色</color>，<color=#FFFFFF>紫色</"
         "color>，<color=#FFFFFF>彩色</color>代表",
            "Skill cards are <color=#FFFFFF>normal, rare or legendary</color>: <color=#FFFFFF>green</color>, "
            "<color=#FFFFFF>violet</color>, <color=#FFFFFF>rainbow</color>"}},
    {流派页, 3, 5, &讲台::流派页面介绍展示,
        {"流派经验分别在<color=#FFFFFF>4、10、20、40</color>提升<color=#FFFFFF>流派阶级</color>",
            "A school <color=#FFFFFF>rises</color> at <color=#FFFFFF>4, 10, 20 and 40</color> experience"}},
    {淘汰页, 4, 4, &讲台::玩家对战页面介绍展示,
        {"玩家生命到<color=#FFFFFF>0</color>，将会被淘汰<color=#FFFFFF>出局</color>",
            "At <color=#FFFFFF>0</color> life a player is <color=#FFFFFF>out</color>"}},
    {刷新页, 6, 2, &讲台::非鼠模式刷新卡介绍展示,
        {"刷新卡牌一般情况需要<color=#FFFFFF>消费</color>金币，锁定卡牌，不会被每回合<color=#FFFFFF>自动刷新</color>影响。",
            "A refresh <color=#FFFFFF>costs</color> gold; locked cards are not <color=#FFFFFF>refreshed</color> by a new "
            "round."}},
    {鼠刷新页, -1, 2, &讲台::鼠模式刷新卡介绍展示,
        {"每场战斗胜利获得<color=#FFFFFF>1</color>点、失败获得<color=#FFFFFF>2</color>点<color=#FFFFFF>刷新能量</"
         "color>，每<color=#FFFFFF>6</color>点<color=#FFFFFF>刷新能量</color>可以<color=#FFFFFF>刷新</color>一次当前卡牌",
            "A win gives <color=#FFFFFF>1</color>, a loss <color=#FFFFFF>2</color> refresh energy; <color=#FFFFFF>6</color> of "
            "it <color=#FFFFFF>refresh</color> the cards once"}},
    {统计页, 5, 1, &讲台::统计页面介绍展示,
        {"这里可以查看<color=#FFFFFF>本回合</color>的战斗数据",
            "Here are the data of <color=#FFFFFF>this round's</color> fights"}},
};

// The example school of the demonstration: the experience for each tier, and what the tier brings.
struct 流派阶 {
    int 经验, 攻速, 攻击力;
    Words 生命;
};
// The texts are appended one after another, so those from the second tier on bring their own line
// break.
constexpr 流派阶 流派阶表[] = {
    {4, 10, 3, {"1阶       +60", "Tier 1     +60"}},
    {10, 20, 6,
        {"     \n2阶      +180      <color=#E16CFF>（稀有卡）</color>",
            "\nTier 2    +180    <color=#E16CFF>(rare cards)</color>"}},
    {20, 30, 9,
        {"\n3阶      +360      <color=#FF0000>（传说卡）</color>", "\nTier 3    +360    <color=#FF0000>(legendary)</color>"}},
    {40, 50, 15, {"\n4阶      +600", "\nTier 4    +600"}},
};

// The values of all tiers, that of the tier reached in gold.
std::string 各阶数值(int 流派阶::*数值, const 流派阶* 当前)
{
    // For 攻速 at the second tier this gives 10/20/30/50 with 20 in gold; a null 当前 leaves them all
    // grey.
    std::string row;
    for (const 流派阶& tier : 流派阶表) {
        const std::string value = std::to_string(tier.*数值);
        // Tiers are compared by address, so 当前 must point into 流派阶表; a copy would match none.
        row += (row.empty() ? "" : "/") + (&tier == 当前 ? "<color=#FFC800>" + value + "</color>" : value);
    }
    return "<color=#726F6F>" + row + "</color>";
}

std::string 属性说明(const 流派阶* 当前)
{
    const std::string 攻速 = 各阶数值(&流派阶::攻速, 当前), 攻击力 = 各阶数值(&流派阶::攻击力, 当前);
    return 双语("提升" + 攻速 + "攻速，" + 攻击力 + "点攻击力。", "+" + 攻速 + " speed, +" + 攻击力 + " attack.");
}

// The topic behind each mark.
struct 标记 {
    Words 名称;
    int 页面;
};
// The order is that of 提示标记, and 位置几 is the index here plus one.
constexpr 标记 标记表[VKR_提示线按钮::标记数] = {{{"金币与利息", "Interest"}, 金币页}, {{"角色信息", "Your hero"}, 角色页},
    {{"卡牌品质", "Card quality"}, 卡牌页}, {{"流派经验", "Schools"}, 流派页}, {{"淘汰", "Elimination"}, 淘汰页},
    {{"战斗数据", "Battle data"}, 统计页}, {{"刷新", "Refresh"}, 刷新页}};

int 标记的页面(int 第几个)
{
    const int 页面 = 标记表[第几个].页面;
    // One mark serves two topics, depending on the mode of the match.
    return 页面 == 刷新页 && 调用脚本::总督调用公共->鼠模式() ? 鼠刷新页 : 页面;
}

} // namespace

void VKR_提示button控制调用::对准目标()
{
    const auto area = 目标.范围();
    // A mark whose target has no area at the moment disappears until it has one.
    active = area.has_value();
    if (!area)
        return;
    position = area->middle();
    size = 被点击后显示关闭物体.size = 闪烁物体.size = area->size();
    // The name hangs on the frame's upper edge, or below a frame at the top of the screen; on a wide frame, to the left.
    constexpr float 伸出 = 36, 最高 = 960, 最远 = 450;
    // A frame 1200 wide and 200 high with its top at 500 gets x = 450 - 600 = -150 and y = 100 +
    // 36 = 136. Up to a width of 900, x stays 0; with the top at 960 or higher, y becomes -136.
    名称.position = {std::min(最远 - size.x / 2, 0.0f), (size.y / 2 + 伸出) * (area->high.y < 最高 ? 1.0f : -1.0f)};
}

// Gives the mark its lit look, which 设置恢复显示状态 takes back.
void VKR_提示button控制调用::设置点击目标()
{
    被点击后显示关闭物体.active = false;
    闪烁物体.active = true;
    闪烁开关.play();
}

void VKR_提示button控制调用::设置恢复显示状态()
{
    被点击后显示关闭物体.active = true;
    闪烁物体.active = false;
    闪烁开关.pause();
}

VKR_提示线按钮::VKR_提示线按钮(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    显示标记(false);
    for (int i = 0; i < 提示标记.size(); ++i)
        提示标记[i].on_click = [this, i] { 讲解(i + 1, 标记的页面(i)); };
    提示按钮1.on_click = [this] { 设置显示提示关闭(); };
    提示按钮2.on_click = [this] { 讲解(刷新 + 1, 鼠刷新页); };
    each_frame(&VKR_提示线按钮::跟随目标);
}

// The match goes on below the marks, and its pieces come and go.
void VKR_提示线按钮::跟随目标()
{
    // 提示按钮1 is active only while the marks are up. Without this check, a lecture would see the
    // marks return, since 对准目标 sets active itself.
    if (提示按钮1.active)
        for (auto& mark : 提示标记)
            mark.对准目标();
}

void VKR_提示线按钮::讲解(int 位置几, int 页面)
{
    点击了提示按钮几(位置几);
    讲台->玩家点击了页面几(页面);
}

void VKR_提示线按钮::显示标记(bool on)
{
    背景.active = 提示按钮1.active = 提示按钮2.active = on;
    // Ends the look that 点击了提示按钮几 gave the background for a lecture.
    背景.state.clear();
    for (int i = 0; i < 提示标记.size(); ++i) {
        写(提示标记[i].名称, 标记表[i].名称);
        提示标记[i].设置恢复显示状态();
        // They stay off even when shown; 跟随目标 then switches on those whose target can be found.
        提示标记[i].active = false;
    }
    if (on)
        玩家栏->点击显示自身5秒();
}

void VKR_提示线按钮::设置显示提示开启()
{
    // The background stays active during lectures too, so a second press cannot start the opening
    // over.
    if (背景.active)
        return;
    for (auto& group : UI界面交换按钮控制)
        group->takes_input = false;
    点击声(0.6f);
    time_scale() = 调用脚本::总督调用公共->是联网() ? 1 : 0.1f; // nobody in a room waits for a reader
    显示标记(true);
    // The speed has to be set before this, because the blur and the music scale their time by it.
    模糊(0.2f, 0.5);
    kill_tweens(*背景音效大小); // it may still be coming back
    tween(*背景音效大小).value(&背景音效大小->volume, 0.2f * 调用脚本::背景声音大小, 0.5 * time_scale());
}

void VKR_提示线按钮::设置显示提示关闭()
{
    for (auto& group : UI界面交换按钮控制)
        group->takes_input = true;
    点击声(0.6f);
    // Comes before the blur, which reads the scale for its duration.
    time_scale() = 1;
    kill_tweens(*背景音效大小);
    tween(*背景音效大小).value(&背景音效大小->volume, 调用脚本::背景声音大小, 1);
    模糊(-0.2f, 0.2);
    显示标记(false);
}

// Starts at full strength, lets it run out to 0 and then switches the effect off.
void VKR_提示线按钮::模糊(float 强度, double 秒)
{
    模糊动态.on = true;
    模糊动态.strength = 强度;
    tween(模糊动态).value(&模糊动态.strength, 0, 秒 * time_scale()).then([this] { 模糊动态.on = false; });
}

void VKR_提示线按钮::点击了提示按钮几(int 位置几)
{
    提示按钮1.active = 提示按钮2.active = false;
    背景.state = "lecture";
    for (auto& mark : 提示标记)
        mark.active = false;
    // Places 4 to 6 are schools, elimination and battle data. Their mark stays lit during the
    // lecture, where it last stood, since 跟随目标 rests.
    if (位置几 >= 4 && 位置几 <= 6) {
        提示标记[位置几 - 1].active = true;
        提示标记[位置几 - 1].设置点击目标();
    }
}

void VKR_提示线按钮::继续查看提示调用() { 显示标记(true); }

VKR_详细讲台面板控制::VKR_详细讲台面板控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    for (const 讲题& topic : 讲题表) {
        (this->*topic.图示).active = false;
        (this->*topic.图示).takes_input = false; // its examples are only for looking at
    }
}

void VKR_详细讲台面板控制::玩家点击了页面几(int 编号)
{
    解说员动态.play();
    // Clears an earlier lecture first; it also turns off input and the pictures, which are
    // switched on again below.
    全部关闭();
    播放界面音效("音效/讲台", 0.5f);
    // 全部关闭 has just begun a fade to 0, which would work against the one to 1.
    kill_tweens(*this);
    takes_input = true;
    tween(*this).fade(1, 0.5 * time_scale());
    for (const 讲题& topic : 讲题表)
        if (topic.页面 == 编号) {
            if (topic.配音 >= 0)
                播放讲解("配音/讲台" + std::to_string(topic.配音));
            解说员图片替换.sprite = load<engine::Sprite>("提示官/" + std::to_string(topic.表情));
            介绍内容.text.clear();
            tween(介绍内容).type(双语(topic.文字), 0.5 * time_scale());
            (this->*topic.图示).active = true;
        }
    显示示例(编号);
    朗读内容进度调.size = {0, 15};
    // The bar fills in 1 real second, or 5 on the school page, and her motion pauses when it is
    // full.
    tween(朗读内容进度调).resize({1000, 15}, (编号 == 流派页 ? 5 : 1) * time_scale()).then([this] { 解说员动态.pause(); });
}

void VKR_详细讲台面板控制::回到提示()
{
    全部关闭();
    提示线->继续查看提示调用();
}

void VKR_详细讲台面板控制::显示示例(int 编号)
{
    if (编号 == 卡牌页) {
        卡牌设置1.显示卡牌(0, 2, 1);
        卡牌设置2.显示卡牌(0, 19, 1);
        卡牌设置3.显示卡牌(0, 22, 1);
    } else if (编号 == 流派页) {
        restart(&VKR_详细讲台面板控制::流派经验介绍表现);
    } else if (编号 == 统计页) {
        const auto* icon = 流派标志图片(攻击流);
        // These figures are fixed examples; nothing is read from the running match.
        调整伤害数值1.设置数据内容(双语("普通攻击", "Attack"), icon, 12, "物理", 240, 1000, -100);
        调整伤害数值2.设置数据内容(双语("变体攻击", "Variant attack"), icon, 2, "法术", 460, 1000, 100);
        调整伤害数值3.设置数据内容(双语("巨力重击", "Mighty blow"), icon, 1, "神圣", 300, 1000, 0);
        调整伤害数值3.size = {450, 450};
        调整伤害数值1.active = 调整伤害数值2.active = 调整伤害数值3.active = true;
    }
}

void VKR_详细讲台面板控制::全部关闭()
{
    点击声(0.5f);
    // The bar matters here: left running, its end would pause 解说员动态 in the middle of the next
    // lecture.
    for (engine::Node* node : std::initializer_list<engine::Node*>{this, &朗读内容进度调, &介绍内容})
        kill_tweens(*node);
    // Otherwise the demonstration would go on playing its sounds after the page has closed.
    stop(&VKR_详细讲台面板控制::流派经验介绍表现);
    takes_input = false;
    tween(*this).fade(0, 0.5 * time_scale());
    for (const 讲题& topic : 讲题表)
        (this->*topic.图示).active = false;
}

// Plays a school's rise from 0 to 40 experience in about 1 + 40 * 0.04 + 4 * 1.1 = 7 real seconds.
engine::Routine VKR_详细讲台面板控制::流派经验介绍表现()
{
    流派属性提升内容.text = 属性说明(nullptr);
    // Must be a number, because the loop reads it back and adds 1: the four tiers lead to 2, 3, 4
    // and 5.
    角色等级提升.text = "1";
    提升角色生命数值.text.clear();
    流派经验控制.设置流派显示(0);
    co_await wait(time_scale());
    // Goes up by single points so that no threshold is jumped over; a tier above 40 would not be
    // reached.
    for (int experience = 1; experience <= 40; ++experience) {
        流派经验控制.强制设置流派经验(experience);
        co_await wait(0.04 * time_scale());
        for (const 流派阶& tier : 流派阶表)
            if (tier.经验 == experience) {
                播放界面音效("音效/流派升阶", 0.5f);
                流派属性提升内容.text = 属性说明(&tier);
                角色等级提升.text = std::to_string(角色等级提升.number() + 1);
                提升角色生命数值.text += 双语(tier.生命);
                // Rests on the new tier long enough for its values to be read.
                co_await wait(1.1 * time_scale());
            }
    }
}
