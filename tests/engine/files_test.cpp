/*
 * Checks what ends up on disk and what comes back: saved values, protected text, settings and
 * workbook cells. The tests make their files in the save folder and read them back through a new
 * call or object, so that the file itself is judged. Bad input has a fixed outcome too: a default,
 * an empty text, a problem message or, for a missing workbook, an exception.
 */
#include "app/hand.h"
#include "engine/log.h"
#include "engine/save_file.h"
#include "engine/secrets.h"
#include "engine/settings.h"
#include "engine/workbook.h"
#include "engine/world.h"
#include "hud/combat_log.h"
#include "ui_text/spare/statistics_export.h"

#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <zip.h>

using namespace engine;

namespace {

struct Files : testing::Test {
    const std::filesystem::path folder = save_folder(); // each test has an empty one
};

TEST_F(Files, KeepValuesByKeyAndGiveTheDefaultForWhatIsMissing)
{
    EXPECT_EQ(load_saved("a.es3", "texts", List<std::string>{"none"}), List<std::string>{"none"});
    EXPECT_TRUE(save("a.es3", "texts", List<std::string>{"甲\"", "b\n"}));
    EXPECT_TRUE(save("a.es3", "数", 7));
    EXPECT_TRUE(save("a.es3", "数", 8));
    // Saving the number twice left this key alone, and the quote and line break survive the round
    // trip.
    EXPECT_EQ(load_saved("a.es3", "texts", List<std::string>{}), (List<std::string>{"甲\"", "b\n"}));
    EXPECT_EQ(load_saved("a.es3", "数", 0), 8);
    EXPECT_EQ(load_saved("a.es3", "other", 5), 5);
    delete_saved("a.es3");
    EXPECT_EQ(load_saved("a.es3", "数", 0), 0);
    EXPECT_TRUE(log_lines().empty());
}

TEST_F(Files, ADamagedFileIsSetAsideAndReported)
{
    save("a.es3", "n", 1);
    // Five bytes are no complete file: the default comes back, one line is logged, and the file is
    // moved aside so that the next save starts anew.
    std::filesystem::resize_file(folder / "a.es3", 5);
    EXPECT_EQ(load_saved("a.es3", "n", 3), 3);
    EXPECT_EQ(log_lines().size(), 1u);
    EXPECT_TRUE(std::filesystem::exists(folder / "a.es3.damaged"));
    EXPECT_TRUE(save("a.es3", "n", 4));
    EXPECT_EQ(load_saved("a.es3", "n", 0), 4);
}

TEST_F(Files, AFileThatCannotBeWrittenStaysAsItWas)
{
    save("a.es3", "n", 1);
    // The new content goes to this name first, so a folder there makes the save fail before the
    // old file is touched.
    std::filesystem::create_directory(folder / "a.es3.new"); // nothing can be written there
    EXPECT_FALSE(save("a.es3", "n", 2));
    EXPECT_EQ(log_lines().size(), 1u);
    EXPECT_EQ(load_saved("a.es3", "n", 0), 1);
}

TEST_F(Files, ProtectedTextOpensOnThisDeviceOnly)
{
    std::string text = protect("密码123");
    EXPECT_EQ(text.find("123"), text.npos);
    // Protecting the same text twice gives different results, so compare what unprotect() returns,
    // not the protected forms.
    EXPECT_NE(text, protect("密码123"));
    EXPECT_EQ(unprotect(text), "密码123");
    EXPECT_EQ(unprotect(protect("")), "");
    // Picks a first character that surely differs from the present one. This, a cut text, plain
    // text and an empty one all yield an empty result.
    std::string changed = (text[0] == 'x' ? "y" : "x") + text.substr(1);
    for (std::string wrong : {text.substr(4), changed, std::string("密码123"), std::string()})
        EXPECT_EQ(unprotect(wrong), "") << wrong;
    std::filesystem::remove(folder / "device.key");
    EXPECT_EQ(unprotect(text), "");
}

TEST_F(Files, SettingsComeFromTheFileAndTheCommandLineWins)
{
    std::filesystem::create_directory(folder);
    std::string file = (folder / "game.conf").string();
    // The temporary stream is closed at the end of the statement, so the whole file is there to be
    // read. It mixes spaced and unspaced pairs, a CRLF ending and an empty list item, which is
    // dropped.
    std::ofstream(file) << "# a comment\nserver = 10.0.0.1\nport=9\r\n names = a, b c ,,d\n";
    Settings settings({{"server", "ADDRESS", ""}, {"port", "NUMBER", ""}, {"names", "LIST", ""}, {"mute", "", ""}});
    EXPECT_TRUE(settings.read_file(file));
    const char* arguments[] = {"game", "--port", "12", "--mute"};
    EXPECT_TRUE(settings.read_arguments(4, const_cast<char**>(arguments)));
    EXPECT_EQ(settings.text("server"), "10.0.0.1");
    EXPECT_EQ(settings.number("port", 0), 12);
    EXPECT_EQ(settings.list("names"), (List<std::string>{"a", "b c", "d"}));
    EXPECT_TRUE(settings.on("mute"));

    // A count of 2 hides the third argument. After the swap --port is the last one visible, so its
    // value is missing.
    const char* wrong[] = {"game", "--sound", "--port"};
    EXPECT_FALSE(settings.read_arguments(2, const_cast<char**>(wrong)));
    EXPECT_EQ(settings.problem(), "unknown option --sound");
    std::swap(wrong[1], wrong[2]);
    EXPECT_FALSE(settings.read_arguments(2, const_cast<char**>(wrong)));
    EXPECT_EQ(settings.problem(), "--port needs NUMBER");
    const char* no_number[] = {"game", "--port", "12x"};
    EXPECT_FALSE(settings.read_arguments(3, const_cast<char**>(no_number)));
    EXPECT_EQ(settings.problem(), "--port needs a whole number, not \"12x\"");
    std::ofstream(file) << "port 9\n";
    EXPECT_FALSE(settings.read_file(file));
    EXPECT_EQ(settings.problem(), file + ", line 1: expected name = value");
}

void make_workbook(const std::string& path)
{
    zip_t* archive = zip_open(path.c_str(), ZIP_CREATE, nullptr);
    // libzip reads these buffers only in zip_close(), so they have to live until then. The
    // relationships stand in reverse order, so the first sheet is found only by following rId7 to
    // a.xml, and shared string 1 is split into two runs that make up "hero".
    static const std::pair<const char*, std::string> parts[] = {
        {"xl/workbook.xml",
            R"(<workbook><sheets><sheet name="one" r:id="rId7"/><sheet name="two" r:id="rId8"/></sheets></workbook>)"},
        {"xl/_rels/workbook.xml.rels",
            R"(<Relationships><Relationship Id="rId8" Target="worksheets/b.xml"/>)"
            R"(<Relationship Id="rId7" Target="worksheets/a.xml"/></Relationships>)"},
        {"xl/worksheets/a.xml",
            R"(<worksheet><sheetData><row r="2"><c r="B2" t="s"><v>1</v></c><c r="D2" s="3"><v>4</v></c></row>)"
            R"(</sheetData><pageMargins left="1"/></worksheet>)"},
        {"xl/worksheets/b.xml", "<worksheet/>"},
        {"xl/sharedStrings.xml", "<sst><si><t>no</t></si><si><r><t>he</t></r><r><t>ro</t></r></si></sst>"},
    };
    for (const auto& [name, text] : parts)
        zip_file_add(archive, name, zip_source_buffer(archive, text.data(), text.size(), 0), 0);
    // A failure here ends only this helper; the calling test goes on.
    ASSERT_EQ(zip_close(archive), 0);
}

TEST_F(Files, AHerosNumbersBecomeOneRowOfTheWorkbook)
{
    std::filesystem::create_directory(folder);
    const std::string path = (folder / "统计.xlsx").string();
    make_workbook(path);
    engine::settings().set("statistics-workbook", path);
    engine::World world;
    auto& hero = world.create<英雄绑定脚本>("hero");
    hero.表格行数 = 3, hero.魔法减伤 = 9, hero.技能几每级减少CD[3] = 2, hero.技能几名称[3] = "三";
    hero.写入Excel("翼");
    const Workbook book(path);
    const std::pair<int, const char*> cells[] = {
        {1, "2"}, {2, "翼"}, {7, "5"}, {16, "9"}, {20, "1"}, {32, "2"}, {36, ""}, {47, "三"}};
    for (auto [column, text] : cells)
        EXPECT_EQ(book.text(3, column), text) << column;
}

TEST_F(Files, TheCombatLogIsExportedWhereAWorkbookIsSet)
{
    std::filesystem::create_directory(folder);
    const std::string path = (folder / "战斗.xlsx").string();
    make_workbook(path);
    engine::World world;
    // Made before a workbook is set, so its button 10 stays hidden; the log made afterwards gets
    // it.
    EXPECT_FALSE(world.create<VKR_05_历史信息内容控制>("plain").筛选按钮[10].active);
    engine::settings().set("combat-log-workbook", path);
    auto& log = world.create<VKR_05_历史信息内容控制>("log");
    log.添加内容(战报::物理, "1.00", "屠夫", "你", "普攻", 120, 900, "");
    EXPECT_TRUE(Hand(log, [&](double seconds) { world.frame(seconds); }).press(log.筛选按钮[10]));
    EXPECT_EQ(Workbook(path).text(1, 1), log.累计内容()[0]);
}

TEST_F(Files, AWorkbookChangesCellsAndKeepsTheRest)
{
    std::filesystem::create_directory(folder);
    std::string path = (folder / "表.xlsx").string();
    EXPECT_THROW(Workbook{path}, std::runtime_error);
    make_workbook(path);
    {
        // The inner scope ends this object before the file is opened again, so the checks below
        // read what was saved. Saving twice shows that a saved book can still be changed.
        Workbook book(path);
        EXPECT_EQ(book.text(2, 2), "hero");
        book.set(2, 3, " <英雄> ");
        book.set(2, 4, 1.1f);
        // Column 28 is AB: 26 for A to Z, then 2. Row 1 is new and has to come before the existing
        // row 2.
        book.set(1, 28, 5);
        book.save();
        book.set(4, 1, "50");
        book.save();
    }
    Workbook book(path);
    const struct {
        int row, column;
        const char* text;
    } cells[] = {{2, 2, "hero"}, {2, 3, " <英雄> "}, {2, 4, "1.1"}, {1, 28, "5"}, {4, 1, "50"}, {3, 1, ""}};
    for (auto [row, column, text] : cells)
        EXPECT_EQ(book.text(row, column), text) << row << ' ' << column;

    zip_t* archive = zip_open(path.c_str(), ZIP_RDONLY, nullptr);
    EXPECT_EQ(zip_get_num_entries(archive, 0), 5);
    std::string sheet(4000, '\0');
    zip_file_t* part = zip_fopen(archive, "xl/worksheets/a.xml", 0);
    sheet.resize(std::size_t(zip_fread(part, sheet.data(), sheet.size())));
    zip_fclose(part);
    zip_discard(archive);
    // Cells stand in order of row and column, so C2 has to go between B2 and D2 and not at the
    // end.
    EXPECT_LT(sheet.find("AB1"), sheet.find("B2"));
    EXPECT_LT(sheet.find("B2"), sheet.find("C2"));
    EXPECT_LT(sheet.find("C2"), sheet.find("D2"));
    // Only the value of D2 changes, from 4 to 1.1; its style 3 stays.
    EXPECT_NE(sheet.find(R"(<c r="D2" s="3">)"), sheet.npos);
    EXPECT_NE(sheet.find("pageMargins"), sheet.npos);
}

} // namespace
