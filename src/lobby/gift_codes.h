/*
 * Takes a gift code from the input field and grants its gift, either directly or when the server's
 * reply arrives through 服务器返回数据.
 */
#pragma once

#include "engine/widgets.h"

class VKR_0000_合作页面控制调用;
class VKR_角色属性总控;
struct 本地礼包;

// Takes a gift code.
class VKR_0000_兑换码功能模块 : public engine::Node {
public:
    using Node::Node;

    engine::Link<VKR_角色属性总控> 总督调用;
    engine::Link<VKR_0000_合作页面控制调用> 合作页面;
    engine::InputField 输入的内容更新{this, "输入的内容更新"};
    engine::Button 确认按钮{this, "玩家确认输入丢换码", &VKR_0000_兑换码功能模块::玩家确认输入丢换码};
    engine::Text 确认text{&确认按钮, "确认text"};

    void 初始化();
    void 玩家确认输入丢换码();
    // Takes a gift's number counted from 1, or one of two values for a refusal.
    void 服务器返回数据(int 奖励编号);

private:
    void 领取本地礼包(const 本地礼包& 礼包内容);

    std::string 已发送; // as it stood in the field
};
