#pragma once

#include "engine/skeleton.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "lobby/frame_cell.h"

class VKR_00_主页面常规导航;
class VKR_主界面_成就;
class VKR_角色属性总控;

// An achievement of matches, by its Chinese name, in the language of the moment.
std::string 局内成就名称(const std::string& 名称);
std::string 局内成就简介(const std::string& 名称, const std::string& 中文简介);

// One achievement: a count with five steps, or a perk for matches.
class VKR_00_主页面成就预制体 : public engine::Node {
public:
    VKR_00_主页面成就预制体(engine::Node* parent, std::string name);

    engine::Link<VKR_主界面_成就> 成就总调用返回;
    engine::Image 点击状态显示关闭{this, "点击状态显示关闭"};
    engine::Image 成就图片{this, "成就图片"};
    engine::Image 底部{this, "底部"};
    engine::Image 进度条{this, "进度条"}; // of a count, towards its next step
    engine::Text 成就名称{this, "成就名称"};
    engine::Text 完成进度{this, "完成进度"};
    engine::Text 效果说明{this, "效果说明"}; // of a perk that is unlocked
    bool 激活判定 = false;
    int 成就编号位置几 = 0;

    void 设置自身局外展示内容模块(const engine::Sprite* 局外成就图片, const std::string& 名称, int 当前数值, int 编号);
    void 设置自身模块图片名称(
        const engine::Sprite* 图片, const std::string& 名称, int 激活状态, const std::string& 提示内容, int 位置几);
    void 初始化激活();
    void 点击自身();

private:
    void 显示选中(bool on);
};

// The player's achievements, and the two that come along as perks.
class VKR_主界面_成就 : public engine::Node {
public:
    using Node::Node;

    engine::Node 延迟显示{this, "延迟显示"};
    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面常规导航> 常规导航;
    engine::Text 局外成就统计{this, "局外成就统计"};
    engine::Text 局内成就统计{this, "局内成就统计"};
    engine::Motion 统计抖动{&局内成就统计, "统计抖动"};
    engine::Text 局外激活显示提示{this, "局外激活显示提示"};
    engine::Text 局内激活显示1提示{this, "局内激活显示1提示"};
    engine::Text 局内激活显示2提示{this, "局内激活显示2提示"};
    engine::Motion 动画1{&局外激活显示提示, "动画1"};
    engine::Motion 动画2{&局内激活显示1提示, "动画2"};
    engine::Motion 动画3{&局内激活显示2提示, "动画3"};
    engine::Text 局外成就提示变化{this, "局外成就提示变化"};
    engine::Text 局内1成就提示变化{this, "局内1成就提示变化"};
    engine::Text 局内2成就提示变化{this, "局内2成就提示变化"};
    int 当前激活局内成就数量 = 0;
    engine::Node 局外列表{this, "局外列表"}, 局内列表{this, "局内列表"};
    engine::Parts<VKR_00_主页面成就预制体, 6> 局外预制体更新{&局外列表, "局外预制体更新"};
    engine::Parts<VKR_00_主页面成就预制体, 21> 局内预制体更新{&局内列表, "局内预制体更新"};
    int 局内1现编号是 = -1;
    int 局内2现编号是 = -1;
    int 局外成就累计等级 = 0;

    void 外部根据时机调用();
    void 设置所有成就更新();
    void 玩家初始化成就情况();
    void 玩家点击激活了局内编号几(int 编号);
    void 玩家点击取消了局内编号几(int 编号);
    void 局外等级提升(int 提升等级);

private:
    void 显示局内数量();
    void 恢复局内成就();
};

// Announces a new achievement.
class VKR_06_成就完成提示 : public engine::Node {
public:
    VKR_06_成就完成提示(engine::Node* parent, std::string name);

    engine::Node 底部设置长度{this, "底部设置长度"};
    engine::Motion 展开动画{this, "展开动画"};
    engine::Image 成就图片{this, "成就图片"};
    engine::Text 成就名称text{this, "成就名称text"};
    int 当前正在播放数量 = 0;
    std::string 下一个成就名称;

    void 设置显示遗物(const std::string& _成就名称);
    void 收起();     // with what still waits
    void 测试显示(); // without a caller

private:
    engine::Routine 播放();
};
