/*
 * Lets the player raise a school's level with hero shards, or take back what all schools have
 * cost, less a tenth. A row's button does not buy at once: it passes the price and the school to
 * the page, which keeps them and opens a confirmation window. The same window serves the refund,
 * and a flag tells the confirm button which of the two to carry out. On an upgrade the levels
 * change at once, while the shards leave the balance one by one as they fly.
 */
#include "lobby/limit_break.h"

#include "cards/catalogue.h"
#include "engine/random.h"
#include "engine/world.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

namespace {

constexpr int 最高等级 = 10;
constexpr engine::Color 白色, 不足颜色{"#FF3737"};

// The price table is read at the current level, for levels 1 to 9. Other levels give 5; at level
// 10 the row shows MAX instead and its button is off.
int 下一级价格(int level) { return level >= 1 && level < 最高等级 ? 破限价格表[level] : 5; }
// The total spent to reach a level. The clamp keeps the index within 0 to 10, so the table needs
// eleven entries.
int 已投入(int level) { return 破限累计表[std::clamp(level, 0, 最高等级)]; }

} // namespace

VKR_主界面_破限单列::VKR_主界面_破限单列(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    提升等级button.on_click = [this] { 点击了提升自身(); };
}

void VKR_主界面_破限单列::初始化(int 当前等级)
{
    记录当前等级 = 当前等级;
    下一级需要碎片数量 = 下一级价格(当前等级);
    // Level 3 lights the markers 0, 1 and 2.
    for (int i = 0; i < 等级个数.size(); ++i)
        等级个数[i].active = i < 当前等级;
    更新当前购买状态提示();
}

void VKR_主界面_破限单列::更新当前购买状态提示()
{
    bool 满级 = 记录当前等级 >= 最高等级;
    bool 买得起 = 破限小都督->总督调用->玩家当前英灵碎片 >= 下一级需要碎片数量;
    等级text.text = "Lv." + std::to_string(记录当前等级);
    需要碎片数量.text = 满级 ? "MAX" : "*" + std::to_string(下一级需要碎片数量);
    需要碎片数量.color = 满级 || 买得起 ? 白色 : 不足颜色;
    提升等级button.interactable = !满级 && 买得起;
}

void VKR_主界面_破限单列::点击了提升自身()
{
    // Markers count from 0, so the current level is the index of the next one to light. At level
    // 10 there is none left, hence the test.
    if (记录当前等级 < 最高等级)
        破限小都督->消费碎片(等级个数[记录当前等级].world_position(), 下一级需要碎片数量, 自身编号);
}

int VKR_主界面_破限单列::返回当前等级需要数量() { return 下一级价格(记录当前等级); }
void VKR_主界面_破限单列::关闭状态提升按钮() { 提升等级button.interactable = false; }

void VKR_主界面_破限单列::提升一级()
{
    // Takes the level before it is raised: going from 3 to 4 lights marker 3. The price below is
    // then that of the new level.
    start(&VKR_主界面_破限单列::点亮等级, 记录当前等级);
    下一级需要碎片数量 = 下一级价格(++记录当前等级);
}

engine::Routine VKR_主界面_破限单列::点亮等级(int 第几个)
{
    // With a flight time of 1 the first shard lands about now, so the marker lights up as it
    // arrives.
    co_await wait(1);
    engine::Node& marker = 等级个数[第几个];
    marker.active = true;
    等级动画[第几个].restart();
    co_await wait(1);
    特效播放.set_world_position(marker.world_position());
    特效播放.play();
}

VKR_主界面_破限::VKR_主界面_破限(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 破限单例.size(); ++i)
        破限单例[i].自身编号 = i;
    确认窗口.active = false;
    确认窗口.on_click = [this] { 关闭窗口(); };
}

void VKR_主界面_破限::created()
{
    for (int i = 0; i < 破限单例.size(); ++i)
        破限单例[i].流派图片.sprite = 流派标志图片(i);
}

void VKR_主界面_破限::玩家初始化破限情况()
{
    写(是, {"是", "Yes"});
    写(否, {"否", "No"});
    写(任意案件退出, {"--  点击任意部分退出  --", "-- Click anywhere to exit --", 35, 30});
    写(返回90, {"退回\n90%", "return\n90%"});
    // A school without a stored level counts as level 1.
    for (int i = 0; i < 破限单例.size(); ++i) {
        破限单例[i].流派名称.text = 总督调用->名字返回检测->_返回流派名称(i);
        破限单例[i].初始化(总督调用->本局帐号信息.pxdj.get(i, 1));
    }
}

void VKR_主界面_破限::展开窗口(const Words& 标题, const std::string& 内容)
{
    写(破限流派名称提示, 标题);
    提示消费内容.text = 内容;
    提示消费内容.font_size = 双语(25, 20);
    确认窗口.active = true;
    engine::ignore_double_click(确认窗口); // it would buy before the price was read
    展开确定提示.restart();
}

