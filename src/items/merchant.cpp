/*
 * Runs a merchant's visit from arrival to departure: it draws or restores three offers, lets the
 * player refresh them, shows the details of the chosen one and hands it over. The visit's kind
 * selects a row of 各种商人, which supplies titles, sound, display method and refresh item. 初始商人设置()
 * sets that kind before anything reads it, then timed routines bring in the figure and, after the
 * handover, clear the stall. The wish merchant has no offers and opens a separate choice instead.
 */
#include "items/merchant.h"

#include "attributes/school_exchange.h"
#include "battle/arc.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "engine/layout.h"
#include "engine/resources.h"
#include "items/catalogue.h"
#include "items/school_choice.h"
#include "match/achievement_numbers.h"
#include "match/controller.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/words_table.h"

#include <fmt/format.h>

#include <span>

using engine::Color;
using engine::List;

// What sets one kind of visit apart.
struct 商人种类 {
    std::string_view 类型;
    Words 标题, 副标题;
    const char* 进场音效;
    float 音量;
    void (VKR_04_装备or遗迹button::*展示)(int, int) = nullptr; // none: nothing is on offer
    int 刷新道具 = 物品::开阳, 免费刷新成就 = 成就号::遗物大师;
};

namespace {

using 单项 = VKR_04_装备or遗迹button;
constexpr 商人种类 各种商人[] = {{"装备", {"装备支援", "Gear", 35, 30}, {"装备选择", "Gear", 35, 35}, "装备商人进场", 0.6f,
                                     &单项::设置装备, 物品::摇光, 成就号::装备大师},
    {"遗物", {"遗物支援", "Relic", 35, 30}, {"遗物选择", "Relic", 35, 35}, "商人进场", 0.6f, &单项::设置遗物},
    {"鼠鼠", {"鼠鼠支援", "Mouse", 35, 30}, {"鼠鼠选择", "Selection", 35, 30}, "商人进场", 0.6f, &单项::设置鼠鼠},
    {"祈愿", {"   祈愿", "   Wish", 35, 30}, {"祈愿选择", "Selection", 35, 30}, "祈愿进场", 1}};
// 来的是() compares addresses, so these must refer to the array's own elements; a copy of a row would
// never match.
constexpr auto &装备商人 = 各种商人[0], &遗物商人 = 各种商人[1], &鼠鼠商人 = 各种商人[2], &祈愿商人 = 各种商人[3];

// Rows of the settings words, and of the words outside a match.
constexpr int 刷新词语 = 63, 普通词语 = 64, 一阶遗物词语 = 67, 一阶鼠鼠词语 = 70;
constexpr int 次数用尽词语 = 13, 道具刷新词语 = 14, 道具不足词语 = 15;

const Color 白色{1, 1, 1}, 高级名称{22 / 255.0f, 220 / 255.0f, 1}, 传奇名称{1, 195 / 255.0f, 22 / 255.0f},
    传奇品级{1, 1, 125 / 255.0f};

constexpr Words 告别[] = {{"祝你成功", "Good luck"}, {"下次再会", "See you later"}, {"期待下次与你见面", "Next meet"},
    {"东西交给你了", "Here you are"}, {"撤了~~", "Leaving~"}};
constexpr Words 招呼[] = {{"资源满满哦", "Full of resources"}, {"看，新货到了", "New arrivals"}, {"快拿去吧!", "Take it!"},
    {"好东西来了", "Good stuff"}, {"来，别客气", "Come on"}, {"新鲜出炉噢", "Fresh out"}, {"资源大放送", "Resource offer"},
    {"嘿嘿，惊喜不?", "Surprise?"}, {"你运气真好", "Lucky you"}, {"有求必应呗", "Your wish"}, {"点击就有奇迹", "Click for magic"},
    {"请查收.", "Check it"}};
constexpr Words 抱怨[] = {{"在点我就罢工啦", "Click more, I strike"}, {"别点了,我头晕", "Stop, dizzy"},
    {"够了哦,知足吧", "Enough, be content"}, {"喂,太热情啦", "Too eager"}, {"黑,节制一点嘛", "Be moderate"},
    {"停停停,喘口气", "Stop, breathe"}, {"别点,手累啊", "No click, hand tired"}, {"在点我要收费了", "Click more, I charge"},
    {"你也太有兴致了", "So into it"}, {"还让不让人休息?", "Let me rest"}, {"在点我就要罢工啦", "Click more, I strike"}};

List<std::string> 当前语言(std::span<const Words> 用语)
{
    // The phrases are copied in the language of the moment, so a change of language reaches them
    // when the next visit is set up.
    List<std::string> 各句;
    for (const Words& 一句 : 用语)
        各句.add(双语(一句));
    return 各句;
}

// What may come again although the player has it.
constexpr 遗物 可重复遗物[] = {遗物::幸福礼盒, 遗物::金币袋, 遗物::流派秘笈, 遗物::七星遗宝, 遗物::贷款协议};
// What has no meaning where cards grow in the greenhouse.
constexpr 遗物 牛牛模式没有的遗物[] = {遗物::强迫症诊断书, 遗物::成长保险, 遗物::黄金三角, 遗物::段位徽章, 遗物::神迹耳环,
    遗物::短暂时光机, 遗物::写轮眼, 遗物::三星堆};

void 写词语(engine::Text& 文字, int 编号) { 写(文字, words::设置列表里用到的词语整合[编号]); }
void 写局外词语(engine::Text& 文字, int 编号) { 写(文字, words::局外类型内容整合[编号]); }

} // namespace

