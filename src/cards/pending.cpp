// Declared, not built yet.

#include "engine/pending.h"
#include "cards/cards_pages.h"

using engine::pending;

// clang-format off
void VKR_获得流派卡等级显示等::设置显示该流派获得卡(int, bool) { pending("VKR_获得流派卡等级显示等::设置显示该流派获得卡"); }
void VKR_获得流派卡等级显示等::点击关闭显示窗口() { pending("VKR_获得流派卡等级显示等::点击关闭显示窗口"); }
void VKR_获得流派卡等级显示等::点击常规or简化button() { pending("VKR_获得流派卡等级显示等::点击常规or简化button"); }
void VKR_获得流派卡等级显示等::created() { pending("VKR_获得流派卡等级显示等::created"); }
void VKR_获得流派卡等级显示等::点击开启显示窗口() { pending("VKR_获得流派卡等级显示等::点击开启显示窗口"); }
void VKR_获得流派卡等级显示等::设置常规显示() { pending("VKR_获得流派卡等级显示等::设置常规显示"); }
void VKR_获得流派卡等级显示等::设置简化显示() { pending("VKR_获得流派卡等级显示等::设置简化显示"); }
void VKR_获得技能卡牌控制::显示卡牌(int, int, int) { pending("VKR_获得技能卡牌控制::显示卡牌"); }
void VKR_获得技能卡牌控制::刷新卡牌(int, int, int) { pending("VKR_获得技能卡牌控制::刷新卡牌"); }
void VKR_获得技能卡牌控制::刷新费用显示等(int) { pending("VKR_获得技能卡牌控制::刷新费用显示等"); }
void VKR_获得技能卡牌控制::设置为简化模式显示() { pending("VKR_获得技能卡牌控制::设置为简化模式显示"); }
void VKR_获得技能卡牌控制::设置为正常模式显示() { pending("VKR_获得技能卡牌控制::设置为正常模式显示"); }
// 测试清空卡牌 calls this for the active places of the row only.
void VKR_获得技能卡牌控制::设置成空卡牌状态() { pending("VKR_获得技能卡牌控制::设置成空卡牌状态"); }
void VKR_获得技能卡牌控制::已售馨显示() { pending("VKR_获得技能卡牌控制::已售馨显示"); }
void VKR_获得技能卡牌控制::已售馨隐藏() { pending("VKR_获得技能卡牌控制::已售馨隐藏"); }
void VKR_获得技能卡牌控制::点击卡牌获得技能() { pending("VKR_获得技能卡牌控制::点击卡牌获得技能"); }
// The co_return makes this a coroutine. Without it the function would be an ordinary one that ends
// without returning its Routine.
engine::Routine VKR_获得技能卡牌控制::延迟可以购买() { pending("VKR_获得技能卡牌控制::延迟可以购买"); co_return; }
void VKR_获得技能卡牌控制::created() { pending("VKR_获得技能卡牌控制::created"); }
void VKR_获得技能卡牌控制::触发购买卡牌触发赌赌赌机制() { pending("VKR_获得技能卡牌控制::触发购买卡牌触发赌赌赌机制"); }
// 战斗最初开始初始化 calls this last, and 显示状态 calls it for any 出售张数 other than 4.
void VKR_卡牌展开模块控制::设置成三张卡牌选择() { pending("VKR_卡牌展开模块控制::设置成三张卡牌选择"); }
// 显示状态 reaches this only when 出售张数 is 4.
void VKR_卡牌展开模块控制::设置成四张卡牌选择() { pending("VKR_卡牌展开模块控制::设置成四张卡牌选择"); }
void VKR_卡牌展开模块控制::点击卡牌展开() { pending("VKR_卡牌展开模块控制::点击卡牌展开"); }
void VKR_卡牌展开模块控制::点击数据统计() { pending("VKR_卡牌展开模块控制::点击数据统计"); }
void VKR_卡牌展开模块控制::隐藏数据统计() { pending("VKR_卡牌展开模块控制::隐藏数据统计"); }
void VKR_卡牌展开模块控制::点击隐藏or展开显示() { pending("VKR_卡牌展开模块控制::点击隐藏or展开显示"); }
void VKR_卡牌展开模块控制::隐藏卡牌获取显示() { pending("VKR_卡牌展开模块控制::隐藏卡牌获取显示"); }
void VKR_卡牌展开模块控制::显示卡牌获取显示() { pending("VKR_卡牌展开模块控制::显示卡牌获取显示"); }
void VKR_卡牌展开模块控制::外部点击卡牌界面() { pending("VKR_卡牌展开模块控制::外部点击卡牌界面"); }
// The refresh and random buttons call this with true once their price has been dealt with, and
// 每回合免费刷新卡牌 does so without a price.
void VKR_卡牌展开模块控制::点击抖动卡牌(bool) { pending("VKR_卡牌展开模块控制::点击抖动卡牌"); }
void VKR_卡牌展开模块控制::抖动卡牌显示传奇卡() { pending("VKR_卡牌展开模块控制::抖动卡牌显示传奇卡"); }
void VKR_卡牌展开模块控制::原地刷新卡牌() { pending("VKR_卡牌展开模块控制::原地刷新卡牌"); }
void VKR_卡牌展开模块控制::判断是否全部售馨() { pending("VKR_卡牌展开模块控制::判断是否全部售馨"); }
// Called at the start of 更新刷新和随机刷新功能字体颜色等, before the two buttons get their colours.
void VKR_卡牌展开模块控制::刷新价格判定() { pending("VKR_卡牌展开模块控制::刷新价格判定"); }
void VKR_卡牌展开模块控制::所有卡牌设置为空() { pending("VKR_卡牌展开模块控制::所有卡牌设置为空"); }
// 显示状态 calls this after it has chosen between three and four cards.
void VKR_卡牌展开模块控制::读档卡牌状态() { pending("VKR_卡牌展开模块控制::读档卡牌状态"); }
void VKR_卡牌展开模块控制::触发点灵成金() { pending("VKR_卡牌展开模块控制::触发点灵成金"); }
void VKR_卡牌展开模块控制::created() { pending("VKR_卡牌展开模块控制::created"); }
