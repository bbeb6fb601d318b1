// What is declared but not built yet: one line each.
// clang-format off

#include "staging/announcer.h"
#include "staging/arena_dressing.h"
#include "staging/arena_scenery.h"
#include "staging/base_scene.h"
#include "staging/battle_sounds.h"
#include "staging/camera.h"
#include "staging/death_show.h"
#include "staging/end_screens.h"
#include "staging/entrance.h"
#include "staging/hero_pick.h"
#include "staging/kill_effect.h"
#include "staging/loading_screen.h"
#include "staging/pick_detail.h"
#include "staging/referee_draw.h"
#include "staging/results.h"
#include "staging/settlement_cells.h"
#include "staging/staging_pages.h"
#include "staging/thrown_skill.h"
#include "engine/pending.h"

using engine::pending;

// The text handed to pending is the member's own qualified name. The compiler does not compare the
// two, so a rename has to change both.
void VKR_05_解说员鼓励::created() { pending("VKR_05_解说员鼓励::created"); }
void VKR_05_解说员鼓励::播放胜利鼓励() { pending("VKR_05_解说员鼓励::播放胜利鼓励"); }
void VKR_05_解说员鼓励::播放失败安抚() { pending("VKR_05_解说员鼓励::播放失败安抚"); }
// Parameters stay unnamed because the body reads none of them; the type alone ties the definition
// to its declaration. The value passed in is not handed on to pending.
void VKR_05_解说员鼓励::其他玩家被淘汰当前剩余几人(int) { pending("VKR_05_解说员鼓励::其他玩家被淘汰当前剩余几人"); }
void VKR_05_解说员鼓励::玩家总局胜利() { pending("VKR_05_解说员鼓励::玩家总局胜利"); }
void VKR_05_解说员鼓励::玩家自身被淘汰() { pending("VKR_05_解说员鼓励::玩家自身被淘汰"); }

// Where created overrides a virtual member, it needs a body even if no code calls it by name,
// because the class's virtual table refers to it.
void VKR_竞技场场外观众控制::created() { pending("VKR_竞技场场外观众控制::created"); }
void VKR_竞技场场外观众控制::设置场外角色(const std::string&) { pending("VKR_竞技场场外观众控制::设置场外角色"); }
void VKR_竞技场场外观众控制::说话(看台阶段) { pending("VKR_竞技场场外观众控制::说话"); }
void VKR_竞技场场外观众控制::对话框展示(const std::string&) { pending("VKR_竞技场场外观众控制::对话框展示"); }
void VKR_02_古罗马场景设置::随机场地状态() { pending("VKR_02_古罗马场景设置::随机场地状态"); }
void VKR_02_古罗马场景设置::设置为完整场地() { pending("VKR_02_古罗马场景设置::设置为完整场地"); }
// The 28 is part of the parameter's type, so the declaration, this line and the caller's array
// must agree on it. 赌巅 takes the same type below, so one array can serve both scenes.
void VKR_02_古罗马场景设置::初始围观角色设置(const engine::Array<std::string, 28>&) { pending("VKR_02_古罗马场景设置::初始围观角色设置"); }
void VKR_02_古罗马场景设置::场外观众随机对话(int) { pending("VKR_02_古罗马场景设置::场外观众随机对话"); }
void VKR_02_古罗马场景设置::恢复非庆祝状态() { pending("VKR_02_古罗马场景设置::恢复非庆祝状态"); }
void VKR_02_赌巅场景设置::初始围观角色设置(const engine::Array<std::string, 28>&) { pending("VKR_02_赌巅场景设置::初始围观角色设置"); }
void VKR_02_赌巅场景设置::场外观众随机对话(int) { pending("VKR_02_赌巅场景设置::场外观众随机对话"); }
// Five strings in a row: the compiler cannot notice two of them swapped, so a caller has to follow
// the order of the declaration.
void VKR_02_赌巅场景设置::初始化本轮显示状态UI等(const std::string&, const std::string&, const std::string&, const std::string&, const std::string&) { pending("VKR_02_赌巅场景设置::初始化本轮显示状态UI等"); }
void VKR_02_自然风光调用::随机场地状态() { pending("VKR_02_自然风光调用::随机场地状态"); }
void VKR_02_猪圈场景设计::created() { pending("VKR_02_猪圈场景设计::created"); }

