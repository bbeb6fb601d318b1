#include "ui_text/web_page.h"

#include "engine/log.h"

#include <spawn.h>
#include <sys/wait.h>
#include <thread>

extern char** environ;

// The address goes to the browser as one argument, never through a shell, and only when it is a web page's.
void NativeUrlOpener::Open(const std::string& url)
{
    if (!url.starts_with("https://") && !url.starts_with("http://"))
        return engine::log_warning("不是网页地址：" + url);
    std::string program = "xdg-open", address = url;
    char* arguments[] = {program.data(), address.data(), nullptr};
    pid_t child = 0;
    if (posix_spawnp(&child, program.c_str(), nullptr, nullptr, arguments, environ) != 0)
        return engine::log_warning("无法打开浏览器：" + url);
    std::thread([child] { waitpid(child, nullptr, 0); }).detach();
}
