#pragma once
// The first page of the game, and the dialog in it.

#include "engine/effects.h"
#include "engine/sound.h"
#include "engine/store.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class UI_提示书写;
class VKR_00_主页面常规导航;
class VKR_游戏登录页面UI_NEW;
class VKR_角色属性总控;
struct Words;

// Account, registration and phone login.
class VKR_新登陆窗口 : public engine::Node {
public:
    VKR_新登陆窗口(Node* parent, std::string name);

    engine::Link<VKR_游戏登录页面UI_NEW> 登陆的一些信息;
    engine::Link<VKR_角色属性总控> 总督调用;

    bool 当前是否在手机注册页面 = false;
    bool 当前同意协议判断 = false;
    bool 判定是否已激活按钮 = false; // the agreement was read to its end
    bool 是注册 = false;
    int 验证码计时 = 0; // seconds until another code may be asked for
    int 进入初始页面次数 = 0;
    std::string 当前生成随机密码;
    engine::List<std::string> 手机传递数据;

    engine::Node 窗口变化大小{this, "窗口变化大小"};
    engine::Parts<engine::Node, 3> 显示组合{&窗口变化大小, "显示组合"}; // account, phone, registration

    engine::InputField 输入账号{&显示组合[0], "输入账号"}, 输入密码{&显示组合[0], "输入密码"};
    engine::Button 进入游戏按钮{&显示组合[0], "点击进入游戏", this, &VKR_新登陆窗口::点击进入游戏};
    engine::Button 手机注册按钮{&显示组合[0], "点击手机注册", this, &VKR_新登陆窗口::点击手机注册};
    engine::Button 账号注册按钮{&显示组合[0], "点击账号注册", this, &VKR_新登陆窗口::点击账号注册};
    engine::Button taptap按钮{&显示组合[0], "点击taptap登录跳转", this, &VKR_新登陆窗口::点击taptap登录跳转};

    engine::InputField 手机输入账号{&显示组合[1], "手机输入账号"}, 手机输入验证码{&显示组合[1], "手机输入验证码"};
    engine::Button 获取验证码按钮{&显示组合[1], "获取验证码", this, &VKR_新登陆窗口::获取验证码};
    engine::Text 获取text{&获取验证码按钮, "获取text"};
    engine::Text 短信{&显示组合[1], "短信"}; // the code, where it reached this very device
    engine::Button 手机登陆按钮{&显示组合[1], "点击手机注册登陆", this, &VKR_新登陆窗口::点击手机注册登陆};

    engine::InputField 账号注册{&显示组合[2], "账号注册"}, 密码注册{&显示组合[2], "密码注册"};
    engine::Button 注册登陆按钮{&显示组合[2], "点击账号密码注册登陆", this, &VKR_新登陆窗口::点击账号密码注册登陆};

    engine::Button 返回按钮{&窗口变化大小, "返回初始页面", this, &VKR_新登陆窗口::返回初始页面};
    engine::Button 取消按钮{&窗口变化大小, "点击取消", this, &VKR_新登陆窗口::点击取消};
    engine::Node 用户协议按钮{&显示组合[0], "用户协议按钮"};
    engine::Motion 用户协议动态{&用户协议按钮, "用户协议动态"};
    engine::Image 同意图片显示{&用户协议按钮, "同意图片显示"};
    engine::Button 协议内容按钮{&显示组合[0], "点击协议内容", this, &VKR_新登陆窗口::点击协议内容};

    engine::Node 显示协议内容{this, "显示协议内容"};
    engine::ScrollView 判断滚轮{&显示协议内容, "判断滚轮"};
    engine::Text 协议正文{&判断滚轮.content, "协议正文"};
    engine::Node 滚动提示{&显示协议内容, "滚动提示"}; // holds the place of the button that agrees
    engine::Button 显示同意按钮{&显示协议内容, "玩家点击了同意协议", this, &VKR_新登陆窗口::玩家点击了同意协议};
    engine::Button 拒绝按钮{&显示协议内容, "玩家点击了拒绝协议", this, &VKR_新登陆窗口::玩家点击了拒绝协议};

