// Rounds of an online room: every device runs the whole match; what the players do and what the host decides reaches all of them.

#include "battle/fighter.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/combat_log.h"
#include "hud/standings_bar.h"
#include "items/relics.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/income.h"
#include "match/opponent_items.h"
#include "net/client.h"
#include "net/room_sync.h"
#include "staging/base_scene.h"
#include "staging/camera.h"

#include <fmt/ranges.h>

using namespace engine;

namespace {

// Puts the value into the first entry that is still -1.
void 填入空位(List<int>& 列表, int 数值)
{
    if (auto 空位 = std::ranges::find(列表, -1); 空位 != 列表.end())
        *空位 = 数值;
}

void 同步物品(VKR_角色属性总控& 局, int 玩家, const 网络_回合信息_数据传递& 回合)
{
    auto& 记录 = 局.玩家全局信息存储[玩家];
    const int 阶段 = 记录.ywxz.index_of(-1);
    if (阶段 >= 0 && 阶段 < 3 && 回合.YW >= 0 && 回合.YW < 遗物总数[阶段 + 1]) {
        记录.ywxz[阶段] = 回合.YW;
        联网玩家遗物生效(局, 玩家, 阶段);
    }
    if (回合.ZB >= 0 && 回合.ZB < 每阶装备总数)
        填入空位(记录.zbxz, 回合.ZB);
    for (int 天赋 : 回合.ML)
        if (天赋 == 1 || 天赋 == 2)
            填入空位(记录.tfsxz, 天赋);
}

void 同步祈愿(VKR_角色属性总控& 局, int 玩家, const List<int>& 流派)
{
    if (std::ranges::any_of(流派, [](int 编号) { return 编号 < 0 || 编号 > 15; }))
        return log_error("联网玩家的流派不存在");
    if (流派.size() == 1)
        局.祈愿流派[玩家] = 流派[0];
    if (流派.size() == 2 && 流派[0] != 流派[1])
        局.修正玩家某个流派所有卡牌属性转化到另一个流派上(玩家, 流派[0], 流派[1]);
}

void 同步卡牌(VKR_角色属性总控& 局, int 玩家, const 网络_回合信息_数据传递& 回合)
{
    auto& 记录 = 局.玩家全局信息存储[玩家];
    int 数量 = std::min(回合.LPJ.size(), 回合.JNJ.size());
    for (int i = 0; i < 数量; ++i) {
        卡牌字典 卡牌{回合.LPJ[i], 回合.JNJ[i]};
        if (!是卡牌(卡牌)) {
            log_error("联网玩家的卡牌不存在");
            continue;
        }
        记录.hqkplpj.add(卡牌.卡牌流派);
        记录.hqkpjnj.add(卡牌.卡牌技能几);
        记录.hqkpxfcb.add(100);
        记录.hqkpsjbsz.add(400);
        局.玩家卡牌数据调用->获取卡牌技能并且提升流派等级(卡牌, "", 玩家);
    }
    if (数量 > 0)
        log("玩家几" + std::to_string(玩家) + "购买了几张卡" + std::to_string(数量));
}

void 同步战况(VKR_角色属性总控& 局, int 玩家, const 网络_回合信息_数据传递& 回合)
{
    局.玩家卡牌数据调用->所有玩家流派等级[玩家] = 回合.LPDJ;
    局.玩家卡牌数据调用->判断玩家等级及提升判定(玩家);
    auto& 战况 = 局.战况(玩家);
    战况.当前玩家金币 = 回合.JB;
    战况.玩家总经济 = 回合.ZJJ;
    战况.玩家卡牌经济 = 回合.KPJJ;
    局.累计消费提升效果计算[玩家] = 回合.LJXF;
    // In the shop a player can gain or pay life, but can neither be put out by that nor come back into the match.
    const int 原有 = 战况.当前玩家生命值;
    战况.当前玩家生命值 = 原有 <= 0 ? 原有 : std::clamp(回合.WJSM, 1, std::max(原有, 50));
    if (const int 变化 = 战况.当前玩家生命值 - 原有; 变化 != 0)
        局.获取随机名称->更新玩家几掉血显示(玩家, 变化);
    局.获取随机名称->显示正常血量排序状态();
}

void 显示为已准备(VKR_角色属性总控& 局, int 玩家)
{
    if (auto* 栏位 = 局.获取随机名称->查找玩家头像(玩家))
        栏位->设置自身为完成布局或对战胜利();
}

// Takes the winner of each fight from the host's last report, whatever happened in this device's own fights.
void 采用主机胜负(VKR_角色属性总控& 局)
{
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        const auto& 组 = 局.第几组信息(场地);
        if (组.empty())
            continue;
        const auto 阵亡 = [&](int 边) { return 局.所有玩家控制[2 * (场地 - 1) + 边]->服务器更新当前生命 == 0; };
        for (int 边 : {0, 1})
            if (!局.所有玩家控制[2 * (场地 - 1) + 边]->当前数据是分身判定)
                局.玩家几结算掉血计算[组[边]] = 阵亡(边) && !阵亡(1 - 边) ? 局.战况(组[1 - 边]).当前玩家攻击力 : 0;
    }
}

