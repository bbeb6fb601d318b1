#include "match/opponent_items.h"

#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/income.h"
#include "net/room_sync.h"

#include <fmt/format.h>
#include <map>

using engine::random;

namespace {

// What a relic switches on for as long as it is held: its field's value then. 0 stands for the stage.
struct 遗物标志 {
    PerSlot<> 物品效果::*效果;
    int 数值;
};
const std::map<遗物, 遗物标志> 遗物标志表 = {
    {遗物::死士徽章, {&物品效果::死士徽章伤害, 1}},
    {遗物::理财秘籍, {&物品效果::理财秘籍, 1}},
    {遗物::胜利者之剑, {&物品效果::胜利者之剑, 1}},
    {遗物::信用卡, {&物品效果::信用卡, 1}},
    {遗物::传家宝, {&物品效果::传家宝, 0}},
    {遗物::强迫症诊断书, {&物品效果::强迫症诊断书, 0}},
    {遗物::保护伞, {&物品效果::保护伞, 1}},
    {遗物::好奇帽衫, {&物品效果::好奇帽衫, 1}},
    {遗物::成长保险, {&物品效果::成长保险, 1}},
    {遗物::短小精悍, {&物品效果::短小精悍, 1}},
    {遗物::掌控灯, {&物品效果::掌控灯, 1}},
    {遗物::精算天才, {&物品效果::精算天才, 1}},
    {遗物::写轮眼, {&物品效果::写轮眼, 1}},
    {遗物::配角光环, {&物品效果::配角光环, 1}},
    {遗物::主角光环, {&物品效果::主角光环, 1}},
    {遗物::不败旗帜, {&物品效果::不败旗帜, 1}},
    {遗物::古代披风, {&物品效果::古代披风, 遗物数值(遗物::古代披风)}},
    {遗物::金刚罩, {&物品效果::金刚罩, 1}},
    {遗物::骨灰盒, {&物品效果::骨灰盒, 1}},
    {遗物::绝命稻草, {&物品效果::绝命稻草, 1}},
    {遗物::收租令, {&物品效果::收租令, 1}},
    {遗物::香槟, {&物品效果::香槟, 1}},
};

void 持有鼠鼠生效(VKR_角色属性总控& 局, int 玩家, int 位置)
{
    const int 等级 = 位置 + 1;
    const 鼠鼠 持有 = 局.持有鼠鼠(玩家, 位置);
    if (持有 == 鼠鼠::灵感鼠 && 等级 == 2)
        局.配角光环[玩家] = 1;
    else if (持有 == 鼠鼠::灵感鼠 && 等级 == 3)
        局.主角光环[玩家] = 1;
    else if (持有 == 鼠鼠::战斗鼠)
        局.玩家基础伤害计算增加[玩家] += 等级 + 1;
    else if (持有 == 鼠鼠::无敌鼠)
        局.古代披风[玩家] += 等级;
}

void 获得金币(VKR_角色属性总控& 局, int 玩家, int 金币)
{
    局.战况(玩家).玩家总经济 += 金币;
    局.发放金币(玩家, 金币);
}

// The school that the record chose for the relic, if this match has it; or what the player got for it in exchange.
int 选择流派(const VKR_角色属性总控& 局, int 玩家, int 位置)
{
    const int 流派 = 局.玩家全局信息存储[玩家].ywxz.get(位置 + 3, -1);
    return 局.转化后流派(玩家, std::ranges::count(局.当前可用流派, 流派) ? 流派 : engine::pick(局.当前可用流派));
}

// Half a life for as many points of experience.
void 恶魔契约(VKR_角色属性总控& 局, int 玩家)
{
    const int 代价 = 局.战况(玩家).当前玩家生命值 / 2;
    局.改变生命(玩家, -代价);
    PerSlot<> 获得; // by place among the schools in play
    for (int i = 0; i < 代价; ++i) {
        const int 位次 = random(0, 8), 流派 = 局.当前可用流派[位次];
        ++获得[位次];
        获得流派经验(局, 玩家, 局.转化后流派(玩家, 流派), 1);
    }
    for (int 位次 = 0; 位次 < 8; ++位次) {
        if (获得[位次] == 0)
            continue;
        const int 流派 = 局.当前可用流派[位次];
        局.恶魔契约获得流派经验统计[玩家] += 局.名字返回检测->_返回流派名称(局.转化后流派(玩家, 流派)) + ":<color=#FFC31A>"
            + std::to_string(获得[位次]) + "</color> ";
    }
}

// A blessed school learns twice as fast.
void 获得可祝福经验(VKR_角色属性总控& 局, int 玩家, int 流派, int 经验, int 祝福计数)
{
    if (流派 == 局.祝福法盘[玩家]) {
        局.祝福法盘累计获得经验值[玩家] += 祝福计数;
        经验 *= 2;
    }
    获得流派经验(局, 玩家, 流派, 经验);
}

// What a relic gives at once, when the merchant brings it.
void 获得遗物(VKR_角色属性总控& 局, int 玩家, int 位置)
{
    auto& 战况 = 局.战况(玩家);
    switch (局.持有遗物(玩家, 位置)) {
    case 遗物::死士徽章:
        战况.当前玩家攻击力 += 遗物数值(遗物::死士徽章);
        战况.玩家状态编号 = 2;
        break;
    case 遗物::不败旗帜: 战况.玩家状态编号 = 1; break;
    case 遗物::金币袋: 获得金币(局, 玩家, 遗物数值(遗物::金币袋)); break;
    case 遗物::贷款协议:
        获得金币(局, 玩家, 遗物数值(遗物::贷款协议));
        局.贷款协议剩余次数[玩家] += 遗物数值(遗物::贷款协议, 1);
        break;
    case 遗物::一条咸鱼: 局.一条咸鱼剩余回合数[玩家] = 遗物数值(遗物::一条咸鱼); break;
    case 遗物::超级咸鱼: 局.超级咸鱼剩余回合数[玩家] = 遗物数值(遗物::超级咸鱼); break;
    case 遗物::保护伞: 局.保护伞触发间隔[玩家] = 0; break;
    case 遗物::超级药瓶:
        局.获取随机名称->更新玩家几掉血显示(玩家, 遗物数值(遗物::超级药瓶));
        局.恢复生命(玩家, 遗物数值(遗物::超级药瓶));
        局.获取随机名称->显示正常血量排序状态();
        break;
    case 遗物::恶魔诱惑:
        局.改变生命(玩家, -std::min(遗物数值(遗物::恶魔诱惑), 战况.当前玩家生命值 - 1)); // never the last point
        break;
    case 遗物::恶魔契约: 恶魔契约(局, 玩家); break;
    case 遗物::生长激素: {
        const int 流派 = 随机可用流派(局, 玩家);
        const int 经验 = random(遗物数值(遗物::生长激素), 遗物数值(遗物::生长激素, 1) + 1);
        局.生长激素累计获得经验值[玩家] += 经验;
        获得可祝福经验(局, 玩家, 流派, 经验, 1);
        break;
    }
    case 遗物::祝福法盘: 局.祝福法盘[玩家] = 选择流派(局, 玩家, 位置); break;
    case 遗物::流派秘笈:
        局.流派秘笈[玩家] = 选择流派(局, 玩家, 位置);
        获得可祝福经验(局, 玩家, 局.流派秘笈[玩家], 遗物数值(遗物::流派秘笈), 遗物数值(遗物::流派秘笈));
        break;
    case 遗物::幸运草: 局.幸运草[玩家] = 选择流派(局, 玩家, 位置); break;
    default: return;
    }
    局.获取随机名称->更新玩家几的数据信息更新(玩家);
}

void 获得鼠鼠(VKR_角色属性总控& 局, int 玩家, int 位置)
{
    const int 等级 = 位置 + 1;
    const 鼠鼠 持有 = 局.持有鼠鼠(玩家, 位置);
    if (持有 == 鼠鼠::成长鼠) {
        const int 流派 = 随机可用流派(局, 玩家), 经验 = random(等级, 等级 + 2);
        局.生长激素累计获得经验值[玩家] += 经验;
        获得流派经验(局, 玩家, 流派, 经验);
    } else if (持有 == 鼠鼠::囤囤鼠) {
        局.改变生命(玩家, 5 * 等级);
        局.获取随机名称->显示正常血量排序状态();
    } else if (持有 == 鼠鼠::战斗鼠) {
        局.战况(玩家).当前玩家攻击力 += 等级 + 1;
    }
}

// The points that the ox referee's greenhouse would give a player, spent on the cards he owns.
class 耕种 {
public:
    耕种(VKR_角色属性总控& 局, int 玩家, int 新增点数)
        : 局(局),
          玩家(玩家),
          卡牌组(局.玩家卡牌数据调用->本局玩家卡牌等级判定[玩家]),
          流派经验(局.玩家卡牌数据调用->所有玩家流派等级[玩家]),
          卡牌经济(局.战况(玩家).玩家卡牌经济),
          点数(新增点数 + 局.牛模式其他玩家积累提升数字[玩家])
    {
    }

