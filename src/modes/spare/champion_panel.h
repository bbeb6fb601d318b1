#pragma once
// An arena panel that shows the champion and sends the challenge by itself, and also lets a player concede.
// The scene uses the challenge window instead.

#include "modes/challenge_fights.h"

class 擂主面板 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    int 自身数据编号 = -1, 擂主编号 = -1; // records; -1 none
    int 挑战判定几 = 挑战;
    bool 防止连续判定BUG = false; // this press has sent its request
    角色整局信息存储字典 擂台自身数据, 擂台对手数据;
    double 开始时间 = 0, 开始到结束一共经过了多少秒 = 0; // real time

    // Of the two ways: to challenge, to concede.
    engine::Parts<engine::Image, 2> 选项框{this, "选项框"};
    engine::Parts<engine::Node, 2> 选项连线{this, "选项连线"}, 战斗提示{this, "战斗提示"};
    engine::Button 战斗button1{this, "战斗button1"}, 战斗button2{this, "战斗button2"};
    engine::Motion 按钮动态1{&战斗button1, "按钮动态1"}, 按钮动态2{&战斗button2, "按钮动态2"};
    engine::Node 挑战擂主提示{this, "挑战擂主提示"}, 无法挑战标记{this, "无法挑战标记"};
    engine::Image 自身角色图片{this, "自身角色图片"}, 擂主角色图片{this, "擂主角色图片"};
    engine::Image 擂主头像{this, "擂主头像"}, 擂主头像框{this, "擂主头像框"};
    engine::Text 自身名次{this, "自身名次"}, 擂主名次{this, "擂主名次"}, 擂主名称{this, "擂主名称"}, 连胜{this, "连胜"};

    void created() override;

    void 点击擂主挑战() { 选择方式(挑战); }
    void 点击送擂() { 选择方式(送擂); }
    void 点击了挑战(int 挑战几);
    void 服务器返回当前挑战判定();
    void 服务器返回当前无法挑战() { 允许战斗(true); }
    void 点击了测试战斗();
    void 擂主数据传递回来(const 字体结合数字数组字典& 擂主数据);
    void 擂台双方对战信息收到(const engine::List<角色整局信息存储字典>& 对战数据传递);
    void 进入擂台战斗动画();
    void 擂主挑战胜利();
    void 擂主挑战失败();

private:
    void 选择方式(int 方式);
    void 允许战斗(bool 允许);
    void 显示擂主(const NPC擂主& 擂主, int 连胜次数);
    void 请求战斗(int 自身, int 擂主, int 方式);
    engine::Routine 进入战斗页面();
    void 战斗结束时间判定();

    std::string 自身角色;
    NPC擂主 替补;
};
