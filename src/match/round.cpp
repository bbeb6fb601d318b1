// The round routine: from the ready click to the start of the fights.

#include "engine/engine.h"
#include "hud/combat_log.h"
#include "hud/standings_bar.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/room_sync.h"
#include "staging/base_scene.h"
#include "ui_text/guide/guide.h"

using engine::random;

namespace {

// Round 21 is the first that heals, since the counter has already gone up when this runs. A living
// local player with 生存者 gains 1 a round up to 50, so 49 becomes 50 and then nothing more is added.
void 后期恢复生命(VKR_角色属性总控& 局)
{
    if (局.当前战斗回合数 < 21 || !局.拥有成就(成就号::生存者) || !局.存活(0))
        return;
    if (局.战况(0).当前玩家生命值 < 50)
        局.改变生命(0, 1);
}

void 其他玩家布局(VKR_角色属性总控& 局)
{
    for (int 玩家 = 1; 玩家 < 8; ++玩家) {
        局.玩家及AI消费判定执行(玩家);
        局.获取随机名称->简化版角色头像控制[玩家].设置自身为完成布局或对战胜利();
    }
}

// The ox referee lets everybody's cards grow; where an older version saved a fight, they have grown already.
void 其他玩家耕种(VKR_角色属性总控& 局)
{
    const int 回合 = 局.当前战斗回合数;
    if (!局.牛模式() || 局.战斗读取判定 != 0 || 回合 < 2 || 回合 >= 20)
        return;
    // One draw serves all opponents. Round 3 still draws from (1, 3), round 4 from (2, 4), round
    // 14 from (3, 8).
    const int 点数 = 回合 <= 3 ? random(1, 3) : 回合 <= 8 ? random(2, 4) : 回合 <= 13 ? random(2, 6) : random(3, 8);
    局.牛牛模式模拟其他玩家提升效果(点数);
}

void 固定测试组合(VKR_角色属性总控& 局)
{
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        // Arena 1 gets players 0 and 4, arena 4 gets 3 and 7, so each of the eight fights exactly
        // once.
        局.第几组信息(场地) = {场地 - 1, 场地 + 3};
        局.获取随机名称->设置对战组合位置(局.第几组信息(场地), 场地, false, false);
    }
}

} // namespace

void VKR_角色属性总控::玩家点击准备好了()
{
    // Saved before the routine raises 当前战斗回合数 and before the next line starts a new log.
    if (!是联网())
        存档读档数据调用->存档触发调用(); // with the last fight's log, for whoever closes the game in this one
    添加战斗历史内容调用->每一轮开始初始化内容();
    if (!是联网()) {
        start(&VKR_角色属性总控::延迟更新对战信息, 测试裸装对战);
    } else if (OL_自身分配的位次 == 0) {
        // Only seat 0 draws up the pairs and sends them with its ready message; the other seats
        // report ready without pairs.
        当前回合的分配情况 = OL_返回匹配信息组合();
        网络信息传递模块->房间往来调用->准备(当前回合的分配情况);
    } else {
        网络信息传递模块->房间往来调用->准备(engine::absent);
    }
}

engine::Routine VKR_角色属性总控::延迟更新对战信息(bool 是测试)
{
    四个斗技场控制_计时等[0]->竞技场恢复到初始原状();
    战斗中判定 = true;
    ++当前战斗回合数;
    后期恢复生命(*this);
    if (当前战斗回合数 == 30)
        解锁成就(成就号::生存者, "生存者", "本场战斗战斗到了三十回合！");
    获取随机名称->简化版角色头像控制[0].设置自身为完成布局或对战胜利();
    co_await wait(1);

    其他玩家布局(*this);
    其他玩家耕种(*this);
    基地场景控制调用->设置角色离场动效();
    co_await wait(1);

    if (是测试) {
        固定测试组合(*this);
    } else if (OL_返回匹配信息组合().size() > 1) {
        确定组合后更新对战信息排列();
    } else {
        // With at most one entry in the pairing there is no fight: the flag is taken back, and a
        // living local player takes first place.
        战斗中判定 = false;
        if (存活(0)) {
            本场战斗胜利判定 = true;
            战况(0).出局排名第几 = 1;
            胜利调用传递数据使用(1);
        }
        co_return;
    }
    获取随机名称->点击玩家对战button几(1);
    四个场地战斗开始(是测试);
    四个斗技场控制_计时等[0]->玩家隐藏();
    四个斗技场控制_计时等[0]->设置玩家角色入场动效();
    co_await wait(3);

    四个场地中间阶段数值更新(是测试);
    co_await wait(0.02);

    四个场地开始战斗控制();
    if (新手教程判定 && 当前战斗回合数 == 1 && !匹配模式) {
        调用出新手提示星月->当前是提示几模块 = 6;
        调用出新手提示星月->是主页面教程 = false;
        调用出新手提示星月->玩家点击提示模块();
    }
}
