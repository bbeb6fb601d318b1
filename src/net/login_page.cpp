/*
 * Runs the page before the lobby: it loads the remembered accounts, logs the player in through the
 * dialog 新的登陆设计 or the store's account, and opens the lobby once the server agrees. Both ways
 * leave account and password in 总督调用; the server's answer then leads to 校验账号密码成功登陆 or 校验账号密码失败.
 * Without a known store account the way is longer: store login, compliance check, age check, and
 * then the request. 已登录成功账号 and 已登录成功密码 belong together slot by slot, so a change to one needs the
 * same in the other.
 */
#include "net/login_page.h"

#include "engine/calendar.h"
#include "engine/log.h"
#include "engine/save_file.h"
#include "engine/secrets.h"
#include "engine/settings.h"
#include "engine/world.h"
#include "lobby/navigation.h"
#include "match/controller.h"
#include "net/client.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/toast.h"

#include <map>

using namespace engine;

namespace {

constexpr std::string_view 登录文件 = "VKR_ZH_save.es3";
constexpr std::string_view 账号键 = "已登录成功账号", 密码键 = "已登录成功密码", 最后账号键 = "最后登录账号",
                           最后密码键 = "最后登录密码", 商店登录键 = "最后是商店登录";

// The list of accounts serves all servers, but each has a last login of its own, so that none is offered another one's password.
std::string 本服务器的(std::string_view 键)
{
    // A guest's key names the server: with server s and port 7, 最后登录账号 becomes 最后登录账号@s:7. Without
    // the guest setting the key stays bare.
    const std::string 地址 = settings().on("guest") ? "@" + settings().text("server") + ":" + settings().text("port") : "";
    return std::string(键) + 地址;
}

// The part of an account's id that the log shows: it tells accounts apart, but is not enough to log in.
std::string 简短编号(const std::string& 编号) { return 编号.substr(0, 6) + "…"; }

// The password for accounts of the store: from the settings, or one that belongs to this device.
std::string 商店登录密码()
{
    if (std::string 设置 = settings().text("store-password"); !设置.empty())
        return 设置;
    constexpr std::string_view 文件 = "store.es3", 键 = "password";
    std::string 密码 = unprotect(load_saved<std::string>(文件, 键));
    // Made once and then read back, because the account is registered with it: another password at
    // the next login would not match.
    if (密码.empty()) {
        密码 = VKR_新登陆窗口::生成随机加密密码(12);
        save(文件, 键, protect(密码));
    }
    return 密码;
}

} // namespace

VKR_游戏登录页面UI_NEW::VKR_游戏登录页面UI_NEW(Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    hide(登陆注册弹窗页面);
    进入游戏页面.on_click = [this] { 点击主页面任意按钮进入游戏(); };
    注销taptap账号提示.on_click = [this] { 登出taptap(); };
    // Typing clears the choice in the list of accounts, so that any entry can be chosen again and fills in its password.
    新的登陆设计.输入账号.on_change = 新的登陆设计.输入密码.on_change = [this](const std::string&) { 账号下拉菜单.index = -1; };
    注销taptap账号提示.active = 视频文件.active = false;
}

void VKR_游戏登录页面UI_NEW::started() { start(&VKR_游戏登录页面UI_NEW::启动); }

// The accounts are read before the page takes input, since the dialog fills its fields from them.
// The store starts last, when the page is ready for what its callbacks set off.
Routine VKR_游戏登录页面UI_NEW::启动()
{
    点击社区去除提示按钮->active = false;
    co_await wait(0.1);
    读取已登录账号();
    图片文件.active = false;
    视频文件.active = true;
    视频文件.play();
    tween(*this).fade(1, 0.5);
    co_await wait(1);
    takes_input = true;
    初始TAPSDK();
}

