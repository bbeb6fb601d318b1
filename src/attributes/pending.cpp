// Declared, not built yet.
#include "engine/pending.h"
#include "attributes/hero_texts.h"
#include "attributes/school_badge.h"
#include "attributes/school_bar.h"
#include "attributes/school_card_line.h"
#include "attributes/talent_panel.h"

using engine::pending;

// Each method hands its own qualified name to pending as a hand-written string, so the text has to
// be changed together with the method's name.
const engine::Sprite* VKR_角色技能图标调用::图片返回(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::图片返回");
    // The empty braces give a null pointer here, so a caller must test the result before it reads
    // the sprite. In the std::string methods that follow, the same statement gives an empty
    // string.
    return {};
}
std::string VKR_角色技能图标调用::返回技能名称(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::返回技能名称");
    return {};
}
std::string VKR_角色技能图标调用::技能简介解释返回(std::string_view, int) const
{
    pending("VKR_角色技能图标调用::技能简介解释返回");
    return {};
}
std::string VKR_角色技能图标调用::技能解释返回(std::string_view, int, float) const
{
    pending("VKR_角色技能图标调用::技能解释返回");
    return {};
}
std::string VKR_角色技能图标调用::特殊召唤解释返回(std::string_view) const
{
    pending("VKR_角色技能图标调用::特殊召唤解释返回");
    return {};
}
std::string VKR_角色天赋树内容调用::天赋树内容返回(std::string_view, int, int) const
{
    pending("VKR_角色天赋树内容调用::天赋树内容返回");
    return {};
}
void VKR_天赋树情况设置调用::玩家天赋状态初始设置(int, int, int, int, int)
{
    pending("VKR_天赋树情况设置调用::玩家天赋状态初始设置");
}
void VKR_天赋树情况设置调用::设置该角色天赋状态() { pending("VKR_天赋树情况设置调用::设置该角色天赋状态"); }
void VKR_天赋树情况设置调用::点击左侧天赋选择() { pending("VKR_天赋树情况设置调用::点击左侧天赋选择"); }
void VKR_天赋树情况设置调用::点击右侧天赋选择() { pending("VKR_天赋树情况设置调用::点击右侧天赋选择"); }
void VKR_天赋树情况设置调用::点击展开天赋界面() { pending("VKR_天赋树情况设置调用::点击展开天赋界面"); }
void VKR_天赋树情况设置调用::关闭天赋界面() { pending("VKR_天赋树情况设置调用::关闭天赋界面"); }
// Has no pending call, unlike its neighbours, so the creation of the node passes without a report.
void VKR_天赋树情况设置调用::created() {}
