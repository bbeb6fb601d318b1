// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/records.h"
#include "net/login_page.h"
#include "net/net_pages.h"
#include "net/profile.h"
#include "net/store_test_page.h"

using namespace engine;

void KX_client::OL_更新数据位置信息(const engine::List<角色整局信息存储字典>&) { pending("KX_client::OL_更新数据位置信息"); }
VKR_000_联机对战功能开发模块::VKR_000_联机对战功能开发模块(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_000_联机对战功能开发模块::初始化() { pending("VKR_000_联机对战功能开发模块::初始化"); }
void VKR_000_联机对战功能开发模块::玩家点击连接或创建服务器() { pending("VKR_000_联机对战功能开发模块::玩家点击连接或创建服务器"); }
void VKR_000_联机对战功能开发模块::返回玩家现在数量(int, bool) { pending("VKR_000_联机对战功能开发模块::返回玩家现在数量"); }
void VKR_000_联机对战功能开发模块::断开连接() { pending("VKR_000_联机对战功能开发模块::断开连接"); }
void VKR_000_联机对战功能开发模块::退出房间() { pending("VKR_000_联机对战功能开发模块::退出房间"); }
void VKR_000_联机对战功能开发模块::玩家点击确认() { pending("VKR_000_联机对战功能开发模块::玩家点击确认"); }
void VKR_000_联机对战功能开发模块::沟通服务器当前回合并返回叠加数据() { pending("VKR_000_联机对战功能开发模块::沟通服务器当前回合并返回叠加数据"); }
void VKR_000_联机对战功能开发模块::有玩家加入() { pending("VKR_000_联机对战功能开发模块::有玩家加入"); }
void VKR_000_联机对战功能开发模块::有其他玩家退出(int) { pending("VKR_000_联机对战功能开发模块::有其他玩家退出"); }
void VKR_000_联机对战功能开发模块::战斗中有玩家淘汰(int) { pending("VKR_000_联机对战功能开发模块::战斗中有玩家淘汰"); }
void VKR_000_联机对战功能开发模块::显示参与人数(int) { pending("VKR_000_联机对战功能开发模块::显示参与人数"); }
VKR_00_主页面实战::VKR_00_主页面实战(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_00_主页面实战::初始化() { pending("VKR_00_主页面实战::初始化"); }
void VKR_00_主页面实战::点击加入() { pending("VKR_00_主页面实战::点击加入"); }
void VKR_00_主页面实战::点击退出() { pending("VKR_00_主页面实战::点击退出"); }
void VKR_00_主页面实战::点击联赛状态切换() { pending("VKR_00_主页面实战::点击联赛状态切换"); }
void VKR_00_主页面实战::更新玩家人数情况(int) { pending("VKR_00_主页面实战::更新玩家人数情况"); }
bool VKR_00_主页面实战::比赛开放() const { pending("VKR_00_主页面实战::比赛开放"); return {}; }
测试_测试脚本::测试_测试脚本(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void 测试_测试脚本::started() { pending("测试_测试脚本::started"); }
void 测试_测试脚本::点击登录() { pending("测试_测试脚本::点击登录"); }
void 测试_测试脚本::点击内嵌动态() { pending("测试_测试脚本::点击内嵌动态"); }
void 测试_测试脚本::初始TAPSDK() { pending("测试_测试脚本::初始TAPSDK"); }
void 测试_测试脚本::Tap授权登录判断() { pending("测试_测试脚本::Tap授权登录判断"); }
