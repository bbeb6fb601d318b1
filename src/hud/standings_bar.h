#pragma once
// The eight players along the top: ranked by life, or as the four pairs that fight.

#include "hud/standings_entry.h"
#include "match/records.h"

class VKR_镜头切换控制;

class VKR_角色匹配栏总控制 : public engine::Node {
public:
    VKR_角色匹配栏总控制(engine::Node* parent, std::string name);

    engine::Node 栏{this, "栏"}; // all that fades out
    engine::Parts<VKR_匹配对手栏角色button, 8> 简化版角色头像控制{&栏, "简化版角色头像控制"};
    engine::Parts<engine::Image, 4> 对战连线button{&栏, "对战连线button"};
    engine::Parts<engine::Image, 4> 战斗中表现UI{&栏, "战斗中表现UI"};
    engine::Image 当前所在场景{&栏, "当前所在场景"}; // marks the pair on screen
    engine::Node 提示点击其他场地查看{this, "提示点击其他场地查看"};
    engine::Text 提示内容{&提示点击其他场地查看, "提示内容"};
    engine::Motion 提示弹出{&提示点击其他场地查看, "提示弹出"};
    engine::Node 点击显示按钮{this, "点击显示按钮"}; // brings the faded bar back

    engine::Link<VKR_角色属性总控> 游戏总头部数据调用;
    engine::Link<VKR_镜头切换控制> 镜头调控;

    engine::Array<对局匹配数据字典, 8> 头像数据字典整理; // by player slot
    engine::Array<bool, 8> 已布局;                       // opponents who have shopped since the last ranking
    int 当前所在场地 = 0;                                // arena on screen, 0 none

    void 初始设置();
    void 显示正常血量排序状态(bool 是读档 = false); // ranks anew; unless it is a resume, all opponents shop again
    // 玩家几跟几: the two slots of arena 第几组 (1 to 4).
    void 设置对战组合位置(const engine::List<int>& 玩家几跟几, int 第几组, bool 位置1分身, bool 位置2分身);
    void 设置场景几战斗结束(int 第几组); // 0 to 3
    void 关闭点击场景按钮();
    void 点击玩家对战button几(int 场地几);

    VKR_匹配对手栏角色button* 查找玩家头像(int 玩家几); // none while only his clone or nothing of him is shown
    void 更新金币数据(int 玩家几);
    void 更新玩家几的数据信息更新(int 玩家几);
    void 更新玩家几掉血显示(int 玩家几, int 血量变化);

    void 点击显示自身5秒();
    void 自身胜利还有其他场地未结束战斗();
    void 左上角设置为擂台显示状态(); // hidden

    std::string 获取随机游戏名称();
    std::string 模仿玩家游戏名称();
    void created() override;

private:
    engine::Routine N秒后隐藏();
    engine::Routine 延迟一点判断显示血量(int 玩家几, int 血量变化);
    bool 是真人玩家(int 玩家几) const;

    std::vector<std::string_view> 前缀, 后缀, 模拟英文名称; // what is left of the names
};

// Slots in the order of the ranking: the living by life, then who is out by place.
engine::Array<int, 8> 按血量排名(const engine::Array<对局匹配数据字典, 8>& 头像数据字典整理);
