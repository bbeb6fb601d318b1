/*
 * Draws one player's entry from his record and remembers whose it is. 更新简化面板数据信息 has to run
 * whenever an entry changes hands, because the bar's search and the bot's wait rely on the slot it
 * stores. For a bot, a routine waits, has the match controller do the shopping and then marks the
 * entry as ready.
 */
#include "hud/standings_entry.h"

#include "engine/random.h"
#include "engine/resources.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::load;
using engine::Sprite;

constexpr float 满格生命 = 50;

void VKR_匹配对手栏角色button::created()
{
    连胜连败提示.active = false;
    角色阵亡显示.active = false;
    不败旗帜image.active = false;
    死士徽章image.active = false;
    小手.active = false;
    对战时关闭显示提示UI();
    对手标记.active = false;
    弹出小聊天窗.rewind();
}

void VKR_匹配对手栏角色button::更新简化面板数据信息(const 对局匹配数据字典& 匹配字典, int 是玩家几数据, bool 是分身)
{
    当前是玩家几头像 = 是玩家几数据;
    是玩家判定外部.active = 是玩家自身判定.active = 是玩家几数据 == 0;
    排序框框.state = 是玩家几数据 == 0 ? "own" : "";
    是玩家几数据 == 0 ? 自身高亮.play() : 自身高亮.pause();
    显示状态标记(匹配字典.玩家状态编号);
    玩家游戏名称.text = 匹配字典.当前玩家名称;
    // Entries are reused, so the tint and state of a clone must be cleared for the next player.
    角色头像.color = {};
    角色头像.state = 是分身 ? "clone" : "";
    // The remaining figures sit under 非死亡展示, which is hidden for a player who is out, so they need
    // no update.
    if (匹配字典.出局排名第几 >= 1) {
        显示阵亡(匹配字典);
        return;
    }

    角色阵亡显示.active = false;
    非死亡展示.active = true;
    if (是分身) {
        玩家游戏名称.text = 双语("(分身)", "(Clone) ") + 匹配字典.当前玩家名称;
        角色头像.color = {0, 155 / 255.0f, 1};
    }
    // Shown from five in a row: 5 gives 连胜, -5 gives 连败, 4 gives nothing.
    连胜连败提示.active = std::abs(匹配字典.当前连胜状态) > 4;
    连胜连败提示.material.name = 匹配字典.当前连胜状态 > 0 ? "连胜" : "连败";
    玩家等级.text = "LV." + std::to_string(匹配字典.玩家当前等级);
    金币.text = std::to_string(匹配字典.当前玩家金币);
    攻击伤害.text = std::to_string(匹配字典.当前玩家攻击力);
    选择角色头像.sprite = 英雄头像(匹配字典.当前角色名称);
    角色头像.sprite = 头像图片(匹配字典.玩家头像编号);
    玩家头像框.sprite = 头像框图片(匹配字典.玩家头像框编号);
    显示生命(匹配字典.当前玩家生命值);
}

void VKR_匹配对手栏角色button::显示生命(int 生命值)
{
    // 25 lives fill half of the bar.
    tween(排序框框).fill(float(生命值) / 满格生命, 0.2);
    排序数字.text = std::to_string(生命值);
}

void VKR_匹配对手栏角色button::显示状态标记(int 玩家状态编号)
{
    if (玩家状态编号 == 0) {
        不败旗帜image.active = false;
        死士徽章image.active = false;
    } else if (玩家状态编号 == 1) {
        不败旗帜image.active = true;
    } else if (玩家状态编号 == 2) {
        死士徽章image.active = true;
    }
}

void VKR_匹配对手栏角色button::显示阵亡(const 对局匹配数据字典& 匹配字典)
{
    非死亡展示.active = false;
    显示当前排名(匹配字典.出局排名第几);
}

void VKR_匹配对手栏角色button::仅更新头像金币数据(int 当前金币) { 金币.text = std::to_string(当前金币); }

