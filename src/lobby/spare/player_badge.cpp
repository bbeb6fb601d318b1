/*
 * Fills a badge with a player's pictures and score, and switches the line and portrait motion on
 * and off. Filling it ends in the resting state, so the line has to be shown after the data, not
 * before.
 */
#include "lobby/spare/player_badge.h"

#include "engine/resources.h"
#include "ui_text/picture_paths.h"

using engine::load;

// The two ends are read once, here: moving them later leaves the line where it was.
void 匹配玩家脚本控制::created() { 连线设置.points = {连接头.world_position(), 连接主位.world_position()}; }

void 匹配玩家脚本控制::设置匹配玩家数据(int 头像ID, int 头像框ID, int 积分)
{
    头像.sprite = 头像图片(头像ID);
    头像框.sprite = 头像框图片(头像框ID);
    积分text.text = std::to_string(积分);
    匹配成功恢复状态();
}

void 匹配玩家脚本控制::匹配成功恢复状态()
{
    连线设置.active = false;
    头像动态.rewind();
}

void 匹配玩家脚本控制::设置连线材质并显示(const engine::Material& 连接现实类型, bool 向我通话)
{
    连线设置.active = true;
    连线材质 = 连接现实类型;
    if (向我通话)
        头像动态.restart();
}
