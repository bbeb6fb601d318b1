#pragma once
// The match controller: the one object that runs a match and that every page reaches the others through.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "items/relics.h"
#include "match/achievement_numbers.h"
#include "match/state.h"
#include "net/account_record.h"

struct 消息;

class KX_client;
class UI_游戏失败控制;
class UI_游戏胜利控制;
class VKR_0000_兑换码功能模块;
class VKR_000_发生网络错误返回提示;
class VKR_00_主页面商店抽奖卷;
class VKR_00_主页面商店改名功能;
class VKR_00_主页面常规导航;
class VKR_00_主页面角色相册总控;
class VKR_00_主页面首次登陆改名;
class VKR_00_外部面板图鉴统计;
class VKR_00_擂主赛总控;
class VKR_00_记忆碎片调去界面控制;
class VKR_00_道具奖励通用窗口;
class VKR_01_初始战斗裁判简介模块;
class VKR_01_猪猪模式变化选择按钮;
class VKR_01_玩家角色头像设置;
class VKR_01_角色初始展示对局总控;
class VKR_01_起始对垒显示面板;
class VKR_02_基地场景控制;
class VKR_03_点击准备好了按住;
class VKR_04_装备or遗迹商人控制;
class VKR_05_历史信息内容控制;
class VKR_05_牛牛裁判专属玩法设计;
class VKR_05_牛牛设备总控;
class VKR_05_装备遗迹单独显示栏;
class VKR_05_解说员鼓励;
class VKR_05_音乐模式机制总控;
class VKR_06_成就完成提示;
class VKR_07_结算画面代码;
class VKR_08_NEW擂台数据_战斗控制;
class VKR_08_NEW擂台赛预制体;
class VKR_DD_回合显示调用;
class VKR_UI_角色面板;
class VKR_UI提示模块控制;
class VKR_UI显示关闭总控调整;
class VKR_UI设置面板控制;
class VKR_主界面_店铺;
class VKR_主界面_成就;
class VKR_主界面_道具;
class VKR_卡牌名称及简介返回;
class VKR_卡牌展开模块控制;
class VKR_发牌总控代码;
class VKR_天梯排行榜;
class VKR_平衡投票代码控制;
class VKR_战斗UI控制角色;
class VKR_战斗时间控制;
class VKR_本地数据存储调用;
class VKR_流派控制总控;
class VKR_点击玩家命数选择情况展示控制;
class VKR_玩家排行控制代码;
class VKR_登录页面操控;
class VKR_统计数据面板控制模块;
class VKR_装备名称简介图片调用;
class VKR_装备排行代码控制;
class VKR_角色匹配栏总控制;
class VKR_角色天赋树内容调用;
class VKR_角色排行控制代码;
class VKR_连接信息未按时回收提示;
class VKR_返回段位图片及内容;
class VKR_选人页面总控制;
class VKR_遗物_祝福_替换通用代码;
class VKR_遗物排行代码控制;
class VKR_金币流获取金币代码;
class VKR_镜头切换控制;
class 回合牌;

