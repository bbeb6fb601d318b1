#include "hud/fighter_overlay.h"
#include "battle/fighter.h"
#include "engine/resources.h"
#include "match/controller.h"

void 角色名牌::created() { each_frame(&角色名牌::更新); }

// The fighters are set up anew each round, before and during which anybody may look on.
void 角色名牌::更新()
{
    if (角色->当前角色 == 当前角色 && 角色->绑定玩家编号 == 玩家编号)
        return;
    当前角色 = 角色->当前角色;
    玩家编号 = 角色->绑定玩家编号;
    角色头像.sprite = engine::load<engine::Sprite>("角色头像/" + 当前角色);
    const auto& 记录 = 角色->斗技场总控调用->玩家全局信息存储;
    玩家名称.text = 玩家编号 >= 0 && 玩家编号 < 记录.size() ? 记录[玩家编号].wjmc : "";
}

角色浮层::角色浮层(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    _热度BUFF.当前流派名称 = "热火流";
    _中毒BUFF.当前流派名称 = "中毒流";
    _护甲BUFF.当前流派名称 = "护甲流";
}
