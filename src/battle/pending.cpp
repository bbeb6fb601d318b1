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

void VKR_LP_Yao专属::初始设置箭矢效果() { engine::pending("VKR_LP_Yao专属::初始设置箭矢效果"); }
void VKR_LP_Yao专属::添加箭矢(int) { engine::pending("VKR_LP_Yao专属::添加箭矢"); }
int VKR_LP_Yao专属::使用箭矢()
{
    engine::pending("VKR_LP_Yao专属::使用箭矢");
    return 0;
}
void VKR_LP_Yao专属::设置当前展示面积() { engine::pending("VKR_LP_Yao专属::设置当前展示面积"); }

void VKR_05_金币流显示UI控制::获得临时金币(int) { engine::pending("VKR_05_金币流显示UI控制::获得临时金币"); }
void VKR_05_金币流显示UI控制::减少金币数字(int) { engine::pending("VKR_05_金币流显示UI控制::减少金币数字"); }
void VKR_05_金币流显示UI控制::初始化显示() { engine::pending("VKR_05_金币流显示UI控制::初始化显示"); }
void VKR_05_金币流显示UI控制::关闭金币UI显示() { engine::pending("VKR_05_金币流显示UI控制::关闭金币UI显示"); }

void VKR_设置特殊BUFF显示效果::初始化BUFF显示(int) { engine::pending("VKR_设置特殊BUFF显示效果::初始化BUFF显示"); }
void VKR_设置特殊BUFF显示效果::莉莉嗒获得层数(int) { engine::pending("VKR_设置特殊BUFF显示效果::莉莉嗒获得层数"); }
void VKR_设置特殊BUFF显示效果::珂丽娜获得层数(int) { engine::pending("VKR_设置特殊BUFF显示效果::珂丽娜获得层数"); }
void VKR_设置特殊BUFF显示效果::设置显示类型(int) { engine::pending("VKR_设置特殊BUFF显示效果::设置显示类型"); }
void VKR_设置特殊BUFF显示效果::判断是否显示() { engine::pending("VKR_设置特殊BUFF显示效果::判断是否显示"); }

void VKR_机械流激光代码控制::初始化激光(float) { engine::pending("VKR_机械流激光代码控制::初始化激光"); }
void VKR_机械流激光代码控制::模拟激光射出(engine::Vec3, float, float) { engine::pending("VKR_机械流激光代码控制::模拟激光射出"); }
void VKR_机械流激光代码控制::关闭激光() { engine::pending("VKR_机械流激光代码控制::关闭激光"); }

void VKR_召唤单位控制::宠物初始化(int, int, float, float) { engine::pending("VKR_召唤单位控制::宠物初始化"); }
void VKR_召唤单位控制::宠物召唤出现特效() { engine::pending("VKR_召唤单位控制::宠物召唤出现特效"); }
float VKR_召唤单位控制::宠物攻击速度计算() const
{
    engine::pending("VKR_召唤单位控制::宠物攻击速度计算");
    return 0;
}
void VKR_召唤单位控制::宠物恢复生命值(float, bool) { engine::pending("VKR_召唤单位控制::宠物恢复生命值"); }
void VKR_召唤单位控制::宠物分担伤害(float) { engine::pending("VKR_召唤单位控制::宠物分担伤害"); }
void VKR_召唤单位控制::宠物阵亡() { engine::pending("VKR_召唤单位控制::宠物阵亡"); }
void VKR_召唤单位控制::设置召唤单位动画(int) { engine::pending("VKR_召唤单位控制::设置召唤单位动画"); }
void VKR_召唤单位控制::战斗结束宠物待机() { engine::pending("VKR_召唤单位控制::战斗结束宠物待机"); }
void VKR_召唤单位控制::关于宠物定义事件(const std::string&, int) { engine::pending("VKR_召唤单位控制::关于宠物定义事件"); }
void VKR_召唤单位控制::每三秒一次判定() { engine::pending("VKR_召唤单位控制::每三秒一次判定"); }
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

void VKR_机械枪控制代码::机械初始化() { engine::pending("VKR_机械枪控制代码::机械初始化"); }
void VKR_机械枪控制代码::添加一发子弹(int) { engine::pending("VKR_机械枪控制代码::添加一发子弹"); }
void VKR_机械枪控制代码::增加机械攻击速度2秒(int) { engine::pending("VKR_机械枪控制代码::增加机械攻击速度2秒"); }
void VKR_机械枪控制代码::游戏结束() { engine::pending("VKR_机械枪控制代码::游戏结束"); }
void VKR_机械奴仆复活倒计时::设置开始倒计时(int, int) { engine::pending("VKR_机械奴仆复活倒计时::设置开始倒计时"); }

