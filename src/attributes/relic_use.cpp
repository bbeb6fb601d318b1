// Relics that the player uses by a tap, and the popups that tell what an item has brought.

#include "attributes/active_relics.h"
#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/log.h"
#include "hud/standings_bar.h"
#include "items/catalogue.h"
#include "items/item_popup.h"
#include "items/school_choice.h"
#include "items/tables.h"
#include "match/controller.h"
#include "match/income.h"
#include "match/special_fights.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using 总控 = VKR_角色属性总控;

namespace {

using enum 遗物;

// Twice as much when the school is blessed.
void 使用流派秘笈(总控& 总督, int 流派)
{
    // Kept so that 遗物说明 can name the school later.
    总督.流派秘笈[0] = 流派;
    int 经验 = 遗物数值(流派秘笈);
    if (流派 == 总督.祝福法盘[0]) {
        // Only the extra half goes into the blessing's tally. With a relic value of 5, the tally
        // grows by 5 and the school receives 10.
        总督.祝福法盘累计获得经验值[0] += 经验;
        经验 *= 2;
    }
    总督.记入擂台经验(流派, 经验);
    总督.增加流派经验(0, 流派, 经验);
    总督.玩家卡牌数据调用->判断玩家等级及提升判定(0);
}

// Some relics cost gold for each use. Without it they are refused like a purchase.
bool 支付(总控& 总督, 遗物 使用, int 位置几)
{
    VKR_发牌总控代码& 发牌 = *总督.玩家卡牌数据调用;
    // The price is tested before anything changes, so a refusal leaves the gold as it was and the
    // caller can return the uses untouched.
    if (发牌.买得起(遗物数值(使用))) {
        发牌.刷新金币和利息(-遗物数值(使用), true);
        return true;
    }
    auto& 图片 = 总督.控制按钮模式调用->遗物位置.栏位[位置几].图片;
    // 玩家点击遗物几 switches this hint off before it tries the relic, so a refusal has to switch it on
    // again.
    总督.主动遗物提示效果[位置几]->active = true; // it still waits to be used
    错误声();
    engine::haptic(engine::Tap::medium);
    // A second refusal may come during the shake. Stopping it and resetting the scale keeps the
    // new shake from starting at a distorted size.
    engine::kill_tweens(图片);
    图片.scale = {1, 1, 1};
    engine::tween(图片).shake_scale(0.5, {.strength = {0.2f, 0.2f, 0}});
    return false;
}

// Differs from 0: for this value 玩家点击遗物几 also blanks the label of the slot.
constexpr int 已用完 = -1;

// Uses a relic; returns the uses that are left.
int 使用遗物(总控& 总督, 遗物 使用, int 位置几, int 剩余次数)
{
    // The result becomes the slot's new count. A case that returns 剩余次数 unchanged has not spent
    // the relic, either because it was refused or because a choice of school must still follow in
    // 玩家点击遗物使用流派几.
    switch (使用) {
    case 短暂时光机:
        if (!支付(总督, 使用, 位置几))
            return 剩余次数;
        总督.控制按钮模式调用->原地刷新卡牌();
        return 0;
    case 祝福法盘: 总督.遗物祝福替换通用调用->祝福法盘(位置几); return 剩余次数; // spent once a school is chosen
    case 流派秘笈: 总督.遗物祝福替换通用调用->流派秘笈(位置几); return 剩余次数;
    case 幸运草: 总督.遗物祝福替换通用调用->幸运草(位置几); return 剩余次数;
    case 帝王漏斗:
        总督.帝王漏斗 = 1;
        弹出提示(提示语::使用帝王漏斗);
        return 0;
    case 霸王餐卷:
        总督.霸王餐卷 = 遗物数值(使用);
        总督.控制按钮模式调用->刷新价格判定();
        弹出提示(提示语::使用霸王餐卷, 遗物数值(使用));
        return 0;
    case 神迹耳环:
        // Tested before the payment, so that a tap during an active effect costs neither gold nor
        // a use.
        if (总督.神迹耳环 == 1) {
            弹出提示(提示语::神迹耳环已存在);
            return 剩余次数;
        }
        if (!支付(总督, 使用, 位置几))
            return 剩余次数;
        弹出提示(提示语::神迹耳环激活);
        总督.神迹耳环 = 1;
        return 剩余次数 - 1;
    case 灵感之器:
        总督.控制按钮模式调用->设置成四张卡牌选择();
        总督.控制按钮模式调用->点击抖动卡牌(false);
        return 已用完;
    case 恶魔诱惑: {
        int& 生命 = 总督.战况(0).当前玩家生命值;
        // The price in life cannot kill: with 10 life and a cost of 15 the player is left with 1.
        生命 = std::max(生命 - 遗物数值(使用), 1);
        总督.恶魔诱惑 = 1;
        总督.控制按钮模式调用->抖动卡牌显示传奇卡();
        总督.获取随机名称->更新玩家几的数据信息更新(0);
        return 已用完;
    }
    default: return 剩余次数;
    }
}

// What a relic has brought, as its popup says it. A colour that the words open ends after the number.
struct 遗物统计 {
    遗物 来自;
    Words 说明;
    // Each row sets exactly one of the two member pointers. 遗物说明 tests only this one and otherwise
    // reads 本地玩家, so a row with neither would dereference a null member pointer.
    PerSlot<> 总控::*每位玩家 = nullptr;
    int 总控::*本地玩家 = nullptr; // shown for the local player only
};
constexpr Words 累计金币{"累计获得金币:<color=#FFC31A>", "Gold gained: <color=#FFC31A>"},
    节省金币{"累计节省金币:<color=#FFC31A>", "Gold saved: <color=#FFC31A>"},
    额外经验{"获得累计额外经验:<color=#47C8EF>", "Extra experience: <color=#47C8EF>"},
    恢复生命{"已恢复玩家生命值:<color=#B0FF9E>", "Life restored: <color=#B0FF9E>"},
    免费刷新{"累计获得免费刷新次数：<color=#47C8EF>", "Free refreshes gained: <color=#47C8EF>"};
// 遗物说明 searches this table before its switches, so a relic listed here never reaches a case there.
// Rows with a per-player counter name it third; rows for the local player put nullptr there and
// the counter fourth.
constexpr 遗物统计 遗物统计表[] = {{孙子兵法, 累计金币, &总控::孙子兵法累计获得金币},
    {人寿保险, 累计金币, &总控::人寿保险累计获得金币}, {高级人寿, 累计金币, &总控::高级人寿累计获得金币},
    {幸运草, 累计金币, &总控::幸运草累计获得金币}, {胜利者之剑, 累计金币, &总控::胜利者之剑累计获得金币},
    {飞行器材, 累计金币, &总控::飞行器材累计获得金币}, {强迫症诊断书, 累计金币, &总控::强迫症诊断书累计获得金币},
    {成长保险, 累计金币, &总控::成长保险累计获得金币}, {好奇帽衫, 累计金币, &总控::好奇帽衫累计获得金币},
    {发财树, 累计金币, &总控::发财树累计获得金币}, {龙之泪, 累计金币, &总控::龙之泪累计获得金币},
    {掠财之矛, 累计金币, &总控::掠财之矛累计获得金币}, {招财猫, 累计金币, &总控::招财猫累计获得金币},
    {掌控灯, 累计金币, &总控::掌控灯累计获得金币}, {传家宝, 累计金币, &总控::传家宝累计获得金币},
    {生长激素, 额外经验, &总控::生长激素累计获得经验值}, {祝福法盘, 额外经验, &总控::祝福法盘累计获得经验值},
    {短小精悍, {"当前触发技能卡数量:<color=#47C8EF>", "Cards affected: <color=#47C8EF>"}, &总控::短小精悍累计次数},
    {理财秘籍, {"累计额外获得金币:<color=#FFC31A>", "Extra gold gained: <color=#FFC31A>"}, &总控::理财秘笈累计额外获得金币},
    {保护伞, {"累计减少玩家受到伤害:<color=#B0FF9E>", "Damage prevented: <color=#B0FF9E>"}, &总控::保护伞累计减少玩家伤害},
    {金刚罩, {"累计减少玩家伤害:<color=#B0FF9E>", "Damage prevented: <color=#B0FF9E>"}, &总控::金刚罩累计减少伤害},
    {嗜血剑, 恢复生命, &总控::嗜血剑吸取生命值}, {骨灰盒, 恢复生命, &总控::骨灰盒累计恢复生命值},
    {凤凰蛋, 恢复生命, &总控::凤凰蛋累计恢复生命值}, {古代披风, {"剩余触发次数:", "Triggers left: "}, &总控::古代披风},
    {点灵成金, 累计金币, nullptr, &总控::点灵成金累计获得金币},
    {七星灯, {"七星灯触发次数:", "Times triggered: "}, nullptr, &总控::七星灯触发次数},
    {随机打折卷, 节省金币, nullptr, &总控::随机打折卷节省金币}, {折扣卷, 节省金币, nullptr, &总控::折扣卷累计节省金币},
    {霸王餐卷, 节省金币, nullptr, &总控::霸王餐卷累计节省金币}, {刷新球, 节省金币, nullptr, &总控::刷新球累计节省金币},
    {莫比乌斯环, {"莫比乌斯环次数:<color=#FFC31A>", "Rows dealt: <color=#FFC31A>"}, nullptr, &总控::莫比乌斯环累计刷新次数},
    {黄金三角, 累计金币, nullptr, &总控::黄金三角累计获得金币},
    {高级刷新球, {"累计获得免费刷新次数:<color=#FFC31A>", "Free refreshes gained: <color=#FFC31A>"}, nullptr,
        &总控::高级刷新球累计获得刷新次数},
    {诡异刷新球, 免费刷新, nullptr, &总控::诡异刷新球累计获得刷新次数},
    {段位徽章, 免费刷新, nullptr, &总控::段位徽章累计获得刷新次数}};

std::string 数值说明(const Words& 词语, int 数值)
{
    const std::string_view 说明 = 双语(词语);
    // The closing tag is added only if the words open a colour. "Triggers left: " with 3 becomes
    // plain "Triggers left: 3".
    return fmt::format("{}{}{}", 说明, 数值, 说明.find("<color") == 说明.npos ? "" : "</color>");
}

// Without content the title is dropped too, so the popup does not show a heading with nothing
// after it.
std::string 带标题(const Words& 标题, const std::string& 内容) { return 内容.empty() ? "" : 双语(标题) + 内容; }

std::string 遗宝说明(const 总控& 总督, int 位置几)
{
    struct 一次遗宝 {
        int 标记;
        卡牌字典 卡牌;
        const std::string& 累计技能;
    };
    // Each slot has its own set of fields, picked by index, so 位置几 must be 0 to 2; 外部点击遗物 caps it
    // at 2. The skill lists are held by reference and live in 总督.
    const 一次遗宝 各次[] = {{总督.七星遗宝, 总督.七星遗宝卡是, 总督.七星遗宝累计获得技能},
        {总督.七星遗宝2, 总督.七星遗宝2卡是, 总督.七星遗宝2累计获得技能},
        {总督.七星遗宝3, 总督.七星遗宝3卡是, 总督.七星遗宝3累计获得技能}};
    const auto& [标记, 卡牌, 累计技能] = 各次[位置几];
    // Below 1 there is no treasure card to name, so the text lists what was gained so far. From 1
    // on, the card is named and also announced by a popup, which makes this more than a plain
    // query.
    if (标记 < 1)
        return 带标题({"七星遗宝累计获得技能：", "Cards gained: "}, 累计技能);
    const std::string 说明 = 双语("遗宝：", "Treasure: ") + 总督.名字返回检测->_返回名称(卡牌.卡牌流派, 卡牌.卡牌技能几);
    弹出提示(说明);
    return 说明;
}

std::string 躺平说明(int 剩余回合数, int 累计获得金币)
{
    // The countdown is shown while at least one round is left, and the gold total after that.
    return 剩余回合数 >= 1 ? 双语("剩余<color=#FFC31A>躺平</color>回合数：", "<color=#FFC31A>Idle</color> rounds left: ")
            + std::to_string(剩余回合数)
                           : 数值说明(累计金币, 累计获得金币);
}

std::string 遗物说明(const 总控& 总督, 遗物 持有, int 玩家几, int 位置几)
{
    for (const auto& [来自, 说明, 每位玩家, 本地玩家] : 遗物统计表) {
        if (来自 != 持有)
            continue;
        if (每位玩家)
            return 数值说明(说明, (总督.*每位玩家)[玩家几]);
        // A counter for the local player says nothing about others, so for them the text stays
        // empty.
        return 玩家几 == 0 ? 数值说明(说明, 总督.*本地玩家) : "";
    }
    // The relics in this switch have text for whichever player is looked at. The second switch is
    // reached for player 0 only.
    switch (持有) {
    case 写轮眼: return 带标题({"写轮眼累计复制技能：", "Cards copied: "}, 总督.写轮眼累计获得技能[玩家几]);
    case 金币袋: return 数值说明(累计金币, 遗物数值(持有));
    case 恶魔契约: return 双语("获得流派经验:", "School experience: ") + 总督.恶魔契约获得流派经验统计[玩家几];
    case 流派秘笈:
        // -1 means that no school has been chosen yet.
        if (总督.流派秘笈[玩家几] == -1)
            return "";
        return 总督.名字返回检测->_返回流派名称(总督.流派秘笈[玩家几])
            + 数值说明({"经验增加:<color=#47C8EF>", " experience: <color=#47C8EF>+"}, 遗物数值(持有));
    case 贷款协议:
        // With no rounds left this falls out of the switch: player 0 then gets "[Used]" from the
        // second one, other players an empty text.
        if (总督.贷款协议剩余次数[玩家几] > 0)
            return fmt::format(fmt::runtime(双语("下一轮结算收入降低{},剩余回合次数：{}", "Income is {} lower. Rounds left: {}")),
                遗物数值(持有, 2), 总督.贷款协议剩余次数[玩家几]);
        break;
    case 一条咸鱼: return 躺平说明(总督.一条咸鱼剩余回合数[玩家几], 总督.一条咸鱼累计获得金币[玩家几]);
    case 超级咸鱼: return 躺平说明(总督.超级咸鱼剩余回合数[玩家几], 总督.超级咸鱼累计获得金币[玩家几]);
    case 绝命稻草: return 总督.绝命稻草[玩家几] < 1 ? 双语("[已使用]", "[Used]") : 双语("[未触发]", "[Not triggered]");
    case 收租令: return 数值说明({"本轮收取租金:", "Rent this round: "}, 租金(总督));
    default: break;
    }
    if (玩家几 != 0)
        return "";
    switch (持有) {
    case 帝王漏斗:
    case 反击号角:
    case 免费票据:
        return 数值说明({"剩余次数:<color=#47C8EF>", "Uses left: <color=#47C8EF>"}, 总督.玩家0遗物当前使用次数[位置几]);
    case 信用卡: return 数值说明({"您已损失金币:<color=#FFC31A>", "Gold lost: <color=#FFC31A>"}, 总督.信用卡损失金币[0]);
    case 幸福礼盒: return 带标题({"幸福礼盒累计获得技能：", "Cards gained: "}, 总督.幸福礼盒累计获得技能);
    case 随机装置: return 数值说明(累计金币, 遗物数值(持有) * 总督.随机装置累计获得个数);
    case 七星遗宝: return 遗宝说明(总督, 位置几);
    case 精算天才:
    case 短暂时光机:
    case 死士徽章:
    case 配角光环:
    case 主角光环:
    case 武器大师:
    case 不败旗帜: return "";
    // Catches every relic without a table row or a case of its own. A new relic that is not used
    // up needs an entry, or its popup will say "[Used]".
    default: return 双语("[已使用]", "[Used]");
    }
}

} // namespace

