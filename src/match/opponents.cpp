// Fills slots 1 to 7: records of finished matches where the server has them, generated opponents elsewhere.

#include "engine/engine.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "net/room_sync.h"
#include "staging/entrance.h"

#include <map>
#include <set>

using engine::List;
using engine::random;

namespace {

constexpr int 购买次数 = 200; // entries that a record needs to last through a match
constexpr int 高价次序[] = {5, 10, 30, 50, 70, 100};

// They help only somebody who uses the shop.
const std::set<遗物> 仅自己购物有用 = {遗物::诡异刷新球, 遗物::灵感之器, 遗物::刷新球, 遗物::免费票据, 遗物::段位徽章,
    遗物::理财秘籍, 遗物::七星遗宝, 遗物::折扣卷, 遗物::高级刷新球, 遗物::莫比乌斯环, 遗物::随机打折卷, 遗物::随机装置,
    遗物::神迹耳环, 遗物::七星灯, 遗物::点灵成金, 遗物::配角光环, 遗物::短暂时光机, 遗物::主角光环, 遗物::反击号角,
    遗物::帝王漏斗, 遗物::霸王餐卷, 遗物::武器大师, 遗物::恶魔诱惑};

// Draws again until the relic is of use to an opponent, who doesn't shop. The upper bound of
// random is exclusive, so the number runs from 1 to the stage's total minus 1.
int 随机遗物(int 阶段)
{
    int 代号 = 0;
    do
        代号 = random(1, 遗物总数[阶段]);
    while (仅自己购物有用.contains(返回遗物(阶段, 代号)));
    return 代号;
}

template <class T>
T 取出一个(List<T>& 候选)
{
    const int 位置 = random(0, 候选.size());
    T 选中 = 候选[位置];
    候选.remove_at(位置);
    return 选中;
}

bool 同名(const std::string& a, const std::string& b)
{
    return std::ranges::equal(a, b, [](unsigned char x, unsigned char y) { return std::tolower(x) == std::tolower(y); });
}

bool 在使用(const PerSlot<>& 流派组, int 流派) { return std::ranges::count(流派组, 流派) > 0; }

struct 流派次数 {
    int 流派 = -1, 次数 = 0;
};

// The schools of a record's purchases, the most frequent first. Asked beyond its end, it names the last.
struct 流派排行 {
    List<流派次数> 各流派;

