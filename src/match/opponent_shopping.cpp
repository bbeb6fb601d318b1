// Slots 1 to 7 shop by following the purchases of their records, with the gold that they have in this match.

#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "net/client.h"

#include <fmt/format.h>

#include <map>

using engine::List;

namespace {

// Follows one record from where the last call stopped: 位次 refers to a counter in the match, so
// progress outlives this object. The four purchase lists of the record run in parallel, and one
// index gives the gold in hand (in tens), the price, the school and the skill. A -1 in school or
// skill stands for a random card. The record is a reference too, so replaced and drawn cards are
// written back into it.
class 对手购物 {
public:
    对手购物(VKR_角色属性总控& 局, int 玩家)
        : 局(局),
          玩家(玩家),
          记录(局.玩家全局信息存储[玩家]),
          战况(局.战况(玩家)),
          位次(局.AI获得卡牌位次[玩家])
    {
    }

    void 按金币购买()
    {
        if (战况.当前玩家金币 > 100000)
            return engine::log_error("出BUG了直接跳过！");
        while (还有记录() && 愿意购买()) {
            购买();
            ++位次;
        }
    }

    // Cards cost nothing under the mouse referee: one entry each round, and a run of gambles in one go.
    void 按回合获得()
    {
        int& 后移 = 局.鼠模式获取卡牌位次后移[玩家];
        // 后移 counts the entries that came on top of one per round. With 后移 at 2, round 5 goes on
        // until 位次 reaches 7. A lost gamble gives nothing but uses up its round.
        for (; 位次 < 记录.hqkplpj.size() && 位次 - 后移 < 局.当前战斗回合数; ++位次) {
            const int 花费 = 记录.hqkpxfcb[位次];
            // Must be read before the draw, which overwrites the -1 in the record and makes the
            // entry look like a chosen card.
            const bool 随机 = 是随机卡();
            if (随机)
                抽卡();
            else if (花费 == 赌空花费)
                continue;
            获得(返回稀有度(记录.hqkpjnj[位次]).最高等级);
            if (!随机 && 花费 == 赌中花费 && 记录.hqkpxfcb.get(位次 + 1) == 赌中花费)
                ++后移;
        }
    }

private:
    bool 还有记录() const
    {
        if (位次 < 记录.hqkpsjbsz.size())
            return true;
        engine::log("NPC玩家超出自己的最高购买卡牌上限！" + std::to_string(位次));
        return false;
    }

    bool 愿意购买() const
    {
        const int 金币 = 战况.当前玩家金币, 当时金币 = 记录.hqkpsjbsz[位次], 花费 = 记录.hqkpxfcb[位次];
        // The player waits for the gold that the record had, not just for the price: an entry of
        // 45 with a price of 200 needs 450 gold. With 11 life or less, 200 is enough.
        const int 所需金币 = 当时金币 >= 0 ? 10 * 当时金币 : 花费; // below 0 the player bought on credit
        return 金币 >= 所需金币 || (战况.当前玩家生命值 <= 11 && 金币 >= 花费)
            || (局.当日巅峰之旅 == 冬泳领域 && 局.当前战斗回合数 <= 2 && 金币 >= 花费);
    }

    void 购买()
    {
        核对卡牌();
        // Runs after 核对卡牌, which may already have made the entry a random one. A sale takes
        // nothing from the stock, so it isn't tested.
        if (!是随机卡() && !是出售(记录.hqkpxfcb[位次]) && 牌库剩余() < 1)
            记录.hqkplpj[位次] = 记录.hqkpjnj[位次] = -1; // others were faster: any card will do
        const int 花费 = 记录.hqkpxfcb[位次];
        if (局.金币累计提升数值[玩家] >= 1)
            局.累计消费提升效果计算[玩家] += 局.金币累计提升数值[玩家] * 花费;
        战况.当前玩家金币 -= 花费;
        // The gold asked for can be less than the price: an entry of 15 lets a player with 150
        // gold pay 200. Only a holder of 信用卡 keeps the -50; for others it becomes 0.
        if (战况.当前玩家金币 < 0 && 局.信用卡[玩家] == 0)
            战况.当前玩家金币 = 0;

        if (是出售(花费)) {
            if (!是随机卡())
                局.其他玩家删除自己的已存在技能卡(玩家, 记录.hqkplpj[位次], 记录.hqkpjnj[位次]);
            return;
        }
        if (是随机卡()) {
            if (局.牛模式() && 战况.玩家当前等级 > 15)
                return;
            抽卡();
        }
        获得(1);
    }

