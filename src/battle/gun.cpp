/*
 * Runs a summoned gun through a fight. 机械初始化 fills the five slots and starts two timers: one opens
 * fire after two seconds, the other keeps supplying plain bullets. Both lead to 可以开始射击了, the gate
 * that starts a cycle when the fight is on, a bullet is loaded and 判定可以射击 is set. The gate takes
 * that flag, and whatever ends the cycle must give it back and ask again. The kind of a bullet
 * then decides its look, its beam and its effect. A second class counts down until a fallen minion
 * returns.
 */
#include "battle/gun.h"

#include "battle/fighter.h"
#include "battle/places.h"
#include "engine/resources.h"
#include "engine/tween.h"
#include "ui_text/feedback.h"

namespace {

// A 弹种: whom it reaches, how it looks, and which beam carries it in laser mode.
struct 子弹种类 {
    engine::Color 颜色;
    int 外形 = -1; // -1: does not fly
    bool 给自己 = false;
    int 光束 = 0;
};
// Indexed by 弹种, so the rows must keep that order, with row 0 for an empty slot. 外形 leads on into
// 外形表: a healing bullet has look 1, thus size 35 and a flight of 0.3 s.
constexpr 子弹种类 种类表[] = {
    {}, {{1, 1, 0.725f}, 0, false, 0},       // plain
    {{0.333f, 1, 0.451f}, 1, true, 2},       // healing
    {{0.553f, 1, 1}, 2, false, 3},           // frost
    {{1, 0.333f, 0.333f}, 3, true, 4},       // fury
    {{1, 0.784f, 0.329f}, 4, true, 2},       // armour
    {{0.784f, 0.329f, 1}, -1, false, 0},     // nothing
    {{0.118f, 0.725f, 0.322f}, 5, false, 1}, // poison
    {{0, 1, 1}, 6, false, 3},                // magic
    {{1, 1, 0}, 0, false, 0},                // life
};

struct 子弹外形 {
    // In hundredths of the drawn scale: 60 gives 0.6, or 1.2 for a charged shot.
    float 大小;
    float 飞行时间;
};
constexpr 子弹外形 外形表[] = {{100, 0.3f}, {35, 0.3f}, {60, 0.5f}, {55, 0.3f}, {70, 0.3f}, {70, 0.5f}, {70, 0.5f}};

// Where a shot lands, seen from the gun, which stands behind its owner: it flies over the owner's head.
engine::Vec3 落点(bool 给自己, int 玩家几)
{
    return 给自己 ? engine::Vec3(-183 * 身后.在(玩家几), -381) : engine::Vec3(-1003 * 身后.在(玩家几), -250);
}

} // namespace

void VKR_机械枪控制代码::created()
{
    for (auto* view : {&机械枪SP, &机械枪SP_阴影})
        view->data = engine::load<engine::SkeletonData>("召唤物/机械枪");
    // The body alone reports its events. The shadow plays the same clips, and a second listener
    // would end each attack twice.
    机械枪SP.on_event = [this](const std::string& event, int&) { 关于用户定义事件(event); };
    激光流派特效编号调用[2].攻击类型 = 激光流派特效编号调用[4].攻击类型 = 1; // these reach the owner
    for (auto& bullet : 子弹发射特效编号)
        bullet.active = false; // the end of a match gives everything its first state back
}

bool VKR_机械枪控制代码::镭射模式() const { return 绑定角色信息->镭射激光 > 0; }

float VKR_机械枪控制代码::子弹伤害() const
{
    // A beam hits three times at a tenth each: with a base of 100 and 20 from dodging, a bullet
    // does 120 and a beam 3 times 12.
    const float damage = 机械枪基础伤害 + float(绑定角色信息->闪避提升基础伤害);
    return 镭射模式() ? damage * 0.1f : damage;
}

void VKR_机械枪控制代码::播放动画(std::string 动画, bool 循环, float 速度)
{
    if (镭射模式())
        动画 = "LeiShe" + 动画;
    for (auto* view : {&机械枪SP, &机械枪SP_阴影}) {
        view->play(动画, 循环);
        view->clip_speed = 速度;
    }
}

void VKR_机械枪控制代码::显示伤害() { 子弹伤害数字.text = std::to_string(int(子弹伤害())); }

