#pragma once

#include "engine/node.h"
#include "engine/seen_area.h"

// What the guide or a hint points at: one node or several, wherever their pages put them.
class 指引目标 {
public:
    指引目标& operator=(engine::Node& 目标) { return *this = {&目标}; }
    指引目标& operator=(std::initializer_list<engine::Node*> 各目标)
    {
        节点.assign(各目标.begin(), 各目标.end());
        return *this;
    }
    template <class T, std::size_t N>
    指引目标& operator=(engine::Parts<T, N>& 各目标)
    {
        节点.assign(各目标.begin(), 各目标.end());
        return *this;
    }

    // With room for a frame around it; none while nothing of it is to be seen.
    std::optional<engine::Area> 范围() const;

private:
    std::vector<engine::Link<engine::Node>> 节点;
};
