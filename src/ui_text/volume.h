#pragma once
// The settings keep a volume slider's place (0 to 1) as a whole number from -50 to 50.

constexpr int 存储音量(float value) { return int(value * 100 - 50); }

constexpr float 读取音量(int stored) { return float(stored) / 100 + 0.5f; }