    void 执行()
    {
        const int 上回合剩余 = 局.牛模式其他玩家积累提升数字[玩家];
        报告("玩家几剩余卡牌经济:{}角色是:{}", 卡牌经济, 局.玩家全局信息存储[玩家].jsmc);
        报告("可以提升的数字安排:{}上回合剩余的数字:{}", 点数 - 上回合剩余, 上回合剩余);
        卡牌经济 = 0;
        for (auto& 卡牌 : 卡牌组)
            收回等级(卡牌);
        for (auto& 卡牌 : 卡牌组)
            维持(卡牌);
        报告("偿还计算后:{}", 点数);
        for (auto& 卡牌 : 卡牌组)
            if (卡牌.卡牌等级 == 1 && 是稀有(卡牌.卡牌技能几) && !提升稀有(卡牌))
                break;
        报告("稀有卡激活后:{}", 点数);
        for (auto& 卡牌 : 卡牌组)
            if (!优先提升(卡牌))
                break;
        for (auto& 卡牌 : 卡牌组)
            if (卡牌.卡牌等级 == 1 && 是普通(卡牌.卡牌技能几) && !提升(卡牌, 随机提升(2, 51)))
                break;
        报告("普通卡点完后:{}", 点数);
        报告("剩下的 下回合用的:{}", 点数);
        局.牛模式其他玩家积累提升数字[玩家] = 点数;
        局.玩家卡牌数据调用->判断玩家等级及提升判定(玩家);
    }

private:
    // Two of the opponents are enough to follow it in the log.
    template <class... Values>
    void 报告(fmt::format_string<const Values&...> 内容, const Values&... 数值) const
    {
        if (玩家 <= 2)
            engine::log(fmt::format(内容, 数值...));
    }

