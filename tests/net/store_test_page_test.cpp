/*
 * Clicks through the store test page and reads the last line of its text after each step. The page
 * answers according to engine::store(), which the test sets before each click.
 */
#include "engine/world.h"
#include "net/spare/store_test_page.h"

#include <gtest/gtest.h>

namespace {

TEST(StoreTestPage, SaysHowEachStepWent)
{
    engine::World world;
    auto& page = world.create<测试_测试脚本>("page");
    world.frame(0.02);
    const auto last_line = [&] { return page.提示内容.text.substr(page.提示内容.text.rfind('\n') + 1); };
    EXPECT_EQ(last_line(), "合规性检察完成……");
    // Success comes last, because the click after the loop needs a user who is logged in.
    for (auto [login, line] : {std::pair(engine::Store::Login::cancelled, "用户取消了登录"),
             {engine::Store::Login::failed, "登录失败，出现异常："}, {engine::Store::Login::success, "登录成功somebody"}}) {
        engine::store().login = login;
        engine::store().account.union_id = "somebody";
        page.登录按钮.click();
        EXPECT_TRUE(last_line().starts_with(line)) << last_line();
    }
    page.登录按钮.click();
    EXPECT_EQ(last_line(), "登录成功，当前用户 ID…somebody");
    page.动态按钮.click();
    EXPECT_EQ(engine::store().opened, 1);
}

} // namespace
