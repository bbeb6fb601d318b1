/*
 * Runs the login dialog: consent to the terms, checks of the input and the requests to the server.
 * 返回初始页面 opens it on page 0, for account and password; 显示页面 switches to page 1, by phone, or page
 * 2, for a new account. The account and password of a request are also left in 总督调用, because the
 * answer reaches the login page, 登陆的一些信息, which reads them from there. 是注册 must be set before 点击确认
 * runs.
 */
#include "engine/log.h"
#include "chat/text_filter.h"
#include "engine/layout.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/secrets.h"
#include "engine/text_messages.h"
#include "match/controller.h"
#include "net/client.h"
#include "net/login_page.h"
#include "net/typed_text.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using namespace engine;

namespace {

constexpr Words 首次登陆提示此[] = {{"欢迎来到纸偶擂台！", "Welcome to Puppet Arena!"},
    {"好戏就要开场了～", "The show is about to begin!"}, {"纸偶们等你很久了！", "The puppets have been waiting for you!"}};
constexpr Words 获取{"获取", "Get code"};

struct 输入检查 {
    bool 不合格;
    const InputField& 输入框;
    Words 提示;
};

} // namespace

VKR_新登陆窗口::VKR_新登陆窗口(Node* parent, std::string name) : Node(parent, std::move(name))
{
    用户协议按钮.on_click = [this] { 当前同意协议判断 ? 玩家点击了拒绝协议() : 点击协议内容(); };
    if (auto 全文 = load_text("agreement.txt"))
        协议正文.text = *全文;
    输入密码.secret = 密码注册.secret = true;
    for (InputField* 输入框 : {&输入账号, &输入密码, &手机输入账号, &手机输入验证码, &账号注册, &密码注册})
        输入框->limit = 短框字数;
    for (Node* 隐藏 : std::initializer_list<Node*>{&显示协议内容, &显示同意按钮, &同意图片显示, &注册提示窗口})
        隐藏->active = false;
    for (int i : {1, 2})
        hide(显示组合[i]);
    each_frame(&VKR_新登陆窗口::判断协议已读完);
    each_frame(&VKR_新登陆窗口::查看短信);
}

void VKR_新登陆窗口::写上文字()
{
    输入账号.placeholder = 账号注册.placeholder = 双语("账号", "Account");
    输入密码.placeholder = 密码注册.placeholder = 双语("密码", "Password");
    手机输入账号.placeholder = 双语("手机号", "Phone number");
    手机输入验证码.placeholder = 双语("验证码", "Code");
    if (验证码计时 == 0)
        写(获取text, 获取);
}

void VKR_新登陆窗口::返回初始页面()
{
    写上文字();
    当前是否在手机注册页面 = false;
    if (!登陆的一些信息->账号下拉菜单.options.empty())
        同意图片显示.active = 当前同意协议判断 = true; // whoever has logged in before has accepted it, on whichever server
    // Needs 读取已登录账号 to have run, which fills both from this server's last login.
    输入账号.text = 登陆的一些信息->最后登录账号;
    输入密码.text = 登陆的一些信息->最后登录密码;
    // The counter rises after these tests, so the greeting comes at the first opening and the
    // other hint at the eleventh.
    if (进入初始页面次数 == 0)
        展开提示框(engine::pick(首次登陆提示此));
    else if (进入初始页面次数 == 10)
        展开提示框({"不要那么纠结啦～～", "No need to ponder so long!"});
    ++进入初始页面次数;
    显示页面(0, {1000, 950});
}

// Stops the fades still running on the pages first; a switch made during an earlier one would
// otherwise leave two fades at work on the same page. Page 0 has the cancel button, the others the
// button back.
void VKR_新登陆窗口::显示页面(int 几, Vec2 大小)
{
    关闭所有窗口动态();
    tween(窗口变化大小).resize(大小, 0.2);
    for (int i = 0; i < 显示组合.size(); ++i)
        if (i != 几)
            hide(显示组合[i]);
    show(显示组合[几], 0.5);
    返回按钮.active = 几 != 0;
    取消按钮.active = 几 == 0;
}

