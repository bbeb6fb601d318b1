// One of the match's schools becomes another: cards, experience, history and shop follow.

#include "attributes/school_exchange.h"

#include "attributes/school_bar.h"
#include "battle/fighter.h"
#include "cards/dealer.h"
#include "engine/random.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "items/merchant.h"
#include "match/controller.h"
#include "match/setup.h"
#include "modes/greenhouse.h"
#include "staging/base_scene.h"

卡牌字典 换流派(卡牌字典 卡牌, int 原有流派, int 新流派)
{
    const auto 换 = [&](int 流派) { return 流派 == 原有流派 ? 新流派 : 流派; };
    return 是卡牌(卡牌) ? 规范卡牌(换(卡牌.卡牌流派), 换(卡牌.卡牌技能几)) : 卡牌;
}

bool 对玩家禁用(const VKR_发牌总控代码& 发牌, int 流派)
{
    const 祈愿状态& 祈愿 = *发牌.创建角色信息档案及其他角色初始信息档案;
    const int 交换前 = 流派 == 祈愿.本局原有流派[0] ? 祈愿.本局转化流派[0] : 祈愿.转化前流派(0, 流派);
    return std::ranges::count(发牌.禁用卡组, 交换前) > 0;
}

namespace {

// The player's levels and experience move; what he had in the new school is replaced.
void 转移卡牌和经验(VKR_发牌总控代码& 发牌, int 玩家几, int 原有流派, int 新流派)
{
    auto& 全部卡牌 = 发牌.本局玩家卡牌等级判定[玩家几];
    for (auto& 卡牌 : 全部卡牌) {
        if (卡牌.卡牌等级 == 0 || (卡牌.卡牌流派 != 原有流派 && 卡牌.卡牌技能几 != 原有流派))
            continue;
        const 卡牌字典 新卡牌 = 换流派({卡牌.卡牌流派, 卡牌.卡牌技能几}, 原有流派, 新流派);
        全部卡牌[卡牌位次(新卡牌)].卡牌等级 = std::exchange(卡牌.卡牌等级, 0);
    }
    auto& 经验 = 发牌.所有玩家流派等级[玩家几];
    经验[新流派] = std::exchange(经验[原有流派], 0);
}

// What a relic was told to favour goes on being favoured.
void 转移遗物所选流派(VKR_角色属性总控& 局, int 玩家几, int 原有流派, int 新流派)
{
    for (PerSlot<>* 所选 : {&局.祝福法盘, &局.流派秘笈, &局.幸运草, &局.传家宝上一轮流派1, &局.传家宝上一轮流派2})
        if ((*所选)[玩家几] == 原有流派)
            (*所选)[玩家几] = 新流派;
    auto& 遗物选择 = 局.玩家全局信息存储[玩家几].ywxz;
    for (int i = 3; i < 遗物选择.size(); ++i)
        if (遗物选择[i] == 原有流派)
            遗物选择[i] = 新流派;
    if (玩家几 == 0)
        for (卡牌字典* 遗宝 : {&局.七星遗宝卡是, &局.七星遗宝2卡是, &局.七星遗宝3卡是})
            *遗宝 = 换流派(*遗宝, 原有流派, 新流派);
}

} // namespace

void VKR_角色属性总控::玩家流派替换(int 本局流派, int 替换流派)
{
    判断当前卡组是否存在不应该存在流派(本局流派, 替换流派);
    修正玩家某个流派所有卡牌属性转化到另一个流派上(0, 本局流派, 替换流派);
    转化自身存储的卡牌数据进行更新(本局流派, 替换流派);
}

// The shop's cards of the old school become those of the new one.
void VKR_角色属性总控::判断当前卡组是否存在不应该存在流派(int 问题编号, int 转化编号)
{
    for (auto& 位置 : 控制按钮模式调用->四张卡牌控制) {
        卡牌字典& 卡牌 = 当前显示出售卡牌情况[位置.当前卡牌是位置几];
        if (!位置.active || (卡牌.卡牌流派 != 问题编号 && 卡牌.卡牌技能几 != 问题编号))
            continue;
        卡牌 = 换流派(卡牌, 问题编号, 转化编号);
        控制按钮模式调用->显示出售卡牌(位置.当前卡牌是位置几);
    }
}

void VKR_角色属性总控::修正玩家某个流派所有卡牌属性转化到另一个流派上(int 玩家几, int 转移的流派, int 转移新的流派技能)
{
    if (是联网() && 玩家几 == 0) {
        OL_回合数据整合.QF.add(转移的流派);
        OL_回合数据整合.QF.add(转移新的流派技能);
    }
    本局原有流派[玩家几] = 转移的流派;
    本局转化流派[玩家几] = 转移新的流派技能;
    转移卡牌和经验(*玩家卡牌数据调用, 玩家几, 转移的流派, 转移新的流派技能);
    转移遗物所选流派(*this, 玩家几, 转移的流派, 转移新的流派技能);
    if (玩家几 != 0)
        return;
    流派信息获取->设置流派几为转化流派(转移的流派, 转移新的流派技能);
    流派信息获取->设置单个流派经验等级更新(转移新的流派技能, 玩家卡牌数据调用->所有玩家流派等级[玩家几][转移新的流派技能]);
}

