// What is declared but not built yet: one line each.
// clang-format off

#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "modes/challenge_window.h"
#include "modes/curse_cards.h"
#include "modes/demon_board.h"
#include "modes/device_offer.h"
#include "modes/divine_realm.h"
#include "modes/fishing.h"
#include "modes/gamble_peak.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"
#include "engine/pending.h"

using engine::pending;

// Each definition hands its own qualified name to pending as plain text. The compiler does not
// compare that text with the method, so a rename means changing both places on the line. The
// parameters have no names because the bodies do not read them, but their types must still match
// the class declaration exactly.
void VKR_00_擂主赛总控::created() { pending("VKR_00_擂主赛总控::created"); }
void VKR_00_擂主赛总控::点击进入擂主赛() { pending("VKR_00_擂主赛总控::点击进入擂主赛"); }
void VKR_00_擂主赛总控::擂台赛模式UI切换(int) { pending("VKR_00_擂主赛总控::擂台赛模式UI切换"); }
void VKR_00_擂主赛总控::恢复到主页面状态() { pending("VKR_00_擂主赛总控::恢复到主页面状态"); }
void VKR_00_擂主赛总控::点击返回主页面() { pending("VKR_00_擂主赛总控::点击返回主页面"); }
void VKR_00_擂主赛总控::点击提示() { pending("VKR_00_擂主赛总控::点击提示"); }
void VKR_00_擂主赛总控::关闭提示() { pending("VKR_00_擂主赛总控::关闭提示"); }
void VKR_00_擂主赛总控::点击豪赌之巅提示() { pending("VKR_00_擂主赛总控::点击豪赌之巅提示"); }
void VKR_00_擂主赛总控::关闭豪赌之巅提示() { pending("VKR_00_擂主赛总控::关闭豪赌之巅提示"); }
void VKR_00_擂主赛总控::点击收获奖励() { pending("VKR_00_擂主赛总控::点击收获奖励"); }
void VKR_00_擂主赛总控::点击擂台排行() { pending("VKR_00_擂主赛总控::点击擂台排行"); }
void VKR_00_擂主赛总控::关闭擂台排行() { pending("VKR_00_擂主赛总控::关闭擂台排行"); }
// The argument is a record of two sequences, texts and numbers, read by position: 擂主面板::擂主数据传递回来
// unpacks the same type that way. The type does not say which place holds what, so the order is an
// agreement with the sender.
void VKR_00_擂主赛总控::设置擂台排名玩家数据(const 字体结合数字数组字典&) { pending("VKR_00_擂主赛总控::设置擂台排名玩家数据"); }
void VKR_00_擂主赛总控::返回了周末未开启() { pending("VKR_00_擂主赛总控::返回了周末未开启"); }
// The list comes by const reference, so a body that needs the records after it returns has to keep
// its own copy, as 擂主面板 does with the two fighters in its fields.
void VKR_00_擂主赛总控::返回了信息可以更新周末数据(const engine::List<角色整局信息存储字典>&) { pending("VKR_00_擂主赛总控::返回了信息可以更新周末数据"); }
void VKR_00_擂主赛总控::展开赌巅UI页面() { pending("VKR_00_擂主赛总控::展开赌巅UI页面"); }
void VKR_00_擂主赛总控::投注阶段画面显示(int, int) { pending("VKR_00_擂主赛总控::投注阶段画面显示"); }
void VKR_00_擂主赛总控::设置成结算页面显示(const engine::List<int>&) { pending("VKR_00_擂主赛总控::设置成结算页面显示"); }
void VKR_00_擂主赛总控::赌巅7组数据信息返回(const engine::List<角色整局信息存储字典>&) { pending("VKR_00_擂主赛总控::赌巅7组数据信息返回"); }
void VKR_00_擂主赛总控::赌巅结算胜负情况(int) { pending("VKR_00_擂主赛总控::赌巅结算胜负情况"); }

