/*
 * Draws one hero card, sells the hero for shards, and folds the album's explanations. A card keeps
 * the values it was given, and 重新显示 draws from those fields, so they must be filled first. The
 * price field also steers the click: 999 ignores it, 0 or less opens the hero's codex page, and a
 * positive price is paid and leads to 设置为解锁, which fills the card anew.
 */
#include "lobby/album_card.h"

#include "attributes/hero.h"
#include "cards/card.h"
#include "engine/resources.h"
#include "lobby/codex.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <algorithm>

using engine::load;
using engine::Sprite;
using engine::tween;

namespace {

constexpr const char* 有世界观[] = {"弗利帝", "大主教", "机统", "诅咒勇者", "伶", "星月", "克苏鲁之眼", "大比兜之祖"};

constexpr engine::Color 白色, 灰色{"#646464"}, 黑色{0, 0, 0};
constexpr int 没有角色 = 999, 已拥有 = 100;

} // namespace

VKR_角色收集册单例::VKR_角色收集册单例(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    解锁动画.active = false;
    on_click = [this] { 点击了自身(); };
}

void VKR_角色收集册单例::设置卡牌本体(VKR_角色属性总控& 总督调用传递, const std::string& _角色名称, int 角色编号, int 解锁碎片,
    int 当前碎片进度, int 角色最好成绩, int 服务器最高评分, int 正反, int 累计积分, int 显示类型)
{
    总督调用 = 总督调用传递;
    当前角色名称 = _角色名称;
    当前角色名称编号 = 角色编号;
    当前需要解锁碎片 = 解锁碎片;
    当前解锁进度 = 当前碎片进度;
    当前最好成绩 = 角色最好成绩;
    当前服务器最高评分 = 服务器最高评分;
    当前正反 = 正反;
    当前累计积分 = 累计积分;
    当前显示类型 = 显示类型;
    // The album mirrors a left-hand card with scale -1; a second -1 on the texts makes them
    // readable again.
    上方字体翻转.scale = 中间字体反转.scale = {float(正反), 1, 1};
    点击反向设置.rotation = {0, 正反 == 1 ? 0.0f : -180.0f};
    重新显示();
}

void VKR_角色收集册单例::重新显示()
{
    // The album's 更新文字 calls this on all three front-page cards, even on those that got no hero.
    if (当前角色名称.empty())
        return; // never filled
    显示世界观();
    显示角色();
    显示成绩();
    显示价格();
    显示出场条件();
}

void VKR_角色收集册单例::显示世界观()
{
    定义等级.active = std::ranges::find(有世界观, 当前角色名称) != std::end(有世界观);
    定义等级.sprite = load<Sprite>(双语("角色世界观定义等级/2", "角色世界观定义等级/3"));
    定义等级.size = 双语(engine::Vec2{500, 160}, engine::Vec2{600, 200});
}

void VKR_角色收集册单例::显示角色()
{
    // An empty cell has no hero behind its name, so nothing is loaded for price 999.
    const auto* hero = 当前需要解锁碎片 == 没有角色 ? nullptr : load<角色信息>("角色信息/" + 当前角色名称);
    state = !hero ? "blank" : 当前解锁进度 < 已拥有 ? "locked" : "";
    无角色装饰格子.active = !hero;
    角色立绘前.active = 角色立绘.active = 角色黑影.active = 角色背景.active = hero != nullptr;
    if (!hero) {
        角色名称.text = "null";
        return;
    }
    角色立绘.sprite = 角色黑影.sprite = hero->角色形象();
    角色背景.sprite = 英雄形象(当前角色名称 + "后");
    角色立绘前.sprite = 英雄形象(当前角色名称 + "前");
    角色名称.text = 当前显示类型 == 3 ? std::to_string(当前累计积分) : hero->显示名称();
}

void VKR_角色收集册单例::显示成绩()
{
    // A result counts only on an owned hero; place 0 means none, and place 1 also lights the top
    // frame.
    bool 拥有 = 当前解锁进度 >= 已拥有, 有成绩 = 拥有 && 当前最好成绩 != 0;
    角色立绘.color = 拥有 ? 白色 : 灰色;
    角色立绘前.color = 拥有 ? 白色 : 黑色;
    最好成绩.active = 有成绩;
    最好成绩数字.text = std::to_string(当前服务器最高评分);
    有成绩装饰框.active = 有成绩;
    最高成绩毕业框.active = 有成绩 && 当前最好成绩 == 1;
    角色熟练度.text = 有成绩 ? std::to_string(当前最好成绩) : "-";
}

void VKR_角色收集册单例::显示价格()
{
    // Price 30 at progress 0 shows 30; price -1 shows the word for locked; price 0 or progress 100
    // shows nothing.
    需要碎片开关显示.active = 当前解锁进度 != 已拥有 && 当前需要解锁碎片 > 0 && 当前需要解锁碎片 != 没有角色;
    角色碎片数量.text.clear();
    if (需要碎片开关显示.active)
        角色碎片数量.text = std::to_string(当前需要解锁碎片);
    else if (当前解锁进度 != 已拥有 && 当前需要解锁碎片 == -1)
        角色碎片数量.text = 双语("未解锁", "Locked");
    角色碎片数量.state = 需要碎片开关显示.active ? "priced" : "";
}

