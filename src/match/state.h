#pragma once
// What the match controller knows, in plain structs with their start values. Setting one up anew is an assignment:
// `static_cast<每局状态&>(*this) = {};`.

#include "cards/card.h"
#include "match/records.h"
#include "match/shared_tables.h"
#include "net/round_record.h"

#include <optional>

template <class T = int>
using PerSlot = engine::Array<T, 8>; // one value for each of the eight players; 0 is the local one

inline const PerSlot<> 全无 = engine::filled<int, 8>(-1);

// The last three opponents of every player: [0 to 2][slot], -1 none.
using 对手历史 = engine::Array<PerSlot<>, 3>;
inline const 对手历史 无对手 = engine::filled<PerSlot<>, 3>(全无);

// The daily fields that change a match of the highest ranks.
enum 巅峰领域 { 极乐领域, 温顺领域, 陡壁领域, 搓手领域, 激斗领域, 愉悦领域, 森林领域, 洞穴领域, 冬泳领域, 爆裂领域 };

enum 联网身份 { 离线, 房间主机, 房间客机 };
enum 比赛种类 { 普通对局, 擂主赛, 天梯赛, 赌巅赛 };
enum 难度 { 常规难度, 新手难度, 困难难度 };

// What kind of match is played. Set in the lobby and by the referee, kept until they are chosen again.
struct 对局规则 {
    int 联网对战判定 = 离线;
    int 擂台比赛模式 = 普通对局;
    bool 擂台回放 = false;          // the fighters' lives follow a stored record
    bool 匹配模式 = false;          // casual: no points at stake
    int 匹配模式更改了难度编号 = 0; // 0 unchanged, else 1 to 8
    int 游戏模式 = 常规难度;
    bool 破限玩法 = false;
    bool 新手教程判定 = false;
    bool 解锁祈福模式 = false;
    bool 解锁鼠鼠模式 = false, 解锁牛牛模式 = false, 解锁兔兔模式 = false, 解锁猪猪模式 = false;
    int 当日巅峰之旅 = -1;        // a 巅峰领域, -1 none
    int 本轮裁判选择编号是几 = 0; // a 裁判
    int 裁判模式 = 0;             // its special rules
    int 裁判机制_基础生命值 = 0;
    int 裁判机制_裁判总时间 = 0; // limit of a fight, in ticks of 0.9 s
    int 裁判机制_伤害提升时间 = 0;
    int 裁判机制_伤害提升百分比 = 0;
    int 当前匹配难度等级 = 0;                           // 3 to 20
    PerSlot<> 当前可用流派;                             // the eight schools in play
    PerSlot<> 当前道具使用情况;                         // dipper items used for this match
    PerSlot<> 破限卡流派, 破限卡技能几, 破限卡增加等级; // limit-break card of each player

    enum { 无特殊规则, 鼠规则, 牛规则, 猪规则 }; // values of 裁判模式
    bool 鼠模式() const { return 裁判模式 == 鼠规则; }
    bool 牛模式() const { return 裁判模式 == 牛规则; }
    bool 是联网() const { return 联网对战判定 != 离线; }
    bool 是主机() const { return 联网对战判定 == 房间主机; }
    bool 是客机() const { return 联网对战判定 == 房间客机; }

    FIELDS(联网对战判定, 擂台比赛模式, 擂台回放, 匹配模式, 匹配模式更改了难度编号, 游戏模式, 破限玩法, 新手教程判定, 解锁祈福模式,
        解锁鼠鼠模式, 解锁牛牛模式, 解锁兔兔模式, 解锁猪猪模式, 当日巅峰之旅, 本轮裁判选择编号是几, 裁判模式, 裁判机制_基础生命值,
        裁判机制_裁判总时间, 裁判机制_伤害提升时间, 裁判机制_伤害提升百分比, 当前匹配难度等级, 当前可用流派, 当前道具使用情况,
        破限卡流派, 破限卡技能几, 破限卡增加等级)
};

// The hero and referee selection; a match can be saved and resumed there too.
struct 选人状态 {
    engine::Array<int, 2> 当前选人剩余刷新次数是;
    engine::Array<std::string, 4> 当前选人角色名称是;
    int 存档确定了裁判了 = -1;
    int 选择角色道具刷新次数 = 0;
    int 装备_道具刷新次数 = 0, 遗物_道具刷新次数 = 0;
    int 巅峰之旅累积次数 = 0;
    bool 对手已就位 = false; // they have been fitted to this match, which happens once

