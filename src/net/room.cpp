/*
 * Takes the player into an online room, through its match and back to the lobby, and drives the
 * league box from which a room is entered. Clicks send requests; the server's answers come in as
 * head counts and seat numbers, from which role, own seat, buttons and messages follow. Count,
 * seat, role and room number live in the object behind `总督调用`, so both nodes and the match code
 * share them. When the match begins, server seats are turned into local positions. `退出房间` drops
 * just the connection to a room, while `忘记房间` also clears the role and the shared state.
 */
#include "net/room.h"

#include "cards/dealer.h"
#include "chat/chat_window.h"
#include "engine/calendar.h"
#include "engine/log.h"
#include "lobby/navigation.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/setup.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/profile.h"
#include "net/room_sync.h"
#include "staging/hero_pick.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using namespace engine;

VKR_000_联机对战功能开发模块::VKR_000_联机对战功能开发模块(Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false; // opened when the player asks for a room
}

void VKR_000_联机对战功能开发模块::初始化()
{
    断开连接按钮.active = 确认按钮.active = false;
    创建房间按钮.active = 关闭按钮.active = 创建房间按钮.interactable = true;
    总督调用->OL_当前玩家数字 = 0;
    state.clear();
    active = true;
    显示参与人数(0);
}

void VKR_000_联机对战功能开发模块::显示参与人数(int 数量)
{
    for (int i = 0; i < 当前参与人数.size(); ++i) {
        当前参与人数[i].active = i < 数量;
        当前参与人数[i].state = i == 总督调用->OL_自身分配的位次 ? "own" : "";
    }
}

void VKR_000_联机对战功能开发模块::玩家点击连接或创建服务器()
{
    if (总督调用->主页面登陆UI->先处理存档())
        return 关闭();
    总督调用->网络信息传递模块->设置为智能复用方案();
    // Stays disabled until `初始化` or `忘记房间` enables it again, so a second click cannot send a
    // second request.
    创建房间按钮.interactable = false;
    总督调用->需要一定收到信息的服务器反馈(制作消息("OL_CJ", 总督调用->玩家登录账号ID));
}

// `是本地创建` marks the player's own entry: the count then gives his seat, so 3 means seat 2 and a
// guest. Without it, a count of 2 or more is about somebody else and leaves role and seat alone.
void VKR_000_联机对战功能开发模块::返回玩家现在数量(int 数量, bool 是本地创建)
{
    断开连接按钮.active = true;
    创建房间按钮.active = 关闭按钮.active = false;
    总督调用->OL_当前玩家数字 = 数量;
    联赛模块调用->更新玩家人数情况(数量);
    if (数量 <= 0)
        return;
    active = true;
    // After a reconnection the server sends all players again, so only those who are new are announced.
    const bool 新加入 = 数量 > 已知人数, 新房间 = 已知人数 == 0;
    // Raised only after both comparisons above. With 3 known players, a repeated 1, 2, 3 announces
    // nobody, but a 4 does.
    已知人数 = std::max(已知人数, 数量);
    if (!是本地创建 && 数量 >= 2) {
        显示参与人数(数量);
        if (新加入) {
            弹出提示(双语("有玩家加入房间。", "Somebody enters the room."));
            弹出提示(双语("有其他玩家加入！～", "Another player has joined!"));
        }
        return;
    }
    // The first player in a room is its host.
    const bool 是主机 = 数量 == 1;
    总督调用->OL_自身分配的位次 = 数量 - 1;
    总督调用->联网对战判定 = 是主机 ? 房间主机 : 房间客机;
    确认按钮.active = 是主机;
    state = 是主机 ? "host" : "guest";
    显示参与人数(数量);
    if (新房间)
        弹出提示(
            是主机 ? 双语("创建房间成功！～", "You have opened a room!") : 双语("你加入了房间！～", "You have joined a room!"));
}

void VKR_000_联机对战功能开发模块::有玩家加入() { 返回玩家现在数量(总督调用->OL_当前玩家数字 + 1, false); }

