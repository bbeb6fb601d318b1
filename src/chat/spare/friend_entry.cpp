/*
 * Fills one row of a friend list and words how long ago an absent friend was last there. The
 * setter stores the values first, because the status refresh at its end reads them.
 */
#include "chat/spare/friend_entry.h"

#include "engine/resources.h"
#include "ui_text/picture_paths.h"

#include <chrono>

namespace {

struct 离线时间 {
    int 分钟;
    const char* 文字;
};
// Must stay in ascending order, since the search keeps the last step that was passed.
constexpr 离线时间 离线时间表[] = {{5, "5分钟前"}, {15, "15分钟前"}, {30, "30分钟前"}, {60, "1小时前"}, {120, "2小时前"},
    {180, "3小时前"}, {240, "4小时前"}, {300, "5小时前"}, {360, "6小时前"}, {1440, "1天前"}, {3 * 1440, "3天前"},
    {7 * 1440, "7天前"}};

// On one time line, without time zones. A date that was never set lies in the year 0.
std::int64_t 秒数(const engine::Date& date)
{
    using namespace std::chrono;
    sys_days day{year{date.year} / std::max(date.month, 1) / std::max(date.day, 1)};
    return day.time_since_epoch().count() * 86400ll + date.hour * 3600 + date.minute * 60 + date.second;
}

} // namespace

void UI_好友框数据::设置内容及数据(
    int 好友ID, const std::string& 名字, int 头像, int 积分, int 胜场, int 框, engine::Date 登陆时间, int 状态)
{
    ID = 好友ID;
    玩家名字 = 名字;
    玩家头像 = 头像;
    排位积分 = 积分;
    头像框 = 框;
    最后登陆时间 = 登陆时间;
    在线状态 = 状态;
    // Widened before the addition, so a large ID cannot overflow; ID 5 is shown as 10005.
    角色名称及ID.text = 名字 + " (ID:" + std::to_string(std::int64_t(好友ID) + 10000) + ")";
    角色头像.sprite = 头像图片(头像);
    当前积分.text = "积分:" + std::to_string(积分);
    当前胜场.text = "胜场:" + std::to_string(胜场);
    刷新玩家在线状态();
}

void UI_好友框数据::刷新玩家在线状态()
{
    if (在线状态 == 1) {
        当前在线状态.text = "在线";
        当前在线状态.color = "#00FF7C";
        alpha = 1;
        return;
    }
    当前在线状态.text = "刚刚离开";
    当前在线状态.color = {};
    alpha = 0.5f;
    std::int64_t age = 秒数(engine::today()) - 秒数(最后登陆时间);
    // An age of 1000 seconds passes 300 and 900 and reads "15分钟前". Exactly 300 still reads "刚刚离开".
    for (const 离线时间& step : 离线时间表)
        if (age > step.分钟 * 60)
            当前在线状态.text = step.文字;
}
