// The three steps that make a unit ready for a fight. The attribute engine writes the effect fields after the first.

#include "attributes/equipment_effects.h"
#include "attributes/hero.h"
#include "battle/fighter.h"
#include "battle/opening.h"
#include "battle/pet.h"
#include "battle/places.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"
#include "engine/log.h"
#include "engine/random.h"
#include "hud/fighter_badges.h"
#include "match/achievement_numbers.h"
#include "match/battle_clock.h"
#include "match/controller.h"
#include "staging/death_show.h"
#include "ui_text/language.h"

// Stores the hero's name and the player slot before the two setup steps run, because 进场展示状态初始化
// looks up the definition by that name and 设置成就外观 asks for the slot.
void VKR_战斗UI控制角色::初始状态设置(const engine::List<int>& 生命复现, std::span<const int> 本轮初始化随机值,
    const std::string& 角色名称, int 玩家编号, int 玩家当前积分, bool 是分身判断)
{
    stop_all_timers();                // what the last fight left behind must not reach into this one
    斗技场计时控制->精准赛场时间 = 0; // the opening is logged before the clock starts
    当前数据是分身判定 = 是分身判断;
    绑定等级显示->设置玩家等级(玩家当前积分);
    绑定玩家编号 = 玩家编号;
    当前角色 = 角色名称;
    // The seeds must be in place before 初始数据库, since 读取基础属性 already draws from one of these
    // streams.
    随机数通用 = {本轮初始化随机值.begin(), 本轮初始化随机值.end()};

    进场展示状态初始化();
    初始数据库();
    // This has to follow 初始数据库, whose reset of 战斗状态 would wipe out the 15 points that a copy
    // loses.
    if (是分身判断)
        全部伤害提升百分比 -= 15;
    else
        回放血量生命值 = 生命复现;
    角色_spine动画.on_event = [this](const std::string& event, int& number) { 关于用户定义事件(event, number); };
    _血量槽.active = true;
    // With height 0 the bars stay folded flat until 展开血量槽 grows them.
    _血量槽.scale = {1, 0, 1};
}

void VKR_战斗UI控制角色::进场展示状态初始化()
{
    诅咒勇者获得装备.active = false;
    for (auto& piece : 已获得装备)
        piece.active = false;
    胜利表现特效.active = false;
    墓碑控制->恢复如初();
    _能量优先提示.active = false;
    导入信息 = &读取角色信息(当前角色);
    // All four skeletons take on the new hero, but only the figure and its shadow are visible; the
    // two ghosts wait for 残影. Running tweens are ended first, or they would go on moving what is
    // reset here.
    for (auto* view : {&角色_spine动画, &角色阴影_spine动画, &闪避表现01, &闪避表现02}) {
        engine::kill_tweens(*view);
        view->reset(&导入信息->角色Spine);
        view->active = view == &角色_spine动画 || view == &角色阴影_spine动画;
        view->position = {};
        view->scale = {1, 1, 1};
        view->time_scale = 1;
    }
    播放动画("DaiJi", true);
}

void VKR_战斗UI控制角色::初始数据库()
{
    // Assigns only the 战斗状态 base, so the links, the hero, the slot and the random states of the
    // class itself survive. Whatever a round writes into that base must come after this line.
    static_cast<战斗状态&>(*this) = {};
    绑定等级显示->玩家初始化();
    连击次数显示控制->初始化();
    position = {己方.在(玩家几), 0};
    engine::kill_tweens(身位);
    身位.position = {};
    收起场上物件();
    读取基础属性();
    特殊BUFF显示调用.初始化BUFF显示(0);
    特殊BUFF显示调用自身提升.初始化BUFF显示(0);
    金币流特效显示调用.初始化显示();
    设置成就外观();
    刷新全部显示();
}

void VKR_战斗UI控制角色::收起场上物件()
{
    for (engine::Node* thing : std::initializer_list<engine::Node*>{&耀_专属机制控制, &大热火状态, &大寒冰状态, &大破甲状态,
             &大护甲状态, &大中毒状态, &战斗结束休息状态, &尾随特效, &反击能量条显示关闭, &机械枪属性调用, &眩晕buff特效,
             &免疫控制BUFF, &醉酒仙UI开关, &金币流特效显示调用, &对话框底, &表情图片})
        thing->active = false;
    for (auto& summon : 宠物) {
        summon.active = false;
        summon.当前血量值 = 0;
    }
    // Sides count from 1 and this array from 0.
    宠物调用显示关闭等->玩家几宠物显示关闭[玩家几 - 1].active = false;
}

