/*
 * Turns a player's experience in the schools into changes of his fighter: the experience gives a
 * tier, and the tier gives life and selects the column of 流派效果表 that is applied.
 */
#include "attributes/school_effects.h"

#include "attributes/school_tiers.h"
#include "battle/opening.h"
#include "cards/dealer.h"
#include "match/controller.h"

#include <cmath>

static void 写入流派阶段(战斗状态& 角色, int 流派, int 阶段, float 祈愿倍率)
{
    for (const 流派效果& 效果 : 流派效果表) {
        if (效果.流派 != 流派)
            continue;
        // The tier must be 1 to 4 here. With the prayer's 1.5 a bonus of 5 becomes 7.5, which 加整数
        // cuts to 7.
        const float 数值 = 效果.阶段[阶段 - 1] * (效果.祈愿 ? 祈愿倍率 : 1);
        switch (效果.方式[阶段 - 1]) {
        case 流派效果::加: 效果.字段.增加(角色, 数值); break;
        case 流派效果::加整数: 效果.字段.增加(角色, std::trunc(数值)); break;
        case 流派效果::替换: 效果.字段.设为(角色, 数值); break;
        }
    }
}

void 写入流派效果(const 效果对象& 对象)
{
    static constexpr int 生命[] = {0, 60, 180, 360, 600};
    const auto& [总控, 角色, 玩家几] = 对象;
    const auto& 各派经验 = 总控.玩家卡牌数据调用->所有玩家流派等级[玩家几];
    for (int 流派 = 0; 流派 < 各派经验.size(); ++流派) {
        const int 阶段 = 流派阶段(各派经验[流派], 总控.精算天才[玩家几] >= 1);
        if (阶段 == 0)
            continue;
        // The amounts do not add up over the tiers: tier 3 gives 360 alone.
        增减生命(角色, 生命[阶段]);
        写入流派阶段(角色, 流派, 阶段, 总控.祈愿流派[玩家几] == 流派 ? 1.5f : 1);
    }
}
