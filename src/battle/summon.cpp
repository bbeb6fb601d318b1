/*
 * Runs a summoned unit from its call to its death, on a node that is used again for later summons.
 * 宠物初始化 sets its values and starts the first attack; from then on the skeleton's events land the
 * blows and start the next swing, while the triple hit has its own timer. Damage and healing pass
 * through 生命变化之后, which redraws the life and resizes slimes. Death either comes at once or after a
 * charge at the opponent. Life at zero marks a unit as dead, and later steps test for it.
 */
#include "battle/summon.h"

#include "battle/fighter.h"
#include "battle/gun.h"
#include "battle/places.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/tween.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

void VKR_召唤单位控制::created() { active = false; }

void VKR_召唤单位控制::宠物初始化(int 生命上限, int 宠物总类, float 吸收百分比, float 召唤单位伤害)
{
    // What the former life left behind must not reach into this one.
    stop(&VKR_召唤单位控制::阵亡延迟消失);
    stop(&VKR_召唤单位控制::自爆机械奴仆动画演示);
    stop(&VKR_召唤单位控制::冲向对手);
    engine::kill_tweens(*this);
    该单位正在倒计时判定 = 0;
    auto& owner = *绑定玩家;
    if (owner.有人阵亡())
        return;
    宠物类型几 = 宠物总类;
    吸收伤害百分比 = 吸收百分比;
    最大生命值 = 当前血量值 = float(生命上限);
    召唤单位初始伤害 = 召唤单位攻击伤害 = 召唤单位伤害;
    if (宠物类型几 == 骑士 && owner.骑士长永久提升攻击 > 0)
        召唤单位攻击伤害 += float(owner.斗技场总控调用->玩家几累计增加攻击[owner.绑定玩家编号]);
    受到伤害减少百分比 = 宠物类型几 == 木桩 ? 50 : 0;

    特殊召唤激光特效调用.关闭激光();
    换上外形();
    站到位置();
    宠物召唤出现特效();
    // The old timer is removed before a new one starts, or a unit summoned again would strike its
    // triple hits on two timers.
    cancel(&VKR_召唤单位控制::每三秒一次判定);
    if (owner.召唤进行三连击 > 0)
        repeat(&VKR_召唤单位控制::每三秒一次判定, 0, 3);
    // 自爆奴仆 follows its own routine instead of the attack loop, and 木桩 gets no attack clip, so no
    // end event keeps it swinging.
    if (宠物类型几 == 自爆奴仆) {
        owner.宠物每次攻击调用流派通用设定();
        start(&VKR_召唤单位控制::自爆机械奴仆动画演示);
    } else if (宠物类型几 != 木桩) {
        设置召唤单位动画(1);
    }
}

void VKR_召唤单位控制::换上外形()
{
    const int 外形 = 宠物类型几 < 5 ? 1 : 宠物类型几; // the low kinds are all the hound
    const auto* data = engine::load<engine::SkeletonData>("召唤物/" + std::to_string(外形));
    for (auto* view : {&召唤宠物, &召唤宠物阴影}) {
        view->reset(data ? data : engine::load<engine::SkeletonData>("召唤物/1"));
        view->active = true;
        view->scale = {绑定玩家->玩家几 == 1 ? 1.0f : -1.0f, 1, 1};
    }
    血条底.active = true;
    // Only the body gets a handler. The shadow plays the same clips, so listening to it too would
    // land each blow twice.
    召唤宠物.on_event = [this](const std::string& event, int& number) { 关于宠物定义事件(event, number); };
    生命变化之后();
}

// Every second one stands behind its owner, so that they don't crowd the middle. Stakes form a fence.
void VKR_召唤单位控制::站到位置()
{
    static constexpr engine::Vec2 usual[] = {{-215, -95}, {215, -95}, {-340, -50}, {340, -50}};
    static constexpr engine::Vec2 stakes[] = {{-290, -55}, {-200, -75}, {-375, -85}, {-285, -110}};
    // The place must be 1 to 4, since it indexes the four entries directly.
    const engine::Vec2 place = (宠物类型几 == 木桩 ? stakes : usual)[当前是宠物几攻击 - 1];
    position = {place.x * 身后.在(绑定玩家->玩家几), place.y};
}