void VKR_战斗UI控制角色::读取基础属性()
{
    // The draw of 0 to 100 comes on top of the hero's figures and adds 0.01 at most: a draw of 40
    // gives 0.004.
    读取英雄属性(*this, *导入信息);
    // A trace of chance keeps two equal heroes from striking at the same moments for ever.
    攻击速度 += float(获取随机数值("攻击速度", 随机流::起始)) * 0.0001f;
    伤害提升时间 = 斗技场总控调用->裁判机制_伤害提升时间;
    跟随时间伤害提升百分比率 = 斗技场总控调用->裁判机制_伤害提升百分比;

    // The lengths come from the skeleton, so 进场展示状态初始化 must have loaded this hero into it before.
    大招1动画间隔 = 角色_spine动画.clip_seconds("VKR_DaZhao");
    攻击1动画间隔 = 角色_spine动画.clip_seconds("VKR_GongJi01");
    攻击2动画间隔 = 角色_spine动画.clip_seconds("VKR_GongJi02");
    if (当前角色 == "喷火兵")
        攻击1动画间隔 = 攻击2动画间隔 = 1;
}

// The perk "random skin" dyes the local player's figure; only a deep colour shows.
void VKR_战斗UI控制角色::设置成就外观()
{
    static constexpr engine::Color dyes[] = {"#0090FF", "#FF2D9B", "#00B040", "#FF6A00", "#8A3CFF"};
    const bool dyed = 绑定玩家编号 == 0 && 场地() == 1 && 斗技场总控调用->拥有成就(成就号::bug发明家);
    // The colour is written in both cases, so that a dye from an earlier round goes away once the
    // condition fails.
    角色_spine动画.color = dyed ? engine::pick(dyes) : engine::Color();
}

void VKR_战斗UI控制角色::刷新全部显示()
{
    反击能量条显示.fill = 0;
    反击能量条显示.material = {};
    反击增伤数字.text = "0";
    _当前能量值.text = "0%";
    _当前能量值表现.fill = 0;
    _当前生命值.text = std::to_string(int(当前生命值));
    _当前生命值表现.fill = _损失生命动态表现.fill = 1;
    _角色控制表现圈.fill = 0;
    设置显示buff状态();
    刷新全部面板();
}

void VKR_战斗UI控制角色::中间初始属性赋值(bool 是测试)
{
    if (!是测试) {
        写入当日规则(*this, 斗技场总控调用->当日巅峰之旅);
        // Either unit's effect is enough, but only the one on host side 2 acts, so the curse
        // starts once for the pair and not twice.
        if (主机边() == 2 && (诅咒勇者诅咒装备 > 0 || 对方单位数据调用->诅咒勇者诅咒装备 >= 1))
            初始战斗开始全员诅咒();
        盗窃对手装备();
        抽取诅咒布偶();
        开战装备();
        根据流派提升属性效果();
        if (暴击率提升三秒 >= 1)
            start(&VKR_战斗UI控制角色::提升暴击率3秒);
        if (开战立即释放大招 >= 1)
            start(&VKR_战斗UI控制角色::免疫控制时间, 6);
        比对卡牌提升生命();
        提升开战生命(*this);
        刷新生命();
        军勋恶稳与恶魔交易();
        start(&VKR_战斗UI控制角色::初始延迟召唤宠物);
    }
    展开血量槽();
    所有持续特效开启关闭节点();
}

void VKR_战斗UI控制角色::盗窃对手装备()
{
    if (盗窃果实 < 1)
        return;
    装备触发效果显示("盗窃果实", "传说装备", 0, 双语("盗窃", "Stolen"));
    auto& foe = *对方单位数据调用;
    auto& match = *斗技场总控调用;
    const int piece = match.玩家全局信息存储[foe.绑定玩家编号].zbxz.get(2, -1);
    // Below 0 there is no piece to take, and the opponent's attributes stay as they are.
    if (piece < 0)
        return;
    match.更新所有玩家装备属性提升反向(3, piece, foe, -1, false);
    match.更新所有玩家装备属性提升反向(3, piece, foe, 0, false);
    foe.刷新全部面板();
}

void VKR_战斗UI控制角色::抽取诅咒布偶()
{
    if (诅咒布偶 == 0)
        return;
    // Maps the draw to 1 to 30 seconds, rounded down: 0 gives 1, 50 gives 1550 / 100 = 15, and 100
    // gives 30.
    const int seconds = (获取随机数值("诅咒布偶", 随机流::开战) * 29 + 100) / 100;
    装备触发效果显示("诅咒布偶", "初级装备", 0, std::to_string(seconds) + "!");
    start(&VKR_战斗UI控制角色::诅咒布偶惩罚, seconds);
}

void VKR_战斗UI控制角色::开战装备()
{
    if (大招获取非诅咒装备 >= 1) {
        播放阶段声音(5);
        for (int i = 0; i < 2; ++i)
            添加装备(false);
    }
    if (开战前扔三件诅咒装备 >= 1) {
        播放阶段声音(5);
        for (int i = 0; i < 3; ++i)
            对方单位数据调用->添加装备(true);
    }
}

