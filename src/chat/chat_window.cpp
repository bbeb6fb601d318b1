/*
 * Runs the chat window: it sends the player's words, emotes and hero ratings and shows lines from
 * everybody. The three ways of sending share one cooldown, pass the line to the network and show
 * it locally through 显示自己的话. Own and foreign lines then meet in 输入内容调用, which spawns a bubble in a
 * ring of 20 and updates the line over the match and the four-line summary. Scrolling by hand
 * holds back the jump to the bottom for other players' lines, but not for the player's own.
 */
#include "chat/chat_window.h"

#include "attributes/hero.h"
#include "chat/chat_bubble.h"
#include "chat/emotes.h"
#include "chat/text_filter.h"
#include "match/controller.h"
#include "net/client.h"
#include "net/room.h"
#include "net/typed_text.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

constexpr const char* 测试房间口令[] = {"晴川远帆", "松风竹影", "碧水长天"};
constexpr const char* 重置房间口令[] = {"星河夜渡", "晚霞归舟", "秋山红叶", "wmzd"};
constexpr const char* 强制开始口令[] = {"春雨新芽"};

// The whole line must equal a command; one that stands inside a longer sentence is ordinary chat.
template <std::size_t N>
bool 是(const std::string& text, const char* const (&words)[N])
{
    return std::find(std::begin(words), std::end(words), text) != std::end(words);
}

constexpr engine::Vec3 收起{0, 0.1f, 0}, 展开{1, 1, 1};

} // namespace

VKR_00_聊天窗口角色卡牌单例::VKR_00_聊天窗口角色卡牌单例(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    on_click = [this] { 点击自身(); };
}

void VKR_00_聊天窗口角色卡牌单例::设置角色属性()
{
    // The same position indexes the hero names and the ratings, so both lists must keep the same
    // order. The window's constructor hands out the positions.
    const auto& controller = *聊天窗口调用->总督调用;
    const 角色信息& hero = 读取角色信息(controller.玩家可以选择角色名称[当前自身位置]);
    设置角色点击名称.text = hero.显示名称();
    设置角色图片.sprite = hero.角色形象();
    设置角色当前积分.text = std::to_string(controller.本局帐号信息.jszhcj.get(当前自身位置));
}

void VKR_00_聊天窗口角色卡牌单例::点击自身() { 聊天窗口调用->点击发送卡牌信息(当前自身位置); }

聊天窗口脚本控制::聊天窗口脚本控制(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    hide(*this);
    表情窗口.scale = 英魂分享窗口.scale = 收起;
    // Handlers pass 1 to 16, and 点击发送表情包 takes the 1 off again to index the phrase table.
    for (int i = 0; i < 表情text.size(); ++i)
        表情text[i].on_click = [this, i] { 点击发送表情包(i + 1); };
    for (int i = 0; i < 所有单例.size(); ++i)
        所有单例[i].当前自身位置 = i;
    滚动条.on_change = [this](float) { 玩家滑动信息(); };
}

void 聊天窗口脚本控制::created()
{
    发送按钮倒计时.fill = 0;
    输入框.limit = 聊天框字数;
    each_frame(&聊天窗口脚本控制::显示输入状态);
}

void 聊天窗口脚本控制::显示输入状态()
{
    输入提示.active = 输入框.text.empty();
    // Checked on each frame, so one of the two return buttons is active and the other is not,
    // whoever switched the match's button.
    大厅返回按钮.active = !局内对战button返回.active;
}

void 聊天窗口脚本控制::点击发送信息()
{
    关闭展开页面();
    std::string line = 输入框.text;
    // Leaving here starts no cooldown and keeps the typed text in the field.
    if (看不见(line))
        return;
    判断特殊符号 = 输入文字检测::包含禁用词判定(line);
    if (判断特殊符号)
        弹出提示(提示语::禁止发送);
    // The cooldown also starts for a line that is refused below or turns out to be a command.
    发送信息限制时间();
    if (engine::utf16_length(line) > 最长聊天) {
        弹出提示(提示语::输入过长);
        判断特殊符号 = true;
    }
    // The command test stands first, so it runs even for a refused line. A line that was a command
    // is not sent as chat.
    if (!执行口令(line) && !判断特殊符号) {
        网络信息传输->像服务器发送聊天内容(line);
        显示自己的话(原样显示(line), "", -1);
    }
    输入框.text.clear();
}