engine::Vec3 VKR_召唤单位控制::对手位置() const { return {对方.在(绑定玩家->玩家几) - 己方.在(绑定玩家->玩家几), 0}; }

void VKR_召唤单位控制::宠物召唤出现特效()
{
    active = true;
    scale = {0, 0, 1};
    engine::tween(*this).scale(1, 0.3).ease(engine::Ease::out_back);
    生成死亡特效.play();
    播放声音("召唤出生", 0.5f);
}

void VKR_召唤单位控制::播放声音(const char* 名称, float 比例)
{
    if (绑定玩家->场地在屏幕上())
        播放场景音效(std::string("音效/") + 名称, 比例);
}

// Life counts in whole steps of 20: 1000 gives 50 / 100 + 0.5 = 1, and from 5000 on the size stays
// at 3.
float VKR_召唤单位控制::体型() const { return std::min(float(int(当前血量值) / 20) / 100 + 0.5f, 3.0f); }

// A slime is as big and strong as its life; the others show theirs on a bar.
void VKR_召唤单位控制::生命变化之后()
{
    召唤单位血量.text = std::to_string(int(当前血量值));
    血条控制.fill = 是史莱姆() ? 1 : 当前血量值 / 最大生命值;
    if (!是史莱姆())
        return;
    召唤宠物.bearing.growth = 舞台上的体型(体型());
    // Starting from the initial damage keeps repeated updates from compounding. At 1000 life and a
    // factor of 2, the damage is twice the initial one.
    召唤单位攻击伤害 = 召唤单位初始伤害 * (float(int(当前血量值) / 20 * 绑定玩家->粘液提升效果翻倍) / 100 + 1);
}

float VKR_召唤单位控制::宠物攻击速度计算() const
{
    // A bonus of 30 makes the interval 1.2, and 训导师 with two living summons takes off 0.2, so the
    // speed is 1. With none living, 4 is used to avoid dividing by zero. The floor of 0.2 caps the
    // speed at 5.
    float interval = 1.5f - float(绑定玩家->提升召唤攻击速度) / 100;
    if (绑定玩家->训导师 >= 1) {
        int living = 0;
        for (auto& summon : 绑定玩家->宠物)
            living += summon.当前血量值 > 0;
        interval -= 0.1f * float(4 / (living == 0 ? 4 : living));
    }
    return 1 / std::max(interval, 0.2f);
}

void VKR_召唤单位控制::播放动画(std::string_view 动画, bool 循环, float 速度)
{
    for (auto* view : {&召唤宠物, &召唤宠物阴影}) {
        view->play(动画, 循环);
        view->clip_speed = 速度;
    }
}

void VKR_召唤单位控制::设置召唤单位动画(int 攻击几) { 播放动画("GongJi0" + std::to_string(攻击几), false, 宠物攻击速度计算()); }

void VKR_召唤单位控制::关于宠物定义事件(const std::string& 事件, int)
{
    auto& owner = *绑定玩家;
    if (事件 == "ShangHai") {
        命中();
    } else if (事件 == "GongJiJieShu") {
        // Without this test, a unit that died in mid-swing would begin another attack.
        if (当前血量值 < 1)
            return;
        owner.宠物每次攻击调用流派通用设定();
        设置召唤单位动画(1);
    } else if (事件 == "HuJia" && owner.骑士释放护盾数值 > 0) {
        owner.播放音效判定("骑士团大招音效");
        owner.释加护甲(owner.骑士释放护盾数值, "士气提升", -1, -1, false);
    }
}