    FIELDS(当前选人剩余刷新次数是, 当前选人角色名称是, 存档确定了裁判了, 选择角色道具刷新次数, 装备_道具刷新次数,
        遗物_道具刷新次数, 巅峰之旅累积次数, 对手已就位)
};

// The save on this device.
struct 存档状态 {
    int 存档标识符 = 0;          // 10000 to 99999
    int 可以存档判定 = 0;        // 0 nothing to save, 1 selection, 2 match
    bool 当前有存档判定 = false; // it waits to be resumed

    FIELDS(存档标识符, 可以存档判定, 当前有存档判定)
};

// Relics, equipment and perks whose effect or account the match controller keeps. All start anew with every match and every
// special fight.
struct 物品效果 {
    // Held from 1 on; some count what is left of them.
    PerSlot<> 短小精悍, 掌控灯, 精算天才, 成长保险, 好奇帽衫, 主角光环, 配角光环, 金刚罩, 骨灰盒, 绝命稻草, 收租令, 强迫症诊断书,
        香槟, 写轮眼, 传家宝, 信用卡, 胜利者之剑, 贷款协议剩余次数, 理财秘籍, 死士徽章伤害, 不败旗帜, 不败旗帜触发,
        玩家基础伤害计算增加, 保护伞, 保护伞触发间隔, 古代披风, 龙之泪;
    PerSlot<> 流派秘笈 = 全无, 传家宝上一轮流派1 = 全无, 传家宝上一轮流派2 = 全无; // schools
    int 恶魔诱惑 = 0, 黄金三角 = 0, 折扣卷 = 0, 莫比乌斯环 = 0, 点灵成金 = 0, 点灵成金本轮累计次数 = 0, 七星灯 = 0,
        七星灯触发次数 = 0, 神迹耳环 = 0, 武器大师 = 0, 锁定操作回合 = 0, 帝王漏斗 = 0, 霸王餐卷 = 0, 寒冰古符 = 0;

    // What they have brought so far.
    PerSlot<> 胜利者之剑累计获得金币, 飞行器材累计获得金币, 信用卡损失金币, 短小精悍累计次数, 掌控灯累计获得金币,
        好奇帽衫累计获得金币, 发财树累计获得金币, 金刚罩累计减少伤害, 骨灰盒累计恢复生命值, 凤凰蛋累计恢复生命值,
        生长激素累计获得经验值, 写轮眼累计获得技能数量, 孙子兵法累计获得金币, 人寿保险累计获得金币, 高级人寿累计获得金币,
        掠财之矛累计获得金币, 招财猫累计获得金币, 成长保险累计获得金币, 传家宝累计获得金币, 强迫症诊断书累计获得金币,
        一条咸鱼累计获得金币, 超级咸鱼累计获得金币, 理财秘笈累计额外获得金币, 保护伞累计减少玩家伤害, 嗜血剑吸取生命值,
        龙之泪累计获得金币;
    PerSlot<std::string> 恶魔契约获得流派经验统计, 写轮眼累计获得技能;
    std::string 幸福礼盒累计获得技能, 七星遗宝累计获得技能, 七星遗宝2累计获得技能, 七星遗宝3累计获得技能;
    int 黄金三角累计获得金币 = 0, 折扣卷累计节省金币 = 0, 霸王餐卷累计节省金币 = 0, 随机打折卷节省金币 = 0,
        随机装置累计获得个数 = 0, 刷新球累计节省金币 = 0, 段位徽章累计获得刷新次数 = 0, 诡异刷新球累计获得刷新次数 = 0,
        高级刷新球累计获得刷新次数 = 0, 点灵成金累计获得金币 = 0, 莫比乌斯环累计刷新次数 = 0;

    PerSlot<> 本场游戏战胜过玩家几; // how often the local player beat each
    PerSlot<bool> 当前玩家几是被诅咒状态;
    bool 每场战斗只反馈一次BUG = false;

