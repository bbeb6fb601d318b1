#include "ui_text/guide/guide.h"

#include "cards/dealer.h"
#include "cards/shop_card.h"
#include "cards/shop_row.h"
#include "engine/effects.h"
#include "engine/resources.h"
#include "engine/world.h"
#include "match/controller.h"
#include "ui_text/settings/battle_settings.h"
#include "ui_text/language.h"
#include "ui_text/settings/stored_settings.h"

using engine::load;
using engine::time_scale;
using engine::tween;
using engine::Vec2;

namespace {

using 指引 = VKR_UI提示模块控制;
using 界面 = VKR_UI显示关闭总控调整;
using 锚点 = engine::Link<engine::Node> 指引::*;
using 面板 = engine::Link<engine::Node> 界面::*;

struct 大厅提示 {
    const char* 名称;
    int 配音, 表情;
    const char* 文字;
    Vec2 边框位置, 边框大小;
    Vec2 提示官; // {0, 0}: stays
    Vec2 对话框;
};
constexpr 大厅提示 大厅提示表[] = {
    {"新手小课堂提示", 0, 0, "首次进入游戏的玩家，不了解游戏的基础规则可以在小课堂，可以在这里快速入门", {1015, 235}, {450, 250},
        {}, {-105, 124}},
    {"排位提示", 1, 1, "看完以后，可以在这里进入初始战斗！会有我的继续引导哦", {807, -461}, {650, 300}, {662, 115}, {75, 124}},
    {"首次进入排位", 2, 2, "这里是游戏的核心玩法，通过不断提升自己的段位，解锁和探索更多玩法，也可以遇到更高更强的对手",
        {205, -155}, {2100, 900}, {}, {-105, 124}},
    {"首次角色选择提示", 3, 1, "开战之前，先选择一位适合自己的英雄吧", {0, -100}, {1850, 650}, {1085, 140}, {540, 224}},
    {"解锁擂主挑战功能", 5, 1, "这里可以使用当日的战斗数据，与其他高手玩家进行切磋，当日擂主可以获得丰厚奖励。", {1015, 235},
        {450, 250}, {}, {-105, 124}},
};

// Where the officer and the bubble stand.
enum 姿势 { 原位, 右侧, 左侧, 底部 };
enum 箭头 { 不变, 显示, 隐藏 };

// A step of the tutorial match: what is said, at what the frame points, and which pieces of the HUD appear. Without a text it
// closes.
struct 对局提示 {
    int 表情 = -1;
    const char* 文字 = nullptr;
    锚点 目标 = nullptr;
    Vec2 偏移 = {}, 大小 = {};
    姿势 站位 = 原位;
    箭头 指针 = 不变;
    面板 出现[2] = {};
    锚点 第二目标 = nullptr;
    Vec2 第二偏移 = {}, 第二大小 = {};
};
constexpr 对局提示 对局提示表[] = {
    {0, "卡牌是提升<color=#FFC800>角色强度</color>的主要来源", &指引::第一张卡位置, {48, 0}, {950, 450}},
    {5, "但是获得<color=#FFC800>卡牌</color>，是需要<color=#FFC800>费用</color>的", nullptr, {}, {300, 100}, 原位, 不变,
        {&界面::金币显示控制}},
    {1, "尝试<color=#FFC800>购买</color>一张<color=#FFC800>卡牌</color>吧～", &指引::第一张卡位置, {}, {330, 430}, 原位, 显示},
    {}, // waits for the card
    {0, "您可以继续购买卡牌提升自己\n也可以立刻<color=#FFC800>开始战斗！</color>", &指引::选择开战位置, {}, {400, 400}, 原位,
        不变, {&界面::流派显示控制, &界面::准备好了开关控制}, &指引::第一张卡位置, {72, 0}, {630, 430}},
    {},
    {0, "这里可以查看玩家的基础属性信息！～", &指引::玩家头像数据位置, {}, {400, 250}, 原位, 显示, {&界面::左右头像显示关闭},
        &指引::敌人头像数据位置, {}, {400, 250}},
    {2, "每场战斗最多可以持续50秒。", &指引::本局战斗时间位置, {10, 5}, {300, 250}, 左侧, 隐藏, {&界面::左右头像显示关闭}},
    {4, "点击角色可以获取该玩家的流派信息", &指引::敌人角色数据位置, {0, 10}, {600, 400}, 底部, 显示, {&界面::左右头像显示关闭}},
    {0, "每场战斗结束，玩家血量会根据对手的伤害进行变化。", &指引::对战数据UI位置, {}, {1150, 240}, 左侧, 隐藏},
    {},
    {0, "当没有适合自己的卡牌，可以选择刷新本组卡牌", &指引::刷新按钮位置, {}, {300, 100}, 右侧, 不变,
        {&界面::非鼠鼠模式刷新模块}},
    {0, "或者随机获得一张卡，刷新本组卡牌", &指引::随机刷新按钮位置, {}, {300, 100}, 右侧},
    {0, "不需要每回合自动刷新卡牌时，也可以锁定卡牌", &指引::锁定按钮位置, {}, {300, 100}, 右侧},
    {},
    {5, "遗物是玩家统筹本局节奏极为重要的一部分，需要珍重选择！", &指引::遗物UI定位位置, {}, {1150, 355}, 左侧, 不变,
        {&界面::遗物面板显示开关控制}},
    {},
    {4, "装备是提升角色强度的好帮手！", &指引::遗物UI定位位置, {}, {1150, 355}, 左侧},
    {2, "还有一些常用的功能，可以在这里查阅到～。", &指引::排行榜锁定位置, {40, 0}, {650, 150}, 左侧, 不变,
        {&界面::功能设置按键}},
    {0, "排行榜可以查看这里的最强玩家", &指引::排行榜锁定位置, {}, {150, 150}, 左侧},
    {1, "图鉴一栏可以查询技能、装备、遗物等信息", &指引::图鉴锁定位置, {}, {150, 150}, 左侧},
    {2, "统计面板，可以直接查看到当前整体的玩家状况", &指引::统计锁定位置, {}, {150, 150}, 左侧},
    {4, "最后，喜欢深入了解游戏的玩家，可以点击这里进行进阶提示学习", &指引::进阶提示锁定位置, {}, {150, 150}, 左侧, 不变,
        {&界面::提示按钮开关控制}},
    {},
    {}, // the farewell
    {},
};
constexpr int 买卡 = 2, 等待买卡 = 3, 告别 = 24;

// What stands in an arena is seen from before that arena.
engine::Vec3 画面位置(const engine::Node& 目标)
{
    for (const engine::Node* node = &目标; node; node = node->parent)
        if (dynamic_cast<const engine::Place*>(node))
            return 目标.world_position() - node->world_position();
    return 目标.world_position();
}

} // namespace