    explicit 流派排行(const List<int>& 购买流派)
    {
        for (int 流派 : 购买流派) {
            auto 同流派 = std::ranges::find(各流派, 流派, &流派次数::流派);
            if (同流派 == 各流派.end())
                各流派.add({流派, 1});
            else
                ++同流派->次数;
        }
        std::ranges::stable_sort(各流派, std::greater(), &流派次数::次数);
    }
    流派次数 第几多(int 名次) const { return 各流派.get(std::min(名次, 各流派.size()) - 1); }
};

// How many generated opponents should take part, the fewer the more points the local player has:
// 1200 points give 5, 3001 give none. A casual match has 4 unless its difficulty number was
// changed.
int 需要的NPC数量(const VKR_角色属性总控& 局)
{
    if (局.是联网())
        return 0;
    if (局.匹配模式)
        return 局.匹配模式更改了难度编号 != 0 ? 0 : 4;
    const int 积分 = 局.玩家全局信息存储[0].jsjf;
    return 积分 <= 1000 ? 6 : 积分 <= 1500 ? 5 : 积分 <= 2000 ? 4 : 积分 <= 2500 ? 3 : 积分 <= 3000 ? 2 : 0;
}

// random yields 0 to 39, so the result lies from 400 below to 185 above the local points, but not
// under 1000: 2000 gives 1600 to 2185.
int 相近积分(int 本地积分) { return std::max(1000, 本地积分 + 15 * random(0, 40) - 400); }

// Nobody may meet himself, or the same player twice.
void 避免重名(VKR_角色属性总控& 局, int 玩家几)
{
    auto& 记录 = 局.玩家全局信息存储[玩家几];
    const auto 换个身份 = [&] {
        记录.tx = random(1, 40);
        记录.txk = 1;
        记录.wjmc = 局.获取随机名称->模仿玩家游戏名称();
        记录.jsjf = 相近积分(局.游戏本局玩家积分);
    };
    if (同名(记录.wjmc, 局.玩家全局信息存储[0].wjmc))
        换个身份();
    // Only the slots before this one are compared, since the caller works upwards and later slots
    // may still be replaced.
    for (int 前面 = 1; 前面 < 玩家几; ++前面) {
        if (同名(记录.wjmc, 局.玩家全局信息存储[前面].wjmc)) {
            换个身份();
            break;
        }
    }
}

void 设置破限卡(VKR_角色属性总控& 局, int 玩家几, int 流派, int 技能, int 增加等级)
{
    局.破限卡流派[玩家几] = 流派;
    局.破限卡技能几[玩家几] = 技能;
    局.破限卡增加等级[玩家几] = 增加等级;
}

// Runs after 改用本局流派, so the card names schools of this match. Without a card in the record, two
// different core schools make one that adds 2 levels, the lower school first: cores 9 and 4 become
// (4, 9, 2).
void 对手破限卡(VKR_角色属性总控& 局, int 玩家几)
{
    const auto& 记录 = 局.玩家全局信息存储[玩家几];
    if (局.规则积分() < 5000)
        return;
    if (记录.pxk.get(0, -1) != -1)
        设置破限卡(局, 玩家几, 记录.pxk[0], 记录.pxk[1], 记录.pxk[2]);
    else if (记录.hx1 != -1 && 记录.hx2 != -1 && 记录.hx1 != 记录.hx2)
        设置破限卡(局, 玩家几, std::min(记录.hx1, 记录.hx2), std::max(记录.hx1, 记录.hx2), 2);
}

// Schools that the record played and this match doesn't have become schools of this match.
void 改用本局流派(const VKR_角色属性总控& 局, 角色整局信息存储字典& 记录)
{
    // What remains are the match's schools that the record lacks; they are handed out in order. If
    // the match has 1 to 8 and the record 1 to 6, 9 and 10, then 9 becomes 7 and 10 becomes 8.
    List<int> 剩余(局.当前可用流派.begin(), 局.当前可用流派.end());
    for (int 流派 : 记录.bjlpxx)
        剩余.remove(流派);

    std::map<int, int> 替换;
    for (int 流派 : 记录.bjlpxx) {
        if (在使用(局.当前可用流派, 流派) || 替换.contains(流派))
            continue;
        // -100 marks a school for which nothing was left; the purchase loop below finds it by its
        // sign and draws a random school of this match instead.
        替换[流派] = 剩余.empty() ? -100 : 剩余[0];
        if (剩余.empty())
            engine::log_error("出现BUG了！！流派几没有转化成功！～" + std::to_string(流派));
        else
            剩余.remove_at(0);
    }
    const auto 改用 = [&](int& 流派) {
        if (auto 新流派 = 替换.find(流派); 新流派 != 替换.end())
            流派 = 新流派->second;
    };
    for (int* 流派 : {&记录.hx1, &记录.hx2})
        改用(*流派);
    if (记录.pxk.get(0, -1) != -1) {
        改用(记录.pxk[0]);
        改用(记录.pxk[1]);
        if (记录.pxk[0] > 记录.pxk[1]) // a card stands under its lower school
            std::swap(记录.pxk[0], 记录.pxk[1]);
    }
    for (int i = 0; i < 记录.hqkplpj.size(); ++i) {
        int &流派 = 记录.hqkplpj[i], &技能 = 记录.hqkpjnj[i];
        if (流派 == -1 && 技能 == -1)
            continue;
        // The column goes through the same map because it can name a second school; a number that
        // isn't a replaced school stays as it is.
        改用(流派);
        改用(技能);
        if (流派 < 0) {
            engine::log_error(std::to_string(i) + "不应该出现这个情况1！～：" + std::to_string(流派));
            do
                流派 = engine::pick(局.当前可用流派);
            while (流派 == 技能);
        }
        if (技能 < 0) {
            engine::log_error(std::to_string(i) + "不应该出现这个情况2！～：" + std::to_string(技能));
            do
                技能 = engine::pick(局.当前可用流派);
            while (技能 == 流派);
        }
    }
}

// Guesses from the purchases which school the player wished for or exchanged.
void 推断祈愿(VKR_角色属性总控& 局, int 玩家几, const 流派排行& 原来)
{
    const auto& 记录 = 局.玩家全局信息存储[玩家几];
    const 流派排行 现在(记录.hqkplpj);
    const int 原第三 = 原来.第几多(3).流派, 原第四 = 原来.第几多(4).流派;
    const bool 第三在使用 = 在使用(局.当前可用流派, 原第三), 第四在使用 = 在使用(局.当前可用流派, 原第四);
    // Notes that a school of this match was exchanged for one that the record played. Negative
    // numbers are skipped: an "any card" purchase counts as school -1 in the ranking.
    const auto 转化 = [&](int 原有, int 新流派) {
        if (原有 < 0 || 新流派 < 0)
            return;
        局.本局原有流派[玩家几] = 原有;
        局.本局转化流派[玩家几] = 新流派;
    };

    // The record's third school is missing here, and the school now in third place has at least
    // three quarters of the second's purchases, such as 9 against 12. Then 机会 is 100, which passes
    // by both wish branches below; otherwise each of them has a 10 percent chance.
    const bool 明显转化 = !第三在使用 && 0.75 * 现在.第几多(2).次数 <= 现在.第几多(3).次数;
    const int 机会 = 明显转化 ? 100 : random(0, 100);
    if (机会 < 10)
        局.祈愿流派[玩家几] = 记录.hx1;
    else if (机会 < 20)
        局.祈愿流派[玩家几] = 记录.hx2;
    else if (第三在使用 && 第四在使用)
        局.祈愿流派[玩家几] = random(0, 100) < 50 ? 记录.hx1 : 记录.hx2;
    else if (第三在使用)
        转化(现在.第几多(4).流派, 原第四);
    else
        转化(现在.第几多(3).流派, 原第三);
}

void 补足购买(角色整局信息存储字典& 记录)
{
    while (记录.hqkplpj.size() < 购买次数) {
        记录.hqkpsjbsz.add(random(30, 60));
        记录.hqkplpj.add(-1);
        记录.hqkpjnj.add(-1);
        记录.hqkpxfcb.add(100);
    }
}

// Some purchases cost the opponent more, to the local player's advantage.
void 提高购买费用(const VKR_角色属性总控& 局, 角色整局信息存储字典& 记录)
{
    // The surcharges add up: a casual match at beginner difficulty with the tutorial running costs
    // 150 + 300 + 300 = 750 more at each position. Under the mouse referee only the tutorial's
    // part counts.
    int 提高 = 0;
    if (局.匹配模式 && !局.鼠模式() && 局.匹配模式更改了难度编号 == 0)
        提高 += 150;
    if (局.游戏模式 == 新手难度 && !局.鼠模式())
        提高 += 300;
    if (局.新手教程判定)
        提高 += 300;
    for (int 次序 : 高价次序)
        记录.hqkpxfcb[次序] += 提高;
}

void 补足装备遗物天赋(const VKR_角色属性总控& 局, 角色整局信息存储字典& 记录)
{
    constexpr int 金币袋[] = {17, 13, 5}; // by stage
    for (int i = 0; i < 3; ++i) {
        if (记录.jsmc != "克苏鲁之眼") {
            if (记录.zbxz[i] == -1)
                记录.zbxz[i] = random(0, 每阶装备总数);
            const bool 无鼠鼠 = 局.鼠模式() && 记录.ywxz[i] >= 鼠鼠总数; // a relic from a match without the mouse
            if (记录.ywxz[i] == -1 || 无鼠鼠)
                记录.ywxz[i] = 局.鼠模式() ? random(0, 鼠鼠总数) : 金币袋[i];
        }
        if (记录.tfsxz[i] == -1)
            记录.tfsxz[i] = random(1, 3);
    }
}

// Makes another player's record fit this match.
void 适应本局(VKR_角色属性总控& 局, int 玩家几)
{
    auto& 记录 = 局.玩家全局信息存储[玩家几];
    if (!局.是联网()) { // a room's records look the same to everybody
        记录.jsjf = 记录.jsjf > 局.游戏本局玩家积分 + 1000 ? 相近积分(局.游戏本局玩家积分) : std::max(记录.jsjf, 1000);
        避免重名(局, 玩家几);
    }
    if (记录.bjlpxx.get(0, -1) != -1) {
        // The ranking has to be taken before 改用本局流派 overwrites the purchases, or 推断祈愿 could no
        // longer tell what was replaced.
        const 流派排行 原来(记录.hqkplpj);
        改用本局流派(局, 记录);
        对手破限卡(局, 玩家几);
        if (局.解锁祈福模式)
            推断祈愿(局, 玩家几, 原来);
    }
    // Padding comes after the ranking: a record of 60 purchases gets 140 entries of -1, which
    // would otherwise count as its most played school. 提高购买费用 in turn needs the padded length, as
    // it writes to position 100.
    补足购买(记录);
    提高购买费用(局, 记录);
    补足装备遗物天赋(局, 记录);
}

int 回合难度(int 结束回合) { return 结束回合 >= 90 ? 5 : 结束回合 >= 70 ? 2 : 结束回合 >= 50 ? 0 : 结束回合 >= 31 ? -1 : -3; }

int 名次难度(int 名次) { return 名次 == 1 ? 3 : 名次 <= 4 ? 1 : 名次 == 8 ? -3 : -1; }

} // namespace

