/*
 * Runs the clock of one arena, with its referee, spectators and the shows around a round. 竞技场开始计时
 * starts a countdown routine whose ticks drive the warnings, the glow and the bells; a kill or the
 * time limit ends in 战斗结束, which stops that routine and celebrates. 开始计时 is the shared switch: the
 * fine clock, the closing seconds and the referee's shock wave work only while it is set. Damage
 * and gold apply in each arena, while many sounds and effects are kept to the one on screen.
 */
#include "match/battle_clock.h"

#include "battle/fighter.h"
#include "battle/pet.h"
#include "engine/engine.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/hub.h"
#include "staging/arena_scenery.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"

using engine::load;

namespace {

// The caller passes the round it belongs to: hint 11 of round 1 is skipped if round 2 has begun by
// the time it is due.
void 新手提示(VKR_角色属性总控& 局, int 回合, int 提示几)
{
    if (!局.新手教程判定)
        return;
    if (局.当前战斗回合数 != 回合) // a quick player is already on his way to the next fight
        return 局.调用出新手提示星月->略过提示(提示几);
    局.调用出新手提示星月->当前是提示几模块 = 提示几;
    局.调用出新手提示星月->玩家点击提示模块();
}

} // namespace

void VKR_战斗时间控制::created()
{
    each_physics_step(&VKR_战斗时间控制::精准计时);
    each_frame(&VKR_战斗时间控制::天空发光);
    对话展开.scale = {0, 0, 0};
    胜利特效.active = false;
}

// Guards shows and sounds only; whatever changes life or gold must stay outside this check.
bool VKR_战斗时间控制::正在显示() const { return 调用玩家信息->当前是在场地几页面 == 当前是场地几; }

void VKR_战斗时间控制::观众说话(int 阶段几)
{
    if (古罗马场景数据调用->active)
        古罗马场景数据调用->场外观众随机对话(阶段几);
    if (赌巅场景数据调用->active)
        赌巅场景数据调用->场外观众随机对话(阶段几);
}

void VKR_战斗时间控制::裁判动作(const char* 动作, float 速度)
{
    // The shadow is a second skeleton and has to get the same action and speed, or it would part
    // from its referee.
    for (auto* 图层 : {&斗技场裁判, &斗技场裁判阴影}) {
        图层->play(动作, true);
        图层->time_scale = 速度;
    }
}

void VKR_战斗时间控制::显示阶段(const char* 中文, const char* 英文)
{
    阶段提示显示.text = 调用玩家信息->当前设置语言编号 == 0 ? 中文 : 英文;
}

// The fight.

void VKR_战斗时间控制::竞技场开始计时()
{
    精准赛场时间 = 0;
    开始计时 = true;
    观众说话(看台阶段::刚开始);
    小鸡倒计时.text = std::to_string(调用玩家信息->裁判机制_裁判总时间);
    小鸡倒计时.state = "";
    显示阶段("战斗阶段", "Battle");
    斗技场裁判.reset(斗技场裁判.data);
    裁判动作("JieDuan01", 1);
    斗技场裁判.on_event = [this](const std::string& 事件, int&) { 关于用户定义事件(事件); };
    // Restarted, so that a countdown left from an earlier fight can't tick beside the new one.
    restart(&VKR_战斗时间控制::过程动画设置);
}

void VKR_战斗时间控制::精准计时()
{
    if (开始计时)
        精准赛场时间 += 2;
}

// The sun's rays come out as the fight drags on.
void VKR_战斗时间控制::天空发光()
{
    constexpr float 平常 = 1, 最亮 = 4;
    // A glow of 1 gives 0, 2.5 gives 0.5, and 4 or more gives 1.
    太空场景.alpha = std::clamp((太空场景.material.value("_OverlayGlow") - 平常) / (最亮 - 平常), 0.0f, 1.0f);
}