void VKR_03_宠物表现展示::设置宠物显示(int, int) { engine::pending("VKR_03_宠物表现展示::设置宠物显示"); }
void VKR_03_宠物表现展示::宠物回收() { engine::pending("VKR_03_宠物表现展示::宠物回收"); }
void VKR_03_宠物表现展示::玩家几胜利宠物欢呼(int) { engine::pending("VKR_03_宠物表现展示::玩家几胜利宠物欢呼"); }
void VKR_03_宠物表现展示::影响管家中断(int) { engine::pending("VKR_03_宠物表现展示::影响管家中断"); }

void VKR_控制弹道攻击脚本::角色技能演示(int, std::string_view, std::string_view)
{
    engine::pending("VKR_控制弹道攻击脚本::角色技能演示");
}
void VKR_控制弹道攻击脚本::弹道目标到目标(int, std::string_view, float)
{
    engine::pending("VKR_控制弹道攻击脚本::弹道目标到目标");
}
void VKR_控制弹道攻击脚本::战斗结束消除持续展示特效() { engine::pending("VKR_控制弹道攻击脚本::战斗结束消除持续展示特效"); }

void VKR_05_音符调用::开始移动(float, int, bool) { engine::pending("VKR_05_音符调用::开始移动"); }
void VKR_05_音符调用::可以点击() { engine::pending("VKR_05_音符调用::可以点击"); }
void VKR_05_音乐模式机制总控::外部调用开始战斗() { engine::pending("VKR_05_音乐模式机制总控::外部调用开始战斗"); }
void VKR_05_音乐模式机制总控::外部调用放弃点击() { engine::pending("VKR_05_音乐模式机制总控::外部调用放弃点击"); }
void VKR_05_音乐模式机制总控::射出音符(int) { engine::pending("VKR_05_音乐模式机制总控::射出音符"); }
void VKR_05_音乐模式机制总控::点击节奏点判定() { engine::pending("VKR_05_音乐模式机制总控::点击节奏点判定"); }
void VKR_05_音乐模式机制总控::开始自动战斗状态() { engine::pending("VKR_05_音乐模式机制总控::开始自动战斗状态"); }
void VKR_05_音乐模式机制总控::关闭自动状态() { engine::pending("VKR_05_音乐模式机制总控::关闭自动状态"); }
void VKR_05_音乐模式机制总控::全体可用音符暂停() { engine::pending("VKR_05_音乐模式机制总控::全体可用音符暂停"); }
void VKR_05_音乐模式机制总控::全体可用音符开始移动() { engine::pending("VKR_05_音乐模式机制总控::全体可用音符开始移动"); }

void VKR_TX_祈祷::设置祈祷开始时间(int, int) { engine::pending("VKR_TX_祈祷::设置祈祷开始时间"); }
void VKR_TX_祈祷::祈祷时间强制减少(int) { engine::pending("VKR_TX_祈祷::祈祷时间强制减少"); }
void VKR_TX_祈祷::直接开始释放大招伤害() { engine::pending("VKR_TX_祈祷::直接开始释放大招伤害"); }
void VKR_TX_祈祷::每秒进行一次() { engine::pending("VKR_TX_祈祷::每秒进行一次"); }
void VKR_TX_祈祷::显示一句祈祷() { engine::pending("VKR_TX_祈祷::显示一句祈祷"); }
void VKR_TX_祈祷::倒数第二秒() { engine::pending("VKR_TX_祈祷::倒数第二秒"); }
void VKR_TX_祈祷::祈祷结束() { engine::pending("VKR_TX_祈祷::祈祷结束"); }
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
void VKR_CX_DBD::移动状态(int) { engine::pending("VKR_CX_DBD::移动状态"); }
void VKR_CX_DBD::攻击动画() { engine::pending("VKR_CX_DBD::攻击动画"); }
void VKR_CX_DBD::大招动画() { engine::pending("VKR_CX_DBD::大招动画"); }
void VKR_CX_DBD::角色胜利() { engine::pending("VKR_CX_DBD::角色胜利"); }
void VKR_CX_DBD::角色失败() { engine::pending("VKR_CX_DBD::角色失败"); }
void VKR_CX_DBD::播放(std::string_view, bool, float) { engine::pending("VKR_CX_DBD::播放"); }
void VKR_CX_DBD::待机状态() { engine::pending("VKR_CX_DBD::待机状态"); }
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

