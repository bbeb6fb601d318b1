// Closes a round: lives and streaks, eliminations and places, income, merchants, and the seeds of the next round.

#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/store.h"
#include "hud/standings_bar.h"
#include "items/merchant.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/income.h"
#include "match/ready_button.h"
#include "match/setup.h"
#include "modes/device_offer.h"
#include "modes/referee_offers.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "net/messages.h"
#include "net/room_sync.h"
#include "staging/announcer.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::List;
using engine::random;

namespace {

// One object closes one round. It copies the round number and the permanent gains when it is
// built, because 收取战斗提升 clears the gains in the match while 发送权威数据 still has to send them at the
// end.
class 回合结算 {
public:
    explicit 回合结算(VKR_角色属性总控& 局) : 局(局), 回合(局.当前战斗回合数) {}

    void 执行()
    {
        收取战斗提升();
        更新随机种子();
        局.结算时额外金币奖励数值 = 0;
        局.玩家几匹配上几局对手信息 = 局.结束前存储匹配信息;
        局.战斗中判定 = false;
        // By seat, so that all devices of a room hand out the same places.
        for (int 座位 = 0; 座位 < 8 && !对局结束; ++座位)
            结算玩家(局.座位兑换(座位));
        // A match that ended in the loop above pays no income, prepares no further round and is
        // not saved here.
        if (!对局结束) {
            for (int 玩家 = 0; 玩家 < 8; ++玩家)
                发放收入(玩家);
            开始下一回合();
            局.start(&VKR_角色属性总控::延迟2秒播放淘汰, 有玩家淘汰);
            局.存档读档数据调用->存档触发调用(); // whatever ends the game in this shop, no round is lost
        }
        // Also runs when the match has just ended, so that the final lives and gold still go out.
        if (局.是主机())
            发送权威数据();
    }

private:
    // What fighters gained for good.
    void 收取战斗提升()
    {
        局.玩家回放生命数值 = {};
        局.记入擂台数据(擂台数据::永久攻击, 局.局内计算永久提升攻击[0]);
        局.记入擂台数据(擂台数据::永久生命, 局.局内计算永久提升生命[0]);
        for (int 玩家 = 0; 玩家 < 8; ++玩家) {
            局.玩家几累计增加攻击[玩家] += 局.局内计算永久提升攻击[玩家];
            局.玩家几累计增加生命上限[玩家] += 局.局内计算永久提升生命[玩家];
        }
        // The gains are now part of the running totals; left standing, they would be added again
        // next round.
        局.局内计算永久提升攻击 = {};
        局.局内计算永久提升生命 = {};
    }

    void 更新随机种子()
    {
        局.记录主机随机值 = 局.主机使用随机数();
        // In a room the second argument changes with the round, for example 3 * 119 + 1000 = 1357
        // in round 3. Offline the next round simply goes on from the current value of 总控伪随机数通用.
        设置本轮种子(局, 局.是联网() ? 局.今日固定随机数(0, 回合 * 119 + 1000) : 局.总控伪随机数通用);
    }

    void 发放收入(int 玩家)
    {
        const 同步抽取 同步(局, 玩家, 同步抽取::收入);
        if (局.存活(玩家))
            发放回合收入(局, 玩家);
    }

    void 结算玩家(int 玩家)
    {
        // Needs a name: it then lasts until the method returns and spans the draws in 写轮眼复制, while
        // a temporary would be gone at the end of this line.
        const 同步抽取 同步(局, 玩家, 同步抽取::结算);
        局.不败旗帜触发[玩家] = 0;
        局.点灵成金本轮累计次数 = 0;
        const int 对手 = 查找对手(玩家);
        局.本场战斗击杀玩家编号 = 对手;
        // Copying comes before the result, while a player who goes out this round still counts as
        // alive.
        写轮眼复制(玩家, 对手);
        if (局.存活(玩家)) {
            if (局.玩家几结算掉血计算[玩家] >= 1)
                战败(玩家);
            else if (局.玩家几结算掉血计算[玩家] == 0)
                战胜(玩家);
        }
        if (!对局结束)
            保护伞恢复(玩家);
    }

    // Somebody who was copied fought twice; the later arena counts.
    int 查找对手(int 玩家)
    {
        int 对手 = 0;
        for (int 场地 = 1; 场地 <= 4; ++场地) {
            const auto& 组 = 局.第几组信息(场地);
            if (!组.empty() && 组[0] == 玩家)
                对手 = 组[1];
            else if (!组.empty() && 组[1] == 玩家)
                对手 = 组[0];
        }
        return 对手;
    }

