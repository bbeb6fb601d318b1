#pragma once
// An arena's clock: counts the fight down, decides it at the time limit, and keeps the referee and the scenery in step with it.

#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_02_古罗马场景设置;
class VKR_02_自然风光调用;
class VKR_02_赌巅场景设置;
class VKR_战斗UI控制角色;
class VKR_角色属性总控;

class VKR_战斗时间控制 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    int 当前是场地几 = 0; // 1 to 4
    int 时间 = 0;         // ticks of 0.9 s in this fight
    bool 开始计时 = false;
    int 精准赛场时间 = 0; // hundredths of a second

    void 竞技场开始计时();
    void 战斗结束(bool 到时间结束, int 连胜次数);
    void 停止读秒();
    bool 快到时间() const;
    void 角色释放大招传递信息();

    void 设置场景里的裁判形象();
    void 初始化竞技场场景人物设定等(const engine::Array<std::string, 28>& 可用角色);
    void 设置场景里无裁判();
    void 显示即将开战();
    void 竞技场恢复到初始原状();

    void 玩家隐藏();
    void 设置玩家角色入场动效();
    void 设置角色离场动效(); // its end is the round end

    engine::Link<VKR_角色属性总控> 调用玩家信息;
    engine::Link<VKR_战斗UI控制角色> 右侧玩家, 左侧玩家;    // the arena's first fighter stands on the right
    engine::Link<VKR_02_古罗马场景设置> 古罗马场景数据调用; // whichever of the three is active is the scenery
    engine::Link<VKR_02_赌巅场景设置> 赌巅场景数据调用;
    engine::Link<VKR_02_自然风光调用> 自然风光数据调用;

    engine::Node 斗技场裁判背景{this, "斗技场裁判背景"};
    engine::Skeleton 斗技场裁判阴影{&斗技场裁判背景, "斗技场裁判阴影"};
    engine::Skeleton 斗技场裁判{&斗技场裁判背景, "斗技场裁判"};
    engine::Text 小鸡倒计时{this, "小鸡倒计时"};
    engine::Text 阶段提示显示{this, "阶段提示显示"};
    engine::Image 计时图标{this, "计时图标"};
    engine::Motion 计时图标动效{&计时图标, "计时图标动效"};
    engine::Image 太空场景{this, "太空场景"};
    engine::Link<engine::AudioSource> 音乐节奏控制; // the one music source
    engine::Particles 胜利特效{this, "胜利特效"};
    engine::Particles 震荡波特效{this, "震荡波特效"};
    engine::Particles 入场光线特效{this, "入场光线特效"};
    engine::Particles 召唤出现特效{this, "召唤出现特效"};
    engine::Node 对话展开{this, "对话展开"};
    engine::Text 文字内容{&对话展开, "文字内容"};

private:
    engine::Routine 过程动画设置();
    engine::Routine 召唤入场演绎();
    engine::Routine 退场演绎();
    engine::Routine 对话内容展开();
    void 关于用户定义事件(const std::string& 事件);
    void 精准计时();
    void 天空发光();
    void 读秒(int 剩余时间);
    void 童铃发放金币(VKR_战斗UI控制角色& 玩家);
    bool 右侧领先() const;
    void 庆祝(bool 右侧胜利);

    bool 正在显示() const; // sounds, banners and shakes are for the arena on screen
    void 观众说话(int 阶段几);
    void 催促();
    void 裁判动作(const char* 动作, float 速度);
    void 显示阶段(const char* 中文, const char* 英文);
    void 显示右侧玩家(bool 显示);
};
