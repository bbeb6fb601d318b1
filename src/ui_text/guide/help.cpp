#include "ui_text/guide/help.h"

#include "engine/resources.h"
#include "engine/world.h"
#include "match/hub.h"
#include "ui_text/language.h"

using engine::load;
using engine::time_scale;
using engine::tween;
using engine::Vec2;

namespace {

using 讲台 = VKR_详细讲台面板控制;

struct 讲解 {
    int 页面;
    int 配音; // -1 none
    int 表情;
    Vec2 解说员, 介绍条, 文字位置;
    const char* 文字;
    engine::Node 讲台::*图示;
    Vec2 图示位置;
};
constexpr 讲解 讲解表[] = {
    {0, 0, 0, {-935, 223}, {0, 45}, {666, 0},
        "合理利用，<color=#FFFFFF>金币利息</color>是获得<color=#FFFFFF>胜利</color>的重要手段", &讲台::金币详细介绍展示,
        {-103, 190}},
    {1, 1, 1, {-935, -405}, {0, 435}, {425, 0},
        "角色的<color=#FFFFFF>主要信息</color>，都可以点击这里进行<color=#FFFFFF>查看</color>", &讲台::角色信息介绍展示,
        {0, -385}},
    {2, 2, 2, {-1115, -250}, {0, 650}, {-65, 0},
        "技能卡分为<color=#FFFFFF>普通卡，稀有卡，传说卡</color>，分别用<color=#FFFFFF>绿色</color>，<color=#FFFFFF>紫色</"
        "color>，<color=#FFFFFF>彩色</color>代表",
        &讲台::卡牌界面介绍展示, {0, -325}},
    {3, 3, 5, {-1065, 125}, {0, -560}, {380, 0},
        "流派经验分别在<color=#FFFFFF>4、10、20、40</color>提升<color=#FFFFFF>流派阶级</color>", &讲台::流派页面介绍展示,
        {165, 160}},
    {5, 4, 4, {-1212, 55}, {0, -570}, {380, 0}, "玩家生命到<color=#FFFFFF>0</color>，将会被淘汰<color=#FFFFFF>出局</color>",
        &讲台::玩家对战页面介绍展示, {-265, 115}},
    {6, 6, 2, {-550, -600}, {0, 100}, {-300, 0},
        "刷新卡牌一般情况需要<color=#FFFFFF>消费</color>金币，锁定卡牌，不会被每回合<color=#FFFFFF>自动刷新</color>影响。",
        &讲台::非鼠模式刷新卡介绍展示, {0, 0}},
    {7, -1, 2, {-550, -600}, {0, 100}, {-300, 0},
        "每场战斗胜利获得<color=#FFFFFF>1</color>点、失败获得<color=#FFFFFF>2</color>点<color=#FFFFFF>刷新能量</"
        "color>，每<color=#FFFFFF>6</color>点<color=#FFFFFF>刷新能量</color>可以<color=#FFFFFF>刷新</color>一次当前卡牌",
        &讲台::鼠模式刷新卡介绍展示, {0, 0}},
    {8, 5, 1, {-1400, -325}, {0, 400}, {400, 0}, "这里可以查看<color=#FFFFFF>本回合</color>的战斗数据", &讲台::统计页面介绍展示,
        {0, 0}},
};
constexpr int 卡牌页 = 2, 流派页 = 3, 统计页 = 8;

struct 流派阶 {
    int 经验;
    const char *属性, *等级, *生命;
};
constexpr 流派阶 流派阶表[] = {
    {4,
        "提升<color=#726F6F><color=#FFC800>10</color>/20/30/50</color>攻速，<color=#726F6F><color=#FFC800>3</color>/6/9/15</"
        "color>点攻击力。",
        "2", "1阶       +60"},
    {10,
        "提升<color=#726F6F>10/<color=#FFC800>20</color>/30/50</color>攻速，<color=#726F6F>3/<color=#FFC800>6</color>/9/15</"
        "color>点攻击力。",
        "3", "1阶       +60     \n2阶      +180      <color=#E16CFF>（稀有卡）</color>"},
    {20,
        "提升<color=#726F6F>10/20/<color=#FFC800>30</color>/50</color>攻速，<color=#726F6F>3/6/<color=#FFC800>9</color>/15</"
        "color>点攻击力。",
        "4",
        "1阶       +60     \n2阶      +180      <color=#E16CFF>（稀有卡）</color>\n3阶      +360      "
        "<color=#FF0000>（传说卡）</color>"},
    {40,
        "提升<color=#726F6F>10/20/30/<color=#FFC800>50</color></color>攻速，<color=#726F6F>3/6/9/<color=#FFC800>15</color></"
        "color>点攻击力。",
        "5",
        "1阶       +60     \n2阶      +180      <color=#E16CFF>（稀有卡）</color>\n3阶      +360      "
        "<color=#FF0000>（传说卡）</color>\n4阶      +600"},
};

// The topic behind each mark.
struct 标记 {
    const char* 名称;
    int 页面;
};
constexpr 标记 标记表[6] = {{"金币与利息", 0}, {"角色信息", 1}, {"卡牌品质", 2}, {"流派经验", 3}, {"淘汰", 5}, {"战斗数据", 8}};

void 半音点击(float factor) { 调用脚本::单独播放音效(factor * 调用脚本::音效声音大小, 调用脚本::UI点击音效共用); }

} // namespace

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
    for (int i = 0; i < 提示标记.size(); ++i) {
        提示标记[i].on_click = [this, i] {
            点击了提示按钮几(i + 1);
            讲台->玩家点击了页面几(标记表[i].页面);
        };
    }
    提示按钮1.on_click = [this] { 设置显示提示关闭(); };
    提示按钮2.on_click = [this] { 继续查看提示调用(); };
}

