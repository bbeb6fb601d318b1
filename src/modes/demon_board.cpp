#include "modes/demon_board.h"

#include "engine/resources.h"
#include "match/controller.h"
#include "modes/curse_cards.h"
#include "staging/motions.h"
#include "ui_text/feedback.h"

#include <algorithm>
#include <cstdlib>

using engine::tween;

namespace {

constexpr int 中线 = 4, 路径数量 = 4, 目标排 = 6;

struct 格子 {
    int 行, 列;
};
// The outer corner from which each hero sets out.
constexpr 格子 起点[路径数量] = {{0, 0}, {8, 8}, {0, 8}, {8, 0}};

// -1 on the cross between the quarters.
int 返回方向(格子 格)
{
    if (格.行 == 中线 || 格.列 == 中线)
        return -1;
    for (int 方向 = 0; 方向 < 路径数量; ++方向)
        if ((格.行 > 中线) == (起点[方向].行 > 中线) && (格.列 > 中线) == (起点[方向].列 > 中线))
            return 方向;
    return -1;
}

int 返回排数(格子 格, int 方向) { return std::abs(格.行 - 起点[方向].行) + std::abs(格.列 - 起点[方向].列); }

// Counted from the tile with the smallest row up, on the last path from the largest down.
int 返回第几张(格子 格, int 方向, int 排数)
{
    int 第几张 = 0;
    for (int 行 = 0; 行 < 9; ++行)
        for (int 列 = 0; 列 < 9; ++列) {
            bool 在前 = 方向 == 3 ? 行 > 格.行 : 行 < 格.行;
            第几张 += 在前 && 返回方向({行, 列}) == 方向 && 返回排数({行, 列}, 方向) == 排数;
        }
    return 第几张;
}

} // namespace

void MW_魔王玩法总代码控制调用::created()
{
    战斗棋盘.scale = {1.9f, 1.9f, 1};
    创建位置.position = {中线 * 方块大小, 中线 * 方块大小};
    起始坐标点.position = {0, -1000};
    for (int i = 0; i < 角色控制调整.size(); ++i)
        角色控制调整[i].当前是第几个玩家 = i;
}

void MW_魔王玩法总代码控制调用::started() { start(&MW_魔王玩法总代码控制调用::开局); }

engine::Routine MW_魔王玩法总代码控制调用::开局()
{
    抽取路线();
    co_await wait(1);
    初始化棋盘();
}

void MW_魔王玩法总代码控制调用::抽取路线()
{
    constexpr int 每排数量[] = {2, 3, 4, 3, 2};
    for (auto& 路线 : 移动方块)
        for (int k = 0; k < 路线.size(); ++k)
            路线[k] = engine::random(0, 每排数量[k]);
}

void MW_魔王玩法总代码控制调用::初始化棋盘()
{
    角色控制调整[0].初始化魔王();
    for (int i = 1; i < 角色控制调整.size(); ++i)
        角色控制调整[i].初始化角色();

    // Numbered diagonal by diagonal, so that a wave runs over the board.
    for (int 对角 = 0; 对角 <= 16; ++对角)
        for (int 行 = std::max(0, 对角 - 8); 行 <= std::min(对角, 8); ++行)
            创建地块(行, 对角 - 行);
    for (auto& 角色 : 角色控制调整)
        角色.bring_to_front();
    更新行动回合数(当前回合数);
}

