// Death, victory and what a fight leaves behind.

#include "attributes/hero.h"
#include "battle/bubble.h"
#include "battle/fighter.h"
#include "battle/hero_effects.h"
#include "battle/pet.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"
#include "engine/random.h"
#include "hud/combat_log.h"
#include "hud/fighter_badges.h"
#include "hud/standings_bar.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "staging/announcer.h"
#include "staging/death_show.h"
#include "staging/kill_effect.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

void VKR_战斗UI控制角色::倒计时结束强制失败方阵亡()
{
    if (角色阵亡判定)
        return;
    当前生命值 = 0;
    阵亡方式 = 到时间;
    对方单位数据调用->尾随特效.active = true;
    // Forced, so neither 走马灯 nor the kill show holds it up.
    start(&VKR_战斗UI控制角色::角色阵亡, true);
}

engine::Routine VKR_战斗UI控制角色::角色阵亡(bool 强制阵亡)
{
    if (角色阵亡判定)
        co_return;
    auto& foe = *对方单位数据调用;
    auto& match = *斗技场总控调用;
    // A respite and no rescue: 1 is ready, 2 is running, 0 is used up. The fighter stands for two
    // seconds with 1 life, then the routine goes on to his death, unless somebody has died in the
    // meantime.
    if (走马灯 == 1 && !强制阵亡 && !是联网客户端()) {
        装备触发效果显示("走马灯", "传说装备", 0, 双语("走马……", "Not yet…"));
        当前生命值 = 1;
        更新当前血量UI();
        start(&VKR_战斗UI控制角色::无敌触发, 2);
        走马灯 = 2;
        co_await wait(2);
        走马灯 = 0;
        if (有人阵亡())
            co_return;
    }
    当前可否改变速度 = false;
    当前生命值 = 0;
    NEW_记录或读取当前血量情况(true);
    if (!强制阵亡 && foe.是本地玩家())
        match.本局是否击杀玩家 = true;
    // From here on, another start of this routine ends at its first test.
    角色阵亡判定 = true;
    foe.当前能量值 = 0;
    foe.无敌状态判定 = true;
    眩晕buff特效.active = false;
    机械枪属性调用.游戏结束();

    // Watching must earn nothing: blows, shots and ultimates under way ask 有人阵亡() while the kill is shown.
    if (场地在屏幕上() && !强制阵亡) {
        co_await wait(0.5);
        斩杀控制->设置斩杀动画(玩家几 - 1);
        co_await wait(2.5);
    } else {
        co_await wait(0.1);
        倒下();
    }
    战斗结束();
    眩晕buff特效.active = false;
    match.收到场地几玩家几失败(场地(), 玩家几);
    if (match.擂台比赛模式 == 普通对局)
        co_await wait(0.1);

    // If both have died, nobody celebrates.
    if (!foe.角色阵亡判定)
        foe.角色胜利();
    if (布衣布绕 != 0) {
        const int gain = 布衣布绕 > 0 ? 50 : -50;
        装备触发效果显示("布衣布绕", "初级装备", 0, gain > 0 ? 双语("+50生命", "+50 life") : 双语("-50生命", "-50 life"));
        // Changes the life of now, while the next call books the same amount for later fights.
        增减生命上限(gain);
        永久提升(0, gain);
    }
    绑定等级显示->玩家失败();
    co_await wait(1);
    if (场地() == 1 && 玩家几 == 1 && !match.是联网())
        match.玩家自身唯一调用解说音效->播放失败安抚();
}

void VKR_战斗UI控制角色::角色胜利()
{
    绑定等级显示->玩家胜利(场地在屏幕上() ? 1.0f : 0.5f);
    宠物调用显示关闭等->玩家几胜利宠物欢呼(玩家几);
    start(&VKR_战斗UI控制角色::胜利发表语言判定);
    if (当前角色 == "大比兜之祖")
        播放音效判定("大比兜胜利音效");

    if (棒槌 != 0) {
        const int gain = 棒槌 > 0 ? 5 : -5;
        基础攻击力 += float(gain);
        if (基础攻击力 < 0)
            基础攻击力 = 1;
        永久提升(gain, 0);
        刷新面板(面板::攻击);
    }
    if (苍每次胜利永久增加生命上限 >= 1) {
        更改生命值并刷新生命上限(苍每次胜利永久增加生命上限);
        永久提升(0, 苍每次胜利永久增加生命上限);
    }
    if (对方单位数据调用->失败永久降低对手生命上限 >= 1) {
        增减生命上限(-200);
        永久提升(0, -200);
    }
    if (镰刀人胜利永久增攻 >= 1) {
        基础攻击力 += float(镰刀人胜利永久增攻);
        永久提升(镰刀人胜利永久增攻, 0);
        刷新面板(面板::攻击);
    }

    播放动画("FanZhi", false);
    // Drawn once for both views, so that the figure and its shadow play the same cheer.
    const std::string cheer = 当前角色 == "灵敏" ? "VKR_ShengLi0" + std::to_string(engine::random(1, 8)) : "VKR_ShengLi";
    for (auto* view : {&角色_spine动画, &角色阴影_spine动画}) {
        view->time_scale = 1;
        view->queue(cheer, true);
    }
    胜利表现特效.active = true;
    // Comes last because it sets the attack back to the plain hero's. What was added above is
    // overwritten there, and only the share booked by 永久提升 is kept.
    战斗结束();
}

