#pragma once
// The one end of every match, whatever kind it is and wherever it stands.

#include "engine/node.h"

#include <unordered_map>

class VKR_角色属性总控;

class 对局落幕 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    std::vector<engine::Node*> 对局部分; // all of the scene that shows a match, or lies over it

    void 停止战斗(); // its pages stay, for whoever looks back
    void 收场();     // nothing of it goes on or can be pressed, until the curtain falls
    void 落幕();     // nothing of it lies open or is known any more

    void enabled() override; // the scene is built, and no match has begun

private:
    struct 原样 {
        bool 显示, 可按;
        float 透明度;
        engine::Vec3 大小;
    };
    void 记下(const engine::Node& 节点);
    void 停止(engine::Node& 节点);
    void 恢复(engine::Node& 节点);

    std::unordered_map<const engine::Node*, 原样> 各原样;
};
