#pragma once
// One of the eight players in the standings bar; a bot's entry also times the bot's shopping.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_角色属性总控;
struct 对局匹配数据字典;

// "+2" with a heart or "-3" with a broken one, for 3 seconds.
class VKR_01_玩家血量变化显示 : public engine::Node {
public:
    using Node::Node;
    engine::Image 血量图片{this, "血量图片"};
    engine::Text 掉血text{&血量图片, "掉血text"};
    engine::Motion 弹出{&血量图片, "弹出"};

    void 血量变化控制(int 血量变化);
    void created() override;

private:
    engine::Routine 延迟隐藏();
};

// The place at which a player is out.
class VKR_UI_结算动效 : public engine::Node {
public:
    using Node::Node;
    engine::Text 排名次序{this, "排名次序"};
    engine::Motion 弹出{this, "弹出"};

    void 设置排名数字并展示(int 排名第几);
};

enum 小表情 { 观战表情, 胜利表情, 失败表情, 无表情 };

class VKR_匹配对手栏角色button : public engine::Node {
public:
    using Node::Node;

    engine::Image 是玩家判定外部{this, "是玩家判定外部"};
    engine::Node 对手标记{this, "对手标记"}; // fights the local player in this round
    engine::Node 非死亡展示{this, "非死亡展示"};
    engine::Image 玩家头像框{&非死亡展示, "玩家头像框"};
    engine::Image 角色头像{&非死亡展示, "角色头像"};         // the player's avatar
    engine::Image 选择角色头像{&非死亡展示, "选择角色头像"}; // the hero
    engine::Text 玩家等级{&非死亡展示, "玩家等级"};
    engine::Text 金币{&非死亡展示, "金币"};
    engine::Text 攻击伤害{&非死亡展示, "攻击伤害"};
    engine::Image 排序框框{&非死亡展示, "排序框框"}; // life bar
    engine::Image 连胜连败提示{&非死亡展示, "连胜连败提示"};
    engine::Image 不败旗帜image{&非死亡展示, "不败旗帜image"};
    engine::Image 死士徽章image{&非死亡展示, "死士徽章image"};
    engine::Text 排序数字{this, "排序数字"};
    VKR_UI_结算动效 角色阵亡显示{this, "角色阵亡显示"};
    engine::Text 玩家游戏名称{this, "玩家游戏名称"};
    engine::Text 损失血量显示text{this, "损失血量显示text"};
    engine::Image 完成布局or对战胜利{this, "完成布局or对战胜利"};
    engine::Image 战斗准备中{this, "战斗准备中"};
    engine::Image 是玩家自身判定{this, "是玩家自身判定"};
    engine::Node 聊天窗{this, "聊天窗"};
    engine::Image 表情图片{&聊天窗, "表情图片"};
    engine::Image 小手{&聊天窗, "小手"};
    VKR_01_玩家血量变化显示 血量变化提升{this, "血量变化提升"};

    engine::Motion 头像弹跳{&选择角色头像, "头像弹跳"};
    engine::Motion 弹出小聊天窗{&聊天窗, "弹出小聊天窗"};
    engine::Motion 小手展开{&小手, "小手展开"};
    engine::Motion 自身高亮{&是玩家自身判定, "自身高亮"};

    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前是玩家几头像 = 0; // player slot

    void 更新简化面板数据信息(const 对局匹配数据字典& 匹配字典, int 是玩家几数据, bool 是分身);
    void 仅更新头像金币数据(int 当前金币);
    void 显示生命(int 生命值);
    void 显示当前排名(int 排名几);
    void 显示聊天小表情状态(int 状态几); // one of `小表情`
    void 玩家主动点击了显示();

    // At most one state mark shows.
    void 对战时关闭显示提示UI();
    void 设置为战斗or准备中();
    void 设置自身为完成布局或对战胜利(); // also ends the wait before a bot's shopping
    void 设置自身为损失血量(int 损失血量);

    // The bot thinks for a while, then shops.
    void 延迟准备模仿玩家();
    void created() override;

private:
    engine::Routine 延迟准备效果();
    void 显示阵亡(const 对局匹配数据字典& 匹配字典);
    void 显示状态标记(int 玩家状态编号);
};