    engine::Node 注册提示窗口{this, "注册提示窗口"};
    engine::Motion 注册提示动态{&注册提示窗口, "注册提示动态"};
    engine::Text 注册提示窗口text{&注册提示窗口, "注册提示窗口text"};

    void 返回初始页面();
    void 展开提示框(const Words& 提示框内容, const engine::Node* 所指 = nullptr); // beside the field that it is about
    void 关闭所有窗口动态();

    void 点击进入游戏();
    void 点击账号密码注册登陆();
    void 点击手机注册();
    void 点击账号注册();
    void 点击taptap登录跳转();
    void 点击取消();
    void 点击协议内容();
    void 玩家点击了同意协议();
    void 玩家点击了拒绝协议();
    void 获取验证码();
    void 点击手机注册登陆();
    void 点击确认();

    static bool 判断手机号是否正确(const std::string& 玩家输入手机号);
    static bool 判断验证码规范问题(const std::string& 验证码);
    static std::string 生成随机加密密码(int 长度);

private:
    bool 已同意协议(); // reminds the player when not
    void 显示页面(int 几, engine::Vec2 大小);
    void 写上文字();
    void 判断协议已读完();
    void 查看短信();
    engine::Routine 延迟点击验证码();
    engine::Routine 提示框延迟关闭();
};

// Leads into the game: by the game store's account or through the dialog.
class VKR_游戏登录页面UI_NEW : public engine::Node {
public:
    VKR_游戏登录页面UI_NEW(Node* parent, std::string name);
    void started() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面常规导航> 显示上方栏杆button;
    engine::Link<UI_提示书写> 提示内容;
    engine::Link<engine::Node> 主页背景转化显示控制; // the lobby's ground
    engine::Link<engine::Node> 点击社区去除提示按钮; // in the lobby: there is news in the community

    engine::Image 图片文件{this, "图片文件"};
    engine::Video 视频文件{this, "视频文件"};
    engine::Node 装饰背景{this, "装饰背景"};
    engine::Node 进入游戏页面{this, "进入游戏页面"};
    engine::Node 登陆注册弹窗页面{this, "登陆注册弹窗页面"};
    engine::Motion 整体旋转{&登陆注册弹窗页面, "整体旋转"};
    VKR_新登陆窗口 新的登陆设计{&登陆注册弹窗页面, "新的登陆设计"};
    engine::Dropdown 账号下拉菜单{&新的登陆设计.显示组合[0], "账号下拉菜单"};
    engine::Node 注销taptap账号提示{&进入游戏页面, "注销taptap账号提示"};
    engine::Button 清除账号按钮{
        &新的登陆设计.显示组合[0], "点击清除已存储账号", this, &VKR_游戏登录页面UI_NEW::点击清除已存储账号};
    engine::CameraFilter 屏幕特效调用{this, "屏幕特效调用"};

    bool 当前是登陆界面 = true;
    engine::Array<std::string, 8> 已登录成功账号, 已登录成功密码;
    std::string 最后登录账号, 最后登录密码;
    int 当前玩家年龄 = 0;
    std::optional<engine::Store::Account> 返回TAP数据内容; // the store's account, once known

    // Answers of the server.
    void 校验账号密码成功登陆();
    void 校验账号密码失败();
    void 服务器返回验证码错误();

    void 点击主页面任意按钮进入游戏();
    void 玩家点击tap登录();
    void 点击取消();
    void 登出taptap();
    void 点击清除已存储账号();
    void 数值变更(int 变更选项);

    void 展开成就页面();
    void 玩家点击评论游戏();
    void 玩家点击分享精彩时刻(const std::string& screenshotPath);
    void 玩家点击进入tap社区();
    void 每3分钟运行一次();
    void 获取通知();

private:
    engine::Routine 启动();
    engine::Routine 等待一秒();
    void 读取已登录账号();
    void 记住本次登录();
    void 初始TAPSDK();
    void 判断是否已登录TAP账号();
    void Tap授权登录判断();
    void 合规结果(int 代号, const std::string& 信息);
    void 动态结果(int 代号, const std::string& 信息);
    void 获取年龄判断();
    void TAPTAP带着账号密码允许登录游戏();
    void 带着商店账号进入();
    void 打开登陆窗口();
    void 恢复首页();
};
