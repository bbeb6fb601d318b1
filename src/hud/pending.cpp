// Declared, not built yet.
#include "hud/character_panel.h"
#include "hud/combat_log.h"
#include "hud/fighter_badges.h"
#include "hud/floating_numbers.h"
#include "hud/opponent_tooltip.h"
#include "hud/round_banner.h"
#include "hud/standings_bar.h"
#include "hud/standings_entry.h"
#include "hud/statistics.h"
#include "hud/statistics_board.h"
#include "engine/pending.h"

using engine::pending;

std::string VKR_05_历史信息单例::设置内容(const 战斗事件&) { pending("VKR_05_历史信息单例::设置内容"); return {}; }
// The unnamed parameters must match the header in type and order, or this is no definition of the
// declared method. The body reads none of them, yet a call still has to build five strings, since
// they are taken by value.
void VKR_05_历史信息内容控制::添加内容(int, std::string, std::string, std::string, std::string, float, int, std::string) { pending("VKR_05_历史信息内容控制::添加内容"); }
// The name handed to pending is a plain literal that the compiler doesn't check against the
// method; when renaming, change both.
void VKR_05_历史信息内容控制::每一轮开始初始化内容() { pending("VKR_05_历史信息内容控制::每一轮开始初始化内容"); }
// The number isn't looked at, so all positions, 0 to 10 or beyond, take the same way.
void VKR_05_历史信息内容控制::点击button位置几(int) { pending("VKR_05_历史信息内容控制::点击button位置几"); }
// Empty and without a call to pending, so that creating the node reports nothing. The definition
// is still needed: created() overrides a virtual method, and the class's virtual table refers to
// it even if no code calls it by name.
void VKR_05_历史信息内容控制::created() {  }
void VKR_局内战斗段位显示设置::玩家初始化() { pending("VKR_局内战斗段位显示设置::玩家初始化"); }
void VKR_局内战斗段位显示设置::设置玩家等级(int) { pending("VKR_局内战斗段位显示设置::设置玩家等级"); }
void VKR_局内战斗段位显示设置::玩家进入战斗中() { pending("VKR_局内战斗段位显示设置::玩家进入战斗中"); }
void VKR_局内战斗段位显示设置::玩家胜利(float) { pending("VKR_局内战斗段位显示设置::玩家胜利"); }
void VKR_局内战斗段位显示设置::玩家失败() { pending("VKR_局内战斗段位显示设置::玩家失败"); }
void VKR_局内战斗段位显示设置::设置星星等级状态(int) { pending("VKR_局内战斗段位显示设置::设置星星等级状态"); }
void VKR_局内战斗段位显示设置::created() {  }
void VKR_设置BUFF显示控制::设置层数(int) { pending("VKR_设置BUFF显示控制::设置层数"); }
void VKR_05_连击次数显示调用::初始化() { pending("VKR_05_连击次数显示调用::初始化"); }
void VKR_05_连击次数显示调用::添加一次连击次数(bool) { pending("VKR_05_连击次数显示调用::添加一次连击次数"); }
void UI_装备提示效果总控::触发装备效果显示(const std::string&, const std::string&, int, const std::string&) { pending("UI_装备提示效果总控::触发装备效果显示"); }
void UI_装备提示效果总控::created() {  }
void VKR_金币流获取金币代码::金币增加(engine::Vec3, int) { pending("VKR_金币流获取金币代码::金币增加"); }
void VKR_金币流获取金币代码::金币减少() { pending("VKR_金币流获取金币代码::金币减少"); }
void VKR_金币流获取金币代码::金币不足() { pending("VKR_金币流获取金币代码::金币不足"); }
void VKR_金币流获取金币代码::created() {  }
void VKR_掉血模块控制显示::玩家掉血(const std::string&, int, bool) { pending("VKR_掉血模块控制显示::玩家掉血"); }
void VKR_掉血模块控制显示::玩家显示字体(std::string) { pending("VKR_掉血模块控制显示::玩家显示字体"); }
void VKR_掉血模块控制显示::玩家恢复(int) { pending("VKR_掉血模块控制显示::玩家恢复"); }
void VKR_掉血模块控制显示::玩家中毒(int, bool) { pending("VKR_掉血模块控制显示::玩家中毒"); }
// The picture comes as a pointer that isn't followed here, so null passes like any other value.
void VKR_伤害统计单项控制::设置数据内容(const std::string&, const engine::Sprite*, int, const std::string&, float, float, int) { pending("VKR_伤害统计单项控制::设置数据内容"); }
void VKR_伤害统计单项控制::created() {  }
// Damage and healing take two floats, the seven kinds after them only one. A call moved from one
// group to the other needs its arguments changed as well.
void VKR_统计数据面板控制模块::添加伤害类型战斗数据(int, const std::string&, const std::string&, float, float, int, int) { pending("VKR_统计数据面板控制模块::添加伤害类型战斗数据"); }
void VKR_统计数据面板控制模块::添加治疗类型战斗数据(int, const std::string&, const std::string&, float, float, int, int) { pending("VKR_统计数据面板控制模块::添加治疗类型战斗数据"); }
// From here to 释加破甲战斗数据 the parameter lists are identical, so a call to the wrong kind would still
// compile; only the method's name tells them apart.
void VKR_统计数据面板控制模块::添加控制类型战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::添加控制类型战斗数据"); }
void VKR_统计数据面板控制模块::获得怒火战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::获得怒火战斗数据"); }
void VKR_统计数据面板控制模块::抵抗中毒战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::抵抗中毒战斗数据"); }
void VKR_统计数据面板控制模块::获得护甲战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::获得护甲战斗数据"); }
void VKR_统计数据面板控制模块::释加寒霜战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::释加寒霜战斗数据"); }
void VKR_统计数据面板控制模块::释加中毒战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::释加中毒战斗数据"); }
void VKR_统计数据面板控制模块::释加破甲战斗数据(int, const std::string&, const std::string&, float, int, int) { pending("VKR_统计数据面板控制模块::释加破甲战斗数据"); }
// Changes no field: what a panel holds before the call it still holds after it. The same goes for
// 战斗数据初始化.
void VKR_统计数据面板控制模块::清空当前所有数据() { pending("VKR_统计数据面板控制模块::清空当前所有数据"); }
void VKR_统计数据面板控制模块::战斗数据初始化() { pending("VKR_统计数据面板控制模块::战斗数据初始化"); }
void VKR_统计数据面板控制模块::点击数据统计界面展开() { pending("VKR_统计数据面板控制模块::点击数据统计界面展开"); }
void VKR_统计数据面板控制模块::关闭数据持续统计功能() { pending("VKR_统计数据面板控制模块::关闭数据持续统计功能"); }
void VKR_统计数据面板控制模块::设置获得统计内容几(int) { pending("VKR_统计数据面板控制模块::设置获得统计内容几"); }
void VKR_统计数据面板控制模块::刷新数据内容(int) { pending("VKR_统计数据面板控制模块::刷新数据内容"); }
void VKR_外部统计总控制::统计点击位置几(int) { pending("VKR_外部统计总控制::统计点击位置几"); }
// The "or" within the name is no operator. The compiler takes the longest run of identifier
// characters as one token, and only a free-standing "or" means ||.
void VKR_外部统计总控制::数值or状态切换() { pending("VKR_外部统计总控制::数值or状态切换"); }
void VKR_外部统计总控制::设置为正常数值显示() { pending("VKR_外部统计总控制::设置为正常数值显示"); }
void VKR_外部统计总控制::created() {  }
// The player's number isn't used as an index here, so it meets no range check.
void VKR_05_统计一行列表::设置为玩家几信息(int, bool) { pending("VKR_05_统计一行列表::设置为玩家几信息"); }
void VKR_05_统计一行列表::点击命数图片() { pending("VKR_05_统计一行列表::点击命数图片"); }
void VKR_05_统计一行列表::点击自身装备几(int) { pending("VKR_05_统计一行列表::点击自身装备几"); }
void VKR_05_统计一行列表::点击自身遗物几(int) { pending("VKR_05_统计一行列表::点击自身遗物几"); }
void VKR_05_统计一行列表::created() {  }
// The emptied state has a method of its own below, so a caller need not pass a null picture to get
// it.
void VKR_05_统计流派显示卡单列::设置图片为(const engine::Sprite*, int, bool, int) { pending("VKR_05_统计流派显示卡单列::设置图片为"); }
void VKR_05_统计流派显示卡单列::设置为空() { pending("VKR_05_统计流派显示卡单列::设置为空"); }
void VKR_05_统计流派显示总控::初始当前第一个角色流派情况() { pending("VKR_05_统计流派显示总控::初始当前第一个角色流派情况"); }
void VKR_05_统计流派显示总控::点击位置几角色(int) { pending("VKR_05_统计流派显示总控::点击位置几角色"); }
void VKR_05_统计流派显示总控::created() {  }
// Opening and the three tab clicks that follow are independent here: none calls another or keeps
// which tab is chosen, so their order doesn't matter.
void VKR_05_统计面板总控制::首次展开统计面板() { pending("VKR_05_统计面板总控制::首次展开统计面板"); }
void VKR_05_统计面板总控制::点击玩家数据() { pending("VKR_05_统计面板总控制::点击玩家数据"); }
void VKR_05_统计面板总控制::点击流派显示() { pending("VKR_05_统计面板总控制::点击流派显示"); }
void VKR_05_统计面板总控制::点击历史信息() { pending("VKR_05_统计面板总控制::点击历史信息"); }
// Sets no click handlers, so creating the panel doesn't connect its tabs to the methods above.
void VKR_05_统计面板总控制::created() {  }
