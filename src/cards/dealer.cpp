// The start of a match: whose schools are banned, what the pool holds, and that nobody owns a card.

#include "cards/dealer.h"

#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "engine/engine.h"
#include "match/controller.h"

#include <fmt/format.h>
#include <numeric>

using engine::List;

void VKR_发牌总控代码::created()
{
    测试面板.active = false;
    技能获得动画.alpha = 0; // seen only on its way
    裸装对战按钮.on_click = [this] { 创建角色信息档案及其他角色初始信息档案->设置四个场地裸装PK玩家(); };
    猪猪BOSS战按钮.on_click = [this] { 创建角色信息档案及其他角色初始信息档案->设置为猪猪BOSS战模式(); };
    更新锁定显示();
}

void VKR_发牌总控代码::战斗最初开始初始化(bool 是读档, const List<int>& 禁用卡组编号, const List<int>& 禁用裁判编号)
{
    卡片展开控制.当前卡牌为空 = false;
    锁定判定 = 是OB状态 = false;
    更新锁定显示();
    // 剩余卡牌数据统计 adds to these totals instead of setting them, so they must start at zero or a
    // second match would count on top of the first.
    统计流派几卡牌数量 = {};
    当前刷新价格 = 20;
    玩家金币总额.text = "300";
    显示利息();
    测试面板.active = 创建角色信息档案及其他角色初始信息档案->测试BATE版本;

    if (!是读档) {
        清空牌局();
        解锁玩法(禁用裁判编号);
        // A refused ban list ends the method here, after the state was cleared: the pool stays
        // empty and neither the school bar nor the row is set up.
        if (!决定禁用流派(禁用卡组编号))
            return;
        更新刷新和随机刷新功能字体颜色等();
        初始化卡牌数量(禁用卡组);
    } else if (流派几技能几卡牌数量 == decltype(流派几技能几卡牌数量){}) {
        // A loaded match whose pool is all zeros counts as having no pool and gets a full one
        // under the bans that stand.
        初始化卡牌数量(禁用卡组);
    } else {
        剩余卡牌数据统计();
    }
    流派显示设置控制->初始设置流派状态显示(禁用卡组);
    卡片展开控制.设置成三张卡牌选择();
}

void VKR_发牌总控代码::擂台赛初始化()
{
    统计流派几卡牌数量 = {};
    清空牌局();
    // 清空牌局 keeps the bans, so they are removed here. -1 equals no school or card number, which
    // leaves every school in the pool.
    禁用卡组.fill(-1);
    初始化卡牌数量(禁用卡组);
    流派显示设置控制->初始设置流派状态显示(禁用卡组);
}

void VKR_发牌总控代码::清空牌局()
{
    // Assigning to the base part puts all of 牌局状态 back to its defaults. The bans are copied into
    // the new value first and so survive.
    static_cast<牌局状态&>(*this) = {.禁用卡组 = 禁用卡组};
    初始所有玩家的卡牌字典();
}

// A casual match has everything; a ranked one what the player's points and the server allow.
void VKR_发牌总控代码::解锁玩法(const List<int>& 禁用裁判编号)
{
    auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    const auto 可用 = [&](int 裁判编号) { return 总督.匹配模式 || !禁用裁判编号.contains(裁判编号); };
    总督.解锁祈福模式 = 总督.匹配模式 || 总督.规则积分() >= 祈愿积分;
    总督.解锁鼠鼠模式 = 可用(鼠裁判);
    总督.解锁牛牛模式 = 可用(牛裁判);
    总督.解锁兔兔模式 = 可用(兔裁判);
    总督.解锁猪猪模式 = false;
}

// Says whether the match can begin.
bool VKR_发牌总控代码::决定禁用流派(const List<int>& 禁用卡组编号)
{
    const auto& 总督 = *创建角色信息档案及其他角色初始信息档案;
    禁用卡组.fill(-1);
    if (总督.匹配模式) {
        if (总督.测试BATE版本) {
            // Two fixed bans take the last slots before the draw, which then fills only slots 0 to
            // 5.
            禁用卡组[6] = 14;
            禁用卡组[7] = 15;
        }
        随机禁用流派(0);
        return true;
    }
    if (禁用卡组编号.size() > 禁用卡组.size()) {
        engine::log_error("不应该出现的情况 BUG");
        return false;
    }
    for (int i = 0; i < 禁用卡组编号.size(); ++i) {
        int 流派 = 禁用卡组编号[i];
        engine::log(fmt::format("外部禁用了流派：{}", 流派));
        if (是流派(流派))
            禁用卡组[i] = 流派;
    }
    // The draw starts behind the given list, so an entry that 是流派 refused keeps -1 in its slot and
    // fewer than eight schools are banned.
    随机禁用流派(禁用卡组编号.size());
    return true;
}

