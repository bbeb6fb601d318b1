#include "lobby/activities.h"

#include "attributes/hero.h"
#include "engine/calendar.h"
#include "engine/random.h"
#include "engine/resources.h"
#include "engine/settings.h"
#include "lobby/navigation.h"
#include "lobby/sign_in_lines.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "net/client.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/web_page.h"

#include <algorithm>

using engine::load;
using engine::Sprite;
using engine::tween;

namespace {

constexpr Words 已领取{"您已经领取过此奖励，无法重复使用。", "You have had this gift already."},
    无效{"兑换码无效，请检查后重新输入。", "This code is not valid. Please check it."};
constexpr int 最短兑换码 = 8;

constexpr Words 北斗名称[8] = {{"摇光", "Items"}, {"开阳", "Relics"}, {"玉衡", "Hero"}, {"天权", "Referee"}, {"天玑", "School"},
    {"天璇", "Score"}, {"天枢", "Refresh"}, {"北极星", "Polaris"}};

void 恭喜(const std::string& gift)
{
    弹出提示(双语("恭喜获得【<color=#53F7FF>", "You got <color=#53F7FF>") + gift + 双语("</color>】！请查收。", "</color>!"));
}

// Gifts that the game gives without asking the server.
struct 本地礼包 {
    const char *设置, *默认;
    bool 可小写;
    int 标记, 道具[3], 数量;
};
constexpr 本地礼包 本地礼包表[] = {
    {"gift-code-a", "FeiYang357", true, 6, {0, 1, 6}, 8}, {"gift-code-b", "BaoHuan247", false, 7, {2, 3, 4}, 6}};

bool 符合(const 本地礼包& gift, const std::string& typed)
{
    std::string code = engine::settings().text(gift.设置, gift.默认);
    if (typed == code)
        return true;
    std::transform(code.begin(), code.end(), code.begin(), [](unsigned char c) { return std::tolower(c); });
    return gift.可小写 && typed == code;
}

void 打开网页(const char* setting)
{
    std::string address = engine::settings().text(setting);
    address.empty() ? 弹出提示(9) : NativeUrlOpener::Open(address);
}

constexpr int 星能 = 20, 碎片 = 8;
constexpr engine::Color 白色, 黑色{0, 0, 0};

} // namespace

VKR_0000_兑换码功能模块::VKR_0000_兑换码功能模块(engine::Node* parent, std::string name) : Node(parent, std::move(name)) {}

void VKR_0000_兑换码功能模块::初始化()
{
    输入的内容更新.placeholder = 双语("兑换码", "Gift code");
    写(确认text, {"兑换", "Redeem"});
    输入的内容更新.text.clear();
}

void VKR_0000_兑换码功能模块::玩家确认输入丢换码()
{
    const std::string typed = 输入的内容更新.text;
    int account = 总督调用->玩家登录账号ID;
    for (const 本地礼包& gift : 本地礼包表) {
        if (!符合(gift, typed))
            continue;
        auto& claimed = 总督调用->本局帐号信息.dhm;
        if (claimed.get(gift.标记) != 0)
            return 弹出提示(双语(已领取));
        claimed.put(gift.标记, 1);
        for (int item : gift.道具) {
            总督调用->玩家道具数量[item] += gift.数量;
            恭喜(双语(北斗名称[item]) + ("*" + std::to_string(gift.数量)));
        }
        初始化();
        return 总督调用->网络信息传递模块->统一发送消息格式(制作消息("VKR_DHM", engine::List<int>{account, gift.标记}), false);
    }
    if (engine::utf16_length(typed) < 最短兑换码)
        return 弹出提示(双语(无效));
    总督调用->需要一定收到信息的服务器反馈(制作消息("VKR_YCXDHM", 字体结合数字数组字典{{typed}, {account}}));
}

