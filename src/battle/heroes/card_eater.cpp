// 克苏鲁之眼: devours skill cards, its own and its opponent's, for the rest of the fight.

#include "battle/fighter.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "match/controller.h"

// Strikes the opponent, raises the caster's attack for good, then strips the same number of cards
// from both fighters. The stripping runs as a routine that voids the cards first and shows them
// afterwards. A second way in absorbs all of a fighter's own cards before voiding that many. Both
// ways share the list of voided cards, which keeps a card from being drawn twice.
void VKR_战斗UI控制角色::大招_克苏鲁之眼(int)
{
    auto& foe = *对方单位数据调用;
    foe.角色受伤(大招倍率() * 3 * 基础攻击力, 伤害::物理, 技能名::苍击, -1, -1);
    基础攻击力 += float(int(大招倍率() * 20));
    刷新面板(面板::攻击);
    if (克苏鲁之眼大招费卡提升 >= 1)
        固定破甲增伤效果 += 20;
    const int cards = 克苏鲁之眼大招费卡提升 + 5;
    调用克苏鲁之眼大招效果(cards);
    foe.调用克苏鲁之眼大招效果(cards);
}

void VKR_战斗UI控制角色::调用克苏鲁之眼大招效果(int 张数) { restart(&VKR_战斗UI控制角色::克苏鲁之眼大招展示, 张数); }

engine::Routine VKR_战斗UI控制角色::克苏鲁之眼大招展示(int 次数)
{
    // All cards are gone before the first wait; the pauses only pace the display.
    const engine::List<卡牌字典等级> gone = 废除自身当前技能卡(次数);
    for (const auto& card : gone) {
        角色技能展示控制(玩家几, std::to_string(card.卡牌流派) + "," + std::to_string(card.卡牌技能几), "克苏鲁之眼废除卡");
        co_await wait(0.2);
    }
}

engine::List<卡牌字典等级> VKR_战斗UI控制角色::废除自身当前技能卡(int 张数)
{
    engine::List<卡牌字典等级> owned, gone;
    for (const auto& card : 获取流派等级->本局玩家卡牌等级判定[绑定玩家编号])
        if (card.卡牌等级 > 0 && !本局累计废除卡牌.contains(card))
            owned.add(card);
    for (; 张数 > 0 && !owned.empty(); --张数) {
        // Scales the draw to an index: with 5 cards left, a draw of 50 gives 4 * 50 / 100 = 2, and
        // 100 gives the last, 4.
        const int index = (owned.size() - 1) * 获取随机数值("废除卡牌", 随机流::追加) / 100;
        const 卡牌字典等级 card = owned[index];
        owned.remove_at(index);
        本局累计废除卡牌.add(card);
        gone.add(card);
        斗技场总控调用->根据卡牌获得角色提升(玩家控制索引, card.卡牌流派, card.卡牌技能几, 0, card.卡牌等级);
    }
    return gone;
}

static int 拥有卡牌(const engine::List<卡牌字典等级>& 卡牌)
{
    return int(std::count_if(卡牌.begin(), 卡牌.end(), [](const 卡牌字典等级& card) { return card.卡牌等级 > 0; }));
}

int VKR_战斗UI控制角色::比对双方卡牌数量() const
{
    const auto& cards = 获取流派等级->本局玩家卡牌等级判定;
    return 拥有卡牌(cards[绑定玩家编号]) - 拥有卡牌(cards[对方单位数据调用->绑定玩家编号]);
}

void VKR_战斗UI控制角色::废除自身所有卡转化为生命攻击()
{
    int cards = 0;
    for (const auto& card : 获取流派等级->本局玩家卡牌等级判定[绑定玩家编号])
        if (card.卡牌等级 > 0) {
            吸收卡牌(*this, card.卡牌技能几);
            ++cards;
        }
    // Without cards there is nothing to absorb or void, so no panel needs a refresh.
    if (cards == 0)
        return;
    动画攻击速度计算调整();
    调用克苏鲁之眼大招效果(cards);
    刷新生命();
    for (auto row : {面板::攻击, 面板::攻速, 面板::暴击})
        刷新面板(row);
}