void VKR_机械枪控制代码::机械初始化()
{
    stop_all_timers();
    active = true;
    判定可以射击 = true;
    机械枪基础伤害 = float(绑定角色信息->提升机械基础攻击力);
    // What each finished beam adds to the base: a gun that starts at 100 has 200 after one beam
    // and 300 after two.
    镭射每秒增加伤害数值 = 镭射模式() ? 机械枪基础伤害 : 0;
    攻击速度 = 常规速度();
    显示伤害();
    播放动画("ChuSheng", false);
    当前子弹 = {};
    当前子弹数 = 0;
    for (auto& picture : 子弹图片)
        picture.active = false;
    for (auto& back : 子弹图片背影)
        back.color = {0, 0, 0};
    for (int i = 0; i < 当前子弹.size(); ++i)
        添加一发子弹(弹种::普通);
    start(&VKR_机械枪控制代码::延迟开始攻击);
    const double supply = std::max(2 - 绑定角色信息->机械自动装填降低频率, 0.1f);
    repeat(&VKR_机械枪控制代码::N秒一次普通子弹补给, supply, supply);
}

engine::Routine VKR_机械枪控制代码::延迟开始攻击()
{
    co_await wait(2);
    游戏开始战斗 = true;
    可以开始射击了();
}

void VKR_机械枪控制代码::N秒一次普通子弹补给() { 添加一发子弹(弹种::普通); }

float VKR_机械枪控制代码::常规速度() const { return std::max(绑定角色信息->提升机械基础攻击速度 + 1, 0.1f); }

void VKR_机械枪控制代码::添加一发子弹(int 子弹类型)
{
    if (子弹类型 < 弹种::普通 || 子弹类型 > 弹种::生命)
        return;
    auto& owner = *绑定角色信息;
    // The draw has a bound of 10, hence the cap at the last kind. A bullet changed here counts as
    // special from now on, so in a full magazine it can displace a plain one.
    if (子弹类型 == 弹种::普通 && owner.古迹弹 > 0 && owner.抽中(30, 随机流::枪械))
        子弹类型 = std::min(int(owner.获取区间随机数(随机流::枪械, 弹种::恢复, 10)), int(弹种::生命));
    for (int slot = 0; slot < 当前子弹.size(); ++slot)
        if (当前子弹[slot] == 0) {
            更新位置几一颗子弹(slot, 子弹类型);
            ++当前子弹数;
            // A gun that ran empty waits for its next bullet, so a filled slot must ask for a shot
            // at once.
            return 可以开始射击了();
        }
    if (子弹类型 == 弹种::普通)
        return;
    // A special bullet pushes a plain one out.
    int slot = 当前子弹.size() - 1;
    // Searches from the end that fires first. Slots {2, 1, 1, 3, 4} become {2, 1, new, 3, 4}; with
    // no plain bullet left, the last slot is overwritten. One bullet replaces another, so 当前子弹数
    // stays as it is.
    while (slot > 0 && 当前子弹[slot] != 弹种::普通)
        --slot;
    更新位置几一颗子弹(当前子弹[slot] == 弹种::普通 ? slot : 当前子弹.size() - 1, 子弹类型);
}

void VKR_机械枪控制代码::更新位置几一颗子弹(int 第几个, int 子弹类型)
{
    当前子弹[第几个] = 子弹类型;
    auto& picture = 子弹图片[第几个];
    // A pop-in still running from the previous bullet of this slot would fight over the scale.
    engine::kill_tweens(picture);
    picture.active = true;
    picture.color = 种类表[子弹类型].颜色;
    picture.scale = {0, 0, 1};
    engine::tween(picture).scale(1, 0.2).ease(engine::Ease::out_back);
}

void VKR_机械枪控制代码::可以开始射击了()
{
    if (!游戏开始战斗 || 当前子弹数 <= 0 || !判定可以射击)
        return;
    // Taken before the routine starts, so that a bullet added during the charge cannot begin a
    // second cycle. It comes back with the end of the attack clip, of a first beam or of a repair,
    // or when the first shot finds the magazine empty.
    判定可以射击 = false;
    start(&VKR_机械枪控制代码::机械开始攻击);
}

engine::Routine VKR_机械枪控制代码::机械开始攻击()
{
    auto& owner = *绑定角色信息;
    int charge = 1;
    if (owner.蓄能机械 > 0) {
        charge = 4;
        蓄力特效.play();
        播放声音("机械蓄力", 1);
        播放动画("DaiJi", false);
        co_await wait(1.2);
    }
    if (owner.抽中(owner.机械攻击概率连续射击3次, 随机流::三连发))
        co_await 三连发(charge);
    else
        发射一次攻击子弹(charge, 镭射模式(), 1);
}