    FIELDS(短小精悍, 掌控灯, 精算天才, 成长保险, 好奇帽衫, 主角光环, 配角光环, 金刚罩, 骨灰盒, 绝命稻草, 收租令, 强迫症诊断书,
        香槟, 写轮眼, 传家宝, 信用卡, 胜利者之剑, 贷款协议剩余次数, 理财秘籍, 死士徽章伤害, 不败旗帜, 不败旗帜触发,
        玩家基础伤害计算增加, 保护伞, 保护伞触发间隔, 古代披风, 龙之泪, 流派秘笈, 传家宝上一轮流派1, 传家宝上一轮流派2, 恶魔诱惑,
        黄金三角, 折扣卷, 莫比乌斯环, 点灵成金, 点灵成金本轮累计次数, 七星灯, 七星灯触发次数, 神迹耳环, 武器大师, 锁定操作回合,
        帝王漏斗, 霸王餐卷, 寒冰古符, 胜利者之剑累计获得金币, 飞行器材累计获得金币, 信用卡损失金币, 短小精悍累计次数,
        掌控灯累计获得金币, 好奇帽衫累计获得金币, 发财树累计获得金币, 金刚罩累计减少伤害, 骨灰盒累计恢复生命值,
        凤凰蛋累计恢复生命值, 生长激素累计获得经验值, 写轮眼累计获得技能数量, 孙子兵法累计获得金币, 人寿保险累计获得金币,
        高级人寿累计获得金币, 掠财之矛累计获得金币, 招财猫累计获得金币, 成长保险累计获得金币, 传家宝累计获得金币,
        强迫症诊断书累计获得金币, 一条咸鱼累计获得金币, 超级咸鱼累计获得金币, 理财秘笈累计额外获得金币, 保护伞累计减少玩家伤害,
        嗜血剑吸取生命值, 龙之泪累计获得金币, 恶魔契约获得流派经验统计, 写轮眼累计获得技能, 幸福礼盒累计获得技能,
        七星遗宝累计获得技能, 七星遗宝2累计获得技能, 七星遗宝3累计获得技能, 黄金三角累计获得金币, 折扣卷累计节省金币,
        霸王餐卷累计节省金币, 随机打折卷节省金币, 随机装置累计获得个数, 刷新球累计节省金币, 段位徽章累计获得刷新次数,
        诡异刷新球累计获得刷新次数, 高级刷新球累计获得刷新次数, 点灵成金累计获得金币, 莫比乌斯环累计刷新次数,
        本场游戏战胜过玩家几, 当前玩家几是被诅咒状态, 每场战斗只反馈一次BUG)
};

// Starts anew with every new match and every special fight; a resumed match brings its own.
struct 战局状态 {
    int 当前战斗回合数 = 0;
    bool 战斗中判定 = false;
    int 战斗读取判定 = 0; // 1 until the first fight after a match saved in mid-fight
    int 当前卡破限等级 = 0;
    engine::List<std::string> 判断本局解锁的新成就编号内容及名称; // name and description in turn
    engine::List<int> 角色特殊数据存储{0};
    engine::List<int> 擂台赛数据记录 = engine::List<int>::of(擂台数据::项数);
    engine::Array<int, 32> 本轮随机值; // one seed for each random stream of the battle
    int 总控伪随机数通用 = 0, 记录开始前伪随机值 = 0;
    PerSlot<engine::List<int>> 玩家回放生命数值;          // life in each second of the fight
    PerSlot<> 玩家几累计增加攻击, 玩家几累计增加生命上限; // gained over the match
    PerSlot<> 局内计算永久提升攻击, 局内计算永久提升生命; // gained in this fight
    PerSlot<> 金币累计提升数值, 累计消费提升效果计算;
    对手历史 玩家几匹配上几局对手信息 = 无对手;  // read by the pairing
    对手历史 结束前存储匹配信息 = 无对手;        // written by it
    engine::Array<int, 3> 玩家0遗物当前使用次数; // -1 hides the number

