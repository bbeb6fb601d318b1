// Match setup: from the lobby through the hero pick to the first shop phase, of a new match, a saved one or a special fight.

#include "match/setup.h"

#include "attributes/school_bar.h"
#include "cards/catalogue.h"
#include "cards/dealer.h"
#include "engine/engine.h"
#include "hud/character_panel.h"
#include "hud/standings_bar.h"
#include "hud/statistics.h"
#include "items/merchant.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "match/special_fights.h"
#include "match/whole_match.h"
#include "modes/device_offer.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"
#include "net/local_saves.h"
#include "staging/base_scene.h"
#include "staging/camera.h"
#include "staging/hero_pick.h"
#include "ui_text/guide/guide.h"
#include "ui_text/guide/referee_board.h"
#include "ui_text/settings/battle_settings.h"

using engine::List;
using engine::random;

namespace {

角色整局信息存储字典 本地玩家记录(const VKR_角色属性总控& 局)
{
    角色整局信息存储字典 记录;
    记录.wjmc = 局.游戏本局玩家名称;
    // Stands in for the hero's name until the pick, and 记录有效 accepts it as such. The -1 entries
    // below mean that nothing is chosen yet.
    记录.jsmc = "初始化";
    记录.tfsxz = List<int>::of(3, -1);
    记录.zbxz = List<int>::of(4, -1);
    记录.ywxz = List<int>::of(6, -1);
    记录.hx1 = 记录.hx2 = 记录.bjpm = 记录.jshh = 记录.sjbh = -1;
    记录.jsjf = 局.游戏本局玩家积分;
    记录.bjlpxx = List<int>(局.当前可用流派.begin(), 局.当前可用流派.end());
    记录.tx = 记录.txk = 1;
    return 记录;
}

void 播种(VKR_角色属性总控& 局)
{
    const bool 今日相同 = 局.是联网() || 局.擂台比赛模式 == 赌巅赛; // a lost gamble ends no better when it is fought again
    设置本轮种子(局, 今日相同 ? 局.今日固定随机数(0, 1000) : random(0, 1000));
    局.主机随机数 = 局.记录主机随机值 = random(0, 1000);
}

void 重新计时(VKR_角色属性总控& 局)
{
    // Without the cancel, each match entered would add another timer to the one already running.
    局.cancel(&VKR_角色属性总控::每5秒进行一次);
    局.repeat(&VKR_角色属性总控::每5秒进行一次, 5, 5);
}

void 布置营地(VKR_角色属性总控& 局)
{
    局.存档读档数据调用->更换标识符();
    局.擂台比赛模式 = 普通对局;
    局.擂台回放 = false;
    局.镜头控制切换->切换到自身住处();
    局.基地场景控制调用->初始状态设置(局.玩家全局信息存储[0].jsmc);
    局.进入到战斗画面UI初始化();
    if (!局.新手教程判定)
        局.进行UI控制判定->检测到是非新手数据玩家();
}

// A free first refresh of the shop.
void 使用天枢(VKR_角色属性总控& 局)
{
    if (局.当前道具使用情况[物品::天枢] < 1)
        return;
    if (局.鼠模式())
        局.控制按钮模式调用->鼠鼠刷新显示控制->设置能量数值(6);
    else
        局.玩家卡牌数据调用->设置刷新价格(0);
}

void 创建战况(VKR_角色属性总控& 局)
{
    if (局.裁判机制_基础生命值 == 0)
        return;
    for (int 玩家 = 0; 玩家 < 8; ++玩家) {
        const auto& 记录 = 局.玩家全局信息存储[玩家];
        // Replaces the whole entry, so members not named here fall back to their defaults and
        // nothing of the last match remains.
        局.战况(玩家) = {
            .玩家头像编号 = 玩家 == 0 ? 局.本局帐号信息.wjtx : 记录.tx,
            .玩家头像框编号 = 玩家 == 0 ? 局.本局帐号信息.txk : 记录.txk,
            .当前玩家名称 = 记录.wjmc,
            .当前角色名称 = 记录.jsmc,
            .当前玩家金币 = 300,
            .当前玩家攻击力 = 3,
            .当前玩家生命值 = 局.裁判机制_基础生命值,
            .玩家当前等级 = 1,
            .玩家总经济 = 300,
        };
    }
}

// Must follow 创建战况, which would overwrite the changes. From 50, with both achievements and 陡壁领域,
// opponents start at 50 - 1 - 7 = 42 and the local player at 50 - 7 + 5 = 48.
void 开局增减生命(VKR_角色属性总控& 局)
{
    if (局.拥有成就(成就号::速战速决))
        for (int 玩家 = 1; 玩家 < 8; ++玩家)
            局.改变生命(玩家, -1);
    if (局.当日巅峰之旅 == 陡壁领域)
        for (int 玩家 = 0; 玩家 < 8; ++玩家)
            局.改变生命(玩家, -7);
    if (局.拥有成就(成就号::生存大师))
        局.战况(0).当前玩家生命值 += 5;
}

void 开始新局(VKR_角色属性总控& 局, int 擂台赛类型)
{
    设置杜苟赌运(局);
    使用天枢(局);
    if (擂台赛类型 != 0) {
        局.设置为擂台模式(擂台赛类型);
    } else {
        创建战况(局);
        开局增减生命(局);
    }
    局.获取随机名称->初始设置();
    if (擂台赛类型 == 0) { // whatever the last match left there
        局.玩家卡牌数据调用->显示状态();
        局.流派信息获取->显示状态();
    }
    局.控制按钮模式调用->点击抖动卡牌(false);
}

int 对手减少生命(const VKR_角色属性总控& 局)
{
    if (局.新手教程判定)
        return 30;
    if (局.匹配模式)
        return 0;
    // A rating of 1500 still takes 20 from the opponents, 1501 to 2000 takes 10, and above that
    // nothing.
    return 局.规则积分() <= 1500 ? 20 : 局.规则积分() <= 2000 ? 10 : 0;
}

// New players meet weaker opponents; the others may read about the referee.
void 照顾新手(VKR_角色属性总控& 局)
{
    const int 减少生命 = 对手减少生命(局);
    // Applies only while opponent 1 stands at exactly 50, so another base life or a cut in 开局增减生命
    // rules it out. At a rating of 1800 the opponents drop from 50 to 40.
    if (减少生命 > 0 && 局.战况(1).当前玩家生命值 == 50)
        for (int 玩家 = 1; 玩家 < 8; ++玩家)
            局.改变生命(玩家, -减少生命);
    if (局.新手教程判定)
        局.玩家卡牌数据调用->刷新金币和利息(200, false);
    if (减少生命 == 0 && 局.擂台比赛模式 == 普通对局 && !局.进入游戏_裁判几提示状态判定[局.本轮裁判选择编号是几])
        局.显示裁判简介判断控制->初始化最初状态(局.本轮裁判选择编号是几);
}

void 显示裁判(VKR_角色属性总控& 局)
{
    局.布置裁判(局.本轮裁判选择编号是几, 局.裁判模式);
    局.场景设置->开局常规显示();
    for (auto& 时钟 : 局.四个斗技场控制_计时等)
        时钟->设置场景里的裁判形象();
}

// All that the base shows of a running match.
void 显示对局(VKR_角色属性总控& 局)
{
    显示下一回合(局);
    局.玩家卡牌数据调用->显示状态();
    局.流派信息获取->显示状态(); // with pictures of the relics
    局.获取随机名称->显示正常血量排序状态(true);
    局.设置当前杜苟的概率(局.杜苟当前概率, 局.杜苟当前空选概率);
    局.杜苟机制提示UI.active = 局.玩家全局信息存储[0].jsmc == "杜苟";
    if (局.牛模式()) {
        局.牛牛耕地数据调用->读档耕地内容();
        局.牛牛发设备控制->读档设置随机卡(局.记录当前设备发放编号);
    }
    局.控制按钮模式调用->鼠鼠刷新显示控制->设置能量数值(0);
    if (局.变化待选)
        局.猪猪选择功能->点击展开效果();
    局.装备or遗迹控制->显示来访();
    if (局.牛模式() && !局.设备购置完成判定 && !局.设备稍后再选 && !局.装备or遗迹控制->等待选择) // a merchant goes first
        局.牛牛发设备控制->查看按钮.on_click();
    局.玩家卡牌数据调用->继续发放卡牌();
}

// Preparing the pages clears parts of the match, so its state is put back after them.
void 接续对局(VKR_角色属性总控& 局)
{
    // A copy by value, since 布置营地 sets 擂台比赛模式 back, clears the statistics and cancels the
    // merchant's visit. Only then can 显示对局 show what was saved.
    const 对局全貌 存档 = 取出全貌(局);
    显示裁判(局);
    布置营地(局);
    if (局.新手教程判定)
        局.调用出新手提示星月->邀请上课();
    放回全貌(局, 存档);
    显示对局(局);
}

} // namespace

