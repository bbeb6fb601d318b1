#pragma once

#include "ui_text/words_table.h"

// What a hero says to the others before the match.
extern const engine::Array<Words, 50> 战前嘲讽;
