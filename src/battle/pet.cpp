/*
 * Shows the two players' pets beside a fight and lets them react to who leads. 设置宠物显示 places a pet
 * and, after a pause, starts a repeating step that compares both lives, counts how long one side
 * has led and picks moods from that. Moods end in 表现心情, which sets the emote picture and plays the
 * animation on pet and shadow. An interruption from outside holds the steps' moods back for a
 * while, and the result of the fight ends the steps.
 */
#include "battle/pet.h"

#include "battle/bubble.h"
#include "battle/fighter.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "match/battle_clock.h"

static constexpr int 长期领先 = 6; // emote steps in a row

void VKR_03_宠物表现展示::created()
{
    宠物回收();
    设置弹出(P1对话框);
    设置弹出(P2对话框);
}

// P几 counts from 1 here and in 更新宠物显示类型, but from 0 in the mood methods and 弹出对话框, hence the - 1
// on the way to 正常状态.
void VKR_03_宠物表现展示::设置宠物显示(int P几, int 当前激活宠物代号)
{
    const bool outside = engine::random(0, 2) == 1;
    玩家几宠物显示关闭[0].position = {outside ? 845.0f : 150.0f, 10};
    玩家几宠物显示关闭[1].position = {outside ? -712.0f : 0.0f, 10};
    当前表情状态判断 = 0;
    // A code from somebody else's record may be anything.
    玩家几宠物显示关闭[P几 - 1].active = 当前激活宠物代号 >= 1 && 当前激活宠物代号 <= 3;
    // Leaving here keeps an unknown code out of the resource path that 更新宠物显示类型 builds.
    if (!玩家几宠物显示关闭[P几 - 1].active)
        return;
    更新宠物显示类型(P几, 当前激活宠物代号);
    P几出现特效[P几 - 1].position = 玩家几宠物显示关闭[P几 - 1].position;
    P几出现特效[P几 - 1].play();
    正常状态(P几 - 1);
    restart(&VKR_03_宠物表现展示::延迟开始表情宠物表情展示);
}

void VKR_03_宠物表现展示::更新宠物显示类型(int P几, int 编号几)
{
    const auto* data = engine::load<engine::SkeletonData>("宠物/" + std::to_string(编号几));
    for (auto* view : P几 == 1 ? std::array{&P1宠物, &P1宠物阴影} : std::array{&P2宠物, &P2宠物阴影})
        view->reset(data);
}

void VKR_03_宠物表现展示::宠物回收()
{
    for (auto& place : 玩家几宠物显示关闭)
        place.active = false;
}

engine::Routine VKR_03_宠物表现展示::延迟开始表情宠物表情展示()
{
    co_await wait(2);
    // The second player's pet may restart this routine, so an earlier repetition is dropped before
    // a new one begins.
    cancel(&VKR_03_宠物表现展示::两秒运行一次表情变化);
    repeat(&VKR_03_宠物表现展示::两秒运行一次表情变化, 0, engine::random(1.5f, 2.0f));
}

void VKR_03_宠物表现展示::两秒运行一次表情变化()
{
    // Equal lives leave both streaks as they are. Streaks go on counting during an interruption;
    // only the moods pause.
    const float one = P1数据信息->当前生命值, two = P1数据信息->对方单位数据调用->当前生命值;
    if (one > two) {
        ++玩家1血量领先连续次数;
        玩家2血量领先连续次数 = 0;
    } else if (one < two) {
        ++玩家2血量领先连续次数;
        玩家1血量领先连续次数 = 0;
    }
    if (!影响触发中判断)
        每2秒进行一次语言领先判定(engine::random(0, 2));
}

void VKR_03_宠物表现展示::每2秒进行一次语言领先判定(int P几优先)
{
    // 0 makes both pets talk, 1 and 2 only the preferred side, and higher draws neither.
    const int talk = engine::random(0, 5);
    for (int side : {0, 1})
        if (talk == 0 || (talk <= 2 && side == P几优先))
            弹出对话框(side);
    // The two streaks cannot both be long, since a step that raises one clears the other. State 1
    // or 2 becomes side 0 or 1 in the switch, and a late clock overrides both.
    当前表情状态判断 = 玩家2血量领先连续次数 >= 长期领先 ? 2 : 玩家1血量领先连续次数 >= 长期领先 ? 1 : 0;
    if (P1数据信息->斗技场计时控制->时间 >= 25)
        当前表情状态判断 = 3;
    switch (当前表情状态判断) {
    case 0: 正常随机动作(0); return 正常随机动作(1);
    case 3: return 双方叫嚣();
    default: return 一方领先(当前表情状态判断 - 1);
    }
}