void VKR_01_场景随机切换内容代码::切换风格几() { pending("VKR_01_场景随机切换内容代码::切换风格几"); }
void VKR_02_基地场景控制::created() { pending("VKR_02_基地场景控制::created"); }
void VKR_02_基地场景控制::初始状态设置(const std::string&) { pending("VKR_02_基地场景控制::初始状态设置"); }
void VKR_02_基地场景控制::设置角色离场动效() { pending("VKR_02_基地场景控制::设置角色离场动效"); }
// Takes its string by value, unlike the neighbours that take a const reference. The definition
// must repeat that, since a reference here would be another signature and match no declaration.
void VKR_02_基地场景控制::切换角色特效(std::string) { pending("VKR_02_基地场景控制::切换角色特效"); }
void VKR_02_基地场景控制::玩家点击角色() { pending("VKR_02_基地场景控制::玩家点击角色"); }
void VKR_02_基地场景控制::场地玩家发出对话信息(const std::string&) { pending("VKR_02_基地场景控制::场地玩家发出对话信息"); }

void VKR_角色战斗音效调用::播放角色整套音效(const std::string&, int) { pending("VKR_角色战斗音效调用::播放角色整套音效"); }
// Both arguments have the same type, so swapping them still compiles.
void VKR_角色战斗音效调用::播放普通攻击命中音效(const std::string&, const std::string&) { pending("VKR_角色战斗音效调用::播放普通攻击命中音效"); }
void VKR_角色战斗音效调用::播放音效(const std::string&) { pending("VKR_角色战斗音效调用::播放音效"); }
void VKR_06_文字效果配音控制::created() { pending("VKR_06_文字效果配音控制::created"); }
void VKR_06_文字效果配音控制::设置配音内容(int) { pending("VKR_06_文字效果配音控制::设置配音内容"); }

void VKR_镜头切换控制::created() { pending("VKR_镜头切换控制::created"); }
void VKR_镜头切换控制::切换到初始角色进入场景界面() { pending("VKR_镜头切换控制::切换到初始角色进入场景界面"); }
void VKR_镜头切换控制::切换到自身住处() { pending("VKR_镜头切换控制::切换到自身住处"); }
void VKR_镜头切换控制::切换到竞技场(int) { pending("VKR_镜头切换控制::切换到竞技场"); }
void VKR_镜头切换控制::赌巅竞技场状态设置() { pending("VKR_镜头切换控制::赌巅竞技场状态设置"); }
void VKR_镜头切换控制::显示左右头像() { pending("VKR_镜头切换控制::显示左右头像"); }
void VKR_镜头切换控制::回到主页面背景音乐渐变调整() { pending("VKR_镜头切换控制::回到主页面背景音乐渐变调整"); }
void VKR_镜头切换控制::回到大本营背景音乐渐变调整() { pending("VKR_镜头切换控制::回到大本营背景音乐渐变调整"); }
void VKR_镜头切换控制::回到竞技场音乐渐变调整() { pending("VKR_镜头切换控制::回到竞技场音乐渐变调整"); }
void VKR_镜头切换控制::关闭流派卡组显示状态() { pending("VKR_镜头切换控制::关闭流派卡组显示状态"); }
void VKR_镜头切换控制::开启流派卡组显示状态() { pending("VKR_镜头切换控制::开启流派卡组显示状态"); }
void VKR_镜头切换控制::回到主页面开启卡牌购买提示() { pending("VKR_镜头切换控制::回到主页面开启卡牌购买提示"); }
void VKR_镜头切换控制::位置1时隐藏卡牌() { pending("VKR_镜头切换控制::位置1时隐藏卡牌"); }
void VKR_镜头切换控制::关闭点击卡牌获取的可能性() { pending("VKR_镜头切换控制::关闭点击卡牌获取的可能性"); }
void VKR_镜头切换控制::开启点击卡牌获取的可能性() { pending("VKR_镜头切换控制::开启点击卡牌获取的可能性"); }
void VKR_滑动控制摄像头角度::created() { pending("VKR_滑动控制摄像头角度::created"); }
void VKR_滑动控制摄像头角度::仰视场地() { pending("VKR_滑动控制摄像头角度::仰视场地"); }
void VKR_滑动控制摄像头角度::正常视角场地() { pending("VKR_滑动控制摄像头角度::正常视角场地"); }
void VKR_滑动控制摄像头角度::回复初始状态() { pending("VKR_滑动控制摄像头角度::回复初始状态"); }