class VKR_角色属性总控 : public engine::Node,
                         public 对局规则,
                         public 选人状态,
                         public 存档状态,
                         public 物品效果,
                         public 战局状态,
                         public 每局状态,
                         public 祈愿状态,
                         public 回合状态,
                         public 擂台状态,
                         public 联网状态,
                         public 帐号状态,
                         public 设置状态 {
public:
    using Node::Node;
    void created() override;

    PerSlot<角色整局信息存储字典> 玩家全局信息存储;          // slot 0 has a hero name from the hero pick on
    engine::List<角色整局信息存储字典> list玩家全局信息存储; // the seven generated opponents
    账号信息 本局帐号信息;
    int 玩家自身数据数量 = 0;                            // records of the player's own matches that may fight in the arena today
    engine::Array<std::string, 28> 玩家可以选择角色名称; // a hero's number is its place here

    // What rules ask of every player slot, and do to it.
    对局匹配数据字典& 战况(int 玩家几) const; // in the standings bar
    bool 存活(int 玩家几) const { return 战况(玩家几).当前玩家生命值 >= 1; }
    bool 是联网玩家(int 玩家几) const { return 是联网() && OL_定好其他玩家网络ID[玩家几] != -1; } // has a device of its own
    int 规则积分() const;                // the points by which rules go easy on a beginner; in a room nobody is one
    void 改变生命(int 玩家几, int 变化); // shown in the standings bar
    void 恢复生命(int 玩家几, int 数量); // up to 50; never takes any
    void 发放金币(int 玩家几, int 数量);
    遗物 持有遗物(int 玩家几, int 位置几) const;       // position 0 to 2; 无 under the mouse referee
    鼠鼠 持有鼠鼠(int 玩家几, int 位置几) const;       // its level is the position + 1
    void 增加流派经验(int 玩家几, int 流派, int 经验); // the local player's shows in the school bar
    void 记入擂台数据(int 第几项, int 数量);           // for the local player, in rounds 1 to 20
    void 记入擂台经验(int 流派, int 经验);             // the same, in the entry of one of his schools
    const engine::Array<int, 7>& 商人回合() const;     // at whose end relics and equipment come in turn
    int 已有遗物阶段() const;                          // whose effects count in this round, 0 to 3

    // Before the match.
    void 收到匹配对手(const engine::List<角色整局信息存储字典>& 记录); // the server's seven records for slots 1 to 7
    int 返回角色编号(const std::string& 角色) const;                   // -1: no such hero
    void 设置为匹配模式();
    void 设置为排位模式();
    void 玩家点击进入游戏(bool 是读档);
    void 玩家进入选人画面读档();
    void 初始化祈愿转化可用流派();
    void 玩家进入选人画面更新使用道具情况();
    void 随机AI_NPC设定();
    角色整局信息存储字典 返回完整的NPC随机信息();
    void 玩家点击选择角色();
    void 设置为鼠鼠模式相关设置();
    void 设置为牛牛模式();
    void 设置为兔兔模式();
    void 设置为鸡总裁模式();
    void 设置为猪猪模式();
    void 设置为猪猪BOSS战模式();
    void 布置裁判(int 裁判编号, int 模式); // his picture, music and shop controls

    // The match, round by round.
    // 擂台赛类型: 0 normal match, 1 arena champion or ladder, 2 gamble peak.
    void 进入初始界面_设置初始界面(bool 是读档, int 擂台赛类型);
    void 进入到战斗画面UI初始化();
    void 每5秒进行一次();
    void 玩家点击准备好了();
    engine::Routine 延迟更新对战信息(bool 是测试);
    void 玩家及AI消费判定执行(int 第几个);
    bool 返回当前卡是否可以获得(int 玩家几, int 流派几, int 技能几) const;
    void 其他玩家删除自己的已存在技能卡(int 玩家几, int 流派几, int 技能几);
    engine::List<int> OL_返回匹配信息组合(); // two slots for each arena, the leader first; the lowest slot leads arena 1
    int 随机匹配对手(int 玩家几匹配);        // a place in 当前剩余数字
    void 更新匹配对手信息记录(int 玩家几更新, int 匹配的是玩家几);
    void 确定组合后更新对战信息排列();
    void 四个场地战斗开始(bool 是测试);
    void 四个场地中间阶段数值更新(bool 是测试);
    void 四个场地开始战斗控制();
    void 点击了场地几切换界面(int 场地几);
    void 收到场地几玩家几失败(int 场地, int 玩家几失败); // 玩家几失败: 1 the leader, 2 the opponent
    void 设置本轮结束金币奖励_伤害计算_生命排序_匹配信息();
    engine::Routine 延迟2秒播放淘汰(bool 有玩家淘汰);
    void 设置其他玩家遗物效果更新(int 遗物位置几);
    void 设置其他玩家鼠鼠效果更新(int 鼠鼠编号几);
    void 牛牛模式模拟其他玩家提升效果(int 提升等级数字); // their cards fall back to level 1 and rise again on a budget of points
    void 设置四个场地裸装PK玩家();
    std::string 翻译数字为繁体字(int 数字) const;

    // Its end.
    void 胜利调用传递数据使用(int 排名第几);
    void 玩家点击返回主页面进行本局清算();
    void 恢复到主页面UI();
    void 直接跳转至擂台赛界面();

    // Fights between stored records.
    void 设置为擂台模式(int 模式几);
    void 赌巅下一场对手开战();
    engine::Routine 赌巅准备下一场开始();
    void 擂台数据对战前更新一下永久提升数据(int 位置几);
    void 玩家几消费金额数字(
        int 第几个, int 消费金额, int 裁判模式, bool 是真模拟, int 核心1, int 核心2, engine::List<int> 擂台专属数据);

    // Generators; part of the rules, so that all devices of a room draw the same.
    int 获取伪随机数值();                       // 0 to 99
    int 主机使用随机数();                       // 0 to 99
    int 今日固定随机数(int min, int max) const; // the same all day

    // Account.
    void 获得星能(int 获得数量);
    void 英灵碎片增加(int 增加数量);
    void 玩家更新成就数据(int 编号几, int 更新数据为几, int 更新额外数据);
    // A 成就号, once in an account's life: reports it, shows the banner and keeps it for the end of the match.
    void 解锁成就(int 成就, const std::string& 名称, const std::string& 简介);
    void 登录后读取之前的激活成就信息();
    void 玩家进入选人时更新贩卖物品();
    void 点击其他页面归位主页面特殊UI();
    void 本赛季奖励内容设置及显示();
    bool 拥有成就(int 编号) const { return 成就激活设置存档[1] == 编号 || 成就激活设置存档[2] == 编号; }

    // Cards, items and talents take effect (src/attributes).
    void 根据卡牌获得角色提升(int 位置几, int 流派代号, int 技能代号, int 技能等级, int 降低等级);
    int 装备生效回合(int 位置几) const;             // the round from which equipment slot 0 to 3 works
    int 当前生效装备(int 玩家几, int 位置几) const; // its code, -1 while none works
    int 遗物生效回合(int 位置几) const;             // the same for relic slot 0 to 2
    int 当前生效遗物(int 玩家几, int 位置几) const;
    void 更新所有玩家装备属性信息(int 更新位置几, int 玩家几数据);
    void 更新所有玩家装备属性提升反向(
        int 装备等级几, int 装备编号几, VKR_战斗UI控制角色& 调整角色属性, int 正反, bool 是否激活装备初始特效);
    void 更新所有玩家天赋树属性提升(int 更新位置几, int 玩家几数据, int 玩家技能种数);
    void 更新面板玩家数据(int 玩家几, int 数据几, int 场地几);
    void 设置玩家当前场景内血量上限();
    void 设置当前杜苟的概率(int 当前概率, int 空选概率);
    void 玩家获得装备or遗物返回(const std::string& 类型, int 阶级几, int 编号, bool 是读档);
    void 计算一些其他遗物增加金币计算();
    void 玩家点击遗物几(int 玩家点击遗物几);
    void 玩家点击遗物使用流派几(int 使用的流派代号, const std::string& 遗物类型, int 点击遗物位置几);
    void 外部点击遗物(int 锁定玩家几, int 位置几);
    void 外部点击装备(int 锁定玩家几, int 位置几);
    engine::Routine 获得随机卡牌();
    void 点击命盘局外属性成长调用(int 左1右2, int 阶级几);
    void 点击命数选择展示玩家几当前选择(int 玩家几);
    void 本地玩家提醒玩家可以更新天赋树了();
    void 玩家流派替换(int 本局流派, int 替换流派);
    void 修正玩家某个流派所有卡牌属性转化到另一个流派上(int 玩家几, int 转移的流派, int 转移新的流派技能);
    void 转化自身存储的卡牌数据进行更新(int 问题编号, int 转化编号);
    void 判断当前卡组是否存在不应该存在流派(int 问题编号, int 转化编号);
    void 清除当前的祈福属性(int 玩家几); // undoes an exchange and a wish
    void 设置接受猪猪模式角色变化();
    void 猪猪模式_强制更换角色(int 更换角色编号);
    void 修正玩家卡牌的技能等级(int 流派几, int 技能几, int 当前删除卡牌价值);

    // Server and online rooms (src/net).
    void 需要一定收到信息的服务器反馈(消息 传递消息内容); // blocks input until the server has answered
    engine::Routine 网络等待显示异常提示通用();
    void 收到服务器信息(int 返回编号);
    void 发送失败胜利结束第二次传输本局NPC战胜情况(int 战胜我的对手编号);
    void 所有数据传输结束调用于此();
    void OL_进入选人界面设置开始(engine::List<int> 禁用卡组);
    void 设置为网络对战模式();
    void 确认网络对战激烈的已经开始();
    void 重制每轮发送的信息内容();
    void 联网对战客户端_传递更新当前准备阶段信息(engine::List<int> 主机传递匹配顺序); // absent from guests
    void 联网对战_同步每回合数据(engine::List<网络_回合信息_数据传递> 同步传回来回合信息);
    void 联网对战客户端_传递更新当前所有战场生命依靠数据(engine::List<int> 传递数据);
    void OL_其他玩家准备信息传回(int 玩家ID);
    void OL_自身点击准备确认();
    void OL_收到服务器信息更新8组对战数据排布(engine::List<int> 服务器传回组合信息, int 自身位次);
    engine::Routine OL_更新对战信息();
    engine::Routine OL_客户端_等待权威数据更新();
    void 发送一下当前所有玩家的生命状态();
    void 主机上报计时();          // each physics step
    int 座位兑换(int 编号) const; // a room's seat to this device's slot, and back

    // What it owns on screen.
    engine::Link<回合牌> 回合牌显示;
    engine::Array<engine::Link<engine::Text>, 5> 竞技场场地牌回合数显示text; // arenas 1 to 4, the base
    engine::Link<engine::Image> 更改准备图标旋转图片;                        // on the ready button
    engine::Array<engine::Link<engine::Node>, 3> 主动遗物提示效果;
    engine::Node 隐藏查看玩家数据显示为可点击{this, "隐藏查看玩家数据显示为可点击"};
    engine::Node 新手教程UI展示{this, "新手教程UI展示"};
    engine::Node 杜苟机制提示UI{this, "杜苟机制提示UI"};
    engine::Text 杜苟UI概率控制调整{&杜苟机制提示UI, "杜苟UI概率控制调整"};
    engine::Motion 杜苟概率动效{&杜苟UI概率控制调整, "杜苟概率动效"};
    engine::Text 当前玩家血量上限{this, "当前玩家血量上限"};
    engine::Link<engine::Node> 回忆碎片按钮;            // in the lobby; opens the saved match
    engine::Link<engine::Motion> 星能变化{nullptr};     // of the balance in the lobby
    engine::Link<engine::AudioSource> 控制背景音乐大小; // the one music source, on the camera
    engine::CameraFilter 反击特效{this, "反击特效"}, 设置阴影状态{this, "设置阴影状态"}, 时光回溯特效{this, "时光回溯特效"},
        设置动态效果{this, "设置动态效果"};
    engine::Array<const engine::Sprite*, 12> 裁判图片剪影; // by referee
    engine::Array<const engine::AudioClip*, 7> 赌巅每回合开始裁判回合朗读;
    engine::Array<const engine::SkeletonData*, 4> 宠物形象; // by pet
    const engine::AudioClip *获取星能音效 = nullptr, *恶魔交易音效 = nullptr;

    // What it drives.
    engine::Array<engine::Link<VKR_战斗UI控制角色>, 8> 所有玩家控制; // arena n holds units 2n - 2 and 2n - 1
    engine::Array<engine::Link<VKR_战斗时间控制>, 4> 四个斗技场控制_计时等;
    engine::Link<VKR_UI_角色面板> 右下角角色信息控制, 左下角角色信息控制;
    engine::Link<VKR_统计数据面板控制模块> 统计面板01, 统计面板02;
    engine::Link<engine::Camera> 游戏镜头位置控制, 镜头震动;
    engine::Link<engine::Node> 游戏内UI显示关闭; // all that lies over a running match

    engine::Link<VKR_03_点击准备好了按住> 准备好了开关显示;
    engine::Link<VKR_发牌总控代码> 玩家卡牌数据调用;
    engine::Link<VKR_卡牌展开模块控制> 控制按钮模式调用;
    engine::Link<VKR_卡牌名称及简介返回> 名字返回检测;
    engine::Link<VKR_流派控制总控> 流派信息获取;
    engine::Link<VKR_角色天赋树内容调用> 天赋树内容调用;
    engine::Link<VKR_装备名称简介图片调用> 装备遗物名称内容调用;
    engine::Link<VKR_04_装备or遗迹商人控制> 装备or遗迹控制;
    engine::Link<VKR_05_装备遗迹单独显示栏> 装备遗物单独展示栏;
    engine::Link<VKR_遗物_祝福_替换通用代码> 遗物祝福替换通用调用;

    engine::Link<KX_client> 网络信息传递模块;
    engine::Link<VKR_本地数据存储调用> 存档读档数据调用;
    engine::Link<VKR_01_玩家角色头像设置> 头像框选择状态恢复调用;
    engine::Link<VKR_连接信息未按时回收提示> 信息第一时间未收到开启重连模式;
    engine::Link<VKR_000_发生网络错误返回提示> 重要错误返回调用;
    engine::Link<VKR_00_记忆碎片调去界面控制> 记忆碎片控制调用;

    engine::Link<VKR_角色匹配栏总控制> 获取随机名称; // the standings bar, which holds the eight standings records
    engine::Link<VKR_05_历史信息内容控制> 添加战斗历史内容调用;
    engine::Link<VKR_金币流获取金币代码> 获取金币时调用动态;
    engine::Link<VKR_点击玩家命数选择情况展示控制> 命数控制展开;
    engine::Link<VKR_DD_回合显示调用> 调用回合提示显示;
    engine::Link<VKR_05_音乐模式机制总控> 黛丝音乐模式开关调用;

    engine::Link<VKR_选人页面总控制> 选人页面赋予信息;
    engine::Link<VKR_01_角色初始展示对局总控> 设置初始对战角色显示控制;
    engine::Link<VKR_01_起始对垒显示面板> 初始面板展示设置控制;
    engine::Link<VKR_镜头切换控制> 镜头控制切换;
    engine::Link<VKR_02_基地场景控制> 基地场景控制调用;
    engine::Link<VKR_05_解说员鼓励> 玩家自身唯一调用解说音效;
    engine::Link<VKR_07_结算画面代码> 进入结算画面;
    engine::Link<UI_游戏胜利控制> 游戏胜利调用;
    engine::Link<UI_游戏失败控制> 游戏失败调用;

    engine::Link<VKR_01_初始战斗裁判简介模块> 显示裁判简介判断控制;
    engine::Link<VKR_UI显示关闭总控调整> 进行UI控制判定;
    engine::Link<VKR_UI设置面板控制> 场景设置;
    engine::Link<VKR_UI提示模块控制> 调用出新手提示星月;
    engine::Link<VKR_00_主页面首次登陆改名> 首次改名调用;

    engine::Link<VKR_登录页面操控> 主页面登陆UI;
    engine::Link<VKR_00_主页面常规导航> 常规导航隐藏显示控制等;
    engine::Link<VKR_00_外部面板图鉴统计> 图鉴面板调用;
    engine::Link<VKR_主界面_成就> 成就主界面调用;
    engine::Link<VKR_主界面_店铺> 店铺内容更新;
    engine::Link<VKR_主界面_道具> 道具页面更新;
    engine::Link<VKR_00_道具奖励通用窗口> 道具奖励窗口通用;
    engine::Link<VKR_06_成就完成提示> 显示提示;
    engine::Link<VKR_返回段位图片及内容> 返回段位图片及内容;
    engine::Link<VKR_00_主页面商店抽奖卷> 商店抽奖调用;
    engine::Link<VKR_00_主页面商店改名功能> 游戏名字更改调用;
    engine::Link<VKR_00_主页面角色相册总控> 搜集册角色模块更新;
    engine::Link<VKR_0000_兑换码功能模块> 兑换码获取模块调用;
    engine::Link<VKR_平衡投票代码控制> 建议排行中转调用;
    engine::Link<VKR_角色排行控制代码> 角色排行中转调用;
    engine::Link<VKR_遗物排行代码控制> 遗物排行中转调用;
    engine::Link<VKR_装备排行代码控制> 装备排行中转调用;
    engine::Link<VKR_天梯排行榜> 天梯排行中转调用;
    engine::Link<VKR_玩家排行控制代码> 玩家排行中转调用;

    engine::Link<VKR_08_NEW擂台数据_战斗控制> 新擂台数据调用;
    engine::Link<VKR_00_擂主赛总控> 擂台恢复到主页状态调用;
    engine::Link<VKR_08_NEW擂台赛预制体> 擂台预制体调用;
    engine::Link<VKR_05_牛牛裁判专属玩法设计> 牛牛耕地数据调用;
    engine::Link<VKR_05_牛牛设备总控> 牛牛发设备控制;
    engine::Link<VKR_01_猪猪模式变化选择按钮> 猪猪选择功能;

private:
    struct 裁判规则 {
        int 基础生命值, 裁判总时间;
        int 伤害提升时间, 伤害提升百分比;
    };
    engine::Routine 延迟更新擂台信息(int 模式几);
    engine::Routine 新手引导延迟出现();
    engine::Routine 延迟胜利及淘汰感言(int 排名第几);
    engine::Routine 延迟恢复到主页面(bool 是否直接跳转至擂台赛);
    void 擂台战斗有结果(bool 胜利);
    void 采用裁判规则(const 裁判规则& 规则);
};