void VKR_游戏登录页面UI_NEW::读取已登录账号()
{
    已登录成功账号 = load_saved<decltype(已登录成功账号)>(登录文件, 账号键);
    已登录成功密码 = load_saved<decltype(已登录成功密码)>(登录文件, 密码键);
    for (std::string& 密码 : 已登录成功密码)
        密码 = unprotect(密码);
    最后登录账号 = load_saved<std::string>(登录文件, 本服务器的(最后账号键));
    最后登录密码 = unprotect(load_saved<std::string>(登录文件, 本服务器的(最后密码键)));

    账号下拉菜单.options.clear();
    账号下拉菜单.index = -1;
    // 数值变更 uses the number of an option as the number of a slot. Skipping empty slots keeps the
    // two equal because 记住本次登录 takes the first empty one and so leaves no gap.
    for (const std::string& 账号 : 已登录成功账号) {
        if (账号.empty())
            continue;
        // The entry is added below, so the present size is the index it will get.
        if (账号 == 最后登录账号)
            账号下拉菜单.index = 账号下拉菜单.options.size();
        账号下拉菜单.options.add(账号);
    }
    账号下拉菜单.active = 清除账号按钮.active = !账号下拉菜单.options.empty();
    账号下拉菜单.on_change = [this](int 选项) { 数值变更(选项); };
}

void VKR_游戏登录页面UI_NEW::记住本次登录()
{
    const bool 商店登录 = 返回TAP数据内容 && 总督调用->当前登陆账号 == 返回TAP数据内容->union_id;
    // Written for the other logins, too: false makes 点击主页面任意按钮进入游戏 open the dialog next time.
    save(登录文件, 本服务器的(商店登录键), 商店登录);
    if (商店登录) // the dialog offers no account of the store
        return;
    读取已登录账号(); // another running game may have added an account
    const std::string &账号 = 总督调用->当前登陆账号, &密码 = 总督调用->当前登陆密码;
    // A known account keeps its slot, and a new one takes the first empty slot. If there is none,
    // the list stays as it is, but the last login is still saved below.
    auto 位置 = std::find(已登录成功账号.begin(), 已登录成功账号.end(), 账号);
    if (位置 == 已登录成功账号.end())
        位置 = std::find(已登录成功账号.begin(), 已登录成功账号.end(), "");
    if (位置 != 已登录成功账号.end()) {
        *位置 = 账号;
        已登录成功密码[位置 - 已登录成功账号.begin()] = 密码; // each login by phone sets a new one
    }
    // Protects a copy, since 数值变更 fills the password field from the plain ones in memory.
    auto 存储密码 = 已登录成功密码;
    for (std::string& 一个 : 存储密码)
        一个 = protect(一个);
    saves::write(登录文件,
        {{std::string(账号键), write_json(已登录成功账号)}, {std::string(密码键), write_json(存储密码)},
            {本服务器的(最后账号键), write_json(账号)}, {本服务器的(最后密码键), write_json(protect(密码))}});
}

// One file holds the logins of all servers, so this also forgets the last login on each and
// whether it came through the store.
void VKR_游戏登录页面UI_NEW::点击清除已存储账号()
{
    账号下拉菜单.options.clear();
    账号下拉菜单.index = -1;
    账号下拉菜单.active = 清除账号按钮.active = false;
    delete_saved(登录文件);
    已登录成功账号 = 已登录成功密码 = {};
    最后登录账号.clear();
    最后登录密码.clear();
    新的登陆设计.输入账号.text.clear();
    新的登陆设计.输入密码.text.clear();
}

void VKR_游戏登录页面UI_NEW::数值变更(int 变更选项)
{
    新的登陆设计.输入账号.text = 已登录成功账号[变更选项];
    新的登陆设计.输入密码.text = 已登录成功密码[变更选项];
}

