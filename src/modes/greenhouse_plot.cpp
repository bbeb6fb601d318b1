/*
 * Runs one plot of the greenhouse grid, which holds a card, a device or nothing. 设置自身内容 stores the
 * content and draws it. A device adds to 当前土地额外提升 of plots around it through 设备拖拽 and 位置调整, and
 * each plot touched redraws itself. A card turns that bonus into fertility, a level and an
 * activation value. A drag withdraws the device's effect first, then follows the pointer, and on
 * release asks the shared parent controller to swap two plots or to recycle the content.
 */
#include "modes/greenhouse.h"

#include "cards/catalogue.h"
#include "modes/ox_devices_table.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

#include <algorithm>
#include <cmath>

namespace {

constexpr engine::Color 增益颜色 = "#20E9DA", 减益颜色 = "#E92220";

std::string 着色(const char* 颜色, std::string 文字) { return fmt::format("<color={}>{}</color>", 颜色, 文字); }

// The fertility that one level costs. It also counts the rarities from 1.
int 每级肥力(int 技能) { return 是普通(技能) ? 1 : 是稀有(技能) ? 2 : 3; }

} // namespace

void VKR_05_牛牛单例控制::created()
{
    for (auto& 一颗 : 星星显示)
        一颗.active = false;
    不可用提示.active = 点击状态显示关闭.active = 控制失效显示判定.active = false;
    on_press = [this](engine::Vec2) { 开始拖动(); };
    on_drag = [this](engine::Vec2 移动) { 拖动(移动); };
    on_release = [this](engine::Vec2) { 结束拖动(); };
}

void VKR_05_牛牛单例控制::设置自身内容(int 卡牌流派, int 卡牌技能, int 设备)
{
    流派 = 卡牌流派;
    技能 = 卡牌技能;
    设备编号 = 设备;
    不可用提示.active = false;
    for (auto& 框 : 技能卡框)
        框.active = false;
    显示图片.material = {};

    for (int i = 0; i < 流派底.size(); ++i)
        流派底[i].active = 流派图片[i].active = false;
    控制失效显示判定.alpha = 1;
    控制失效显示判定.active = !是空地();
    if (设备 != -1)
        显示设备();
    else if (流派 != -1)
        显示卡牌();
    // Passing -1 redraws the bonus and level without the highlight that a gain sets off.
    土地非设备原地更新(-1);
}

void VKR_05_牛牛单例控制::显示卡牌()
{
    显示图片.sprite = 牛牛总调用返回->流派返回调用->_返回技能图片(流派, 技能);
    技能卡框[每级肥力(技能) - 1].active = true;
    // On a card of two 流派, 技能 itself serves as the number of the second one.
    const int 各流派[] = {流派, 技能};
    for (int i = 0; i < (是双流派(技能) ? 2 : 1); ++i) {
        流派底[i].active = 流派图片[i].active = true;
        流派底[i].sprite = 流派底图片(各流派[i]);
        流派图片[i].sprite = 流派标志图片(各流派[i]);
    }
}

void VKR_05_牛牛单例控制::显示设备()
{
    显示图片.sprite = 设备图(设备编号);
    显示图片.material = {"设备"};
    // 当前土地额外提升 is a running sum, so each call here adds the effect once more; 开始拖动 takes it out
    // again with -1.
    设备拖拽(1, false);
    不可用提示.active = !返回判断当前是否满足激活();
    控制失效显示判定.alpha = 不可用提示.active ? 0.5f : 1;
}

void VKR_05_牛牛单例控制::更新特殊卡牌当前状态() { 设置自身内容(流派, 技能, 设备编号); }

bool VKR_05_牛牛单例控制::返回判断当前是否满足激活() const
{
    switch (设备编号) {
    case 营养设备:
        // The row test comes first, because from the last row the index below would lie past the
        // grid.
        return 竖排位置几 < 耕地行数 - 1 && 牛牛总调用返回->所有耕地模块[横排位置几 + 耕地列数 * (竖排位置几 + 1)].技能 != -1;
    case 底限设备: return 竖排位置几 == 耕地行数 - 1;
    case 上限设备: return 竖排位置几 == 0;
    default: return true;
    }
}

void VKR_05_牛牛单例控制::设备拖拽(int 正负, bool 强制)
{
    if (设备编号 == -1 || (!强制 && !返回判断当前是否满足激活()))
        return;
    for (const 设备影响& 影响 : 设备影响表)
        if (影响.设备 == 设备编号)
            位置调整(正负, 影响.数值, 影响.上, 影响.右);
}

void VKR_05_牛牛单例控制::位置调整(int 正负, int 数值, int 上, int 右)
{
    // Rows count downwards, so 上 is subtracted: from column 2, row 3, with 上 1 and 右 -1, the
    // target is column 1, row 2. Targets outside the grid are skipped.
    int 列 = 横排位置几 + 右, 行 = 竖排位置几 - 上;
    if (列 < 0 || 列 >= 耕地列数 || 行 < 0 || 行 >= 耕地行数)
        return;
    auto& 目标 = 牛牛总调用返回->所有耕地模块[列 + 耕地列数 * 行];
    目标.当前土地额外提升 += 正负 * 数值;
    目标.土地非设备原地更新(正负);
}