void VKR_04_装备or遗迹button::设置装备(int 装备等级, int 装备代号)
{
    // A shop level above 3 still shows tier 3 equipment, as the catalogue has no higher tier.
    const int 阶级 = std::min(装备等级, 3);
    当前装备等级 = 阶级;
    当前装备代号 = 装备代号;
    遗物标志.active = 遗物外框.active = 遗物图片.active = false;
    装备图片.active = true;
    装备图片.sprite = 图片装备调用->装备图片返回(阶级, 装备代号);
    后装饰.color = {178 / 255.0f, 178 / 255.0f, 178 / 255.0f};
    装备or遗迹名称.text = 图片装备调用->返回装备名称(阶级, 装备代号);
    装备or遗迹名称.font_size = 双语(25.0f, 17.0f);
    装备or遗迹名称.color = 阶级 == 1 ? 白色 : 阶级 == 2 ? 高级名称 : 传奇名称;
    装备or遗迹品级.color = 阶级 == 3 ? 传奇品级 : 白色;
    // Tier 2 reads row 64 + 2 - 1 = 65.
    写词语(装备or遗迹品级, 普通词语 + 阶级 - 1);
    使用次数.text = "∞";
    const int 流派 = 图片装备调用->返回装备流派(阶级, 装备代号);
    装备适应流派.active = 流派 != -1;
    if (流派 != -1)
        装备适应流派.设置流派显示(流派);
}

void VKR_04_装备or遗迹button::设置遗物(int 遗物阶段, int 遗物代号)
{
    遗物图片.sprite = 图片装备调用->遗物图片返回(遗物阶段, 遗物代号);
    装备or遗迹名称.text = 图片装备调用->返回遗物名称(遗物阶段, 遗物代号);
    显示为遗物(遗物阶段, 遗物代号, 一阶遗物词语);
}

void VKR_04_装备or遗迹button::设置鼠鼠(int 鼠鼠阶段, int 鼠鼠代号)
{
    遗物图片.sprite = 图片装备调用->鼠鼠图片返回(鼠鼠阶段, 鼠鼠代号);
    装备or遗迹名称.text = 图片装备调用->鼠鼠显示名称(鼠鼠阶段, 鼠鼠代号);
    显示为遗物(鼠鼠阶段, 鼠鼠代号, 一阶鼠鼠词语);
}

