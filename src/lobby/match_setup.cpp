#include "lobby/match_setup.h"

#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "engine/resources.h"
#include "lobby/choice_grid.h"
#include "lobby/dipper_items.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::load;

namespace {

enum 类型 { 锁流派, 锁角色, 锁裁判, 选难度 };

// The controller keeps each kind of lock where the dipper item would put it.
constexpr int 锁定位置[3] = {物品::天玑, 物品::玉衡, 物品::天权};

constexpr const char* 图片路径[4] = {"RXN_JN/流派标志/", "角色头像/", "裁判/", "段位/"};

constexpr 选项网格 列表样式[4] = {流派网格, 角色网格, 裁判网格, 难度网格};

struct 裁判选项 {
    int 编号;
    bool 可选;
    Words 名称;
};
constexpr 裁判选项 裁判选项表[] = {{鼠裁判, true, {"[鼠]裁判", "[Mouse]"}}, {牛裁判, true, {"[牛]裁判", "[bull]"}},
    {兔裁判, true, {"脱[兔]", "[Rabbit]"}}, {鸡裁判, true, {"[鸡]总裁", "[Chicken]"}}, {猪裁判, false, {"[亥猪!]", "[Pig!]"}}};

constexpr Words 难度名称[8] = {{"青铜", "LV.1"}, {"白银", "LV.2"}, {"黄金", "LV.3"}, {"钻石", "LV.4"}, {"紫钻", "LV.5"},
    {"王者", "LV.6"}, {"荣誉战神", "LV.7"}, {"巅峰战神", "LV.Max"}};

const 裁判选项* 查找裁判(int 编号)
{
    for (const 裁判选项& choice : 裁判选项表)
        if (choice.编号 == 编号)
            return &choice;
    return nullptr;
}

// The test build shows these, but they cannot be chosen yet.
bool 测试版未开放(int 类型几, int 位置几) { return 类型几 == 锁流派 ? 位置几 >= 反击流 : 类型几 == 选难度 && 位置几 >= 6; }

} // namespace

VKR_00_匹配模式锁定内容::VKR_00_匹配模式锁定内容(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击了自身(); };
}

void VKR_00_匹配模式锁定内容::设置内容(int 类型几, VKR_00_匹配模式总控& 总控传递, const std::string& 编号内容)
{
    类型几判定 = 类型几;
    匹配模式控制调用 = 总控传递;
    编号具体内容 = 编号内容;
    存储图片 = 显示图片.sprite = load<engine::Sprite>(图片路径[类型几] + 编号内容);
    interactable = 类型几 == 锁裁判 ? 查找裁判(位置几) && 查找裁判(位置几)->可选
                                    : !(总控传递.总督调用->测试BATE版本 && 测试版未开放(类型几, 位置几));
    名称.text = 总控传递.选项名称(类型几, 位置几);
    if (类型几 == 锁角色)
        编号具体内容 = 名称.text;
    state = 总控传递.锁定类型图片[类型几].sprite == 存储图片 ? "chosen" : "";
}

void VKR_00_匹配模式锁定内容::点击了自身() { 匹配模式控制调用->点击了选择目标(类型几判定, 编号具体内容, 存储图片, 位置几); }

VKR_00_匹配模式总控::VKR_00_匹配模式总控(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 锁定类型图片.size(); ++i)
        锁定类型图片[i].on_click = [this, i] { 点击了锁定位置几(i); };
    for (int i = 0; i < 显示内容数量.size(); ++i)
        显示内容数量[i].位置几 = i;
    战斗按钮.on_click = [this] {
        点击匹配模式开始了();
        开始页面->点击单人匹配模式();
    };
    active = false;
}

void VKR_00_匹配模式总控::created() { 问号通用 = load<engine::Sprite>("通用/问号"); }

void VKR_00_匹配模式总控::初始化()
{
    constexpr Words headers[4] = {{"锁定流派：", "Lock Bulid：", 45, 35}, {"锁定角色：", "Lock Hero：", 45, 35},
        {"锁定裁判：", "Lock Zodiac：", 45, 35}, {"难度选择：", "Difficulty：", 45, 35}};
    for (int i = 0; i < 4; ++i) {
        写(四个选项排头[i], headers[i]);
        写(锁定类型名称[i], i == 选难度 ? Words{"普通", "normal"} : Words{"随机", "Random"});
        锁定类型图片[i].sprite = 问号通用;
    }
    写(战斗text, {"战斗", "Battle"});
    写(匹配模式设置, {"模式设置：", "Mode Settings："});
    写(请选择, {"请选择", "pick"});
    总督调用->匹配模式更改了难度编号 = 0;
    for (int kind : {锁流派, 锁角色, 锁裁判})
        道具的锁定[kind] = std::exchange(总督调用->当前道具使用情况[锁定位置[kind]], 0);
    hide(显示锁定内容);
}

std::string VKR_00_匹配模式总控::选项名称(int 类型几, int 位置几) const
{
    if (类型几 == 锁流派)
        return 总督调用->名字返回检测->_返回流派名称(位置几);
    if (类型几 == 锁角色) {
        const 角色信息& hero = 读取角色信息(总督调用->玩家可以选择角色名称[位置几]);
        return hero.显示名称();
    }
    if (类型几 == 选难度)
        return 双语(难度名称[位置几]);
    const 裁判选项* choice = 查找裁判(位置几);
    return choice ? 双语(choice->名称) : 双语("未开放", "Not open");
}

void VKR_00_匹配模式总控::点击了锁定位置几(int 位置几)
{
    点击声();
    show(显示锁定内容, 0.5);
    if (位置几 > 选难度)
        return;
    for (int i = 0; i < 显示内容数量.size(); ++i) {
        std::string content = 位置几 == 锁角色 ? 总督调用->玩家可以选择角色名称[i] : std::to_string(i);
        bool 未开放 = 总督调用->测试BATE版本 && (content == "大比兜之祖" || content == "机统" || content == "克苏鲁之眼");
        显示内容数量[i].active = i < 列表样式[位置几].数量 && !未开放;
        if (显示内容数量[i].active)
            显示内容数量[i].设置内容(位置几, *this, content);
        列表样式[位置几].摆放(显示内容数量[i], i);
    }
}

void VKR_00_匹配模式总控::点击了选择目标(int 类型几, const std::string& 名称, const engine::Sprite* 传递图片, int 位置几)
{
    点击X返回();
    engine::ignore_double_click(战斗按钮); // it lies behind the list
    锁定类型名称[类型几].text = 类型几 == 锁角色 ? 名称 : 选项名称(类型几, 位置几);
    锁定类型图片[类型几].sprite = 传递图片;
    if (类型几 == 选难度)
        总督调用->匹配模式更改了难度编号 = 位置几 + 1;
    else
        总督调用->当前道具使用情况[锁定位置[类型几]] = 锁定偏移 + 位置几;
}

void VKR_00_匹配模式总控::点击匹配模式开始了()
{
    active = false;
    hide(显示锁定内容);
    点击声();
    总督调用->设置为匹配模式();
}

void VKR_00_匹配模式总控::点击X关闭匹配模式()
{
    show(*常规导航, 0.5);
    点击声();
    active = false;
    for (int kind : {锁流派, 锁角色, 锁裁判})
        总督调用->当前道具使用情况[锁定位置[kind]] = 道具的锁定[kind];
}

void VKR_00_匹配模式总控::点击X返回()
{
    点击声();
    hide(显示锁定内容, 0.5);
}