// Completes the relics that need a school: 使用遗物 left their count alone, and here the effect is
// set, the choice stored and the slot marked as spent.
void VKR_角色属性总控::玩家点击遗物使用流派几(int 使用的流派代号, const std::string& 遗物类型, int 点击遗物位置几)
{
    // This kind is no relic in a slot, so it returns before the slot's data is touched. In an
    // online match the choice is also added to the round's data.
    if (遗物类型 == "祈愿流派") {
        if (是联网())
            OL_回合数据整合.QF.add(使用的流派代号);
        流派信息获取->设置流派几为祈愿流派(使用的流派代号);
        祈愿流派[0] = 使用的流派代号;
        return;
    }
    // The relic arrives as a name and is compared with the catalogue's names for position 1, so
    // both have to come from the same source.
    const auto 是 = [&](遗物 目标) { return 遗物类型 == 装备遗物名称内容调用->返回遗物名称(1, 一阶代号(目标)); };
    if (是(遗物::祝福法盘)) {
        弹出提示(名字返回检测->_返回流派名称(使用的流派代号) + 双语(":获得祝福", ": blessed"));
        祝福法盘[0] = 使用的流派代号;
    } else if (是(遗物::流派秘笈)) {
        使用流派秘笈(*this, 使用的流派代号);
    } else if (是(遗物::幸运草)) {
        幸运草[0] = 使用的流派代号;
    } else {
        // Returns before the slot is updated, so an unknown name uses nothing up.
        return engine::log_error("出现BUG！～");
    }
    // Entries 3 to 5 hold the schools chosen for the relics in entries 0 to 2. The relic in slot 1
    // stores its school in entry 4.
    玩家全局信息存储[0].ywxz[3 + 点击遗物位置几] = 使用的流派代号;
    玩家0遗物当前使用次数[点击遗物位置几] = 已用完;
    流派信息获取->遗物使用次数[点击遗物位置几]->text.clear();
    流派信息获取->添加玩家遗迹效果展示(使用的流派代号, 遗物类型, 点击遗物位置几);
}

