/*
 * Replaces the numbered school tags and their closing tag with colour tags in one pass and copies
 * all other bytes unchanged.
 */
#include "cards/keywords.h"

#include <charconv>

std::string 标出关键词(std::string_view 文本)
{
    static constexpr const char* 流派颜色[16] = {"#FF676B", "#83FF69", "#25C601", "#FFF836", "#76B9FD", "#FEA5FF", "#FFDA78",
        "#DFAEFF", "#8FFFFE", "#FF0000", "#C08CFA", "#FA8C41", "#FFF109", "#ABABAB", "#AADFE0", "#CCBAEC"};
    std::string 结果;
    for (std::size_t i = 0; i < 文本.size(); ++i) {
        if (文本.substr(i, 3) == "</>") {
            结果 += "</color>";
            i += 2;
            continue;
        }
        // It stays -1 when no digits follow. Such a tag, or a number from 16 up, is copied as it
        // stands.
        int 流派 = -1;
        const char *数字 = 文本.data() + i + 1, *末尾 = 文本.data() + 文本.size();
        auto 读完 = 文本[i] == '<' ? std::from_chars(数字, 末尾, 流派).ptr : 数字;
        if (流派 >= 0 && 流派 < 16 && 读完 != 末尾 && *读完 == '>') {
            结果 += std::string("<color=") + 流派颜色[流派] + ">";
            // Stops on the closing bracket, which the loop's own step then passes.
            i = std::size_t(读完 - 文本.data());
        } else {
            结果 += 文本[i];
        }
    }
    return 结果;
}