void VKR_游戏登录页面UI_NEW::校验账号密码成功登陆()
{
    if (新的登陆设计.当前是否在手机注册页面) {
        新的登陆设计.输入账号.text = 总督调用->当前登陆账号;
        新的登陆设计.输入密码.text = 总督调用->当前登陆密码;
    }
    点击声();
    记住本次登录();
    视频文件.active = false;
    主页背景转化显示控制->active = true;
    // A store login has set a timer that brings the entry page back; left running, it would show
    // that page again after the lobby has opened.
    cancel(&VKR_游戏登录页面UI_NEW::恢复首页);
    hide(进入游戏页面, 0.2);
    hide(登陆注册弹窗页面, 0.2);
    tween(装饰背景).fade(0, 0.5);
    start(&VKR_游戏登录页面UI_NEW::等待一秒);
    屏幕特效调用.on = true;
    屏幕特效调用.strength = 0.5f;
    tween(屏幕特效调用).value(&屏幕特效调用.strength, 0, 0.5 * time_scale()).then([this] { 屏幕特效调用.on = false; });
}

Routine VKR_游戏登录页面UI_NEW::等待一秒()
{
    if (takes_input) // else the lobby is already open, and its player may choose a page within that second
        co_await wait(1);
    // After a match the lobby is already open, perhaps at a page that hides the tab bar.
    if (takes_input || 显示上方栏杆button->takes_input) {
        show(*显示上方栏杆button, 0.5);
        显示上方栏杆button->点击了位置几(0);
    }
    hide(*this, 0.5);
    cancel(&VKR_游戏登录页面UI_NEW::每3分钟运行一次); // stops the timer of the former login
    repeat(&VKR_游戏登录页面UI_NEW::每3分钟运行一次, 1, 180);
}

void VKR_游戏登录页面UI_NEW::校验账号密码失败()
{
    constexpr Words 密码错误{"<size=60><color=#FFF000>密码</color></size>错误,无法登陆,请从新输入!!",
        "Wrong <size=60><color=#FFF000>password</color></size>, please try again!"};
    constexpr Words 账号重复{"注册失败，存在重复账号。", "That account exists already."};
    // Opened before the hint, because 返回初始页面 may show a hint of its own and would replace the
    // reason.
    if (!登陆注册弹窗页面.takes_input) // the login with the store's account was refused
        打开登陆窗口();
    if (当前是登陆界面)
        新的登陆设计.展开提示框(密码错误, &新的登陆设计.输入密码);
    else
        新的登陆设计.展开提示框(账号重复, &新的登陆设计.账号注册);
}

void VKR_游戏登录页面UI_NEW::服务器返回验证码错误()
{
    总督调用->收到服务器信息(已答复);
    新的登陆设计.展开提示框({"验证码错误！", "Wrong code!"}, &新的登陆设计.手机输入验证码);
    新的登陆设计.手机输入验证码.text.clear();
}

void VKR_游戏登录页面UI_NEW::初始TAPSDK()
{
    store().start(
        {settings().text("store-client-id"), settings().text("store-client-token")},
        [this](int 代号, const std::string& 信息) { 合规结果(代号, 信息); },
        [this](int 代号, const std::string& 信息) { 动态结果(代号, 信息); });
    判断是否已登录TAP账号();
}

void VKR_游戏登录页面UI_NEW::判断是否已登录TAP账号()
{
    返回TAP数据内容 = store().current_account();
    注销taptap账号提示.active = 返回TAP数据内容.has_value();
}

// The store's account is used at once if the last login on this server came through it; otherwise
// the dialog lets the player choose.
void VKR_游戏登录页面UI_NEW::点击主页面任意按钮进入游戏()
{
    if (返回TAP数据内容 && load_saved<bool>(登录文件, 本服务器的(商店登录键)))
        return TAPTAP带着账号密码允许登录游戏();
    展开声(0.5f);
    打开登陆窗口();
}

void VKR_游戏登录页面UI_NEW::打开登陆窗口()
{
    cancel(&VKR_游戏登录页面UI_NEW::恢复首页);
    show(*this);
    整体旋转.restart();
    新的登陆设计.返回初始页面();
    show(登陆注册弹窗页面, 0.2);
    hide(进入游戏页面, 0.2);
}

void VKR_游戏登录页面UI_NEW::玩家点击tap登录()
{
    if (返回TAP数据内容)
        TAPTAP带着账号密码允许登录游戏();
    else
        Tap授权登录判断();
}

