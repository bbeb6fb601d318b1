/*
 * Opens the news, saves, starts anew and logs in again to see the dot stay off.
 */
#include "tests/tour/tour.h"

TEST_P(Tour, TheNewsLoseTheirRedDotForGood)
{
    auto dot = [this]() -> engine::Node& { return *scene().net.存档读档数据调用.小红点提示; };
    log_in();
    EXPECT_TRUE(dot().active);
    press(*dot().parent);
    EXPECT_FALSE(dot().active);

    scene().net.存档读档数据调用.存档触发调用();
    start();
    log_in_again();
    EXPECT_FALSE(dot().active);
}