// Some lines are commands for the online room; those that touch other players need a right that the server grants.
bool 聊天窗口脚本控制::执行口令(const std::string& 内容)
{
    if (是(内容, 测试房间口令)) {
        弹出提示("Test the activation of online functionality");
        if (!总督调用->是联网()) { // one room at a time
            大厅返回按钮.click();  // the room's panel takes the chat room's place
            测试房间->初始化();
        }
        // Also true when a room is already open, so the command's words do not go out as chat.
        return true;
    }
    // Without the right, the remaining commands count as ordinary words and are sent as such.
    if (!总督调用->聊天管理员)
        return false;
    if (是(内容, 重置房间口令)) {
        弹出提示(双语("OL_房间重制[慎用！]", "All rooms are closed [use with care!]"));
        网络信息传输->统一发送消息格式(制作消息("OL_QKFJ", std::string()), false);
        return true;
    }
    if (是(内容, 强制开始口令)) {
        弹出提示(双语("强制开始[慎用！]", "Forced start [use with care!]"));
        测试房间->玩家点击确认();
        return true;
    }
    return false;
}

void 聊天窗口脚本控制::点击发送表情包(int 几)
{
    // The send button's flag is the cooldown for emotes and cards too, as their own buttons are
    // not locked.
    if (!发送按钮.interactable)
        return;
    发送信息限制时间();
    关闭展开页面();
    网络信息传输->像服务器发送聊天内容(表情短语表[几 - 1].chinese);
    显示自己的话(表情短语表[几 - 1].chinese, "", -1);
    输入框.text.clear();
}

void 聊天窗口脚本控制::点击发送卡牌信息(int 角色几)
{
    if (!发送按钮.interactable)
        return;
    发送信息限制时间();
    关闭展开页面();
    const std::string& hero = 总督调用->玩家可以选择角色名称[角色几];
    int rating = 总督调用->本局帐号信息.jszhcj.get(角色几);
    网络信息传输->像服务器发送分享角色卡牌内容(hero, rating);
    显示自己的话("", hero, rating);
    输入框.text.clear();
}

void 聊天窗口脚本控制::显示自己的话(const std::string& 内容, const std::string& 角色名称, int 评分)
{
    const 账号信息& account = 总督调用->本局帐号信息;
    玩家输入聊天信息(总督调用->游戏本局玩家名称, account.wjtx, 内容, account.jf, account.txk, 角色名称, 评分);
}

void 聊天窗口脚本控制::发送信息限制时间()
{
    发送按钮.interactable = false;
    发送按钮倒计时.fill = 0;
    // The ring fills evenly for five seconds, and only its end unlocks sending.
    tween(发送按钮倒计时).fill(1, 5).ease(engine::Ease::linear).then([this] {
        发送按钮.interactable = true;
        发送按钮倒计时.fill = 0;
    });
}

void 聊天窗口脚本控制::点击表情包() { 切换窗口(表情窗口, 英魂分享窗口); }

void 聊天窗口脚本控制::点击卡牌分享()
{
    // Filled again on each click, so the cards show the current ratings.
    for (auto& card : 所有单例)
        card.设置角色属性();
    切换窗口(英魂分享窗口, 表情窗口);
}

void 聊天窗口脚本控制::切换窗口(engine::ScrollView& 窗口, engine::ScrollView& 另一个)
{
    tween(另一个).scale(收起, 0.15);
    // Stops a running tween before the scale is read. A panel caught halfway has x below 1 and
    // therefore opens, even if it was just closing.
    kill_tweens(窗口);
    if (窗口.scale.x < 1) {
        tween(窗口).scale(展开, 0.3);
        窗口.vertical = 1;
    } else {
        tween(窗口).scale(收起, 0.3);
    }
}

void 聊天窗口脚本控制::关闭展开页面()
{
    for (engine::ScrollView* panel : {&表情窗口, &英魂分享窗口})
        tween(*panel).scale(收起, 0.15);
}

void 聊天窗口脚本控制::玩家输入聊天信息(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容, int 排位积分,
    int 头像框, const std::string& 角色卡牌名称, int 角色卡牌积分)
{
    输入内容调用(玩家名字, 玩家头像, 信息内容, 排位积分, 头像框, true, 角色卡牌名称, 角色卡牌积分);
    start(&聊天窗口脚本控制::帧末滚到最下方);
}

