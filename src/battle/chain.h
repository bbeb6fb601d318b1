#pragma once
// Statuses and hits set each other off, and some builds would never stop: what one of them may bring about is bounded.

class 连锁 {
public:
    enum class 种类 { 状态, 受伤 };

    // One for each arena. It begins anew with every status or hit that nothing else has set off.
    struct 记录 {
        int 层数[2] = {}; // by kind: how many are under way
        int 次数[2] = {}; // by kind: how many began inside one of their own kind
    };

    // Of each kind. They are counted by number and not by depth, because a chain branches.
    static constexpr int 上限 = 64;

    连锁(记录& 本场, 种类 环节) : 层数(本场.层数[int(环节)])
    {
        if (本场.层数[0] + 本场.层数[1] == 0)
            本场 = {};
        中断 = 层数 > 0 && ++本场.次数[int(环节)] > 上限;
        ++层数;
    }
    ~连锁() { --层数; }
    连锁(const 连锁&) = delete;

    bool 中断; // this link is one too many and is dropped

private:
    int& 层数;
};
