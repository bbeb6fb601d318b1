#pragma once
// Item tiles of the codex and the results page.

#include "attributes/school_badge.h"

class VKR_装备名称简介图片调用;
class VKR_角色属性总控;

class VKR_图鉴_装备展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    int 当前是阶级几 = 0;
    int 装备代号 = 0;

    engine::Node 高级装备装饰{this, "高级装备装饰"};
    engine::Node 传奇装备装饰{this, "传奇装备装饰"};
    engine::Image 装备图片{this, "装备图片"};
    engine::Text 装备名称{this, "装备名称"};
    VKR_流派设置通用 流派设置{this, "流派设置"};

    // The codex sets its cells in rows of twelve; the results page places them itself.
    void 设置装备显示(int 阶级几, int 代号, bool 是统计结算);
    void 点击了自己();
    void created() override;
};

class VKR_图鉴_遗物展示 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    int 当前是阶级几 = 0;
    int 遗物代号 = 0; // -1: shows a mouse item
    int 鼠鼠代号 = 0;

    engine::Image 遗物图片{this, "遗物图片"};
    engine::Text 遗物名称{this, "遗物名称"};

    void 设置遗物显示(int 阶级几, int 代号, bool 是统计结算);
    void 设置鼠鼠模式遗物显示(int 阶级几, int 代号);
    void 点击了自己();
    void created() override;
};
