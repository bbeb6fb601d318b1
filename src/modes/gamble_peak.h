#pragma once
// The Sunday gamble: seven records of the week, a bet on one of them, and its six fights.

#include "engine/engine.h"

class VKR_00_主页面狂赌之癫总控代码;
class VKR_角色属性总控;
struct 赌巅存储数据;

// One contender.
class VKR_05_赌船之巅数据 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面狂赌之癫总控代码> 调用狂赌之巅控制;
    int 赌船之巅位置几 = 0; // 0 to 6; the dark horse is 4
    int 当前是位置几 = 0;   // its place on the carousel, 3 in front
    int 当前绑定编号 = 0;   // the record
    bool 是暗投数据 = false;
    int 当前注入能量 = 0;

    engine::Node 尾随{this, "尾随"};
    engine::Image 外框{this, "外框"};
    engine::Image 角色后方{this, "角色后方"}, 角色立绘{this, "角色立绘"}, 角色前方{this, "角色前方"};
    engine::Node 显示隐藏参考数据{this, "显示隐藏参考数据"};
    engine::Text 玩家名称{this, "玩家名称"}, 流派经验总和{&显示隐藏参考数据, "流派经验总和"};
    engine::Text 流派1经验{&显示隐藏参考数据, "流派1经验"}, 流派2经验{&显示隐藏参考数据, "流派2经验"};
    engine::Image 流派1底{&显示隐藏参考数据, "流派1底"}, 流派1图片{&流派1底, "流派1图片"};
    engine::Image 流派2底{&显示隐藏参考数据, "流派2底"}, 流派2图片{&流派2底, "流派2图片"};
    engine::Image 彩卡1图片{&显示隐藏参考数据, "彩卡1图片"}, 彩卡2图片{&显示隐藏参考数据, "彩卡2图片"};
    engine::Button 投票button{this, "投票button", &VKR_05_赌船之巅数据::点击星能注入};
    engine::Text 投票消费星能{&投票button, "投票消费星能"};
    engine::Node 注入能量UI显示关闭{this, "注入能量UI显示关闭"};
    engine::Image 星能注入百分比{&注入能量UI显示关闭, "星能注入百分比"};
    engine::Text 星能数字{&注入能量UI显示关闭, "星能数字"};
    engine::Node 遮罩{this, "遮罩"}; // greys a card that takes no bet

    void created() override;

    void 更新显示内容(const 赌巅存储数据& 赌巅数据传递);
    void 点击星能注入();
    void 点击UI确认投注(bool 是否第一次, int 投注星能, bool 像服务器传递投入信息);
    void 设置成不可投票();
    void 设置成可以投票();
    void 显示详细内容();
    void 关闭详细内容();
    engine::Routine 尾随特效显示();
    void 设置为选中的卡结算阶段();
    void 设置为不可选中结算阶段();
    void 设置动画被挑战成功(); // without a caller
    void 移动到(engine::Vec3 位置, engine::Vec3 角度, float 大小);
};

class VKR_00_主页面狂赌之癫总控代码 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前显示的是位置几 = 3;
    bool 变化中 = false, 当前已投注判定 = false;
    int 当前玩家支持编号 = 0;
    int 投注日期 = 0;                                      // the Sunday on which the page takes bets
    engine::Array<engine::Vec3, 7> 位置数据调用, 位置角度; // the carousel's places

    engine::Node 背景变化{this, "背景变化"};
    engine::Node 投注说明{this, "投注说明"};
    engine::Motion 动态变化{&投注说明, "动态变化"};
    engine::Parts<VKR_05_赌船之巅数据, 7> 选项变化{this, "选项变化"};
    engine::Text 时间提示倒计时{this, "时间提示倒计时"};
    engine::Node 战绩{this, "战绩"};
    engine::Text 胜利次数{&战绩, "胜利次数"}, 失败次数{&战绩, "失败次数"};
    engine::Text 已投星能{&战绩, "已投星能"}, 当前投注金额{&战绩, "当前投注金额"}; // the stake, and what it pays by now
    engine::Button 战斗button{this, "战斗button", &VKR_00_主页面狂赌之癫总控代码::结算阶段_点击战斗};
    engine::Node 领取奖励UI{this, "领取奖励UI"};
    engine::Motion 领取动态{&领取奖励UI, "领取动态"};
    engine::Text 领取奖励金额{&领取奖励UI, "领取奖励金额"};
    engine::Button 领取按钮{&领取奖励UI, "领取按钮", this, &VKR_00_主页面狂赌之癫总控代码::结算阶段_点击领取奖励};

    void created() override;

    void 恢复选项(); // the last visit may have shown a bet, or its settlement
    void 初始化();
    void 隐藏显示();
    void 每秒进行一次();
    void 玩家点击了第几个数据编号(int 位置几);
    void 设置其他为不可投票(int 当前是位置几);
    void 结算阶段_点击战斗();
    void 结算阶段_点击领取奖励();
    void 结算阶段_战斗结束返回显示() {} // the next opening asks the server instead; without a caller
    void 显示结算(int 胜场, int 败场, int 支持编号, int 投注);

private:
    engine::Routine 变化中判断();
    void 排列结算卡牌(int 已战斗);
};

// How the six fights went.
class UI_DD_结算调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Node 胜利中间{this, "胜利中间"}, 胜利字体特效{this, "胜利字体特效"};
    engine::Motion 中间入场{&胜利中间, "中间入场"}, 中间待机{&胜利中间, "中间待机"};
    engine::Motion 字体入场{&胜利字体特效, "字体入场"}, 字体待机{&胜利字体特效, "字体待机"};
    engine::Image 选手{this, "选手"};
    engine::Text 当前比分{this, "当前比分"}, 最终成绩{this, "最终成绩"};
    engine::Button 返回按钮{this, "返回按钮", &UI_DD_结算调用::点击返回};

    void 点击返回();
    void 结算展示(int 胜利次数);

private:
    engine::Routine 延迟关闭();
};