// What the fighters have gained for good, as the host counts it. Older hosts do not send it.
void 采用主机永久提升(VKR_角色属性总控& 局, const List<int>& 来源与永久提升)
{
    for (int 座位 = 0; 座位 < 8 && 来源与永久提升.size() == 18; ++座位) {
        局.局内计算永久提升攻击[局.座位兑换(座位)] = 来源与永久提升[2 + 座位];
        局.局内计算永久提升生命[局.座位兑换(座位)] = 来源与永久提升[10 + 座位];
    }
}

// What relics have paid for cards, rows and levels. Only this player's own device reckons it.
int 自得金币(const VKR_角色属性总控& 局)
{
    return 局.点灵成金累计获得金币 + 局.黄金三角累计获得金币 + 局.好奇帽衫累计获得金币[0] + 局.强迫症诊断书累计获得金币[0]
        + 局.幸运草累计获得金币[0] + 局.传家宝累计获得金币[0] + 局.成长保险累计获得金币[0];
}

void 采用权威数据(VKR_角色属性总控& 局, int 自身收支, int 自身失血)
{
    const auto 差额 = [](const char* 名称, int 数值, int 权威数值) {
        if (数值 != 权威数值)
            log(名称 + std::to_string(数值) + "=>" + std::to_string(权威数值));
        return 权威数值 - 数值;
    };
    for (int 座位 = 0; 座位 < 8; ++座位) {
        const int 玩家 = 局.座位兑换(座位);
        auto& 战况 = 局.战况(玩家);
        战况.当前玩家生命值 += 差额("客户端权威更新生命", 战况.当前玩家生命值, 局.所有玩家权威生命[座位]);
        if (玩家 == 0 && 局.存活(0))
            战况.当前玩家生命值 = std::max(战况.当前玩家生命值 - 自身失血, 1);
        战况.当前玩家金币 +=
            差额("客户端权威更新金币", 战况.当前玩家金币, 局.所有玩家权威金币[座位] + (玩家 == 0 ? 自身收支 : 0));
    }
    局.玩家卡牌数据调用->设置刷新金币数值();
    局.获取随机名称->显示正常血量排序状态();
    局.所有玩家权威生命 = 局.所有玩家权威金币 = absent;
}

} // namespace

void VKR_角色属性总控::联网对战客户端_传递更新当前准备阶段信息(List<int> 主机传递匹配顺序)
{
    OL_主动发送了内容 = true;
    const auto& 自身 = 战况(0);
    auto& 回合 = OL_回合数据整合;
    回合.fjh = OL_当前房间号;
    回合.ID = 玩家登录账号ID;
    回合.DQHH = 当前战斗回合数;
    回合.JB = 自身.当前玩家金币;
    回合.ZJJ = 自身.玩家总经济;
    回合.KPJJ = 自身.玩家卡牌经济;
    回合.WJSM = 自身.当前玩家生命值;
    回合.LJXF = 累计消费提升效果计算[0];
    回合.LPDJ = 玩家卡牌数据调用->所有玩家流派等级[0];
    if (!主机传递匹配顺序.is_absent())
        回合.ZJ_PPSX = std::move(主机传递匹配顺序);
    log("当前战斗回合数" + std::to_string(回合.DQHH));
    网络信息传递模块->房间往来调用->发送(制作消息("OL_ZD_TBHH", 回合), true);
    重制每轮发送的信息内容(); // what is bought from now on belongs to the next record
}

void VKR_角色属性总控::重制每轮发送的信息内容()
{
    if (OL_主动发送了内容)
        OL_回合数据整合 = {};
}

void VKR_角色属性总控::OL_其他玩家准备信息传回(int 玩家ID)
{
    auto 位置 = std::ranges::find(OL_定好其他玩家网络ID, 玩家ID);
    if (位置 == OL_定好其他玩家网络ID.end())
        return;
    if (auto& 已准备 = 网络信息传递模块->房间往来调用->已准备; !已准备.contains(玩家ID))
        已准备.add(玩家ID);
    显示为已准备(*this, int(位置 - OL_定好其他玩家网络ID.begin()));
}

