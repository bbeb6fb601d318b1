#include "match/pairing.h"

#include "hud/standings_bar.h"
#include "match/controller.h"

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

int 抽一个(engine::List<int>& 候选, const 配对依据& 依据)
{
    int 位置 = 依据.抽数() * 候选.size() / 100;
    int 玩家 = 候选[位置];
    候选.remove_at(位置);
    return 玩家;
}

// Eight tries for somebody whom the player hasn't met lately; then whoever came last.
int 抽对手(int 玩家, engine::List<int>& 候选, const 配对依据& 依据)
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

engine::List<int> 配对(const engine::List<int>& 存活玩家, const 配对依据& 依据)
{
    engine::List<int> 组合, 剩余 = 存活玩家;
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
            engine::List<int> 可复制 = 存活玩家;
            可复制.remove(组长);
            组合.add(抽对手(组长, 可复制, 依据));
        }
    }
    return 组合;
}
