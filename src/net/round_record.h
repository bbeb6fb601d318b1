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
    engine::List<int> QF;        // one school: wished for; two: converted from, to
    int YW = -1;                 // relic taken
    int ZB = -1;                 // equipment taken
    engine::List<int> ML;        // talents picked: 1 left, 2 right
    engine::List<int> LPJ;       // cards bought, the smaller number of each key
    engine::List<int> JNJ;       // and the larger
    engine::Array<int, 16> LPDJ; // experience by school
    engine::List<int> ZJ_PPSX;   // the host's pairing in seat numbers; empty from guests

    friend bool operator==(const 网络_回合信息_数据传递&, const 网络_回合信息_数据传递&) = default;
    FIELDS(fjh, ID, DQHH, JB, ZJJ, KPJJ, WJSM, QF, YW, ZB, ML, LPJ, JNJ, LPDJ, ZJ_PPSX)
};

// The host's report on the running fights.
struct 网络_战斗数据传递 {
    int fjh = 0;          // room
    int ID = 0;           // account
    engine::List<int> nr; // life and maximum of each fighter, in arena order
    FIELDS(fjh, ID, nr)
};
