// Two stored records fight in arena 1: once for the arena champion and the ladder, six times in a row for the gamble peak.

#include "match/special_fights.h"

#include "battle/fighter.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/motions.h"
#include "hud/character_panel.h"
#include "hud/opponent_tooltip.h"
#include "hud/round_banner.h"
#include "hud/round_sign.h"
#include "hud/standings_bar.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/setup.h"
#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"
#include "net/client.h"
#include "staging/arena_scenery.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/battle_settings.h"

#include <fmt/format.h>

using engine::random;

namespace {

// The last number is also an index: the seventh entry of the referee's readings is the one that
// follows in every gamble-peak fight.
constexpr int 擂台回合 = 30, 擂台经济 = 10000, 赌巅场数 = 6;

// Only two slots fight; the others need somebody to stand in them.
角色整局信息存储字典 占位记录(int 玩家几)
{
    // -1 marks an empty place: equipment gets three random entries and one empty one, relics three
    // random entries and three empty ones. The random draws fall under the 赌巅抽取 of 载入双方, so adding
    // or removing one shifts everything drawn after it.
    角色整局信息存储字典 记录;
    记录.wjmc = "测试玩家名称" + std::to_string(玩家几);
    记录.jsmc = "爱丽丝";
    记录.hx1 = 记录.hx2 = 记录.bjpm = 记录.jshh = 记录.sjbh = -1;
    记录.jsjf = 1000;
    记录.tx = 记录.txk = 1;
    for (int i = 0; i < 3; ++i) {
        记录.tfsxz.add(random(1, 3));
        记录.zbxz.add(random(0, 每阶装备总数));
        记录.ywxz.add(random(0, 20));
    }
    记录.zbxz.add(-1);
    记录.ywxz.resize(6, -1);
    return 记录;
}

void 采用破限卡及回放(VKR_角色属性总控& 局)
{
    // These fields belong to the rules, which outlive a single fight. Without the reset, a record
    // with no limit-break card would fight with the card of whoever stood in its slot before.
    局.擂台回放 = false;
    局.破限卡流派 = 局.破限卡技能几 = 局.破限卡增加等级 = {};
    for (int 玩家 : {0, 1}) {
        const auto& 记录 = 局.玩家全局信息存储[玩家];
        if (记录.pxk.size() >= 3) {
            局.破限卡流派[玩家] = 记录.pxk[0];
            局.破限卡技能几[玩家] = 记录.pxk[1];
            局.破限卡增加等级[玩家] = 记录.pxk[2];
        }
        // One fighter with a stored life curve is enough to turn the whole fight into a replay.
        if (记录.hqkpsjbsz.get(0) != 0) {
            局.擂台回放 = true;
            局.玩家回放生命数值[玩家] = 记录.hqkpsjbsz;
        }
    }
}

// One life each: the first defeat decides.
void 创建擂台战况(VKR_角色属性总控& 局)
{
    // Slots 2 to 7 start with no life and in eighth place, so they count as out from the
    // beginning.
    for (int 玩家 = 0; 玩家 < 8; ++玩家) {
        const bool 参战 = 玩家 < 2;
        局.战况(玩家) = {
            .玩家头像编号 = 参战 ? 局.本局帐号信息.wjtx : 1,
            .玩家头像框编号 = 参战 ? 局.本局帐号信息.txk : 1,
            .当前玩家名称 = "翼",
            .当前角色名称 = "翼",
            .当前玩家金币 = 1010,
            .当前玩家攻击力 = 参战 ? 50 : 3,
            .当前玩家生命值 = 参战 ? 1 : 0,
            .出局排名第几 = 参战 ? 0 : 8,
            .玩家当前等级 = 参战 ? 15 : 1,
        };
    }
}

void 载入双方(VKR_角色属性总控& 局, const 角色整局信息存储字典& 自身, const 角色整局信息存储字典& 对手)
{
    // Has to be a named object and stand first: it lasts until the function returns and so covers
    // both the placeholders' draws and the spending at the end.
    const 赌巅抽取 定数(局);
    局.第1组信息 = {0, 1};
    局.当前是在场地几页面 = 1;
    局.玩家全局信息存储[0] = 自身;
    局.玩家全局信息存储[1] = 对手;
    for (int 玩家 = 2; 玩家 < 8; ++玩家)
        局.玩家全局信息存储[玩家] = 占位记录(玩家);
    // Reads the records stored just above, so it cannot move before them.
    for (int 玩家 : {0, 1})
        局.擂台数据对战前更新一下永久提升数据(玩家);
    采用破限卡及回放(局);
    局.当前可用流派 = {{0, 1, 2, 3, 4, 5, 6, 7}};

    创建擂台战况(局);
    for (int 玩家 : {0, 1}) {
        // A copy, so whatever the call does to the stored record, its arguments stay as they were.
        const auto 记录 = 局.玩家全局信息存储[玩家];
        // Decided for each fighter by his own record, since 设置为擂台模式 has set the match itself to no
        // special rules.
        const int 模式 = 是鼠鼠记录(记录) ? 局.鼠规则 : 局.无特殊规则;
        局.玩家几消费金额数字(玩家, 擂台经济, 模式, true, 记录.hx1, 记录.hx2, 记录.ltsj);
    }
}

void 显示双方(VKR_角色属性总控& 局)
{
    // Repeated here because later fights of a series start from a fresh state, where the round is
    // 0, and do not pass through 设置为擂台模式.
    局.当前战斗回合数 = 擂台回合;
    for (int 玩家 : {0, 1}) {
        auto& 面板 = 玩家 == 0 ? *局.右下角角色信息控制 : *局.左下角角色信息控制;
        面板.设置角色相关信息(玩家, 3);
        面板.最初是数据更新属性数据(局.玩家全局信息存储[玩家].jsmc);
    }
    局.玩家卡牌数据调用->玩家金币总额.text = "1000";
    局.玩家卡牌数据调用->刷新金币和利息(10, false);
}

// The series goes round when the server sent fewer than six contenders.
const 角色整局信息存储字典& 赌巅对手(const VKR_角色属性总控& 局, int 索引)
{
    // With four contenders, indices 4 and 5 bring back contenders 0 and 1.
    return 局.赌巅剩余对手信息[索引 % std::max(局.赌巅剩余对手信息.size(), 1)];
}

void 播报赌巅场次(VKR_角色属性总控& 局, int 场次)
{
    局.调用回合提示显示->播放回合(场次 + 1);
    播放讲解(局.赌巅每回合开始裁判回合朗读[场次]);
    播放第二讲解(局.赌巅每回合开始裁判回合朗读[赌巅场数], 0.5f);
}

} // namespace

