#pragma once
// What heals without being a card: with 非卡牌来源 as its school, a healing carries one of these in place of a column.

namespace 治疗来源 {

enum {
    收集勋章 = 1,
    治疗法球,
    转化,
    热火恢复,
    冷霜恢复,
    染,
    血斧,
    狗骨头,
    腐烂,
    医者自衣,
    时光回溯,
    星陨,
    心灵之音,
    坚守莱姆,
    神圣恢复,
    致命滚刀,
    滚刀肉,
};

} // namespace 治疗来源
