/*
 * Plays the draw of a referee and puts the result into force. Starting it resets the scene and
 * runs a routine that flips through the twelve animals while the clock hands spin. The routine
 * then settles the number, from the server online or from the saved or fresh draw offline, and
 * looks up its table row. That row supplies the words and the controller method that sets the
 * rules, after which the result fades in.
 */
#include "staging/referee_draw.h"

#include "cards/shop_row.h"
#include "engine/motions.h"
#include "engine/resources.h"
#include "lobby/dipper_items.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "modes/arena_master.h"
#include "modes/referee_offers.h"
#include "net/client.h"
#include "staging/camera.h"
#include "staging/referee_table.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/battle_settings.h"

#include <algorithm>

using engine::tween;

namespace {

// Returns a pointer into the table, or null for an animal that has no row as referee.
const 裁判资料* 查找裁判(int 生肖)
{
    auto it = std::find_if(裁判资料表.begin(), 裁判资料表.end(), [&](const 裁判资料& row) { return row.生肖 == 生肖; });
    return it == 裁判资料表.end() ? nullptr : it;
}

} // namespace

void VKR_00_本局裁判选择控制::created()
{
    active = false;
    engine::set_swing(闹钟震动, 2, 0.08f);
    engine::set_swing(生肖震动, 3, 0.1f);
    using Step = engine::Motion::Step;
    // Linear turns of a full 360 degrees join without a jump when repeated; the minute hand goes
    // round four times as fast as the hour hand.
    时针转动.steps = {{.kind = Step::rotate, .to = {0, 0, -360}, .seconds = 1.2f, .ease = engine::Ease::linear, .loops = -1}};
    分针转动.steps = {{.kind = Step::rotate, .to = {0, 0, -360}, .seconds = 0.3f, .ease = engine::Ease::linear, .loops = -1}};
}

void VKR_00_本局裁判选择控制::开始选择裁判()
{
    写(点击详情text, {"点击详情", "details"});
    写(确认text, {"确认", "OK", 55, 45});
    active = true;
    tween(大底部透明度控制).scale(1.3f, 0.5);
    tween(*选人页面关闭).fade(0, 0.2);
    选人页面关闭->takes_input = false;
    tween(大底部透明度控制).fade(1, 0.2);
    大底部透明度控制.takes_input = true;
    // Clears what the previous draw left behind before the new one begins.
    恢复如初();
    restart(&VKR_00_本局裁判选择控制::开始随机变化);
}

void VKR_00_本局裁判选择控制::恢复如初()
{
    总督调用->擂台恢复到主页状态调用->active = false;
    十二生肖确认角色.material = {};
    后方展示.fill = 0;
    介绍展开.alpha = 0;
    介绍展开.takes_input = false;
    写(几点了text, {"几点啦！～", "What time is it?", 35, 25});
    详细内容展开.alpha = 0;
    介绍展开.state.clear();
    场景位置移动.position = {};
    场景位置移动.rotation = {};
    时针.rotation = 分针.rotation = {20, 0, 0};
}

engine::Routine VKR_00_本局裁判选择控制::开始随机变化()
{
    auto& 音乐 = 总督调用->镜头控制切换->背景音乐;
    音乐.clip = engine::load<engine::AudioClip>("音乐/选择裁判");
    音乐.play();
    for (engine::Motion* 动画 : {&生肖震动, &闹钟震动, &时针转动, &分针转动})
        动画->restart();
    tween(场景位置移动).rotate({0, -23, 0}, 0.5);
    tween(场景位置移动).move_x(-400, 0.5);

    // Two rounds of twelve pictures at 0.15 seconds each take about 3.6 seconds.
    for (int 圈 = 0; 圈 < 2; ++圈) {
        播放界面音效("音效/裁判表旋转");
        for (int 生肖 = 0; 生肖 < 12; ++生肖) {
            十二生肖确认角色.color = {0, 0, 0};
            更换图片(生肖);
            co_await wait(0.15);
        }
    }

    播放界面音效("音效/选中裁判");
    // The endless turns must stop before 启用裁判 turns the same hands to their final angles.
    for (engine::Motion* 动画 : {&生肖震动, &闹钟震动, &时针转动, &分针转动})
        动画->pause();
    // Must come first: the table lookup reads the number that this sets.
    确定本轮裁判();
    总督调用->场景设置->开局常规显示();
    if (const 裁判资料* 资料 = 查找裁判(总督调用->本轮裁判选择编号是几))
        启用裁判(*资料);
    for (auto& 竞技场 : 总督调用->四个斗技场控制_计时等)
        竞技场->设置场景里的裁判形象();
    展示结果();
}

