/*
 * Shows the current champion and takes a challenge from button to result. A press asks the server
 * for permission, its consent triggers the actual fight request, and the fighters' data then
 * starts the change to the match. Win and loss both measure the elapsed time, show their end
 * screen and report back. The buttons stay locked from the press until a refusal arrives or the
 * match begins.
 */
#include "modes/spare/champion_panel.h"

#include "engine/motions.h"
#include "match/controller.h"
#include "match/hub.h"
#include "modes/arena_master.h"
#include "staging/end_screens.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

using engine::List;

void 擂主面板::created()
{
    战斗button1.on_click = [this] { 点击了挑战(挑战); };
    战斗button2.on_click = [this] { 点击了挑战(送擂); };
    engine::set_steps(按钮动态1, "bump");
    engine::set_steps(按钮动态2, "bump");
}

void 擂主面板::选择方式(int 方式)
{
    constexpr engine::Color 选中颜色 = "#FFCB00", 未选颜色 = "#898989";
    点击声();
    (方式 == 挑战 ? 按钮动态1 : 按钮动态2).restart();
    for (int i = 0; i < 选项框.size(); ++i) {
        // This relies on 送擂 being the number right after 挑战, in the order of the frames.
        const bool 选中 = 挑战 + i == 方式;
        选项框[i].color = 选中 ? 选中颜色 : 未选颜色;
        选项连线[i].active = 战斗提示[i].active = 选中;
    }
}

void 擂主面板::允许战斗(bool 允许) { 战斗button1.interactable = 战斗button2.interactable = 允许; }

void 擂主面板::点击了挑战(int 挑战几)
{
    允许战斗(false);
    防止连续判定BUG = false;
    挑战判定几 = 挑战几;
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_ZDPD", 总督调用->玩家登录账号ID));
}

void 擂主面板::请求战斗(int 自身, int 擂主, int 方式)
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_PK", List<int>{自身, 擂主, 方式, 总督调用->玩家登录账号ID}));
}

void 擂主面板::服务器返回当前挑战判定()
{
    // One press may send one fight request, so a repeated consent stops here; 点击了挑战 clears the
    // flag.
    if (std::exchange(防止连续判定BUG, true))
        return;
    总督调用->擂台比赛模式 = 普通对局;
    请求战斗(自身数据编号, 擂主编号, 挑战判定几);
}

void 擂主面板::点击了测试战斗()
{
    constexpr int 第一份记录 = 1, 第二份记录 = 2;
    请求战斗(第一份记录, 第二份记录, 挑战);
}

void 擂主面板::擂主数据传递回来(const 字体结合数字数组字典& 擂主数据)
{
    // The names are positions in the numbers and texts received, so their order must follow the
    // message.
    enum { 己方编号, 己方名次, 对方编号, 对方名次, 对方连胜, 对方头像, 对方头像框 };
    enum { 己方角色, 对方角色, 对方名称 };
    const auto& [文, 数] = 擂主数据;
    自身数据编号 = 数[己方编号];
    擂主编号 = 数[对方编号];
    自身角色 = 文[己方角色];

    const bool 有数据 = 自身数据编号 != -1;
    挑战擂主提示.active = 战斗button1.active = 战斗button2.active = 有数据;
    无法挑战标记.active = !有数据;
    自身名次.text = 有数据 ? std::to_string(数[己方名次]) : "";
    自身角色图片.sprite = 有数据 ? 英雄形象(自身角色) : nullptr;

    // Drawn even when a real champion exists, because 擂台双方对战信息收到 later uses it to complete or
    // replace the opponent's data.
    替补 = NPC擂主::抽取(*总督调用);
    if (擂主编号 == -1)
        显示擂主(替补, 1);
    else
        显示擂主({数[对方头像], 数[对方头像框], 数[对方名次], 文[对方名称], 文[对方角色]}, 数[对方连胜]);
}

void 擂主面板::显示擂主(const NPC擂主& 擂主, int 连胜次数)
{
    constexpr int 连胜词语 = 12;
    擂主名称.text = 擂主.NPC玩家名称;
    擂主名次.text = std::to_string(擂主.NPC随机名次);
    擂主角色图片.sprite = 英雄形象(擂主.NPC角色名称);
    擂主头像.sprite = 头像图片(擂主.NPC头像);
    擂主头像框.sprite = 头像框图片(擂主.NPC头像框);
    连胜.text = std::to_string(连胜次数) + 调用脚本::翻译共用->擂台赛用到的词语整合[连胜词语] + "!";
}

void 擂主面板::擂台双方对战信息收到(const List<角色整局信息存储字典>& 对战数据传递)
{
    擂台自身数据 = 更新完善数据返回(对战数据传递[0]);
    擂台对手数据 = 替补.补全或顶替(*总督调用, 对战数据传递[1]);
    进入擂台战斗动画();
}

void 擂主面板::进入擂台战斗动画() { restart(&擂主面板::进入战斗页面); }

engine::Routine 擂主面板::进入战斗页面()
{
    auto& 页面 = *总督调用->擂台恢复到主页状态调用;
    页面.开始换景();
    // The hall is left only after this wait, so that the switch happens behind the waves.
    co_await engine::wait_behind("sea waves", 页面.换景时长);
    // The match seats whom the challenge controller holds.
    总督调用->新擂台数据调用->擂台自身数据 = 擂台自身数据;
    总督调用->新擂台数据调用->擂台对手数据 = 擂台对手数据;
    页面.离开大厅开战(特殊战斗::挑战);
    // Taken after the transition, so the reported seconds do not include it.
    开始时间 = engine::real_now();
    允许战斗(true);
}

void 擂主面板::战斗结束时间判定() { 开始到结束一共经过了多少秒 = engine::real_now() - 开始时间; }

void 擂主面板::擂主挑战胜利()
{
    战斗结束时间判定();
    总督调用->游戏胜利调用->设置VKR擂主胜利显示(挑战判定::擂主, int(开始到结束一共经过了多少秒));
    // The rank is read back from the text on screen, so whatever changes that label also changes
    // the report.
    const 字体结合数字数组字典 内容{
        {自身角色, 总督调用->游戏本局玩家名称}, {总督调用->玩家登录账号ID, 自身数据编号, 自身名次.number()}};
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_Win", 内容));
}

void 擂主面板::擂主挑战失败()
{
    战斗结束时间判定();
    总督调用->游戏失败调用->设置VKR擂主失败显示(挑战判定::擂主, int(开始到结束一共经过了多少秒));
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_LT_Lose", 自身数据编号));
}
