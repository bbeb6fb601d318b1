#pragma once
// Arena and ladder challenges: one of the player's finished matches fights another player's, one against one.

#include "engine/engine.h"
#include "match/records.h"
#include "modes/challenge_window.h"

class VKR_角色属性总控;

// The two ways to meet the champion, as the server numbers them. Who concedes gives the fight away, for a small reward.
enum 挑战方式 { 挑战 = 1, 送擂 };

// The stranger who defends the seat when nobody holds it.
struct NPC擂主 {
    int NPC头像 = 0, NPC头像框 = 0, NPC随机名次 = 0;
    std::string NPC玩家名称, NPC角色名称;

    static NPC擂主 抽取(VKR_角色属性总控& 总督);
    // The champion's record as it will fight: completed, or the stranger's where the server sent none.
    角色整局信息存储字典 补全或顶替(VKR_角色属性总控& 总督, 角色整局信息存储字典 擂主) const;
};

class VKR_08_NEW擂台数据_战斗控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_08_NEW天梯赛玩法总控制> 调用NEW天梯赛玩法总控;

    新版本挑战及擂主天梯数据返回 存储擂台数据;
    int 当前使用的是数据编号几 = 0;                  // which of the own records
    int 当前点击数据编号 = -1;                       // the chosen ladder opponent's record, -1 none
    int 当前点击数据几 = 0;                          // and its card
    角色整局信息存储字典 擂台自身数据, 擂台对手数据; // completed for the next fight
    double 开始时间 = 0, 结束时间 = 0;               // real time
    double 开始到结束一共经过了多少秒 = 0;

    VKR_08_NEW天梯预制体 玩家显示自身数据{this, "玩家显示自身数据"}; // the own record's card
    engine::Button 擂台战斗按钮{this, "擂台战斗按钮", &VKR_08_NEW擂台数据_战斗控制::点击挑战擂主},
        天梯战斗按钮{this, "天梯战斗按钮", &VKR_08_NEW擂台数据_战斗控制::点击挑战阶梯对手};
    engine::Button 送擂按钮{this, "送擂按钮", &VKR_08_NEW擂台数据_战斗控制::点击送擂};
    engine::InputField 胜利宣言{this, "胜利宣言"};
    engine::Button 提示使用角色切换按钮{this, "提示使用角色切换按钮", &VKR_08_NEW擂台数据_战斗控制::玩家点击切换当前战斗角色};
    engine::Text 没有数据提示{this, "没有数据提示"};
    // The two big portraits: own, opponent.
    engine::Parts<engine::Node, 2> 隐藏关闭角色立绘{this, "隐藏关闭角色立绘"};
    engine::Parts<engine::Image, 2> 角色立绘显示内容{this, "角色立绘显示内容"};
    engine::Parts<engine::Text, 2> 角色中文名称{this, "角色中文名称"}, 角色英文名称{this, "角色英文名称"};

    void created() override;

    void 玩家本日擂主可以使用数据及当日擂主基础数据传回(const 新版本挑战及擂主天梯数据返回& 擂主数据);
    void 玩家点击切换当前战斗角色();
    void 设置角色立绘显示关闭(bool 显示, int 编号几, const std::string& 角色名称);
    void 点击挑战擂主() { 询问擂主(挑战); }
    void 点击送擂() { 询问擂主(送擂); }
    void 服务器判定当前擂主可以战斗();
    void 服务器判定当前不可以战斗();
    void 服务器拒绝挑战(); // the page was older than the arena
    void 重新载入擂台();
    void 点击挑战阶梯对手();
    void 擂台双方对战信息收到(const engine::List<角色整局信息存储字典>& 对战数据传递);
    void 天梯双方对战信息收到(const engine::List<角色整局信息存储字典>& 对战数据传递);

    void 擂主挑战胜利();
    void 擂主挑战失败();
    void 天梯挑战胜利();
    void 天梯挑战失败();

private:
    void 询问擂主(挑战方式 方式);
    void 显示自身数据();
    int 自身数据编号() const;
    void 上报胜利(const char* 类型, engine::List<int> 数字);
    void 切换显示角色几();
    void 战斗结束时间判定();
    engine::Routine 延迟3秒点击();
    engine::Routine 进入战斗页面();
    engine::Routine 认输();

    挑战方式 本次方式 = 挑战;
};

// Makes a record ready to fight: every open choice is drawn, and its cards are worth a full economy.
角色整局信息存储字典 更新完善数据返回(角色整局信息存储字典 进入数据);
