#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// A hero's card in the album; a locked one can be bought with shards.
class VKR_角色收集册单例 : public engine::Node {
public:
    VKR_角色收集册单例(engine::Node* parent, std::string name);

    engine::Node 点击反向设置{this, "点击反向设置"};
    engine::Node 无角色装饰格子{&点击反向设置, "无角色装饰格子"};
    engine::Image 角色背景{this, "角色背景"};
    engine::Image 角色黑影{this, "角色黑影"};
    engine::Image 角色立绘{this, "角色立绘"};
    engine::Image 角色立绘前{this, "角色立绘前"};
    engine::Node 有成绩装饰框{this, "有成绩装饰框"};
    engine::Node 上方字体翻转{this, "上方字体翻转"};
    engine::Node 中间字体反转{this, "中间字体反转"};
    engine::Image 定义等级{&上方字体翻转, "定义等级"};
    engine::Node 最高成绩毕业框{&中间字体反转, "最高成绩毕业框"};
    engine::Text 角色名称{&中间字体反转, "角色名称"};
    engine::Text 角色熟练度{&中间字体反转, "角色熟练度"};
    engine::Node 最好成绩{&上方字体翻转, "最好成绩"};
    engine::Text 最好成绩数字{&最好成绩, "最好成绩数字"};
    engine::Node 需要碎片开关显示{&中间字体反转, "需要碎片开关显示"};
    engine::Text 角色碎片数量{&中间字体反转, "角色碎片数量"}; // says so, too, when a locked hero has no price
    engine::Text 出场条件{&中间字体反转, "出场条件"};         // what a hero for sale needs besides its price
    engine::Node 解锁动画{this, "解锁动画"};
    engine::Motion 解锁动态{&解锁动画, "解锁动态"};
    engine::Motion 动态{this, "动态"};
    engine::Link<VKR_角色属性总控> 总督调用;
    std::string 当前角色名称;
    int 当前角色名称编号 = 0;
    int 当前需要解锁碎片 = 0; // 999 no hero, above 0 the price, -1 cannot be bought
    int 当前解锁进度 = 0;     // 100 owned
    int 当前最好成绩 = 0;
    int 当前服务器最高评分 = 0;
    int 当前正反 = 1; // -1 on the book's left page
    int 当前累计积分 = 0;
    int 当前显示类型 = 0; // 3 shows the points instead of the name

    void 设置卡牌本体(VKR_角色属性总控& 总督调用传递, const std::string& _角色名称, int 角色编号, int 解锁碎片, int 当前碎片进度,
        int 角色最好成绩, int 服务器最高评分, int 正反, int 累计积分, int 显示类型);
    void 重新显示();
    void 点击了自身();

private:
    void 显示世界观();
    void 显示角色();
    void 显示成绩();
    void 显示价格();
    void 显示出场条件();
    engine::Routine 设置为解锁(int 角色);
};

// Folds the album's explanations open and shut.
class VKR_00_主页面角色相册详情控制 : public engine::Node {
public:
    VKR_00_主页面角色相册详情控制(engine::Node* parent, std::string name);

    engine::Node 按钮{this, "按钮"};
    engine::Text 提示内容变化{&按钮, "提示内容变化"};
    engine::Image 展开动态变化{this, "展开动态变化"};
    engine::Node 内容隐藏显示{this, "内容隐藏显示"};
    engine::Text 评分说明text{&内容隐藏显示, "评分说明text"}, 排名说明text{&内容隐藏显示, "排名说明text"};
    bool 当前详情开闭状态 = false;

    void 点击详情展开判定();
    void 翻页强制进入隐藏();

private:
    void 溶解到(float 程度);
};
