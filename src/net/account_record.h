#pragma once
// What the server keeps about an account. It comes with every login. Nothing uses the seven fields without a comment.

#include "engine/record.h"

#include <string>

struct 账号信息 {
    int cdbsf = 0;   // save identifier of the running match
    int ID = 0;      // account
    std::string zhm; // player name
    engine::List<int> ttsd;
    int vip = 0;     // VIP level
    int vipsyts = 0; // VIP days left
    int zc = 0;
    int cj = 0;              // progress of achievement 1
    int sc = 0;              // progress of achievement 2
    int jf = 0;              // ranking points
    engine::List<int> yyjs;  // purchased heroes
    engine::List<int> yytxk; // owned avatar frames, from 1
    engine::List<int> yytx;  // owned avatars, from 0
    int dj = 0;              // spent in the shop
    int jyz = 0;
    int wjtx = 0; // avatar
    int txk = 0;  // avatar frame
    int ljnl = 0; // so many of the next points won count double
    int zxzt = 0;
    int syjycs = 0;          // balance votes left today
    engine::List<int> cjxt;  // achievement states
    int ljxn = 0;            // star energy earned so far
    int ljsp = 0;            // hero shards earned so far
    int ljjy = 0;            // progress of achievement 6
    int tpcs = 0;            // matches left early
    engine::List<int> yw1cs; // how often each relic of stage 1 was used
    engine::List<int> yw2cs; // stage 2
    engine::List<int> yw3cs; // stage 3
    engine::List<int> zb1cs; // the same for equipment of tier 1
    engine::List<int> zb2cs; // tier 2
    engine::List<int> zb3cs; // tier 3
    engine::List<int> djcs;  // the 8 consumable items
    int xn = 0;              // star energy
    int ylsp = 0;            // hero shards
    engine::List<int> sdfm;  // the lobby shop's offers: count and discount of each
    int jrzdcs = 0;          // matches today
    int lscs = 0;
    int lbcs = 0;
    int fwqpm = 0;            // season rank
    engine::List<int> sjjl;   // claimed steps of the season road
    engine::List<int> jszgzj; // best result with each hero
    engine::List<int> jsjf;   // points earned with each hero
    engine::List<int> jszhcj; // best season result with each hero
    int ltjl = 0;             // arena reward to claim
    int lzcs = 0;             // times arena champion
    int mrdl = 0;             // 0: daily reward to show, 2: new account without a name
    int ltjsfz = 0;           // minute after 20:00 at which the arena is settled
    engine::List<int> pxdj;   // limit-break level of each school
    int ljcj = 0;             // progress of achievement 5
    int ljshop = 0;           // total spent in the lobby shop
    int pwjlcs = 0;           // tries left today in the ranked challenge
    int pwlscs = 0;           // win streak in the ranked challenge
    engine::List<int> cw;     // owned pets
    engine::List<int> dhm;    // redeemed codes: 1 used
    int tapqd = 0;
    int ttpm = 0;          // ladder rank, -1 none
    int ttjsjl = 0;        // ladder reward to claim
    int ltzccs = 0;        // supports given to champions
    int ltzcjl = 0;        // reward for supports to claim
    int ttmfcs = 0;        // free supports left
    engine::List<int> zqd; // weekly sign-in, Monday first: 1 claimed

    friend bool operator==(const 账号信息&, const 账号信息&) = default;
    FIELDS(cdbsf, ID, zhm, ttsd, vip, vipsyts, zc, cj, sc, jf, yyjs, yytxk, yytx, dj, jyz, wjtx, txk, ljnl, zxzt, syjycs, cjxt,
        ljxn, ljsp, ljjy, tpcs, yw1cs, yw2cs, yw3cs, zb1cs, zb2cs, zb3cs, djcs, xn, ylsp, sdfm, jrzdcs, lscs, lbcs, fwqpm, sjjl,
        jszgzj, jsjf, jszhcj, ltjl, lzcs, mrdl, ltjsfz, pxdj, ljcj, ljshop, pwjlcs, pwlscs, cw, dhm, tapqd, ttpm, ttjsjl, ltzccs,
        ltzcjl, ttmfcs, zqd)
};
