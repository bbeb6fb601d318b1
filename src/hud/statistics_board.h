/*
 * Builds the node tree of the board: eight player rows, the card grid and the combat log, each on
 * a page of its own under three tabs. Rows and grid hold what is drawn, while the figures come
 * through the links to 总督. Members are constructed in the order they are written, so a node that
 * serves as a parent has to stand above its children.
 */
#pragma once
// The board that compares all eight players: their data, the cards that one of them owns, and the combat log.

#include "attributes/school_badge.h"
#include "hud/combat_log.h"

class VKR_角色匹配栏总控制;
class VKR_角色属性总控;

class VKR_05_统计一行列表 : public engine::Node {
public:
    using Node::Node;
    engine::Image 玩家高亮显示{this, "玩家高亮显示"};
    // Only the portrait hangs under this node, so the tilt on a refresh leaves the rest of the row
    // still.
    engine::Node 当前排行动画{this, "当前排行动画"};
    engine::Text 角色等级{this, "角色等级"};
    engine::Image 角色卡通头像{&当前排行动画, "角色卡通头像"};
    engine::Text 玩家名称{this, "玩家名称"}, 角色名称{this, "角色名称"};
    engine::Text 玩家血量{this, "玩家血量"}, 总胜负情况{this, "总胜负情况"};
    engine::Text 连胜or连败{this, "连胜or连败"}, 连胜or连败次数{this, "连胜or连败次数"};
    engine::Text 卡牌经济or总经济{this, "卡牌经济or总经济"};
    engine::Node 命数图片{this, "命数图片"}; // opens the talent choices
    engine::Image 破限卡图片{this, "破限卡图片"};
    engine::Text 破限提升百分比{&破限卡图片, "破限提升百分比"};
    // 祈福流派 shows either the blessing or the conversion; the two marks on the next line tell which.
    VKR_流派设置通用 主流派01{this, "主流派01"}, 主流派02{this, "主流派02"}, 祈福流派{this, "祈福流派"};
    engine::Image 祈福状态显示{this, "祈福状态显示"}, 替换状态显示{this, "替换状态显示"};
    // Moves all the equipment sideways at once, to make room when there is a fourth piece.
    engine::Node 装备部分横向位置{this, "装备部分横向位置"};
    engine::Node 装备4显示关闭{&装备部分横向位置, "装备4显示关闭"};
    engine::Parts<engine::Image, 4> 装备图片{&装备部分横向位置, "装备图片"};
    engine::Parts<engine::Image, 3> 遗物图片{this, "遗物图片"};
    engine::Image 玩家失败低亮显示{this, "玩家失败低亮显示"};
    engine::Motion 更新动画{this, "更新动画"};
    engine::Link<VKR_角色属性总控> 总督代码调用;
    // Follows the player shown and not the place of the row, which changes with the ranking. Slot
    // 0 gets the highlight.
    int 锁定玩家几 = 0; // player slot

    void 设置为玩家几信息(int 玩家几, bool 阵亡);
    void 点击命数图片();
    void 点击自身装备几(int 位置几);
    void 点击自身遗物几(int 位置几);
    void created() override;

private:
    void 显示破限卡();
    void 显示生命与战绩();
    void 显示主流派();
    void 显示祈福与转化();
    void 显示装备与遗物();
};

// One cell of the card grid. It keeps no card data, so whoever fills it passes the picture, the
// level and the dimming each time.
class VKR_05_统计流派显示卡单列 : public engine::Node {
public:
    using Node::Node;
    engine::Image 技能图片{this, "技能图片"};
    engine::Parts<engine::Image, 5> 等级图标{this, "等级图标"};

    void 设置图片为(const engine::Sprite* _技能图片, int _技能等级, bool 是否半隐藏, int VIP等级);
    void 设置为空();
};

