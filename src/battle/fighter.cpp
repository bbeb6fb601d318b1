#include "battle/fighter.h"

VKR_战斗UI控制角色::VKR_战斗UI控制角色(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (int i = 0; i < 宠物.size(); ++i) {
        宠物[i].绑定玩家 = *this;
        宠物[i].当前是宠物几攻击 = i + 1;
    }
    机械枪属性调用.绑定角色信息 = *this;
    金币流特效显示调用.绑定角色 = *this;
    特殊BUFF显示调用.角色绑定调用 = *this;
    特殊BUFF显示调用自身提升.角色绑定调用 = *this;
}
