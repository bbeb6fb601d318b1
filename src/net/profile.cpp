/*
 * Fills the lobby's player panel from an account record and keeps the shared state behind 总督调用 in
 * step with it. 账号数据UI调整 stores the record, draws it, repairs lists of the wrong length, works out
 * which heroes, judges, avatars and frames are open, and then starts the delayed notices and the
 * check for a new day. The unlock steps rely on that order, since they read the stored record and
 * the repaired lists. The rest moves the panel between home, records, chat and arena, where two
 * routines stop each other so that one of them drives the background animation.
 */
#include "net/profile.h"

#include "chat/chat_window.h"
#include "engine/calendar.h"
#include "engine/log.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/settings.h"
#include "items/catalogue.h"
#include "lobby/achievements.h"
#include "lobby/album.h"
#include "lobby/daily_reward.h"
#include "lobby/dipper_items.h"
#include "lobby/mode_chooser.h"
#include "lobby/navigation.h"
#include "lobby/rank_tiers.h"
#include "lobby/release_notes.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "match/resume_dialog.h"
#include "modes/arena_master.h"
#include "modes/challenge_window.h"
#include "net/client.h"
#include "net/local_saves.h"
#include "staging/hero_pick.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/first_naming.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <fmt/ranges.h>

#include <span>

using namespace engine;

namespace {

// The threshold itself already unlocks: an entry of 1200 points is locked at 1199 and open at
// 1200.
List<int> 锁定内容(std::span<const 解锁> 解锁表, int 当前积分)
{
    List<int> 锁定;
    for (auto [积分, 编号] : 解锁表)
        if (当前积分 < 积分)
            锁定.add(编号);
    return 锁定;
}

constexpr int 道具种类数量 = 8;
constexpr int 新手课程积分 = 1200; // below these points a ranked match begins with the lesson

// The panel's x on the different lobby pages. The page itself stays at the first one.
constexpr float 待机位置 = -965, 战绩位置 = -630, 聊天位置 = -130;

constexpr Color 不透明{1, 1, 1, 1}, 半透明{1, 1, 1, 0.49019608f};

constexpr Words 擂台挑衅说话内容[] = {{"擂主的位置，我要定了！", "That seat will be mine!"},
    {"谁来陪我练练？", "Who spars with me?"}, {"上次只是热身。", "That was a warm-up."},
    {"听说擂主怕我？", "Is the champ afraid?"}};

// The text form in which number lists are sent to the server: {1, 0, 2} becomes "1,0,2".
std::string 逗号连接(const List<int>& 数字) { return fmt::format("{}", fmt::join(数字, ",")); }

} // namespace

// The handlers follow 总督调用 only when they are clicked, so the link need not be set while the
// constructor runs.
VKR_01_玩家角色头像设置::VKR_01_玩家角色头像设置(Node* parent, std::string name) : Node(parent, std::move(name))
{
    头像.on_click = [this] { 显示可以选择头像框(); };
    增加星能按钮.on_click = [this] { 总督调用->常规导航隐藏显示控制等->点击增加星能途径按钮(); };
    遮挡取消按钮.on_click = 关闭选择按钮.on_click = [this] { 取消头像选择(true); };
    for (int i = 0; i < 角色头像设置.size(); ++i)
        角色头像设置[i].on_click = [this, i] { 点击设置头像(i); };
    for (int i = 0; i < 角色头像框设置.size(); ++i)
        角色头像框设置[i].on_click = [this, i] { 点击设置头像框(i); };
    NEW_擂台按钮.on_click = [this] { 总督调用->擂台恢复到主页状态调用->点击进入擂主赛(); };
    NEW_擂台返回按钮.on_click = [this] { 总督调用->擂台恢复到主页状态调用->恢复到主页面状态(); };

    for (Node* 隐藏 : {&遮挡取消按钮, &头像选择, &头像框选择})
        hide(*隐藏);
    for (Node* 隐藏 : std::initializer_list<Node*>{&返回button, &NEW_擂台返回按钮, &提示排名降低, &VIP标识})
        隐藏->active = false;

    NEW_擂台展开音效 = load<AudioClip>("音效/擂台展开");
    NEW_主页面恢复音效 = load<AudioClip>("音效/主页面恢复");
}