void VKR_大招特效控制调用::设置斩杀动画(int) { pending("VKR_大招特效控制调用::设置斩杀动画"); }
void VKR_角色死亡演绎展示::created() { pending("VKR_角色死亡演绎展示::created"); }
void VKR_角色死亡演绎展示::阵亡展开() { pending("VKR_角色死亡演绎展示::阵亡展开"); }
// 斩杀动画播放 calls this on the victim's 墓碑控制 at the start of the show, before 敌人被击杀 makes him fall.
void VKR_角色死亡演绎展示::恢复如初() { pending("VKR_角色死亡演绎展示::恢复如初"); }
void VKR_03_角色必杀展示::created() { pending("VKR_03_角色必杀展示::created"); }
// 设置斩杀特效位置 calls this with the killer's 当前角色, and only if the killer stands in slot 0 and his
// 玩家控制索引 is 0. It comes before the emblem is placed.
void VKR_03_角色必杀展示::开始展示角色斩杀(const std::string&) { pending("VKR_03_角色必杀展示::开始展示角色斩杀"); }

void UI_游戏胜利控制::created() { pending("UI_游戏胜利控制::created"); }
void UI_游戏胜利控制::设置VKR胜利数据(int, int, int, const std::string&) { pending("UI_游戏胜利控制::设置VKR胜利数据"); }
void UI_游戏胜利控制::设置VKR擂主胜利显示(int, int) { pending("UI_游戏胜利控制::设置VKR擂主胜利显示"); }
void UI_游戏胜利控制::展开具体数据() { pending("UI_游戏胜利控制::展开具体数据"); }
void UI_游戏胜利控制::关闭具体数据() { pending("UI_游戏胜利控制::关闭具体数据"); }
void UI_游戏胜利控制::点击返回主页面按钮() { pending("UI_游戏胜利控制::点击返回主页面按钮"); }
void UI_游戏胜利控制::点击返回查看战斗信息() { pending("UI_游戏胜利控制::点击返回查看战斗信息"); }
void UI_游戏失败控制::created() { pending("UI_游戏失败控制::created"); }
// Takes one int fewer than 设置VKR胜利数据, so the two screens cannot be filled with the same argument
// list.
void UI_游戏失败控制::设置VKR失败数据(int, int, const std::string&) { pending("UI_游戏失败控制::设置VKR失败数据"); }
void UI_游戏失败控制::设置VKR擂主失败显示(int, int) { pending("UI_游戏失败控制::设置VKR擂主失败显示"); }
void UI_游戏失败控制::展开具体数据() { pending("UI_游戏失败控制::展开具体数据"); }
void UI_游戏失败控制::关闭具体数据() { pending("UI_游戏失败控制::关闭具体数据"); }
void UI_游戏失败控制::点击返回主页面按钮() { pending("UI_游戏失败控制::点击返回主页面按钮"); }
void UI_游戏失败控制::点击返回查看战斗信息() { pending("UI_游戏失败控制::点击返回查看战斗信息"); }

