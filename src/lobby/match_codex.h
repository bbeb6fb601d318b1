#pragma once

#include "lobby/codex.h"
#include "lobby/codex_skills.h"

// The codex during a match, over the shop.
class 局内图鉴 : public VKR_流派_装备_神器切换 {
public:
    局内图鉴(engine::Node* parent, std::string name);

    VKR_统计面板总控 流派面板{this, "流派面板"};
    VKR_05_图鉴装备显示总控制 图鉴装备{this, "图鉴装备"};
    VKR_05_图鉴遗物显示总控制 图鉴遗物{this, "图鉴遗物"};
    engine::Button 关闭按钮{this, "关闭按钮", &局内图鉴::关闭};

    void 打开();
    void 关闭();
};
