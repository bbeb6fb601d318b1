/*
 * Draws one card of the shop row, prices it and carries out its purchase. 刷新卡牌 clears the sold
 * look and calls 显示卡牌, which stores school, skill and level in the node; 刷新费用显示等 works from those
 * stored values, so it can run again whenever a voucher or a level changes. A click passes several
 * guards and then the gamble before it pays, raises the skill and marks the card sold. Vouchers,
 * relic charges and gambling odds are shared through 总督调用, while gold, the pool and the rest of
 * the row are reached through 总代码调用. A purchase can deal a new card into this same node, so the
 * order of the steps after it matters.
 */
#include "cards/shop_card.h"

#include "attributes/hero.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/resources.h"
#include "items/tables.h"
#include "match/controller.h"
#include "staging/battle_sounds.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/text_table.h"

#include <fmt/format.h>

namespace {

engine::Color 颜色(int 红, int 绿, int 蓝, int 透明 = 255)
{
    // The casts come before the division: in integers 222 / 255 would be 0, here it is about 0.87.
    return {float(红) / 255, float(绿) / 255, float(蓝) / 255, float(透明) / 255};
}

// A frame is chosen by the highest level a card can reach, which stands in for its rarity.
struct 边框样式 {
    int 最高等级;
    engine::Color 框, 底;
    const char* 材质 = "";
};
// 显示边框 uses the row it finds without testing for a miss, so every highest level that 返回稀有度 can
// give needs a row here.
constexpr 边框样式 各边框[] = {{5, "#9BFF9B", "#9BFF9B"}, {3, "#B269FF", "#C29BFF"}, {1, "#FFFFFF", "#FFFFFF", "彩色UI"}};
constexpr engine::Color 白色 = "#FFFFFF", 黑色 = "#000000";

// Heroes for whom some cards are no help.
bool 不适合角色(const std::string& 角色, 卡牌字典 卡牌)
{
    if (角色 == "史莱姆王")
        return 卡牌 == 卡牌字典{召唤流, 18} || 卡牌 == 卡牌字典{生命流, 19};
    // In a dual-school card 卡牌技能几 holds the second school, so summoning is looked for on both
    // sides.
    if (角色 != "鹿大师" || !是双流派(卡牌.卡牌技能几) || (卡牌.卡牌流派 != 召唤流 && 卡牌.卡牌技能几 != 召唤流))
        return false;
    // Taking the summoning code from the sum leaves the other school, whichever side it stood on:
    // 8 + 召唤流 - 召唤流 = 8.
    int 另一个流派 = 卡牌.卡牌流派 + 卡牌.卡牌技能几 - 召唤流;
    static const engine::List<int> 流派{1, 2, 4, 8, 9, 10, 11, 13, 15};
    return 流派.contains(另一个流派);
}

// Without a free meal.
int 标价(const VKR_角色属性总控& 总督, int 技能几, int 位置几)
{
    const int 原价 = 返回稀有度(技能几).价格;
    // The multiplication comes first so that integer division loses less than one coin. The fourth
    // place takes its 10 off after the voucher: a price of 55 with a voucher of 20 percent gives
    // 44, and 34 in that place.
    return (总督.折扣卷 >= 1 ? 原价 * (100 - 遗物数值(遗物::折扣卷)) / 100 : 原价) - (位置几 == 3 ? 10 : 0);
}

// The earring waits for a card that can still rise. Says whether it has copied this one.
bool 耳环复制(VKR_角色属性总控& 总督, 卡牌字典 卡牌)
{
    auto& 发牌 = *总督.玩家卡牌数据调用;
    // A card already at its highest level leaves the charge untouched for a later purchase.
    if (总督.神迹耳环 < 1 || 发牌.返回玩家该张卡牌的技能等级(0, 卡牌) >= 返回稀有度(卡牌.卡牌技能几).最高等级)
        return false;
    总督.神迹耳环 = 0;
    发牌.获取卡牌技能并且提升流派等级(卡牌, "", 0);
    // The copy is entered in the purchase record at price 0, since no gold is taken for it.
    发牌.玩家卡牌存储(0, 发牌.玩家金币() / 10, 卡牌);
    return true;
}

} // namespace

void VKR_获得技能卡牌控制::created()
{
    卡牌刷新特效.alpha = 0;
    售馨UI.active = 破限卡提示.active = 不推荐UI展示.active = false;
}

