#pragma once
// What stands beside the hero cards: a hero's details, and the row of schools from which a limit-break card is made.

#include "attributes/school_badge.h"
#include "cards/shop_card.h"
#include "engine/engine.h"
#include "ui_text/settings/glossary.h"

class VKR_角色属性总控;
class VKR_角色技能图标调用;
class VKR_角色天赋树内容调用;

class VKR_00_选人展开详细内容面板 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色技能图标调用> 技能图标调用;
    engine::Link<VKR_角色天赋树内容调用> 角色天赋调用;

    engine::Node 底部大框{this, "底部大框"};
    engine::Parts<engine::Text, 5> 拇指提示{&底部大框, "拇指提示"}, 属性词条text{&底部大框, "属性词条text"};
    engine::Text 能量回复速度{&底部大框, "能量回复速度"};
    engine::Image 被动技能图片{&底部大框, "被动技能图片"};
    engine::Text 被动text{&底部大框, "被动text"}, 被动名称{&底部大框, "被动名称"},
        被动技能详细介绍{&底部大框, "被动技能详细介绍"};
    engine::Image 主动技能图片{&底部大框, "主动技能图片"};
    engine::Text 大招text{&底部大框, "大招text"}, 主动名称{&底部大框, "主动名称"},
        主动技能详细介绍{&底部大框, "主动技能详细介绍"};
    engine::Skeleton 特殊召唤展示{&底部大框, "特殊召唤展示"};
    engine::Text 召唤text{&底部大框, "召唤text"}, 特殊召唤介绍{&底部大框, "特殊召唤介绍"};
    engine::Parts<engine::Text, 3> 天赋级别{&底部大框, "天赋级别"}; // that opens each row of talents
    engine::Parts<engine::Text, 6> 天赋内容{&底部大框, "天赋内容"}; // left and right of each row
    engine::Parts<VKR_UI常规信息解析设置, 2> 提示tips{this, "提示tips"};

    void created() override;

    void 设置显示内容(const std::string& 角色名字);
    void 关闭内容显示();

private:
    void 更新语言文字();
};

// A tap on a school shows its name; in the limit-break step two taps make the pair card of two schools.
class VKR_00_选人阶段点击本轮流派提示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Array<engine::Link<VKR_流派设置通用>, 8> 流派调用; // the match's eight schools
    engine::Link<engine::Node> 确认按钮;                       // works while a card is formed
    bool 是破限回合 = false;
    engine::Array<int, 2> 激活流派 = engine::filled<int, 2>(-1); // -1: free
    int 累计激活数量 = 0;

    engine::Node 提示气泡{this, "提示气泡"};
    engine::Motion 提示动画{&提示气泡, "提示动画"};
    engine::Text 技能简介{&提示气泡, "技能简介"};
    engine::Text 内容提示{this, "内容提示"};
    engine::Node 破限卡隐藏关闭{this, "破限卡隐藏关闭"};
    engine::Node 小翅膀{&破限卡隐藏关闭, "小翅膀"};
    engine::Motion 小翅膀动画{&小翅膀, "小翅膀动画"};
    engine::Parts<engine::Image, 2> 装饰{&破限卡隐藏关闭, "装饰"};
    VKR_获得技能卡牌控制 更新卡牌{&破限卡隐藏关闭, "更新卡牌"};

    void created() override;

    void 初始化();
    void 进入破限回合开始选择();
    void 结束破限回合();
    void 点击选人界面流派介绍解释(int 位置几);
    void 重新选择();

private:
    void 显示流派名称(int 位置几);
    void 选择破限流派(int 位置几);
    void 标记流派(int 位置几, bool 选中);
    void 激活卡牌动画();
    void 关闭卡牌显示();
    engine::Routine 延迟隐藏();
};