void VKR_08_NEW擂台数据_战斗控制::created() { pending("VKR_08_NEW擂台数据_战斗控制::created"); }
void VKR_08_NEW擂台数据_战斗控制::玩家本日擂主可以使用数据及当日擂主基础数据传回(const 新版本挑战及擂主天梯数据返回&) { pending("VKR_08_NEW擂台数据_战斗控制::玩家本日擂主可以使用数据及当日擂主基础数据传回"); }
void VKR_08_NEW擂台数据_战斗控制::玩家点击切换当前战斗角色() { pending("VKR_08_NEW擂台数据_战斗控制::玩家点击切换当前战斗角色"); }
// bool and int convert into each other silently, so a call with the first two arguments swapped
// would still compile.
void VKR_08_NEW擂台数据_战斗控制::设置角色立绘显示关闭(bool, int, const std::string&) { pending("VKR_08_NEW擂台数据_战斗控制::设置角色立绘显示关闭"); }
void VKR_08_NEW擂台数据_战斗控制::点击挑战擂主() { pending("VKR_08_NEW擂台数据_战斗控制::点击挑战擂主"); }
// This verdict and the next one are separate methods without arguments, so the object itself has
// to remember which request is being answered. 擂主面板 does that with 挑战判定几, which it sets before it
// asks.
void VKR_08_NEW擂台数据_战斗控制::服务器判定当前擂主可以战斗() { pending("VKR_08_NEW擂台数据_战斗控制::服务器判定当前擂主可以战斗"); }
void VKR_08_NEW擂台数据_战斗控制::服务器判定当前不可以战斗() { pending("VKR_08_NEW擂台数据_战斗控制::服务器判定当前不可以战斗"); }
void VKR_08_NEW擂台数据_战斗控制::点击挑战阶梯对手() { pending("VKR_08_NEW擂台数据_战斗控制::点击挑战阶梯对手"); }
// 擂主面板 has a method of the same name and parameter, which takes entry 0 as the player's own side
// and entry 1 as the opponent.
void VKR_08_NEW擂台数据_战斗控制::擂台双方对战信息收到(const engine::List<角色整局信息存储字典>&) { pending("VKR_08_NEW擂台数据_战斗控制::擂台双方对战信息收到"); }
void VKR_08_NEW擂台数据_战斗控制::天梯双方对战信息收到(const engine::List<角色整局信息存储字典>&) { pending("VKR_08_NEW擂台数据_战斗控制::天梯双方对战信息收到"); }
// The four results carry no arguments, so what a report needs must already be stored when the
// fight ends. 擂主面板 keeps its record number and its start time in fields for this.
void VKR_08_NEW擂台数据_战斗控制::擂主挑战胜利() { pending("VKR_08_NEW擂台数据_战斗控制::擂主挑战胜利"); }
void VKR_08_NEW擂台数据_战斗控制::擂主挑战失败() { pending("VKR_08_NEW擂台数据_战斗控制::擂主挑战失败"); }
void VKR_08_NEW擂台数据_战斗控制::天梯挑战胜利() { pending("VKR_08_NEW擂台数据_战斗控制::天梯挑战胜利"); }
void VKR_08_NEW擂台数据_战斗控制::天梯挑战失败() { pending("VKR_08_NEW擂台数据_战斗控制::天梯挑战失败"); }