// 0 or 1 names the leading side and 2 makes both taunt; other values show nothing new but still
// hold the moods back.
void VKR_03_宠物表现展示::影响管家中断(int 情况几)
{
    if (影响触发中判断)
        return;
    if (情况几 >= 0 && 情况几 <= 2) {
        弹出对话框(0);
        弹出对话框(1);
        情况几 == 2 ? 双方叫嚣() : 一方领先(情况几);
    }
    restart(&VKR_03_宠物表现展示::延迟);
}

engine::Routine VKR_03_宠物表现展示::延迟()
{
    影响触发中判断 = true;
    co_await wait(2);
    影响触发中判断 = false;
}

void VKR_03_宠物表现展示::玩家几胜利宠物欢呼(int 玩家几)
{
    // Both must go: a routine still in its opening wait would otherwise start the steps after the
    // result.
    stop(&VKR_03_宠物表现展示::延迟开始表情宠物表情展示);
    cancel(&VKR_03_宠物表现展示::两秒运行一次表情变化);
    const int streak = 玩家几 == 1 ? 玩家1血量领先连续次数 : 玩家2血量领先连续次数;
    const int winner = 玩家几 == 1 ? 0 : 1;
    streak >= 长期领先 ? 大胜(winner) : 胜利(winner);
    失败(1 - winner);
}

void VKR_03_宠物表现展示::弹出对话框(int P几) { 弹出(P几 == 0 ? P1对话框 : P2对话框); }

// In these moods the first string names an animation that the pet's skeleton needs, and the pair
// names pictures under 表情包, one of which is drawn at random.
void VKR_03_宠物表现展示::正常状态(int P几) { 表现心情(P几, "DaiJi", {"你好", "。。。"}); }
void VKR_03_宠物表现展示::叫嚣(int P几) { 表现心情(P几, "JiaoXiao", {"到我登场了", "哼～"}); }
void VKR_03_宠物表现展示::连续领先(int P几) { 表现心情(P几, "LingXian", {"嘿嘿", "哟～"}); }
void VKR_03_宠物表现展示::连续落后(int P几) { 表现心情(P几, "LuoHou", {"失算了", "啊嘞？"}); }
void VKR_03_宠物表现展示::最后阶段(int P几) { 表现心情(P几, "HuNao", {"？！", "嗯？"}); }
void VKR_03_宠物表现展示::胜利(int P几) { 表现心情(P几, "ShengLi", {"赞～", "嘿嘿"}); }
void VKR_03_宠物表现展示::大胜(int P几) { 表现心情(P几, "GaoXing", {"哟～", "老板大气！～"}); }
void VKR_03_宠物表现展示::失败(int P几) { 表现心情(P几, "ShiBai", {"呜呜呜～～", "我不服！"}); }

void VKR_03_宠物表现展示::正常随机动作(int 玩家几)
{
    using 宠物 = VKR_03_宠物表现展示;
    static constexpr std::array moods{&宠物::叫嚣, &宠物::正常状态, &宠物::连续领先, &宠物::最后阶段};
    (this->*engine::pick(moods))(玩家几);
}

void VKR_03_宠物表现展示::一方领先(int P几)
{
    连续领先(P几);
    连续落后(1 - P几);
}

void VKR_03_宠物表现展示::双方叫嚣()
{
    叫嚣(0);
    叫嚣(1);
}

void VKR_03_宠物表现展示::表现心情(int P几, const char* 动画, std::array<const char*, 2> 表情)
{
    (P几 == 0 ? P1表情图片 : P2表情图片).sprite = engine::load<engine::Sprite>(std::string("表情包/") + engine::pick(表情));
    // Pet and shadow are separate skeletons, so both get the same animation to stay in step.
    for (auto* view : P几 == 0 ? std::array{&P1宠物, &P1宠物阴影} : std::array{&P2宠物, &P2宠物阴影})
        view->play(动画, true);
}
