#pragma once
// How the player's settings are kept: whole numbers in 设置按钮, one for each of these. 0 is the first choice of a pair.

namespace 设置项 {
enum { 简化界面, 帧数, 音效音量, 数据面板, 流派面板, 音乐音量, 反击闪白 };
}

constexpr int 读取帧率(int stored) { return stored == 0 ? 60 : 30; }

// A volume slider's place (0 to 1) is kept as -50 to 50.
constexpr int 存储音量(float value) { return int(value * 100 - 50); }
constexpr float 读取音量(int stored) { return float(stored) / 100 + 0.5f; }
