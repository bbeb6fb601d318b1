#pragma once
// Keeps a device in step with its room, even if messages come late or the connection breaks.

#include "engine/node.h"
#include "engine/random.h"
#include "match/records.h"
#include "net/messages.h"
#include "net/round_record.h"

#include <map>
#include <vector>

class VKR_角色属性总控;

// What this device has received from its room and sent to it. It is reset for every match.
struct 房间往来 {
    struct 一回合 {
        engine::List<网络_回合信息_数据传递> 各人记录;
        engine::List<int> 生命报告; // the newest
        engine::List<int> 权威生命, 权威金币, 来源与永久提升;
    };
    std::map<int, 一回合> 各回合;  // by the number of rounds before it
    int 最新回合 = -1;             // the host's reports name no round: they belong to the last one whose records have arrived
    std::vector<消息> 待补发;      // messages that would be lost if the connection broke now
    角色整局信息存储字典 自身记录; // this player's cards, as far as the other devices know them
    engine::List<int> 已准备;      // the accounts that are ready for the next round
    int 准备时金币 = 0, 准备时生命 = 0;
    int 独知金币 = 0; // that the last round's end gave him on this device only: the others hear of it with his next record
    std::uint64_t 种子 = 0;
    bool 已有记录 = false, 房主已离开 = false;
    double 收尾期限 = 0;                   // once the host has left: how long the last round may still be shown
    engine::Array<bool, 8> 已离开, 已淘汰; // by seat
};

// After a reconnection both sides repeat their messages. So whatever arrives here may be known already, or belong to a round that
// this device has not reached yet.
class 房间同步 : public engine::Node, public 房间往来 {
public:
    using Node::Node;
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;

    void 开始对局(const engine::List<int>& 禁用卡组);
    void 中断对局();

    void 发送(消息 内容, bool 等待确认);
    void 准备(engine::List<int> 主机配对); // absent from guests
    void 显示等待(bool 等待中);

    void 收到回合记录(engine::List<网络_回合信息_数据传递> 各人记录);
    void 收到生命报告(engine::List<int> 报告);
    void 收到权威数据(engine::List<int> 生命, engine::List<int> 金币, engine::List<int> 来源与永久提升 = {});
    const 一回合* 本回合() const; // the one that is being fought

    bool 还有真人() const;    // somebody else is still in the match
    std::string 局势() const; // for a player who is out
    void 安排旁观();          // his base: he meets no merchant, and only a host still gets the rounds going

private:
    engine::Routine 礼物到齐后发送(engine::List<int> 主机配对);
    void 每帧执行();
    void 跟随主机();
    void 房主离开后();
};

// While an object of this class exists, random draws for this player give the same results on all devices of a room: they come
// from the room's generator, and cards that the others do not know of yet count as if they were still in the pool. Offline it
// changes nothing.
class 同步抽取 {
public:
    enum 时机 { 开局, 购物, 结算, 收入, 遗物, 开战 };
    同步抽取(VKR_角色属性总控& 局, int 玩家几, 时机 此时);
    ~同步抽取();
    同步抽取(const 同步抽取&) = delete;

private:
    void 改动牌库(int 变化);

    VKR_角色属性总控& 局;
    engine::List<int> 未发流派, 未发技能;
    std::optional<engine::SeededDraws> 抽数;
};
