/*
 * Declares the shop's stalls, its purchase dialog and the bar for the owner's level. VKR_主界面_店铺
 * owns the stalls, the sold-out signs and the bar as members, while links tie a stall to the
 * dialogs it opens and to the controller that holds the player's account. The dialog links back to
 * the stalls, since a stall carries out the sale.
 */
#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_主页面商店其他道具购买;
class VKR_00_主页面商店抽奖卷;
class VKR_00_主页面商店改名功能;
class VKR_角色属性总控;

// The shop owner's level: every 10000 star energy spent is one.
class VKR_00_主页面商店老板经验提升控制 : public engine::Node {
public:
    VKR_00_主页面商店老板经验提升控制(engine::Node* parent, std::string name);

    engine::Image 经验条{this, "经验条"};
    engine::Text 老板经验等级{this, "老板经验等级"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 外部调用老板经验提升(int 提升经验);

private:
    // Hides the bar again two seconds after the latest purchase.
    engine::Routine 延迟关闭();
};

// One stall of the lobby's shop.
class VKR_00_主页面商店贩卖单体 : public engine::Node {
public:
    VKR_00_主页面商店贩卖单体(engine::Node* parent, std::string name);

    engine::Link<VKR_00_主页面商店老板经验提升控制> 老板娘经验;
    engine::Link<VKR_00_主页面商店抽奖卷> 抽奖卷代码调用;
    engine::Link<VKR_00_主页面商店改名功能> 二次确认提示改名卡;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Image 贩卖图片{this, "贩卖图片"};
    engine::Image 星能图片{this, "星能图片"};
    engine::Text 贩卖名称{this, "贩卖名称"};
    engine::Text 贩卖数量{this, "贩卖数量"};
    engine::Text 贩卖价格{this, "贩卖价格"};
    engine::Text 贩卖折扣{this, "贩卖折扣"};
    engine::Motion 动态{this, "动态"};
    int 道具编号 = 0;
    // Set by 设置贩卖物品初始化 and charged by 售卖传递服务器, so the price on display is also the one that is
    // paid.
    int 售价 = 0;
    int 售卖数量 = 0;
    engine::Link<VKR_00_主页面商店其他道具购买> 调用二层提示;

    void 设置贩卖物品初始化(const std::string& 名称, int 数量, int 折扣, int 贩卖编号);
    void 点击了自身();
    void 售卖传递服务器();
    // Sells without a further question; the rename card's confirmation runs through it too.
    void 抽奖卷点击抽奖确认();
    void 改名卡点击确认改名();
};

// Asks before something is bought.
class VKR_00_主页面商店其他道具购买 : public engine::Node {
public:
    VKR_00_主页面商店其他道具购买(engine::Node* parent, std::string name);

    engine::Array<engine::Link<VKR_00_主页面商店贩卖单体>, 12> 单体调用; // by item number
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Image 道具图片{this, "道具图片"};
    engine::Text 购买道具名称{this, "购买道具名称"};
    engine::Text 叙述提示内容{this, "叙述提示内容"};
    engine::Text 英文说明{this, "英文说明"};
    engine::Button 确认按钮{this, "确认购买了道具", &VKR_00_主页面商店其他道具购买::确认购买了道具};
    engine::Button 取消按钮{this, "取消购买", &VKR_00_主页面商店其他道具购买::取消购买};
    engine::Text 确认text{&确认按钮, "确认text"}, 取消text{&取消按钮, "取消text"};
    engine::Motion 动态{this, "动态"};
    // Negative until the dialog is first opened; 确认购买了道具 buys nothing then.
    int 当前购买编号 = -1;
    int 当前购买数量 = -1;

    void 初始化道具名称(int 数量, int 道具编号, int 消耗星能);
    void 确认购买了道具();
    void 取消购买();
};

// Stands where a stall is sold out.
class 售罄商品 : public engine::Image {
public:
    using Image::Image;

    engine::Text 名称{this, "名称"};
};

// The lobby's shop: eleven stalls paid in star energy.
class VKR_主界面_店铺 : public engine::Node {
public:
    using Node::Node;

    engine::Node 白天展示场景{this, "白天展示场景"};
    engine::Node 夜晚展示场景{this, "夜晚展示场景"};
    engine::Node 店长{this, "店长"};
    engine::Motion 店长动态{&店长, "店长动态"};
    engine::Node 柜台{this, "柜台"};
    engine::Text 店长text{this, "店长text"};
    engine::Parts<售罄商品, 8> 售罄牌{this, "售罄牌"};
    engine::Parts<VKR_00_主页面商店贩卖单体, 11> 单例显示关闭控制{this, "单例显示关闭控制"};
    VKR_00_主页面商店老板经验提升控制 老板娘经验{this, "老板娘经验"};

    // Takes pairs of count and discount by item number; a list of at most two entries is replaced
    // by the full default.
    void 初始店铺设置(engine::List<int> 传递数据内容);
};
