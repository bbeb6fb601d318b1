#pragma once
// The one scene: all pages, places and rules of the game, in the order in which they start. `World::create<Scene>("场景")` gives
// a whole game, with or without a window.

#include "attributes/attributes_pages.h"
#include "battle/rhythm.h"
#include "cards/cards_pages.h"
#include "chat/chat_pages.h"
#include "hud/hud_pages.h"
#include "items/items_pages.h"
#include "lobby/lobby_pages.h"
#include "match/match_pages.h"
#include "modes/modes_pages.h"
#include "net/net_pages.h"
#include "scene/arena.h"
#include "staging/staging_pages.h"
#include "ui_text/ui_text_pages.h"

class Scene : public engine::Node {
public:
    Scene(engine::Node* parent, std::string name);

    调用脚本 hub{this, "调用脚本"};
    文字页面组 texts{this, "文字"};
    卡牌页面组 cards{this, "卡牌"};
    装备页面组 items{this, "装备"};
    属性页面组 attributes{this, "属性"};
    对局组 match{this, "对局"};
    网络页面组 net{this, "网络"};

    场地组 places{this, "场地"};
    engine::Parts<Arena, 4> arenas{this, "竞技场"};
    VKR_05_音乐模式机制总控 rhythm{this, "音乐模式"};
    战斗界面组 hud{this, "战斗界面"};
    演出页面组 staging{this, "演出"};
    玩法页面组 modes{this, "玩法"};
    大厅页面组 lobby{this, "大厅"};
    聊天页面组 chat{this, "聊天"};

    VKR_角色属性总控& controller() { return match.总督; }
    VKR_战斗UI控制角色& fighter(int position) { return arenas[position / 2].fighter(position % 2); } // 0 to 7

private:
    void wire_match();
};
