#include "lobby/lottery.h"

#include "engine/random.h"
#include "engine/resources.h"
#include "lobby/shop.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/profile.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

using engine::load;
using engine::Sprite;
using engine::tween;
using namespace 奖品;

namespace {

// From avatar 1 on.
constexpr Words 头像名称[头像数量 - 1] = {{"皇帝的觉悟(头像)", "Emperor's Awareness"}, {"逆影翠叶(头像)", "Inverse Shadow Leaf"},
    {"碧灵鹿象(头像)", "Azure Deer Elephant"}, {"童梦芽(头像)", "Childhood Dream Bud"}, {"皇闺梦(头像)", "Royal Chamber Dream"},
    {"绿林童(头像)", "Green Forest Kid"}, {"暗月魔鬼(头像)", "Dark Moon Devil"}, {"森林只狼(头像)", "Forest Wolf"},
    {"怪物战斧(头像)", "Monster Battleaxe"}, {"冰鱼(头像)", "Ice Fish"}, {"冷霜形态(头像)", "Cold Frost Form"},
    {"恶鬼形态(头像)", "Evil Ghost Form"}, {"玲珑小鬼(头像)", "Clever Imp"}, {"大头鬼鬼(头像)", "Big - Head Ghost"},
    {"木纳之心(头像)", "Naive Heart"}, {"十万个叹号(头像)", "A Hundred Thousand Exclamations"},
    {"蓄势怒发(头像)", "Gathering Fury"}, {"烈焰骷髅(头像)", "Flame Skeleton"}, {"GM伪装(头像)", "GM Disguise"},
    {"光辉使者(头像)", "Radiant Messenger"}, {"正义之剑(头像)", "Sword of Justice"}, {"正恶天使(头像)", "Angel of Good - Evil"},
    {"一发入魂(头像)", "Lucky Strike"}, {"漩涡(头像)", "Vortex"}, {"伪装力量(头像)", "Disguised Power"},
    {"正义之盾(头像)", "Shield of Justice"}, {"亡者(头像)", "The Dead"}, {"烬毒灵魄(头像)", "Ashen Poison Soul"},
    {"古铭秘窥(头像)", "Ancient Secret Peek"}, {"真理之冕(头像)", "Crown of Truth"}, {"咕咕鸟(头像)", "Cooing Bird"},
    {"写意路牌(头像)", "Artistic Road Sign"}, {"一坨什么？(头像)", "What's This?"}, {"看看书吧(头像)", "Read a Book"},
    {"正义之箭(头像)", "Arrow of Justice"}, {"恶魔之女(头像)", "Demon's Daughter"}, {"撕裂(头像)", "Tear Apart"},
    {"奥术之剑(头像)", "Arcane Sword"}, {"异星种(头像)", "Alien Species"}, {"神秘人(头像)", "Mysterious Man"},
    {"火焰之王(头像)", "Flame King"}, {"冰盾盾(头像)", "Ice Shield"}, {"爆炸快乐(头像)", "Explosive Fun"},
    {"冰霜女魔(头像)", "Frost Witch"}, {"冰霜之奴(头像)", "Frost Slave"}, {"精英战士(头像)", "Elite Warrior"},
    {"圣者印章(头像)", "Saint's Seal"}, {"圣陨孤墓(头像)", "Holy Fallen Tomb"}, {"破旧王冠(头像)", "Tattered Crown"},
    {"圣者印记(头像)", "Saint's Mark"}, {"圣盾(头像)", "Holy Shield"}, {"争分夺秒(头像)", "Against Time"},
    {"骷髅出击(头像)", "Skeleton Attack"}, {"龙人之眼(头像)", "Dragon's Eye"}, {"闪人(头像)", "Get Away"},
    {"时空穿越(头像)", "Time Travel"}, {"冰原刃姬(头像)", "Icefield Blade Lady"}, {"穿越方舟(头像)", "Time - Ark"},
    {"巨大爪印(头像)", "Giant Paw Print"}, {"能力者(头像)", "Power User"}};

constexpr Words 角色名称[角色种类] = {{"莉莉嗒(角色)", "Lilita(Hero)"}, {"醉酒仙(角色)", "Panda(Hero)"},
    {"杜苟(角色)", "DuGou(Hero)"}, {"黛丝(角色)", "DaiSi(Hero)"}};

template <std::size_t N>
std::string 名称(const Words (&names)[N], int i)
{
    return i >= 0 && i < int(N) ? 双语(names[i]) : "";
}

// What the reel shows beside the prize.
const Sprite* 随机图片()
{
    int r = engine::random(0, 100);
    return r >= 40 ? 头像图片(engine::random(1, 头像数量 + 1))
        : r >= 10  ? 道具图片(engine::random(0, 道具种类))
                   : 英雄形象("弗利帝");
}

constexpr Words 转化提示{"(已拥有)\n转化为碎片", "(Owned)\nnConvert to Shards", 40, 30};

constexpr engine::Color 深红{"#A20000"}, 深灰{"#333333"}, 白色;

} // namespace

VKR_00_主页面商店抽奖卷::VKR_00_主页面商店抽奖卷(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    价格.text = std::to_string(抽奖价格);
}

void VKR_00_主页面商店抽奖卷::更新按钮()
{
    bool 买得起 = 总督调用->玩家当前星能 >= 抽奖价格;
    抽奖text.text = 调用脚本::翻译共用->设置列表里用到的词语整合[买得起 ? 61 : 62];
    抽奖text.color = 买得起 ? 深灰 : 深红;
    抽奖按钮.interactable = 买得起;
    放弃按钮.interactable = true;
}