void VKR_匹配对手栏角色button::显示当前排名(int 排名几)
{
    对战时关闭显示提示UI();
    角色阵亡显示.设置排名数字并展示(排名几);
    排序数字.text = "R ";
}

void VKR_匹配对手栏角色button::显示聊天小表情状态(int 状态几)
{
    // In the order of 小表情. 无表情 has no picture here and must return before the array is read.
    static constexpr std::string_view 表情[] = {"表情包/嗯？", "表情包/嘿嘿", "表情包/呜呜呜～～"};
    小手.active = 状态几 == 胜利表情;
    if (状态几 == 无表情) {
        弹出小聊天窗.rewind();
        小手展开.rewind();
        return;
    }
    表情图片.sprite = load<Sprite>(表情[状态几]);
    弹出小聊天窗.restart();
    if (状态几 == 胜利表情)
        小手展开.restart();
}

void VKR_匹配对手栏角色button::玩家主动点击了显示() { 头像弹跳.restart(); }

void VKR_匹配对手栏角色button::对战时关闭显示提示UI()
{
    战斗准备中.active = false;
    完成布局or对战胜利.active = false;
    损失血量显示text.active = false;
}

void VKR_匹配对手栏角色button::设置为战斗or准备中()
{
    对战时关闭显示提示UI();
    战斗准备中.active = true;
}

void VKR_匹配对手栏角色button::设置自身为完成布局或对战胜利()
{
    stop(&VKR_匹配对手栏角色button::延迟准备效果);
    对战时关闭显示提示UI();
    完成布局or对战胜利.active = true;
}

void VKR_匹配对手栏角色button::设置自身为损失血量(int 损失血量)
{
    对战时关闭显示提示UI();
    损失血量显示text.active = true;
    损失血量显示text.text = "-" + std::to_string(损失血量);
}

void VKR_匹配对手栏角色button::延迟准备模仿玩家()
{
    // In the other modes no wait starts, and the entry keeps the marks it has.
    if (总督调用->擂台比赛模式 == 普通对局)
        start(&VKR_匹配对手栏角色button::延迟准备效果);
}

engine::Routine VKR_匹配对手栏角色button::延迟准备效果()
{
    auto& 已布局 = 总督调用->获取随机名称->已布局;
    // Stays false until the shopping is done, which lets a resumed match tell who still has to
    // shop.
    已布局[当前是玩家几头像] = false;
    设置为战斗or准备中();
    co_await wait(double(engine::random(1.5f, 7.0f)));
    // The entry may have been given to somebody else meanwhile.
    if (当前是玩家几头像 == 0 || 总督调用->是联网玩家(当前是玩家几头像))
        co_return;
    if (!总督调用->是联网()) // in a room they shop when the round starts, from the pool that all devices agree on
        总督调用->玩家及AI消费判定执行(当前是玩家几头像); // redraws the entry
    已布局[当前是玩家几头像] = true;
    // Last, because it stops this very routine.
    设置自身为完成布局或对战胜利();
}

void VKR_01_玩家血量变化显示::created() { 血量图片.active = false; }

void VKR_01_玩家血量变化显示::血量变化控制(int 血量变化)
{
    血量图片.active = true;
    弹出.restart();
    // A loss brings its own minus sign, so only gains get a sign added; 0 counts with the losses.
    掉血text.text = (血量变化 >= 1 ? "+" : "") + std::to_string(血量变化);
    血量图片.sprite = load<Sprite>(血量变化 >= 1 ? "图标/爱心" : "图标/碎心");
    // A second change within the 3 seconds gets its full time instead of being hidden by the first
    // one's timer.
    restart(&VKR_01_玩家血量变化显示::延迟隐藏);
}

engine::Routine VKR_01_玩家血量变化显示::延迟隐藏()
{
    co_await wait(3);
    血量图片.active = false;
}

void VKR_UI_结算动效::设置排名数字并展示(int 排名第几)
{
    state = 排名第几 == 1 ? "winner" : "";
    active = true;
    弹出.restart();
    排名次序.text = std::to_string(排名第几);
}
