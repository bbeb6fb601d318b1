// 伶: its ultimate drives evil spirits out, and owes some charged slashes.

#include "battle/fighter.h"
#include "hud/statistics.h"

void VKR_战斗UI控制角色::大招_伶(int)
{
    展示("恶灵驱散");
    if (热度值 < 0)
        释加怒火(int(热度值 * -0.5f), "恶灵驱散", -1, -1, true);
    if (护甲值 < 0)
        释加护甲(int(护甲值 * -0.5f), "恶灵驱散", -1, -1, true);
    if (中毒值 > 0) {
        统计(&VKR_统计数据面板控制模块::抵抗中毒战斗数据, "恶灵驱散", 0.5f * 中毒值, -1, -1);
        中毒值 *= 0.5f;
    }
    设置显示buff状态();
    伶大招连续释放几次被动 = 天赋提升伶大招次数 + 3;
}