void VKR_04_装备or遗迹button::显示为遗物(int 阶段, int 代号, int 一阶词语)
{
    当前装备等级 = 阶段;
    当前装备代号 = 代号;
    遗物标志.active = 遗物外框.active = 遗物图片.active = true;
    装备图片.active = 装备适应流派.active = false;
    后装饰.color = {1, 0, 0};
    装备or遗迹名称.font_size = 双语(25.0f, 17.0f);
    装备or遗迹名称.color = 阶段 == 3 ? 传奇名称 : 白色;
    装备or遗迹品级.color = 阶段 == 3 ? 传奇品级 : 白色;
    // Relics and mice differ only in their first row: relic stage 2 reads 67 + 1 = 68, mouse stage
    // 3 reads 70 + 2 = 72.
    写词语(装备or遗迹品级, 一阶词语 + 阶段 - 1);
    使用次数.text.clear();
}

void VKR_04_装备or遗迹button::选中(bool 是选中)
{
    选中标志.active = 是选中;
    state = 是选中 ? "chosen" : "";
}

void VKR_04_装备or遗迹商人控制::created()
{
    刷新数字.font_size = 32; // beside the 25 of the owned ones
    商人图片.on_click = [this] { 点击商人(); };
    // The kind is set to the wish first, so that 点击商人() takes its wish branch before the chosen
    // option is opened.
    const auto 打开 = [this](void (VKR_遗物_祝福_替换通用代码::*选项)()) { // the stall has asked already
        return [this, 选项] {
            设置为祝福商人();
            点击商人();
            (祈愿选择调用.get()->*选项)();
        };
    };
    祈愿介绍[0].on_click = 祈愿按钮.on_click = 打开(&VKR_遗物_祝福_替换通用代码::当前是第四回合展示祝福内容);
    祈愿介绍[1].on_click = 打开(&VKR_遗物_祝福_替换通用代码::展开全部流派初始状态到变化选择);
    for (int i = 0; i < 装备遗迹单项控制.size(); ++i)
        装备遗迹单项控制[i].on_click = [this, i] { 装备位置几(i); };
    刷新按钮.on_click = [this] { 重置商场内容(true); };
    确认按钮.on_click = [this] { 点击确认获得装备(); };
    取消来访();
}

void VKR_04_装备or遗迹商人控制::取消来访()
{
    // Waiting routines are stopped before the parts are hidden; a late 延迟进场() would otherwise
    // bring the figure and the shop back.
    stop(&VKR_04_装备or遗迹商人控制::延迟进场);
    stop(&VKR_04_装备or遗迹商人控制::商人离开);
    stop(&VKR_04_装备or遗迹商人控制::延迟展示卡牌);
    for (engine::Node* 组 : {&商人单位显示关闭, &摊位, &商店面板, &确定模块显示关闭, &商人对话框})
        engine::hide(*组);
    engine::kill_tweens(装备扔给玩家);
    装备扔给玩家.active = 等待选择 = false;
    if (卡牌位置隐藏)
        卡牌位置隐藏->active = true;
}

const 商人种类& VKR_04_装备or遗迹商人控制::种类() const
{
    // Returns the array element itself, which 来的是() depends on; a kind without a row throws.
    const auto* 找到 = std::ranges::find(各种商人, 当前商店类型, &商人种类::类型);
    if (找到 == std::end(各种商人))
        throw std::invalid_argument("no such merchant: " + 当前商店类型);
    return *找到;
}

void VKR_04_装备or遗迹商人控制::设置为祝福商人() { 当前商店类型 = "祈愿"; }

void VKR_04_装备or遗迹商人控制::显示来访()
{
    if (!等待选择)
        return 取消来访();
    // A copy is needed because 初始商人设置() resets the whole visit state, including the click count,
    // which is put back afterwards. Without that, reopening would make the merchant patient again.
    const 来访状态 来访 = *this;
    初始商人设置(来访.当前商店类型, 来访.当前商店等级, true);
    点击商人次数 = 来访.点击商人次数;
}

