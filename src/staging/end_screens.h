#pragma once
// Victory and defeat: the screens that cover the battlefield when a match or a challenge is over.

#include "engine/engine.h"
#include "ui_text/words_table.h"

class VKR_角色属性总控;

std::string 名次文字(int 名次); // on a podium

// Where the return button leads: to the results page, or straight to the lobby.
enum class 结束判定 { 无, 正常对局, 擂台 };

// How a challenge ended.
namespace 挑战判定 {
enum : int { 擂主 = 1, 天梯 = 2, 超时 = 3, 支持者 = 100 };
}

// What both screens share.
class 结束画面 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    结束判定 当前结束判定 = 结束判定::无;

    engine::Node 画面{this, "画面"};
    engine::Text 名次{&画面, "名次"}; // on the podium
    engine::Text 外部常规显示数据{&画面, "外部常规显示数据"};
    engine::Button 详细数据按钮{&画面, "详细数据按钮", this, &结束画面::展开具体数据};
    engine::Button 返回按钮{&画面, "返回按钮", this, &结束画面::点击返回主页面按钮};
    engine::Button 查看战斗按钮{&画面, "查看战斗按钮", this, &结束画面::点击返回查看战斗信息};
    engine::Button 擂主回到主页面按钮{this, "擂主回到主页面按钮", this, &结束画面::点击返回主页面按钮},
        正常战斗主页面按钮{this, "正常战斗主页面按钮", this, &结束画面::点击返回主页面按钮}; // on the battlefield

    engine::Node 详细数据{&画面, "详细数据"};
    engine::Parts<engine::Node, 3> 数据栏{&详细数据, "数据栏"}; // each text slides within its column
    engine::Text 具体数据内容{&数据栏[0], "具体数据内容"}, 挑战积分内容{&数据栏[1], "挑战积分内容"},
        统计MVP{&数据栏[2], "统计MVP"};
    engine::Image 本局角色头像{&详细数据, "本局角色头像"}, 段位图片{&详细数据, "段位图片"}, MVP头像{&详细数据, "MVP头像"};
    engine::Button 关闭开启数据{&详细数据, "关闭开启数据", this, &结束画面::关闭具体数据};
    engine::Motion 关闭开启数据动画{&关闭开启数据, "关闭开启数据动画"};

    void created() override;

    void 展开具体数据();
    void 关闭具体数据();
    void 点击返回主页面按钮();
    void 点击返回查看战斗信息();

protected:
    void 打开(结束判定 判定);
    void 显示挑战结果(const Words& 结果, int 用时);

private:
    void 填写具体数据();
    void 展示最后战况();
};

class UI_游戏胜利控制 : public 结束画面 {
public:
    using 结束画面::结束画面;

    engine::Image 金条{&画面, "金条"}, 红色丝带条{&画面, "红色丝带条"};
    engine::Skeleton 胜利_骨骼动画{&画面, "胜利_骨骼动画"};
    engine::Text WIN字体{&画面, "WIN字体"};
    engine::Node 彩纸{&画面, "彩纸"};

    void 设置VKR胜利数据(int 战斗时间, int 玩家排名第几, int 总玩家数, const std::string& 玩家当前段位);
    void 设置VKR擂主胜利显示(int 判定, int 用时);
    void 显示天梯排名(int 排名); // which the challenge has won
    void 测试胜利返回问题();     // without a caller

private:
    void 恢复初始状态();
    engine::Routine 胜利动画展示();
};

class UI_游戏失败控制 : public 结束画面 {
public:
    using 结束画面::结束画面;

    engine::Image 黑条{&画面, "黑条"};
    engine::Parts<engine::Image, 3> 墓碑{&画面, "墓碑"}, 墓碑叹号{&画面, "墓碑叹号"};
    engine::Image 草{&画面, "草"};
    engine::Skeleton 失败_骨骼动画{&画面, "失败_骨骼动画"};
    // A room's match goes on without the player. While it needs this device as its host, the page's state is "hosting".
    engine::Node 主机提示{&画面, "主机提示"};
    engine::Text 房间局势{this, "房间局势"}; // at the base, between the fights

    void created() override;

    void 设置VKR失败数据(int 作战时间, int 最终排名, const std::string& 玩家当前段位);
    void 设置VKR擂主失败显示(int 判定, int 用时);

private:
    void 恢复初始状态();
    void 更新房间局势();
    void 跳动叹号(int 第几个);
    engine::Routine 失败动画展示();

    bool 来自房间 = false;
};
