#pragma once

#include "engine/node.h"

namespace engine {
class Text;
}
class VKR_主界面_道具;
class VKR_角色属性总控;

// The words of the interface in the current language: labels that it rewrites itself, and tables that others read when they need
// a word.
class ALL_所有需要翻译在这里调用 : public engine::Node {
public:
    using Node::Node;

    // Labels that stand on many pages; the scene links them.
    template <std::size_t N>
    using Labels = engine::Array<engine::Link<engine::Text>, N>;
    Labels<15> 主页面选项text;
    Labels<6> 头像设置text;
    Labels<13> 主页面卷轴内容text;
    Labels<64> 解锁内容提示按顺序text;
    Labels<13> 排行榜页面text;
    Labels<8> 英灵手册text;
    Labels<19> 聊天窗口text;
    Labels<12> 游戏战斗内UItext;

    engine::Array<std::string, 59> 提示窗口内容整合; // prompts, mostly shown as toasts
    engine::Array<std::string, 20> 局外类型内容整合;
    engine::Array<std::string, 81> 设置列表里用到的词语整合;
    engine::Array<std::string, 17> 擂台赛用到的词语整合;

    engine::Link<VKR_主界面_道具> 更新道具内容;
    engine::Link<VKR_角色属性总控> 总督调用;

    void created() override;
    std::function<void()> 语言已更换; // for labels that mix words with the account's numbers

    void 玩家选择调整语言(int 语言几); // 0 Chinese, 1 English
    void 统一更新一下所有的TEXT文件();
};
