/*
 * Turns numbers and names into resource paths and loads the sprites behind them. Every path ends
 * in 图片; avatars and their frames first go through 按编号, which swaps a missing number for the first
 * picture, while the others load exactly the path they build.
 */
#include "ui_text/picture_paths.h"

#include "engine/resources.h"

namespace {

const engine::Sprite* 图片(const std::string& 路径) { return engine::load<engine::Sprite>(路径); }

const engine::Sprite* 按编号(const std::string& 前缀, int 编号)
{
    const std::string 路径 = 前缀 + std::to_string(编号);
    // Checks before loading: if there is no 玩家头像/头像0, number 0 gets 玩家头像/头像1. Picture 1 of each
    // prefix must therefore exist.
    return 图片(engine::has_picture(路径) ? 路径 : 前缀 + '1');
}

} // namespace

const engine::Sprite* 头像图片(int 编号) { return 按编号("玩家头像/头像", 编号); }
const engine::Sprite* 头像框图片(int 编号) { return 按编号("玩家头像框/头像框", 编号); }

// A negative number returns null without a load, so callers must be ready for no picture.
const engine::Sprite* 流派标志图片(int 流派) { return 流派 < 0 ? nullptr : 图片("RXN_JN/流派标志/" + std::to_string(流派)); }
const engine::Sprite* 流派底图片(int 流派) { return 图片("RXN_JN/流派底/" + std::to_string(流派)); }
const engine::Sprite* 卡牌图案(int 流派, int 技能几)
{
    // School 2 and skill 3 give RXN_JN/2/3, a folder for each school.
    return 图片("RXN_JN/" + std::to_string(流派) + '/' + std::to_string(技能几));
}
const engine::Sprite* 道具图片(int 物品编号) { return 图片("道具/" + std::to_string(物品编号)); }
const engine::Sprite* 裁判像(int 裁判编号) { return 图片("裁判/" + std::to_string(裁判编号)); }
const engine::Sprite* 段位徽记(int 段位) { return 图片("段位/" + std::to_string(段位)); }

const engine::Sprite* 英雄头像(const std::string& 角色名称) { return 图片("角色头像/" + 角色名称); }
const engine::Sprite* 英雄形象(const std::string& 角色名称) { return 图片("角色形象/" + 角色名称); }
