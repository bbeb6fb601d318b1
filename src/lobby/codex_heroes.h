/*
 * Declares the hero part of the codex as three nested nodes: the list panel owns 21 portrait cells
 * and one detail panel. Cells know the list panel through a link and report clicks to it; the
 * panel looks the hero up in its list and passes the record on to the detail panel. The cells and
 * the detail panel's five pages are fixed parts that are refilled for another hero, never created
 * anew.
 */
#pragma once

#include "engine/widgets.h"

class VKR_00_外部角色统计面板;
class VKR_卡牌名称及简介返回;
class VKR_角色天赋树内容调用;
class VKR_角色属性总控;
class VKR_角色技能图标调用;
struct 角色信息;

// One hero to choose in the codex.
class VKR_00_主页面角色头像单例 : public engine::Node {
public:
    VKR_00_主页面角色头像单例(engine::Node* parent, std::string name);

    engine::Image 角色头像{this, "角色头像"};
    engine::Text 角色名称{this, "角色名称"};
    engine::Node 点击显示{this, "点击显示"};
    // A click goes through this link, so it must be set before the cell can be used.
    engine::Link<VKR_00_外部角色统计面板> 绑定面板;
    // Index in the panel's full hero list, not the place in the grid: cell 0 holds 21 on the
    // second page.
    int 当前是位置几 = 0;

    void 设置角色头像(const 角色信息& 导入信息, int 位置几更新);
    void 点击角色();
    void 取消选择();
};

// All about one hero: stats, profile, ultimate, passive, talents.
class VKR_0_角色面板详细展示控制 : public engine::Node {
public:
    VKR_0_角色面板详细展示控制(engine::Node* parent, std::string name);

    engine::Link<VKR_卡牌名称及简介返回> 返回流派名称;
    engine::Link<VKR_角色技能图标调用> 技能内容调用;
    engine::Link<VKR_角色天赋树内容调用> 天赋树技能调用;

    // Portrait, names and school marks hang under this node, so one fade and one slide move them
    // all together.
    engine::Node 透明度控制{this, "透明度控制"};
    engine::Image 角色立绘阴影{&透明度控制, "角色立绘阴影"};
    engine::Image 角色立绘{&透明度控制, "角色立绘"};
    engine::Text 名字称号{&透明度控制, "名字称号"};
    engine::Text 种族显示{&透明度控制, "种族显示"};
    engine::Text 大字称号{&透明度控制, "大字称号"};
    // One group for each recommended school, hidden when the hero has no such school.
    engine::Node 流派显示1{&透明度控制, "流派显示1"}, 流派显示2{&透明度控制, "流派显示2"};
    engine::Image 推荐流派1{&流派显示1, "推荐流派1"}, 推荐流派2{&流派显示2, "推荐流派2"};
    engine::Text 推荐流派文字{&流派显示1, "推荐流派文字"}, 推荐流派文字2{&流派显示2, "推荐流派文字2"};
    // A button and its page in 五个界面 share an index; keep both in the same order.
    engine::Parts<engine::Node, 5> 按钮{this, "按钮"};
    engine::Parts<engine::Image, 5> 五个按钮颜色{按钮, "五个按钮颜色"};
    engine::Parts<engine::Text, 5> 按钮名称{按钮, "按钮名称"};

    // One page for each button: stats, profile, ultimate, passive, talents.
    engine::Parts<engine::Node, 5> 五个界面{this, "五个界面"};
    engine::Text 生命数值{&五个界面[0], "生命数值"};
    engine::Text 攻速数值{&五个界面[0], "攻速数值"};
    engine::Text 基础攻击数值{&五个界面[0], "基础攻击数值"};
    engine::Text 能量恢复速度数值{&五个界面[0], "能量恢复速度数值"};
    engine::Text 人物简介text{&五个界面[1], "人物简介text"};
    engine::Text 简介内容介绍{&五个界面[1], "简介内容介绍"};
    engine::Image 主动技能图片{&五个界面[2], "主动技能图片"};
    engine::Text 主动技能名称{&五个界面[2], "主动技能名称"};
    engine::Text 主动技能内容设置{&五个界面[2], "主动技能内容设置"};
    engine::Image 被动技能图片{&五个界面[3], "被动技能图片"};
    engine::Text 被动技能名称{&五个界面[3], "被动技能名称"};
    engine::Text 被动技能内容设置{&五个界面[3], "被动技能内容设置"};
    engine::Parts<engine::Text, 6> 级别可选{&五个界面[4], "级别可选"};
    // Two talents for each of three levels, parallel to 级别可选.
    engine::Parts<engine::Text, 6> 天赋内容设置{&五个界面[4], "天赋内容设置"};
    engine::Parts<engine::Text, 3> 技能提示{this, "技能提示"}; // two below the ultimate, one below the passive

    void 设置角色面板(const 角色信息& 导入信息);
    void 点击按钮位置几(int 位置几);
    void 初始按钮位置();

private:
    void 写固定文字();
    void 写基础信息(const 角色信息& hero);
    void 写技能天赋(const std::string& 角色名称);
    void 显示流派(engine::Node& 分组, engine::Image& 图片, engine::Text& 文字, int 流派);
};

// The codex's heroes, page by page and by school.
class VKR_00_外部角色统计面板 : public engine::Node {
public:
    VKR_00_外部角色统计面板(engine::Node* parent, std::string name);

    engine::Button 向右翻页{this, "点击向右翻页", &VKR_00_外部角色统计面板::点击向右翻页};
    engine::Button 向左翻页{this, "点击向左翻页", &VKR_00_外部角色统计面板::点击向左翻页};
    engine::Text 当前流派提示{this, "当前流派提示"}; // Chinese in both languages
    engine::Text 筛选英文{this, "筛选英文"};
    engine::Text 当前页数提示text{this, "当前页数提示text"};
    engine::Parts<engine::Image, 17> 所有流派按钮底色{this, "所有流派按钮底色"}; // 16: all heroes
    // Pointers to hero records held elsewhere; the list does not own them, and it is filled once.
    engine::List<const 角色信息*> 当前所有角色导入信息;
    VKR_0_角色面板详细展示控制 角色详细面板控制{this, "角色详细面板控制"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Parts<VKR_00_主页面角色头像单例, 21> 预制体调用{this, "预制体调用"};
    // True once the hero list is built, which keeps 初始创建 from adding every hero a second time.
    bool 初始创建判断 = false;
    // 0 to 15 for one school, 16 for all heroes; pages can be turned only at 16.
    int 当前选择显示流派类型角色 = 16;
    // Counts from 1 and stays within 最大页数显示 when pages are turned.
    int 当前页数 = 1;
    int 最大页数显示 = 1;

    void 初始创建();
    void 点击显示流派类型角色(int 流派编号);
    void 点击向右翻页();
    void 点击向左翻页();
    void 更新当前页数显示角色();
    void 关闭所有预制体();
    // Takes an index in the full list, from 0, and works out page and cell from it.
    void 相册点击过来(int 角色编号);
    void 点击角色位置几(int 位置几);

private:
    void 只显示流派(int 流派编号);
    void 翻页(int 方向);
};
