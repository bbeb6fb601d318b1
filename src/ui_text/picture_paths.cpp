#include "ui_text/picture_paths.h"

#include "engine/resources.h"

namespace {

const engine::Sprite* 按编号(const std::string& 前缀, int 编号)
{
    const std::string 路径 = 前缀 + std::to_string(编号);
    return engine::load<engine::Sprite>(engine::has_picture(路径) ? 路径 : 前缀 + '1');
}

} // namespace

const engine::Sprite* 头像图片(int 编号) { return 按编号("玩家头像/头像", 编号); }
const engine::Sprite* 头像框图片(int 编号) { return 按编号("玩家头像框/头像框", 编号); }

const engine::Sprite* 流派标志图片(int 流派)
{
    return 流派 < 0 ? nullptr : engine::load<engine::Sprite>("RXN_JN/流派标志/" + std::to_string(流派));
}