    FIELDS(当前战斗回合数, 战斗中判定, 战斗读取判定, 当前卡破限等级, 判断本局解锁的新成就编号内容及名称, 角色特殊数据存储,
        擂台赛数据记录, 本轮随机值, 总控伪随机数通用, 记录开始前伪随机值, 玩家回放生命数值, 玩家几累计增加攻击,
        玩家几累计增加生命上限, 局内计算永久提升攻击, 局内计算永久提升生命, 金币累计提升数值, 累计消费提升效果计算,
        玩家几匹配上几局对手信息, 结束前存储匹配信息, 玩家0遗物当前使用次数)
};

// Starts anew with every new match only.
struct 每局状态 {
    int 游戏时长简化 = 0; // seconds, in steps of 5
    int 总局战斗出局玩家累计 = 0;
    int 玩家累计淘汰玩家次数 = 0, 玩家读档次数 = 0, 结算时额外金币奖励数值 = 0;
    int 遗物商店额外刷新次数 = 0, 装备商店额外刷新次数 = 0;
    bool 本场战斗胜利判定 = false; // the local player has won the match
    bool 本局是否击杀玩家 = false, 当前连败状态成就前提完成 = false;
    PerSlot<> 玩家胜利累计状态; // wins in a row, below 0 losses
    PerSlot<> 玩家连胜累计伤害;
    PerSlot<> 一条咸鱼剩余回合数, 超级咸鱼剩余回合数;
    PerSlot<> 祝福法盘 = 全无, 幸运草 = 全无; // schools
    PerSlot<> 祝福法盘累计获得经验值, 幸运草累计获得金币;
    int 七星遗宝 = 0, 七星遗宝2 = 0, 七星遗宝3 = 0;
    卡牌字典 七星遗宝卡是, 七星遗宝2卡是, 七星遗宝3卡是;
    PerSlot<> AI获得卡牌位次; // how far each opponent has followed its purchase list
    PerSlot<> 鼠模式获取卡牌位次后移;
    PerSlot<> 牛模式其他玩家积累提升数字;
    engine::Array<卡牌字典, 4> 当前显示出售卡牌情况 = engine::filled<卡牌字典, 4>({-1, -1});
    engine::Array<int, 4> 出售卡牌等级; // that the player held when it was dealt
    engine::Array<bool, 4> 当前卡牌购买状态记录;
    bool 设备购置完成判定 = true;
    bool 设备稍后再选 = false; // the offer has been put off
    engine::Array<int, 3> 记录当前设备发放编号;
    engine::List<int> 本局遗物编号; // what the merchant offers now
    int 主机随机数 = 0, 记录主机随机值 = 0;
    int 杜苟当前概率 = 0, 杜苟当前空选概率 = 0, 杜苟基础概率和叠加概率 = 0, 杜苟刷新提升概率 = 0;
    bool 命悬一线已触发 = false; // the perk heals from then on
    bool 变化待选 = false;       // the pig's offer has no answer yet
    // Cards that relics still owe the local player: one comes each second.
    int 幸福礼盒剩余 = 0;
    engine::Array<int, 3> 七星遗宝剩余; // by relic slot

    FIELDS(游戏时长简化, 总局战斗出局玩家累计, 玩家累计淘汰玩家次数, 玩家读档次数, 结算时额外金币奖励数值, 遗物商店额外刷新次数,
        装备商店额外刷新次数, 本场战斗胜利判定, 本局是否击杀玩家, 当前连败状态成就前提完成, 玩家胜利累计状态, 玩家连胜累计伤害,
        一条咸鱼剩余回合数, 超级咸鱼剩余回合数, 祝福法盘, 幸运草, 祝福法盘累计获得经验值, 幸运草累计获得金币, 七星遗宝, 七星遗宝2,
        七星遗宝3, 七星遗宝卡是, 七星遗宝2卡是, 七星遗宝3卡是, AI获得卡牌位次, 鼠模式获取卡牌位次后移, 牛模式其他玩家积累提升数字,
        当前显示出售卡牌情况, 出售卡牌等级, 当前卡牌购买状态记录, 设备购置完成判定, 设备稍后再选, 记录当前设备发放编号,
        本局遗物编号, 主机随机数, 记录主机随机值, 杜苟当前概率, 杜苟当前空选概率, 杜苟基础概率和叠加概率, 杜苟刷新提升概率,
        命悬一线已触发, 变化待选, 幸福礼盒剩余, 七星遗宝剩余)
};

