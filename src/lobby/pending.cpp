// Declared, but not built yet.

#include "lobby/achievements.h"
#include "lobby/activities.h"
#include "lobby/album.h"
#include "lobby/balance_vote.h"
#include "lobby/codex.h"
#include "lobby/codex_heroes.h"
#include "lobby/codex_skills.h"
#include "lobby/daily_challenge.h"
#include "lobby/dipper_items.h"
#include "lobby/frame_cell.h"
#include "lobby/hero_ranking.h"
#include "lobby/item_rankings.h"
#include "lobby/leaderboards.h"
#include "lobby/limit_break.h"
#include "lobby/lottery.h"
#include "lobby/match_setup.h"
#include "lobby/mode_chooser.h"
#include "lobby/navigation.h"
#include "lobby/pets.h"
#include "lobby/rank_tiers.h"
#include "lobby/release_notes.h"
#include "lobby/rename_card.h"
#include "lobby/reward_window.h"
#include "lobby/season_road.h"
#include "lobby/shop.h"
#include "lobby/start_page.h"
#include "lobby/windows.h"

#include "engine/pending.h"

using engine::pending;

// clang-format off
void VKR_00_主页面商店老板经验提升控制::外部调用老板经验提升(int) { pending("VKR_00_主页面商店老板经验提升控制::外部调用老板经验提升"); }
// The parameters have no names because the bodies do not read them, yet their types and order must
// still match the declaration in the class, or the definition will not compile. The string repeats
// the qualified name by hand, so renaming a method means changing it in two places on the line.
void VKR_00_主页面商店贩卖单体::设置贩卖物品初始化(const std::string&, int, int, int) { pending("VKR_00_主页面商店贩卖单体::设置贩卖物品初始化"); }
void VKR_00_主页面商店贩卖单体::点击了自身() { pending("VKR_00_主页面商店贩卖单体::点击了自身"); }
void VKR_00_主页面商店贩卖单体::售卖传递服务器() { pending("VKR_00_主页面商店贩卖单体::售卖传递服务器"); }
void VKR_00_主页面商店贩卖单体::抽奖卷点击抽奖确认() { pending("VKR_00_主页面商店贩卖单体::抽奖卷点击抽奖确认"); }
// Last step of a rename: 确认改名消费 in rename_card.cpp calls it after the new name has been applied.
// It takes no arguments, so it cannot learn the name or the price from its caller.
void VKR_00_主页面商店贩卖单体::改名卡点击确认改名() { pending("VKR_00_主页面商店贩卖单体::改名卡点击确认改名"); }
void VKR_00_主页面商店其他道具购买::初始化道具名称(int, int, int) { pending("VKR_00_主页面商店其他道具购买::初始化道具名称"); }
void VKR_00_主页面商店其他道具购买::确认购买了道具() { pending("VKR_00_主页面商店其他道具购买::确认购买了道具"); }
void VKR_00_主页面商店其他道具购买::取消购买() { pending("VKR_00_主页面商店其他道具购买::取消购买"); }
// The list comes by value, so the method owns its copy and may sort or shorten it without touching
// the caller's list.
void VKR_主界面_店铺::初始店铺设置(engine::List<int>) { pending("VKR_主界面_店铺::初始店铺设置"); }
void VKR_00_主页面商店抽奖卷::初始状态等待抽奖() { pending("VKR_00_主页面商店抽奖卷::初始状态等待抽奖"); }
void VKR_00_主页面商店抽奖卷::点击抽奖() { pending("VKR_00_主页面商店抽奖卷::点击抽奖"); }
void VKR_00_主页面商店抽奖卷::点击取消抽奖() { pending("VKR_00_主页面商店抽奖卷::点击取消抽奖"); }
// Here the list is a constant reference: nothing is copied, but a body that needs the numbers
// after the call, for instance once an animation has ended, must copy them first.
void VKR_00_主页面商店抽奖卷::点击确认抽奖(const engine::List<int>&) { pending("VKR_00_主页面商店抽奖卷::点击确认抽奖"); }
void VKR_00_主页面商店抽奖卷::恢复设置() { pending("VKR_00_主页面商店抽奖卷::恢复设置"); }
// The return type forces a value after the report. Braces give an empty string, so a caller that
// shows the result shows no name at all.
std::string VKR_00_主页面商店抽奖卷::转化成抽奖名字(int, int) { pending("VKR_00_主页面商店抽奖卷::转化成抽奖名字"); return {}; }
void VKR_00_主页面商店改名功能::初始化() { pending("VKR_00_主页面商店改名功能::初始化"); }
void VKR_00_主页面商店改名功能::确定更改名字() { pending("VKR_00_主页面商店改名功能::确定更改名字"); }
void VKR_00_主页面商店改名功能::点击取消更改名字() { pending("VKR_00_主页面商店改名功能::点击取消更改名字"); }
void VKR_00_主页面商店改名功能::服务器返回该名字已存在() { pending("VKR_00_主页面商店改名功能::服务器返回该名字已存在"); }
// Counterpart of 服务器返回该名字已存在: the server's two answers arrive as separate calls without arguments.
// The accepted name therefore has to be taken from the request that was sent.
void VKR_00_主页面商店改名功能::服务器数据返回可以更改() { pending("VKR_00_主页面商店改名功能::服务器数据返回可以更改"); }
void VKR_00_主页面商店改名功能::确认改名消费() { pending("VKR_00_主页面商店改名功能::确认改名消费"); }
// First the owned flag, then the level. Both are int, so swapping them compiles without complaint;
// pets.cpp passes 0, 0 for a pet that is not owned and 1, 1 for an owned one.
void VKR_00_主页面局外宠物单例::初始化(int, int) { pending("VKR_00_主页面局外宠物单例::初始化"); }
void VKR_00_主页面局外宠物单例::恢复正常状态() { pending("VKR_00_主页面局外宠物单例::恢复正常状态"); }
void VKR_00_主页面局外宠物单例::设置为激活状态() { pending("VKR_00_主页面局外宠物单例::设置为激活状态"); }
void VKR_主界面_宠物::玩家初始化宠物情况() { pending("VKR_主界面_宠物::玩家初始化宠物情况"); }
// Pets are numbered from 1, as 0 stands for no pet. The button at index 0 therefore passes 1, and
// the one at index 2 passes 3.
void VKR_主界面_宠物::玩家点击宠物激活几(int) { pending("VKR_主界面_宠物::玩家点击宠物激活几"); }
void VKR_主界面_宠物::取消显示标志() { pending("VKR_主界面_宠物::取消显示标志"); }
// Eight ints in a row follow the name, so the compiler cannot notice two that changed places.
// Compare a call with the declaration argument by argument. The reference to 总控 cannot be null, so
// the caller needs a live object first.
void VKR_角色收集册单例::设置卡牌本体(VKR_角色属性总控&, const std::string&, int, int, int, int, int, int, int, int) { pending("VKR_角色收集册单例::设置卡牌本体"); }
void VKR_角色收集册单例::点击了自身() { pending("VKR_角色收集册单例::点击了自身"); }
void VKR_00_主页面角色相册详情控制::点击详情展开判定() { pending("VKR_00_主页面角色相册详情控制::点击详情展开判定"); }
void VKR_00_主页面角色相册详情控制::翻页强制进入隐藏() { pending("VKR_00_主页面角色相册详情控制::翻页强制进入隐藏"); }
// Three lists of the same type, told apart by their position alone. If they run in parallel,
// nothing in the signature ensures equal lengths, so a body that walks them together has to check
// this itself.
void VKR_00_主页面角色相册总控::传入当前角色使用最高成绩情况(const engine::List<int>&, const engine::List<int>&, const engine::List<int>&) { pending("VKR_00_主页面角色相册总控::传入当前角色使用最高成绩情况"); }
void VKR_00_主页面角色相册总控::超初始化设置() { pending("VKR_00_主页面角色相册总控::超初始化设置"); }
void VKR_00_主页面角色相册总控::点击右侧按钮() { pending("VKR_00_主页面角色相册总控::点击右侧按钮"); }
void VKR_00_主页面角色相册总控::点击左侧按钮() { pending("VKR_00_主页面角色相册总控::点击左侧按钮"); }
void VKR_00_主页面角色相册总控::玩家点击类型变更(int) { pending("VKR_00_主页面角色相册总控::玩家点击类型变更"); }
void VKR_00_主页面角色相册总控::玩家点击页数(int) { pending("VKR_00_主页面角色相册总控::玩家点击页数"); }
void VKR_00_主页面角色相册总控::更新设置() { pending("VKR_00_主页面角色相册总控::更新设置"); }
void VKR_0000_兑换码功能模块::初始化() { pending("VKR_0000_兑换码功能模块::初始化"); }
void VKR_0000_兑换码功能模块::玩家确认输入丢换码() { pending("VKR_0000_兑换码功能模块::玩家确认输入丢换码"); }
// The reply is a single int, so a result and its details cannot come as separate arguments here,
// unlike the ranking replies further down, which bring lists.
void VKR_0000_兑换码功能模块::服务器返回数据(int) { pending("VKR_0000_兑换码功能模块::服务器返回数据"); }
void VKR_0000_周登陆奖励单列::初始化奖励内容(int, int, int) { pending("VKR_0000_周登陆奖励单列::初始化奖励内容"); }
void VKR_0000_周登录::初始化() { pending("VKR_0000_周登录::初始化"); }
void VKR_0000_周登录::点击领取周奖励(int) { pending("VKR_0000_周登录::点击领取周奖励"); }
void VKR_0000_合作页面控制调用::初始化() { pending("VKR_0000_合作页面控制调用::初始化"); }
void VKR_0000_合作页面控制调用::玩家点击跳转tap签到页() { pending("VKR_0000_合作页面控制调用::玩家点击跳转tap签到页"); }
void VKR_0000_合作页面控制调用::玩家点击领取签到奖励(int) { pending("VKR_0000_合作页面控制调用::玩家点击领取签到奖励"); }
void VKR_0000_预约页面::初始化() { pending("VKR_0000_预约页面::初始化"); }
void VKR_0000_预约页面::玩家点击taptap预约页面() { pending("VKR_0000_预约页面::玩家点击taptap预约页面"); }
void VKR_0000_预约页面::点击领取奖励位置几(int) { pending("VKR_0000_预约页面::点击领取奖励位置几"); }
void VKR_0_多活动功能模块设计::玩家点击了位置几(int) { pending("VKR_0_多活动功能模块设计::玩家点击了位置几"); }
void VKR_0_每日登陆奖励::初始化展开() { pending("VKR_0_每日登陆奖励::初始化展开"); }
void VKR_0_每日登陆奖励::点击确认() { pending("VKR_0_每日登陆奖励::点击确认"); }
void VKR_强弱建议设置窗口::设置内容(const std::string&, int, int) { pending("VKR_强弱建议设置窗口::设置内容"); }
void VKR_强弱建议设置窗口::点击了该建议(int) { pending("VKR_强弱建议设置窗口::点击了该建议"); }
void VKR_建议单例代码::设置建议类型(int, int, int, int) { pending("VKR_建议单例代码::设置建议类型"); }
void VKR_建议单例代码::点击了自己(int) { pending("VKR_建议单例代码::点击了自己"); }
void VKR_平衡投票代码控制::设置当前建议内容() { pending("VKR_平衡投票代码控制::设置当前建议内容"); }
// A flat list of ints names no fields, so sender and reader must agree on the order and on how
// many numbers make one record. 设置显示状态和内容 in recent_results.cpp, for example, reads its own list
// in threes.
void VKR_平衡投票代码控制::服务器信息返回_建议排名(const engine::List<int>&) { pending("VKR_平衡投票代码控制::服务器信息返回_建议排名"); }
void VKR_平衡投票代码控制::设置内容(int) { pending("VKR_平衡投票代码控制::设置内容"); }
void VKR_平衡投票代码控制::点击位置几流派几(int) { pending("VKR_平衡投票代码控制::点击位置几流派几"); }
// Close to 设置自身模块图片名称 below, but that one has a second text between its two numbers, so a call
// cannot be moved from one to the other by changing the name alone.
void VKR_00_主页面成就预制体::设置自身局外展示内容模块(const engine::Sprite*, const std::string&, int, int) { pending("VKR_00_主页面成就预制体::设置自身局外展示内容模块"); }
void VKR_00_主页面成就预制体::设置自身模块图片名称(const engine::Sprite*, const std::string&, int, const std::string&, int) { pending("VKR_00_主页面成就预制体::设置自身模块图片名称"); }
void VKR_00_主页面成就预制体::初始化激活() { pending("VKR_00_主页面成就预制体::初始化激活"); }
void VKR_00_主页面成就预制体::点击自身() { pending("VKR_00_主页面成就预制体::点击自身"); }
void VKR_00_主页面头像框单例::设置未解锁() { pending("VKR_00_主页面头像框单例::设置未解锁"); }
void VKR_00_主页面头像框单例::设置解锁() { pending("VKR_00_主页面头像框单例::设置解锁"); }
void VKR_主界面_成就::外部根据时机调用() { pending("VKR_主界面_成就::外部根据时机调用"); }
void VKR_主界面_成就::设置所有成就更新() { pending("VKR_主界面_成就::设置所有成就更新"); }
void VKR_主界面_成就::玩家初始化成就情况() { pending("VKR_主界面_成就::玩家初始化成就情况"); }
void VKR_主界面_成就::玩家点击激活了局内编号几(int) { pending("VKR_主界面_成就::玩家点击激活了局内编号几"); }
void VKR_主界面_成就::玩家点击取消了局内编号几(int) { pending("VKR_主界面_成就::玩家点击取消了局内编号几"); }
void VKR_主界面_成就::局外等级提升(int) { pending("VKR_主界面_成就::局外等级提升"); }
void VKR_06_成就完成提示::设置显示遗物(const std::string&) { pending("VKR_06_成就完成提示::设置显示遗物"); }
void VKR_06_成就完成提示::测试显示() { pending("VKR_06_成就完成提示::测试显示"); }
// Takes the same leading pair as 设置卡牌本体, the 总控 reference and a name, but five ints instead of
// eight.
void VKR_角色排行单例::设置角色(VKR_角色属性总控&, const std::string&, int, int, int, int, int) { pending("VKR_角色排行单例::设置角色"); }
void VKR_角色排行单例::设置流派显示状态(int, int) { pending("VKR_角色排行单例::设置流派显示状态"); }
void VKR_角色排行单例::点击了角色头像反馈() { pending("VKR_角色排行单例::点击了角色头像反馈"); }
void VKR_角色排行控制代码::设置初始化() { pending("VKR_角色排行控制代码::设置初始化"); }
void VKR_角色排行控制代码::服务器信息返回_角色排名(const engine::List<int>&) { pending("VKR_角色排行控制代码::服务器信息返回_角色排名"); }
void VKR_角色排行控制代码::收到信息初始化() { pending("VKR_角色排行控制代码::收到信息初始化"); }
// Its parameter types are exactly those of 设置排行内容装备 below. Arguments meant for one are accepted by
// the other, so the compiler will not catch relic numbers passed to an equipment row.
void VKR_遗物排行单列代码::设置排行内容遗物(int, int, VKR_装备名称简介图片调用&, int, int, int) { pending("VKR_遗物排行单列代码::设置排行内容遗物"); }
void VKR_遗物排行单列代码::点击了自己() { pending("VKR_遗物排行单列代码::点击了自己"); }
void VKR_遗物排行代码控制::初始设置遗物(int) { pending("VKR_遗物排行代码控制::初始设置遗物"); }
void VKR_遗物排行代码控制::服务器信息返回_遗物排名(const engine::List<int>&) { pending("VKR_遗物排行代码控制::服务器信息返回_遗物排名"); }
void VKR_遗物排行代码控制::点击遗物显示状态() { pending("VKR_遗物排行代码控制::点击遗物显示状态"); }
void VKR_装备排行单例代码::设置排行内容装备(int, int, VKR_装备名称简介图片调用&, int, int, int) { pending("VKR_装备排行单例代码::设置排行内容装备"); }
void VKR_装备排行单例代码::点击了自己() { pending("VKR_装备排行单例代码::点击了自己"); }
void VKR_装备排行代码控制::初始设置装备(int) { pending("VKR_装备排行代码控制::初始设置装备"); }
void VKR_装备排行代码控制::初始设置流派显示button() { pending("VKR_装备排行代码控制::初始设置流派显示button"); }
void VKR_装备排行代码控制::服务器信息返回_装备排名(const engine::List<int>&) { pending("VKR_装备排行代码控制::服务器信息返回_装备排名"); }
void VKR_装备排行代码控制::点击遗物显示状态() { pending("VKR_装备排行代码控制::点击遗物显示状态"); }
void VKR_天梯排行榜单例::设置内容(const std::string&, const std::string&, int, int, int) { pending("VKR_天梯排行榜单例::设置内容"); }
void VKR_天梯排行榜::给服务器发送获取信息() { pending("VKR_天梯排行榜::给服务器发送获取信息"); }
// This reply has its own type, 字体结合数字数组字典, where the hero, relic and equipment rankings take a
// plain list of ints. A shared handler for the two kinds would need a conversion.
void VKR_天梯排行榜::服务器信息返回_天梯排名(const 字体结合数字数组字典&) { pending("VKR_天梯排行榜::服务器信息返回_天梯排名"); }
void VKR_玩家排行控制代码::初始设置排行玩家() { pending("VKR_玩家排行控制代码::初始设置排行玩家"); }
void VKR_玩家排行控制代码::点击了榜单几(int) { pending("VKR_玩家排行控制代码::点击了榜单几"); }
void VKR_玩家排行控制代码::服务器信息返回_玩家名称(const 字体结合数字数组字典&) { pending("VKR_玩家排行控制代码::服务器信息返回_玩家名称"); }
void VKR_玩家排行控制代码::设置排行内容展示(int) { pending("VKR_玩家排行控制代码::设置排行内容展示"); }
void VKR_排行榜总控制代码::点击展开排行榜动态(bool) { pending("VKR_排行榜总控制代码::点击展开排行榜动态"); }
void VKR_排行榜总控制代码::点击位置几(int) { pending("VKR_排行榜总控制代码::点击位置几"); }
void VKR_排行榜总控制代码::点击关闭X() { pending("VKR_排行榜总控制代码::点击关闭X"); }
// The hero's data come as a constant reference: they can be read here but not changed, and a
// pointer kept to them is valid only as long as the caller's object lives.
void VKR_00_主页面角色头像单例::设置角色头像(const 角色信息&, int) { pending("VKR_00_主页面角色头像单例::设置角色头像"); }
void VKR_00_主页面角色头像单例::点击角色() { pending("VKR_00_主页面角色头像单例::点击角色"); }
void VKR_00_主页面角色头像单例::取消选择() { pending("VKR_00_主页面角色头像单例::取消选择"); }
void VKR_0_角色面板详细展示控制::设置角色面板(const 角色信息&) { pending("VKR_0_角色面板详细展示控制::设置角色面板"); }
void VKR_0_角色面板详细展示控制::点击按钮位置几(int) { pending("VKR_0_角色面板详细展示控制::点击按钮位置几"); }
void VKR_0_角色面板详细展示控制::初始按钮位置() { pending("VKR_0_角色面板详细展示控制::初始按钮位置"); }
void VKR_00_外部角色统计面板::初始创建() { pending("VKR_00_外部角色统计面板::初始创建"); }
void VKR_00_外部角色统计面板::点击显示流派类型角色(int) { pending("VKR_00_外部角色统计面板::点击显示流派类型角色"); }
void VKR_00_外部角色统计面板::点击向右翻页() { pending("VKR_00_外部角色统计面板::点击向右翻页"); }
void VKR_00_外部角色统计面板::点击向左翻页() { pending("VKR_00_外部角色统计面板::点击向左翻页"); }
void VKR_00_外部角色统计面板::更新当前页数显示角色() { pending("VKR_00_外部角色统计面板::更新当前页数显示角色"); }
void VKR_00_外部角色统计面板::关闭所有预制体() { pending("VKR_00_外部角色统计面板::关闭所有预制体"); }
void VKR_00_外部角色统计面板::相册点击过来(int) { pending("VKR_00_外部角色统计面板::相册点击过来"); }
void VKR_00_外部角色统计面板::点击角色位置几(int) { pending("VKR_00_外部角色统计面板::点击角色位置几"); }
void VKR_统计面板_技能图标::设置面板(const std::string&, const engine::Sprite*, int) { pending("VKR_统计面板_技能图标::设置面板"); }
void VKR_统计面板_技能图标::点击了技能图标() { pending("VKR_统计面板_技能图标::点击了技能图标"); }
void VKR_统计面板_技能图标::初始化点击状态() { pending("VKR_统计面板_技能图标::初始化点击状态"); }
void VKR_面板内容单独流派设置::设置流派(int) { pending("VKR_面板内容单独流派设置::设置流派"); }
void VKR_面板内容单独流派设置::切换显示本局or全部(bool) { pending("VKR_面板内容单独流派设置::切换显示本局or全部"); }
void VKR_统计面板总控::设置面板初始化位置() { pending("VKR_统计面板总控::设置面板初始化位置"); }
void VKR_统计面板总控::全部正常显示() { pending("VKR_统计面板总控::全部正常显示"); }
void VKR_统计面板总控::点击了显示全部or本局流派技能() { pending("VKR_统计面板总控::点击了显示全部or本局流派技能"); }
void VKR_统计面板总控::点击流派按钮几(int) { pending("VKR_统计面板总控::点击流派按钮几"); }
void VKR_统计面板总控::有开启关闭选择状态并排序() { pending("VKR_统计面板总控::有开启关闭选择状态并排序"); }
// Three ints with nothing but their order to tell them apart; 关闭技能提示 below takes none, so closing
// does not depend on which skill was opened.
void VKR_统计面板总控::点击了技能几设置技能详细介绍(int, int, int) { pending("VKR_统计面板总控::点击了技能几设置技能详细介绍"); }
void VKR_统计面板总控::关闭技能提示() { pending("VKR_统计面板总控::关闭技能提示"); }
void VKR_统计面板总控::点击了滑动页面() { pending("VKR_统计面板总控::点击了滑动页面"); }
void VKR_统计面板总控::滑动按钮() { pending("VKR_统计面板总控::滑动按钮"); }
void VKR_统计面板总控::按顺序点击流派录屏使用() { pending("VKR_统计面板总控::按顺序点击流派录屏使用"); }
void VKR_05_图鉴装备显示总控制::点击装备阶级几(int) { pending("VKR_05_图鉴装备显示总控制::点击装备阶级几"); }
void VKR_05_图鉴遗物显示总控制::点击遗物阶级几(int) { pending("VKR_05_图鉴遗物显示总控制::点击遗物阶级几"); }
void VKR_00_外部面板图鉴统计::点击位置几(int) { pending("VKR_00_外部面板图鉴统计::点击位置几"); }
void VKR_00_外部面板图鉴统计::初始状态() { pending("VKR_00_外部面板图鉴统计::初始状态"); }
void VKR_00_外部面板图鉴统计::点击显示角色图鉴面板(int) { pending("VKR_00_外部面板图鉴统计::点击显示角色图鉴面板"); }
void VKR_00_外部面板图鉴统计::点击返回关闭当前页面() { pending("VKR_00_外部面板图鉴统计::点击返回关闭当前页面"); }
void VKR_00_外部面板图鉴统计::点击关闭可能开启的数据页面() { pending("VKR_00_外部面板图鉴统计::点击关闭可能开启的数据页面"); }
void VKR_流派_装备_神器切换::点击了位置几(int) { pending("VKR_流派_装备_神器切换::点击了位置几"); }
void VKR_主界面_道具_预制体::更新道具当前数量(int, int) { pending("VKR_主界面_道具_预制体::更新道具当前数量"); }
void VKR_主界面_道具_预制体::点击自身() { pending("VKR_主界面_道具_预制体::点击自身"); }
void VKR_主界面_道具::玩家登录更新内容() { pending("VKR_主界面_道具::玩家登录更新内容"); }
void VKR_主界面_道具::更新文字信息() { pending("VKR_主界面_道具::更新文字信息"); }
void VKR_主界面_道具::玩家初始化道具情况() { pending("VKR_主界面_道具::玩家初始化道具情况"); }
void VKR_主界面_道具::点击更新数量信息() { pending("VKR_主界面_道具::点击更新数量信息"); }
void VKR_主界面_道具::激活锁定显示(int) { pending("VKR_主界面_道具::激活锁定显示"); }
void VKR_主界面_道具::获得一项北斗之力() { pending("VKR_主界面_道具::获得一项北斗之力"); }
void VKR_主界面_道具::取消一项北斗之力() { pending("VKR_主界面_道具::取消一项北斗之力"); }
void VKR_07_道具锁定禁用预制体::点击了自身() { pending("VKR_07_道具锁定禁用预制体::点击了自身"); }
void VKR_07_道具锁定禁用总控::点击返回() { pending("VKR_07_道具锁定禁用总控::点击返回"); }
void VKR_主界面_破限单列::初始化(int) { pending("VKR_主界面_破限单列::初始化"); }
void VKR_主界面_破限单列::点击了提升自身() { pending("VKR_主界面_破限单列::点击了提升自身"); }
// Braces make the int 0. A caller that compares a stock with this amount finds it sufficient even
// when the stock is empty, as 0 >= 0 holds.
int VKR_主界面_破限单列::返回当前等级需要数量() { pending("VKR_主界面_破限单列::返回当前等级需要数量"); return {}; }
void VKR_主界面_破限单列::更新当前购买状态提示() { pending("VKR_主界面_破限单列::更新当前购买状态提示"); }
void VKR_主界面_破限单列::关闭状态提升按钮() { pending("VKR_主界面_破限单列::关闭状态提升按钮"); }
void VKR_主界面_破限::玩家初始化破限情况() { pending("VKR_主界面_破限::玩家初始化破限情况"); }
// The position is passed by value, so the node it was read from may move or vanish afterwards
// without affecting this call.
void VKR_主界面_破限::消费碎片(engine::Vec3, int, int) { pending("VKR_主界面_破限::消费碎片"); }
void VKR_主界面_破限::退回所有投入碎片() { pending("VKR_主界面_破限::退回所有投入碎片"); }
void VKR_主界面_破限::确认消耗() { pending("VKR_主界面_破限::确认消耗"); }
void VKR_00_道具奖励通用窗口::展开奖励内容(const engine::List<int>&) { pending("VKR_00_道具奖励通用窗口::展开奖励内容"); }
void VKR_00_道具奖励通用窗口::获得奖励本地客户端更新数据显示(int) { pending("VKR_00_道具奖励通用窗口::获得奖励本地客户端更新数据显示"); }
void UI_售卖物品控制::设置装备(const std::string&, int, int) { pending("UI_售卖物品控制::设置装备"); }
// The order is picture, title, first text, second text, kind. Three of these are strings, so a
// swapped pair still compiles; an empty second text means that the row has one text only, and the
// kind runs from 0 to 4.
void VKR_00_主页面更新内容单列::设置更新内容(const engine::Sprite*, const std::string&, const std::string&, const std::string&, int) { pending("VKR_00_主页面更新内容单列::设置更新内容"); }
// Takes the version's number, which starts at 1, and not the index in the dropdown, which starts
// at 0.
void VKR_00_更新内容整理::设置更新内容版本(int) { pending("VKR_00_更新内容整理::设置更新内容版本"); }
// Has no argument although a dropdown's change sets it off: release_notes.cpp drops the index in
// its lambda, so the choice has to be read from the dropdown itself.
void VKR_00_更新内容整理::变更数值时调用() { pending("VKR_00_更新内容整理::变更数值时调用"); }
// Returns nothing: the result of the decision can show only in the state of the hint nodes.
void VKR_00_活动更新提示::开启提示判定() { pending("VKR_00_活动更新提示::开启提示判定"); }