    void 增加经验(const 卡牌字典等级& 卡牌, int 经验)
    {
        流派经验[卡牌.卡牌流派] += 经验;
        if (是双流派(卡牌.卡牌技能几))
            流派经验[卡牌.卡牌技能几] += 经验;
    }

    void 收回等级(卡牌字典等级& 卡牌)
    {
        const int 等级 = 卡牌.卡牌等级;
        if (等级 < 2 || 是传说(卡牌.卡牌技能几))
            return;
        增加经验(卡牌, 是稀有(卡牌.卡牌技能几) ? 2 - 2 * 等级 : 1 - 等级);
        点数 += 是稀有(卡牌.卡牌技能几) ? 2 * 等级 - 1 : 等级 - 1;
        卡牌.卡牌等级 = 1;
    }

    void 维持(const 卡牌字典等级& 卡牌)
    {
        if (卡牌.卡牌等级 < 1 || 是普通(卡牌.卡牌技能几))
            return;
        const int 费用 = 是稀有(卡牌.卡牌技能几) ? 1 : 2;
        if (点数 < 费用)
            return;
        点数 -= 费用;
        卡牌经济 += 200 * 费用;
    }

    bool 提升稀有(卡牌字典等级& 卡牌)
    {
        if (点数 < 2)
            return false;
        const int 级数 = 点数 >= 4 && random(0, 100) >= 51 ? 2 : 1;
        增加经验(卡牌, 2 * 级数);
        卡牌.卡牌等级 += 级数;
        点数 -= 2 * 级数;
        卡牌经济 += 200 * 级数;
        return true;
    }

    // Growth cards early, core cards from the middle of the match, a school's own cards late.
    bool 优先提升(卡牌字典等级& 卡牌)
    {
        if (卡牌.卡牌等级 != 1)
            return true;
        const int 回合 = 局.当前战斗回合数;
        if (卡牌.卡牌技能几 == 增强卡 && 回合 <= 8)
            return 提升(卡牌, 点数 >= 4 ? 4 : random(0, 3));
        if (是核心(卡牌) && 回合 >= 7)
            return 提升(卡牌, 随机提升(3, 31));
        if (卡牌.卡牌技能几 == 削弱卡 && 回合 >= 14)
            return 提升(卡牌, 随机提升(3, 51));
        return true;
    }

