#pragma once
// The lobby page of the special fights: the arena, its ranking, and the way into the Sunday gamble.

#include "engine/engine.h"
#include "match/records.h"
#include "modes/gamble_peak.h"
#include "net/messages.h"

class VKR_08_NEW天梯赛玩法总控制;
class VKR_角色属性总控;

// The star energy that the page spends and pays, and its last change.
class 星能余额 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Text 数量{this, "数量"}, 变化{this, "变化"};

    void created() override;

private:
    void 跟随();
};

// What the match controller is to set up.
enum class 特殊战斗 { 挑战 = 1, 赌巅 };

class VKR_00_擂主赛总控 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 整个登录页面隐藏, 游戏内的操作UI隐藏显示;

    engine::Link<VKR_08_NEW天梯赛玩法总控制> 挑战窗口;
    engine::Array<engine::Link<engine::Node>, 4> 隐藏其他场地战斗角色;

    bool 已展开 = false;
    int 当前可以获取星能奖励 = 0;
    bool 首次点开排名判定 = false;
    // The bet's fight under way.
    角色整局信息存储字典 擂台自身数据, 擂台对手数据;
    double 开始时间 = 0; // real time
    // The camera's flight to the gamble: in from the side and above, to its place before the first arena.
    std::vector<engine::Vec3> 路径节点{{-1700, 1300, -4600}, {1500, 600, -2200}, {1100, 200, -800}, {1000, 150, -480}};
    float 移动持续时间 = 6;

    engine::Node 隐藏显示开关{this, "隐藏显示开关"};
    engine::Node 显示关闭特效{&隐藏显示开关, "显示关闭特效"};
    engine::Node 命运之轮{&隐藏显示开关, "命运之轮"};
    engine::Node 顶栏{&隐藏显示开关, "顶栏"};
    engine::Image 显示关闭按钮材质控制{&隐藏显示开关, "显示关闭按钮材质控制"}; // the title
    engine::Motion 标题动态{&显示关闭按钮材质控制, "标题动态"};
    engine::Parts<engine::Node, 3> 选项底部边缘{&隐藏显示开关, "选项底部边缘"}, 选项底部{&隐藏显示开关, "选项底部"};
    engine::Parts<engine::Text, 3> 按钮text{选项底部, "按钮text"};
    engine::Node 擂台玩法选项显示关闭{&隐藏显示开关, "擂台玩法选项显示关闭"};
    engine::Node 当前擂主进入退出位置调整{&隐藏显示开关, "当前擂主进入退出位置调整"}; // the player's reigns and their reward
    星能余额 余额{&隐藏显示开关, "余额"};
    engine::Button 返回按钮显示关闭{&隐藏显示开关, "返回按钮显示关闭", this, &VKR_00_擂主赛总控::恢复到主页面状态};
    engine::Node 显示关闭返回按钮提示{&返回按钮显示关闭, "显示关闭返回按钮提示"};
    engine::Button 提示按钮{&隐藏显示开关, "提示按钮", this, &VKR_00_擂主赛总控::点击提示};
    engine::Button 排行按钮{&隐藏显示开关, "排行按钮", this, &VKR_00_擂主赛总控::点击擂台排行};
    engine::Text 排行按钮text{&排行按钮, "排行按钮text"};
    engine::Button 赌巅提示按钮{&隐藏显示开关, "赌巅提示按钮", this, &VKR_00_擂主赛总控::点击豪赌之巅提示};
    engine::Node 最后结算阶段提示{&当前擂主进入退出位置调整, "最后结算阶段提示"};
    engine::Text 结算期间text{&最后结算阶段提示, "结算期间text"};
    engine::Button 擂台奖励按钮{&当前擂主进入退出位置调整, "擂台奖励按钮", this, &VKR_00_擂主赛总控::点击收获奖励};
    engine::Text 擂台奖励数字{&擂台奖励按钮, "擂台奖励数字"};
    engine::Text 当前玩家擂主中次数{&当前擂主进入退出位置调整, "当前玩家擂主中次数"};
    VKR_00_主页面狂赌之癫总控代码 狂赌之癫{&隐藏显示开关, "狂赌之癫"};
    engine::Node 结算阶段提示显示{&狂赌之癫, "结算阶段提示显示"};
    engine::Node 擂台提示UI{this, "擂台提示UI"}, 豪赌之巅UI提示{this, "豪赌之巅UI提示"};
    engine::Text 简介标题text{&擂台提示UI, "简介标题text"}, 战斗规则text{&擂台提示UI, "战斗规则text"},
        挑擂规则text{&擂台提示UI, "挑擂规则text"};
    engine::Button 关闭提示按钮{&擂台提示UI, "关闭提示", this, &VKR_00_擂主赛总控::关闭提示};
    engine::Text 关闭提示text{&关闭提示按钮, "关闭提示text"};
    engine::Button 关闭豪赌之巅提示按钮{&豪赌之巅UI提示, "关闭豪赌之巅提示", this, &VKR_00_擂主赛总控::关闭豪赌之巅提示};
    engine::Node 擂台排行榜{this, "擂台排行榜"};
    engine::Text 排行标题text{&擂台排行榜, "排行标题text"}, 赛季text{&擂台排行榜, "赛季text"};
    engine::Text 无数据text{&擂台排行榜, "无数据text"}; // until the ranking is there
    engine::Button 关闭排行按钮{&擂台排行榜, "关闭擂台排行", this, &VKR_00_擂主赛总控::关闭擂台排行};
    engine::Text 关闭排行text{&关闭排行按钮, "关闭排行text"};
    engine::Parts<engine::Text, 3> 擂台前三名次数{&擂台排行榜, "擂台前三名次数"}, 擂台前三名名称{&擂台排行榜, "擂台前三名名称"};
    engine::Parts<engine::Image, 3> 擂台前三名头像框{&擂台排行榜, "擂台前三名头像框"},
        擂台前三名头像{&擂台排行榜, "擂台前三名头像"};
    UI_DD_结算调用 调用赌巅结算{this, "调用赌巅结算"};
    engine::Node 换景遮挡{this, "换景遮挡"}; // takes every press while a fight is on its way
    // What the flight sees: the ship that carries the ring, and the coast behind it.
    engine::Node 隐藏船体模型{this, "隐藏船体模型"};
    engine::Node 海岸{&隐藏船体模型, "海岸"}, 赌船{&隐藏船体模型, "赌船"}, 运动模糊{&隐藏船体模型, "运动模糊"};
    engine::Motion 模糊动态{&运动模糊, "模糊动态"};

    void created() override;

    void 点击进入擂主赛();
    void 擂台赛模式UI切换(int 模式几);
    void 恢复到主页面状态();
    void 点击返回主页面();
    void 点击提示();
    void 关闭提示();
    void 点击豪赌之巅提示();
    void 关闭豪赌之巅提示();
    void 点击收获奖励();
    void 更新擂台奖励();
    void 点击擂台排行();
    void 关闭擂台排行();
    void 设置擂台排名玩家数据(const 字体结合数字数组字典& 玩家排行返回);

    // The way into a fight: the lobby stands still, and after this time it gives way.
    static constexpr double 换景时长 = 3;
    void 开始换景();
    void 离开大厅开战(特殊战斗 类型);

    // The Sunday gamble.
    void 返回了周末未开启();
    void 返回了信息可以更新周末数据(const engine::List<角色整局信息存储字典>& 赌巅信息);
    void 展开赌巅UI页面();
    void 投注阶段画面显示(int 投注编号, int 已投注星能);
    void 设置成结算页面显示(const engine::List<int>& 结算阶段胜负晴空);
    void 赌巅7组数据信息返回(const engine::List<角色整局信息存储字典>& 赌巅返回数据);
    void 赌巅结算胜负情况(int 胜利次数);

private:
    enum 标签 { 大擂台, 命运角斗, 豪赌之巅 };

    void 更新文字();
    void 标题闪光();
    void 选中标签(标签 选中);
    void 进入初始化擂台页面();
    bool 判断赌巅开启时间() const;
    bool 判断每日擂主结算时间判定返回() const;
    engine::Routine 延迟5秒恢复();
    engine::Routine 赌巅进入战斗页面();
    void 开始镜头渲染加裁判音乐开战();
    engine::Routine 飞向赌船();
    void 设置镜头飞行(bool 飞行中);
};
