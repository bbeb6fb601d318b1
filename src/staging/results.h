#pragma once
// The rewards of a match, and the results page, which shows them and what the match was.

#include "cards/card.h"
#include "items/item_cells.h"
#include "staging/settlement_cells.h"

class VKR_07_结算画面代码;
class VKR_角色属性总控;

class VKR_07_结算基础奖励 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_07_结算画面代码> 奖励完成后返回继续;
    engine::Link<VKR_角色属性总控> 总督调用;

    engine::List<int> 奖励啥呢; // the account, then kind and amount of each reward
    int VIP判定 = 0;
    int 当前奖励内容到几 = 0, 奖励内容数量 = 0;
    int 双倍积分额外结算奖励 = 0; // star energy, when this match completes the daily challenge

    engine::Parts<VKR_07_结算基础奖励预制体, 6> 获奖预制体{this, "获奖预制体"};
    engine::Node 翻倍英文{this, "翻倍英文"}; // what the cells' tag says

    void 设置本局胜利奖励情况();        // rolls them and reports them to the server
    engine::Routine 分别播放奖励展示(); // adds them to what the game shows

private:
    void 抽取奖励(int 排名);
    void 排列奖励();
    void 展示一项奖励(int 物品编号, int 数量, int 品质, int 翻倍);
};

class VKR_07_结算画面代码 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 登录页面初始, 大主页面; // the lobby's start page and main page
    static constexpr int 小段位经验 = 200;             // points of a level

    VKR_07_结算角色难度显示 设置难度展示页面{this, "设置难度展示页面"};
    engine::Text 名次text{this, "名次text"};
    engine::Node 奖杯{this, "奖杯"}; // with confetti, for the first three
    VKR_07_结算基础奖励 基础奖励模块{this, "基础奖励模块"};
    engine::Text 胜负情况{this, "胜负情况"}, 经济情况{this, "经济情况"};
    engine::Text 积分说明{this, "积分说明"}; // in the place of the points, until they come
    engine::Node 积分结算位置{this, "积分结算位置"};
    engine::Image 当前等级徽章标识{&积分结算位置, "当前等级徽章标识"};
    engine::Parts<engine::Image, 4> 该段位星级{&积分结算位置, "该段位星级"};
    engine::Text 段位评价{&积分结算位置, "段位评价"}, 当前积分获得展示{&积分结算位置, "当前积分获得展示"};
    engine::Image 当前积分获得展示条形提升{&积分结算位置, "当前积分获得展示条形提升"};
    engine::Text 本级积分text{&当前积分获得展示条形提升, "本级积分text"};
    engine::Text 双倍积分奖励中{&积分结算位置, "双倍积分奖励中"};
    engine::Node 首次第一{&积分结算位置, "首次第一"};
    VKR_07_结算成就展示 成就结算位置{this, "成就结算位置"};
    engine::Text 卡牌说明{this, "卡牌说明"}; // in the place of the cards
    engine::Node 卡牌结算位置{this, "卡牌结算位置"};
    engine::ScrollView 本局拿卡展示位置{&卡牌结算位置, "本局拿卡展示位置"};
    engine::Parts<VKR_图鉴_装备展示, 4> 装备设置{&卡牌结算位置, "装备设置"};
    engine::Parts<VKR_图鉴_遗物展示, 3> 遗物设置{&卡牌结算位置, "遗物设置"};
    engine::Node 解锁新内容位置{this, "解锁新内容位置"};
    engine::Node 返回按钮{this, "返回按钮"}, 挑战擂主按钮{this, "挑战擂主按钮"};

    void created() override;

    void 按顺序展示本轮战况();
    void 返回继续发放奖励();
    void 设置玩家等级(int 积分, bool 是升级演示);
    void 测试展开效果模拟(); // with a made-up match; without a caller

private:
    void 初始化内容();
    void 显示战况();
    void 显示积分说明();
    void 切换结算音乐();
    int 设置星星等级状态(int 多出来的积分, bool 是升级演示);
    int 计算积分变化();
    void 显示积分(int 变化, bool 是增加);
    engine::List<卡牌字典> 获得的卡牌() const;
    void 显示获得卡牌(卡牌字典 获得, int 第几张, int 总数);
    engine::Routine 延迟更新结算信息();
    engine::Routine 展示成就();
    engine::Routine 展示积分变化();
    engine::Routine 展示获得卡牌();
    engine::Routine 展示装备遗物();
};
