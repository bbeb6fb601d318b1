// The counter-attack: a bar of energy and a growing bonus, released together at the hit that they absorb.

#include "battle/fighter.h"
#include "hud/combat_log.h"
#include "hud/statistics.h"
#include "match/controller.h"
#include "ui_text/language.h"

bool VKR_战斗UI控制角色::反击受阻()
{
    // The fighter's own state is asked first, so the opponent's chance is drawn only when nothing
    // else blocks. Gains of energy and of bonus each make this draw for themselves.
    if (无敌状态判定 || 眩晕状态判定 || !开始战斗判定 || 冰封状态 > 0)
        return true;
    return 低位抽中(对方单位数据调用->反击破坏, 随机流::闪避与反击);
}

void VKR_战斗UI控制角色::释加反击能量(int 数值)
{
    if (反击受阻())
        return;
    反击能量条显示关闭.active = true;
    // Truncated before it is doubled: 5 with 50 percent more is 7.5, becomes 7, and 静蓄反击 makes it
    // 14.
    const int gain = int((1 + float(反击能量获取增强百分比) / 100) * float(数值));
    反击能量 += 静蓄反击 >= 1 ? 2 * gain : gain;
    反击能量 = std::min(反击能量, 反击触发能量());
    反击能量条显示.material.name = 反击能量 == 反击触发能量() ? "反击UI提示特效" : "";
    反击能量条显示.fill = float(反击能量) / 60;
    // The pulse under way is ended and the size put back first, or quick gains in a row would
    // start from a bar already grown.
    engine::kill_tweens(反击能量条显示);
    反击能量条显示.scale = {1, 1, 1};
    engine::tween(反击能量条显示).scale(1.1f, 0.1).yoyo(2);
}

void VKR_战斗UI控制角色::增加反击增伤数值(int 数值)
{
    if (反击受阻())
        return;
    // With 锐芒反击 a gain of 100 counts as 175. The limit of 1200 is applied to the sum, after this.
    反击增伤 += 锐芒反击 >= 1 ? int(float(数值) * 1.75f) : 数值;
    if (斗技场总控调用->是否锁定上限)
        反击增伤 = std::min(反击增伤, 1200);
    反击增伤数字.text = std::to_string(反击增伤);
}

void VKR_战斗UI控制角色::触发反击技能及特效显示(float 敌方造成伤害, std::string_view 伤害类型)
{
    if (大比兜 >= 1) {
        if (每次反击提升大比兜伤害 >= 1 && (大比兜当前距离 < 3 || 不大比兜攻击眩晕 != 0))
            大比兜额外伤害 += 300;
        大比兜前进(1);
    }
    // Zero also gives 0.1 seconds; only a negative value gives none.
    if (洞察宝石 >= 0)
        start(&VKR_战斗UI控制角色::无敌触发, 洞察宝石 > 0 ? 0.25f : 0.1f);
    if (场地在屏幕上())
        restart(&VKR_战斗UI控制角色::反击特效调用相机显示);
    展示("反击特效");
    反击能量 = 0;
    反击能量条显示.fill = 0;
    反击能量条显示.material = {};
    // Energy and bonus are emptied before the blow is struck, so nothing that the blow sets off
    // can spend them a second time. The bonus restarts at 100 with 剑签, else at 0.
    const int bonus = std::exchange(反击增伤, 剑签 >= 1 ? 100 : 0);
    if (击能 != 0) {
        装备触发效果显示("击能", "初级装备", 0, 击能 > 0 ? 双语("+10能量", "+10 energy") : 双语("-10能量", "-10 energy"));
        恢复蓝量(击能 > 0 ? 10 : -10);
    }
    反击增伤数字.text = std::to_string(反击增伤);
    反击伤害(float(bonus) + 敌方造成伤害 + 当前生命值 * float(反击额外造成自身百分比生命伤害) / 100, 伤害类型);
    对方单位数据调用->角色受伤泛白();
    反击附加效果();
}

void VKR_战斗UI控制角色::反击伤害(float 伤害, std::string_view 伤害类型)
{
    auto& foe = *对方单位数据调用;
    if (!抽中(反击削减生命上限, 随机流::闪避与反击))
        return foe.角色受伤(伤害, 伤害类型, "反击伤害", 14, 16);
    记入战报(战报::神圣, 当前角色, "断脉反击", foe.当前角色, 伤害, "断脉反击", -1, -1);
    战斗数据传输->添加伤害类型战斗数据(场地() - 1, "断脉反击", std::string(伤害类型), 伤害, 0, 14, 19);
    // This way cuts the maximum life in place of an ordinary hit and does not go through 角色受伤, so
    // the log, the statistics and the check for death are done here.
    foe.更改生命值并刷新生命上限(-int(伤害));
    if (foe.当前生命值 <= 0)
        foe.通用角色_损失生命值(0, true, "断脉反击");
}

void VKR_战斗UI控制角色::反击附加效果()
{
    if (反击回复生命 >= 1)
        释加恢复(反击回复生命, true, 1, 14);
    if (反击恢复召唤单位生命 >= 1)
        恢复召唤单位(反击恢复召唤单位生命);
    // The value counts tenths of a second: 5 stuns for half a second.
    if (反击添加控制 >= 1 && 抽中(40, 随机流::闪避与反击))
        对方单位数据调用->释加眩晕控制(float(反击添加控制) * 0.1f, 0, "反击控制", 13, 14);
    if (反击获得金币 >= 1 && 抽中(40, 随机流::开战))
        获得金币(反击获得金币);
    if (反击增加机械攻击速度2秒 >= 1 && 机械枪属性调用.active)
        机械枪属性调用.增加机械攻击速度2秒(反击增加机械攻击速度2秒);
    if (反击增伤N秒 >= 1) {
        展示(卡名(14, 18));
        start(&VKR_战斗UI控制角色::增伤百分比持续几秒, 反击增伤N秒);
    }
}
