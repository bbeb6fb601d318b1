/*
 * Keeps the coins that one fighter earns during a fight and sets off the effects that hang on
 * their number. A gain has to pass two gates, then raises the earned total, and the effects are
 * checked against the new total before the label is refreshed. Earned and spent coins are counted
 * apart: milestones go by the earned total, while the label and the wine go by the difference.
 */
#include "battle/coins.h"

#include "battle/fighter.h"
#include "battle/presenter.h"
#include "ui_text/feedback.h"

void VKR_05_金币流显示UI控制::初始化显示()
{
    现获得金币数量 = 本场战斗累计消费掉金币 = 0;
    刷新数量();
}

void VKR_05_金币流显示UI控制::关闭金币UI显示()
{
    初始化显示();
    active = false;
}

void VKR_05_金币流显示UI控制::刷新数量() { 金币数量变化.text = "X" + std::to_string(净金币()); }

void VKR_05_金币流显示UI控制::减少金币数字(int 数量)
{
    // Lowers the earned total and not the spent one, so the next milestone moves further away as
    // well.
    现获得金币数量 = std::max(0, 现获得金币数量 - 数量);
    刷新数量();
}

void VKR_05_金币流显示UI控制::获得临时金币(int 数量)
{
    if (绑定角色->有人阵亡()) // a watched kill takes its time, but earns nothing
        return;
    const int thief = 绑定角色->对方单位数据调用->敌人获得金币概率失败;
    // The gain is lost whole when the draw is not above the opponent's value. Below 1 nothing is
    // drawn, so the random stream does not advance.
    if (thief >= 1 && 绑定角色->获取随机数值("大招金币", 随机流::起始) <= thief)
        return;
    active = true;
    if (绑定角色->场地在屏幕上()) {
        播放场景音效("音效/获得金币", 0.5f);
        获得金币特效.play();
        金币袋子动画.restart();
    }
    现获得金币数量 += 数量;
    宴请与酒宴();
    每几枚触发();
    刷新数量();
}

void VKR_05_金币流显示UI控制::宴请与酒宴()
{
    auto& owner = *绑定角色;
    if (owner.大主教征集宴请 > 0 && 现获得金币数量 % 50 == 0)
        owner.弹道控制脚本->角色技能演示(owner.玩家几, owner.当前角色, "大主教宴请释放");
    // The threshold takes the net number: 45 earned and 5 spent are enough.
    if (owner.购买补充酒池并全部清空 > 0 && 净金币() >= 40) {
        // Everything is spent on wine, which is drunk at once.
        owner.角色技能展示控制(owner.玩家几, owner.当前角色, "醉酒仙大招特效");
        现获得金币数量 = 本场战斗累计消费掉金币 = 0;
        owner.酒数值变化(owner.生命上限);
        owner.酒数值变化(-owner.生命上限);
        owner.对方单位数据调用->角色受伤(float(owner.生命上限) * 0.5f * owner.大招倍率(), 伤害::法术, "酒足饭饱", -1, -1);
    }
}

// Every third, fifth, seventh and tenth coin sets something off. Several coins at once may pass a milestone by.
void VKR_05_金币流显示UI控制::每几枚触发()
{
    auto& owner = *绑定角色;
    auto& foe = *owner.对方单位数据调用;
    const auto every = [this](int coins, int effect) { return effect > 0 && 现获得金币数量 % coins == 0; };
    if (every(5, owner.大主教金币上供次数)) {
        owner.弹道类型技能展示通用调用(owner.玩家几, "消费自由", 0);
        // The count is raised after it is used: with 1 the damage is 40, at the next milestone 80.
        owner.延迟造成伤害外部调用(0.25f, 40 * owner.大主教金币上供次数++, 伤害::法术, "救赎", owner.当前角色);
    }
    // A negative value on the opponent works for this fighter, hence the turned sign.
    if (every(3, owner.获得金币恢复生命) || every(3, -foe.获得金币恢复生命))
        owner.释加恢复(20, true, 非卡牌来源, 治疗来源::收集勋章);
    if (every(5, owner.每次造成眩晕获得金币))
        foe.释加眩晕控制(0.1f, 0, "金币控制", 12, 13);
    if (every(5, owner.累计释加破甲获得金币))
        foe.释加破甲(5 * owner.累计释加破甲获得金币, "", 10, 12);
    if (every(5, owner.获得金币释加寒霜))
        foe.释加寒冰(owner.获得金币释加寒霜, "", 8, 12, false);
    if (every(5, owner.获得金币释加怒火))
        owner.释加怒火(owner.获得金币释加怒火, "", 9, 12, false);
    if (every(7, owner.每次闪避概率获得金币) && owner.闪避率 < 60) {
        ++owner.闪避率;
        owner.刷新面板(VKR_战斗UI控制角色::面板::闪避);
    }
    if (every(7, owner.每次暴击概率获得金币)) {
        ++owner.暴击率;
        owner.刷新面板(VKR_战斗UI控制角色::面板::暴击);
    }
    if (every(5, owner.反击获得金币))
        owner.增加反击增伤数值(100);
    // Only the first free slot is filled; one whose countdown still runs is passed over.
    if (every(10, owner.累计获得金币触发召唤单位))
        for (int i = 0; i < owner.宠物.size(); ++i)
            if (!owner.宠物[i].active && owner.宠物[i].该单位正在倒计时判定 == 0) {
                owner.召唤宠物代码(i, owner.累计获得金币触发召唤单位, 1);
                break;
            }
    if (every(5, owner.每次释放大招概率获得金币))
        owner.恢复蓝量(10);
    if (every(5, owner.攻击概率获得金币)) {
        // The division is done in whole numbers: 25 adds 2, and less than 10 adds nothing.
        owner.基础攻击力 += float(owner.攻击概率获得金币 / 10);
        owner.刷新面板(VKR_战斗UI控制角色::面板::攻击);
    }
    if (every(5, owner.累计获得5金币消费1金币)) {
        owner.弹道类型技能展示通用调用(owner.玩家几, "消费自由", 0);
        // Spending leaves the earned total alone, so the rhythm of the milestones is kept.
        ++本场战斗累计消费掉金币;
        owner.延迟造成伤害外部调用(0.75f, owner.累计获得5金币消费1金币, 伤害::法术, "消费自由", owner.当前角色);
    }
}
