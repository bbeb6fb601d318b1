/*
 * Handles the press that ends the shop phase. The active state of 隐藏点击UI serves as a lock:
 * enabling the node opens it, an accepted press closes it, and further presses then do nothing.
 */
#include "match/ready_button.h"

#include "cards/shop_row.h"
#include "engine/effects.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

void VKR_03_点击准备好了按住::created()
{
    准备好了音效 = engine::load<engine::AudioClip>("音效/准备好了");
    on_press = [this](engine::Vec2) {
        按钮动效.restart();
        点击了准备好了按钮();
    };
}

// It comes back with the camera's return to the base.
void VKR_03_点击准备好了按住::enabled()
{
    隐藏点击UI.active = true;
    显示等待(false);
}

void VKR_03_点击准备好了按住::显示等待(bool 等待)
{
    state = 等待 ? "waiting" : "";
    旋转小可爱.alpha = 等待 ? 1 : 0;
    蓄力图片.color = {1, 1, 1, 等待 ? 185 / 255.0f : 1};
    等待 ? 等待动效.restart() : 等待动效.stop();
}

void VKR_03_点击准备好了按住::点击了准备好了按钮()
{
    if (!隐藏点击UI.active)
        return; // the round is under way
    // A refused press leaves the lock open, so the player can buy a card and press again.
    if (总督控制调用->鼠模式() && !验证卡牌一是否已购买->已售馨判定) {
        错误声(0.75f);
        return 弹出提示(双语("请先选择一张卡牌", "Pick a card first"));
    }
    播放界面音效(准备好了音效, 0.75f);
    engine::haptic(engine::Tap::medium);
    显示等待(true);
    总督控制调用->玩家点击准备好了();
    隐藏点击UI.active = false;
}
