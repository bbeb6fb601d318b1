#pragma once

#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "ui_text/guide/target.h"

class VKR_UI显示关闭总控调整;
class VKR_流派控制总控;
class VKR_角色属性总控;
struct Words;

// Leads a new player through the lobby and through the first match.
class VKR_UI提示模块控制 : public engine::Node {
public:
    VKR_UI提示模块控制(engine::Node* parent, std::string name);
    void created() override;

    engine::Node 介绍场景荧光{this, "介绍场景荧光"};
    engine::Parts<engine::Node, 8> 暗处{&介绍场景荧光, "暗处"}; // left, right, below and above each frame
    engine::Image 提示位置及范围{this, "提示位置及范围"};
    engine::Image 提示位置及范围2{this, "提示位置及范围2"};
    engine::Motion 持续动态边框1{&提示位置及范围, "持续动态边框1"};
    engine::Node 剪头{this, "剪头"};
    engine::Node 卡牌按钮button{this, "卡牌按钮button"};
    engine::Node 讲解位置{this, "讲解位置"};
    engine::Node 对话内容位置{&讲解位置, "对话内容位置"};
    engine::Text 提示内容{&对话内容位置, "提示内容"};
    engine::Node 继续提示{&对话内容位置, "继续提示"}; // while a press leads on
    engine::Node 提示官位置调整{&讲解位置, "提示官位置调整"};
    engine::Skeleton 提示官身体{&提示官位置调整, "提示官身体"};
    engine::Image 角色提示官{&提示官位置调整, "角色提示官"}; // her mood, beside her head
    engine::Motion 提示官动态{&角色提示官, "提示官动态"};
    engine::AudioSource 单独额外配音调用{this, "单独额外配音调用"};
    engine::Link<engine::AudioSource> 背景音效大小;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_UI显示关闭总控调整> 开关UI调用;
    engine::Link<VKR_流派控制总控> 流派栏;
    std::function<void()> 合上页面 = [] {}; // what the player has opened over the match to read

    指引目标 小课堂位置, 开始按钮位置, 角色卡位置, 擂主按钮位置;
    指引目标 卡牌行位置, 第一张卡位置, 金币位置, 第一张流派卡位置, 选择开战位置, 刷新按钮位置, 随机刷新按钮位置, 锁定按钮位置;
    指引目标 玩家头像数据位置, 敌人头像数据位置, 本局战斗时间位置, 敌人角色数据位置, 对战数据UI位置, 遗物UI定位位置;
    指引目标 常用功能位置, 排行榜锁定位置, 图鉴锁定位置, 统计锁定位置, 进阶提示锁定位置;

    int 当前是提示几模块 = 0;
    bool 判定刚点击结束 = false;
    bool 胜利提示 = false;
    bool 是主页面教程 = false;
    std::string 当前主页面内容;

    void 主页状态更新提示内容(const std::string& 更新提示内容名称);
    void 邀请上课(); // a tutorial match was set up or resumed
    void 玩家点击提示模块();
    void 略过提示(int 从第几步起);
    void 玩家点击卡牌();
    void 结束提示框();

private:
    void 开始上课();
    void 买下第一张卡();
    void 买不了卡牌();
    void 展开提示();
    engine::Routine 延迟点击();
    void 抖动();
    void 说(int 表情, const Words& 文字, double 秒);
    void 配音(const std::string& 名称);
    void 显示对局提示(int 第几步);
    void 关掉战斗界面();
    void 说告别();

    void 框住(const 指引目标* 第一个, const 指引目标* 第二个 = nullptr);
    void 每帧更新();
    void 跟随目标();
    void 照亮(engine::Area 左, engine::Area 右);
    void 围暗(int 第一块, float 左边, float 右边, const engine::Area& 亮处);
    void 缩成窄条(bool 窄);
    void 避开(const engine::Area& 亮处);

    const 指引目标 *目标 = nullptr, *第二目标 = nullptr;
    float 边框展开 = 1; // 0 to 1 while the frames grow
};