    void 写轮眼复制(int 玩家, int 对手)
    {
        const auto& 发牌 = *局.玩家卡牌数据调用;
        const auto& 记录 = 购物记录(对手);
        // Offline, the local player's purchases are read straight from the dealer; in all other
        // cases they come from the record.
        const bool 仅本机 = 对手 == 0 && !局.是联网();
        const auto &流派 = 仅本机 ? 发牌.玩家本局累计获得流派几 : 记录.hqkplpj,
                   &技能几 = 仅本机 ? 发牌.玩家本局累计获得技能几 : 记录.hqkpjnj;
        // For an opponent who follows a list, only the entries before AI获得卡牌位次 have been obtained;
        // the rest are still plans and must not be copied.
        const int 对手卡牌数 = 自己购物(对手) ? 流派.size() : 局.AI获得卡牌位次[对手];
        // With a relic value of 30, draws up to 70 copy nothing and higher ones go on. The draw is
        // made only for a living owner of the relic, so reordering these tests changes how many
        // random numbers are used up.
        if (!局.存活(玩家) || 局.写轮眼[玩家] < 1 || random(0, 100) <= 100 - 遗物数值(遗物::写轮眼) || 对手卡牌数 < 1)
            return;
        const int 位次 = random(0, 对手卡牌数);
        // The card is translated twice: from the opponent's to the pool's, as in 归还卡牌, and from
        // there to the player's own. The pool is then asked whether one is left.
        const 卡牌字典 卡牌 = 发牌.玩家的卡牌(玩家, 发牌.牌库的卡牌(对手, {流派[位次], 技能几[位次]}));
        if (!是卡牌(卡牌) || 发牌.牌库剩余(玩家, 卡牌) < 1)
            return; // the opponent got no card there, or the last one

        ++局.写轮眼累计获得技能数量[玩家];
        const std::string 名称 = 局.名字返回检测->返回彩色名称(卡牌);
        局.写轮眼累计获得技能[玩家] += "[" + 名称 + "]";
        std::string 提示;
        if (玩家 == 0)
            提示 = 双语(是传说(卡牌.卡牌技能几) ? "复制！对手技能：" : "复制!对手技能：", "Copied from the opponent: ") + 名称;
        局.玩家卡牌数据调用->获取卡牌技能并且提升流派等级(卡牌, 提示, 玩家);
        if (玩家 == 0)
            局.玩家卡牌数据调用->玩家卡牌存储(0, 局.玩家卡牌数据调用->玩家金币() / 10, 卡牌);
        else
            记入对手购物(玩家, 卡牌);
    }

    // Opponents follow a list, and have come only so far in it.
    bool 自己购物(int 玩家) const { return 玩家 == 0 || 局.是联网玩家(玩家); }

    // As all devices of a room know it: what the player has bought since he was ready is not in it.
    const 角色整局信息存储字典& 购物记录(int 玩家) const
    {
        return 玩家 == 0 && 局.是联网() ? 局.网络信息传递模块->房间往来调用->自身记录 : 局.玩家全局信息存储[玩家];
    }

    // What stands in an opponent's list returns to the pool when he is out.
    void 记入对手购物(int 玩家, 卡牌字典 卡牌)
    {
        auto& 记录 = 局.玩家全局信息存储[玩家];
        // The list holds past and planned cards in one. At position 5 the copied card goes in as
        // entry 5, the plan that stood there moves to 6, and the position becomes 6, so it is
        // still next. All four lists take an entry to stay parallel.
        const int 位次 = 局.AI获得卡牌位次[玩家]++;
        记录.hqkpsjbsz.insert(位次, 0);
        记录.hqkpxfcb.insert(位次, 0);
        记录.hqkplpj.insert(位次, 卡牌.卡牌流派);
        记录.hqkpjnj.insert(位次, 卡牌.卡牌技能几);
    }

    void 战胜(int 玩家)
    {
        if (玩家 == 0 && 局.鼠模式())
            局.控制按钮模式调用->鼠鼠刷新显示控制->设置能量数值(1);
        ++局.战况(玩家).当前玩家总胜次;
        int &连胜 = 局.玩家胜利累计状态[玩家], &变化 = 局.掌控灯[玩家];
        // Must be worked out before 连胜 is overwritten. 1 means the streak goes on, 2 and 3 a turn
        // to winning or losing, 4 a second turn right after a first. From a streak of 2, a loss
        // gives 3 and -1, and a win after it gives 4 and 1.
        变化 = 连胜 > 0 ? 1 : 变化 == 3 ? 4 : 2;
        连胜 = 连胜 > 0 ? 连胜 + 1 : 1;
        局.战况(玩家).当前连胜状态 = 连胜;
    }