// The pick deals a hero of no particular school only together with wishes, and one of them never.
void VKR_角色收集册单例::显示出场条件()
{
    const int 玩家积分 = 总督调用->游戏本局玩家积分;
    出场条件.text.clear();
    if (当前解锁进度 < 已拥有 && std::ranges::count(出售角色, 当前角色名称编号) > 0) {
        // Both reasons can apply, so this line ends with a break and the second is appended below
        // it.
        if (int 积分 = VKR_01_玩家角色头像设置::角色开放积分(当前角色名称编号); 玩家积分 < 积分)
            出场条件.text = std::to_string(积分) + 双语("积分后开放\n", " points needed\n");
        if (!是流派(读取角色信息(当前角色名称).VKR_推荐流派代号[0]) && (玩家积分 < 祈愿积分 || 当前角色名称 == "克苏鲁之眼"))
            出场条件.text += 双语("排位中须用", "Ranked: only by ") + std::string(双语(物品名称(物品::玉衡))) + 双语("锁定", "");
    }
    出场条件.active = !出场条件.text.empty();
}

void VKR_角色收集册单例::点击了自身()
{
    if (当前需要解锁碎片 == 没有角色)
        return;
    if (当前需要解锁碎片 <= 0)
        return 总督调用->图鉴面板调用->点击显示角色图鉴面板(当前角色名称编号);
    if (总督调用->玩家当前英灵碎片 < 当前需要解锁碎片) {
        错误声();
        return 弹出提示(提示语::碎片不足);
    }
    解锁动画.active = true;
    解锁动态.restart();
    总督调用->头像框选择状态恢复调用->获得角色(当前角色名称编号);
    总督调用->英灵碎片增加(-std::exchange(当前需要解锁碎片, 0)); // a second click must not pay again
    // The number is passed along because the card may hold another hero when the routine wakes.
    start(&VKR_角色收集册单例::设置为解锁, 当前角色名称编号);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_HDJS", engine::List<int>{总督调用->玩家登录账号ID, 当前角色名称编号}));
}

engine::Routine VKR_角色收集册单例::设置为解锁(int 角色)
{
    播放第二讲解("配音/角色解锁");
    co_await wait(0.8);
    解锁动画.active = false;
    // Paying alone does not open a hero: one still on the ban list shows as locked with price -1,
    // and the message names the points it needs.
    bool 已开放 = !总督调用->当前禁用角色编号.contains(角色);
    if (当前角色名称编号 == 角色) { // the page may have been turned
        设置卡牌本体(*总督调用, 当前角色名称, 角色, 已开放 ? 0 : -1, 已开放 ? 已拥有 : 0, 当前最好成绩, 当前服务器最高评分,
            当前正反, 当前累计积分, 当前显示类型);
        动态.restart();
    }
    播放界面音效("音效/角色解锁");
    const std::string& 英雄 = 总督调用->玩家可以选择角色名称[角色];
    const std::string 名称 = "<color=#FFE060>" + 英雄 + "</color>";
    const std::string 英文名称 = "<color=#FFE060>" + 读取角色信息(英雄).显示名称() + "</color>";
    const std::string 积分 = std::to_string(VKR_01_玩家角色头像设置::角色开放积分(角色));
    弹出提示(已开放 ? 附英文("成功解锁" + 名称 + "！", "Unlocked " + 英文名称 + "!")
                    : 双语("已拥有" + 名称 + "，" + 积分 + "积分后开放", "Yours from " + 积分 + " points: " + 英文名称));
}

VKR_00_主页面角色相册详情控制::VKR_00_主页面角色相册详情控制(engine::Node* parent, std::string name)
    : Node(parent, std::move(name))
{
    展开动态变化.alpha = 内容隐藏显示.alpha = 0;
    展开动态变化.takes_input = false;
    按钮.on_click = [this] { 点击详情展开判定(); };
}

void VKR_00_主页面角色相册详情控制::点击详情展开判定()
{
    if (当前详情开闭状态) {
        点击声();
        return 翻页强制进入隐藏();
    }
    播放界面音效("音效/显示详情");
    当前详情开闭状态 = true;
    写(提示内容变化, {"隐藏", "Hide", 35, 25});
    tween(内容隐藏显示).fade(1, 0.7);
    show(展开动态变化, 0.5);
    溶解到(0.555f);
}

void VKR_00_主页面角色相册详情控制::翻页强制进入隐藏()
{
    // Written even when the panel is already shut, so that a change of language reaches the label.
    写(提示内容变化, {"详情", "details", 35, 25});
    if (!std::exchange(当前详情开闭状态, false))
        return;
    tween(内容隐藏显示).fade(0, 0.5);
    hide(展开动态变化, 0.5);
    溶解到(0);
}

void VKR_00_主页面角色相册详情控制::溶解到(float 程度)
{
    // Takes 0.5 s, as the panel's own show and hide do, so both end together.
    tween(展开动态变化).value(&展开动态变化.material.value("溶解"), 程度, 0.5).ease(engine::Ease::linear);
}
