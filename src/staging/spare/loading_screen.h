#pragma once
// Changes to another map behind a progress bar.

#include "engine/engine.h"

class 挑战boss : public engine::Node {
public:
    using Node::Node;

    int 当前进度int = 0, 目标进度int = 0; // of 1000
    int 加载地图几 = 0;
    engine::List<engine::Link<engine::Node>> 地图; // by number; one is active at a time

    engine::Node 开启读取画面{this, "开启读取画面"};
    engine::Slider 读取画面滑动条{&开启读取画面, "读取画面滑动条"};
    engine::Text 读取画面百分比{&开启读取画面, "读取画面百分比"};

    void created() override;

    void 加载地图(int 地图几);

private:
    engine::Routine 异步多线程读取();
};
