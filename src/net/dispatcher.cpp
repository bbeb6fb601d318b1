// What each kind of reply from the server does.

#include "chat/chat_window.h"
#include "engine/log.h"
#include "engine/random.h"
#include "lobby/balance_vote.h"
#include "lobby/gift_codes.h"
#include "lobby/hero_ranking.h"
#include "lobby/item_rankings.h"
#include "lobby/leaderboards.h"
#include "lobby/lottery.h"
#include "lobby/recent_results.h"
#include "lobby/rename_card.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "modes/challenge_window.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/login_page.h"
#include "net/profile.h"
#include "net/room.h"
#include "net/room_sync.h"
#include "net/typed_text.h"
#include "net/wait_overlay.h"
#include "staging/hero_pick.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/first_naming.h"
#include "ui_text/language.h"

#include <algorithm>
#include <charconv>
#include <map>

using namespace engine;

namespace {

using 数字列表 = List<int>;
using 对局记录列表 = List<角色整局信息存储字典>;

// The largest number that is accepted from the server. The game's own are far smaller, and sums of them must not overflow.
constexpr int 最大数 = 1'000'000'000;

// Reads a reply's payload. All texts of other players come this way, so they are made safe to show here.
template <class T>
void 整理来信(T& 内容)
{
    if constexpr (std::is_same_v<T, int>)
        内容 = std::clamp(内容, -最大数, 最大数);
    else if constexpr (std::is_same_v<T, std::string>)
        内容 = 原样显示(内容);
    else if constexpr (Record<T>)
        T::visit_fields(内容, [](const char*, auto& 项) { 整理来信(项); });
    else if constexpr (json::is_list<T> || json::is_array<T>)
        for (auto& 项 : 内容)
            整理来信(项);
    else if constexpr (json::is_optional<T>)
        if (内容)
            整理来信(*内容);
}

// A reply, together with the objects that its handler may need.
struct 回复 {
    KX_client& 端;
    VKR_角色属性总控& 总控;
    const 消息& 内容;

