#pragma once
// Every sound of a fight, chosen by hero, stage and what is hit. Battle units call it for the arena on screen only.

#include "engine/engine.h"

class VKR_角色战斗音效调用 : public engine::Node {
public:
    using Node::Node;

    // Stages: 0 and 1 normal attacks begin, 2 and 3 they hit, 4 the ultimate begins, 5 it hits.
    void 播放角色整套音效(const std::string& 角色名称, int 音效几);
    void 播放普通攻击命中音效(const std::string& 命中角色, const std::string& 被命中角色);
    void 播放音效(const std::string& 音效名称);

private:
    void 挥舞_投掷音效调用(const std::string& 挥舞音效类型, float 音效大小);
    void 被命中音效调用(const std::string& 被命中类型, float 音效大小);
};

// A sign beside a hero that says its picture aloud and removes itself.
class VKR_06_文字效果配音控制 : public engine::Node {
public:
    using Node::Node;

    engine::Image 图片{this, "图片"};
    engine::Motion 图片动画{&图片, "图片动画"};

    void created() override;

    void 设置配音内容(int 代号);
    void 几秒后删除自己外调(float 几秒) { remove_after(几秒); }
};
