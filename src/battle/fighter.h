#pragma once
// The fighter: one side of a one-against-one automatic fight. Eight live as long as the scene; each round sets them up anew.

#include "battle/arrows.h"
#include "battle/coins.h"
#include "battle/fighter_state.h"
#include "battle/gun.h"
#include "battle/heal_sources.h"
#include "battle/names.h"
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

    engine::Node 站台{this, "站台"};
    engine::Node 身位{this, "身位"}; // the puppet and what clings to it; only this dashes about, the unit stays at home
    engine::Particles 受伤特效{&身位, "受伤特效"};
    engine::Node 大热火状态{&身位, "大热火状态"}, 尾随特效{&身位, "尾随特效"};
    engine::Skeleton 闪避表现01{&身位, "闪避表现01"}, 闪避表现02{&身位, "闪避表现02"};
    engine::Skeleton 角色阴影_spine动画{&身位, "角色阴影_spine动画"}, 角色_spine动画{&身位, "角色_spine动画"};
    engine::Node 大寒冰状态{&身位, "大寒冰状态"}, 大破甲状态{&身位, "大破甲状态"}, 大护甲状态{&身位, "大护甲状态"},
        大中毒状态{&身位, "大中毒状态"}, 战斗结束休息状态{&身位, "战斗结束休息状态"};
    engine::Node 眩晕buff特效{&身位, "眩晕buff特效"}, 胜利表现特效{&身位, "胜利表现特效"};
    engine::Particles 增益buff特效{&身位, "增益buff特效"}, 负面buff特效{&身位, "负面buff特效"};
    engine::Particles 护甲特效{&身位, "护甲特效"}, 破甲特效{&身位, "破甲特效"};
    engine::Particles 恢复特效{&身位, "恢复特效"}, 中毒特效{&身位, "中毒特效"};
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
    engine::Node 心跳{&_血量槽, "心跳"};
    engine::Motion 血量槽动效{&心跳, "血量槽动效"};
    engine::Image _角色控制表现圈{this, "_角色控制表现圈"};
    engine::Node 反击能量条显示关闭{this, "反击能量条显示关闭"};
    engine::Image 反击能量条显示{&反击能量条显示关闭, "反击能量条显示"};
    engine::Text 反击增伤数字{&反击能量条显示关闭, "反击增伤数字"};
    engine::Node 醉酒仙UI开关{this, "醉酒仙UI开关"};
    engine::Image 醉酒仙UI{&醉酒仙UI开关, "醉酒仙UI"};
    engine::Text 醉酒仙UI数字{&醉酒仙UI开关, "醉酒仙UI数字"};
    engine::Node 免疫控制BUFF{this, "免疫控制BUFF"};
    engine::Image 表情图片{this, "表情图片"};
    engine::Motion 表情包{&表情图片, "表情包"};
    engine::Image 对话框底{this, "对话框底"};
    engine::Text 对话框内容{&对话框底, "对话框内容"};
    engine::Motion 对话框{&对话框底, "对话框"};
    engine::Parts<engine::Image, 6> 已获得装备{this, "已获得装备"}; // pieces received in this fight
    engine::Image 诅咒勇者获得装备{this, "诅咒勇者获得装备"};
    engine::Text 获得装备名称{&诅咒勇者获得装备, "获得装备名称"};
    engine::Motion 获得装备弹出{&诅咒勇者获得装备, "获得装备弹出"};

    // How it stands.

    int 场地() const;   // 1 to 4
    int 主机边() const; // 1 or 2: its side on the host's device. On his own, a guest always has side 1
    bool 有人阵亡() const;
    // Not for a copy of him, whose deeds are nobody's.
    bool 是本地玩家() const { return 绑定玩家编号 == 0 && !当前数据是分身判定; }
    bool 可被控制() const { return !眩晕状态判定 && !免疫控制; }
    bool 眩晕将结束() const; // a stun is running, whose end will set it free
    float 大招倍率() const { return 1 + float(大招提升百分比) / 100; }
    enum class 面板 { 攻击, 攻速, 暴击, 闪避 };
    void 刷新面板(面板 数据几); // after its value has changed

    // Setup, in this order for both units of an arena, the attribute engine after the first step.

    void 初始状态设置(const engine::List<int>& 生命复现, std::span<const int> 本轮初始化随机值, const std::string& 角色名称,
        int 玩家编号, int 玩家当前积分, bool 是分身判断);
    void 中间初始属性赋值(bool 是测试);
    void 最后属性进行调整(); // starts the fight

    // Life.

    void 更改生命值并刷新生命上限(int 增减生命值); // may leave 0: the caller sees to the death
    void 增减生命上限(int 增减生命值);             // the same, but leaves at least 1
    void 刷新生命();                               // shows it after rules have written the figures, which leaves at least 1 too
    int 通用血量变化表现(int 变化数值);            // the amount that really healed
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

    void 一直进行普通攻击循环(int 攻击方式几);
    float 动画攻击速度计算调整();
    void 恢复蓝量(float 恢复数值);
    void 角色释放大招通用();
    void 攻击目标触发效果(float 伤害数据, bool 是莉莉塔的触发效果);
    void 宠物每次攻击调用流派通用设定();
    void 召唤宠物代码(int 召唤位置, int 生命上限, int 普通召唤代号);

    // The end of the fight.

    void 倒计时结束强制失败方阵亡();
    void 永久提升(int 攻击, int 生命); // for the rest of the match
    void 战斗结束();

    // Draws: the order of a unit's draws is part of the rules. What one is for is said to the reader only.

    int 获取随机数值(std::string_view 随机内容, int 随机编号); // 0 to 100
    float 获取区间随机数(int 随机编号, int 输出最小值, int 输出最大值);
    // Whether a chance in percent comes true; one of 0 draws nothing. Luck raises every draw: it helps the first and hinders the
    // second.
    bool 抽中(float 百分比, 随机流::编号 流) { return 百分比 > 0 && float(获取随机数值("", 流)) >= 100 - 百分比; }
    bool 低位抽中(int 百分比, 随机流::编号 流) { return 百分比 > 0 && 获取随机数值("", 流) < 百分比; }
    // The chance of a piece of equipment by its effect field: luck is with its owner, and against him where it is cursed.
    bool 装备抽中(int 效果, int 百分比, 随机流::编号 流)
    {
        return 效果 > 0 ? 抽中(float(百分比), 流) : 效果 < 0 && 低位抽中(百分比, 流);
    }

    // Skills that other classes ask for.

    void 获得金币(int 枚数); // one by one: every coin may set something off
    void 酒数值变化(int 数值);
    void 触发黛丝音符();
    void 黛丝计算恢复效果(int 攻击类型, float 恢复比率); // 1 a plain note, 2 a golden one
    void 音符失误(bool 大招音符);
    float 音符倍率() const;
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
    void 倒下();             // in every arena: a tombstone takes the place of the puppet and its bars
    void 测试结算击杀动画(); // shows how the opponent would finish this fighter; without a caller