// The merchant who visits between fights, or the tree that grants a wish. He offers 本局遗物编号.
struct 来访状态 {
    bool 等待选择 = false;    // the player has taken nothing yet
    std::string 当前商店类型; // "装备", "遗物", "鼠鼠" or "祈愿"
    int 当前商店等级 = 0;     // 4: the extra legendary equipment
    int 点击商人次数 = 0;

    FIELDS(等待选择, 当前商店类型, 当前商店等级, 点击商人次数)
};

// Relics that have marked a school on the local player's bar.
struct 流派标记 {
    engine::Array<std::string, 3> 当前遗物名称; // empty: no mark
    engine::Array<int, 3> 标记遗物位置;         // the relic's slot
    engine::Array<int, 3> 当前遗迹使用累计次数;

    FIELDS(当前遗物名称, 标记遗物位置, 当前遗迹使用累计次数)
};
struct 流派栏状态 {
    int 当前玩家主流派 = -1, 当前玩家副流派 = -1;
    int 当前学习流派1 = -1, 当前学习流派2 = -1; // the schools of the card taken last

    FIELDS(当前玩家主流派, 当前玩家副流派, 当前学习流派1, 当前学习流派2)
};

// Schools that the players wished for or exchanged; -1 none.
struct 祈愿状态 {
    PerSlot<> 祈愿流派 = 全无;
    PerSlot<> 本局原有流派 = 全无, 本局转化流派 = 全无;

    // One of the match's schools as this player has it, and back.
    int 转化后流派(int 玩家几, int 流派) const { return 流派 == 本局原有流派[玩家几] ? 本局转化流派[玩家几] : 流派; }
    int 转化前流派(int 玩家几, int 流派) const { return 流派 == 本局转化流派[玩家几] ? 本局原有流派[玩家几] : 流派; }

    FIELDS(祈愿流派, 本局原有流派, 本局转化流派)
};

// The pairing and the fights of the current round.
struct 回合状态 {
    engine::List<int> 当前剩余数字;                               // players still to be paired
    engine::List<int> 第1组信息, 第2组信息, 第3组信息, 第4组信息; // arena 1 to 4: leader, then opponent
    engine::List<int>& 第几组信息(int 场地几)
    {
        engine::List<int>* 各组[] = {&第1组信息, &第2组信息, &第3组信息, &第4组信息};
        return *各组[场地几 - 1];
    }
    engine::List<int> 当前回合的分配情况; // the host's pairing
    int 本轮战斗匹配玩家数量 = 0;
    int 判断当前第几组有分身 = 0; // arena whose opponent is a copy, 0 none
    int 随机数出现次数 = 0;
    engine::Array<bool, 4> 场地战斗中判定;
    engine::Array<int, 4> 场地几死亡玩家;
    engine::Array<engine::Array<bool, 2>, 4> 场地已阵亡; // by arena: leader, opponent
    int 活跃场地数字 = 0;
    bool 结算判定 = false;
    PerSlot<> 玩家几结算掉血计算; // life that the round end takes
    int 本场战斗击杀玩家编号 = 0;
    engine::Array<int, 16> 当前流派几累计卡牌数量;
    int 当前是在场地几页面 = 0; // 1 to 4; 0 before the first arena is shown
    int 当前场景右侧是玩家几 = 0, 当前场景左侧是玩家几 = 1;
    bool 操作战斗锁定切场判定 = false, 特殊展示战斗情况不允许切换判定 = false;
    bool 测试裸装对战 = false;
    int 返回总经验 = 0, 返回主流派1累计经验 = 0, 返回主流派2累计经验 = 0;
    std::optional<卡牌字典> 返回拥有的彩卡1, 返回拥有的彩卡2;

    FIELDS(当前剩余数字, 第1组信息, 第2组信息, 第3组信息, 第4组信息, 当前回合的分配情况, 本轮战斗匹配玩家数量,
        判断当前第几组有分身, 随机数出现次数, 场地战斗中判定, 场地几死亡玩家, 场地已阵亡, 活跃场地数字, 结算判定,
        玩家几结算掉血计算, 本场战斗击杀玩家编号, 当前流派几累计卡牌数量, 当前是在场地几页面, 当前场景右侧是玩家几,
        当前场景左侧是玩家几, 操作战斗锁定切场判定, 特殊展示战斗情况不允许切换判定, 测试裸装对战, 返回总经验, 返回主流派1累计经验,
        返回主流派2累计经验, 返回拥有的彩卡1, 返回拥有的彩卡2)
};

