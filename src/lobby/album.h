/*
 * Declares the hero album: a front page with the three heroes richest in points, a spread of
 * cells, a cover and a leaf that turn, page tabs and sort buttons. What shows follows from 当前页数,
 * 侧在左, 玩家编号顺序调整 and 当前显示类型; 更新设置 redraws the spread from these four.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"
#include "lobby/album_card.h"

class VKR_角色属性总控;

// The book of all heroes with the player's results.
class VKR_00_主页面角色相册总控 : public engine::Node {
public:
    VKR_00_主页面角色相册总控(engine::Node* parent, std::string name);

    engine::Motion 展开动画{this, "展开动画"};
    engine::Node 首页{this, "首页"};
    engine::Text 标题text{&首页, "标题text"};
    engine::Node 显示关闭当前书页显示{this, "显示关闭当前书页显示"};
    // Three groups of six: a spread uses two of them, and the third waits under the leaf.
    engine::Parts<VKR_角色收集册单例, 18> 角色相册单体{&显示关闭当前书页显示, "角色相册单体"};
    engine::Parts<VKR_角色收集册单例, 3> 前三名数据{&首页, "前三名数据"};
    engine::Parts<engine::Text, 3> 前三名累计积分{&首页, "前三名累计积分"};
    engine::Parts<engine::Text, 3> 积分text{&首页, "积分text"};
    engine::Parts<engine::Node, 2> 翻页张数{this, "翻页张数"}; // the cover, the leaf that turns
    engine::Node 左翻页按钮{this, "左翻页按钮"};
    engine::Node 右翻页按钮{this, "右翻页按钮"};
    VKR_00_主页面角色相册详情控制 详情控制{this, "详情控制"};
    // Six tabs for three spreads; 4 to 6 only bring up a notice.
    engine::Parts<engine::Image, 6> 页数标签{this, "页数标签"};
    engine::Parts<engine::Image, 3> 按钮颜色变化{this, "按钮颜色变化"};
    engine::Parts<engine::Image, 3> 按钮内容颜色变化{按钮颜色变化, "按钮内容颜色变化"};
    engine::Link<VKR_角色属性总控> 总督调用;
    bool 侧在左 = false; // where the turning leaf lies
    int 当前页数 = 0;    // 0 the closed book
    engine::List<int> 玩家编号顺序调整;
    int 当前显示类型 = 0;

    void 传入当前角色使用最高成绩情况(const engine::List<int>& 角色最高战绩, const engine::List<int>& 最色累计获得积分,
        const engine::List<int>& 角色赛季最好成绩);
    void 超初始化设置();
    void 点击右侧按钮();
    void 点击左侧按钮();
    void 玩家点击类型变更(int 类型按钮编号);
    void 玩家点击页数(int 页数);
    void 更新设置();
    void 更新文字(); // after a change of language

private:
    void 更改顺序显示变化(int 变更显示顺序);
    void 点亮排序按钮(int 类型按钮编号);
    void 更新翻页按钮();
    void 强制更新最左侧6个相册内容(int 更新页数);
    void 强制更新最右侧6个相册内容(int 更新页数);
    // 第几页 counts spreads from 0, while 当前页数 counts them from 1.
    void 更新半页(int 第一格, int 第几页, bool 左半页);
    void 更新格子(VKR_角色收集册单例& 格子, int 角色编号, int 正反);
    engine::Routine 向右侧翻页调用();
    engine::Routine 向左侧翻页调用();
};