void 对手卡牌::设置为被选择状态() { pending("对手卡牌::设置为被选择状态"); }
void 对手卡牌::设置为未选择状态() { pending("对手卡牌::设置为未选择状态"); }
// The two methods named 设置面板数据 differ in order: here two numbers stand between the first two
// strings, while the one of 擂台赛预制体 has one there and two more at the end. An argument list written
// for one does not fit the other.
void VKR_08_NEW天梯预制体::设置面板数据(const std::string&, int, int, const std::string&, int, int, const engine::SkeletonData*, int, const std::string&) { pending("VKR_08_NEW天梯预制体::设置面板数据"); }
void VKR_08_NEW天梯预制体::天梯对手开始说话() { pending("VKR_08_NEW天梯预制体::天梯对手开始说话"); }
void VKR_08_NEW擂台赛预制体::设置面板数据(const std::string&, int, const std::string&, int, int, const engine::SkeletonData*, int, const std::string&, int, int) { pending("VKR_08_NEW擂台赛预制体::设置面板数据"); }
void VKR_08_NEW擂台赛预制体::擂主说话() { pending("VKR_08_NEW擂台赛预制体::擂主说话"); }
void VKR_08_NEW擂台赛预制体::支持玩家返回(const engine::List<std::string>&) { pending("VKR_08_NEW擂台赛预制体::支持玩家返回"); }
void VKR_08_NEW擂台赛预制体::有玩家支持提示留言(int, const std::string&) { pending("VKR_08_NEW擂台赛预制体::有玩家支持提示留言"); }
void VKR_天梯擂台奖励窗口::当前奖励判断(bool) { pending("VKR_天梯擂台奖励窗口::当前奖励判断"); }
void VKR_天梯擂台奖励窗口::领取奖励确认() { pending("VKR_天梯擂台奖励窗口::领取奖励确认"); }
void VKR_08_NEW天梯赛玩法总控制::created() { pending("VKR_08_NEW天梯赛玩法总控制::created"); }
void VKR_08_NEW天梯赛玩法总控制::初始化当前可以挑战选项() { pending("VKR_08_NEW天梯赛玩法总控制::初始化当前可以挑战选项"); }
void VKR_08_NEW天梯赛玩法总控制::玩家点击擂台赛初始化() { pending("VKR_08_NEW天梯赛玩法总控制::玩家点击擂台赛初始化"); }
void VKR_08_NEW天梯赛玩法总控制::玩家点击了天梯选项按钮() { pending("VKR_08_NEW天梯赛玩法总控制::玩家点击了天梯选项按钮"); }
void VKR_08_NEW天梯赛玩法总控制::点击了位置几选项(int) { pending("VKR_08_NEW天梯赛玩法总控制::点击了位置几选项"); }
void VKR_08_NEW天梯赛玩法总控制::点击了返回选项() { pending("VKR_08_NEW天梯赛玩法总控制::点击了返回选项"); }
void VKR_08_NEW天梯赛玩法总控制::玩家点击刷新天梯赛() { pending("VKR_08_NEW天梯赛玩法总控制::玩家点击刷新天梯赛"); }
void VKR_08_NEW天梯赛玩法总控制::点击支持当前擂主() { pending("VKR_08_NEW天梯赛玩法总控制::点击支持当前擂主"); }
void VKR_08_NEW天梯赛玩法总控制::更新天梯赛预制体内容(const engine::List<字体结合数字数组字典>&, int) { pending("VKR_08_NEW天梯赛玩法总控制::更新天梯赛预制体内容"); }
void VKR_08_NEW天梯赛玩法总控制::更新擂主预制体内容(const 字体结合数字数组字典&) { pending("VKR_08_NEW天梯赛玩法总控制::更新擂主预制体内容"); }

void MW_每日咒福::点击了自身() { pending("MW_每日咒福::点击了自身"); }
void MW_每日咒福::设置为不可以点击() { pending("MW_每日咒福::设置为不可以点击"); }
// These cards are a member of 魔王页面组 beside the board, so one active flag on that page opens and
// closes both.
void MW_总督调用::created() { pending("MW_总督调用::created"); }
void MW_总督调用::started() { pending("MW_总督调用::started"); }
void MW_总督调用::刷新卡牌给玩家() { pending("MW_总督调用::刷新卡牌给玩家"); }
void MW_总督调用::点击了咒福(int) { pending("MW_总督调用::点击了咒福"); }