void VKR_04_装备or遗迹商人控制::初始商人设置(const std::string& 商人类型, int 等级, bool 是读档)
{
    取消来访();
    // Fields not named here return to their defaults. This must come before every call that uses
    // 种类(), including the choice of refresh counter below.
    static_cast<来访状态&>(*this) = {.等待选择 = true, .当前商店类型 = 商人类型, .当前商店等级 = 等级};
    初始化商人对话内容();
    准备好了隐藏->active = 卡牌位置隐藏->active = false;
    engine::show(摊位);
    engine::hide(*牛牛设备显示隐藏);
    离开判断 = false;
    清除选择();
    设置支援角色基础设置();
    刷新按钮.active = false;
    if (是读档) {
        设置读档物品();
    } else {
        重置商场内容(false);
        // With the achievement, level 1 grants one free refresh, and later levels keep whatever is
        // left of it; without it the count is zero. A resumed visit skips this, so a spent refresh
        // does not return.
        if (!总督部署调用->拥有成就(种类().免费刷新成就))
            免费刷新次数() = 0;
        else if (等级 == 1)
            免费刷新次数() = 1;
    }
    更新当前刷新状态();
    start(&VKR_04_装备or遗迹商人控制::延迟进场);
}

void VKR_04_装备or遗迹商人控制::初始化商人对话内容()
{
    离场用语 = 当前语言(告别);
    点击商人用语 = 当前语言(招呼);
    不耐烦恢复用语 = 当前语言(抱怨);
    商人对话内容.font_size = 双语(15.0f, 12.0f);
}

void VKR_04_装备or遗迹商人控制::清除选择()
{
    // -1 means nothing is chosen: 点击确认获得装备() then does nothing, and a press on any position counts
    // as new.
    当前选择装备or遗物编号 = 当前点击位置几 = -1;
    点击展开详情tps.active = true;
    engine::hide(确定模块显示关闭);
    for (auto& 其中一项 : 装备遗迹单项控制)
        其中一项.选中(false);
    for (auto& 属性 : 装备属性位置控制)
        属性.active = false;
}

void VKR_04_装备or遗迹商人控制::设置支援角色基础设置()
{
    商人图片.sprite = 商人影子图片.sprite = engine::load<engine::Sprite>("商人/" + 当前商店类型);
    state = 当前商店类型;
    写(商人名称, 种类().标题);
    写(贩卖部位text, 种类().副标题);
    // The subtitle is hidden when it repeats the title, as "Gear" does in English, and the title
    // then takes its "alone" state.
    贩卖部位text.active = 贩卖部位text.text != 商人名称.text;
    商人名称.state = 贩卖部位text.active ? "" : "alone";
    写(详情text, {"详情", "Details"});
    写(点击展开详情tps, {"(点击选择展开详情)", "Click to expand details", 20, 15});
    写(确认text, {"确认", "OK"});
    祈愿面板.active = false;
    提示开启.active = 来的是(祈愿商人);
    if (提示开启.active)
        指针开启动态提示.restart();
}

void VKR_04_装备or遗迹商人控制::设置读档物品()
{
    // These are the codes that 重置商场内容() stored when they were drawn, so resuming does not draw
    // again.
    位置编号 = 总督部署调用->本局遗物编号;
    展示三件();
}

void VKR_04_装备or遗迹商人控制::重置商场内容(bool 是点击刷新次数)
{
    if (来的是(祈愿商人))
        return;
    清除选择();
    抽取三件();
    // Stored before 支付刷新(), whose save would otherwise be triggered while the old codes still
    // stand there.
    总督部署调用->本局遗物编号 = 位置编号;
    展示三件();
    if (是点击刷新次数) {
        支付刷新();
        更新当前刷新状态();
        刷新按钮.interactable = false; // a second press must not pay for other goods before these are seen
        // The button's real state is worked out again after the pause. Once a free refresh is
        // spent, this can offer the one paid with an item.
        after(0.7, &VKR_04_装备or遗迹商人控制::更新当前刷新状态);
    }
}

void VKR_04_装备or遗迹商人控制::抽取三件()
{
    if (来的是(鼠鼠商人))
        return 抽取鼠鼠();
    位置编号 = 返回三组不同数据();
    if (来的是(遗物商人)) {
        // The two calls use different positions, so the second cannot replace what the first put
        // in.
        成就带来遗物(成就号::礼盒收藏家, 0, 遗物::幸福礼盒);
        成就带来遗物(成就号::遗宝探索者, 1, 遗物::七星遗宝);
    }
}

