/*
 * Drives two shop extras: an energy gauge that pays for refreshes, and an offer of gold for a
 * forced change of hero. The gauge changes through 设置能量数值, which updates the number, the state and
 * the ring together. The offer opens with 点击展开效果 and ends with 点击按钮选择结束, and both go through 初始化
 * so that no earlier animation runs on.
 */
#include "modes/referee_offers.h"

#include "cards/dealer.h"
#include "engine/resources.h"
#include "match/controller.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

constexpr Words 变化宣言{
    "【猪肖裁】：对你释放角色<color=#FFC31A>【变化】</color> ", "The Pig casts <color=#FFC31A>[Change]</color> on your hero"};
constexpr int 变化金币 = 200; // paid for accepting, taken for refusing

} // namespace

void VKR_鼠鼠模式刷新控制::created()
{
    on_click = [this] { 总督调用->玩家卡牌数据调用->鼠鼠模式点击刷新(); };
}

void VKR_鼠鼠模式刷新控制::初始化能量状态()
{
    能量旋转条.fill = 0;
    刷新能量值 = 0;
    // Added to the zero above, this gives exactly one refresh at the start.
    设置能量数值(6);
}

void VKR_鼠鼠模式刷新控制::设置能量数值(int 数量)
{
    刷新能量值 += 数量;
    刷新能量信息.text = std::to_string(刷新能量值);
    state = 刷新能量值 < 刷新消耗 ? "short" : "";
    int 余数 = 刷新能量值 % 刷新消耗;
    engine::kill_tweens(能量旋转条);
    // From 4, adding 3 gives 7 and a remainder of 1, so the ring restarts from empty and fills to
    // 1/6. A negative 数量 never passes this test, which is why 点击刷新 empties the ring itself.
    if (余数 <= 数量) // it has passed a whole refresh
        能量旋转条.fill = 0;
    tween(能量旋转条).fill(float(余数) / 刷新消耗, 0.5);
}

void VKR_鼠鼠模式刷新控制::点击刷新()
{
    播放场景音效("音效/鼠鼠刷新", 0.5f);
    动画.restart();
    能量旋转条.fill = 0;
    刷新动画.restart();
    设置能量数值(-刷新消耗);
    外圈圈动画.restart();
}

void VKR_01_猪猪模式变化选择按钮::created()
{
    猪裁判.data = engine::load<engine::SkeletonData>("裁判/" + std::to_string(::猪裁判));
    using Step = engine::Motion::Step;
    底部颜色变化.steps = {
        {.kind = Step::tint, .from = {1, 0.77f, 0.18f}, .to = {1, 0.35f, 0.21f}, .seconds = 0.8f, .loops = -1, .yoyo = true}};
    接受按钮.on_click = [this] { 点击按钮选择结束(1); };
    拒绝按钮.on_click = [this] { 点击按钮选择结束(2); };
    active = false;
}

void VKR_01_猪猪模式变化选择按钮::初始化()
{
    engine::kill_tweens(长黑影);
    长黑影.size = {2000, 500};
    engine::hide(按钮显示关闭);
    猪裁判.play("JieDuan01", false);
    engine::kill_tweens(文字内容);
    文字内容.text.clear();
    底部颜色变化.pause();
}

void VKR_01_猪猪模式变化选择按钮::点击展开效果()
{
    active = 总督调用->变化待选 = true;
    展开声();
    // This must come before the tweens below, since it kills those on the shadow and the text.
    初始化();
    tween(长黑影).resize({3400, 500}, 0.5);
    tween(按钮显示关闭).fade(1, 0.5).delay(0.5);
    按钮显示关闭.takes_input = true;
    当前金币.text = std::to_string(总督调用->玩家卡牌数据调用->玩家金币());
    猪裁判.play("JieDuan03", true);
    火山.restart();
    展开动画.restart();
    tween(文字内容).type(双语(变化宣言), 0.5);
    底部颜色变化.restart();
}

void VKR_01_猪猪模式变化选择按钮::点击按钮选择结束(int 选择)
{
    关闭声();
    初始化();
    active = 总督调用->变化待选 = false;
    if (选择 == 1) {
        总督调用->设置接受猪猪模式角色变化();
        总督调用->玩家卡牌数据调用->刷新金币和利息(变化金币, true);
    } else if (选择 == 2) {
        总督调用->玩家卡牌数据调用->刷新金币和利息(-变化金币, true);
    }
}