    // A record may hold a legendary card that this match doesn't give yet: another card takes its place, and the server hears of
    // it once.
    void 核对卡牌()
    {
        int &流派 = 记录.hqkplpj[位次], &技能 = 记录.hqkpjnj[位次];
        if (局.每场战斗只反馈一次BUG || 局.返回当前卡是否可以获得(玩家, 流派, 技能))
            return;
        局.每场战斗只反馈一次BUG = true;
        局.网络信息传递模块->统一发送消息格式(制作消息("Vkr_Bug_FK", List<int>{记录.sjbh, 10001}), false);
        engine::log(fmt::format("出现BUG获取卡牌情况：玩家名称：{}流派几{}技能几{}", 记录.wjmc, 流派, 技能));
        流派 = 技能 = -1;
    }

    bool 是随机卡() const { return 记录.hqkplpj[位次] == -1 || 记录.hqkpjnj[位次] == -1; }

    void 抽卡()
    {
        const 卡牌字典 卡牌 = 局.玩家卡牌数据调用->获取当前随机卡(false, 玩家, 0, false);
        记录.hqkplpj[位次] = 卡牌.卡牌流派;
        记录.hqkpjnj[位次] = 卡牌.卡牌技能几;
    }

    void 获得(int 张数)
    {
        if (是随机卡())
            return; // nothing was left to draw
        for (int i = 0; i < 张数; ++i)
            局.玩家卡牌数据调用->获取卡牌技能并且提升流派等级(当前卡牌(), "", 玩家);
    }

    卡牌字典 当前卡牌() const { return {记录.hqkplpj[位次], 记录.hqkpjnj[位次]}; }
    int 牌库剩余() const { return 局.玩家卡牌数据调用->牌库剩余(玩家, 当前卡牌()); }

    VKR_角色属性总控& 局;
    const int 玩家;
    角色整局信息存储字典& 记录;
    对局匹配数据字典& 战况;
    int& 位次; // the next purchase
};

// Plays a record's purchases at one go, with gold for a whole match: to build a fighter, or only to weigh the record.
class 经济重演 {
public:
    // Without 真实 no card is drawn or taken. The totals, the legendary cards found and the spending
    // effect still go into fields of the match, so 玩家几消费金额数字 clears the totals and those cards
    // first.
    经济重演(VKR_角色属性总控& 局, int 玩家, bool 真实, int 核心1, int 核心2)
        : 局(局),
          玩家(玩家),
          真实(真实),
          核心1(核心1),
          核心2(核心2),
          记录(局.玩家全局信息存储[玩家]),
          次数(记录.hqkpxfcb.is_absent() ? 0 : 记录.hqkplpj.size())
    {
    }

    int 计入擂台数据(const List<int>& 数据)
    {
        if (数据.size() < 8)
            return 0;
        for (int j = 0; j < 8 && 擂台数据::流派经验 + j < 数据.size(); ++j) {
            const int 流派 = 记录.bjlpxx.get(j, -1), 经验 = 数据[擂台数据::流派经验 + j];
            // The school is passed twice, but 计入经验 adds only once for each core that matches.
            if (经验 >= 1)
                计入经验(流派, 流派, 经验, 经验);
        }
        return 数据[擂台数据::额外金币];
    }

