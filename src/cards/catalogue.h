#pragma once
// Names, pictures and descriptions of all cards and schools, in the language of the moment.

#include "cards/card.h"
#include "engine/node.h"

class VKR_角色属性总控;
namespace engine {
struct Sprite;
}

class VKR_卡牌名称及简介返回 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    int 设置每种流派技能总数 = 0; // 23 once the names are built

    void 初始化卡牌名称();
    // A pair card may be asked for in either order.
    std::string _返回名称(int 流派几, int 技能代号) const;
    std::string 返回彩色名称(卡牌字典 卡牌) const; // in the colour of its rarity, for toasts
    const engine::Sprite* _返回技能图片(int 流派几, int 技能代号) const;
    std::string _返回流派名称(int 流派几) const; // 16 is the all-round label

    // What the card does at a level; -1 names the values of all levels.
    std::string _返回技能介绍(int 流派几, int 技能代号, int 等级) const;

    std::string 返回流派整体内容(int 当前流派代号, int 阶段几) const;
    std::string 返回图鉴流派提示词(int 流派编号) const;
    std::string 返回图鉴第二提示词(int 流派编号) const;

    void created() override;

private:
    // By column; a pair card stands under both of its schools.
    using 一派名称 = engine::Array<std::string, 23>;
    一派名称 攻击流技能名称, 恢复流技能名称, 中毒流技能名称, 生命流技能名称, 大招流技能名称, 召唤流技能名称, 暴击流技能名称,
        闪避流技能名称, 冷霜流技能名称, 热火流技能名称, 破甲流技能名称, 护甲流技能名称, 金币流技能名称, 控制流技能名称,
        零件流技能名称, 机械流技能名称;
    const engine::Array<一派名称*, 16> 名称{{&攻击流技能名称, &恢复流技能名称, &中毒流技能名称, &生命流技能名称, &大招流技能名称,
        &召唤流技能名称, &暴击流技能名称, &闪避流技能名称, &冷霜流技能名称, &热火流技能名称, &破甲流技能名称, &护甲流技能名称,
        &金币流技能名称, &控制流技能名称, &零件流技能名称, &机械流技能名称}};
};
