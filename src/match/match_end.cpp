// The end of a match for the local player: the upload, and the way back to the lobby.

#include "match/match_end.h"

#include "attributes/school_bar.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/motions.h"
#include "hud/standings_bar.h"
#include "lobby/navigation.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/curtain.h"
#include "match/ready_button.h"
#include "modes/arena_master.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/profile.h"
#include "net/room.h"
#include "net/room_sync.h"
#include "staging/announcer.h"
#include "staging/camera.h"
#include "staging/results.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"

#include <map>

using engine::List;
using engine::random;

namespace {

List<int> 本地玩家流派(const VKR_角色属性总控& 局)
{
    List<int> 各流派;
    for (int 流派 : 局.当前可用流派)
        各流派.add(局.转化后流派(0, 流派));
    return 各流派;
}

角色整局信息存储字典 整局记录(const VKR_角色属性总控& 局, int 排名第几)
{
    const auto& 发牌 = *局.玩家卡牌数据调用;
    角色整局信息存储字典 记录 = 局.玩家全局信息存储[0]; // player, hero, choices and avatar stay
    记录.hqkpsjbsz = 发牌.玩家获取卡牌时金币数字;
    记录.hqkpxfcb = 发牌.获得卡牌消费金币数字;
    记录.hqkplpj = 发牌.玩家本局累计获得流派几;
    记录.hqkpjnj = 发牌.玩家本局累计获得技能几;
    记录.hx1 = 局.流派信息获取->当前玩家主流派;
    记录.hx2 = 局.流派信息获取->当前玩家副流派;
    记录.bjpm = 排名第几 + 100 * 局.当前道具使用情况[物品::天璇];
    记录.jshh = 局.当前战斗回合数;
    记录.jsjf = 局.游戏本局玩家积分;
    记录.bjlpxx = 本地玩家流派(局);
    记录.sjbh = 局.裁判模式;
    记录.yxms = 局.匹配模式;
    记录.tssj = 局.角色特殊数据存储;
    记录.ltsj = 局.擂台赛数据记录;
    const int 破限流派 = 局.破限卡流派[0], 破限技能 = 局.破限卡技能几[0];
    const bool 有破限卡 = 破限流派 >= 0 && 破限技能 >= 0 && (破限流派 != 0 || 破限技能 != 0);
    记录.pxk = 有破限卡 ? List<int>{破限流派, 破限技能, 局.当前卡破限等级} : List<int>{-1, -1, -1};
    记录.cw = 局.当前战斗激活宠物;
    return 记录;
}

// The greenhouse and a relic raise a card without a purchase. Who plays from the record has neither: he buys those levels, after
// everything else.
void 补记其余等级(const VKR_角色属性总控& 局, 角色整局信息存储字典& 记录)
{
    if (局.鼠模式())
        return; // one entry stands for all levels
    std::map<int, int> 已记等级;
    for (int i = 0; i < 记录.hqkplpj.size(); ++i)
        if (const 卡牌字典 卡牌{记录.hqkplpj[i], 记录.hqkpjnj[i]}; 是卡牌(卡牌))
            已记等级[卡牌位次(卡牌)] += 是出售(记录.hqkpxfcb[i]) ? -1 : 1;
    for (int 等级 = 2; 等级 <= 普通卡.最高等级; ++等级)
        for (const auto& 卡牌 : 局.玩家卡牌数据调用->本局玩家卡牌等级判定[0]) {
            if (卡牌.卡牌等级 < 等级 || 已记等级[卡牌位次({卡牌.卡牌流派, 卡牌.卡牌技能几})] >= 等级)
                continue;
            const int 价格 = 返回稀有度(卡牌.卡牌技能几).价格;
            记录.hqkpsjbsz.add(价格 / 10);
            记录.hqkpxfcb.add(价格);
            记录.hqkplpj.add(卡牌.卡牌流派);
            记录.hqkpjnj.add(卡牌.卡牌技能几);
        }
}

// The mouse's first offer may hold a card of a school that isn't in play; the record can't keep it.
void 去掉无效首卡(const VKR_角色属性总控& 局, 角色整局信息存储字典& 记录)
{
    if (!局.鼠模式() || 记录.hqkplpj.empty() || 记录.hqkpxfcb[0] == 赌空花费)
        return;
    const auto 在使用 = [&](int 流派) { return 流派 > 15 || 记录.bjlpxx.contains(流派); };
    if (在使用(记录.hqkplpj[0]) && 在使用(记录.hqkpjnj[0]))
        return;
    engine::log_error("玩家本局存在，特殊第一轮选择不存在流派卡情况！～");
    for (auto* 表 : {&记录.hqkpsjbsz, &记录.hqkpxfcb, &记录.hqkplpj, &记录.hqkpjnj})
        if (!表->empty())
            表->remove_at(0);
}

void 联网出局(VKR_角色属性总控& 局)
{
    if (局.是主机()) {
        弹出提示(双语("<color=#53F7FF>您是主机，请暂不要退出，点击准备到所有玩家战斗结束！～</color>",
            "<color=#53F7FF>You are the host: please stay, and press Ready until all fights are over!</color>"));
    } else if (局.是客机()) {
        constexpr Words 感言[] = {{"苦战翻车，提前出局", "A hard fight, and an early exit"},
            {"苦战失利，黯然退赛", "A hard fight lost: you are out"},
            {"苦战折翼，提前谢幕", "Wings clipped: your curtain falls early"}};
        局.网络信息传递模块->房间往来调用->发送(制作消息("OL_WJTT", 局.玩家登录账号ID), true);
        弹出提示(std::string("<color=#53F7FF>") + 双语(engine::pick(感言)) + "</color>");
    }
}

void 离开战场(VKR_角色属性总控& 局)
{
    auto& 房间 = *局.网络信息传递模块->联机模块;
    if (局.是联网())
        局.需要一定收到信息的服务器反馈(制作消息("OL_DKLJ", List<int>{局.OL_当前房间号, 局.玩家登录账号ID}));
    if (房间.对局已开始)
        房间.离开对局();
    engine::Link<对局落幕>()->收场();
}

} // namespace

