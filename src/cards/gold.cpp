// The local player's purse and the buttons beside the shop row.

#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/layout.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/income.h"
#include "modes/referee_offers.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

namespace {

const engine::Color 可以购买颜色{130 / 255.0f, 86 / 255.0f, 56 / 255.0f}, 金币不足颜色{1, 0, 0};

// Relics that hold free refreshes, in the order in which they are used up.
constexpr 遗物 免费刷新遗物[] = {遗物::诡异刷新球, 遗物::反击号角, 遗物::高级刷新球, 遗物::段位徽章, 遗物::免费票据};

// The relic 七星遗宝 in each of the three relic slots.
constexpr struct {
    // Pointers to members let one loop and one routine serve three slots whose state has separate
    // names. The index in the table is the relic slot.
    int 每局状态::*激活;
    卡牌字典 每局状态::*卡牌;
    std::string 物品效果::*累计获得技能;
    engine::Routine (VKR_发牌总控代码::*奖励)();
} 七星遗宝[3] = {
    {&每局状态::七星遗宝, &每局状态::七星遗宝卡是, &物品效果::七星遗宝累计获得技能, &VKR_发牌总控代码::获得七星遗宝},
    {&每局状态::七星遗宝2, &每局状态::七星遗宝2卡是, &物品效果::七星遗宝2累计获得技能, &VKR_发牌总控代码::获得七星遗宝2},
    {&每局状态::七星遗宝3, &每局状态::七星遗宝3卡是, &物品效果::七星遗宝3累计获得技能, &VKR_发牌总控代码::获得七星遗宝3},
};

} // namespace

// 理财秘籍 counts only together with 信用卡. With a limit of 1000 and a purse of -900, a price of 100
// still passes 买得起, since -900 >= 100 - 1000, and the purse ends at exactly -1000.
int VKR_发牌总控代码::透支额度() const
{
    const auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    return 总督.信用卡[0] < 1 ? 0 : 总督.理财秘籍[0] < 1 ? 1000 : 2000;
}

void VKR_发牌总控代码::刷新金币和利息(int 费用变化, bool 是否计算节约金币)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    if (费用变化 < 0 && 总督.金币累计提升数值[0] >= 1) {
        // Only spending counts: a change of -20 with a factor of 2 adds 40. The sum has to be
        // raised before the health limit is set anew.
        总督.累计消费提升效果计算[0] += -费用变化 * 总督.金币累计提升数值[0];
        if (!总督.战斗中判定) // what he spends strengthens his fighter
            总督.设置玩家当前场景内血量上限();
    }
    if (是否计算节约金币)
        获得下一张卡前浪费金币 -= 费用变化;

    // The purse text itself holds the amount, so it is read before it is overwritten. Player 0's
    // record gets the same number, which keeps the two equal.
    int 金币 = 玩家金币() + 费用变化;
    头像端数据调用控制->头像数据字典整理[0].当前玩家金币 = 金币;
    头像端数据调用控制->更新金币数据(0);
    金币图片消费震动变化.restart();
    金币获取BUFF.play();
    int 变化 = std::abs(费用变化);
    播放场景音效("音效/金币变化", 变化 <= 49 ? 0.35f : 变化 <= 300 ? 0.75f : 1);
    玩家金币总额.text = std::to_string(金币);

    显示利息();
    if (!总督.鼠模式())
        更新刷新和随机刷新功能字体颜色等();
}

void VKR_发牌总控代码::设置刷新金币数值()
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    auto& 战绩 = 头像端数据调用控制->头像数据字典整理[0];
    // A reference, so that setting it to zero clears the stored bonus and a second call does not
    // take it off again.
    if (int& 额外金币 = 总督.结算时额外金币奖励数值; 额外金币 >= 1) {
        if (总督.当前战斗回合数 <= 21)
            总督.擂台赛数据记录[擂台数据::额外金币] -= 额外金币;
        战绩.玩家总经济 -= 额外金币;
        战绩.当前玩家金币 -= 额外金币;
        额外金币 = 0;
    }
    // Here the record leads and the purse text follows, the reverse of 刷新金币和利息.
    玩家金币总额.text = std::to_string(战绩.当前玩家金币);
    金币图片消费震动变化.restart();
    金币获取BUFF.play();
    显示利息();
    if (!总督.鼠模式())
        更新刷新和随机刷新功能字体颜色等();
}

