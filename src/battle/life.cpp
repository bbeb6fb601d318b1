// How a fighter's life and its maximum move, and how its bar shows them.

#include "battle/fighter.h"
#include "battle/opening.h"
#include "battle/places.h"
#include "engine/log.h"
#include "hud/fighter_badges.h"
#include "match/battle_clock.h"
#include "match/controller.h"

void VKR_战斗UI控制角色::更改生命值并刷新生命上限(int 增减生命值)
{
    增减生命(*this, 增减生命值);
    生命变化之后();
}

// What a rule takes from life and its maximum leaves the unit alive; only losing life kills.
void VKR_战斗UI控制角色::增减生命上限(int 增减生命值)
{
    增减生命(*this, 增减生命值);
    刷新生命();
}

void VKR_战斗UI控制角色::刷新生命()
{
    当前生命值 = 角色阵亡判定 ? 0 : std::max(当前生命值, 1.0f); // it neither kills nor revives
    生命变化之后();
}

void VKR_战斗UI控制角色::生命变化之后()
{
    更新当前血量UI();
    体型随生命变化();
    if (是本地玩家() && 生命上限 >= 15000)
        斗技场总控调用->解锁成就(成就号::超大的, "超大的", "生命上限超过15000");
}

// A slime's body grows with its maximum life.
void VKR_战斗UI控制角色::体型随生命变化()
{
    float size = 1;
    if (粘液体质 != 0) {
        size = std::min(float(生命上限 / 20) / 100 + 0.5f, 7.0f);
        刷新面板(面板::攻击);
    }
    if (size == 体型)
        return;
    体型 = size;
    engine::tween(*this).value(&角色_spine动画.bearing.growth, 舞台上的体型(size), 0.1);
}

int VKR_战斗UI控制角色::通用血量变化表现(int 变化数值)
{
    // Healing raises the maximum of a slime, and of the holder of the cross up to its cap.
    if (粘液体质 != 0 || 耶稣架 >= 1) {
        if (耶稣架 >= 1 && 生命上限 > 9999) {
            判断是否强制更新联网生命信息();
            更新当前血量UI();
        } else if (!是联网客户端()) {
            更改生命值并刷新生命上限(变化数值);
        }
        return 变化数值;
    }
    const float excess = 当前生命值 + float(变化数值) - float(生命上限);
    if (excess > 0) {
        if (恢复超上限转化为护甲 > 0)
            释加护甲(int(excess * 0.2f), "虔诚", -1, -1, true);
        变化数值 = int(float(生命上限) - 当前生命值);
    }
    if (!是联网客户端())
        当前生命值 += float(变化数值);
    判断是否强制更新联网生命信息();
    更新当前血量UI();
    return 变化数值;
}

void VKR_战斗UI控制角色::自身流失生命(int 流失生命)
{
    当前生命值 -= float(流失生命);
    if (耶稣架 >= 1) {
        生命上限 -= 流失生命;
        if (生命上限 >= 10000) {
            生命上限 = 9999;
            当前生命值 = 9999;
        }
        生命上限 = std::max(生命上限, 1);
    }
    当前生命值 = std::max(当前生命值, 1.0f);
    生命变化之后();
}

void VKR_战斗UI控制角色::判断是否强制更新联网生命信息()
{
    // A maximum of 0 or less cannot come from a sound host. Both fighters may fall together.
    if (!是联网客户端() || 服务器更新当前生命 == 未收到 || 服务器更新最大生命 <= 0 || 角色阵亡判定
        || (有人阵亡() && 服务器更新当前生命 > 0))
        return;
    engine::log(
        "更新：" + 当前角色 + "生命：" + std::to_string(服务器更新当前生命) + "最大生命：" + std::to_string(服务器更新最大生命));
    当前生命值 = float(服务器更新当前生命);
    生命上限 = 服务器更新最大生命;
    生命变化之后();
    if (当前生命值 <= 0 && 阵亡方式 == 到时间)
        倒计时结束强制失败方阵亡();
    else if (当前生命值 <= 0)
        start(&VKR_战斗UI控制角色::角色阵亡, 阵亡方式 == 被震倒);
}

void VKR_战斗UI控制角色::更新当前血量UI()
{
    const float share = 当前生命值 / float(生命上限);
    _当前生命值.text = std::to_string(int(当前生命值));
    _当前生命值表现.fill = share;
    engine::kill_tweens(_损失生命动态表现);
    engine::tween(_损失生命动态表现).fill(share, 0.5);
    血量差数值刷新();
}

void VKR_战斗UI控制角色::血量差数值刷新()
{
    auto& foe = *对方单位数据调用;
    // At the time limit the share of life decides, so that is what the last seconds show.
    const bool percent = 斗技场总控调用->血量差是显示百分比 || 斗技场计时控制->快到时间();
    const auto life = [&](const VKR_战斗UI控制角色& unit) {
        return percent ? unit.当前生命值 / float(unit.生命上限) * 100 : unit.当前生命值;
    };
    if (life(*this) == life(foe)) {
        _与敌人血量差值.text = foe._与敌人血量差值.text = percent ? "0%" : "0";
        return;
    }
    const auto show = [&](engine::Text& label, float lead) {
        label.text = (lead > 0 ? "+" : "-") + std::to_string(int(std::abs(lead))) + (percent ? "%" : "");
        label.color = lead > 0 ? engine::Color(0.607843f, 1, 0.607843f) : engine::Color(1, 0.607843f, 0.607843f);
    };
    show(_与敌人血量差值, life(*this) - life(foe));
    show(foe._与敌人血量差值, life(foe) - life(*this));
}

void VKR_战斗UI控制角色::设置显示buff状态()
{
    _护甲BUFF->设置层数(int(护甲值));
    _中毒BUFF->设置层数(int(-中毒值));
    _热度BUFF->设置层数(int(热度值));
}
