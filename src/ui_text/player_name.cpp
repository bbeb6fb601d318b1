#include "ui_text/player_name.h"

#include "chat/text_filter.h"
#include "engine/widgets.h"
#include "match/controller.h"
#include "match/hub.h"
#include "net/client.h"
#include "net/typed_text.h"

int 名字拒绝提示(const std::string& 名字)
{
    int width = 显示宽度(名字);
    return 名字.empty()                        ? 11
        : 输入文字检测::包含特殊符号判定(名字) ? 12
        : width < 最短名字                     ? 13
        : width > 最长名字                     ? 14
        : 输入文字检测::包含禁用词判定(名字)   ? 15
                                               : 0;
}

void 请求改名(const std::string& 名字, bool 首次更改)
{
    VKR_角色属性总控& controller = *调用脚本::总督调用公共;
    controller.网络信息传递模块->改名为首次更改 = 首次更改;
    controller.需要一定收到信息的服务器反馈(制作消息("yhm_xg", 字体结合数字数组字典{{名字}, {controller.玩家登录账号ID}}));
}
