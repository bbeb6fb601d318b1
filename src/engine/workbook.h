#pragma once
// An existing .xlsx file: cells of its first sheet are read and changed, everything else in it stays as it is.

#include <memory>
#include <string>
#include <string_view>

namespace engine {

// Each operation throws std::runtime_error if the file cannot be read or written, or has no such sheet.
class Workbook {
public:
    explicit Workbook(std::string path);
    ~Workbook();

    // Rows and columns count from 1.
    std::string text(int row, int column) const; // empty when there is no such cell
    void set(int row, int column, std::string_view text);
    void set(int row, int column, const char* text) { set(row, column, std::string_view(text)); }
    void set(int row, int column, int number);
    void set(int row, int column, float number);
    void save(); // the whole new file or the old one

private:
    struct Implementation;
    std::unique_ptr<Implementation> implementation_;
};

} // namespace engine