void VKR_获得技能卡牌控制::设置为简化模式显示()
{
    bool 英文 = 总督调用->当前设置语言编号 == 1;
    // Both layouts set the same properties, because a node can change from one to the other. A
    // property set in only one of them would linger in the other. Writing the state also removes
    // the "blank" left by 设置成空卡牌状态.
    state = "brief";
    卡牌图片.position = {0, 195};
    卡牌等级底.size = {450, 550};
    卡牌名字.position = {0, 200};
    卡牌名字.size = {360, 360};
    卡牌名字.font_size = 70;
    卡牌内容.position = {14, 28};
    卡牌内容.size = {400, 420};
    卡牌内容.font_size = 英文 ? 40 : 55;
}

void VKR_获得技能卡牌控制::设置为正常模式显示()
{
    bool 英文 = 总督调用->当前设置语言编号 == 1;
    state = 英文 ? "banner" : "ribbon";
    卡牌图片.position = {0, 110};
    卡牌等级底.size = {450, 336};
    卡牌名字.position = 英文 ? engine::Vec3{0, 325} : engine::Vec3{175, 249}; // a Chinese name stands upright
    卡牌名字.size = 英文 ? engine::Vec2{450, 140} : engine::Vec2{80, 360};
    卡牌名字.font_size = 英文 ? 40 : 60;
    卡牌内容.position = {14, -20, 1};
    卡牌内容.size = {400, 330};
    卡牌内容.font_size = 英文 ? 30 : 47;
}

void VKR_获得技能卡牌控制::显示卡牌(int 流派代号, int 技能代号, int 当前该卡等级)
{
    const auto& 目录 = *总代码调用->名称技能返回调用;
    const 卡牌字典 卡牌 = 规范卡牌(流派代号, 技能代号);
    总督调用->简化模式 ? 设置为简化模式显示() : 设置为正常模式显示();
    // The codes are kept as they came in, so later methods pass them through 规范卡牌 again before
    // comparing cards.
    当前卡牌流派代号 = 流派代号;
    当前卡牌流派技能代号 = 技能代号;
    当前卡牌等级 = 当前该卡等级;

    // The text describes what the purchase would bring: a card held at level 2 shows level 3. With
    // 短小精悍 a common card at level 2 shows level 4 instead. The mouse mode is tested last and
    // overrides both, as a pick there brings the remaining levels too.
    int 介绍等级 = 当前该卡等级 + 1;
    if (当前该卡等级 == 2 && 是普通(技能代号) && 总督调用->短小精悍[0] >= 1)
        介绍等级 = 4;
    if (总督调用->鼠模式())
        介绍等级 = 5;
    卡牌名字.text = 目录._返回名称(流派代号, 技能代号);
    卡牌内容.text = 目录._返回技能介绍(流派代号, 技能代号, 介绍等级);
    卡牌图片.sprite = 目录._返回技能图片(流派代号, 技能代号);
    卡牌名字.active = 卡牌图片.active = true;
    卡牌流派提示[0].active = true;
    卡牌流派提示[0].position = {0, 320};
    卡牌流派提示[0].设置流派显示(卡牌.卡牌流派);
    卡牌流派提示[1].active = false;
    // A lamp may be stopped in mid-pulse, so its scale is put back. All are switched off because
    // 显示价格 skips 显示等级 in mouse mode, and the lamps of the previous card would otherwise stay on.
    for (auto& 等级 : 卡牌等级显示) {
        engine::kill_tweens(等级);
        等级.scale = {1, 1, 1};
        等级.active = false;
    }
    显示推荐(卡牌);
    刷新费用显示等(当前卡牌是位置几);
}