class VKR_05_统计流派显示总控 : public engine::Node {
public:
    using Node::Node;
    engine::Node 非VIP提示显示{this, "非VIP提示显示"};
    engine::Node VIP专属显示{this, "VIP专属显示"};
    engine::Parts<engine::Text, 8> 流派等级{&VIP专属显示, "流派等级"};
    // Both carry the same schools in the same order, which is what puts a pair card into two
    // mirrored cells.
    engine::Parts<VKR_流派设置通用, 8> 横向流派{&VIP专属显示, "横向流派"}, 竖向流派{&VIP专属显示, "竖向流派"};
    engine::Parts<engine::Node, 8> 玩家选择深度提示{&VIP专属显示, "玩家选择深度提示"}; // the player buttons
    // Each portrait and name is a child of the button with the same index, so a click on button i
    // selects the player drawn there.
    engine::Parts<engine::Image, 8> 角色头像{玩家选择深度提示, "角色头像"};
    engine::Parts<engine::Text, 8> 玩家名称{玩家选择深度提示, "玩家名称"}, 角色名称{玩家选择深度提示, "角色名称"};
    engine::Text 所选玩家{&VIP专属显示, "所选玩家"}; // heads the grid
    engine::Image 角色选择框位置{&VIP专属显示, "角色选择框位置"};
    // Row r, column c is cell 15 * r + c: row 2, column 10 is cell 40. Columns 0 to 7 stand for
    // partner schools.
    engine::Parts<VKR_05_统计流派显示卡单列, 120> 所有卡牌单例{&VIP专属显示, "所有卡牌单例"}; // 8 rows of 15
    engine::Link<VKR_角色属性总控> 总督调用;

    void 初始当前第一个角色流派情况();
    void 点击位置几角色(int 位置几);
    void created() override;

private:
    void 标出玩家(int 位置几);
    void 清空各格(const engine::Array<int, 8>& 流派);
};

class 统计面板页签 : public engine::Image {
public:
    using Image::Image;
    engine::Motion 弹出{this, "弹出"};
};

class VKR_05_统计面板总控制 : public engine::Node {
public:
    using Node::Node;
    engine::Parts<统计面板页签, 3> 按钮几image{this, "按钮几image"};
    engine::Parts<engine::Text, 3> 按钮几text{按钮几image, "按钮几text"};
    engine::Node 关闭按钮{this, "关闭按钮"};
    engine::Node 巅峰之旅{this, "巅峰之旅"};
    engine::Text 巅峰之旅内容{&巅峰之旅, "巅峰之旅内容"};
    engine::Node 面板统计显示控制{this, "面板统计显示控制"};
    // The size drives the loop over 首排文字, so both must grow together.
    engine::Parts<engine::Text, 11> 首排列名{&面板统计显示控制, "首排列名"}; // one over each column
    engine::Parts<engine::Image, 3> 遗物底栏变化{&面板统计显示控制, "遗物底栏变化"};
    engine::Parts<VKR_05_统计一行列表, 8> 列表更新控制{&面板统计显示控制, "列表更新控制"};
    VKR_05_统计流派显示总控 流派统计显示控制{this, "流派统计显示控制"};
    // Hangs in the VIP part of the card page, so it disappears with the grid for players without
    // VIP.
    engine::Text 流派里玩家流派{&流派统计显示控制.VIP专属显示, "流派里玩家流派"};
    engine::Parts<engine::Text, 7> 流派横排信息{&流派统计显示控制.VIP专属显示, "流派横排信息"};
    VKR_05_历史信息内容控制 历史信息内容控制{this, "历史信息内容控制"};
    // These labels sit on the filter buttons of the combat log, but the board writes them along
    // with its other texts.
    engine::Parts<engine::Text, 10> 统计信息buttontext{历史信息内容控制.筛选按钮, "统计信息buttontext"};
    engine::Link<VKR_角色属性总控> 总督代码调用;
    engine::Link<VKR_角色匹配栏总控制> 面板数据调用;

    void 首次展开统计面板();
    void 点击玩家数据();
    void 点击流派显示();
    void 点击历史信息();
    void created() override;

private:
    void 设置语言文字();
    void 选择玩家数据();
    void 选择标签(int 标签几);
    void 按照血量排行更新面板();
};
