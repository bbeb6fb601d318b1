#pragma once
// The fighter: one side of a one-against-one automatic fight. Eight live as long as the scene; each round sets them up anew.

#include "battle/arrows.h"
#include "battle/coins.h"
#include "battle/fighter_state.h"
#include "battle/gun.h"
#include "battle/stacks.h"
#include "battle/summon.h"

#include <span>

class UI_装备提示效果总控;
class VKR_03_宠物表现展示;
class VKR_05_连击次数显示调用;
class VKR_TX_祈祷;
class VKR_卡牌名称及简介返回;
class VKR_发牌总控代码;
class VKR_大招特效控制调用;
class VKR_对战角色信息提示;
class VKR_局内战斗段位显示设置;
class VKR_战斗时间控制;
class VKR_控制弹道攻击脚本;
class VKR_掉血模块控制显示;
class VKR_统计数据面板控制模块;
class VKR_角色属性总控;
class VKR_角色战斗音效调用;
class VKR_角色死亡演绎展示;
class VKR_设置BUFF显示控制;
class VKR_设置角色后方特效显示控制;
struct 角色信息;

class VKR_战斗UI控制角色 : public engine::Node, public 战斗状态 {
public:
    VKR_战斗UI控制角色(engine::Node* parent, std::string name);

    // Set once by the scene.

    int 玩家几 = 1;       // side 1 or 2
    int 玩家控制索引 = 0; // position 0 to 7 in the match controller's 所有玩家控制
    int 能量值上限 = 100;
    int 普攻击概率出金音符 = 0;
    engine::Link<VKR_角色属性总控> 斗技场总控调用;
    engine::Link<VKR_战斗UI控制角色> 对方单位数据调用;
    engine::Link<VKR_战斗时间控制> 斗技场计时控制;
    engine::Link<VKR_控制弹道攻击脚本> 弹道控制脚本;
    engine::Link<VKR_发牌总控代码> 获取流派等级;
    engine::Link<VKR_卡牌名称及简介返回> 技能名称返回;
    engine::Link<VKR_统计数据面板控制模块> 战斗数据传输;
    engine::Link<VKR_掉血模块控制显示> 掉血演示控制;
    engine::Link<VKR_05_连击次数显示调用> 连击次数显示控制;
    engine::Link<UI_装备提示效果总控> 装备效果提示控制;
    engine::Link<VKR_局内战斗段位显示设置> 绑定等级显示;
    engine::Link<VKR_设置BUFF显示控制> _热度BUFF, _中毒BUFF, _护甲BUFF;
    engine::Link<VKR_对战角色信息提示> 角色阵亡信息关闭;
    engine::Link<VKR_03_宠物表现展示> 宠物调用显示关闭等;
    engine::Link<VKR_大招特效控制调用> 斩杀控制;
    engine::Link<VKR_角色死亡演绎展示> 墓碑控制;
    engine::Link<VKR_角色战斗音效调用> 角色战斗音效调用;
    engine::Link<VKR_设置角色后方特效显示控制> 后方特效展示;

    // Who fights here, from one setup to the next.

    std::string 当前角色;
    const 角色信息* 导入信息 = nullptr; // the hero's definition
    int 绑定玩家编号 = 0;               // the player slot
    bool 当前数据是分身判定 = false;
    engine::List<int> 回放血量生命值; // a life for each second, to be replayed
    engine::List<int> 随机数通用;     // a state for each random stream

    // Its parts.

    engine::Skeleton 角色阴影_spine动画{this, "角色阴影_spine动画"}, 角色_spine动画{this, "角色_spine动画"};
    engine::Skeleton 闪避表现01{this, "闪避表现01"}, 闪避表现02{this, "闪避表现02"};
    engine::Parts<VKR_召唤单位控制, 4> 宠物{this, "宠物"};
    VKR_机械枪控制代码 机械枪属性调用{this, "机械枪属性调用"};
    VKR_05_金币流显示UI控制 金币流特效显示调用{this, "金币流特效显示调用"};
    VKR_LP_Yao专属 耀_专属机制控制{this, "耀_专属机制控制"};
    VKR_设置特殊BUFF显示效果 特殊BUFF显示调用{this, "特殊BUFF显示调用"},
        特殊BUFF显示调用自身提升{this, "特殊BUFF显示调用自身提升"};
    engine::Link<VKR_TX_祈祷> 绑定大主教大招特效;