void VKR_获得技能卡牌控制::显示推荐(卡牌字典 卡牌)
{
    不推荐UI展示.active = false;
    const std::string& 角色 = 总督调用->玩家全局信息存储[0].jsmc;
    if (角色.empty() || 角色 == "初始化")
        return;
    auto 显示 = [this](提示语 提示, engine::Color 底色, engine::Color 描边) {
        不推荐UI展示.active = true;
        不推荐UI展示.color = 底色;
        不推荐UI展示.outline = true;
        不推荐UI展示.outline_color = 描边;
        不推荐text.text = 提示词(提示);
    };
    // The warning comes before the test of the player's setting, so it appears even with
    // recommendations turned off.
    if (不适合角色(角色, 卡牌))
        return 显示(提示语::不推荐, 颜色(255, 0, 0), 颜色(255, 124, 124, 130));
    const auto* 信息 = engine::load<角色信息>("角色信息/" + 角色);
    if (!总督调用->是否开启推荐卡牌提示 || !信息 || 卡牌.卡牌技能几 == 削弱卡)
        return;
    for (int 推荐流派 : 信息->VKR_推荐流派代号)
        if (推荐流派 == 卡牌.卡牌流派 || 推荐流派 == 卡牌.卡牌技能几)
            return 显示(提示语::推荐, 颜色(0, 255, 0), 颜色(187, 255, 124, 130));
}

void VKR_获得技能卡牌控制::刷新卡牌(int 流派代号, int 技能代号, int 卡牌等级)
{
    // This has to precede 显示卡牌: while 已售馨判定 is still true, 刷新费用显示等 returns before it shows the
    // second school of a dual card.
    已售馨隐藏();
    // Each place starts 0.05 seconds after its left neighbour, so the shake runs along the row,
    // the fourth card beginning at 0.15.
    抖动(当前卡牌是位置几 * 0.05);
    显示卡牌(流派代号, 技能代号, 卡牌等级);
}

void VKR_获得技能卡牌控制::抖动(double 延迟)
{
    // A shake that is cut short leaves a distorted scale, so the resting size is restored before
    // the next one.
    engine::kill_tweens(卡牌抖动);
    卡牌抖动.scale = {1.3f, 1.3f, 1};
    engine::tween(卡牌抖动).shake_scale(0.5, {.strength = {0.05f, 0.05f, 0}}).delay(延迟);
}

void VKR_获得技能卡牌控制::刷新费用显示等(int 位置几)
{
    破限卡提示.active = false;
    // An empty place carries the codes -1 and has nothing to price, yet 刷新价格判定 also calls this for
    // such places.
    if (!是卡牌({当前卡牌流派代号, 当前卡牌流派技能代号}))
        return;
    const 卡牌字典 卡牌 = 规范卡牌(当前卡牌流派代号, 当前卡牌流派技能代号);
    显示价格(卡牌, 位置几);
    显示边框(卡牌);
    if (!是双流派(卡牌.卡牌技能几) || 已售馨判定)
        return;
    卡牌流派提示[0].position = {-70, 320};
    卡牌流派提示[1].position = {70, 320};
    卡牌流派提示[1].active = true;
    卡牌流派提示[1].设置流派显示(卡牌.卡牌技能几);
    // This must follow 显示边框, whose rarity colours it replaces with black. Each added level counts
    // 5 percent, so 3 levels read 15%.
    if (卡牌 == 卡牌字典{总督调用->破限卡流派[0], 总督调用->破限卡技能几[0]}) {
        卡牌等级框.color = 卡牌等级底.color = 黑色;
        破限卡提示.active = true;
        破限卡提示百分比.text = fmt::format("({} {}% )", 双语("破限", "Break"), 5 * 总督调用->破限卡增加等级[0]);
    }
}

void VKR_获得技能卡牌控制::显示价格(卡牌字典 卡牌, int 位置几)
{
    const bool 鼠鼠模式 = 总督调用->鼠模式();
    卡牌金币图片.active = !鼠鼠模式;
    if (鼠鼠模式) {
        // With a price of 0 the later checks and payments need no special case for this mode.
        当前卡牌价格 = 0;
        卡牌费用.text = 双语("多选一", "Pick one");
        卡牌费用.state = "pick";
        return;
    }
    当前卡牌价格 = 总督调用->霸王餐卷 >= 1 ? 0 : 标价(*总督调用, 卡牌.卡牌技能几, 位置几);
    const bool 买得起 = 总代码调用->买得起(当前卡牌价格);
    卡牌费用.text = 当前卡牌价格 == 0 ? 双语("免费", "Free") : std::to_string(当前卡牌价格);
    卡牌费用.color = 买得起 ? 颜色(222, 222, 20) : 颜色(222, 20, 20);
    卡牌费用.state = 买得起 ? "" : "dear";
    显示等级(卡牌);
}

