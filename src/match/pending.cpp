// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/controller.h"
#include "match/battle_clock.h"
#include "match/ready_button.h"
#include "match/resume_dialog.h"

void VKR_角色属性总控::玩家点击进入游戏(bool) { engine::pending("VKR_角色属性总控::玩家点击进入游戏"); }
void VKR_角色属性总控::玩家进入选人画面读档() { engine::pending("VKR_角色属性总控::玩家进入选人画面读档"); }
void VKR_角色属性总控::初始化祈愿转化可用流派() { engine::pending("VKR_角色属性总控::初始化祈愿转化可用流派"); }
void VKR_角色属性总控::随机AI_NPC设定() { engine::pending("VKR_角色属性总控::随机AI_NPC设定"); }
角色整局信息存储字典 VKR_角色属性总控::返回完整的NPC随机信息() { engine::pending("VKR_角色属性总控::返回完整的NPC随机信息"); return {}; }
void VKR_角色属性总控::玩家点击选择角色() { engine::pending("VKR_角色属性总控::玩家点击选择角色"); }
void VKR_角色属性总控::进入初始界面_设置初始界面(bool, int) { engine::pending("VKR_角色属性总控::进入初始界面_设置初始界面"); }
void VKR_角色属性总控::进入到战斗画面UI初始化() { engine::pending("VKR_角色属性总控::进入到战斗画面UI初始化"); }
void VKR_角色属性总控::玩家点击准备好了() { engine::pending("VKR_角色属性总控::玩家点击准备好了"); }
engine::Routine VKR_角色属性总控::延迟更新对战信息(bool) { engine::pending("VKR_角色属性总控::延迟更新对战信息"); co_return; }
void VKR_角色属性总控::玩家及AI消费判定执行(int) { engine::pending("VKR_角色属性总控::玩家及AI消费判定执行"); }
engine::List<int> VKR_角色属性总控::OL_返回匹配信息组合() { engine::pending("VKR_角色属性总控::OL_返回匹配信息组合"); return {}; }
void VKR_角色属性总控::确定组合后更新对战信息排列() { engine::pending("VKR_角色属性总控::确定组合后更新对战信息排列"); }
void VKR_角色属性总控::四个场地战斗开始(bool) { engine::pending("VKR_角色属性总控::四个场地战斗开始"); }
void VKR_角色属性总控::四个场地中间阶段数值更新(bool) { engine::pending("VKR_角色属性总控::四个场地中间阶段数值更新"); }
void VKR_角色属性总控::四个场地开始战斗控制() { engine::pending("VKR_角色属性总控::四个场地开始战斗控制"); }
void VKR_角色属性总控::点击了场地几切换界面(int) { engine::pending("VKR_角色属性总控::点击了场地几切换界面"); }
void VKR_角色属性总控::收到场地几玩家几失败(int, int) { engine::pending("VKR_角色属性总控::收到场地几玩家几失败"); }
void VKR_角色属性总控::设置本轮结束金币奖励_伤害计算_生命排序_匹配信息() { engine::pending("VKR_角色属性总控::设置本轮结束金币奖励_伤害计算_生命排序_匹配信息"); }
void VKR_角色属性总控::设置其他玩家遗物效果更新(int) { engine::pending("VKR_角色属性总控::设置其他玩家遗物效果更新"); }
void VKR_角色属性总控::设置其他玩家鼠鼠效果更新(int) { engine::pending("VKR_角色属性总控::设置其他玩家鼠鼠效果更新"); }
void VKR_角色属性总控::设置四个场地裸装PK玩家() { engine::pending("VKR_角色属性总控::设置四个场地裸装PK玩家"); }
std::string VKR_角色属性总控::翻译数字为繁体字(int) const { engine::pending("VKR_角色属性总控::翻译数字为繁体字"); return {}; }
void VKR_角色属性总控::胜利调用传递数据使用(int) { engine::pending("VKR_角色属性总控::胜利调用传递数据使用"); }
void VKR_角色属性总控::玩家点击返回主页面进行本局清算() { engine::pending("VKR_角色属性总控::玩家点击返回主页面进行本局清算"); }
void VKR_角色属性总控::恢复到主页面UI() { engine::pending("VKR_角色属性总控::恢复到主页面UI"); }
void VKR_角色属性总控::直接跳转至擂台赛界面() { engine::pending("VKR_角色属性总控::直接跳转至擂台赛界面"); }
void VKR_角色属性总控::设置为擂台模式(int) { engine::pending("VKR_角色属性总控::设置为擂台模式"); }
void VKR_角色属性总控::赌巅下一场对手开战() { engine::pending("VKR_角色属性总控::赌巅下一场对手开战"); }
engine::Routine VKR_角色属性总控::赌巅准备下一场开始() { engine::pending("VKR_角色属性总控::赌巅准备下一场开始"); co_return; }
void VKR_角色属性总控::擂台数据对战前更新一下永久提升数据(int) { engine::pending("VKR_角色属性总控::擂台数据对战前更新一下永久提升数据"); }
void VKR_角色属性总控::OL_进入选人界面设置开始(engine::List<int>) { engine::pending("VKR_角色属性总控::OL_进入选人界面设置开始"); }
void VKR_角色属性总控::设置为网络对战模式() { engine::pending("VKR_角色属性总控::设置为网络对战模式"); }
void VKR_角色属性总控::确认网络对战激烈的已经开始() { engine::pending("VKR_角色属性总控::确认网络对战激烈的已经开始"); }
void VKR_角色属性总控::重制每轮发送的信息内容() { engine::pending("VKR_角色属性总控::重制每轮发送的信息内容"); }
void VKR_角色属性总控::联网对战客户端_传递更新当前准备阶段信息(engine::List<int>) { engine::pending("VKR_角色属性总控::联网对战客户端_传递更新当前准备阶段信息"); }
void VKR_角色属性总控::联网对战_同步每回合数据(engine::List<网络_回合信息_数据传递>) { engine::pending("VKR_角色属性总控::联网对战_同步每回合数据"); }
void VKR_角色属性总控::联网对战客户端_传递更新当前所有战场生命依靠数据(engine::List<int>) { engine::pending("VKR_角色属性总控::联网对战客户端_传递更新当前所有战场生命依靠数据"); }
void VKR_角色属性总控::OL_其他玩家准备信息传回(int) { engine::pending("VKR_角色属性总控::OL_其他玩家准备信息传回"); }
void VKR_角色属性总控::OL_收到服务器信息更新8组对战数据排布(engine::List<int>, int) { engine::pending("VKR_角色属性总控::OL_收到服务器信息更新8组对战数据排布"); }
engine::Routine VKR_角色属性总控::OL_更新对战信息() { engine::pending("VKR_角色属性总控::OL_更新对战信息"); co_return; }
engine::Routine VKR_角色属性总控::OL_客户端_等待权威数据更新() { engine::pending("VKR_角色属性总控::OL_客户端_等待权威数据更新"); co_return; }

