// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/records.h"
#include "net/login_page.h"
#include "net/net_pages.h"
#include "net/profile.h"
#include "net/store_test_page.h"

using namespace engine;

测试_测试脚本::测试_测试脚本(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void 测试_测试脚本::started() { pending("测试_测试脚本::started"); }
void 测试_测试脚本::点击登录() { pending("测试_测试脚本::点击登录"); }
void 测试_测试脚本::点击内嵌动态() { pending("测试_测试脚本::点击内嵌动态"); }
void 测试_测试脚本::初始TAPSDK() { pending("测试_测试脚本::初始TAPSDK"); }
void 测试_测试脚本::Tap授权登录判断() { pending("测试_测试脚本::Tap授权登录判断"); }
