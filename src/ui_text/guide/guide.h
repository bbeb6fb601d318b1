#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_UI显示关闭总控调整;
class VKR_角色属性总控;

// Leads a new player through the lobby and through the first match.
class VKR_UI提示模块控制 : public engine::Node {
public:
    VKR_UI提示模块控制(engine::Node* parent, std::string name);
    void created() override;

    engine::Node 介绍场景荧光{this, "介绍场景荧光"};
    engine::Image 提示位置及范围{this, "提示位置及范围"};
    engine::Image 提示位置及范围2{this, "提示位置及范围2"};
    engine::Motion 持续动态边框1{&提示位置及范围, "持续动态边框1"};
    engine::Node 剪头{this, "剪头"};
    engine::Node 卡牌按钮button{this, "卡牌按钮button"};
    engine::Node 提示官位置调整{this, "提示官位置调整"};
    engine::Image 角色提示官{&提示官位置调整, "角色提示官"};
    engine::Motion 提示官动态{&角色提示官, "提示官动态"};
    engine::Node 对话内容位置{this, "对话内容位置"};
    engine::Text 提示内容{&对话内容位置, "提示内容"};
    engine::AudioSource 单独额外配音调用{this, "单独额外配音调用"};
    engine::Link<engine::AudioSource> 背景音效大小;
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_UI显示关闭总控调整> 开关UI调用;
    int 当前是提示几模块 = 0;
    engine::Link<engine::Node> 第一张卡位置;
    engine::Link<engine::Node> 第一张流派卡位置;
    engine::Link<engine::Node> 选择开战位置;
    engine::Link<engine::Node> 刷新按钮位置;
    engine::Link<engine::Node> 随机刷新按钮位置;
    engine::Link<engine::Node> 锁定按钮位置;
    engine::Link<engine::Node> 玩家头像数据位置;
    engine::Link<engine::Node> 敌人头像数据位置;
    engine::Link<engine::Node> 本局战斗时间位置;
    engine::Link<engine::Node> 敌人角色数据位置;
    engine::Link<engine::Node> 对战数据UI位置;
    engine::Link<engine::Node> 遗物UI定位位置;
    engine::Link<engine::Node> 排行榜锁定位置;
    engine::Link<engine::Node> 图鉴锁定位置;
    engine::Link<engine::Node> 统计锁定位置;
    engine::Link<engine::Node> 进阶提示锁定位置;
    bool 判定刚点击结束 = false;
    bool 胜利提示 = false;
    bool 是主页面教程 = false;
    std::string 当前主页面内容;

    void 主页状态更新提示内容(const std::string& 更新提示内容名称);
    void 玩家点击提示模块();
    void 玩家点击卡牌();
    void 结束提示框();

private:
    void 展开提示();
    engine::Routine 延迟点击();
    void 站到(engine::Vec2 提示官, engine::Vec2 对话框, bool 镜像);
    void 抖动();
    void 说(int 表情, const std::string& 文字, double 秒);
    void 配音(const std::string& 名称);
    void 框住(engine::Image& 边框, const engine::Node& 目标, engine::Vec2 偏移, engine::Vec2 大小);
    void 显示对局提示(int 第几步);
    void 准备第一组卡牌();
    void 说告别();
};