void VKR_新登陆窗口::关闭所有窗口动态()
{
    for (Node& 页面 : 显示组合)
        kill_tweens(页面);
}

void VKR_新登陆窗口::点击手机注册()
{
    if (!已同意协议())
        return;
    当前是否在手机注册页面 = true;
    显示页面(1, {1100, 700});
}

void VKR_新登陆窗口::点击账号注册()
{
    if (!已同意协议())
        return;
    当前是否在手机注册页面 = false;
    显示页面(2, {1100, 700});
}

void VKR_新登陆窗口::点击taptap登录跳转()
{
    if (!已同意协议())
        return;
    登陆的一些信息->玩家点击tap登录();
    登陆的一些信息->点击取消();
}

void VKR_新登陆窗口::点击取消() { 登陆的一些信息->点击取消(); }

// With 所指 the hint stands at the height of that node; without it, at its place in the layout. A
// new hint replaces the old one and gets two full seconds, since restart drops the wait of the
// former.
void VKR_新登陆窗口::展开提示框(const Words& 提示框内容, const Node* 所指)
{
    constexpr float 窗口左侧 = -190;
    注册提示窗口.active = true;
    注册提示窗口.state = 所指 ? "pointing" : "";
    注册提示窗口.position = 所指 ? Vec3{窗口左侧, 所指->position.y} : laid_out(注册提示窗口);
    注册提示动态.restart();
    kill_tweens(注册提示窗口text);
    注册提示窗口text.text.clear();
    tween(注册提示窗口text).type(双语(提示框内容), 0.2);
    restart(&VKR_新登陆窗口::提示框延迟关闭);
}

Routine VKR_新登陆窗口::提示框延迟关闭()
{
    co_await wait(2);
    注册提示窗口.active = false;
}

// More than a test: if consent is missing, it also plays the sound and points at the terms, so
// callers just return.
bool VKR_新登陆窗口::已同意协议()
{
    if (当前同意协议判断)
        return true;
    错误声(0.5f);
    用户协议动态.restart();
    展开提示框(
        {"请确认<color=#FFFF00>用户协议</color>内容。", "Please accept the <color=#FFFF00>terms</color> first."}, &用户协议按钮);
    return false;
}

void VKR_新登陆窗口::点击协议内容()
{
    // Opening the text takes back the consent; 玩家点击了同意协议 gives it again.
    当前同意协议判断 = false;
    显示协议内容.active = true;
    注册提示窗口.active = false;
    if (协议正文.text.empty())
        展开提示框({"暂无<color=#FFFF00>《用户协议》</color>和<color=#FFFF00>《隐私政策》</color>",
            "There are no <color=#FFFF00>terms</color> and no <color=#FFFF00>privacy policy</color> yet."});
}

// Shows the button that agrees once the player has scrolled to the end of the text.
void VKR_新登陆窗口::判断协议已读完()
{
    // Runs at each frame, so the flag keeps the rest from repeating while the bar rests at the
    // end. The end is at 0, with a small tolerance because the bar may stop just short of it.
    if (判定是否已激活按钮 || !判断滚轮.scrolls || 判断滚轮.vertical > 0.0001f)
        return;
    判定是否已激活按钮 = true;
    显示同意按钮.active = true;
    滚动提示.active = false;
    log("已滚动到底部");
}

void VKR_新登陆窗口::玩家点击了同意协议()
{
    用户协议动态.restart();
    当前同意协议判断 = true;
    同意图片显示.active = true;
    显示协议内容.active = false;
}

void VKR_新登陆窗口::玩家点击了拒绝协议()
{
    用户协议动态.restart();
    当前同意协议判断 = false;
    同意图片显示.active = false;
    显示协议内容.active = false;
    展开提示框({"您拒绝了<color=#FFFF00>《用户协议》</color>和<color=#FFFF00>《隐私政策》</color>，无法进入游戏",
        "Without the <color=#FFFF00>terms</color> and the <color=#FFFF00>privacy policy</color> you cannot play."});
}

