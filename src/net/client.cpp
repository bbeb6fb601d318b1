#include "net/client.h"

#include "chat/chat_window.h"
#include "engine/calendar.h"
#include "engine/log.h"
#include "engine/settings.h"
#include "engine/world.h"
#include "match/controller.h"
#include "net/receive_filter.h"
#include "net/room_sync.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using namespace engine;

namespace {

constexpr double 复用秒数 = 300;  // after which a room's connection is renewed
constexpr int 每帧最多信息 = 200; // the rest waits for the next frame, so that no flood of them keeps a frame from ending

// These carry a password or a code, which must not appear in the log.
bool 是登录(const 消息& 内容) { return 内容.lx == "zhzc" || 内容.lx == "zhmm" || 内容.lx == "sjzc_dl" || 内容.lx == "sjyzm"; }
std::string 日志内容(const 消息& 内容) { return 内容.lx + (是登录(内容) ? "(***)" : 内容.xx); }

// Whether the server may change the account because of this message. Logins and the messages of a room change nothing there.
bool 可能记账(const 消息& 内容) { return !是登录(内容) && !内容.lx.starts_with("OL_"); }

std::string 内容转化成标准发送格式(const 消息& 内容)
{
    log("发送信息内容：" + 日志内容(内容));
    return "Xx " + write_json(内容) + "\r\n";
}

const char* 网络名称(Network way) { return way == Network::none ? "无" : way == Network::mobile ? "移动网络" : "本地网络"; }

} // namespace

KX_client::KX_client(Node* parent, std::string name)
    : Node(parent, std::move(name)),
      服务器连接([this](std::string 帧) {
          if (auto 包裹 = 自定义接收筛选器::ResolvePackage(std::move(帧)))
              收到包裹后(*包裹);
      })
{
}

void KX_client::started()
{
    上次网络状态 = network();
    each_frame(&KX_client::每帧执行);
    start(&KX_client::延迟开始连接网络);
}

Routine KX_client::延迟开始连接网络()
{
    心跳包状态 = 心跳::关闭;
    co_await wait(1);
    start(&KX_client::异步连接服务器, false, false);
    co_await wait(1);
    统一发送消息格式(制作消息("bbhd", std::string()), false);
}

Routine KX_client::异步连接服务器(bool 重连判断, bool 强制重连)
{
    std::string 地址 = settings().text("server");
    if (地址.empty()) { // played without a server
        判断是否在连接中 = false;
        co_return;
    }
    当前状态 = 连接状态::连接中;
    服务器连接.connect(地址, settings().number("port", 8889));
    co_await until([this] { return 服务器连接.state() != LineClient::State::connecting; });
    判断是否在连接中 = false;
    if (服务器连接.state() != LineClient::State::connected) {
        当前状态 = 连接状态::连接失败;
        log("连接服务器失败！");
        co_return;
    }
    当前状态 = 连接状态::已连接;
    log("已成功连接到服务器！");
    {
        // Removes a refusal that was meant for the former connection.
        std::lock_guard 锁(收到锁);
        std::erase(主线程执行队列, std::nullopt);
    }
    if (!重连判断) {
        log("已连接到服务器.");
        co_return;
    }
    // The server takes no room's message from an older connection, so one that waits for its answer is sent again, too.
    const bool 房间等待中 =
        刚发送的信息内容.lx.starts_with("OL_") && std::ranges::count(房间往来调用->待补发, 刚发送的信息内容) == 0;
    if ((强制重连 || 房间等待中) && !刚发送的信息内容.lx.empty() && std::ranges::count(发送队列, 刚发送的信息内容) == 0) {
        log("向服务器再次发送信息: " + 日志内容(刚发送的信息内容));
        发送队列.push_front(刚发送的信息内容);
    }
    房间往来调用->最新回合 = -1; // reports count only once the server has repeated the round's records
    // A room gets the unconfirmed messages again, each once and in their order: out of order, the server would take one for the
    // next round's.
    if (const auto& 补发 = 房间往来调用->待补发; !补发.empty()) {
        std::erase_if(发送队列, [](const 消息& 一条) { return 一条.lx.starts_with("OL_ZD_"); });
        发送队列.insert(发送队列.begin(), 补发.begin(), 补发.end());
    }
    if (int 账号 = VKR_角色总控数据传递->玩家登录账号ID) {
        const 消息 名字 = 制作消息("CL", List<int>{账号, 房间号()});
        // A login of a game that is logged in only refreshes its lobby. After the name, the server knows that, and lets another
        // device go on that has logged in since.
        if (std::ranges::any_of(发送队列, 是登录))
            发送队列.push_front(名字);
        发送队列.push_back(名字);
    }
}

void KX_client::正常重新握手连接()
{
    当前状态 = 连接状态::未连接;
    服务器连接.close();
    restart(&KX_client::异步连接服务器, true, false);
}

void KX_client::强制重连()
{
    服务器连接.close();
    当前状态 = 连接状态::未连接;
    restart(&KX_client::异步连接服务器, true, true);
}

