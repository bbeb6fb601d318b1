/*
 * Builds a 9 by 9 board whose middle row and column are walls, and moves four heroes through its
 * quarters in rounds 0 to 6. 开局() draws the routes and then creates the tiles; stepping changes
 * 当前回合数, from which 更新行动回合数() derives the tile states and the heroes' places. In between, the
 * player marks up to two tiles and confirms, and 释放几个道具() lands items on empty ones. A tile's
 * number is its index in 魔王棋盘数量, which the marks and the throws rely on.
 */
#include "modes/demon_board.h"

#include "match/controller.h"
#include "modes/curse_cards.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

#include <algorithm>
#include <cstdlib>

using engine::tween;

namespace {

constexpr int 边长 = MW_魔王玩法总代码控制调用::长度, 末格 = 边长 - 1, 中线 = 边长 / 2;
constexpr int 路径数量 = 4, 目标排 = 6, 每轮激活次数 = 2;

struct 格子 {
    int 行, 列;
};
// The outer corner from which each hero sets out.
constexpr 格子 起点[路径数量] = {{0, 0}, {末格, 末格}, {0, 末格}, {末格, 0}};

// -1 on the cross between the quarters.
int 返回方向(格子 格)
{
    if (格.行 == 中线 || 格.列 == 中线)
        return -1;
    // A tile belongs to the corner on the same side of both middle lines: (1, 7) has a small row
    // and a large column, like (0, 8), so it gives 2.
    for (int 方向 = 0; 方向 < 路径数量; ++方向)
        if ((格.行 > 中线) == (起点[方向].行 > 中线) && (格.列 > 中线) == (起点[方向].列 > 中线))
            return 方向;
    return -1;
}

int 返回排数(格子 格, int 方向) { return std::abs(格.行 - 起点[方向].行) + std::abs(格.列 - 起点[方向].列); }

// Counted from the tile with the smallest row up, on the last path from the largest down.
int 返回第几张(格子 格, int 方向, int 排数)
{
    // A path row is a diagonal with at most one tile in each board row, so counting its tiles in
    // earlier rows gives the position. Row 2 of path 0 holds (0, 2), (1, 1) and (2, 0), which
    // become 0, 1 and 2.
    int 第几张 = 0;
    for (int 行 = 0; 行 < 边长; ++行)
        for (int 列 = 0; 列 < 边长; ++列) {
            bool 在前 = 方向 == 3 ? 行 > 格.行 : 行 < 格.行;
            第几张 += 在前 && 返回方向({行, 列}) == 方向 && 返回排数({行, 列}, 方向) == 排数;
        }
    return 第几张;
}

} // namespace

void MW_魔王玩法总代码控制调用::created()
{
    // Tiles run from here towards negative coordinates, so a shift of four tiles puts the middle
    // one on the board's origin.
    创建位置.position = {中线 * 方块大小, 中线 * 方块大小};
    for (int i = 0; i < 角色控制调整.size(); ++i)
        角色控制调整[i].当前是第几个玩家 = i;
    for (int 方向 = 0; 方向 < 路径数量; ++方向)
        if (起点[方向].列 > 中线) // so that all look at the king
            角色控制调整[方向 + 1].显示角色.scale.x *= -1;
}

void MW_魔王玩法总代码控制调用::enabled()
{
    显示步数();
    更新指引();
    if (魔王棋盘数量.empty()) // the page may have been left before its board was built
        restart(&MW_魔王玩法总代码控制调用::开局);
}

// The page opens on the view that shows the whole figures.
void MW_魔王玩法总代码控制调用::started() { 点击倾斜角度(); }

engine::Routine MW_魔王玩法总代码控制调用::开局()
{
    抽取路线();
    co_await wait(1);
    初始化棋盘();
}