void 聊天窗口脚本控制::有其他玩家输入聊天信息(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容,
    int 排位积分, int 头像框, const std::string& 角色卡牌名称, int 角色卡牌积分)
{
    输入内容调用(玩家名字, 玩家头像, 信息内容, 排位积分, 头像框, false, 角色卡牌名称, 角色卡牌积分);
    // While the player has scrolled within the last 2.5 seconds, a foreign line leaves the view
    // where it is.
    if (!判断是否玩家在滑动聊天信息)
        start(&聊天窗口脚本控制::帧末滚到最下方);
}

void 聊天窗口脚本控制::输入内容调用(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容, int 排位积分,
    int 头像框, bool 本地, const std::string& 角色卡牌名称, int 角色卡牌积分)
{
    // The counter runs on and the remainder picks the slot: the 21st line has count 20, lands in
    // slot 0 and removes the oldest bubble.
    数字 = 展开保留数字++ % 展开聊天窗口保留控制.size();
    auto*& bubble = 展开聊天窗口保留控制[数字];
    if (bubble)
        bubble->remove();
    bubble = &滚动条.content.spawn<聊天窗口内容脚本>(本地 ? "本地玩家聊天" : "其他玩家聊天");
    bubble->设置聊天内容及数据(玩家名字, 玩家头像, 信息内容, 排位积分, 头像框, 本地, 角色卡牌名称, 角色卡牌积分);

    空白提示.active = false;

    const Words* 表情 = 查找表情(信息内容);
    const std::string 内容 = 角色卡牌积分 >= 0 ? 附英文("我的[<color=#FF676B>" + 角色卡牌名称 + "</color>]评分",
                                 "My rating for <color=#FF676B>" + 读取角色信息(角色卡牌名称).显示名称() + "</color>")
        : 表情                                 ? 双语(*表情)
                                               : 信息内容;
    局内对战普通窗口(玩家名字, 内容);
    普通聊天窗口信息更新(玩家名字, 内容);
}

void 聊天窗口脚本控制::局内对战普通窗口(const std::string& 名字, const std::string& 内容)
{
    局内聊天小窗口内容添加->text = 名字 + ":" + 内容;
}

void 聊天窗口脚本控制::普通聊天窗口信息更新(const std::string& 名字, const std::string& 内容)
{
    // Once four lines are held, the oldest is rotated to the end and overwritten. For the fifth
    // line the count is 4, and min(4, 3) writes entry 3.
    if (输入内容总数 >= 聊天内容缩写.size())
        std::rotate(聊天内容缩写.begin(), 聊天内容缩写.begin() + 1, 聊天内容缩写.end());
    聊天内容缩写[std::min(输入内容总数++, 聊天内容缩写.size() - 1)] = 名字 + ":" + 内容 + "\n";
    普通聊天内容增加->text.clear();
    for (const std::string& line : 聊天内容缩写)
        普通聊天内容增加->text += line;
}

// Restarting makes each movement begin the 2.5 seconds anew, so the flag falls only after the list
// has been still that long.
void 聊天窗口脚本控制::玩家滑动信息() { restart(&聊天窗口脚本控制::等待滑动结束); }

engine::Routine 聊天窗口脚本控制::等待滑动结束()
{
    判断是否玩家在滑动聊天信息 = true;
    co_await wait(2.5);
    判断是否玩家在滑动聊天信息 = false;
}

engine::Routine 聊天窗口脚本控制::帧末滚到最下方()
{
    co_await end_of_frame();
    设置到最下方();
}

void 聊天窗口脚本控制::设置到最下方() { 滚动条.vertical = 0; }

void 聊天窗口脚本控制::战斗内点击显示聊天窗口()
{
    网络信息传输->像服务器获取最近聊天();
    设置到最下方();
    局内对战button返回.active = true;
    position = {445, 100, -460};
    show(*this, 0.5);
}

void 聊天窗口脚本控制::战斗内点击聊天窗口关闭()
{
    hide(*this, 0.5);
    关闭展开页面();
}

void 聊天窗口脚本控制::聊天窗口清0()
{
    // Counters and contents must be reset together: a count left at 4 or more would put the next
    // summary line last, behind three empty ones.
    输入内容总数 = 展开保留数字 = 0;
    聊天内容缩写 = {};
    普通聊天内容增加->text.clear();
    空白提示.active = true;
    for (auto*& bubble : 展开聊天窗口保留控制)
        if (bubble) {
            bubble->remove();
            // An emptied slot must be null, or 输入内容调用 would remove the same bubble again when the
            // ring comes round.
            bubble = nullptr;
        }
}