void MW_一块地::created() { pending("MW_一块地::created"); }
// The block is given the board by reference, and 标记地块 gives the board a block in the same way.
// Neither can be called without a live object, and both may change what they receive.
void MW_一块地::设置地块显示内容(MW_魔王玩法总代码控制调用&) { pending("MW_一块地::设置地块显示内容"); }
void MW_一块地::设置地块的状态(地块状态) { pending("MW_一块地::设置地块的状态"); }
void MW_一块地::翻转地块() { pending("MW_一块地::翻转地块"); }
void MW_一块地::设置背面道具内容变化(int, int) { pending("MW_一块地::设置背面道具内容变化"); }
// Three plain numbers in a row give the compiler nothing to tell them apart, so callers must keep
// to the declared order. The same holds for 释放几个道具.
void MW_一块地::与对方交换演示(int, int, int) { pending("MW_一块地::与对方交换演示"); }
void MW_一块地::地块刷新自己演示() { pending("MW_一块地::地块刷新自己演示"); }
void MW_一块地::清空选中提示() { pending("MW_一块地::清空选中提示"); }
void MW_一块地::设置地台动态表现() { pending("MW_一块地::设置地台动态表现"); }
void MW_一块地::点击自身() { pending("MW_一块地::点击自身"); }
void MW_角色信息::created() { pending("MW_角色信息::created"); }
void MW_角色信息::初始化角色() { pending("MW_角色信息::初始化角色"); }
void MW_角色信息::初始化魔王() { pending("MW_角色信息::初始化魔王"); }
void MW_角色信息::魔王震荡() { pending("MW_角色信息::魔王震荡"); }
void MW_角色信息::角色移动结束() { pending("MW_角色信息::角色移动结束"); }
void MW_角色信息::获得能力提升(int) { pending("MW_角色信息::获得能力提升"); }
void MW_角色信息::角色说话() { pending("MW_角色信息::角色说话"); }
void MW_角色信息::切换简化版显示() { pending("MW_角色信息::切换简化版显示"); }
void MW_角色信息::切换正常显示() { pending("MW_角色信息::切换正常显示"); }
void MW_魔王玩法总代码控制调用::created() { pending("MW_魔王玩法总代码控制调用::created"); }
// 魔王页面组 makes itself inactive in its own created, and 玩小游戏 shows it later by setting active,
// without calling a method of the board by name.
void MW_魔王玩法总代码控制调用::started() { pending("MW_魔王玩法总代码控制调用::started"); }
void MW_魔王玩法总代码控制调用::前进一回合() { pending("MW_魔王玩法总代码控制调用::前进一回合"); }
void MW_魔王玩法总代码控制调用::后退一回合() { pending("MW_魔王玩法总代码控制调用::后退一回合"); }
void MW_魔王玩法总代码控制调用::点击翻转() { pending("MW_魔王玩法总代码控制调用::点击翻转"); }
void MW_魔王玩法总代码控制调用::点击确认交换() { pending("MW_魔王玩法总代码控制调用::点击确认交换"); }
void MW_魔王玩法总代码控制调用::点击倾斜角度() { pending("MW_魔王玩法总代码控制调用::点击倾斜角度"); }
void MW_魔王玩法总代码控制调用::释放几个道具(int, int, int) { pending("MW_魔王玩法总代码控制调用::释放几个道具"); }
void MW_魔王玩法总代码控制调用::标记地块(MW_一块地&) { pending("MW_魔王玩法总代码控制调用::标记地块"); }
// The empty braces give 0, so a caller is told that no block is left. Some return is needed, since
// running off the end of a function with a result is undefined behaviour.
int MW_魔王玩法总代码控制调用::返回当前剩余空地块() const { pending("MW_魔王玩法总代码控制调用::返回当前剩余空地块"); return {}; }

// The result is an empty string, which a caller cannot tell from a device whose name is empty.
std::string 返回设备名称(int) { pending("返回设备名称"); return {}; }
void VKR_05_牛牛设备卡::created() { pending("VKR_05_牛牛设备卡::created"); }
void VKR_05_牛牛设备卡::设置设备信息(int) { pending("VKR_05_牛牛设备卡::设置设备信息"); }
void VKR_05_牛牛设备卡::点击卡自身() { pending("VKR_05_牛牛设备卡::点击卡自身"); }
void VKR_05_牛牛设备总控::created() { pending("VKR_05_牛牛设备总控::created"); }
// The returned type is the one that 读档设置随机卡 takes, so an offer can be kept and handed back without
// conversion.
engine::Array<int, 3> VKR_05_牛牛设备总控::点击随机显示卡牌(int, bool) { pending("VKR_05_牛牛设备总控::点击随机显示卡牌"); return {}; }
void VKR_05_牛牛设备总控::读档设置随机卡(const engine::Array<int, 3>&) { pending("VKR_05_牛牛设备总控::读档设置随机卡"); }
void VKR_05_牛牛设备总控::玩家点击购买完成() { pending("VKR_05_牛牛设备总控::玩家点击购买完成"); }

