#pragma once

#include "engine/widgets.h"

class VKR_装备名称简介图片调用;
class VKR_角色属性总控;

// One relic's rates among all players.
class VKR_遗物排行单列代码 : public engine::Node {
public:
    using Node::Node;

    engine::Text 吃鸡率提示{this, "吃鸡率提示"};
    engine::Text 前四率提示{this, "前四率提示"};
    engine::Text 吃鸡率text{this, "吃鸡率text"};
    engine::Text 前四率text{this, "前四率text"};
    engine::Text 遗物名称{this, "遗物名称"};
    engine::Image 遗物图片{this, "遗物图片"};
    engine::Node 使用过提示{this, "使用过提示"};
    engine::Link<VKR_角色属性总控> 总督调用;
    int 当前是阶级几 = 0;
    int 遗物代号 = 0;
    bool 判定当前玩家使用过 = false;

    void 设置排行内容遗物(int 阶级几, int 编号几, VKR_装备名称简介图片调用& 遗物调取, int 吃鸡次数, int 前四次数, int 总次数);
    void 点击了自己();
};

// How the relics of one stage fare among all players.
class VKR_遗物排行代码控制 : public engine::Node {
public:
    using Node::Node;

    engine::Text 当前显示内容提示{this, "当前显示内容提示"};
    int 状态判定 = 0; // 0 all, 1 used, 2 not used
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    engine::Node 创建位置{this, "创建位置"};
    engine::Array<VKR_遗物排行单列代码*, 36> 创建预制体;
    int 当前是阶级几 = 0;
    engine::Node 阶级遮挡{this, "阶级遮挡"};
    engine::Parts<engine::Text, 3> 阶级几text{this, "阶级几text"};
    engine::Text 遗物数量text{this, "遗物数量text"};
    int 判断是否收到服务器信息 = 0; // 0 not asked, 1 asked, 2 received
    engine::Array<int, 120> 遗物排名信息数据1, 遗物排名信息数据2, 遗物排名信息数据3;

    void 初始设置遗物(int 阶级几);
    void 服务器信息返回_遗物排名(const engine::List<int>& 遗物排名数据);
    void 点击遗物显示状态();
};

// One equipment's rates among all players.
class VKR_装备排行单例代码 : public engine::Node {
public:
    using Node::Node;

    bool 判定当前玩家使用过 = false;
    engine::Node 使用过提示{this, "使用过提示"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Text 吃鸡率text{this, "吃鸡率text"};
    engine::Text 吃鸡率提示{this, "吃鸡率提示"};
    engine::Text 前四率text{this, "前四率text"};
    engine::Text 前四率提示{this, "前四率提示"};
    engine::Text 装备名称{this, "装备名称"};
    engine::Image 装备图片{this, "装备图片"};
    int 当前是阶级几 = 0;
    int 装备代号 = 0;
    engine::Node 高级装备显示装饰{this, "高级装备显示装饰"};
    engine::Node 传奇装备显示装饰{this, "传奇装备显示装饰"};

    void 设置排行内容装备(int 阶级几, int 编号几, VKR_装备名称简介图片调用& 装备调取, int 吃鸡次数, int 前四次数, int 总次数);
    void 点击了自己();
};

// How the equipment of one tier fares among all players.
class VKR_装备排行代码控制 : public engine::Node {
public:
    using Node::Node;

    engine::Text 当前显示内容提示{this, "当前显示内容提示"};
    int 状态判定 = 0; // 0 all, 1 used, 2 not used
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备调用依据;
    engine::Node 创建位置{this, "创建位置"};
    engine::Array<VKR_装备排行单例代码*, 36> 创建预制体;
    int 当前是阶级几 = 0;
    engine::Node 阶级遮挡{this, "阶级遮挡"};
    engine::Parts<engine::Text, 3> 阶级几text{this, "阶级几text"};
    engine::Text 装备数量text{this, "装备数量text"};
    int 判断是否收到服务器信息 = 0; // 0 not asked, 1 asked, 2 received
    engine::Array<int, 120> 装备排名信息数据1, 装备排名信息数据2, 装备排名信息数据3;

    void 初始设置装备(int 阶级几);
    void 初始设置流派显示button();
    void 服务器信息返回_装备排名(const engine::List<int>& 装备排名数据);
    void 点击遗物显示状态();
};
