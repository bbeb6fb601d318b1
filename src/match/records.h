#pragma once
// The two records that every player slot of a match has.

#include "engine/log.h"
#include "engine/record.h"

#include <string>

// One player's whole match. It is what a finished match uploads, and what the server hands out as an opponent.
struct 角色整局信息存储字典 {
    std::string wjmc; // player; "无" marks an empty slot
    std::string jsmc; // hero; "初始化" until one is chosen

    // One entry for each card obtained, in the order of the match.
    engine::List<int> hqkpsjbsz = engine::absent; // gold held
    engine::List<int> hqkpxfcb = engine::absent;  // gold spent
    engine::List<int> hqkplpj = engine::absent;   // school, -1: any card
    engine::List<int> hqkpjnj = engine::absent;   // column, -1: any card

    engine::List<int> tfsxz = engine::absent; // talent rows: 1 left, 2 right, -1 open
    engine::List<int> zbxz = engine::absent;  // equipment of tier 1, 2, 3 and the extra piece, -1 none
    engine::List<int> ywxz = engine::absent;  // relics (or mouse items) of stage 1 to 3, then the schools that they were used on
    int hx1 = 0;                              // core schools, -1 none
    int hx2 = 0;
    int bjpm = 0;                              // final place; an upload adds 100 for each 天璇 used
    int jshh = 0;                              // round of the end
    int jsjf = 0;                              // points
    engine::List<int> bjlpxx = engine::absent; // the eight schools in play
    int sjbh = 0;                              // the server's number of the record, -1 for one made here
    int yxms = 0;                              // 1: casual match
    int tx = 0;                                // avatar
    int txk = 0;                               // avatar frame
    engine::List<int> tssj = engine::absent;   // hero's special data
    engine::List<int> ltsj = engine::absent;   // arena data
    engine::List<int> pxk = engine::absent;    // limit-break card: school, column, added levels
    int cw = 0;                                // pet

    friend bool operator==(const 角色整局信息存储字典&, const 角色整局信息存储字典&) = default;
    FIELDS(wjmc, jsmc, hqkpsjbsz, hqkpxfcb, hqkplpj, hqkpjnj, tfsxz, zbxz, ywxz, hx1, hx2, bjpm, jshh, jsjf, bjlpxx, sjbh, yxms,
        tx, txk, tssj, ltsj, pxk, cw)
};

// Entries of ltsj: what rounds 1 to 20 brought beside the cards. Experience has one entry for each school of bjlpxx.
namespace 擂台数据 {
enum : int { 永久生命, 永久攻击, 额外金币 = 5, 流派经验, 项数 = 流派经验 + 8 };
}

// Entries of hqkpxfcb that are no price. Under the mouse referee cards cost nothing, and the gambler's outcomes stand there.
inline constexpr int 赌中花费 = 11; // one of several cards won at once
inline constexpr int 赌空花费 = 22; // nothing won; the card is (0, 0)
constexpr bool 是出售(int 花费) { return 花费 < 0; }
inline bool 是鼠鼠记录(const 角色整局信息存储字典& 记录)
{
    const int 首次花费 = 记录.hqkpxfcb.get(0, 1);
    return 首次花费 == 0 || 首次花费 == 赌中花费 || 首次花费 == 赌空花费;
}

// Whether a match can be played with these: eight schools, each another one.
bool 是一局流派(engine::List<int> 各流派);

// The server had nobody for this place.
bool 是空位(const 角色整局信息存储字典& 记录);

// Makes a record that came from outside safe to store and to play: what is missing is filled, what no table holds is taken out,
// and the log says what was wrong. One whose purchase lists don't fit together is left without them. In the record of an arena
// fighter, hqkpsjbsz may be a life to replay and has a length of its own.
void 整理对局记录(角色整局信息存储字典& 记录, bool 是擂台参战 = false,
    const std::function<void(const std::string& 问题)>& 写日志 = engine::log_error);

// Where a player slot stands in the running match.
struct 对局匹配数据字典 {
    int 玩家头像编号 = 0;
    int 玩家头像框编号 = 0;
    std::string 当前玩家名称;
    std::string 当前角色名称;
    int 当前玩家金币 = 0;   // the local player's only copies the shop's label; `发放金币` changes both
    int 当前玩家攻击力 = 0; // life that a loser to this player loses
    int 当前玩家生命值 = 0;
    int 出局排名第几 = 0; // 0: still in
    int 玩家当前等级 = 0;
    int 玩家状态编号 = 0; // 1 undefeated banner, 2 death-squad badge
    int 当前连胜状态 = 0; // below 0: losses in a row
    int 当前玩家总胜次 = 0;
    int 当前玩家总败次 = 0;
    int 玩家总经济 = 0;
    int 玩家卡牌经济 = 0;

    friend bool operator==(const 对局匹配数据字典&, const 对局匹配数据字典&) = default;
    FIELDS(玩家头像编号, 玩家头像框编号, 当前玩家名称, 当前角色名称, 当前玩家金币, 当前玩家攻击力, 当前玩家生命值, 出局排名第几,
        玩家当前等级, 玩家状态编号, 当前连胜状态, 当前玩家总胜次, 当前玩家总败次, 玩家总经济, 玩家卡牌经济)
};