// A string_view parameter accepts a literal or a std::string without a copy. The result is a
// std::string, so it stays valid after the argument is gone.
std::string 返回神域技能介绍(std::string_view) { pending("返回神域技能介绍"); return {}; }
std::string 返回主动技能名称(std::string_view, int) { pending("返回主动技能名称"); return {}; }
void UI_神谕模块显示::设置神谕技能(const std::string&, int) { pending("UI_神谕模块显示::设置神谕技能"); }
void UI_神谕者释放神谕技::设置神谕者释放演示(int) { pending("UI_神谕者释放神谕技::设置神谕者释放演示"); }
void UI_神谕者释放神谕技::关闭神谕者显示() { pending("UI_神谕者释放神谕技::关闭神谕者显示"); }

void UI_钓鱼点击延迟确认::created() { pending("UI_钓鱼点击延迟确认::created"); }
// 玩法页面组 opens this node by setting active and treats it as closed once active is false, or once
// its entry button is no longer visible. A way out from inside therefore has to clear active.
void UI_钓鱼代码::created() { pending("UI_钓鱼代码::created"); }
void UI_钓鱼代码::钓鱼岛设置初始状态() { pending("UI_钓鱼代码::钓鱼岛设置初始状态"); }
void UI_钓鱼代码::进入钓鱼捕捉阶段() { pending("UI_钓鱼代码::进入钓鱼捕捉阶段"); }
void UI_钓鱼代码::点击投掷鱼竿() { pending("UI_钓鱼代码::点击投掷鱼竿"); }
void UI_钓鱼代码::疯狂点击钓鱼() { pending("UI_钓鱼代码::疯狂点击钓鱼"); }
void UI_钓鱼代码::选择攻击() { pending("UI_钓鱼代码::选择攻击"); }
void UI_钓鱼代码::选择防御() { pending("UI_钓鱼代码::选择防御"); }
void UI_钓鱼代码::疯狂点击捕捉() { pending("UI_钓鱼代码::疯狂点击捕捉"); }
void UI_钓鱼代码::点击左移动() { pending("UI_钓鱼代码::点击左移动"); }
void UI_钓鱼代码::点击右移动() { pending("UI_钓鱼代码::点击右移动"); }
void UI_钓鱼代码::点击跳跃() { pending("UI_钓鱼代码::点击跳跃"); }