void KX_client::设置为短连接模式()
{
    当前连接模式 = 连接模式::短连接;
    心跳包状态 = 心跳::关闭;
}

Routine KX_client::设置为短连接模式延迟关闭连接()
{
    co_await wait(10);
    if (聊天功能控制调用->visible()) // new chat lines only come over an open connection
        co_await until([this] { return !聊天功能控制调用->visible(); });
    if (!刚发送的信息内容.lx.empty())
        co_return;
    当前状态 = 连接状态::连接失败;
    服务器连接.close();
    log("短链接断开服务器:)");
}

void KX_client::推迟关闭连接()
{
    bool 晚间大厅 = VKR_角色总控数据传递->游戏时长简化 == 0 && today().hour == 20;
    if (当前连接模式 == 连接模式::短连接 && !晚间大厅)
        restart(&KX_client::设置为短连接模式延迟关闭连接);
}

void KX_client::设置为智能复用方案()
{
    当前连接创建time = real_now();
    stop(&KX_client::设置为短连接模式延迟关闭连接);
    当前连接模式 = 连接模式::智能复用;
    开启心跳包();
}

void KX_client::开启心跳包()
{
    心跳包状态 = 心跳::已回应;
    restart(&KX_client::心跳包运行中);
}

void KX_client::关闭心跳包()
{
    stop(&KX_client::心跳包运行中);
    心跳包状态 = 心跳::关闭;
}

Routine KX_client::心跳包运行中()
{
    for (;;) {
        co_await wait_real(10); // real seconds, because the server counts those even while the game is slowed down
        心跳包触发();
    }
}

void KX_client::心跳包触发()
{
    if (心跳包状态 == 心跳::关闭)
        return;
    if (心跳包状态 == 心跳::等待回应) {
        正常重新握手连接();
        弹出提示(双语("当前网络不稳定,尝试重新连接..", "The network is unstable, connecting again.."));
    }
    // Also after a reconnection, since only another answered heartbeat shows that the connection works.
    心跳包状态 = 心跳::等待回应;
    统一发送消息格式(制作消息("OL_xt", List<int>{房间号(), VKR_角色总控数据传递->玩家登录账号ID}), false);
}

void KX_client::每帧执行()
{
    if (当前状态 == 连接状态::已连接 && 服务器连接.state() == LineClient::State::closed)
        当前状态 = 连接状态::连接失败;
    智能重连判定();
    处理收到的信息();
    if (发送排队的信息())
        网络切换判定();
}

void KX_client::智能重连判定()
{
    const bool 等待回复 = !刚发送的信息内容.lx.empty(); // it would come on the old connection
    if (当前连接模式 != 连接模式::智能复用 || real_now() <= 当前连接创建time + 复用秒数 || 等待回复)
        return;
    当前连接创建time = real_now();
    正常重新握手连接();
    log("进行一次智能重连！【】【】【】【】【】【】");
}

std::optional<KX_client::收到内容> KX_client::取出一条()
{
    std::lock_guard 锁(收到锁);
    if (主线程执行队列.empty())
        return std::nullopt;
    收到内容 内容 = std::move(主线程执行队列.front());
    主线程执行队列.pop_front();
    return 内容;
}

bool KX_client::有信息待处理()
{
    std::lock_guard 锁(收到锁);
    return !主线程执行队列.empty() || !发送队列.empty();
}

void KX_client::处理收到的信息()
{
    for (int 条数 = 0; 条数 < 每帧最多信息; ++条数) {
        const auto 收到 = 取出一条();
        if (!收到)
            return;
        if (*收到) {
            推迟关闭连接();
            分发(**收到);
        } else {
            当前状态 = 连接状态::连接失败;
            服务器连接.close();
            log_error("未登陆状态，被服务器断开^_^");
        }
    }
}

bool KX_client::发送排队的信息()
{
    if (发送队列.empty() || 判断是否在连接中)
        return true;
    if (当前状态 == 连接状态::连接中)
        return false;
    if (当前状态 != 连接状态::已连接) {
        判断是否在连接中 = true;
        restart(&KX_client::异步连接服务器, true, false);
        return false;
    }
    for (; !发送队列.empty(); 发送队列.pop_front()) {
        服务器连接.send(内容转化成标准发送格式(发送队列.front()));
        log("已发送消息到服务器: " + 日志内容(发送队列.front()));
        推迟关闭连接();
    }
    return true;
}

void KX_client::网络切换判定()
{
    Network 当前网络 = network();
    if (当前网络 == 上次网络状态)
        return;
    log(std::string("网络切换: ") + 网络名称(上次网络状态) + " -> " + 网络名称(当前网络));
    上次网络状态 = 当前网络;
    正常重新握手连接();
}

void KX_client::收到包裹后(const 包装信息& 包裹)
{
    if (包裹.Body == "dk")
        return Enqueue(std::nullopt);
    if (包裹.Body.empty())
        return log("空消息直接无视？");
    std::map<std::string, std::string> 字段;
    if (!消息转化判定(包裹.Body, 字段))
        return log("转化失败！～" + 包裹.Body);
    log("转化成功！～" + 包裹.Body);
    解析实现内容(std::move(字段["lx"]), std::move(字段["xx"]));
}

