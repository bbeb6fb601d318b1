/*
 * Sets up the controller's tables, pictures and sounds, then gives the rest of the match one way
 * to read and change a player slot, the arena statistics and the account. Slot 0 is the local
 * player, so his gold and school experience go through the dealer and the school bar, while other
 * slots are written straight into their records. Account changes update the running balance and
 * the lobby text together, and achievements also go to the server.
 */
#include "match/controller.h"

#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "engine/resources.h"
#include "engine/settings.h"
#include "hud/standings_bar.h"
#include "lobby/achievements.h"
#include "lobby/codex.h"
#include "lobby/shop.h"
#include "match/shared_tables.h"
#include "modes/arena_master.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"

#include <fmt/ranges.h>

using engine::load;

void VKR_角色属性总控::created()
{
    测试BATE版本 = engine::settings().on("test-build");
    新手教程UI展示.active = 杜苟机制提示UI.active = false;
    each_physics_step(&VKR_角色属性总控::主机上报计时);
    std::ranges::copy(可选角色, 玩家可以选择角色名称.begin());
    本赛季奖励内容设置及显示();
    for (int 裁判 = 0; 裁判 < 裁判图片剪影.size(); ++裁判)
        裁判图片剪影[裁判] = 裁判像(裁判);
    for (int 场次 = 0; 场次 < 赌巅每回合开始裁判回合朗读.size(); ++场次)
        赌巅每回合开始裁判回合朗读[场次] = load<engine::AudioClip>("音效/赌巅回合" + std::to_string(场次));
    for (int 宠物 = 1; 宠物 < 宠物形象.size(); ++宠物)
        宠物形象[宠物] = load<engine::SkeletonData>("宠物/" + std::to_string(宠物));
    获取星能音效 = load<engine::AudioClip>("音效/获取星能");
    恶魔交易音效 = load<engine::AudioClip>("音效/恶魔交易");
}

void VKR_角色属性总控::本赛季奖励内容设置及显示()
{
    for (const auto& [内容, 数量] : 赛季奖励表) {
        本赛季奖励内容.add(内容);
        本赛季奖励数量.add(数量);
    }
}

int VKR_角色属性总控::返回角色编号(const std::string& 角色) const { return 查找角色编号(角色); }

void VKR_角色属性总控::每5秒进行一次() { 游戏时长简化 += 5; }

// Player slots.

对局匹配数据字典& VKR_角色属性总控::战况(int 玩家几) const { return 获取随机名称->头像数据字典整理[玩家几]; }

int VKR_角色属性总控::规则积分() const
{
    constexpr int 房间积分 = 5000; // from here on all rules are in play
    return 是联网() ? 房间积分 : 游戏本局玩家积分;
}

void VKR_角色属性总控::改变生命(int 玩家几, int 变化)
{
    战况(玩家几).当前玩家生命值 += 变化;
    获取随机名称->更新玩家几掉血显示(玩家几, 变化);
}

void VKR_角色属性总控::恢复生命(int 玩家几, int 数量)
{
    int& 生命 = 战况(玩家几).当前玩家生命值;
    // The outer max keeps health already above 50: 48 healed by 5 gives 50, but 60 stays 60. A
    // negative amount changes nothing.
    生命 = std::max(生命, std::min(生命 + 数量, 50));
}

void VKR_角色属性总控::发放金币(int 玩家几, int 数量)
{
    if (玩家几 == 0)
        玩家卡牌数据调用->刷新金币和利息(数量, false);
    else
        战况(玩家几).当前玩家金币 += 数量;
}

遗物 VKR_角色属性总控::持有遗物(int 玩家几, int 位置几) const
{
    // Relics and mice share the list ywxz, and the mode decides how its codes are read, so one of
    // the two getters gives 无 in either mode.
    return 鼠模式() ? 遗物::无 : 返回遗物(位置几 + 1, 玩家全局信息存储[玩家几].ywxz.get(位置几, -1));
}

鼠鼠 VKR_角色属性总控::持有鼠鼠(int 玩家几, int 位置几) const
{
    return 鼠模式() ? 鼠鼠(玩家全局信息存储[玩家几].ywxz.get(位置几, -1)) : 鼠鼠::无;
}

void VKR_角色属性总控::增加流派经验(int 玩家几, int 流派, int 经验)
{
    if (玩家几 == 0)
        流派信息获取->玩家获得卡牌流派等级提升(流派, 经验, -1);
    else
        玩家卡牌数据调用->所有玩家流派等级[玩家几][流派] += 经验;
}