void VKR_01_玩家角色头像设置::账号数据UI调整(账号信息 数据)
{
    auto& 总控 = *总督调用;
    判断已获取 = 总控.擂台恢复到主页状态调用->首次点开排名判定 = false; // a match may have ended since
    // Read before 数据 is moved away below. A list with no entry for today counts as 1, which leaves
    // both hints off.
    周签到点击提示->active = 活动点击提示->active = 数据.zqd.get(today().weekday, 1) == 0;
    设置初始头像();

    总控.本局帐号信息 = std::move(数据);
    const auto& 账号 = 总控.本局帐号信息;
    // A server whose clock is behind still has yesterday's offers.
    const bool 仍是前一天 = 登录日期 != today().number() && 账号.sdfm == 总控.当前店铺售卖内容;
    总控.存档标识符 = 账号.cdbsf;
    总控.商店累计消费 = 账号.dj;
    总控.今日累计战斗次数 = 账号.jrzdcs;
    总控.玩家当前星能 = 账号.xn;
    总控.玩家当前英灵碎片 = 账号.ylsp;
    // Logging in again with the same account keeps the use of items; another account starts with
    // none.
    if (std::exchange(总控.玩家登录账号ID, 账号.ID) != 账号.ID)
        总控.当前道具使用情况 = {};
    总控.每日剩余建议次数 = 账号.syjycs;
    总控.玩家当前逃跑次数 = 账号.tpcs;
    // Overwritten only now, because 仍是前一天 had to compare the new goods with those of the login
    // before.
    总控.当前店铺售卖内容 = 账号.sdfm;
    总控.搜集册角色模块更新->传入当前角色使用最高成绩情况(账号.jszgzj, 账号.jsjf, 账号.jszhcj);
    总控.新手教程判定 = 账号.jf < 新手课程积分;
    总控.游戏本局玩家名称 = 账号.zhm;
    总控.游戏本局玩家积分 = 账号.jf;
    总控.游戏玩家赛季服务器排名 = 账号.fwqpm;
    显示账号内容();

    // Must come before the frames are unlocked, since 根据玩家账号解锁头像框 reads an achievement's state by
    // its index.
    修正成就状态();
    修正使用次数();
    修正道具数量();
    总控.道具页面更新->玩家登录更新内容();

    更新积分解锁();
    根据玩家账号解锁头像();
    根据玩家账号解锁头像框(账号.yytxk);

    总控.存档读档数据调用->玩家登录的时候读档判定();
    更新大厅等级状态->更新当前大页面数据信息();
    总控.登录后读取之前的激活成就信息();

    start(&VKR_01_玩家角色头像设置::延迟显示);
    活动更新提示->开启提示判定();
    排位激励提示->初始化显示();
    总控.擂台恢复到主页状态调用->恢复到主页面状态(); // the arena may be open by now
    退出聊天室或战绩显示();
    if (!仍是前一天)
        登录日期 = today().number();
    // While the server still gives yesterday's goods, 登录日期 stays old, so the check asks again,
    // with a wait that doubles from 10 to 20 to 40. The first answer with new goods sets it back
    // to 10.
    再问等待 = 仍是前一天 ? 2 * 再问等待 : 10;
    cancel(&VKR_01_玩家角色头像设置::迎接新的一天);
    repeat(&VKR_01_玩家角色头像设置::迎接新的一天, 再问等待, 10);
}

void VKR_01_玩家角色头像设置::重新登录()
{
    总督调用->网络信息传递模块->像服务器发送账号密码验证(总督调用->当前登陆账号, 总督调用->当前登陆密码);
}

// Whoever leaves the game at the home page overnight finds the new day's rewards, goods and tries there.
void VKR_01_玩家角色头像设置::迎接新的一天()
{
    // A check that is skipped here leaves the repetition running, so the login follows once the
    // player is back at the home page. After a request, 账号数据UI调整 arms the check again.
    if (登录日期 == today().number() || !visible() || !隐藏显示排位按钮->visible() || 总督调用->是联网())
        return;
    cancel(&VKR_01_玩家角色头像设置::迎接新的一天); // until the answer is there
    重新登录();
}