void VKR_发牌总控代码::显示利息()
{
    const auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    const int 利息 = 金币利息(总督, 0, 玩家金币());
    const int 倍数 = 利息倍数(总督, 总督.当前战斗回合数 + !总督.战斗中判定); // in the shop, of the round that comes next
    // A multiplier of 0 hides the computed interest. Negative interest brings its own minus sign,
    // so only the other branch writes a plus.
    if (倍数 == 0)
        玩家利息提示显示.text = "<color=#FF6E6E>(0)</color>";
    else
        玩家利息提示显示.text = 利息 < 0 ? fmt::format("<color=#FF6E6E>({})</color>", 利息) : fmt::format("(+{})", 利息);
    if (倍数 == 2)
        玩家利息提示显示.text += "<color=#6DFF7E> X 2</color>";
}

void VKR_发牌总控代码::更新刷新和随机刷新功能字体颜色等()
{
    卡片展开控制.刷新价格判定();
    // A price of 0 passes 买得起 even when the purse is below zero, so a free refresh is never shown
    // in red.
    刷新_text.color = 买得起(刷新金币数值) ? 可以购买颜色 : 金币不足颜色;
    随机100_text.color = 买得起(随机金币数值) ? 可以购买颜色 : 金币不足颜色;
}

void VKR_发牌总控代码::设置刷新价格(int 刷新价格调整)
{
    if (刷新价格调整 != 0 && 刷新价格调整 != 10 && 刷新价格调整 != 20)
        return;
    // A price of 0 is temporary: 当前刷新价格 keeps the last real price, and 刷新状态调整 returns to it when
    // the free refreshes are used up. After 10 and then 0, the refresh is free and 10 is still
    // remembered.
    if (刷新价格调整 != 0)
        当前刷新价格 = 刷新价格调整;
    刷新金币数值 = 刷新价格调整;
    显示刷新价格();
}

void VKR_发牌总控代码::显示刷新价格()
{
    刷新_text.text = 刷新金币数值 == 0 ? 双语("免费", "Free") : std::to_string(刷新金币数值);
    刷新按钮.state = 刷新金币数值 == 0 ? "free" : "";
}

void VKR_发牌总控代码::显示状态()
{
    const auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    const int 金币 = 头像端数据调用控制->头像数据字典整理[0].当前玩家金币;
    // The purse text comes first, because the interest and the button colours below are worked out
    // from it.
    玩家金币总额.text = std::to_string(金币);
    显示利息();
    显示刷新价格();
    随机100_text.text = std::to_string(随机金币数值);
    出售张数 == 4 ? 卡片展开控制.设置成四张卡牌选择() : 卡片展开控制.设置成三张卡牌选择();
    卡片展开控制.遗物位置.显示状态();
    卡片展开控制.读档卡牌状态();
    更新锁定显示();
    if (!总督.鼠模式())
        更新刷新和随机刷新功能字体颜色等();
}

void VKR_发牌总控代码::继续发放卡牌()
{
    创建角色信息档案及其他角色初始信息档案->restart(&VKR_角色属性总控::获得随机卡牌);
    // A routine goes on from the count in 七星遗宝剩余, so a slot that owes nothing ends at once.
    for (const auto& 遗宝 : 七星遗宝)
        restart(遗宝.奖励);
}

void VKR_发牌总控代码::设置遗物次数(int 遗物位置几, int 次数)
{
    // The number is kept twice, in the match state and in the badge, and the badge is what
    // 免费刷新遗物位置 reads back. -1 leaves the badge empty.
    创建角色信息档案及其他角色初始信息档案->玩家0遗物当前使用次数[遗物位置几] = 次数;
    流派显示设置控制->遗物使用次数[遗物位置几]->text = 次数 == -1 ? "" : std::to_string(次数);
}

// The slot of the first relic with a free refresh left, or -1.
int VKR_发牌总控代码::免费刷新遗物位置() const
{
    // The order of the table decides before the order of the slots. A positive badge is not
    // enough, since the badges of other relics count gold.
    for (遗物 目标 : 免费刷新遗物)
        for (int 位置 = 0; 位置 < 3; ++位置)
            if (流派显示设置控制->遗物使用次数[位置]->number() > 0
                && 创建角色信息档案及其他角色初始信息档案->持有遗物(0, 位置) == 目标)
                return 位置;
    return -1;
}

void VKR_发牌总控代码::刷新状态调整() { 设置刷新价格(免费刷新遗物位置() >= 0 ? 0 : 当前刷新价格); }

void VKR_发牌总控代码::减少免费刷新次数()
{
    if (int 位置 = 免费刷新遗物位置(); 位置 >= 0)
        设置遗物次数(位置, 流派显示设置控制->遗物使用次数[位置]->number() - 1);
}