void VKR_01_角色进厂特效展示::created() { pending("VKR_01_角色进厂特效展示::created"); }
void VKR_01_角色进厂特效展示::召唤角色入场() { pending("VKR_01_角色进厂特效展示::召唤角色入场"); }
void VKR_01_角色进厂特效展示::主角退场() { pending("VKR_01_角色进厂特效展示::主角退场"); }
void VKR_01_角色初始展示对局总控::created() { pending("VKR_01_角色初始展示对局总控::created"); }
void VKR_01_角色初始展示对局总控::初始角色情况设置() { pending("VKR_01_角色初始展示对局总控::初始角色情况设置"); }
void VKR_01_角色初始展示对局总控::设置角色逐个进场() { pending("VKR_01_角色初始展示对局总控::设置角色逐个进场"); }
void VKR_01_角色初始展示对局总控::设置角色特效回到基地() { pending("VKR_01_角色初始展示对局总控::设置角色特效回到基地"); }
void VKR_01_起始对垒显示面板::created() { pending("VKR_01_起始对垒显示面板::created"); }
// The two ints stand at the ends with the strings between them; ints swapped with each other, or
// strings with each other, still compile.
void VKR_01_起始对垒显示面板::设置初始对垒界面并展开(int, const std::string&, const std::string&, int) { pending("VKR_01_起始对垒显示面板::设置初始对垒界面并展开"); }

// In the declaration the int is 玩家评级 and the bool 是锁定吗. Each converts silently to the other's
// type, so a call with the two swapped compiles.
void VKR_进入游戏选人模块控制::设置角色卡牌信息(const std::string&, int, bool) { pending("VKR_进入游戏选人模块控制::设置角色卡牌信息"); }
void VKR_进入游戏选人模块控制::点击了自身选择() { pending("VKR_进入游戏选人模块控制::点击了自身选择"); }
void VKR_进入游戏选人模块控制::取消自身选择() { pending("VKR_进入游戏选人模块控制::取消自身选择"); }
void VKR_设置玩家当前段位等级通用::设置玩家积分() { pending("VKR_设置玩家当前段位等级通用::设置玩家积分"); }
void VKR_选人页面总控制::created() { pending("VKR_选人页面总控制::created"); }
// The bool is 是读档 in the declaration: true stands for a saved match, false for a fresh deal.
void VKR_选人页面总控制::开始赋与角色(bool) { pending("VKR_选人页面总控制::开始赋与角色"); }
// 刷新按钮 is bound to this member where the page's class declares it. Taking the address needs a
// definition, even if nothing calls the member directly.
void VKR_选人页面总控制::刷新角色选择() { pending("VKR_选人页面总控制::刷新角色选择"); }
// The place counts from 0. 角色模块 has four cards, so the range is 0 to 3, and 3 is the place that
// only VIP accounts see.
void VKR_选人页面总控制::玩家选择了位置几(int) { pending("VKR_选人页面总控制::玩家选择了位置几"); }
void VKR_选人页面总控制::点击详情() { pending("VKR_选人页面总控制::点击详情"); }
// This is the member bound to 选择按钮. 玩家点击确定选择角色 below has a similar name but is bound to no button
// in the page's class, so the two are easy to mix up.
void VKR_选人页面总控制::玩家点击角色卡确认选择() { pending("VKR_选人页面总控制::玩家点击角色卡确认选择"); }
// Bound to 坡限卡确认, so the press reaches the page itself, while the button beside it, 破限卡重选, calls
// the hint panel.
void VKR_选人页面总控制::点击后开始选择裁判了() { pending("VKR_选人页面总控制::点击后开始选择裁判了"); }
void VKR_选人页面总控制::OL_所有玩家都确认了角色选择和破限卡选择() { pending("VKR_选人页面总控制::OL_所有玩家都确认了角色选择和破限卡选择"); }
void VKR_选人页面总控制::玩家点击确定选择角色() { pending("VKR_选人页面总控制::玩家点击确定选择角色"); }

void VKR_大招特效控制调用::created() { pending("VKR_大招特效控制调用::created"); }

void 挑战boss::created() { pending("挑战boss::created"); }
void 挑战boss::加载地图(int) { pending("挑战boss::加载地图"); }

