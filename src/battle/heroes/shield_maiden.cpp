// 珂丽娜: stores what her shield absorbs, and gives it back.

#include "battle/hit.h"

// Charges, then releases the ultimate. While charging, and through the passive, part of each hit
// is absorbed into a store that the strike adds to its damage and then empties.
engine::Routine VKR_战斗UI控制角色::珂丽娜大招蓄力(float 延迟时间)
{
    播放音效判定("珂丽娜持续蓄力");
    播放动画("VKR_DaZhao0", true);
    珂丽娜蓄力阶段判定 = 1;
    不可添加晕眩状态判定 = true;
    start(&VKR_战斗UI控制角色::大招延迟回蓝, 延迟时间 + 大招1动画间隔);
    当前能量值 = 0;
    co_await wait(延迟时间);
    珂丽娜蓄力阶段判定 = 0;
    if (!开始战斗判定)
        co_return;
    释放大招触发效果();
    播放动画("VKR_DaZhao", false);
    co_await wait(大招1动画间隔);
    不可添加晕眩状态判定 = false;
}

void VKR_战斗UI控制角色::大招_珂丽娜(int)
{
    屏幕震动(1);
    展示("冲击特效");
    对方单位数据调用->角色受伤(大招倍率() * 200 + float(珂丽娜累计吸收伤害), 伤害::物理, 技能名::丽娜绝技, -1, -1);
    珂丽娜累计吸收伤害 = 0;
    特殊BUFF显示调用自身提升.初始化BUFF显示(0);
}

void VKR_战斗UI控制角色::珂丽娜吸收(一击& 击)
{
    float absorbed;
    if (珂丽娜蓄力阶段判定 == 1) {
        absorbed = 击.数值 * float(珂丽娜大招吸收伤害百分比) / 100;
    } else if (珂丽娜被动超过伤害降低 >= 1 && 击.数值 > float(珂丽娜被动超过伤害降低)) {
        展示("珂丽娜被动触发特效");
        // Only the excess counts: with limit 100 and 50 percent, a hit of 180 stores 40 and goes
        // on with 140.
        absorbed = (击.数值 - float(珂丽娜被动超过伤害降低)) * float(珂丽娜被动降低百分比) / 100;
    } else {
        return;
    }
    珂丽娜累计吸收伤害 += int(absorbed);
    特殊BUFF显示调用自身提升.珂丽娜获得层数(int(absorbed));
    击.数值 -= absorbed;
}