engine::Routine VKR_战斗时间控制::过程动画设置()
{
    太空场景.material.value("_OverlayGlow") = 1;
    const int 总时间 = 调用玩家信息->裁判机制_裁判总时间;
    for (时间 = 0; 时间 < 总时间;) {
        // A counted second lasts 0.9: a limit of 60 is over after about 54.
        co_await wait(0.9);
        // Gets the number before this tick: with a limit of 60 the calls run from 60 down to 1,
        // while the text runs from 59 to 0.
        读秒(总时间 - 时间);
        ++时间;
        小鸡倒计时.text = std::to_string(总时间 - 时间);
    }
    if (!调用玩家信息->是客机()) // a guest learns from the host who has won
        战斗结束(true, 0);
}

// With a limit of 60 it turns true once 50 ticks are counted, and false again as soon as the fight
// ends.
bool VKR_战斗时间控制::快到时间() const { return 开始计时 && 调用玩家信息->裁判机制_裁判总时间 - 时间 <= 10; }

void VKR_战斗时间控制::读秒(int 剩余时间)
{
    右侧玩家->血量差数值刷新();
    计时图标动效.restart();
    催促();
    if (!调用玩家信息->简化模式)
        太空场景.material.value("_OverlayGlow") = float(时间) * 0.1f + 1;
    // The number falls by one each tick, so each of these moments comes once; a limit below 30
    // skips the first.
    if (剩余时间 == 30) {
        观众说话(看台阶段::久战);
        裁判动作("JieDuan02", 1);
    } else if (剩余时间 == 20) {
        观众说话(看台阶段::胜负悬殊);
        if (调用玩家信息->本轮裁判选择编号是几 == 猪裁判) {
            音乐节奏控制->pitch = 0;
            // The music starts again from a standstill and ends slightly fast; 停止读秒 sets it back
            // to 1.
            tween(*音乐节奏控制).value(&音乐节奏控制->pitch, 1.1f, 0.5);
        }
        裁判动作("JieDuan03", 1);
    } else if (剩余时间 == 15) {
        // A cursed bell works for the opponent.
        const int 右 = 右侧玩家->童铃, 左 = 左侧玩家->童铃;
        // The sign decides who is paid: with right at -1 and left at 0, the left side gets the
        // gold. The two checks are independent, so both sides can be paid.
        if (右 > 0 || 左 < 0)
            童铃发放金币(*右侧玩家);
        if (左 > 0 || 右 < 0)
            童铃发放金币(*左侧玩家);
    } else if (剩余时间 == 7 && 正在显示()) {
        播放讲解("音效/倒计时");
    }
}

// The last seconds turn the clock coral, and it beats.
void VKR_战斗时间控制::催促()
{
    state = 快到时间() ? "closing" : "";
    if (!快到时间())
        return;
    // Drops the last beat's shrinking, so that each beat starts from 1.3.
    engine::kill_tweens(小鸡倒计时);
    小鸡倒计时.scale = {1.3f, 1.3f, 1};
    tween(小鸡倒计时).scale(1, 0.4);
}

void VKR_战斗时间控制::童铃发放金币(VKR_战斗UI控制角色& 玩家)
{
    if (正在显示())
        玩家.装备触发效果显示("童铃", "初级装备", 0, 双语("+10金币", "+10 gold"));
    // Paid in ten single coins, also in an arena that isn't on screen.
    for (int i = 0; i < 10; ++i)
        玩家.金币流特效显示调用.获得临时金币(1);
}

// Who has the greater share of his life left wins at the time limit.
bool VKR_战斗时间控制::右侧领先() const
{
    const auto &右 = *右侧玩家, &左 = *左侧玩家;
    // The cast keeps the fraction, which whole numbers would cut to 0.
    const float 右比例 = 右.当前生命值 / float(右.生命上限), 左比例 = 左.当前生命值 / float(左.生命上限);
    // Equal shares are settled by life itself, and a full tie goes to the right: 50 of 100 against
    // 30 of 60 is 0.5 each, so the side with 50 wins.
    return 右比例 != 左比例 ? 右比例 > 左比例 : 右.当前生命值 >= 左.当前生命值;
}

