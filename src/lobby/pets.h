/*
 * Declares the pet page and the three pet cells in it. A cell only displays what it is told and
 * holds no choice of its own; the page wires the cells' buttons, reads ownership from 总督调用 and
 * stores the chosen number there.
 */
#pragma once

#include "engine/skeleton.h"
#include "engine/widgets.h"

class VKR_角色属性总控;

// One pet: owned with its level, or a silhouette.
class VKR_00_主页面局外宠物单例 : public engine::Node {
public:
    using Node::Node;

    engine::Node 底部按钮{this, "底部按钮"};
    engine::Node 当前被选中{this, "当前被选中"};
    engine::Skeleton 宠物SP动画{this, "宠物SP动画"};
    engine::Text 宠物名称{this, "宠物名称"};
    engine::Text 宠物等级{this, "宠物等级"};
    // Active for a pet that is not owned.
    engine::Node 当前激活还是未激活{this, "当前激活还是未激活"};

    void 初始化(int 是否激活, int _宠物等级);
    void 恢复正常状态();
    void 设置为激活状态();
};

// Chooses the pet that joins the next matches.
class VKR_主界面_宠物 : public engine::Node {
public:
    VKR_主界面_宠物(engine::Node* parent, std::string name);
    void created() override;

    // Parent of the four nodes below, so one fade brings them in together. It must be declared
    // before them, since they take its address while they are constructed.
    engine::Node 延迟显示{this, "延迟显示"};
    engine::Node 第一个属性激活tag{&延迟显示, "第一个属性激活tag"};
    engine::Node 激活tag{&延迟显示, "激活tag"};
    engine::Text 激活属性{&延迟显示, "激活属性"};
    engine::Text 激活宠物名称{&延迟显示, "激活宠物名称"};
    // One mark per pet, at the pet's number minus one. These hang on the page itself and do not
    // fade with 延迟显示.
    engine::Parts<engine::Node, 3> 显示激活内容名字{this, "显示激活内容名字"};
    engine::Parts<VKR_00_主页面局外宠物单例, 3> 当前宠物数量{this, "当前宠物数量"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 玩家初始化宠物情况();
    void 玩家点击宠物激活几(int 宠物编号几);
    void 取消显示标志();

private:
    void 显示宠物(int 宠物编号); // 0 none
};
