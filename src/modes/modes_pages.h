#pragma once
// Every node of the special modes that the scene has once.

#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "modes/challenge_window.h"
#include "modes/curse_cards.h"
#include "modes/demon_board.h"
#include "modes/device_offer.h"
#include "modes/fishing.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"

// The board and its cards. Its first opening starts the game.
class 魔王页面组 : public engine::Node {
public:
    using Node::Node;

    MW_魔王玩法总代码控制调用 魔王玩法{this, "魔王玩法"};
    MW_总督调用 咒福卡牌{this, "咒福卡牌"};
    engine::Button 关闭按钮{this, "关闭页面", &魔王页面组::关闭页面};

    void created() override { active = false; }

    void 关闭页面() { active = false; }
};

class 玩法页面组 : public engine::Node {
public:
    玩法页面组(engine::Node* parent, std::string name, engine::Node& 对局界面)
        : Node(parent, std::move(name)),
          牛牛耕地(&对局界面, "牛牛耕地"),
          牛牛设备(&对局界面, "牛牛设备"),
          鼠鼠刷新位置(&对局界面, "鼠鼠刷新位置"),
          猪猪选择(&对局界面, "猪猪选择")
    {
    }

    VKR_00_擂主赛总控 擂主赛{this, "擂主赛"};
    VKR_08_NEW擂台数据_战斗控制 新擂台数据{this, "新擂台数据"};
    VKR_08_NEW天梯赛玩法总控制 天梯玩法{this, "天梯玩法"};
    // What a referee brings into a match.
    VKR_05_牛牛裁判专属玩法设计 牛牛耕地;
    VKR_05_牛牛设备总控 牛牛设备;
    engine::Node 鼠鼠刷新位置; // the shop row moves the gauge from here
    VKR_鼠鼠模式刷新控制 鼠鼠刷新{&鼠鼠刷新位置, "鼠鼠刷新"};
    VKR_01_猪猪模式变化选择按钮 猪猪选择;
    魔王页面组 魔王页面{this, "魔王页面"};
    UI_钓鱼代码 钓鱼{this, "钓鱼"};
    // The ways into the mini-games stand on the arena's page.
    engine::Button 魔王按钮{&擂主赛.擂台玩法选项显示关闭, "魔王棋盘", this, &玩法页面组::打开魔王棋盘};
    engine::Button 钓鱼按钮{&擂主赛.擂台玩法选项显示关闭, "钓鱼岛", this, &玩法页面组::打开钓鱼岛};

private:
    void 打开魔王棋盘() { start(&玩法页面组::玩小游戏, &魔王页面); }
    void 打开钓鱼岛() { start(&玩法页面组::玩小游戏, &钓鱼); }

    // A mini-game goes with the page that it was opened from, as when the host of a room starts the match.
    engine::Routine 玩小游戏(engine::Node* 页面)
    {
        页面->active = true;
        co_await until([this, 页面] { return !页面->active || !钓鱼按钮.visible(); });
        页面->active = false;
    }
};
