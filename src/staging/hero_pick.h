#pragma once
// The page on which a match begins: a deal of heroes that suit the match's eight schools.

#include "attributes/school_badge.h"
#include "engine/engine.h"
#include "staging/pick_detail.h"
#include "staging/referee_draw.h"

class VKR_角色属性总控;
class VKR_角色技能图标调用;
class VKR_镜头切换控制;

// One hero card of the deal. The dialog that resumes a saved match shows the same cards.
class VKR_进入游戏选人模块控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色技能图标调用> 技能图标调用;
    int 位置几 = 0; // 3: the place that only VIP accounts see
    std::string 当前卡牌角色名称;

    engine::Parts<engine::Image, 3> 选中效果演示{this, "选中效果演示"}; // fan out behind the chosen card
    engine::Image 边框设置{this, "边框设置"};
    engine::Node 选中隐藏显示效果{this, "选中隐藏显示效果"};
    engine::Image 选择角色卡牌头像{this, "选择角色卡牌头像"}; // gives the ground its colours
    engine::Image 角色立绘{this, "角色立绘"};
    engine::Text 角色名称{this, "角色名称"};
    engine::Image 被动技能图片{this, "被动技能图片"};
    engine::Text 被动text{this, "被动text"}, 被动技能简介{this, "被动技能简介"};
    engine::Image 大招技能图片{this, "大招技能图片"};
    engine::Text 大招text{this, "大招text"}, 大招技能简介{this, "大招技能简介"};
    engine::Parts<engine::Image, 5> 当前角色星级评价{this, "当前角色星级评价"};
    VKR_流派设置通用 推荐流派设置01{this, "推荐流派设置01"}, 推荐流派设置02{this, "推荐流派设置02"};
    engine::Node 召唤调整{this, "召唤调整"};
    engine::Text 召唤调整内容{&召唤调整, "召唤调整内容"};

    void created() override;

    void 设置角色卡牌信息(const std::string& 角色, int 玩家评级, bool 是锁定吗);
    void 点击了自身选择();
    void 取消自身选择();

private:
    void 展开装饰(float 每张角度);
};

// The player's tier and level.
class VKR_设置玩家当前段位等级通用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Image 段位等级图片{this, "段位等级图片"};
    engine::Text 段位等级名称{this, "段位等级名称"};

    void 设置玩家积分();
};

class VKR_选人页面总控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 像总控台赋予本地玩家数值;
    engine::Link<VKR_镜头切换控制> 镜头切换调用;

    bool 是GM = false; // the server granted this account one more refresh
    int 刷新次数 = 0, 初始刷新次数 = 0;
    int 现在选择的是位置几 = 0;
    bool 当前是四选一 = false, 展开还是关闭详情 = false;
    engine::Array<engine::Vec3, 4> 卡牌初始位置;
    engine::List<std::string> 可以选择的角色范围;

    engine::Node 整个登录页面隐藏{this, "整个登录页面隐藏"};
    engine::Node 选人内容{&整个登录页面隐藏, "选人内容"};
    VKR_设置玩家当前段位等级通用 设置玩家积分状况{&选人内容, "设置玩家积分状况"};
    engine::Text 段位text{&选人内容, "段位text"};
    engine::Node 隐藏卡牌{&选人内容, "隐藏卡牌"};
    engine::Parts<VKR_进入游戏选人模块控制, 4> 角色模块{&隐藏卡牌, "角色模块"};
    VKR_00_选人展开详细内容面板 展示具体内容{&隐藏卡牌, "展示具体内容"};
    engine::Node 流派栏{&选人内容, "流派栏"}; // its place; the row moves inside it
    engine::Node 移动流派显示位置{&流派栏, "移动流派显示位置"};
    engine::Text 本局流派text{&移动流派显示位置, "本局流派text"};
    engine::Parts<VKR_流派设置通用, 8> 本局可用流派显示{&移动流派显示位置, "本局可用流派显示"};
    engine::Parts<engine::Text, 8> 本局流派名称{&移动流派显示位置, "本局流派名称"};
    VKR_00_选人阶段点击本轮流派提示 破限卡下回合操作提示{&选人内容, "破限卡下回合操作提示"};
    engine::Text 选择破限卡提示text{&选人内容, "选择破限卡提示text"};
    engine::Button 坡限卡确认{&选人内容, "坡限卡确认", this, &VKR_选人页面总控制::点击后开始选择裁判了};
    engine::Text 破限选择text{&坡限卡确认, "破限选择text"};
    engine::Button 破限卡重选{&选人内容, "破限卡重选", &破限卡下回合操作提示, &VKR_00_选人阶段点击本轮流派提示::重新选择};
    engine::Text 破限重选text{&破限卡重选, "破限重选text"};
    engine::Text 提示其他玩家选择{&选人内容, "提示其他玩家选择"};
    engine::Node 隐藏按钮{&选人内容, "隐藏按钮"};
    engine::Button 选择按钮{&隐藏按钮, "选择按钮", this, &VKR_选人页面总控制::玩家点击角色卡确认选择};
    engine::Motion 选择按钮动画{&选择按钮, "选择按钮动画"};
    engine::Text 确认text{&选择按钮, "确认text"};
    engine::Button 详情按钮{&隐藏按钮, "详情按钮", this, &VKR_选人页面总控制::点击详情};
    engine::Text 详情text{&详情按钮, "详情text"};
    engine::Button 刷新按钮{&隐藏按钮, "刷新按钮", this, &VKR_选人页面总控制::刷新角色选择};
    engine::Text 刷新按钮内容{&刷新按钮, "刷新按钮内容"};
    engine::Node 道具消耗提示{&刷新按钮, "道具消耗提示"};
    engine::Text 当前道具次数{&道具消耗提示, "当前道具次数"};
    VKR_00_本局裁判选择控制 进入裁判选择阶段界面{&整个登录页面隐藏, "进入裁判选择阶段界面"};

    void created() override;

    void 开始赋与角色(bool 是读档);
    void 刷新角色选择();
    void 玩家选择了位置几(int 位置几);
    void 点击详情();
    void 玩家点击角色卡确认选择();
    void 点击后开始选择裁判了();
    void OL_所有玩家都确认了角色选择和破限卡选择();
    void 玩家点击确定选择角色();

private:
    void 初始化页面();
    void 设置成四选一();
    void 设置成三选一();
    void 摆放卡牌(const engine::Array<engine::Vec3, 4>& 位置);
    void 显示本局流派();
    void 等待其他玩家();
    void 更新当前刷新状态();
    void 读档设置当前卡片选择角色();
    void 更新可选角色();
    std::string 抽取角色();
    int 刷新消耗() const; // refresh items that the paid refresh costs
    engine::Routine 延迟引导提示();
};
