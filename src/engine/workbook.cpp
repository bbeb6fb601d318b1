/*
 * Reads and changes cells in the first sheet of a workbook, which is a zip archive of XML parts.
 * The constructor opens the archive, finds the sheet through the workbook's relations and parses
 * it and the shared texts; reading and setting cells then work on these documents in memory.
 * Saving puts the sheet back into the archive as one part and opens the file again. New texts are
 * stored inside their cells, so the shared texts are only read.
 */
#include "engine/workbook.h"

#include "engine/record.h"

#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>
#include <zip.h>

namespace engine {

namespace {

// 268,435,456 bytes. A part that states a larger size reads as empty before memory is taken for
// it.
constexpr zip_uint64_t longest_part = 256 << 20;

struct CloseArchive {
    // Closes without writing, so changes that were not saved leave the file as it was.
    void operator()(zip_t* archive) const { zip_discard(archive); }
};
using Archive = std::unique_ptr<zip_t, CloseArchive>;

std::string column_name(int column)
{
    std::string name;
    // The letters have no zero, hence the column - 1: 28 gives 27 % 26 = 1, 'B', then 27 / 26 = 1,
    // 'A', together "AB".
    for (; column > 0; column = (column - 1) / 26)
        name.insert(name.begin(), char('A' + (column - 1) % 26));
    return name;
}

int column_number(std::string_view cell)
{
    int column = 0;
    // The row's digits are passed over: "AB12" gives 1 * 26 + 2 = 28.
    for (char c : cell)
        if (c >= 'A' && c <= 'Z')
            column = column * 26 + (c - 'A' + 1);
    return column;
}

// The row or cell with this number. If it is missing, it is inserted where it belongs in the order.
template <class Number>
pugi::xml_node child_at(pugi::xml_node parent, const char* name, int wanted, Number number)
{
    // Relies on ascending numbers, since the first larger one ends the search. A new element has
    // no number yet; cell() adds it.
    for (pugi::xml_node child : parent.children(name)) {
        if (number(child) == wanted)
            return child;
        if (number(child) > wanted)
            return parent.insert_child_before(name, child);
    }
    return parent.append_child(name);
}

// The joined parts of a text, without phonetic hints.
std::string joined_text(pugi::xml_node item)
{
    std::string text = item.child("t").text().get();
    for (pugi::xml_node run : item.children("r"))
        text += run.child("t").text().get();
    return text;
}

} // namespace

struct Workbook::Implementation {
    std::string path, sheet_name;
    Archive archive;
    pugi::xml_document sheet, shared_texts;

    [[noreturn]] void fail(const std::string& problem) const { throw std::runtime_error(path + ": " + problem); }

    // Empty when the part is missing, too long or cut short. load then returns false, because an
    // empty document has no root element.
    std::string read(const std::string& part) const
    {
        zip_stat_t stat;
        if (zip_stat(archive.get(), part.c_str(), 0, &stat) != 0 || stat.size > longest_part)
            return {};
        std::string content(stat.size, '\0');
        zip_file_t* file = zip_fopen(archive.get(), part.c_str(), 0);
        if (!file)
            return {};
        auto size = zip_fread(file, content.data(), content.size());
        zip_fclose(file);
        return size == zip_int64_t(content.size()) ? content : std::string();
    }

    bool load(pugi::xml_document& document, const std::string& part) const
    {
        std::string content = read(part);
        // Texts of nothing but spaces and the XML declaration are dropped by default; both must
        // survive to be written back.
        return document.load_buffer(
            content.data(), content.size(), pugi::parse_default | pugi::parse_ws_pcdata | pugi::parse_declaration);
    }

    // The path of the first sheet inside the archive, which the workbook's relations give.
    std::string first_sheet() const
    {
        pugi::xml_document book, relations;
        if (!load(book, "xl/workbook.xml") || !load(relations, "xl/_rels/workbook.xml.rels"))
            fail("no workbook");
        std::string id = book.child("workbook").child("sheets").child("sheet").attribute("r:id").value();
        auto relation = relations.child("Relationships").find_child_by_attribute("Id", id.c_str());
        std::string target = relation.attribute("Target").value();
        // Targets are relative to xl/ unless they begin with a slash, which names in the archive
        // do not have: "worksheets/sheet1.xml" becomes "xl/worksheets/sheet1.xml".
        return target.starts_with('/') ? target.substr(1) : "xl/" + target;
    }