void VKR_角色属性总控::收到匹配对手(const List<角色整局信息存储字典>& 记录)
{
    for (int 玩家 = 1; 玩家 < 8; ++玩家) {
        玩家全局信息存储[玩家] = 记录.get(玩家 - 1);
        整理对局记录(玩家全局信息存储[玩家]);
    }
}

角色整局信息存储字典 VKR_角色属性总控::返回完整的NPC随机信息()
{
    角色整局信息存储字典 记录;
    记录.wjmc = 获取随机名称->获取随机游戏名称();
    记录.jsmc = "无";
    补足购买(记录);
    for (int 次序 : {10, 30, 50, 70, 100})
        记录.hqkpxfcb[次序] = 300;
    for (int 阶段 = 1; 阶段 <= 3; ++阶段) {
        记录.tfsxz.add(random(1, 3));
        记录.zbxz.add(random(0, 每阶装备总数));
        记录.ywxz.add(鼠模式() ? random(0, 鼠鼠总数) : 随机遗物(阶段));
    }
    记录.zbxz.add(-1);
    记录.ywxz.resize(6, -1);
    记录.hx1 = random(0, 16);
    记录.hx2 = random(0, 16);
    记录.bjpm = random(1, 9);
    记录.jshh = random(25, 45);
    记录.jsjf = 1000;
    记录.bjlpxx = List<int>(当前可用流派.begin(), 当前可用流派.end());
    记录.sjbh = -1;
    记录.tx = 记录.txk = 1;
    记录.pxk = {-1, -1, -1};
    return 记录;
}

