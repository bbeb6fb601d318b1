// Requests that the player waits for, and what their acknowledgement leads to.

#include "engine/log.h"
#include "hud/standings_bar.h"
#include "lobby/rank_tiers.h"
#include "lobby/reward_window.h"
#include "match/controller.h"
#include "match/resume_dialog.h"
#include "net/client.h"
#include "net/wait_overlay.h"
#include "staging/end_screens.h"
#include "staging/results.h"

using namespace engine;

void VKR_角色属性总控::需要一定收到信息的服务器反馈(消息 传递消息内容)
{
    网络信息传递模块->统一发送消息格式(std::move(传递消息内容), true);
    restart(&VKR_角色属性总控::网络等待显示异常提示通用);
}

Routine VKR_角色属性总控::网络等待显示异常提示通用()
{
    信息第一时间未收到开启重连模式->takes_input = true;
    co_await wait(2);
    信息第一时间未收到开启重连模式->延迟等待服务器信息();
}

void VKR_角色属性总控::收到服务器信息(int 返回编号)
{
    // The reports of a match are answered with codes of their own. A plain acknowledgement that comes while one of them waits
    // belongs to the message before it: a used item, or the message that the player is out of the room.
    const std::string& 等待中 = 网络信息传递模块->刚发送的信息内容.lx;
    if (返回编号 == 已收到 && (等待中 == "Vkr_XinXiChuanShu" || 等待中 == "Vkr_PiPeiShuJuFanHui"))
        return;
    网络信息传递模块->刚发送的信息内容 = {};
    stop(&VKR_角色属性总控::网络等待显示异常提示通用);
    信息第一时间未收到开启重连模式->服务器信息已收到();
    switch (返回编号) {
    case 对局已记录: return 发送失败胜利结束第二次传输本局NPC战胜情况(本场战斗击杀玩家编号);
    case 对手战绩已记录: return 所有数据传输结束调用于此();
    case 奖励已发放: return 道具奖励窗口通用->展开奖励内容(实时更新可以获得奖励内容编号);
    case 服务器出错:
    case 禁止登录:
    case 挑战超时:
    case 别处登录:
    case 服务器连接失败: return 重要错误返回调用->返回服务器错误(返回编号);
    }
}

// Tells the server how each stored record did that was an opponent in this match: 2 if it put the player out, 1 if it lasted
// longer, 0 if neither.
void VKR_角色属性总控::发送失败胜利结束第二次传输本局NPC战胜情况(int 战胜我的对手编号)
{
    记忆碎片控制调用->删除存档();
    const auto& 头像数据 = 获取随机名称->头像数据字典整理;
    bool 玩家已败 = 头像数据[0].当前玩家生命值 <= 0;
    List<int> 结果;
    for (int 位置 = 1; 位置 < 8; ++位置) {
        int 记录 = 玩家全局信息存储[位置].sjbh;
        if (记录 == -1)
            continue;
        bool 胜过玩家 = 玩家已败 && 头像数据[位置].当前玩家生命值 > 0;
        if (!胜过玩家 && 游戏模式 == 新手难度)
            continue;
        结果.add(记录);
        结果.add(!胜过玩家 ? 0 : 位置 == 战胜我的对手编号 ? 2 : 1);
    }
    if (结果.empty())
        收到服务器信息(对手战绩已记录);
    else
        需要一定收到信息的服务器反馈(制作消息("Vkr_PiPeiShuJuFanHui", 结果));
}

void VKR_角色属性总控::所有数据传输结束调用于此()
{
    进入结算画面->基础奖励模块.设置本局胜利奖励情况();
    std::string 段位 = 返回段位图片及内容->返回段位名称(游戏本局玩家积分);
    if (本场战斗胜利判定)
        游戏胜利调用->设置VKR胜利数据(游戏时长简化, 游戏玩家赛季服务器排名, 100, 段位);
    else
        游戏失败调用->设置VKR失败数据(游戏时长简化, 战况(0).出局排名第几, 段位);
    游戏时长简化 = 0;
}