// Parts not named here get their initial values, which is what clears the last match. The rules
// are copied into the new state first, so a caller may pass the match itself, as 玩家点击进入游戏 does.
void 全新开局(VKR_角色属性总控& 局, const 对局规则& 规则) { 放回全貌(局, {.规则 = 规则}); }

void 设置杜苟赌运(VKR_角色属性总控& 局)
{
    const bool 是杜苟 = 局.玩家全局信息存储[0].jsmc == "杜苟";
    局.杜苟机制提示UI.active = 是杜苟;
    局.杜苟刷新提升概率 = 0;
    局.杜苟基础概率和叠加概率 = 是杜苟 ? 9 : 0;
    局.设置当前杜苟的概率(是杜苟 ? 9 : 0, 是杜苟 ? 3 : 0);
}

void 重置各玩家记录(VKR_角色属性总控& 局)
{
    局.破限卡流派 = 局.破限卡技能几 = 局.破限卡增加等级 = {};
    局.玩家全局信息存储 = {};
    局.玩家全局信息存储[0] = 本地玩家记录(局);
}

void 设置本轮种子(VKR_角色属性总控& 局, int 起始值)
{
    // The start value is kept as well, because drawing the round's numbers moves the generator on.
    局.总控伪随机数通用 = 局.记录开始前伪随机值 = 起始值;
    for (int& 种子 : 局.本轮随机值)
        种子 = 局.获取伪随机数值();
}

