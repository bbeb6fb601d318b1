/*
 * Lets players vote whether something is too strong or too weak, and lists what was voted on. The
 * popup and the rows send a vote through 提交平衡建议, which spends one of the day's votes and tells the
 * list. The list then raises the count on the matching row or, once its page has been visited,
 * asks the server for a new ranking if no row matches. The ranking arrives as one flat list of
 * numbers, four to a row.
 */
#include "lobby/balance_vote.h"

#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "items/catalogue.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::Sprite;

namespace {

struct 投票对象 {
    const Sprite* 图片 = nullptr;
    std::string 类型名称, 名称;
};

// Equipment and relics are numbered 40 to a tier.
投票对象 查找对象(VKR_角色属性总控& controller, int kind, int number)
{
    // Number 85 gives tier 2, code 5; the tier stops at 2, so 130 gives code 50. The catalogue is
    // asked with tiers from 1, hence the + 1 below.
    int tier = std::min(number / 40, 2), code = number - 40 * tier;
    auto& items = *controller.装备遗物名称内容调用;
    switch (kind) {
    case 投流派: return {流派标志图片(number), 双语("流派", "build"), controller.名字返回检测->_返回流派名称(number)};
    case 投装备: return {items.装备图片返回(tier + 1, code), 双语("装备", "Gear"), items.返回装备名称(tier + 1, code)};
    case 投遗物: return {items.遗物图片返回(tier + 1, code), 双语("遗物", "Rel"), items.返回遗物名称(tier + 1, code)};
    case 投角色:
        // A number outside the hero list falls through to an empty subject with no picture.
        if (number >= 0 && number < controller.玩家可以选择角色名称.size()) {
            const 角色信息& hero = 读取角色信息(controller.玩家可以选择角色名称[number]);
            return {hero.角色头像(), 双语("角色", "Hero"), hero.显示名称()};
        }
    }
    return {};
}

constexpr engine::Color 过弱颜色{"#FF54CF"}, 过强颜色{"#89FA7A"}, 白色;

} // namespace

std::string 剩余建议次数(const VKR_角色属性总控& 总督) { return std::to_string(总督.每日剩余建议次数) + "/5"; }

bool 提交平衡建议(VKR_角色属性总控& 总督, int 类型, int 编号, int 强弱)
{
    if (总督.每日剩余建议次数 <= 0) {
        弹出提示(提示语::建议次数用完);
        return false;
    }
    ++总督.本局帐号信息.ljjy;
    总督.需要一定收到信息的服务器反馈(制作消息("Vkr_CD_JY", engine::List<int>{类型, 编号, 强弱, 总督.玩家登录账号ID}));
    // Must come before 投票之后, which writes the remaining count on the page.
    --总督.每日剩余建议次数;
    总督.建议排行中转调用->投票之后(类型, 编号, 强弱);
    弹出提示(提示语::已收到建议);
    return true;
}

VKR_强弱建议设置窗口::VKR_强弱建议设置窗口(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    on_click = [this] { active = false; };
    强.on_click = [this] { 点击了该建议(太强); };
    弱.on_click = [this] { 点击了该建议(太弱); };
}

void VKR_强弱建议设置窗口::设置内容(const std::string& _建议名称, int 类型, int 编号)
{
    写(强, {"强", "OP"});
    写(弱, {"弱", "UP"});
    写(任意部位退出, {"--  点击任意部分退出  --", "-- Click anywhere to exit --", 35, 30});
    写(提示词,
        {"是否觉得太强，或者太弱。\n【定期根据建议调整】",
            "Do you think it's too strong or too weak?\nAdjust regularly based on suggestions", 25, 17});
    点击声();
    建议次数.text = 剩余建议次数(*总督调用);
    active = true;
    // A click on the window closes it, so the second half of a double click would shut it at once.
    engine::ignore_double_click(*this);
    展开动画.restart();
    建议名称.text = _建议名称;
    建议名称.font_size = 双语(45, 35);
    传递类型 = 类型;
    传递编号 = 编号;
}

void VKR_强弱建议设置窗口::点击了该建议(int 建议编号)
{
    active = false;
    // The window closes whether or not a vote was left; the notice and the sound tell the
    // difference.
    bool sent = 提交平衡建议(*总督调用, 传递类型, 传递编号, 建议编号);
    播放场景音效(sent ? "音效/提交成功" : "音效/提交失败");
}

VKR_建议单例代码::VKR_建议单例代码(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    强按钮.on_click = [this] { 点击了自己(太强); };
    弱按钮.on_click = [this] { 点击了自己(太弱); };
}

