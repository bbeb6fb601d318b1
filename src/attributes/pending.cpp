// Declared, not built yet.
#include "engine/pending.h"
#include "attributes/hero_texts.h"
#include "attributes/school_badge.h"
#include "attributes/school_bar.h"
#include "attributes/school_card_line.h"
#include "attributes/talent_panel.h"

using engine::pending;

const engine::Sprite* VKR_角色技能图标调用::图片返回(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::图片返回");
    return {};
}
std::string VKR_角色技能图标调用::返回技能名称(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::返回技能名称");
    return {};
}
std::string VKR_角色技能图标调用::技能简介解释返回(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::技能简介解释返回");
    return {};
}
std::string VKR_角色技能图标调用::技能解释返回(std::string_view, int, float) const
{
    pending("VKR_角色技能图标调用::技能解释返回");
    return {};
}
std::string VKR_角色技能图标调用::特殊召唤解释返回(std::string_view) const
{
    pending("VKR_角色技能图标调用::特殊召唤解释返回");
    return {};
}
std::string VKR_角色天赋树内容调用::天赋树内容返回(std::string_view, int, int) const
{
    pending("VKR_角色天赋树内容调用::天赋树内容返回");
    return {};
}
void VKR_流派设置通用::设置流派显示(int) { pending("VKR_流派设置通用::设置流派显示"); }
void VKR_流派设置通用::设置玩家数据流派单独显示数值(int) { pending("VKR_流派设置通用::设置玩家数据流派单独显示数值"); }
void 流派等级栏位::设置流派显示(int) { pending("流派等级栏位::设置流派显示"); }
void 流派等级栏位::设置流派当前经验值(int) { pending("流派等级栏位::设置流派当前经验值"); }
void 流派等级栏位::强制设置流派经验(int) { pending("流派等级栏位::强制设置流派经验"); }
void 流派等级栏位::设置遗物状态(bool, const std::string&, const engine::Sprite*) { pending("流派等级栏位::设置遗物状态"); }
void 流派等级栏位::删除所有遗物状态() { pending("流派等级栏位::删除所有遗物状态"); }
void 流派等级栏位::点击流派显示所有已获得流派卡等级() { pending("流派等级栏位::点击流派显示所有已获得流派卡等级"); }
void 流派等级栏位::created() {}
void VKR_流派控制总控::初始设置流派状态显示(const engine::Array<int, 8>&) { pending("VKR_流派控制总控::初始设置流派状态显示"); }
void VKR_流派控制总控::初始化遗物设计() { pending("VKR_流派控制总控::初始化遗物设计"); }
void VKR_流派控制总控::清空所有遗物状态() { pending("VKR_流派控制总控::清空所有遗物状态"); }
void VKR_流派控制总控::玩家获得卡牌流派等级提升(int, int, int) { pending("VKR_流派控制总控::玩家获得卡牌流派等级提升"); }
void VKR_流派控制总控::添加玩家遗迹效果展示(int, const std::string&, int) { pending("VKR_流派控制总控::添加玩家遗迹效果展示"); }
void VKR_流派控制总控::删除其他位置玩家遗迹效果(int, int, int, const std::string&)
{
    pending("VKR_流派控制总控::删除其他位置玩家遗迹效果");
}
void VKR_流派控制总控::设置读档经验控制(const engine::Array<int, 16>&) { pending("VKR_流派控制总控::设置读档经验控制"); }
void VKR_流派控制总控::设置单个流派经验等级更新(int, int) { pending("VKR_流派控制总控::设置单个流派经验等级更新"); }
void VKR_流派控制总控::退回显示流派经验值(int) { pending("VKR_流派控制总控::退回显示流派经验值"); }
void VKR_流派控制总控::整理流派卡牌显示顺序() { pending("VKR_流派控制总控::整理流派卡牌显示顺序"); }
void VKR_流派控制总控::设置流派几为祈愿流派(int) { pending("VKR_流派控制总控::设置流派几为祈愿流派"); }
void VKR_流派控制总控::设置所有流派祈福清除(int) { pending("VKR_流派控制总控::设置所有流派祈福清除"); }
void VKR_流派控制总控::设置流派几为转化流派(int, int) { pending("VKR_流派控制总控::设置流派几为转化流派"); }
void VKR_流派控制总控::设置所有流派转化清除(int, int) { pending("VKR_流派控制总控::设置所有流派转化清除"); }
void VKR_流派控制总控::隐藏显示流派显示(bool) { pending("VKR_流派控制总控::隐藏显示流派显示"); }
void VKR_流派控制总控::created() {}
void VKR_流派等级名称图标显示控制::设置流派显示内容(const engine::Sprite*, std::string, int, int, std::string)
{
    pending("VKR_流派等级名称图标显示控制::设置流派显示内容");
}
void VKR_流派等级名称图标显示控制::点击伸展显示具体内容() { pending("VKR_流派等级名称图标显示控制::点击伸展显示具体内容"); }
void VKR_流派等级名称图标显示控制::点击了自己() { pending("VKR_流派等级名称图标显示控制::点击了自己"); }
void VKR_流派等级名称图标显示控制::created() {}
void VKR_流派技能滑动控制模块::按下(engine::Vec2) { pending("VKR_流派技能滑动控制模块::按下"); }
void VKR_流派技能滑动控制模块::拖动(engine::Vec2) { pending("VKR_流派技能滑动控制模块::拖动"); }
void VKR_流派技能滑动控制模块::created() {}
void VKR_天赋树情况设置调用::玩家天赋状态初始设置(int, int, int, int, int)
{
    pending("VKR_天赋树情况设置调用::玩家天赋状态初始设置");
}
void VKR_天赋树情况设置调用::设置该角色天赋状态() { pending("VKR_天赋树情况设置调用::设置该角色天赋状态"); }
void VKR_天赋树情况设置调用::点击左侧天赋选择() { pending("VKR_天赋树情况设置调用::点击左侧天赋选择"); }
void VKR_天赋树情况设置调用::点击右侧天赋选择() { pending("VKR_天赋树情况设置调用::点击右侧天赋选择"); }
void VKR_天赋树情况设置调用::点击展开天赋界面() { pending("VKR_天赋树情况设置调用::点击展开天赋界面"); }
void VKR_天赋树情况设置调用::关闭天赋界面() { pending("VKR_天赋树情况设置调用::关闭天赋界面"); }
void VKR_天赋树情况设置调用::created() {}