    engine::Node _血量槽{this, "_血量槽"};
    engine::Image _损失生命动态表现{&_血量槽, "_损失生命动态表现"}, _当前生命值表现{&_血量槽, "_当前生命值表现"};
    engine::Text _当前生命值{&_血量槽, "_当前生命值"}, _与敌人血量差值{&_血量槽, "_与敌人血量差值"};
    engine::Image _当前能量值表现{&_血量槽, "_当前能量值表现"};
    engine::Text _当前能量值{&_血量槽, "_当前能量值"};
    engine::Node _能量优先提示{&_血量槽, "_能量优先提示"};
    engine::Image _角色控制表现圈{this, "_角色控制表现圈"};
    engine::Node 反击能量条显示关闭{this, "反击能量条显示关闭"};
    engine::Image 反击能量条显示{&反击能量条显示关闭, "反击能量条显示"};
    engine::Text 反击增伤数字{&反击能量条显示关闭, "反击增伤数字"};
    engine::Node 醉酒仙UI开关{this, "醉酒仙UI开关"};
    engine::Image 醉酒仙UI{&醉酒仙UI开关, "醉酒仙UI"};
    engine::Text 醉酒仙UI数字{&醉酒仙UI开关, "醉酒仙UI数字"};
    engine::Node 大热火状态{this, "大热火状态"}, 大寒冰状态{this, "大寒冰状态"}, 大破甲状态{this, "大破甲状态"},
        大护甲状态{this, "大护甲状态"}, 大中毒状态{this, "大中毒状态"}, 战斗结束休息状态{this, "战斗结束休息状态"};
    engine::Node 眩晕buff特效{this, "眩晕buff特效"}, 胜利表现特效{this, "胜利表现特效"}, 尾随特效{this, "尾随特效"};
    engine::Particles 受伤特效{this, "受伤特效"}, 增益buff特效{this, "增益buff特效"}, 负面buff特效{this, "负面buff特效"};
    engine::Node 免疫控制BUFF{this, "免疫控制BUFF"};
    engine::Image 表情图片{this, "表情图片"};
    engine::Motion 表情包{&表情图片, "表情包"};
    engine::Image 对话框底{this, "对话框底"};
    engine::Text 对话框内容{&对话框底, "对话框内容"};
    engine::Motion 对话框{&对话框底, "对话框"};
    engine::Parts<engine::Image, 6> 已获得装备{this, "已获得装备"}; // pieces received in this fight
    engine::Image 诅咒勇者获得装备{this, "诅咒勇者获得装备"};
    engine::Text 获得装备名称{&诅咒勇者获得装备, "获得装备名称"};

    // Setup, in this order for both units of an arena, the attribute engine after the first step.

    void 初始状态设置(const engine::List<int>& 生命复现, std::span<const int> 本轮初始化随机值, const std::string& 角色名称,
        int 玩家编号, int 玩家当前积分, bool 是分身判断);
    void 中间初始属性赋值(bool 是测试);
    void 最后属性进行调整(); // starts the fight

    // Life.

    void 更改生命值并刷新生命上限(int 增减生命值);
    int 通用血量变化表现(int 变化数值); // the amount that really healed
    void 通用角色_损失生命值(float 损失生命值, bool 至死, std::string_view 技能名称);
    void 自身流失生命(int 流失生命); // never kills
    void 更新当前血量UI();
    void 血量差数值刷新();
    void 判断是否强制更新联网生命信息();

    // Damage: the one door through which every hit reaches a unit; its opponent counts as the attacker.

    void 角色受伤(float 损失生命值, std::string_view 伤害类型, std::string_view 技能名称, int 流派编号, int 技能编号);
    bool 判定为普攻伤害(std::string_view 技能名称) const;
    // Damages the opponent later. Ask the unit that deals it.
    void 延迟造成伤害外部调用(
        float 延迟时间, int 造成伤害, std::string_view 伤害类型, std::string_view 技能名称, std::string_view 角色名称);

    // Statuses, called on the unit that gets them.

    void 释加破甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几);
    void 释加护甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算);
    void 释加恢复(int 数值, bool 可重复恢复, int 流派编号, int 技能编号);
    void 释加中毒(int 数值, std::string_view 技能名称, int 流派几, int 技能几);
    void 释加寒冰(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算);
    void 释加怒火(int 数值, std::string_view 技能名称, int 流派几, int 技能几, bool 直接计算);
    void 释加眩晕控制(float 释加眩晕控制, int 被控前进距离, std::string_view 控制名称, int 流派编号, int 技能编号);
    void 释加反击能量(int 数值);
    void 增加反击增伤数值(int 数值);
    void 设置显示buff状态();
    engine::Routine 魔能护盾触发(int 减伤百分比); // 5 seconds of less damage, or more below 0

    // Attacks, energy and the ultimate.

    float 计算当前攻击伤害() const;
    void 一直进行普通攻击循环(int 攻击方式几);
    float 动画攻击速度计算调整();
    void 恢复蓝量(float 恢复数值);
    void 角色释放大招通用();
    void 攻击目标触发效果(float 伤害数据, bool 是莉莉塔的触发效果);
    void 宠物每次攻击调用流派通用设定();
    void 召唤宠物代码(int 召唤位置, int 生命上限, int 普通召唤代号);

    // The end of the fight.

    void 倒计时结束强制失败方阵亡();
    void 战斗结束();

    // Draws: the order of a unit's draws is part of the rules.

    int 获取随机数值(std::string_view 随机内容, int 随机编号); // 0 to 100
    float 获取区间随机数(int 随机编号, int 输出最小值, int 输出最大值);

    // Skills that other classes ask for.

    void 酒数值变化(int 数值);
    void 黛丝计算恢复效果(int 攻击类型, float 恢复比率);
    void 对敌人释放莉莉嗒大招伤害();

    // Shows: only while the arena is on screen.

    bool 场地在屏幕上() const;
    void 播放阶段声音(int 阶段几);
    void 播放音效判定(std::string_view 音效名称);
    void 角色技能展示控制(int 玩家几, std::string_view 当前角色, std::string_view 展示名称);
    void 弹道类型技能展示通用调用(int 玩家几, std::string_view 技能名称, float 弹道时间);
    void 装备触发效果显示(std::string_view _装备名称, std::string_view _装备类型, int 数值, std::string_view 显示数据内容);
    void 屏幕震动(int 震动幅度);
    void 更新表情(int 类型);
};
