#pragma once
// Comments on the local player's fights and on eliminations, in offline matches only.

#include "engine/engine.h"

class VKR_05_解说员鼓励 : public engine::Node {
public:
    using Node::Node;

    engine::Image 喇叭{this, "喇叭"};
    engine::Text 台词{&喇叭, "台词"};
    engine::Motion 喇叭动态变化{&喇叭, "喇叭动态变化"};

    void created() override;

    void 播放胜利鼓励();
    void 播放失败安抚();
    void 其他玩家被淘汰当前剩余几人(int 当前淘汰人数);
    void 玩家总局胜利();
    void 玩家自身被淘汰();

private:
    void 开启喇叭显示几秒钟(std::string 内容);
};
