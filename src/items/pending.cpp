// Declared, not built yet.

#include "items/item_cells.h"
#include "items/items_pages.h"
#include "engine/pending.h"

using engine::pending;

// clang-format off
void VKR_装备名称简介图片调用::初始化装备遗物名称() { pending("VKR_装备名称简介图片调用::初始化装备遗物名称"); }
// The braces become a null pointer here, whatever the two numbers are, so a caller that gets
// control back has to test the picture before reading through it. The parameters have no names
// because the body doesn't read them; their types alone keep the signature equal to the
// declaration.
const engine::Sprite* VKR_装备名称简介图片调用::装备图片返回(int, int) const { pending("VKR_装备名称简介图片调用::装备图片返回"); return {}; }
// For a string the same braces build an empty one. It is returned by value, so the caller owns it.
std::string VKR_装备名称简介图片调用::返回装备名称(int, int) const { pending("VKR_装备名称简介图片调用::返回装备名称"); return {}; }
std::string VKR_装备名称简介图片调用::返回装备简介(int, int) const { pending("VKR_装备名称简介图片调用::返回装备简介"); return {}; }
// The length of three is part of the return type, so a caller may index 0 to 2 and no further.
engine::Array<std::string, 3> VKR_装备名称简介图片调用::返回装备属性(int, int) const { pending("VKR_装备名称简介图片调用::返回装备属性"); return {}; }
// Braces for an int give 0. The item table marks an item without a school by -1, so this 0 must
// not be read as "none".
int VKR_装备名称简介图片调用::返回装备流派(int, int) const { pending("VKR_装备名称简介图片调用::返回装备流派"); return {}; }
const engine::Sprite* VKR_装备名称简介图片调用::遗物图片返回(int, int) const { pending("VKR_装备名称简介图片调用::遗物图片返回"); return {}; }
std::string VKR_装备名称简介图片调用::返回遗物名称(int, int) const { pending("VKR_装备名称简介图片调用::返回遗物名称"); return {}; }
std::string VKR_装备名称简介图片调用::返回遗物简介(int, int) const { pending("VKR_装备名称简介图片调用::返回遗物简介"); return {}; }
const engine::Sprite* VKR_装备名称简介图片调用::鼠鼠图片返回(int, int) const { pending("VKR_装备名称简介图片调用::鼠鼠图片返回"); return {}; }
std::string VKR_装备名称简介图片调用::返回鼠鼠名称(int, int) const { pending("VKR_装备名称简介图片调用::返回鼠鼠名称"); return {}; }
std::string VKR_装备名称简介图片调用::返回鼠鼠简介(int, int) const { pending("VKR_装备名称简介图片调用::返回鼠鼠简介"); return {}; }
// The text handed to pending repeats the qualified name by hand. The compiler doesn't compare the
// two, so renaming a method means changing its string as well.
void VKR_装备名称简介图片调用::started() { pending("VKR_装备名称简介图片调用::started"); }
void VKR_图鉴_装备展示::设置装备显示(int, int, bool) { pending("VKR_图鉴_装备展示::设置装备显示"); }
void VKR_图鉴_装备展示::点击了自己() { pending("VKR_图鉴_装备展示::点击了自己"); }
void VKR_图鉴_装备展示::created() { pending("VKR_图鉴_装备展示::created"); }
void VKR_图鉴_遗物展示::设置遗物显示(int, int, bool) { pending("VKR_图鉴_遗物展示::设置遗物显示"); }
void VKR_图鉴_遗物展示::设置鼠鼠模式遗物显示(int, int) { pending("VKR_图鉴_遗物展示::设置鼠鼠模式遗物显示"); }
void VKR_图鉴_遗物展示::点击了自己() { pending("VKR_图鉴_遗物展示::点击了自己"); }
void VKR_图鉴_遗物展示::created() { pending("VKR_图鉴_遗物展示::created"); }
void VKR_05_装备遗迹单独显示栏::点击设置装备或遗物内容(const std::string&, int, int, const std::string&, int) { pending("VKR_05_装备遗迹单独显示栏::点击设置装备或遗物内容"); }
void VKR_05_装备遗迹单独显示栏::点击提交建议(int) { pending("VKR_05_装备遗迹单独显示栏::点击提交建议"); }
void VKR_05_装备遗迹单独显示栏::created() { pending("VKR_05_装备遗迹单独显示栏::created"); }
void VKR_04_装备or遗迹button::设置装备(int, int) { pending("VKR_04_装备or遗迹button::设置装备"); }
void VKR_04_装备or遗迹button::设置遗物(int, int) { pending("VKR_04_装备or遗迹button::设置遗物"); }
void VKR_04_装备or遗迹button::设置鼠鼠(int, int) { pending("VKR_04_装备or遗迹button::设置鼠鼠"); }
void VKR_04_装备or遗迹商人控制::初始商人设置(const std::string&, int, bool) { pending("VKR_04_装备or遗迹商人控制::初始商人设置"); }
void VKR_04_装备or遗迹商人控制::设置为祝福商人() { pending("VKR_04_装备or遗迹商人控制::设置为祝福商人"); }
void VKR_04_装备or遗迹商人控制::重置商场内容(bool) { pending("VKR_04_装备or遗迹商人控制::重置商场内容"); }
void VKR_04_装备or遗迹商人控制::点击商人() { pending("VKR_04_装备or遗迹商人控制::点击商人"); }
void VKR_04_装备or遗迹商人控制::装备位置几(int) { pending("VKR_04_装备or遗迹商人控制::装备位置几"); }
void VKR_04_装备or遗迹商人控制::点击确认获得装备() { pending("VKR_04_装备or遗迹商人控制::点击确认获得装备"); }
void VKR_04_装备or遗迹商人控制::确定获得祝福效果() { pending("VKR_04_装备or遗迹商人控制::确定获得祝福效果"); }
void VKR_04_装备or遗迹商人控制::created() { pending("VKR_04_装备or遗迹商人控制::created"); }
void VKR_04_装备or遗迹商人控制::设置读档物品() { pending("VKR_04_装备or遗迹商人控制::设置读档物品"); }
void VKR_04_装备or遗迹商人控制::设置支援角色基础设置() { pending("VKR_04_装备or遗迹商人控制::设置支援角色基础设置"); }
void VKR_04_装备or遗迹商人控制::更新当前刷新状态() { pending("VKR_04_装备or遗迹商人控制::更新当前刷新状态"); }
void VKR_04_装备or遗迹商人控制::商人发送文字(const std::string&) { pending("VKR_04_装备or遗迹商人控制::商人发送文字"); }
void VKR_04_装备or遗迹商人控制::装备扔过去曲线() { pending("VKR_04_装备or遗迹商人控制::装备扔过去曲线"); }
// The list comes back empty whatever the arguments are, so a caller must look at its size before
// indexing.
engine::List<int> VKR_04_装备or遗迹商人控制::返回三组不同数据(const engine::List<std::string>&, int) const { pending("VKR_04_装备or遗迹商人控制::返回三组不同数据"); return {}; }
// co_return makes this a coroutine, with Routine as its return type. Without it the body would be
// a plain function that ends without returning a value, which is undefined behaviour.
engine::Routine VKR_04_装备or遗迹商人控制::延迟进场() { pending("VKR_04_装备or遗迹商人控制::延迟进场"); co_return; }
engine::Routine VKR_04_装备or遗迹商人控制::商人离开() { pending("VKR_04_装备or遗迹商人控制::商人离开"); co_return; }
engine::Routine VKR_04_装备or遗迹商人控制::延迟展示卡牌() { pending("VKR_04_装备or遗迹商人控制::延迟展示卡牌"); co_return; }
// A member that is not inline may have one definition in a program. school_choice.cpp defines this
// one and the members below it too, so the two files can't be linked into the same program.
void VKR_遗迹内点击框框::设置流派信息(int, const std::string&, int) { pending("VKR_遗迹内点击框框::设置流派信息"); }
void VKR_遗物_祝福_替换通用代码::出现白桦树给出选择() { pending("VKR_遗物_祝福_替换通用代码::出现白桦树给出选择"); }
void VKR_遗物_祝福_替换通用代码::当前是第四回合展示祝福内容() { pending("VKR_遗物_祝福_替换通用代码::当前是第四回合展示祝福内容"); }
void VKR_遗物_祝福_替换通用代码::展开全部流派初始状态到变化选择() { pending("VKR_遗物_祝福_替换通用代码::展开全部流派初始状态到变化选择"); }
void VKR_遗物_祝福_替换通用代码::祝福法盘(int) { pending("VKR_遗物_祝福_替换通用代码::祝福法盘"); }
void VKR_遗物_祝福_替换通用代码::流派秘笈(int) { pending("VKR_遗物_祝福_替换通用代码::流派秘笈"); }
void VKR_遗物_祝福_替换通用代码::幸运草(int) { pending("VKR_遗物_祝福_替换通用代码::幸运草"); }
void VKR_遗物_祝福_替换通用代码::单一流派选择了位置几(int) { pending("VKR_遗物_祝福_替换通用代码::单一流派选择了位置几"); }
void VKR_遗物_祝福_替换通用代码::替换流派选择了位置几(int) { pending("VKR_遗物_祝福_替换通用代码::替换流派选择了位置几"); }
void VKR_遗物_祝福_替换通用代码::点击确认() { pending("VKR_遗物_祝福_替换通用代码::点击确认"); }
void VKR_遗物_祝福_替换通用代码::玩家点击返回查看() { pending("VKR_遗物_祝福_替换通用代码::玩家点击返回查看"); }
void VKR_遗物_祝福_替换通用代码::created() { pending("VKR_遗物_祝福_替换通用代码::created"); }
void VKR_遗物_祝福_替换通用代码::展开单一流派初始状态到变化选择(const std::string&, int) { pending("VKR_遗物_祝福_替换通用代码::展开单一流派初始状态到变化选择"); }
void VKR_遗物_祝福_替换通用代码::按钮初始状态() { pending("VKR_遗物_祝福_替换通用代码::按钮初始状态"); }
void VKR_遗物_祝福_替换通用代码::展开可以选择按钮() { pending("VKR_遗物_祝福_替换通用代码::展开可以选择按钮"); }
