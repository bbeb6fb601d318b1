#pragma once
// The popup that explains one item and takes votes on its strength.

#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_装备名称简介图片调用;
class VKR_角色属性总控;

// A row of text on a plate of its own.
class 装备内容栏 : public engine::Image {
public:
    using Image::Image;
    engine::Text 内容{this, "内容"};
};

class VKR_05_装备遗迹单独显示栏 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_装备名称简介图片调用> 装备遗物内容调用;

    engine::Node 上部{this, "上部"}, 下部{this, "下部"}; // at the plate's upper and lower edge
    engine::Image 装备or遗物图片{&上部, "装备or遗物图片"};
    engine::Text 装备or遗物名称{&上部, "装备or遗物名称"};
    engine::Parts<装备内容栏, 4> 底子{&上部, "底子"}; // description, then stat lines
    engine::Text 建议次数{&下部, "建议次数"};
    engine::Node 太强按钮{&下部, "太强按钮"}, 太弱按钮{&下部, "太弱按钮"}, 关闭按钮{this, "关闭按钮"};
    engine::Motion 展开动效{this, "展开动效"};

    int 传递类型 = 0; // votes: 1 equipment, 2 relic; 0 a mouse item, which has none
    int 传递编号 = 0; // votes: 40 for each tier or stage above the first, plus the code

    // 类型 is "装备", "遗物" or "鼠鼠"; width 0 is the usual one.
    void 点击设置装备或遗物内容(const std::string& 类型, int 阶段几, int 代号, const std::string& 额外信息, int 宽度调整);
    void 点击提交建议(int 建议编号); // 0 too strong, 1 too weak

    void created() override;

private:
    void 添加一栏(const std::string& 内容);
    void 排列();
};