void VKR_召唤单位控制::命中()
{
    auto& owner = *绑定玩家;
    命中表现();
    if (宠物类型几 == 防御史莱姆)
        return owner.释加恢复(int(召唤单位攻击伤害), true, 非卡牌来源, 治疗来源::坚守莱姆);
    owner.对方单位数据调用->角色受伤(召唤单位攻击伤害, 伤害::物理, 技能名::宠物攻击, -1, -1);
    // The rise follows the blow, so a start of 100 hits for 100, 170, 240, until the next
    // summoning resets it.
    if (宠物类型几 == 激光奴仆)
        召唤单位攻击伤害 += 70;
}

void VKR_召唤单位控制::命中表现()
{
    if (!绑定玩家->场地在屏幕上() || 绑定玩家->有人阵亡()) // nothing distracts from the finisher
        return;
    switch (宠物类型几) {
    case 攻击史莱姆: return 播放声音("史莱姆攻击", std::min(最大生命值 / 3000 + 0.7f, 2.0f));
    case 防御史莱姆: return 播放声音("史莱姆防御", std::min(最大生命值 / 3000 + 0.5f, 2.0f));
    case 骑士: return 绑定玩家->播放阶段声音(3);
    case 激光奴仆:
        播放声音("激光", 1);
        using 激光 = VKR_机械流激光代码控制;
        const engine::Vec3 way = 对手位置() - position;
        return 特殊召唤激光特效调用.模拟激光射出(激光::朝向(way), std::hypot(way.x, way.y) / 激光::长度单位, 0.75f);
    }
}

void VKR_召唤单位控制::每三秒一次判定()
{
    if (active)
        start(&VKR_召唤单位控制::三连击);
    else
        cancel(&VKR_召唤单位控制::每三秒一次判定);
}

engine::Routine VKR_召唤单位控制::三连击()
{
    auto& owner = *绑定玩家;
    const float damage = float(30 * owner.召唤进行三连击);
    if (owner.场地在屏幕上()) {
        播放声音("三连击", 0.5f);
        三连击特效.active = true;
        三连击特效.position = 对手位置() - position;
        三连击特效.play();
    }
    // The last pause is longer so that the effect stays visible after the third hit.
    for (double pause : {0.1, 0.1, 0.5}) {
        owner.对方单位数据调用->角色受伤(damage, 伤害::物理, 技能名::无法暴击, 5, 20);
        co_await wait(pause);
    }
    三连击特效.active = false;
}

void VKR_召唤单位控制::宠物分担伤害(float 分担数值)
{
    if (宠物类型几 == 木桩)
        播放动画("ShouShang", false);
    if (当前血量值 <= 0 || 该单位正在倒计时判定 == 1)
        return;
    // With a share of 50 percent, 200 damage costs 100 life, or 50 for a stake with its 50 percent
    // reduction.
    当前血量值 -= 吸收伤害百分比 * 分担数值 / 100 * (1 - float(受到伤害减少百分比) / 100);
    if (是史莱姆())
        最大生命值 = 当前血量值 = std::max(当前血量值, 0.0f);
    生命变化之后();
    // A remainder below 1 counts as death and is set to 0, so that the tests for life above 0
    // agree. It also makes further damage during the charge return early.
    if (int(当前血量值) > 0)
        return;
    特殊召唤激光特效调用.关闭激光();
    当前血量值 = 0;
    if (绑定玩家->召唤阵亡爆炸造成伤害 < 1)
        return 宠物阵亡();
    start(&VKR_召唤单位控制::冲向对手, [this] {
        宠物阵亡();
        死亡冲锋();
    });
}

engine::Routine VKR_召唤单位控制::冲向对手(std::function<void()> 到达)
{
    constexpr double 冲锋时间 = 0.25;
    死亡冲击特效.play();
    engine::tween(*this).move(对手位置(), 冲锋时间);
    co_await wait(冲锋时间);
    到达();
}