void VKR_01_玩家角色头像设置::显示账号内容()
{
    const auto& 账号 = 总督调用->本局帐号信息;
    UI显示英灵碎片位置.text = std::to_string(账号.ylsp);
    UI显示星能位置.text = std::to_string(账号.xn);
    显示天梯排名();
    设置VIP标识();
    取消头像选择(true);
    当前登录登录头像 = 账号.wjtx;
    当前登录头像框 = 账号.txk;
    显示积分();
    数据更新内容[1].text = 账号.zhm;
    头像.sprite = 头像图片(账号.wjtx);
    头像框.sprite = 头像框图片(账号.txk);
}

void VKR_01_玩家角色头像设置::显示积分()
{
    int 积分 = 总督调用->本局帐号信息.jf;
    数据更新内容[0].text = std::to_string(积分);
    排名段位.sprite = 总督调用->返回段位图片及内容->返回段位图片(积分);
}

void VKR_01_玩家角色头像设置::更新积分解锁()
{
    const auto& 账号 = 总督调用->本局帐号信息;
    裁判解锁判断(账号.jf);
    // Replaces the whole list of locked heroes, so it has to run before 根据玩家账号解锁角色 adds those for
    // sale; the other way round their locks would be lost.
    角色解锁判断(账号.jf);
    流派解锁判断(账号.jf);
    根据玩家账号解锁角色(账号.yyjs);
}

void VKR_01_玩家角色头像设置::积分变更(int 积分)
{
    // The points are kept in two places, which must stay equal: 显示积分 and 更新积分解锁 read the record.
    总督调用->本局帐号信息.jf = 总督调用->游戏本局玩家积分 = 积分;
    显示积分();
    更新积分解锁();
    总督调用->道具页面更新->玩家登录更新内容(); // an item's price goes with the points
    更新大厅等级状态->更新当前大页面数据信息();
}

void VKR_01_玩家角色头像设置::获得角色(int 角色)
{
    // Added to the record as well, because the next 更新积分解锁 builds both lists anew from it and
    // would otherwise lock the hero again.
    总督调用->本局帐号信息.yyjs.add(角色);
    总督调用->需要购买解锁编号.remove(角色);
    总督调用->当前禁用角色编号.remove(角色);
}

void VKR_01_玩家角色头像设置::显示天梯排名()
{
    // -1 stands for a player without a place on the ladder.
    int 排名 = 总督调用->本局帐号信息.ttpm;
    主页正中间显示排名.text = 排名 == -1 ? 双语("未上榜", "unranked") : std::to_string(排名);
    天梯排行.text = 双语("我的排名：", "Ladder rank: ") + 主页正中间显示排名.text;
}

void VKR_01_玩家角色头像设置::设置VIP标识()
{
    const auto& 账号 = 总督调用->本局帐号信息;
    VIP标识.active = 特权账号 || (账号.vip >= 1 && 账号.vipsyts >= 1);
    // The days are shown only when fewer than ten are left: 9 gives a text, 10 gives none. A
    // privileged account shows none at all.
    VIP剩余天数.text = !特权账号 && 账号.vipsyts < 10 ? std::to_string(账号.vipsyts) + 双语("天", "d") : "";
    总督调用->选人页面赋予信息->是GM = 特权账号;
}

void VKR_01_玩家角色头像设置::显示擂主(const 字体结合数字数组字典& 擂主)
{
    const std::string 角色 = 擂主.stsz.get(对手数据::角色);
    // An unknown hero name clears the picture instead of asking for a portrait.
    擂主头像.sprite = 查找角色编号(角色) < 0 ? nullptr : 英雄头像(角色);
    擂主名称.text = 擂主.stsz.get(对手数据::玩家);
}

