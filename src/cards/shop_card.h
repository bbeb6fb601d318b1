#pragma once
// One card of the shop row: shows a card with its price and sells it. Other pages use it to show a card.

#include "attributes/school_badge.h"
#include "cards/card.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_发牌总控代码;
class VKR_角色属性总控;
class VKR_角色战斗音效调用;

class VKR_获得技能卡牌控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_发牌总控代码> 总代码调用;
    engine::Link<VKR_角色战斗音效调用> 战斗音效;

    int 当前卡牌是位置几 = 0; // 0 to 3 in the row
    int 当前卡牌流派代号 = 0;
    int 当前卡牌流派技能代号 = 0;
    int 当前卡牌等级 = 0; // the local player's level when it was shown
    int 当前卡牌价格 = 100;
    bool 已售馨判定 = false;   // sold or empty
    bool 强制不能购买 = false; // a moment after some purchases, against double clicks

    engine::Node 卡牌抖动{this, "卡牌抖动"}; // the part that shakes
    engine::Node 牌面{&卡牌抖动, "牌面"};
    engine::Image 卡牌等级框{&牌面, "卡牌等级框"};
    engine::Image 卡牌图片{&牌面, "卡牌图片"};
    engine::Image 卡牌等级底{&牌面, "卡牌等级底"};
    engine::Parts<engine::Image, 5> 卡牌等级显示{&牌面, "卡牌等级显示"};
    engine::Text 卡牌名字{&牌面, "卡牌名字"};
    engine::Text 卡牌内容{&牌面, "卡牌内容"};
    engine::Node 卡牌费用底部{&牌面, "卡牌费用底部"};
    engine::Image 卡牌金币图片{&卡牌费用底部, "卡牌金币图片"};
    engine::Text 卡牌费用{&卡牌费用底部, "卡牌费用"};
    engine::Node 破限卡提示{&牌面, "破限卡提示"};
    engine::Text 破限卡提示百分比{&破限卡提示, "破限卡提示百分比"};
    engine::Image 不推荐UI展示{&牌面, "不推荐UI展示"};
    engine::Text 不推荐text{&不推荐UI展示, "不推荐text"};
    engine::Image 卡牌刷新特效{&牌面, "卡牌刷新特效"};
    engine::Node 售馨UI{&牌面, "售馨UI"};
    engine::Node 售馨印章{&售馨UI, "售馨印章"};
    engine::Parts<VKR_流派设置通用, 2> 卡牌流派提示{&牌面, "卡牌流派提示"}; // half outside the card, so they fade by themselves
    engine::Motion 动效{this, "动效"};

    void 显示卡牌(int 流派代号, int 技能代号, int 当前该卡等级);
    void 刷新卡牌(int 流派代号, int 技能代号, int 当前卡牌等级);
    void 刷新费用显示等(int 位置几);
    void 设置为简化模式显示();
    void 设置为正常模式显示();
    void 设置成空卡牌状态();
    void 已售馨显示();
    void 已售馨隐藏();
    void 点击卡牌获得技能(); // the buy click
    engine::Routine 延迟可以购买();

    void created() override;

private:
    void 显示推荐(卡牌字典 卡牌);
    void 显示价格(卡牌字典 卡牌, int 位置几);
    void 显示边框(卡牌字典 卡牌);
    void 显示等级(卡牌字典 卡牌);
    void 抖动(double 延迟);
    void 支付(卡牌字典 卡牌);
    bool 使用优惠();
    bool 可以出售() const;
    void 获得其余等级(卡牌字典 卡牌);
    bool 赌赌赌触发();
    void 触发购买卡牌触发赌赌赌机制();
    void 反选卡牌();
};
