/*
 * Plays the effects and companions of single heroes as nodes that time themselves with routines,
 * tweens and timers. The prayer also changes the fight: its tick each second, or the direct
 * release, leads to 祈祷结束 and on to the damage, after which the node removes itself. The leaping
 * companion has one routine each for moving, attacking and the ultimate, and 大招释放中 keeps the first
 * two out while the ultimate plays. The rest are short displays.
 */
#include "battle/hero_effects.h"

#include "battle/fighter.h"
#include "battle/places.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

#include <algorithm>

using engine::tween;

namespace {

// Each entry holds the Chinese and the English line, parted by a bar.
constexpr const char* 祈祷词[] = {"愿圣光降临|Let light descend", "宽恕他的罪过吧|Forgive his sins",
    "光啊，听我祈祷|Light, hear me", "愿世间再无纷争|Let all strife end", "审判的时刻将至|Judgement is near",
    "以信仰之名|In faith's name"};

} // namespace

void VKR_TX_祈祷::created()
{
    动态暂停.steps = {{.kind = engine::Motion::Step::scale,
        .from = {1, 1, 1},
        .to = {1.1f, 1.1f, 1},
        .seconds = 0.5f,
        .loops = -1,
        .yoyo = true}};
    动态暂停.play();
    for (auto& 一句 : 祈祷内容)
        一句.alpha = 0;
}

void VKR_TX_祈祷::设置祈祷开始时间(int 起始时间, int 玩家几)
{
    // Without this a second call could leave two timers, and the countdown would run at double
    // speed.
    cancel(&VKR_TX_祈祷::每秒进行一次);
    repeat(&VKR_TX_祈祷::每秒进行一次, 1, 1);
    当前倒计时 = 初始倒计时 = 起始时间;
    倒计时时间.text = std::to_string(起始时间);
    if (玩家几 == 2) { // the whole effect is mirrored, its words are not
        倒计时时间.scale = {-1, 1, 1};
        for (auto& 一句 : 祈祷内容)
            一句.scale = {-1, 1, 1};
    }
}

void VKR_TX_祈祷::每秒进行一次()
{
    if (绑定角色->场地在屏幕上())
        播放场景音效("音效/祈祷读秒", 0.5f);
    倒计时时间.text = std::to_string(--当前倒计时);
    // Both tests are for equality: the ticks go on below 0 until the node is removed, and must not
    // deal the damage again.
    if (当前倒计时 == 2)
        倒数第二秒();
    显示一句祈祷();
    if (当前倒计时 == 0)
        祈祷结束();
}

void VKR_TX_祈祷::显示一句祈祷()
{
    for (auto& 上一句 : 祈祷内容) {
        // A fade still under way would go on changing the alpha of a line that is shown again.
        engine::kill_tweens(上一句);
        上一句.alpha = 0;
    }
    auto& 一句 = 祈祷内容[当前祈祷内容第几个];
    当前祈祷内容第几个 = (当前祈祷内容第几个 + 1) % 祈祷内容.size();
    一句.text = 场景文字(engine::pick(祈祷词));
    一句.alpha = 1;
    tween(一句).fade(0, 1).delay(0.8);
}

void VKR_TX_祈祷::倒数第二秒()
{
    if (绑定角色->场地在屏幕上())
        播放场景音效("音效/祈祷释放");
    大招召唤特效.play();
}

void VKR_TX_祈祷::祈祷时间强制减少(int 减少时间)
{
    if (当前倒计时 < 3)
        return;
    if (绑定角色->场地在屏幕上())
        播放场景音效("音效/祈祷读秒", 0.5f);
    // 初始倒计时 keeps its value, so a shortened prayer loses no damage. A cut from 5 to 2 must play
    // the release effect here, since the next tick already sees 1.
    当前倒计时 -= 减少时间;
    倒计时时间.text = std::to_string(当前倒计时);
    if (当前倒计时 == 2)
        倒数第二秒();
}