// Repairs a list of achievements that has the wrong length, here and on the server.
void VKR_01_玩家角色头像设置::修正成就状态()
{
    auto& 总控 = *总督调用;
    总控.当前成就状态情况 = 总控.本局帐号信息.cjxt;
    auto& 成就页面 = *总控.成就主界面调用;
    // Achievements within a match take one entry each, those outside take two: 100 and 20 would
    // make 140.
    const int 数量 = 成就页面.局内预制体更新.size() + 2 * 成就页面.局外预制体更新.size();
    if (总控.当前成就状态情况.size() == 数量)
        return;
    总控.当前成就状态情况.resize(数量);
    总控.网络信息传递模块->像服务器发送更新mysql的请求(
        "账号", "成就系统", 总控.游戏本局玩家名称, 逗号连接(总控.当前成就状态情况), 0);
}

void VKR_01_玩家角色头像设置::修正道具数量()
{
    auto& 总控 = *总督调用;
    总控.玩家道具数量 = 总控.本局帐号信息.djcs;
    if (总控.玩家道具数量.size() == 道具种类数量)
        return;
    log("传递回来的是多少数量？" + std::to_string(总控.玩家道具数量.size()));
    // A list of the wrong length is not mended entry by entry but replaced: the player gets 2 of
    // each of the eight kinds, and the server is sent "2,2,2,2,2,2,2,2".
    总控.玩家道具数量 = List<int>::of(道具种类数量, 2);
    总控.网络信息传递模块->像服务器发送更新mysql的请求(
        "账号", "道具剩余次数", 总控.游戏本局玩家名称, 逗号连接(总控.玩家道具数量), 0);
}

void VKR_01_玩家角色头像设置::修正使用次数()
{
    // Brings each list of use counts to the length of its catalogue, so that an item's index there
    // is valid here too. This changes the local record only.
    auto& 账号 = 总督调用->本局帐号信息;
    const auto& 物品 = *总督调用->装备遗物名称内容调用;
    账号.yw1cs.resize(物品.一阶遗物名称.size());
    账号.yw2cs.resize(物品.二阶遗物名称.size());
    账号.yw3cs.resize(物品.三阶遗物名称.size());
    账号.zb1cs.resize(物品.初级装备名称.size());
    账号.zb2cs.resize(物品.高级装备名称.size());
    账号.zb3cs.resize(物品.传说装备名称.size());
}

Routine VKR_01_玩家角色头像设置::延迟显示()
{
    co_await wait(1);
    auto& 总控 = *总督调用;
    auto& 账号 = 总控.本局帐号信息;
    // Moving on to 3 keeps the naming from opening a second time for the same record.
    if (账号.mrdl == 2) {
        账号.mrdl = 3;
        总控.首次改名调用->初始化();
    }
    int 上次排名 = 总控.存储当前天梯排名 > 0 ? 总控.存储当前天梯排名 : 10000; // no rank counts as the lowest one
    // A smaller number is a better place: 5 before and 8 now shows the hint, 8 before and 5 now
    // does not. The old place must be compared before the next line replaces it.
    提示排名降低.active = 上次排名 < 账号.ttpm;
    总控.存储当前天梯排名 = 账号.ttpm;
    co_await wait(1.5);
    co_await until([&] { return !总控.记忆碎片控制调用->active; }); // whoever goes on with a saved match leaves the lobby there
    const bool 在大厅 = 总控.主页面登陆UI->新主页面完全关闭->visible(); // who has begun a match gets it when he is back
    if (总控.本局帐号信息.mrdl == 0 && 在大厅)
        每日登陆奖励显示关闭->初始化展开();
}

void VKR_01_玩家角色头像设置::玩家名字修改统一调整(const std::string& 修改的名字是)
{
    // Requests to the server name the account by 游戏本局玩家名称, so it has to change together with the
    // record and the label.
    总督调用->本局帐号信息.zhm = 数据更新内容[1].text = 总督调用->游戏本局玩家名称 = 修改的名字是;
}

void VKR_01_玩家角色头像设置::裁判解锁判断(int 当前积分)
{
    // A reference to the shared list, not a copy, so the beasts added below end up in it too.
    auto& 禁用 = 总督调用->当前禁用裁判编号 = 锁定内容(裁判解锁表, 当前积分);
    for (int 未登场 : {2, 4, 5, 6, 7, 8, 10}) // beasts of the zodiac that judge no match
        禁用.add(未登场);
}

