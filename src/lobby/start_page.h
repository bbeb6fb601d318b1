#pragma once

#include "engine/effects.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_外部面板图鉴统计;
class VKR_00_更新内容整理;
class VKR_主界面_宠物;
class VKR_主界面_成就;
class VKR_主界面_破限;
class VKR_主界面_道具;
class VKR_角色属性总控;

// The entries of the lobby's home page, and the way into a match and back.
class VKR_登录页面操控 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Link<engine::Node> 限制擂台功能;
    engine::Link<VKR_00_更新内容整理> 更新内容更新;
    engine::Link<engine::Node> 常规导航上方栏;
    engine::Link<engine::Node> 头像框显示关闭;
    engine::Link<engine::AudioSource> 控制背景音乐大小;
    engine::Link<engine::Node> 更新日记页面UI;
    engine::Link<engine::Node> 设置页面UI;
    engine::Link<engine::Node> 图鉴页面UI;
    engine::Link<engine::Node> 开关闭主页面UI;
    engine::Link<engine::Node> 开关闭选人页面UI;
    engine::Link<engine::Node> 新主页面完全关闭;
    engine::Link<VKR_角色属性总控> 进入游戏初始化游戏内容;
    engine::Link<VKR_00_外部面板图鉴统计> 图鉴面板;
    const engine::AudioClip *返回主页面音效 = nullptr, *播放进入选项声音 = nullptr;
    int 当前选择模块 = 0; // 0 a match, 1 settings, 2 codex, 3 release notes

    void 点击单人匹配模式();
    void 进入选人页面();
    void 点击返回主页面();
    void 设置所有页面不显示();
    void 点击了确认进入();
    void 进入更新统计面板();
    void 关闭输入角色框();

private:
    void 展开页面(engine::Node& 页面);
};

// The growth page: pets, items, achievements, limit break.
class VKR_主页面_局外控制调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_主界面_宠物> 宠物;
    engine::Link<VKR_主界面_道具> 道具;
    engine::Link<VKR_主界面_成就> 成就;
    engine::Link<VKR_主界面_破限> 破限;
    engine::Link<engine::Node> 位置旋转; // the lobby's ground
    engine::Array<engine::Link<engine::Node>, 4> 页面显示关闭控制;
    engine::Button 宠物按钮{this, "点击激活页面几[0]", &VKR_主页面_局外控制调用::点击激活页面几, 0};
    engine::Button 道具按钮{this, "点击激活页面几[1]", &VKR_主页面_局外控制调用::点击激活页面几, 1};
    engine::Button 成就按钮{this, "点击激活页面几[2]", &VKR_主页面_局外控制调用::点击激活页面几, 2};
    engine::Button 破限按钮{this, "点击激活页面几[3]", &VKR_主页面_局外控制调用::点击激活页面几, 3};
    engine::Text 宠物text{&宠物按钮, "宠物text"}, 道具text{&道具按钮, "道具text"}, 成就text{&成就按钮, "成就text"},
        破限text{&破限按钮, "破限text"};

    void 初始化();
    void 点击激活页面几(int 位置几);
};

// A bar of tabs, each with its page.
class UI_主页上方功能按钮控制 : public engine::Node {
public:
    UI_主页上方功能按钮控制(engine::Node* parent, std::string name);

    engine::Node 按钮光{this, "按钮光"};
    engine::Node 选择光{this, "选择光"};
    engine::Parts<engine::Text, 4> 文字按钮{this, "文字按钮"};
    engine::Parts<engine::Node, 4> 对应UI页面控制{this, "对应UI页面控制"};
    int 当前是页面几 = 0;

    void 点击位置几(int 位置几);
};

// The scroll that unrolls between the start screen and the main page.
class UI_初始页面UI控制 : public engine::Node {
public:
    using Node::Node;

    engine::Node 控制主页面UI{this, "控制主页面UI"};
    engine::Node 控制云彩UI{this, "控制云彩UI"};
    engine::Image 画布展开{this, "画布展开"};
    engine::Node 假画布{this, "假画布"};
    engine::Image 左手{this, "左手"};
    engine::Image 右手{this, "右手"};
    engine::Node 头{this, "头"};
    engine::Node 爸爸头{this, "爸爸头"};
    engine::Node 隐藏初始按键{this, "隐藏初始按键"};

    void 设置转换到主页面();
    void 设置进入到闯关页面();
};

// The badge of a player found for a match.
class 匹配玩家脚本控制 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    engine::Line 连线设置{this, "连线设置"};
    engine::Material 连线材质;
    engine::Node 连接头{this, "连接头"};
    engine::Node 连接主位{this, "连接主位"};
    engine::Text 积分text{this, "积分text"};
    engine::Image 头像{this, "头像"};
    engine::Motion 头像动态{&头像, "头像动态"};
    engine::Image 头像框{this, "头像框"};

    void 设置匹配玩家数据(int 头像ID, int 头像框ID, int 积分);
    void 设置连线材质并显示(const engine::Material& 连接现实类型, bool 向我通话);
    void 匹配成功恢复状态();
};