void VKR_角色属性总控::转化自身存储的卡牌数据进行更新(int 问题编号, int 转化编号)
{
    auto &流派 = 玩家卡牌数据调用->玩家本局累计获得流派几, &技能几 = 玩家卡牌数据调用->玩家本局累计获得技能几;
    for (int i = 0; i < 流派.size(); ++i) {
        const 卡牌字典 新卡牌 = 换流派({流派[i], 技能几[i]}, 问题编号, 转化编号);
        流派[i] = 新卡牌.卡牌流派;
        技能几[i] = 新卡牌.卡牌技能几;
    }
    牛牛耕地数据调用->替换流派(问题编号, 转化编号);
}

void VKR_角色属性总控::清除当前的祈福属性(int 玩家几)
{
    if (本局转化流派[玩家几] != -1) {
        const int 原有 = std::exchange(本局原有流派[玩家几], -1), 转化 = std::exchange(本局转化流派[玩家几], -1);
        判断当前卡组是否存在不应该存在流派(转化, 原有);
        转移卡牌和经验(*玩家卡牌数据调用, 玩家几, 转化, 原有);
        转移遗物所选流派(*this, 玩家几, 转化, 原有);
        if (玩家几 == 0) {
            转化自身存储的卡牌数据进行更新(转化, 原有);
            流派信息获取->设置所有流派转化清除(原有, 转化);
            流派信息获取->设置单个流派经验等级更新(原有, 玩家卡牌数据调用->所有玩家流派等级[0][原有]);
        }
    }
    if (玩家几 == 0)
        流派信息获取->设置所有流派祈福清除(祈愿流派[0]);
    祈愿流派[玩家几] = -1;
}

// The pig referee gives the player another hero, and a new wish with it.
void VKR_角色属性总控::设置接受猪猪模式角色变化()
{
    清除当前的祈福属性(0);
    猪猪模式_强制更换角色(engine::random(0, 玩家可以选择角色名称.size()));
    if (玩家全局信息存储[0].jsmc != "克苏鲁之眼")
        装备or遗迹控制->初始商人设置("祈愿", 1, true);
}

void VKR_角色属性总控::猪猪模式_强制更换角色(int 更换角色编号)
{
    auto& 玩家 = 玩家全局信息存储[0];
    玩家.tfsxz = {-1, -1, -1};
    战况(0).当前角色名称 = 玩家.jsmc = 玩家可以选择角色名称[更换角色编号];
    获取随机名称->更新玩家几的数据信息更新(0);
    控制按钮模式调用->读档卡牌状态(); // other cards suit the new hero
    右下角角色信息控制->设置角色相关信息(0, 0);
    设置玩家当前场景内血量上限();
    基地场景控制调用->切换角色特效(玩家.jsmc);
    设置杜苟赌运(*this);
}

// A card leaves the greenhouse for good.
void VKR_角色属性总控::修正玩家卡牌的技能等级(int 流派几, int 技能几, int 当前删除卡牌价值)
{
    战况(0).玩家卡牌经济 -= 当前删除卡牌价值;
    const 卡牌字典 牌库卡牌 = 玩家卡牌数据调用->牌库的卡牌(0, {流派几, 技能几});
    玩家卡牌数据调用->退还卡牌到牌库(牌库卡牌.卡牌流派, 牌库卡牌.卡牌技能几);
    增加流派经验(0, 流派几, -当前删除卡牌价值 / 100);
    if (是双流派(技能几)) {
        玩家卡牌数据调用->退还卡牌到牌库(牌库卡牌.卡牌技能几, 牌库卡牌.卡牌流派);
        增加流派经验(0, 技能几, -当前删除卡牌价值 / 100);
    }
    玩家卡牌数据调用->本局玩家卡牌等级判定[0][卡牌位次({流派几, 技能几})].卡牌等级 = 0;
    设置玩家当前场景内血量上限(); // fewer cards and less experience: he will start the next fight weaker
}

void VKR_角色属性总控::更新面板玩家数据(int 玩家几, int 数据几, int 场地几)
{
    if (场地几 != 当前是在场地几页面)
        return;
    const auto& 右侧 = *所有玩家控制[2 * 场地几 - 2];
    const bool 战斗结束 = !右侧.开始战斗判定 && 右侧.有人阵亡();
    if (玩家几 == 1 && 右侧.绑定玩家编号 == 0 && 战斗结束)
        设置玩家当前场景内血量上限(); // the local player goes on to his next fight
    else if (玩家几 == 1)
        右下角角色信息控制->更新数据几(数据几, 2 * 场地几 - 2);
    if (玩家几 == 2)
        左下角角色信息控制->更新数据几(数据几, 2 * 场地几 - 1);
}
