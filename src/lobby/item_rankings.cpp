/*
 * Fills the relic and equipment boards from one shared base. The first call of 显示阶级 only sends the
 * request; the reply reaches 保存排名, which stores the counts and opens stage 1. From then on the
 * stage tabs and the used/unused filter work on the stored counts without asking again, until the
 * leaderboard page resets the request state. The derived boards supply the request, the stage
 * names, the number of items and the rows, while the base decides when a row is made, shown or
 * hidden.
 */
#include "lobby/item_rankings.h"

#include "items/catalogue.h"
#include "items/item_popup.h"
#include "match/controller.h"
#include "net/messages.h"
#include "net/profile.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

constexpr float 物品压缩 = 0.5f;
constexpr engine::Color 灰色{"#9F9F9F"}, 橙色{"#F39F00"};

// Only the part above the threshold shrinks: 40 with a threshold of 20 and a factor of 0.5 becomes
// 20 + 20 * 0.5 = 30, while 20 and below stay as they are.
int 压缩比率(int rate, int from, float factor) { return rate > from ? int(float(rate - from) * factor + float(from)) : rate; }

} // namespace

// The division is done in float, as whole numbers would give 0 for a part smaller than the whole.
int 百分比(int part, int whole) { return whole > 0 ? int(float(part) / float(whole) * 100.0f) : 0; }

排行比率 计算比率(const VKR_角色属性总控& 总督, 排行计数 计数, float 压缩)
{
    排行比率 rates{百分比(计数.吃鸡次数, 计数.总次数), 百分比(计数.前四次数, 计数.总次数)};
    if (总督.头像框选择状态恢复调用->特权账号)
        return rates;
    // The thresholds differ, 20 for first places and 50 for the first four: with a factor of 0.5,
    // rates of 30 and 70 are shown as 25 and 60.
    return {压缩比率(rates.吃鸡率, 20, 压缩), 压缩比率(rates.前四率, 50, 压缩)};
}

void 流派图例::显示()
{
    for (int school = 0; school < 标志.size(); ++school) {
        标志[school].设置流派显示(school);
        名称[school].text = 标志[school].当前该流派是;
    }
}

void 物品排行单例::显示比率(int 阶级几, bool 使用过, 排行计数 计数, engine::Text& 名称)
{
    当前是阶级几 = 阶级几;
    // The flag is kept beside the visible mark because 点击遗物显示状态 filters the rows by it later.
    判定当前玩家使用过 = 使用过提示.active = 使用过;
    名称.font_size = 双语(30, 20);
    写(吃鸡率提示, {"吃鸡：", "1st："});
    写(前四率提示, {"前四：", "Top4："});
    排行比率 rates = 计算比率(*总督调用, 计数, 物品压缩);
    吃鸡率text.text = std::to_string(rates.吃鸡率) + "%";
    前四率text.text = std::to_string(rates.前四率) + "%";
    吃鸡条.fill = float(rates.吃鸡率) / 100;
    前四条.fill = float(rates.前四率) / 100;
}

VKR_遗物排行单列代码::VKR_遗物排行单列代码(engine::Node* parent, std::string name) : 物品排行单例(parent, std::move(name))
{
    on_click = [this] { 点击了自己(); };
}

void VKR_遗物排行单列代码::设置排行内容遗物(
    int 阶级几, int 编号几, VKR_装备名称简介图片调用& 遗物调取, int 吃鸡次数, int 前四次数, int 总次数)
{
    const 账号信息& account = 总督调用->本局帐号信息;
    const engine::List<int>* used[3] = {&account.yw1cs, &account.yw2cs, &account.yw3cs};
    // Stages count from 1 and the array from 0. The braces follow the field order of 排行计数, total
    // first, which is not the order of the parameters.
    显示比率(阶级几, used[阶级几 - 1]->get(编号几) > 0, {总次数, 吃鸡次数, 前四次数}, 遗物名称);
    遗物代号 = 编号几;
    遗物图片.sprite = 遗物调取.遗物图片返回(阶级几, 编号几);
    遗物名称.text = 遗物调取.返回遗物名称(阶级几, 编号几);
}