void VKR_角色属性总控::玩家点击遗物几(int 玩家点击遗物几)
{
    const int 代号 = 玩家全局信息存储[0].ywxz.get(玩家点击遗物几, -1);
    if (代号 < 0)
        return;
    auto& 次数显示 = *流派信息获取->遗物使用次数[玩家点击遗物几];
    const 遗物 点击遗物 = 持有遗物(0, 玩家点击遗物几);
    主动遗物提示效果[玩家点击遗物几]->active = false;
    // The uses are read from the label, while 使用遗物 gets the stored count, so the two must be kept
    // in step. Passive or spent relics open their description instead.
    if (次数显示.number() < 1 || !是主动遗物(点击遗物)) {
        外部点击遗物(0, 玩家点击遗物几);
    } else {
        const int 剩余次数 = 使用遗物(*this, 点击遗物, 玩家点击遗物几, 玩家0遗物当前使用次数[玩家点击遗物几]);
        玩家卡牌数据调用->设置遗物次数(玩家点击遗物几, 剩余次数);
        // Done after the count is set, so that a spent relic shows no number.
        if (剩余次数 == 已用完)
            次数显示.text.clear();
    }
    const auto& 目录 = *装备遗物名称内容调用;
    engine::log("点击了遗物几！～"
        + (鼠模式() ? 目录.返回鼠鼠名称(玩家点击遗物几 + 1, 代号) : 目录.返回遗物名称(玩家点击遗物几 + 1, 代号)));
}

