#pragma once
// What has to hold on every page, whatever it shows.

#include "window/frame.h"

// One line for each thing that is wrong with the frame: a control that is seen and not reached at its middle, one that is reached
// below a dialog, a caption that is no part of its control, a text that is too small or cut off by the screen's edge.
std::vector<std::string> inspect(const window::Frame& frame);