void VKR_战斗UI控制角色::比对卡牌提升生命()
{
    if (克苏鲁之眼技能卡多生命提升 >= 1) {
        const int more = 比对双方卡牌数量();
        engine::log("确定双方数值差" + std::to_string(more) + "绑定玩家编号" + std::to_string(绑定玩家编号));
        // Each card more than the opponent has is worth 100 life, so 3 more give 300; an equal or
        // smaller number changes nothing.
        if (more >= 1)
            更改生命值并刷新生命上限(more * 100);
    }
    if (克苏鲁之眼战斗开始废除对手N张卡 >= 1) {
        对方单位数据调用->调用克苏鲁之眼大招效果(5);
        // The cards were compared before this effect on the opponent's, so the lead it brings is
        // paid here: 500, at the same 100 a card for the 5 asked for.
        if (克苏鲁之眼技能卡多生命提升 >= 1)
            更改生命值并刷新生命上限(500);
    }
}

void VKR_战斗UI控制角色::军勋恶稳与恶魔交易()
{
    // Only the sign counts: above 0 costs 25 points of damage, below 0 gives 25.
    if (最高军勋 != 0)
        全部伤害提升百分比 += 最高军勋 > 0 ? -25 : 25;
    // The clamp keeps several pieces from adding up: 3 acts as 1, and -2 as -1.
    恶稳生效(*this, std::clamp(恶稳, -1, 1));
    刷新面板(面板::暴击);
    刷新面板(面板::闪避);
    恶魔交易生效(*this, std::clamp(恶魔交易, -1, 1));
    刷新生命();
}

void VKR_战斗UI控制角色::展开血量槽()
{
    // The callback waits for the bars to reach full size, a quarter of a second later, before the
    // heartbeat starts and the gauge of 醉酒仙 appears.
    engine::tween(_血量槽).scale(1, 0.25).ease(engine::Ease::out_back).then([this] {
        血量槽动效.restart();
        醉酒仙UI开关.active = 当前角色 == "醉酒仙";
        醉酒仙UI.fill = 0;
        醉酒仙UI数字.text = "0";
    });
}

void VKR_战斗UI控制角色::持续展示(std::string_view 技能名称)
{
    弹道控制脚本->角色技能演示(玩家几, 当前角色, std::string(技能名称));
}

void VKR_战斗UI控制角色::所有持续特效开启关闭节点()
{
    struct 持续特效 {
        int 效果字段::*字段;
        int 流派, 技能;
    };
    using 字段 = 效果字段;
    // Each row ties an effect field to the school and skill numbers from which 卡名 finds the name
    // to show. A further lasting card needs only a row here.
    static constexpr 持续特效 lasting[] = {
        {&字段::战力威慑, 0, 21},
        {&字段::每秒恢复最大生命值百分比, 1, 20},
        {&字段::概率50额外恢复, 1, 21},
        {&字段::中毒40概率不衰减, 2, 22},
        {&字段::雷霆之怒, 10, 21},
        {&字段::光之盾固值减伤, 11, 22},
        {&字段::静蓄反击, 14, 21},
        {&字段::锐芒反击, 14, 22},
        {&字段::烈焰领域, 9, 21},
        {&字段::火焰轰炸, 9, 22},
    };
    绑定等级显示->玩家进入战斗中();
    if (当前角色 == "屠夫")
        持续展示("屠夫腐烂");
    for (const auto& row : lasting)
        if (this->*row.字段 > 0)
            持续展示(卡名(row.流派, row.技能));
    if (大比兜 > 0)
        持续展示("大比兜");
}

void VKR_战斗UI控制角色::最后属性进行调整()
{
    开始战斗判定 = true;
    累计战斗时间 = 0;
    重新计时(&VKR_战斗UI控制角色::每秒进行一次判定开启, 0, 0.1);
    重新计时(&VKR_战斗UI控制角色::每一点五秒进行一次判定开启, 0, 1.5);
    一直进行普通攻击循环(1);
    双方提升结束最后进行初始负面提升计算();
    if (黛丝由玩家弹奏()) {
        // The music mode must know its fighter before it is told to begin.
        斗技场总控调用->黛丝音乐模式开关调用->锁定角色调用 = *this;
        斗技场总控调用->操作战斗锁定切场判定 = true;
        斗技场总控调用->黛丝音乐模式开关调用->外部调用开始战斗();
    }
    if (开战获得能量 > 0) {
        装备触发效果显示("灵韵", "初级装备", 0, 双语("+20能量", "+20 energy"));
        恢复蓝量(float(开战获得能量));
    }
    if (克苏鲁之眼废除自身卡转化为属性 > 0)
        废除自身所有卡转化为生命攻击();
    // Comes last, so that the life recorded includes what the steps above have changed.
    记录开战生命();
}
