#pragma once
// The messages between the game and its server: one a line, with its payload as JSON text inside.

#include "engine/record.h"

#include <string>

struct 消息 {
    std::string lx; // kind, such as "zhmm"
    std::string xx; // payload: JSON text, or empty

    friend bool operator==(const 消息&, const 消息&) = default;
    FIELDS(lx, xx)
};

// A message of this kind with the payload as JSON: 制作消息("CL", List<int>{id, room}).
template <class T>
消息 制作消息(std::string 类型, const T& 内容)
{
    return {std::move(类型), engine::write_json(内容)};
}

// What "OL_qtwj" says: whether its receiver still has a seat, what a player of the room has done, and that player's seat. Who has
// lost his own seat hears that the host has left.
enum 自身座位 { 有座位, 座位已失 };
enum 房间动态 { 玩家退出, 玩家加入, 玩家出局 };

// What an acknowledgement ("Vkr_ShouDaoShuJu") says.
enum 回复码 {
    已收到 = 0,
    已答复 = 1, // the game's own, for a reply of another kind
    对局已记录 = 2,
    对手战绩已记录 = 3,
    奖励已发放 = 16,
    服务器出错 = 17,
    禁止登录 = 80,
    挑战超时 = 81,
    别处登录 = 82,
    服务器连接失败 = 83,
};

// What "Vkr_LTZCFH" answers to whoever backs the champion. Only a game that names him can hear that he has gone.
enum 支持结果 { 支持成功, 支持已满, 擂主已换 };

struct 字体结合数字数组字典 {
    engine::List<std::string> stsz; // texts
    engine::List<int> intsz;        // numbers
    FIELDS(stsz, intsz)
};

// A room's player picks his hero: {player, hero; room, account, the limit-break card's school, column and added levels}.
struct 房间选人 : 字体结合数字数组字典 {
    int cw = 0; // his pet; older games don't say
    FIELDS(stsz, intsz, cw)
};

struct 账户密码 {
    std::string zh; // account name, or the game store's user
    std::string mm; // password
    FIELDS(zh, mm)
};

// What comes along with the account record of a login.
struct 登录权限 {
    int ltgl = 0;              // 1: chat admin
    int tqzh = 0;              // 1: privileged
    字体结合数字数组字典 lzsj; // the arena's champion
    int fwqbh = 0;             // the server's number, which tells its accounts from those of others; older ones have none
    FIELDS(ltgl, tqzh, lzsj, fwqbh)
};

// A chat line or a shared hero.
struct 聊天信息分享卡牌发送服务器 {
    int ID = 0;              // sender's account
    int tx = 0;              // avatar
    int txk = 0;             // avatar frame
    int jf = 0;              // ranking points
    std::string ltnr;        // text; empty for a shared hero
    std::string wjmc;        // player name
    std::string jsmc = "无"; // shared hero
    int jspf = -1;           // its score; -1 for a chat line
    FIELDS(ID, tx, txk, jf, ltnr, wjmc, jsmc, jspf)
};

// Today's arena: the player's own records that may still fight, the champion, the ladder.
struct 新版本挑战及擂主天梯数据返回 {
    engine::List<int> zj_sjbh;         // records
    engine::List<std::string> zj_jsmc; // their heroes
    engine::List<int> zj_pm;           // their places
    engine::List<int> zj_cw;           // their pets, 0 none
    字体结合数字数组字典 lzsj;         // the champion; first number -1: none
    engine::List<字体结合数字数组字典> ttsj;
    FIELDS(zj_sjbh, zj_jsmc, zj_pm, zj_cw, lzsj, ttsj)
};