// The dealer's pool, what everybody owns, and the local player's shop.
struct 牌局状态 {
    // By player slot, one entry per card in school x 23 + column order.
    engine::Array<engine::List<卡牌字典等级>, 8> 本局玩家卡牌等级判定;
    engine::Array<engine::Array<int, 16>, 8> 所有玩家流派等级; // school experience
    // Copies left. A pair card counts in both of its schools' rows.
    engine::Array<engine::Array<int, 23>, 16> 流派几技能几卡牌数量;
    engine::Array<int, 16> 统计流派几卡牌数量;
    PerSlot<> 禁用卡组 = 全无; // banned schools

    // The local player's purchases, one entry each.
    engine::List<int> 玩家获取卡牌时金币数字, 获得卡牌消费金币数字, 玩家本局累计获得流派几, 玩家本局累计获得技能几;
    int 获得下一张卡前浪费金币 = 0;

    int 刷新金币数值 = 20; // what a refresh costs now: 0, 10 or 20
    int 当前刷新价格 = 20; // the price once free refreshes are used up
    int 随机金币数值 = 100;
    int 随机装置 = 0;
    bool 锁定判定 = false; // the row is kept
    int 出售张数 = 3;      // cards in the row, 3 or 4

    FIELDS(本局玩家卡牌等级判定, 所有玩家流派等级, 流派几技能几卡牌数量, 统计流派几卡牌数量, 禁用卡组, 玩家获取卡牌时金币数字,
        获得卡牌消费金币数字, 玩家本局累计获得流派几, 玩家本局累计获得技能几, 获得下一张卡前浪费金币, 刷新金币数值, 当前刷新价格,
        随机金币数值, 随机装置, 锁定判定, 出售张数)
};

// The ox referee's greenhouse, by plot.
struct 耕地存档 {
    engine::Array<int, 40> 存档位置几流派几 = engine::filled<int, 40>(-1);
    engine::Array<int, 40> 存档位置几技能几 = engine::filled<int, 40>(-1);
    engine::Array<int, 40> 存档位置几设备几 = engine::filled<int, 40>(-1);
    // What found no empty plot, oldest first.
    engine::List<卡牌字典> 超出大棚空间外面的卡牌统计;
    engine::List<int> 超出大棚空间外的设备统计;
    bool 有新内容 = false; // that the player has not looked at

    FIELDS(存档位置几流派几, 存档位置几技能几, 存档位置几设备几, 超出大棚空间外面的卡牌统计, 超出大棚空间外的设备统计, 有新内容)
};

// What one skill did in a fight.
struct 传输数据组合 {
    std::string 技能名称, 技能图片; // the picture's path, if it has one
    int 触发次数 = 0;
    std::string 伤害类型;
    float 累计伤害 = 0;
    float 额外影响伤害 = 0; // added or taken by armour break and armour

    FIELDS(技能名称, 技能图片, 触发次数, 伤害类型, 累计伤害, 额外影响伤害)
};
struct 参战者 {
    int 玩家 = -1; // none
    std::string 角色;
    bool 是分身 = false;

    FIELDS(玩家, 角色, 是分身)
};
// The figures of the last fights, for one side of each arena.
struct 战斗统计 {
    engine::Array<参战者, 4> 各场角色;
    engine::Array<engine::Array<engine::List<传输数据组合>, 4>, 9> 各类明细; // by kind and arena
    engine::Array<engine::Array<float, 4>, 9> 各类总数;

    FIELDS(各场角色, 各类明细, 各类总数)
};

// One event of the local player's last fight, as the battle reports it.
struct 战斗事件 {
    int 类型是 = 0; // a 战报::种类
    std::string 触发时间, 前方名称, 后方名称, 攻击类型;
    float 数值 = 0; // below 0: armour broken, frost
    int 当前生命值 = 0;
    std::string 内容补充;

    FIELDS(类型是, 触发时间, 前方名称, 后方名称, 攻击类型, 数值, 当前生命值, 内容补充)
};

