#pragma once
// The dealer: the shared card pool, everybody's cards and school experience, the local player's purse and shop buttons.

#include "cards/card.h"
#include "cards/shop_row.h"
#include "engine/effects.h"
#include "engine/skeleton.h"
#include "engine/sound.h"
#include "items/relics.h"
#include "match/state.h"

class UI_提示书写;
class VKR_05_牛牛裁判专属玩法设计;
class VKR_卡牌名称及简介返回;
class VKR_流派控制总控;
class VKR_角色匹配栏总控制;

class VKR_发牌总控代码 : public engine::Node, public 牌局状态 {
public:
    using Node::Node;

    engine::Link<UI_提示书写> UI_提示框;
    engine::Link<VKR_流派控制总控> 流派显示设置控制;
    engine::Link<VKR_卡牌名称及简介返回> 名称技能返回调用;
    engine::Link<VKR_角色属性总控> 创建角色信息档案及其他角色初始信息档案;
    engine::Link<VKR_角色匹配栏总控制> 头像端数据调用控制;
    engine::Link<VKR_05_牛牛裁判专属玩法设计> 牛牛耕地区域;

    bool 是OB状态 = false; // only watching
    int 计算当前可抽牌总数 = 0;
    int 初始随机流派 = 0, 初始随机卡牌开始 = 0; // where the test that shows every card stands
    std::string 测试BUG提示;

    engine::Node 卡牌位置{this, "卡牌位置"}; // makes way for a merchant, whatever else hides or shows its parts
    VKR_卡牌展开模块控制 卡片展开控制{&卡牌位置, "卡片展开控制"};
    engine::Node 金币模块开关{&卡牌位置, "金币模块开关"};
    engine::Text 玩家金币总额{&金币模块开关, "玩家金币总额"}; // its number is the local player's gold
    engine::Text 玩家利息提示显示{&金币模块开关, "玩家利息提示显示"};
    engine::Motion 金币图片消费震动变化{&金币模块开关, "金币图片消费震动变化"};
    engine::Particles 金币获取BUFF{&金币模块开关, "金币获取BUFF"};
    engine::Button 刷新按钮{&卡片展开控制.刷新_随机_锁定列控制, "点击20刷新卡牌", this, &VKR_发牌总控代码::点击20刷新卡牌};
    engine::Text 刷新_text{&刷新按钮, "刷新_text"};
    engine::Button 随机按钮{
        &卡片展开控制.刷新_随机_锁定列控制, "点击100随机获得卡牌", this, &VKR_发牌总控代码::点击100随机获得卡牌};
    engine::Text 随机100_text{&随机按钮, "随机100_text"};
    engine::Button 锁定按钮{&卡片展开控制.刷新_随机_锁定列控制, "点击锁定当前卡牌", this, &VKR_发牌总控代码::点击锁定当前卡牌};
    engine::Text 锁定text{&锁定按钮, "锁定text"};
    engine::Image 锁定图片{&锁定按钮, "锁定图片"};
    engine::Image 解锁图片{&锁定按钮, "解锁图片"};
    engine::Node 锁定卡牌表现{&卡片展开控制, "锁定卡牌表现"}; // the chains over the row
    engine::Node 挂锁{&锁定卡牌表现, "挂锁"};
    engine::Motion 挂锁动效{&挂锁, "挂锁动效"};
    engine::Image 技能获得动画{this, "技能获得动画"}; // the card that flies to the hero
    engine::Link<engine::Text> 玩家框部分等级设置;    // on the character panel
    engine::Node 测试面板{this, "测试面板"};          // only in test builds
    engine::Text GM测试text_卡牌数字统计{&测试面板, "GM测试text_卡牌数字统计"};
    engine::Button 依次显示按钮{&测试面板, "测试依次显示卡牌", this, &VKR_发牌总控代码::测试依次显示卡牌};
    engine::Button 增加金币按钮{&测试面板, "测试增加金币", this, &VKR_发牌总控代码::测试增加金币};
    engine::Button 清空卡牌按钮{&测试面板, "测试清空卡牌", this, &VKR_发牌总控代码::测试清空卡牌};
    engine::Button 裸装对战按钮{&测试面板, "设置四个场地裸装PK玩家"}, 猪猪BOSS战按钮{&测试面板, "设置为猪猪BOSS战模式"};
    engine::Particles 竞技场角色升级特效{this, "竞技场角色升级特效"};
    engine::Particles 营地角色升级特效{this, "营地角色升级特效"};
    engine::Particles 营地关键等级升级特效{this, "营地关键等级升级特效"};

    void 战斗最初开始初始化(bool 是读档, const engine::List<int>& 禁用卡组编号, const engine::List<int>& 禁用裁判编号);
    void 擂台赛初始化();
    void 清空牌局(); // no pool, no cards, no experience, no purchases; the bans stay
    void 初始所有玩家的卡牌字典();
    void 初始化卡牌数量(const engine::Array<int, 8>& 禁用数组编号);
    void 剩余卡牌数据统计();
    void 更新GM统计数据();