// Offers one of each pair of mice; the gambler hardly ever sees a larger shop.
void VKR_04_装备or遗迹商人控制::抽取鼠鼠()
{
    // The upper bound is exclusive: the pairs are codes 0 and 1, 2 and 3, 4 and 5. For the
    // gambler, code 0 comes up in 25 of 100 draws outside 匹配模式 and not at all within it.
    int 第一只 = engine::random(0, 2);
    if (总督部署调用->玩家全局信息存储[0].jsmc == "杜苟")
        第一只 = engine::random(0, 100) <= 24 && !总督部署调用->匹配模式 ? 0 : 1;
    位置编号 = {第一只, engine::random(2, 4), engine::random(4, 6)};
}

void VKR_04_装备or遗迹商人控制::成就带来遗物(int 成就编号, int 位置几, 遗物 目标)
{
    // Rolls 0 to 29 pass, a chance of 30 in 100.
    if (!总督部署调用->拥有成就(成就编号) || engine::random(0, 100) > 29)
        return;
    // A relic already on offer is not added twice.
    for (int 代号 : 位置编号)
        if (返回遗物(当前商店等级, 代号) == 目标)
            return;
    // This search does not ask 可以提供遗物(), which matters little for the two relics passed in: both
    // may repeat, and no other rule there refuses them. A stage without the target leaves the
    // offer as it was.
    for (int 代号 = 0; 代号 < 遗物总数[当前商店等级]; ++代号)
        if (返回遗物(当前商店等级, 代号) == 目标)
            位置编号[位置几] = 代号;
}

List<int> VKR_04_装备or遗迹商人控制::返回三组不同数据() const
{
    const bool 装备 = 来的是(装备商人);
    List<int> 候选, 三件;
    for (int 代号 = 0; 代号 < (装备 ? 每阶装备总数 : 遗物总数[当前商店等级]); ++代号)
        if (装备 ? 可以提供装备(代号) : 可以提供遗物(代号))
            候选.add(代号);
    // Each drawn code is removed from the candidates, so the three differ. The filters must leave
    // at least three candidates for this to work.
    for (int i = 0; i < 3; ++i) {
        const int 抽中 = engine::random(0, 候选.size());
        三件.add(候选[抽中]);
        候选.remove_at(抽中);
    }
    return 三件;
}

bool VKR_04_装备or遗迹商人控制::可以提供装备(int 代号) const
{
    const int 流派 = 装备遗数据调用->返回装备流派(std::min(当前商店等级, 3), 代号);
    // A piece without a school suits everyone; the others are left out when their school is barred
    // for the player.
    return 流派 == -1 || !对玩家禁用(*总督部署调用->玩家卡牌数据调用, 流派);
}

bool VKR_04_装备or遗迹商人控制::可以提供遗物(int 代号) const
{
    const auto& 总督 = *总督部署调用;
    const auto& 档案 = 总督.玩家全局信息存储[0];
    const 遗物 这件 = 返回遗物(当前商店等级, 代号);
    // A shop of stage 3 checks the entries for stages 1 and 2. The relics themselves are compared,
    // not the codes, since a code is only an index within its own stage.
    for (int 阶段 = 1; 阶段 < 当前商店等级; ++阶段)
        if (返回遗物(阶段, 档案.ywxz.get(阶段 - 1, -1)) == 这件 && std::ranges::count(可重复遗物, 这件) == 0)
            return false;
    if (总督.是联网() && 这件 == 遗物::帝王漏斗)
        return false;
    if (总督.牛模式() && std::ranges::count(牛牛模式没有的遗物, 这件) > 0)
        return false;
    return !(总督.匹配模式 && 档案.jsmc == "杜苟" && 这件 == 遗物::灵感之器);
}

