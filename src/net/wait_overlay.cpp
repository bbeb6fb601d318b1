/*
 * Shows the two things that can hold a player up: a request without an answer, and a refusal.
 * 延迟等待服务器信息 fades the first one in and starts a routine that looks for 收到信息判定. 服务器信息已收到 sets that
 * flag, and either the routine or, if it has ended, that method itself folds the overlay up. The
 * refusal is a dialog whose text and button both come from one table, looked up by the error code.
 */
#include "net/wait_overlay.h"

#include "engine/log.h"
#include "engine/program.h"
#include "engine/save_file.h"
#include "engine/settings.h"
#include "engine/store.h"
#include "engine/world.h"
#include "net/client.h"
#include "ui_text/language.h"

#include <map>

using namespace engine;

VKR_连接信息未按时回收提示::VKR_连接信息未按时回收提示(Node* parent, std::string name) : Node(parent, std::move(name))
{
    alpha = 0;
    takes_input = false;
    on_press = [](Vec2) {}; // takes all presses while a request waits, also before anything is visible
    信息条动态控制.steps = {
        {.kind = Motion::Step::rotate, .from = {}, .to = {0, 0, -360}, .seconds = 1, .ease = Ease::linear, .loops = -1}};
    盒子收到信息动态.steps = {
        {.kind = Motion::Step::scale, .from = {0.8f, 0.8f, 1}, .to = {1, 1, 1}, .seconds = 0.3f, .ease = Ease::out_back}};
}

void VKR_连接信息未按时回收提示::延迟等待服务器信息()
{
    收到信息判定 = false;
    if (settings().on("guest"))
        服务器地址.text = settings().text("server") + ":" + settings().text("port");
    time_scale() = 1;
    tween(网络断开特效).value(&网络断开特效.strength, 1, 1);
    网络断开特效.on = true;
    show(*this, 0.5);
    // 淡出 leaves the bar at 150 by 300, so its full size is kept once, before the first fold, and
    // put back for each later wait. A zero size means that it has not been kept yet.
    if (信息条尺寸 == Vec2{})
        信息条尺寸 = 信息条.size;
    信息条.size = 信息条尺寸;
    从新发送按钮.active = false;
    信息条动态控制.play();
    restart(&VKR_连接信息未按时回收提示::延迟判定重新发送);
}

Routine VKR_连接信息未按时回收提示::延迟判定重新发送()
{
    // Ten looks, half a second apart at a time scale of 1, give the answer 5 s before the button
    // is offered. An answer that comes after 1.2 s is noticed at the third look, at 1.5 s.
    for (int 第几个 = 0; 第几个 < 10; ++第几个) {
        co_await wait(0.5 * time_scale());
        if (收到信息判定)
            co_return 淡出();
    }
    信息条动态控制.pause();
    从新发送按钮.active = true;
}

void VKR_连接信息未按时回收提示::淡出()
{
    time_scale() = 1;
    tween(网络断开特效).value(&网络断开特效.strength, 0, 0.5);
    从新发送按钮.active = false;
    信息条动态控制.pause();
    tween(信息条).resize({150, 300}, 0.5).then([this] {
        if (!收到信息判定) // another request is already waiting
            return;
        网络断开特效.on = false;
        hide(*this, 0.5);
        takes_input = !传输代码调用->刚发送的信息内容.lx.empty(); // the next request may not have been answered yet
    });
    盒子收到信息动态.restart();
}

void VKR_连接信息未按时回收提示::服务器信息已收到()
{
    takes_input = false;
    收到信息判定 = true;
    // If the routine that checks for the answer has ended, the overlay has to fade out here.
    if (alpha > 0 && !running(&VKR_连接信息未按时回收提示::延迟判定重新发送))
        淡出();
}

