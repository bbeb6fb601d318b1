/*
 * Binds the lobby page to its layout: a member takes its parent node and the name it has there,
 * and a button also takes the method it runs. The controller holds four ladder cards, one champion
 * card and the reward window, and the cards get plain values through 设置面板数据(). Opponents reach the
 * controller as 字体结合数字数组字典, a list of them for the ladder and a single one for the champion.
 * Members are built in the order they are declared, so a node has to stand above those that take
 * its address as their parent.
 */
#pragma once
// The lobby window in which a challenge begins: the ladder's opponents, the day's champion, and the rewards that wait.

#include "engine/engine.h"
#include "net/messages.h"

class VKR_08_NEW擂台数据_战斗控制;
class VKR_角色属性总控;

// Where the server's entry of an opponent keeps what.
namespace 对手数据 {
enum { 角色, 玩家, 宣言 };
// These values are positions, so an entry put in the middle shifts all that follow and breaks the
// match with the server's order. Counting from 0, 天梯排名 is 7, while 支持数 and 天梯编号 are both 8: one
// slot under two names.
enum { 擂主编号, 名次, 连胜, 头像, 头像框, 宠物, VIP, 天梯排名, 支持数, 天梯编号 = 支持数 };
} // namespace 对手数据

// What the two kinds of opponent card share.
class 对手卡牌 : public engine::Node {
public:
    using Node::Node;

    std::string 当前角色名称;
    engine::Motion 出现动画{this, "出现动画"};
    engine::Image 使用角色头像{this, "使用角色头像"};
    engine::Image 玩家头像框{this, "玩家头像框"}, 玩家头像{this, "玩家头像"};
    engine::Skeleton 使用宠物{this, "使用宠物"};
    engine::Text 玩家名称{this, "玩家名称"}, 本局结算排名{this, "本局结算排名"};
    engine::Node VIP判断显示关闭{this, "VIP判断显示关闭"};
    engine::Node 对话框{this, "对话框"};
    engine::Motion 对话框提示{&对话框, "对话框提示"};
    engine::Text 对玩家说的话窗口{&对话框, "对玩家说的话窗口"};

    void created() override;

    // Only this half of the selection is shared; 设置为未选择状态() is declared by each card class for
    // itself, so it can't be called through a 对手卡牌 reference.
    void 设置为被选择状态();

protected:
    void 设置对手(const std::string& 玩家, int 结算排名, const std::string& 角色, int 头像编号, int 头像框编号,
        const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容);
};

// A ladder opponent, or the player's own record.
class VKR_08_NEW天梯预制体 : public 对手卡牌 {
public:
    using 对手卡牌::对手卡牌;

    engine::Text 当前天梯排名{this, "当前天梯排名"};

    void 设置面板数据(const std::string& 玩家, int 结算排名, int 天梯排名, const std::string& 角色, int 头像编号, int 头像框编号,
        const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容);
    void 设置为未选择状态();
    void 天梯对手开始说话();
};

class VKR_08_NEW擂台赛预制体 : public 对手卡牌 {
public:
    using 对手卡牌::对手卡牌;

    bool 第一次 = false;
    engine::Text 玩家支持次数{this, "玩家支持次数"}, 当前连续胜利次数{this, "当前连续胜利次数"};
    engine::Parts<engine::Text, 5> 提示玩家名称{this, "提示玩家名称"}; // supporters
    engine::Node 无人支持提示{this, "无人支持提示"};

    void 设置面板数据(const std::string& 玩家, int 结算排名, const std::string& 角色, int 头像编号, int 头像框编号,
        const engine::SkeletonData* 宠物, int VIP等级, const std::string& 带来的说话内容, int 连胜次数, int 支持次数);
    void 设置为未选择状态();
    void 增加一次支持();
    void 擂主说话();
    void 支持玩家返回(const engine::List<std::string>& 返回支持名称);
    void 有玩家支持提示留言(int 位置几, const std::string& 名称);

private:
    void 显示支持(int 支持次数);

    int 已有支持 = 0;
};