    void 战败(int 玩家)
    {
        if (玩家 == 0 && 局.鼠模式())
            局.控制按钮模式调用->鼠鼠刷新显示控制->设置能量数值(2);
        ++局.战况(玩家).当前玩家总败次;
        // The defeat and the streak count even if the damage is then blocked; blocking only spares
        // the life.
        计入连败(玩家);
        if (抵挡伤害(玩家))
            局.玩家几结算掉血计算[玩家] = 0;
        else
            失去生命(玩家);
        // The guests do not know yet what the host has paid during the fight, so it puts him out nowhere.
        if (玩家 == 0 && 局.是主机() && 局.网络信息传递模块->房间往来调用->准备时生命 > 局.玩家几结算掉血计算[0])
            局.战况(0).当前玩家生命值 = std::max(局.战况(0).当前玩家生命值, 1);
        if (!局.存活(玩家))
            绝命稻草或出局(玩家);
        if (玩家 == 0 && 局.战况(0).当前玩家生命值 == 1 && 局.拥有成就(成就号::命悬一线))
            局.命悬一线已触发 = true;
    }

    void 计入连败(int 玩家)
    {
        int &连胜 = 局.玩家胜利累计状态[玩家], &变化 = 局.掌控灯[玩家];
        // The flag keeps the streak as it was, and only its use is noted for this round.
        if (局.不败旗帜[玩家] != 0) {
            局.不败旗帜触发[玩家] = 1;
        } else {
            变化 = 连胜 < 0 ? 1 : 变化 == 2 ? 4 : 3;
            连胜 = 连胜 < 0 ? 连胜 - 1 : -1;
        }
        局.战况(玩家).当前连胜状态 = 连胜;
        if (玩家 == 0 && 连胜 <= -15)
            局.当前连败状态成就前提完成 = true;
    }

    // At most one protection is spent on a defeat, in this order: 寒冰古符, which is used up at once,
    // 保护伞 if it is not waiting, then one use of 古代披风. The caller clears the damage, so 保护伞 has to
    // add it to its total here.
    bool 抵挡伤害(int 玩家)
    {
        if (玩家 == 0 && 局.寒冰古符 >= 1) {
            局.寒冰古符 = 0;
            return true;
        }
        if (局.保护伞[玩家] >= 1 && 局.保护伞触发间隔[玩家] == 0) {
            局.保护伞累计减少玩家伤害[玩家] += 局.玩家几结算掉血计算[玩家];
            局.保护伞触发间隔[玩家] = 遗物数值(遗物::保护伞);
            if (玩家 == 0)
                弹出提示(提示语::保护伞抵挡);
            return true;
        }
        if (局.古代披风[玩家] < 1)
            return false;
        --局.古代披风[玩家];
        if (玩家 == 0 && 局.鼠模式()) {
            弹出提示(提示语::无敌鼠抵挡);
            // In 鼠模式 the matching entry can be at any position and is searched for; otherwise the
            // count is shown at position 2.
            for (int 位置 = 0; 位置 < 局.已有遗物阶段(); ++位置)
                if (局.持有鼠鼠(0, 位置) == 鼠鼠::无敌鼠)
                    局.玩家卡牌数据调用->设置遗物次数(位置, 局.古代披风[0]);
        } else if (玩家 == 0) {
            局.玩家卡牌数据调用->设置遗物次数(2, 局.古代披风[0]);
            弹出提示(提示语::古代披风抵挡);
        }
        return true;
    }

    // The gold for it is paid with the income, so the loss stays known.
    void 失去生命(int 玩家)
    {
        // A reference, so the reduced loss is what the income later sees: in 洞穴领域 a loss of 7
        // without 金刚罩 is stored as 6.
        int& 掉血 = 局.玩家几结算掉血计算[玩家];
        if (局.金刚罩[玩家] >= 1) {
            局.金刚罩累计减少伤害[玩家] += 遗物数值(遗物::金刚罩);
            掉血 -= 遗物数值(遗物::金刚罩);
        }
        if (局.当日巅峰之旅 == 洞穴领域)
            --掉血;
        局.改变生命(玩家, -掉血);
    }