void VKR_角色属性总控::外部点击遗物(int 锁定玩家几, int 位置几)
{
    // Positions above 2 are read as the last relic slot.
    const int 遗物位置 = std::min(位置几, 2);
    const int 代号 = 玩家全局信息存储[锁定玩家几].ywxz.get(遗物位置, -1);
    if (代号 < 0)
        return;
    if (携带鼠鼠(*this, 锁定玩家几)) {
        装备遗物单独展示栏->点击设置装备或遗物内容("鼠鼠", 遗物位置 + 1, 代号, "", 0);
        return;
    }
    const 遗物 持有 = 持有遗物(锁定玩家几, 遗物位置);
    const int 复制数量 = 持有 == 遗物::写轮眼 ? 写轮眼累计获得技能数量[锁定玩家几] : 0;
    // The last argument stays 0 below 8 copied skills and then grows by 100 for each: 8 copies
    // give 1600, 10 give 1800.
    装备遗物单独展示栏->点击设置装备或遗物内容(
        "遗物", 遗物位置 + 1, 代号, 遗物说明(*this, 持有, 锁定玩家几, 遗物位置), 复制数量 < 8 ? 0 : 100 * 复制数量 + 800);
}

void VKR_角色属性总控::外部点击装备(int 锁定玩家几, int 位置几)
{
    const int 代号 = 玩家全局信息存储[锁定玩家几].zbxz.get(位置几, -1);
    // The code is read at the full position, but the kind stops at 3: positions 0 and 1 give 1 and
    // 2, position 2 and later ones give 3.
    if (代号 >= 0)
        装备遗物单独展示栏->点击设置装备或遗物内容("装备", std::min(位置几 + 1, 3), 代号, "", 0);
}