void VKR_召唤单位控制::死亡冲锋()
{
    const float strength = float(绑定玩家->召唤阵亡爆炸造成伤害);
    // A strength of 2 and 400 maximum life give 200 + 200 = 400 damage.
    绑定玩家->对方单位数据调用->角色受伤(strength * 25 / 100 * 最大生命值 + strength * 100, 伤害::法术, "死亡冲锋", 5, 19);
}

void VKR_召唤单位控制::宠物阵亡()
{
    auto& owner = *绑定玩家;
    if (owner.宠记 != 0) {
        const int life = owner.宠记 > 0 ? 20 : -20;
        owner.装备触发效果显示("宠记", "初级装备", 0, life > 0 ? 双语("+20生命", "+20 life") : 双语("-20生命", "-20 life"));
        owner.增减生命上限(life);
        owner.永久提升(0, life);
    }
    cancel(&VKR_召唤单位控制::每三秒一次判定);
    生成死亡特效.play();
    播放声音("召唤阵亡", 当前是宠物几攻击 <= 2 ? 0.5f : 0.2f);
    播放动画("DaiJi", true);
    start(&VKR_召唤单位控制::阵亡延迟消失);
}

engine::Routine VKR_召唤单位控制::阵亡延迟消失()
{
    // The visible parts go at once, but the node stays active for two seconds so the death
    // particles can play.
    for (engine::Node* part : std::initializer_list<engine::Node*>{&召唤宠物, &召唤宠物阴影, &血条底})
        part->active = false;
    co_await wait(2);
    active = false;
}

void VKR_召唤单位控制::宠物恢复生命值(float 恢复生命值, bool 延迟恢复是否复活)
{
    if (绑定玩家->场地在屏幕上()) {
        auto& link = spawn<engine::Node>("宠物链接恢复特效");
        link.position = engine::Vec3(0, 15) - position;
        engine::tween(link).move({}, 0.4);
        link.remove_after(0.4);
    }
    after(0.4, [this, 恢复生命值, 延迟恢复是否复活] {
        // Life is tested on arrival, so a unit that dies within the 0.4 s counts as dead. Revival
        // gives half: 400 healing brings it back with 200 life.
        if (当前血量值 <= 0) {
            if (延迟恢复是否复活)
                宠物初始化(int(恢复生命值 * 0.5f), 宠物类型几, 100, 100);
            return;
        }
        治疗自身BUFF.play();
        当前血量值 += 恢复生命值;
        if (!是史莱姆())
            当前血量值 = std::min(当前血量值, 最大生命值);
        生命变化之后();
    });
}

engine::Routine VKR_召唤单位控制::自爆机械奴仆动画演示()
{
    auto& owner = *绑定玩家;
    co_await wait(1);
    播放动画("ZiBao", false);
    co_await wait(1);
    cancel(&VKR_召唤单位控制::每三秒一次判定);
    if (当前血量值 <= 0 || !owner.开始战斗判定)
        co_return;
    // From here 宠物分担伤害 ignores damage, so the life left now is what the blast deals. The countdown
    // is a hundredth of the maximum life but at least 5: 800 gives 8, 300 gives 5.
    该单位正在倒计时判定 = 1;
    auto& countdown = owner.spawn<VKR_机械奴仆复活倒计时>("召唤机械奴仆倒计时");
    countdown.position = position + engine::Vec3(0, -40);
    countdown.绑定召唤单位 = *this;
    countdown.设置开始倒计时(std::max(int(最大生命值 / 100), 5), int(最大生命值));
    start(&VKR_召唤单位控制::冲向对手, [this] {
        宠物阵亡();
        if (绑定玩家->召唤阵亡爆炸造成伤害 > 0)
            死亡冲锋();
        绑定玩家->对方单位数据调用->角色受伤(std::exchange(当前血量值, 0.0f), 伤害::物理, "奴仆自爆", -1, -1);
    });
}

void VKR_召唤单位控制::战斗结束宠物待机()
{
    cancel(&VKR_召唤单位控制::每三秒一次判定);
    if (当前血量值 <= 0)
        active = false;
    else
        播放动画("DaiJi", true);
}
