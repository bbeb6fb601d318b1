#pragma once

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"

class VKR_00_巅峰之旅;
class VKR_00_排位激励;
class VKR_UI提示模块控制;
class VKR_角色属性总控;

// Marks on the road what opens at these points.
class VKR_00_主页面解锁功能通用 : public engine::Node {
public:
    using Node::Node;

    int 当前解锁积分数字 = 0;
    engine::Node 画布隐藏{this, "画布隐藏"};
    engine::Node 已激活判定{this, "已激活判定"};
    engine::Text 已解锁{this, "已解锁"};

    void 设置自身状态(int 玩家积分);
};

// One reward on the road.
class VKR_00_旅程奖励解锁内容 : public engine::Node {
public:
    using Node::Node;

    engine::Node 获取状态{this, "获取状态"};
    engine::Image 解锁内容图片{&获取状态, "解锁内容图片"};
    engine::Text 解锁内容text{&获取状态, "解锁内容text"};
    engine::Node 已获得判定{this, "已获得判定"};

    void 设置初始化奖励内容(int 编号, int 数量);
    void 设置为靠近奖励状态();
    void 设置解锁内容显示状态(bool 已获得);
};

// The season's road of rewards, and the way into a ranked match.
class VKR_00_主页面赛季路程控制 : public engine::Node {
public:
    using Node::Node;

    engine::Node 测试版本提示内容{this, "测试版本提示内容"};
    engine::Node 测试版本显示内容{this, "测试版本显示内容"};
    engine::Parts<engine::Node, 4> 排位激励显示关闭三个{this, "排位激励显示关闭三个"};
    engine::Link<VKR_00_排位激励> 排位激励提示;
    engine::Link<VKR_00_巅峰之旅> 巅峰之旅;
    engine::Node 排位之旅{this, "排位之旅"};
    engine::Node 卷轴移动{&排位之旅, "卷轴移动"};
    engine::Node 控制当前延展位置{&卷轴移动, "控制当前延展位置"};
    engine::Parts<VKR_00_旅程奖励解锁内容, 39> 解锁内容显示控制{this, "解锁内容显示控制"};
    engine::Skeleton 小猫咪动画{&卷轴移动, "小猫咪动画"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Parts<engine::Image, 8> 所有段位激活控制{this, "所有段位激活控制"};
    int 当前显示隐藏状态 = 0; // 1 schools, 2 heroes that can be used
    engine::Node 移动段位目标{this, "移动段位目标"};
    engine::Node 当前可用流派{this, "当前可用流派"};
    engine::Node 当前可用角色{this, "当前可用角色"};
    engine::Text 提示词{this, "提示词"};
    engine::Node 战斗button{this, "战斗button"};
    engine::Node 激励提示{this, "激励提示"};
    engine::Parts<engine::Node, 3> 指头{this, "指头"};
    engine::Parts<engine::Text, 3> 指头内容{this, "指头内容"};
    int 当前分数 = 0;
    engine::Link<engine::Node> 常规导航;
    engine::Link<VKR_UI提示模块控制> 提示页面判定;
    engine::Node 终焉之眼按钮{this, "终焉之眼按钮"};

    void 初始展开动画效果();
    void 更新可以获得奖励内容();
    void 点击获取所有可以获取的奖励();
    void 点击更新当前赛季奖励数据();
    void 点击排位模式开始了();
    void 点击X关闭了排位模式();
    void 点击显示隐藏流派可用角色();
    void 点击终焉之眼();
    void 初始化每日挑战界面();
    void 初始展开巅峰之路();
};
