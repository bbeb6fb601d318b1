#pragma once
// The player's base, where the hero waits between fights.

#include "engine/engine.h"

class VKR_角色属性总控;
class VKR_镜头切换控制;
struct 角色信息;

// One style's decoration, which varies from match to match.
class VKR_01_场景随机切换内容代码 : public engine::Node {
public:
    using Node::Node;

    std::string 当前场景为; // "机械", "中立", "恶灵", "神域", "军团" or "洞穴"
    engine::Parts<engine::Image, 19> 位置隐藏关闭{this, "位置隐藏关闭"};
    engine::Image 角色{this, "角色"}; // who else lives there

    void 切换风格几();
};

class VKR_02_基地场景控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_镜头切换控制> 镜头控制切换;
    const 角色信息* 导入信息 = nullptr;

    engine::Node 家庭装饰{this, "家庭装饰"}; // what the simplified layout hides
    engine::Parts<VKR_01_场景随机切换内容代码, 6> 场景装饰{&家庭装饰, "场景装饰"};
    engine::Node 显示关闭转换特效{this, "显示关闭转换特效"};
    engine::Motion 变化特效1{&显示关闭转换特效, "变化特效1"}, 变化特效2{&显示关闭转换特效, "变化特效2"};
    engine::Node 站台{this, "站台"};
    engine::Node 宠物开关判定{this, "宠物开关判定"};
    engine::Particles 宠物入场光线特效{&宠物开关判定, "宠物入场光线特效"}, 宠物召唤出现特效{&宠物开关判定, "宠物召唤出现特效"};
    engine::Parts<engine::Skeleton, 2> 宠物{&宠物开关判定, "宠物"}; // the pet and its shadow
    engine::Motion 宠物动画{&宠物[0], "宠物动画"};
    engine::Particles 入场光线特效{this, "入场光线特效"}, 召唤出现特效{this, "召唤出现特效"};
    engine::Skeleton 影子{this, "影子"}, 角色{this, "角色"};
    engine::Motion 角色动画{&角色, "角色动画"};
    engine::Node 对话框{this, "对话框"};
    engine::Motion 闲聊对话框{&对话框, "闲聊对话框"};
    engine::Text 对话内容{&对话框, "对话内容"};

    void created() override;

    void 初始状态设置(const std::string& 角色名称);
    void 设置角色离场动效();
    void 切换角色特效(std::string 更换角色名称);
    void 玩家点击角色();
    void 场地玩家发出对话信息(const std::string& 内容);

private:
    void 设置玩家场景素材切换(int 采用场景几);
    void 设置角色入场动效();
    bool 有宠物() const;
    void 播放光线(float 音量);
    void 设置形象显示(bool 显示);
    engine::Routine 召唤入场演绎();
    engine::Routine 退场演绎();
    engine::Routine 切换角色特效演绎(std::string 更换角色名称);
};
