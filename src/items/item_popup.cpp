/*
 * Shows one catalogue item on a plate that grows with its text, and passes on votes on its
 * strength. Opening fills the rows, arranges the parts to the final size and stores the kind and
 * number that a later press on a vote button submits.
 */
#include "items/item_popup.h"

#include "engine/engine.h"
#include "items/catalogue.h"
#include "lobby/balance_vote.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

namespace {

constexpr engine::Vec2 通常大小{1500, 750};
constexpr float 每栏高度 = 150, 最大宽度 = 2600, 边距 = 50;

} // namespace

void VKR_05_装备遗迹单独显示栏::created()
{
    太强按钮.on_click = [this] { 点击提交建议(太强); };
    太弱按钮.on_click = [this] { 点击提交建议(太弱); };
    关闭按钮.on_click = [this] {
        关闭声();
        engine::hide(*this, 0.2);
    };
    engine::hide(*this);
}

void VKR_05_装备遗迹单独显示栏::点击设置装备或遗物内容(
    const std::string& 类型, int 阶段几, int 代号, const std::string& 额外信息, int 宽度调整)
{
    轻点击声();
    const 物品说明 物品 = 装备遗物内容调用->返回物品(类型, 阶段几, 代号);
    传递类型 = 类型 == "装备" ? 1 : 类型 == "遗物" ? 2 : 0;
    // Code 5 of stage 2 gives 40 + 5 = 45; the numbers stay distinct only while a stage has at
    // most 40 codes.
    传递编号 = (阶段几 - 1) * 40 + 代号;
    建议次数.text = 剩余建议次数(*总督调用);
    装备or遗物图片.sprite = 物品.图片;
    装备or遗物名称.text = 物品.名称;
    装备or遗物名称.font_size = 双语(70.0f, 55.0f);
    for (auto& 栏 : 底子) {
        栏.active = &栏 == &底子[0];
        栏.内容.font_size = 双语(50.0f, 40.0f);
    }
    底子[0].内容.text = 物品.简介;
    // The height goes back to the usual one at each opening, because 添加一栏() adds 150 for every row
    // it fills.
    size = {宽度调整 == 0 ? 通常大小.x : std::min(float(宽度调整), 最大宽度), 通常大小.y};
    for (const std::string& 属性 : 物品.属性)
        添加一栏(属性);
    添加一栏(额外信息);
    排列();
    engine::show(*this, 0.2);
    engine::ignore_double_click(下部); // it would vote unread
    展开动效.restart();
}

void VKR_05_装备遗迹单独显示栏::添加一栏(const std::string& 内容)
{
    // Takes the first inactive row, so an empty stat line leaves no gap; text that finds no free
    // row is dropped.
    auto 空栏 = std::ranges::find_if(底子, [](const 装备内容栏& 栏) { return !栏.active; });
    if (内容.empty() || 空栏 == 底子.end())
        return;
    空栏->active = true;
    空栏->内容.text = 内容;
    size.y += 每栏高度;
}

// The parts follow the plate's edges.
void VKR_05_装备遗迹单独显示栏::排列()
{
    // Two extra rows make the plate 1050 high, which moves the upper part up by 150 and the lower
    // part down by 150.
    上部.position.y = (size.y - 通常大小.y) / 2;
    下部.position.y = -上部.position.y;
    关闭按钮.position = {size.x / 2 - 边距, size.y / 2 + 边距};
    for (auto& 栏 : 底子) {
        栏.size.x = size.x - 2 * 边距;
        栏.内容.size.x = 栏.size.x - 边距;
    }
}

void VKR_05_装备遗迹单独显示栏::点击提交建议(int 建议编号)
{
    if (总督调用->鼠模式() || 传递类型 == 0) {
        播放场景音效("音效/建议失败");
        return 弹出提示(提示语::鼠模式不可投票);
    }
    const bool sent = 提交平衡建议(*总督调用, 传递类型, 传递编号, 建议编号);
    建议次数.text = 剩余建议次数(*总督调用);
    播放场景音效(sent ? "音效/建议成功" : "音效/建议失败");
}