void VKR_战斗时间控制::created() { engine::pending("VKR_战斗时间控制::created"); }
void VKR_战斗时间控制::竞技场开始计时() { engine::pending("VKR_战斗时间控制::竞技场开始计时"); }
void VKR_战斗时间控制::战斗结束(bool, int) { engine::pending("VKR_战斗时间控制::战斗结束"); }
void VKR_战斗时间控制::停止读秒() { engine::pending("VKR_战斗时间控制::停止读秒"); }
void VKR_战斗时间控制::角色释放大招传递信息() { engine::pending("VKR_战斗时间控制::角色释放大招传递信息"); }
void VKR_战斗时间控制::设置场景里的裁判形象() { engine::pending("VKR_战斗时间控制::设置场景里的裁判形象"); }
void VKR_战斗时间控制::初始化竞技场场景人物设定等(const engine::Array<std::string, 28>&) { engine::pending("VKR_战斗时间控制::初始化竞技场场景人物设定等"); }
void VKR_战斗时间控制::设置场景里无裁判() { engine::pending("VKR_战斗时间控制::设置场景里无裁判"); }
void VKR_战斗时间控制::竞技场恢复到初始原状() { engine::pending("VKR_战斗时间控制::竞技场恢复到初始原状"); }
void VKR_战斗时间控制::玩家隐藏() { engine::pending("VKR_战斗时间控制::玩家隐藏"); }
void VKR_战斗时间控制::设置玩家角色入场动效() { engine::pending("VKR_战斗时间控制::设置玩家角色入场动效"); }
void VKR_战斗时间控制::设置角色离场动效() { engine::pending("VKR_战斗时间控制::设置角色离场动效"); }
engine::Routine VKR_战斗时间控制::过程动画设置() { engine::pending("VKR_战斗时间控制::过程动画设置"); co_return; }
engine::Routine VKR_战斗时间控制::召唤入场演绎() { engine::pending("VKR_战斗时间控制::召唤入场演绎"); co_return; }
engine::Routine VKR_战斗时间控制::退场演绎() { engine::pending("VKR_战斗时间控制::退场演绎"); co_return; }
engine::Routine VKR_战斗时间控制::对话内容展开() { engine::pending("VKR_战斗时间控制::对话内容展开"); co_return; }
void VKR_战斗时间控制::关于用户定义事件(const std::string&) { engine::pending("VKR_战斗时间控制::关于用户定义事件"); }
void VKR_战斗时间控制::精准计时() { engine::pending("VKR_战斗时间控制::精准计时"); }

void VKR_03_点击准备好了按住::created() { engine::pending("VKR_03_点击准备好了按住::created"); }
void VKR_03_点击准备好了按住::点击了准备好了按钮() { engine::pending("VKR_03_点击准备好了按住::点击了准备好了按钮"); }

VKR_00_记忆碎片调去界面控制::VKR_00_记忆碎片调去界面控制(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_00_记忆碎片调去界面控制::created() { engine::pending("VKR_00_记忆碎片调去界面控制::created"); }
void VKR_00_记忆碎片调去界面控制::初始数据设置(int) { engine::pending("VKR_00_记忆碎片调去界面控制::初始数据设置"); }
void VKR_00_记忆碎片调去界面控制::进入回忆碎片页面() { engine::pending("VKR_00_记忆碎片调去界面控制::进入回忆碎片页面"); }
void VKR_00_记忆碎片调去界面控制::回到主页面(bool) { engine::pending("VKR_00_记忆碎片调去界面控制::回到主页面"); }
void VKR_00_记忆碎片调去界面控制::扣分提示() { engine::pending("VKR_00_记忆碎片调去界面控制::扣分提示"); }
void VKR_00_记忆碎片调去界面控制::选择放弃排位存档() { engine::pending("VKR_00_记忆碎片调去界面控制::选择放弃排位存档"); }
void VKR_00_记忆碎片调去界面控制::删除存档() { engine::pending("VKR_00_记忆碎片调去界面控制::删除存档"); }
void VKR_00_记忆碎片调去界面控制::载入存档信息() { engine::pending("VKR_00_记忆碎片调去界面控制::载入存档信息"); }
void VKR_00_记忆碎片调去界面控制::取消放弃() { engine::pending("VKR_00_记忆碎片调去界面控制::取消放弃"); }