void VKR_建议单例代码::设置建议类型(int _建议类型, int _建议编号, int _点击太强次数, int _点击太弱次数)
{
    返回建议类型 = _建议类型;
    返回建议编号 = _建议编号;
    投票对象 subject = 查找对象(*总督调用, _建议类型, _建议编号);
    建议图片.sprite = subject.图片;
    建议类型text.text = "【" + subject.类型名称 + "】";
    建议类型text.font_size = 双语(72, 45);
    建议名字.text = subject.名称;
    写(强按钮, {"强", "OP", 55, 40});
    写(弱按钮, {"弱", "UP", 55, 40});
    // Votes of 7 and 3 give 4, too strong; 3 and 3 give 0, balanced.
    int balance = _点击太强次数 - _点击太弱次数;
    写(过强过弱text,
        balance < 0       ? Words{"【过弱】", "【UP】"}
            : balance > 0 ? Words{"【过强】", "【OP】"}
                          : Words{"【平衡】", "【Bal.】"});
    过强过弱text.color = balance < 0 ? 过弱颜色 : balance > 0 ? 过强颜色 : 白色;
    点赞次数.text = std::to_string(_点击太强次数);
    点踩次数.text = std::to_string(_点击太弱次数);
}

void VKR_建议单例代码::计入一票(int 强弱)
{
    // The counts live only in the two labels, so they are read back from there: 7 and 3 become 8
    // and 3 after a vote for 太强.
    设置建议类型(返回建议类型, 返回建议编号, 点赞次数.number() + int(强弱 == 太强), 点踩次数.number() + int(强弱 == 太弱));
}

// The row's own counts change through 投票之后, and only if the vote went out.
void VKR_建议单例代码::点击了自己(int 强弱选择) { 提交平衡建议(*总督调用, 返回建议类型, 返回建议编号, 强弱选择); }

VKR_平衡投票代码控制::VKR_平衡投票代码控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 流派分类.size(); ++i)
        流派分类[i].on_click = [this, i] { 点击位置几流派几(i); };
}

void VKR_平衡投票代码控制::设置当前建议内容()
{
    建议次数.text = 剩余建议次数(*总督调用);
    for (int school = 0; school < 流派分类.size(); ++school) {
        流派分类[school].sprite = 流派标志图片(school);
        流派名称[school].text = 总督调用->名字返回检测->_返回流派名称(school);
    }
    // Asks once, on the first visit; later visits keep the rows they have.
    if (!std::exchange(只运行一次, true))
        请求排名();
}

void VKR_平衡投票代码控制::请求排名() { 总督调用->需要一定收到信息的服务器反馈({"Vkr_HQ_JY_PM", ""}); }

// A subject on the list counts the vote itself, so that no row moves under the pointer. Another one may have come onto the list.
void VKR_平衡投票代码控制::投票之后(int 类型, int 编号, int 强弱)
{
    建议次数.text = 剩余建议次数(*总督调用);
    for (VKR_建议单例代码* row : 创建预制体)
        if (row && row->返回建议类型 == 类型 && row->返回建议编号 == 编号)
            return row->计入一票(强弱);
    if (只运行一次)
        请求排名();
}

void VKR_平衡投票代码控制::服务器信息返回_建议排名(const engine::List<int>& 建议排名数据)
{
    建议内容整理 = 建议排名数据;
    创建位置.remove_spawned_children();
    // Holds plain pointers to the rows just removed, which 投票之后 would otherwise still follow.
    创建预制体 = {};
    设置内容(10);
}

void VKR_平衡投票代码控制::设置内容(int 条数)
{
    // Twelve numbers make three rows, row 2 reading entries 8 to 11. 条数 may not exceed 10, the
    // size of 创建预制体.
    for (int i = 0; i < std::min(条数, 建议内容整理.size() / 4); ++i) {
        创建预制体[i] = &创建位置.spawn<VKR_建议单例代码>("建议[" + std::to_string(i) + "]");
        创建预制体[i]->设置建议类型(
            建议内容整理[4 * i], 建议内容整理[4 * i + 1], 建议内容整理[4 * i + 2], 建议内容整理[4 * i + 3]);
    }
    空榜提示.active = !创建预制体[0];
    创建位置.state = 空榜提示.active ? "unvoted" : "";
}

void VKR_平衡投票代码控制::点击位置几流派几(int 流派几)
{
    弹出强弱窗口->设置内容(总督调用->名字返回检测->_返回流派名称(流派几), 投流派, 流派几);
}
