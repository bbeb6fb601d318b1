/*
 * Runs the panel for choosing a school and hands the result to the match controller. Each way in,
 * be it the wish, the swap or a relic, stores what the choice is for in 当前遗物名称 and goes through
 * 准备选择, which clears the earlier picks. Clicks on the boxes then record positions, and the confirm
 * button appears once the picks suffice: one for a wish or relic, one in each row for a swap. 点击确认
 * reads the stored purpose and positions to decide which controller call to make.
 */
#include "items/school_choice.h"

#include "attributes/school_tiers.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/resources.h"
#include "items/catalogue.h"
#include "items/merchant.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/format.h>

namespace {

// Channels run from 0 to 1. The divisor is a float because 176 / 255 in integers would be 0
// instead of about 0.69.
const engine::Color 灰色{176 / 255.0f, 176 / 255.0f, 176 / 255.0f}, 橙色{1, 135 / 255.0f, 0}, 绿色{108 / 255.0f, 1, 70 / 255.0f};

// These two double as purposes in 当前遗物名称, where 点击确认 compares them with relic names, so neither
// may equal the name of a relic.
const char *const 祈愿 = "祈愿流派", *const 替换 = "替换";
const Words 祈愿标题{"选择<color=#FFF109>祈愿</color>流派：", "Select the <color=#FFF109>Wish</color> style of play", 45, 20};

// Colours the picked box of a row; -1: none.
void 标记选择(engine::Parts<VKR_遗迹内点击框框, 8>& 一栏, int 位置几, engine::Color 颜色 = 灰色)
{
    // The loop resets the boxes that were not picked as well, so a row has one picked box at most.
    // No index equals -1, which therefore clears the row.
    for (int i = 0; i < 一栏.size(); ++i) {
        一栏[i].框框.color = i == 位置几 ? 颜色 : 灰色;
        一栏[i].state = i == 位置几 ? "picked" : "";
    }
}

void 播放音符(int 位置几) { 播放场景音效("音效/音符" + std::to_string(位置几), 3); }

} // namespace

void VKR_遗迹内点击框框::设置流派信息(int 流派代号, const std::string& 遗物类型, int 点击位置几)
{
    active = true;
    框框动效.restart();
    当前面板展开类型 = 遗物类型;
    玩家点击遗物位置几 = 点击位置几;
    当前流派代号是 = 流派代号;
    流派名称 = 总督调用->名字返回检测->_返回流派名称(流派代号);
    sprite = 流派底图片(流派代号);
    图片.sprite = 流派标志图片(流派代号);
    点击名字.text = 流派名称;

    // Index 0 is the player's own entry in both lists. The next threshold also depends on whether
    // 精算天才 is at least 1.
    const int 已有 = 总督调用->玩家卡牌数据调用->所有玩家流派等级[0][流派代号],
              下一阶 = 下一阶经验(已有, 总督调用->精算天才[0] >= 1);
    // The casts keep the fraction: 3 of 10 fills 0.3, where integers would give 0. The cap holds
    // the bar at full if the count exceeds the threshold.
    经验条.fill = std::min(float(已有) / float(下一阶), 1.0f);
    经验.text = fmt::format("{}/{}", 已有, 下一阶);
}

void VKR_遗物_祝福_替换通用代码::created()
{
    for (int i = 0; i < 主要流派.size(); ++i) {
        // The index is captured by value, so each box keeps its own position after the loop has
        // moved on.
        主要流派[i].on_click = [this, i] { 单一流派选择了位置几(i); };
        禁用流派[i].on_click = [this, i] { 替换流派选择了位置几(i); };
    }
    祝福选项01.on_click = [this] { 当前是第四回合展示祝福内容(); };
    祝福选项02.on_click = [this] { 展开全部流派初始状态到变化选择(); };
    按钮显示.on_click = [this] { 点击确认(); };
    返回按钮.on_click = [this] { 玩家点击返回查看(); };
    选择的流派.经验条.active = false; // the row above tells it
    for (auto& 流派 : 禁用流派)       // nobody has any
        流派.经验条.active = false;
    白桦林图片.sprite = engine::load<engine::Sprite>("商人/祈愿");
    engine::hide(*this);
}

void VKR_遗物_祝福_替换通用代码::按钮初始状态()
{
    写(请选择text, {"请选择..", "Please choose..."});
    选择的流派.active = 按钮底部动画.active = 按钮显示.active = false;
    请选择text.active = true;
    测试面板.active = 总督调用->测试BATE版本;
}

void VKR_遗物_祝福_替换通用代码::展开可以选择按钮()
{
    请选择text.active = false;
    按钮文字动效.restart();
    // A changed pick replays the text motion above, but a button that is already showing must not
    // shrink and grow again.
    if (按钮显示.active)
        return;
    按钮显示.active = true;
    按钮显示.scale.x = 0;
    engine::tween(按钮显示).scale(1, 0.2);
}

