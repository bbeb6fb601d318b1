#pragma once
// Greenhouse devices: at the end of a round the player takes one of three.

#include "engine/engine.h"

class VKR_05_牛牛裁判专属玩法设计;
class VKR_05_牛牛设备总控;
class VKR_角色属性总控;

struct VKR_05_返回牛牛设备有关信息 {
    static std::string 返回设备名称(int 设备); // empty for a number without a device
};

// One cell of the small map that shows what a device does around it.
class VKR_05_牛牛设备卡单例 : public engine::Node {
public:
    using Node::Node;

    engine::Image 设备增减显示效果提示{this, "设备增减显示效果提示"}, 设备图片{this, "设备图片"};
    engine::Text 地块增减数字{this, "地块增减数字"};
};

class VKR_05_牛牛设备卡 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_05_牛牛设备总控> 牛牛卡的总控调用;
    engine::Link<VKR_05_牛牛裁判专属玩法设计> 耕地调用;
    int 当前是设备几 = 0;

    engine::Image 设备图片{this, "设备图片"};
    engine::Parts<engine::Image, 3> 设备星级{this, "设备星级"};
    engine::Text 设备名称{this, "设备名称"};
    engine::Image 横向全特殊地块{this, "横向全特殊地块"}, 竖向全特殊地块{this, "竖向全特殊地块"};
    engine::Parts<VKR_05_牛牛设备卡单例, 15> 耕地显示单例控制{this, "耕地显示单例控制"}; // three rows of five
    engine::Node 随处可用{this, "随处可用"};                                             // lies under the condition
    engine::Node 激活条件显示关闭{this, "激活条件显示关闭"};
    engine::Text 激活需要内容{&激活条件显示关闭, "激活需要内容"};

    void created() override;

    void 设置设备信息(int 设备);
    void 设计显示状态(int 设备);
    void 点击卡自身();

private:
    void 显示设备影响(int 设备, int 设备格);
    void 显示整排影响(int 设备格, bool 含整列);
};

class VKR_05_牛牛设备总控 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<engine::Node> 显示关闭卡牌页面; // hidden while an offer waits

    engine::Node 设备页面{this, "设备页面"};
    engine::Parts<VKR_05_牛牛设备卡, 3> 设备卡牌调用{&设备页面, "设备卡牌调用"};
    engine::Button 稍后按钮{&设备页面, "稍后按钮", this, &VKR_05_牛牛设备总控::点击稍后};
    engine::Button 查看按钮{this, "查看按钮", &VKR_05_牛牛设备总控::展开设备页面}; // an offer that is put off waits behind it

    void created() override;

    engine::Array<int, 3> 点击随机显示卡牌(int 阶级, bool 立即显示);
    void 读档设置随机卡(const engine::Array<int, 3>& 设备);
    void 玩家点击购买完成();

private:
    void 展开设备页面();
    void 收起设备页面();
    void 点击稍后();
    void 跟随对局();

    bool 商人在场() const { return !takes_input; } // a merchant hides all of this while he stays
    bool 等商人离开 = false;
};