    void 绝命稻草或出局(int 玩家)
    {
        if (局.绝命稻草[玩家] < 1)
            return 出局(玩家);
        // Works once: it is used up, the player stays in with 1 life, and its gold counts towards
        // both his purse and his total.
        局.绝命稻草[玩家] = 0;
        局.战况(玩家).当前玩家生命值 = 1;
        const int 金币 = 遗物数值(遗物::绝命稻草);
        局.战况(玩家).玩家总经济 += 金币;
        if (玩家 == 0) {
            局.记入擂台数据(擂台数据::额外金币, 金币);
            局.玩家卡牌数据调用->设置遗物次数(2, -1);
        }
        局.发放金币(玩家, 金币);
    }

    void 出局(int 玩家)
    {
        局.收租令[玩家] = 0;
        骨灰盒恢复(玩家);
        int 存活人数 = 0;
        for (int 其他 = 0; 其他 < 8; ++其他)
            存活人数 += 局.存活(其他);
        // The leaving player is no longer among the living, hence the + 1. With two out before
        // him, five others should be alive: 5 + 1 = 8 - 2. A mismatch is only logged.
        if (存活人数 + 1 != 8 - 局.总局战斗出局玩家累计)
            engine::log_error(std::to_string(存活人数) + "判断出局人数不统一了？" + std::to_string(局.总局战斗出局玩家累计));

        // Taken before the count goes up below: the first to leave gets place 8, and with five
        // already out the next gets 3.
        const int 名次 = 8 - 局.总局战斗出局玩家累计;
        局.战况(玩家).当前玩家生命值 = 0;
        局.战况(玩家).出局排名第几 = 名次;
        有玩家淘汰 = 玩家 != 0;
        if (玩家 == 0) {
            if (名次 <= 4 && !局.本局是否击杀玩家)
                局.解锁成就(成就号::隐身者, "隐身者", "没有击杀任何敌人的情况下获得前四名");
            局.胜利调用传递数据使用(名次);
            // Offline the match is over with the local player. In a room he is only marked as out,
            // and the steps below still count him and return his cards.
            if (!局.是联网()) {
                对局结束 = true;
                return;
            }
            局.OL_自身被淘汰 = true;
        }
        if (局.第1组信息 == List<int>{0, 玩家} && 局.判断当前第几组有分身 != 1) // the two themselves, and no copy
            记录本地击杀();
        ++局.总局战斗出局玩家累计;
        if (局.存活(0) && (局.总局战斗出局玩家累计 == 7 || 存活人数 == 1))
            return 本地胜利(玩家);
        if (局.总局战斗出局玩家累计 == 7)
            return 他人胜利(玩家);
        归还卡牌(玩家);
    }

    // The match ends here, and the winner's seat may not have had its turn.
    void 补记胜场(int 胜者, int 最后出局者)
    {
        // Seats up to the last one out have been settled already. The comparison also keeps out a
        // 0 that 战败 wrote for a blocked loss, which is not a win.
        if (局.座位兑换(胜者) > 局.座位兑换(最后出局者) && 局.玩家几结算掉血计算[胜者] == 0)
            战胜(胜者);
    }

    // Only in a room does a match go on to somebody else's victory.
    void 他人胜利(int 最后出局者)
    {
        engine::log("游戏全部结束，请退出游戏。");
        对局结束 = true;
        for (int 玩家 = 1; 玩家 < 8; ++玩家)
            if (局.存活(玩家)) {
                补记胜场(玩家, 最后出局者);
                局.战况(玩家).出局排名第几 = 1;
            }
        局.网络信息传递模块->房间往来调用->安排旁观();
    }

    void 骨灰盒恢复(int 出局玩家)
    {
        const int 恢复 = 遗物数值(遗物::骨灰盒);
        for (int 玩家 = 0; 玩家 < 8; ++玩家) {
            if (玩家 == 出局玩家 || 局.骨灰盒[玩家] < 1 || !局.存活(玩家))
                continue;
            局.获取随机名称->更新玩家几掉血显示(玩家, 恢复);
            // Counts only what brings the player up to 50, and so must come before the healing: at
            // 48 a heal of 5 adds 2 to the total, above 50 it adds 0.
            局.骨灰盒累计恢复生命值[玩家] += std::clamp(50 - 局.战况(玩家).当前玩家生命值, 0, 恢复);
            局.恢复生命(玩家, 恢复);
        }
    }

