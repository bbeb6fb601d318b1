#pragma once
// The demon-king board: four heroes walk from its corners to the king in the middle, over tiles that the player rearranges.

#include "engine/engine.h"

class MW_总督调用;
class MW_魔王玩法总代码控制调用;
class VKR_角色属性总控;
struct 角色信息;

enum class 地块状态 { 隔墙, 基础, 出发位置, 即将行动, 不可使用, 可使用, 移动目标 };

class MW_一块地 : public engine::Node {
public:
    using Node::Node;

    engine::Link<MW_魔王玩法总代码控制调用> 外部调用; // none on a wall
    int 该地块专属编号是 = 0;
    地块状态 当前地块是状态几 = 地块状态::隔墙;
    // Its place: whose path, which row of it, which tile of that row. -1: none.
    int 当前地块是方向几 = -1, 当前是己方当前排第几个 = -1, 当前是第几排第几张 = 0;
    bool 当前是隔墙 = false, 背面 = false;
    int 地块流派 = -1;                           // front
    int 当前特殊地块编号 = -1, 当前道具等级 = 0; // back: the item, -1 none
    bool 当前是否显示内容 = false, 当前激活 = false;

    engine::Motion 动画{this, "动画"};
    engine::Node 位置落下抬起{this, "位置落下抬起"};
    engine::Node 整体变化{&位置落下抬起, "整体变化"};
    engine::Image 边框{&整体变化, "边框"}, 阻挡装饰{&整体变化, "阻挡装饰"}, 显示内容{&整体变化, "显示内容"};
    engine::Parts<engine::Image, 3> 陷阱等级图片{&整体变化, "陷阱等级图片"};
    engine::Image 显示激活状态{&整体变化, "显示激活状态"};
    engine::Motion 激活动画{&显示激活状态, "激活动画"};
    engine::Text 设置当前地块现实状态测试{&整体变化, "设置当前地块现实状态测试"};

    void created() override;

    void 设置地块显示内容(MW_魔王玩法总代码控制调用& 倒入调用);
    void 设置地块的状态(地块状态 状态);
    void 翻转地块();
    void 设置背面道具内容变化(int 地块类型, int 等级);
    void 更新当前地块的道具情况(int 等级, int 内容编号); // without showing it
    void 与对方交换演示(int 流派, int 特殊地块编号, int 道具等级);
    void 地块刷新自己演示();
    void 清空选中提示();
    void 设置地台动态表现();
    void 点击自身();

private:
    struct 状态外观;
    void 设置为阻挡装饰();
    void 设置成基础地块显示();
    void 设置为角色自身出发位置();
    void 设置为即将行动地块();
    void 设置为不可使用地块();
    void 设置为可使用地块一排未使用的();
    void 移动目标位置();
    void 进入状态(地块状态 状态, const 状态外观& 外观);
    engine::Tween 升降平台(float 深度, double 时间);
    void 显示当前图片();
    void 翻面();
    const engine::Sprite* 返回道具图片() const;
    void 设置陷阱等级显示(int 等级);
    void 更新正面();
    void 更新背面();
};

// A walking hero, or the king.
class MW_角色信息 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    static constexpr float 棋盘倾角 = 30; // in the normal view
    bool 当前是正常视角 = false;
    int 当前是第几个玩家 = 0; // whose cards it shows
    const 角色信息* 导入信息 = nullptr;

    engine::Motion 动画{this, "动画"};
    engine::Node 显示角色{this, "显示角色"}, 显示简化版{this, "显示简化版"};
    engine::Skeleton 影子{&显示角色, "影子"}, 角色{&显示角色, "角色"};
    engine::Image 角色小图显示{&显示简化版, "角色小图显示"};
    engine::Node 血条位置调整{this, "血条位置调整"};
    engine::Node 头顶{this, "头顶"};
    engine::Node 获得提升效果{&头顶, "获得提升效果"};
    engine::Image 获得卡牌图片{&获得提升效果, "获得卡牌图片"};
    engine::Parts<engine::Image, 2> 流派底{&获得提升效果, "流派底"}, 流派{&获得提升效果, "流派"};
    engine::Node 内容对话{&头顶, "内容对话"};
    engine::Motion 对话动画{&内容对话, "对话动画"};
    engine::Text 文字内容{&内容对话, "文字内容"};
    engine::Image 表情图{&内容对话, "表情图"};
    engine::Particles 特效播放{this, "特效播放"};

    void created() override;

    void 初始化角色();
    void 初始化魔王();
    void 魔王震荡();
    void 角色移动结束();
    void 获得能力提升(int 该地块流派);
    void 角色说话();
    void 切换简化版显示();
    void 切换正常显示();