void VKR_00_主页面商店抽奖卷::初始状态等待抽奖()
{
    写(不抽了, {"   不抽了～", "Back"});
    写(奖励罗列, {"道具*10\n头像*1\n角色*1", "Item*10\navatar\nHero"});
    写(抽奖可获得提示, {"（抽奖卷）可以获得：", "Can get"});
    写(恭喜获得text, {"恭喜获得！～", "Getting！～"});
    写(已拥有转化为, 转化提示);
    抽奖名称.font_size = 双语(35, 25);
    点击声();
    active = true;
    恢复设置();
    抽奖卷动态.rotation = {0, 0, -5};
    kill_tweens(抽奖卷动态);
    tween(抽奖卷动态).rotate(5, 1).ease(engine::Ease::out_back).yoyo();
}

void VKR_00_主页面商店抽奖卷::恢复设置()
{
    抽到角色已拥有.active = false;
    更新按钮();
    for (engine::Image& picture : 抽奖图片)
        picture.sprite = 随机图片();
    抽奖名称.active = 动态框框.active = 恭喜获得text.active = false;
    抽奖卷动态.color = 白色;
    抽奖卷动态.sprite = load<Sprite>("图标/抽奖卷");
    hide(隐藏显示抽奖滚动);
}

void VKR_00_主页面商店抽奖卷::点击抽奖()
{
    点击声();
    调用抽奖卷购买传递->抽奖卷点击抽奖确认();
}

void VKR_00_主页面商店抽奖卷::点击取消抽奖()
{
    点击声();
    kill_tweens(抽奖卷动态);
    active = false;
}

void VKR_00_主页面商店抽奖卷::点击确认抽奖(const engine::List<int>& 奖励)
{
    播放场景音效("音效/抽奖卷炸开");
    恢复设置();
    int kind = 奖励.get(0), id = 奖励.get(1, -1);
    转化碎片数量 = 奖励.get(2);
    抽奖图片[2].sprite = kind == 道具                                           ? 道具图片(id)
        : kind == 头像                                                          ? 头像图片(id + 1)
        : kind == 角色 && id >= 0 && id < 总督调用->玩家可以选择角色名称.size() ? 英雄形象(总督调用->玩家可以选择角色名称[id])
                                                                                : nullptr;
    抽奖按钮.interactable = 放弃按钮.interactable = false;
    kill_tweens(抽奖卷动态);
    抽奖卷动态.rotation = {0, 0, -10};
    tween(抽奖卷动态).rotate(10, 0.1).ease(engine::Ease::linear).yoyo(10).then([this, kind, id] { 打开抽奖卷(kind, id); });
}

void VKR_00_主页面商店抽奖卷::打开抽奖卷(int 种类, int 编号)
{
    抽奖卷动效.restart();
    抽奖卷动态.sprite = load<Sprite>("图标/抽奖卷展开");
    tween(抽奖卷动态).tint({1, 1, 1, 0}, 0.5).delay(0.5);
    tween(隐藏显示抽奖滚动).fade(1, 0.2).delay(0.7).then([this, 种类, 编号] {
        播放场景音效("音效/抽奖中");
        抽奖滚轮.position = {0, -1000};
        tween(抽奖滚轮).move_y(800, 1).ease(engine::Ease::linear).loops(3).then([this, 种类, 编号] { 停下滚轮(种类, 编号); });
    });
}

void VKR_00_主页面商店抽奖卷::停下滚轮(int 种类, int 编号)
{
    ++总督调用->本局帐号信息.ljcj;
    抽奖滚轮.position = {0, -600};
    tween(抽奖滚轮).move_y(-550, 0.1).yoyo(2);
    动态框框.active = 抽奖名称.active = 恭喜获得text.active = true;
    抽奖名称.text = 转化成抽奖名字(种类, 编号);
    抽奖数量.text = "x" + std::to_string(种类 == 道具 ? 道具数量 : 1);
    恭喜获得.restart();
    更新按钮();
}

std::string VKR_00_主页面商店抽奖卷::转化成抽奖名字(int 种类, int 编号)
{
    if (种类 == 道具 && 编号 >= 0 && 编号 < 道具种类) {
        播放场景音效("音效/抽中道具");
        总督调用->玩家道具数量[编号] += 道具数量;
        const auto& words = 调用脚本::翻译共用->局外类型内容整合;
        return words[编号 + 3] + "(" + words[0] + ")";
    }
    if (种类 == 头像 && 编号 >= 0) {
        播放场景音效("音效/抽中头像");
        总督调用->本局帐号信息.yytx.add(编号);
        总督调用->头像框选择状态恢复调用->根据玩家账号解锁头像();
        return 名称(头像名称, 编号 - 1);
    }
    if (种类 == 角色 && 编号 >= 0 && 编号 < 总督调用->玩家可以选择角色名称.size()) {
        播放场景音效("音效/抽中角色");
        抽到角色已拥有.active = !总督调用->需要购买解锁编号.contains(编号);
        if (抽到角色已拥有.active) {
            总督调用->英灵碎片增加(转化碎片数量);
            已拥有转化为.text = 双语(转化提示) + ("*" + std::to_string(转化碎片数量));
        } else {
            总督调用->头像框选择状态恢复调用->获得角色(编号);
        }
        return 名称(角色名称, 编号 - 首个角色);
    }
    return "";
}