    void 按回合(int 回合数)
    {
        int 连赌 = 0;
        int& 后移 = 局.鼠模式获取卡牌位次后移[玩家];
        for (int i = 0; i < 次数 && i - 后移 < 回合数; ++i) {
            const int 流派 = 记录.hqkplpj[i], 技能 = 记录.hqkpjnj[i], 花费 = 记录.hqkpxfcb[i];
            const bool 下次也赌 = 记录.hqkpxfcb.get(i + 1) == 赌中花费;
            if (流派 == -1 || 花费 == 赌空花费) {
                连赌 = 0;
                // A random entry that gave nothing doesn't use up a round, while a lost gamble
                // does.
                if (流派 == -1)
                    后移 += 随机获得满级();
                continue;
            }
            if (技能 == 削弱卡) {
                计入经验(流派, 技能, 5, 0);
                // This card isn't counted as a round, unless a won gamble follows; then the gamble
                // rule below decides about the shift.
                后移 += !下次也赌;
            } else {
                const int 经验 = 返回稀有度(技能).流派经验 * 返回稀有度(技能).最高等级;
                计入经验(流派, 技能, 经验, 是双流派(技能) ? 10 : 经验);
                // i - 后移 is the number of rounds used so far, and each takes off 500: at entry 6
                // with a shift of 2, four rounds are gone and the value is 8000.
                if (卡牌字典{流派, 技能} == 消费之力卡)
                    局.累计消费提升效果计算[玩家] = (后移 - i) * 500 + 10000;
                记住彩卡(流派, 技能);
                获得({流派, 技能}, 返回稀有度(技能).最高等级);
            }
            // Up to four gambles in a row count as one round.
            if (花费 != 赌中花费)
                连赌 = 0;
            else if (下次也赌 && ++连赌 > 3)
                连赌 = 0;
            else if (下次也赌)
                ++后移;
        }
    }

    void 按金币(int 剩余金币)
    {
        // What the player gave away again is not bought in the first place.
        std::map<int, int> 已出售;
        for (int i = 0; i < 次数; ++i)
            if (是出售(记录.hqkpxfcb[i]))
                ++已出售[卡牌位次({记录.hqkplpj[i], 记录.hqkpjnj[i]})];
        // Stops at the first entry that the remaining gold doesn't cover, even if a later one is
        // cheaper.
        for (int i = 0; i < 次数 && 剩余金币 >= 记录.hqkpxfcb[i]; ++i) {
            const int 流派 = 记录.hqkplpj[i], 技能 = 记录.hqkpjnj[i], 花费 = 记录.hqkpxfcb[i];
            if (局.金币累计提升数值[玩家] >= 1)
                局.累计消费提升效果计算[玩家] += 局.金币累计提升数值[玩家] * 花费;
            // Each sale cancels the earliest purchase of the same card: of three purchases and one
            // sale, the first is skipped and two are bought. Sale entries leave before the counter
            // is touched.
            if (是出售(花费) || 技能 == 削弱卡 || 已出售[卡牌位次({流派, 技能})]-- > 0)
                continue;
            剩余金币 -= 花费;
            if (流派 == -1 || 技能 == -1) {
                if (真实)
                    获得(随机卡(), 1);
                else
                    局.返回总经验 += 2;
                continue;
            }
            if (卡牌字典{流派, 技能} == 消费之力卡 && 局.累计消费提升效果计算[玩家] == 0)
                局.累计消费提升效果计算[玩家] = 剩余金币 + 花费;
            记住彩卡(流派, 技能);
            获得({流派, 技能}, 1);
            const int 经验 = 返回稀有度(技能).流派经验;
            计入经验(流派, 技能, 经验, 是双流派(技能) ? 2 : 经验);
        }
    }

private:
    // A card of two schools counts towards both cores if they match. The total comes separately,
    // since it has to cover both schools of such a card.
    void 计入经验(int 流派, int 技能, int 核心经验, int 总经验)
    {
        局.返回总经验 += 总经验;
        if (流派 == 核心1 || 技能 == 核心1)
            局.返回主流派1累计经验 += 核心经验;
        if (流派 == 核心2 || 技能 == 核心2)
            局.返回主流派2累计经验 += 核心经验;
    }

    void 记住彩卡(int 流派, int 技能)
    {
        // Picks the second place once the first is taken. When both are full, further legendary
        // cards are ignored.
        auto& 位置 = 局.返回拥有的彩卡1 ? 局.返回拥有的彩卡2 : 局.返回拥有的彩卡1;
        if (是传说(技能) && !位置)
            位置 = 卡牌字典{流派, 技能};
    }

    卡牌字典 随机卡() { return 局.玩家卡牌数据调用->获取当前随机卡(false, 玩家, 0, false); }

    // Whether the round gave nothing.
    bool 随机获得满级()
    {
        if (!真实) {
            局.返回总经验 += 5;
            return false;
        }
        const 卡牌字典 卡牌 = 随机卡();
        if (卡牌.卡牌技能几 == 削弱卡)
            return true;
        获得(卡牌, 返回稀有度(卡牌.卡牌技能几).最高等级);
        return false;
    }

