// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/controller.h"
#include "match/resume_dialog.h"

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
