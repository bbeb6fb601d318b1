// The fights of a round: loading the fighters of four arenas, watching one, and what a defeat means.

#include "battle/fighter.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "hud/character_panel.h"
#include "hud/opponent_tooltip.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/special_fights.h"
#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "net/messages.h"
#include "net/room_sync.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/text_table.h"

using engine::List;
using engine::random;

namespace {

// One side's opening can change the other's, so all devices of a room go by the host's order.
std::array<int, 2> 两边次序(const VKR_角色属性总控& 局, int 场地)
{
    const int 先 = 局.所有玩家控制[2 * (场地 - 1)]->主机边() - 1;
    return {先, 1 - 先};
}

struct 参战卡牌 {
    List<卡牌字典等级> 稀有, 传奇;
    int 数量 = 0;
    bool 有财阀 = false;
};

参战卡牌 应用卡牌(VKR_角色属性总控& 局, int 位置, int 玩家)
{
    参战卡牌 参战;
    局.当前流派几累计卡牌数量 = {};
    for (const auto& 卡牌 : 局.玩家卡牌数据调用->本局玩家卡牌等级判定[玩家]) {
        if (卡牌.卡牌等级 < 1)
            continue;
        局.根据卡牌获得角色提升(位置, 卡牌.卡牌流派, 卡牌.卡牌技能几, 卡牌.卡牌等级, 0);
        ++参战.数量;
        if (是传说(卡牌.卡牌技能几))
            参战.传奇.add(卡牌);
        else if (是稀有(卡牌.卡牌技能几))
            参战.稀有.add(卡牌);
    }
    参战.有财阀 = 局.所有玩家控制[位置]->一方财阀 >= 1;
    return 参战;
}

// A tycoon takes one of the other's cards for this fight: a rich one aims at a legendary card.
void 拿走对手卡牌(VKR_角色属性总控& 局, int 位置, int 玩家, const 参战卡牌& 对手卡牌)
{
    const int 对手位置 = 位置 ^ 1;
    const bool 拿传奇 = 局.战况(玩家).当前玩家金币 >= 1000 && !对手卡牌.传奇.empty();
    const auto& 可拿 = 拿传奇 ? 对手卡牌.传奇 : 对手卡牌.稀有;
    if (可拿.empty()) {
        if (位置 == 0)
            弹出提示(提示语::无卡可复制);
        return;
    }
    const 同步抽取 同步(局, 玩家, 同步抽取::开战);
    const 赌巅抽取 定数(局);
    const auto 卡牌 = engine::pick(可拿);
    const int 等级 = 拿传奇 ? 1 : 卡牌.卡牌等级;
    const auto 消费倍数 = 局.金币累计提升数值; // a card lent for one fight doesn't change what counts in the shops
    局.根据卡牌获得角色提升(位置, 卡牌.卡牌流派, 卡牌.卡牌技能几, 等级, 0);
    局.根据卡牌获得角色提升(对手位置, 卡牌.卡牌流派, 卡牌.卡牌技能几, 0, 等级);
    局.所有玩家控制[对手位置]->本局累计废除卡牌.add(卡牌); // or a hero could destroy it once more
    局.金币累计提升数值 = 消费倍数;
    if (位置 == 0)
        弹出提示(提示词(提示语::获取对方卡牌) + "[" + 局.名字返回检测->返回彩色名称({卡牌.卡牌流派, 卡牌.卡牌技能几}) + "]");
}

void 载入场地(VKR_角色属性总控& 局, int 场地, bool 是测试)
{
    const auto& 组 = 局.第几组信息(场地);
    参战卡牌 卡牌[2];
    for (int 边 : {0, 1}) {
        const int 位置 = 2 * (场地 - 1) + 边, 玩家 = 组[边];
        const auto& 记录 = 局.玩家全局信息存储[玩家];
        局.所有玩家控制[位置]->初始状态设置(局.玩家回放生命数值[玩家], 局.本轮随机值.items, 记录.jsmc, 玩家, 记录.jsjf,
            边 == 1 && 局.判断当前第几组有分身 == 场地);
        if (!是测试) {
            卡牌[边] = 应用卡牌(局, 位置, 玩家);
            局.更新所有玩家装备属性信息(位置, 玩家);
        }
        局.更新所有玩家天赋树属性提升(位置, 玩家, 卡牌[边].数量);
    }
    for (int 边 : 两边次序(局, 场地))
        if (卡牌[边].有财阀) // also if the other has just taken that very card
            拿走对手卡牌(局, 2 * (场地 - 1) + 边, 组[边], 卡牌[1 - 边]);
    局.四个斗技场控制_计时等[场地 - 1]->显示即将开战();
}

} // namespace

void VKR_角色属性总控::四个场地战斗开始(bool 是测试)
{
    结算判定 = false;
    玩家几结算掉血计算 = {};
    场地战斗中判定 = {};
    场地几死亡玩家 = {};
    场地已阵亡 = {};
    活跃场地数字 = 0;
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        if (第几组信息(场地).empty())
            continue;
        ++活跃场地数字;
        载入场地(*this, 场地, 是测试);
    }
}