void VKR_04_装备or遗迹商人控制::展示三件()
{
    // The wish merchant has no display method, which ends the loop before its first step.
    for (int i = 0; i < 位置编号.size() && 种类().展示; ++i)
        (装备遗迹单项控制[i].*种类().展示)(当前商店等级, 位置编号[i]);
}

int& VKR_04_装备or遗迹商人控制::免费刷新次数()
{
    // Returned by reference so that callers change the controller's own counter. Equipment has one
    // counter, and the other kinds share the relic one.
    return 来的是(装备商人) ? 总督部署调用->装备商店额外刷新次数 : 总督部署调用->遗物商店额外刷新次数;
}

int& VKR_04_装备or遗迹商人控制::道具刷新次数()
{
    return 来的是(装备商人) ? 总督部署调用->装备_道具刷新次数 : 总督部署调用->遗物_道具刷新次数;
}

int VKR_04_装备or遗迹商人控制::刷新价格() const { return 总督部署调用->匹配模式 ? 1 : 道具用量(总督部署调用->游戏本局玩家积分); }

void VKR_04_装备or遗迹商人控制::支付刷新()
{
    // A free refresh is used up first and costs no item; it also leaves 道具刷新次数() untouched, so a
    // paid one can still follow.
    if (免费刷新次数() != 0) {
        免费刷新次数() = 0;
        return;
    }
    总督部署调用->网络信息传递模块->统一发送消息格式(
        制作消息("Vkr_DJ_XH", List<int>{总督部署调用->玩家登录账号ID, 种类().刷新道具, 刷新价格()}), false);
    道具刷新次数() = 1;
    总督部署调用->存档读档数据调用->存档触发调用(); // the item is gone for good, so whatever ends the game, these goods stay
}

void VKR_04_装备or遗迹商人控制::更新当前刷新状态()
{
    刷新按钮.active = !来的是(祈愿商人);
    if (来的是(祈愿商人))
        return;
    刷新按钮.state = "";
    刷新提示显示关闭图片.active = false;
    // The states are tried in order: a free refresh, an item refresh already used, then the price.
    // The used-up case returns with the button still disabled from here.
    刷新按钮.interactable = 免费刷新次数() == 1;
    if (免费刷新次数() == 1) {
        写词语(刷新内容显示, 刷新词语);
        刷新内容显示.text += "(1/1)";
        return;
    }
    if (道具刷新次数() > 0)
        return 写局外词语(刷新内容显示, 次数用尽词语);

    const int 价格 = 刷新价格(), 拥有 = 总督部署调用->玩家道具数量.get(种类().刷新道具);
    刷新提示显示关闭图片.active = true;
    刷新提示显示关闭图片.sprite = 道具图片(种类().刷新道具);
    // A price of 2 with 5 owned reads "X2 (5)" with the bracket in green; with 1 owned the bracket
    // is red.
    刷新数字.text = fmt::format("X{} <size=25><color={}>({})</color></size>", 价格, 拥有 < 价格 ? "#FF676B" : "#83FF69", 拥有);
    刷新按钮.interactable = 拥有 >= 价格;
    刷新按钮.state = 拥有 >= 价格 ? "priced" : "short";
    写局外词语(刷新内容显示, 拥有 < 价格 ? 道具不足词语 : 道具刷新词语);
}

void VKR_04_装备or遗迹商人控制::装备位置几(int 位置几)
{
    // A second press on the same item would only restart its animations and typing.
    if (位置几 == 当前点击位置几)
        return;
    轻点击声(0.5f);
    const auto& 选中 = 装备遗迹单项控制[位置几];
    当前选择装备or遗物编号 = 位置编号[位置几];
    当前点击位置几 = 位置几;
    点击展开详情tps.active = false;
    engine::show(确定模块显示关闭, 0.5);
    框框动效.restart();
    for (auto& 其中一项 : 装备遗迹单项控制)
        其中一项.选中(&其中一项 == &选中);

    // The lookup uses the tier kept by the button, which is capped at 3, not the shop's level,
    // which may be higher.
    const 物品说明 物品 = 装备遗数据调用->返回物品(当前商店类型, 选中.当前装备等级, 选中.当前装备代号);
    装备扔给玩家.sprite = 确定装备or遗迹图片.sprite = 物品.图片;
    // A description still being typed is stopped first, or it would go on writing into the cleared
    // text.
    engine::kill_tweens(装备or遗迹详细介绍);
    装备or遗迹详细介绍.text.clear();
    engine::tween(装备or遗迹详细介绍).type(物品.简介, 0.3);
    显示属性(物品.属性);
}