void VKR_遗物排行单列代码::点击了自己()
{
    总督调用->装备遗物单独展示栏->点击设置装备或遗物内容("遗物", 当前是阶级几, 遗物代号, "", 0);
}

VKR_装备排行单例代码::VKR_装备排行单例代码(engine::Node* parent, std::string name) : 物品排行单例(parent, std::move(name))
{
    on_click = [this] { 点击了自己(); };
}

void VKR_装备排行单例代码::设置排行内容装备(
    int 阶级几, int 编号几, VKR_装备名称简介图片调用& 装备调取, int 吃鸡次数, int 前四次数, int 总次数)
{
    const 账号信息& account = 总督调用->本局帐号信息;
    const engine::List<int>* used[3] = {&account.zb1cs, &account.zb2cs, &account.zb3cs};
    显示比率(阶级几, used[阶级几 - 1]->get(编号几) > 0, {总次数, 吃鸡次数, 前四次数}, 装备名称);
    装备代号 = 编号几;
    高级装备显示装饰.active = 阶级几 == 2;
    传奇装备显示装饰.active = 阶级几 == 3;
    装备图片.sprite = 装备调取.装备图片返回(阶级几, 编号几);
    装备名称.text = 装备调取.返回装备名称(阶级几, 编号几);
    int school = 装备调取.返回装备流派(阶级几, 编号几);
    // A negative school means that the equipment belongs to none, so the badge is hidden. It is
    // set both ways because a row is reused for other items.
    流派设置.active = school >= 0;
    if (school >= 0)
        流派设置.设置流派显示(school);
}

void VKR_装备排行单例代码::点击了自己()
{
    总督调用->装备遗物单独展示栏->点击设置装备或遗物内容("装备", 当前是阶级几, 装备代号, "", 0);
}

物品排行榜::物品排行榜(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    // The index is captured by value, since the handler runs long after the loop has ended.
    for (int i = 0; i < 阶级几text.size(); ++i)
        阶级几text[i].on_click = [this, i] { 显示阶级(i + 1); };
    当前显示内容提示.on_click = [this] { 点击遗物显示状态(); };
}

void 物品排行榜::显示阶级(int 阶级几)
{
    // The stage asked for is not remembered: the board stays as it is until 保存排名 opens stage 1.
    if (判断是否收到服务器信息 == 0) {
        判断是否收到服务器信息 = 1;
        return 总督调用->需要一定收到信息的服务器反馈({请求(), ""});
    }
    // Clicks are ignored while the answer is on its way, and a click on the open stage changes
    // nothing, so it also leaves the filter alone.
    if (判断是否收到服务器信息 == 1 || 阶级几 == 当前是阶级几)
        return;
    当前是阶级几 = 阶级几;
    // A new stage starts unfiltered, in step with the rows, which are switched on again below.
    状态判定 = 0;
    state.clear();
    写(当前显示内容提示, {"全部", "All"});
    for (int i = 0; i < 阶级几text.size(); ++i) {
        阶级几text[i].text = 阶级名称(i + 1);
        阶级几text[i].color = i + 1 == 阶级几 ? 橙色 : 灰色;
    }
    // Moves the marker to -22, -156 or -290 for stages 1, 2 and 3.
    tween(阶级遮挡).move_y(112 - 134 * float(阶级几), 0.5);
    int count = 数量(阶级几);
    数量text.text = "【" + std::to_string(count) + "】";
    // Rows are made when a stage first needs them and then reused. Going to a stage with fewer
    // items hides the surplus rows instead of removing them.
    for (int i = 0; i < 创建预制体.size(); ++i) {
        auto*& row = 创建预制体[i];
        if (!row && i < count) {
            row = &创建(i);
            // Must come before 填写, because filling the row reads the account through this link.
            row->总督调用 = 总督调用.get();
        }
        if (row)
            row->active = i < count;
        if (i < count)
            填写(*row, 阶级几, i, 排名信息数据[阶级几 - 1][i]);
    }
}

