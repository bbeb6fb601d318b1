#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

class KX_client;
class VKR_000_联机对战功能开发模块;
class 聊天窗口内容脚本;
class 聊天窗口脚本控制;
class VKR_角色属性总控;

// A hero whose rating the player can share.
class VKR_00_聊天窗口角色卡牌单例 : public engine::Node {
public:
    VKR_00_聊天窗口角色卡牌单例(engine::Node* parent, std::string name);

    engine::Link<聊天窗口脚本控制> 聊天窗口调用;
    int 当前自身位置 = 0;
    engine::Image 设置角色图片{this, "设置角色图片"};
    engine::Text 设置角色点击名称{this, "设置角色点击名称"};
    engine::Text 设置角色当前积分{this, "设置角色当前积分"};

    void 设置角色属性();
    void 点击自身();
};

// The chat's last four lines, on the lobby's home page.
class 聊天摘要 : public engine::Text {
public:
    using Text::Text;
};

// The one chat of all players, in the lobby and during a match.
class 聊天窗口脚本控制 : public engine::Node {
public:
    聊天窗口脚本控制(engine::Node* parent, std::string name);
    void created() override;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<KX_client> 网络信息传输;
    engine::Link<VKR_000_联机对战功能开发模块> 测试房间;
    engine::Link<engine::Text> 局内聊天小窗口内容添加; // the last line, shown over a match
    engine::Link<聊天摘要> 普通聊天内容增加;

    engine::Node 报幕员{this, "报幕员"};     // a puppet beside the lobby's chat room
    engine::Node 空白提示{this, "空白提示"}; // until somebody speaks
    engine::ScrollView 滚动条{this, "滚动条"};
    engine::InputField 输入框{this, "输入框"};
    engine::Text 输入提示{&输入框, "输入提示"};
    engine::Button 发送按钮{this, "点击发送信息", &聊天窗口脚本控制::点击发送信息};
    engine::Image 发送按钮倒计时{&发送按钮, "发送按钮倒计时"};
    engine::Button 表情按钮{this, "点击表情包", &聊天窗口脚本控制::点击表情包};
    engine::Text 表情按钮text{&表情按钮, "表情按钮text"};
    engine::Button 分享按钮{this, "点击卡牌分享", &聊天窗口脚本控制::点击卡牌分享};
    engine::ScrollView 表情窗口{this, "表情窗口"}, 英魂分享窗口{this, "英魂分享窗口"};
    engine::Parts<engine::Text, 16> 表情text{&表情窗口.content, "表情text"};
    engine::Parts<VKR_00_聊天窗口角色卡牌单例, 28> 所有单例{&英魂分享窗口.content, "所有单例"};
    engine::Button 局内对战button返回{this, "局内对战button返回", &聊天窗口脚本控制::战斗内点击聊天窗口关闭};
    engine::Text 返回text{&局内对战button返回, "返回text"};
    engine::Node 大厅返回按钮{this, "大厅返回按钮"}; // takes its place in the lobby's chat room

    engine::Array<聊天窗口内容脚本*, 20> 展开聊天窗口保留控制; // the newest lines, in a ring
    bool 判断特殊符号 = false;                                 // the line that is being sent must not go out
    int 数字 = 0;                                              // ring slot of the newest line
    bool 判断是否玩家在滑动聊天信息 = false;
    int 输入内容总数 = 0;
    int 展开保留数字 = 0;
    engine::Array<std::string, 4> 聊天内容缩写;

    void 玩家输入聊天信息(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容, int 排位积分, int 头像框,
        const std::string& 角色卡牌名称, int 角色卡牌积分);
    void 有其他玩家输入聊天信息(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容, int 排位积分, int 头像框,
        const std::string& 角色卡牌名称, int 角色卡牌积分);
    void 点击发送信息();
    void 点击发送表情包(int 几); // 1 to 16
    void 点击发送卡牌信息(int 角色几);
    void 点击卡牌分享();
    void 点击表情包();
    void 关闭展开页面();
    void 玩家滑动信息();
    void 战斗内点击显示聊天窗口();
    void 战斗内点击聊天窗口关闭();
    void 聊天窗口清0(); // without a caller
    void 设置到最下方();

private:
    void 输入内容调用(const std::string& 玩家名字, int 玩家头像, const std::string& 信息内容, int 排位积分, int 头像框, bool 本地,
        const std::string& 角色卡牌名称, int 角色卡牌积分);
    void 局内对战普通窗口(const std::string& 名字, const std::string& 内容);
    void 普通聊天窗口信息更新(const std::string& 名字, const std::string& 内容);
    void 显示输入状态();
    bool 执行口令(const std::string& 内容);
    void 显示自己的话(const std::string& 内容, const std::string& 角色名称, int 评分);
    void 切换窗口(engine::ScrollView& 窗口, engine::ScrollView& 另一个);
    void 发送信息限制时间();
    engine::Routine 等待滑动结束();
    engine::Routine 帧末滚到最下方();
};
