/*
 * Offers three different devices on cards, each with a small map of what the device does to the
 * cells around it. A draw fills the cards, and a click on one puts its device in the greenhouse
 * and marks the purchase as done. Whether the page is open is not decided by the draw alone: a
 * check on each frame compares the match's flags with the page and opens it, closes it or shows
 * the button that brings it back.
 */
#include "modes/device_offer.h"

#include "match/controller.h"
#include "match/hub.h"
#include "modes/greenhouse.h"
#include "modes/ox_devices_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

std::string VKR_05_返回牛牛设备有关信息::返回设备名称(int 设备)
{
    auto row = std::ranges::find(设备资料表, 设备, &设备资料::编号);
    return row == 设备资料表.end() ? "" : 双语(row->名称);
}

namespace {

// In the preview's three rows of five cells.
constexpr int 中心格 = 7, 列数 = 5;
// Cell 0 lands at (-300, 185), the centre cell 7 at (0, 35) and cell 14 at (300, -115).
constexpr float 格子大小 = 150, 首行高度 = 185;

struct 激活说明 {
    int 设备;
    Words 内容;
};
constexpr 激活说明 激活说明表[] = {{营养设备, {"激活：正下方为技能卡", "Works right above a card"}},
    {底限设备, {"激活：放置最下排", "Works in the bottom row"}}, {上限设备, {"激活：放置最上排", "Works in the top row"}}};

} // namespace

void VKR_05_牛牛设备卡::created()
{
    on_click = [this] { 点击卡自身(); };
    for (int i = 0; i < 耕地显示单例控制.size(); ++i)
        耕地显示单例控制[i].position = {格子大小 * float(i % 列数 - 2), 首行高度 - 格子大小 * float(i / 列数)};
}

void VKR_05_牛牛设备卡::设置设备信息(int 设备)
{
    当前是设备几 = 设备;
    设备名称.text = VKR_05_返回牛牛设备有关信息::返回设备名称(设备);
    for (int i = 0; i < 设备星级.size(); ++i)
        设备星级[i].active = i < 设备星数(设备);
    // Has to come before the map is drawn, which copies this picture into the device's own cell.
    设备图片.sprite = 设备图(设备);
    设计显示状态(设备);
}

void VKR_05_牛牛设备卡::设计显示状态(int 设备)
{
    // A card is filled again for later offers, so whatever the last device switched on or hid is
    // undone first.
    横向全特殊地块.active = 竖向全特殊地块.active = 激活条件显示关闭.active = false;
    for (auto& 格子 : 耕地显示单例控制) {
        格子.active = true;
        格子.设备图片.active = 格子.设备增减显示效果提示.active = false;
        格子.地块增减数字.text.clear();
    }
    for (const 激活说明& row : 激活说明表)
        if (row.设备 == 设备) {
            激活条件显示关闭.active = true;
            激活需要内容.text = 双语(row.内容);
        }

    switch (设备) {
    case 4: 显示设备影响(设备, 中心格 + 列数); break;
    case 16: // too tall for one picture: its upper and its lower half
        // Cell 11 is in the bottom row, one left of the middle; cell 3 is in the top row, one
        // right of it.
        显示设备影响(设备, 11);
        显示设备影响(设备, 3);
        break;
    case 底限设备: 显示整排影响(中心格 + 列数, false); break;
    case 上限设备: 显示整排影响(中心格 - 列数, false); break;
    case 25: 显示整排影响(中心格, true); break;
    default: 显示设备影响(设备, 中心格);
    }
}

void VKR_05_牛牛设备卡::显示设备影响(int 设备, int 设备格)
{
    耕地显示单例控制[设备格].设备图片.active = true;
    耕地显示单例控制[设备格].设备图片.sprite = 设备图片.sprite;
    for (const 设备影响& 影响 : 设备影响表) {
        // Up lowers the row number. From cell 7 (row 1, column 2), one up and one right gives row
        // 0, column 3, which is cell 3. Row and column are tested apart, so an effect past the
        // edge is dropped and does not wrap into the next row.
        int 行 = 设备格 / 列数 - 影响.上, 列 = 设备格 % 列数 + 影响.右;
        if (影响.设备 != 设备 || 行 < 0 || 行 > 2 || 列 < 0 || 列 >= 列数)
            continue;
        auto& 格子 = 耕地显示单例控制[行 * 列数 + 列];
        engine::Color 颜色 = 影响.数值 > 0 ? "#41FF00" : "#FF0000";
        格子.设备增减显示效果提示.active = true;
        格子.设备增减显示效果提示.color = 格子.地块增减数字.color = 颜色;
        格子.state = 影响.数值 > 0 ? "" : "loss";
        格子.地块增减数字.text = (影响.数值 > 0 ? "+" : "") + std::to_string(影响.数值);
    }
}

