/*
 * Translates whole Chinese captions into English through a fixed table. 场景文字 looks a caption up
 * only when the current language is English, and gives the caption back unchanged when the
 * language is Chinese or the table has no entry for it. A caption without a translation thus still
 * shows, in Chinese. The table is constant and local to this source file, so a new caption needs
 * nothing but a new pair in it.
 */
#include "ui_text/language.h"

#include <map>

namespace {

// Keys must match the caption to the byte, with its line breaks, spaces, punctuation and colour
// tags: "8\n回合" is found, "8回合" is not. Where a key has line breaks, its English has as many, so
// the text keeps its number of lines even if the order turns, as in "Round\n8". Several keys may
// share one translation, such as 数据统计 and 统计 for "Stats", so English can't be traced back to a
// key. A key can stand only once; a second pair with it would not add an entry.
const std::map<std::string, const char*, std::less<>> 英文{{"连击", "Combo"}, {"卡牌界面", "Cards"}, {"数据统计", "Stats"},
    {"攻击", "ATK"}, {"攻速", "Speed"}, {"暴击", "Crit"}, {"闪避", "Dodge"}, {"被动", "Passive"}, {"大招", "Ult"},
    {"8\n回合", "Round\n8"}, {"10\n回合", "Round\n10"}, {"13\n回合", "Round\n13"}, {"15\n回合", "Round\n15"}, {"你", "You"},
    {"训练", "Fun"}, {"不计算积分", "No point counting"}, {"全角色，全流派，全裁判", "All Chars, Styles, Refs"},
    {"排位赛", "Ranked"}, {"开始", "Start"}, {"今日擂主", "Tdy Champ"}, {"挑战擂主？", "Challenge?"}, {"签到", "Sign in"},
    {"更新公告", "Update"}, {"聊天", "Chat"}, {"近期表现", "Battles"}, {"社区", "Forum"},
    {"点击任意处进入游戏", "Tap anywhere to start"}, {"进入游戏", "Enter"}, {"手机登录", "Phone login"}, {"账号注册", "Register"},
    {"商店账号登录", "Store account"}, {"图鉴", "Codex"}, {"统计", "Stats"}, {"提示", "Hints"}, {"设置", "Options"},
    {"选", "Pick"}, {"装备", "Gear"}, {"遗物", "Relics"}, {"返回主页", "Home"}, {"挑战擂主", "Challenge"},
    {"首次\n第一", "First\nwin"}, {"利息", "Interest"}, {"刷新", "Refresh"}, {"随机", "Random"}, {"锁定", "Lock"},
    {"准备就绪", "Ready"}, {"售罄", "Sold out"}, {"等级", "Lv"}, {"玩家", "Player"}, {"胜/败", "W/L"}, {"战况", "Streak"},
    {"经济", "Economy"}, {"命轮", "Fate"}, {"破限", "Break"}, {"主力流派", "Builds"}, {"祈福", "Wish"},
    {"角色命轮", "Character Fate"}, {"会员专属", "Members only"}, {"清除已保存的账号", "Forget saved accounts"},
    {"星能×100", "Energy ×100"},
    {"同意<color=#C2417F>《用户协议》</color>和<color=#C2417F>《隐私政策》</color>",
        "I accept the <color=#C2417F>terms</color> and the <color=#C2417F>privacy policy</color>"},
    {"生命", "HP"}, {"拒绝", "Decline"}, {"分享", "Share"}, {"发送", "Send"}, {"查看战斗", "Watch"}, {"5\n回合", "Round\n5"},
    {"同意", "Accept"}, {"冷霜", "Frost"}, {"热火", "Flame"}, {"注册并进入", "Register and enter"}, {"中毒", "Poison"},
    {"失败", "Defeat"}, {"跳过", "Skip"}, {"登录", "Log in"}, {"排名下降了", "Rank went down"}, {"返回", "Back"},
    {"擂台挑战", "Arena challenge"}, {"第1名", "1st"}, {"点击开始教学", "Tap to begin the lesson"}, {"大棚", "Greenhouse"},
    {"周一", "Mon"}, {"周二", "Tue"}, {"周三", "Wed"}, {"周四", "Thu"}, {"周五", "Fri"}, {"周六", "Sat"}, {"周日", "Sun"},
    {"英灵相册", "Hero Album"}, {"左下：你用这个角色的最好名次", "Below: your best place with this hero"},
    {"上方：全服最高评价", "Above: the best score of all players"},
    {"排序按钮：按名次、评价或赛季积分", "Sort by place, score or season points"},
    {"碎片足够时，点击可解锁角色", "With enough shards, tap a hero to unlock"}, {"擂台赛进行中", "Arena is open"},
    {"前进", "Forward"}, {"后退", "Back"}, {"翻面", "Flip"}, {"交换", "Swap"}, {"视角", "View"}, {"名次", "Place"},
    {"天梯", "Ladder"}, {"擂主", "Champion"}, {"重选", "Again"}, {"换一批", "Others"}, {"领取", "Claim"}, {"换角色", "Hero"},
    {"挑战", "Challenge"}, {"魔王", "Demon"}, {"钓鱼", "Fishing"}, {"赌巅", "Gamble"}, {"豪 赌 之 巅", "GAMBLE PEAK"},
    {"截止：周日 21:00，一个选手，最多投 10000 星能。\n暗投：看不到的选手，半价。\n六场战斗胜几场，返还多少：",
        "Until Sunday 21:00, at most 10000 stars on one player.\nHidden players cost half.\nWins in six fights pay:"},
    {"0 胜", "0 wins"}, {"1 胜", "1 win"}, {"2 胜", "2 wins"}, {"3 胜", "3 wins"}, {"4 胜", "4 wins"}, {"5 胜", "5 wins"},
    {"6 胜", "6 wins"}, {"关闭", "Close"}, {"胜", "Won"}, {"败", "Lost"}, {"可得", "Prize"}, {"战斗", "Battle"},
    {"选一台设备", "Choose a device"}, {"设备", "Devices"}, {"接受 +200", "Accept +200"}, {"拒绝 -200", "Decline -200"},
    {"按住开始", "Hold to start"}, {"抛竿", "Cast"}, {"快点！", "Faster!"}, {"拉竿", "Pull"}, {"防守", "Guard"},
    {"快拉！", "Pull now!"}, {"重新开始", "Again"}, {"离开", "Leave"},
    {"擂主之位空着，等你来坐！", "Nobody holds the seat: take it!"},
    {"每局对战的名次会记在这里", "The places of your matches stand here"}, {"小课堂", "Lessons"}};

} // namespace

std::string 场景文字(const std::string& 中文)
{
    // In Chinese the search is skipped, and end() leads to the same fallback as a caption that
    // isn't in the table.
    auto word = 当前语言() == 1 ? 英文.find(中文) : 英文.end();
    // Both branches give a new string, so the caller holds no reference into the table. In English
    // "签到" becomes "Sign in".
    return word == 英文.end() ? 中文 : word->second;
}
