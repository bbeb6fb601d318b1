#pragma once
// The player's panel in the lobby: avatar, points, currencies, and the panels beside the hero. After a login, the account's data
// enter the game here.

#include "engine/skeleton.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "engine/widgets.h"
#include "lobby/frame_cell.h"
#include "match/shared_tables.h"
#include "net/account_record.h"

class VKR_00_主页面大页面控制;
class VKR_00_主页面排位激励;
class VKR_00_活动更新提示;
class VKR_08_NEW天梯赛玩法总控制;
class VKR_0_每日登陆奖励;
class VKR_角色属性总控;
class 聊天窗口脚本控制;
struct 字体结合数字数组字典;

class VKR_01_玩家角色头像设置 : public engine::Node {
public:
    VKR_01_玩家角色头像设置(Node* parent, std::string name);

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_00_主页面排位激励> 排位激励提示;
    engine::Link<VKR_00_活动更新提示> 活动更新提示;
    engine::Link<VKR_00_主页面大页面控制> 更新大厅等级状态;
    engine::Link<VKR_08_NEW天梯赛玩法总控制> 天梯玩法调用;
    engine::Link<VKR_0_每日登陆奖励> 每日登陆奖励显示关闭;
    engine::Link<聊天窗口脚本控制> 聊天窗口;
    engine::Link<engine::Node> 隐藏显示排位按钮, NEW新模式开始按钮, 擂台玩法显示关闭, 近期战绩显示隐藏; // panels of the lobby

    engine::Link<engine::Node> 周签到点击提示, 活动点击提示; // the red dots of the sign-in button and the events tab

    engine::Node 主页内容{this, "主页内容"}; // it is put away with the home page
    engine::Node 大环移动距离拉开{&主页内容, "大环移动距离拉开"};
    engine::Skeleton 背景动态配合{&主页内容, "背景动态配合"};
    engine::Node NEW_擂台角色对话框{&主页内容, "NEW_擂台角色对话框"};
    engine::Motion 对话框动态{&NEW_擂台角色对话框, "对话框动态"};
    engine::Text 擂台角色说话内容{&NEW_擂台角色对话框, "擂台角色说话内容"};
    engine::Text 主页正中间显示排名{&主页内容, "主页正中间显示排名"};
    engine::Node 提示排名降低{&主页正中间显示排名, "提示排名降低"};

    engine::Node 整体位移控制{&主页内容, "整体位移控制"};
    engine::Motion 动画展示{&整体位移控制, "动画展示"};
    engine::Image 头像框{&整体位移控制, "头像框"}, 头像{&整体位移控制, "头像"};
    engine::Parts<engine::Text, 2> 数据更新内容{&整体位移控制, "数据更新内容"}; // points, player name
    engine::Image 排名段位{&整体位移控制, "排名段位"};
    engine::Text 天梯排行{&整体位移控制, "天梯排行"};
    engine::Node VIP标识{&整体位移控制, "VIP标识"};
    engine::Text VIP剩余天数{&VIP标识, "VIP剩余天数"};

    engine::Text UI显示星能位置{this, "UI显示星能位置"}, UI显示英灵碎片位置{this, "UI显示英灵碎片位置"};
    engine::Motion 星能变化{&UI显示星能位置, "星能变化"};
    engine::Node 增加星能按钮{&UI显示星能位置, "增加星能按钮"};