VKR_UI提示模块控制::VKR_UI提示模块控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    卡牌按钮button.active = 剪头.active = false;
    on_click = [this] { 玩家点击提示模块(); };
}

void VKR_UI提示模块控制::created()
{
    // The tutorial match begins with a click on its overlay, whatever an earlier one has left behind.
    总督调用->新手教程UI展示.on_click = [this] {
        总督调用->新手教程UI展示.active = false;
        当前是提示几模块 = 0;
        是主页面教程 = false;
        玩家点击提示模块();
    };
    卡牌按钮button.on_click = [this] {
        玩家点击卡牌();
        总督调用->玩家卡牌数据调用->卡片展开控制.四张卡牌控制[0].点击卡牌获得技能();
    };
}

void VKR_UI提示模块控制::展开提示()
{
    提示官位置调整.active = 对话内容位置.active = true;
    提示官动态.restart();
    takes_input = true;
    站到({485, 115}, {-216, 124}, true);
    if (alpha == 0)
        tween(*this).fade(1, 0.2 * time_scale());
    介绍场景荧光.active = true;
    提示位置及范围2.active = false;
    背景音效大小->volume = 0.2f;
    time_scale() = 0.1f;
    判定刚点击结束 = true;
    start(&VKR_UI提示模块控制::延迟点击);
}

engine::Routine VKR_UI提示模块控制::延迟点击()
{
    co_await wait(1.5 * time_scale());
    判定刚点击结束 = false;
}

void VKR_UI提示模块控制::站到(Vec2 提示官, Vec2 对话框, bool 镜像)
{
    engine::Vec3 facing{镜像 ? -1.0f : 1.0f, 1, 1};
    提示官位置调整.position = 提示官;
    对话内容位置.position = 对话框;
    提示官位置调整.scale = 对话内容位置.scale = 提示内容.scale = facing;
}

void VKR_UI提示模块控制::抖动()
{
    float strength = 0.03f * time_scale();
    for (engine::Node* figure : {&提示官位置调整, &对话内容位置})
        tween(*figure).shake_scale(1, {{strength, strength, strength}});
}

void VKR_UI提示模块控制::说(int 表情, const std::string& 文字, double 秒)
{
    if (表情 >= 0)
        角色提示官.sprite = load<engine::Sprite>("提示官/" + std::to_string(表情));
    kill_tweens(提示内容);
    提示内容.text.clear();
    tween(提示内容).type(场景文字(文字), 秒 * time_scale());
}

void VKR_UI提示模块控制::配音(const std::string& 名称)
{
    单独额外配音调用.volume = 1;
    单独额外配音调用.clip = load<engine::AudioClip>("配音/" + 名称);
    单独额外配音调用.play();
}

void VKR_UI提示模块控制::框住(engine::Image& 边框, const engine::Node& 目标, Vec2 偏移, Vec2 大小)
{
    边框.active = true;
    边框.set_world_position(画面位置(目标) + engine::Vec3(偏移));
    tween(边框).resize(大小, 0.2 * time_scale());
}

