#include "battle/pet.h"

#include "battle/bubble.h"
#include "battle/fighter.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "match/battle_clock.h"

void VKR_03_宠物表现展示::created()
{
    宠物回收();
    设置弹出(P1对话框);
    设置弹出(P2对话框);
}

void VKR_03_宠物表现展示::设置宠物显示(int P几, int 当前激活宠物代号)
{
    const bool outside = engine::random(0, 2) == 1;
    玩家几宠物显示关闭[0].position = {outside ? 845.0f : 150.0f, 10};
    玩家几宠物显示关闭[1].position = {outside ? -712.0f : 0.0f, 10};
    当前表情状态判断 = 0;
    // A code from somebody else's record may be anything.
    玩家几宠物显示关闭[P几 - 1].active = 当前激活宠物代号 >= 1 && 当前激活宠物代号 <= 3;
    if (!玩家几宠物显示关闭[P几 - 1].active)
        return;
    更新宠物显示类型(P几, 当前激活宠物代号);
    P几出现特效[P几 - 1].position = 玩家几宠物显示关闭[P几 - 1].position;
    P几出现特效[P几 - 1].play();
    设置心情(P几 - 1, 正常);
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
    cancel(&VKR_03_宠物表现展示::两秒运行一次表情变化);
    repeat(&VKR_03_宠物表现展示::两秒运行一次表情变化, 0, engine::random(1.5f, 2.0f));
}

void VKR_03_宠物表现展示::两秒运行一次表情变化()
{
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
    const int talk = engine::random(0, 5);
    for (int side : {0, 1})
        if (talk == 0 || (talk <= 2 && side == P几优先))
            弹出对话框(side);
    当前表情状态判断 = 玩家2血量领先连续次数 >= 6 ? 2 : 玩家1血量领先连续次数 >= 6 ? 1 : 0;
    if (P1数据信息->斗技场计时控制->时间 >= 25)
        当前表情状态判断 = 3;
    const auto any = [] { return 心情(engine::random(int(叫嚣), int(最后阶段) + 1)); };
    switch (当前表情状态判断) {
    case 0: return 双方心情(any(), any());
    case 1: return 双方心情(领先, 落后);
    case 2: return 双方心情(落后, 领先);
    case 3: return 双方心情(叫嚣, 叫嚣);
    }
}

void VKR_03_宠物表现展示::影响管家中断(int 情况几)
{
    if (影响触发中判断)
        return;
    if (情况几 >= 0 && 情况几 <= 2) {
        弹出对话框(0);
        弹出对话框(1);
        双方心情(情况几 == 0 ? 领先 : 情况几 == 1 ? 落后 : 叫嚣, 情况几 == 0 ? 落后 : 情况几 == 1 ? 领先 : 叫嚣);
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
    stop(&VKR_03_宠物表现展示::延迟开始表情宠物表情展示);
    cancel(&VKR_03_宠物表现展示::两秒运行一次表情变化);
    const int streak = 玩家几 == 1 ? 玩家1血量领先连续次数 : 玩家2血量领先连续次数;
    const 心情 happy = streak >= 6 ? 大胜 : 胜利;
    双方心情(玩家几 == 1 ? happy : 失败, 玩家几 == 1 ? 失败 : happy);
}

void VKR_03_宠物表现展示::弹出对话框(int P几) { 弹出(P几 == 0 ? P1对话框 : P2对话框); }

void VKR_03_宠物表现展示::双方心情(心情 玩家1, 心情 玩家2)
{
    设置心情(0, 玩家1);
    设置心情(1, 玩家2);
}

void VKR_03_宠物表现展示::设置心情(int P几, 心情 心情几)
{
    struct 表现 {
        const char* 动画;
        const char* 表情[2];
    };
    static constexpr 表现 moods[] = {
        {"JiaoXiao", {"到我登场了", "哼～"}},
        {"DaiJi", {"你好", "。。。"}},
        {"LingXian", {"嘿嘿", "哟～"}},
        {"HuNao", {"？！", "嗯？"}},
        {"LuoHou", {"失算了", "啊嘞？"}},
        {"ShengLi", {"赞～", "嘿嘿"}},
        {"GaoXing", {"哟～", "老板大气！～"}},
        {"ShiBai", {"呜呜呜～～", "我不服！"}},
    };
    const 表现& mood = moods[心情几];
    (P几 == 0 ? P1表情图片 : P2表情图片).sprite =
        engine::load<engine::Sprite>(std::string("表情包/") + mood.表情[engine::random(0, 2)]);
    for (auto* view : P几 == 0 ? std::array{&P1宠物, &P1宠物阴影} : std::array{&P2宠物, &P2宠物阴影})
        view->play(mood.动画, true);
}