// The lines slide in from the right, centred beside the description.
void VKR_04_装备or遗迹商人控制::显示属性(const engine::Array<std::string, 3>& 属性)
{
    constexpr float 行距 = 104, 滑入距离 = 60;
    const auto 行数 = std::ranges::count_if(属性, [](const std::string& 一行) { return !一行.empty(); });
    // The middle comes from the layout because the loop below overwrites the lines' positions, the
    // first one's included.
    const engine::Vec2 中心 = engine::laid_out(装备属性位置控制[0]);
    // Three lines stand at +104, 0 and -104 from the middle, two at +52 and -52. Empty lines are
    // not counted and take no step, so they leave no gap.
    float 高度 = 中心.y + 行距 * float(行数 - 1) / 2;
    for (int i = 0; i < 属性.size(); ++i) {
        auto& 栏 = 装备属性位置控制[i];
        栏.active = !属性[i].empty();
        if (!栏.active)
            continue;
        栏.装备属性内容.text = 属性[i];
        栏.position = {中心.x + 滑入距离, std::exchange(高度, 高度 - 行距)};
        engine::tween(栏).move_x(中心.x, 0.2);
    }
}

void VKR_04_装备or遗迹商人控制::点击确认获得装备()
{
    if (当前选择装备or遗物编号 == -1)
        return;
    // From here on 显示来访() clears the visit instead of opening it again.
    等待选择 = false;
    总督部署调用->玩家获得装备or遗物返回(当前商店类型, 当前商店等级, 当前选择装备or遗物编号, false);
    商人发送文字(engine::pick(离场用语));
    装备扔过去曲线();
}

void VKR_04_装备or遗迹商人控制::确定获得祝福效果()
{
    // The figure stops taking input, so a further press cannot open the wish again while the
    // merchant is leaving.
    等待选择 = 商人单位显示关闭.takes_input = 祈愿面板.active = 提示开启.active = false;
    装备扔给玩家.sprite = 装备遗数据调用->遗物图片返回(3, 3);
    商人发送文字(双语("再会～", "Bye～"));
    装备扔过去曲线();
}

// The item flies in a curve to the hero; then the merchant leaves and the shop comes back.
void VKR_04_装备or遗迹商人控制::装备扔过去曲线()
{
    engine::hide(商店面板, 0.1);
    engine::hide(确定模块显示关闭);
    engine::kill_tweens(装备扔给玩家);
    装备扔给玩家.active = true;
    // An earlier flight left the picture at its end point, enlarged and faded, so place, scale and
    // alpha are all set anew.
    装备扔给玩家.position = {-27, 0, -65};
    装备扔给玩家.scale = {0.3f, 0.3f, 1};
    装备扔给玩家.alpha = 1;

    const engine::Vec3 原位 = 装备扔给玩家.position, 起点 = 装备扔给玩家.world_position(),
                       终点 = 终点坐标位置->world_position() + engine::Vec3{0, 0, 50}, 距离 = 终点 - 起点;
    // Over a distance of 100 the turning point is raised 30 to 70 above the midpoint.
    const float 高度 = std::hypot(距离.x, 距离.y, 距离.z) * engine::random(0.3f, 0.7f);
    const engine::Vec3 转折 = (起点 + 终点) * 0.5f + engine::Vec3{0, 高度};
    std::vector<engine::Vec3> 路线;
    for (engine::Vec3 点 : 曲线(起点, 转折, 终点)) {
        // The curve is in world coordinates but the path is built from local positions, so the
        // item is placed at each point and its local position read back. It returns to its start
        // before the flight begins.
        装备扔给玩家.set_world_position(点);
        路线.push_back(装备扔给玩家.position);
    }
    装备扔给玩家.position = 原位;
    engine::tween(装备扔给玩家).path(路线, 0.5).ease(engine::Ease::out_sine).then([this] {
        engine::tween(装备扔给玩家).fade(0, 1);
        engine::tween(装备扔给玩家).scale({0.7f, 0.7f, 1}, 0.5);
        // If the thirtieth click has already sent the merchant away, the departure is not started
        // a second time; the stall is still cleared.
        if (!std::exchange(离开判断, true))
            start(&VKR_04_装备or遗迹商人控制::商人离开);
        start(&VKR_04_装备or遗迹商人控制::延迟展示卡牌);
    });
}