void VKR_TX_祈祷::祈祷结束()
{
    读秒底部.active = false;
    发射弹幕特效.play();
    动态暂停.stop();
    start(&VKR_TX_祈祷::延迟造成伤害);
}

engine::Routine VKR_TX_祈祷::延迟造成伤害()
{
    co_await wait(0.4);
    命中特效.play();
    // With 大招提升百分比 at 20, 祈祷天赋增伤 at 5 and a countdown from 10 this is 1.2 * 30 * 10 = 360.
    float 伤害 = (float(绑定角色->大招提升百分比) / 100 + 1) * float((绑定角色->祈祷天赋增伤 + 25) * 初始倒计时);
    绑定角色->对方单位数据调用->角色受伤(伤害, 伤害::法术, "祈祷", -1, -1);
    if (绑定角色->场地在屏幕上())
        播放场景音效("音效/祈祷命中", 2);
    // The fighter lets go of the effect now; the node stays two more seconds for the hit to play
    // out.
    绑定角色->绑定大主教大招特效 = nullptr;
    co_await wait(2);
    remove();
}

void VKR_TX_祈祷::直接开始释放大招伤害() { start(&VKR_TX_祈祷::直接开始释放大招伤害表现); }

engine::Routine VKR_TX_祈祷::直接开始释放大招伤害表现()
{
    读秒底部.active = false;
    动态暂停.pause();
    // Counts as a countdown from 50: 25 * 50 = 1250 without bonuses.
    初始倒计时 = 50;
    倒数第二秒();
    co_await wait(2);
    祈祷结束();
}

void VKR_CX_DBD::created()
{
    for (engine::Skeleton* 形象 : {&阴影, &身体})
        形象->data = engine::load<engine::SkeletonData>("召唤物/大比兜");
    初始化状态();
}

void VKR_CX_DBD::初始化状态()
{
    大比兜位置调整.position = {-250, 0, 0};
    // 瞄准 writes the second point of each line, so both points must exist before it runs.
    大比兜连接线.points = 大比兜攻击线.points = {{}, {}};
    大比兜连接线.active = 大比兜攻击线.active = false;
    大比兜攻击线.width = 18;
    瞄准(0);
}

// One line holds it to its master, the other reaches the opponent.
void VKR_CX_DBD::瞄准(float 位置)
{
    // From step 0 to step 3 the attack line shrinks from 600 to 60 and the connecting line grows
    // from 250 to 700, while 移动状态 shifts the body by 450.
    constexpr float 攻击线单位 = -300, 连接线单位 = 250, 命中点单位 = -350;
    大比兜命中粒子.position = {180 * 位置 - 710, 57, 0};
    命中点位置调整.position = {命中点单位 * (1.7f - 0.5f * 位置), 0};
    大比兜攻击线.points[1] = {攻击线单位 * (2 - 0.6f * 位置), 0};
    大比兜连接线.points[1] = {连接线单位 * (1 + 0.6f * 位置), -60};
}

void VKR_CX_DBD::播放(std::string_view 动画, bool 循环, float 速度)
{
    for (engine::Skeleton* 形象 : {&阴影, &身体}) {
        形象->play(动画, 循环);
        形象->clip_speed = 速度;
    }
}

void VKR_CX_DBD::移动状态(int 去位置几)
{
    if (大招释放中)
        return;
    当前是在位置几 = 去位置几;
    float 位置 = float(去位置几);
    瞄准(位置);
    大比兜连接线.active = false;
    engine::kill_tweens(大比兜位置调整);
    tween(大比兜位置调整).move_x(-150 * 位置 - 250, 0.2);
    播放("YiDong", false, 2);
    restart(&VKR_CX_DBD::移动表现调用);
}

engine::Routine VKR_CX_DBD::移动表现调用()
{
    co_await wait(0.25);
    播放("SuoDing", true);
}

void VKR_CX_DBD::攻击动画()
{
    if (!大招释放中)
        restart(&VKR_CX_DBD::攻击表现调用);
}