bool VKR_发牌总控代码::提示剩余锁定回合()
{
    const auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    if (总督.锁定操作回合 < 1)
        return false;
    弹出提示(总督.当前设置语言编号 == 1 ? fmt::format("Can operate after{}more rounds", 总督.锁定操作回合)
                                        : fmt::format("还剩余{}回合后可以操作", 总督.锁定操作回合));
    return true;
}

// A locked row, or too little gold: the button answers and does nothing.
bool VKR_发牌总控代码::拒绝操作(int 价格)
{
    // The lock is tested before the price, so a locked row refuses even a free refresh.
    if (锁定判定) {
        挂锁动效.restart();
        return true;
    }
    if (买得起(价格))
        return false;
    错误声();
    engine::haptic(engine::Tap::medium);
    return true;
}

void VKR_发牌总控代码::点击20刷新卡牌()
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    if (总督.锁定操作回合 >= 1)
        return 弹出提示(提示语::咸鱼触发中);
    if (拒绝操作(刷新金币数值))
        return;
    刷新金币和利息(-刷新金币数值, false);
    获得下一张卡前浪费金币 += 刷新金币数值;
    if (刷新金币数值 == 10)
        总督.刷新球累计节省金币 += 10;
    // The price just paid is tested before 刷新状态调整 can change it. If the last free refresh goes,
    // the badge falls from 1 to 0 and the real price returns.
    if (刷新金币数值 == 0)
        减少免费刷新次数();
    卡片展开控制.点击抖动卡牌(true);
    刷新状态调整();
}

void VKR_发牌总控代码::鼠鼠模式点击刷新()
{
    auto& 鼠鼠 = *卡片展开控制.鼠鼠刷新显示控制;
    // This refresh is paid with energy, not gold, and is refused when the row is marked as empty,
    // however much energy there is.
    if (!卡片展开控制.当前卡牌为空 && 鼠鼠.刷新能量值 >= 鼠鼠.刷新消耗) {
        鼠鼠.点击刷新();
        return 卡片展开控制.点击抖动卡牌(true);
    }
    弹出提示(卡片展开控制.当前卡牌为空 ? 提示语::已选卡不可刷新 : 提示语::刷新能量不足);
    鼠鼠.动画.restart();
}

void VKR_发牌总控代码::每回合免费刷新卡牌()
{
    // A locked row keeps its cards from one round to the next.
    if (锁定判定)
        return;
    卡片展开控制.当前卡牌为空 = false;
    卡片展开控制.点击抖动卡牌(true);
}

void VKR_发牌总控代码::点击100随机获得卡牌()
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    if (提示剩余锁定回合() || 拒绝操作(随机金币数值))
        return;
    // The device runs before the draw, so it has its chance even when no card can be drawn.
    if (随机装置 >= 1)
        随机装置触发();
    // Gold is taken only after a successful draw; with nothing to draw the click costs nothing.
    if (玩家几随机获得技能(0, 随机金币数值) == 无卡牌)
        return;
    刷新金币和利息(-随机金币数值, false);
    if (随机金币数值 == 85)
        总督.随机打折卷节省金币 += 15;
    卡片展开控制.点击抖动卡牌(true);
}

void VKR_发牌总控代码::随机装置触发()
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    int 随机数 = engine::random(0, 1000);
    // 0 brings a card, 1 to 75 bring 200 gold, and higher numbers bring nothing.
    if (随机数 == 0) {
        // The school is drawn first and then translated by 玩家的卡牌, because the player may hold it
        // under an exchanged school.
        const 卡牌字典 卡牌 = 玩家的卡牌(0, {engine::pick(总督.当前可用流派), engine::random(21, 23)});
        获取卡牌技能并且提升流派等级(卡牌, 提示词(提示语::随机装置卡牌) + 名称技能返回调用->返回彩色名称(卡牌), 0);
        玩家卡牌存储(0, 玩家金币() / 10, 卡牌);
    } else if (随机数 <= 75) {
        刷新金币和利息(200, true);
        弹出提示(提示语::随机装置金币);
        ++总督.随机装置累计获得个数;
    }
}

void VKR_发牌总控代码::点击锁定当前卡牌()
{
    锁定判定 = !锁定判定;
    播放场景音效(锁定判定 ? "音效/锁定卡牌" : "音效/解锁卡牌", 0.5f);
    更新锁定显示();
    if (锁定判定)
        挂锁动效.restart();
}

void VKR_发牌总控代码::更新锁定显示()
{
    锁定卡牌表现.active = 锁定图片.active = 锁定判定;
    解锁图片.active = !锁定判定;
    锁定按钮.state = 锁定判定 ? "kept" : "";
}