void VKR_角色属性总控::记入擂台数据(int 第几项, int 数量)
{
    if (当前战斗回合数 <= 20)
        擂台赛数据记录[第几项] += 数量;
}

// An exchanged school stands in the match's list under its old number.
void VKR_角色属性总控::记入擂台经验(int 流派, int 经验)
{
    // Slot 0's school is turned back to its old number before the search. The third school in the
    // list counts at 流派经验 + 2; one that isn't listed is dropped.
    if (const auto 位置 = std::ranges::find(当前可用流派, 转化前流派(0, 流派)); 位置 != 当前可用流派.end())
        记入擂台数据(擂台数据::流派经验 + int(位置 - 当前可用流派.begin()), 经验);
}

const engine::Array<int, 7>& VKR_角色属性总控::商人回合() const
{
    static constexpr engine::Array<int, 7> 常规 = {{2, 4, 7, 9, 12, 14, 19}}, 脱兔 = {{2, 3, 5, 7, 9, 11, 15}};
    return 本轮裁判选择编号是几 == 兔裁判 ? 脱兔 : 常规;
}

int VKR_角色属性总控::已有遗物阶段() const
{
    int 阶段 = 0;
    // Tests the even places of the table, and the round must be past them: normally 2, 7 and 12,
    // so round 7 still gives 1 and round 8 gives 2.
    while (阶段 < 3 && 当前战斗回合数 > 商人回合()[2 * 阶段])
        ++阶段;
    return 阶段;
}

// Account.

void VKR_角色属性总控::获得星能(int 获得数量)
{
    播放界面音效(获取星能音效);
    星能变化->restart();
    本局帐号信息.ljxn += std::max(获得数量, 0); // what was earned; spending takes nothing off it
    本局帐号信息.xn += 获得数量;
    玩家当前星能 += 获得数量;
    头像框选择状态恢复调用->UI显示星能位置.text = std::to_string(玩家当前星能);
}

void VKR_角色属性总控::英灵碎片增加(int 增加数量)
{
    本局帐号信息.ljsp += std::max(增加数量, 0);
    玩家当前英灵碎片 += 增加数量;
    头像框选择状态恢复调用->UI显示英灵碎片位置.text = std::to_string(玩家当前英灵碎片);
}

void VKR_角色属性总控::玩家更新成就数据(int 编号几, int 更新数据为几, int 更新额外数据)
{
    当前成就状态情况[编号几] = 更新数据为几;
    // Extra data goes into the next entry; zero or less, such as the -1 from 解锁成就, leaves that
    // entry alone.
    if (更新额外数据 > 0)
        当前成就状态情况[编号几 + 1] = 更新额外数据;
    // The whole array is sent, joined by commas. Without a player name the change stays local.
    if (!游戏本局玩家名称.empty())
        网络信息传递模块->像服务器发送更新mysql的请求(
            "账号", "成就系统", 游戏本局玩家名称, fmt::format("{}", fmt::join(当前成就状态情况, ",")), 0);
}

void VKR_角色属性总控::解锁成就(int 成就, const std::string& 名称, const std::string& 简介)
{
    const int 编号几 = 成就号::状态起点 + 成就;
    // Any state but 0 counts as unlocked, so a repeated call shows no second banner and adds
    // nothing to the list.
    if (当前成就状态情况[编号几] != 0)
        return;
    玩家更新成就数据(编号几, 1, -1);
    显示提示->设置显示遗物(名称);
    // Name and description go in as a pair, so the list grows by two for each achievement.
    判断本局解锁的新成就编号内容及名称.add(名称);
    判断本局解锁的新成就编号内容及名称.add(简介);
    存档读档数据调用->补存新成就();
}

// Lobby pages that the controller refreshes.

void VKR_角色属性总控::登录后读取之前的激活成就信息() { 成就主界面调用->外部根据时机调用(); }

void VKR_角色属性总控::玩家进入选人时更新贩卖物品() { 店铺内容更新->初始店铺设置(当前店铺售卖内容); }

void VKR_角色属性总控::点击其他页面归位主页面特殊UI()
{
    擂台恢复到主页状态调用->恢复到主页面状态();
    图鉴面板调用->点击关闭可能开启的数据页面();
    头像框选择状态恢复调用->取消头像选择(true);
}
