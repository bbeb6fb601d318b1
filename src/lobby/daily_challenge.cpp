/*
 * Handles the extras of ranked play: small hints, a panel for the daily challenge and double
 * points, and the peak road page that leads into a match. All three read the points and the
 * account held by 总督调用, where pwlscs is the number of wins in the run, pwjlcs above zero means the
 * challenge is still open and ljnl is the stock of double points. The panel shows the star pool
 * and may pay it out, then hands over to the ranked page. The peak road page picks a field, plays
 * its entrance and shows the hints last.
 */
#include "lobby/daily_challenge.h"

#include "attributes/hero.h"
#include "engine/layout.h"
#include "engine/resources.h"
#include "lobby/season_road.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <fmt/format.h>

using engine::load;
using engine::tween;

namespace {

// The rules of the peak road's fields. Field 6 is never drawn.
constexpr Words 领域规则[10] = {
    {"当前领域<color=#FF67F0><size=50>【极域之地】</size></color>：\n<color=#FFBD07><size=50>极乐</size></"
     "color>：连胜，连败奖励<color=#FFBD07>+50%</color>",
        "Current Domain<color=#FF67F0><size=50>【Polar】</size></color>:\n<color=#FFBD07><size=50>Bliss</size></color>: Win/Lose "
        "streak +<color=#FFBD07>50%</color>"},
    {"当前领域<color=#8FFF5A><size=50>【自然夏日】</size></color>：\n<color=#FFBD07><size=50>温顺</size></"
     "color>：所有角色治疗效果提升<color=#8FFF5A>10%</color>",
        "Current Domain<color=#8FFF5A><size=50>【Summer】</size></color>:\n<color=#FFBD07><size=50>Gentle</size></color>: All "
        "heal +<color=#8FFF5A>10%</color>"},
    {"当前领域<color=#FFBD07><size=50>【俊俏蜀山】</size></color>：\n<color=#FFBD07><size=50>陡壁</size></"
     "color>：所有玩家初始生命<color=#FFBD07>-7</color>",
        "Current Domain<color=#FFBD07><size=50>【Shu Mt.】</size></color>:\n<color=#FFBD07><size=50>Cliff</size></color>: Start "
        "HP<color=#FFBD07>-7</color>"},
    {"当前领域<color=#12FDDE><size=50>【饥寒之地】</size></color>：\n<color=#FFBD07><size=50>搓手</size></"
     "color>：每次手选<color=#FFBD07>4</color>张技能卡获得随机<color=#FFBD07>1</color>点流派经验",
        "Current Domain<color=#12FDDE><size=50>【Frozen】</size></color>:\n<color=#FFBD07><size=50>Rub</size></color>: Pick 4 "
        "cards → +1 style EXP"},
    {"当前领域<color=#FD3131><size=50>【烈焰之地】</size></color>：\n<color=#FFBD07><size=50>激斗</size></"
     "color>：所有角色攻击<color=#FFBD07>+20</color>,闪避<color=#FD3131>-5</color>",
        "Current Domain<color=#FD3131><size=50>【Blaze】</size></color>:\n<color=#FFBD07><size=50>Fight</size></color>: "
        "ATK<color=#FFBD07>+20</color>, Dodge<color=#FD3131>-5</color>"},
    {"当前领域<color=#FF67F0><size=50>【极域之地】</size></color>：\n<color=#FFBD07><size=50>愉悦</size></"
     "color>：首个流派等级到40时，下次刷新一定刷出一张该流派<color=#FFBD07>彩卡</color>",
        "Current Domain<color=#FF67F0><size=50>【Polar】</size></color>:\n<color=#FFBD07><size=50>Joy</size></color>: 1st style "
        "Lv40 → next refresh <color=#FFBD07>Rainbow</color>"},
    {"当前领域<color=#8FFF5A><size=50>【自然夏日】</size></color>：\n<color=#FFBD07><size=50>森林</size></"
     "color>：初始随机生成野生召唤：\n<color=#FFBD07>熊</color>，攻击100,攻击间隔2，生命500\n<color=#FFBD07>鹰</"
     "color>，攻击70，攻击间隔1，暴击率30，生命300\n<color=#FFBD07>刺猬</color>，生命400，受伤100%反击",
        "Current Domain<color=#8FFF5A><size=50>【Summer】</size></color>:\n<color=#FFBD07><size=50>Forest</size></color>: Start "
        "w/ summons:\n<color=#FFBD07>Bear</color>: ATK100/Spd2/HP500\n<color=#FFBD07>Eagle</color>: "
        "ATK70/Spd1/Crit30%/HP300\n<color=#FFBD07>Hedgehog</color>: HP400/100% counter"},
    {"当前领域<color=#FFBD07><size=50>【俊俏蜀山】</size></color>：\n<color=#FFBD07><size=50>洞穴</size></"
     "color>：所有玩家受到伤害<color=#FFBD07>-1</color>",
        "Current Domain<color=#FFBD07><size=50>【Shu Mt.】</size></color>:\n<color=#FFBD07><size=50>Cave</size></color>: DMG "
        "taken<color=#FFBD07>-1</color>"},
    {"当前领域<color=#12FDDE><size=50>【饥寒之地】</size></color>：\n<color=#FFBD07><size=50>冬泳</size></"
     "color>：前五回合没有<color=#12FDDE>利息</color>，之后的10回合里<color=#12FDDE>利息</color>翻倍",
        "Current Domain<color=#12FDDE><size=50>【Frozen】</size></color>:\n<color=#FFBD07><size=50>Swim</size></color>: "
        "No<color=#12FDDE>interest</color> 1st 5R, then x2 10R"},
    {"当前领域<color=#FD3131><size=50>【烈焰之地】</size></color>：\n<color=#FFBD07><size=50>爆裂</size></"
     "color>：所有角色暴击率<color=#FFBD07>+5</color>,暴击伤害<color=#FFBD07>30%</color>",
        "Current Domain<color=#FD3131><size=50>【Blaze】</size></color>:\n<color=#FFBD07><size=50>Burst</size></color>: "
        "Crit+<color=#FFBD07>5%</color>, Crit DMG<color=#FFBD07>30%</color>"},
};

constexpr const char* 领域景色[5] = {"polar", "summer", "mountain", "frozen", "blaze"}; // of fields 0 to 4, and of 5 to 9 again

constexpr engine::Color 深蓝{"#00415C"}, 黑色{0, 0, 0};

} // namespace