class VKR_天梯擂台奖励窗口 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    bool 点击的是天梯 = false;
    engine::Text 奖励内容提示{this, "奖励内容提示"}, 奖励数量{this, "奖励数量"};
    engine::Motion 奖励开启动态{this, "奖励开启动态"};
    engine::Button 领取按钮{this, "领取按钮", &VKR_天梯擂台奖励窗口::领取奖励确认};

    void created() override;

    void 当前奖励判断(bool 点击的是天梯赛);
    void 领取奖励确认();

private:
    void 显示奖励(const char* 来源, const std::string& 提示, int 数量); // the layout names each source
    // 奖励 is a reference, so a claim can change the stored amount itself and not a copy.
    void 领取(int& 奖励, const char* 类型);
};

class VKR_08_NEW天梯赛玩法总控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_08_NEW擂台数据_战斗控制> 挑战控制;
    // Four entries, to match the four cards of 预制体; the sizes have to change together.
    engine::Array<int, 4> 天梯存储数据编号; // the records behind the ladder cards
    engine::Array<engine::Vec3, 4> 按钮初始化位置;

    engine::Node 命运之轮{this, "命运之轮"};
    engine::Node 按钮颜色变化天梯赛{this, "按钮颜色变化天梯赛"}, 按钮颜色变化擂台赛{this, "按钮颜色变化擂台赛"}; // the tabs
    engine::Node 天梯赛单独显示{this, "天梯赛单独显示"}, 擂台赛单独显示{this, "擂台赛单独显示"};
    engine::Parts<VKR_08_NEW天梯预制体, 4> 预制体{&天梯赛单独显示, "预制体"};
    engine::Node 选择前{&天梯赛单独显示, "选择前"}, 选择_前2{&天梯赛单独显示, "选择_前2"}, 选择后{&天梯赛单独显示, "选择后"};
    // The button hangs under 选择后 but its method belongs to the controller, so the controller is
    // passed as well; a button directly under its owner, such as 领取按钮, does without.
    engine::Button 返回选项按钮{&选择后, "返回选项按钮", this, &VKR_08_NEW天梯赛玩法总控制::点击了返回选项};
    engine::Button 换一批按钮显示关闭{&选择前, "换一批按钮显示关闭", this, &VKR_08_NEW天梯赛玩法总控制::玩家点击刷新天梯赛};
    engine::Node 无对手提示{&选择前, "无对手提示"};
    engine::Node 连接线{this, "连接线"};
    engine::Node 席位空缺{&擂台赛单独显示, "席位空缺"}, 自己是擂主提示{&擂台赛单独显示, "自己是擂主提示"};
    VKR_08_NEW擂台赛预制体 擂台赛唯一预制体{&擂台赛单独显示, "擂台赛唯一预制体"};
    engine::Button 支持按钮{&擂台赛单独显示, "支持按钮", this, &VKR_08_NEW天梯赛玩法总控制::点击支持当前擂主};
    engine::Text 支持次数{&支持按钮, "支持次数"};
    VKR_天梯擂台奖励窗口 奖励窗口判断调用{this, "奖励窗口判断调用"};

    void created() override;

    void 初始化当前可以挑战选项();
    void 玩家点击擂台赛初始化();
    void 玩家点击了天梯选项按钮();
    void 点击了位置几选项(int 位置几);
    void 点击了返回选项();
    void 玩家点击刷新天梯赛();
    void 点击支持当前擂主();
    void 支持被拒绝(); // the champion on the page has gone
    void 更新天梯赛预制体内容(const engine::List<字体结合数字数组字典>& 组合字典, int 玩家自身排名);
    void 更新擂主预制体内容(const 字体结合数字数组字典& 组合字典);

    void 显示擂主席位(bool 有擂主);
    void 显示擂主(); // on his tab
    void 显示页面();
    void 隐藏页面();
    const engine::SkeletonData* 返回宠物(int 宠物编号) const; // none for 0

private:
    void 更新支持次数();
    void 切换标签(bool 是天梯);
    void 随机对手说话(int 对手数量);
    bool 有可用数据() const;
    bool 付得起(int 价格) const;
};
