#pragma once
// Developers write heroes' numbers into a workbook of their own (setting "statistics-workbook"). A failure is theirs to see.

#include "engine/node.h"

// Tries whether the workbook can be read and written.
class 读写Excel数据 : public engine::Node {
public:
    using Node::Node;

    void 读取();
    void 写入();
};

// One hero's numbers, written as a row.
class 英雄绑定脚本 : public engine::Node {
public:
    using Node::Node;

    int 表格行数 = 0; // from 1
    float 物理暴击 = 0, 法术暴击 = 0, 闪避 = 0, 物理吸血 = 0, 法术吸血 = 0, 格挡 = 0, 反伤 = 0, 物理减伤 = 0, 魔法减伤 = 0;
    float 移速 = 0, 仇恨值系数 = 0, 每秒消耗仇恨值 = 0;
    // By skill, 1 to 3.
    engine::Array<float, 4> 技能几伤害, 技能几每级提升伤, 技能几初始技能CD, 技能几每级减少CD;
    engine::Array<std::string, 4> 技能几释放逻辑, 技能几名称;

    void 写入表格() { 表格行数 = 1; }
    void 写入Excel(const std::string& 名字);
};