void VKR_05_赌船之巅数据::created() { pending("VKR_05_赌船之巅数据::created"); }
void VKR_05_赌船之巅数据::更新显示内容(const 赌巅存储数据&) { pending("VKR_05_赌船之巅数据::更新显示内容"); }
void VKR_05_赌船之巅数据::点击星能注入() { pending("VKR_05_赌船之巅数据::点击星能注入"); }
// The number stands between two flags, and bool and int convert silently, so arguments in the
// wrong order would compile.
void VKR_05_赌船之巅数据::点击UI确认投注(bool, int, bool) { pending("VKR_05_赌船之巅数据::点击UI确认投注"); }
void VKR_05_赌船之巅数据::设置成不可投票() { pending("VKR_05_赌船之巅数据::设置成不可投票"); }
void VKR_05_赌船之巅数据::设置成可以投票() { pending("VKR_05_赌船之巅数据::设置成可以投票"); }
void VKR_05_赌船之巅数据::显示详细内容() { pending("VKR_05_赌船之巅数据::显示详细内容"); }
void VKR_05_赌船之巅数据::关闭详细内容() { pending("VKR_05_赌船之巅数据::关闭详细内容"); }
// The co_return makes this a coroutine. Without it the function would be an ordinary one that ends
// without returning its Routine. The name is reported when the body starts to run, and the Routine
// type decides when that is.
engine::Routine VKR_05_赌船之巅数据::尾随特效显示() { pending("VKR_05_赌船之巅数据::尾随特效显示"); co_return; }
void VKR_05_赌船之巅数据::设置为选中的卡结算阶段() { pending("VKR_05_赌船之巅数据::设置为选中的卡结算阶段"); }
void VKR_05_赌船之巅数据::设置为不可选中结算阶段() { pending("VKR_05_赌船之巅数据::设置为不可选中结算阶段"); }
void VKR_05_赌船之巅数据::设置动画被挑战成功() { pending("VKR_05_赌船之巅数据::设置动画被挑战成功"); }
void VKR_00_主页面狂赌之癫总控代码::created() { pending("VKR_00_主页面狂赌之癫总控代码::created"); }
void VKR_00_主页面狂赌之癫总控代码::初始化() { pending("VKR_00_主页面狂赌之癫总控代码::初始化"); }
void VKR_00_主页面狂赌之癫总控代码::隐藏显示() { pending("VKR_00_主页面狂赌之癫总控代码::隐藏显示"); }
void VKR_00_主页面狂赌之癫总控代码::每秒进行一次() { pending("VKR_00_主页面狂赌之癫总控代码::每秒进行一次"); }
void VKR_00_主页面狂赌之癫总控代码::玩家点击了第几个数据编号(int) { pending("VKR_00_主页面狂赌之癫总控代码::玩家点击了第几个数据编号"); }
void VKR_00_主页面狂赌之癫总控代码::设置其他为不可投票(int) { pending("VKR_00_主页面狂赌之癫总控代码::设置其他为不可投票"); }
void VKR_00_主页面狂赌之癫总控代码::结算阶段_点击战斗() { pending("VKR_00_主页面狂赌之癫总控代码::结算阶段_点击战斗"); }
void VKR_00_主页面狂赌之癫总控代码::结算阶段_点击领取奖励() { pending("VKR_00_主页面狂赌之癫总控代码::结算阶段_点击领取奖励"); }
void VKR_00_主页面狂赌之癫总控代码::结算阶段_战斗结束返回显示() { pending("VKR_00_主页面狂赌之癫总控代码::结算阶段_战斗结束返回显示"); }
void UI_DD_结算调用::结算展示(int) { pending("UI_DD_结算调用::结算展示"); }

