// Declared, not built yet.

#include "engine/pending.h"
#include "battle/arrows.h"
#include "battle/coins.h"
#include "battle/fighter.h"
#include "battle/gun.h"
#include "battle/hero_effects.h"
#include "battle/laser.h"
#include "battle/pet.h"
#include "battle/presenter.h"
#include "battle/rhythm.h"
#include "battle/stacks.h"
#include "battle/summon.h"

void VKR_LP_Yao专属::初始设置箭矢效果()
{
    engine::pending("VKR_LP_Yao专属::初始设置箭矢效果");
}
void VKR_LP_Yao专属::添加箭矢(int)
{
    engine::pending("VKR_LP_Yao专属::添加箭矢");
}
int VKR_LP_Yao专属::使用箭矢()
{
    engine::pending("VKR_LP_Yao专属::使用箭矢");
    return 0;
}
void VKR_LP_Yao专属::设置当前展示面积()
{
    engine::pending("VKR_LP_Yao专属::设置当前展示面积");
}

void VKR_05_金币流显示UI控制::获得临时金币(int)
{
    engine::pending("VKR_05_金币流显示UI控制::获得临时金币");
}
void VKR_05_金币流显示UI控制::减少金币数字(int)
{
    engine::pending("VKR_05_金币流显示UI控制::减少金币数字");
}
void VKR_05_金币流显示UI控制::初始化显示()
{
    engine::pending("VKR_05_金币流显示UI控制::初始化显示");
}
void VKR_05_金币流显示UI控制::关闭金币UI显示()
{
    engine::pending("VKR_05_金币流显示UI控制::关闭金币UI显示");
}

void VKR_设置特殊BUFF显示效果::初始化BUFF显示(int)
{
    engine::pending("VKR_设置特殊BUFF显示效果::初始化BUFF显示");
}
void VKR_设置特殊BUFF显示效果::莉莉嗒获得层数(int)
{
    engine::pending("VKR_设置特殊BUFF显示效果::莉莉嗒获得层数");
}
void VKR_设置特殊BUFF显示效果::珂丽娜获得层数(int)
{
    engine::pending("VKR_设置特殊BUFF显示效果::珂丽娜获得层数");
}
void VKR_设置特殊BUFF显示效果::设置显示类型(int)
{
    engine::pending("VKR_设置特殊BUFF显示效果::设置显示类型");
}
void VKR_设置特殊BUFF显示效果::判断是否显示()
{
    engine::pending("VKR_设置特殊BUFF显示效果::判断是否显示");
}

void VKR_机械流激光代码控制::初始化激光(float)
{
    engine::pending("VKR_机械流激光代码控制::初始化激光");
}
void VKR_机械流激光代码控制::模拟激光射出(engine::Vec3, float, float)
{
    engine::pending("VKR_机械流激光代码控制::模拟激光射出");
}
void VKR_机械流激光代码控制::关闭激光()
{
    engine::pending("VKR_机械流激光代码控制::关闭激光");
}

bool VKR_召唤单位控制::存活() const
{
    engine::pending("VKR_召唤单位控制::存活");
    return false;
}
void VKR_召唤单位控制::宠物初始化(int, int, float, float)
{
    engine::pending("VKR_召唤单位控制::宠物初始化");
}
void VKR_召唤单位控制::宠物召唤出现特效()
{
    engine::pending("VKR_召唤单位控制::宠物召唤出现特效");
}
float VKR_召唤单位控制::宠物攻击速度计算() const
{
    engine::pending("VKR_召唤单位控制::宠物攻击速度计算");
    return 0;
}
void VKR_召唤单位控制::宠物恢复生命值(float, bool)
{
    engine::pending("VKR_召唤单位控制::宠物恢复生命值");
}
void VKR_召唤单位控制::宠物分担伤害(float)
{
    engine::pending("VKR_召唤单位控制::宠物分担伤害");
}
void VKR_召唤单位控制::宠物阵亡()
{
    engine::pending("VKR_召唤单位控制::宠物阵亡");
}
void VKR_召唤单位控制::设置召唤单位动画(int)
{
    engine::pending("VKR_召唤单位控制::设置召唤单位动画");
}
void VKR_召唤单位控制::战斗结束宠物待机()
{
    engine::pending("VKR_召唤单位控制::战斗结束宠物待机");
}
void VKR_召唤单位控制::关于宠物定义事件(const std::string&, int)
{
    engine::pending("VKR_召唤单位控制::关于宠物定义事件");
}
void VKR_召唤单位控制::每三秒一次判定()
{
    engine::pending("VKR_召唤单位控制::每三秒一次判定");
}
engine::Routine VKR_召唤单位控制::三连击()
{
    engine::pending("VKR_召唤单位控制::三连击");
    co_return;
}
engine::Routine VKR_召唤单位控制::阵亡延迟消失()
{
    engine::pending("VKR_召唤单位控制::阵亡延迟消失");
    co_return;
}
engine::Routine VKR_召唤单位控制::自爆机械奴仆动画演示()
{
    engine::pending("VKR_召唤单位控制::自爆机械奴仆动画演示");
    co_return;
}

