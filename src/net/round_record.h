#pragma once
// What the devices of an online room tell each other about a round.

#include "engine/record.h"

// One player's shop phase, sent when the player is ready.
struct 网络_回合信息_数据传递 {
    int fjh = 0;                 // room
    int ID = 0;                  // account
    int DQHH = 0;                // rounds fought before
    int JB = 0;                  // gold
    int ZJJ = 0;                 // total economy
    int KPJJ = 0;                // card economy
    int WJSM = 0;                // life
    int LJXF = 0;                // spent, as far as it makes the fighter stronger; older games don't say
    engine::List<int> QF;        // one school: wished for; two: converted from, to
    int YW = -1;                 // relic taken
    int ZB = -1;                 // equipment taken
    engine::List<int> ML;        // talents picked: 1 left, 2 right
    engine::List<int> LPJ;       // cards bought, the smaller number of each key
    engine::List<int> JNJ;       // and the larger
    engine::Array<int, 16> LPDJ; // experience by school
    engine::List<int> ZJ_PPSX;   // the host's pairing in seat numbers; empty from guests

    friend bool operator==(const 网络_回合信息_数据传递&, const 网络_回合信息_数据传递&) = default;
    FIELDS(fjh, ID, DQHH, JB, ZJJ, KPJJ, WJSM, LJXF, QF, YW, ZB, ML, LPJ, JNJ, LPDJ, ZJ_PPSX)
};

// The host's report on the running fights.
struct 网络_战斗数据传递 {
    int fjh = 0;          // room
    int ID = 0;           // account
    engine::List<int> nr; // life and maximum of each fighter, in arena order; then two bits for each: how it fell
    FIELDS(fjh, ID, nr)
};

// What a host can say. The server passes nothing else on, and no game relies on that.

// Two seats for each fight. In an odd round the last one stands for a copy of somebody who also fights elsewhere.
inline bool 配对有效(const engine::List<int>& 座位)
{
    const int 个数 = 座位.size();
    for (int i = 0; i < 个数; ++i) {
        const int 首次 = 座位.index_of(座位[i]);
        const bool 是分身 = i == 个数 - 1 && 首次 < i - 1;
        if (座位[i] < 0 || 座位[i] > 7 || (首次 != i && !是分身))
            return false;
    }
    return 个数 > 0 && 个数 % 2 == 0;
}

// Life and maximum of every fighter; older hosts do not say how they fell.
inline bool 生命报告有效(const engine::List<int>& 报告, int 单位数量) { return 报告.size() / 2 == 单位数量; }

// A round's result: [room, seat], everybody's life, everybody's gold. Newer hosts add to the first list what each seat's fighter
// has gained for good: the attack of all eight, then the life.
inline bool 权威数据有效(const engine::List<engine::List<int>>& 数据)
{
    return 数据.size() == 3 && 数据[1].size() == 8 && 数据[2].size() == 8;
}
