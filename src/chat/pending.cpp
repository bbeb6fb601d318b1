// Declared, but not built yet.

#include "chat/chat_bubble.h"
#include "chat/chat_window.h"
#include "chat/friend_entry.h"
#include "chat/text_filter.h"

#include "engine/pending.h"

using engine::pending;

// clang-format off
void 聊天窗口内容脚本::设置聊天内容及数据(const std::string&, int, const std::string&, int, int, bool, const std::string&, int) { pending("聊天窗口内容脚本::设置聊天内容及数据"); }
// The bodies below only pass their own name to `pending`. The name is a plain string, so it has to
// be changed by hand when a member is renamed.
void VKR_00_聊天窗口角色卡牌单例::设置角色属性() { pending("VKR_00_聊天窗口角色卡牌单例::设置角色属性"); }
void VKR_00_聊天窗口角色卡牌单例::点击自身() { pending("VKR_00_聊天窗口角色卡牌单例::点击自身"); }
void 聊天窗口脚本控制::玩家输入聊天信息(const std::string&, int, const std::string&, int, int, const std::string&, int) { pending("聊天窗口脚本控制::玩家输入聊天信息"); }
void 聊天窗口脚本控制::有其他玩家输入聊天信息(const std::string&, int, const std::string&, int, int, const std::string&, int) { pending("聊天窗口脚本控制::有其他玩家输入聊天信息"); }
// chat_window.cpp defines this member too, and a program can link only one definition of it.
void 聊天窗口脚本控制::点击发送信息() { pending("聊天窗口脚本控制::点击发送信息"); }
void 聊天窗口脚本控制::点击发送表情包(int) { pending("聊天窗口脚本控制::点击发送表情包"); }
void 聊天窗口脚本控制::点击发送卡牌信息(int) { pending("聊天窗口脚本控制::点击发送卡牌信息"); }
void 聊天窗口脚本控制::点击卡牌分享() { pending("聊天窗口脚本控制::点击卡牌分享"); }
void 聊天窗口脚本控制::点击表情包() { pending("聊天窗口脚本控制::点击表情包"); }
void 聊天窗口脚本控制::关闭展开页面() { pending("聊天窗口脚本控制::关闭展开页面"); }
void 聊天窗口脚本控制::玩家滑动信息() { pending("聊天窗口脚本控制::玩家滑动信息"); }
void 聊天窗口脚本控制::战斗内点击显示聊天窗口() { pending("聊天窗口脚本控制::战斗内点击显示聊天窗口"); }
void 聊天窗口脚本控制::战斗内点击聊天窗口关闭() { pending("聊天窗口脚本控制::战斗内点击聊天窗口关闭"); }
void 聊天窗口脚本控制::聊天窗口清0() { pending("聊天窗口脚本控制::聊天窗口清0"); }
void 聊天窗口脚本控制::设置到最下方() { pending("聊天窗口脚本控制::设置到最下方"); }
void UI_好友框数据::设置内容及数据(int, const std::string&, int, int, int, int, engine::Date, int) { pending("UI_好友框数据::设置内容及数据"); }
void UI_好友框数据::刷新玩家在线状态() { pending("UI_好友框数据::刷新玩家在线状态"); }
// The header in chat/spare gives this method an inline body, so it cannot be included together
// with this definition.
void UI_好友框数据::点击好友互动() { pending("UI_好友框数据::点击好友互动"); }
bool 输入文字检测::包含特殊符号判定(std::string_view) { pending("输入文字检测::包含特殊符号判定"); return false; }
// 点击发送信息 takes false as "nothing forbidden" and goes on to its length check, so with this body no
// line is refused for its words.
bool 输入文字检测::包含禁用词判定(std::string_view) { pending("输入文字检测::包含禁用词判定"); return false; }