void VKR_机械枪控制代码::机械初始化()
{
    engine::pending("VKR_机械枪控制代码::机械初始化");
}
void VKR_机械枪控制代码::添加一发子弹(int)
{
    engine::pending("VKR_机械枪控制代码::添加一发子弹");
}
void VKR_机械枪控制代码::增加机械攻击速度2秒(int)
{
    engine::pending("VKR_机械枪控制代码::增加机械攻击速度2秒");
}
void VKR_机械枪控制代码::游戏结束()
{
    engine::pending("VKR_机械枪控制代码::游戏结束");
}
void VKR_机械奴仆复活倒计时::设置开始倒计时(int, int)
{
    engine::pending("VKR_机械奴仆复活倒计时::设置开始倒计时");
}

void VKR_03_宠物表现展示::设置宠物显示(int, int)
{
    engine::pending("VKR_03_宠物表现展示::设置宠物显示");
}
void VKR_03_宠物表现展示::宠物回收()
{
    engine::pending("VKR_03_宠物表现展示::宠物回收");
}
void VKR_03_宠物表现展示::玩家几胜利宠物欢呼(int)
{
    engine::pending("VKR_03_宠物表现展示::玩家几胜利宠物欢呼");
}
void VKR_03_宠物表现展示::影响管家中断(int)
{
    engine::pending("VKR_03_宠物表现展示::影响管家中断");
}

void VKR_控制弹道攻击脚本::角色技能演示(int, std::string_view, std::string_view)
{
    engine::pending("VKR_控制弹道攻击脚本::角色技能演示");
}
void VKR_控制弹道攻击脚本::弹道目标到目标(int, std::string_view, float)
{
    engine::pending("VKR_控制弹道攻击脚本::弹道目标到目标");
}
void VKR_控制弹道攻击脚本::战斗结束消除持续展示特效()
{
    engine::pending("VKR_控制弹道攻击脚本::战斗结束消除持续展示特效");
}

void VKR_05_音符调用::开始移动(float, int, bool)
{
    engine::pending("VKR_05_音符调用::开始移动");
}
void VKR_05_音符调用::可以点击()
{
    engine::pending("VKR_05_音符调用::可以点击");
}
void VKR_05_音乐模式机制总控::外部调用开始战斗()
{
    engine::pending("VKR_05_音乐模式机制总控::外部调用开始战斗");
}
void VKR_05_音乐模式机制总控::外部调用放弃点击()
{
    engine::pending("VKR_05_音乐模式机制总控::外部调用放弃点击");
}
void VKR_05_音乐模式机制总控::射出音符(int)
{
    engine::pending("VKR_05_音乐模式机制总控::射出音符");
}
void VKR_05_音乐模式机制总控::点击节奏点判定()
{
    engine::pending("VKR_05_音乐模式机制总控::点击节奏点判定");
}
void VKR_05_音乐模式机制总控::开始自动战斗状态()
{
    engine::pending("VKR_05_音乐模式机制总控::开始自动战斗状态");
}
void VKR_05_音乐模式机制总控::关闭自动状态()
{
    engine::pending("VKR_05_音乐模式机制总控::关闭自动状态");
}
void VKR_05_音乐模式机制总控::全体可用音符暂停()
{
    engine::pending("VKR_05_音乐模式机制总控::全体可用音符暂停");
}
void VKR_05_音乐模式机制总控::全体可用音符开始移动()
{
    engine::pending("VKR_05_音乐模式机制总控::全体可用音符开始移动");
}