void 显示下一回合(VKR_角色属性总控& 局)
{
    // The counter goes up only when the player is ready, so the first shop, with the counter at 0,
    // shows round 1.
    局.竞技场场地牌回合数显示text[4]->text = "Round\n" + 局.翻译数字为繁体字(局.当前战斗回合数 + 1);
}

void 更新自身外观(const VKR_角色属性总控& 局, 对局匹配数据字典& 自己)
{
    自己.当前玩家名称 = 局.游戏本局玩家名称;
    自己.玩家头像编号 = 局.本局帐号信息.wjtx;
    自己.玩家头像框编号 = 局.本局帐号信息.txk;
}

// Entering the hero pick.

void VKR_角色属性总控::玩家点击进入游戏(bool 是读档)
{
    名字返回检测->初始化卡牌名称();
    if (!是读档)
        全新开局(*this, *this);
    玩家卡牌数据调用->战斗最初开始初始化(是读档, 当前禁用卡组编号, 当前禁用裁判编号);
    if (!是读档) {
        // Comes after the dealer's initialisation, whose 禁用卡组 it reads, and before 重置各玩家记录, which
        // copies 当前可用流派 into the local player's record.
        初始化祈愿转化可用流派();
        重置各玩家记录(*this);
        玩家进入选人画面更新使用道具情况();
    }
    选人页面赋予信息->开始赋与角色(是读档);
}

void VKR_角色属性总控::玩家进入选人画面读档()
{
    玩家卡牌数据调用->玩家金币总额.text = "300"; // the limit-break card shows its price before the match begins
    选人页面赋予信息->开始赋与角色(true);
}

void VKR_角色属性总控::初始化祈愿转化可用流派()
{
    static_cast<祈愿状态&>(*this) = {};
    当前可用流派 = {};
    const auto& 禁用 = 玩家卡牌数据调用->禁用卡组;
    // Takes the first eight schools that are not banned: with 0 and 2 banned, these are 1 and 3 to
    // 9.
    for (int 流派 = 0, 个数 = 0; 流派 < 16 && 个数 < 8; ++流派)
        if (!std::ranges::count(禁用, 流派))
            当前可用流派[个数++] = 流派;
}

// The match itself.

void VKR_角色属性总控::进入初始界面_设置初始界面(bool 是读档, int 擂台赛类型)
{
    名字返回检测->初始化卡牌名称();
    重新计时(*this);
    if (是读档) {
        接续对局(*this);
    } else {
        if (擂台赛类型 > 0)
            全新开局(*this, {.擂台比赛模式 = 擂台比赛模式});
        // Seeds before the camp is set up: 播种 looks at 擂台比赛模式, which 布置营地 sets back to 普通对局.
        播种(*this);
        显示下一回合(*this);
        if (擂台赛类型 <= 0)
            布置营地(*this);
        else
            布置首场擂台(*this, 擂台赛类型);
        开始新局(*this, 擂台赛类型);
    }
    if (擂台赛类型 == 0) {
        可以存档判定 = 是联网() ? 0 : 2;
        右下角角色信息控制->设置角色相关信息(0, 0);
        右下角角色信息控制->最初是数据更新属性数据(玩家全局信息存储[0].jsmc);
    }
    设置玩家当前场景内血量上限();
    // A loaded match stops here; going on would take life from its opponents a second time.
    if (是读档)
        return;
    if (新手教程判定)
        调用出新手提示星月->邀请上课();
    照顾新手(*this);
    // Saved last, so that the first save already holds the adjusted lives and gold.
    存档读档数据调用->存档触发调用();
}

void VKR_角色属性总控::进入到战斗画面UI初始化()
{
    统计面板01->清空当前所有数据();
    统计面板02->清空当前所有数据();
    玩家卡牌数据调用->设置成正常玩家视角卡牌显示();
    隐藏查看玩家数据显示为可点击.takes_input = true;
    流派信息获取->初始化遗物设计();
    装备or遗迹控制->取消来访();
    猪猪选择功能->active = false;
}
