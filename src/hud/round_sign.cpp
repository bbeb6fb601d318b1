/*
 * Fills the sign's referee portrait and name from a referee's number, or replaces them with a
 * fixed title for a duel.
 */
#include "hud/round_sign.h"

#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

namespace {

constexpr struct {
    int 编号;
    Words 名称;
} 各裁判[] = {{鼠裁判, {"裁判：眉鼠眼", "Referee: Meishu"}}, {牛裁判, {"裁判：牛总裁", "Referee: Niu"}},
    {兔裁判, {"裁判：脱兔总裁", "Referee: Tuotu"}}, {鸡裁判, {"裁判：鸡总裁", "Referee: Ji"}},
    {猪裁判, {"裁判：猪总裁", "Referee: Hai Zhu"}}};

} // namespace

std::string 返回裁判称呼(int 裁判编号)
{
    for (const auto& [编号, 名称] : 各裁判)
        if (编号 == 裁判编号)
            return 双语(名称);
    // A number outside the table gives an empty name, which 显示裁判 then writes as it is.
    return "";
}

void 回合牌::显示裁判(int 裁判编号)
{
    裁判头像.sprite = 裁判像(裁判编号);
    裁判名称.text = 返回裁判称呼(裁判编号);
}

// Fights between stored records have no referee.
void 回合牌::显示擂台()
{
    裁判头像.sprite = nullptr;
    写(裁判名称, {"擂台对决", "Ring duel"});
}
