#pragma once
// Pieces of a music game that the bard's strip does without.

#include "engine/engine.h"

// A mark over a target that counts notes from 1 to 3.
class UI_乐符机制标记特效 : public engine::Node {
public:
    using Node::Node;

    engine::Image 乐符图片{this, "乐符图片"};
    engine::Text 等级数字{this, "等级数字"};
    engine::Motion 乐符动画{&乐符图片, "乐符动画"}, 数字动画{&等级数字, "数字动画"};
    int 乐符等级 = 0;

    void 设置目标乐符等级() { 显示等级(乐符等级 + 1); }
    void 抽出目标乐符() { 显示等级(乐符等级 - 1); }

private:
    void created() override;
    void 显示等级(int 等级);
};

// A bar of eight places, each of which takes one beat.
class 节奏音符脚本控制 : public engine::Node {
public:
    using Node::Node;

    struct 音符位 : engine::Image {
        using Image::Image;
        engine::Motion 失误动画{this, "失误动画"};
    };
    engine::Parts<音符位, 8> 音符{this, "音符"};

    void 敲击(float x);
    void 音符关闭();

private:
    void created() override;
};

// A block that pushes two of the heroes out of itself.
class 音乐小方块与玩家碰撞体 : public engine::Node {
public:
    using Node::Node;

private:
    void created() override;
    void 推开玩家();
};

class 音乐掉血控制text : public engine::Text {
public:
    using Text::Text;

    void 掉血隐藏() { after(1, &音乐掉血控制text::隐藏); }

private:
    void 隐藏() { active = false; }
};