void 上传对局结果(VKR_角色属性总控& 局)
{
    auto 记录 = 局.玩家全局信息存储[0];
    补记其余等级(局, 记录);
    局.需要一定收到信息的服务器反馈(制作消息("Vkr_XinXiChuanShu", 记录));
}

void VKR_角色属性总控::胜利调用传递数据使用(int 排名第几)
{
    start(&VKR_角色属性总控::延迟胜利及淘汰感言, 排名第几);
    if (新手教程判定) {
        if (排名第几 == 1)
            engine::log("胜利提示！！！");
        调用出新手提示星月->胜利提示 = 排名第几 == 1;
        start(&VKR_角色属性总控::新手引导延迟出现);
    }
    if (排名第几 != 1)
        联网出局(*this);
    hide(*常规导航隐藏显示控制等);
    if (!是联网())
        hide(*游戏内UI显示关闭); // the camp lies quiet until the server has the result
    计算一些其他遗物增加金币计算();

    游戏本局玩家积分 = 本局帐号信息.jf; // the server books from these; a resumed match has used those of its start
    auto 记录 = 整局记录(*this, 排名第几);
    去掉无效首卡(*this, 记录);
    玩家全局信息存储[0] = 记录;
    存档读档数据调用->存档触发调用(); // what is saved from now on is this result
    上传对局结果(*this);

    获取随机名称->显示正常血量排序状态();
    if (!是主机() || 排名第几 == 1) // a host who is out goes on for the others
        准备好了开关显示->active = false;
}

engine::Routine VKR_角色属性总控::新手引导延迟出现()
{
    co_await wait(1.5);
    调用出新手提示星月->当前是提示几模块 = 24;
    调用出新手提示星月->玩家点击提示模块();
}

engine::Routine VKR_角色属性总控::延迟胜利及淘汰感言(int 排名第几)
{
    co_await wait(1.5);
    if (是联网())
        co_return;
    if (排名第几 == 1)
        玩家自身唯一调用解说音效->玩家总局胜利();
    else
        玩家自身唯一调用解说音效->玩家自身被淘汰();
}

void VKR_角色属性总控::玩家点击返回主页面进行本局清算()
{
    if (是主机()) { // nobody waits until he has read his results
        网络信息传递模块->房间往来调用->发送(制作消息("OL_DKLJ", List<int>{OL_当前房间号, 玩家登录账号ID}), false);
        网络信息传递模块->联机模块->退出房间();
    }
    进入结算画面->按顺序展示本轮战况();
}

void VKR_角色属性总控::恢复到主页面UI()
{
    离开战场(*this);
    start(&VKR_角色属性总控::延迟恢复到主页面, false);
}

void VKR_角色属性总控::直接跳转至擂台赛界面()
{
    离开战场(*this);
    start(&VKR_角色属性总控::延迟恢复到主页面, true);
}

engine::Routine VKR_角色属性总控::延迟恢复到主页面(bool 是否直接跳转至擂台赛)
{
    co_await engine::wait_behind("star cartoon", 3);
    engine::Link<对局落幕>()->落幕();
    擂台恢复到主页状态调用->active = true;
    co_await until([this] { return 网络信息传递模块->刚发送的信息内容.lx != "OL_DKLJ"; }); // the login would take its place
    头像框选择状态恢复调用->重新登录();
    游戏镜头位置控制->position = {-2000, 150, -480};
    镜头控制切换->回到主页面背景音乐渐变调整();
    主页面登陆UI->active = true;
    show(*主页面登陆UI);
    主页面登陆UI->点击返回主页面();
    show(*常规导航隐藏显示控制等);
    show(*头像框选择状态恢复调用);
    if (是否直接跳转至擂台赛) {
        co_await wait(1);
        co_await until([this] { return 网络信息传递模块->刚发送的信息内容.lx.empty(); }); // the login closes the arena
        擂台恢复到主页状态调用->点击进入擂主赛();
    }
}

std::string VKR_角色属性总控::翻译数字为繁体字(int 数字) const
{
    if (当前设置语言编号 != 0)
        return std::to_string(数字);
    if (数字 <= 0)
        return "";
    if (数字 > 30)
        return "终末";
    static const char* 数码[] = {"", "壹", "贰", "叁", "肆", "伍", "陆", "柒", "捌", "玖"};
    const int 十 = 数字 / 10;
    return std::string(十 >= 2 ? 数码[十] : "") + (十 >= 1 ? "拾" : "") + 数码[数字 % 10];
}