赌巅抽取::赌巅抽取(const VKR_角色属性总控& 局, int 第几次)
{
    // If today's number is 437, an object with number 2 seeds with 2437. Two objects with the same
    // number repeat the same draws. Outside the gamble peak the optional stays empty.
    if (局.擂台比赛模式 == 赌巅赛)
        抽数.emplace(局.今日固定随机数(0, 1000) + 1000 * 第几次);
}

void 展示赌巅对手(VKR_角色属性总控& 局)
{
    const auto 角色 = [&](int 之后) {
        // Past the sixth fight the name is empty: at index 4 the first two places are filled and
        // the last two, for 6 and 7, stay blank.
        const int 索引 = 局.当前赌巅的对手索引是 + 之后;
        return 索引 < 赌巅场数 ? 赌巅对手(局, 索引).jsmc : std::string();
    };
    局.四个斗技场控制_计时等[0]->赌巅场景数据调用->初始化本轮显示状态UI等(
        局.擂台恢复到主页状态调用->擂台自身数据.jsmc, 角色(0), 角色(1), 角色(2), 角色(3));
    展示赌巅比分(局);
}

void 展示赌巅比分(VKR_角色属性总控& 局)
{
    // Losses are derived: four fights done and three won reads as one lost. The language picks the
    // format while the game runs, hence fmt::runtime.
    局.四个斗技场控制_计时等[0]->赌巅场景数据调用->比分.text = fmt::format(
        fmt::runtime(双语("{}胜 {}负", "{} won, {} lost")), 局.赌巅胜利次数, 局.巅峰赛战斗到第几个位置 - 局.赌巅胜利次数);
}

bool 携带鼠鼠(const VKR_角色属性总控& 局, int 玩家几)
{
    return 局.擂台比赛模式 == 普通对局 ? 局.鼠模式() : 是鼠鼠记录(局.玩家全局信息存储[玩家几]);
}

void 布置首场擂台(VKR_角色属性总控& 局, int 擂台赛类型)
{
    局.控制按钮模式调用->显示卡牌获取显示(); // the last fight has left it folded away; the camera folds all of it
    局.玩家卡牌数据调用->擂台赛初始化();
    // Only the first gamble-peak opponent comes from 擂台对手数据; the later ones are taken from the
    // list by 赌巅对手.
    if (擂台赛类型 == 2) {
        载入双方(局, 局.擂台恢复到主页状态调用->擂台自身数据, 局.擂台恢复到主页状态调用->擂台对手数据);
        局.镜头控制切换->赌巅竞技场状态设置();
    } else {
        载入双方(局, 局.新擂台数据调用->擂台自身数据, 局.新擂台数据调用->擂台对手数据);
        局.镜头控制切换->切换到竞技场(1);
    }
    显示双方(局);
}

