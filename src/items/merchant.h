#pragma once
// The merchant who visits the player's base between fights and gives one of three items, or grants a wish.

#include "attributes/school_badge.h"
#include "engine/effects.h"
#include "items/relics.h"
#include "match/state.h"

class VKR_装备名称简介图片调用;
class VKR_角色属性总控;
class VKR_遗物_祝福_替换通用代码;
struct 商人种类;

// One of the three items on offer.
class VKR_04_装备or遗迹button : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_装备名称简介图片调用> 图片装备调用;
    engine::Link<VKR_角色属性总控> 总督部署调用;
    int 当前装备等级 = 0; // tier or stage
    int 当前装备代号 = 0;

    engine::Image 后装饰{this, "后装饰"};
    engine::Image 遗物外框{this, "遗物外框"};
    engine::Image 装备图片{this, "装备图片"};
    engine::Image 遗物图片{this, "遗物图片"};
    engine::Text 装备or遗迹名称{this, "装备or遗迹名称"};
    engine::Text 装备or遗迹品级{this, "装备or遗迹品级"};
    engine::Text 使用次数{this, "使用次数"};
    VKR_流派设置通用 装备适应流派{this, "装备适应流派"};
    engine::Node 遗物标志{this, "遗物标志"}, 选中标志{this, "选中标志"};

    void 设置装备(int 装备等级, int 装备代号);
    void 设置遗物(int 遗物阶段, int 遗物代号);
    void 设置鼠鼠(int 鼠鼠阶段, int 鼠鼠代号);
    void 选中(bool 是选中);

private:
    void 显示为遗物(int 阶段, int 代号, int 一阶词语);
};

// A stat line of the chosen item.
class 装备属性栏 : public engine::Image {
public:
    using Image::Image;
    engine::Text 装备属性内容{this, "装备属性内容"};
};

class VKR_04_装备or遗迹商人控制 : public engine::Node, public 来访状态 {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督部署调用;
    engine::Link<VKR_装备名称简介图片调用> 装备遗数据调用;
    engine::Link<VKR_遗物_祝福_替换通用代码> 祈愿选择调用;
    engine::Link<engine::Node> 卡牌位置隐藏;
    engine::Link<engine::Node> 准备好了隐藏, 牛牛设备显示隐藏, 终点坐标位置; // at the base: ready button, ox devices, the hero

    engine::List<int> 位置编号; // the three codes on offer
    int 当前点击位置几 = -1;
    int 当前选择装备or遗物编号 = -1;
    bool 离开判断 = false;
    engine::List<std::string> 离场用语, 点击商人用语, 不耐烦恢复用语;

    engine::Node 商人单位显示关闭{this, "商人单位显示关闭"}; // the figure and what it says
    engine::Image 商人影子图片{&商人单位显示关闭, "商人影子图片"};
    engine::Image 商人图片{&商人单位显示关闭, "商人图片"};
    engine::Motion 商人动效{&商人图片, "商人动效"};
    engine::Node 商人对话框{&商人单位显示关闭, "商人对话框"};
    engine::Text 商人对话内容{&商人对话框, "商人对话内容"};
    engine::Node 提示开启{&商人单位显示关闭, "提示开启"};
    engine::Motion 指针开启动态提示{&提示开启, "指针开启动态提示"};
    engine::Particles 入场光线特效{this, "入场光线特效"};
    engine::Particles 召唤出现特效{this, "召唤出现特效"};

    engine::Node 摊位{this, "摊位"}; // stands in the shop's place for the whole visit
    engine::Text 商人名称{&摊位, "商人名称"};
    engine::Text 贩卖部位text{&摊位, "贩卖部位text"};
    engine::Node 祈愿面板{&摊位, "祈愿面板"}; // a press on any of it is one on the tree
    engine::Parts<engine::Node, 2> 祈愿介绍{&祈愿面板, "祈愿介绍"};
    engine::Node 祈愿按钮{&祈愿面板, "祈愿按钮"};
    engine::Node 商店面板{&摊位, "商店面板"};
    engine::Parts<VKR_04_装备or遗迹button, 3> 装备遗迹单项控制{&商店面板, "装备遗迹单项控制"};
    engine::Text 点击展开详情tps{&商店面板, "点击展开详情tps"};
    engine::Node 刷新按钮{&商店面板, "刷新按钮"};
    engine::Image 刷新提示显示关闭图片{&刷新按钮, "刷新提示显示关闭图片"}; // the dipper item that pays a refresh
    engine::Text 刷新数字{&刷新提示显示关闭图片, "刷新数字"};
    engine::Text 刷新内容显示{&刷新按钮, "刷新内容显示"};
    engine::Node 确定模块显示关闭{&商店面板, "确定模块显示关闭"}; // details of the chosen item
    engine::Image 确定装备or遗迹框框{&确定模块显示关闭, "确定装备or遗迹框框"};
    engine::Motion 框框动效{&确定装备or遗迹框框, "框框动效"};
    engine::Image 确定装备or遗迹图片{&确定模块显示关闭, "确定装备or遗迹图片"};
    engine::Text 详情text{&确定模块显示关闭, "详情text"};
    engine::Text 装备or遗迹详细介绍{&确定模块显示关闭, "装备or遗迹详细介绍"};
    engine::Parts<装备属性栏, 3> 装备属性位置控制{&确定模块显示关闭, "装备属性位置控制"};
    engine::Node 确认按钮{&确定模块显示关闭, "确认按钮"};
    engine::Text 确认text{&确认按钮, "确认text"};
    engine::Node 扔出位置{this, "扔出位置"};
    engine::Image 装备扔给玩家{&扔出位置, "装备扔给玩家"}; // the item on its way to the hero

    // Opens a visit; a resumed one has the same offers as before.
    void 初始商人设置(const std::string& 商人类型, int 等级, bool 是读档);
    void 设置为祝福商人();
    void 重置商场内容(bool 是点击刷新次数);
    void 点击商人();
    void 装备位置几(int 位置几);
    void 点击确认获得装备();
    void 确定获得祝福效果(); // the wish was made
    void 取消来访();         // one that the last match left unfinished
    void 显示来访();         // the one that waits, if any

    void created() override;

private:
    void 初始化商人对话内容();
    void 设置读档物品();
    void 设置支援角色基础设置();
    void 更新当前刷新状态();
    void 商人发送文字(const std::string& 发送内容);
    void 装备扔过去曲线();
    void 抽取三件();
    void 抽取鼠鼠();
    void 成就带来遗物(int 成就编号, int 位置几, 遗物 目标);
    engine::List<int> 返回三组不同数据() const;
    bool 可以提供装备(int 代号) const;
    bool 可以提供遗物(int 代号) const;
    void 展示三件();
    void 支付刷新();
    int 刷新价格() const;
    const 商人种类& 种类() const;
    bool 来的是(const 商人种类& 商人) const { return &种类() == &商人; }
    int& 免费刷新次数();
    int& 道具刷新次数();
    void 清除选择();
    void 显示属性(const engine::Array<std::string, 3>& 属性);
    engine::Routine 延迟进场();
    engine::Routine 商人离开();
    engine::Routine 延迟展示卡牌();
};

// One hero gets neither equipment nor relics.
inline bool 有商人来访(const std::string& 角色名称) { return 角色名称 != "克苏鲁之眼"; }