    pugi::xml_node cell(int row, int column)
    {
        auto data = sheet.child("worksheet").child("sheetData");
        auto line = child_at(data, "row", row, [](pugi::xml_node node) { return node.attribute("r").as_int(); });
        if (!line.attribute("r"))
            line.append_attribute("r") = row;
        auto cell = child_at(line, "c", column, [](pugi::xml_node node) { return column_number(node.attribute("r").value()); });
        if (!cell.attribute("r"))
            cell.append_attribute("r") = (column_name(column) + std::to_string(row)).c_str();
        // The old type and content, a formula included, must go before a new value comes in. Other
        // attributes, such as the style, stay.
        cell.remove_attribute("t");
        cell.remove_children();
        return cell;
    }
};

Workbook::Workbook(std::string path) : implementation_(std::make_unique<Implementation>())
{
    auto& self = *implementation_;
    self.path = std::move(path);
    int problem = 0;
    self.archive.reset(zip_open(self.path.c_str(), 0, &problem));
    if (!self.archive) {
        zip_error_t error;
        zip_error_init_with_code(&error, problem);
        std::string text = zip_error_strerror(&error);
        zip_error_fini(&error);
        self.fail(text);
    }
    self.sheet_name = self.first_sheet();
    if (!self.load(self.sheet, self.sheet_name))
        self.fail("no worksheet");
    // Not checked, because a workbook may have no shared texts.
    self.load(self.shared_texts, "xl/sharedStrings.xml");
}

Workbook::~Workbook() = default;

std::string Workbook::text(int row, int column) const
{
    const auto& self = *implementation_;
    // A missing row or cell gives a null node, and reading from that gives empty text, so no
    // checks are needed.
    auto line = self.sheet.child("worksheet").child("sheetData").find_child_by_attribute("row", "r", std::to_string(row).c_str());
    auto cell = line.find_child_by_attribute("c", "r", (column_name(column) + std::to_string(row)).c_str());
    std::string_view kind = cell.attribute("t").value();
    if (kind == "inlineStr")
        return joined_text(cell.child("is"));
    if (kind != "s")
        return cell.child("v").text().get();
    // The shared text's index counts from 0, so the countdown meets 0 at the wanted item: for 2,
    // at the third.
    int wanted = cell.child("v").text().as_int();
    for (pugi::xml_node item : self.shared_texts.child("sst").children("si"))
        if (wanted-- == 0)
            return joined_text(item);
    return {};
}

void Workbook::set(int row, int column, std::string_view text)
{
    auto cell = implementation_->cell(row, column);
    cell.append_attribute("t") = "inlineStr";
    auto content = cell.append_child("is").append_child("t");
    // Without this, spaces at the ends of the text may be lost when the file is read.
    content.append_attribute("xml:space") = "preserve";
    content.text().set(std::string(text).c_str());
}

void Workbook::set(int row, int column, int number) { implementation_->cell(row, column).append_child("v").text().set(number); }

void Workbook::set(int row, int column, float number)
{
    std::string digits;
    json::write(digits, number);
    implementation_->cell(row, column).append_child("v").text().set(digits.c_str());
}

void Workbook::save()
{
    auto& self = *implementation_;
    std::ostringstream out;
    self.sheet.save(out, "", pugi::format_raw);
    // Must live until zip_close, which is when the buffer is read; the 0 below leaves its
    // ownership here.
    std::string content = out.str();
    zip_t* archive = self.archive.get();
    zip_source_t* source = zip_source_buffer(archive, content.data(), content.size(), 0);
    if (!source || zip_file_add(archive, self.sheet_name.c_str(), source, ZIP_FL_OVERWRITE) < 0 || zip_close(archive) != 0)
        self.fail(zip_strerror(archive));
    // zip_close has freed the archive, so the pointer is let go without a second close.
    self.archive.release();
    self.archive.reset(zip_open(self.path.c_str(), 0, nullptr)); // opened again for the next change
}

} // namespace engine