void VKR_01_玩家角色头像设置::角色解锁判断(int 当前积分) { 总督调用->当前禁用角色编号 = 锁定内容(角色解锁表, 当前积分); }

void VKR_01_玩家角色头像设置::流派解锁判断(int 当前积分) { 总督调用->当前禁用卡组编号 = 锁定内容(流派解锁表, 当前积分); }

int VKR_01_玩家角色头像设置::角色开放积分(int 角色)
{
    const auto* 一行 = std::ranges::find(角色解锁表, 角色, &解锁::编号);
    // A hero without an entry in the table needs no points.
    return 一行 == std::end(角色解锁表) ? 0 : 一行->积分;
}

// A hero that also needs points stays locked after it has been bought.
void VKR_01_玩家角色头像设置::根据玩家账号解锁角色(const List<int>& 拥有角色)
{
    auto& 总控 = *总督调用;
    总控.需要购买解锁编号 = List<int>(std::begin(出售角色), std::end(出售角色));
    // Added even if the points have locked the hero already. With 7 in the list it then stands
    // there twice; buying takes out one entry, and the other keeps the hero locked until the
    // points suffice.
    for (int 角色 : 出售角色)
        总控.当前禁用角色编号.add(角色);
    for (int 角色 : 拥有角色) {
        总控.需要购买解锁编号.remove(角色);
        总控.当前禁用角色编号.remove(角色);
    }
}

void VKR_01_玩家角色头像设置::设置初始头像()
{
    // Takes back what an earlier account had opened, so it must run before the unlocking. Pictures
    // count from 1, cells from 0; at first only the first avatar can be chosen and only two frames
    // are shown.
    for (int i = 0; i < 角色头像设置.size(); ++i) {
        角色头像设置[i].sprite = 头像图片(i + 1);
        角色头像设置[i].interactable = i == 0;
    }
    for (int i = 0; i < 角色头像框设置.size(); ++i) {
        角色头像框设置[i].头像框.sprite = 头像框图片(i + 1);
        角色头像框设置[i].active = i <= 1;
    }
}

void VKR_01_玩家角色头像设置::根据玩家账号解锁头像()
{
    // These numbers are cell positions from 0, so 3 opens the cell with picture 4. The frames in
    // 根据玩家账号解锁头像框 count from 1 instead. Numbers outside the cells are ignored.
    for (int 头像编号 : 总督调用->本局帐号信息.yytx)
        if (头像编号 >= 0 && 头像编号 < 角色头像设置.size())
            角色头像设置[头像编号].interactable = true;
}

void VKR_01_玩家角色头像设置::根据玩家账号解锁头像框(const List<int>& 拥有头像框)
{
    auto 显示并解锁 = [this](int 位置) {
        角色头像框设置[位置].active = true;
        角色头像框设置[位置].设置解锁();
    };
    if (!拥有头像框.empty())
        for (int i = 0; i < 角色头像框设置.size(); ++i) {
            // All cells are marked as unlocked, but only owned ones are made visible: a list of
            // {5} turns on position 4. An empty list skips both.
            角色头像框设置[i].设置解锁();
            if (拥有头像框.contains(i + 1))
                角色头像框设置[i].active = true;
        }
    if (总督调用->当前成就状态情况[成就号::状态起点 + 成就号::bug发明家] == 1)
        显示并解锁(3);
    if (settings().list("third-frame-names").contains(总督调用->本局帐号信息.zhm))
        显示并解锁(2);
}

void VKR_01_玩家角色头像设置::显示可以选择头像框()
{
    // A second click on the avatar closes the pickers.
    if (头像选择.takes_input)
        return 取消头像选择(true);
    头像框预览.sprite = 头像框.sprite;
    头像预览.sprite = 头像.sprite;
    名字预览.text = 数据更新内容[1].text;
    // The current choice is found by its picture, not by its number.
    for (Image& choice : 角色头像设置)
        choice.state = choice.sprite == 头像.sprite ? "chosen" : "";
    for (auto& cell : 角色头像框设置)
        cell.state = cell.头像框.sprite == 头像框.sprite ? "chosen" : "";
    show(遮挡取消按钮, 0.2);
    点击声();
    show(头像选择, 0.5);
    show(头像框选择, 0.5);
}

