#include "match/pairing.h"

#include "engine/log.h"
#include "hud/standings_bar.h"
#include "match/controller.h"

using engine::List;

namespace {

bool 最近遇到过(const 对手历史& 历史, int 玩家, int 对手)
{
    return std::ranges::any_of(历史, [&](const PerSlot<>& 一局) { return 一局[玩家] == 对手; });
}

void 记录对手(const 配对依据& 依据, int 玩家, int 对手)
{
    const 对手历史& 已知 = 依据.上几局;
    对手历史& 记录 = 依据.本局记录;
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

    if (依据.已出局 == 4)
        记录[2][玩家] = 对手;
    else if (依据.已出局 == 5)
        记录[1][玩家] = 记录[2][玩家] = 对手;
    else if (依据.已出局 == 6)
        记录[0][玩家] = 记录[1][玩家] = 记录[2][玩家] = -1;
}

int 抽一个(List<int>& 候选, const 配对依据& 依据)
{
    int 位置 = 依据.抽数() * 候选.size() / 100;
    int 玩家 = 候选[位置];
    候选.remove_at(位置);
    return 玩家;
}

// Eight tries for somebody whom the player hasn't met lately; then whoever came last.
int 抽对手(int 玩家, List<int>& 候选, const 配对依据& 依据)
{
    int 位置 = 0;
    for (int 次数 = 0; 次数 < 8; ++次数) {
        位置 = 依据.抽数() * 候选.size() / 100;
        int 对手 = 候选[位置];
        if (!最近遇到过(依据.上几局, 玩家, 对手)) {
            记录对手(依据, 玩家, 对手);
            记录对手(依据, 对手, 玩家);
            break;
        }
    }
    int 对手 = 候选[位置];
    候选.remove_at(位置);
    return 对手;
}

} // namespace

List<int> 配对(const List<int>& 存活玩家, const 配对依据& 依据)
{
    List<int> 组合, 剩余 = 存活玩家;
    while (!剩余.empty()) {
        int 组长 = 0;
        if (组合.empty() || 剩余.size() == 1) {
            组长 = 剩余.front();
            剩余.remove_at(0);
        } else {
            组长 = 抽一个(剩余, 依据);
        }
        组合.add(组长);

        if (!剩余.empty()) {
            组合.add(抽对手(组长, 剩余, 依据));
        } else {
            List<int> 可复制 = 存活玩家;
            可复制.remove(组长);
            组合.add(抽对手(组长, 可复制, 依据));
        }
    }
    return 组合;
}

List<int> VKR_角色属性总控::OL_返回匹配信息组合()
{
    随机数出现次数 = 0;
    当前剩余数字.clear();
    for (int 场地 = 1; 场地 <= 4; ++场地)
        第几组信息(场地).clear();
    auto& 栏位 = 获取随机名称->简化版角色头像控制; // two for each arena
    int 最后栏位 = 8;
    for (int 玩家 = 0; 玩家 < 8; ++玩家) {
        if (存活(玩家))
            当前剩余数字.add(玩家);
        else
            栏位[--最后栏位].active = false;
    }
    本轮战斗匹配玩家数量 = 当前剩余数字.size();
    if (本轮战斗匹配玩家数量 < 2) {
        engine::log_error("当前剩余数字.Count" + std::to_string(本轮战斗匹配玩家数量));
        return {};
    }

    const List<int> 组合 = 配对(
        当前剩余数字, {[this] { return 主机使用随机数(); }, 玩家几匹配上几局对手信息, 结束前存储匹配信息, 总局战斗出局玩家累计});
    当前剩余数字.clear();
    for (int i = 0; i < 组合.size(); ++i)
        第几组信息(i / 2 + 1).add(组合[i]);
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