void 排位激励指头::展开(const 账号信息& account, int 积分)
{
    active = true;
    动态.restart();
    // The first two hints need both enough points and an open challenge; the third needs the same
    // points but a stock of double points instead.
    bool 挑战中 = 积分 >= 每日挑战积分 && account.pwjlcs > 0;
    指头[0].active = 指头[1].active = 挑战中;
    指头[2].active = 积分 >= 每日挑战积分 && account.ljnl > 0;
    // The third hint has one place beside the other two and another when it stands alone.
    指头[2].position = 挑战中 ? engine::Vec3{-92.2f, -5} : engine::Vec3{-66.3f, 70};
    指头[0].text = 双语("排位挑战中：", "Challenge: ") + std::to_string(account.pwlscs) + 双语("胜", " won");
    // Without a win the pool shown is 0 and is not looked up.
    指头[1].text = 双语("累积：", "Pool: ") + std::to_string(account.pwlscs > 0 ? 每日挑战星能池(account.pwlscs, 积分) : 0);
    指头[2].text = 双语("双倍:", "Double: ") + std::to_string(account.ljnl);
}

// The panel's text and the payout both use this value, so the player gets the amount shown.
int VKR_00_排位激励::当前星能池() const { return 每日挑战星能池(总督调用->本局帐号信息.pwlscs, 总督调用->游戏本局玩家积分); }

// For opening the panel from outside: it always starts on the challenge tab.
void VKR_00_排位激励::玩家每日挑战大于0点击排位激活()
{
    active = true;
    点击每日挑战按钮();
}

// The chosen tab slides 30 further left than the other. The panel's own state is "double" on the
// points tab; on the challenge tab it is "challenge" after the first win and "start" before.
void VKR_00_排位激励::选择标签(bool 每日挑战)
{
    tween(每日挑战拇指).move_x(每日挑战 ? -980 : -950, 0.2);
    tween(排位积分拇指).move_x(每日挑战 ? -950 : -980, 0.2);
    每日挑战底颜色.color = 每日挑战 ? 深蓝 : 黑色;
    排位积分底颜色.color = 每日挑战 ? 黑色 : 深蓝;
    每日挑战拇指.state = 每日挑战 ? "chosen" : "";
    排位积分拇指.state = 每日挑战 ? "" : "chosen";
    state = !每日挑战 ? "double" : 总督调用->本局帐号信息.pwlscs > 0 ? "challenge" : "start";
}

