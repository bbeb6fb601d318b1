#include "hud/fighter_overlay.h"

角色浮层::角色浮层(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    _热度BUFF.当前流派名称 = "热火流";
    _中毒BUFF.当前流派名称 = "中毒流";
    _护甲BUFF.当前流派名称 = "护甲流";
}