    void 记录本地击杀()
    {
        if (局.拥有成就(成就号::连环杀手)) {
            局.恢复生命(0, 2);
            局.获取随机名称->更新玩家几掉血显示(0, 2);
        }
        // Testing for exactly 5 asks for the achievement once and not again at the sixth.
        if (++局.玩家累计淘汰玩家次数 == 5)
            局.解锁成就(成就号::连环杀手, "连环杀手", "亲自淘汰5名对手～！");
    }

    // Everything the player took from the pool.
    void 归还卡牌(int 玩家)
    {
        const auto& 记录 = 购物记录(玩家);
        // The position in an opponent's list is capped by the length of the list, so the loop
        // cannot read past its end.
        const int 数量 = 自己购物(玩家) ? 记录.hqkplpj.size() : std::min(局.AI获得卡牌位次[玩家], 记录.hqkplpj.size());
        for (int i = 0; i < 数量; ++i) {
            const 卡牌字典 获得{记录.hqkplpj[i], 记录.hqkpjnj[i]};
            if (!是卡牌(获得) || 是出售(记录.hqkpxfcb.get(i)))
                continue;
            const auto [流派, 技能] = 局.玩家卡牌数据调用->牌库的卡牌(玩家, 获得);
            const int 张数 = 局.鼠模式() ? 返回稀有度(技能).最高等级 : 1;
            for (int 第几张 = 0; 第几张 < 张数; ++第几张) {
                // A card of two schools stands in the pool under both, with the second school in
                // place of the skill. One taken as (3, k) therefore goes back as (k, 3) as well as
                // (3, k).
                if (是双流派(技能))
                    局.玩家卡牌数据调用->退还卡牌到牌库(技能, 流派);
                局.玩家卡牌数据调用->退还卡牌到牌库(流派, 技能);
            }
        }
    }

    void 本地胜利(int 最后出局者)
    {
        // First of all, so that the result passed on below includes the winner's last win.
        补记胜场(0, 最后出局者);
        const auto& 自己 = 局.战况(0);
        const struct {
            bool 完成;
            int 编号;
            const char *名称, *简介;
        } 胜利成就[] = {
            {自己.当前玩家生命值 == 1, 成就号::命悬一线, "命悬一线", "在生命值为1时，获得胜利～"},
            {!局.本局是否击杀玩家, 成就号::隐身者, "隐身者", "没有击杀任何敌人的情况下获得前四名"},
            {!局.新手教程判定 && 回合 <= 13, 成就号::速战速决, "速战速决", "13回合内结束战斗取得胜利"},
            {自己.当前玩家总败次 >= 3 && 自己.当前玩家生命值 >= 50, 成就号::生存大师, "生存大师", "虽然败了几次，但是很健康～"},
            {局.当前连败状态成就前提完成, 成就号::卧薪藏胆, "卧薪藏胆", "连败15回合后，最终取得胜利"},
            {自己.当前玩家总败次 == 0, 成就号::大满贯, "大满贯", "从开始到结束全部取得胜利"},
        };
        for (const auto& 成就 : 胜利成就)
            if (成就.完成)
                局.解锁成就(成就.编号, 成就.名称, 成就.简介);
        对局结束 = true;
        局.本场战斗胜利判定 = true;
        局.战况(0).出局排名第几 = 1;
        局.胜利调用传递数据使用(1);
        engine::store().advance_achievement("KL_CJ_LV3_000");
    }

    void 保护伞恢复(int 玩家)
    {
        int& 间隔 = 局.保护伞触发间隔[玩家];
        if (局.保护伞[玩家] < 1 || 间隔 < 1)
            return;
        // Runs in the same settlement that set the interval. With a value of 3 it is down to 2 at
        // once, 1 after the next round and 0 after the one following, so the third round after the
        // block is protected again.
        --间隔;
        for (int 位置 = 0; 位置 < 局.已有遗物阶段() && 玩家 == 0; ++位置)
            if (局.持有遗物(0, 位置) == 遗物::保护伞)
                局.玩家卡牌数据调用->设置遗物次数(位置, 间隔 == 0 ? -1 : 间隔);
    }

