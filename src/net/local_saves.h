#pragma once
// Keeps the settings and the running match on the device, and brings them back at the next login.

#include "engine/widgets.h"
#include "net/save_records.h"

class VKR_角色属性总控;

// The red dot on a control that this account has never pressed.
class 未读红点 : public engine::Node {
public:
    using Node::Node;
};

class VKR_本地数据存储调用 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<未读红点> 小红点提示;

    int 服务器编号 = 0;
    std::optional<当日通用数据存储调用> 当日重复数据存储; // none before the first login
    std::optional<基础设置内容整理> 基础信息存读档;

    void 玩家登录的时候读档判定();
    void 存档触发调用();   // saves now: settings and, in a normal offline match, the match
    void 一定的存档内容(); // settings only
    void 补存新成就();     // into the saved match: a fight that is left is fought again, but an achievement comes once
    void 删除存档();       // the match, not the settings
    void 更换标识符();     // when a match begins or is resumed; copies of its older save files are then no longer accepted
    void 当日数据存档();
    void 设置小红点几为已点击(int 位置几);
    void 挂上小红点(engine::Node& 按钮); // dot 0, until that control is pressed
    void 恢复存档(int 阶段几);           // goes on with the saved match; until then the game knows nothing of it

private:
    void 选择文件夹();
    void 找回旧对局();
    基础设置内容整理 旧设置() const;
    std::string 设置文件() const;
    std::string 对局文件() const;
    void 读取基础设置();
    void 写入基础设置();
    engine::Routine 补报结果();
    void VKR_存储数据(int 阶段几);
    void 写入对局(std::string_view 键, const std::string& 内容);
    void 提示未存下();
    void 恢复一阶段(const 一阶段存档内容& 记录);
    void 恢复二阶段(const 二阶段存档内容& 记录);

    std::string 文件夹;             // of the server's files
    engine::List<int> 可能的标识符; // the first one is the server's at the login; it may not have received the later ones
};