void VKR_遗物_祝福_替换通用代码::出现白桦树给出选择()
{
    写(返回查看text, {"返回查看", "Check back"});
    写(选择一个流派祈愿text, {"选择一个流派祈愿", "select Build pray"});
    写(流派提升百分之50, {"(流派提升百分之50)", "(Build+50%)"});
    写(选择替换一个流派text, {"选择替换一个流派", "Choose to replace a Build"});
    按钮初始状态();
    上栏控制.active = 下栏控制.active = false;
    写(按钮文字, {"确认 ", "OK "});
    写(本轮展示名称, 祈愿标题);
    返回按钮.active = 祝福选项01.active = 祝福选项02.active = true;
    祝福选项01.state = 祝福选项02.state = "";
    state = "options";
    白桦林图片.active = true;
    来源遗物图片.active = false;
    engine::show(*this, 0.5);
}

void VKR_遗物_祝福_替换通用代码::当前是第四回合展示祝福内容()
{
    播放场景音效("音效/选择祈愿");
    写(本轮展示名称, 祈愿标题);
    写(按钮文字, {"确认 ", "OK "});
    // No relic slot is involved in a wish, hence -1.
    展开单一流派初始状态到变化选择(祈愿, -1);
}

void VKR_遗物_祝福_替换通用代码::祝福法盘(int 位置几)
{
    遗物选择流派(遗物::祝福法盘, 位置几,
        {"<color=#FFF109>祝福法盘</color>选择：", "<color=#FFF109>Blessing Disk</color> Selection:", 45, 20});
}

void VKR_遗物_祝福_替换通用代码::流派秘笈(int 位置几)
{
    遗物选择流派(遗物::流派秘笈, 位置几,
        {"<color=#FFF109>流派秘笈</color>选择：", "<color=#FFF109>Build Secret Manual</color> Selection:", 45, 20});
}

void VKR_遗物_祝福_替换通用代码::幸运草(int 位置几)
{
    遗物选择流派(遗物::幸运草, 位置几,
        {"<color=#FFF109>幸运草</color>选择：", "<color=#FFF109>Four-leaf Clover</color> Selection:", 45, 20});
}

void VKR_遗物_祝福_替换通用代码::遗物选择流派(遗物 选择用途, int 位置几, const Words& 标题)
{
    // The code is the relic's number less 100: 祝福法盘 is 108, so it is looked up as code 8 of stage
    // 1.
    const 物品说明 来源 = 装备遗数据调用->返回物品("遗物", 1, 一阶代号(选择用途));
    返回按钮.active = 祝福选项01.active = 祝福选项02.active = 白桦林图片.active = false;
    来源遗物图片.active = true;
    来源遗物图片.sprite = 来源.图片;
    来源遗物介绍.text = 来源.简介;
    写(按钮文字, {"确认 ", "OK "});
    写(本轮展示名称, 标题);
    展开单一流派初始状态到变化选择(来源.名称, 位置几);
}

void VKR_遗物_祝福_替换通用代码::展开单一流派初始状态到变化选择(const std::string& 遗物名称, int 遗物位置几)
{
    engine::show(*this, 0.5);
    当前遗物名称 = 遗物名称;
    当前点击遗物位置 = 遗物位置几;
    准备选择(1);
    下方本轮展示名称.text.clear();
    位置调整.position = {0, -120};
    上栏控制.position = {-350, -100};
    // The slide takes half a second, and the player may switch to the swap meanwhile. The type is
    // checked again at its end, or the area for the single picked school would appear in the swap.
    engine::tween(上栏控制).move_y(-150, 0.5).then([this] {
        if (当前是类型几 != 1)
            return;
        按钮底部动画.active = true;
        按钮底部动画.alpha = 0;
        engine::tween(按钮底部动画).fade(1, 0.5);
        底部出现动效.restart();
    });
    for (int i = 0; i < 主要流派.size(); ++i)
        主要流派[i].设置流派信息(本局流派(i), 遗物名称, 遗物位置几);
}