void VKR_战斗时间控制::战斗结束(bool 到时间结束, int 连胜次数)
{
    // A single win is not announced: the text starts at KILL:2.
    if (连胜次数 > 1 && 正在显示()) {
        文字内容.text = "KILL:" + std::to_string(连胜次数);
        restart(&VKR_战斗时间控制::对话内容展开);
    }
    // Cleared before the loser falls, so a late shock wave from the referee can't hurt anyone any
    // more.
    开始计时 = false;
    state.clear();
    // Settled before the forced fall below, because from then on the fighters' life may no longer
    // show who was ahead.
    const bool 右侧胜利 = 到时间结束 ? 右侧领先() : 右侧玩家->当前生命值 > 左侧玩家->当前生命值;
    if (到时间结束)
        (右侧胜利 ? 左侧玩家 : 右侧玩家)->倒计时结束强制失败方阵亡();

    庆祝(右侧胜利);
    停止读秒();
    小鸡倒计时.text = "♾️";
    小鸡倒计时.state = "over";
    const bool 鸡总裁 = 调用玩家信息->本轮裁判选择编号是几 == 鸡裁判;
    // The chicken has an action for each winner; other referees go back to their first one, slowed
    // down.
    裁判动作(!鸡总裁 ? "JieDuan01" : 右侧胜利 ? "WanJia01" : "WanJia02", 0.75f);
    显示阶段("结算阶段", "settle");
    tween(太空场景).value(&太空场景.material.value("_OverlayGlow"), 1, 0.5).ease(engine::Ease::linear);
}

void VKR_战斗时间控制::庆祝(bool 右侧胜利)
{
    // The Roman arena celebrates only as arena 1 and on screen, and its effect is kept for a win
    // on the right.
    if (当前是场地几 == 1 && 正在显示() && 古罗马场景数据调用->active) {
        if (右侧胜利) {
            胜利特效.active = true;
            胜利特效.play();
        }
        if (古罗马场景数据调用->当前场地判定 != 1)
            播放场景音效("音效/胜利");
        古罗马场景数据调用->场外观众随机对话(看台阶段::结束战斗时);
    }
    if (赌巅场景数据调用->active)
        赌巅场景数据调用->场外观众随机对话(看台阶段::结束战斗时);
}

void VKR_战斗时间控制::停止读秒()
{
    音乐节奏控制->pitch = 1;
    // The announcer's countdown is started only by the arena on screen, so another arena's end
    // must not cut it off.
    if (正在显示())
        调用脚本::关闭讲解员播放音效();
    // After a kill the countdown would otherwise reach zero and declare a second result.
    stop(&VKR_战斗时间控制::过程动画设置);
}

void VKR_战斗时间控制::角色释放大招传递信息() { 观众说话(看台阶段::释放大招); }

// The chicken president shakes the ground: both fighters are hurt.
void VKR_战斗时间控制::关于用户定义事件(const std::string& 事件)
{
    if (事件 != "VKR_ZhenShe" || !开始计时)
        return;
    for (auto* 玩家 : {右侧玩家.get(), 左侧玩家.get()})
        玩家->角色受伤(200, 伤害::法术, 技能名::鸡总震荡, -1, -1);
    if (!正在显示())
        return;
    播放场景音效("音效/震荡波");
    震荡波特效.play();
    auto& 镜头 = *调用玩家信息->镜头震动;
    // Put back to the arena's own place first, so that repeated shakes don't add up; arena 2 lies
    // at x 2000.
    镜头.position = {1000.0f * float(当前是场地几), 150, -480};
    tween(镜头).shake(1, {.strength = {2, 2, 0}});
}

engine::Routine VKR_战斗时间控制::对话内容展开()
{
    播放界面音效("音效/提示");
    // Folded up again, since a restart can come while the last message is still open.
    对话展开.scale = {0, 0, 0};
    tween(对话展开).scale(0.75f, 0.5).ease(engine::Ease::out_back);
    co_await wait(2.5);
    tween(对话展开).scale(0.0f, 0.5);
}

// Referee and scenery.