void VKR_角色属性总控::随机AI_NPC设定()
{
    List<std::string> 角色(玩家可以选择角色名称.begin(), 玩家可以选择角色名称.end());
    角色.remove("克苏鲁之眼");
    for (int 玩家 = 1; 玩家 < 8; ++玩家) // so that no two opponents play the same hero
        角色.remove(玩家全局信息存储[玩家].jsmc);
    list玩家全局信息存储.clear();
    for (int i = 0; i < 7; ++i) {
        list玩家全局信息存储.add(返回完整的NPC随机信息());
        list玩家全局信息存储.back().jsmc = 取出一个(角色);
    }

    int NPC数量 = 需要的NPC数量(*this);
    // Empty slots get generated opponents anyway and so count toward the number. With 5 wanted and
    // 2 empty, 3 more records are replaced, lowest slots first.
    for (int 玩家 = 1; 玩家 < 8; ++玩家)
        NPC数量 -= 是空位(玩家全局信息存储[玩家]);

    for (int 玩家 = 1; 玩家 < 8; ++玩家) {
        auto& 记录 = 玩家全局信息存储[玩家];
        const 同步抽取 同步(*this, 玩家, 同步抽取::开局);
        if (是联网玩家(玩家)) {
            if (记录.pxk.size() >= 3)
                设置破限卡(*this, 玩家, 记录.pxk[0], 记录.pxk[1], 记录.pxk[2]);
        } else if (是空位(记录)) {
            记录 = list玩家全局信息存储[玩家 - 1];
        } else if (NPC数量 > 0) {
            记录 = list玩家全局信息存储[玩家 - 1];
            --NPC数量;
        } else if (记录.hqkplpj.is_absent()) {
            // 整理对局记录 leaves the purchase lists absent when they don't fit together, and then there
            // is nothing to play from.
            记录 = list玩家全局信息存储[玩家 - 1];
        } else {
            适应本局(*this, 玩家);
        }
    }
}

void VKR_角色属性总控::玩家点击选择角色()
{
    设置初始对战角色显示控制->初始角色情况设置();
    const auto& 自己 = 玩家全局信息存储[0];
    int 评级 = 1;
    if (自己.wjmc == 游戏本局玩家名称) {
        int 总和 = 0;
        // Each of the seven opponents adds between -6 and 8. If all of them reached round 75 and
        // won, that is 7 * (2 + 3) = 35 and a rating of 17. The panel gets at least 1, while the
        // stored level is held between 3 and 20.
        for (int 玩家 = 1; 玩家 < 8; ++玩家)
            总和 += 回合难度(玩家全局信息存储[玩家].jshh) + 名次难度(玩家全局信息存储[玩家].bjpm);
        评级 = std::max(总和 / 2, 1);
        当前匹配难度等级 = std::clamp(评级, 3, 20);
    }
    初始面板展示设置控制->设置初始对垒界面并展开(评级, 自己.wjmc, 自己.jsmc, 游戏本局玩家积分);
}
