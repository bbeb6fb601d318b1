/*
 * Opens the statistics workbook named in the settings, then reads a cell, writes a test value or
 * fills one hero's row. Changes go into the opened workbook and reach the file with save.
 */
#include "ui_text/spare/statistics_export.h"

#include "engine/log.h"
#include "engine/settings.h"
#include "engine/workbook.h"

namespace {

std::string 统计表() { return engine::settings().text("statistics-workbook", "角色数据统计表.xlsx"); }

} // namespace

void 读写Excel数据::读取() { engine::log(engine::Workbook(统计表()).text(1, 1)); }

void 读写Excel数据::写入()
{
    engine::Workbook workbook(统计表());
    workbook.set(4, 1, "50");
    workbook.save();
}

void 英雄绑定脚本::写入Excel(const std::string& 名字)
{
    engine::Workbook workbook(统计表());
    auto write = [&](int column, const auto& value) { workbook.set(表格行数, column, value); };
    write(1, 表格行数 - 1);
    write(2, 名字);
    write(5, 移速);
    write(6, "");
    write(7, "5");
    // The running column fixes the layout: nine values take 8 to 16, "1" fills 17 to 20, and four
    // groups of three skills take 21 to 32. One more value would shift the groups into column 33,
    // where the skills' logic begins.
    int column = 8;
    for (float value : {物理暴击, 法术暴击, 闪避, 物理吸血, 法术吸血, 格挡, 反伤, 物理减伤, 魔法减伤})
        write(column++, value);
    for (; column <= 20; ++column)
        write(column, "1");
    for (const auto* numbers : {&技能几伤害, &技能几每级提升伤, &技能几初始技能CD, &技能几每级减少CD})
        for (int skill = 1; skill <= 3; ++skill)
            write(column++, (*numbers)[skill]);
    for (int skill = 1; skill <= 3; ++skill) {
        write(32 + skill, 技能几释放逻辑[skill]);
        write(44 + skill, 技能几名称[skill]);
    }
    write(37, 仇恨值系数);
    write(38, 每秒消耗仇恨值);
    workbook.save();
}
