// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/controller.h"
#include "match/resume_dialog.h"