void VKR_战斗时间控制::设置场景里的裁判形象()
{
    斗技场裁判背景.active = true;
    const auto* 形象 = load<engine::SkeletonData>("裁判/" + std::to_string(调用玩家信息->本轮裁判选择编号是几));
    // Both layers take the same data, because 裁判动作 plays one action name on both.
    斗技场裁判.reset(形象);
    斗技场裁判阴影.reset(形象);
    显示即将开战();
    初始化竞技场场景人物设定等(调用玩家信息->玩家可以选择角色名称);
}

void VKR_战斗时间控制::初始化竞技场场景人物设定等(const engine::Array<std::string, 28>& 可用角色)
{
    if (自然风光数据调用->active)
        自然风光数据调用->随机场地状态();
    if (调用玩家信息->游戏本局玩家积分 < 2000) // the Roman arena also while it is hidden: the simplified layout shows it later
        古罗马场景数据调用->设置为完整场地();
    else
        古罗马场景数据调用->随机场地状态();
    古罗马场景数据调用->初始围观角色设置(可用角色);
    if (赌巅场景数据调用->active)
        赌巅场景数据调用->初始围观角色设置(可用角色);
}

void VKR_战斗时间控制::设置场景里无裁判()
{
    斗技场裁判背景.active = false;
    显示即将开战();
}

void VKR_战斗时间控制::显示即将开战()
{
    小鸡倒计时.text = "VS";
    小鸡倒计时.state = "";
    显示阶段("即将开战", "Get ready");
}

void VKR_战斗时间控制::竞技场恢复到初始原状()
{
    if (!古罗马场景数据调用->active)
        return;
    胜利特效.stop();
    胜利特效.active = false;
    // Undoes what 庆祝 switched on, so the next round starts with calm spectators.
    古罗马场景数据调用->恢复非庆祝状态();
    裁判动作("JieDuan01", 1);
}

// The shows that frame a round; only arena 1 has them.

void VKR_战斗时间控制::显示右侧玩家(bool 显示)
{
    右侧玩家->角色_spine动画.active = 显示;
    右侧玩家->角色阴影_spine动画.active = 显示;
}

void VKR_战斗时间控制::玩家隐藏() { 显示右侧玩家(false); }
void VKR_战斗时间控制::设置玩家角色入场动效() { start(&VKR_战斗时间控制::召唤入场演绎); }
void VKR_战斗时间控制::设置角色离场动效() { start(&VKR_战斗时间控制::退场演绎); }

engine::Routine VKR_战斗时间控制::召唤入场演绎()
{
    co_await wait(1);
    入场光线特效.play();
    播放场景音效("音效/召唤", 0.5f);
    co_await wait(0.3);
    // The fighter appears inside the light, 0.3 seconds after it starts.
    显示右侧玩家(true);
    召唤出现特效.play();
}

engine::Routine VKR_战斗时间控制::退场演绎()
{
    auto& 局 = *调用玩家信息;
    co_await wait(1);
    // Brings arena 1 into view before the light, so that the exit is seen wherever the player was
    // watching.
    局.获取随机名称->点击玩家对战button几(1);
    co_await wait(1.5);
    入场光线特效.play();
    播放场景音效("音效/召唤");
    co_await wait(0.3);
    召唤出现特效.play();
    co_await wait(0.5);
    显示右侧玩家(false);
    右侧玩家->胜利表现特效.active = 右侧玩家->尾随特效.active = false; // his crown goes with him
    co_await wait(2.5);
    // A guest waits for the host's figures; the others work out gold, damage and the next pairing
    // themselves.
    if (局.是客机()) {
        局.start(&VKR_角色属性总控::OL_客户端_等待权威数据更新);
    } else {
        局.镜头控制切换->切换到自身住处();
        局.设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    }
    // Kept across the waits below, so 新手提示 can tell whether the player has moved on meanwhile.
    const int 回合 = 局.当前战斗回合数;
    co_await wait(1.5);
    if (回合 == 1)
        新手提示(局, 回合, 11);
    co_await wait(0.5);
    if (回合 == 2)
        新手提示(局, 回合, 15);
    else if (回合 == 4)
        新手提示(局, 回合, 17);
    // The pet is called back last, 4.5 seconds after its master has vanished.
    右侧玩家->宠物调用显示关闭等->宠物回收();
}