void VKR_获得技能卡牌控制::显示边框(卡牌字典 卡牌)
{
    const 边框样式& 样式 = *std::ranges::find(各边框, 返回稀有度(卡牌.卡牌技能几).最高等级, &边框样式::最高等级);
    卡牌等级框.color = 样式.框;
    卡牌等级底.color = 样式.底;
    卡牌等级框.material.name = 卡牌等级底.material.name = 样式.材质;
}

// One lamp for each level: those the player owns are lit, the next one beckons. A legendary card has only the second.
void VKR_获得技能卡牌控制::显示等级(卡牌字典 卡牌)
{
    const int 最高等级 = 返回稀有度(卡牌.卡牌技能几).最高等级;
    const bool 传说 = 最高等级 == 1;
    // 短小精悍 caps the lamps at three, so a five-level card shows three. 下一级 is an index from 0: at
    // level 2 the lamps 0 and 1 are owned and lamp 2 is the next. At the highest level no visible
    // lamp has that index, and none pulses.
    const int 显示几个 = 总督调用->短小精悍[0] >= 1 ? std::min(最高等级, 3) : 最高等级, 下一级 = 传说 ? 1 : 当前卡牌等级;
    for (int i = 0; i < 卡牌等级显示.size(); ++i) {
        auto& 等级 = 卡牌等级显示[i];
        等级.active = 传说 ? i == 下一级 : i < 显示几个;
        等级.color = i <= 下一级 ? 白色 : 黑色;
        等级.state = i == 下一级 ? "next" : "";
        // Prices are refreshed repeatedly for the same card, so a lamp that is already pulsing
        // must not get a second tween.
        if (等级.active && i == 下一级 && !engine::tweening(等级))
            engine::tween(等级).scale(1.25f, 0.5).yoyo();
    }
}

void VKR_获得技能卡牌控制::设置成空卡牌状态()
{
    动效.restart();
    卡牌刷新特效.color = 颜色(255, 255, 255);
    卡牌刷新特效.alpha = 155 / 255.0f;
    engine::tween(卡牌刷新特效).fade(0, 0.5).delay(0.2);
    for (engine::Node* 部分 :
        std::initializer_list<engine::Node*>{&不推荐UI展示, &破限卡提示, &卡牌名字, &卡牌图片, &卡牌费用底部})
        部分->active = false;
    for (auto& 流派 : 卡牌流派提示)
        流派.active = false;
    for (auto& 等级 : 卡牌等级显示)
        等级.active = false;
    卡牌内容.text = 双语("", "New cards next round\n") + std::string("     下一轮 刷新");
    state = "blank";
    // An empty place counts as sold: clicks are ignored, and 判断是否全部售馨 does not wait for it.
    已售馨判定 = true;
}

void VKR_获得技能卡牌控制::已售馨显示()
{
    // The flag is set before the refresh so that 刷新费用显示等 stops short of the second school badge
    // and the 破限 hint.
    已售馨判定 = true;
    刷新费用显示等(当前卡牌是位置几); // the lamps tell the level that he has now
    不推荐UI展示.active = 卡牌费用底部.active = false;
    售馨UI.active = true;
    for (auto& 流派 : 卡牌流派提示)
        流派.alpha = 0.35f;
    售馨印章.scale = {2.2f, 2.2f, 1}; // it drops from above
    engine::tween(售馨印章).scale(1, 0.25).ease(engine::Ease::out_back);
}

void VKR_获得技能卡牌控制::已售馨隐藏()
{
    卡牌费用底部.active = true;
    engine::kill_tweens(售馨印章);
    售馨UI.active = false;
    for (auto& 流派 : 卡牌流派提示)
        流派.alpha = 1;
    已售馨判定 = false;
}

