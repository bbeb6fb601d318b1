#include "staging/thrown_skill.h"

#include "staging/sounds.h"

void UI_投掷技能特效::started()
{
    if (!投掷名称.empty())
        技能开启();
}

void UI_投掷技能特效::技能开启() { start(&UI_投掷技能特效::飞行); }

engine::Routine UI_投掷技能特效::飞行()
{
    播放场景音效("音效/投掷/" + 投掷名称, 0.5f);
    co_await wait(double(技能持续时间));
    命中爆炸特效.play();
    播放场景音效("音效/投掷爆炸/" + 投掷名称, 0.5f);
    co_await wait(double(爆炸延迟创建物消失时间));
    投掷技能物体.active = false;
    co_await wait(double(技能爆炸时间 - 爆炸延迟创建物消失时间));
    remove();
}
