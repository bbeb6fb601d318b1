/*
 * Lists the heroes by how often they are used. The first opening asks the server for the counts;
 * the reply is stored, turned into one row for each hero and then sorted. A click on a row opens
 * the window for voting on that hero.
 */
#include "lobby/hero_ranking.h"

#include "attributes/hero.h"
#include "lobby/balance_vote.h"
#include "match/controller.h"
#include "net/messages.h"
#include "ui_text/language.h"

#include <algorithm>

namespace {

constexpr float 角色压缩 = 0.3f;

} // namespace

VKR_角色排行单例::VKR_角色排行单例(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击了角色头像反馈(); };
}

void VKR_角色排行单例::设置角色(
    VKR_角色属性总控& 总督调用, const std::string& _角色名称, int 使用次数, int 吃鸡次数, int 前四次数, int 总次数, int 编号)
{
    const 角色信息& hero = 读取角色信息(_角色名称);
    // 编号 counts from 1, while the vote window gets the hero's index from 0.
    当前角色编号 = 编号 - 1;
    角色立绘.sprite = hero.角色形象();
    // Pads to four digits for numbers below 100: 7 gives No.0007 and 12 gives No.0012. The number
    // is the hero's place in the roster, not the place after sorting.
    排名编号.text = (编号 < 10 ? "No.000" : "No.00") + std::to_string(编号);
    当前角色名称 = hero.显示名称();
    角色名称.text = 当前角色名称;
    角色名称.font_size = 双语(45, 30);
    排行比率 rates = 计算比率(总督调用, {使用次数, 吃鸡次数, 前四次数}, 角色压缩);
    吃鸡率.text = 双语("吃鸡  ", "1st  ") + std::to_string(rates.吃鸡率) + "%";
    前四率.text = 双语("前四  ", "Top4 ") + std::to_string(rates.前四率) + "%";
    当前使用率调用 = 百分比(使用次数, 总次数);
    使用率.text = std::to_string(当前使用率调用) + "%";
    吃鸡条.fill = float(rates.吃鸡率) / 100;
    前四条.fill = float(rates.前四率) / 100;
    使用条.fill = float(当前使用率调用) / 100;
    设置流派显示状态(hero.VKR_推荐流派代号.get(0, -1), hero.VKR_推荐流派代号.get(1, -1));
}

// A negative number means that there is no such recommendation, and its mark is hidden.
void VKR_角色排行单例::设置流派显示状态(int 第一推荐流派, int 第二推荐流派)
{
    int schools[2] = {第一推荐流派, 第二推荐流派};
    for (int i : {0, 1}) {
        推荐流派[i].active = schools[i] >= 0;
        if (schools[i] >= 0)
            推荐流派[i].设置流派显示(schools[i]);
    }
}

void VKR_角色排行单例::点击了角色头像反馈() { 弹出强弱窗口->设置内容(当前角色名称, 投角色, 当前角色编号); }

void VKR_角色排行控制代码::设置初始化()
{
    流派分类.显示();
    // The flag is set with the first request, so later openings send none.
    if (!std::exchange(只运行一次, true))
        总督调用->需要一定收到信息的服务器反馈({"Vkr_HQ_JS_PM", ""});
}

void VKR_角色排行控制代码::服务器信息返回_角色排名(const engine::List<int>& 角色排名数据)
{
    收到的角色数据信息 = 角色排名数据;
    收到信息初始化();
}

void VKR_角色排行控制代码::收到信息初始化()
{
    const auto& counts = 收到的角色数据信息;
    const auto& heroes = 总督调用->玩家可以选择角色名称;
    // Each hero has three numbers in roster order: uses, wins, top fours. Hero 2 reads places 6, 7
    // and 8. The total must be complete before the first row is made, as each row shows its share
    // of it.
    int total = 0;
    for (int i = 0; i < heroes.size(); ++i)
        total += counts.get(3 * i);
    创建位置.remove_spawned_children();
    创建预制体.clear();
    for (int i = 0; i < heroes.size(); ++i) {
        auto& row = 创建位置.spawn<VKR_角色排行单例>(heroes[i]);
        row.设置角色(*总督调用, heroes[i], counts.get(3 * i), counts.get(3 * i + 1), counts.get(3 * i + 2), total, i + 1);
        创建预制体.add(&row);
    }
    // The most used hero ends on top; of equals the later one.
    auto order = 创建预制体;
    // Shares of 5, 20 and 10 sort to 5, 10, 20. The rows are sent back in that order, so 20 moves
    // last and ends up before the others.
    std::stable_sort(order.begin(), order.end(), [](auto* a, auto* b) { return a->当前使用率调用 < b->当前使用率调用; });
    for (auto* row : order)
        row->send_to_back();
}