void VKR_角色属性总控::OL_自身点击准备确认() { 显示为已准备(*this, 0); }

void VKR_角色属性总控::联网对战_同步每回合数据(List<网络_回合信息_数据传递> 同步传回来回合信息)
{
    for (const auto& 回合 : 同步传回来回合信息) {
        auto 位置 = std::ranges::find(OL_定好其他玩家网络ID, 回合.ID);
        if (回合.ID == 玩家登录账号ID || 回合.ID == -1 || 位置 == OL_定好其他玩家网络ID.end())
            continue;
        int 玩家 = int(位置 - OL_定好其他玩家网络ID.begin());
        同步物品(*this, 玩家, 回合);
        同步祈愿(*this, 玩家, 回合.QF);
        同步卡牌(*this, 玩家, 回合);
        同步战况(*this, 玩家, 回合);
    }
    if (OL_自身分配的位次 != 0) {
        for (const auto& 回合 : 同步传回来回合信息)
            if (回合.ZJ_PPSX.size() > 1)
                当前回合的分配情况 = 回合.ZJ_PPSX;
        OL_收到服务器信息更新8组对战数据排布(当前回合的分配情况, OL_自身分配的位次);
    }
    start(&VKR_角色属性总控::OL_更新对战信息);
}

// Translates the host's pairs into this device's slots and puts its own pair first. The last entry may be a copy of a player who
// also fights elsewhere.
void VKR_角色属性总控::OL_收到服务器信息更新8组对战数据排布(List<int> 服务器传回组合信息, int 自身位次)
{
    List<int> 座位 = std::move(服务器传回组合信息);
    log("数字组合顺序" + fmt::format("{}", fmt::join(座位, ", ")));
    for (int 场地 = 1; 场地 <= 4; ++场地)
        第几组信息(场地).clear();
    判断当前第几组有分身 = 0;

    auto 分身 = 座位.end();
    if (!座位.empty() && std::find(座位.begin(), 座位.end() - 1, 座位.back()) != 座位.end() - 1)
        分身 = 座位.end() - 1;
    本轮战斗匹配玩家数量 = int(分身 - 座位.begin());
    log((分身 == 座位.end() ? "【】【】【】【】【】【】【】无分身：本轮战斗匹配玩家数量"
                            : "【】【】【】【】【】【】【】有分身：本轮战斗匹配玩家数量")
        + std::to_string(本轮战斗匹配玩家数量));

    auto 自身 = std::find(座位.begin(), 分身, 自身位次);
    bool 参战 = 自身 != 分身;
    int 序号 = 参战 ? int(自身 - 座位.begin()) : 0;
    OL_数据位置兑换 = 序号 % 2 == 1;
    OL_数据组兑换 = 序号 / 2;

    List<int> 玩家;
    for (int 编号 : 座位)
        玩家.add(座位兑换(编号));
    for (int i = 0; i < 玩家.size(); ++i)
        第几组信息(i / 2 + 1).add(玩家[i]);
    if (参战 && !OL_自身被淘汰) {
        auto& 自身组 = 第几组信息(OL_数据组兑换 + 1);
        if (OL_数据位置兑换)
            std::swap(自身组[0], 自身组[1]);
        if (OL_数据组兑换 != 0)
            std::swap(第1组信息, 自身组);
    }
}

Routine VKR_角色属性总控::OL_更新对战信息()
{
    auto& 头像 = 获取随机名称->简化版角色头像控制;
    四个斗技场控制_计时等[0]->玩家隐藏();
    ++当前战斗回合数;
    战斗中判定 = true;
    添加战斗历史内容调用->每一轮开始初始化内容(); // a guest who is out has no ready button that would
    头像[0].设置自身为完成布局或对战胜利();
    co_await wait(1);

    for (int 玩家 = 1; 玩家 < 8; ++玩家) {
        const 同步抽取 同步(*this, 玩家, 同步抽取::购物);
        玩家及AI消费判定执行(玩家);
        头像[玩家].设置自身为完成布局或对战胜利();
    }
    基地场景控制调用->设置角色离场动效();
    co_await wait(1);

    确定组合后更新对战信息排列();
    获取随机名称->点击玩家对战button几(1);
    四个场地战斗开始(false);
    四个斗技场控制_计时等[0]->设置玩家角色入场动效();
    co_await wait(3);

    四个场地中间阶段数值更新(false);
    co_await wait(0.02);
    四个场地开始战斗控制();
    网络信息传递模块->房间往来调用->显示等待(false); // what is bought from now on is for the next fight, on all devices
}