engine::Routine VKR_CX_DBD::攻击表现调用()
{
    播放("VKR_GongJi01", false, 2);
    大比兜连接线.active = 大比兜攻击线.active = true;
    大比兜命中粒子.play();
    大比兜起风特效.play();
    co_await wait(0.5);
    大比兜攻击线.active = false;
    待机状态();
}

void VKR_CX_DBD::待机状态()
{
    大比兜连接线.active = false;
    播放("DaiJi", true);
}

void VKR_CX_DBD::大招动画()
{
    // Their waits would otherwise end during the ultimate and play the idle or aiming clip over
    // it.
    stop(&VKR_CX_DBD::攻击表现调用);
    stop(&VKR_CX_DBD::移动表现调用);
    restart(&VKR_CX_DBD::大招表现调用);
}

engine::Routine VKR_CX_DBD::大招表现调用()
{
    大招释放中 = true;
    播放("DaiJi", false);
    co_await wait(0.5);
    播放("VKR_DaZhao", false);
    co_await wait(0.3);
    大比兜命中特效.play();
    大比兜命中粒子.play();
    大比兜起风特效.play();
    co_await wait(0.7);
    // Cleared first, or 移动状态 would refuse the way back to step 0.
    大招释放中 = false;
    移动状态(0);
}

void VKR_CX_DBD::角色胜利() { 播放("VKR_ShengLi", true); }
void VKR_CX_DBD::角色失败() { 播放("VKR_ShengLi", false); }

void VKR_XY_大招流行数量控制::设置流行数量(int 几个)
{
    start(&VKR_XY_大招流行数量控制::音效配合, 几个);
    for (engine::Particles* 特效 : {&流行特效数量, &命中地特效数量}) {
        特效->rate = float(几个);
        特效->play();
    }
}

engine::Routine VKR_XY_大招流行数量控制::音效配合(int 几个)
{
    co_await wait(0.4);
    几个 = std::min(几个, 10);
    for (int k = 0; k < 几个; ++k) {
        // With the 0.1 s below, each pair takes 1 / 几个 seconds, so all pairs together fill one
        // second: 4 meteors wait 0.15 s each, 10 do not wait here at all.
        co_await wait(std::max(1.0 / 几个 - 0.1, 0.0));
        播放场景音效("音效/流星发射", 0.35f);
        co_await wait(0.1);
        播放场景音效("音效/流星命中", 0.55f);
    }
}

void VKR_TX_屠夫钩子::created()
{
    链子图片变化.fill = 0;
    tween(钩子).move_x(-650, 0.25).ease(engine::Ease::linear);
    // Linear and as long as the hook's own flight, so that the chain grows in step with it.
    tween(链子图片变化).fill(1, 0.25).ease(engine::Ease::linear).then([this] {
        钩子命中点特效.play();
        after(0.2, &VKR_TX_屠夫钩子::收回);
    });
}

void VKR_TX_屠夫钩子::收回()
{
    tween(钩子).move_x(-70, 0.05);
    tween(链子图片变化).fill(0, 0.05);
}

void VKR_TX_技能废除::废除技能图片(const engine::Sprite* 废除图片提示)
{
    废除技能.sprite = 废除图片提示;
    烧毁.restart();
}

void VKR_TX_连续施法::提示显示(const std::string& 施放次数)
{
    提示内容.text = "<color=#53F7FF>" + 双语<std::string>("连续施法", "Multicast ") + "</color><size=45>X" + 施放次数 + "</size>";
}

void VKR_设置角色后方特效显示控制::展示特效(std::string_view 角色名称, int 玩家几)
{
    if (角色名称 != "翼")
        return;
    auto& 翅膀 = spawn<engine::Particles>("闪避被动触发特效");
    翅膀.position = {己方.在(玩家几), 0};
    翅膀.scale = {-身后.在(玩家几), 1, 1};
    翅膀.play();
    翅膀.remove_after(1);
}