void VKR_04_装备or遗迹商人控制::点击商人()
{
    if (来的是(祈愿商人)) {
        祈愿选择调用->出现白桦树给出选择();
        return 商人发送文字(双语("注重您的缘分。", "destiny。"));
    }
    // Clicks are ignored and not counted until the last phrase has faded to half. The wish branch
    // above has no such pause.
    if (商人对话框.alpha > 0.5f)
        return;
    商人图片.scale = {1, 1, 1};
    商人动效.restart();
    ++点击商人次数;
    // Clicks 1 to 7 get a friendly phrase, 8 to 15 a complaint, 16 to 29 a refusal. Click 30 calls
    // 刷新金币和利息() once and sends the figure away; later ones do nothing. The offers stay, as the
    // shop panel belongs to the stall and not to the figure.
    if (点击商人次数 <= 7)
        商人发送文字(engine::pick(点击商人用语));
    else if (点击商人次数 <= 15)
        商人发送文字(engine::pick(不耐烦恢复用语));
    else if (点击商人次数 <= 29)
        商人发送文字("N o~~");
    else if (点击商人次数 == 30) {
        总督部署调用->玩家卡牌数据调用->刷新金币和利息(1, false);
        商人发送文字("!!!");
        离开判断 = true;
        start(&VKR_04_装备or遗迹商人控制::商人离开);
    }
}

void VKR_04_装备or遗迹商人控制::商人发送文字(const std::string& 发送内容)
{
    // The fade of an earlier phrase would otherwise go on and hide the new one too soon.
    engine::kill_tweens(商人对话框);
    engine::kill_tweens(商人对话内容);
    商人对话内容.text.clear();
    商人对话框.alpha = 1;
    engine::tween(商人对话框).fade(0, 0.5).delay(1);
    engine::tween(商人对话内容).type(发送内容, 0.2);
}

engine::Routine VKR_04_装备or遗迹商人控制::延迟进场()
{
    co_await wait(1);
    const bool 祈愿 = 来的是(祈愿商人);
    engine::show(商人单位显示关闭, 0.5);
    商人动效.restart();
    祈愿面板.active = 祈愿;
    // For the wish the shop panel stays hidden, as 取消来访() left it.
    if (!祈愿)
        engine::show(商店面板, 0.2);
    商人发送文字(祈愿 ? 双语("点击选择你的祈愿..", "Click to select and wish") : engine::pick(点击商人用语));
    入场光线特效.play();
    播放场景音效(std::string("音效/") + 种类().进场音效, 种类().音量);
}

engine::Routine VKR_04_装备or遗迹商人控制::商人离开()
{
    co_await wait(0.3);
    播放场景音效("音效/召唤");
    商人动效.restart();
    召唤出现特效.play();
    co_await wait(1);
    engine::hide(商人单位显示关闭, 0.75);
}

engine::Routine VKR_04_装备or遗迹商人控制::延迟展示卡牌()
{
    // The figure is gone after 0.3 + 1 + 0.75 = 2.05 seconds, so the stall closes about a quarter
    // of a second later.
    co_await wait(2.3);
    engine::hide(摊位, 0.2);
    // Undoes what 初始商人设置() hid; the ox devices come back only in their own mode.
    准备好了隐藏->active = 卡牌位置隐藏->active = true;
    if (总督部署调用->牛模式())
        engine::show(*牛牛设备显示隐藏, 0.5);
}