void VKR_00_本局裁判选择控制::更换图片(int 生肖)
{
    十二生肖确认角色.sprite = engine::load<engine::Sprite>("裁判形象/" + std::to_string(生肖));
    十二生肖字.text = 生肖名称[生肖].chinese;
}

void VKR_00_本局裁判选择控制::确定本轮裁判()
{
    auto& 总督 = *总督调用;
    if (总督.是联网()) {
        总督.本轮裁判选择编号是几 = 总督.OL_返回裁判编号;
        return;
    }
    // -1 means not drawn yet. A number already saved is kept, so a resumed match has the same
    // referee.
    if (总督.存档确定了裁判了 == -1)
        总督.存档确定了裁判了 = 抽取裁判();
    const int 裁判 = 总督.本轮裁判选择编号是几 = 总督.存档确定了裁判了;
    总督.裁判模式 = 裁判 == 鼠裁判 ? 对局规则::鼠规则 : 裁判 == 牛裁判 ? 对局规则::牛规则 : 对局规则::无特殊规则;
    if (总督.玩家全局信息存储[1].wjmc.empty()) // a resumed match may have its opponents already
        总督.网络信息传递模块->向服务器发送本局流派使用情况({总督.当前可用流派.begin(), 总督.当前可用流派.end()}, 总督.裁判模式);
}

int VKR_00_本局裁判选择控制::抽取裁判() const
{
    engine::List<int> 候选{鸡裁判};
    if (总督调用->解锁鼠鼠模式)
        候选.add(鼠裁判);
    // The upper bound is excluded, so an unlocked ox joins the candidates in one draw out of five.
    // The rooster is always in the list, which therefore is never empty.
    if (总督调用->解锁牛牛模式 && engine::random(0, 5) == 0)
        候选.add(牛裁判);
    if (总督调用->解锁兔兔模式)
        候选.add(兔裁判);
    int 裁判 = engine::pick(候选);
    int 锁定 = 总督调用->当前道具使用情况[物品::天权];
    // The item stores the wanted referee as 锁定偏移 plus its number: 锁定偏移 + 3 yields 3, whatever was
    // drawn and whatever is unlocked.
    return 锁定 >= 锁定偏移 ? 锁定 - 锁定偏移 : 裁判;
}

void VKR_00_本局裁判选择控制::启用裁判(const 裁判资料& 资料)
{
    tween(时针).rotate(资料.时针角度, 0.2);
    tween(分针).rotate({0, 0, 0}, 0.2);
    更换图片(资料.生肖);
    裁判介绍英文字母修改.text = 资料.英文字母;
    写(字体小字补充修改, 资料.小字);
    写(生肖裁判内容简介, 资料.简介);
    写(详细内容展开, 资料.规则);
    ((*总督调用).*资料.设置规则)();
    if (资料.生肖 == 鼠裁判)
        总督调用->控制按钮模式调用->鼠鼠刷新显示控制->初始化能量状态();
}

void VKR_00_本局裁判选择控制::展示结果()
{
    // Takes away the black that hid the animals during the draw.
    十二生肖确认角色.color = {};
    十二生肖确认角色.material = {"选中"};
    tween(介绍展开).fade(1, 1).delay(0.5);
    介绍展开.takes_input = true;
    tween(后方展示).fill(1, 0.5).delay(0.2);
    写(几点了text, {"本局裁判", "Referee", 35, 35});
}

void VKR_00_本局裁判选择控制::点击详细内容展开()
{
    介绍展开.state = "open";
    // Starting from 0 lets the text fade in anew on every tap.
    详细内容展开.alpha = 0;
    tween(详细内容展开).fade(1, 0.5);
}

void VKR_00_本局裁判选择控制::点击确认按钮() { tween(大底部透明度控制).scale(1, 0.5); }
