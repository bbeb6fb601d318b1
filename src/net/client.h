#pragma once
// The game's one line to its server. Every request of every page leaves through it, every reply comes back through it.

#include "engine/lines.h"
#include "engine/network.h"
#include "engine/node.h"
#include "net/messages.h"

#include <deque>
#include <map>
#include <mutex>
#include <unordered_map>

class VKR_000_联机对战功能开发模块;
class VKR_00_主页面近期表现总控;
class VKR_游戏登录页面UI_NEW;
class VKR_角色属性总控;
class 房间同步;
class 聊天窗口脚本控制;
struct 包装信息;
struct 角色整局信息存储字典;

enum class 连接状态 { 未连接, 连接中, 已连接, 连接失败 };
enum class 连接模式 { 短连接, 智能复用 };
enum class 心跳 { 已回应, 等待回应, 关闭 };

class KX_client : public engine::Node {
public:
    KX_client(Node* parent, std::string name);
    void started() override;

    engine::Link<VKR_000_联机对战功能开发模块> 联机模块;
    engine::Link<房间同步> 房间往来调用;
    engine::Link<聊天窗口脚本控制> 聊天功能控制调用;
    engine::Link<VKR_游戏登录页面UI_NEW> 返回注册成功or失败;
    engine::Link<VKR_角色属性总控> VKR_角色总控数据传递;
    engine::Link<VKR_00_主页面近期表现总控> 近期数据返回显示调用;

    float 当前版本号 = 1.1f;
    bool 改名为首次更改 = false; // the rename under way is the first one, not the shop's
    std::string 请求的名字;      // by that rename
    消息 刚发送的信息内容;       // the request that waits for its acknowledgement; empty kind: none
    连接状态 当前状态 = 连接状态::未连接;
    连接模式 当前连接模式 = 连接模式::短连接;
    心跳 心跳包状态 = 心跳::关闭;

    // Queues a message for this frame's end; `keep` makes it the request that waits for an acknowledgement.
    void 统一发送消息格式(消息 message, bool keep);

    void 像服务器发起注册登陆请求(const std::string& 账号, const std::string& 密码);
    void 像服务器发送账号密码验证(const std::string& 账号, const std::string& 密码);
    void 像服务器发送聊天内容(const std::string& 内容);
    void 像服务器发送分享角色卡牌内容(const std::string& 角色名称, int 评分);
    void 像服务器获取最近聊天(); // also opens the line on which the next ones come
    // Sets a column of the own account: the text, or the number where the text is empty.
    void 像服务器发送更新mysql的请求(
        const std::string& 表, const std::string& 列, const std::string& 账号, const std::string& 文字, int 数字);
    void 向服务器发送本局流派使用情况(const engine::List<int>& 流派, int 裁判);
    void 更新存档标识符(int 标识符);

    // Closes the connection and makes a new one; the forced way also sends the waiting request again.
    void 正常重新握手连接();
    void 强制重连();

    // A connection closes 10 s after its last use, unless the chat is open; in a room it stays open, with a heartbeat.
    void 设置为短连接模式(); // without a caller
    void 设置为智能复用方案();
    void 开启心跳包();
    void 关闭心跳包();

    const engine::LineClient& 线路() const { return 服务器连接; }
    bool 有信息待处理(); // the next frame sends or hands on something

    bool 等待房间以外的回复() const { return !刚发送的信息内容.lx.empty() && !刚发送的信息内容.lx.starts_with("OL_"); }
    void OL_重要信息回复确认();
    void OL_更新数据位置信息(const engine::List<角色整局信息存储字典>& OL_获取信息);
    void 发送聊天信息给玩家(const 聊天信息分享卡牌发送服务器& 内容);

private:
    // A line from the server, or none where it refused the connection because there was no login.
    using 收到内容 = std::optional<消息>;

    engine::Routine 延迟开始连接网络();
    engine::Routine 异步连接服务器(bool 重连判断, bool 强制重连);
    engine::Routine 设置为短连接模式延迟关闭连接();
    engine::Routine 心跳包运行中();
    void 心跳包触发();

    void 每帧执行();
    void 智能重连判定();
    void 处理收到的信息();
    void 分发(const 消息& 内容);
    bool 发送排队的信息(); // false while there is no connection for them
    void 网络切换判定();
    void 推迟关闭连接();

    // On the connection's own thread.
    void 收到包裹后(const 包装信息& 包裹);
    static bool 消息转化判定(const std::string& 内容, std::map<std::string, std::string>& 字段);
    void 解析实现内容(std::string 类型名称, std::string 内容);
    void Enqueue(收到内容 内容);

    std::optional<收到内容> 取出一条();
    void 聊天发送(const std::string& 类型, const std::string& 内容, const std::string& 角色名称, int 评分);
    int 房间号();

    std::deque<消息> 发送队列;
    std::unordered_map<std::size_t, int> 请求次数; // by hash: how often the same request was meant
    bool 判断是否在连接中 = false;                 // set by the step that sends
    double 当前连接创建time = 0;                   // real time
    engine::Network 上次网络状态 = engine::Network::none;

    std::mutex 收到锁;
    std::deque<收到内容> 主线程执行队列;
    engine::LineClient 服务器连接; // declared last, because its thread uses the queue
};
