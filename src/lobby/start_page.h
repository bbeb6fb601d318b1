#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_外部面板图鉴统计;
class VKR_00_更新内容整理;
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
    enum 模块 { 对局, 设置, 图鉴, 更新公告 };
    int 当前选择模块 = 对局;

    void 点击单人匹配模式();
    void 进入选人页面();
    void 点击返回主页面();
    void 设置所有页面不显示();
    void 点击了确认进入();
    void 进入模块(int 模块); // chooses and confirms it
    bool 先处理存档();       // a saved match is resumed or given up before another one begins; false where there is none
    void 进入更新统计面板();
    void 关闭输入角色框();

private:
    void 展开页面(engine::Node& 页面);
};
