#include "match/records.h"

#include "cards/card.h"
#include "items/relics.h"
#include "match/shared_tables.h"

#include <algorithm>

using engine::List;

namespace {

constexpr int 最多购买 = 1000, 最多特殊数据 = 100, 最大数值 = 100000;

// Exactly that many entries, each of them allowed or -1.
template <class Allowed>
void 整理选择(List<int>& 选择, int 个数, Allowed&& 可用)
{
    选择.resize(个数, -1);
    for (int i = 0; i < 个数; ++i)
        if (!可用(i, 选择[i]))
            选择[i] = -1;
}

void 限制(List<int>& 各数值, int 最多个数, int 最小 = -最大数值)
{
    if (各数值.size() > 最多个数)
        各数值.resize(最多个数);
    for (int& 数值 : 各数值)
        数值 = std::clamp(数值, 最小, 最大数值);
}

// Gifts, sales and gold gained in between make cards cheaper, but a match has paid half of their price at any time, and held what
// it paid. Otherwise whoever plays from the record would own all its cards in the first round.
void 限制优惠(角色整局信息存储字典& 记录)
{
    int 总价 = 0, 已花 = 0;
    for (int i = 0; i < 记录.hqkpxfcb.size(); ++i) {
        int& 花费 = 记录.hqkpxfcb[i];
        const bool 出售 = 是出售(花费);
        总价 += 出售 ? 0 : 返回稀有度(记录.hqkpjnj[i]).价格;
        花费 = std::max(花费, 总价 / 2 - 已花);
        if (出售)
            花费 = std::min(花费, -1);
        已花 += 花费;
        if (int* 持有金币 = i < 记录.hqkpsjbsz.size() ? &记录.hqkpsjbsz[i] : nullptr; 持有金币 && *持有金币 >= 0)
            *持有金币 = std::max(*持有金币, 花费 / 10);
    }
}

// Under the mouse referee each round brings one entry, but a run of gambles comes in one go.
void 限制连赌(List<int>& 各花费)
{
    constexpr int 最多连赌 = 6; // two rounds in a row that the gambler has won
    int 连赌 = 0;
    for (int& 花费 : 各花费) {
        连赌 = 花费 == 赌中花费 ? 连赌 + 1 : 0;
        if (连赌 > 最多连赌)
            花费 = 连赌 = 0;
    }
}

// Entries that name no card become "any card"; gold stays within what a match can hold.
int 整理购买(角色整局信息存储字典& 记录, bool 是擂台参战)
{
    for (auto* 表 : {&记录.hqkpsjbsz, &记录.hqkplpj, &记录.hqkpjnj})
        限制(*表, 最多购买);
    限制(记录.hqkpxfcb, 最多购买, -1000);
    int 无效 = 0;
    for (int i = 0; i < 记录.hqkplpj.size(); ++i) {
        int &流派几 = 记录.hqkplpj[i], &技能几 = 记录.hqkpjnj[i];
        const bool 赌空 = 记录.hqkpxfcb[i] == 赌空花费 && 是流派(流派几) && 流派几 == 技能几;
        if (赌空 || 是卡牌({流派几, 技能几}))
            continue;
        无效 += 流派几 != -1 && 技能几 != -1;
        流派几 = 技能几 = -1;
    }
    if (是鼠鼠记录(记录))
        限制连赌(记录.hqkpxfcb);
    else if (!是擂台参战) // the arena's records hold a fighter's life where others hold gold
        限制优惠(记录);
    return 无效;
}

void 整理各项选择(角色整局信息存储字典& 记录)
{
    整理选择(记录.tfsxz, 3, [](int, int 天赋) { return 天赋 == 1 || 天赋 == 2; });
    整理选择(记录.zbxz, 4, [](int, int 装备) { return 装备 >= 0 && 装备 < 每阶装备总数; });
    整理选择(记录.ywxz, 6, [](int i, int 编号) { return 编号 >= 0 && (i < 3 ? 编号 < 遗物总数[i + 1] : 是流派(编号)); });
    整理选择(记录.pxk, 3, [](int i, int 数值) { return 数值 >= 0 && 数值 < (i == 0 ? 16 : 23); });
    if (记录.pxk.contains(-1))
        记录.pxk = {-1, -1, -1};
    for (int* 核心 : {&记录.hx1, &记录.hx2})
        if (!是流派(*核心))
            *核心 = -1;
    记录.cw = std::clamp(记录.cw, 0, 3);
}

// What a match brings beside its cards. In thousands of simulated matches that aimed at nothing else, the most was 1,600 life and
// 800 attack; the limits leave room above that. The game itself cuts the gold to 2,000.
void 限制擂台数据(List<int>& 数据)
{
    限制(数据, 擂台数据::项数);
    for (int i = 0; i < 数据.size(); ++i) {
        const int 最多 = i == 擂台数据::永久生命 ? 3000 : i == 擂台数据::永久攻击 ? 1500 : i == 擂台数据::额外金币 ? 2000 : 300;
        数据[i] = std::min(数据[i], 最多);
    }
}

} // namespace

bool 是一局流派(List<int> 各流派)
{
    std::ranges::sort(各流派);
    return 各流派.size() == 8 && std::ranges::all_of(各流派, 是流派) && std::ranges::adjacent_find(各流派) == 各流派.end();
}

bool 是空位(const 角色整局信息存储字典& 记录) { return 记录.wjmc.empty() || 记录.wjmc == "无"; }

void 整理对局记录(角色整局信息存储字典& 记录, bool 是擂台参战, const std::function<void(const std::string& 问题)>& 写日志)
{
    if (是空位(记录))
        return;
    const auto 报告 = [&](const std::string& 问题) { 写日志(问题 + "该数据编号:" + std::to_string(记录.sjbh)); };

    const int 次数 = 记录.hqkplpj.size();
    const auto 不匹配 = [&](const List<int>& 表) { return 表.is_absent() || 表.size() != 次数; };
    if (不匹配(记录.hqkplpj) || 不匹配(记录.hqkpjnj) || 不匹配(记录.hqkpxfcb) || (!是擂台参战 && 不匹配(记录.hqkpsjbsz))) {
        写日志("流派与技能数据不匹配!~");
        报告("传递数据存在问题!~");
        记录.hqkpsjbsz = 记录.hqkpxfcb = 记录.hqkplpj = 记录.hqkpjnj = engine::absent;
    } else if (int 无效 = 整理购买(记录, 是擂台参战)) {
        报告("无效卡牌" + std::to_string(无效) + "张!~");
    }

    if (查找角色编号(记录.jsmc) < 0) {
        报告("不存在的角色" + 记录.jsmc + "!~");
        记录.jsmc = 可选角色[0];
    }
    if (记录.bjlpxx.size() != 8 || !std::ranges::all_of(记录.bjlpxx, 是流派)) {
        if (记录.bjlpxx.get(0, -1) != -1)
            报告("本局流派有误!~");
        记录.bjlpxx = List<int>::of(8, -1);
    }

    整理各项选择(记录);
    限制擂台数据(记录.ltsj);
    if (记录.tssj.empty() || 记录.tssj.size() > 最多特殊数据)
        记录.tssj = {0};
    记录.jshh = std::clamp(记录.jshh, 0, 200);
}
