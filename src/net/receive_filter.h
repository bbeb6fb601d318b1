#pragma once
// Checks what arrives from the server, so that only valid text reaches the client.

#include <optional>
#include <string>

struct 包装信息 {
    std::string Body; // one line, without its end
};

struct 自定义接收筛选器 {
    // Takes a frame as the connection cut it at CR LF. One that is no UTF-8 is logged as bytes and gives nothing.
    static std::optional<包装信息> ResolvePackage(std::string 帧);
};