void VKR_角色属性总控::四个场地中间阶段数值更新(bool 是测试)
{
    统计面板01->战斗数据初始化();
    统计面板02->战斗数据初始化();
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        if (第几组信息(场地).empty())
            continue;
        场地战斗中判定[场地 - 1] = true;
        for (int 边 : 两边次序(*this, 场地))
            所有玩家控制[2 * (场地 - 1) + 边]->中间初始属性赋值(是测试);
    }
}

void VKR_角色属性总控::四个场地开始战斗控制()
{
    for (int 场地 = 1; 场地 <= 4; ++场地) {
        if (第几组信息(场地).empty())
            continue;
        for (int 边 : 两边次序(*this, 场地))
            所有玩家控制[2 * (场地 - 1) + 边]->最后属性进行调整();
        四个斗技场控制_计时等[场地 - 1]->竞技场开始计时();
    }
    主机接受信息判定 = true; // not before: guests would take over lives without what the opening adds
}

void VKR_角色属性总控::点击了场地几切换界面(int 场地几)
{
    for (auto* 面板 : {左下角角色信息控制.get(), 右下角角色信息控制.get()}) {
        面板->点击取消角色面板恢复正常显示状态();
        面板->对应天赋树设置.关闭天赋界面();
    }
    竞技场场地牌回合数显示text[场地几 - 1]->text = 翻译数字为繁体字(当前战斗回合数);
    当前是在场地几页面 = 场地几;
    if (const auto& 组 = 第几组信息(场地几); !组.empty()) {
        当前场景右侧是玩家几 = 组[0];
        当前场景左侧是玩家几 = 组[1];
        右下角角色信息控制->设置角色相关信息(组[0], 0);
        左下角角色信息控制->设置角色相关信息(组[1], 0);
        for (int 边 : {0, 1})
            所有玩家控制[2 * (场地几 - 1) + 边]->角色阵亡信息关闭->关闭数据统计面板();
    }
    for (int 面板 : {1, 2})
        for (int 数据 = 0; 数据 < 4; ++数据)
            更新面板玩家数据(面板, 数据, 场地几);
}

namespace {

// One arena's result, while a defeat is handled.
class 场地结果 {
public:
    场地结果(VKR_角色属性总控& 局, int 场地)
        : 局(局),
          栏(*局.获取随机名称),
          场地(场地),
          组长(局.第几组信息(场地)[0]),
          对手(局.第几组信息(场地)[1]),
          对手是分身(局.判断当前第几组有分身 == 场地)
    {
    }

    void 提示观战()
    {
        if (局.活跃场地数字 == 1)
            栏.点击显示自身5秒();
        for (int 其他 = 1; 其他 <= 4 && 场地 == 1 && 局.活跃场地数字 >= 2; ++其他) {
            if (!局.场地战斗中判定[其他 - 1])
                continue;
            栏.点击显示自身5秒();
            栏.自身胜利还有其他场地未结束战斗();
            for (int 边 : {0, 1})
                栏.简化版角色头像控制[2 * (其他 - 1) + 边].显示聊天小表情状态(观战表情);
        }
        栏.设置场景几战斗结束(场地 - 1);
    }

    // By how much life the better one leads, whoever won.
    void 记录生命领先()
    {
        const int 领先 = 局.战况(组长).当前玩家生命值 - 局.战况(对手).当前玩家生命值;
        局.龙之泪[组长] = std::max(领先, 0);
        if (!对手是分身)
            局.龙之泪[对手] = std::max(-领先, 0);
    }

    void 分出胜负(bool 组长胜)
    {
        --局.活跃场地数字;
        const auto& 胜者 = 局.战况(组长胜 ? 组长 : 对手);
        const int 伤害 = 组长胜 && 对手是分身 ? 0 : 胜者.当前玩家攻击力;
        if (场地 != 1) {
            头像(组长胜).显示聊天小表情状态(胜利表情);
            头像(!组长胜).显示聊天小表情状态(失败表情);
        }
        头像(!组长胜).设置自身为损失血量(伤害);
        头像(组长胜).设置自身为完成布局或对战胜利();
        局.玩家几结算掉血计算[组长] = 组长胜 ? 0 : 伤害;
        if (!对手是分身)
            局.玩家几结算掉血计算[对手] = 组长胜 ? 伤害 : 0;
        if (组长 == 0 && 组长胜)
            本地胜利成就();
        局.四个斗技场控制_计时等[场地 - 1]->战斗结束(false, 胜者.当前连胜状态 + 1);
    }

    void 平局()
    {
        for (bool 是组长 : {true, false}) {
            if (场地 != 1)
                头像(是组长).显示聊天小表情状态(无表情);
            头像(是组长).设置自身为完成布局或对战胜利();
        }
        局.玩家几结算掉血计算[组长] = 0;
        if (!对手是分身)
            局.玩家几结算掉血计算[对手] = 0;
        engine::log("场地" + std::to_string(场地) + "，战斗平局！～");
        if (场地 == 1 && (组长 == 0 || 对手 == 0)) {
            if (局.拥有成就(成就号::不败传说))
                局.发放金币(0, 500);
            局.解锁成就(成就号::不败传说, "不败传说", "对战中与对手产生平局结束");
        }
    }

private:
    VKR_匹配对手栏角色button& 头像(bool 是组长) { return 栏.简化版角色头像控制[2 * (场地 - 1) + 是组长]; }

