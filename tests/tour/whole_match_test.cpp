#include "tests/tour/tour.h"

TEST_P(Tour, AMatchWithoutPointsBegins)
{
    log_in();
    begin_match(9, 3);
    play_rounds(1);
    EXPECT_EQ(match().本轮裁判选择编号是几, 9);
}
