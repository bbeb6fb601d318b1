#include "lobby/growth_page.h"

#include "lobby/achievements.h"
#include "lobby/dipper_items.h"
#include "lobby/limit_break.h"
#include "lobby/pets.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

void VKR_主页面_局外控制调用::初始化()
{
    写(宠物text, {"宠物", "Pets"});
    写(道具text, {"道具", "Items"});
    写(成就text, {"成就", "Feats"});
    写(破限text, {"破限", "Limit"});
    for (auto& page : 页面显示关闭控制)
        hide(*page);
}

void VKR_主页面_局外控制调用::点击激活页面几(int 位置几)
{
    if (位置几 == 3 && 总督调用->游戏本局玩家积分 <= 4999) {
        短错误声();
        return 弹出提示(9);
    }
    初始化();
    show(*页面显示关闭控制[位置几], 0.5);
    switch (位置几) {
    case 0: 宠物->玩家初始化宠物情况(); break;
    case 1: 道具->玩家初始化道具情况(); break;
    case 2: 成就->玩家初始化成就情况(); break;
    case 3: 破限->玩家初始化破限情况(); break;
    }
    点击声();
    kill_tweens(*位置旋转);
    tween(*位置旋转).rotate({0, 120}, 0.5);
}