// The series of six gamble-peak fights.
struct 擂台状态 {
    engine::List<角色整局信息存储字典> 赌巅剩余对手信息;
    int 当前赌巅的对手索引是 = 0;
    int 巅峰赛战斗到第几个位置 = 0, 赌巅胜利次数 = 0;

    FIELDS(赌巅剩余对手信息, 当前赌巅的对手索引是, 巅峰赛战斗到第几个位置, 赌巅胜利次数)
};

// An online room. Seats are the room's; slots are this device's, with itself in slot 0.
struct 联网状态 {
    int OL_当前房间号 = -1;
    int OL_自身分配的位次 = 0; // seat; 0 is the host
    int OL_当前玩家数字 = 0;   // people in the room; their slots come first
    PerSlot<> OL_定好其他玩家网络ID = 全无;
    int OL_返回裁判编号 = 0;
    bool OL_自身被淘汰 = false;
    bool OL_数据位置兑换 = false;
    int OL_数据组兑换 = 0;
    网络_回合信息_数据传递 OL_回合数据整合;
    bool OL_主动发送了内容 = false;
    bool 主机接受信息判定 = false;
    int 每秒几次 = 0;
    engine::List<int> 上传服务器数据;
    engine::List<int> 所有玩家权威生命 = engine::absent, 所有玩家权威金币 = engine::absent;

    FIELDS(OL_当前房间号, OL_自身分配的位次, OL_当前玩家数字, OL_定好其他玩家网络ID, OL_返回裁判编号, OL_自身被淘汰,
        OL_数据位置兑换, OL_数据组兑换, OL_回合数据整合, OL_主动发送了内容, 主机接受信息判定, 每秒几次, 上传服务器数据,
        所有玩家权威生命, 所有玩家权威金币)
};

// What the game knows of the account, filled at every login.
struct 帐号状态 {
    int 玩家登录账号ID = 0;
    bool 聊天管理员 = false; // may close all rooms and start them; the server says so
    std::string 游戏本局玩家名称;
    std::string 当前登陆账号, 当前登陆密码; // in memory only, for the login after each match
    int 游戏本局玩家积分 = 0;
    int 玩家当前星能 = 0, 玩家当前英灵碎片 = 0;
    int 商店累计消费 = 0, 今日累计战斗次数 = 0, 玩家当前逃跑次数 = 0, 每日剩余建议次数 = 0;
    int 游戏玩家赛季服务器排名 = 0, 存储当前天梯排名 = 0, 局外成就等级 = 0;
    engine::List<int> 玩家道具数量 = engine::List<int>::of(8);
    engine::List<int> 当前店铺售卖内容;
    engine::List<int> 当前成就状态情况 = engine::List<int>::of(33);
    engine::List<int> 当前禁用卡组编号, 当前禁用裁判编号, 当前禁用角色编号, 需要购买解锁编号;
    engine::List<int> 本赛季奖励内容, 本赛季奖励数量; // 39 rewards: kind and amount
    engine::List<int> 实时更新可以获得奖励内容编号;
    int 当前战斗激活宠物 = 0;
};

// Settings that are kept on the device.
struct 设置状态 {
    int 当前设置语言编号 = 0;       // 0 Chinese, 1 English
    engine::Array<int, 7> 设置按钮; // battle UI, frame rate, effect volume, data panel, school panel, music volume, counter flash
    engine::Array<int, 40> 成就激活设置存档{{0, -1, -1}}; // entries 1 and 2: the two perks, -1 none
    engine::Array<int, 10> 小红点UI提示状态判定;
    engine::Array<bool, 12> 进入游戏_裁判几提示状态判定;
    bool 简化模式 = false;
    bool 是否开启推荐卡牌提示 = true;
    bool 血量差是显示百分比 = false;
    bool 是否锁定上限 = true;
    bool 测试BATE版本 = false, 从新设计主页面 = false;

    FIELDS(当前设置语言编号, 设置按钮, 成就激活设置存档, 小红点UI提示状态判定, 进入游戏_裁判几提示状态判定, 简化模式,
        是否开启推荐卡牌提示, 血量差是显示百分比, 是否锁定上限, 测试BATE版本, 从新设计主页面)
};