void VKR_提示线按钮::显示标记(bool on)
{
    背景.active = 提示按钮1.active = 提示按钮2.active = on;
    for (int i = 0; i < 提示标记.size(); ++i) {
        提示标记[i].名称.text = 场景文字(标记表[i].名称);
        提示标记[i].设置恢复显示状态();
        提示标记[i].active = on;
    }
}

void VKR_提示线按钮::设置显示提示开启()
{
    if (背景.active)
        return;
    for (auto& group : UI界面交换按钮控制)
        group->takes_input = false;
    半音点击(0.6f);
    当前音乐大小 = 背景音效大小->volume;
    time_scale() = 0.1f;
    显示标记(true);
    模糊(0.2f, 0.5);
    tween(*背景音效大小).value(&背景音效大小->volume, 0.2f * 当前音乐大小, 0.5 * time_scale());
}

void VKR_提示线按钮::设置显示提示关闭()
{
    for (auto& group : UI界面交换按钮控制)
        group->takes_input = true;
    半音点击(0.6f);
    time_scale() = 1;
    kill_tweens(*背景音效大小);
    tween(*背景音效大小).value(&背景音效大小->volume, 当前音乐大小, 1);
    模糊(-0.2f, 0.2);
    显示标记(false);
}

void VKR_提示线按钮::模糊(float 强度, double 秒)
{
    模糊动态.on = true;
    模糊动态.strength = 强度;
    tween(模糊动态).value(&模糊动态.strength, 0, 秒 * time_scale()).then([this] { 模糊动态.on = false; });
}

void VKR_提示线按钮::点击了提示按钮几(int 位置几)
{
    提示按钮1.active = 提示按钮2.active = false;
    for (auto& mark : 提示标记)
        mark.active = false;
    if (位置几 >= 4 && 位置几 <= 6) {
        提示标记[位置几 - 1].active = true;
        提示标记[位置几 - 1].设置点击目标();
    }
}

void VKR_提示线按钮::继续查看提示调用() { 显示标记(true); }

VKR_详细讲台面板控制::VKR_详细讲台面板控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    for (const 讲解& topic : 讲解表)
        (this->*topic.图示).active = false;
}

void VKR_详细讲台面板控制::玩家点击了页面几(int 编号)
{
    解说员动态.play();
    介绍内容.position = {666, 0};
    全部关闭();
    调用脚本::单独播放音效(0.5f * 调用脚本::音效声音大小, load<engine::AudioClip>("音效/讲台"));
    takes_input = true;
    tween(*this).fade(1, 0.5 * time_scale());
    for (const 讲解& topic : 讲解表)
        if (topic.页面 == 编号) {
            if (topic.配音 >= 0)
                调用脚本::单独讲解员播放音效(
                    调用脚本::音效声音大小, load<engine::AudioClip>("配音/讲台" + std::to_string(topic.配音)));
            解说员图片替换.sprite = load<engine::Sprite>("角色形象/镰刀人");
            解说员图片替换.material.name = "表情" + std::to_string(topic.表情);
            介绍员位置调整.position = topic.解说员;
            介绍条位置调整.position = topic.介绍条;
            介绍内容.position = topic.文字位置;
            介绍内容.text.clear();
            tween(介绍内容).type(场景文字(topic.文字), 0.5 * time_scale());
            (this->*topic.图示).active = true;
            (this->*topic.图示).position = topic.图示位置;
        }
    显示示例(编号);
    朗读内容进度调.size = {0, 15};
    tween(朗读内容进度调).resize({1000, 15}, (编号 == 流派页 ? 5 : 1) * time_scale()).then([this] { 解说员动态.pause(); });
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
        const auto* icon = load<engine::Sprite>("RXN_JN/流派标志/0");
        调整伤害数值1.设置数据内容("普通攻击", icon, 12, "物理", 240, 1000, -100);
        调整伤害数值2.设置数据内容("变体攻击", icon, 2, "法术", 460, 1000, 100);
        调整伤害数值3.设置数据内容("巨力重击", icon, 1, "神圣", 300, 1000, 0);
        调整伤害数值3.size = {450, 450};
        调整伤害数值1.active = 调整伤害数值2.active = 调整伤害数值3.active = true;
    }
}

void VKR_详细讲台面板控制::全部关闭()
{
    半音点击(0.5f);
    for (engine::Node* node : std::initializer_list<engine::Node*>{this, &朗读内容进度调, &介绍内容})
        kill_tweens(*node);
    stop(&VKR_详细讲台面板控制::流派经验介绍表现);
    takes_input = false;
    tween(*this).fade(0, 0.5 * time_scale());
    for (const 讲解& topic : 讲解表)
        (this->*topic.图示).active = false;
}

engine::Routine VKR_详细讲台面板控制::流派经验介绍表现()
{
    流派属性提升内容.text = "提升<color=#726F6F>10/20/30/50</color>攻速，<color=#726F6F>3/6/9/15</color>点攻击力。";
    角色等级提升.text = "1";
    提升角色生命数值.text.clear();
    流派经验控制.设置流派显示(0);
    co_await wait(time_scale());
    for (int experience = 1; experience <= 40; ++experience) {
        流派经验控制.强制设置流派经验(experience);
        co_await wait(0.04 * time_scale());
        for (const 流派阶& tier : 流派阶表)
            if (tier.经验 == experience) {
                调用脚本::单独播放音效(0.5f * 调用脚本::音效声音大小, load<engine::AudioClip>("音效/流派升阶"));
                流派属性提升内容.text = tier.属性;
                角色等级提升.text = tier.等级;
                提升角色生命数值.text = tier.生命;
                co_await wait(1.1 * time_scale());
            }
    }
}