engine::Routine VKR_机械枪控制代码::三连发(int 蓄能情况)
{
    for (int shot = 1; shot <= 3; ++shot) {
        if (shot > 1)
            co_await wait(0.2);
        发射一次攻击子弹(蓄能情况, 镭射模式(), shot);
    }
}

void VKR_机械枪控制代码::发射一次攻击子弹(int 蓄能情况, bool 是激光子弹, int 第几次攻击)
{
    auto& owner = *绑定角色信息;
    auto& foe = *owner.对方单位数据调用;
    if (owner.有人阵亡())
        return;
    const int jam = owner.获取随机数值("机械失效", 随机流::枪械);
    if (第几次攻击 == 1 && jam < foe.对方机械攻击概率失效)
        return 消费子弹不攻击();
    if (owner.抽中(owner.机械攻击概率触发召唤攻击效果, 随机流::枪械))
        owner.宠物每次攻击调用流派通用设定();
    if (第几次攻击 == 1 && 当前子弹数 == 0) // an empty magazine must not keep the gun busy for ever
        判定可以射击 = true;
    if (是激光子弹)
        消费一枚激光子弹并产生攻击弹道(蓄能情况, 第几次攻击);
    else
        消费一枚子弹并产生攻击弹道(蓄能情况);
    if (foe.手捧雷 < 0 && owner.抽中(20, 随机流::枪械))
        扔出手捧雷();
    if (owner.手捧雷 > 0 && owner.抽中(20, 随机流::枪械))
        扔出手捧雷();
    if (owner.抽中(owner.机械设计概率补充特殊弹药, 随机流::枪械))
        添加一发子弹(当前消费子弹编号);
    if (owner.生命上限子弹等级 > 0 && owner.抽中(10, 随机流::枪械))
        添加一发子弹(弹种::生命);
    if (owner.抽中(owner.机械攻击概率获得护甲弹, 随机流::枪械))
        添加一发子弹(弹种::护甲);
    if (owner.抽中(owner.机械射击概率掉落金币, 随机流::枪械))
        owner.获得金币(1);
    if (owner.抽中(owner.机械攻击概率添加控制, 随机流::枪械) && foe.可被控制())
        foe.释加眩晕控制(0.1f, 0, "机械眩晕", 13, 15);
}

void VKR_机械枪控制代码::扔出手捧雷()
{
    auto& owner = *绑定角色信息;
    owner.弹道类型技能展示通用调用(owner.玩家几, "手捧雷", 2);
    // Uses the full base damage, without the tenth of laser mode: 100 and 20 make 240. The delay
    // equals the 2 s given to the picture above.
    owner.延迟造成伤害外部调用(2, 2 * int(机械枪基础伤害 + float(owner.闪避提升基础伤害)), 伤害::物理, "手捧雷", owner.当前角色);
}

int VKR_机械枪控制代码::取出一枚子弹()
{
    // The highest slot fires first, while new bullets go into the lowest free one. The exchange
    // empties the slot in the same step that reads it.
    for (int slot = 当前子弹.size() - 1; slot >= 0; --slot)
        if (const int kind = std::exchange(当前子弹[slot], 0); kind != 0) {
            --当前子弹数;
            子弹图片[slot].active = false;
            auto& back = 子弹图片背影[slot];
            engine::kill_tweens(back);
            back.color = 种类表[kind].颜色;
            engine::tween(back).tint({0, 0, 0}, 0.4).delay(0.4);
            return kind;
        }
    return 0;
}

int VKR_机械枪控制代码::消费一枚子弹()
{
    显示伤害();
    const int kind = 取出一枚子弹();
    // An empty magazine leaves the last kind standing, which 发射一次攻击子弹 may load again.
    if (kind != 0)
        当前消费子弹编号 = kind;
    return kind;
}

void VKR_机械枪控制代码::消费一枚子弹并产生攻击弹道(int 蓄能情况)
{
    if (const int kind = 消费一枚子弹(); kind != 0)
        start(&VKR_机械枪控制代码::延迟命中, kind, 蓄能情况);
}

void VKR_机械枪控制代码::消费一枚激光子弹并产生攻击弹道(int 蓄能情况, int 第几次攻击)
{
    if (const int kind = 消费一枚子弹(); kind != 0)
        start(&VKR_机械枪控制代码::镭射激光命中, kind, 蓄能情况, 第几次攻击);
}

