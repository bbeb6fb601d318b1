#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// What a balance vote is about.
enum 投票类型 : int { 投流派, 投装备, 投遗物, 投角色 };

// Sends a player's wish that something be weaker (强弱 0) or stronger (1); false when today's five are spent.
bool 提交平衡建议(VKR_角色属性总控& 总督, int 类型, int 编号, int 强弱);
std::string 剩余建议次数(const VKR_角色属性总控& 总督); // today's, such as "4/5"

// Asks whether something is too strong or too weak.
class VKR_强弱建议设置窗口 : public engine::Node {
public:
    VKR_强弱建议设置窗口(engine::Node* parent, std::string name);

    engine::Text 建议名称{this, "建议名称"};
    engine::Text 提示词{this, "提示词"};
    engine::Text 建议次数{this, "建议次数"};
    engine::Text 强{this, "强"};
    engine::Text 弱{this, "弱"};
    engine::Text 任意部位退出{this, "任意部位退出"};
    engine::Motion 展开动画{this, "展开动画"};
    engine::Link<VKR_角色属性总控> 总督调用;
    int 传递类型 = 0; // 0 school, 1 equipment, 2 relic, 3 hero
    int 传递编号 = 0;

    void 设置内容(const std::string& _建议名称, int 类型, int 编号);
    void 点击了该建议(int 建议编号);
};

// One line of what players ask to balance.
class VKR_建议单例代码 : public engine::Node {
public:
    VKR_建议单例代码(engine::Node* parent, std::string name);

    engine::Image 建议图片{this, "建议图片"};
    engine::Text 建议类型text{this, "建议类型text"};
    engine::Text 建议名字{this, "建议名字"};
    engine::Text 过强过弱text{this, "过强过弱text"};
    engine::Text 点赞次数{this, "点赞次数"};
    engine::Text 点踩次数{this, "点踩次数"};
    engine::Text 强按钮{this, "强按钮"};
    engine::Text 弱按钮{this, "弱按钮"};
    engine::Link<VKR_角色属性总控> 总督调用;
    int 返回建议类型 = 0;
    int 返回建议编号 = 0;

    void 设置建议类型(int _建议类型, int _建议编号, int _点击太强次数, int _点击太弱次数);
    void 点击了自己(int 强弱选择);
    void 计入一票(int 强弱);
};

// What players want balanced most, and the vote on it.
class VKR_平衡投票代码控制 : public engine::Node {
public:
    VKR_平衡投票代码控制(engine::Node* parent, std::string name);

    engine::Parts<engine::Image, 16> 流派分类{this, "流派分类"};
    engine::Parts<engine::Text, 16> 流派名称{this, "流派名称"};
    engine::Text 流派提示{this, "流派提示"}, 每日建议text{this, "每日建议text"};
    engine::Node 空榜提示{this, "空榜提示"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::ScrollView 滚动栏{this, "滚动栏"};
    engine::Node 创建位置{&滚动栏.content, "创建位置"};
    engine::Array<VKR_建议单例代码*, 10> 创建预制体;
    bool 只运行一次 = false;
    engine::Text 建议次数{this, "建议次数"};
    engine::List<int> 建议内容整理;
    engine::Link<VKR_强弱建议设置窗口> 弹出强弱窗口;

    void 设置当前建议内容();
    void 服务器信息返回_建议排名(const engine::List<int>& 建议排名数据);
    void 设置内容(int 条数);
    void 点击位置几流派几(int 流派几);
    void 投票之后(int 类型, int 编号, int 强弱);

private:
    void 请求排名();
};
