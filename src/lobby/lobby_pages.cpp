#include "lobby/lobby_pages.h"

大厅页面组::大厅页面组(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    for (engine::Node* page :
        std::initializer_list<engine::Node*>{&大页面, &角色相册, &局外控制, &店铺, &多活动, &更新内容, &图鉴, &常规导航})
        hide(*page); // each until it is opened
    排行榜.active = false;
    图鉴.流派控制 = 流派面板;
    流派面板.视图开关.active = false; // only a match has schools of its own
    图鉴.装备控制 = 图鉴装备;
    图鉴.遗物控制 = 图鉴遗物;
    连接主页();
    连接店铺();
}

void 大厅页面组::连接主页()
{
    大页面.局外按钮 = 常规导航.点击按钮字体[3];
    大页面.店铺按钮 = 常规导航.点击按钮字体[4];
    常规导航.隐藏显示更新button按钮 = 大页面.更新按钮;
    多活动.周签到提示按钮 = 大页面.签到提示;
    大页面.签到提示.active = false;
    大页面.签到按钮.on_click = [this] { 常规导航.打开周签到(); };
    大页面.更新按钮.on_click = [this] { 主页面登陆UI.进入更新统计面板(); };
    大页面.图鉴按钮.on_click = [this] { 主页面登陆UI.进入模块(VKR_登录页面操控::图鉴); };

    匹配排位选择.主页 = 大页面;
    赛季路程.关闭按钮.on_click = [this] {
        赛季路程.点击X关闭了排位模式();
        匹配排位选择.玩家点击返回主菜单();
    };
    匹配模式.关闭按钮.on_click = [this] {
        匹配模式.点击X关闭匹配模式();
        匹配排位选择.玩家点击返回主菜单();
    };
    赛季路程.视图按钮[赛季路程.赛季之路].on_click = [this] { 匹配排位选择.切换到排位之路(); };
    赛季路程.视图按钮[赛季路程.每日挑战].on_click = [this] { 赛季路程.初始化每日挑战界面(); };
    赛季路程.视图按钮[赛季路程.巅峰之路].on_click = [this] { 匹配排位选择.切换到巅峰之旅(); };
}

void 大厅页面组::连接店铺()
{
    // The eight dipper items stand in their order; the last one shares its stall with the shards.
    auto& stalls = 店铺.单例显示关闭控制;
    constexpr int stall_of_item[12] = {0, 1, 2, 3, 4, 5, 6, 7, 7, 8, 9, 10};
    for (int item = 0; item < 道具购买.单体调用.size(); ++item)
        道具购买.单体调用[item] = stalls[stall_of_item[item]];
    抽奖.调用抽奖卷购买传递 = stalls[9];
    改名.调用改名卡购买传递 = stalls[10];

    // The lowest stalls lie behind these buttons.
    for (engine::Node* button : {&道具购买.确认按钮, &道具购买.取消按钮, &改名.确认按钮, &改名.取消按钮, &抽奖.放弃按钮})
        button->on_press = [&stalls](engine::Vec2) {
            for (int i = 8; i < stalls.size(); ++i)
                engine::ignore_double_click(stalls[i]);
        };
}
