#pragma once
// Every event of the local player's fight as a line of text, with a filter for each kind.

#include "engine/widgets.h"
#include "match/state.h"

// The kinds of events, in the order of their filters.
namespace 战报 {

enum 种类 { 神圣 = 1, 物理, 法术, 中毒, 护甲, 热度, 控制, 恢复, 闪避 };

} // namespace 战报

class VKR_05_历史信息单例 : public engine::Node {
public:
    using Node::Node;
    engine::Image 单例提示类型图片{this, "单例提示类型图片"};
    engine::Text 单例内容text{this, "单例内容text"};

    void 设置内容(const 战斗事件& 事件);
};

class VKR_05_历史信息内容控制 : public engine::Node {
public:
    using Node::Node;
    engine::ScrollView 创建位置{this, "创建位置"};
    engine::Parts<engine::Node, 11> 筛选按钮{this, "筛选按钮"}; // all, each kind, and the export
    engine::Image 移动button提示{this, "移动button提示"};

    void 添加内容(int 类型是, std::string 触发时间, std::string 前方名称, std::string 后方名称, std::string 攻击类型, float 数值,
        int 当前生命值, std::string 内容补充);
    void 每一轮开始初始化内容();
    void 点击button位置几(int 位置几); // 0 all, 1 to 9 a kind, 10 writes the workbook
    void created() override;

    engine::List<战斗事件> 本轮事件;
    engine::List<std::string> 累计内容() const; // their lines as plain text

private:
    void 关闭所有存在的内容();
    void 显示一行(int 编号);
    void 写入Excel();

    std::vector<VKR_05_历史信息单例*> 创建内容整合; // one for each event, reused from the first every round
    int 显示行数 = 0;
    bool 判定当前正在操作 = false; // a filter is chosen
};
