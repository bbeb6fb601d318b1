#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "ui_text/words_table.h"

class VKR_00_主页面常规导航;
class VKR_07_道具锁定禁用总控;
class VKR_主界面_道具;
class VKR_角色属性总控;

// An item that locks a hero, a referee or a school stands among those in use as this plus the number of what it locks.
inline constexpr int 锁定偏移 = 100;

// One kind of dipper item that can be switched on for the next match.
class VKR_主界面_道具_预制体 : public engine::Node {
public:
    VKR_主界面_道具_预制体(engine::Node* parent, std::string name);

    int 当前激活消耗数量 = 1;
    engine::Image 道具使用状态{this, "道具使用状态"};
    engine::Image 道具图片{this, "道具图片"};
    engine::Text 道具名称{this, "道具名称"};
    engine::Text 道具数量{this, "道具数量"};
    engine::Text 激活提示内容显示{this, "激活提示内容显示"};
    engine::Text 用途{this, "用途"}; // stands in for that note while the item is off
    engine::Motion 动态{this, "动态"};
    bool 开启状态 = false;
    int 使用次数 = 0;
    int 当前是位置几 = 0;
    engine::Link<VKR_主界面_道具> 主道具调取;

    void 更新道具当前数量(int 剩余数量, int 当前北斗激活状态);
    void 点击自身();
    void 设置道具初始化(const std::string& 名称, int 数量, int 消耗);
    void 设置为未激活状态();
    void 设置为激活状态();
    void 显示说明();
    void 翻译初始化更新();
};

// The account's dipper items.
class VKR_主界面_道具 : public engine::Node {
public:
    VKR_主界面_道具(engine::Node* parent, std::string name);

    engine::Node 延迟显示{this, "延迟显示"};
    engine::Node 显示关闭道具显示王者阶段提示{this, "显示关闭道具显示王者阶段提示"};
    engine::Text 提示内容变化{&显示关闭道具显示王者阶段提示, "提示内容变化"};
    engine::Node 两侧装饰1{&显示关闭道具显示王者阶段提示, "两侧装饰1"};
    engine::Node 两侧装饰2{&显示关闭道具显示王者阶段提示, "两侧装饰2"};
    engine::Link<VKR_00_主页面常规导航> 常规导航;
    engine::Link<VKR_07_道具锁定禁用总控> 调用解锁禁用内容;
    engine::Parts<VKR_主界面_道具_预制体, 8> 预制体更新{this, "预制体更新"};
    engine::Array<std::string, 8> 道具名称;
    int 当前北斗之力总数 = 0;
    engine::Node 隐藏线开启关闭{this, "隐藏线开启关闭"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 玩家登录更新内容();
    void 更新文字信息();
    void 玩家初始化道具情况();
    void 点击更新数量信息();
    void 激活锁定显示(int 锁定编号); // 0 heroes, 1 referees, 2 schools
    void 获得一项北斗之力();
    void 取消一项北斗之力();
};

// One hero, referee or school to lock.
class VKR_07_道具锁定禁用预制体 : public engine::Node {
public:
    VKR_07_道具锁定禁用预制体(engine::Node* parent, std::string name);

    engine::Link<VKR_07_道具锁定禁用总控> 绑定上层调用;
    engine::Image 显示内容图片{this, "显示内容图片"};
    engine::Text 内容名字{this, "内容名字"};
    engine::Text 提示内容{this, "提示内容"};
    int 当前角色编号 = 0; // -1 a referee, -2 a school
    int 当前锁定生肖编号 = 0;
    int 当前锁定流派编号 = 0;
    std::string 角色名称;

    void 设置(const engine::Sprite* 图片, float 大小, const std::string& 名称, bool 未解锁, const Words& 选择提示);
    void 点击了自身();
};

// What the next match can be locked to.
class VKR_07_道具锁定禁用总控 : public engine::Node {
public:
    VKR_07_道具锁定禁用总控(engine::Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Node 拉开的窗帘{this, "拉开的窗帘"};
    engine::Node 延迟展开内容{this, "延迟展开内容"};
    engine::Text 展开的显示内容主题{&延迟展开内容, "展开的显示内容主题"};
    engine::Node 创建位置{&延迟展开内容, "创建位置"};
    engine::List<VKR_07_道具锁定禁用预制体*> 创建内容;
    int 当前道具 = 0; // that asked what to lock

    engine::Button 返回按钮{this, "点击返回", &VKR_07_道具锁定禁用总控::点击返回};

    void 展开(int 锁定编号); // 0 heroes, 1 referees, 2 schools
    void 锁定(int 道具编号, int 编号, const std::string& 名称);
    void 点击返回();

private:
    VKR_07_道具锁定禁用预制体& 条目(int 第几个);
    void 列出角色();
    void 列出裁判();
    void 列出流派();
};