    void 开始下一回合()
    {
        显示下一回合(局);
        局.获取随机名称->显示正常血量排序状态();
        局.玩家卡牌数据调用->每回合免费刷新卡牌();
        其他玩家遗物生效();
        if (回合 == 20 && 局.战况(0).玩家总经济 >= 12000)
            局.解锁成就(成就号::家财万贯, "家财万贯", "20回合时获得了12000金币～");
        // A player who is out goes on as a spectator and gets neither merchants nor devices.
        if (局.OL_自身被淘汰)
            return 局.网络信息传递模块->房间往来调用->安排旁观();
        if (有商人来访(局.玩家全局信息存储[0].jsmc))
            商人来访();
        if (局.牛模式())
            发放牛牛设备();
        局.本地玩家提醒玩家可以更新天赋树了();
        局.设置玩家当前场景内血量上限();
    }

    // Whether or not a merchant comes to the local player.
    void 其他玩家遗物生效()
    {
        for (int 位置 = 0; 位置 < 3; ++位置)
            if (回合 == 局.商人回合()[2 * 位置])
                局.鼠模式() ? 局.设置其他玩家鼠鼠效果更新(位置) : 局.设置其他玩家遗物效果更新(位置);
    }

    void 商人来访()
    {
        auto& 商人 = *局.装备or遗迹控制;
        if (回合 == 1 && 局.解锁祈福模式 && 局.本局原有流派[0] == -1 && 局.祈愿流派[0] == -1)
            商人.初始商人设置("祈愿", 1, true);
        if (局.本轮裁判选择编号是几 == 猪裁判 && (回合 == 3 || 回合 == 8 || 回合 == 13))
            局.猪猪选择功能->点击展开效果();

        const auto& 来访回合 = 局.商人回合();
        for (int 阶段 = 1; 阶段 <= 3; ++阶段) {
            // Even places in 来访回合 hold the relic rounds and odd ones the equipment rounds: stage 2
            // reads places 2 and 3. Place 6 is the extra equipment visit for 武器大师.
            if (回合 == 来访回合[2 * 阶段 - 2])
                商人.初始商人设置(局.鼠模式() ? "鼠鼠" : "遗物", 阶段, false);
            if (回合 == 来访回合[2 * 阶段 - 1])
                商人.初始商人设置("装备", 阶段, false);
        }
        if (局.武器大师 >= 1 && 回合 == 来访回合[6]) {
            局.武器大师 = 0;
            商人.初始商人设置("装备", 4, false);
        }
    }

    void 发放牛牛设备()
    {
        // Rounds 3 to 6 give tier 2, rounds 13 to 17 tier 4; from round 18 on the tier is 0 and
        // nothing is handed out.
        const int 阶级 = 回合 <= 2 ? 1 : 回合 <= 6 ? 2 : 回合 <= 12 ? 3 : 回合 <= 17 ? 4 : 0;
        if (阶级 == 0)
            return;
        const bool 立即显示 = !局.装备or遗迹控制->等待选择; // otherwise the merchant goes first
        局.设备购置完成判定 = false;
        局.记录当前设备发放编号 = 局.牛牛发设备控制->点击随机显示卡牌(阶级, 立即显示);
    }

    void 发送权威数据()
    {
        // The first list carries the room, the sender's seat, all attack gains and then all life
        // gains, so the receiver has to split it by position.
        List<int> 来源{局.OL_当前房间号, 局.OL_自身分配的位次}, 生命, 金币;
        for (const auto* 提升 : {&永久攻击, &永久生命})
            for (int 数值 : *提升)
                来源.add(数值);
        for (int 玩家 = 0; 玩家 < 8; ++玩家) {
            生命.add(局.战况(玩家).当前玩家生命值);
            金币.add(局.战况(玩家).当前玩家金币);
        }
        局.网络信息传递模块->房间往来调用->发送(制作消息("OL_ZD_QWJS", List<List<int>>{来源, 生命, 金币}), true);
    }

    // Has to stay the first member: those below are initialised through it, in order of
    // declaration.
    VKR_角色属性总控& 局;
    const int 回合;
    const PerSlot<> 永久攻击 = 局.局内计算永久提升攻击, 永久生命 = 局.局内计算永久提升生命;
    bool 对局结束 = false;
    bool 有玩家淘汰 = false; // somebody else was out last
};

} // namespace

void VKR_角色属性总控::设置本轮结束金币奖励_伤害计算_生命排序_匹配信息() { 回合结算(*this).执行(); }

// Takes the flag by value, because the 回合结算 object that held it is gone when the two seconds are
// over.
engine::Routine VKR_角色属性总控::延迟2秒播放淘汰(bool 有玩家淘汰)
{
    co_await wait(2);
    if (有玩家淘汰 && !是联网())
        玩家自身唯一调用解说音效->其他玩家被淘汰当前剩余几人(总局战斗出局玩家累计);
}