void VKR_000_联机对战功能开发模块::有其他玩家退出(int 退出编号, bool 自身座位已失)
{
    // During a match a seat's departure counts once, however often it is reported. Before the
    // match the flags are not touched.
    if (对局已开始 && std::exchange(房间往来调用->已离开[退出编号], true))
        return;
    失去座位 = 自身座位已失;
    auto& 人数 = 总督调用->OL_当前玩家数字;
    // Both numbers fall together, so that the next player to enter exceeds `已知人数` and is
    // announced.
    已知人数 = --人数;
    if (退出编号 != 0)
        弹出提示(双语("有玩家退出！～", "A player has left!"));
    else
        房主退出();
    显示参与人数(人数);
    联赛模块调用->更新玩家人数情况(人数);
}

// A room ends when its host leaves.
void VKR_000_联机对战功能开发模块::房主退出()
{
    总督调用->OL_当前玩家数字 = 0;
    if (对局已开始) { // `房间同步` ends the match, perhaps after a last result
        退出房间();
        房间往来调用->房主已离开 = true;
        房间往来调用->收尾期限 = now() + 30; // twice as long as it takes
    } else {
        // Fetched first, because the text depends on the player's role, which `忘记房间` clears.
        const std::string 原因 = 中断原因();
        忘记房间();
        弹出提示(原因);
    }
}

// Players lose their seats when they were silent for too long, or when the server starts anew. A host loses his room with it.
std::string VKR_000_联机对战功能开发模块::中断原因() const
{
    return 总督调用->是主机() ? 双语("房间已关闭，游戏中断！～", "The room is closed. The match is off!")
        : 失去座位 ? 双语("你已不在房间内，游戏中断！～", "You are no longer in the room. The match is off!")
                   : 双语("房主退出，游戏中断！～", "The host has left. The match is off!");
}

void VKR_000_联机对战功能开发模块::战斗中有玩家淘汰(int 退出编号)
{
    if (std::exchange(房间往来调用->已淘汰[退出编号], true))
        return;
    // The seat is the server's number, but the records are stored by local position.
    const std::string 名称 = "<color=#53F7FF>[" + 总督调用->玩家全局信息存储[总督调用->座位兑换(退出编号)].wjmc + "]</color>";
    弹出提示(双语("玩家:" + 名称 + "被淘汰！～", 名称 + " is out!"));
}

void VKR_000_联机对战功能开发模块::断开连接()
{
    联赛模块调用->更新玩家人数情况(总督调用->是主机() ? 0 : 总督调用->OL_当前玩家数字 - 1); // a room closes behind its host
    // Read before `忘记房间` sets it to -1, as the message below still needs it. The head count above
    // is likewise taken before `初始化` sets it to 0.
    int 房间 = 总督调用->OL_当前房间号;
    初始化();
    忘记房间();
    总督调用->需要一定收到信息的服务器反馈(制作消息("OL_DKLJ", List<int>{房间, 总督调用->玩家登录账号ID}));
}

void VKR_000_联机对战功能开发模块::退出房间()
{
    总督调用->OL_当前房间号 = -1;
    总督调用->网络信息传递模块->关闭心跳包();
}

void VKR_000_联机对战功能开发模块::忘记房间()
{
    退出房间();
    总督调用->联网对战判定 = 已知人数 = 0;
    // Resets just the `联网状态` part of the object; its other members keep their values.
    static_cast<联网状态&>(*总督调用) = {};
    对局已开始 = active = false;
    创建房间按钮.interactable = true;
    联赛模块调用->显示加入(true);
}

void VKR_000_联机对战功能开发模块::离开对局()
{
    if (const auto& 设置 = 总督调用->存档读档数据调用->基础信息存读档)
        for (int 位置 : {1, 2})
            总督调用->成就激活设置存档[位置] = 设置->成就设置存档.get(位置, -1);
    忘记房间();
    房间往来调用->中断对局();
    联赛模块调用->初始化();
    联赛模块调用->active = true;
}

void VKR_000_联机对战功能开发模块::玩家点击确认()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("OL_KS", 0));
    弹出提示(双语("预备！开始！～～", "Ready! Go!"));
}

void VKR_000_联机对战功能开发模块::沟通服务器当前回合并返回叠加数据()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("OL_HQHH", 总督调用->玩家登录账号ID));
}

