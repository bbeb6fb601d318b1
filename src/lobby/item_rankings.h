#pragma once

#include "attributes/school_badge.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_装备名称简介图片调用;
class VKR_角色属性总控;

// How often something was taken, and how often that brought the first place or one of the first four.
struct 排行计数 {
    int 总次数 = 0, 吃鸡次数 = 0, 前四次数 = 0;
};

int 百分比(int part, int whole); // rounded down; 0 of nothing

// Shown rates in whole percent. High ones are pressed together, except for privileged players.
struct 排行比率 {
    int 吃鸡率, 前四率;
};
排行比率 计算比率(const VKR_角色属性总控& 总督, 排行计数 计数, float 压缩);

// All schools with their names: the key to the badges on a board's rows.
class 流派图例 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<VKR_流派设置通用, 16> 标志{this, "标志"};
    engine::Parts<engine::Text, 16> 名称{this, "名称"};

    void 显示();
};

// One relic's or one equipment's rates among all players.
class 物品排行单例 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Node 使用过提示{this, "使用过提示"};
    engine::Image 吃鸡条{this, "吃鸡条"}, 前四条{this, "前四条"};
    engine::Text 吃鸡率提示{this, "吃鸡率提示"}, 吃鸡率text{this, "吃鸡率text"};
    engine::Text 前四率提示{this, "前四率提示"}, 前四率text{this, "前四率text"};
    int 当前是阶级几 = 0;
    bool 判定当前玩家使用过 = false;

protected:
    void 显示比率(int 阶级几, bool 使用过, 排行计数 计数, engine::Text& 名称);
};

class VKR_遗物排行单列代码 : public 物品排行单例 {
public:
    VKR_遗物排行单列代码(engine::Node* parent, std::string name);

    engine::Text 遗物名称{this, "遗物名称"};
    engine::Image 遗物图片{this, "遗物图片"};
    int 遗物代号 = 0;

    void 设置排行内容遗物(int 阶级几, int 编号几, VKR_装备名称简介图片调用& 遗物调取, int 吃鸡次数, int 前四次数, int 总次数);
    void 点击了自己();
};

class VKR_装备排行单例代码 : public 物品排行单例 {
public:
    VKR_装备排行单例代码(engine::Node* parent, std::string name);

    engine::Text 装备名称{this, "装备名称"};
    engine::Image 装备图片{this, "装备图片"};
    VKR_流派设置通用 流派设置{this, "流派设置"};
    engine::Node 高级装备显示装饰{this, "高级装备显示装饰"}, 传奇装备显示装饰{this, "传奇装备显示装饰"};
    int 装备代号 = 0;

    void 设置排行内容装备(int 阶级几, int 编号几, VKR_装备名称简介图片调用& 装备调取, int 吃鸡次数, int 前四次数, int 总次数);
    void 点击了自己();
};

// A board with a tab for each stage. It asks the server once and keeps the answer.
class 物品排行榜 : public engine::Node {
public:
    物品排行榜(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    engine::Text 当前显示内容提示{this, "当前显示内容提示"};
    int 状态判定 = 0; // 0 all, 1 used, 2 not used
    engine::Node 阶级遮挡{this, "阶级遮挡"};
    engine::Parts<engine::Text, 3> 阶级几text{this, "阶级几text"};
    engine::Text 数量text{this, "数量text"};
    engine::ScrollView 滚动栏{this, "滚动栏"};
    engine::Node 创建位置{&滚动栏.content, "创建位置"};
    engine::Array<物品排行单例*, 40> 创建预制体;
    int 当前是阶级几 = 0;
    int 判断是否收到服务器信息 = 0; // 0 not asked, 1 asked, 2 received

    void 点击遗物显示状态();

protected:
    void 显示阶级(int 阶级几);
    void 保存排名(const engine::List<int>& 数据);

    virtual const char* 请求() const = 0;
    virtual const char* 阶级名称(int 阶级几) const = 0;
    virtual int 数量(int 阶级几) const = 0;
    virtual 物品排行单例& 创建(int 第几个) = 0;
    virtual void 填写(物品排行单例& 一行, int 阶级几, int 编号, 排行计数 计数) = 0;

private:
    engine::Array<engine::Array<排行计数, 40>, 3> 排名信息数据; // by stage and code
};

class VKR_遗物排行代码控制 : public 物品排行榜 {
public:
    using 物品排行榜::物品排行榜;

    void 初始设置遗物(int 阶级几) { 显示阶级(阶级几); }
    void 服务器信息返回_遗物排名(const engine::List<int>& 遗物排名数据) { 保存排名(遗物排名数据); }

private:
    const char* 请求() const override { return "Vkr_HQ_YW_PM"; }
    const char* 阶级名称(int 阶级几) const override;
    int 数量(int 阶级几) const override;
    物品排行单例& 创建(int 第几个) override;
    void 填写(物品排行单例& 一行, int 阶级几, int 编号, 排行计数 计数) override;
};

class VKR_装备排行代码控制 : public 物品排行榜 {
public:
    using 物品排行榜::物品排行榜;

    流派图例 流派分类{this, "流派分类"};

    void 初始设置装备(int 阶级几);
    void 初始设置流派显示button() { 流派分类.显示(); }
    void 服务器信息返回_装备排名(const engine::List<int>& 装备排名数据) { 保存排名(装备排名数据); }

private:
    const char* 请求() const override { return "Vkr_HQ_ZB_PM"; }
    const char* 阶级名称(int 阶级几) const override;
    int 数量(int 阶级几) const override;
    物品排行单例& 创建(int 第几个) override;
    void 填写(物品排行单例& 一行, int 阶级几, int 编号, 排行计数 计数) override;
};
