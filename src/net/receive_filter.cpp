#include "net/receive_filter.h"

#include "engine/log.h"

#include <fmt/ranges.h>

#include <bit>
#include <vector>

namespace {

// Checks the form of UTF-8: the number of leading 1 bits in a character's first byte is its length, and each following byte
// begins with a single 1 bit.
bool 是UTF8(const std::string& 字节)
{
    int 还差 = 0;
    for (char 一个 : 字节) {
        const int 前导 = std::countl_one(static_cast<unsigned char>(一个));
        if ((前导 == 1) != (还差 > 0) || 前导 > 4)
            return false;
        还差 = 还差 > 0 ? 还差 - 1 : std::max(前导 - 1, 0);
    }
    return 还差 == 0;
}

} // namespace

std::optional<包装信息> 自定义接收筛选器::ResolvePackage(std::string 帧)
{
    if (是UTF8(帧))
        return 包装信息{std::move(帧)};
    const std::vector<unsigned char> 字节(帧.begin(), 帧.end());
    engine::log_error(fmt::format("解析消息异常: no UTF-8\n原始数据: {:02X}", fmt::join(字节, "-")));
    return std::nullopt;
}