void VKR_角色属性总控::确认网络对战激烈的已经开始()
{
    OL_自身被淘汰 = false;
    OL_定好其他玩家网络ID = 全无;
    OL_回合数据整合 = {};
    本场战斗胜利判定 = false;
}

void VKR_角色属性总控::设置为网络对战模式()
{
    确认网络对战激烈的已经开始();
    解锁祈福模式 = true;
    擂台比赛模式 = 普通对局;
    擂台回放 = 新手教程判定 = 匹配模式 = false;
    破限玩法 = true;
    if (auto& 设置 = 存档读档数据调用->基础信息存读档) // so that the perks can be restored after the match
        设置->成就设置存档 = List<int>(成就激活设置存档.begin(), 成就激活设置存档.end());
    // Must follow the copy above, or -1 would be saved and `离开对局` could not bring the perks back.
    成就激活设置存档[1] = 成就激活设置存档[2] = -1;
    // Resets what the player's last match has left, since a room's match must be the same on all devices.
    当日巅峰之旅 = -1;
    游戏模式 = 常规难度;
    当前道具使用情况 = 破限卡流派 = 破限卡技能几 = 破限卡增加等级 = {};
}

void VKR_角色属性总控::OL_进入选人界面设置开始(List<int> 禁用卡组)
{
    auto& 房间 = *网络信息传递模块->联机模块;
    房间.active = false;
    房间.对局已开始 = true;
    房间.联赛模块调用->active = false;
    房间.房间往来调用->开始对局(禁用卡组);
    网络信息传递模块->聊天功能控制调用->战斗内点击聊天窗口关闭();
    头像框选择状态恢复调用->强归显示();
    设置为网络对战模式();

    常规导航隐藏显示控制等->位置旋转->rotation = {};
    hide(*主页面登陆UI->开关闭主页面UI);
    hide(*主页面登陆UI->新主页面完全关闭);
    show(*主页面登陆UI->开关闭选人页面UI);

    // Moved only now, since `开始对局` above takes the same list.
    当前禁用卡组编号 = std::move(禁用卡组);
    log("玩家进入选人画面读档");
    全新开局(*this, *this);
    玩家卡牌数据调用->战斗最初开始初始化(false, 当前禁用卡组编号, {鼠裁判, 牛裁判, 猪裁判});
    初始化祈愿转化可用流派();
    玩家全局信息存储[0].wjmc = 游戏本局玩家名称;
    玩家全局信息存储[0].jsmc = "初始化";
    选人页面赋予信息->开始赋与角色(false);
}

// Swaps the player's own seat with seat 0, so that he is at position 0 on his own device. For a
// guest in seat 3, 0 becomes 3, 3 becomes 0 and 5 stays 5. The same call therefore converts in
// both directions, and for anyone but a guest it changes nothing.
int VKR_角色属性总控::座位兑换(int 编号) const
{
    const int 自身 = 是客机() ? OL_自身分配的位次 : 0;
    return 编号 == 0 ? 自身 : 编号 == 自身 ? 0 : 编号;
}

void KX_client::OL_更新数据位置信息(const List<角色整局信息存储字典>& OL_获取信息)
{
    auto& 总控 = *VKR_角色总控数据传递;
    // Seats change when players leave, and this device may have been offline then, so it looks for its own seat in the records.
    for (int 座位 = 0; 座位 < 8; ++座位)
        if (OL_获取信息[座位].ywxz.is_absent() && OL_获取信息[座位].sjbh == 总控.玩家登录账号ID)
            总控.OL_自身分配的位次 = 座位;
    // Needs the own seat found above, so the two loops cannot be merged. `记录` refers to the stored
    // copy, and the received list stays unchanged.
    for (int 座位 = 0; 座位 < 8; ++座位) {
        int 位置 = 总控.座位兑换(座位);
        auto& 记录 = 总控.玩家全局信息存储[位置] = OL_获取信息[座位];
        if (记录.ywxz.is_absent()) { // a real player, who begins without items
            总控.OL_定好其他玩家网络ID[位置] = 记录.sjbh;
            记录.ywxz = List<int>::of(6, -1);
            记录.zbxz = List<int>::of(4, -1);
            记录.tfsxz = List<int>::of(3, -1);
        } else {
            整理对局记录(记录);
        }
    }
}

