#pragma once

#include <string>

// The weekly sign-in's line of the day, the same on every device.
std::string 今日祝福(int 月份, int 日期);