void VKR_01_玩家角色头像设置::取消头像选择(bool 是正常取消)
{
    // Many callers close the pickers without knowing whether they are open; this keeps them from
    // playing a sound for nothing.
    if (!遮挡取消按钮.takes_input)
        return;
    hide(遮挡取消按钮, 0.5);
    是正常取消 ? 点击声() : 取消声();
    hide(头像选择, 0.5);
    hide(头像框选择, 0.5);
}

void VKR_01_玩家角色头像设置::更换外观(const std::string& 列, int 编号)
{
    // A number goes in the last argument with an empty text before it; the list repairs above send
    // a text and 0.
    总督调用->网络信息传递模块->像服务器发送更新mysql的请求("账号", 列, 总督调用->游戏本局玩家名称, "", 编号);
    取消头像选择(false);
}

void VKR_01_玩家角色头像设置::点击设置头像(int 编号)
{
    // Shown and stored at once, without waiting for the server. Cell 0 is picture 1.
    头像.sprite = 头像图片(总督调用->本局帐号信息.wjtx = 编号 + 1);
    更换外观("玩家头像", 编号 + 1);
}

void VKR_01_玩家角色头像设置::点击设置头像框(int 编号)
{
    头像框.sprite = 头像框图片(总督调用->本局帐号信息.txk = 编号 + 1);
    更换外观("头像框", 编号 + 1);
}

// The node moves relative to the idle place: home gives 0, records -630 + 965 = 335, chat -130 +
// 965 = 835.
void VKR_01_玩家角色头像设置::移动到(float 位置) { tween(整体位移控制).move_x(位置 - 待机位置, 0.5); }

void VKR_01_玩家角色头像设置::展开侧面板(int 返回按钮高度)
{
    点击声();
    hide(*隐藏显示排位按钮, 0.5);
    动画展示.restart();
    聊天室button.active = 近期战绩button.active = false;
    返回button.active = true;
    返回button.position = {-76, float(返回按钮高度)};
}

void VKR_01_玩家角色头像设置::点击显示近期战绩()
{
    NEW_擂台按钮.active = false;
    取消头像选择(true);
    // The records are requested once after each login; 账号数据UI调整 clears the flag.
    if (!std::exchange(判断已获取, true))
        总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_JQPM", 总督调用->游戏本局玩家名称));
    展开侧面板(-265);
    近期战绩显示隐藏->takes_input = true;
    tween(*近期战绩显示隐藏).fade(1, 0.5).delay(0.2);
    移动到(战绩位置);
}

void VKR_01_玩家角色头像设置::点击进入聊天室()
{
    NEW_擂台按钮.active = false;
    头像.interactable = false;
    // Either routine may be in the middle of a wait and would afterwards put its own animation and
    // buttons over the chat.
    stop(&VKR_01_玩家角色头像设置::进入擂台显示效果);
    stop(&VKR_01_玩家角色头像设置::恢复到待机显示效果);
    背景动态配合.play("LiaoTianDaiJi", true);
    总督调用->网络信息传递模块->像服务器获取最近聊天();
    取消头像选择(true);
    展开侧面板(-350);
    聊天窗口->position = {-735, -60.5f, -460};
    聊天窗口->局内对战button返回.active = false;
    聊天窗口->设置到最下方();
    聊天窗口->takes_input = true;
    tween(*聊天窗口).fade(1, 0.5).delay(0.2);
    移动到(聊天位置);
}

void VKR_01_玩家角色头像设置::退出聊天室或战绩显示()
{
    头像.interactable = true;
    // Login calls this method as well, so it has to work when no side page is open.
    restart(&VKR_01_玩家角色头像设置::恢复到待机显示效果);
    点击声();
    tween(大环移动距离拉开).move_z(0, 0.5);
    show(*隐藏显示排位按钮, 0.5);
    聊天室button.active = 近期战绩button.active = true;
    返回button.active = false;
    聊天窗口->关闭展开页面();
    hide(*聊天窗口, 0.5);
    hide(*近期战绩显示隐藏, 0.5);
    移动到(待机位置);
}

