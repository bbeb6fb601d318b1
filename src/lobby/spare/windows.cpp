/*
 * Keeps one main window open: all four are switched off, then the chosen one is switched on and
 * plays its opening motion. A number outside 0 to 3 leaves them all closed.
 */
#include "lobby/spare/windows.h"

namespace {

void 展开窗口(engine::Motion& motion)
{
    // Pausing comes before playing, so it meets only what was already running.
    engine::pause_all_tweens();
    motion.play();
}

} // namespace

void CJ_主页面显示关闭::开启对战对局界面() { 展开窗口(动画开启关闭控制); }
void CJ_地图模式显示关闭::开启地图界面() { 展开窗口(动画开启关闭控制); }
void CJ_战斗对局页面显示关闭::开启对战对局界面() { 展开窗口(动画开启关闭控制); }
void CJ_神域模式显示关闭::开启神域界面() { 展开窗口(动画开启关闭控制); }

void UI_当前主要窗口控制::关闭所有窗口()
{
    神域窗口.active = 主页面窗口.active = 副本页面窗口.active = 战斗页面窗口.active = false;
}

void UI_当前主要窗口控制::保留窗口(int 保留)
{
    关闭所有窗口();
    switch (保留) {
    case 0: 神域窗口.active = true; return 神域窗口.开启神域界面();
    case 1: 主页面窗口.active = true; return 主页面窗口.开启对战对局界面();
    case 2: 副本页面窗口.active = true; return 副本页面窗口.开启地图界面();
    case 3: 战斗页面窗口.active = true; return 战斗页面窗口.开启对战对局界面();
    }
}
