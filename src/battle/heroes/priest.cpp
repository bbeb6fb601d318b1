// 大主教: a prayer counts down and ends in one great blow.

#include "battle/fighter.h"
#include "battle/presenter.h"

void VKR_战斗UI控制角色::大招_大主教(int)
{
    int seconds = 获取随机数值("吟唱时间", 随机流::吟唱) / 5 + 10;
    if (大主教吟唱时间增加 >= 1)
        seconds += 获取随机数值("吟唱时间", 随机流::吟唱) / 10 + 20;
    // The prayer itself strikes, so it begins in every arena.
    弹道控制脚本->角色技能演示(玩家几, std::to_string(seconds), "大主教大招释放");
}
