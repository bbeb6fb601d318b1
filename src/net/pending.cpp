// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/records.h"
#include "net/login_page.h"
#include "net/net_pages.h"
#include "net/profile.h"
#include "net/store_test_page.h"

using namespace engine;