    template <class T>
    T 读() const
    {
        T 结果{};
        std::string 问题;
        if (!read_json(内容.xx, 结果, &问题))
            throw std::runtime_error(内容.lx + ": " + 问题);
        整理来信(结果);
        return 结果;
    }
};

// Reads records of finished matches whose fighters will be used unchanged.
对局记录列表 读参战记录(const 回复& r)
{
    auto 记录 = r.读<对局记录列表>();
    for (auto& 一条 : 记录)
        整理对局记录(一条, true);
    return 记录;
}

struct 回复类型 {
    void (*处理)(回复&);
    std::optional<回复码> 确认 = {}; // for the match controller, which ends the wait
};

void 判断版本号(回复& r)
{
    using 提示 = VKR_000_发生网络错误返回提示;
    constexpr float 维护中的版本 = 1000;
    float 版本 = 0;
    std::from_chars(r.内容.xx.data(), r.内容.xx.data() + r.内容.xx.size(), 版本);
    if (版本 > r.端.当前版本号)
        return r.总控.重要错误返回调用->返回服务器错误(版本 == 维护中的版本 ? 提示::维护中 : 提示::版本过旧);
    log(" 版本号正确!~" + r.内容.xx);
    r.总控.收到服务器信息(已答复);
}

void 登录返回(回复& r)
{
    auto 账号 = r.读<std::optional<账号信息>>();
    if (!账号)
        return r.端.返回注册成功or失败->校验账号密码失败();
    if (账号->ID == r.总控.玩家登录账号ID)
        r.总控.存档读档数据调用->一定的存档内容(); // what follows reads the settings back
    auto 权限 = r.读<登录权限>();
    r.总控.聊天管理员 = 权限.ltgl == 1;
    r.总控.头像框选择状态恢复调用->特权账号 = 权限.tqzh == 1;
    r.总控.头像框选择状态恢复调用->显示擂主(权限.lzsj);
    r.总控.存档读档数据调用->服务器编号 = 权限.fwqbh;
    r.端.返回注册成功or失败->校验账号密码成功登陆();
    r.总控.头像框选择状态恢复调用->账号数据UI调整(std::move(*账号));
}

void 名字已存在(回复& r)
{
    if (r.端.改名为首次更改)
        r.总控.首次改名调用->服务器返回该名字已存在();
    else
        r.总控.游戏名字更改调用->服务器返回该名字已存在();
}

void 名字可以更改(回复& r)
{
    if (r.端.改名为首次更改)
        r.总控.首次改名调用->服务器数据返回可以更改();
    else
        r.总控.游戏名字更改调用->服务器数据返回可以更改();
}

void 设置游戏模式(回复& r)
{
    int 模式 = r.读<int>();
    if (r.总控.匹配模式)
        模式 = 常规难度;
    else if (r.总控.游戏本局玩家积分 < 2000)
        模式 = 新手难度;
    r.总控.游戏模式 = 模式;
}

// The answer to a challenge or a refresh of the ladder that is refused. What is granted is answered with records.
void 确认返回(回复& r)
{
    const std::string 请求 = r.端.刚发送的信息内容.lx;
    const int 编号 = r.读<int>();
    r.总控.收到服务器信息(编号);
    if (编号 == 已收到 && (请求 == "Vkr_LT_PK" || 请求 == "Vkr_TT_PK" || 请求 == "Vkr_TT_SX"))
        r.总控.新擂台数据调用->服务器拒绝挑战();
    if (编号 == 已收到 && 请求 == "Vkr_DD_PK") // the bet's week has ended while its page was open
        r.总控.擂台恢复到主页状态调用->设置成结算页面显示({0, 0, 0, 0});
}

// The opponents of the coming match.
void 匹配对手返回(回复& r)
{
    r.总控.收到服务器信息(已答复);
    r.总控.收到匹配对手(r.读<对局记录列表>());
}

// A match was given up, or an escape forgiven.
void 逃跑返回(回复& r)
{
    const bool 放弃了对局 = r.端.刚发送的信息内容.lx == "Vkr_FQCD";
    r.总控.收到服务器信息(已收到);
    if (放弃了对局)
        r.总控.存档读档数据调用->删除存档();
    auto 内容 = r.读<数字列表>();
    r.总控.玩家当前逃跑次数 = 内容[0];
    r.总控.头像框选择状态恢复调用->积分变更(内容[1]);
}

void 近期排名返回(回复& r)
{
    auto 排名 = r.读<数字列表>();
    log("近期排名返回内容" + std::to_string(排名.size()));
    r.端.近期数据返回显示调用->设置显示状态和内容(排名);
}

void 擂主可否战斗(回复& r)
{
    if (r.读<int>() != 0)
        return r.总控.新擂台数据调用->服务器判定当前擂主可以战斗();
    static constexpr Words 繁忙提示[] = {{"擂主应战中，稍候再访。", "The champion is in a fight. Come back soon."},
        {"擂主正被挑战，请稍后。", "The champion is being challenged. Please wait."},
        {"擂主对决中，稍待片刻。", "The champion is in a duel. One moment."}};
    弹出提示(双语(engine::pick(繁忙提示)));
    r.总控.新擂台数据调用->服务器判定当前不可以战斗();
}

void 支持擂主返回(回复& r)
{
    const int 结果 = r.读<int>();
    if (结果 == 擂主已换)
        return r.总控.头像框选择状态恢复调用->天梯玩法调用->支持被拒绝();
    if (结果 != 支持成功)
        return 弹出提示(双语("已支持该擂主10次,不能在支持了！~", "You have backed this champion 10 times, which is the limit."));
    r.总控.擂台预制体调用->增加一次支持();
    if (r.总控.本局帐号信息.ttmfcs >= 0)
        return; // a free one
    r.总控.擂台预制体调用->有玩家支持提示留言(0, r.总控.游戏本局玩家名称);
    r.总控.获得星能(-支持擂主价格);
}

// Asks for this week's contenders, unless the device has them already.
void 本周前七名返回(回复& r)
{
    auto 编号 = r.读<数字列表>();
    auto& 本日 = r.总控.存档读档数据调用->当日重复数据存储.value();
    int 已知 = 0;
    while (已知 < 编号.size() && 本日.赌巅数据[已知].数据编号 == 编号[已知])
        ++已知;
    if (已知 == 编号.size())
        return r.总控.擂台恢复到主页状态调用->展开赌巅UI页面();
    本日.本周获取前七名编号 = std::move(编号);
    r.总控.需要一定收到信息的服务器反馈(制作消息("Vkr_DD_FHNR", r.总控.玩家登录账号ID));
}

// Ends the wait only if the request that waits belongs to the room, since the room's messages can come at any time.
void 确认房间请求(回复& r)
{
    if (!r.端.等待房间以外的回复())
        r.总控.收到服务器信息(已答复);
}

void 加入房间返回(回复& r)
{
    if (r.端.联机模块->创建房间按钮.interactable)
        return; // it was sent before the server knew that the player had left
    auto 内容 = r.读<数字列表>();
    int 房间 = 内容[1];
    r.端.联机模块->返回玩家现在数量(内容[0], true);
    r.总控.OL_当前房间号 = 房间;
    log("OL_当前房间号" + std::to_string(房间));
    确认房间请求(r);
}

void 房间玩家变化(回复& r)
{
    if (!r.总控.是联网())
        return; // sent before the server knew that the player had left
    auto 内容 = r.读<数字列表>();
    switch (内容[1]) {
    case 玩家退出: r.端.联机模块->有其他玩家退出(内容[2], 内容[0] == 座位已失); break;
    case 玩家加入: r.端.联机模块->有玩家加入(); break;
    case 玩家出局: r.端.联机模块->战斗中有玩家淘汰(内容[2]); break;
    }
    确认房间请求(r);
}

void 房间开始对局(回复& r)
{
    if (r.总控.是联网() && !r.端.联机模块->对局已开始)
        r.总控.OL_进入选人界面设置开始(r.读<数字列表>());
    确认房间请求(r);
}

void 所有玩家已选角色(回复& r)
{
    if (r.端.联机模块->对局已开始 && !std::exchange(r.端.房间往来调用->已有记录, true)) {
        r.端.OL_更新数据位置信息(r.读<对局记录列表>());
        r.总控.选人页面赋予信息->OL_所有玩家都确认了角色选择和破限卡选择();
    }
    r.端.OL_重要信息回复确认();
}

void 回合数据返回(回复& r)
{
    if (r.端.联机模块->对局已开始)
        r.端.房间往来调用->收到回合记录(r.读<List<网络_回合信息_数据传递>>());
    确认房间请求(r);
    r.端.OL_重要信息回复确认();
}

void 玩家准备返回(回复& r)
{
    int 账号 = r.读<int>();
    if (账号 == r.总控.玩家登录账号ID)
        确认房间请求(r);
    else
        r.总控.OL_其他玩家准备信息传回(账号);
}

void 权威数据返回(回复& r)
{
    auto 数据 = r.读<List<数字列表>>();
    if (权威数据有效(数据))
        r.端.房间往来调用->收到权威数据(数据[1], 数据[2], 数据[0]);
}

// clang-format off
const std::map<std::string, 回复类型, std::less<>> 所有回复{
    // Start and account.
    {"bbhd", {判断版本号}},
    {"zhmm", {登录返回, 已答复}},
    {"zhycz", {[](回复& r) { r.端.返回注册成功or失败->校验账号密码失败(); }, 已答复}},
    {"yzmcw", {[](回复& r) { r.端.返回注册成功or失败->服务器返回验证码错误(); }}},
    {"yhmycz", {名字已存在}},
    {"yhmbcz", {名字可以更改}},
    {"Vkr_ShouDaoShuJu", {确认返回}},

    // The coming match.
    {"Vkr_YouXiMoShi", {设置游戏模式}},
    {"Vkr_PiPeiShuJu", {匹配对手返回}},

    // The lobby's pages.
    {"Vkr_TPFH", {逃跑返回}},
    {"Vkr_CJ_FH", {[](回复& r) { r.总控.商店抽奖调用->点击确认抽奖(r.读<数字列表>()); }, 已收到}},
    {"Vkr_dhm_fh", {[](回复& r) { r.总控.兑换码获取模块调用->服务器返回数据(r.读<int>()); }, 已收到}},
    {"Vkr_JQPM_FH", {近期排名返回, 已收到}},
    {"Vkr_PM_JY", {[](回复& r) { r.总控.建议排行中转调用->服务器信息返回_建议排名(r.读<数字列表>()); }, 已收到}},
    {"Vkr_PM_JS", {[](回复& r) { r.总控.角色排行中转调用->服务器信息返回_角色排名(r.读<数字列表>()); }, 已收到}},
    {"Vkr_PM_YW", {[](回复& r) { r.总控.遗物排行中转调用->服务器信息返回_遗物排名(r.读<数字列表>()); }, 已收到}},
    {"Vkr_PM_ZB", {[](回复& r) { r.总控.装备排行中转调用->服务器信息返回_装备排名(r.读<数字列表>()); }, 已收到}},
    {"Vkr_WanJiaPMFH", {[](回复& r) { r.总控.玩家排行中转调用->服务器信息返回_玩家名称(r.读<字体结合数字数组字典>()); }, 已收到}},
    {"TTPMFH", {[](回复& r) { r.总控.天梯排行中转调用->服务器信息返回_天梯排名(r.读<字体结合数字数组字典>()); }, 已收到}},

    // Arena and ladder.
    {"Vkr_GXLZSJ", {[](回复& r) { r.总控.新擂台数据调用->玩家本日擂主可以使用数据及当日擂主基础数据传回(r.读<新版本挑战及擂主天梯数据返回>()); }, 已收到}},
    {"Vkr_LT_SJFH", {[](回复& r) { r.总控.新擂台数据调用->擂台双方对战信息收到(读参战记录(r)); }, 已收到}},
    {"Vkr_TT_SJFH", {[](回复& r) { r.总控.新擂台数据调用->天梯双方对战信息收到(读参战记录(r)); }, 已收到}},
    {"Vkr_GXTT", {[](回复& r) {
        r.总控.新擂台数据调用->调用NEW天梯赛玩法总控->更新天梯赛预制体内容(r.读<List<字体结合数字数组字典>>(), r.总控.本局帐号信息.ttpm);
        r.总控.获得星能(-天梯刷新价格);
    }, 已收到}},
    {"Vkr_LT_ZDPDFH", {擂主可否战斗, 已答复}},
    {"Vkr_LTZCFH", {支持擂主返回, 已收到}},
    {"Vkr_LZ_ZCZ", {[](回复& r) { r.总控.擂台预制体调用->支持玩家返回(r.读<List<std::string>>()); }}},
    {"Vkr_LeiTaiPMFH", {[](回复& r) { r.总控.擂台恢复到主页状态调用->设置擂台排名玩家数据(r.读<字体结合数字数组字典>()); }, 已收到}},

    // The gamble peak.
    {"Vkr_DD_WKQ", {[](回复& r) { r.总控.擂台恢复到主页状态调用->返回了周末未开启(); }, 已答复}},
    {"Vkr_DD_KQ_FH", {[](回复& r) { r.总控.擂台恢复到主页状态调用->返回了信息可以更新周末数据(读参战记录(r)); }, 已答复}},
    {"Vkr_DD_ZDSJFH", {[](回复& r) { r.总控.擂台恢复到主页状态调用->赌巅7组数据信息返回(读参战记录(r)); }, 已收到}},
    {"Vkr_DD_JSJD", {[](回复& r) { r.总控.擂台恢复到主页状态调用->设置成结算页面显示(r.读<数字列表>()); }, 已答复}},
    {"Vkr_DD_TPJD", {[](回复& r) {
        auto 投注 = r.读<数字列表>();
        r.总控.擂台恢复到主页状态调用->投注阶段画面显示(投注[0], 投注[1]);
    }, 已答复}},
    {"Vkr_DD_SJFH", {本周前七名返回, 已答复}},

    // Chat.
    {"Vkr_ltxx_kpfh", {[](回复& r) { r.端.发送聊天信息给玩家(r.读<聊天信息分享卡牌发送服务器>()); }}},
    {"Vkr_ltxx_10", {[](回复& r) {
        for (const auto& 一条 : r.读<List<聊天信息分享卡牌发送服务器>>())
            r.端.发送聊天信息给玩家(一条);
    }}},

    // Online rooms.
    {"OL_xtqr", {[](回复& r) { r.端.心跳包状态 = 心跳::已回应; }}},
    {"OL_CJfh", {加入房间返回}},
    {"OL_qtwj", {房间玩家变化}},
    {"OL_KSFH", {房间开始对局}},
    {"OL_JSXZFH", {所有玩家已选角色}},
    {"OL_ZD_HHTB_FH", {回合数据返回}},
    {"OL_ZD_HHSD", {玩家准备返回}},
    {"OL_ZD_HP", {[](回复& r) { r.端.房间往来调用->收到生命报告(r.读<数字列表>()); }}},
    {"OL_QW_TB", {权威数据返回}},
};
// clang-format on

} // namespace

void KX_client::分发(const 消息& 内容)
{
    auto 类型 = 所有回复.find(内容.lx);
    if (类型 == 所有回复.end())
        return;
    if (类型->second.确认) // before the handler, which may send the next request
        VKR_角色总控数据传递->收到服务器信息(*类型->second.确认);
    回复 收到{*this, *VKR_角色总控数据传递, 内容};
    类型->second.处理(收到);
}