void MW_魔王玩法总代码控制调用::抽取路线()
{
    // The number of tiles in path rows 1 to 5; rows 0 and 6 have one tile each and need no draw.
    // So 路线[k] belongs to row k + 1.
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
    for (int 对角 = 0; 对角 <= 2 * 末格; ++对角)
        for (int 行 = std::max(0, 对角 - 末格); 行 <= std::min(对角, 末格); ++行)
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
        // Only these tiles get a link to the board and a type. Rows 0 and 6 do without, which
        // holds as long as 返回排状态() gives them no clickable state.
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
    // Tested first, or the goal would count as 即将行动 in round 5 and as 可使用 in round 6. In round 2,
    // rows 0 and 1 are 不可使用, 2 is 可使用, 3 is 即将行动, and 4 and 5 are 基础.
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
            // The index 排 - 1 is valid only for rows 1 to 5, so the range tests must come before
            // the lookup.
            bool 是中途落点 = 排 == 当前行动回合 && 排 > 0 && 排 < 目标排 && 移动方块[方向][排 - 1] == 地块->当前是第几排第几张;
            if (是中途落点) {
                角色控制调整[方向 + 1].获得能力提升(地块->地块流派);
                // Replaces the 可使用 state set above, so the tile under the hero shows no picture
                // and can't be clicked.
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
    显示步数();
    更新指引();
}

void MW_魔王玩法总代码控制调用::显示步数()
{
    步数.text = fmt::format(fmt::runtime(双语("第 {} / {} 步", "Step {} of {}")), 当前回合数, 目标排);
    步数条.fill = float(当前回合数) / 目标排;
}

void MW_魔王玩法总代码控制调用::更新指引()
{
    constexpr const char* 按剩余次数[] = {"two marked", "one marked", "none marked"};
    指引.state = 当前回合数 == 目标排 ? "arrived" : 当前轮是否使用了特殊能力 ? "swapped" : 按剩余次数[当前可以激活次数];
}

void MW_魔王玩法总代码控制调用::清空选中()
{
    当前轮是否使用了特殊能力 = false;
    for (int* 编号 : {&第一个选中编号, &第二个选中编号})
        if (int 选中 = std::exchange(*编号, -1); 选中 != -1)
            魔王棋盘数量[选中]->清空选中提示();
    当前可以激活次数 = 每轮激活次数;
    转化按钮变化.interactable = true;
}

void MW_魔王玩法总代码控制调用::前进一回合()
{
    if (魔王棋盘数量.empty())
        return;
    if (当前回合数 != 目标排 - 2 && 当前回合数 != 目标排 - 1) // the last two steps to the king deal no cards
        小督调用->刷新卡牌给玩家();
    清空选中();
    // After round 6 the next step starts over: new routes are drawn, and round 0 puts the heroes
    // back in their corners.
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
    更新指引();
}

void MW_魔王玩法总代码控制调用::点击倾斜角度()
{
    engine::kill_tweens(战斗棋盘);
    for (auto& 角色 : 角色控制调整)
        角度倾斜 ? 角色.切换简化版显示() : 角色.切换正常显示();
    tween(战斗棋盘).rotate({角度倾斜 ? 0.0f : MW_角色信息::棋盘倾角, 0, 0}, 0.5);
    角度倾斜 = !角度倾斜;
    战斗棋盘.state = 角度倾斜 ? "tilted" : "";
}

// Keeps 当前可以激活次数 at 2 less the number of filled slots. Marking 12 and 20 and then unmarking 12
// leaves the first slot at -1 and the second at 20, so a single mark may sit in either slot.
void MW_魔王玩法总代码控制调用::标记地块(MW_一块地& 地块)
{
    if (当前轮是否使用了特殊能力)
        return;
    if (地块.当前激活) {
        ++当前可以激活次数;
        (第一个选中编号 == 地块.该地块专属编号是 ? 第一个选中编号 : 第二个选中编号) = -1;
        地块.清空选中提示();
    } else if (当前可以激活次数 <= 0) {
        弹出提示(提示语::最多两个地块);
    } else {
        (第一个选中编号 == -1 ? 第一个选中编号 : 第二个选中编号) = 地块.该地块专属编号是;
        --当前可以激活次数;
        地块.当前激活 = 地块.显示激活状态.active = true;
    }
    更新指引();
}

void MW_魔王玩法总代码控制调用::点击确认交换()
{
    if (当前可以激活次数 == 每轮激活次数) {
        弹出提示(提示语::未选地块);
        return;
    }
    当前轮是否使用了特殊能力 = true;
    转化按钮变化.interactable = false;
    更新指引();
    if (当前可以激活次数 == 1) {
        魔王棋盘数量[第一个选中编号 != -1 ? 第一个选中编号 : 第二个选中编号]->地块刷新自己演示();
        弹出提示(提示语::地块已转化);
        return;
    }
    auto &甲 = *魔王棋盘数量[第一个选中编号], &乙 = *魔王棋盘数量[第二个选中编号];
    // The next call overwrites 甲, so its values are kept here for 乙.
    int 流派 = 甲.地块流派, 道具 = 甲.当前特殊地块编号, 等级 = 甲.当前道具等级;
    甲.与对方交换演示(乙.地块流派, 乙.当前特殊地块编号, 乙.当前道具等级);
    乙.与对方交换演示(流派, 道具, 等级);
    弹出提示(提示语::地块已交换);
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

int MW_魔王玩法总代码控制调用::发送道具到空地块(int 确定投掷地块) const
{
    engine::log(fmt::format("确定投掷地块{}魔王棋盘数量.Length{}", 确定投掷地块, 魔王棋盘数量.size()));
    return 返回空地块().get(确定投掷地块, -1);
}

// Both ends are included. Taking each drawn number out of 剩余 prevents repeats and ends the draw
// when none are left: 0 to -1 gives an empty list, and 0 to 2 with four wanted gives three
// numbers.
engine::List<int> MW_魔王玩法总代码控制调用::获取随机数字(int 最小, int 最大, int 几个数字)
{
    engine::List<int> 剩余, 抽出;
    for (int 数字 = 最小; 数字 <= 最大; ++数字)
        剩余.add(数字);
    while (抽出.size() < 几个数字 && !剩余.empty()) {
        const int 位置 = engine::random(0, 剩余.size());
        抽出.add(剩余[位置]);
        剩余.remove_at(位置);
    }
    return 抽出;
}

void MW_魔王玩法总代码控制调用::释放几个道具(int 数量, int 道具编号, int 道具等级)
{
    const int 空地块数 = 返回当前剩余空地块();
    engine::log("剩余空地块" + std::to_string(空地块数));
    // The positions refer to the empty tiles as counted above; that list holds through the loop,
    // since an item is written to its tile only after its flight.
    for (int 位置 : 获取随机数字(0, 空地块数 - 1, 数量)) {
        start(&MW_魔王玩法总代码控制调用::抛物线运动协程, 发送道具到空地块(位置), 道具编号, 道具等级);
        指引.state = "thrown";
    }
}

// The parcel lies on its tile for a moment, since the item itself goes to the tile's back.
engine::Routine MW_魔王玩法总代码控制调用::抛物线运动协程(int 地块编号, int 道具编号, int 道具等级)
{
    constexpr double 停留时间 = 2, 消失时间 = 0.5;
    MW_一块地& 地块 = *魔王棋盘数量[地块编号];
    auto 随机偏移 = [this] { return engine::random(-randomOffsetStrength, randomOffsetStrength); };
    const engine::Vec3 偏移{随机偏移(), 随机偏移(), 随机偏移()};
    const engine::Vec3 起点 = 起始坐标点.position, 终点 = 创建位置.position + 地块.position;
    auto& 道具 = 战斗棋盘.spawn<engine::Node>("投掷道具");
    auto& 火花 = 道具.spawn<engine::Particles>("落地火花");
    for (const double 出发 = engine::now(); engine::now() - 出发 < 飞行时间; co_await end_of_frame()) {
        const float t = float(engine::now() - 出发) / 飞行时间;
        // The factor 4t(1 - t) is 0 at both ends and 1 halfway, so the random offset bends the
        // path without moving its ends.
        道具.position = 起点 + (终点 - 起点) * t + 偏移 * (4 * t * (1 - t));
    }
    道具.position = 终点;
    地块.设置背面道具内容变化(道具编号, 道具等级);
    火花.play();
    tween(道具).fade(0, 消失时间).delay(停留时间).then([&道具] { 道具.remove(); });
}
