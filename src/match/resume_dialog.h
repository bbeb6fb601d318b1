#pragma once
// Shows the match that was saved on the device and lets the player go on with it or give it up.

#include "engine/effects.h"
#include "engine/sound.h"
#include "hud/standings_entry.h"
#include "match/whole_match.h"
#include "staging/hero_pick.h"

class VKR_登录页面操控;
class VKR_角色属性总控;

class VKR_00_记忆碎片调去界面控制 : public engine::Node {
public:
    VKR_00_记忆碎片调去界面控制(Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_登录页面操控> 删除记忆外部显示修正;
    engine::Link<engine::Node> 选择页面UI显示关闭, 银河背景, 玩家属性设置隐藏, 整个登录页面隐藏, 游戏内的操作UI隐藏显示;

    engine::Node 一阶段几亿碎片显示{this, "一阶段几亿碎片显示"}; // the hero selection
    engine::Text 您有一份网络碎片{&一阶段几亿碎片显示, "您有一份网络碎片"};
    engine::Parts<VKR_进入游戏选人模块控制, 4> 一阶四个卡牌设置{&一阶段几亿碎片显示, "一阶四个卡牌设置"};

    engine::Node 二阶段记忆碎片显示{this, "二阶段记忆碎片显示"}; // a running match
    engine::Text 二阶段您有网络碎片text{&二阶段记忆碎片显示, "二阶段您有网络碎片text"};
    engine::Text 二阶段裁判text{&二阶段记忆碎片显示, "二阶段裁判text"};
    engine::Text 碎片存储内容{&二阶段记忆碎片显示, "碎片存储内容"};
    VKR_匹配对手栏角色button 匹配头像设置{&二阶段记忆碎片显示, "匹配头像设置"};
    engine::Image 裁判图片{&二阶段记忆碎片显示, "裁判图片"}, 角色大头贴{&二阶段记忆碎片显示, "角色大头贴"};
    engine::Skeleton 存储角色SP{&二阶段记忆碎片显示, "存储角色SP"};

    engine::Parts<VKR_流派设置通用, 8> 本局流派{this, "本局流派"};
    engine::Button 载入按钮{this, "载入存档信息", &VKR_00_记忆碎片调去界面控制::载入存档信息};
    engine::Button 放弃按钮{this, "扣分提示", &VKR_00_记忆碎片调去界面控制::扣分提示};
    engine::Button 返回按钮{this, "点击返回", &VKR_00_记忆碎片调去界面控制::点击返回};
    engine::Text 载入text{&载入按钮, "载入text"}, 放弃text{&放弃按钮, "放弃text"}, 返回text{&返回按钮, "返回text"};
    engine::Node 扣分提示设置{this, "扣分提示设置"}; // warns before a ranked match is given up
    engine::Text 扣分提示内容{&扣分提示设置, "扣分提示内容"};
    engine::Button 确认放弃按钮{&扣分提示设置, "选择放弃排位存档", this, &VKR_00_记忆碎片调去界面控制::选择放弃排位存档};
    engine::Button 取消放弃按钮{&扣分提示设置, "取消放弃", this, &VKR_00_记忆碎片调去界面控制::取消放弃};
    engine::Text 确认放弃text{&确认放弃按钮, "确认放弃text"}, 取消放弃text{&取消放弃按钮, "取消放弃text"};

    engine::CameraFilter 碎裂动画{this, "碎裂动画"};
    engine::Particles 回忆圈圈特效展开{this, "回忆圈圈特效展开"};
    const engine::AudioClip* 载入记忆碎片音效 = nullptr;
    int 当前读取的碎片是阶段几 = 0; // 1 selection, 2 match
    对局全貌 碎片;                  // the saved match; the rest of the game knows nothing of it until it goes on

    void 初始数据设置(int 阶段, const 对局全貌& 对局);
    void 进入回忆碎片页面();
    void 回到主页面(bool UI);
    void 扣分提示();
    void 选择放弃排位存档();
    void 删除存档();
    void 载入存档信息();

private:
    void 点击返回() { 回到主页面(true); }
    void 取消放弃();
    void 设置文字();
    void 显示载入中(bool 载入中);
    void 显示内容();
    void 显示对局信息();
    void 显示选人信息();
    engine::Routine 进入选择角色或裁判页面();
    engine::Routine 进入战斗页面();
};