void VKR_0000_兑换码功能模块::服务器返回数据(int 奖励编号)
{
    if (奖励编号 == -2)
        return 弹出提示(双语(已领取));
    if (奖励编号 == -1)
        return 弹出提示(双语(无效));
    账号信息& account = 总督调用->本局帐号信息;
    if (奖励编号 < 1 || 奖励编号 > 5 || account.dhm.get(奖励编号) != 0)
        return;
    account.dhm.put(奖励编号, 1);
    constexpr int energy[4] = {0, 666, 1888, 999};
    if (奖励编号 <= 3) {
        总督调用->获得星能(energy[奖励编号]);
        恭喜(双语("星能*", "Stars*") + std::to_string(energy[奖励编号]));
    }
    if (奖励编号 == 2) {
        account.vip = 1;
        account.vipsyts = 7;
        恭喜(双语("VIP体验卡7天", "VIP for 7 days"));
    } else if (奖励编号 == 4) {
        总督调用->英灵碎片增加(100);
        恭喜(双语("英灵碎片*100", "Hero shards*100"));
    } else if (奖励编号 == 5) {
        account.cw.add(3);
        恭喜(双语("宠物：野耳猫", "Pet: wild cat"));
    }
    初始化();
}

void VKR_0000_周登陆奖励单列::初始化奖励内容(int 道具编号, int 奖励数量, int 获取状态)
{
    enum { 未到, 已领, 错过, 可领 };
    奖励图片.sprite = load<Sprite>("道具/" + std::to_string(道具编号));
    Words name = 道具编号 == 碎片 ? Words{"碎片", "Shards"} : 道具编号 < 7 ? 北斗名称[道具编号] : Words{"星能", "Stars"};
    单例奖励数量.text = std::string("【") + 双语(name) + "】\nX" + std::to_string(奖励数量);
    奖励图片.color = 获取状态 == 已领 || 获取状态 == 错过 ? 黑色 : 白色;
    已获取提示.active = 获取状态 == 已领;
    错过提示.active = 获取状态 == 错过;
    if (获取状态 != 未到)
        interactable = 获取状态 == 可领;
    底图.material = 获取状态 == 可领 ? engine::Material{"当日特效", {}} : engine::Material{};
}

VKR_0000_周登录::VKR_0000_周登录(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 牌子内容更新.size(); ++i)
        牌子内容更新[i].on_click = [this, i] { 点击领取周奖励(i); };
    功能详情button.on_click = [this] { VIP功能介绍简介.active = !VIP功能介绍简介.active; };
}

void VKR_0000_周登录::初始化()
{
    功能详情button.active = true;
    VIP功能介绍简介.active = false;
    写(VIP介绍text, {"VIP：选英雄时多一张卡，并可查看对手评分", "VIP: one more hero to pick from, and your opponents' scores"});
    engine::Date today = engine::today();
    对话框.restart();
    kill_tweens(祝福话);
    祝福话.text.clear();
    tween(祝福话).type(今日祝福(today.month, today.day), 1.5);
    今日周几 = today.weekday + 1;
    for (int day = 0; day < 牌子内容更新.size(); ++day) {
        牌子动画[day].restart();
        bool claimed = 总督调用->本局帐号信息.zqd.get(day) == 1;
        int state = day + 1 > 今日周几 ? 0 : claimed ? 1 : day + 1 < 今日周几 ? 2 : 3;
        牌子内容更新[day].初始化奖励内容(周签到奖励表[day].内容, 周签到奖励表[day].数量, state);
    }
}

void VKR_0000_周登录::点击领取周奖励(int 位置几)
{
    if (位置几 + 1 != 今日周几)
        return 弹出提示(双语("日期未到，无法领取", "This day has not come yet"));
    奖励 reward = 周签到奖励表[位置几];
    if (reward.内容 == 星能) {
        总督调用->获得星能(reward.数量);
    } else {
        if (reward.内容 == 碎片)
            总督调用->英灵碎片增加(reward.数量);
        else
            总督调用->玩家道具数量[reward.内容] += reward.数量;
        调用脚本::单独播放音效(调用脚本::音效声音大小, load<engine::AudioClip>("音效/获取奖励"));
    }
    总督调用->本局帐号信息.zqd.put(位置几, 1);
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_ZQD", 总督调用->玩家登录账号ID));
    牌子内容更新[位置几].初始化奖励内容(reward.内容, reward.数量, 1);
    弹出提示(双语("获取奖励！", "Claimed!"));
}

VKR_0000_合作页面控制调用::VKR_0000_合作页面控制调用(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 奖励是否领取.size(); ++i)
        奖励是否领取[i].on_click = [this, i] { 玩家点击领取签到奖励(i); };
}

void VKR_0000_合作页面控制调用::created()
{
    背景图片变化.sprite = load<Sprite>("合作/" + std::to_string(engine::random(0, 7))); // the eighth is for those who have it all
}