    void 获得(卡牌字典 卡牌, int 张数)
    {
        for (int i = 0; i < 张数 && 真实 && 是卡牌(卡牌); ++i)
            局.玩家卡牌数据调用->获取卡牌技能并且提升流派等级(卡牌, "", 玩家);
    }

    VKR_角色属性总控& 局;
    const int 玩家;
    const bool 真实; // cards are really taken
    const int 核心1, 核心2;
    const 角色整局信息存储字典& 记录;
    const int 次数;
};

} // namespace

void VKR_角色属性总控::玩家及AI消费判定执行(int 第几个)
{
    if (是联网玩家(第几个) || !存活(第几个))
        return;
    对手购物 购物(*this, 第几个);
    if (鼠模式())
        购物.按回合获得();
    else
        购物.按金币购买();
    获取随机名称->更新玩家几的数据信息更新(第几个);
}

bool VKR_角色属性总控::返回当前卡是否可以获得(int 玩家几, int 流派几, int 技能几) const
{
    if (!是传说(技能几))
        return true;
    if (持有遗物(玩家几, 2) == 遗物::恶魔诱惑 && 已有遗物阶段() == 3)
        return true;
    // The experience that counts is that of the school 玩家的卡牌 returns, which needn't be the one
    // asked for.
    const int 流派 = 玩家卡牌数据调用->玩家的卡牌(玩家几, {流派几, 技能几}).卡牌流派;
    return 玩家卡牌数据调用->所有玩家流派等级[玩家几][流派] >= 传说卡.所需经验(精算天才[玩家几] >= 1);
}

void VKR_角色属性总控::其他玩家删除自己的已存在技能卡(int 玩家几, int 流派几, int 技能几)
{
    const auto [流派, 技能] = 玩家卡牌数据调用->玩家的卡牌(玩家几, {流派几, 技能几});
    int& 等级 = 玩家卡牌数据调用->本局玩家卡牌等级判定[玩家几][卡牌位次({流派, 技能})].卡牌等级;
    if (等级 >= 1) {
        // Gives back the greenhouse points in the card, by the same formulas as 耕种, and so must
        // come before the level is cleared. A rare card at level 3 returns 5 points, a common one
        // 2.
        if (牛模式())
            牛模式其他玩家积累提升数字[玩家几] += 是传说(技能) ? 2 : 是稀有(技能) ? 2 * 等级 - 1 : 等级 - 1;
        等级 = 0;
    }
    auto& 流派经验 = 玩家卡牌数据调用->所有玩家流派等级[玩家几];
    const int 失去 = 返回稀有度(技能).流派经验;
    流派经验[流派] = std::max(流派经验[流派] - 失去, 0);
    if (是双流派(技能))
        流派经验[技能] = std::max(流派经验[技能] - 1, 0);
    // Under the ox referee 耕种 recounts this value from zero, so nothing is deducted here.
    if (!牛模式())
        战况(玩家几).玩家卡牌经济 -= 返回稀有度(技能).卡牌经济;
}

void VKR_角色属性总控::玩家几消费金额数字(
    int 第几个, int 消费金额, int 裁判模式, bool 是真模拟, int 核心1, int 核心2, List<int> 擂台专属数据)
{
    const auto& 流派组 = 玩家全局信息存储[第几个].bjlpxx;
    // The schools of the record replace those of the match, but only if all eight places are there
    // and the first is set.
    if (流派组.size() == 8 && 流派组[0] >= 0)
        std::ranges::copy(流派组, 当前可用流派.begin());
    返回拥有的彩卡1 = 返回拥有的彩卡2 = std::nullopt;
    返回总经验 = 返回主流派1累计经验 = 返回主流派2累计经验 = 0;

    经济重演 重演(*this, 第几个, 是真模拟, 核心1, 核心2);
    // Has to follow the reset above, because it adds the arena's experience to the totals as well
    // as returning the extra gold.
    消费金额 += 重演.计入擂台数据(擂台专属数据);
    engine::log(fmt::format("第几个{}消费金额{}", 第几个, 消费金额));
    鼠模式获取卡牌位次后移 = {};
    if (裁判模式 == 鼠规则)
        重演.按回合(20);
    else
        重演.按金币(消费金额);
}