static std::string 射击动画(int 子弹类型) { return 种类表[子弹类型].给自己 ? "GongJi02" : "GongJi01"; }

engine::Routine VKR_机械枪控制代码::延迟命中(int 子弹类型, int 蓄能情况)
{
    const int look = 种类表[子弹类型].外形;
    if (look >= 0 && 绑定角色信息->场地在屏幕上())
        射出子弹表现(子弹类型, 蓄能情况 > 2);
    播放动画(射击动画(子弹类型), false, 攻击速度);
    co_await wait(look >= 0 ? 外形表[look].飞行时间 : 0.3f); // watched or not
    造成对应子弹伤害(子弹类型, 蓄能情况);
}

void VKR_机械枪控制代码::射出子弹表现(int 子弹类型, bool 蓄力)
{
    播放声音("机械射击", 0.3f);
    const int 外形 = 种类表[子弹类型].外形, side = 绑定角色信息->玩家几;
    const bool own = 种类表[子弹类型].给自己;
    auto &flying = 子弹发射特效编号[外形], &burst = 子弹命中特效编号[外形], &flash = 子弹发射出口特效编号[外形];
    const float size = 外形表[外形].大小 * (蓄力 ? 0.02f : 0.01f);
    const engine::Vec3 target = 落点(own, side);
    flying.color = burst.color = flash.color = 种类表[子弹类型].颜色;
    flying.active = true;
    flying.scale = {size, size, 1};
    flying.position = own ? engine::Vec3(15 * 身后.在(side), -81) : engine::Vec3();
    flying.rotation = VKR_机械流激光代码控制::朝向(target - flying.position);
    flying.play();
    flash.play();
    // One emitter serves each look, so a second shot of the same look takes it over in flight. The
    // old tween would otherwise still move it and hide it on arrival.
    engine::kill_tweens(flying);
    engine::tween(flying).move(target, 外形表[外形].飞行时间).ease(engine::Ease::linear).then([&flying, &burst, target] {
        flying.active = false;
        burst.position = target;
        burst.play();
    });
}

engine::Routine VKR_机械枪控制代码::镭射激光命中(int 子弹类型, int 蓄能情况, int 第几次攻击)
{
    判定可以射击 = false;
    if (绑定角色信息->场地在屏幕上()) {
        播放声音("激光", 0.5f);
        auto& beam = 激光流派特效编号调用[种类表[子弹类型].光束];
        beam.rotation = VKR_机械流激光代码控制::朝向(落点(beam.攻击类型 != 0, 绑定角色信息->玩家几));
        beam.染色(种类表[子弹类型].颜色);
        beam.初始化激光(攻击速度);
    }
    播放动画(射击动画(子弹类型), false, 攻击速度);
    // Kept for the whole beam, so that a boost ending midway does not shift the later hits. At
    // speed 2 they come after 0.15, 0.3 and 0.45 s, and the beam is over at 0.5.
    const float speed = 攻击速度;
    for (int hit = 0; hit < 3; ++hit) {
        co_await wait(0.3 / speed);
        造成对应子弹伤害(子弹类型, 蓄能情况);
    }
    co_await wait(0.1 / speed);
    机械枪基础伤害 = std::min(机械枪基础伤害 + 镭射每秒增加伤害数值, 3300.0f);
    显示伤害();
    // In a triple shot the first beam alone reopens the gun.
    if (第几次攻击 == 1) {
        判定可以射击 = true;
        可以开始射击了();
    }
}

void VKR_机械枪控制代码::造成对应子弹伤害(int 子弹类型, int 蓄能情况)
{
    auto& owner = *绑定角色信息;
    auto& foe = *owner.对方单位数据调用;
    const float value = 子弹伤害(), damage = value * float(蓄能情况);
    switch (子弹类型) {
    case 弹种::普通: return foe.角色受伤(damage, 伤害::物理, 技能名::机械枪, 0, 15);
    case 弹种::恢复: return owner.释加恢复(int(damage), true, 1, 15);
    case 弹种::寒霜:
        foe.角色受伤(damage, 伤害::物理, 技能名::机械枪寒霜, 8, 15);
        return foe.释加寒冰(int(damage), "", 8, 15, false);
    // Rounded before the charge is applied: a value of 12.6 charged gives 4 * 12 = 48, where
    // armour gets int(50.4) = 50.
    case 弹种::怒火: return owner.释加怒火(蓄能情况 * int(value), "", 9, 15, false);
    case 弹种::护甲: return owner.释加护甲(int(damage), "", 11, 15, false);
    case 弹种::中毒:
        foe.角色受伤(damage, 伤害::物理, 技能名::机械枪中毒, 2, 15);
        return foe.释加中毒(int(damage), 技能名::机械枪中毒, 2, 15);
    case 弹种::魔法: { // who has no card for it may have loaded one all the same
        // The floor of 100 keeps a percentage of 0 from wiping out the damage; 150 turns 40 into
        // 60.
        const int percent = std::max(owner.添加魔法子弹伤害百分比, 100);
        return foe.角色受伤(float(int(damage * float(percent) / 100)), 伤害::法术, 技能名::机械枪法术, 4, 15);
    }
    case 弹种::生命: return foe.角色受伤(float(int(damage)), 伤害::物理, 技能名::机械枪生命, 3, 15);
    }
}

