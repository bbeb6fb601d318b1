#pragma once
// Online rooms: up to eight people play one match.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面实战;
class VKR_角色属性总控;
class 房间同步;

// Creates, joins and leaves a room, and starts its match. It is a dialog: whoever sits in a room does nothing else but chat.
class VKR_000_联机对战功能开发模块 : public engine::Node {
public:
    VKR_000_联机对战功能开发模块(Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面实战> 联赛模块调用;
    engine::Link<房间同步> 房间往来调用;
    engine::Button 创建房间按钮{this, "创建房间按钮", &VKR_000_联机对战功能开发模块::玩家点击连接或创建服务器};
    engine::Button 断开连接按钮{this, "断开连接按钮", &VKR_000_联机对战功能开发模块::断开连接};
    engine::Button 确认按钮{this, "确认按钮", &VKR_000_联机对战功能开发模块::玩家点击确认}; // starts the match; the host's only
    engine::Button 关闭按钮{this, "关闭按钮", &VKR_000_联机对战功能开发模块::关闭};         // while in no room
    engine::Node 聊天按钮{this, "聊天按钮"};
    engine::Parts<engine::Node, 8> 当前参与人数{this, "当前参与人数"};
    bool 对局已开始 = false;
    bool 失去座位 = false; // how this player's last room has ended: for him alone, or because its host left

    void 离开对局(); // the lobby is as before the room
    std::string 中断原因() const;
    void 初始化();
    void 玩家点击连接或创建服务器();
    void 返回玩家现在数量(int 数量, bool 是本地创建);
    void 断开连接();
    void 退出房间(); // the server hears no more of it
    void 玩家点击确认();
    void 沟通服务器当前回合并返回叠加数据(); // without a caller

    // What the server tells of the others, by seat.
    void 有玩家加入();
    void 有其他玩家退出(int 退出编号, bool 自身座位已失 = false);
    void 战斗中有玩家淘汰(int 退出编号);

private:
    void 显示参与人数(int 数量);
    void 房主退出();
    void 忘记房间(); // leaves it, and nothing of it stays
    void 关闭() { active = false; }

    int 已知人数 = 0;
};

// The evening tournament's box on the lobby's home page.
class VKR_00_主页面实战 : public engine::Node {
public:
    using Node::Node;
    void started() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_000_联机对战功能开发模块> 联机功能借用;
    int 开启时间 = 19, 结束时间 = 20; // hours
    bool 展开状态 = false;

    engine::Node 遮罩{this, "遮罩"};
    engine::Button 框框变化尺寸{this, "框框变化尺寸", &VKR_00_主页面实战::点击联赛状态切换};
    engine::Node 展开内容{&框框变化尺寸, "展开内容"}; // what the box shows only while it is open
    engine::Button 收起按钮{this, "收起按钮", &VKR_00_主页面实战::点击联赛状态切换};
    engine::Node 联赛图标位置{this, "联赛图标位置"}, 隐藏提示框框{this, "隐藏提示框框"};
    engine::Text 提示内容1{&框框变化尺寸, "提示内容1"}, 提示内容2{&框框变化尺寸, "提示内容2"};
    engine::Node 隐藏显示按钮{this, "隐藏显示按钮"};
    engine::Button 按钮1{&隐藏显示按钮, "按钮1", this, &VKR_00_主页面实战::点击加入};
    engine::Button 按钮2{&隐藏显示按钮, "按钮2", this, &VKR_00_主页面实战::点击退出};

    void 初始化();
    void 点击加入();
    void 点击退出();
    void 点击联赛状态切换();
    void 更新玩家人数情况(int 当前人数);
    void 显示加入(bool 可加入); // or leaving

private:
    void 收起();
    void 展开();
    void 写招牌();
    bool 比赛开放() const;
};
