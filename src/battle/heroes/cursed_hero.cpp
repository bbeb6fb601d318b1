// 诅咒勇者: curses the equipment of both fighters, and throws more of it.

#include "attributes/equipment_effects.h"
#include "battle/bubble.h"
#include "battle/fighter.h"
#include "cards/dealer.h"
#include "hud/character_panel.h"
#include "items/catalogue.h"
#include "match/controller.h"

// Hands out equipment, cursed to the opponent or plain to the caster, and can lift the caster's
// own curse for seven seconds. The curse is a sign on the effects of held equipment: each change
// of state flips the flag, the display and the effects together. New pieces get a tier from the
// round and the giver's talent, then a number from that tier's list.
void VKR_战斗UI控制角色::大招_诅咒勇者(int)
{
    // 2 means the curse is already lifted. Then only the time is extended, since a second reversal
    // would count the equipment twice; 0 leaves the talent off.
    if (自身诅咒消失几秒 >= 1)
        restart(&VKR_战斗UI控制角色::诅咒勇者大招持续特效, 自身诅咒消失几秒 == 2 ? 2 : 1);
    if (大招获取非诅咒装备 >= 1)
        添加装备(false);
    else
        对方单位数据调用->添加装备(true);
}

void VKR_战斗UI控制角色::初始战斗开始全员诅咒()
{
    for (auto* unit : {this, &*对方单位数据调用}) {
        斗技场总控调用->当前玩家几是被诅咒状态[unit->绑定玩家编号] = true;
        玩家几装备变化为诅咒提示(unit->玩家几);
        unit->反转持有装备(-1);
        unit->刷新全部面板();
    }
}

void VKR_战斗UI控制角色::反转持有装备(int 正反)
{
    反转装备({*斗技场总控调用, *this, 绑定玩家编号}, 正反);
    刷新生命();
}

void VKR_战斗UI控制角色::玩家几装备变化为诅咒提示(int 玩家几)
{
    if (场地在屏幕上())
        (玩家几 == 2 ? 斗技场总控调用->左下角角色信息控制 : 斗技场总控调用->右下角角色信息控制)->自身装备变为诅咒状态();
}

void VKR_战斗UI控制角色::玩家几装备变化为正常显示(int 玩家几)
{
    if (场地在屏幕上())
        (玩家几 == 2 ? 斗技场总控调用->左下角角色信息控制 : 斗技场总控调用->右下角角色信息控制)->自身装备清除诅咒状态();
}

engine::Routine VKR_战斗UI控制角色::诅咒勇者大招持续特效(int 判定几)
{
    auto& cursed = 斗技场总控调用->当前玩家几是被诅咒状态[绑定玩家编号];
    if (判定几 == 1) {
        cursed = false;
        玩家几装备变化为正常显示(玩家几);
        反转持有装备(1);
    }
    刷新全部面板();
    自身诅咒消失几秒 = 2;
    co_await wait(7);
    // After a death the curse does not come back, and the state stays at 2.
    if (有人阵亡())
        co_return;
    自身诅咒消失几秒 = 1;
    cursed = true;
    玩家几装备变化为诅咒提示(玩家几);
    反转持有装备(-1);
    刷新全部面板();
}

// The receiver draws; the giver's talent makes the better tiers likelier.
static int 抽取装备等级(VKR_战斗UI控制角色& 获得者, const VKR_战斗UI控制角色& 给予者)
{
    const auto& match = *获得者.斗技场总控调用;
    int draw = 0;
    if (match.当前战斗回合数 >= match.装备生效回合(1))
        draw = 66 * 获得者.获取随机数值("装备等级", 随机流::大招) / 100;
    // The later round's draw replaces the scaled one. Before it, a draw of 80 gives 66 * 80 / 100
    // = 52, tier 2; after it, 80 gives tier 3. Before both rounds only the talent counts.
    if (match.当前战斗回合数 >= match.装备生效回合(2))
        draw = 获得者.获取随机数值("装备等级", 随机流::大招);
    draw += 给予者.诅咒勇者高级诅咒;
    return draw <= 32 ? 1 : draw <= 65 ? 2 : 3;
}

int VKR_战斗UI控制角色::抽取装备编号(const engine::List<int>& 装备流派)
{
    const auto& banned = 斗技场总控调用->玩家卡牌数据调用->禁用卡组;
    int piece = 0;
    // Banned schools are drawn again, but the twelfth draw stands whatever its school. A negative
    // school is exempt from the ban.
    for (int draws = 0; draws < 12; ++draws) {
        // The cap matters for long lists: with 200 pieces, a draw of 100 would give 201, beyond
        // the last index 199.
        piece = std::min(获取随机数值("装备编号", 随机流::大招) * (装备流派.size() - 1) / 99, 装备流派.size() - 1);
        const int school = 装备流派[piece];
        if (school < 0 || std::find(banned.begin(), banned.end(), school) == banned.end())
            break;
    }
    return piece;
}

void VKR_战斗UI控制角色::添加装备(bool 是诅咒)
{
    auto& match = *斗技场总控调用;
    auto& items = *match.装备遗物名称内容调用;
    // A curse is called on its receiver, so the giver is the opponent.
    const int tier = ::抽取装备等级(*this, 是诅咒 ? *对方单位数据调用 : *this);
    const int piece = 抽取装备编号(tier == 1 ? items.初级装备流派 : tier == 2 ? items.高级装备流派 : items.传说装备流派);
    const int amount = int(大招倍率() * 30);
    if (是诅咒)
        释加破甲(amount, "赠与", -1, -1);
    else
        释加护甲(amount, "赠与", -1, -1, false);

    const engine::Sprite* picture = items.装备图片返回(tier, piece);
    弹出(获得装备弹出);
    诅咒勇者获得装备.sprite = picture;
    获得装备名称.text = items.返回装备名称(tier, piece);
    获得装备名称.color = 是诅咒 ? engine::Color(1, 0, 0) : engine::Color();
    // Only a free place brings the piece's attributes. With all places taken, the armour change
    // and the popup still happen.
    for (auto& place : 已获得装备)
        if (!place.active) {
            place.active = true;
            place.sprite = picture;
            place.material.name = 是诅咒 ? "诅咒材质" : "";
            match.更新所有玩家装备属性提升反向(tier, piece, *this, 是诅咒 ? -1 : 1, true);
            break;
        }
    刷新全部面板();
}
