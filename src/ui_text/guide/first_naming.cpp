/*
 * Runs the page where a new account picks its name. 初始化 puts the page in front of the lobby, and
 * 确定更改名字 checks the text before it asks the server. A refusal leaves the page open for another
 * try, while success or skipping ends in 回到大厅.
 */
#include "ui_text/guide/first_naming.h"

#include "match/controller.h"
#include "net/client.h"
#include "net/profile.h"
#include "net/typed_text.h"
#include "ui_text/feedback.h"
#include "ui_text/guide/guide.h"
#include "ui_text/language.h"
#include "ui_text/player_name.h"
#include "ui_text/toast.h"

using engine::tween;

VKR_00_主页面首次登陆改名::VKR_00_主页面首次登陆改名(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    active = false;
    当前输入名字.limit = 短框字数;
}

void VKR_00_主页面首次登陆改名::初始化()
{
    常规导航UI->active = false;
    hide(*隐藏显示主页面, 0.5);
    播放界面音效("音效/首次登录", 0.6f);
    active = true;
    show(*this);
    改名字按钮.restart();
    // A tween left from an earlier opening would go on typing into the cleared text.
    kill_tweens(创建名字介绍);
    创建名字介绍.text.clear();
    tween(创建名字介绍)
        .type(双语("名字是通往另一个世界的钥匙。\n输入一个闪耀的名字吧…",
                  "A name is the key to another world.\nEnter one that shines…"),
            2)
        .ease(engine::Ease::linear);
    当前输入名字.text.clear();
    当前输入名字.placeholder = 双语("2 到 6 个汉字，或 4 到 12 个字母", "4 to 12 letters");
    点击声();
    剧情开始介绍.初始化();
}

void VKR_00_主页面首次登陆改名::确定更改名字()
{
    点击声();
    if (const auto refusal = 名字拒绝提示(当前输入名字.text))
        return 拒绝输入(当前输入名字, 提示词(*refusal));
    剧情开始介绍.关闭意念残页();
    请求改名(当前输入名字.text, true);
}

void VKR_00_主页面首次登陆改名::服务器返回该名字已存在() { 拒绝输入(当前输入名字, 提示词(提示语::名字已存在)); }

void VKR_00_主页面首次登陆改名::服务器数据返回可以更改()
{
    // Takes the name that was requested, since the input field may have changed before the answer
    // came.
    总督调用->头像框选择状态恢复调用->玩家名字修改统一调整(总督调用->网络信息传递模块->请求的名字);
    弹出提示(提示语::改名成功);
    回到大厅();
}

void VKR_00_主页面首次登陆改名::测试___跳过名字更改() { 回到大厅(); }

void VKR_00_主页面首次登陆改名::回到大厅()
{
    常规导航UI->active = true;
    show(*隐藏显示主页面, 0.2);
    改名字按钮.stop();
    剧情开始介绍.音乐.归还();
    hide(*this, 0.5);
    // Waits as long as the fade, so the page is not switched off halfway.
    after(0.5, [this] {
        active = false;
        改名后提示->主页状态更新提示内容("新手小课堂提示");
    });
}
