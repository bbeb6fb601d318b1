/*
 * Finds a hero's definition and pictures by his Chinese name, and puts a plain hero in the place
 * of one without a definition.
 */
#include "attributes/hero.h"

#include "engine/log.h"
#include "engine/resources.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

std::string 角色信息::显示名称() const { return 双语(角色名称, 角色名称多语种.get(0)); }

const engine::Sprite* 角色信息::角色形象() const { return 英雄形象(角色名称); }

const engine::Sprite* 角色信息::角色形象大头() const { return 角色头像(); }

const engine::Sprite* 角色信息::角色头像() const { return 英雄头像(角色名称); }

const 角色信息& 读取角色信息(const std::string& 角色名称)
{
    if (const auto* 信息 = engine::load<角色信息>("角色信息/" + 角色名称))
        return *信息;
    engine::log_error("没有角色信息：" + 角色名称);
    // Built once, at the first miss. If 镰刀人 fails to load too, the field defaults serve.
    static const 角色信息 普通角色 = [] {
        const auto* 替补 = engine::load<角色信息>("角色信息/镰刀人");
        return 替补 ? *替补 : 角色信息{};
    }();
    return 普通角色;
}