void VKR_遗物_祝福_替换通用代码::展开全部流派初始状态到变化选择()
{
    播放场景音效("音效/选择换流派");
    当前遗物名称 = 替换;
    写(本轮展示名称, {"本局流派：", "Build of this game: ", 45, 20});
    写(下方本轮展示名称, {"替换流派", "Replacement Build", 45, 20});
    写(按钮文字, {"确认  <size=15><color=#FFF109>[替换]</color></size>", "OK  <size=15><color=#FFF109>[Swap]</color></size>"});
    准备选择(2);
    位置调整.position = {};
    上栏控制.position = {-350, -100};
    下栏控制.position = {-350, 300};
    engine::tween(上栏控制).move_y(-150, 0.5);
    engine::tween(下栏控制).move_y(500, 0.5);
    const auto& 禁用卡组 = 总督调用->玩家卡牌数据调用->禁用卡组;
    for (int i = 0; i < 主要流派.size(); ++i) {
        // The swap shows the schools as the match lists them, without 本局流派, because 点击确认 passes
        // the same unconverted entry to 玩家流派替换.
        主要流派[i].设置流派信息(总督调用->当前可用流派[i], "替换流派", -1);
        禁用流派[i].active = 禁用卡组[i] != -1;
        if (禁用卡组[i] != -1)
            禁用流派[i].设置流派信息(禁用卡组[i], "替换流派", -1);
    }
}

void VKR_遗物_祝福_替换通用代码::准备选择(int 类型几)
{
    当前是类型几 = 类型几;
    // With a flag left over from an earlier opening, a single click in the swap would already
    // bring up the confirm button.
    点击了上方流派 = 点击了下方流派 = false;
    state = 类型几 == 1 ? "one" : "swap";
    祝福选项01.state = 类型几 == 1 ? "chosen" : "";
    祝福选项02.state = 类型几 == 2 ? "chosen" : "";
    上栏控制.active = true;
    下栏控制.active = 类型几 == 2;
    按钮初始状态();
    标记选择(主要流派, -1);
    标记选择(禁用流派, -1);
}

// A school that the player exchanged shows what took its place.
int VKR_遗物_祝福_替换通用代码::本局流派(int 位置几) const { return 总督调用->转化后流派(0, 总督调用->当前可用流派[位置几]); }

void VKR_遗物_祝福_替换通用代码::单一流派选择了位置几(int 位置几)
{
    上方选择位置几 = 位置几;
    点击了上方流派 = true;
    标记选择(主要流派, 位置几, 橙色);
    播放音符(位置几);
    // One pick is enough here, and the box is copied to the bottom of the panel. In a swap the
    // rows may be picked in either order, so this method and 替换流派选择了位置几 each check the other's
    // flag.
    if (当前是类型几 == 1) {
        const auto& 选中 = 主要流派[位置几];
        选择的流派.设置流派信息(选中.当前流派代号是, 选中.当前面板展开类型, 选中.玩家点击遗物位置几);
        if (当前遗物名称 == 祈愿 && 选中.当前流派代号是 == 反击流)
            弹出提示(双语("祈愿不提升反击流的加成", "A wish does not raise the counterattack school's bonuses"));
        展开可以选择按钮();
    } else if (点击了下方流派) {
        下方本轮展示名称.text.clear();
        展开可以选择按钮();
    }
}

void VKR_遗物_祝福_替换通用代码::替换流派选择了位置几(int 位置几)
{
    下方选择位置几 = 位置几;
    点击了下方流派 = true;
    标记选择(禁用流派, 位置几, 绿色);
    播放音符(位置几);
    if (点击了上方流派) {
        下方本轮展示名称.text.clear();
        展开可以选择按钮();
    }
}

void VKR_遗物_祝福_替换通用代码::点击确认()
{
    engine::hide(*this, 0.5);
    // Only the merchant's two options report back to it; a relic's choice skips this.
    if (当前遗物名称 == 祈愿 || 当前遗物名称 == 替换)
        白华树离场控制->确定获得祝福效果();
    if (当前遗物名称 == 替换)
        总督调用->玩家流派替换(总督调用->当前可用流派[上方选择位置几], 总督调用->玩家卡牌数据调用->禁用卡组[下方选择位置几]);
    else if (当前遗物名称 == 祈愿 || 是选择流派的遗物(当前遗物名称))
        总督调用->玩家点击遗物使用流派几(本局流派(上方选择位置几), 当前遗物名称, 当前点击遗物位置);
    else
        engine::log_error("出现BUG！～");
    总督调用->设置玩家当前场景内血量上限();
}

bool VKR_遗物_祝福_替换通用代码::是选择流派的遗物(const std::string& 名称) const
{
    // Names are fetched anew for the comparison. A further relic that opens this panel has to be
    // added here, or confirming it ends in the error branch above.
    return std::ranges::any_of(std::array{遗物::祝福法盘, 遗物::流派秘笈, 遗物::幸运草},
        [&](遗物 目标) { return 装备遗数据调用->返回遗物名称(1, 一阶代号(目标)) == 名称; });
}

void VKR_遗物_祝福_替换通用代码::玩家点击返回查看()
{
    // The button and the picked school disappear at once while the panel fades. The picks
    // themselves stay stored until 准备选择 clears them.
    按钮初始状态();
    engine::hide(*this, 0.5);
}
