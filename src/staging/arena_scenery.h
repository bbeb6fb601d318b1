#pragma once
// What dresses an arena: its look, its weather, and the heroes who watch. It decides nothing.

#include "attributes/hero.h"
#include "engine/engine.h"

// When spectators speak.
namespace 看台阶段 {
enum { 刚开始, 释放大招, 久战, 打出高额伤害, 胜负悬殊, 结束战斗时 };
}

class VKR_竞技场场外观众控制 : public engine::Node {
public:
    using Node::Node;

    const 角色信息* 导入信息 = nullptr;
    engine::Skeleton 角色{this, "角色"};
    engine::Node 对话框{this, "对话框"};
    engine::Motion 对话框动画{&对话框, "对话框动画"};
    engine::Text 文字信息{&对话框, "文字信息"};

    void created() override;

    void 设置场外角色(const std::string& 角色名称);
    void 刚开始() { 说一句(&角色信息::VKR_看台对话_刚开始); }
    void 释放大招() { 说一句(&角色信息::VKR_看台对话_释放大招); }
    void 久战() { 说一句(&角色信息::VKR_看台对话_久战); }
    void 打出高额伤害() { 说一句(&角色信息::VKR_看台对话_打出高额伤害); }
    void 胜负悬殊() { 说一句(&角色信息::VKR_看台对话_胜负悬殊); }
    void 结束战斗时() { 说一句(&角色信息::VKR_看台对话_结束战斗时); }
    void 对话框展示(const std::string& 说话内容);

private:
    void 说一句(engine::List<std::string> 角色信息::*台词);
};

class VKR_02_古罗马场景设置 : public engine::Node {
public:
    using Node::Node;

    int 当前场地判定 = 0; // 0 intact, 1 broken, 2 intact without spectators
    engine::Node 完整场景{this, "完整场景"}, 破碎场景{this, "破碎场景"};
    engine::Node 英雄隐藏显示{this, "英雄隐藏显示"};
    engine::Parts<VKR_竞技场场外观众控制, 5> 场外观众控制{&英雄隐藏显示, "场外观众控制"};
    engine::Parts<engine::Image, 2> 小鸡{this, "小鸡"};
    engine::Motion 小鸡雀跃01{&小鸡[0], "小鸡雀跃01"}, 小鸡雀跃02{&小鸡[1], "小鸡雀跃02"};

    void 随机场地状态();
    void 设置为完整场地();
    void 初始围观角色设置(const engine::Array<std::string, 28>& 可用角色);
    void 场外观众随机对话(int 阶段几);
    void 恢复非庆祝状态();

private:
    void 显示场地(int 状态);
};

class VKR_02_赌巅场景设置 : public engine::Node {
public:
    using Node::Node;

    engine::Parts<engine::Image, 5> 角色图片{this, "角色图片"}; // the player's hero, then the next contenders
    engine::Parts<engine::Image, 5> 遮挡图片{this, "遮挡图片"}; // cover the empty places
    engine::Text 比分{this, "比分"};                            // of the series so far
    engine::Node 英雄隐藏显示{this, "英雄隐藏显示"};
    engine::Parts<VKR_竞技场场外观众控制, 5> 场外观众控制{&英雄隐藏显示, "场外观众控制"};

    void 初始围观角色设置(const engine::Array<std::string, 28>& 可用角色);
    void 场外观众随机对话(int 阶段几);
    void 初始化本轮显示状态UI等(const std::string& 玩家选择角色, const std::string& 位置1角色, const std::string& 位置2角色,
        const std::string& 位置3角色, const std::string& 位置4角色);
};

class VKR_02_自然风光调用 : public engine::Node {
public:
    using Node::Node;

    engine::Particles 雨天控制{this, "雨天控制"};

    void 随机场地状态();
};

// Plain or luxurious, as it happens to be built.
class VKR_02_猪圈场景设计 : public engine::Node {
public:
    using Node::Node;

    bool 是接待台 = false;
    engine::Image 整体材质控制01{this, "整体材质控制01"};
    engine::Node 猪圈装饰{this, "猪圈装饰"}, 十二生肖装饰{this, "十二生肖装饰"};
    engine::Motion 动态节奏2{&十二生肖装饰, "动态节奏2"};

    void created() override;
};