void VKR_新登陆窗口::点击进入游戏()
{
    if (!已同意协议())
        return;
    是注册 = false;
    点击确认();
}

void VKR_新登陆窗口::点击账号密码注册登陆()
{
    是注册 = true;
    输入账号.text = 账号注册.text;
    输入密码.text = 密码注册.text;
    点击确认();
}

// Takes the values from the login fields on both ways in, which is why 点击账号密码注册登陆 copies its own
// there first. The hints still point at the fields of the page in use, chosen by 是注册.
void VKR_新登陆窗口::点击确认()
{
    const std::string &账号 = 输入账号.text, &密码 = 输入密码.text;
    // The account is measured by display width, the password by UTF-16 units. For both, 6 to 12
    // pass: 5 is too short and 13 too long.
    int 账号字数 = 显示宽度(账号), 密码字数 = utf16_length(密码);
    const InputField &账号框 = 是注册 ? 账号注册 : 输入账号, &密码框 = 是注册 ? 密码注册 : 输入密码;
    // The first rule that fails gives the hint, so the order counts: empty before too short, and
    // both fields before one. With lengths 5 and 3 the rule for both answers; with 5 and 8 it is
    // passed over and the one for the account answers.
    const 输入检查 所有检查[] = {
        {账号.empty() && 密码.empty(), 账号框,
            {"<size=60><color=#FFF000>账号、密码</color></size>不能为空～",
                "Enter your <size=60><color=#FFF000>account and password</color></size>."}},
        {账号.empty(), 账号框,
            {"<size=60><color=#FFF000>账号</color></size>不能为空……",
                "Enter your <size=60><color=#FFF000>account</color></size>."}},
        {密码.empty(), 密码框,
            {"密码不能为<size=60><color=#FFF000>空</color></size>呀～",
                "Enter your <size=60><color=#FFF000>password</color></size>."}},
        {账号字数 <= 5 && 密码字数 <= 5, 账号框,
            {"账号、密码不能少于<size=60><color=#FFF000>6位字符</color></size>～",
                "Account and password need <size=60><color=#FFF000>6 characters</color></size>."}},
        {账号字数 <= 5, 账号框,
            {"账号不能少于<size=60><color=#FFF000>6位字符</color></size>～",
                "The account needs <size=60><color=#FFF000>6 characters</color></size>."}},
        {密码字数 <= 5, 密码框,
            {"密码不能少于<size=60><color=#FFF000>6位字符</color></size>",
                "The password needs <size=60><color=#FFF000>6 characters</color></size>."}},
        {账号字数 >= 13 && 密码字数 >= 13, 账号框,
            {"账号、密码<size=60><color=#FFF000>字符</color></size>过长～",
                "Account and password are <size=60><color=#FFF000>too long</color></size>."}},
        {账号字数 >= 13, 账号框,
            {"账号<size=60><color=#FFF000>字符</color></size>过长～",
                "The account is <size=60><color=#FFF000>too long</color></size>."}},
        {密码字数 >= 13, 密码框,
            {"密码<size=60><color=#FFF000>字符</color></size>过长～",
                "The password is <size=60><color=#FFF000>too long</color></size>."}},
        {输入文字检测::包含特殊符号判定(账号), 账号框,
            {"账号不可使用<size=60><color=#FFF000>特殊字符</color></size>～",
                "No <size=60><color=#FFF000>symbols</color></size> in the account."}},
        {输入文字检测::包含特殊符号判定(密码), 密码框,
            {"密码不可使用<size=60><color=#FFF000>特殊字符</color></size>",
                "No <size=60><color=#FFF000>symbols</color></size> in the password."}},
        {输入文字检测::包含禁用词判定(账号), 账号框,
            {"账号名称<size=60><color=#FFF000>不合适词语</color></size>～",
                "The account has an <size=60><color=#FFF000>unfit word</color></size>."}},
    };
    for (const auto& 检查 : 所有检查)
        if (检查.不合格)
            return 展开提示框(检查.提示, &检查.输入框);

    展开提示框({"登录中…", "Logging in…"});
    点击声(0.5f);
    // 校验账号密码失败 tells a wrong password from a taken account by this.
    登陆的一些信息->当前是登陆界面 = !是注册;
    总督调用->当前登陆账号 = 账号;
    总督调用->当前登陆密码 = 密码;
    if (是注册)
        总督调用->网络信息传递模块->像服务器发起注册登陆请求(账号, 密码);
    else
        总督调用->网络信息传递模块->像服务器发送账号密码验证(账号, 密码);
}