// A copy keeps nothing: it would change the player himself, who fights elsewhere.
void VKR_战斗UI控制角色::永久提升(int 攻击, int 生命)
{
    if (当前数据是分身判定)
        return;
    斗技场总控调用->局内计算永久提升攻击[绑定玩家编号] += 攻击;
    斗技场总控调用->局内计算永久提升生命[绑定玩家编号] += 生命;
}

engine::Routine VKR_战斗UI控制角色::胜利发表语言判定()
{
    // From 50 up he speaks, from 25 to 49 he shows an emote, and below that he does neither.
    const int mood = engine::random(0, 100);
    if (mood >= 50) {
        co_await wait(0.1);
        胜利台词();
    } else if (mood >= 25) {
        co_await wait(2);
        if (const int emote = 胜利表情(); emote >= 0)
            更新表情(emote);
    }
    if (场地() == 1 && 玩家几 == 1 && !斗技场总控调用->是联网())
        斗技场总控调用->玩家自身唯一调用解说音效->播放胜利鼓励();
}

void VKR_战斗UI控制角色::胜利台词()
{
    const auto& lines = 导入信息->角色喜欢说的话;
    if (lines.empty())
        return;
    const int line = engine::random(0, lines.size());
    对话框内容.text.clear();
    弹出(对话框);
    if (const std::string voice = 导入信息->角色喜欢说的话语言.get(line); !voice.empty() && 场地在屏幕上())
        播放第二讲解(voice, 0.6f);
    engine::tween(对话框内容).type(场景文字(lines[line]), 1);
}

// -1: none
int VKR_战斗UI控制角色::胜利表情() const
{
    switch (engine::random(0, 3)) {
    case 2:
        if (当前角色 == "杜苟" || 当前角色 == "屠夫" || 当前角色 == "黛丝")
            return 4;
        return 本场金币() >= 30 ? 6 : -1;
    // The tests run from left to right: 50 gives 8, 3 gives 7, 20 gives 9, and only the narrow
    // rest from 4 to 5 gives 1.
    case 1: return 累计战斗时间 > 44 ? 8 : 累计战斗时间 < 4 ? 7 : 累计战斗时间 > 5 ? 9 : 1;
    default: return 当前生命值 < 1000 ? 2 : 当前生命值 < 4000 ? 9 : 当前生命值 != float(生命上限) ? 0 : 3;
    }
}

void VKR_战斗UI控制角色::战斗结束()
{
    auto& match = *斗技场总控调用;
    当前可否改变速度 = false;
    if (黛丝由玩家弹奏()) {
        match.操作战斗锁定切场判定 = false;
        match.黛丝音乐模式开关调用->外部调用放弃点击();
    }
    match.当前玩家几是被诅咒状态[绑定玩家编号] = false;
    // Has to come before the coin display is closed, which clears the counter, and before 开始战斗判定
    // falls, since 本场金币 reads the live counter only until then.
    结算战斗金币();
    if (auto* prayer = 绑定大主教大招特效.get())
        prayer->remove();
    金币流特效显示调用.关闭金币UI显示();

    开始战斗判定 = false;
    for (engine::Node* thing :
        std::initializer_list<engine::Node*>{&_能量优先提示, &大热火状态, &大寒冰状态, &大破甲状态, &大护甲状态, &大中毒状态})
        thing->active = false;
    血量槽动效.pause();
    停止战斗计时();
    机械枪属性调用.游戏结束();
    弹道控制脚本->战斗结束消除持续展示特效();
    for (auto& summon : 宠物)
        if (summon.存活() && summon.该单位正在倒计时判定 == 0) // its last charge ends by itself
            summon.宠物阵亡();
    战斗结束玩家初始属性更新();
    if (绑定玩家编号 == 0)
        match.设置玩家当前场景内血量上限();
}

// During the fight this is the live counter, afterwards the number kept when it was settled. The
// two fighters settle one after the other, so each may ask for the other's coins in either state.
int VKR_战斗UI控制角色::本场金币() const { return 开始战斗判定 ? 金币流特效显示调用.净金币() : 已结算金币; }