void VKR_游戏登录页面UI_NEW::TAPTAP带着账号密码允许登录游戏()
{
    log("登录成功，当前用户 ID：" + 简短编号(返回TAP数据内容.value().union_id));
    总督调用->网络信息传递模块->像服务器发起注册登陆请求(返回TAP数据内容->union_id, 商店登录密码());
    带着商店账号进入();
}

// The login page stays open until the server has answered, because the lobby behind it is still empty.
void VKR_游戏登录页面UI_NEW::带着商店账号进入()
{
    // If no answer comes within 7 seconds, the entry page returns and the player can try again. A
    // successful login or opening the dialog cancels this.
    constexpr double 等待秒数 = 7;
    hide(进入游戏页面, 0.2);
    after(等待秒数, &VKR_游戏登录页面UI_NEW::恢复首页);
    当前是登陆界面 = true;
    总督调用->当前登陆账号 = 返回TAP数据内容->union_id;
    总督调用->当前登陆密码 = 商店登录密码();
}

// A login at the store does not enter the game yet: the compliance check answers in 合规结果, and code
// 500 leads on through the age check to the request to the server.
void VKR_游戏登录页面UI_NEW::Tap授权登录判断()
{
    store().log_in([this](Store::Login 结果, const std::string& 问题) {
        if (结果 == Store::Login::cancelled)
            return log("用户取消登录");
        if (结果 == Store::Login::failed)
            return log("登录失败，出现异常：" + 问题);
        返回TAP数据内容 = store().current_account();
        store().check_compliance(返回TAP数据内容->union_id);
        提示内容->设置提示内容(双语("登录验证成功", "The store knows you"));
    });
}

void VKR_游戏登录页面UI_NEW::合规结果(int 代号, const std::string&)
{
    struct 拒绝 {
        const char* 原因;
        bool 登出 = false;
        const char* 英文 = nullptr; // for reasons that are shown to the player
    };
    // 原因 goes to the log, and 英文 doubles as the sign that the player sees it, too. So 1030 logs
    // out without a message, 1200 shows one and keeps the account, and 1100 does both.
    static const std::map<int, 拒绝> 所有拒绝{
        {1000, {"防沉迷认证凭证无效时触发"}},
        {1001, {" 当玩家触发时长限制时，点击了拦截窗口中「切换账号」按钮"}},
        {1030, {"用户当前时间无法进行游戏，只能退出游戏或切换账号", true}},
        {1050, {"用户无可玩时长，此时用户只能退出游戏或切换账号", true}},
        {1100, {"当前用户因触发应用设置的年龄限制无法进入游戏", true, "The age limit of this game keeps this account out"}},
        {1200, {"数据请求失败，应用信息错误或网络连接异常", false, "The store could not be asked; check the connection"}},
        {9002, {"实名认证过程中玩家关闭了实名窗口", true}},
    };
    if (代号 == 500)
        return 获取年龄判断();
    auto 已知 = 所有拒绝.find(代号);
    // A code that the table lacks counts as a refusal and logs out.
    拒绝 本次 = 已知 == 所有拒绝.end() ? 拒绝{"其他可选回调", true} : 已知->second;
    if (本次.登出)
        登出taptap();
    if (本次.英文)
        提示内容->设置提示内容(双语(本次.原因, 本次.英文));
    log(本次.原因);
}

// Minors play on weekend evenings only, children not at all.
void VKR_游戏登录页面UI_NEW::获取年龄判断()
{
    当前玩家年龄 = store().age_range;
    log("当前玩家年龄" + std::to_string(当前玩家年龄));
    Date 现在 = today();
    // Weekdays count from Monday as 0, so 4 to 6 are Friday to Sunday, and hour 20 lasts from
    // 20:00 to 20:59.
    bool 周末晚间 = 现在.weekday >= 4 && 现在.hour == 20;
    // The order matters: up to 11 is refused at any hour, 12 to 17 outside the evening hours, and
    // 18 passes both tests. A player of 16 gets in on Saturday at 20:30, but not at 21:00.
    const char* 拒绝 = 当前玩家年龄 <= 11 ? 双语("您当前的年龄不符合游戏最低限制", "You are too young for this game")
        : 当前玩家年龄 <= 17 && !周末晚间 ? 双语("该账号仅在每周五/六/日的晚上 20 点- 21 点可进入游戏",
              "This account may play from 20:00 to 21:00, Friday to Sunday")
                                          : nullptr;
    if (拒绝) {
        登出taptap();
        return 提示内容->设置提示内容(拒绝);
    }
    if (当前玩家年龄 <= 17)
        log("现在是周五/六/日的20-21点之间");
    log("玩家未受限制，可正常进入");
    TAPTAP带着账号密码允许登录游戏();
}

