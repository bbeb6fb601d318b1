// What the sixteen schools are called and what they give.

#include "cards/tables.h"

// The rows carry no code of their own, so position is all that ties a name to its school. The
// first sixteen rows stand in the same order as 流派说明表: row 5 is the summoning school in both, row
// 12 the gold school. Moving or inserting a row in one table alone would pair names with the wrong
// descriptions. Each pair holds the Chinese name first and the short English one second. The last
// row, index 16, has a name but no description, so an index that is valid here must be below 16
// before it is used on the other table.
const Words 流派名称表[17] = {
    {"攻击流", "Atk"},
    {"恢复流", "Rec"},
    {"中毒流", "Psn"},
    {"生命流", "HP"},
    {"大招流", "Ult"},
    {"召唤流", "Sum"},
    {"暴击流", "Crit"},
    {"闪避流", "Dodge"},
    {"冷霜流", "Frost"},
    {"热火流", "Flame"},
    {"破甲流", "APen"},
    {"护甲流", "Armor"},
    {"金币流", "Gold"},
    {"控制流", "Ctrl"},
    {"反击流", "CtrAtk"},
    {"机械流", "Mech"},
    {"全能流", "All-in"},
};

// Each row holds three Chinese and English pairs: the full description, a shorter wording, and a
// note in brackets whose two texts are empty where there is nothing to add. A list such as
// 10/20/30/50 gives one figure per tier, lowest first, so the third tier of the first row reads 30
// attack speed and 9 attack power. The poison row starts with 0 because its first tier leaves the
// interval alone. Neighbouring literals join into one string: a comma between them would shift the
// fields, and a space inside the split closing tag of the summoning row would break the tag.
const 流派说明行 流派说明表[16] = {
    {{"提升<color=#726F6F>10/20/30/50</color>攻速，<color=#726F6F>3/6/9/15</color>点攻击力。",
         "Increase <color=#726F6F>10/20/30/50</color> attack speed, <color=#726F6F>3/6/9/15</color> attack power."},
        {"提升<color=#726F6F>10/20/30/50</color>攻速，<color=#726F6F>3/6/9/15</color>点攻击力。",
            "Inc <color=#726F6F>10/20/30/50</color> atk spd, <color=#726F6F>3/6/9/15</color> atk pow."},
        {"", ""}},
    {{"每次回复增加<color=#726F6F>5/10/15/25</color>。", "Each recovery increases by <color=#726F6F>5/10/15/25</color>."},
        {"每次回复增加<color=#726F6F>5/10/15/25</color>。", "Each recov inc <color=#726F6F>5/10/15/25</color>."}, {"", ""}},
    {{"每次施加中毒的层数增加<color=#726F6F>2/3/5/7</color>，降低<color=#726F6F>0/0.1/0.1/0.2</color>毒伤害间隔。",
         "Each application of Poison increases the stack by <color=#726F6F>2/3/5/7</color>, reduces the Poison damage interval "
         "by <color=#726F6F>0/0.1/0.1/0.2</color>."},
        {"每次施加中毒的层数增加<color=#726F6F>2/3/5/7</color>，降低<color=#726F6F>0/0.1/0.1/0.2</color>毒伤害间隔。",
            "Inc <color=#726F6F>2/3/5/7</color> Poison stacks, dec <color=#726F6F>0/0.1/0.1/0.2</color> Poison dmg interval."},
        {"(不会受到闪避、暴击影响)", "(Not affected by evasion & crit)"}},
    {{"减少<color=#726F6F>5%/10%/15%/25%</color>所受魔法伤害。最大生命值增加<color=#726F6F>3%/6%/9%/15%</color>",
         "Reduce <color=#726F6F>5%/10%/15%/25%</color> magic damage taken. Maximum Health increases by "
         "<color=#726F6F>3%/6%/9%/15%</color>"},
        {"减少<color=#726F6F>5%/10%/15%/25%</color>所受魔法伤害。最大生命值增加<color=#726F6F>3%/6%/9%/15%</color>",
            "Dec <color=#726F6F>5%/10%/15%/25%</color> magic dmg taken. Inc Max HP <color=#726F6F>3%/6%/9%/15%</color>."},
        {"", ""}},
    {{"大招效果提升<color=#726F6F>10%/20%/30%/50%</color>，基础魔法恢复提升<color=#726F6F>2/4/6/10</color>点。",
         "Ultimate skill effect increases by <color=#726F6F>10%/20%/30%/50%</color>, base magic recovery increases by "
         "<color=#726F6F>2/4/6/10</color> points."},
        {"大招效果提升<color=#726F6F>10%/20%/30%/50%</color>，基础魔法恢复提升<color=#726F6F>2/4/6/10</color>点。",
            "Inc ult effect <color=#726F6F>10%/20%/30%/50%</color>, base magic recov <color=#726F6F>2/4/6/10</color> pts."},
        {"", ""}},
    {{"首发召唤单位附加生命值提升<color=#726F6F>10%/17%/25%/40%</color>，召唤单位攻击间隔降低<color=#726F6F>0.06/0.12/0.18/0.3</"
      "color>秒。",
         "The opening summons' bonus health increases by <color=#726F6F>10%/17%/25%/40%</color>, summoned units' attack interval "
         "reduces by <color=#726F6F>0.06/0.12/0.18/0.3</color> seconds."},
        {"首发召唤单位附加生命值提升<color=#726F6F>10%/17%/25%/40%</color>，召唤单位攻击间隔降低"
         "<color=#726F6F>0.06/0.12/0.18/0.3</color>秒。",
            "Inc opening summons' bonus HP <color=#726F6F>10%/17%/25%/40%</color>, dec atk interval "
            "<color=#726F6F>0.06/0.12/0.18/0.3</color> s."},
        {"(初始生命100、攻击20、攻击间隔1.5s)", "(Init HP 100, Atk 20, Atk interval 1.5s)"}},
    {{"暴击伤害倍率增加<color=#726F6F>20%/30%/40%/70%</color>，增加<color=#726F6F>3/5/7/10</color>点暴击。",
         "Critical damage multiplier increases by <color=#726F6F>20%/30%/40%/70%</color>, increases "
         "<color=#726F6F>3/5/7/10</color> critical chance."},
        {"暴击伤害倍率增加<color=#726F6F>20%/30%/40%/70%</color>，增加<color=#726F6F>3/5/7/10</color>点暴击。",
            "Inc crit dmg multiplier <color=#726F6F>20%/30%/40%/70%</color>, crit chance <color=#726F6F>3/5/7/10</color>."},
        {"(基础暴击伤害为150%)", "(Base crit dmg 150%)"}},
    {{"减少<color=#726F6F>7%/12%/18%/25%</color>所受物理伤害，增加<color=#726F6F>2/4/6/10</color>点闪避。",
         "Reduce <color=#726F6F>7%/12%/18%/25%</color> physical damage taken, increases <color=#726F6F>2/4/6/10</color> "
         "evasion."},
        {"减少<color=#726F6F>7%/12%/18%/25%</color>所受物理伤害，增加<color=#726F6F>2/4/6/10</color>点闪避。",
            "Dec <color=#726F6F>7%/12%/18%/25%</color> phys dmg taken, inc <color=#726F6F>2/4/6/10</color> evasion."},
        {"(被晕眩时无法闪避)", "(Can't evade when stunned)"}},
    {{"每次施加冷霜的层数增加<color=#726F6F>12%/24%/36%/60%</color>。",
         "Each application of Frost increases the stack by <color=#726F6F>12%/24%/36%/60%</color>."},
        {"每次施加冷霜的层数增加<color=#726F6F>12%/24%/36%/60%</color>。",
            "Inc <color=#726F6F>12%/24%/36%/60%</color> Frost stacks."},
        {"(降低目标单位攻击速度、能量恢复速度)", "(Reduce target's atk spd & energy recov spd)"}},
    {{"每次施加热火的层数增加<color=#726F6F>12%/24%/36%/60%</color>。",
         "The number of Fire stacks applied each time increases by <color=#726F6F>12%/24%/36%/60%</color>."},
        {"每次施加热火的层数增加<color=#726F6F>12%/24%/36%/60%</color>。",
            "Inc <color=#726F6F>12%/24%/36%/60%</color> Fire stacks."},
        {"(提升目标单位攻击速度、能量恢复速度)", "(Increase target's atk spd & energy recov spd)"}},
    {{"每次施加破甲的层数增加<color=#726F6F>2/4/6/10</color>。",
         "The number of Armor Penetration stacks applied each time increases by <color=#726F6F>2/4/6/10</color>."},
        {"每次施加破甲的层数增加<color=#726F6F>2/4/6/10</color>。", "Inc <color=#726F6F>2/4/6/10</color> Armor Pen stacks."},
        {"(每次造成伤害破甲数值减少30%)", "(Armor pen value -30% per dmg dealt)"}},
    {{"每次施加护甲的层数增加<color=#726F6F>2/4/6/10</color>。",
         "The number of Armor stacks applied each time increases by <color=#726F6F>2/4/6/10</color>."},
        {"每次施加护甲的层数增加<color=#726F6F>2/4/6/10</color>。", "Inc <color=#726F6F>2/4/6/10</color> Armor stacks."},
        {"(每次受到伤害护甲数值减少30%)", "(Armor value -30% per dmg taken)"}},
    {{"战斗结算金币提高<color=#726F6F>40%/70%/100%/150%</color>。",
         "The gold paid out after a fight increases by <color=#726F6F>40%/70%/100%/150%</color>."},
        {"战斗结算获得金币增加<color=#726F6F>40%/70%/100%/150%</color>。",
            "Inc post - battle gold <color=#726F6F>40%/70%/100%/150%</color>."},
        {"", ""}},
    {{"每次施加控制效果提升<color=#726F6F>10%/20%/30%/50%</color>。",
         "The control effect applied each time increases by <color=#726F6F>10%/20%/30%/50%</color>."},
        {"每次施加控制效果提升<color=#726F6F>10%/20%/30%/50%</color>。",
            "Inc control effect <color=#726F6F>10%/20%/30%/50%</color>."},
        {"(角色下方黄色条累计控制满一圈时(0~1),触发眩晕1秒)", "(Stun 1s when yellow bar fills (0~1))"}},
    {{"反击流：  "
      "受到普通攻击时，获得<color=#726F6F>6/8/10/14</color>点反击能量,受伤<color=#726F6F>10/15/20/30</color>%转化为反击增伤",
         "Counter - attack Style: When attacked by a normal attack, gain <color=#726F6F>6/8/10/14</color> Counter - attack "
         "Energy points, and <color=#726F6F>10/15/20/30</color>% of the damage taken is converted into counter - attack damage "
         "increase."},
        {"受到普通攻击时，获得<color=#726F6F>6/8/10/14</color>点反击能量,受伤<color=#726F6F>10/15/20/30</color>%转化为反击增伤",
            "Norm atk: gain <color=#726F6F>6/8/10/14</color> counter - atk energy, convert <color=#726F6F>10/15/20/30</color>% "
            "dmg to counter - atk dmg inc."},
        {"(反击能量60：下次受到攻击时，反击并附加增伤效果。反击期间无敌0.1s)", "(Counter atk at 60 energy. Invincible 0.1s)"}},
    {{"机械基础攻击提<color=#726F6F>40/60/80/100</color>。",
         "The basic attack of the mechanical unit increases by <color=#726F6F>40/60/80/100</color>."},
        {"解锁一个每秒攻击一次的机械枪,拥有<color=#726F6F>40/60/80/100</color>点攻击",
            "Unlock 1 - atk/s mechanical gun, <color=#726F6F>40/60/80/100</color> atk pow."},
        {"(流派经验4解锁,每秒造成一次伤害,每2秒补充一发子弹,弹药上限5)", "(Unlock at lvl 4. Dmg per sec. 1 bullet/2s, max 5)"}},
};
