#pragma once
// The rules for a player's name, and the request for one.

#include "ui_text/words_table.h"

#include <optional>
#include <string>

// The prompt that refuses the name; none for a good one.
std::optional<提示语> 名字拒绝提示(const std::string& 名字);
// Asks the server; its answer goes to the first-login page or to the shop's rename card.
void 请求改名(const std::string& 名字, bool 首次更改);
