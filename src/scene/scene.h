#pragma once
// The one scene: all pages, places and rules of the game, in the order in which they start. `world.create<Scene>("场景")` gives a
// whole game, with or without a window.

#include "attributes/attributes_pages.h"
#include "battle/rhythm.h"
#include "cards/cards_pages.h"
#include "chat/chat_pages.h"
#include "hud/hud_pages.h"
#include "hud/round_sign.h"
#include "items/item_popup.h"
#include "items/items_pages.h"
#include "lobby/lobby_pages.h"
#include "match/controller.h"
#include "match/curtain.h"
#include "match/hub.h"
#include "match/ready_button.h"
#include "match/resume_dialog.h"
#include "modes/modes_pages.h"
#include "net/login_page.h"
#include "net/net_pages.h"
#include "net/profile.h"
#include "net/room.h"
#include "scene/arena.h"
#include "staging/staging_pages.h"
#include "ui_text/ui_text_pages.h"

// The small buttons in the corner of a match.
class MatchButtons : public engine::Node {
public:
    using Node::Node;

    engine::Text settings{this, "设置按钮"}, hints{this, "进阶提示按钮"}, statistics{this, "统计按钮"}, codex{this, "图鉴按钮"};
    engine::Text chat{this, "聊天按钮"}; // shows the last line
};

class Scene : public engine::Node {
public:
    Scene(engine::Node* parent, std::string name);

    调用脚本 hub{this, "调用脚本"};
    文字页面组 texts{this, "文字"};

    // All that lies over a running match.
    engine::Node match_screen{this, "对局界面"};
    卡牌页面组 cards{&match_screen, "卡牌"};
    装备页面组 items{&match_screen, "装备"};
    属性页面组 attributes{&match_screen, "属性"};
    战斗界面组 hud{&match_screen, "战斗界面"};
    VKR_03_点击准备好了按住 ready_button{&match_screen, "准备好了"};
    回合牌 round_sign{&match_screen, "回合标牌"};
    MatchButtons match_buttons{&match_screen, "设置面板"};
    VKR_05_音乐模式机制总控 rhythm{&match_screen, "音乐模式"};

    VKR_角色属性总控 governor{this, "总督"};
    网络页面组 net{this, "网络"};

    场地组 places{this, "场地"};
    engine::Parts<Arena, 4> arenas{this, "竞技场"};
    演出页面组 staging{this, "演出"};
    玩法页面组 modes{this, "玩法", match_screen};

    // The pages between matches.
    engine::Node lobby_screen{this, "主界面"};
    VKR_000_彩蛋主页面滑动 lobby_ground{&lobby_screen, "主页背景"};
    VKR_01_玩家角色头像设置 profile{&lobby_screen, "头像框选择状态恢复调用"};
    大厅页面组 lobby{&lobby_screen, "大厅"};
    VKR_00_记忆碎片调去界面控制 resume_dialog{&lobby_screen, "记忆碎片"};
    VKR_00_主页面实战 tournament{&lobby.大页面.入口, "联赛模块调用"};
    VKR_000_联机对战功能开发模块 room{&lobby_screen, "联机模块"};
    聊天摘要 chat_summary{&lobby.大页面.入口, "普通聊天内容增加"};
    engine::Button resume_button{
        &lobby.大页面.入口, "回忆碎片按钮", &resume_dialog, &VKR_00_记忆碎片调去界面控制::进入回忆碎片页面};
    engine::Text saved_match_tag{&resume_button, "存档text"};
    engine::Node community_news{&lobby.社区按钮, "社区新消息"};
    VKR_游戏登录页面UI_NEW login{&lobby_screen, "登录页面"};

    VKR_05_装备遗迹单独显示栏 item_popup{this, "装备说明"};       // over matches too
    聊天页面组 chat{this, "聊天"};                                // over matches too
    VKR_06_成就完成提示 achievement_banner{this, "成就完成提示"}; // over matches too

    对局落幕 curtain{this, "落幕"};

    VKR_角色属性总控& controller() { return governor; }
    VKR_战斗UI控制角色& fighter(int position) { return arenas[position / 2].fighter(position % 2); } // 0 to 7

private:
    void wire_music();
    void wire_match();
    void wire_shop();
    void wire_camera();
    void wire_lobby();
    void wire_special_modes();
    void wire_settings();
    void wire_guide();
    void wire_store();
    void wire_chat();
    void wire_labels();
};