void VKR_角色属性总控::设置为擂台模式(int 模式几)
{
    当前战斗回合数 = 擂台回合;
    // At 0.9 s a tick, 70 ticks limit the fight to 63 s.
    采用裁判规则({.基础生命值 = 1, .裁判总时间 = 70, .伤害提升时间 = 30, .伤害提升百分比 = 6});
    更改准备图标旋转图片->sprite = 裁判图片剪影[0];
    回合牌显示->显示擂台();
    镜头控制切换->竞技场背景音乐 = 镜头控制切换->竞技场音乐编号.get(模式几 == 2 ? 12 : 9);
    牛牛耕地数据调用->active = false;
    控制按钮模式调用->刷新_随机_锁定列控制.active = false;
    控制按钮模式调用->鼠鼠刷新显示控制->active = false;
    裁判模式 = 无特殊规则;
    四个斗技场控制_计时等[0]->设置场景里无裁判();
    if (模式几 == 2)
        场景设置->设置为赌巅战斗模式();
    else
        场景设置->设置为擂台模式();
    四个斗技场控制_计时等[0]->初始化竞技场场景人物设定等(玩家可以选择角色名称);
    竞技场场地牌回合数显示text[0]->text = 翻译数字为繁体字(50);
    for (int 位置 : {0, 1})
        所有玩家控制[位置]->角色阵亡信息关闭->关闭数据统计面板();
    // The rest needs pauses, so it runs as a routine and the fight has not begun when this
    // function returns.
    start(&VKR_角色属性总控::延迟更新擂台信息, 模式几);
}

engine::Routine VKR_角色属性总控::延迟更新擂台信息(int 模式几)
{
    四个场地战斗开始(false);
    四个斗技场控制_计时等[0]->玩家隐藏();
    if (模式几 == 2) {
        co_await wait(3);
        镜头控制切换->回到竞技场音乐渐变调整();
        co_await wait(2);
        镜头控制切换->显示左右头像();
        播报赌巅场次(*this, 当前赌巅的对手索引是);
    }
    四个斗技场控制_计时等[0]->设置玩家角色入场动效();
    co_await wait(3);
    co_await wait(0); // a fight that began within a slice of time could end otherwise
    四个场地中间阶段数值更新(false);
    co_await wait(0.02);
    四个场地开始战斗控制();
}

void VKR_角色属性总控::擂台数据对战前更新一下永久提升数据(int 位置几)
{
    const auto& 记录 = 玩家全局信息存储[位置几];
    // Stands before the length check, so the relic counts even for a record with too few figures.
    if (返回遗物(1, 记录.ywxz.get(0, -1)) == 遗物::精算天才)
        精算天才[位置几] = 1;
    if (记录.ltsj.size() < 10)
        return;
    // Adds to the totals, so it may run only once for each fighter after they have been reset.
    玩家几累计增加生命上限[位置几] += 记录.ltsj[擂台数据::永久生命];
    玩家几累计增加攻击[位置几] += 记录.ltsj[擂台数据::永久攻击];
    engine::log(fmt::format("{} 玩家几累计增加生命上限[位置几]{} 玩家几累计增加攻击[位置几] {}", 位置几,
        玩家几累计增加生命上限[位置几], 玩家几累计增加攻击[位置几]));
    // Entry j of the schools belongs to the experience j places after 流派经验. The loop ends early if
    // the record is shorter, and a school of -1 is skipped.
    for (int j = 0; j < 8 && 擂台数据::流派经验 + j < 记录.ltsj.size(); ++j)
        if (int 流派 = 记录.bjlpxx.get(j, -1); 流派 >= 0)
            增加流派经验(位置几, 流派, 记录.ltsj[擂台数据::流派经验 + j]);
}

engine::Routine VKR_角色属性总控::赌巅准备下一场开始()
{
    co_await until([this] { return 网络信息传递模块->刚发送的信息内容.lx.empty(); }); // the next result would take its place
    co_await engine::wait_behind("cross wipe", 8);
    // Must come first: the loading, the opponents shown and the announcement below all read this
    // index.
    ++当前赌巅的对手索引是;
    赌巅下一场对手开战();
    四个场地战斗开始(false);
    四个斗技场控制_计时等[0]->玩家隐藏();
    四个斗技场控制_计时等[0]->显示即将开战();
    镜头控制切换->显示左右头像();
    展示赌巅对手(*this);
    播报赌巅场次(*this, 当前赌巅的对手索引是);
    四个斗技场控制_计时等[0]->设置玩家角色入场动效();
    co_await wait(3);
    co_await wait(0); // a fight that began within a slice of time could end otherwise
    四个场地中间阶段数值更新(false);
    co_await wait(0.02);
    四个场地开始战斗控制();
}

void VKR_角色属性总控::赌巅下一场对手开战()
{
    全新开局(*this, *this);
    // Follows 全新开局, since the seeds are part of the state that starts anew. The start value holds
    // for the day, so a repeated fight gets the same seeds.
    设置本轮种子(*this, 今日固定随机数(0, 1000));
    玩家卡牌数据调用->擂台赛初始化();
    载入双方(*this, 擂台恢复到主页状态调用->擂台自身数据, 赌巅对手(*this, 当前赌巅的对手索引是));
    显示双方(*this);
    获取随机名称->初始设置();
    设置玩家当前场景内血量上限();
}