private:
    void 播放(std::string_view 动作, bool 循环, float 速度);
    void 切换视角(bool 正常);
    engine::Routine 能力提升结束();
    engine::Routine 动画结束();
    engine::Routine 聊天窗口结束();
};

class MW_魔王玩法总代码控制调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<MW_总督调用> 小督调用;
    engine::Link<VKR_角色属性总控> 总督调用;

    static constexpr int 长度 = 9, 宽度 = 9;
    float 方块大小 = 105;
    float 飞行时间 = 0.1f, randomOffsetStrength = 0.5f; // of a thrown item
    engine::Array<engine::Array<int, 5>, 4> 移动方块;   // the four routes: a tile of each path row
    int 当前回合数 = 0;                                 // 0 to 6
    int 当前可以激活次数 = 2;
    int 第一个选中编号 = -1, 第二个选中编号 = -1;
    bool 当前轮是否使用了特殊能力 = false, 角度倾斜 = false;

    engine::Node 战斗棋盘{this, "战斗棋盘"};
    engine::Node 创建位置{&战斗棋盘, "创建位置"};
    engine::List<MW_一块地*> 魔王棋盘数量;                                 // by tile number
    engine::Parts<MW_角色信息, 5> 角色控制调整{&战斗棋盘, "角色控制调整"}; // the king, then the four heroes
    engine::Node 起始坐标点{&战斗棋盘, "起始坐标点"};
    engine::Image 步数条{this, "步数条"};
    engine::Text 步数{this, "步数"};
    engine::Node 指引{this, "指引"}; // its state says what to do next
    engine::Button 前进按钮{this, "前进按钮", &MW_魔王玩法总代码控制调用::前进一回合},
        后退按钮{this, "后退按钮", &MW_魔王玩法总代码控制调用::后退一回合},
        翻转按钮{this, "翻转按钮", &MW_魔王玩法总代码控制调用::点击翻转},
        转化按钮变化{this, "转化按钮变化", &MW_魔王玩法总代码控制调用::点击确认交换},
        倾斜按钮{this, "倾斜按钮", &MW_魔王玩法总代码控制调用::点击倾斜角度};

    void created() override;
    void enabled() override;
    void started() override;

    void 前进一回合();
    void 后退一回合();
    void 点击翻转();
    void 点击确认交换();
    void 点击倾斜角度();
    void 释放几个道具(int 数量, int 道具编号, int 道具等级);
    void 标记地块(MW_一块地& 地块);
    int 返回当前剩余空地块() const;
    int 发送道具到空地块(int 确定投掷地块) const;                            // the number of that empty tile, or -1
    static engine::List<int> 获取随机数字(int 最小, int 最大, int 几个数字); // all different

private:
    engine::Routine 开局();
    void 初始化棋盘();
    void 抽取路线();
    void 创建地块(int 行, int 列);
    void 移动角色(int 第几个, const MW_一块地& 地块);
    void 更新行动回合数(int 当前行动回合);
    void 清空选中();
    engine::List<int> 返回空地块() const;
    void 显示步数();
    void 更新指引();
    engine::Routine 抛物线运动协程(int 地块编号, int 道具编号, int 道具等级);
};