void MW_魔王玩法总代码控制调用::创建地块(int 行, int 列)
{
    int 编号 = 魔王棋盘数量.size(), 方向 = 返回方向({行, 列});
    auto& 地块 = 创建位置.spawn<MW_一块地>("地块" + std::to_string(编号));
    魔王棋盘数量.add(&地块);
    地块.该地块专属编号是 = 编号;
    地块.position = {-float(列) * 方块大小, -float(行) * 方块大小};
    if (方向 == -1) {
        地块.设置地块的状态(地块状态::隔墙);
        if (行 == 中线 && 列 == 中线)
            移动角色(0, 地块);
        return;
    }
    地块.当前地块是方向几 = 方向;
    地块.当前是己方当前排第几个 = 返回排数({行, 列}, 方向);
    地块.当前是第几排第几张 = 返回第几张({行, 列}, 方向, 地块.当前是己方当前排第几个);
    if (地块.当前是己方当前排第几个 == 0) {
        地块.设置地块的状态(地块状态::出发位置);
        移动角色(方向 + 1, 地块);
    } else if (地块.当前是己方当前排第几个 == 目标排) {
        地块.设置地块的状态(地块状态::移动目标);
    } else {
        地块.设置地块显示内容(*this);
    }
}

void MW_魔王玩法总代码控制调用::移动角色(int 第几个, const MW_一块地& 地块)
{
    角色控制调整[第几个].position = 创建位置.position + 地块.position;
}

namespace {

// What a round makes of a path row.
地块状态 返回排状态(int 回合, int 排)
{
    if (排 == 目标排)
        return 地块状态::移动目标;
    if (排 < 回合)
        return 地块状态::不可使用;
    if (排 == 回合)
        return 回合 == 0 ? 地块状态::出发位置 : 地块状态::可使用;
    return 排 == 回合 + 1 ? 地块状态::即将行动 : 地块状态::基础;
}

} // namespace

void MW_魔王玩法总代码控制调用::更新行动回合数(int 当前行动回合)
{
    for (MW_一块地* 地块 : 魔王棋盘数量) {
        if (!地块->当前是隔墙) {
            int 排 = 地块->当前是己方当前排第几个, 方向 = 地块->当前地块是方向几;
            地块->设置地块的状态(返回排状态(当前行动回合, 排));
            bool 是中途落点 = 排 == 当前行动回合 && 排 >= 1 && 排 <= 5 && 移动方块[方向][排 - 1] == 地块->当前是第几排第几张;
            if (是中途落点) {
                角色控制调整[方向 + 1].获得能力提升(地块->地块流派);
                地块->设置地块的状态(地块状态::出发位置);
            }
            if (是中途落点 || (排 == 当前行动回合 && (排 == 0 || 排 == 目标排))) {
                角色控制调整[方向 + 1].角色移动结束();
                移动角色(方向 + 1, *地块);
            }
        }
        if (当前行动回合 == 0)
            地块->设置地台动态表现();
    }
}

void MW_魔王玩法总代码控制调用::清空选中()
{
    当前轮是否使用了特殊能力 = false;
    for (int* 编号 : {&第一个选中编号, &第二个选中编号})
        if (int 选中 = std::exchange(*编号, -1); 选中 != -1)
            魔王棋盘数量[选中]->清空选中提示();
    当前可以激活次数 = 2;
    转化按钮变化.interactable = true;
}

void MW_魔王玩法总代码控制调用::前进一回合()
{
    if (魔王棋盘数量.empty())
        return;
    if (当前回合数 != 4 && 当前回合数 != 5)
        小督调用->刷新卡牌给玩家();
    清空选中();
    if (++当前回合数 > 目标排) {
        角色控制调整[0].魔王震荡();
        抽取路线();
        当前回合数 = 0;
    }
    更新行动回合数(当前回合数);
}

void MW_魔王玩法总代码控制调用::后退一回合()
{
    当前回合数 = std::max(当前回合数 - 1, 0);
    更新行动回合数(当前回合数);
}

void MW_魔王玩法总代码控制调用::点击翻转()
{
    for (MW_一块地* 地块 : 魔王棋盘数量)
        if (!地块->当前是隔墙)
            地块->翻转地块();
}

void MW_魔王玩法总代码控制调用::点击倾斜角度()
{
    engine::kill_tweens(战斗棋盘);
    for (auto& 角色 : 角色控制调整)
        角度倾斜 ? 角色.切换简化版显示() : 角色.切换正常显示();
    tween(战斗棋盘).rotate({角度倾斜 ? 0.0f : 30.0f, 0, 0}, 0.5);
    角度倾斜 = !角度倾斜;
}