    bool 是核心(const 卡牌字典等级& 卡牌) const
    {
        const auto& 记录 = 局.玩家全局信息存储[玩家];
        return std::minmax(卡牌.卡牌流派, 卡牌.卡牌技能几) == std::minmax(记录.hx1, 记录.hx2);
    }

    // Mostly a big step to level 4 or 5, if the points allow one.
    int 随机提升(int 至少, int 机会) const { return 点数 >= 4 && random(0, 100) >= 机会 ? random(至少, 5) : random(0, 3); }

    // False when no points are left.
    bool 提升(卡牌字典等级& 卡牌, int 级数)
    {
        if (点数 < 1)
            return false;
        级数 = std::min(级数, 点数);
        增加经验(卡牌, 级数);
        卡牌.卡牌等级 += 级数;
        点数 -= 级数;
        卡牌经济 += 100 * 级数 + 100;
        return true;
    }

    VKR_角色属性总控& 局;
    const int 玩家;
    engine::List<卡牌字典等级>& 卡牌组;
    engine::Array<int, 16>& 流派经验;
    int& 卡牌经济;
    int 点数;
};

} // namespace

void 持有遗物生效(VKR_角色属性总控& 局, int 玩家, 遗物 持有, int 阶段)
{
    if (auto 标志 = 遗物标志表.find(持有); 标志 != 遗物标志表.end())
        (局.*标志->second.效果)[玩家] = 标志->second.数值 == 0 ? 阶段 : 标志->second.数值;
}

// The walk ends at the first player who is out; but not in a room, whose devices each have an order of their own.
void VKR_角色属性总控::设置其他玩家遗物效果更新(int 遗物位置几)
{
    for (int 玩家 = 1; 玩家 < 8 && (存活(玩家) || 是联网()); ++玩家) {
        if (!存活(玩家) || 是联网玩家(玩家))
            continue;
        const 同步抽取 同步(*this, 玩家, 同步抽取::遗物);
        持有遗物生效(*this, 玩家, 持有遗物(玩家, 遗物位置几), 遗物位置几 + 1);
        获得遗物(*this, 玩家, 遗物位置几);
    }
}

void VKR_角色属性总控::设置其他玩家鼠鼠效果更新(int 鼠鼠编号几)
{
    for (int 玩家 = 1; 玩家 < 8 && 存活(玩家); ++玩家) {
        持有鼠鼠生效(*this, 玩家, 鼠鼠编号几);
        获得鼠鼠(*this, 玩家, 鼠鼠编号几);
        玩家卡牌数据调用->刷新状态调整();
    }
}

void 联网玩家遗物生效(VKR_角色属性总控& 局, int 玩家, int 位置)
{
    switch (局.持有遗物(玩家, 位置)) {
    case 遗物::写轮眼:
    case 遗物::生长激素:
    case 遗物::恶魔契约:
    case 遗物::恶魔诱惑:
    case 遗物::超级药瓶:
    case 遗物::流派秘笈:
    case 遗物::祝福法盘:
    case 遗物::幸运草: return; // what they bring is drawn or chosen on the player's own device, and comes with the record
    default: 持有遗物生效(局, 玩家, 局.持有遗物(玩家, 位置), 位置 + 1); 获得遗物(局, 玩家, 位置);
    }
}

void 恢复其他玩家遗物(VKR_角色属性总控& 局)
{
    for (int 位置 = 0; 位置 < 3 && 局.当前战斗回合数 >= 局.商人回合()[2 * 位置]; ++位置) {
        for (int 玩家 = 1; 玩家 < 8; ++玩家) {
            if (!局.存活(玩家))
                continue;
            持有遗物生效(局, 玩家, 局.持有遗物(玩家, 位置), 位置 + 1);
            持有鼠鼠生效(局, 玩家, 位置);
        }
    }
}

void VKR_角色属性总控::牛牛模式模拟其他玩家提升效果(int 提升等级数字)
{
    for (int 玩家 = 1; 玩家 < 8; ++玩家)
        if (存活(玩家))
            耕种(*this, 玩家, 提升等级数字).执行();
}