// The run ends with the full pool, so the last step is always the highest one.
void VKR_00_排位激励::显示奖池阶梯()
{
    const int 积分 = 总督调用->游戏本局玩家积分, 已胜 = 总督调用->本局帐号信息.pwlscs;
    int count = 0;
    // Counts the wins that still raise the pool. If a fifth win raises it and a sixth does not,
    // there are five steps; the number of text parts is the upper limit.
    while (count < 奖池阶梯.size() && 每日挑战星能池(count + 1, 积分) > 每日挑战星能池(count, 积分))
        ++count;
    for (int i = 0; i < 奖池阶梯.size(); ++i) {
        engine::Text& step = 奖池阶梯[i];
        step.active = i < count;
        if (!step.active)
            continue;
        // Shown steps take the last places of the row: of eight places, say, five steps use 3 to
        // 7. The place is asked of laid_out and not read from the step, whose position is
        // overwritten here.
        const engine::Vec2 place = engine::laid_out(奖池阶梯[奖池阶梯.size() - count + i]);
        step.position = {place.x, place.y};
        step.text = std::to_string(每日挑战星能池(i + 1, 积分));
        // With 3 wins and 5 steps, steps 0 and 1 are "won", step 2 is "here" and the rest stay
        // plain. More wins than steps keep "here" on the last one, and no win marks none.
        step.state = i + 1 == std::min(已胜, count) ? "here" : i < 已胜 ? "won" : "";
    }
}

// Rebuilds the whole tab from the account each time, so it has to be called again after wins or
// points change.
void VKR_00_排位激励::点击每日挑战按钮()
{
    选择标签(true);
    显示奖池阶梯();
    std::string pool = std::to_string(当前星能池());
    写(文本标头, {"<color=#FFBD07>每日挑战</color>(1/1)", "<color=#FFBD07>Daily challenge</color>(1/1)"});
    // A win that brings a new tier may fill the pool without ending the run; the next one does.
    const Words 获胜 = 当前星能池() == 6400 ? Words{"全部发放", "pays"} : Words{"翻倍", "doubles"};
    // The pattern is chosen by language while running, so fmt::runtime is needed in place of fmt's
    // check at compile time. The arguments are numbered because English puts the verb {1} before
    // the pool {0}.
    文本介绍.text = fmt::format(fmt::runtime(双语("每日可以进行<color=#FFBD07>一次</color>连续排位挑战\n"
                                                  "获胜（前四名）当前星能奖励池<color=#FFBD07>[{0}]</color>{1}\n"
                                                  "失败、或放弃当前星能奖励池<color=#C83C3C>清空</color>\n"
                                                  "胜利一场以后，玩家可以<color=#FFBD07>主动结算</color>获得奖励",
                                    "<color=#FFBD07>Once</color> a day: a run of ranked matches\n"
                                    "A win (top 4) {1} the stars <color=#FFBD07>[{0}]</color>\n"
                                    "A loss or a match given up <color=#C83C3C>empties</color> the pool\n"
                                    "After a win you may <color=#FFBD07>stop</color> and take it")),
        pool, 双语(获胜));
    bool 已胜 = 总督调用->本局帐号信息.pwlscs > 0;
    写(挑战按钮, 已胜 ? Words{"继续挑战", "Go on"} : Words{"开始挑战", "To the road"});
    放弃按钮内容.text = 已胜 ? 双语("放弃并获得\n<color=#FFBD07>(", "Stop and take\n<color=#FFBD07>(") + pool
            + 双语(")</color>星能", ")</color> stars")
                             : 双语("首次不可放弃", "Win once first");
    // Before the first win there is nothing to take, and the text above says so.
    放弃按钮.interactable = 已胜;
}

void VKR_00_排位激励::点击排位双倍积分按钮()
{
    选择标签(false);
    int saved = 总督调用->本局帐号信息.ljnl;
    // The cast keeps the fraction: as whole numbers, any stock below the limit would give an empty
    // bar.
    双倍积分条.fill = float(saved) / 双倍积分上限;
    双倍积分.text = std::to_string(saved) + " / " + std::to_string(双倍积分上限);
    写(文本标头, {"<color=#FFBD07>双倍积分</color>规则", "<color=#FFBD07>Double points</color>"});
    写(文本介绍,
        {"（1）最多积攒50排位<color=#FFBD07>双倍积分</color>，每次获胜消耗积分并获得对应的<color=#FFBD07>双倍积分</color>奖励\n"
         "（2）双倍积分每<color=#FFBD07>15</color>分钟恢复<color=#FFBD07>1</color>点",
            "(1) You can save up 50 <color=#FFBD07>double points</color>; a win spends them and counts them twice\n"
            "(2) One comes back every <color=#FFBD07>15</color> minutes"});
}

void VKR_00_排位激励::点击挑战()
{
    // Too few points or no open challenge leads to the ordinary ranked page; both are needed for
    // the peak road.
    if (总督调用->游戏本局玩家积分 < 巅峰之路积分 || 总督调用->本局帐号信息.pwjlcs <= 0)
        排位主界面->初始展开动画效果();
    else
        排位主界面->初始展开巅峰之路();
}