void VKR_角色属性总控::主机上报计时()
{
    if (!是主机() || ++每秒几次 < 10 || !主机接受信息判定)
        return;
    每秒几次 = 0;
    if (活跃场地数字 == 0)
        主机接受信息判定 = false; // this is the last report of the round
    发送一下当前所有玩家的生命状态();
}

void VKR_角色属性总控::发送一下当前所有玩家的生命状态()
{
    上传服务器数据.clear();
    int 阵亡方式 = 0;
    for (int 位置 = 0; 位置 < (本轮战斗匹配玩家数量 + 1) / 2 * 2; ++位置) {
        const auto& 单位 = *所有玩家控制[位置];
        上传服务器数据.add(单位.角色阵亡判定 ? 0 : std::max(int(单位.当前生命值), 1)); // 0 would kill it on the guests
        上传服务器数据.add(单位.生命上限);
        阵亡方式 |= 单位.阵亡方式 << 2 * 位置;
    }
    上传服务器数据.add(阵亡方式);
    auto 报告 = 制作消息("OL_ZD_TBSM", 网络_战斗数据传递{OL_当前房间号, 玩家登录账号ID, 上传服务器数据});
    if (主机接受信息判定)
        网络信息传递模块->统一发送消息格式(std::move(报告), false);
    else // the last report is repeated if the connection breaks, since no later one replaces it
        网络信息传递模块->房间往来调用->发送(std::move(报告), false);
}

void VKR_角色属性总控::联网对战客户端_传递更新当前所有战场生命依靠数据(List<int> 传递数据)
{
    const int 单位数量 = (本轮战斗匹配玩家数量 + 1) / 2 * 2;
    if (!是客机() || !生命报告有效(传递数据, 单位数量))
        return;
    // The host reports in its own order of arenas; this device has put its own pair first.
    Array<int, 8> 主机单位{{0, 1, 2, 3, 4, 5, 6, 7}};
    if (!OL_自身被淘汰) {
        int 自身组 = 2 * OL_数据组兑换;
        if (OL_数据位置兑换)
            std::swap(主机单位[自身组], 主机单位[自身组 + 1]);
        if (自身组 != 0)
            for (int 边 : {0, 1})
                std::swap(主机单位[边], 主机单位[自身组 + 边]);
    }
    for (int 位置 = 0; 位置 < 单位数量; ++位置) {
        auto& 单位 = *所有玩家控制[位置];
        单位.服务器更新当前生命 = 传递数据[2 * 主机单位[位置]];
        单位.服务器更新最大生命 = 传递数据[2 * 主机单位[位置] + 1];
        单位.阵亡方式 = 传递数据.get(2 * 单位数量) >> 2 * 主机单位[位置] & 3;
    }
}

// A guest waits for the host's result before it closes the round. Otherwise a player could be put out, or go shopping, with
// numbers that the host then corrects.
Routine VKR_角色属性总控::OL_客户端_等待权威数据更新()
{
    auto& 同步 = *网络信息传递模块->房间往来调用;
    co_await until([&] { return 同步.本回合() && !同步.本回合()->权威生命.empty(); });
    所有玩家权威生命 = 同步.本回合()->权威生命;
    所有玩家权威金币 = 同步.本回合()->权威金币;
    联网对战客户端_传递更新当前所有战场生命依靠数据(同步.本回合()->生命报告);
    采用主机胜负(*this);
    采用主机永久提升(*this, 同步.本回合()->来源与永久提升);
    // What was bought during the fight is not in the host's numbers yet; it goes with the next record. It earns no interest, and
    // a life that was paid puts nobody out.
    int &金币 = 战况(0).当前玩家金币, &生命 = 战况(0).当前玩家生命值;
    const int 战斗中收支 = 存活(0) ? 金币 - 同步.准备时金币 - 结算时额外金币奖励数值 : 0;
    const int 利息变化 = 金币利息(*this, 0, 金币) - 金币利息(*this, 0, 金币 - 战斗中收支);
    const int 战斗中失血 = 存活(0) ? 同步.准备时生命 - 生命 : 0;
    生命 += 战斗中失血;
    镜头控制切换->切换到自身住处();
    同步.独知金币 = -自得金币(*this);
    设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    同步.独知金币 += 自得金币(*this);
    采用权威数据(*this, 战斗中收支 + 利息变化 + 同步.独知金币, 战斗中失血);
    for (int 账号 : List<int>(同步.已准备)) // those who were ready while this fight was still on screen
        OL_其他玩家准备信息传回(账号);
}