void VKR_连接信息未按时回收提示::点击重新发送()
{
    // An empty lx means that no message is waiting for its answer, so there is nothing to
    // reconnect for.
    if (const auto& 等待中 = 传输代码调用->刚发送的信息内容; 等待中.lx.empty())
        log_error(等待中.lx + "发送了空消息？？" + 等待中.xx);
    else
        传输代码调用->强制重连();
    盒子收到信息动态.restart();
    延迟等待服务器信息();
}

namespace {

using 错误提示 = VKR_000_发生网络错误返回提示;

void 隐藏(错误提示& 提示) { 提示.active = false; }

void 重新载入(错误提示& 提示)
{
    program().wish = Program::Wish::restart;
    提示.active = false;
}

void 退出游戏(错误提示&) { program().wish = Program::Wish::quit; }

void 更新游戏(错误提示& 提示)
{
    提示.active = false;
    // Quitting is handed over as a callback, so the program is not told to close before the store
    // calls it.
    store().update_game([] { program().wish = Program::Wish::quit; });
}

struct 网络错误 {
    Words 内容;
    void (*确认)(错误提示&) = nullptr; // none: the dialog stays
};

// Holds the dialog's own codes next to those of the server's replies, so no two may share a
// number: the map would keep just the first. A code without an entry makes at() throw.
const std::map<int, 网络错误> 所有错误{
    {错误提示::未连接, {{"未能连接至服务器..[-13]", "The server cannot be reached..[-13]"}, 隐藏}},
    {错误提示::版本过旧,
        {{"当前版本不是最新版本，\n请获取最新版本..[-10]", "This is not the newest version.\nPlease get the update..[-10]"},
            更新游戏}},
    {错误提示::维护中, {{"服务器维护请稍后再试..[-1]", "The server is being looked after; try again later..[-1]"}}},
    {错误提示::未知错误, {{"发生未知错误。[-29]", "Something went wrong. [-29]"}, 重新载入}},
    {错误提示::已在运行, {{"游戏已经在运行。\nThe game is already running.", "The game is already running."}, 退出游戏}},
    {错误提示::磁盘已满, {{"磁盘已满，什么都存不下。", "The disk is full, so nothing can be kept."}, 重新载入}},
    {服务器出错, {{"发生未知错误。[-17]", "Something went wrong. [-17]"}, 重新载入}},
    {禁止登录,
        {{"账号数据异常,禁止登录,如有疑问,请联系管理核实。[-80]",
             "Logging in is barred. Try again later, or ask an admin. [-80]"},
            重新载入}},
    {挑战超时, {{"挑战擂主时间超时。[-81]", "The time for the challenge has run out. [-81]"}, 重新载入}},
    {别处登录, {{"账号在别处登陆。[-82]", "This account has logged in elsewhere. [-82]"}, 退出游戏}},
    {服务器连接失败, {{"服务器连接失败，请通知管理员。[-83]", "The server has failed; please tell an admin. [-83]"}}},
};

} // namespace

VKR_000_发生网络错误返回提示::VKR_000_发生网络错误返回提示(Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    动态展示.steps = {
        {.kind = Motion::Step::scale, .from = {0.6f, 0.6f, 1}, .to = {1, 1, 1}, .seconds = 0.3f, .ease = Ease::out_back}};
}

void VKR_000_发生网络错误返回提示::返回服务器错误(int 错误代号)
{
    // The replaced code is the one that is kept, so 点击了确认 later finds the function that belongs to
    // the text on display.
    当前错误代号 = 错误代号 == 服务器出错 && disk_is_full() ? 磁盘已满 : 错误代号;
    active = true;
    动态展示.restart();
    写(错误内容提示, 所有错误.at(当前错误代号).内容);
    确认按钮.active = 所有错误.at(当前错误代号).确认 != nullptr;
    退出提示.active = !确认按钮.active;
}

void VKR_000_发生网络错误返回提示::点击了确认()
{
    if (auto 确认 = 所有错误.at(当前错误代号).确认)
        确认(*this);
}