    void 本地胜利成就()
    {
        ++局.本场游戏战胜过玩家几[对手];
        if (!std::count(局.本场游戏战胜过玩家几.begin() + 1, 局.本场游戏战胜过玩家几.end(), 0))
            局.解锁成就(成就号::孤胆英雄, "孤胆英雄", "本场所有玩家均战胜过！");
        // The fighters' own time: the clock runs on while a kill is watched.
        if (局.所有玩家控制[0]->累计战斗时间 <= 2)
            局.解锁成就(成就号::快速收割, "快速收割", "开局2秒内击杀敌人");
    }

    VKR_角色属性总控& 局;
    VKR_角色匹配栏总控制& 栏;
    int 场地, 组长, 对手;
    bool 对手是分身; // a copy: the player himself fights elsewhere, and only that fight costs him life
};

} // namespace

// A special fight has one result, whatever falls after it.
void VKR_角色属性总控::擂台战斗有结果(bool 胜利)
{
    if (结算判定)
        return;
    结算判定 = true;
    四个斗技场控制_计时等[0]->战斗结束(false, 0);
    if (擂台比赛模式 == 擂主赛) {
        胜利 ? 新擂台数据调用->擂主挑战胜利() : 新擂台数据调用->擂主挑战失败();
    } else if (擂台比赛模式 == 天梯赛) {
        胜利 ? 新擂台数据调用->天梯挑战胜利() : 新擂台数据调用->天梯挑战失败();
    } else {
        ++巅峰赛战斗到第几个位置;
        赌巅胜利次数 += 胜利;
        展示赌巅比分(*this);
        需要一定收到信息的服务器反馈(制作消息("Vkr_DD_Save", List<int>{胜利 ? 1 : 2, 玩家登录账号ID}));
        if (巅峰赛战斗到第几个位置 == 6)
            擂台恢复到主页状态调用->赌巅结算胜负情况(赌巅胜利次数);
        else
            start(&VKR_角色属性总控::赌巅准备下一场开始);
    }
}

void VKR_角色属性总控::收到场地几玩家几失败(int 场地, int 玩家几失败)
{
    if (擂台比赛模式 != 普通对局 && 场地 == 1)
        return 擂台战斗有结果(玩家几失败 == 2);
    if (第几组信息(场地).empty() || 场地已阵亡[场地 - 1][玩家几失败 - 1])
        return; // a fighter falls once
    场地已阵亡[场地 - 1][玩家几失败 - 1] = true;
    场地战斗中判定[场地 - 1] = false;

    场地结果 结果(*this, 场地);
    结果.提示观战();
    bool 组长胜 = 玩家几失败 == 2;
    if (场地 == 1 && !组长胜 && 帝王漏斗 >= 1) {
        组长胜 = true;
        帝王漏斗 = 0;
    }
    结果.记录生命领先();
    获取随机名称->对战连线button[场地 - 1].shown = false;
    if (场地几死亡玩家[场地 - 1]++ == 0)
        结果.分出胜负(组长胜);
    else
        结果.平局();

    if (活跃场地数字 == 0 && !结算判定) {
        结算判定 = true;
        获取随机名称->关闭点击场景按钮();
        四个斗技场控制_计时等[0]->设置角色离场动效();
    }
}

// A developer's match of two heroes without cards or equipment, in all four arenas.
void VKR_角色属性总控::设置四个场地裸装PK玩家()
{
    engine::log("测试模式：裸装对战");
    测试裸装对战 = true;
    当前战斗回合数 = 0;
    const std::string 角色[] = {玩家全局信息存储[0].jsmc, engine::pick(玩家可以选择角色名称)};
    弹出提示(双语("测试对手角色为：", "Test opponent: ") + 角色[1]);
    for (int 玩家 = 0; 玩家 < 8; ++玩家) {
        const int 一方 = 玩家 / 4;
        角色整局信息存储字典 记录;
        记录.wjmc = (一方 == 0 ? "P1角色" : "P2角色") + std::to_string(玩家);
        记录.jsmc = 角色[一方];
        记录.hx1 = 记录.hx2 = 记录.bjpm = 记录.jshh = 记录.sjbh = -1;
        记录.jsjf = 游戏本局玩家积分;
        记录.bjlpxx = List<int>(当前可用流派.begin(), 当前可用流派.end());
        记录.tx = 记录.txk = 1;
        记录.tfsxz = {random(1, 3), random(1, 3), random(1, 3)};
        玩家全局信息存储[玩家] = 记录;
        战况(玩家) = {
            .玩家头像编号 = random(1, 30),
            .玩家头像框编号 = 1,
            .当前玩家名称 = 记录.wjmc,
            .当前角色名称 = 记录.jsmc,
            .当前玩家金币 = 300,
            .当前玩家攻击力 = 3,
            .当前玩家生命值 = 50,
            .玩家当前等级 = 1,
            .玩家总经济 = 300,
        };
    }
}