// The card that a relic named at its pick-up brings seven more.
void VKR_发牌总控代码::触发七星遗宝(卡牌字典 卡牌)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    for (int 位置 = 0; 位置 < 3; ++位置) {
        const auto& 遗宝 = 七星遗宝[位置];
        卡牌字典 目标 = 总督.*遗宝.卡牌;
        // Only the relic's own card is normalised here, so the caller must pass a normalised one
        // or a pair card in the other order is missed.
        if (总督.*遗宝.激活 < 1 || 规范卡牌(目标.卡牌流派, 目标.卡牌技能几) != 卡牌)
            continue;
        流派显示设置控制->删除其他位置玩家遗迹效果(-1, -1, 位置, "七星遗宝");
        // Switched off before the routine starts, so one relic fires once. The loop goes on, since
        // another slot may have named the same card.
        总督.*遗宝.激活 = 0;
        总督.七星遗宝剩余[位置] = 7;
        start(遗宝.奖励);
    }
}

engine::Routine VKR_发牌总控代码::获得七星遗宝() { return 发放七星遗宝(0); }
engine::Routine VKR_发牌总控代码::获得七星遗宝2() { return 发放七星遗宝(1); }
engine::Routine VKR_发牌总控代码::获得七星遗宝3() { return 发放七星遗宝(2); }

engine::Routine VKR_发牌总控代码::发放七星遗宝(int 遗物位置几)
{
    // The stored count is changed directly and lowered before each draw, so 继续发放卡牌 can resume with
    // what is left. A draw without a card uses up one of the seven too.
    for (int& 剩余 = 创建角色信息档案及其他角色初始信息档案->七星遗宝剩余[遗物位置几]; 剩余 > 0;) {
        --剩余;
        卡牌字典 卡牌 = 玩家几随机获得技能(0, 0);
        if (卡牌 != 无卡牌)
            (*创建角色信息档案及其他角色初始信息档案).*七星遗宝[遗物位置几].累计获得技能 +=
                "[" + 名称技能返回调用->返回彩色名称(卡牌) + "]";
        co_await wait(1);
    }
}

void VKR_发牌总控代码::金币让出左下角(bool 让出)
{
    constexpr float 让出高度 = 150;
    // Measured from the laid-out place and not the present one, so repeated calls with true raise
    // the purse by 150 once.
    金币模块开关.position.y = engine::laid_out(金币模块开关).y + (让出 ? 让出高度 : 0);
}

void VKR_发牌总控代码::设置成OB视角卡牌显示()
{
    卡片展开控制.左侧卡牌显示按钮控制.active = 卡片展开控制.右侧数据显示按钮控制.active = 金币模块开关.active = false;
    是OB状态 = true;
    if (!卡片展开控制.隐藏)
        卡片展开控制.点击隐藏or展开显示();
}

void VKR_发牌总控代码::设置成正常玩家视角卡牌显示()
{
    // These are the three parts that 设置成OB视角卡牌显示 switches off; a part added to one method must be
    // added to the other.
    卡片展开控制.左侧卡牌显示按钮控制.active = 卡片展开控制.右侧数据显示按钮控制.active = 金币模块开关.active = true;
    是OB状态 = false;
    if (!卡片展开控制.隐藏)
        卡片展开控制.点击卡牌展开();
}

void VKR_发牌总控代码::测试依次显示卡牌()
{
    for (auto& 位置 : 卡片展开控制.四张卡牌控制) {
        if (!位置.active)
            continue;
        // After {0, 22} the next card is {1, 0}. {1, 1} would pair a school with itself, so {1, 2}
        // follows.
        if (++初始随机卡牌开始 > 22) {
            初始随机卡牌开始 = 0;
            初始随机流派 = (初始随机流派 + 1) % 16;
        }
        if (初始随机卡牌开始 == 初始随机流派)
            ++初始随机卡牌开始;
        位置.显示卡牌(初始随机流派, 初始随机卡牌开始, 0);
    }
}

void VKR_发牌总控代码::测试增加金币()
{
    // 刷新金币和利息 changes the gold in hand but not the player's total economy, which is raised here.
    头像端数据调用控制->头像数据字典整理[0].玩家总经济 += 1000;
    刷新金币和利息(1000, false);
}

void VKR_发牌总控代码::测试清空卡牌()
{
    for (auto& 位置 : 卡片展开控制.四张卡牌控制)
        if (位置.active)
            位置.设置成空卡牌状态();
}