void VKR_TX_祈祷::设置祈祷开始时间(int, int)
{
    engine::pending("VKR_TX_祈祷::设置祈祷开始时间");
}
void VKR_TX_祈祷::祈祷时间强制减少(int)
{
    engine::pending("VKR_TX_祈祷::祈祷时间强制减少");
}
void VKR_TX_祈祷::直接开始释放大招伤害()
{
    engine::pending("VKR_TX_祈祷::直接开始释放大招伤害");
}
void VKR_TX_祈祷::每秒进行一次()
{
    engine::pending("VKR_TX_祈祷::每秒进行一次");
}
void VKR_TX_祈祷::显示一句祈祷()
{
    engine::pending("VKR_TX_祈祷::显示一句祈祷");
}
void VKR_TX_祈祷::倒数第二秒()
{
    engine::pending("VKR_TX_祈祷::倒数第二秒");
}
void VKR_TX_祈祷::祈祷结束()
{
    engine::pending("VKR_TX_祈祷::祈祷结束");
}
engine::Routine VKR_TX_祈祷::延迟造成伤害()
{
    engine::pending("VKR_TX_祈祷::延迟造成伤害");
    co_return;
}
engine::Routine VKR_TX_祈祷::直接开始释放大招伤害表现()
{
    engine::pending("VKR_TX_祈祷::直接开始释放大招伤害表现");
    co_return;
}
void VKR_CX_DBD::移动状态(int)
{
    engine::pending("VKR_CX_DBD::移动状态");
}
void VKR_CX_DBD::攻击动画()
{
    engine::pending("VKR_CX_DBD::攻击动画");
}
void VKR_CX_DBD::大招动画()
{
    engine::pending("VKR_CX_DBD::大招动画");
}
void VKR_CX_DBD::角色胜利()
{
    engine::pending("VKR_CX_DBD::角色胜利");
}
void VKR_CX_DBD::角色失败()
{
    engine::pending("VKR_CX_DBD::角色失败");
}
void VKR_CX_DBD::播放(std::string_view, bool, float)
{
    engine::pending("VKR_CX_DBD::播放");
}
void VKR_CX_DBD::待机状态()
{
    engine::pending("VKR_CX_DBD::待机状态");
}
engine::Routine VKR_CX_DBD::移动表现调用()
{
    engine::pending("VKR_CX_DBD::移动表现调用");
    co_return;
}
engine::Routine VKR_CX_DBD::攻击表现调用()
{
    engine::pending("VKR_CX_DBD::攻击表现调用");
    co_return;
}
engine::Routine VKR_CX_DBD::大招表现调用()
{
    engine::pending("VKR_CX_DBD::大招表现调用");
    co_return;
}

