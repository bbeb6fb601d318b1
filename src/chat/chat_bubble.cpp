/*
 * Fills one chat bubble from a single call. The message is written as plain text first, then a
 * shared card or an emote may replace it and set `state`; for ordinary words `state` stays empty.
 * Rank, portrait and frame are set in the same way for all three kinds.
 */
#include "chat/chat_bubble.h"

#include "attributes/hero.h"
#include "chat/emotes.h"
#include "engine/resources.h"
#include "match/shared_tables.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <algorithm>

using engine::load;
using engine::Sprite;

namespace {

int 评分档(int 积分) { return 积分 >= 100 ? 3 : 积分 > 50 ? 2 : 积分 > 0 ? 1 : 0; }

} // namespace

void 聊天窗口内容脚本::设置聊天内容及数据(const std::string& 玩家名字导入, int 玩家头像导入, const std::string& 信息内容导入,
    int 排位积分导入, int 头像框, bool 本地, const std::string& 分享卡牌角色名称, int 分享卡牌角色积分)
{
    玩家名字.text = 玩家名字导入;
    玩家输入内容.text = 信息内容导入;
    // The name comes from another player's device: only a real hero's goes into rich text and picture paths.
    const bool 是分享 = 分享卡牌角色积分 >= 0 && std::ranges::count(可选角色, 分享卡牌角色名称) > 0;
    分享卡牌显示关闭.active = 是分享;
    表情图片.active = false;
    state.clear();
    if (是分享)
        显示分享卡牌(分享卡牌角色名称, 分享卡牌角色积分);
    else
        显示表情(信息内容导入, 本地);

    // Scores under 2000 are caught first, since 500 / 1000 - 1 would give -1. 2000 gives 1, 3500
    // gives 2, and 8000 or more stays at 7.
    判断等级 = 排位积分导入 < 2000 ? 0 : std::min(排位积分导入 / 1000 - 1, 7);
    玩家积分等级.sprite = load<Sprite>(排位积分导入 <= -1000 ? "段位/小星级" : "段位/" + std::to_string(判断等级));
    玩家头像.sprite = 头像图片(玩家头像导入);
    玩家头像框.sprite = 头像框图片(头像框);
}

void 聊天窗口内容脚本::显示分享卡牌(const std::string& 角色名称, int 积分)
{
    state = "share";
    const std::string english = 读取角色信息(角色名称).角色名称多语种.get(0);
    玩家输入内容.text =
        双语("我的[<color=#FF676B>" + 角色名称 + "</color>]评分", "My rating for [<color=#FF676B>" + english + "</color>]");
    分享角色卡牌评分.text = std::to_string(积分);
    分享角色卡牌图片.sprite = 英雄形象(角色名称);
    分享角色卡牌图片.material.name = "评分" + std::to_string(评分档(积分));
}

void 聊天窗口内容脚本::显示表情(const std::string& 内容, bool 本地)
{
    // Only a phrase from the table gets past this, so other text never becomes part of a picture
    // path.
    const Words* phrase = 查找表情(内容);
    if (!phrase)
        return;
    state = "emote";
    表情图片.active = true;
    表情图片.sprite = load<Sprite>("表情包/" + 内容);
    表情动画.restart();
    // Counted on the Chinese phrase, whichever language is shown. "你好" counts 2, so a local bubble
    // puts the text at x 285 and the backing, 330 wide, at x 50.
    float length = float(engine::utf16_length(内容));
    玩家输入内容.position = {(本地 ? 335 : 470) - 25 * length, 0};
    深色底.position = {本地 ? 72 - 11 * length : 11 * length - 192, -22};
    深色底.size = {50 * length + 230, 100};
    写(玩家输入内容, *phrase);
    if (玩家输入内容.text == "Great~")
        玩家输入内容.position = {185, 0};
}