void VKR_战斗UI控制角色::结算战斗金币()
{
    auto& match = *斗技场总控调用;
    // At 25 percent more, 50 coins become 62.5 and pay 62 gold.
    const float factor = float(金币获取提升百分比) / 100 + 1;
    const int earned = 本场金币();
    int gold = int(factor * float(earned));
    // Pays the opponent's coins on top, at this fighter's own rate, and is used up by it.
    if (富甲天下 >= 1) {
        富甲天下 = 0;
        gold += int(factor * float(对方单位数据调用->本场金币()));
    }
    // Stored ahead of the early return, so a copy, which is paid nothing, can still give its
    // number.
    已结算金币 = earned; // the counter starts anew, but the opponent may still ask
    if (gold < 1 || 当前数据是分身判定 || match.擂台比赛模式 != 普通对局)
        return;
    // Player 0 gets the gold through the display that shows it arriving; for the others it is
    // written straight into the standings.
    if (绑定玩家编号 == 0) {
        match.获取金币时调用动态->金币增加(world_position(), gold);
        if (gold >= 200)
            match.解锁成就(成就号::资源富翁, "资源富翁", "一次战斗获得200金币流派奖励");
    } else {
        auto& standing = match.战况(绑定玩家编号);
        standing.玩家总经济 += gold;
        standing.当前玩家金币 += gold;
        match.获取随机名称->更新金币数据(绑定玩家编号);
    }
}

void VKR_战斗UI控制角色::停止战斗计时()
{
    stop(&VKR_战斗UI控制角色::诅咒布偶惩罚);
    stop(&VKR_战斗UI控制角色::诅咒勇者大招持续特效);
    for (auto timer : {&VKR_战斗UI控制角色::每秒进行一次判定开启, &VKR_战斗UI控制角色::每一点五秒进行一次判定开启,
             &VKR_战斗UI控制角色::每6秒加强一次大招, &VKR_战斗UI控制角色::每2秒进行一次, &VKR_战斗UI控制角色::每3秒触发事件})
        cancel(timer);
}

// Between fights the character panel shows the plain hero.
void VKR_战斗UI控制角色::战斗结束玩家初始属性更新()
{
    大招提升百分比 = 普攻暴击提升攻击累计 = 闪避提升攻击累计 = 每次攻击提升攻击力数值 = 0;
    LLSS_临时增加闪避率 = 0;
    // The attack collected over the match belongs to the plain hero and is added again; the gains
    // of this fight are dropped.
    基础攻击力 = 导入信息->VKR_基础攻击力 + float(斗技场总控调用->玩家几累计增加攻击[绑定玩家编号]);
    攻击速度 = 导入信息->VKR_攻击速度;
    闪避率 = 导入信息->VKR_闪避率;
    暴击率 = 导入信息->VKR_暴击率;
    刷新全部面板();
}

void VKR_战斗UI控制角色::添加统计精细化内容(int 类型是, int 触发时间, std::string_view 前方名称, std::string_view 攻击类型,
    std::string_view 后方名称, float 数值, std::string_view 内容补充)
{
    if (场地() != 1)
        return;
    const bool own = 绑定玩家编号 == 0;
    const bool strangers = !own && 对方单位数据调用->绑定玩家编号 != 0; // watched by somebody who is out
    // The log is told from the side of player 0. If he is the opponent here, the names change
    // places and this fighter stands last. Between two strangers the order stays, but "你" gives
    // way to this fighter's name. The time comes in hundredths, so 1234 reads 12.34, and the
    // amount is rounded to one decimal.
    斗技场总控调用->添加战斗历史内容调用->添加内容(类型是, fmt::format("{:.2f}", 触发时间 * 0.01),
        std::string(own || strangers ? 前方名称 : 后方名称),
        own || (strangers && 后方名称 != "你") ? std::string(后方名称) : 当前角色, std::string(攻击类型),
        std::nearbyint(数值 * 10) / 10, int(当前生命值), std::string(内容补充));
}

void VKR_战斗UI控制角色::记入战报(int 类型是, std::string_view 前方名称, std::string_view 攻击类型, std::string_view 后方名称,
    float 数值, std::string_view 名称, int 流派几, int 技能几)
{
    if (场地() != 1) // no log is kept there, so no name is looked up
        return;
    const std::string card = 卡名(流派几, 技能几);
    // The name of the card goes before the given one, which is used only when no card is found.
    添加统计精细化内容(类型是, 斗技场计时控制->精准赛场时间, 前方名称, 攻击类型, 后方名称, 数值, card.empty() ? 名称 : card);
}

void VKR_战斗UI控制角色::测试结算击杀动画() { 斩杀控制->设置斩杀动画(玩家几 - 1); }