// The gun jams: the bullet is lost, and the repair takes its time.
void VKR_机械枪控制代码::消费子弹不攻击()
{
    start(&VKR_机械枪控制代码::维修期间);
    播放场景音效("音效/机械故障", 0.5f); // heard from every arena
    机械故障特效.play();
    // Taken without 消费一枚子弹, so the lost bullet does not become the kind fired last.
    取出一枚子弹();
    播放动画("DaiJi", true);
}

engine::Routine VKR_机械枪控制代码::维修期间()
{
    const int tongs = 绑定角色信息->维修钳;
    判定可以射击 = false;
    co_await wait(tongs > 0 ? 0.2 : tongs < 0 ? 1.8 : 1.0);
    判定可以射击 = true;
    可以开始射击了();
}

void VKR_机械枪控制代码::关于用户定义事件(const std::string& 事件)
{
    if (事件 != "GongJiJieShu")
        return;
    播放动画("DaiJi", true);
    // 镭射激光命中 reopens the gun itself, after its last hit.
    if (镭射模式())
        return;
    // The clip runs at 攻击速度, so waiting for its end is what makes a faster gun fire more often.
    判定可以射击 = true;
    可以开始射击了();
}

// A second boost replaces the first and starts the two seconds anew; they do not add up. With a
// normal speed of 1.2, 50 percent gives 1.7.
void VKR_机械枪控制代码::增加机械攻击速度2秒(int 速度百分比) { restart(&VKR_机械枪控制代码::加速两秒, 速度百分比); }

engine::Routine VKR_机械枪控制代码::加速两秒(int 速度百分比)
{
    攻击速度 = 常规速度() + float(速度百分比) / 100;
    co_await wait(2);
    攻击速度 = 常规速度();
}

void VKR_机械枪控制代码::游戏结束()
{
    // Flights and repairs under way may still run out, but with this flag down 可以开始射击了 starts
    // nothing more.
    游戏开始战斗 = false;
    stop(&VKR_机械枪控制代码::延迟开始攻击);
    cancel(&VKR_机械枪控制代码::N秒一次普通子弹补给);
    for (auto& beam : 激光流派特效编号调用)
        if (beam.active)
            beam.关闭激光();
    if (active)
        播放动画("WeiXiu", false);
}

void VKR_机械枪控制代码::播放声音(const char* 名称, float 比例)
{
    if (绑定角色信息->场地在屏幕上())
        播放场景音效(std::string("音效/") + 名称, 比例);
}

void VKR_机械奴仆复活倒计时::设置开始倒计时(int 倒计时时间, int 召唤单位生命上限传递)
{
    总倒计时 = 当前倒计时 = 倒计时时间;
    当前生命上限 = 召唤单位生命上限传递;
    start(&VKR_机械奴仆复活倒计时::倒计时开始);
}

engine::Routine VKR_机械奴仆复活倒计时::倒计时开始()
{
    auto& minion = *绑定召唤单位;
    auto& owner = *minion.绑定玩家;
    // Stops early when the fight ends. A start value of 0 skips the loop, and with it the division
    // by 总倒计时.
    for (; 当前倒计时 > 0 && owner.开始战斗判定; --当前倒计时) {
        倒计时text.text = std::to_string(当前倒计时);
        图片倒计时.fill = float(当前倒计时) / float(总倒计时);
        co_await wait(1);
    }
    // A minion does not come back into a fight that is over.
    if (owner.开始战斗判定)
        minion.宠物初始化(当前生命上限, VKR_召唤单位控制::自爆奴仆, 100, 20);
    minion.该单位正在倒计时判定 = 0;
    remove();
}