void MW_魔王玩法总代码控制调用::标记地块(MW_一块地& 地块)
{
    if (当前轮是否使用了特殊能力)
        return;
    if (地块.当前激活) {
        ++当前可以激活次数;
        (第一个选中编号 == 地块.该地块专属编号是 ? 第一个选中编号 : 第二个选中编号) = -1;
        地块.清空选中提示();
    } else if (当前可以激活次数 <= 0) {
        弹出提示(46);
    } else {
        (第一个选中编号 == -1 ? 第一个选中编号 : 第二个选中编号) = 地块.该地块专属编号是;
        --当前可以激活次数;
        地块.当前激活 = 地块.显示激活状态.active = true;
    }
}

void MW_魔王玩法总代码控制调用::点击确认交换()
{
    if (当前可以激活次数 == 2) {
        弹出提示(45);
        return;
    }
    当前轮是否使用了特殊能力 = true;
    转化按钮变化.interactable = false;
    if (当前可以激活次数 == 1) {
        魔王棋盘数量[第一个选中编号 != -1 ? 第一个选中编号 : 第二个选中编号]->地块刷新自己演示();
        弹出提示(44);
        return;
    }
    auto &甲 = *魔王棋盘数量[第一个选中编号], &乙 = *魔王棋盘数量[第二个选中编号];
    int 流派 = 甲.地块流派, 道具 = 甲.当前特殊地块编号, 等级 = 甲.当前道具等级;
    甲.与对方交换演示(乙.地块流派, 乙.当前特殊地块编号, 乙.当前道具等级);
    乙.与对方交换演示(流派, 道具, 等级);
    弹出提示(43);
}

engine::List<int> MW_魔王玩法总代码控制调用::返回空地块() const
{
    engine::List<int> 空地块;
    for (const MW_一块地* 地块 : 魔王棋盘数量) {
        地块状态 状态 = 地块->当前地块是状态几;
        if (地块->当前特殊地块编号 == -1 && (状态 == 地块状态::基础 || 状态 == 地块状态::即将行动 || 状态 == 地块状态::可使用))
            空地块.add(地块->该地块专属编号是);
    }
    return 空地块;
}

int MW_魔王玩法总代码控制调用::返回当前剩余空地块() const { return 返回空地块().size(); }

void MW_魔王玩法总代码控制调用::释放几个道具(int 数量, int 道具编号, int 道具等级)
{
    engine::List<int> 空地块 = 返回空地块();
    for (int i = std::min(数量, 空地块.size()); i > 0; --i) {
        int 位置 = engine::random(0, 空地块.size());
        投掷道具(*魔王棋盘数量[空地块[位置]], 道具编号, 道具等级);
        空地块.remove_at(位置);
    }
}

void MW_魔王玩法总代码控制调用::投掷道具(MW_一块地& 地块, int 道具编号, int 道具等级)
{
    auto& 道具 = spawn<engine::Particles>("投掷道具");
    engine::Vec3 起点 = 起始坐标点.world_position(), 终点 = 地块.world_position();
    engine::Vec3 偏移{engine::random(-randomOffsetStrength, randomOffsetStrength),
        engine::random(-randomOffsetStrength, randomOffsetStrength), 0};
    道具.set_world_position(起点);
    engine::Vec3 局部起点 = 道具.position;
    道具.set_world_position(终点);
    engine::Vec3 局部终点 = 道具.position;
    道具.position = 局部起点;
    道具.play();
    tween(道具)
        .path({局部起点, (局部起点 + 局部终点) * 0.5f + 偏移, 局部终点}, 飞行时间, engine::Path::smooth)
        .ease(engine::Ease::linear)
        .then([&道具, &地块, 道具编号, 道具等级] {
            地块.设置背面道具内容变化(道具编号, 道具等级);
            道具.stop();
            道具.remove_after(1);
        });
}