// Fills up to eight bans; a dipper item protects one school from the draw.
void VKR_发牌总控代码::随机禁用流派(int 外部禁用数量)
{
    // The item's value is 100 plus the school: 103 protects school 3. Below 100 the result is
    // negative and protects none.
    int 保护流派 = 创建角色信息档案及其他角色初始信息档案->当前道具使用情况[物品::天玑] - 100;
    auto 已禁用 = [this](int 流派) { return std::find(禁用卡组.begin(), 禁用卡组.end(), 流派) != 禁用卡组.end(); };
    for (int i = 外部禁用数量; i < 禁用卡组.size(); ++i) {
        if (禁用卡组[i] != -1)
            continue;
        int 流派;
        do
            流派 = engine::random(0, 16);
        while (流派 == 保护流派 || 已禁用(流派));
        禁用卡组[i] = 流派;
        engine::log(fmt::format("  禁用卡组[第几个] ={}", 流派));
    }
}

// Entries are added school by school, so card {2, 5} stands at 2 * 23 + 5 = 51. Lookups by
// position depend on this order.
void VKR_发牌总控代码::初始所有玩家的卡牌字典()
{
    List<卡牌字典等级> 全部卡牌;
    for (int 流派 = 0; 流派 < 16; ++流派)
        for (int 技能几 = 0; 技能几 < 23; ++技能几)
            全部卡牌.add({流派, 技能几, 0});
    本局玩家卡牌等级判定.fill(全部卡牌);
}

void VKR_发牌总控代码::初始化卡牌数量(const engine::Array<int, 8>& 禁用数组编号)
{
    auto 可用 = [&](int 流派) { return std::find(禁用数组编号.begin(), 禁用数组编号.end(), 流派) == 禁用数组编号.end(); };
    for (int 流派 = 0; 流派 < 16; ++流派)
        for (int 技能几 = 0; 技能几 < 23; ++技能几)
            流派几技能几卡牌数量[流派][技能几] = 可用(流派) && 可用(技能几) && 流派 != 技能几 ? 返回稀有度(技能几).数量 : 0;
    剩余卡牌数据统计();
}

void VKR_发牌总控代码::剩余卡牌数据统计()
{
    for (int 流派 = 0; 流派 < 16; ++流派) {
        const auto& 数量 = 流派几技能几卡牌数量[流派];
        统计流派几卡牌数量[流派] += std::accumulate(数量.begin(), 数量.end(), 0);
    }
}

void VKR_发牌总控代码::更新GM统计数据()
{
    static constexpr const char* 标签[16] = {"攻击卡：", "恢复卡：", "中毒卡：", "生命卡：", "大招卡：", "召唤卡：", "暴击卡：",
        "闪避卡：", "冷霜卡：", "热火卡：", "破甲卡：", "护甲卡：", "金币卡：", "控制卡：", "反击卡：", "机械卡："};
    int 总数 = std::accumulate(统计流派几卡牌数量.begin(), 统计流派几卡牌数量.end(), 0);
    std::string 统计 = fmt::format("可抽卡牌总数量:{}\n本局技能卡总数：{}", 计算当前可抽牌总数, 总数);
    for (int 流派 = 0; 流派 < 16; ++流派)
        统计 += fmt::format("{}{}{:03}", 流派 % 2 == 0 ? "\n" : "    ", 标签[流派], 统计流派几卡牌数量[流派]);
    GM测试text_卡牌数字统计.text = 统计;
}

int VKR_发牌总控代码::返回玩家该张卡牌的技能等级(int 玩家几, 卡牌字典 解析卡牌) const
{
    if (!是卡牌(解析卡牌))
        return 0;
    // A pair card has its level under one order only, so the key is normalised before the lookup.
    auto [流派, 技能几] = 规范卡牌(解析卡牌.卡牌流派, 解析卡牌.卡牌技能几);
    return 本局玩家卡牌等级判定[玩家几].get(卡牌位次({流派, 技能几})).卡牌等级;
}
