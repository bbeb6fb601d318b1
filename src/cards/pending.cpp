// Declared, not built yet.

#include "cards/cards_pages.h"
#include "engine/pending.h"

using engine::pending;

// clang-format off
void VKR_卡牌名称及简介返回::初始化卡牌名称() { pending("VKR_卡牌名称及简介返回::初始化卡牌名称"); }
std::string VKR_卡牌名称及简介返回::_返回名称(int, int) const { pending("VKR_卡牌名称及简介返回::_返回名称"); return {}; }
const engine::Sprite* VKR_卡牌名称及简介返回::_返回技能图片(int, int) const { pending("VKR_卡牌名称及简介返回::_返回技能图片"); return {}; }
std::string VKR_卡牌名称及简介返回::_返回流派名称(int) const { pending("VKR_卡牌名称及简介返回::_返回流派名称"); return {}; }
std::string VKR_卡牌名称及简介返回::_返回技能介绍(int, int, int) const { pending("VKR_卡牌名称及简介返回::_返回技能介绍"); return {}; }
std::string VKR_卡牌名称及简介返回::返回流派整体内容(int, int) const { pending("VKR_卡牌名称及简介返回::返回流派整体内容"); return {}; }
std::string VKR_卡牌名称及简介返回::返回图鉴流派提示词(int) const { pending("VKR_卡牌名称及简介返回::返回图鉴流派提示词"); return {}; }
std::string VKR_卡牌名称及简介返回::返回图鉴第二提示词(int) const { pending("VKR_卡牌名称及简介返回::返回图鉴第二提示词"); return {}; }
void VKR_卡牌名称及简介返回::started() { pending("VKR_卡牌名称及简介返回::started"); }
void VKR_发牌总控代码::战斗最初开始初始化(bool, const engine::List<int>&, const engine::List<int>&) { pending("VKR_发牌总控代码::战斗最初开始初始化"); }
void VKR_发牌总控代码::擂台赛初始化() { pending("VKR_发牌总控代码::擂台赛初始化"); }
void VKR_发牌总控代码::初始所有玩家的卡牌字典() { pending("VKR_发牌总控代码::初始所有玩家的卡牌字典"); }
void VKR_发牌总控代码::初始化卡牌数量(const engine::Array<int, 8>&) { pending("VKR_发牌总控代码::初始化卡牌数量"); }
void VKR_发牌总控代码::剩余卡牌数据统计() { pending("VKR_发牌总控代码::剩余卡牌数据统计"); }
void VKR_发牌总控代码::更新GM统计数据() { pending("VKR_发牌总控代码::更新GM统计数据"); }
int VKR_发牌总控代码::返回玩家该张卡牌的技能等级(int, 卡牌字典) const { pending("VKR_发牌总控代码::返回玩家该张卡牌的技能等级"); return {}; }
卡牌字典 VKR_发牌总控代码::获取当前随机卡(bool, int, int, bool) { pending("VKR_发牌总控代码::获取当前随机卡"); return {}; }
卡牌字典 VKR_发牌总控代码::玩家几随机获得技能(int, int) { pending("VKR_发牌总控代码::玩家几随机获得技能"); return {}; }
卡牌字典 VKR_发牌总控代码::获得单一流派可以获得卡牌(int, int) { pending("VKR_发牌总控代码::获得单一流派可以获得卡牌"); return {}; }
void VKR_发牌总控代码::获取卡牌技能并且提升流派等级(卡牌字典, const std::string&, int) { pending("VKR_发牌总控代码::获取卡牌技能并且提升流派等级"); }
void VKR_发牌总控代码::玩家免费获得卡牌(int, int, int) { pending("VKR_发牌总控代码::玩家免费获得卡牌"); }
void VKR_发牌总控代码::退还卡牌到牌库(int, int) { pending("VKR_发牌总控代码::退还卡牌到牌库"); }
void VKR_发牌总控代码::玩家卡牌存储(int, int, 卡牌字典) { pending("VKR_发牌总控代码::玩家卡牌存储"); }
void VKR_发牌总控代码::刷新金币和利息(int, bool) { pending("VKR_发牌总控代码::刷新金币和利息"); }
void VKR_发牌总控代码::设置刷新金币数值() { pending("VKR_发牌总控代码::设置刷新金币数值"); }
void VKR_发牌总控代码::更新刷新和随机刷新功能字体颜色等() { pending("VKR_发牌总控代码::更新刷新和随机刷新功能字体颜色等"); }
void VKR_发牌总控代码::设置刷新价格(int) { pending("VKR_发牌总控代码::设置刷新价格"); }
void VKR_发牌总控代码::刷新状态调整() { pending("VKR_发牌总控代码::刷新状态调整"); }
void VKR_发牌总控代码::点击20刷新卡牌() { pending("VKR_发牌总控代码::点击20刷新卡牌"); }
void VKR_发牌总控代码::点击100随机获得卡牌() { pending("VKR_发牌总控代码::点击100随机获得卡牌"); }
void VKR_发牌总控代码::点击锁定当前卡牌() { pending("VKR_发牌总控代码::点击锁定当前卡牌"); }
void VKR_发牌总控代码::鼠鼠模式点击刷新() { pending("VKR_发牌总控代码::鼠鼠模式点击刷新"); }
void VKR_发牌总控代码::每回合免费刷新卡牌() { pending("VKR_发牌总控代码::每回合免费刷新卡牌"); }
engine::Routine VKR_发牌总控代码::获得七星遗宝() { pending("VKR_发牌总控代码::获得七星遗宝"); co_return; }
engine::Routine VKR_发牌总控代码::获得七星遗宝2() { pending("VKR_发牌总控代码::获得七星遗宝2"); co_return; }
engine::Routine VKR_发牌总控代码::获得七星遗宝3() { pending("VKR_发牌总控代码::获得七星遗宝3"); co_return; }
void VKR_发牌总控代码::设置成OB视角卡牌显示() { pending("VKR_发牌总控代码::设置成OB视角卡牌显示"); }
void VKR_发牌总控代码::设置成正常玩家视角卡牌显示() { pending("VKR_发牌总控代码::设置成正常玩家视角卡牌显示"); }
void VKR_发牌总控代码::测试依次显示卡牌() { pending("VKR_发牌总控代码::测试依次显示卡牌"); }
void VKR_发牌总控代码::测试增加金币() { pending("VKR_发牌总控代码::测试增加金币"); }
void VKR_发牌总控代码::测试清空卡牌() { pending("VKR_发牌总控代码::测试清空卡牌"); }
void VKR_发牌总控代码::判断玩家等级及提升判定(int) { pending("VKR_发牌总控代码::判断玩家等级及提升判定"); }
void VKR_发牌总控代码::点击卡牌位置几(int) { pending("VKR_发牌总控代码::点击卡牌位置几"); }
void VKR_发牌总控代码::created() { pending("VKR_发牌总控代码::created"); }
卡牌字典 VKR_发牌总控代码::计算玩家几抽卡数字空间(int, bool, float, float, int) { pending("VKR_发牌总控代码::计算玩家几抽卡数字空间"); return {}; }
void VKR_发牌总控代码::从卡牌里删除卡牌(int, int, bool, int) { pending("VKR_发牌总控代码::从卡牌里删除卡牌"); }
void VKR_发牌总控代码::减少免费刷新次数() { pending("VKR_发牌总控代码::减少免费刷新次数"); }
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
void VKR_获得技能卡牌控制::设置成空卡牌状态() { pending("VKR_获得技能卡牌控制::设置成空卡牌状态"); }
void VKR_获得技能卡牌控制::已售馨显示() { pending("VKR_获得技能卡牌控制::已售馨显示"); }
void VKR_获得技能卡牌控制::已售馨隐藏() { pending("VKR_获得技能卡牌控制::已售馨隐藏"); }
void VKR_获得技能卡牌控制::点击卡牌获得技能() { pending("VKR_获得技能卡牌控制::点击卡牌获得技能"); }
engine::Routine VKR_获得技能卡牌控制::延迟可以购买() { pending("VKR_获得技能卡牌控制::延迟可以购买"); co_return; }
void VKR_获得技能卡牌控制::created() { pending("VKR_获得技能卡牌控制::created"); }
void VKR_获得技能卡牌控制::触发购买卡牌触发赌赌赌机制() { pending("VKR_获得技能卡牌控制::触发购买卡牌触发赌赌赌机制"); }
void VKR_卡牌展开模块控制::设置成三张卡牌选择() { pending("VKR_卡牌展开模块控制::设置成三张卡牌选择"); }
void VKR_卡牌展开模块控制::设置成四张卡牌选择() { pending("VKR_卡牌展开模块控制::设置成四张卡牌选择"); }
void VKR_卡牌展开模块控制::点击卡牌展开() { pending("VKR_卡牌展开模块控制::点击卡牌展开"); }
void VKR_卡牌展开模块控制::点击数据统计() { pending("VKR_卡牌展开模块控制::点击数据统计"); }
void VKR_卡牌展开模块控制::隐藏数据统计() { pending("VKR_卡牌展开模块控制::隐藏数据统计"); }
void VKR_卡牌展开模块控制::点击隐藏or展开显示() { pending("VKR_卡牌展开模块控制::点击隐藏or展开显示"); }
void VKR_卡牌展开模块控制::隐藏卡牌获取显示() { pending("VKR_卡牌展开模块控制::隐藏卡牌获取显示"); }
void VKR_卡牌展开模块控制::显示卡牌获取显示() { pending("VKR_卡牌展开模块控制::显示卡牌获取显示"); }
void VKR_卡牌展开模块控制::外部点击卡牌界面() { pending("VKR_卡牌展开模块控制::外部点击卡牌界面"); }
void VKR_卡牌展开模块控制::点击抖动卡牌(bool) { pending("VKR_卡牌展开模块控制::点击抖动卡牌"); }
void VKR_卡牌展开模块控制::抖动卡牌显示传奇卡() { pending("VKR_卡牌展开模块控制::抖动卡牌显示传奇卡"); }
void VKR_卡牌展开模块控制::原地刷新卡牌() { pending("VKR_卡牌展开模块控制::原地刷新卡牌"); }
void VKR_卡牌展开模块控制::判断是否全部售馨() { pending("VKR_卡牌展开模块控制::判断是否全部售馨"); }
void VKR_卡牌展开模块控制::刷新价格判定() { pending("VKR_卡牌展开模块控制::刷新价格判定"); }
void VKR_卡牌展开模块控制::所有卡牌设置为空() { pending("VKR_卡牌展开模块控制::所有卡牌设置为空"); }
void VKR_卡牌展开模块控制::读档卡牌状态() { pending("VKR_卡牌展开模块控制::读档卡牌状态"); }
void VKR_卡牌展开模块控制::触发点灵成金() { pending("VKR_卡牌展开模块控制::触发点灵成金"); }
void VKR_卡牌展开模块控制::created() { pending("VKR_卡牌展开模块控制::created"); }