void VKR_05_牛牛单例控制::created() { pending("VKR_05_牛牛单例控制::created"); }
void VKR_05_牛牛单例控制::设置自身内容(int, int, int) { pending("VKR_05_牛牛单例控制::设置自身内容"); }
void VKR_05_牛牛单例控制::更新特殊卡牌当前状态() { pending("VKR_05_牛牛单例控制::更新特殊卡牌当前状态"); }
void VKR_05_牛牛单例控制::土地非设备原地更新(int) { pending("VKR_05_牛牛单例控制::土地非设备原地更新"); }
void VKR_05_牛牛单例控制::设备拖拽(int, bool) { pending("VKR_05_牛牛单例控制::设备拖拽"); }
void VKR_05_牛牛单例控制::位置调整(int, int, int, int) { pending("VKR_05_牛牛单例控制::位置调整"); }
bool VKR_05_牛牛单例控制::返回判断当前是否满足激活() const { pending("VKR_05_牛牛单例控制::返回判断当前是否满足激活"); return {}; }
void VKR_05_回收站::拖入回收站动态显示(int) { pending("VKR_05_回收站::拖入回收站动态显示"); }
void VKR_05_回收站::玩家确认卖出() { pending("VKR_05_回收站::玩家确认卖出"); }
void VKR_05_回收站::玩家放手确认动态效果() { pending("VKR_05_回收站::玩家放手确认动态效果"); }
void VKR_05_牛牛裁判专属玩法设计::created() { pending("VKR_05_牛牛裁判专属玩法设计::created"); }
void VKR_05_牛牛裁判专属玩法设计::初始化牛数据() { pending("VKR_05_牛牛裁判专属玩法设计::初始化牛数据"); }
void VKR_05_牛牛裁判专属玩法设计::读档耕地内容() { pending("VKR_05_牛牛裁判专属玩法设计::读档耕地内容"); }
// The card comes by value, so the body owns its copy and may change it without touching the
// caller's.
void VKR_05_牛牛裁判专属玩法设计::添加流派卡进大棚(卡牌字典) { pending("VKR_05_牛牛裁判专属玩法设计::添加流派卡进大棚"); }
void VKR_05_牛牛裁判专属玩法设计::添加耕地设备进大棚(int) { pending("VKR_05_牛牛裁判专属玩法设计::添加耕地设备进大棚"); }
// 土地非设备原地更新 calls this as its last step whenever a card plot is redrawn, also when nothing has
// changed. The plot's own text and activation value are set before and do not depend on it.
void VKR_05_牛牛裁判专属玩法设计::耕地调整更新玩家的卡牌等级(int, int, int) { pending("VKR_05_牛牛裁判专属玩法设计::耕地调整更新玩家的卡牌等级"); }
void VKR_05_牛牛裁判专属玩法设计::展开耕地页面() { pending("VKR_05_牛牛裁判专属玩法设计::展开耕地页面"); }
void VKR_05_牛牛裁判专属玩法设计::关闭耕地页面() { pending("VKR_05_牛牛裁判专属玩法设计::关闭耕地页面"); }
void VKR_05_牛牛裁判专属玩法设计::删除流派卡从大棚(int, 卡牌字典) { pending("VKR_05_牛牛裁判专属玩法设计::删除流派卡从大棚"); }
// 拖动 calls this on each pointer move, also while the target stays the same. The first number is a
// plot index, column plus 耕地列数 times row, or 回收站位置.
void VKR_05_牛牛裁判专属玩法设计::设置位置几为选择状态(int, int, int) { pending("VKR_05_牛牛裁判专属玩法设计::设置位置几为选择状态"); }
// 结束拖动 clears the hint before it works out the target, which it can do because the target comes
// from the plot's position and not from the hint.
void VKR_05_牛牛裁判专属玩法设计::设置当前选择提示为空() { pending("VKR_05_牛牛裁判专属玩法设计::设置当前选择提示为空"); }
// Both numbers are plot indices, and they are equal when a plot is dropped where it was picked up,
// since 结束拖动 does not filter that case.
void VKR_05_牛牛裁判专属玩法设计::设置位置几根几兑换(int, int) { pending("VKR_05_牛牛裁判专属玩法设计::设置位置几根几兑换"); }
// 结束拖动 passes 流派, 技能, 设备编号 and then the index of the plot. It returns early for an empty plot, so
// at that call there is a card or a device to take.
void VKR_05_牛牛裁判专属玩法设计::拖入回收站(int, int, int, int) { pending("VKR_05_牛牛裁判专属玩法设计::拖入回收站"); }

void VKR_鼠鼠模式刷新控制::created() { pending("VKR_鼠鼠模式刷新控制::created"); }
void VKR_鼠鼠模式刷新控制::初始化能量状态() { pending("VKR_鼠鼠模式刷新控制::初始化能量状态"); }
void VKR_鼠鼠模式刷新控制::点击刷新() { pending("VKR_鼠鼠模式刷新控制::点击刷新"); }
void VKR_鼠鼠模式刷新控制::设置能量数值(int) { pending("VKR_鼠鼠模式刷新控制::设置能量数值"); }
void VKR_01_猪猪模式变化选择按钮::created() { pending("VKR_01_猪猪模式变化选择按钮::created"); }
void VKR_01_猪猪模式变化选择按钮::点击展开效果() { pending("VKR_01_猪猪模式变化选择按钮::点击展开效果"); }
