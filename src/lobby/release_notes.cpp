/*
 * Shows the changes of a chosen version as rows and decides which hints the lobby displays. The
 * dropdown's label is turned back into a version number, which picks the matching entries from the
 * notes table and lays them into a fixed set of reused rows. The hints depend on the player's
 * points and the hour.
 */
#include "lobby/release_notes.h"

#include "attributes/hero.h"
#include "engine/calendar.h"
#include "engine/layout.h"
#include "engine/log.h"
#include "engine/resources.h"
#include "lobby/notes_table.h"
#include "lobby/start_page.h"
#include "match/controller.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

#include <algorithm>

namespace {

// The index plus one is the version's number. These texts are both the dropdown's options and the
// key by which a choice is found again.
constexpr const char* 版本名称[最新版本] = {"v0.4.0_2024.10.4", "v0.5.0_2024.11.4", "v0.6.0_2024.12.4", "v0.7.0_2025.1.4",
    "v0.8.0_2025.2.4", "v0.9.0_2025.3.4", "v1.0.0_2025.4.4", "v1.0.1_2025.4.30"};

constexpr engine::Color 灰{"#5A5A5A"}, 绿{"#375A00"}, 紫{"#640078"}, 蓝{"#0082FF"};

constexpr int 熟手积分 = 3000; // from here on the hint names the codex instead of the lessons

// Behind the first and the second text; a lone first text takes the second colour where the first is grey.
struct 底色 {
    engine::Color 第一, 第二;
};
// Indexed by the entry's 颜色, 0 to 4. The last row's greys lie under the rainbow material.
constexpr 底色 底色表[5] = {{灰, 灰}, {灰, 绿}, {灰, 紫}, {蓝, 绿}, {灰, 灰}};
constexpr int 彩色 = 4;

// The name of the hero whose head this is, unless the title says it already.
std::string 头像的角色(const engine::Sprite* 图片, const std::string& 标题)
{
    constexpr std::string_view folder = "角色头像/";
    // Pictures from other folders, such as items or skills, and a missing picture get no caption.
    if (!图片 || !图片->path.starts_with(folder))
        return "";
    const std::string 名称 = 图片->path.substr(folder.size());
    const 角色信息& hero = 读取角色信息(名称);
    return 标题.find(hero.角色名称) == 标题.npos ? hero.显示名称() : "";
}

} // namespace

// Rows are reused between versions, so whatever an earlier entry may have set has to be set again
// here, including the parts that are switched off.
void VKR_00_主页面更新内容单列::设置更新内容(const engine::Sprite* 更新图片, const std::string& _更新名称,
    const std::string& 更新内容1, const std::string& 更新内容2, int 更新类型)
{
    active = true;
    bool 两条 = !更新内容2.empty();
    更新内容底[1].active = 更新指针提示图片.active = 两条;
    底部长条.size = {两条 ? 1900.0f : 1050.0f, 100};
    // The position is the bar's centre. At scale 1 the offset is 950 for the long bar and 525 for
    // the short one, which keeps the left edge in the same place.
    底部长条.position.x = engine::laid_out(底部长条).x + 底部长条.scale.x * 底部长条.size.x / 2; // it grows to the right
    state = 两条 ? "changed" : "";
    更新目标图片.sprite = 更新图片;
    角色名称.text = 头像的角色(更新图片, _更新名称);
    更新名称.text = _更新名称;
    // Reads the caption set two lines above, so the order matters.
    更新名称.state = 角色名称.text.empty() ? "" : "captioned";
    更新内容text[0].text = 更新内容1;
    更新内容text[1].text = 更新内容2;
    // An unknown kind keeps the colours and material that the row had before.
    if (更新类型 < 0 || 更新类型 >= int(std::size(底色表)))
        return;
    const 底色& colors = 底色表[更新类型];
    // Kind 1 with one text gets green at once; with two texts the old one stays grey and the new
    // one is green.
    bool 单条强调 = !两条 && (更新类型 == 1 || 更新类型 == 2);
    更新内容底[0].color = 单条强调 ? colors.第二 : colors.第一;
    更新内容底[1].color = colors.第二;
    // The plain material must be put back, or a row once used for kind 4 would stay
    // rainbow-coloured.
    for (engine::Image& base : 更新内容底)
        base.material = 更新类型 == 彩色 ? engine::Material{"彩虹", {}} : engine::Material{};
}

VKR_00_更新内容整理::VKR_00_更新内容整理(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    版本选择.options = engine::List<std::string>(std::begin(版本名称), std::end(版本名称));
    // The index is ignored because 变更数值时调用 looks the label up itself.
    版本选择.on_change = [this](int) { 变更数值时调用(); };
    关闭按钮.on_click = [this] { 开始页面->点击返回主页面(); };
}

const engine::Sprite* VKR_00_更新内容整理::返回角色头像(const std::string& 名称) { return 英雄头像(名称); }
const engine::Sprite* VKR_00_更新内容整理::返回流派标志(int 流派) { return 流派标志图片(流派); }

const engine::Sprite* VKR_00_更新内容整理::返回技能图片(int 流派, int 技能几) { return 卡牌图案(流派, 技能几); }

const engine::Sprite* VKR_00_更新内容整理::返回装备图片(const std::string& 目录, const std::string& 名称)
{
    // Folder "初级装备" and a name X give "角色装备/初级装备/X".
    return engine::load<engine::Sprite>("角色装备/" + 目录 + "/" + 名称);
}

const engine::Sprite* VKR_00_更新内容整理::返回遗物图片(const std::string& 目录, const std::string& 名称)
{
    return 返回装备图片(目录, 名称); // relics lie among the equipment
}

void VKR_00_更新内容整理::设置更新内容版本(int 更新编号)
{
    // Version 8 is option 7.
    版本选择.index = 更新编号 - 1;
    滚动.vertical = 1;
    // Versions differ in their number of entries, so rows left over from a longer one must be
    // hidden first.
    for (auto& row : 更细单例赋予内容)
        row.active = false;
    // Advances on matching entries only, which fills the rows from the top without gaps, in the
    // table's order.
    int slot = 0;
    for (const 更新条目& entry : 更新条目表(engine::load<engine::Sprite>("图标/系统")))
        if (entry.版本 == 更新编号)
            更细单例赋予内容[slot++].设置更新内容(
                entry.图片, 双语(entry.名称), 双语(entry.内容), 双语(entry.第二内容), entry.颜色);
}

void VKR_00_更新内容整理::变更数值时调用()
{
    std::string label = 版本选择.label();
    engine::log(label);
    auto version = std::find(std::begin(版本名称), std::end(版本名称), label);
    // A label that is not in the table changes nothing. The seventh label has index 6 and gives
    // version 7.
    if (version != std::end(版本名称))
        设置更新内容版本(int(version - std::begin(版本名称)) + 1);
}

void VKR_00_活动更新提示::开启提示判定()
{
    // Below 3000 points the hint has its plain state, from 3000 to 9999 the seasoned one, and from
    // 10000 it is gone.
    新手引导提示.active = 总督调用->本局帐号信息.jf < 10000;
    新手引导提示.state = 总督调用->本局帐号信息.jf < 熟手积分 ? "" : "seasoned";
    engine::Date now = engine::today();
    // True from 20:00 through the whole of minute 35. It is checked once per call, so the hint
    // does not vanish by itself when the time runs out.
    擂台赛提示.active = now.hour == 20 && now.minute <= 35;
    // Moves aside by 920 when the other hint is visible, and otherwise takes the origin.
    擂台赛提示.position = 新手引导提示.active ? engine::Vec3{920, 0} : engine::Vec3{};
}