private:
    struct 一击; // a hit on its way through the rules (battle/hit.h)
    struct 触发表;
    using 状态统计 = void (VKR_统计数据面板控制模块::*)(int, const std::string&, const std::string&, float, int, int);

    void created() override;

    bool 是联网客户端() const; // its life comes from the host
    float 总闪避率() const { return 闪避率 + LLSS_临时增加闪避率; }
    float 冷霜值() const { return 热度值 < 0 ? -热度值 : 0; }
    float 失血比例() const { return 1 - 当前生命值 / float(生命上限); }
    std::string 卡名(int 流派几, int 技能几) const; // "" for -1, -1
    void 刷新全部面板();
    void 刷新能量显示();
    void 播放动画(std::string_view 动画, bool 循环); // figure and shadow
    void 统计(状态统计 项目, std::string_view 名称, float 数值, int 流派几, int 技能几);
    void 飘字(std::string_view 内容);         // "免疫", "反击" and the like
    void 持续展示(std::string_view 技能名称); // in every arena: the camera may come at any time
    void 展示(std::string_view 技能名称) { 角色技能展示控制(玩家几, 当前角色, 技能名称); }
    连锁 加入连锁(连锁::种类 环节);
    void 重新计时(void (VKR_战斗UI控制角色::*方法)(), double 首次, double 间隔);

    // Setup.
    void 进场展示状态初始化();
    void 初始数据库();
    void 收起场上物件();
    void 读取基础属性();
    void 设置成就外观();
    void 刷新全部显示();
    void 盗窃对手装备();
    void 抽取诅咒布偶();
    void 开战装备();
    void 比对卡牌提升生命();
    void 军勋恶稳与恶魔交易();
    void 展开血量槽();
    void 所有持续特效开启关闭节点();

    // Schools.
    void 根据流派提升属性效果();
    void 双方提升结束最后进行初始负面提升计算();
    void 梦境血量平等();
    void 开战防护();
    void 削弱对手();
    void 开战大招();
    void 杜苟起手();
    void 开战状态();
    void 每秒添加流派效果();
    void 每秒英雄效果();
    void 水人转化生命攻击();
    void 每秒造成伤害();
    void 每秒恢复();
    void 每秒状态();
    void 每五秒效果();
    void 每6秒加强一次大招();
    engine::Routine 诅咒布偶惩罚(int 几秒);

    // Time.
    void 能量随时间恢复();
    void 每秒进行一次判定开启(); // every 0.1 s
    void 中毒发作();
    void 一个战斗秒结束();
    void 伤害随时间提升();
    void 行动轨迹反转();
    void 热度消退();
    void 麻痹消退();
    void 异常转化(float 消退数值);
    void 每一点五秒进行一次判定开启();
    void 每2秒进行一次(); // every second
    void 每两秒效果();
    void 抵抗之盾净化();
    void 固定间隔大招();
    void 每3秒触发事件();
    void NEW_记录或读取当前血量情况(bool 死亡添加判定);
    bool 回放未结束() const;
    void 每秒回放更新玩家生命情况(int 触发次数);

    // Life.
    void 生命变化之后();
    void 体型随生命变化();
    void 生命阈值触发(float& 损失生命值);
    bool 扣除生命(float 损失生命值, bool 至死); // true: the life has run out
    void 损失生命之后();
    bool 逃过死亡(float 损失生命值, bool 至死);
    void 临死回溯();
    void 最终防御生效();
    void 复活();
    void 角色受伤泛白();

    // The end of the fight.
    engine::Routine 角色阵亡(bool 强制阵亡);
    void 角色胜利();
    engine::Routine 胜利发表语言判定();
    void 胜利台词();
    int 胜利表情() const;
    void 结算战斗金币();
    void 停止战斗计时();
    void 战斗结束玩家初始属性更新();
    int 本场金币() const; // earned in this fight, net
    void 添加统计精细化内容(int 类型是, int 触发时间, std::string_view 前方名称, std::string_view 攻击类型,
        std::string_view 后方名称, float 数值, std::string_view 内容补充);
    // Such an entry at this moment, under the name of the card where there is one.
    void 记入战报(int 类型是, std::string_view 前方名称, std::string_view 攻击类型, std::string_view 后方名称, float 数值,
        std::string_view 名称, int 流派几, int 技能几);

    // One hit, in the order of its steps.
    bool 反戈反射(const 一击& 击);
    bool 判定命中(const 一击& 击);
    void 闪避攻击(const 一击& 击);
    void 命中附带控制(const 一击& 击);
    void 判定暴击(一击& 击);
    bool 抽取暴击(const 一击& 击, int 暴击修正);
    void 护甲之前增减(一击& 击);
    void 金钱诱惑减伤(一击& 击);
    void 结算暴击(一击& 击);
    void 结算蓄力(一击& 击);
    void 护甲抵挡(一击& 击);
    void 完美抵挡(一击& 击);
    void 抵挡之后(一击& 击);
    void 护甲进行减损();
    void 圣盾装备仅护甲进行减损();
    void 损耗护甲(float 比率);
    void 光之盾反击();
    bool 结算伤害(一击& 击); // false: absorbed whole, and nothing follows
    void 滚刀肉吸血(const 一击& 击);
    bool 反击吸收(const 一击& 击);
    void 恢复召唤单位(int 恢复生命值);
    float 结算伤害加成(const 一击& 击);
    void 刃铠能源与上限(一击& 击);
    bool 葫芦抵挡(const 一击& 击);
    void 召唤单位分担(一击& 击);
    void 酒池吸收(一击& 击);
    void 珂丽娜吸收(一击& 击);
    void 累计损失生命(int 损失生命);
    void 受伤触发与飘字(const 一击& 击);
    void 神圣吸血(const 一击& 击);
    void 伤害统计(const 一击& 击);
    void 受击之后(const 一击& 击);
    void 受伤额外攻击();
    void 额外攻击(int 流派几, int 技能几);

    // Statuses.
    bool 增益受阻() const;
    float 限制层数(float 当前层数, float 增加层数) const;
    void 增加护甲(int 数值, std::string_view 技能名称, int 流派几, int 技能几);
    void 获得护甲触发(int 数值);
    void 魔砖伤害(随机流::编号 流);
    int 恢复数值计算(int 数值) const;
    void 恢复触发();
    static std::string 返回治疗统计数据当前名称(int 数字编号);
    void 被吸取能量();
    void 累计寒霜(int 层数);
    void 增加寒霜(float 层数, std::string_view 技能名称, int 流派几, int 技能几);
    float 增加怒火(float 层数, std::string_view 技能名称, int 流派几, int 技能几); // how much of it fitted
    void 获得怒火触发();
    void 乱麻球爆发();

    // Counter-attack.
    bool 反击受阻();
    void 触发反击技能及特效显示(float 敌方造成伤害, std::string_view 伤害类型);
    int 反击触发能量() const { return 60 - 反击能量触发上限减少; }
    void 反击伤害(float 伤害, std::string_view 伤害类型);
    void 反击附加效果();

    // Attacks, energy and the ultimate.
    void 改变角色动画播放速度(float 新的速度);
    void 关于用户定义事件(const std::string& 事件, int& 数值);
    void 上弹();
    void 弹出音符(int 音符);
    engine::Routine 每次攻击结束判断行为();
    float 攻击后停顿() const;
    int 下次攻击方式();
    void 普通攻击对敌人造成伤害(int 攻击类型几);
    void 投掷动画延迟造成伤害(int 动作几, bool 可重复);
    void 弹射动画延迟造成伤害(std::string_view 标记类型, int 攻击几, bool 是弹回);
    engine::Routine 延迟造成伤害(float 延迟时间, int 造成伤害, std::string 伤害类型, std::string 技能名称, std::string 角色名称);
    engine::Routine 星闪返回(int 造成伤害, std::string 伤害类型, std::string 技能名称);
    engine::Routine 音符弹回(float 延迟时间, std::string 技能名称);
    bool 大招改为补箭();
    void 补足普通箭();
    bool 大招进行中() const; // it has still to strike, or to lead back to the attacks; a charge before it does not count
    engine::Routine 大招延迟回蓝(float 延迟时间);
    void 大招生效(int 阶段);
    void 大招登场();
    void 普通攻击命中音效(const std::string& 角色命中, const std::string& 被命中角色);
    void 恢复演示(int 数值);
    void 抵挡演示();
    void 中毒演示(int 数值, bool 暴击);
    void 闪避演示();
    void 额外攻击演示(int 攻击方式几);
    void 残影(std::string_view 动画, float 速度, std::array<float, 2> 滑到);
    void 展示招式(std::string_view 种类);
    void 姿态跟随状态();
    float 已显示护甲值 = 0;
    bool 受击留痕 = false; // of the last blow: one that was dodged, blocked or taken over leaves no mark

    // What a hit, a critical hit, an ultimate, a status, a dodge and a wound set off.
    void 暴击添加其他流派效果();
    void 释放大招触发效果();
    void BUFF获得触发调用(std::string_view 技能名称, int 传递数据); // the status, as the kind of arrow that it may bring
    void 闪避添加其他流派效果();
    void 闪避触发被动装备or角色();
    void 受伤添加流派效果事件(std::string_view 伤害类型);
    void 损失200生命触发其他流派效果(int 触发几次效果);
    void 损失400生命触发其他流派效果(int 触发几次效果);
    void 触发(const 触发表& 表, int 倍数 = 1);
    void 概率控制(float 百分比, float 持续时间, std::string_view 名称, int 流派几, int 技能几, 随机流::编号 流);
    void 概率金币(int 百分比, int 枚数, 随机流::编号 流);
    void 普攻触发装备();
    void 普攻触发英雄();
    void 普攻触发吸血(float 伤害数据);
    void 普攻触发戒指();
    void 奇怪匕首触发();
    void 正义之剑();
    void 内寒体质();
    bool 是远程() const; // attacks between the attacks are thrown

    // States that last for a time.
    engine::Routine 增伤百分比持续几秒(int 百分比);
    engine::Routine 泰然不惊造成眩晕(float 持续时间);
    engine::Routine 造成眩晕(float 持续时间);
    void 重新眩晕(float 持续时间);
    bool 可以眩晕() const;
    float 眩晕时长(float 持续时间) const;
    void 眩晕附带效果();
    void 进入眩晕();
    void 脱离眩晕();
    engine::Routine 免疫控制时间(int 几秒);
    engine::Routine 提升暴击率3秒();
    engine::Routine 冰封禁咒停止敌人攻击();
    engine::Routine 延迟造成起手伤害();
    engine::Routine 延迟造成火焰陨落伤害();
    engine::Routine 开启坚守状态();
    engine::Routine 触发金钱诱惑();
    engine::Routine 触发浑浊倒计时(int 恢复数值);
    engine::Routine 生命回响状态持续();
    engine::Routine 刃铠倒计时();
    engine::Routine 折射倒计时();
    engine::Routine 无敌触发(float 持续时间);
    engine::Routine 最终防御每秒消耗一次();
    engine::Routine 沉默触发(float 持续时间);
    engine::Routine 无敌斩冷却();
    engine::Routine 额外攻击一次时间判定(float 间隔);
    engine::Routine 正义之剑内置CD(float 间隔);
    engine::Routine 受伤额外攻击一次时间判定(float 间隔);
    engine::Routine 持久破甲时间控制(float 持续时间);
    engine::Routine 闪避提升攻击控制();
    engine::Routine 普攻暴击提升攻击控制();
    engine::Routine 反击特效调用相机显示();
    engine::Routine 初始延迟召唤宠物();
    float 首发召唤附加生命() const;
    void 激活宠物();

    // Heroes: each one's ultimate takes the number of its hit, and its own skills follow (battle/heroes/).
    void 大招_翼(int), 大招_克苏鲁之眼(int), 大招_史莱姆王(int), 大招_杜苟(int), 大招_鹿大师(int), 大招_醉酒仙(int),
        大招_诅咒勇者(int), 大招_伶(int), 大招_珂丽娜(int), 大招_恶将(int), 大招_星月(int), 大招_水人(int), 大招_弗利帝(int),
        大招_骑士长(int), 大招_黛丝(int), 大招_苍(int), 大招_大比兜之祖(int), 大招_大主教(int), 大招_屠夫(int), 大招_镰刀人(int),
        大招_耀(int), 大招_喷火兵(int), 大招_爱丽丝(int), 大招_虎喵(int), 大招_机统(int), 大招_莉莉嗒(int), 大招_灵敏(int),
        大招_白夜(int);

    void 初始战斗开始全员诅咒();
    void 反转持有装备(int 正反);
    int 抽取装备编号(const engine::List<int>& 装备流派);
    void 玩家几装备变化为诅咒提示(int 玩家几);
    void 玩家几装备变化为正常显示(int 玩家几);
    void 添加装备(bool 是诅咒);
    engine::Routine 诅咒勇者大招持续特效(int 判定几);

    int 比对双方卡牌数量() const;
    void 调用克苏鲁之眼大招效果(int 张数);
    engine::Routine 克苏鲁之眼大招展示(int 次数);
    engine::List<卡牌字典等级> 废除自身当前技能卡(int 张数);
    void 废除自身所有卡转化为生命攻击();

    void 翼提升规避(int 规避, float 上限);
    void 召唤史莱姆(VKR_召唤单位控制& 单位, int 生命, float 伤害);
    void 莉莉嗒剑痕(int 攻击类型几);
    void 耀射箭(bool 可重复);
    void 触发镰刀人旋刃();
    engine::Routine 虎喵完美抵挡内置CD();
    engine::Routine 弗利帝减伤倒计时();
    void 减少所受伤害(int 百分比);
    engine::Routine 星月大招造成伤害(float 流行数量);
    engine::Routine 延迟进入攻击循环(std::string 角色名称);
    engine::Routine 火海持续造成伤害();
    engine::Routine 鹿大师动画展示(float 大招百分比伤害);
    engine::Routine 鹿大师八卦阵倒计时();
    engine::Routine 内寒体质CD控制();
    engine::Routine 白夜大招触发();
    int 白夜施放次数();
    engine::Routine 灭陨落下();
    void 记录开战生命();
    void 记录回溯生命();
    int 回溯时刻() const;
    bool 爱丽丝回溯自身();
    engine::Routine 爱丽丝大招倒计时(float 持续时间);
    engine::Routine 爱丽丝限制恢复进入CD();
    engine::Routine 珂丽娜大招蓄力(float 延迟时间);
    engine::Routine 机统大招动画展示(float 大招百分比伤害);
    engine::Routine 骑士长倒计时();
    engine::Routine 大比兜触发();
    engine::Routine 大比兜移动触发效果();
    void 耀状态箭效果触发(int 种类);
    engine::Routine 耀大招动画展示(int 攻击次数, float 大招百分比伤害);
    engine::Routine 延迟第二次附带射击(float 第二次延迟攻击时间);
    void 大比兜前进(int 距离);
    engine::Routine 黛丝大招展示(int 次数);
    bool 黛丝由玩家弹奏() const;
};
