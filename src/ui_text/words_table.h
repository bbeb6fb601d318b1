#pragma once
// The interface's words in both languages, group by group. A group's name is that of the text table's field.

#include "engine/containers.h"

struct Words {
    const char* chinese;
    const char* english;
    float chinese_size = 0, english_size = 0; // 0: the label keeps its font size
};

// The rows of `提示窗口内容整合`. Where one has "{}", it is shown with a number.
enum class 提示语 {
    星能不足,
    购买成功,
    无需购买,
    禁止发送,
    输入过长,
    测试版未开放,
    周日开放,
    无需结算,
    最多两个流派,
    暂未开放,
    存档中不可调整成就,
    名字为空,
    名字有特殊字符,
    名字过短,
    名字过长,
    名字不合适,
    名字已存在,
    改名成功,
    暗投成功,
    投注成功,
    已达支持上限,
    鼠模式不可投票,
    建议次数用完,
    已收到建议,
    已选卡不可刷新,
    刷新能量不足,
    咸鱼触发中,
    随机装置金币,
    赌赌赌空选,
    碎片不足,
    保护伞抵挡,
    无敌鼠抵挡,
    古代披风抵挡,
    一条咸鱼金币,
    超级咸鱼金币,
    使用帝王漏斗,
    使用霸王餐卷,
    神迹耳环激活,
    神迹耳环已存在,
    金币袋金币,
    贷款协议金币,
    无卡可复制,
    设置已更新,
    地块已交换,
    地块已转化,
    未选地块,
    最多两个地块,
    设置已更新2,
    随机装置卡牌,
    不限,
    折,
    提升,
    利息奖励,
    契约转换生命,
    获取对方卡牌,
    消费之力生命,
    消费之力攻击,
    推荐,
    不推荐
};
inline constexpr int 提示语数量 = int(提示语::不推荐) + 1;
static_assert(提示语数量 == 59, "each row of the table has its name");

namespace words {

extern const engine::Array<Words, 15> 主页面选项text;
extern const engine::Array<Words, 6> 头像设置text;
extern const engine::Array<Words, 13> 主页面卷轴内容text;
extern const engine::Array<Words, 64> 解锁内容提示按顺序text;
extern const engine::Array<Words, 13> 排行榜页面text;
extern const engine::Array<Words, 8> 英灵手册text;
extern const engine::Array<Words, 19> 聊天窗口text;
extern const engine::Array<Words, 59> 提示窗口内容整合;
extern const engine::Array<Words, 20> 局外类型内容整合;
extern const engine::Array<Words, 81> 设置列表里用到的词语整合;
extern const engine::Array<Words, 17> 擂台赛用到的词语整合;
extern const engine::Array<Words, 12> 游戏战斗内UItext;

} // namespace words
