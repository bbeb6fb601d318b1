#pragma once
// The ox referee's greenhouse: the local player's cards stand on its plots and rise with the fertility that devices bring.

#include "cards/card.h"
#include "engine/engine.h"
#include "match/state.h"
#include "modes/device_offer.h"

class VKR_05_牛牛裁判专属玩法设计;
class VKR_卡牌名称及简介返回;
class VKR_发牌总控代码;
class VKR_角色属性总控;

inline constexpr int 耕地列数 = 8, 耕地行数 = 5;
inline constexpr int 耕地格子大小 = 80; // from one plot to the next
inline constexpr int 回收站位置 = 50;   // among the plots, as a place to drop on

// 0: it counts for nothing.
int 返回耕地卡牌等级(int 技能, int 肥力);

class VKR_05_牛牛单例控制 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_05_牛牛裁判专属玩法设计> 牛牛总调用返回;
    int 横排位置几 = 0, 竖排位置几 = 0; // column, row
    int 流派 = -1, 技能 = -1;           // the card on it, -1 none
    int 设备编号 = -1;                  // or the device
    int 当前土地额外提升 = 0;           // what the devices around add to its fertility
    int 当前卡牌激活价值 = 0;           // gold that the card's level is worth
    engine::Vec3 按下时位置;            // where it belongs

    engine::Node 控制失效显示判定{this, "控制失效显示判定"}; // dimmed while it counts for nothing
    engine::Image 显示图片{&控制失效显示判定, "显示图片"};
    engine::Parts<engine::Image, 3> 技能卡框{&控制失效显示判定, "技能卡框"}; // by rarity
    engine::Parts<engine::Image, 2> 流派底{&控制失效显示判定, "流派底"}, 流派图片{&控制失效显示判定, "流派图片"};
    engine::Node 星星{this, "星星"};
    engine::Parts<engine::Image, 3> 星星显示{&星星, "星星显示"};
    engine::Motion 星星显示动画{&星星, "星星显示动画"}, 浇灌表现{&控制失效显示判定, "浇灌表现"};
    engine::Image 不可用提示{this, "不可用提示"}, 点击状态显示关闭{this, "点击状态显示关闭"};
    engine::Text 显示等级{this, "显示等级"};

    void created() override;

    bool 是空地() const { return 流派 == -1 && 技能 == -1 && 设备编号 == -1; }
    void 设置自身内容(int 卡牌流派, int 卡牌技能, int 设备);
    void 更新特殊卡牌当前状态();
    void 土地非设备原地更新(int 正负);
    void 设备拖拽(int 正负, bool 强制);
    void 位置调整(int 正负, int 数值, int 上, int 右);
    bool 返回判断当前是否满足激活() const;
    // The cell under the plot while it is dragged; the row below the last is the recycle bin.
    int 返回当前横排位置() const;
    int 返回当前竖排位置() const;

private:
    void 延迟取消提示状态();
    void 显示卡牌等级(int 肥力);
    void 显示卡牌();
    void 显示设备();
    int 拖动目标() const;
    void 开始拖动();
    void 拖动(engine::Vec2 移动);
    void 结束拖动();
};

class VKR_05_回收站 : public engine::Node {
public:
    using Node::Node;

    engine::Image 动态边框{this, "动态边框"}, 拖入变色底部{this, "拖入变色底部"};
    engine::Node 回收图标{this, "回收图标"};
    engine::Motion 动态回收标志{&回收图标, "动态回收标志"};
    engine::Text 回收金额{this, "回收金额"};

    void created() override;

    static int 计算回收金额(int 技能, int 设备);
    void 拖入回收站动态显示(int 金额);
    void 玩家确认卖出();
    void 玩家放手确认动态效果();
};

// Beside the plots: the rules, or what stands on the plot that was pressed last.
class 耕地说明 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_卡牌名称及简介返回> 卡牌图鉴;
    VKR_05_牛牛设备卡 设备说明{this, "设备说明"};
    engine::Node 卡牌说明{this, "卡牌说明"};
    engine::Image 卡牌图片{&卡牌说明, "卡牌图片"};
    engine::Text 卡牌名称{&卡牌说明, "卡牌名称"}, 卡牌等级{&卡牌说明, "卡牌等级"}, 卡牌效果{&卡牌说明, "卡牌效果"};

    void 显示规则();
    void 显示地块(const VKR_05_牛牛单例控制& 地块);
};

class VKR_05_牛牛裁判专属玩法设计 : public engine::Node, public 耕地存档 {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_发牌总控代码> 玩家卡牌等级设定;
    engine::Link<VKR_卡牌名称及简介返回> 流派返回调用;
    engine::Link<engine::Node> 流派显示位置调整; // steps aside while the page is open

    int 当前移动位置几显示提示 = -1; // the plot under the pointer; 50 is the recycle bin

    engine::Button 展开按钮{this, "展开按钮", &VKR_05_牛牛裁判专属玩法设计::展开耕地页面};
    engine::Node 小红点提示{&展开按钮, "小红点提示"};
    耕地说明 玩法说明{this, "玩法说明"}; // over the cards on sale, while the page is open
    engine::Node 耕地页面{this, "耕地页面"};
    engine::Text 等待空地{&耕地页面, "等待空地"}; // how many cards find no plot
    engine::Button 关闭按钮{&耕地页面, "关闭按钮", this, &VKR_05_牛牛裁判专属玩法设计::关闭耕地页面};
    engine::Node 田地{&耕地页面, "田地"};
    engine::Parts<VKR_05_牛牛单例控制, 40> 所有耕地模块{&田地, "所有耕地模块"}; // column + 8 * row
    VKR_05_回收站 回收站调用{&田地, "回收站调用"};

    void created() override;
    void disabled() override;

    void 初始化牛数据();
    void 读档耕地内容();
    void 添加流派卡进大棚(卡牌字典 卡牌);
    void 添加耕地设备进大棚(int 设备);
    int 最高肥力(int 流派, int 技能); // of the plots that hold this card: the best one counts
    void 耕地调整更新玩家的卡牌等级(int 流派, int 技能, int 肥力);
    void 替换流派(int 原有流派, int 新流派); // its cards stay where they are
    void 展开耕地页面();
    void 关闭耕地页面();

    void 删除流派卡从大棚(int 位置几, 卡牌字典 卡牌);
    void 设置位置几为选择状态(int 目标, int 拖动技能, int 拖动设备);
    void 设置当前选择提示为空();
    void 设置位置几根几兑换(int 从, int 到);
    void 拖入回收站(int 流派, int 技能, int 设备, int 位置几);

private:
    static constexpr float 页面移动距离 = 1700;
    bool 已展开 = false;
    void 移动流派显示(engine::Vec2 距离); // from its home
    void 立即关闭();
    void 战斗时收起();
    void 记录(int 位置几, int 流派, int 技能, int 设备);
    bool 放入空地(int 流派, int 技能, int 设备);
    void 重新判定营养设备();
    void 重算肥力();
    void 延迟更新等级();
    void 补充空地();
    void 显示等待空地();
    void 提示没有空地();
};