void VKR_00_选人展开详细内容面板::设置显示内容(const std::string&) { pending("VKR_00_选人展开详细内容面板::设置显示内容"); }
void VKR_00_选人展开详细内容面板::关闭内容显示() { pending("VKR_00_选人展开详细内容面板::关闭内容显示"); }
void VKR_00_选人阶段点击本轮流派提示::初始化() { pending("VKR_00_选人阶段点击本轮流派提示::初始化"); }
void VKR_00_选人阶段点击本轮流派提示::进入破限回合开始选择() { pending("VKR_00_选人阶段点击本轮流派提示::进入破限回合开始选择"); }
void VKR_00_选人阶段点击本轮流派提示::点击选人界面流派介绍解释(int) { pending("VKR_00_选人阶段点击本轮流派提示::点击选人界面流派介绍解释"); }
// 破限卡重选 calls this on 破限卡下回合操作提示, not on the page. A change of signature here also breaks the
// button's declaration in the page's class.
void VKR_00_选人阶段点击本轮流派提示::重新选择() { pending("VKR_00_选人阶段点击本轮流派提示::重新选择"); }
void 卡牌角色选取UI扩展开::点击扩展开UI() { pending("卡牌角色选取UI扩展开::点击扩展开UI"); }
void 卡牌角色选取UI扩展开::点击收回UI() { pending("卡牌角色选取UI扩展开::点击收回UI"); }

// The page holds its 进入裁判选择阶段界面 under 整个登录页面隐藏, beside 选人内容 and not inside it. Hiding 选人内容 alone
// therefore does not take this panel along.
void VKR_00_本局裁判选择控制::created() { pending("VKR_00_本局裁判选择控制::created"); }
void VKR_00_本局裁判选择控制::开始选择裁判() { pending("VKR_00_本局裁判选择控制::开始选择裁判"); }
void VKR_00_本局裁判选择控制::点击详细内容展开() { pending("VKR_00_本局裁判选择控制::点击详细内容展开"); }
void VKR_00_本局裁判选择控制::点击确认按钮() { pending("VKR_00_本局裁判选择控制::点击确认按钮"); }

void VKR_07_结算基础奖励::设置本局胜利奖励情况() { pending("VKR_07_结算基础奖励::设置本局胜利奖励情况"); }
void VKR_07_结算画面代码::created() { pending("VKR_07_结算画面代码::created"); }
void VKR_07_结算画面代码::按顺序展示本轮战况() { pending("VKR_07_结算画面代码::按顺序展示本轮战况"); }
void VKR_07_结算画面代码::返回继续发放奖励() { pending("VKR_07_结算画面代码::返回继续发放奖励"); }
void VKR_07_结算画面代码::设置玩家等级(int, bool) { pending("VKR_07_结算画面代码::设置玩家等级"); }

void VKR_07_结算基础奖励预制体::created() { pending("VKR_07_结算基础奖励预制体::created"); }
// Four ints in a row give the compiler nothing to tell them apart, so the order of the declaration
// is the only guide.
void VKR_07_结算基础奖励预制体::设置获得奖励内容(int, int, int, int) { pending("VKR_07_结算基础奖励预制体::设置获得奖励内容"); }
void VKR_07_结算成就预制体::设置成就显示(const std::string&, const std::string&) { pending("VKR_07_结算成就预制体::设置成就显示"); }
// The list comes by const reference: it is not copied for the call, the body cannot change it, and
// it may be empty.
void VKR_07_结算成就展示::展示成就(const engine::List<std::string>&) { pending("VKR_07_结算成就展示::展示成就"); }
// The sprite is a plain pointer to const, so its type allows null and forbids changing the picture
// through it.
void VKR_07_结算本局获得卡::设置本局获得卡(const engine::Sprite*, int, const std::string&) { pending("VKR_07_结算本局获得卡::设置本局获得卡"); }
// Three strings stand between the first int and the last two. Only a mix of int and string is
// caught by the compiler, not a swap among equals.
void VKR_07_结算角色难度显示::设置显示角色及难度(int, const std::string&, const std::string&, const std::string&, int, int) { pending("VKR_07_结算角色难度显示::设置显示角色及难度"); }

void 场地组::created() { pending("场地组::created"); }

// This class has started here and no created, so a search for its setup has to look under that
// name.
void UI_投掷技能特效::started() { pending("UI_投掷技能特效::started"); }
void UI_投掷技能特效::技能开启() { pending("UI_投掷技能特效::技能开启"); }
