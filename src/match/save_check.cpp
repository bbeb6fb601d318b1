/*
 * Checks the numbers of a saved match against the ranges that the tables allow, before anything is
 * looked up with them. 号码有效 takes the match apart and hands its parts to small checks, which share
 * the inclusive ranges defined at the top. One number out of range makes the whole match invalid.
 * Nothing is repaired or changed, so the caller only learns yes or no.
 */
#include "match/save_check.h"

#include "items/relics.h"
#include "match/whole_match.h"
#include "modes/ox_devices_table.h"

#include <algorithm>

using engine::List;

namespace {

struct 范围 {
    int 最小, 最大;

    bool 有(int 数) const { return 最小 <= 数 && 数 <= 最大; }
    template <class 各数>
    bool 全有(const 各数& 数) const
    {
        return std::ranges::all_of(数, [this](int 一个) { return 有(一个); });
    }
};

// Most tables have a number for "none".
constexpr 范围 流派{攻击流, 机械流}, 流派或无{-1, 机械流}, 技能或无{-1, 22}, 玩家位或无{-1, 7}, 生肖{0, 11}, 场地或无{0, 4},
    名次{0, 8}, 阶段或无{0, 3}, 天赋{-1, 2}, 装备{-1, 每阶装备总数 - 1}, 随机种子{0, 1000};

bool 卡牌有效(const 卡牌字典& 卡牌) { return 流派或无.有(卡牌.卡牌流派) && 技能或无.有(卡牌.卡牌技能几); }

// Device numbers need not be consecutive, so the table is searched instead of comparing with a
// range.
bool 是设备或无(int 设备) { return 设备 == -1 || std::ranges::find(设备资料表, 设备, &设备资料::编号) != 设备资料表.end(); }

bool 规则有效(const 对局规则& 规则)
{
    // Only an offline match in the ordinary mode passes; a room or a special fight is refused
    // here.
    return 规则.联网对战判定 == 离线 && 规则.擂台比赛模式 == 普通对局 && 范围{0, 8}.有(规则.匹配模式更改了难度编号)
        && 范围{-1, 爆裂领域}.有(规则.当日巅峰之旅) && 生肖.有(规则.本轮裁判选择编号是几)
        && 范围{规则.无特殊规则, 规则.猪规则}.有(规则.裁判模式) && 流派.全有(规则.当前可用流派) && 流派或无.全有(规则.破限卡流派)
        && 技能或无.全有(规则.破限卡技能几);
}

bool 物品有效(const 物品效果& 物品)
{
    return 阶段或无.全有(物品.传家宝) && 阶段或无.有(物品.黄金三角) && 流派或无.全有(物品.流派秘笈)
        && 流派或无.全有(物品.传家宝上一轮流派1) && 流派或无.全有(物品.传家宝上一轮流派2);
}

bool 每局有效(const 每局状态& 每局)
{
    return 流派或无.全有(每局.祝福法盘) && 流派或无.全有(每局.幸运草) && 卡牌有效(每局.七星遗宝卡是)
        && 卡牌有效(每局.七星遗宝2卡是) && 卡牌有效(每局.七星遗宝3卡是)
        && std::ranges::all_of(每局.当前显示出售卡牌情况, 卡牌有效) && std::ranges::all_of(每局.记录当前设备发放编号, 是设备或无)
        && 范围{-1, 遗物总数[1] - 1}.全有(每局.本局遗物编号) && 随机种子.有(每局.主机随机数) && 随机种子.有(每局.记录主机随机值)
        && std::ranges::all_of(每局.AI获得卡牌位次, [](int 位次) { return 位次 >= 0; });
}

bool 牌局有效(const 牌局状态& 牌局)
{
    const auto 等级有效 = [](const 卡牌字典等级& 卡牌) {
        return 卡牌.卡牌等级 == 0 || 是卡牌({卡牌.卡牌流派, 卡牌.卡牌技能几}); // below 0 on a plot that a device has spoilt
    };
    const auto 卡牌组有效 = [&](const List<卡牌字典等级>& 各卡牌) {
        // Either no cards at all or the full grid of 16 * 23 = 368 entries; any other length would
        // break lookups by school and skill.
        return 各卡牌.empty() || (各卡牌.size() == 16 * 23 && std::ranges::all_of(各卡牌, 等级有效));
    };
    return 流派或无.全有(牌局.禁用卡组) && std::ranges::all_of(牌局.本局玩家卡牌等级判定, 卡牌组有效)
        && 流派或无.全有(牌局.玩家本局累计获得流派几) && 技能或无.全有(牌局.玩家本局累计获得技能几);
}

bool 记录有效(const 角色整局信息存储字典& 记录)
{
    if (!记录.jsmc.empty() && 记录.jsmc != "初始化" && 查找角色编号(记录.jsmc) < 0) // as it is before the pick
        return false;
    for (int i = 0; i < 记录.ywxz.size(); ++i)
        if (!(i < 3 ? 范围{-1, 遗物总数[i + 1] - 1} : 流派或无).有(记录.ywxz[i]))
            return false;
    return 天赋.全有(记录.tfsxz) && 装备.全有(记录.zbxz) && 流派或无.全有(记录.hqkplpj) && 技能或无.全有(记录.hqkpjnj)
        && 流派或无.有(记录.hx1) && 流派或无.有(记录.hx2) && 流派或无.全有(记录.bjlpxx);
}

} // namespace

bool 号码有效(const 对局全貌& 全貌)
{
    // The binding has to name every member of 对局全貌, so adding one stops the build here until
    // somebody decides whether it needs a check.
    const auto& [规则, 选人, 物品, 战局, 每局, 祈愿, 回合, 牌局, 耕地, 来访, 流派栏, 标记, 能量, 玩家, 战况, 已布局, 统计,
        战斗历史] = 全貌;
    const auto 统计有效 = [](const 战斗统计& 一边) {
        return std::ranges::all_of(一边.各场角色, [](const 参战者& 一个) { return 玩家位或无.有(一个.玩家); });
    };
    return 规则有效(规则) && 范围{-1, 生肖.最大}.有(选人.存档确定了裁判了) && 物品有效(物品) && 每局有效(每局)
        && std::ranges::all_of(战局.玩家几匹配上几局对手信息, [](const PerSlot<>& 一局) { return 玩家位或无.全有(一局); })
        && 流派或无.全有(祈愿.祈愿流派) && 流派或无.全有(祈愿.本局原有流派) && 流派或无.全有(祈愿.本局转化流派) && 牌局有效(牌局)
        && 流派或无.全有(耕地.存档位置几流派几) && 技能或无.全有(耕地.存档位置几技能几)
        && std::ranges::all_of(耕地.存档位置几设备几, 是设备或无) && 场地或无.有(来访.当前商店等级)
        && 流派或无.有(流派栏.当前玩家主流派) && 流派或无.有(流派栏.当前玩家副流派)
        && std::ranges::all_of(标记,
            [](const 流派标记& 一个) {
                return 范围{0, 2}.全有(一个.标记遗物位置);
            })
        && std::ranges::all_of(玩家, 记录有效)
        && std::ranges::all_of(战况, [](const 对局匹配数据字典& 一个) { return 名次.有(一个.出局排名第几); })
        && std::ranges::all_of(统计, 统计有效);
}