bool KX_client::消息转化判定(const std::string& 内容, std::map<std::string, std::string>& 字段) { return read_json(内容, 字段); }

void KX_client::解析实现内容(std::string 类型名称, std::string 内容) { Enqueue(消息{std::move(类型名称), std::move(内容)}); }

void KX_client::Enqueue(收到内容 内容)
{
    std::lock_guard 锁(收到锁);
    主线程执行队列.push_back(std::move(内容));
}

void KX_client::统一发送消息格式(消息 message, bool keep)
{
    // The server books a request once, however often it is sent. So what is really wanted again gets one more space, which means
    // nothing in JSON.
    if (可能记账(message))
        message.xx.append(std::size_t(请求次数[std::hash<std::string>()(message.lx + message.xx)]++), ' ');
    if (keep)
        刚发送的信息内容 = message;
    发送队列.push_back(std::move(message));
}

int KX_client::房间号()
{
    auto& 总控 = *VKR_角色总控数据传递;
    if (!总控.是联网())
        总控.OL_当前房间号 = -1;
    return 总控.OL_当前房间号;
}

void KX_client::像服务器发起注册登陆请求(const std::string& 账号, const std::string& 密码)
{
    VKR_角色总控数据传递->需要一定收到信息的服务器反馈(制作消息("zhzc", 账户密码{账号, 密码}));
}

void KX_client::像服务器发送账号密码验证(const std::string& 账号, const std::string& 密码)
{
    VKR_角色总控数据传递->需要一定收到信息的服务器反馈(制作消息("zhmm", 账户密码{账号, 密码}));
}

void KX_client::像服务器发送聊天内容(const std::string& 内容) { 聊天发送("Vkr_ltxx", 内容, "无", -1); }

void KX_client::像服务器发送分享角色卡牌内容(const std::string& 角色名称, int 评分)
{
    聊天发送("Vkr_ltxx_kp", "", 角色名称, 评分);
}

void KX_client::像服务器获取最近聊天() { 统一发送消息格式(制作消息("Vkr_ltxx_gx", VKR_角色总控数据传递->玩家登录账号ID), false); }

void KX_client::聊天发送(const std::string& 类型, const std::string& 内容, const std::string& 角色名称, int 评分)
{
    const auto& 总控 = *VKR_角色总控数据传递;
    const auto& 账号 = 总控.本局帐号信息;
    聊天信息分享卡牌发送服务器 聊天{
        总控.玩家登录账号ID, 账号.wjtx, 账号.txk, 账号.jf, 内容, 总控.游戏本局玩家名称, 角色名称, 评分};
    统一发送消息格式(制作消息(类型, 聊天), false);
}

void KX_client::像服务器发送更新mysql的请求(
    const std::string& 表, const std::string& 列, const std::string& 账号, const std::string& 文字, int 数字)
{
    VKR_角色总控数据传递->需要一定收到信息的服务器反馈(制作消息(文字.empty() ? "Vkr_GX_TongYi_int" : "Vkr_GX_TongYi_string",
        List<std::string>{表, 列, 账号, 文字, std::to_string(数字)}));
}

void KX_client::更新存档标识符(int 标识符)
{
    像服务器发送更新mysql的请求("账号", "当前存档标识符", VKR_角色总控数据传递->游戏本局玩家名称, "", 标识符);
}

void KX_client::向服务器发送本局流派使用情况(const List<int>& 流派, int 裁判)
{
    auto& 总控 = *VKR_角色总控数据传递;
    List<int> 内容(流派.begin(), 流派.end());
    for (int 数字 : {裁判, 总控.游戏本局玩家积分, 总控.玩家登录账号ID, 总控.匹配模式 ? 总控.匹配模式更改了难度编号 + 1 : 0})
        内容.add(数字);
    总控.需要一定收到信息的服务器反馈(制作消息("Vkr_KaiShiLiuPai", 内容));
}

void KX_client::OL_重要信息回复确认()
{
    统一发送消息格式(制作消息("OL_ZYSD", List<int>{VKR_角色总控数据传递->玩家登录账号ID, 房间号()}), false);
}

void KX_client::发送聊天信息给玩家(const 聊天信息分享卡牌发送服务器& 内容)
{
    bool 分享角色 = 内容.jspf >= 0;
    auto 显示 = 内容.wjmc == VKR_角色总控数据传递->游戏本局玩家名称 ? &聊天窗口脚本控制::玩家输入聊天信息
                                                                    : &聊天窗口脚本控制::有其他玩家输入聊天信息;
    (聊天功能控制调用.operator->()->*显示)(
        内容.wjmc, 内容.tx, 内容.ltnr, 内容.jf, 内容.txk, 分享角色 ? 内容.jsmc : "", 分享角色 ? 内容.jspf : -1);
}