void VKR_00_主页面实战::初始化()
{
    收起();
    显示加入(true);
}

void VKR_00_主页面实战::显示加入(bool 可加入)
{
    按钮1.active = 可加入;
    按钮2.active = !可加入;
}

bool VKR_00_主页面实战::比赛开放() const
{
    int 小时 = today().hour;
    // The closing hour is excluded: with 19 and 20, the league is open from 19:00 to 19:59.
    return 开启时间 <= 小时 && 小时 < 结束时间;
}

void VKR_00_主页面实战::点击加入()
{
    if (总督调用->主页面登陆UI->先处理存档())
        return 收起();
    联机功能借用->玩家点击连接或创建服务器();
    // Changes to the leave button without waiting for the server; `忘记房间` changes it back.
    显示加入(false);
}

void VKR_00_主页面实战::点击退出() { 联机功能借用->断开连接(); }

void VKR_00_主页面实战::更新玩家人数情况(int 当前人数)
{
    // While the box is closed, the same text shows the sign, which a head count must not
    // overwrite.
    if (展开状态 && 比赛开放())
        提示内容1.text = "( " + std::to_string(当前人数) + " / 8 )";
}

void VKR_00_主页面实战::点击联赛状态切换() { 展开状态 ? 收起() : 展开(); }

void VKR_00_主页面实战::收起()
{
    展开状态 = 遮罩.active = 展开内容.active = 隐藏显示按钮.active = false;
    state.clear();
    layer = Layer::inherit;
    提示内容1.position = {0, 23};
    提示内容2.position = {0, -22};
    kill_tweens(框框变化尺寸);
    tween(框框变化尺寸).resize({400, 150}, 0.5).then([this] { 隐藏提示框框.active = true; });
    kill_tweens(联赛图标位置);
    tween(联赛图标位置).move_y(-100, 0.75);
    写招牌();
}

// Repeated, because the language and the opening hour may change while the sign is visible.
void VKR_00_主页面实战::写招牌()
{
    if (展开状态) {
        // An empty state stands for the open league. A box opened at 18:59 has "closed", so at
        // 19:00 it is out of date and is rebuilt. Once the player has pressed the join button,
        // `按钮1` is inactive and the box stays as it is.
        const bool 内容过时 = 展开内容.state.empty() != 比赛开放(), 未入场 = 按钮1.active;
        if (内容过时 && 未入场) {
            收起();
            展开();
        }
        return;
    }
    提示内容1.text = 比赛开放() ? 双语("排位争霸赛", "League: open") : 双语("排位争霸赛……未开启", "League: closed");
    提示内容2.text = 双语("19:00 入场", "Entry at 19:00");
}

void VKR_00_主页面实战::展开()
{
    // Has to run before `展开状态` is set, or it would not write the sign. Its second line remains
    // visible in the box while the league is closed.
    写招牌();
    展开内容.state = 比赛开放() ? "" : "closed";
    展开状态 = 遮罩.active = 展开内容.active = true;
    隐藏提示框框.active = false;
    state = "open";
    layer = Layer::dialog;
    展开内容.alpha = 0;
    show(展开内容, 0.5);
    提示内容1.position = {0, -72};
    提示内容2.position = {0, -122};
    kill_tweens(联赛图标位置);
    tween(联赛图标位置).move_y(-220, 0.75);
    kill_tweens(框框变化尺寸);
    tween(框框变化尺寸).resize({800, 520}, 0.5).then([this] { 隐藏显示按钮.active = 比赛开放(); });
    if (比赛开放()) {
        // Works only because `展开状态` is already true here.
        更新玩家人数情况(0);
        提示内容2.text = 双语("<color=#53F7FF>20:00 </color>截止", "Open until <color=#53F7FF>20:00</color>");
    } else {
        提示内容1.text = 双语("( 暂 未 开 始 )", "( not open yet )");
    }
}

void VKR_00_主页面实战::started()
{
    初始化();
    repeat(&VKR_00_主页面实战::写招牌, 0.5, 0.5);
}
