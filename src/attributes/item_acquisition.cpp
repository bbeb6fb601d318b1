// What an item does the moment the local player takes it, and what it brings back when a match is resumed.

#include "attributes/active_relics.h"
#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/random.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "items/catalogue.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/income.h"
#include "match/opponent_items.h"
#include "modes/referee_offers.h"
#include "ui_text/feedback.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

using 总控 = VKR_角色属性总控;

namespace {

using enum 遗物;

// Both ends can come up: 随机(0, 7) reaches all eight places of the school list.
int 随机(int 最小, int 最大) { return engine::random(最小, 最大 + 1); }

// Places that are skipped get -1, which readers take for empty: writing 4 at place 2 of an empty
// list gives -1, -1, 4.
void 写入(engine::List<int>& 列表, int 位置, int 数值)
{
    if (列表.size() <= 位置)
        列表.resize(位置 + 1, -1);
    列表[位置] = 数值;
}

void 获得金币(总控& 总督, int 金币)
{
    总督.玩家卡牌数据调用->刷新金币和利息(金币, false);
    总督.战况(0).玩家总经济 += 金币;
}

void 设置玩家状态(总控& 总督, int 状态编号)
{
    总督.战况(0).玩家状态编号 = 状态编号;
    总督.获取随机名称->更新玩家几的数据信息更新(0);
}

// One of the match's schools, or what it was exchanged for; says where in the match's list it stands.
std::pair<int, int> 随机流派(const 总控& 总督)
{
    const int 位置 = 随机(0, 7), 流派 = 总督.当前可用流派[位置];
    return {位置, 总督.转化后流派(0, 流派)};
}

void 记入并增加经验(总控& 总督, int 位置, int 流派, int 经验)
{
    // The record counts by place in the match's list, so experience for an exchanged school is
    // still booked under the place of the school it replaced.
    总督.记入擂台数据(擂台数据::流派经验 + 位置, 经验);
    总督.增加流派经验(0, 流派, 经验);
}

void 获得随机流派经验(总控& 总督, int 经验, bool 祝福加倍)
{
    const auto [位置, 流派] = 随机流派(总督);
    // Counted before the blessing can double it: a roll of 3 adds 3 here even when the school
    // gains 6.
    总督.生长激素累计获得经验值[0] += 经验;
    if (祝福加倍 && 流派 == 总督.祝福法盘[0]) {
        总督.祝福法盘累计获得经验值[0] += 1;
        经验 *= 2;
    }
    记入并增加经验(总督, 位置, 流派, 经验);
    弹出提示(总督.名字返回检测->_返回流派名称(流派) + 提示词(提示语::提升) + std::to_string(经验));
    总督.玩家卡牌数据调用->判断玩家等级及提升判定(0);
}

// Half of the player's life becomes experience, one point at a time.
void 签订恶魔契约(总控& 总督)
{
    播放场景音效(总督.恶魔交易音效, 0.5f);
    // Rounded down: 45 life pays 22 and keeps 23, and a single point of life pays nothing.
    const int 生命 = 总督.战况(0).当前玩家生命值 / 2;
    总督.改变生命(0, -生命);
    engine::Array<int, 8> 获得经验;
    for (int i = 0; i < 生命; ++i) {
        // Each point draws its school anew, and tiers are checked after each, so a tier reached
        // halfway takes effect before the next point.
        const auto [位置, 流派] = 随机流派(总督);
        记入并增加经验(总督, 位置, 流派, 1);
        总督.玩家卡牌数据调用->判断玩家等级及提升判定(0);
        ++获得经验[位置];
    }
    for (int 位置 = 0; 位置 < 8; ++位置) {
        const int 流派 = 总督.当前可用流派[位置];
        if (获得经验[位置] > 0)
            总督.恶魔契约获得流派经验统计[0] += fmt::format(
                "{}:<color=#FFC31A>{}</color> ", 总督.名字返回检测->_返回流派名称(总督.转化后流派(0, 流派)), 获得经验[位置]);
    }
    弹出提示(提示词(提示语::契约转换生命) + std::to_string(生命));
    总督.获取随机名称->更新玩家几的数据信息更新(0);
}

// Three upgrades for the player's rare cards.
void 提升稀有卡(总控& 总督)
{
    // Cards at level 1 or 2 can be raised. With three or more of them three different ones rise;
    // with fewer, each rises once and one may rise again.
    VKR_发牌总控代码& 发牌 = *总督.玩家卡牌数据调用;
    engine::List<卡牌字典等级> 稀有卡;
    for (const auto& 卡牌 : 发牌.本局玩家卡牌等级判定[0])
        if (是稀有(卡牌.卡牌技能几) && (卡牌.卡牌等级 == 1 || 卡牌.卡牌等级 == 2))
            稀有卡.add(卡牌);
    const auto 提升 = [&](const 卡牌字典等级& 卡牌) { 发牌.玩家免费获得卡牌(0, 卡牌.卡牌流派, 卡牌.卡牌技能几); };
    if (稀有卡.size() >= 3) {
        for (int i = 0; i < 3; ++i) {
            const int 抽中 = 随机(0, 稀有卡.size() - 1);
            提升(稀有卡[抽中]);
            // Taken out of the list so that the next draw cannot hit the same card.
            稀有卡.remove_at(抽中);
        }
        return;
    }
    for (const auto& 卡牌 : 稀有卡)
        提升(卡牌);
    // The list holds copies with the levels from before the upgrades. A card found at 1 has thus
    // reached 2 and has room for another step, while one that was 2 has not. Cards at 1 and 2 use
    // all three upgrades, a lone card at 2 just one.
    const auto 一级卡 = std::ranges::find(稀有卡, 1, &卡牌字典等级::卡牌等级);
    if (一级卡 != 稀有卡.end())
        提升(*一级卡);
}

// Both members refer to the controller's own fields, so writing through them changes the match,
// even through a copy of this struct.
struct 遗宝 {
    int& 标记;
    卡牌字典& 卡牌;
};
遗宝 七星遗宝位置(总控& 总督, int 阶段)
{
    if (阶段 == 1)
        return {总督.七星遗宝, 总督.七星遗宝卡是};
    if (阶段 == 2)
        return {总督.七星遗宝2, 总督.七星遗宝2卡是};
    return {总督.七星遗宝3, 总督.七星遗宝3卡是};
}

// A round's record does not say which cards came before its relic, so in a room all of them count as taken after it.
void 补上短小精悍(总控& 总督)
{
    const auto& 回合 = 总督.OL_回合数据整合;
    for (auto& 卡牌 : 总督.玩家卡牌数据调用->本局玩家卡牌等级判定[0]) {
        // Works back to the level before this round by taking off one for each matching entry in
        // the round's record. A common card now at 3 with one entry was 2, so it crossed the line
        // and goes to 4; without an entry it was 3 already and stays.
        int 原等级 = 卡牌.卡牌等级;
        for (int i = 0; i < 回合.LPJ.size(); ++i)
            原等级 -= 回合.LPJ[i] == 卡牌.卡牌流派 && 回合.JNJ[i] == 卡牌.卡牌技能几;
        if (是普通(卡牌.卡牌技能几) && 原等级 < 3 && 卡牌.卡牌等级 >= 3) {
            ++卡牌.卡牌等级;
            ++总督.短小精悍累计次数[0];
        }
    }
}

// Runs for a new relic and again when a match is resumed. Gold or experience given here would be
// paid out a second time on resuming; such things belong in 新遗物效果.
void 遗物持续效果(总控& 总督, 遗物 获得, int 阶段)
{
    持有遗物生效(总督, 0, 获得, 阶段);
    VKR_发牌总控代码& 发牌 = *总督.玩家卡牌数据调用;
    switch (获得) {
    case 短小精悍: 补上短小精悍(总督); break;
    case 精算天才: 总督.流派信息获取->设置读档经验控制(发牌.所有玩家流派等级[0]); break; // the tiers have come nearer
    case 黄金三角: 总督.黄金三角 = 阶段; break;
    case 莫比乌斯环: 总督.莫比乌斯环 = 1; break;
    case 点灵成金: 总督.点灵成金 = 1; break;
    case 不败旗帜: 设置玩家状态(总督, 1); break;
    case 刷新球: 发牌.设置刷新价格(遗物数值(获得)); break;
    case 随机装置: 发牌.随机装置 = 1; break;
    case 随机打折卷:
        发牌.随机金币数值 = 遗物数值(获得);
        发牌.随机100_text.text = std::to_string(发牌.随机金币数值);
        break;
    case 折扣卷:
        总督.折扣卷 = 1;
        总督.控制按钮模式调用->刷新价格判定();
        break;
    default: break;
    }
}

// The counterpart of 新遗物效果 for a resumed match: it rebuilds state from the saved count and pays
// nothing out.
void 恢复遗物(总控& 总督, 遗物 持有, int 阶段, int 剩余次数)
{
    const int 位置几 = 阶段 - 1;
    const std::string 名称 = 总督.装备遗物名称内容调用->返回遗物名称(阶段, 总督.玩家全局信息存储[0].ywxz[位置几]);
    switch (持有) {
    case 祝福法盘:
    case 幸运草:
        // A negative number means that no school has been chosen yet, so there is no choice to
        // apply again.
        if (const int 流派 = 持有 == 祝福法盘 ? 总督.祝福法盘[0] : 总督.幸运草[0]; 流派 >= 0)
            总督.玩家点击遗物使用流派几(流派, 名称, 位置几);
        break;
    case 灵感之器:
        // It starts with one use, so less than 1 means that it was used and the choice of four
        // cards must be switched on again.
        if (剩余次数 < 1)
            总督.控制按钮模式调用->设置成四张卡牌选择();
        break;
    case 一条咸鱼: 总督.锁定操作回合 = 总督.一条咸鱼剩余回合数[0] = 剩余次数; break;
    case 超级咸鱼: 总督.锁定操作回合 = 总督.超级咸鱼剩余回合数[0] = 剩余次数; break;
    case 贷款协议: 总督.贷款协议剩余次数[0] = 剩余次数; break;
    case 绝命稻草: 总督.绝命稻草[0] = 剩余次数; break;
    case 古代披风: 总督.古代披风[0] = 剩余次数; break;
    case 神迹耳环: 总督.神迹耳环 = 0; break;
    case 死士徽章: 设置玩家状态(总督, 2); break;
    case 七星灯: 总督.七星灯 = 1; break;
    case 保护伞: 总督.保护伞触发间隔[0] = std::max(剩余次数, 0); break; // a charged umbrella shows no number
    case 七星遗宝:
        if (auto [标记, 卡牌] = 七星遗宝位置(总督, 阶段); 标记 > 0)
            总督.流派信息获取->添加玩家遗迹效果展示(卡牌.卡牌流派, "七星遗宝", 位置几);
        break;
    default: break;
    }
}

int 起始次数(遗物 获得)
{
    switch (获得) {
    case 七星灯:
    case 段位徽章: return 0;
    case 灵感之器:
    case 短暂时光机:
    case 祝福法盘:
    case 幸运草:
    case 流派秘笈:
    case 帝王漏斗:
    case 霸王餐卷:
    case 恶魔诱惑:
    case 绝命稻草: return 1;
    case 高级刷新球:
    case 免费票据:
    case 反击号角:
    case 一条咸鱼:
    case 超级咸鱼:
    case 古代披风: return 遗物数值(获得);
    case 贷款协议:
    case 神迹耳环: return 遗物数值(获得, 1);
    default: return -1;
    }
}

// What happens once, when a relic is taken; returns its uses, or -1 where it counts none.
int 新遗物效果(总控& 总督, 遗物 获得, int 阶段)
{
    // The table's figure stands unless a case below finds its own, as 诡异刷新球 does with a roll and
    // 收租令 with the rent.
    int 次数 = 起始次数(获得);
    switch (获得) {
    case 诡异刷新球:
        次数 = 随机(0, 1);
        总督.诡异刷新球累计获得刷新次数 += 次数;
        break;
    case 高级刷新球: 总督.高级刷新球累计获得刷新次数 += 次数; break;
    case 幸福礼盒:
        // Added before the routine starts, because the routine ends as soon as it finds 0. Adding
        // also keeps cards still owed from an earlier box.
        总督.幸福礼盒剩余 += 随机(遗物数值(获得), 遗物数值(获得, 1));
        总督.restart(&总控::获得随机卡牌);
        break;
    case 金币袋:
        总督.记入擂台数据(擂台数据::额外金币, 遗物数值(获得));
        弹出提示(提示语::金币袋金币, 遗物数值(获得));
        获得金币(总督, 遗物数值(获得));
        break;
    case 贷款协议:
        // The record takes the gold less all the instalments, though the player gets the full sum
        // now: 500 with 4 instalments of 150 would be booked as -100.
        总督.记入擂台数据(擂台数据::额外金币, 遗物数值(获得) - 次数 * 遗物数值(获得, 2));
        总督.贷款协议剩余次数[0] += 次数;
        弹出提示(提示语::贷款协议金币, 遗物数值(获得));
        获得金币(总督, 遗物数值(获得));
        break;
    case 超级药瓶:
        总督.获取随机名称->更新玩家几掉血显示(0, 遗物数值(获得));
        总督.恢复生命(0, 遗物数值(获得));
        总督.获取随机名称->显示正常血量排序状态();
        break;
    case 生长激素: 获得随机流派经验(总督, 随机(遗物数值(获得), 遗物数值(获得, 1)), true); break;
    case 恶魔契约: 签订恶魔契约(总督); break;
    case 一条咸鱼: 总督.锁定操作回合 = 总督.一条咸鱼剩余回合数[0] = 次数; break;
    case 超级咸鱼: 总督.锁定操作回合 = 总督.超级咸鱼剩余回合数[0] = 次数; break;
    case 三星堆: 提升稀有卡(总督); break;
    case 精算天才: 总督.玩家卡牌数据调用->判断玩家等级及提升判定(0); break;
    case 死士徽章:
        // Raised before 设置玩家状态, whose last step refreshes the player's entry and so shows the new
        // attack.
        总督.战况(0).当前玩家攻击力 += 遗物数值(获得);
        设置玩家状态(总督, 2);
        break;
    case 神迹耳环: 总督.神迹耳环 = 0; break;
    case 七星灯: 总督.七星灯 = 1; break;
    case 收租令: 次数 = 租金(总督); break;
    case 保护伞: 总督.保护伞触发间隔[0] = 0; break;
    case 七星遗宝: {
        auto [标记, 卡牌] = 七星遗宝位置(总督, 阶段);
        卡牌 = 总督.玩家卡牌数据调用->获取当前随机卡(false, 0, 0, false);
        // 0 notes that no card could be drawn; 恢复遗物 reads the same mark and then shows nothing.
        标记 = 是卡牌(卡牌) ? 阶段 : 0;
        if (标记 > 0)
            总督.流派信息获取->添加玩家遗迹效果展示(卡牌.卡牌流派, "七星遗宝", 阶段 - 1);
        break;
    }
    default: break;
    }
    return 次数;
}

// Counts how often the account has taken the item; true once it has taken each of them.
bool 累计使用次数(engine::Array<engine::List<int>*, 3> 各阶次数, std::array<int, 3> 各阶总数, int 阶段, int 代号)
{
    bool 全部使用过 = true;
    for (int i = 0; i < 3; ++i) {
        engine::List<int>& 次数 = *各阶次数[i];
        // Lists may be shorter than the present number of items. Growing them first keeps the
        // index below in range and lets untouched items count as not taken.
        if (次数.size() < 各阶总数[std::size_t(i)])
            次数.resize(各阶总数[std::size_t(i)]);
        if (i == 阶段 - 1)
            ++次数[代号];
        // The loop does not stop at the first false, since a later tier may be the one that has to
        // be counted.
        全部使用过 = 全部使用过 && std::ranges::all_of(次数, [](int n) { return n > 0; });
    }
    return 全部使用过;
}

void 放入遗物位置(总控& 总督, int 阶段, int 编号, const engine::Sprite* 图片)
{
    if (总督.是联网())
        总督.OL_回合数据整合.YW = 编号;
    写入(总督.玩家全局信息存储[0].ywxz, 阶段 - 1, 编号);
    总督.流派信息获取->遗物显示->放入(阶段 - 1, 图片);
}

// A mouse's level is the stage at which it came.
int 新鼠鼠效果(总控& 总督, 鼠鼠 获得, int 等级)
{
    // Entry 0 is a filler, as levels start at 1: levels 1, 2 and 3 give 1, 2 and 2 charges.
    static constexpr int 无敌次数[] = {0, 1, 2, 2};
    switch (获得) {
    case 鼠鼠::成长鼠: 获得随机流派经验(总督, 随机(等级, 等级 + 1), false); break;
    case 鼠鼠::囤囤鼠:
        总督.改变生命(0, 5 * 等级);
        总督.获取随机名称->显示正常血量排序状态();
        break;
    case 鼠鼠::战斗鼠:
        总督.战况(0).当前玩家攻击力 += 等级 + 1;
        总督.获取随机名称->更新玩家几的数据信息更新(0);
        break;
    case 鼠鼠::智慧鼠: 总督.控制按钮模式调用->鼠鼠刷新显示控制->设置能量数值(12 + 6 * 等级); break;
    case 鼠鼠::无敌鼠: 总督.古代披风[0] += 无敌次数[等级]; return 无敌次数[等级];
    default: break;
    }
    return 0;
}

void 获得鼠鼠(总控& 总督, int 等级, int 编号, bool 是读档)
{
    放入遗物位置(总督, 等级, 编号, 总督.装备遗物名称内容调用->鼠鼠图片返回(等级, 编号));
    const 鼠鼠 获得 = 鼠鼠(编号);
    int 次数 = 0;
    if (!是读档) {
        次数 = 新鼠鼠效果(总督, 获得, 等级);
    } else if (获得 == 鼠鼠::无敌鼠) {
        次数 = 总督.玩家0遗物当前使用次数[等级 - 1];
        总督.古代披风[0] = std::max(总督.古代披风[0], 次数); // the save holds the charges of all three together
    }
    // Outside the branch above on purpose: this sum is raised on resuming too, whereas the attack
    // in 战况 rises just once, when the mouse is taken.
    if (获得 == 鼠鼠::战斗鼠)
        总督.玩家基础伤害计算增加[0] += 等级 + 1;
    // The level decides what this mouse gives: a choice of four cards at 1, 配角光环 at 2, 主角光环 at 3.
    if (获得 == 鼠鼠::灵感鼠 && 等级 == 1) {
        总督.控制按钮模式调用->设置成四张卡牌选择();
        if (!是读档)
            总督.控制按钮模式调用->点击抖动卡牌(false);
    }
    if (获得 == 鼠鼠::灵感鼠 && 等级 > 1)
        (等级 == 2 ? 总督.配角光环 : 总督.主角光环)[0] = 1;
    // A mouse without charges returns 0, which is turned into -1, the figure for an item that
    // counts no uses.
    总督.玩家卡牌数据调用->设置遗物次数(等级 - 1, 次数 > 0 ? 次数 : -1);
}

// The same relic at all three stages.
void 判断收藏成就(总控& 总督)
{
    const auto 三次获得 = [&](遗物 目标) {
        // A number names a relic only together with its stage, so the relics are compared and not
        // the stored numbers.
        for (int 位置几 = 0; 位置几 < 3; ++位置几)
            if (返回遗物(位置几 + 1, 总督.玩家全局信息存储[0].ywxz.get(位置几, -1)) != 目标)
                return false;
        return true;
    };
    if (三次获得(幸福礼盒))
        总督.解锁成就(成就号::礼盒收藏家, "礼盒收藏家", "本局遗物获得三次幸福礼盒！");
    if (三次获得(七星遗宝))
        总督.解锁成就(成就号::遗宝探索者, "遗宝探索者", "本局遗物获得三次七星遗宝！");
}

void 获得遗物(总控& 总督, int 阶段, int 编号, bool 是读档)
{
    const int 位置几 = 阶段 - 1;
    const 遗物 获得 = 返回遗物(阶段, 编号);
    总督.主动遗物提示效果[位置几]->active = false;
    放入遗物位置(总督, 阶段, 编号, 总督.装备遗物名称内容调用->遗物图片返回(阶段, 编号));
    // Must follow 放入遗物位置, since it reads the places from the player's record; earlier, the third
    // relic would not be counted.
    判断收藏成就(总督);
    // Comes before the one-time effects, so that 精算天才 is already in force when 新遗物效果 checks the
    // tiers.
    遗物持续效果(总督, 获得, 阶段);

    int 次数 = 总督.玩家0遗物当前使用次数[位置几];
    if (是读档) {
        恢复遗物(总督, 获得, 阶段, 次数);
        // A relic that starts with uses stays at 0, as spent; one that counts none gets its -1
        // back, since min(-1, 0) is -1.
        if (次数 == 0)
            次数 = std::min(起始次数(获得), 0); // older saves have 0 for a relic without uses too
    } else {
        auto& 帐号 = 总督.本局帐号信息;
        if (累计使用次数({{&帐号.yw1cs, &帐号.yw2cs, &帐号.yw3cs}}, {遗物总数[1], 遗物总数[2], 遗物总数[3]}, 阶段, 编号))
            总督.解锁成就(成就号::遗物大师, "遗物大师", "所有遗物均都使用过至少一次");
        次数 = 新遗物效果(总督, 获得, 阶段);
    }
    总督.玩家卡牌数据调用->设置遗物次数(位置几, 次数);
    // Lights the hint just for relics that the player triggers himself, and while a use is left.
    总督.主动遗物提示效果[位置几]->active = 次数 >= 1 && 是主动遗物(获得);
    总督.玩家卡牌数据调用->刷新状态调整();
    总督.玩家卡牌数据调用->显示利息(); // which some relics change
}

void 获得装备(总控& 总督, int 等级, int 编号, bool 是读档)
{
    if (总督.是联网())
        总督.OL_回合数据整合.ZB = 编号;
    写入(总督.玩家全局信息存储[0].zbxz, 等级 - 1, 编号);
    总督.右下角角色信息控制->设置角色相关信息(0, 等级);
    总督.设置玩家当前场景内血量上限();
    auto& 帐号 = 总督.本局帐号信息;
    // The fourth place takes another piece of the third tier, so level 4 is counted under tier 3.
    // Resuming counts nothing, or each load would add a use.
    if (!是读档
        && 累计使用次数(
            {{&帐号.zb1cs, &帐号.zb2cs, &帐号.zb3cs}}, {每阶装备总数, 每阶装备总数, 每阶装备总数}, std::min(等级, 3), 编号))
        总督.解锁成就(成就号::装备大师, "装备大师", "所有装备都至少穿戴一次！～");
}

} // namespace

// 阶级几 counts from 1, up to 4 for equipment and 3 for the others. An unknown 类型 does nothing.
void VKR_角色属性总控::玩家获得装备or遗物返回(const std::string& 类型, int 阶级几, int 编号, bool 是读档)
{
    if (类型 == "装备")
        获得装备(*this, 阶级几, 编号, 是读档);
    else if (类型 == "遗物")
        获得遗物(*this, 阶级几, 编号, 是读档);
    else if (类型 == "鼠鼠")
        获得鼠鼠(*this, 阶级几, 编号, 是读档);
}

// The gift box: one card at once, then one each second.
engine::Routine VKR_角色属性总控::获得随机卡牌()
{
    while (幸福礼盒剩余 > 0) {
        // Counted down before the card is given and before the pause, so a restart in between goes
        // on with the cards still owed and repeats none.
        --幸福礼盒剩余;
        const 卡牌字典 卡牌 = 玩家卡牌数据调用->玩家几随机获得技能(0, 0);
        if (是卡牌(卡牌))
            幸福礼盒累计获得技能 += "[" + 名字返回检测->返回彩色名称(卡牌) + "]";
        co_await wait(1);
    }
}
