#pragma once

#include "engine/widgets.h"

#include <mutex>

// Shows the newest lines of the log over the game.
class 热更新模块代码 : public engine::Node {
public:
    热更新模块代码(engine::Node* parent, std::string name);
    ~热更新模块代码() override;

    static constexpr int maxLines = 50, maxLineLength = 120;
    engine::Text _logStr{this, "_logStr"};
    engine::List<std::string> _lines; // oldest first

    void enabled() override;
    void disabled() override;
    void Log(std::string_view logString);

private:
    void 显示新内容();

    int 监听 = 0;
    std::mutex 写入锁; // any thread may log
    std::vector<std::string> 新内容;
};
