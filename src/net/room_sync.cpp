#include "net/room_sync.h"

#include "battle/fighter.h"
#include "cards/dealer.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/curtain.h"
#include "match/ready_button.h"
#include "net/client.h"
#include "net/room.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using namespace engine;

namespace {

std::uint64_t 混入(std::uint64_t 种子, int 数字) { return SeededRandom(种子 + std::uint64_t(数字)).next(); }

} // namespace

void 房间同步::created() { each_frame(&房间同步::每帧执行); }

void 房间同步::开始对局(const List<int>& 禁用卡组)
{
    static_cast<房间往来&>(*this) = {};
    种子 = std::uint64_t(总督调用->OL_当前房间号);
    for (int 流派 : 禁用卡组)
        种子 = 混入(种子, 流派);
}

void 房间同步::中断对局()
{
    static_cast<房间往来&>(*this) = {};
    stop(&房间同步::礼物到齐后发送);
    显示等待(false);
}

void 房间同步::发送(消息 内容, bool 等待确认)
{
    待补发.push_back(内容);
    // Only one request can wait for its answer at a time, and the upload of the match's result must not lose that place.
    auto& 端 = *总督调用->网络信息传递模块;
    if (等待确认 && !端.等待房间以外的回复())
        总督调用->需要一定收到信息的服务器反馈(std::move(内容));
    else
        端.统一发送消息格式(std::move(内容), false);
}

void 房间同步::准备(List<int> 主机配对)
{
    显示等待(true);
    总督调用->OL_自身点击准备确认();
    restart(&房间同步::礼物到齐后发送, std::move(主机配对));
}

// Waits until relics have dealt all of their cards, because the host's fight needs all of them.
Routine 房间同步::礼物到齐后发送(List<int> 主机配对)
{
    using 发牌 = VKR_发牌总控代码;
    auto& 局 = *总督调用;
    co_await until([&] {
        const auto& 商店 = *局.玩家卡牌数据调用;
        return !局.running(&VKR_角色属性总控::获得随机卡牌) && !商店.running(&发牌::获得七星遗宝)
            && !商店.running(&发牌::获得七星遗宝2) && !商店.running(&发牌::获得七星遗宝3);
    });
    准备时金币 = 局.战况(0).当前玩家金币;
    准备时生命 = 局.战况(0).当前玩家生命值;
    for (int i = 0; i < 局.OL_回合数据整合.LPJ.size(); ++i) {
        自身记录.hqkplpj.add(局.OL_回合数据整合.LPJ[i]);
        自身记录.hqkpjnj.add(局.OL_回合数据整合.JNJ[i]);
    }
    局.联网对战客户端_传递更新当前准备阶段信息(std::move(主机配对));
}

// Closes the shop until the fight is set up, because what is bought now would reach the others one round late.
void 房间同步::显示等待(bool 等待中)
{
    auto& 局 = *总督调用;
    局.控制按钮模式调用->state = 等待中 ? "closed" : "";
    if (等待中)
        局.获取随机名称->点击显示自身5秒();
}

void 房间同步::收到回合记录(List<网络_回合信息_数据传递> 各人记录)
{
    if (!配对有效(各人记录[0].ZJ_PPSX)) // the host's record
        throw std::runtime_error("the host's pairs cannot be used");
    最新回合 = 各人记录[0].DQHH; // all have the same round
    各回合[最新回合].各人记录 = std::move(各人记录);
}

void 房间同步::收到生命报告(List<int> 报告)
{
    if (最新回合 >= 0)
        各回合[最新回合].生命报告 = std::move(报告);
}

void 房间同步::收到权威数据(List<int> 生命, List<int> 金币, List<int> 来源与永久提升)
{
    if (最新回合 < 0)
        return;
    各回合[最新回合].权威生命 = std::move(生命);
    各回合[最新回合].权威金币 = std::move(金币);
    各回合[最新回合].来源与永久提升 = std::move(来源与永久提升);
}

const 房间往来::一回合* 房间同步::本回合() const
{
    auto 回合 = 各回合.find(总督调用->当前战斗回合数 - 1);
    return 总督调用->战斗中判定 && 回合 != 各回合.end() ? &回合->second : nullptr;
}

bool 房间同步::还有真人() const
{
    const auto& 局 = *总督调用;
    if (局.总局战斗出局玩家累计 == 7)
        return false; // the match is decided
    for (int 座位 = 0; 座位 < 8; ++座位)
        if (const int 玩家 = 局.座位兑换(座位); 玩家 != 0 && 局.是联网玩家(玩家) && 局.存活(玩家) && !已离开[座位])
            return true;
    return false;
}

