/*
 * Declares the limit-break page and its sixteen school rows. A row knows its level and price and
 * reports a click to the page through its link; the page asks for confirmation, pays and tells the
 * row to rise. The values chosen at the click wait in the page's fields until the window is
 * confirmed.
 */
#pragma once

#include "engine/effects.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "ui_text/words_table.h"

class VKR_主界面_破限;
class VKR_角色属性总控;

// One school's limit-break level.
class VKR_主界面_破限单列 : public engine::Node {
public:
    VKR_主界面_破限单列(engine::Node* parent, std::string name);

    engine::Image 流派图片{this, "流派图片"};
    engine::Text 流派名称{this, "流派名称"}, 等级text{this, "等级text"};
    engine::Parts<engine::Node, 10> 等级个数{this, "等级个数"};
    engine::Parts<engine::Motion, 10> 等级动画{this, "等级动画"};
    engine::Text 需要碎片数量{this, "需要碎片数量"};
    engine::Node 提升等级button{this, "提升等级button"};
    engine::Particles 特效播放{this, "特效播放"};
    engine::Link<VKR_主界面_破限> 破限小都督;
    // The row's index among the schools, set by the page's constructor; it is also the index into
    // the stored levels.
    int 自身编号 = 0;
    // Stays 0 until 初始化 brings the account's level.
    int 记录当前等级 = 0;
    int 下一级需要碎片数量 = 0;

    void 初始化(int 当前等级);
    void 点击了提升自身();
    int 返回当前等级需要数量(); // without a caller
    void 更新当前购买状态提示();
    void 关闭状态提升按钮();
    void 提升一级();

private:
    engine::Routine 点亮等级(int 第几个);
};

// Raises the schools for good with hero shards.
class VKR_主界面_破限 : public engine::Node {
public:
    VKR_主界面_破限(engine::Node* parent, std::string name);
    void created() override;

    engine::Parts<VKR_主界面_破限单列, 16> 破限单例{this, "破限单例"};
    engine::Button 退回按钮{this, "退回按钮", &VKR_主界面_破限::退回所有投入碎片};
    engine::Text 返回90{&退回按钮, "返回90"};
    engine::Node 特效创建位置{this, "特效创建位置"};
    engine::Node 目标点{this, "目标点"};
    engine::Node 确认窗口{this, "确认窗口"};
    engine::Motion 展开确定提示{&确认窗口, "展开确定提示"};
    engine::Text 破限流派名称提示{&确认窗口, "破限流派名称提示"};
    engine::Text 提示消费内容{&确认窗口, "提示消费内容"};
    engine::Image 英灵碎片{&确认窗口, "英灵碎片"};
    // Its parent is the window, so the page is passed separately as the object whose method is
    // called.
    engine::Button 确认按钮{&确认窗口, "确认消耗", this, &VKR_主界面_破限::确认消耗};
    engine::Button 取消按钮{&确认窗口, "关闭窗口", this, &VKR_主界面_破限::关闭窗口};
    engine::Text 是{&确认按钮, "是否[0]"}, 否{&取消按钮, "是否[1]"};
    engine::Text 任意案件退出{&确认窗口, "任意案件退出"};
    engine::Link<VKR_角色属性总控> 总督调用;
    int 预备消费碎片数量 = 0;
    int 第几个提升 = 0;
    int 计算退回碎片 = 0;
    // Chooses what 确认消耗 does: true for an upgrade, false for a refund. Set it before opening the
    // window.
    bool 当前按钮是提升 = false;
    // The first wait in 点亮等级 is fixed at 1 and has to be changed along with this.
    float 飞行时间 = 1;
    // The largest sideways bend along each axis, reached halfway through the flight.
    float randomOffsetStrength = 0.5f;

    void 玩家初始化破限情况();
    void 消费碎片(engine::Vec3 _目标点, int 消费数量, int 自身是第几个);
    void 退回所有投入碎片();
    void 确认消耗();
    void 关闭窗口();

private:
    void 展开窗口(const Words& 标题, const std::string& 内容);
    void 确认提升();
    void 确认退回();
    engine::Routine 飞出碎片(int 第几个, int 总数);
};