void VKR_战斗UI控制角色::初始状态设置(const engine::List<int>&, std::span<const int>, const std::string&, int, int, bool)
{
    engine::pending("VKR_战斗UI控制角色::初始状态设置");
}
void VKR_战斗UI控制角色::中间初始属性赋值(bool)
{
    engine::pending("VKR_战斗UI控制角色::中间初始属性赋值");
}
void VKR_战斗UI控制角色::最后属性进行调整()
{
    engine::pending("VKR_战斗UI控制角色::最后属性进行调整");
}
void VKR_战斗UI控制角色::更改生命值并刷新生命上限(int)
{
    engine::pending("VKR_战斗UI控制角色::更改生命值并刷新生命上限");
}
int VKR_战斗UI控制角色::通用血量变化表现(int)
{
    engine::pending("VKR_战斗UI控制角色::通用血量变化表现");
    return 0;
}
void VKR_战斗UI控制角色::通用角色_损失生命值(float, bool, std::string_view)
{
    engine::pending("VKR_战斗UI控制角色::通用角色_损失生命值");
}
void VKR_战斗UI控制角色::自身流失生命(int)
{
    engine::pending("VKR_战斗UI控制角色::自身流失生命");
}
void VKR_战斗UI控制角色::更新当前血量UI()
{
    engine::pending("VKR_战斗UI控制角色::更新当前血量UI");
}
void VKR_战斗UI控制角色::血量差数值刷新()
{
    engine::pending("VKR_战斗UI控制角色::血量差数值刷新");
}
void VKR_战斗UI控制角色::判断是否强制更新联网生命信息()
{
    engine::pending("VKR_战斗UI控制角色::判断是否强制更新联网生命信息");
}
void VKR_战斗UI控制角色::角色受伤(float, std::string_view, std::string_view, int, int)
{
    engine::pending("VKR_战斗UI控制角色::角色受伤");
}
bool VKR_战斗UI控制角色::判定为普攻伤害(std::string_view) const
{
    engine::pending("VKR_战斗UI控制角色::判定为普攻伤害");
    return false;
}
void VKR_战斗UI控制角色::延迟造成伤害外部调用(float, int, std::string_view, std::string_view, std::string_view)
{
    engine::pending("VKR_战斗UI控制角色::延迟造成伤害外部调用");
}
void VKR_战斗UI控制角色::释加破甲(int, std::string_view, int, int)
{
    engine::pending("VKR_战斗UI控制角色::释加破甲");
}
void VKR_战斗UI控制角色::释加护甲(int, std::string_view, int, int, bool)
{
    engine::pending("VKR_战斗UI控制角色::释加护甲");
}
void VKR_战斗UI控制角色::释加恢复(int, bool, int, int)
{
    engine::pending("VKR_战斗UI控制角色::释加恢复");
}
void VKR_战斗UI控制角色::释加中毒(int, std::string_view, int, int)
{
    engine::pending("VKR_战斗UI控制角色::释加中毒");
}
void VKR_战斗UI控制角色::释加寒冰(int, std::string_view, int, int, bool)
{
    engine::pending("VKR_战斗UI控制角色::释加寒冰");
}
void VKR_战斗UI控制角色::释加怒火(int, std::string_view, int, int, bool)
{
    engine::pending("VKR_战斗UI控制角色::释加怒火");
}
void VKR_战斗UI控制角色::释加眩晕控制(float, int, std::string_view, int, int)
{
    engine::pending("VKR_战斗UI控制角色::释加眩晕控制");
}
void VKR_战斗UI控制角色::释加反击能量(int)
{
    engine::pending("VKR_战斗UI控制角色::释加反击能量");
}
void VKR_战斗UI控制角色::增加反击增伤数值(int)
{
    engine::pending("VKR_战斗UI控制角色::增加反击增伤数值");
}
void VKR_战斗UI控制角色::设置显示buff状态()
{
    engine::pending("VKR_战斗UI控制角色::设置显示buff状态");
}
float VKR_战斗UI控制角色::计算当前攻击伤害() const
{
    engine::pending("VKR_战斗UI控制角色::计算当前攻击伤害");
    return 0;
}
void VKR_战斗UI控制角色::一直进行普通攻击循环(int)
{
    engine::pending("VKR_战斗UI控制角色::一直进行普通攻击循环");
}
float VKR_战斗UI控制角色::动画攻击速度计算调整()
{
    engine::pending("VKR_战斗UI控制角色::动画攻击速度计算调整");
    return 0;
}
void VKR_战斗UI控制角色::恢复蓝量(float)
{
    engine::pending("VKR_战斗UI控制角色::恢复蓝量");
}
void VKR_战斗UI控制角色::角色释放大招通用()
{
    engine::pending("VKR_战斗UI控制角色::角色释放大招通用");
}
void VKR_战斗UI控制角色::攻击目标触发效果(float, bool)
{
    engine::pending("VKR_战斗UI控制角色::攻击目标触发效果");
}
void VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定()
{
    engine::pending("VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定");
}
void VKR_战斗UI控制角色::召唤宠物代码(int, int, int)
{
    engine::pending("VKR_战斗UI控制角色::召唤宠物代码");
}
void VKR_战斗UI控制角色::倒计时结束强制失败方阵亡()
{
    engine::pending("VKR_战斗UI控制角色::倒计时结束强制失败方阵亡");
}
void VKR_战斗UI控制角色::战斗结束()
{
    engine::pending("VKR_战斗UI控制角色::战斗结束");
}
int VKR_战斗UI控制角色::获取随机数值(std::string_view, int)
{
    engine::pending("VKR_战斗UI控制角色::获取随机数值");
    return 0;
}
float VKR_战斗UI控制角色::获取区间随机数(int, int, int)
{
    engine::pending("VKR_战斗UI控制角色::获取区间随机数");
    return 0;
}
void VKR_战斗UI控制角色::酒数值变化(int)
{
    engine::pending("VKR_战斗UI控制角色::酒数值变化");
}
void VKR_战斗UI控制角色::黛丝计算恢复效果(int, float)
{
    engine::pending("VKR_战斗UI控制角色::黛丝计算恢复效果");
}
void VKR_战斗UI控制角色::对敌人释放莉莉嗒大招伤害()
{
    engine::pending("VKR_战斗UI控制角色::对敌人释放莉莉嗒大招伤害");
}
bool VKR_战斗UI控制角色::场地在屏幕上() const
{
    engine::pending("VKR_战斗UI控制角色::场地在屏幕上");
    return false;
}
void VKR_战斗UI控制角色::播放阶段声音(int)
{
    engine::pending("VKR_战斗UI控制角色::播放阶段声音");
}
void VKR_战斗UI控制角色::播放音效判定(std::string_view)
{
    engine::pending("VKR_战斗UI控制角色::播放音效判定");
}
void VKR_战斗UI控制角色::角色技能展示控制(int, std::string_view, std::string_view)
{
    engine::pending("VKR_战斗UI控制角色::角色技能展示控制");
}
void VKR_战斗UI控制角色::弹道类型技能展示通用调用(int, std::string_view, float)
{
    engine::pending("VKR_战斗UI控制角色::弹道类型技能展示通用调用");
}
void VKR_战斗UI控制角色::装备触发效果显示(std::string_view, std::string_view, int, std::string_view)
{
    engine::pending("VKR_战斗UI控制角色::装备触发效果显示");
}
void VKR_战斗UI控制角色::屏幕震动(int)
{
    engine::pending("VKR_战斗UI控制角色::屏幕震动");
}
void VKR_战斗UI控制角色::更新表情(int)
{
    engine::pending("VKR_战斗UI控制角色::更新表情");
}

engine::Routine VKR_战斗UI控制角色::魔能护盾触发(int)
{
    engine::pending("VKR_战斗UI控制角色::魔能护盾触发");
    co_return;
}
