/*
 * Declares a helper that borrows the music source, and the two story pages that each own one. A
 * page starts by taking the source over, steps through its stages on presses, and hands the music
 * back when it closes. The short page is stepped by a button laid over it, the long one by a press
 * on the node itself.
 */
#pragma once

#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"

// A story or a lesson plays music of its own and then gives the earlier piece back where it was.
struct 借用音乐 {
    // Must be linked before a story starts, as the methods use it unchecked.
    engine::Link<engine::AudioSource> 音源;
    const engine::AudioClip* 原曲目 = nullptr;
    // Playing time of the earlier piece when it was taken over, so it resumes there.
    float 原位置 = 0;
    // Guards the two fields above: while set, they are neither overwritten nor given back twice.
    bool 借用中 = false;

    void 换成(const engine::AudioClip* 曲目);
    void 渐变到(const engine::AudioClip* 曲目, float 位置);
    void 归还();
};

// Tells a new player the story, line by line, up to the question for a name.
class VKR_0_开场创建名字故事介绍 : public engine::Node {
public:
    using Node::Node;

    engine::Button 遮挡页面按钮关闭控制{this, "播放下一个阶段内容", &VKR_0_开场创建名字故事介绍::播放下一个阶段内容};
    engine::Parts<engine::Node, 2> 场景几切换{this, "场景几切换"};
    engine::Node 第一阶段1显示{this, "第一阶段1显示"};
    engine::Node 第一阶段2显示{this, "第一阶段2显示"};
    engine::Node 第二阶段1显示{this, "第二阶段1显示"};
    engine::Node 第二阶段2显示{this, "第二阶段2显示"};
    engine::Node 第二阶段3显示{this, "第二阶段3显示"};
    engine::Node 第三阶段2显示{this, "第三阶段2显示"};
    engine::Node 第三阶段3显示{this, "第三阶段3显示"};
    engine::Node 第三阶段4显示{this, "第三阶段4显示"};
    engine::Text 说话内容{this, "说话内容"};
    engine::Node 继续提示{this, "继续提示"}; // while a press leads on
    engine::Button 跳过按钮隐藏{this, "直接跳转到最后阶段", &VKR_0_开场创建名字故事介绍::直接跳转到最后阶段};
    借用音乐 音乐;
    // The stage that the next step will show, one ahead of what is on the screen.
    int 当前播放阶段 = 0;
    // Set while a line is typed, and blocks the next step for that time.
    bool 文字播放中 = false;

    void 初始化();
    void 播放下一个阶段内容();
    void 直接跳转到最后阶段();
    void 关闭意念残页();
    void 判断第几阶段展示效果更新(int 第几阶段);
    void 清空所有保证干净();
};

// The longer story in four pages of pictures.
class VKR_0_开场动画设计 : public engine::Node {
public:
    VKR_0_开场动画设计(engine::Node* parent, std::string name);

    // Four pages, each the parent of its own pictures, so fading a page takes its pictures along.
    engine::Parts<engine::Node, 4> 场景几切换{this, "场景几切换"};
    engine::Image 第二张图底版{&场景几切换[1], "第二张图底版"};
    engine::Parts<engine::Node, 3> 第1张第1阶段展示图片{&场景几切换[0], "第1张第1阶段展示图片"};
    engine::Parts<engine::Node, 1> 第1张第2阶段展示图片{&场景几切换[0], "第1张第2阶段展示图片"};
    engine::Parts<engine::Node, 3> 第1张第3阶段展示图片{&场景几切换[0], "第1张第3阶段展示图片"};
    engine::Parts<engine::Node, 3> 第2张第1阶段展示图片{&场景几切换[1], "第2张第1阶段展示图片"};
    engine::Parts<engine::Node, 2> 第2张第2阶段展示图片{&场景几切换[1], "第2张第2阶段展示图片"};
    engine::Parts<engine::Node, 2> 第2张第3阶段展示图片{&场景几切换[1], "第2张第3阶段展示图片"};
    engine::Parts<engine::Node, 1> 第2张第4阶段展示图片{&场景几切换[1], "第2张第4阶段展示图片"};
    engine::Parts<engine::Node, 1> 第3张第1阶段展示图片{&场景几切换[2], "第3张第1阶段展示图片"};
    engine::Parts<engine::Node, 2> 第3张第2阶段展示图片{&场景几切换[2], "第3张第2阶段展示图片"};
    engine::Parts<engine::Node, 2> 第3张第3阶段展示图片{&场景几切换[2], "第3张第3阶段展示图片"};
    engine::Parts<engine::Node, 3> 第3张第4阶段展示图片{&场景几切换[2], "第3张第4阶段展示图片"};
    engine::Parts<engine::Node, 1> 第4张第1阶段展示图片{&场景几切换[3], "第4张第1阶段展示图片"};
    engine::Parts<engine::Node, 2> 第4张第2阶段展示图片{&场景几切换[3], "第4张第2阶段展示图片"};
    engine::Parts<engine::Node, 4> 第4张第3阶段展示图片{&场景几切换[3], "第4张第3阶段展示图片"};
    engine::Text 说话内容{this, "说话内容"};
    engine::Button 关闭按钮{this, "关闭意念残页", &VKR_0_开场动画设计::关闭意念残页};
    借用音乐 音乐;
    int 当前播放阶段 = 0;

    void 播放第几段意念(int 编号);
    void 初始化();
    void 播放下一个阶段内容();
    void 玩家点击了对话框();
    void 判断第几阶段展示效果更新(int 第几阶段);
    void 关闭意念残页();

private:
    // The third picture of this group has a separate name because it fades in on its own and must
    // be cleared apart from the rest on closing.
    engine::Node& 冰冻效果() { return 第1张第1阶段展示图片[2]; }
};