void VKR_战斗UI控制角色::攻击目标触发效果(float, bool) { engine::pending("VKR_战斗UI控制角色::攻击目标触发效果"); }
void VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定() { engine::pending("VKR_战斗UI控制角色::宠物每次攻击调用流派通用设定"); }
void VKR_战斗UI控制角色::召唤宠物代码(int, int, int) { engine::pending("VKR_战斗UI控制角色::召唤宠物代码"); }
void VKR_战斗UI控制角色::暴击添加其他流派效果() { engine::pending("VKR_战斗UI控制角色::暴击添加其他流派效果"); }
void VKR_战斗UI控制角色::释放大招触发效果() { engine::pending("VKR_战斗UI控制角色::释放大招触发效果"); }
void VKR_战斗UI控制角色::BUFF获得触发调用(std::string_view, int) { engine::pending("VKR_战斗UI控制角色::BUFF获得触发调用"); }
void VKR_战斗UI控制角色::闪避添加其他流派效果() { engine::pending("VKR_战斗UI控制角色::闪避添加其他流派效果"); }
void VKR_战斗UI控制角色::闪避触发被动装备or角色() { engine::pending("VKR_战斗UI控制角色::闪避触发被动装备or角色"); }
void VKR_战斗UI控制角色::受伤添加流派效果事件(std::string_view) { engine::pending("VKR_战斗UI控制角色::受伤添加流派效果事件"); }
void VKR_战斗UI控制角色::损失200生命触发其他流派效果(int) { engine::pending("VKR_战斗UI控制角色::损失200生命触发其他流派效果"); }
void VKR_战斗UI控制角色::损失400生命触发其他流派效果(int) { engine::pending("VKR_战斗UI控制角色::损失400生命触发其他流派效果"); }
void VKR_战斗UI控制角色::黛丝计算恢复效果(int, float) { engine::pending("VKR_战斗UI控制角色::黛丝计算恢复效果"); }
void VKR_战斗UI控制角色::触发黛丝音符() { engine::pending("VKR_战斗UI控制角色::触发黛丝音符"); }
engine::Routine VKR_战斗UI控制角色::魔能护盾触发(int)
{
    engine::pending("VKR_战斗UI控制角色::魔能护盾触发");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::增伤百分比持续几秒(int)
{
    engine::pending("VKR_战斗UI控制角色::增伤百分比持续几秒");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::泰然不惊造成眩晕(float)
{
    engine::pending("VKR_战斗UI控制角色::泰然不惊造成眩晕");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::造成眩晕(float)
{
    engine::pending("VKR_战斗UI控制角色::造成眩晕");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::免疫控制时间(int)
{
    engine::pending("VKR_战斗UI控制角色::免疫控制时间");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::提升暴击率3秒()
{
    engine::pending("VKR_战斗UI控制角色::提升暴击率3秒");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::冰封禁咒停止敌人攻击()
{
    engine::pending("VKR_战斗UI控制角色::冰封禁咒停止敌人攻击");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::延迟造成起手伤害()
{
    engine::pending("VKR_战斗UI控制角色::延迟造成起手伤害");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::延迟造成火焰陨落伤害()
{
    engine::pending("VKR_战斗UI控制角色::延迟造成火焰陨落伤害");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::开启坚守状态()
{
    engine::pending("VKR_战斗UI控制角色::开启坚守状态");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::触发金钱诱惑()
{
    engine::pending("VKR_战斗UI控制角色::触发金钱诱惑");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::触发浑浊倒计时(int)
{
    engine::pending("VKR_战斗UI控制角色::触发浑浊倒计时");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::生命回响状态持续()
{
    engine::pending("VKR_战斗UI控制角色::生命回响状态持续");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::刃铠倒计时()
{
    engine::pending("VKR_战斗UI控制角色::刃铠倒计时");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::折射倒计时()
{
    engine::pending("VKR_战斗UI控制角色::折射倒计时");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::无敌触发(float)
{
    engine::pending("VKR_战斗UI控制角色::无敌触发");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::最终防御每秒消耗一次()
{
    engine::pending("VKR_战斗UI控制角色::最终防御每秒消耗一次");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::沉默触发(float)
{
    engine::pending("VKR_战斗UI控制角色::沉默触发");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::无敌斩冷却()
{
    engine::pending("VKR_战斗UI控制角色::无敌斩冷却");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::额外攻击一次时间判定(float)
{
    engine::pending("VKR_战斗UI控制角色::额外攻击一次时间判定");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::正义之剑内置CD(float)
{
    engine::pending("VKR_战斗UI控制角色::正义之剑内置CD");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::受伤额外攻击一次时间判定(float)
{
    engine::pending("VKR_战斗UI控制角色::受伤额外攻击一次时间判定");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::持久破甲时间控制(float)
{
    engine::pending("VKR_战斗UI控制角色::持久破甲时间控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::闪避提升攻击控制()
{
    engine::pending("VKR_战斗UI控制角色::闪避提升攻击控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::普攻暴击提升攻击控制()
{
    engine::pending("VKR_战斗UI控制角色::普攻暴击提升攻击控制");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::反击特效调用相机显示()
{
    engine::pending("VKR_战斗UI控制角色::反击特效调用相机显示");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::初始延迟召唤宠物()
{
    engine::pending("VKR_战斗UI控制角色::初始延迟召唤宠物");
    co_return;
}
engine::Routine VKR_战斗UI控制角色::黛丝大招展示(int)
{
    engine::pending("VKR_战斗UI控制角色::黛丝大招展示");
    co_return;
}