// 120 numbers for each stage, three for each code; what is too much is dropped.
void 物品排行榜::保存排名(const engine::List<int>& 数据)
{
    // For i = 45 this fills stage index 1, code 5, from the numbers 135 to 137: total, first
    // places, first four.
    for (int i = 0; i < 120; ++i)
        排名信息数据[i / 40][i % 40] = {数据.get(3 * i), 数据.get(3 * i + 1), 数据.get(3 * i + 2)};
    判断是否收到服务器信息 = 2;
    // Stage 0 matches no tab, so the call below cannot be turned away as already open, even when
    // stage 1 was on show before.
    当前是阶级几 = 0;
    显示阶级(1);
}

void 物品排行榜::点击遗物显示状态()
{
    constexpr Words filters[3] = {{"全部", "All"}, {"已使用", "US"}, {"未使用", "NU"}};
    状态判定 = (状态判定 + 1) % 3;
    写(当前显示内容提示, filters[状态判定]);
    // With no stage open there may be no rows yet, so only the label and the filter change.
    if (当前是阶级几 > 0)
        for (int i = 0; i < 数量(当前是阶级几); ++i)
            创建预制体[i]->active = 状态判定 == 0 || 创建预制体[i]->判定当前玩家使用过 == (状态判定 == 1);
    // The array has room for 40 rows, and places that were never needed are still null.
    const bool any = std::ranges::any_of(创建预制体, [](const auto* row) { return row && row->active; });
    state = any ? "" : "blank";
}

const char* VKR_遗物排行代码控制::阶级名称(int 阶级几) const
{
    constexpr Words names[3] = {{"一阶", "1st"}, {"二阶", "2nd"}, {"三阶", "3rd"}};
    return 双语(names[阶级几 - 1]);
}

int VKR_遗物排行代码控制::数量(int 阶级几) const { return 装备调用依据->遗物数量(阶级几); }

物品排行单例& VKR_遗物排行代码控制::创建(int 第几个)
{
    return 创建位置.spawn<VKR_遗物排行单列代码>("遗物" + std::to_string(第几个));
}

void VKR_遗物排行代码控制::填写(物品排行单例& 一行, int 阶级几, int 编号, 排行计数 计数)
{
    // The cast holds because 创建 of this same class makes the rows, and it makes no other type.
    static_cast<VKR_遗物排行单列代码&>(一行).设置排行内容遗物(
        阶级几, 编号, *装备调用依据, 计数.吃鸡次数, 计数.前四次数, 计数.总次数);
}

void VKR_装备排行代码控制::初始设置装备(int 阶级几)
{
    初始设置流派显示button();
    显示阶级(阶级几);
}

const char* VKR_装备排行代码控制::阶级名称(int 阶级几) const
{
    constexpr Words names[3] = {{"初级", "Beg."}, {"高级", "Adv."}, {"传奇", "Leg."}};
    return 双语(names[阶级几 - 1]);
}

int VKR_装备排行代码控制::数量(int 阶级几) const { return 装备调用依据->装备数量(阶级几); }

物品排行单例& VKR_装备排行代码控制::创建(int 第几个)
{
    return 创建位置.spawn<VKR_装备排行单例代码>("装备" + std::to_string(第几个));
}

void VKR_装备排行代码控制::填写(物品排行单例& 一行, int 阶级几, int 编号, 排行计数 计数)
{
    static_cast<VKR_装备排行单例代码&>(一行).设置排行内容装备(
        阶级几, 编号, *装备调用依据, 计数.吃鸡次数, 计数.前四次数, 计数.总次数);
}
