#include "lobby/lobby_pages.h"

大厅页面组::大厅页面组(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (engine::Node* page :
        std::initializer_list<engine::Node*>{&大页面, &角色相册, &局外控制, &店铺, &多活动, &更新内容, &图鉴, &常规导航})
        hide(*page); // each until it is opened
    排行榜.active = false;

    大页面.局外按钮 = 常规导航.点击按钮字体[3];
    大页面.店铺按钮 = 常规导航.点击按钮字体[4];
    常规导航.隐藏显示更新button按钮.on_click = [this] { 主页面登陆UI.进入更新统计面板(); };
}