// Reports the stop to the server, then brings the local account in line without waiting here for
// an answer.
void VKR_00_排位激励::放弃直接获取当前星能池子奖励()
{
    总督调用->需要一定收到信息的服务器反馈(
        制作消息("Vkr_MeiRiFQ", engine::List<int>{总督调用->玩家登录账号ID, 总督调用->游戏本局玩家积分}));
    账号信息& account = 总督调用->本局帐号信息;
    // Once pwjlcs is cleared, a second call adds no more stars locally.
    if (account.pwjlcs > 0) {
        // Must come before the reset below, because the pool is worked out from the wins: clearing
        // pwlscs first would pay the pool of a run without wins.
        总督调用->获得星能(当前星能池());
        account.pwjlcs = account.pwlscs = 0;
    }
    排位主界面->初始展开动画效果(); // closes this panel; without it the page would be empty
}

// The page starts hidden; 初始化巅峰之旅 switches it on once a field is chosen.
VKR_00_巅峰之旅::VKR_00_巅峰之旅(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    战斗button.on_click = [this] { 排位主界面->点击战斗(); };
    active = false;
}

void VKR_00_巅峰之旅::created()
{
    开始出现音效 = load<engine::AudioClip>("音效/战斗按钮出现");
    滑动音效 = load<engine::AudioClip>("音效/卷轴滑动");
    // The picture's number is the field's number, the same index that picks the rule text.
    for (int i = 0; i < 巅峰之旅地形.size(); ++i)
        巅峰之旅地形[i] = load<engine::Sprite>("巅峰之旅/" + std::to_string(i));
    // The cat and its shadow share one set of skeleton data, held by pointer in the hero's record.
    小猫咪动画.data = 小猫咪动画阴影.data = &读取角色信息("虎喵").角色Spine;
}

void VKR_00_巅峰之旅::初始化巅峰之旅()
{
    弹出提示(双语("<color=#FDC90E>- 巅峰之路 -</color>", "<color=#FDC90E>- Peak road -</color>"));
    // Each win moves the field on by two from today's number, and the remainder keeps it within
    // the pictures. With ten fields, a 3 and two wins give 7, while a 9 and one win give 11 % 10 =
    // 1.
    int field = (今日随机数(0, 巅峰之旅地形.size()) + 2 * 总督调用->本局帐号信息.pwlscs) % 巅峰之旅地形.size();
    // Field 6 is replaced by 0, so a 4 with one win plays on field 0.
    if (field == 6)
        field = 0;
    // Stored in the shared controller before the page is drawn, so the field shown here is the one
    // kept there.
    总督调用->当日巅峰之旅 = field;
    总督调用->巅峰之旅累积次数 = 0;
    巅峰之旅地图.sprite = 巅峰之旅地图2.sprite = 巅峰之旅地形[field];
    // Ten fields share five sceneries: field 7 has that of field 2.
    巅峰之旅地图.state = 领域景色[field % 5];
    设置场地内容变化(field);
    战斗text.text = 双语("战斗", "Battle");

    // Hidden until the entrance is over; 展开赛季路程 opens it again as its last step.
    激励提示.active = false;
    active = true;
    展开其他内容01.restart();
    展开其他内容02.restart();
    展开动画.restart();
    restart(&VKR_00_巅峰之旅::展开赛季路程);
}

int VKR_00_巅峰之旅::今日随机数(int min, int max) { return 总督调用->今日固定随机数(min, max); }

void VKR_00_巅峰之旅::设置场地内容变化(int 场地几)
{
    巅峰之旅挑战变化.font_size = 40; // what the sizes in the text are measured against
    // A number outside the table leaves the text as it was instead of reading past its end.
    if (场地几 >= 0 && 场地几 < int(std::size(领域规则)))
        写(巅峰之旅挑战变化, 领域规则[场地几]);
}

// The entrance by time: the cat loops one animation for a second and then the next, the battle
// button comes after 1.25 seconds and the hints after 1.5. The button is switched off first so
// that a match cannot be started from it before then.
engine::Routine VKR_00_巅峰之旅::展开赛季路程()
{
    战斗button.active = false;
    播放界面音效(滑动音效);
    // Both skeletons get each animation in the same step, which keeps the shadow in time with the
    // cat.
    for (engine::Skeleton* cat : {&小猫咪动画, &小猫咪动画阴影})
        cat->play("GongJi02", true);
    co_await wait(1);
    for (engine::Skeleton* cat : {&小猫咪动画, &小猫咪动画阴影})
        cat->play("DaiJi", true);
    co_await wait(0.25);
    战斗button.active = true;
    播放界面音效(开始出现音效);
    co_await wait(0.25);
    // Reads the account only now, so the hints show the wins and points as they stand after the
    // waits.
    激励提示.展开(总督调用->本局帐号信息, 总督调用->游戏本局玩家积分);
}
