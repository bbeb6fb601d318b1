#pragma once
// The rhythm strip on which the local player plays 黛丝: notes fly along a path, hurt half-way, and fly again when tapped in
// time.

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

#include <optional>

class VKR_05_音乐模式机制总控;
class VKR_卡牌展开模块控制;
class VKR_战斗UI控制角色;
class VKR_角色匹配栏总控制;
class VKR_角色属性总控;

class VKR_05_音符调用 : public engine::Node {
public:
    using Node::Node;

    engine::Image 金光音符{this, "金光音符"}, 音符图片{this, "音符图片"};
    float 音符速度 = 0;           // seconds of the current flight
    bool 是否可以点击触发 = true; // may be launched; in flight: may be tapped
    bool 是金色音符判定 = false;

    void 开始移动(float 时间, int 等级, bool 金光判定);
    void 沿路飞行(std::vector<engine::Vec3> 路径, float 时间, std::function<void()> 到达);
    void 暂停(bool 停住);
    void created() override;

private:
    void 可以点击();

    std::optional<engine::Tween> 飞行;
};

class VKR_05_音乐模式机制总控 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_战斗UI控制角色> 锁定角色调用; // the bard
    engine::Link<VKR_卡牌展开模块控制> 摊位;
    engine::Link<VKR_角色匹配栏总控制> 排名;
    engine::Image 乐谱底部{this, "乐谱底部"};
    engine::Parts<VKR_05_音符调用, 12> 音符池{this, "音符池"};
    engine::Text 判定名称{this, "判定名称"}, 连击数{this, "连击数"};
    engine::Node 点击区域{this, "点击区域"};
    engine::Motion 点击音乐动效{&点击区域, "点击音乐动效"};
    bool 操作激活 = false; // taps and keys count
    int 空过次数 = 0, Perfect次数 = 0, Good次数 = 0, 乱点次数 = 0;

    void 外部调用开始战斗();
    void 外部调用放弃点击();
    void 射出音符(int 类型); // 2: from a trigger, 3: from the ultimate, else from an attack
    void 点击节奏点判定();
    void 开始自动战斗状态();
    void 关闭自动状态();
    void 全体可用音符暂停();
    void 全体可用音符开始移动();
    void created() override;

private:
    float 飞行时间() const;
    void 音符飞行(bool 金音符, bool 完美);
    void 开始飞行(VKR_05_音符调用& 音符, float 时间, bool 金音符);
    engine::Routine 音符命中(float 时间, bool 金音符, bool 完美);
    void 弹回(VKR_05_音符调用& 音符, bool 金音符, bool 完美);
    void 音符漏掉(bool 金音符);
    void 判定(const char* 名称);
    void 连击(const char* 名称);
    engine::Routine 显示两秒();
    void 更新学习数据();
    void 按键判定();
    void 让开摊位();
};
