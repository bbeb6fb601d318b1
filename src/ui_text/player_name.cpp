/*
 * Checks a player's name on the client and sends the request to change it. The check returns the
 * first rule broken, so the order of the tests decides which prompt the player sees; the request
 * doesn't repeat the check.
 */
#include "ui_text/player_name.h"

#include "chat/text_filter.h"
#include "engine/widgets.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/client.h"
#include "net/typed_text.h"

std::optional<提示语> 名字拒绝提示(const std::string& 名字)
{
    // Comes first, so that an empty name gets its own prompt and not the one for short names.
    if (名字.empty())
        return 提示语::名字为空;
    if (输入文字检测::包含特殊符号判定(名字) || 含有(名字, 控制字符) || 含有(名字, 隐形字符))
        return 提示语::名字有特殊字符;
    // Measures the display width, not the bytes; both limits themselves are allowed.
    if (const int width = 显示宽度(名字); width < 最短名字 || width > 最长名字)
        return width < 最短名字 ? 提示语::名字过短 : 提示语::名字过长;
    if (输入文字检测::包含禁用词判定(名字))
        return 提示语::名字不合适;
    return std::nullopt;
}

void 请求改名(const std::string& 名字, bool 首次更改)
{
    VKR_角色属性总控& controller = *调用脚本::总督调用公共;
    // Both fields are set before the message goes out, so they are in place when the answer
    // arrives.
    controller.网络信息传递模块->改名为首次更改 = 首次更改;
    controller.网络信息传递模块->请求的名字 = 名字;
    controller.需要一定收到信息的服务器反馈(制作消息("yhm_xg", 字体结合数字数组字典{{名字}, {controller.玩家登录账号ID}}));
}
