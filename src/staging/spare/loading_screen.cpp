#include "staging/spare/loading_screen.h"

void 挑战boss::created() { 开启读取画面.active = false; }

void 挑战boss::加载地图(int 地图几)
{
    加载地图几 = 地图几;
    start(&挑战boss::异步多线程读取);
}

engine::Routine 挑战boss::异步多线程读取()
{
    开启读取画面.active = true;
    // All of the game lives in one scene, so there is nothing to wait for but the bar.
    目标进度int = 1000;
    while (当前进度int < 目标进度int) {
        co_await end_of_frame();
        当前进度int += 当前进度int <= 900 ? 15 : 1;
        读取画面滑动条.value = float(当前进度int) / 1000;
        读取画面百分比.text = std::to_string(当前进度int / 10) + "%";
    }
    for (int i = 0; i < 地图.size(); ++i)
        地图[i]->active = i == 加载地图几;
    开启读取画面.active = false;
}
