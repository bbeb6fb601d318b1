#include "lobby/season_road.h"

#include "attributes/hero.h"
#include "engine/resources.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"

using engine::load;
using engine::tween;

namespace {

// Points at which each marker's school, hero, referee or challenge opens.
constexpr int 解锁积分[26] = {1200, 2000, 2200, 2200, 2400, 2600, 2600, 3000, 3200, 3200, 3600, 3600, 3600, 4000, 4200, 4200,
    4600, 5200, 5200, 5600, 5600, 6000, 7000, 8000, 8000, 9000};

// Schools and heroes in the order in which they open.
constexpr int 流派顺序[16] = {0, 1, 3, 2, 5, 6, 7, 4, 9, 8, 11, 10, 12, 13, 15, 14};
constexpr const char* 角色顺序[17] = {"史莱姆王", "屠夫", "星月", "苍", "水人", "弗利帝", "爱丽丝", "骑士长", "翼", "喷火兵",
    "鹿大师", "虎喵", "镰刀人", "伶", "大主教", "珂丽娜", "机统"};

constexpr int 终点积分 = 8000;
constexpr float 道路起点 = -828; // on the scroll

// How far along the road, in rewards, these points lie.
float 路程(int 积分) { return 积分 <= 终点积分 ? float(积分 - 1200) / 200 : 34 + float(积分 - 终点积分) / 2000; }

} // namespace

void VKR_00_主页面解锁功能通用::设置自身状态(int 玩家积分)
{
    bool open = 玩家积分 >= 当前解锁积分数字;
    已激活判定.active = open;
    画布隐藏.alpha = open ? 0.5f : 1;
    if (open)
        写(已解锁, {"已解锁", "Unlocked", 85, 55});
}

void VKR_00_旅程奖励解锁内容::设置初始化奖励内容(int 编号, int 数量)
{
    解锁内容图片.sprite = load<engine::Sprite>("道具/" + std::to_string(编号));
    解锁内容text.text = 双语("数量:", "x") + std::to_string(数量);
}

void VKR_00_旅程奖励解锁内容::设置为靠近奖励状态() { 获取状态.alpha = 0.2f; }

void VKR_00_旅程奖励解锁内容::设置解锁内容显示状态(bool 已获得)
{
    已获得判定.active = 已获得;
    获取状态.alpha = 已获得 ? 0.5f : 1;
    获取状态.takes_input = !已获得;
}

VKR_00_主页面赛季路程控制::VKR_00_主页面赛季路程控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0, 层 = 0; i < 解锁功能调用.size(); ++i) {
        层 = i > 0 && 解锁积分[i] == 解锁积分[i - 1] ? 层 + 1 : 0;
        解锁功能调用[i].当前解锁积分数字 = 解锁积分[i];
        解锁功能调用[i].position = {-453 + 375 * 路程(解锁积分[i]), 260 + 140 * float(层)};
    }
    战斗button.on_click = [this] { 点击战斗(); };
    active = false;
}

void VKR_00_主页面赛季路程控制::created()
{
    开始出现音效 = load<engine::AudioClip>("音效/战斗按钮出现");
    滑动音效 = load<engine::AudioClip>("音效/卷轴滑动");
    小猫咪动画.data = &读取角色信息("虎喵").角色Spine;
    for (int i = 0; i < 所有段位激活控制.size(); ++i)
        所有段位激活控制[i].sprite = load<engine::Sprite>("段位/" + std::to_string(i));
    for (int i = 0; i < 可以使用流派显示控制.size(); ++i)
        可以使用流派显示控制[i].sprite = load<engine::Sprite>("RXN_JN/流派标志/" + std::to_string(流派顺序[i]));
    for (int i = 0; i < 可以使用角色显示控制.size(); ++i)
        可以使用角色显示控制[i].sprite = load<engine::Sprite>(std::string("角色头像/") + 角色顺序[i]);
}

void VKR_00_主页面赛季路程控制::显示装饰(bool 赛季路程)
{
    for (int i = 0; i < 排位激励显示关闭三个.size(); ++i)
        排位激励显示关闭三个[i].active = 赛季路程 && i >= 2;
}

void VKR_00_主页面赛季路程控制::初始展开动画效果()
{
    测试版本显示内容.active = 总督调用->测试BATE版本;
    显示装饰(true);
    总督调用->当日巅峰之旅 = -1;
    排位激励提示->active = false;
    巅峰之旅->active = false;
    排位之旅.active = true;
    当前显示隐藏状态 = 0;
    移动段位目标.position.y = 0;
    提示词.text.clear();
    当前可用流派.active = 当前可用角色.active = false;

    当前分数 = 总督调用->游戏本局玩家积分;
    更新可以获得奖励内容();
    for (engine::Image& badge : 所有段位激活控制)
        badge.material = {};
    所有段位激活控制[std::clamp(当前分数 / 1000 - 1, 0, 7)].material = {"彩虹", {}};
    for (auto& marker : 解锁功能调用)
        marker.设置自身状态(当前分数);
    解锁功能调用[5].名称.text = 双语("冷霜", "Frost");
    解锁功能调用[25].名称.text = 双语("克苏鲁之眼", "Cthulhu");

    展开动画.restart();
    战斗button.active = false;
    激励提示.active = false;
    restart(&VKR_00_主页面赛季路程控制::展开赛季路程);
    滚动到当前位置();
}