void VKR_获得技能卡牌控制::点击卡牌获得技能()
{
    if (强制不能购买)
        return engine::log("防连点BUG问题");
    if (总代码调用->提示剩余锁定回合() || 总代码调用->锁定判定 || 已售馨判定)
        return;
    // The card can have become unavailable since it was dealt. It is exchanged instead of sold,
    // and buying pauses so that a second click does not take the newcomer.
    if (!可以出售()) {
        restart(&VKR_获得技能卡牌控制::延迟可以购买);
        return 总代码调用->卡片展开控制.更换卡牌(当前卡牌是位置几);
    }
    if (!总代码调用->买得起(当前卡牌价格)) {
        错误声();
        engine::haptic(engine::Tap::medium);
        return 抖动(0);
    }
    engine::haptic(engine::Tap::light);
    // The gamble is drawn only once the price is known to be affordable. When it strikes, it has
    // done its own paying and dealing.
    if (赌赌赌触发())
        return;
    const 卡牌字典 卡牌 = 规范卡牌(当前卡牌流派代号, 当前卡牌流派技能代号); // a new row may replace it
    auto& 展开控制 = 总代码调用->卡片展开控制;
    支付(卡牌);
    总代码调用->获取卡牌技能并且提升流派等级(卡牌, "", 0);
    ++当前卡牌等级;
    // A copy by the earring is one more level, so true adds 1. Both increases come before 已售馨显示,
    // which draws the lamps from this field.
    当前卡牌等级 += 耳环复制(*总督调用, 卡牌);
    已售馨显示();
    // This must come before 判断是否全部售馨: that call may deal a new row and clear these flags, and
    // setting one afterwards would mark an unseen card as sold.
    总督调用->当前卡牌购买状态记录[当前卡牌是位置几] = true;
    总代码调用->技能获得动画.sprite = 卡牌图片.sprite; // while it is still this card's
    展开控制.判断是否全部售馨();
    总代码调用->点击卡牌位置几(当前卡牌是位置几);

    // From here on the node may already show another card, so only the local copy is used.
    if (总督调用->鼠模式()) {
        获得其余等级(卡牌);
        return 展开控制.所有卡牌设置为空();
    }
    if (总督调用->莫比乌斯环 >= 1) {
        ++总督调用->莫比乌斯环累计刷新次数;
        restart(&VKR_获得技能卡牌控制::延迟可以购买);
        展开控制.点击抖动卡牌(true);
    }
    if (总督调用->恶魔诱惑 >= 1) {
        总督调用->恶魔诱惑 = 0;
        restart(&VKR_获得技能卡牌控制::延迟可以购买);
        展开控制.点击抖动卡牌(true);
    }
}

// A gift may have brought the card's last level since it was dealt.
bool VKR_获得技能卡牌控制::可以出售() const
{
    return active && !已售馨判定 && !总代码调用->不发给玩家(0, 规范卡牌(当前卡牌流派代号, 当前卡牌流派技能代号), false);
}

void VKR_获得技能卡牌控制::支付(卡牌字典 卡牌)
{
    // The holding is read before the gold is deducted, so the record shows what the player had
    // when buying.
    const int 价格 = 当前卡牌价格, 持有金币 = 总代码调用->玩家金币() / 10;
    if (使用优惠())
        return 总代码调用->玩家卡牌存储(0, 持有金币, 卡牌);
    总代码调用->玩家卡牌存储(价格, 持有金币, 卡牌);
    总代码调用->刷新金币和利息(-价格, false);
}

// Says whether a free meal pays; a voucher only counts what it saves.
bool VKR_获得技能卡牌控制::使用优惠()
{
    if (总督调用->霸王餐卷 >= 1) {
        点击声();
        // The meal is used up before the prices are refreshed, because 显示价格 reads this count. The
        // call has side effects and belongs once in a purchase.
        --总督调用->霸王餐卷;
        // The saving is what the card would have cost now, including the voucher and the reduction
        // of the fourth place.
        总督调用->霸王餐卷累计节省金币 += 标价(*总督调用, 当前卡牌流派技能代号, 当前卡牌是位置几);
        总代码调用->卡片展开控制.刷新价格判定(); // it may have been the last one
        return true;
    }
    if (总督调用->折扣卷 >= 1)
        总督调用->折扣卷累计节省金币 += 返回稀有度(当前卡牌流派技能代号).价格 * 遗物数值(遗物::折扣卷) / 100;
    return false;
}

// Under the mouse referee a card comes at its highest level.
void VKR_获得技能卡牌控制::获得其余等级(卡牌字典 卡牌)
{
    // Counting starts at 1 because the purchase itself gave one level: a card with five levels
    // gets four more here.
    for (int i = 1; i < 返回稀有度(卡牌.卡牌技能几).最高等级; ++i)
        总代码调用->获取卡牌技能并且提升流派等级(卡牌, "", 0);
}