bool VKR_新登陆窗口::判断手机号是否正确(const std::string& 玩家输入手机号) { return 是手机号(去空白(玩家输入手机号)); }

bool VKR_新登陆窗口::判断验证码规范问题(const std::string& 验证码) { return 验证码.size() == 6 && 全是数字(验证码); }

std::string VKR_新登陆窗口::生成随机加密密码(int 长度)
{
    static constexpr std::string_view 字符 = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    std::string 密码 = secret_bytes(长度);
    // Maps each byte to one of 62 characters by its remainder: 200 gives 14, the letter O. The
    // cast keeps the value between 0 and 255 where char is signed.
    for (char& c : 密码)
        c = 字符[static_cast<unsigned char>(c) % 字符.size()];
    return 密码;
}

// The new password goes to the server together with the number, and 点击手机注册登陆 later logs in with
// the same one. So the countdown is tested before a password is made: a second press would
// otherwise replace the one already sent.
void VKR_新登陆窗口::获取验证码()
{
    if (!判断手机号是否正确(手机输入账号.text))
        return 展开提示框({"手机号格式错误!", "That is no phone number!"}, &手机输入账号);
    log("手机号格式正确！");
    if (验证码计时 != 0)
        return 展开提示框({"验证码已发送，请查看", "The code was sent already."});
    当前生成随机密码 = 生成随机加密密码(12);
    短信.text.clear();
    手机传递数据 = {手机输入账号.text, 当前生成随机密码};
    总督调用->网络信息传递模块->统一发送消息格式(制作消息("sjzc_dl", 手机传递数据), false);
    展开提示框({"验证码已发送..", "The code is on its way.."});
    start(&VKR_新登陆窗口::延迟点击验证码);
}

void VKR_新登陆窗口::查看短信()
{
    if (const std::string 验证码 = take_text_message(); !验证码.empty())
        短信.text = 双语("短信：你的验证码是 ", "Message: your code is ") + ("<color=#FFC42E>" + 验证码 + "</color>");
}

// The counter is the lock as well as the label: 获取验证码 refuses while it is not 0, so a new code can
// be asked for after 30 waits of one second.
Routine VKR_新登陆窗口::延迟点击验证码()
{
    for (验证码计时 = 30; 验证码计时 > 0; --验证码计时) {
        获取text.text = std::to_string(验证码计时) + "..";
        co_await wait(1);
    }
    写(获取text, 获取);
}

void VKR_新登陆窗口::点击手机注册登陆()
{
    if (!判断手机号是否正确(手机输入账号.text))
        return 展开提示框({"手机号格式错误!", "That is no phone number!"}, &手机输入账号);
    if (!判断验证码规范问题(手机输入验证码.text))
        return 展开提示框({"验证码格式错误!", "The code has six digits!"}, &手机输入验证码);
    if (当前生成随机密码.empty()) // the code is older than this start of the game, which has lost its password
        return 展开提示框({"请重新获取验证码!", "Please get a new code!"}, &手机输入验证码);
    手机传递数据 = {手机输入账号.text, 手机输入验证码.text};
    总督调用->当前登陆账号 = 去空白(手机输入账号.text); // a pasted number may have spaces
    // This is the password from 获取验证码, not the code. 记住本次登录 stores it, so a later login can use it
    // without a new message.
    总督调用->当前登陆密码 = 当前生成随机密码;
    总督调用->需要一定收到信息的服务器反馈(制作消息("sjyzm", 手机传递数据));
}