// Also empties 返回TAP数据内容, so that the next press on the entry page opens the dialog instead of
// using the store's account.
void VKR_游戏登录页面UI_NEW::登出taptap()
{
    log("登出了？");
    点击声();
    注销taptap账号提示.active = false;
    返回TAP数据内容.reset();
    store().log_out();
}

void VKR_游戏登录页面UI_NEW::点击取消()
{
    hide(登陆注册弹窗页面, 0.2);
    点击声(0.5f);
    恢复首页();
}

void VKR_游戏登录页面UI_NEW::恢复首页() { show(进入游戏页面, 0.2); }

void VKR_游戏登录页面UI_NEW::动态结果(int 代号, const std::string& 信息)
{
    static const std::map<int, Words> 所有提示{
        {10000, {"动态操作成功", "Posted"}},
        {10100, {"动态发布失败", "The post failed"}},
        {10200, {"关闭动态发布页面", "The post was closed"}},
        {20000, {"社区有新消息！", "News in the forum!"}},
        {20100, {"获取Tap新消息失败", "The news could not be fetched"}},
        {30000, {"动态页面打开", "The forum is open"}},
        {30100, {"动态页面关闭", "The forum was closed"}},
        {50000, {"弹框点击取消按钮", "Cancelled"}},
        {50100, {"确认关闭所有动态界面（弹框点击确认按钮）", "All pages of the forum were closed"}},
        {60000, {"动态页面内登录成功", "Logged in to the forum"}},
        {70000, {"场景化入口回调", "A page of the forum called"}},
    };
    // Here 信息 tells whether there is news: 0 clears the mark without a message, anything else
    // lights it and goes on to the message below.
    if (代号 == 20000) {
        点击社区去除提示按钮->active = 信息 != "0";
        if (信息 == "0")
            return;
    }
    auto 已知 = 所有提示.find(代号);
    提示内容->设置提示内容(双语(已知 == 所有提示.end() ? Words{"其他可选回调", "The forum answered"} : 已知->second));
}

void VKR_游戏登录页面UI_NEW::每3分钟运行一次() { 获取通知(); }
void VKR_游戏登录页面UI_NEW::获取通知() { store().fetch_notifications(); }

void VKR_游戏登录页面UI_NEW::展开成就页面()
{
    展开声(0.5f);
    // Reports each reached achievement again at each opening, before the list appears. The number
    // is padded to three digits: 7 gives KL_CJ_LV2_007 and 12 gives KL_CJ_LV2_012.
    for (int i = 0; i < 20; ++i)
        if (总督调用->当前成就状态情况[成就号::状态起点 + i] >= 1)
            store().unlock_achievement((i < 10 ? "KL_CJ_LV2_00" : "KL_CJ_LV2_0") + std::to_string(i));
    store().show_achievements();
}

void VKR_游戏登录页面UI_NEW::玩家点击评论游戏() { 展开声(0.5f); }

void VKR_游戏登录页面UI_NEW::玩家点击分享精彩时刻(const std::string& screenshotPath)
{
    展开声(0.5f);
    store().publish_moment(settings().text("share-text", "[纸偶擂台]"), screenshotPath);
}

void VKR_游戏登录页面UI_NEW::玩家点击进入tap社区()
{
    // Opening the forum counts as having seen the news; 动态结果 lights the mark again when more
    // arrives.
    点击社区去除提示按钮->active = false;
    store().open_moments();
}