void VKR_UI提示模块控制::主页状态更新提示内容(const std::string& 更新提示内容名称)
{
    当前主页面内容 = 更新提示内容名称;
    是主页面教程 = true;
    active = true;
    展开提示();
    抖动();
    if (更新提示内容名称 == "道具、成就使用提示")
        return 配音("大厅4");
    for (const 大厅提示& tip : 大厅提示表)
        if (更新提示内容名称 == tip.名称) {
            配音("大厅" + std::to_string(tip.配音));
            总督调用->设置按钮[设置项::数据面板] = 1;
            开关UI调用->设置显示状态初始();
            持续动态边框1.play();
            说(tip.表情, tip.文字, 0.5);
            提示位置及范围.position = tip.边框位置;
            tween(提示位置及范围).resize(tip.边框大小, 0.2 * time_scale());
            if (tip.提示官.x != 0)
                提示官位置调整.position = tip.提示官;
            提示官位置调整.scale = {1, 1, 1};
            对话内容位置.position = tip.对话框;
        }
}

void VKR_UI提示模块控制::玩家点击提示模块()
{
    if (判定刚点击结束)
        return;
    if (是主页面教程) {
        if (当前主页面内容 == "新手小课堂提示")
            主页状态更新提示内容("排位提示");
        else
            结束提示框();
        if (当前主页面内容 == "首次角色选择提示")
            是主页面教程 = false;
        return;
    }
    展开提示();
    if (当前是提示几模块 >= int(std::size(对局提示表)) || 当前是提示几模块 == 等待买卡)
        return;
    显示对局提示(当前是提示几模块);
    if (当前是提示几模块 != 告别)
        配音("新手" + std::to_string(当前是提示几模块));
    抖动();
    ++当前是提示几模块;
}

void VKR_UI提示模块控制::显示对局提示(int 第几步)
{
    if (第几步 == 告别)
        return 说告别();
    const 对局提示& step = 对局提示表[第几步];
    if (!step.文字)
        return 结束提示框();
    if (第几步 == 0)
        准备第一组卡牌();

    constexpr Vec2 standing[4][2] = {{}, {{-323, 45}, {300, 82}}, {{332, -99}, {-290, -95}}, {{260, -430}, {-290, -435}}};
    if (step.站位 == 右侧) {
        站到(standing[右侧][0], standing[右侧][1], false);
    } else if (step.站位 != 原位) {
        提示官位置调整.position = standing[step.站位][0];
        对话内容位置.position = standing[step.站位][1];
    }
    if (step.指针 != 不变)
        剪头.active = step.指针 == 显示;
    for (面板 piece : step.出现)
        if (piece)
            ((*开关UI调用).*piece)->active = true;

    bool slowly = 第几步 > 等待买卡;
    说(step.表情, step.文字, slowly ? 1 : 0.5);
    const engine::Node& target = step.目标 ? *(this->*step.目标) : *开关UI调用->金币显示控制;
    框住(提示位置及范围, target, step.偏移, step.大小);
    剪头.position = 提示位置及范围.position + engine::Vec3{0, step.大小.y / 2 + 50}; // points at the frame from above
    if (step.第二目标)
        框住(提示位置及范围2, *(this->*step.第二目标), step.第二偏移, step.第二大小);
    if (!step.目标)
        tween(*开关UI调用->金币显示控制).shake_scale(0.5, {{0.1f, 0.1f, 0.1f}});
    if (第几步 == 买卡) {
        卡牌按钮button.active = true;
        卡牌按钮button.set_world_position(第一张卡位置->world_position());
    }
}

void VKR_UI提示模块控制::准备第一组卡牌()
{
    auto& cards = 总督调用->玩家卡牌数据调用->卡片展开控制.四张卡牌控制;
    cards[0].刷新卡牌(1, 16, 0);
    cards[1].刷新卡牌(0, 16, 0);
    总督调用->设置按钮[设置项::数据面板] = 1;
    开关UI调用->设置显示状态初始();
    持续动态边框1.play();
}

void VKR_UI提示模块控制::说告别()
{
    提示官位置调整.position = {862, -422};
    对话内容位置.position = {305, -388};
    配音(胜利提示 ? "恭喜胜利" : "失败了不气馁");
    说(2, 胜利提示 ? "恭喜你已经成功掌握到了要领，取得了胜利" : "虽然失败了，但是不要气馁，下次一定可以赢回来的！～", 1);
    总督调用->新手教程判定 = false;
    提示位置及范围.position = {};
    tween(提示位置及范围).resize({4200, 355}, 0.2 * time_scale());
}

void VKR_UI提示模块控制::玩家点击卡牌()
{
    卡牌按钮button.active = 剪头.active = false;
    配音("新手" + std::to_string(当前是提示几模块));
    ++当前是提示几模块;
    说(2, "卡牌购买成功，获得了该卡牌<color=#FFC800>流派</color>提升～", 0.5);
    开关UI调用->流派显示控制->active = true;
    框住(提示位置及范围, *第一张流派卡位置, {-8, 0}, {250, 100});
}

void VKR_UI提示模块控制::结束提示框()
{
    提示官位置调整.active = 对话内容位置.active = false;
    takes_input = false;
    背景音效大小->volume = 0.5f;
    持续动态边框1.rewind();
    time_scale() = 1;
    tween(*this).fade(0, 0.2);
    提示位置及范围2.active = 介绍场景荧光.active = false;
}