void VKR_00_主页面赛季路程控制::滚动到当前位置()
{
    bool 到终点 = 当前分数 > 终点积分;
    终焉之眼按钮.active = 到终点;
    测试版本提示内容.active = false;
    卷轴移动.position.x = 0;
    int x = 到终点 ? -13210 : 当前分数 > 1000 ? 7 * (1000 - 当前分数) / 4 : 0;
    kill_tweens(卷轴移动);
    tween(卷轴移动).move_x(float(x), 1).delay(0.25);

    int width =
        到终点 ? 13115 + std::min(1491 * (当前分数 - 终点积分) / 8000, 1735) : std::max(375 * (当前分数 - 1000) / 200, 125) - 10;
    double seconds = 到终点 ? 2 : std::min(当前分数 / 2000.0, 2.0);
    // The walked part grows from the road's beginning, and the cat walks at its end.
    控制当前延展位置.size = {110, 800};
    控制当前延展位置.position.x = 道路起点 + 55;
    小猫咪动画.position.x = 道路起点 + 110;
    kill_tweens(控制当前延展位置);
    kill_tweens(小猫咪动画);
    tween(控制当前延展位置).move_x(道路起点 + float(width) / 2, seconds).delay(0.25).ease(engine::Ease::out_back);
    tween(小猫咪动画).move_x(道路起点 + float(width), seconds).delay(0.25).ease(engine::Ease::out_back);
    tween(控制当前延展位置).resize({float(width), 800}, seconds).delay(0.25).ease(engine::Ease::out_back).then([this] {
        测试版本提示内容.active = 总督调用->测试BATE版本 && 当前分数 > 4000;
    });
}

engine::Routine VKR_00_主页面赛季路程控制::展开赛季路程()
{
    调用脚本::单独播放音效(调用脚本::音效声音大小, 滑动音效);
    小猫咪动画.play("GongJi02", true);
    co_await wait(std::min(当前分数 / 2000.0, 2.25));
    小猫咪动画.play("DaiJi", true);
    co_await wait(0.25);
    战斗button.active = true;
    调用脚本::单独播放音效(调用脚本::音效声音大小, 开始出现音效);
    co_await wait(0.25);
    激励提示.展开(总督调用->本局帐号信息, 当前分数);
    if (当前分数 <= 1000 && 提示页面判定->当前主页面内容 == "排位提示")
        提示页面判定->主页状态更新提示内容("首次进入排位");
}

void VKR_00_主页面赛季路程控制::更新可以获得奖励内容()
{
    int 积分 = 总督调用->游戏本局玩家积分;
    auto& claimable = 总督调用->实时更新可以获得奖励内容编号;
    claimable.clear();
    for (int i = 0; i < 解锁内容显示控制.size(); ++i) {
        if (积分 >= 赛季奖励积分(i) && 总督调用->本局帐号信息.sjjl.get(i) == 0)
            claimable.add(i);
    }
}

void VKR_00_主页面赛季路程控制::点击获取所有可以获取的奖励()
{
    engine::List<int> open; // what an earlier click has claimed must not be asked for again
    for (int node : 总督调用->实时更新可以获得奖励内容编号)
        if (总督调用->本局帐号信息.sjjl.get(node) == 0)
            open.add(node);
    if (open.empty())
        return;
    总督调用->实时更新可以获得奖励内容编号 = open;
    open.insert(0, 总督调用->玩家登录账号ID);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_SJJL", open));
    点击更新当前赛季奖励数据();
}

void VKR_00_主页面赛季路程控制::点击更新当前赛季奖励数据()
{
    for (int node : 总督调用->实时更新可以获得奖励内容编号)
        总督调用->本局帐号信息.sjjl.put(node, 1);
}

void VKR_00_主页面赛季路程控制::点击排位模式开始了()
{
    点击X关闭了排位模式();
    总督调用->设置为排位模式();
}

void VKR_00_主页面赛季路程控制::点击战斗()
{
    点击排位模式开始了();
    开始页面->点击单人匹配模式();
}

void VKR_00_主页面赛季路程控制::点击X关闭了排位模式()
{
    总督调用->头像框选择状态恢复调用->退出聊天室或战绩显示();
    show(*常规导航, 0.5);
    active = false;
    点击声();
}

void VKR_00_主页面赛季路程控制::点击显示隐藏流派可用角色()
{
    当前显示隐藏状态 = (当前显示隐藏状态 + 1) % 3;
    tween(移动段位目标).move_y(当前显示隐藏状态 ? -110 : 0, 0.5);
    当前可用流派.active = 当前显示隐藏状态 == 1;
    当前可用角色.active = 当前显示隐藏状态 == 2;
    提示词.text = 当前显示隐藏状态 == 1 ? 双语("流派", "Schools") : 当前显示隐藏状态 == 2 ? 双语("角色", "Heroes") : "";
}

void VKR_00_主页面赛季路程控制::点击终焉之眼() { 弹出提示(9); }

void VKR_00_主页面赛季路程控制::初始化每日挑战界面()
{
    显示装饰(false);
    排位激励提示->玩家每日挑战大于0点击排位激活();
    排位之旅.active = false;
    巅峰之旅->active = false;
}

void VKR_00_主页面赛季路程控制::初始展开巅峰之路()
{
    显示装饰(false);
    排位激励提示->active = false;
    巅峰之旅->初始化巅峰之旅();
    排位之旅.active = false;
}