void VKR_05_牛牛单例控制::土地非设备原地更新(int 正负)
{
    int 提升 = 当前土地额外提升, 肥力 = 提升 + 1;
    点击状态显示关闭.color = 提升 < 0 ? 减益颜色 : 增益颜色;
    点击状态显示关闭.active = 正负 > 0;
    for (auto& 一颗 : 星星显示)
        一颗.active = false;
    // A timer left from an earlier gain would otherwise switch the new highlight off too soon.
    cancel(&VKR_05_牛牛单例控制::延迟取消提示状态);
    if (正负 > 0)
        after(0.7, &VKR_05_牛牛单例控制::延迟取消提示状态);
    // Empty plots and devices return below and keep this zero; a card gets its value in 显示卡牌等级.
    当前卡牌激活价值 = 0;

    if (技能 == -1 || 设备编号 != -1) {
        std::string 加成 = 提升 > 0 ? "+" + std::to_string(提升) : 提升 < 0 ? 着色("#FF0000", std::to_string(提升)) : "";
        显示等级.text = 设备编号 != -1 && 提升 > 0 ? 着色("#FFCC00", 加成) : 加成;
        return;
    }
    if (提升 >= 1) {
        播放界面音效("音效/增强大地");
        浇灌表现.restart();
    }
    显示卡牌等级(肥力);
    // The player's card takes the value of 最高肥力 for this card, not this plot's own 肥力.
    牛牛总调用返回->耕地调整更新玩家的卡牌等级(流派, 技能, 牛牛总调用返回->最高肥力(流派, 技能));
}

void VKR_05_牛牛单例控制::延迟取消提示状态() { 点击状态显示关闭.active = false; }

void VKR_05_牛牛单例控制::显示卡牌等级(int 肥力)
{
    const 卡牌稀有度& 稀有度 = 返回稀有度(技能);
    int 等级 = 返回耕地卡牌等级(技能, 肥力);
    int 满级肥力 = 每级肥力(技能) * 稀有度.最高等级;
    当前卡牌激活价值 = 等级 * 稀有度.卡牌经济;
    控制失效显示判定.alpha = 等级 ? 1 : 0.5f;
    std::string 进度 = fmt::format("{}/{}", 肥力, 满级肥力);
    显示等级.text = !等级 ? 着色("#FF0000", 进度) : 肥力 > 满级肥力 ? 着色("#FFCC00", 进度) : 进度;

    if (!是普通(技能) && 等级) {
        for (int i = 0; i < 等级; ++i)
            星星显示[i].active = true;
        星星显示动画.restart();
    }
}

// Leftover fertility is dropped: at a cost of 2, fertility 5 gives level 2. The clamp turns
// negative fertility into level 0.
int 返回耕地卡牌等级(int 技能, int 肥力) { return std::clamp(肥力 / 每级肥力(技能), 0, 返回稀有度(技能).最高等级); }

namespace {

// A distance in whole plots, rounded to the nearest.
int 格数(float 距离) { return int(std::lround(距离 / 耕地格子大小)); }

} // namespace

int VKR_05_牛牛单例控制::返回当前横排位置() const
{
    return std::clamp(横排位置几 + 格数(position.x - 按下时位置.x), 0, 耕地列数 - 1);
}

int VKR_05_牛牛单例控制::返回当前竖排位置() const
{
    // y grows upwards while rows count downwards, hence the minus. The upper limit is one row past
    // the grid, which 拖动目标 reads as the recycling bin.
    return std::clamp(竖排位置几 - 格数(position.y - 按下时位置.y), 0, 耕地行数);
}

int VKR_05_牛牛单例控制::拖动目标() const
{
    const int 行 = 返回当前竖排位置();
    return 行 == 耕地行数 ? 回收站位置 : 返回当前横排位置() + 耕地列数 * 行;
}

void VKR_05_牛牛单例控制::开始拖动()
{
    牛牛总调用返回->玩法说明.显示地块(*this);
    if (是空地())
        return;
    // The effect must go while the plot's coordinates and content are still those it was added
    // with.
    设备拖拽(-1, false);
    bring_to_front();
    点击状态显示关闭.active = true;
    position = 按下时位置;
}

void VKR_05_牛牛单例控制::拖动(engine::Vec2 移动)
{
    if (是空地())
        return;
    position = position + engine::Vec3(移动) * (1 / parent->scale.x); // so that it stays under the pointer
    牛牛总调用返回->设置位置几为选择状态(拖动目标(), 技能, 设备编号);
}

void VKR_05_牛牛单例控制::结束拖动()
{
    if (是空地())
        return;
    点击状态显示关闭.active = false;
    牛牛总调用返回->设置当前选择提示为空();
    const int 目标 = 拖动目标(), 自身 = 横排位置几 + 耕地列数 * 竖排位置几;
    if (目标 == 回收站位置) {
        牛牛总调用返回->拖入回收站(流派, 技能, 设备编号, 自身);
        牛牛总调用返回->玩法说明.显示规则();
    } else {
        // The target may be the plot itself. This method does not add back the device effect that
        // 开始拖动 withdrew; that is left to the swap.
        牛牛总调用返回->设置位置几根几兑换(自身, 目标);
        牛牛总调用返回->玩法说明.显示地块(牛牛总调用返回->所有耕地模块[目标]);
    }
    牛牛总调用返回->当前移动位置几显示提示 = -1; // or the next drag to the same place would get no answer
    position = 按下时位置;                       // the contents have moved, the plot stays
}