// A strip stands for a whole row, and one for a whole column.
void VKR_05_牛牛设备卡::显示整排影响(int 设备格, bool 含整列)
{
    // For cell 12 this hides 10 to 14; for cell 7 with its column it hides 5 to 9, 2 and 12. The
    // device's own cell is shown again below.
    for (int i = 0; i < 耕地显示单例控制.size(); ++i)
        耕地显示单例控制[i].active = i / 列数 != 设备格 / 列数 && !(含整列 && i % 列数 == 设备格 % 列数);
    auto& 自身 = 耕地显示单例控制[设备格];
    自身.active = 自身.设备图片.active = true;
    自身.设备图片.sprite = 设备图片.sprite;
    横向全特殊地块.active = true;
    横向全特殊地块.position = {0, 自身.position.y};
    竖向全特殊地块.active = 含整列;
}

void VKR_05_牛牛设备卡::点击卡自身()
{
    点击声();
    耕地调用->添加耕地设备进大棚(当前是设备几);
    牛牛卡的总控调用->玩家点击购买完成();
}

void VKR_05_牛牛设备总控::created()
{
    engine::hide(设备页面);
    查看按钮.active = false;
    each_frame(&VKR_05_牛牛设备总控::跟随对局);
}

engine::Array<int, 3> VKR_05_牛牛设备总控::点击随机显示卡牌(int 阶级, bool 立即显示)
{
    总督调用->设备稍后再选 = false;
    // While a merchant is there the page stays shut; 跟随对局 opens it once he has gone.
    if (立即显示 && !商人在场())
        展开设备页面();
    engine::List<int> 设备池;
    for (const 设备资料& 设备 : 设备资料表)
        if (设备.最低阶级 <= 阶级 && 阶级 <= 设备.最高阶级)
            设备池.add(设备.编号);
    engine::Array<int, 3> 发放;
    for (int& 设备 : 发放) {
        设备 = engine::pick(设备池);
        // Taking each pick out of the pool keeps the three apart, so at least three devices must
        // fit the tier.
        设备池.remove(设备);
    }
    读档设置随机卡(发放);
    return 发放;
}

void VKR_05_牛牛设备总控::读档设置随机卡(const engine::Array<int, 3>& 设备)
{
    for (int i = 0; i < 设备卡牌调用.size(); ++i)
        设备卡牌调用[i].设置设备信息(设备[i]);
}

// A merchant comes first, then the offer, then the cards; a fight or another match puts the offer away.
void VKR_05_牛牛设备总控::跟随对局()
{
    const auto& 总督 = *总督调用;
    const bool 等待选择 = 总督.牛模式() && !总督.设备购置完成判定 && !总督.战斗中判定;
    // The exchange stores this frame's answer and yields the last one, so the branch runs just on
    // the frame in which the merchant leaves.
    if (std::exchange(等商人离开, 商人在场()) && !商人在场())
        等待选择 ? 展开设备页面() : 收起设备页面();
    else if (!等待选择 && 设备页面.takes_input)
        收起设备页面();
    查看按钮.active = 等待选择 && !设备页面.takes_input;
}

void VKR_05_牛牛设备总控::点击稍后()
{
    调用脚本::常规关闭音效button调用();
    // The purchase is not marked as done, so the offer still counts as waiting and 查看按钮 appears.
    总督调用->设备稍后再选 = true;
    收起设备页面();
}

void VKR_05_牛牛设备总控::展开设备页面()
{
    总督调用->设备稍后再选 = false;
    显示关闭卡牌页面->active = false;
    engine::show(设备页面, 0.5);
}

void VKR_05_牛牛设备总控::玩家点击购买完成()
{
    // Ends the waiting that 跟随对局 tests; without it the button would come back for an offer already
    // used.
    总督调用->设备购置完成判定 = true;
    收起设备页面();
}

void VKR_05_牛牛设备总控::收起设备页面()
{
    显示关闭卡牌页面->active = true;
    engine::hide(设备页面, 0.5);
}
