#include "hud/fighter_overlay.h"
#include "battle/fighter.h"
#include "match/controller.h"
#include "ui_text/picture_paths.h"

void 角色名牌::created() { each_frame(&角色名牌::更新); }

// The fighters are set up anew each round, before and during which anybody may look on.
void 角色名牌::更新()
{
    if (角色->当前角色.empty())
        return;
    const auto& 局 = *角色->斗技场总控调用;
    const auto& 记录 = 局.玩家全局信息存储;
    const bool 有玩家 = 角色->绑定玩家编号 >= 0 && 角色->绑定玩家编号 < 记录.size();
    const std::string 名称 = 有玩家 ? 记录[角色->绑定玩家编号].wjmc : "";
    // In the gamble peak, the player backs somebody, who may also be himself.
    自己标记.active =
        角色->绑定玩家编号 == 0 && !角色->当前数据是分身判定 && (局.擂台比赛模式 != 赌巅赛 || 名称 == 局.游戏本局玩家名称);
    if (角色->当前角色 == 当前角色 && 角色->绑定玩家编号 == 玩家编号 && 角色->当前数据是分身判定 == 是分身
        && 玩家名称.text == 名称)
        return;
    当前角色 = 角色->当前角色;
    玩家编号 = 角色->绑定玩家编号;
    是分身 = 角色->当前数据是分身判定;
    角色头像.sprite = 英雄头像(当前角色);
    玩家名称.text = 名称;

    // Jade is the player's own colour; a stranger in the same place has another.
    constexpr engine::Color 自己 = "#13C4A3", 旁人 = "#B269FF", 对手 = "#F23D6D";
    color = 角色->站台.color = 角色->_当前生命值表现.color = 玩家编号 == 0 && !是分身 ? 自己 : 角色->玩家几 == 1 ? 旁人 : 对手;
}

void 角色浮层::created() { each_frame(&角色浮层::跟随血量槽); }

// The stacks hang under the bars, and come and go with them.
void 角色浮层::跟随血量槽()
{
    const engine::Node& 血量槽 = 名牌.角色->_血量槽;
    for (auto* 层数 : {&_热度BUFF, &_中毒BUFF, &_护甲BUFF})
        层数->active = 血量槽.active && 血量槽.scale.y > 0;
}

角色浮层::角色浮层(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    _热度BUFF.当前流派名称 = "热火流";
    _中毒BUFF.当前流派名称 = "中毒流";
    _护甲BUFF.当前流派名称 = "护甲流";
}
