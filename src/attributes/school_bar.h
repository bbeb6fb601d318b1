#pragma once
// The eight schools of the match with the local player's experience in each.

#include "attributes/relic_slots.h"
#include "attributes/school_badge.h"
#include "match/state.h"

class VKR_发牌总控代码;
class VKR_获得流派卡等级显示等;
class VKR_角色属性总控;

// A school badge that also shows experience, tier and relic marks.
class 流派等级栏位 : public VKR_流派设置通用, public 流派标记 {
public:
    using VKR_流派设置通用::VKR_流派设置通用;

    engine::Text 流派名称{this, "流派名称"}; // until there is experience
    engine::Node 流派等级底部阴影{this, "流派等级底部阴影"};
    engine::Text 文字显示等级{this, "文字显示等级"};
    engine::Parts<engine::Image, 5> 等级块{this, "等级块"};
    engine::Parts<engine::Image, 3> 遗物圈图片{this, "遗物圈图片"};
    engine::Parts<engine::Text, 3> 累计次数{this, "累计次数"};
    int 当前经验值 = 0;

    engine::Link<VKR_获得流派卡等级显示等> 设置流派技能;
    engine::Link<VKR_发牌总控代码> 金币变化调用;
    engine::Link<VKR_角色属性总控> 总督调用;

    void 设置流派显示(int 流派代号) override;
    void 设置流派当前经验值(int 获得经验值); // adds to the dealer's table, and shows that
    void 强制设置流派经验(int 经验值);       // only shows
    void 设置遗物状态(bool 添加, const std::string& 遗物名称, int 遗物位置几);
    void 删除所有遗物状态();
    void 点击流派显示所有已获得流派卡等级();
    void created() override;

private:
    void 显示经验(bool 精算天才);
    void 添加遗物圈(int 第几圈, const std::string& 遗物名称, int 遗物位置几);
    void 清空遗物圈(int 第几圈);
    void 显示遗物圈(int 第几圈);
    void 黄金三角累计(int 第几圈);
};

class VKR_流派控制总控 : public engine::Node, public 流派栏状态 {
public:
    using Node::Node;

    // Each has a switch of its own: the layout of the battlefield, the player's setting, and the lesson.
    engine::Node 流派信息{this, "流派信息"}, 流派面板{&流派信息, "流派面板"};
    engine::Node 整体隐藏控制{&流派面板, "整体隐藏控制"};
    engine::Parts<流派等级栏位, 8> 当前流派控制显示{&整体隐藏控制, "当前流派控制显示"};
    engine::Link<遗物栏> 遗物显示;
    engine::Array<engine::Link<engine::Image>, 3> 遗物图片;    // of the local player's relic slots
    engine::Array<engine::Link<engine::Text>, 3> 遗物使用次数; // the uses that each has left
    engine::Link<VKR_角色属性总控> 总督代码调用;
    engine::Link<engine::Node> 设置面板, 流派当前开启状态判定; // the settings strip beside the bar, and its open mark

    void 显示状态(); // all of it, as the match has it
    void 初始设置流派状态显示(const engine::Array<int, 8>& 禁用数组);
    void 初始化遗物设计();
    void 清空所有遗物状态();

    // 经验位置几: 0 and 1 the first and second school of a taken card, -1 a plain change.
    void 玩家获得卡牌流派等级提升(int 流派代号, int 获得经验值, int 经验位置几);
    void 添加玩家遗迹效果展示(int 流派代号, const std::string& 遗物名称, int 玩家遗物位置几);
    void 删除其他位置玩家遗迹效果(int 删除非编号几01, int 删除非编号几02, int 玩家遗物位置几, const std::string& 删除遗物名称);

    void 设置读档经验控制(const engine::Array<int, 16>& 流派经验);
    void 设置单个流派经验等级更新(int 更新流派, int 更新数字);
    void 退回显示流派经验值(int 退回流派); // without a caller
    void 整理流派卡牌显示顺序();

    void 设置流派几为祈愿流派(int 祈愿流派);
    void 设置所有流派祈福清除(int 祈愿流派);
    void 设置流派几为转化流派(int 被转化流派, int 更新流派);
    void 设置所有流派转化清除(int 原有流派, int 转化流派);

    void 隐藏显示流派显示(bool 显示);
    void started() override;

private:
    void 避开血条();
    流派等级栏位* 查找流派(int 流派代号);
};
