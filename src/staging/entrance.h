#pragma once
// The show before the first shop phase: eight heroes come on stage while the versus panel finds the opponents.

#include "engine/engine.h"

class VKR_角色属性总控;
struct 角色信息;

// One hero's place on the stage.
class VKR_01_角色进厂特效展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前角色位置是 = 0; // 0 to 7 in order of entrance; 7 is the local player's
    const 角色信息* 导入信息 = nullptr;
    int VIP等级 = 0, 该角色服务器评分 = 0;
    bool 是否显示评分 = true;
    engine::List<std::string> 玩家随机嘲讽话语; // in the current language

    engine::Particles 入场光线特效{this, "入场光线特效"}, 召唤出现特效{this, "召唤出现特效"};
    engine::Skeleton 影子{this, "影子"}, 角色{this, "角色"};
    engine::Motion 角色动画{&角色, "角色动画"};
    engine::Node 玩家UI{this, "玩家UI"};
    engine::Text 玩家名称{&玩家UI, "玩家名称"}, 段位等级名称{&玩家UI, "段位等级名称"};
    engine::Image 段位等级图片{&玩家UI, "段位等级图片"};
    engine::Image 玩家指针{&玩家UI, "玩家指针"};
    engine::Motion 玩家提示指针{&玩家指针, "玩家提示指针"};
    engine::Node 评分卡{this, "评分卡"};
    engine::Motion 显示角色积分状态{&评分卡, "显示角色积分状态"};
    engine::Image 角色立绘{&评分卡, "角色立绘"};
    engine::Text 角色服务器评分{&评分卡, "角色服务器评分"};
    engine::Node 对话框{this, "对话框"};
    engine::Motion 战前对话框{&对话框, "战前对话框"};
    engine::Text 对话内容{&对话框, "对话内容"};

    void created() override;

    void 初始状态设置(
        const std::string& 玩家, const std::string& 角色名, int 匹配玩家当时积分, int vip, int 角色评分, bool 显示评分);
    void 召唤角色入场();
    void 主角退场();

private:
    void 设置玩家积分(int 积分);
    void 展示自己服务器数据评分();
    void 随机嘲讽();
    void 初始化聊天信息();
    engine::Routine 召唤入场演绎();
    engine::Routine 主角退场演绎();
};

class VKR_01_角色初始展示对局总控 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    float 单次旋转时间 = 5; // seconds of each of the stage's five turns

    engine::Node 场景微微变化{this, "场景微微变化"};
    engine::Parts<engine::Particles, 3> 特效播放{&场景微微变化, "特效播放"};
    engine::Parts<VKR_01_角色进厂特效展示, 8> 角色进场设计{&场景微微变化, "角色进场设计"}; // by player slot

    void created() override;

    void 初始角色情况设置();
    void 设置角色逐个进场();
    void 设置角色特效回到基地();

private:
    engine::Routine 旋转变化();
    engine::Routine 延迟放几次礼花();
};

class VKR_01_起始对垒显示面板 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 进入主页面调用;
    engine::Link<VKR_01_角色初始展示对局总控> 初始角色进场;

    std::string 匹配中string, 匹配成功string;
    engine::Node 面板位置{this, "面板位置"}; // the panel slides inside it
    engine::Node 面板{&面板位置, "面板"};
    engine::Motion 角色面板{&面板, "角色面板"};
    engine::Image 段位等级图片{&面板, "段位等级图片"};
    engine::Text 玩家用户名{&面板, "玩家用户名"}, 选择角色名{&面板, "选择角色名"};
    engine::Image 角色头像{&面板, "角色头像"};
    engine::Text 本局对垒text{&面板, "本局对垒text"};
    engine::Text 初始战斗评级{&面板, "初始战斗评级"};
    engine::Motion 评级动画{&初始战斗评级, "评级动画"};

    void created() override;

    void 设置初始对垒界面并展开(int 评分等级, const std::string& 玩家名称, const std::string& 角色名称, int 积分);

private:
    engine::Routine 开始展示对垒动画();
    void 显示匹配中(int 点数);
};
