#pragma once
// All equipment, relics and mouse items: names and texts in the language of the moment, pictures and schools.
// Tier and stage run from 1 to 3. An item's code is its index in the lists.

#include "engine/node.h"

namespace engine {
struct Sprite;
}

// What a page shows of one item, whatever its kind.
struct 物品说明 {
    const engine::Sprite* 图片;
    std::string 名称, 简介;
    engine::Array<std::string, 3> 属性 = {}; // only equipment has any
};

class VKR_装备名称简介图片调用 : public engine::Node {
public:
    using Node::Node;

    using 文本 = engine::List<std::string>;
    using 图片 = engine::List<const engine::Sprite*>;

    文本 初级装备名称, 高级装备名称, 传说装备名称;
    文本 初级装备介绍, 高级装备介绍, 传说装备介绍;
    图片 初级装备图片, 高级装备图片, 传说装备图片;
    engine::List<int> 初级装备流派, 高级装备流派, 传说装备流派; // -1: no school
    // Stat lines; empty where the piece has none.
    文本 初级装备01属性, 高级装备01属性, 传说装备01属性;
    文本 初级装备02属性, 高级装备02属性, 传说装备02属性;
    文本 初级装备03属性, 高级装备03属性, 传说装备03属性;

    // A relic that comes again at a later stage has the same name there: relics are told apart by name.
    文本 一阶遗物名称, 二阶遗物名称, 三阶遗物名称;
    文本 一阶遗物介绍, 二阶遗物介绍, 三阶遗物介绍;
    图片 一阶遗物图片, 二阶遗物图片, 三阶遗物图片;

    // Mouse items are named alike in both languages.
    文本 阶段一鼠鼠, 阶段二鼠鼠, 阶段三鼠鼠;
    文本 阶段一鼠鼠介绍, 阶段二鼠鼠介绍, 阶段三鼠鼠介绍;
    图片 阶段一鼠鼠图片, 阶段二鼠鼠图片, 阶段三鼠鼠图片;

    void 初始化装备遗物名称(); // again after a change of language

    int 装备数量(int 装等) const;
    int 遗物数量(int 阶段) const;
    const engine::Sprite* 装备图片返回(int 装等, int 装备代号) const;
    std::string 返回装备名称(int 装等, int 装备代号) const;
    std::string 返回装备简介(int 装等, int 装备代号) const;
    engine::Array<std::string, 3> 返回装备属性(int 装等, int 装备代号) const;
    int 返回装备流派(int 装等, int 装备代号) const;
    const engine::Sprite* 遗物图片返回(int 阶段, int 遗物代号) const;
    std::string 返回遗物名称(int 阶段, int 遗物代号) const; // "" for -1
    std::string 返回遗物简介(int 阶段, int 遗物代号) const;
    const engine::Sprite* 鼠鼠图片返回(int 阶段, int 鼠鼠代号) const;
    std::string 返回鼠鼠名称(int 阶段, int 鼠鼠代号) const; // "" for -1
    std::string 鼠鼠显示名称(int 阶段, int 鼠鼠代号) const; // in English its English name stands in a line before it
    std::string 返回鼠鼠简介(int 阶段, int 鼠鼠代号) const;
    物品说明 返回物品(const std::string& 类型, int 阶段, int 代号) const; // "装备", "遗物" or "鼠鼠"

    void created() override;
};