void VKR_01_玩家角色头像设置::点击进入擂台赛()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_SJ", 总督调用->游戏本局玩家名称));
    天梯玩法调用->初始化当前可以挑战选项();
    restart(&VKR_01_玩家角色头像设置::进入擂台显示效果);
    tween(大环移动距离拉开).move_z(400, 0.5);
    点击声();
    hide(*隐藏显示排位按钮, 0.5);
    动画展示.restart();
    聊天室button.active = 近期战绩button.active = false;
}

void VKR_01_玩家角色头像设置::强归显示()
{
    restart(&VKR_01_玩家角色头像设置::恢复到待机显示效果);
    tween(大环移动距离拉开).move_z(0, 0.1);
    // Unlike 退出聊天室或战绩显示, this hides the panel itself and the ranked button too, and while they are
    // hidden 迎接新的一天 does not log in again.
    for (Node* 面板 :
        {隐藏显示排位按钮.get(), 近期战绩显示隐藏.get(), static_cast<Node*>(聊天窗口.get()), static_cast<Node*>(this)})
        hide(*面板);
    聊天室button.active = 近期战绩button.active = 返回button.active = false;
    移动到(待机位置);
}

void VKR_01_玩家角色头像设置::点击进入开始排位()
{
    stop(&VKR_01_玩家角色头像设置::进入擂台显示效果);
    stop(&VKR_01_玩家角色头像设置::恢复到待机显示效果);
    播放讲解(NEW_擂台展开音效);
    活动更新提示->active = false;
    背景动态配合.play("ZhanDouDaiJi", true);
    // The arena routine may have been stopped while it was playing at double speed.
    背景动态配合.time_scale = 1;
    tween(背景动态配合).tint(半透明, 0.5);
}

bool VKR_01_玩家角色头像设置::IsCurrentAnimation(std::string_view animationName) const
{
    return 背景动态配合.current() == animationName;
}

Routine VKR_01_玩家角色头像设置::进入擂台显示效果()
{
    播放讲解(NEW_擂台展开音效);
    活动更新提示->active = false;
    hide(*NEW新模式开始按钮, 0.5);
    NEW_擂台按钮.active = false;
    stop(&VKR_01_玩家角色头像设置::恢复到待机显示效果);
    背景动态配合.play("LeiTai", false);
    背景动态配合.time_scale = 2;
    // At double speed this half second covers one second of the animation.
    co_await wait(0.5);
    背景动态配合.play("LeiTaiDaiJi", true);
    背景动态配合.time_scale = 1;
    NEW_擂台返回按钮.active = true;
    擂台玩法显示关闭->active = true;
    tween(背景动态配合).tint(半透明, 0.5);
    co_await wait(0.5);
    对话框动态.restart();
    擂台角色说话内容.text = 双语(engine::pick(擂台挑衅说话内容));
}

Routine VKR_01_玩家角色头像设置::恢复到待机显示效果()
{
    tween(背景动态配合).tint(不透明, 0.2);
    stop(&VKR_01_玩家角色头像设置::进入擂台显示效果);
    // The records page leaves the idle animation running, so coming back from there skips the
    // entrance and its wait; chat and arena have changed it and go through both.
    if (!IsCurrentAnimation("DaiJi") && !IsCurrentAnimation("RuChang")) {
        show(*NEW新模式开始按钮, 0.5);
        NEW_擂台返回按钮.active = false;
        背景动态配合.play("RuChang", false);
        播放讲解(NEW_主页面恢复音效, 0.5f);
        co_await wait(1);
        背景动态配合.play("DaiJi", true);
    }
    NEW_擂台按钮.active = true;
    活动更新提示->active = true;
    擂台玩法显示关闭->active = false;
    co_await wait(4); // the arena page has covered the champion's words until now, so they stay for a while
    擂台角色说话内容.text.clear();
}
