#pragma once
// The fishing mini-game: cast, reel in, and stand against what comes up.

#include "engine/engine.h"

class UI_钓鱼代码;

enum class 钓鱼移动 { 站立, 左侧, 右侧, 跳跃 };

// Starts the game when it is held for a second.
class UI_钓鱼点击延迟确认 : public engine::Node {
public:
    using Node::Node;

    engine::Link<UI_钓鱼代码> 钓鱼代码;
    engine::Image 延迟表现图片{this, "延迟表现图片"};

    void created() override;

private:
    void 延迟点击休息(); // held
    void 判定取消休息(); // let go
};

// Its state is the stage of the game; the page words its advice by that.
class UI_钓鱼代码 : public engine::Node {
public:
    using Node::Node;

    float 玩家当前血量 = 0, 玩家最大血量 = 0;
    float 敌人血量数值 = 0, 敌人当前血量 = 0;
    int 鱼每回合生命回复 = 0;
    钓鱼移动 当前状态 = 钓鱼移动::站立;
    bool 左侧按下 = false, 右侧按下 = false;             // a move waits
    bool 左按键时间判定 = false, 右按键时间判定 = false; // asked for within the last 0.1 s
    engine::Array<std::string, 3> 设置鱼种类;
    int 先掉到的鱼是几 = 0;
    int 捕捉按下次数 = 0, 挣脱距离 = 0;
    float 释放时间 = 1.5f; // the attacks' measure of time
    bool 钓鱼线开启 = false;
    engine::Vec3 钓鱼线结束位置;

    engine::Link<engine::AudioSource> 背景音乐; // the game's one music source

    // The pond.
    engine::Node 钓鱼阶段{this, "钓鱼阶段"};
    engine::Parts<engine::Image, 3> 鱼{&钓鱼阶段, "鱼"};
    engine::Image 瞄准位置{&钓鱼阶段, "瞄准位置"};
    engine::Image 水花动画{&钓鱼阶段, "水花动画"};

    // The raft and the sea: the hero stands at height 30, fish come up to 26. Its units are steps.
    engine::Node 岸边{this, "岸边"};
    engine::Node 显示敌人{&岸边, "显示敌人"};
    engine::Image 敌人出现水花位置{&显示敌人, "敌人出现水花位置"}, 敌人图片{&显示敌人, "敌人图片"};
    engine::Node 木筏{&岸边, "木筏"};
    engine::Parts<engine::Node, 2> 危险区域{&岸边, "危险区域"}; // left, right
    engine::Image 影子{&岸边, "影子"};
    engine::Node 角色位置{&岸边, "角色位置"}, 身体{&角色位置, "身体"};
    engine::Motion 受伤震动{&身体, "受伤震动"};
    engine::Node 手中{&身体, "手中"}, 竿架{&手中, "竿架"}; // the line's units, and the rod's: a hundredth of them
    engine::Image 钓鱼竿{&竿架, "钓鱼竿"};
    engine::Line 钓鱼线{&手中, "钓鱼线"}; // rod tip, hook
    engine::Node 浮标{&钓鱼线, "浮标"};
    engine::Image 正常状态{&身体, "正常状态"}, 左侧闪避{&身体, "左侧闪避"}, 右侧闪避{&身体, "右侧闪避"};
    engine::Image 跳跃{&身体, "跳跃"}, 偷懒状态{&身体, "偷懒状态"}, 钓鱼状态{&身体, "钓鱼状态"};
    engine::Node 创建攻击弹幕位置{&岸边, "创建攻击弹幕位置"};

    engine::Node 指引{this, "指引"};
    engine::Image 血量image{this, "血量image"};
    engine::Text 血量text{this, "血量text"};
    engine::Image 敌人血条{this, "敌人血条"};
    engine::Text 敌人名称{&敌人血条, "敌人名称"}, 敌人血量text{&敌人血条, "敌人血量text"};
    engine::Node 掉血位置{this, "掉血位置"}, 箭头位置{this, "箭头位置"};
    engine::Text 敌人掉血{&掉血位置, "敌人掉血"};
    engine::Image 提示攻击方向{&箭头位置, "提示攻击方向"};