    // A player who exchanged a school holds its cards under the new one; the pool keeps them under the old one.
    卡牌字典 玩家的卡牌(int 玩家几, 卡牌字典 卡牌) const;
    卡牌字典 牌库的卡牌(int 玩家几, 卡牌字典 卡牌) const;
    int 牌库剩余(int 玩家几, 卡牌字典 卡牌) const; // copies that the player can still get
    int 返回玩家该张卡牌的技能等级(int 玩家几, 卡牌字典 解析卡牌) const;
    bool 不发给玩家(int 玩家几, 卡牌字典 卡牌, bool 是随机获得) const; // such as a card that can rise no further
    // {-1, -1} when nothing can be drawn.
    卡牌字典 获取当前随机卡(bool 是随机获得, int 玩家几随机获得卡牌, int 消费金币, bool 只抽精英卡);
    卡牌字典 玩家几随机获得技能(int 玩家几, int 消费金币);
    卡牌字典 获得单一流派可以获得卡牌(int 玩家几随机获得卡牌, int 流派编号);
    void 获取卡牌技能并且提升流派等级(卡牌字典 获得卡牌, const std::string& 提示内容, int 玩家几获得卡牌提升);
    void 玩家免费获得卡牌(int 玩家几, int 流派几, int 技能几);
    void 退还卡牌到牌库(int 流派, int 技能几); // one school's share, by the pool's key
    void 玩家卡牌存储(int 消费金币, int 玩家多少金币开始购买, 卡牌字典 获得卡牌);

    int 玩家金币() const { return 玩家金币总额.number(); } // the local player's
    int 透支额度() const;                                  // how far below 0 the local player may go
    bool 买得起(int 价格) const { return 价格 == 0 || 玩家金币() >= 价格 - 透支额度(); }
    void 刷新金币和利息(int 费用变化, bool 是否计算节约金币);
    bool 提示剩余锁定回合(); // says so, when the player may not operate
    // The badges of the local player's relics count charges or gold.
    void 设置遗物次数(int 遗物位置几, int 次数);
    void 显示利息(); // what the end of the round will pay for the gold in hand
    void 设置刷新金币数值();
    void 更新刷新和随机刷新功能字体颜色等();
    void 设置刷新价格(int 刷新价格调整);
    void 显示状态();     // the purse, the buttons, the relics and the row, as the match has them
    void 继续发放卡牌(); // that relics still owe
    void 刷新状态调整();
    void 点击20刷新卡牌();
    void 点击100随机获得卡牌();
    void 点击锁定当前卡牌();
    void 鼠鼠模式点击刷新();
    void 每回合免费刷新卡牌();
    engine::Routine 获得七星遗宝();
    engine::Routine 获得七星遗宝2();
    engine::Routine 获得七星遗宝3();
    void 金币让出左下角(bool 让出); // to the opponent's panel
    void 设置成OB视角卡牌显示();
    void 设置成正常玩家视角卡牌显示();
    void 测试依次显示卡牌();
    void 测试增加金币();
    void 测试清空卡牌();

    void 判断玩家等级及提升判定(int 玩家几);
    void 点击卡牌位置几(int 位置几);

    void created() override;

private:
    void 解锁玩法(const engine::List<int>& 禁用裁判编号);
    bool 决定禁用流派(const engine::List<int>& 禁用卡组编号);
    void 随机禁用流派(int 外部禁用数量);
    void 更新锁定显示();
    void 显示刷新价格();

    卡牌字典 计算玩家几抽卡数字空间(
        int 玩家几, bool 只抽精英卡, float 稀有卡提升倍数, float 传说卡提升倍数, int 确认随机数直接抽卡);
    void 从卡牌里删除卡牌(int 流派, int 技能几, bool 小于15额外流派添加, int 玩家几删除卡牌);
    void 提升卡牌等级(int 玩家几, 卡牌字典 卡牌);
    void 传家宝比较流派(int 玩家几, 卡牌字典 卡牌);
    void 牛牛模式获得卡牌(卡牌字典 卡牌);
    void 遗物发放金币(int 玩家几, int 金币, PerSlot<>& 累计获得金币);
    void 触发七星遗宝(卡牌字典 卡牌);
    engine::Routine 发放七星遗宝(int 遗物位置几);
    void 报告错误卡牌(int 玩家几, 卡牌字典 卡牌) const;

    bool 拒绝操作(int 价格);
    int 免费刷新遗物位置() const;
    void 随机装置触发();
    void 减少免费刷新次数();

    void 发放升级奖励(int 玩家等级);
    void 展示升级(int 玩家等级);
    void 搓手();
};