std::string 房间同步::局势() const
{
    const auto& 局 = *总督调用;
    if (局.总局战斗出局玩家累计 == 7) {
        int 胜者 = 0;
        while (胜者 < 7 && !局.存活(胜者))
            ++胜者;
        const std::string 名称 = 局.玩家全局信息存储[胜者].wjmc;
        return 双语(名称 + " 赢得了这场对局！", 名称 + " has won the match!");
    }
    if (!局.是联网())
        return 局.网络信息传递模块->联机模块->失去座位
            ? 双语("你已不在房间内。", "You are no longer in the room.")
            : 双语("房主离开了，房间已关闭。", "The host has left, and the room is closed.");
    if (!还有真人())
        return 双语("你已出局。场上只剩电脑，随时可以离开。", "You are out. Only bots are left: leave when you like.");
    return 局.是主机() ? 双语("你已出局。每回合请点击准备，其他人才能继续！",
               "You are out. Press Ready each round, so that the others can go on!")
                       : 双语("你已出局，正在观战。", "You are out, and watching the others.");
}

void 房间同步::安排旁观()
{
    auto& 局 = *总督调用;
    局.玩家卡牌数据调用->设置成OB视角卡牌显示();
    局.获取随机名称->显示正常血量排序状态();
    局.右下角角色信息控制->设置角色相关信息(0, 0); // the last fight was somebody else's
    局.设置玩家当前场景内血量上限();
    局.准备好了开关显示->active = 局.是主机() && 局.总局战斗出局玩家累计 < 7;
}

void 房间同步::每帧执行()
{
    auto& 局 = *总督调用;
    auto 下一回合 = 各回合.find(局.当前战斗回合数);
    if (!局.战斗中判定 && 下一回合 != 各回合.end() && !下一回合->second.各人记录.empty()) {
        // The server has sent this round's records back, so it has received everything up to this device's own. Only later
        // messages may have to be sent again.
        auto 准备 = std::ranges::find(待补发.rbegin(), 待补发.rend(), "OL_ZD_TBHH", &消息::lx);
        if (准备 != 待补发.rend())
            待补发.erase(待补发.begin(), std::prev(准备.base()));
        已准备.clear();
        局.联网对战_同步每回合数据(std::exchange(下一回合->second.各人记录, {})); // once, also if it fails
    }
    if (局.是客机() && 本回合())
        跟随主机();
    // A round that the host has finished is still shown to its end, unless what he said of it leads to none.
    const bool 主机已打完 = 本回合() && !本回合()->权威生命.empty();
    if (房主已离开 && (!主机已打完 || now() > 收尾期限))
        房主离开后();
}

// Takes over the lives that the host reports. A fighter that is dead there dies here too, even if it is not hit.
void 房间同步::跟随主机()
{
    auto& 局 = *总督调用;
    局.联网对战客户端_传递更新当前所有战场生命依靠数据(本回合()->生命报告);
    for (auto& 单位 : 局.所有玩家控制)
        if (单位->开始战斗判定 && 单位->服务器更新当前生命 == 0)
            单位->判断是否强制更新联网生命信息();
}

void 房间同步::房主离开后()
{
    auto& 局 = *总督调用;
    auto& 房间 = *局.网络信息传递模块->联机模块;
    const bool 已有结果 = 局.OL_自身被淘汰 || 局.本场战斗胜利判定;
    const std::string 原因 = 房间.中断原因();
    房间.离开对局();
    if (已有结果) { // the results wait at the base, and the player leaves from there
        Link<对局落幕>()->停止战斗();
        局.镜头控制切换->切换到自身住处();
        return 安排旁观();
    }
    局.恢复到主页面UI();
    弹出提示(原因);
}

同步抽取::同步抽取(VKR_角色属性总控& 局, int 玩家几, 时机 此时) : 局(局)
{
    if (!局.是联网())
        return;
    std::uint64_t 种子 = 局.网络信息传递模块->房间往来调用->种子;
    for (int 数字 : {此时 == 开局 ? 0 : 局.当前战斗回合数, 局.座位兑换(玩家几), int(此时)})
        种子 = 混入(种子, 数字);
    抽数.emplace(种子);
    未发流派 = 局.OL_回合数据整合.LPJ;
    未发技能 = 局.OL_回合数据整合.JNJ;
    改动牌库(1);
}

同步抽取::~同步抽取() { 改动牌库(-1); }

void 同步抽取::改动牌库(int 变化)
{
    auto& 发牌 = *局.玩家卡牌数据调用;
    for (int i = 0; i < 未发流派.size(); ++i) {
        const auto [流派, 技能] = 发牌.牌库的卡牌(0, {未发流派[i], 未发技能[i]});
        发牌.流派几技能几卡牌数量[流派][技能] += 变化;
    }
}
