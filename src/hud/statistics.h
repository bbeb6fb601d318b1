#pragma once
// What each fighter's skills did in this round, arena by arena, and the panel that shows it.

#include "engine/tween.h"
#include "engine/widgets.h"
#include "match/state.h"

class VKR_卡牌名称及简介返回;
class VKR_角色属性总控;
class VKR_角色技能图标调用;

// The figures that are kept.
enum class 统计类型 { 伤害 = 1, 治疗, 控制, 获得怒火, 抵抗中毒, 获得护甲, 释加寒霜, 释加中毒, 释加破甲 };

class VKR_伤害统计单项控制 : public engine::Node {
public:
    using Node::Node;
    engine::Image 统计图标{this, "统计图标"};
    engine::Text 技能名称及累计攻击次数{this, "技能名称及累计攻击次数"};
    engine::Image 流派类型提示{this, "流派类型提示"}; // the bar, in the colour of the damage type
    engine::Text 统计数值{this, "统计数值"};
    engine::Text 占总伤害比率text{this, "占总伤害比率text"};
    engine::Text 额外统计数值{this, "额外统计数值"};
    engine::Image 额外统计影响流派{this, "额外统计影响流派"};
    engine::Motion 展开{this, "展开"};

    // 额外影响伤害: -99999 marks seconds of control, -9999 marks stacks.
    void 设置数据内容(const std::string& 技能名称, const engine::Sprite* 技能图片, int 触发次数, const std::string& 伤害类型,
        float 累计伤害, float 总伤害, int 额外影响伤害);
    void created() override;
};

// One side's collector and its column of the panel.
class VKR_统计数据面板控制模块 : public engine::Node, public 战斗统计 {
public:
    using Node::Node;
    engine::Text 伤害总统计{this, "伤害总统计"}, 治疗总统计{this, "治疗总统计"}, 控制总统计{this, "控制总统计"};
    engine::Text 玩家名称{this, "玩家名称"}; // whose figures these are
    engine::Image 角色头像{&玩家名称, "角色头像"};
    engine::Node 范围{this, "范围"};
    engine::ScrollView 列表{&范围, "列表"};
    engine::Parts<VKR_伤害统计单项控制, 20> 多模块联动内容控制{&列表.content, "多模块联动内容控制"};

    engine::Link<VKR_角色技能图标调用> 玩家技能图标调取;
    engine::Link<VKR_卡牌名称及简介返回> 技能名称调用;
    engine::Link<VKR_角色属性总控> 总督调用;
    int 左1右0 = 0;
    int 当前点击的是位置几 = 0; // kind on show, 0 before the first opening

    // 场地玩家位置几: arena 0 to 3. School and column name a card; -1, -1 or school 100 leave the name as given.
    void 添加伤害类型战斗数据(int 场地玩家位置几, const std::string& 伤害类型名称, const std::string& 伤害类型, float 造成伤害,
        float 影响伤害, int 流派编号, int 技能编号);
    void 添加治疗类型战斗数据(int 场地玩家位置几, const std::string& 治疗类型名称, const std::string& 伤害类型, float 造成伤害,
        float 影响伤害, int 流派编号, int 技能编号);
    void 添加控制类型战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 眩晕时间,
        int 流派编号, int 技能编号);
    void 获得怒火战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 怒火层数,
        int 流派编号, int 技能编号);
    void 抵抗中毒战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 中毒层数,
        int 流派编号, int 技能编号);
    void 获得护甲战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 护甲层数,
        int 流派编号, int 技能编号);
    void 释加寒霜战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 寒霜层数,
        int 流派编号, int 技能编号);
    void 释加中毒战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 中毒层数,
        int 流派编号, int 技能编号);
    void 释加破甲战斗数据(int 场地玩家位置几, const std::string& 控制类型名称, const std::string& 伤害类型, float 破甲层数,
        int 流派编号, int 技能编号);

    void 清空当前所有数据();
    void 战斗数据初始化(); // clears and refreshes every second from then on
    void 点击数据统计界面展开();
    void 关闭数据持续统计功能();
    void 设置获得统计内容几(int 内容几);
    void 刷新数据内容(int 类型几);
    void created() override;

    const engine::List<传输数据组合>& 数据存储(统计类型 类型, int 场地几) const { return 各类明细[int(类型) - 1][场地几]; }

private:
    void 添加战斗数据(统计类型 类型, int 场地几, const std::string& 名称, const std::string& 伤害类型, float 数值, float 影响,
        int 流派编号, int 技能编号);
    const engine::Sprite* 调用技能图片(const std::string& 类型名称, int 流派编号, int 技能编号) const;
    void 刷新玩家(int 场地几, int 类型几);
    void 刷新总数(int 类型几, int 场地几);
    void 每秒刷新数据();
    void 每秒动态更新震动显示();

    engine::Array<bool, 4> 每秒数据更新判定;
};

// The six tabs over the two columns, and the switch between values and states.
class VKR_外部统计总控制 : public engine::Node {
public:
    using Node::Node;
    engine::Parts<engine::Image, 6> 位置image{this, "位置image"};
    engine::Parts<engine::Image, 6> 位置图标{位置image, "位置图标"};
    engine::Parts<engine::Text, 6> 位置text{位置image, "位置text"}, 位置英文{位置image, "位置英文"};
    engine::Button 切换按钮{this, "切换按钮", &VKR_外部统计总控制::数值or状态切换};
    engine::Node 切换按钮位置{&切换按钮, "切换按钮位置"}; // the knob
    engine::Text 数值text{&切换按钮, "数值text"}, 状态text{&切换按钮, "状态text"};
    engine::Link<VKR_统计数据面板控制模块> P1右侧数据模块, P2左侧数据模块;
    bool 当前是数值 = true;

    void 统计点击位置几(int 位置几);
    void 数值or状态切换();
    void 设置为正常数值显示();
    void created() override;

private:
    void 切换模式(bool 数值);
    void 写标签(int 位置几, int 类型几);
    void 显示数值标签(int 位置几);
    void 显示状态标签(int 位置几);
};
