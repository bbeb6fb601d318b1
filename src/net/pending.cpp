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
VKR_新登陆窗口::VKR_新登陆窗口(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_新登陆窗口::返回初始页面() { pending("VKR_新登陆窗口::返回初始页面"); }
void VKR_新登陆窗口::展开提示框(const std::string&) { pending("VKR_新登陆窗口::展开提示框"); }
void VKR_新登陆窗口::关闭所有窗口动态() { pending("VKR_新登陆窗口::关闭所有窗口动态"); }
void VKR_新登陆窗口::点击进入游戏() { pending("VKR_新登陆窗口::点击进入游戏"); }
void VKR_新登陆窗口::点击账号密码注册登陆() { pending("VKR_新登陆窗口::点击账号密码注册登陆"); }
void VKR_新登陆窗口::点击手机注册() { pending("VKR_新登陆窗口::点击手机注册"); }
void VKR_新登陆窗口::点击账号注册() { pending("VKR_新登陆窗口::点击账号注册"); }
void VKR_新登陆窗口::点击taptap登录跳转() { pending("VKR_新登陆窗口::点击taptap登录跳转"); }
void VKR_新登陆窗口::点击取消() { pending("VKR_新登陆窗口::点击取消"); }
void VKR_新登陆窗口::点击协议内容() { pending("VKR_新登陆窗口::点击协议内容"); }
void VKR_新登陆窗口::玩家点击了同意协议() { pending("VKR_新登陆窗口::玩家点击了同意协议"); }
void VKR_新登陆窗口::玩家点击了拒绝协议() { pending("VKR_新登陆窗口::玩家点击了拒绝协议"); }
void VKR_新登陆窗口::获取验证码() { pending("VKR_新登陆窗口::获取验证码"); }
void VKR_新登陆窗口::点击手机注册登陆() { pending("VKR_新登陆窗口::点击手机注册登陆"); }
void VKR_新登陆窗口::点击确认() { pending("VKR_新登陆窗口::点击确认"); }
bool VKR_新登陆窗口::判断手机号是否正确(const std::string&) { pending("VKR_新登陆窗口::判断手机号是否正确"); return {}; }
bool VKR_新登陆窗口::判断验证码规范问题(const std::string&) { pending("VKR_新登陆窗口::判断验证码规范问题"); return {}; }
std::string VKR_新登陆窗口::生成随机加密密码(int) { pending("VKR_新登陆窗口::生成随机加密密码"); return {}; }
bool VKR_新登陆窗口::已同意协议() { pending("VKR_新登陆窗口::已同意协议"); return {}; }
void VKR_新登陆窗口::显示页面(int, engine::Vec2) { pending("VKR_新登陆窗口::显示页面"); }
void VKR_新登陆窗口::判断协议已读完() { pending("VKR_新登陆窗口::判断协议已读完"); }
Routine VKR_新登陆窗口::延迟点击验证码() { pending("VKR_新登陆窗口::延迟点击验证码"); co_return; }
Routine VKR_新登陆窗口::提示框延迟关闭() { pending("VKR_新登陆窗口::提示框延迟关闭"); co_return; }
VKR_游戏登录页面UI_NEW::VKR_游戏登录页面UI_NEW(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_游戏登录页面UI_NEW::started() { pending("VKR_游戏登录页面UI_NEW::started"); }
void VKR_游戏登录页面UI_NEW::校验账号密码成功登陆() { pending("VKR_游戏登录页面UI_NEW::校验账号密码成功登陆"); }
void VKR_游戏登录页面UI_NEW::校验账号密码失败() { pending("VKR_游戏登录页面UI_NEW::校验账号密码失败"); }
void VKR_游戏登录页面UI_NEW::服务器返回验证码错误() { pending("VKR_游戏登录页面UI_NEW::服务器返回验证码错误"); }
void VKR_游戏登录页面UI_NEW::点击主页面任意按钮进入游戏() { pending("VKR_游戏登录页面UI_NEW::点击主页面任意按钮进入游戏"); }
void VKR_游戏登录页面UI_NEW::玩家点击tap登录() { pending("VKR_游戏登录页面UI_NEW::玩家点击tap登录"); }
void VKR_游戏登录页面UI_NEW::点击取消() { pending("VKR_游戏登录页面UI_NEW::点击取消"); }
void VKR_游戏登录页面UI_NEW::登出taptap() { pending("VKR_游戏登录页面UI_NEW::登出taptap"); }
void VKR_游戏登录页面UI_NEW::点击清除已存储账号() { pending("VKR_游戏登录页面UI_NEW::点击清除已存储账号"); }
void VKR_游戏登录页面UI_NEW::数值变更(int) { pending("VKR_游戏登录页面UI_NEW::数值变更"); }
void VKR_游戏登录页面UI_NEW::展开成就页面() { pending("VKR_游戏登录页面UI_NEW::展开成就页面"); }
void VKR_游戏登录页面UI_NEW::玩家点击评论游戏() { pending("VKR_游戏登录页面UI_NEW::玩家点击评论游戏"); }
void VKR_游戏登录页面UI_NEW::玩家点击分享精彩时刻(const std::string&) { pending("VKR_游戏登录页面UI_NEW::玩家点击分享精彩时刻"); }
void VKR_游戏登录页面UI_NEW::玩家点击进入tap社区() { pending("VKR_游戏登录页面UI_NEW::玩家点击进入tap社区"); }
void VKR_游戏登录页面UI_NEW::每3分钟运行一次() { pending("VKR_游戏登录页面UI_NEW::每3分钟运行一次"); }
Routine VKR_游戏登录页面UI_NEW::启动() { pending("VKR_游戏登录页面UI_NEW::启动"); co_return; }
Routine VKR_游戏登录页面UI_NEW::等待一秒() { pending("VKR_游戏登录页面UI_NEW::等待一秒"); co_return; }
void VKR_游戏登录页面UI_NEW::读取已登录账号() { pending("VKR_游戏登录页面UI_NEW::读取已登录账号"); }
void VKR_游戏登录页面UI_NEW::记住本次登录() { pending("VKR_游戏登录页面UI_NEW::记住本次登录"); }
void VKR_游戏登录页面UI_NEW::初始TAPSDK() { pending("VKR_游戏登录页面UI_NEW::初始TAPSDK"); }
void VKR_游戏登录页面UI_NEW::判断是否已登录TAP账号() { pending("VKR_游戏登录页面UI_NEW::判断是否已登录TAP账号"); }
void VKR_游戏登录页面UI_NEW::Tap授权登录判断() { pending("VKR_游戏登录页面UI_NEW::Tap授权登录判断"); }
void VKR_游戏登录页面UI_NEW::合规结果(int, const std::string&) { pending("VKR_游戏登录页面UI_NEW::合规结果"); }
void VKR_游戏登录页面UI_NEW::动态结果(int, const std::string&) { pending("VKR_游戏登录页面UI_NEW::动态结果"); }
void VKR_游戏登录页面UI_NEW::获取年龄判断() { pending("VKR_游戏登录页面UI_NEW::获取年龄判断"); }
void VKR_游戏登录页面UI_NEW::TAPTAP带着账号密码允许登录游戏() { pending("VKR_游戏登录页面UI_NEW::TAPTAP带着账号密码允许登录游戏"); }
void VKR_游戏登录页面UI_NEW::带着商店账号进入() { pending("VKR_游戏登录页面UI_NEW::带着商店账号进入"); }
VKR_01_玩家角色头像设置::VKR_01_玩家角色头像设置(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_01_玩家角色头像设置::账号数据UI调整(账号信息) { pending("VKR_01_玩家角色头像设置::账号数据UI调整"); }
void VKR_01_玩家角色头像设置::玩家名字修改统一调整(const std::string&) { pending("VKR_01_玩家角色头像设置::玩家名字修改统一调整"); }
void VKR_01_玩家角色头像设置::裁判解锁判断(int) { pending("VKR_01_玩家角色头像设置::裁判解锁判断"); }
void VKR_01_玩家角色头像设置::角色解锁判断(int) { pending("VKR_01_玩家角色头像设置::角色解锁判断"); }
void VKR_01_玩家角色头像设置::流派解锁判断(int) { pending("VKR_01_玩家角色头像设置::流派解锁判断"); }
void VKR_01_玩家角色头像设置::根据玩家账号解锁角色(const engine::List<int>&) { pending("VKR_01_玩家角色头像设置::根据玩家账号解锁角色"); }
void VKR_01_玩家角色头像设置::点击显示近期战绩() { pending("VKR_01_玩家角色头像设置::点击显示近期战绩"); }
void VKR_01_玩家角色头像设置::点击进入聊天室() { pending("VKR_01_玩家角色头像设置::点击进入聊天室"); }
void VKR_01_玩家角色头像设置::点击进入擂台赛() { pending("VKR_01_玩家角色头像设置::点击进入擂台赛"); }
void VKR_01_玩家角色头像设置::点击进入开始排位() { pending("VKR_01_玩家角色头像设置::点击进入开始排位"); }
void VKR_01_玩家角色头像设置::退出聊天室或战绩显示() { pending("VKR_01_玩家角色头像设置::退出聊天室或战绩显示"); }
void VKR_01_玩家角色头像设置::强归显示() { pending("VKR_01_玩家角色头像设置::强归显示"); }
void VKR_01_玩家角色头像设置::显示可以选择头像框() { pending("VKR_01_玩家角色头像设置::显示可以选择头像框"); }
void VKR_01_玩家角色头像设置::取消头像选择(bool) { pending("VKR_01_玩家角色头像设置::取消头像选择"); }
void VKR_01_玩家角色头像设置::点击设置头像(int) { pending("VKR_01_玩家角色头像设置::点击设置头像"); }
void VKR_01_玩家角色头像设置::点击设置头像框(int) { pending("VKR_01_玩家角色头像设置::点击设置头像框"); }
void VKR_01_玩家角色头像设置::设置初始头像() { pending("VKR_01_玩家角色头像设置::设置初始头像"); }
void VKR_01_玩家角色头像设置::根据玩家账号解锁头像() { pending("VKR_01_玩家角色头像设置::根据玩家账号解锁头像"); }
void VKR_01_玩家角色头像设置::根据玩家账号解锁头像框(const engine::List<int>&) { pending("VKR_01_玩家角色头像设置::根据玩家账号解锁头像框"); }
bool VKR_01_玩家角色头像设置::IsCurrentAnimation(std::string_view) const { pending("VKR_01_玩家角色头像设置::IsCurrentAnimation"); return {}; }
Routine VKR_01_玩家角色头像设置::延迟显示() { pending("VKR_01_玩家角色头像设置::延迟显示"); co_return; }
Routine VKR_01_玩家角色头像设置::进入擂台显示效果() { pending("VKR_01_玩家角色头像设置::进入擂台显示效果"); co_return; }
Routine VKR_01_玩家角色头像设置::恢复到待机显示效果() { pending("VKR_01_玩家角色头像设置::恢复到待机显示效果"); co_return; }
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
void VKR_本地数据存储调用::玩家登录的时候读档判定() { pending("VKR_本地数据存储调用::玩家登录的时候读档判定"); }
void VKR_本地数据存储调用::存档触发调用() { pending("VKR_本地数据存储调用::存档触发调用"); }
void VKR_本地数据存储调用::一定的存档内容() { pending("VKR_本地数据存储调用::一定的存档内容"); }
void VKR_本地数据存储调用::删除存档() { pending("VKR_本地数据存储调用::删除存档"); }
void VKR_本地数据存储调用::当日数据存档() { pending("VKR_本地数据存储调用::当日数据存档"); }
void VKR_本地数据存储调用::设置小红点几为已点击(int) { pending("VKR_本地数据存储调用::设置小红点几为已点击"); }
void VKR_本地数据存储调用::恢复存档(int) { pending("VKR_本地数据存储调用::恢复存档"); }
测试_测试脚本::测试_测试脚本(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void 测试_测试脚本::started() { pending("测试_测试脚本::started"); }
void 测试_测试脚本::点击登录() { pending("测试_测试脚本::点击登录"); }
void 测试_测试脚本::点击内嵌动态() { pending("测试_测试脚本::点击内嵌动态"); }
void 测试_测试脚本::初始TAPSDK() { pending("测试_测试脚本::初始TAPSDK"); }
void 测试_测试脚本::Tap授权登录判断() { pending("测试_测试脚本::Tap授权登录判断"); }
