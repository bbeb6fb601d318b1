#pragma once
// The steps to a fight's opening that only change figures. The fight takes them on its fighters, and the shop on a state of its
// own, to show what the next fight starts with.

struct 战斗状态;
struct 角色信息;
class VKR_角色属性总控;

void 读取英雄属性(战斗状态& 角色, const 角色信息& 英雄);
void 增减生命(战斗状态& 角色, int 增减生命值); // its maximum too
void 写入当日规则(战斗状态& 角色, int 巅峰领域);
void 提升开战生命(战斗状态& 角色);                      // what cards and equipment promise for the start
int 参战宠物(const VKR_角色属性总控& 总控, int 玩家几); // 0: none
void 写入宠物加成(战斗状态& 角色, int 宠物);
void 吸收卡牌(战斗状态& 角色, int 技能几); // a card that its owner devours makes him stronger