void VKR_0000_合作页面控制调用::初始化()
{
    const auto& claimed = 总督调用->本局帐号信息.dhm;
    int count = 0;
    for (int i = 0; i < 奖励是否领取.size(); ++i) {
        奖励是否领取[i].active = claimed.get(i + 1) != 1;
        count += !奖励是否领取[i].active;
    }
    if (count == 奖励是否领取.size())
        背景图片变化.sprite = load<Sprite>("合作/7");
    写(跳转text, {"前往签到", "Sign in"});
    点击动画.restart();
}

void VKR_0000_合作页面控制调用::玩家点击跳转tap签到页() { 打开网页("event-page"); }
void VKR_0000_合作页面控制调用::玩家点击领取签到奖励(int) { 玩家点击跳转tap签到页(); }

VKR_0000_预约页面::VKR_0000_预约页面(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 奖励按钮.size(); ++i)
        奖励按钮[i].on_click = [this, i] { 点击领取奖励位置几(i); };
}

void VKR_0000_预约页面::初始化()
{
    写(预约text, {"前往预约", "Reserve"});
    点击动画.restart();
}
void VKR_0000_预约页面::玩家点击taptap预约页面() { 打开网页("reservation-page"); }

void VKR_0000_预约页面::点击领取奖励位置几(int)
{
    短错误声();
    弹出提示(双语("当前为测试版本，功能暂未开放。", "Not open yet in the test version."));
}

VKR_0_多活动功能模块设计::VKR_0_多活动功能模块设计(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 按钮颜色.size(); ++i)
        按钮颜色[i].on_click = [this, i] { 玩家点击了位置几(i); };
}

void VKR_0_多活动功能模块设计::玩家点击了位置几(int 位置几)
{
    constexpr Words tabs[4] = {{"新角色", "New hero"}, {"周签到", "Sign in"}, {"合作", "Event"}, {"预约", "Reserve"}};
    constexpr engine::Color 普通{214 / 255.0f, 134 / 255.0f, 35 / 255.0f}, 选中{0, 216 / 255.0f, 1};
    点击声();
    合作页面->点击动画.rewind();
    预约页面->点击动画.rewind();
    if (位置几 == 0)
        切换背景音乐调用->切换新角色背景音效();
    else
        切换背景音乐调用->切换常规背景音效();
    switch (位置几) {
    case 0:
        写(故事text, {"故事", "Story"});
        兑换码->初始化();
        介绍新角色();
        break;
    case 1:
        周签到提示按钮.active = false;
        周登录->初始化();
        break;
    case 2: 合作页面->初始化(); break;
    case 3: 预约页面->初始化(); break;
    }
    for (int i = 0; i < 对应页面.size(); ++i) {
        hide(对应页面[i]);
        写(按钮字体[i], tabs[i]);
        按钮颜色[i].color = i == 位置几 ? 选中 : 普通;
        按钮字体[i].color = 白色;
    }
    show(对应页面[位置几], 0.5);
}

void VKR_0_多活动功能模块设计::介绍新角色()
{
    constexpr const char* heroes[3] = {"白夜", "恶将", "灵敏"};
    for (int i = 0; i < 新角色.size(); ++i) {
        const 角色信息& hero = 读取角色信息(heroes[i]);
        新角色[i].sprite = hero.角色形象();
        新角色名称[i].text = 双语(hero.角色名称, hero.角色名称多语种.get(0));
    }
}

VKR_0_每日登陆奖励::VKR_0_每日登陆奖励(engine::Node* parent, std::string name) : Node(parent, std::move(name)) { active = false; }

void VKR_0_每日登陆奖励::初始化展开()
{
    调用脚本::单独播放音效(0.6f * 调用脚本::音效声音大小, load<engine::AudioClip>("音效/每日奖励"));
    hide(*隐藏显示主页面, 0.5);
    奖励图片.sprite = load<Sprite>("道具/20");
    写(奖励内容, {"每日登录\n星能*300", "Daily login\n300 stars"});
    写(确认text, {"领取", "Claim"});
    active = true;
    动态展开.restart();
}

void VKR_0_每日登陆奖励::点击确认()
{
    点击声();
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DLJL", 总督调用->玩家登录账号ID));
    总督调用->获得星能(300);
    总督调用->本局帐号信息.mrdl = 1; // taken
    show(*隐藏显示主页面, 0.2);
    active = false;
}