// The gambler's purchase may turn out otherwise; each time it does not, the odds rise.
bool VKR_获得技能卡牌控制::赌赌赌触发()
{
    auto& 总督 = *总督调用;
    if (总督.杜苟当前概率 < 1 || !总督.杜苟机制提示UI.active)
        return false;
    // The clicked card is still for sale and counts itself, so more than one means that there is
    // another card to win.
    const bool 有别的卡 = std::ranges::count_if(总代码调用->卡片展开控制.四张卡牌控制, &VKR_获得技能卡牌控制::可以出售) > 1;
    // Both odds are added: 30 and 10 strike in 40 of 100 cases.
    if (有别的卡 && engine::random(0, 100) < 总督.杜苟当前概率 + 总督.杜苟当前空选概率) {
        触发购买卡牌触发赌赌赌机制();
        return true;
    }
    const int 提升 = 总督.杜苟基础概率和叠加概率;
    // A miss raises the empty odds by a third of the step, rounded down: a step of 10 adds 10 and
    // 3.
    总督.设置当前杜苟的概率(总督.杜苟当前概率 + 提升, 总督.杜苟当前空选概率 + 提升 / 3);
    return false;
}

void VKR_获得技能卡牌控制::触发购买卡牌触发赌赌赌机制()
{
    auto& 总督 = *总督调用;
    auto& 展开控制 = 总代码调用->卡片展开控制;
    const int 概率 = 总督.杜苟当前概率, 空选概率 = 总督.杜苟当前空选概率, 基础概率 = 总督.杜苟基础概率和叠加概率;
    // Once the gamble has struck, the two odds share the outcome in proportion: with 30 and 10,
    // three in four win the other cards and the rest win nothing.
    const bool 鼠鼠模式 = 总督.鼠模式(), 反选 = engine::random(0, 概率 + 空选概率) < 概率;

    if (反选) {
        反选卡牌();
        总督.设置当前杜苟的概率(基础概率, 空选概率);
    } else {
        战斗音效->播放音效("杜苟空选触发");
        弹出提示(提示语::赌赌赌空选);
        if (鼠鼠模式)
            总代码调用->玩家卡牌存储(赌空花费, 总代码调用->玩家金币() / 10, {0, 0});
        else if (!使用优惠())
            总代码调用->刷新金币和利息(-当前卡牌价格, true);
    }
    restart(&VKR_获得技能卡牌控制::延迟可以购买);
    if (鼠鼠模式) {
        // One flag is enough for 读档卡牌状态 to show the whole row as used up in this mode.
        总督.当前卡牌购买状态记录[1] = true;
        展开控制.所有卡牌设置为空();
    } else {
        展开控制.点击抖动卡牌(true);
    }
    // The odds are read afresh here, since dealing the new row may have raised them through
    // 触发刷新遗物.
    if (!反选)
        总督.设置当前杜苟的概率(总督.杜苟当前概率 + 9, 基础概率 / 3);
}

// The clicked card is given up for all others of the row.
void VKR_获得技能卡牌控制::反选卡牌()
{
    const bool 鼠鼠模式 = 总督调用->鼠模式();
    // Marked as sold, the clicked card fails 可以出售 and is passed over in the loop below.
    已售馨判定 = true;
    // Using the last meal refreshes the prices and gives this card its real one again, so it is
    // set to 0 before the charge below.
    if (使用优惠())
        当前卡牌价格 = 0;
    if (当前卡牌价格 >= 1)
        总代码调用->刷新金币和利息(-当前卡牌价格, true);
    for (auto& 位置 : 总代码调用->卡片展开控制.四张卡牌控制) {
        if (!位置.可以出售())
            continue;
        const 卡牌字典 卡牌 = 规范卡牌(位置.当前卡牌流派代号, 位置.当前卡牌流派技能代号);
        总代码调用->获取卡牌技能并且提升流派等级(卡牌, "", 0);
        耳环复制(*总督调用, 卡牌);
        if (鼠鼠模式)
            获得其余等级(卡牌);
        总代码调用->玩家卡牌存储(鼠鼠模式 ? 赌中花费 : 0, 总代码调用->玩家金币() / 10, 卡牌);
        弹出提示(
            附英文("触发[赌赌赌]获得卡牌：", "Trigger [Gamble], get card:") + 总代码调用->名称技能返回调用->返回彩色名称(卡牌));
    }
}

// Callers start this before they put a new card into the place, so the pause covers the moment of
// the change.
engine::Routine VKR_获得技能卡牌控制::延迟可以购买()
{
    强制不能购买 = true;
    co_await wait(0.5);
    强制不能购买 = false;
}
