// Who fights whom in a round.

#include "engine/log.h"
#include "hud/standings_bar.h"
#include "match/controller.h"

using engine::List;

namespace {

int 抽位置(VKR_角色属性总控& 局) { return 局.主机使用随机数() * 局.当前剩余数字.size() / 100; }

int 取出玩家(VKR_角色属性总控& 局, int 位置)
{
    const int 玩家 = 局.当前剩余数字[位置];
    局.当前剩余数字.remove_at(位置);
    return 玩家;
}

List<int> 存活玩家(const VKR_角色属性总控& 局)
{
    List<int> 各玩家;
    for (int 玩家 = 0; 玩家 < 8; ++玩家)
        if (局.存活(玩家))
            各玩家.add(玩家);
    return 各玩家;
}

// Leader, then opponent. Who is left over meets a copy of somebody who fights elsewhere too.
List<int> 配成一组(VKR_角色属性总控& 局, bool 是第一组)
{
    auto& 剩余 = 局.当前剩余数字;
    const bool 落单 = 剩余.size() == 1;
    const int 组长 = 取出玩家(局, 是第一组 || 落单 ? 0 : 抽位置(局));
    if (落单) {
        剩余 = 存活玩家(局);
        剩余.remove(组长);
    }
    const int 对手 = 取出玩家(局, 局.随机匹配对手(组长));
    if (落单)
        剩余.clear();
    return {组长, 对手};
}

} // namespace

// Eight tries for somebody whom the player hasn't met lately; then whoever came last.
int VKR_角色属性总控::随机匹配对手(int 玩家几匹配)
{
    int 位置 = 0;
    for (int 次数 = 0; 次数 < 8; ++次数) {
        位置 = 抽位置(*this);
        const int 对手 = 当前剩余数字[位置];
        if (std::ranges::none_of(玩家几匹配上几局对手信息, [&](const PerSlot<>& 一局) { return 一局[玩家几匹配] == 对手; })) {
            更新匹配对手信息记录(玩家几匹配, 对手);
            更新匹配对手信息记录(对手, 玩家几匹配);
            break;
        }
    }
    return 位置;
}

void VKR_角色属性总控::更新匹配对手信息记录(int 玩家几更新, int 匹配的是玩家几)
{
    const int 玩家 = 玩家几更新, 对手 = 匹配的是玩家几;
    const 对手历史& 已知 = 玩家几匹配上几局对手信息;
    对手历史& 记录 = 结束前存储匹配信息;
    if (已知[0][玩家] == -1) {
        记录[0][玩家] = 对手;
    } else if (已知[1][玩家] == -1) {
        记录[1][玩家] = 对手;
    } else if (已知[2][玩家] == -1) {
        记录[2][玩家] = 对手;
    } else {
        记录[2][玩家] = 记录[1][玩家];
        记录[1][玩家] = 记录[0][玩家];
        记录[0][玩家] = 对手;
    }

    // With few players left, less is remembered.
    if (总局战斗出局玩家累计 == 4)
        记录[2][玩家] = 对手;
    else if (总局战斗出局玩家累计 == 5)
        记录[1][玩家] = 记录[2][玩家] = 对手;
    else if (总局战斗出局玩家累计 == 6)
        记录[0][玩家] = 记录[1][玩家] = 记录[2][玩家] = -1;
}

List<int> VKR_角色属性总控::OL_返回匹配信息组合()
{
    随机数出现次数 = 0;
    for (int 场地 = 1; 场地 <= 4; ++场地)
        第几组信息(场地).clear();
    当前剩余数字 = 存活玩家(*this);
    本轮战斗匹配玩家数量 = 当前剩余数字.size();
    auto& 栏位 = 获取随机名称->简化版角色头像控制; // two for each arena
    for (int i = 本轮战斗匹配玩家数量; i < 栏位.size(); ++i)
        栏位[i].active = false;
    if (本轮战斗匹配玩家数量 < 2) {
        engine::log_error("当前剩余数字.Count" + std::to_string(本轮战斗匹配玩家数量));
        return {};
    }

    List<int> 组合;
    for (int 场地 = 1; !当前剩余数字.empty(); ++场地) {
        第几组信息(场地) = 配成一组(*this, 场地 == 1);
        for (int 玩家 : 第几组信息(场地))
            组合.add(玩家);
    }
    if (本轮战斗匹配玩家数量 % 2 == 1)
        栏位[组合.size() - 1].active = true; // the copy's
    return 组合;
}

void VKR_角色属性总控::确定组合后更新对战信息排列()
{
    const int 场地数 = (本轮战斗匹配玩家数量 + 1) / 2;
    判断当前第几组有分身 = 0;
    if (本轮战斗匹配玩家数量 % 2 == 1) {
        // A guest's own pair stands first, wherever the host has it.
        const bool 分身组在前 = 是客机() && OL_数据组兑换 == 场地数 - 1;
        判断当前第几组有分身 = 分身组在前 ? 1 : 场地数;
    }
    for (int 场地 = 1; 场地 <= 场地数; ++场地)
        获取随机名称->设置对战组合位置(第几组信息(场地), 场地, false, 判断当前第几组有分身 == 场地);
}