    engine::Node 初始阶段{this, "初始阶段"};
    UI_钓鱼点击延迟确认 开始按钮{&初始阶段, "开始按钮"};
    engine::Node 钓鱼按键显示{this, "钓鱼按键显示"};
    engine::Button 投掷按钮{&钓鱼按键显示, "投掷按钮", this, &UI_钓鱼代码::点击投掷鱼竿};
    engine::Node 对战阶段{this, "对战阶段"};
    engine::Image 疯狂点击button血条{&对战阶段, "疯狂点击button血条"};
    engine::Button 疯狂点击按钮{&对战阶段, "疯狂点击按钮", this, &UI_钓鱼代码::疯狂点击钓鱼};
    engine::Motion 点击button动态{&疯狂点击按钮, "点击button动态"};
    engine::Node 选择位置{this, "选择位置"}, 战斗模式{&选择位置, "战斗模式"};
    engine::Motion 提示选择战斗模式{&战斗模式, "提示选择战斗模式"};
    engine::Button 攻击按钮{&战斗模式, "攻击按钮", this, &UI_钓鱼代码::选择攻击},
        防御按钮{&战斗模式, "防御按钮", this, &UI_钓鱼代码::选择防御};
    engine::Node 捕捉阶段{this, "捕捉阶段"};
    engine::Button 捕捉按钮{&捕捉阶段, "捕捉按钮", this, &UI_钓鱼代码::疯狂点击捕捉};
    engine::Motion 捕捉点击按钮动态{&捕捉按钮, "捕捉点击按钮动态"};
    engine::Node 按键显示{this, "按键显示"};
    engine::Node 左移按钮{&按键显示, "左移按钮"}, 右移按钮{&按键显示, "右移按钮"}, 跳跃按钮{&按键显示, "跳跃按钮"};
    engine::Text 躲避次数{&按键显示, "躲避次数"};
    engine::Node 结果{this, "结果"};
    engine::Particles 彩纸{this, "彩纸"};
    engine::Button 重新开始按钮{this, "重新开始按钮", &UI_钓鱼代码::钓鱼岛设置初始状态};
    engine::Button 离开按钮{this, "离开按钮", &UI_钓鱼代码::离开};

    void created() override;
    void enabled() override;
    void disabled() override;

    static std::string 随机鱼种类(int 等级); // 0 to 3; empty for another
    void 设置敌人属性(const std::string& 种类);

    void 钓鱼岛设置初始状态();
    void 进入钓鱼捕捉阶段();
    void 点击投掷鱼竿();
    void 疯狂点击钓鱼();
    void 选择攻击();
    void 选择防御();
    void 疯狂点击捕捉();
    void 点击左移动();
    void 点击右移动();
    void 点击跳跃();
    void 离开() { active = false; }

private:
    void 每帧更新();
    void 停止所有行动();
    void 播放音乐(const engine::AudioClip* 曲目);
    void 扛起鱼竿();
    static const engine::Sprite* 钓鱼图片(const std::string& 名称);

    // Pond and bite.
    void 鱼儿游动(int 第几条);
    void 曲线移动();
    void 鱼线到达();
    bool 设置鱼儿移动(int 第几条); // whether it comes
    void 目标鱼移动到位置(int 第几条);
    void 每秒疯狂条回复血条();
    void 强大的鱼敌人出现();

    // The fight.
    enum 攻击路线 { 左路 = 1, 右路, 浪头 };
    void 打开选择();
    engine::Tween 结束选择();
    void 每秒反向游动();
    void 更新挣脱距离();
    engine::Routine 延迟钓鱼动作();
    engine::Routine 倒计时关闭攻击点击();
    void 敌人鱼进行攻击();
    engine::Routine 开始攻击行为();
    void 随机攻击();
    void 发射左侧弹幕攻击() { 发射弹幕攻击(左路); }
    void 发射右侧弹幕攻击() { 发射弹幕攻击(右路); }
    void 发射弹幕攻击(int 方向);
    void 水浪攻击();
    engine::Routine 设置提示方向(int 方向);
    engine::Routine 判断造成伤害(int 位置);
    void 玩家掉血调用(float 掉血数值);
    void 敌人掉血调用(int 掉血数值);
    void 掉血延迟消失();
    void 更新玩家血量();
    void 更新敌人血量();
    void 战斗结束(bool 胜利);

    // Moves.
    void 移动(钓鱼移动 方向);
    void 左侧按键检测恢复();
    void 右侧按键检测恢复();
    engine::Routine 延迟移动();
    void 站到(float x, double 时间);
    void 落地();
    void 关闭所有状态显示();
    void 显示姿势(engine::Image& 姿势);
    void 举起鱼竿(engine::Vec2 钩子, double 时间);
    engine::Tween 移动钩子(engine::Vec2 到, double 时间, engine::Ease 节奏);
    void 恢复状态();

    static constexpr engine::Vec3 平放竿梢{1.8f, -1.3f}, 鱼嘴{0.3f, -7}; // the line's ends
    static constexpr engine::Vec3 中间位置{-0.8f, 30, 30};
    static constexpr float 平放角度 = -22, 后扬角度 = 130;
    static constexpr float 选择移出 = 100, 箭头居中 = 100;

    // What played before the page was opened, and where it was.
    const engine::AudioClip *原来的音乐 = nullptr, *自己的音乐 = nullptr;
    float 原来的播放位置 = 0;
};
