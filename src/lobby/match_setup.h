#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_匹配模式总控;
class VKR_登录页面操控;
class VKR_角色属性总控;

// One thing that a match can be locked to.
class VKR_00_匹配模式锁定内容 : public engine::Node {
public:
    VKR_00_匹配模式锁定内容(engine::Node* parent, std::string name);

    engine::Image 显示图片{this, "显示图片"};
    engine::Text 名称{this, "名称"};
    int 位置几 = 0;
    int 类型几判定 = 0; // 0 school, 1 hero, 2 referee, 3 difficulty
    const engine::Sprite* 存储图片 = nullptr;
    engine::Link<VKR_00_匹配模式总控> 匹配模式控制调用;
    std::string 编号具体内容;

    void 设置内容(int 类型几, VKR_00_匹配模式总控& 总控传递, const std::string& 编号内容);
    void 点击了自身();
};

// A match without points: the player may choose school, hero, referee and difficulty.
class VKR_00_匹配模式总控 : public engine::Node {
public:
    VKR_00_匹配模式总控(engine::Node* parent, std::string name);
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_登录页面操控> 开始页面;
    engine::Link<engine::Node> 常规导航;

    engine::Text 匹配模式设置{this, "匹配模式设置"};
    engine::Parts<engine::Image, 4> 锁定类型图片{this, "锁定类型图片"}; // school, hero, referee, difficulty
    engine::Parts<engine::Text, 4> 四个选项排头{锁定类型图片, "四个选项排头"};
    engine::Parts<engine::Text, 4> 锁定类型名称{锁定类型图片, "锁定类型名称"};
    engine::Node 战斗按钮{this, "点击匹配模式开始了"};
    engine::Text 战斗text{&战斗按钮, "战斗text"};
    engine::Button 关闭按钮{this, "点击X关闭匹配模式", &VKR_00_匹配模式总控::点击X关闭匹配模式};
    engine::Node 显示锁定内容{this, "显示锁定内容"};
    engine::Text 请选择{&显示锁定内容, "请选择"};
    engine::Parts<VKR_00_匹配模式锁定内容, 28> 显示内容数量{&显示锁定内容, "显示内容数量"};
    engine::Button 返回按钮{&显示锁定内容, "点击X返回", this, &VKR_00_匹配模式总控::点击X返回};
    const engine::Sprite* 问号通用 = nullptr;

    void 初始化();
    void 点击匹配模式开始了();
    void 点击X关闭匹配模式();
    void 点击X返回();
    std::string 选项名称(int 类型几, int 位置几) const;
    void 点击了锁定位置几(int 位置几);
    void 点击了选择目标(int 类型几, const std::string& 名称, const engine::Sprite* 传递图片, int 位置几);

private:
    engine::Array<int, 3> 道具的锁定; // what the dipper items had locked for the next ranked match
};