void VKR_主界面_破限::消费碎片(engine::Vec3 _目标点, int 消费数量, int 自身是第几个)
{
    // The marker's place is kept in a node, which the shards read when they take off.
    目标点.set_world_position(_目标点);
    当前按钮是提升 = true;
    英灵碎片.active = true;
    // Price and school are held until the player confirms, as the confirm button brings no values
    // of its own.
    预备消费碎片数量 = 消费数量;
    第几个提升 = 自身是第几个;
    std::string price = std::to_string(消费数量), school = 总督调用->名字返回检测->_返回流派名称(自身是第几个);
    展开窗口({"破限提升", "Break limits", 45, 25},
        双语("是否消耗<size=30><color=#72AFD9>[　　*" + price + "]</color></size>确定提升<size=30><color=#72AFD9>" + school
                + "</color></size>[破限等级]",
            "Consume<size=20><color=#72AFD9>[　　*" + price + "]</color></size> to upgrade <size=20><color=#72AFD9>" + school
                + "</color></size>[Limit Break]"));
}

void VKR_主界面_破限::退回所有投入碎片()
{
    当前按钮是提升 = false;
    英灵碎片.active = false;
    int sum = 0;
    // Adds up what every school has cost according to the levels shown on the rows.
    for (const auto& row : 破限单例)
        sum += 已投入(row.记录当前等级);
    // The loss is rounded down in the player's favour: of 137 shards 13 are lost and 124 come
    // back.
    int loss = sum / 10;
    计算退回碎片 = sum - loss;
    std::string refund = std::to_string(计算退回碎片), lost = std::to_string(loss);
    展开窗口({"破限回退", "Limit Break Rollback", 45, 25},
        双语("退回<size=30><color=#72AFD9>[英灵碎片*" + refund + "]</color></size>\n损失：<size=30><color=#BC3636>" + lost
                + "碎片</color></size>",
            "Refund <size=20><color=#72AFD9>[Hero Fragments *" + refund + "]</color></size>\nLoss: <size=20><color=#BC3636>"
                + lost + " Fragments</color></size>"));
}

void VKR_主界面_破限::确认消耗()
{
    关闭窗口();
    if (当前按钮是提升)
        确认提升();
    else
        确认退回();
}

void VKR_主界面_破限::关闭窗口() { 确认窗口.active = false; }

void VKR_主界面_破限::确认提升()
{
    auto& row = 破限单例[第几个提升];
    // Checked again on confirming, since the balance may have changed while the window was open.
    if (row.记录当前等级 >= 最高等级 || 总督调用->玩家当前英灵碎片 < 预备消费碎片数量)
        return;
    // One routine for each shard, and each takes a single one from the balance, so together they
    // pay the whole price.
    for (int i = 0; i < 预备消费碎片数量; ++i)
        start(&VKR_主界面_破限::飞出碎片, i, 预备消费碎片数量);
    // All rows are locked, as the balance is still falling and would make other levels look
    // affordable. The last shard to land unlocks them.
    for (auto& each : 破限单例)
        each.关闭状态提升按钮();
    auto& levels = 总督调用->本局帐号信息.pxdj;
    // The account's copy is raised by one as well, so that a later 玩家初始化破限情况 shows the new level.
    levels.put(第几个提升, levels.get(第几个提升, 1) + 1);
    row.提升一级();
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_PXTS", engine::List<int>{总督调用->玩家登录账号ID, 第几个提升}));
}

void VKR_主界面_破限::确认退回()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_PXFH", 总督调用->玩家登录账号ID));
    总督调用->英灵碎片增加(计算退回碎片);
    // The refund is set to 0 as it is read, so it has to be credited on the line above first.
    总督调用->本局帐号信息.ljsp -= std::exchange(计算退回碎片, 0); // earned before
    // Schools fall back to level 1, not 0, the same level that the rows are given below.
    总督调用->本局帐号信息.pxdj = engine::List<int>::of(破限单例.size(), 1);
    for (auto& row : 破限单例)
        row.初始化(1);
}

// Each shard leaves the balance as it takes off, and flies to the new level in a curve of its own.
engine::Routine VKR_主界面_破限::飞出碎片(int 第几个, int 总数)
{
    // Spreads the starts over one second: shard 5 of 20 leaves after 0.25 seconds.
    co_await wait(double(第几个) / 总数);
    总督调用->英灵碎片增加(-1);
    auto& shard = 特效创建位置.spawn<engine::Image>("碎片");
    shard.sprite = 道具图片(物品::英灵碎片);
    shard.position = {939, 1765};
    const engine::Vec3 from = shard.world_position(), to = 目标点.world_position();
    const float spread = randomOffsetStrength;
    const engine::Vec3 offset{engine::random(-spread, spread), engine::random(-spread, spread), engine::random(-spread, spread)};
    for (double begun = engine::now(); engine::now() - begun < 飞行时间; co_await end_of_frame()) {
        float t = float(engine::now() - begun) / 飞行时间;
        // The factor 4t(1 - t) is 0 at both ends and 1 halfway, so the random offset bends the
        // path without moving its start or its goal.
        shard.set_world_position(from + (to - from) * t + offset * (4 * t * (1 - t)));
    }
    // The loop ends between two frames, usually a little short of the goal, so the last step is
    // set exactly.
    shard.set_world_position(to);
    co_await wait(0.2);
    shard.remove();
    // Only the last shard to start does this, when the whole price has left the balance; the
    // buttons are then set by the new amount.
    if (第几个 == 总数 - 1)
        for (auto& row : 破限单例)
            row.更新当前购买状态提示();
}