    engine::Node NEW_擂台按钮{&主页内容, "NEW_擂台按钮"}, NEW_擂台返回按钮{&主页内容, "NEW_擂台返回按钮"};
    engine::Text 今日擂主text{&NEW_擂台按钮, "今日擂主text"}, 挑战擂主text{&NEW_擂台按钮, "挑战擂主text"};
    engine::Image 擂主头像{&NEW_擂台按钮, "擂主头像"};
    engine::Text 擂主名称{&NEW_擂台按钮, "擂主名称"};
    engine::Button 聊天室button{&主页内容, "聊天室button", this, &VKR_01_玩家角色头像设置::点击进入聊天室};
    engine::Button 近期战绩button{&主页内容, "近期战绩button", this, &VKR_01_玩家角色头像设置::点击显示近期战绩};
    engine::Text 近期战绩text{&近期战绩button, "近期战绩text"};
    engine::Button 返回button{&主页内容, "返回button", this, &VKR_01_玩家角色头像设置::退出聊天室或战绩显示};
    engine::Text 返回text{&返回button, "返回text"};

    engine::Node 遮挡取消按钮{this, "遮挡取消按钮"}; // behind the two pickers: closes them
    engine::Node 头像选择{&遮挡取消按钮, "头像选择"}, 头像框选择{&遮挡取消按钮, "头像框选择"};
    engine::Text 头像替换text{&头像选择, "头像替换text"}, 头像框text{&头像框选择, "头像框text"};
    engine::Image 头像框预览{&头像选择, "头像框预览"}, 头像预览{&头像选择, "头像预览"}; // what the player wears now
    engine::Text 名字预览{&头像选择, "名字预览"};
    engine::Node 关闭选择按钮{&头像选择, "关闭选择按钮"};
    engine::Parts<engine::Image, 头像数量> 角色头像设置{&头像选择, "角色头像设置"};                   // choice i is avatar i + 1
    engine::Parts<VKR_00_主页面头像框单例, 头像框数量> 角色头像框设置{&头像框选择, "角色头像框设置"}; // cell i is frame i + 1

    const engine::AudioClip *NEW_擂台展开音效 = nullptr, *NEW_主页面恢复音效 = nullptr;
    bool 特权账号 = false;   // the server says so with the login
    bool 判断已获取 = false; // the recent results were asked for since the login
    int 登录日期 = 0;        // to which the account's data belong
    double 再问等待 = 10;    // seconds until the next look whether a new day has come
    int 当前登录登录头像 = 0, 当前登录头像框 = 0;

    // Takes a login into the game: account, locks, local saves, first lobby page.
    void 账号数据UI调整(账号信息 数据);
    void 重新登录(); // what has changed on the server comes with a login
    void 玩家名字修改统一调整(const std::string& 修改的名字是);
    void 获得角色(int 角色); // bought or won since the login
    void 积分变更(int 积分); // without a match

    void 显示天梯排名();
    void 设置VIP标识();
    void 显示擂主(const 字体结合数字数组字典& 擂主); // on the arena's button

    void 裁判解锁判断(int 当前积分);
    void 角色解锁判断(int 当前积分);
    void 流派解锁判断(int 当前积分);
    void 根据玩家账号解锁角色(const engine::List<int>& 拥有角色);
    void 根据玩家账号解锁头像();
    static int 角色开放积分(int 角色); // 0: open from the beginning

    void 点击显示近期战绩();
    void 点击进入聊天室();
    void 点击进入擂台赛();
    void 点击进入开始排位();
    void 退出聊天室或战绩显示();
    void 强归显示();

    void 显示可以选择头像框();
    void 取消头像选择(bool 是正常取消);
    void 点击设置头像(int 编号);
    void 点击设置头像框(int 编号);

private:
    void 迎接新的一天();
    void 设置初始头像();
    void 根据玩家账号解锁头像框(const engine::List<int>& 拥有头像框);
    void 显示账号内容();
    void 显示积分();
    void 更新积分解锁();
    void 修正成就状态();
    void 修正道具数量();
    void 修正使用次数();
    void 更换外观(const std::string& 列, int 编号);
    void 展开侧面板(int 返回按钮高度);
    void 移动到(float 位置);
    bool IsCurrentAnimation(std::string_view animationName) const;
    engine::Routine 延迟显示();
    engine::Routine 进入擂台显示效果();
    engine::Routine 恢复到待机显示效果();
};
