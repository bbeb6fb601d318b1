/*
 * Declares the bubble that the chat window spawns for a new line and fills once through its public
 * setter. That setter picks one of the two private methods, for a card or for anything else.
 */
#pragma once

#include "engine/tween.h"
#include "engine/widgets.h"

// One line of the chat: typed words, an emote or a hero's card.
class 聊天窗口内容脚本 : public engine::Node {
public:
    using Node::Node;

    engine::Image 玩家头像{this, "玩家头像"};
    engine::Image 玩家头像框{this, "玩家头像框"};
    engine::Image 玩家积分等级{this, "玩家积分等级"};
    engine::Text 玩家名字{this, "玩家名字"};
    engine::Node 深色底{this, "深色底"};
    engine::Text 玩家输入内容{this, "玩家输入内容"};
    engine::Image 表情图片{this, "表情图片"};
    engine::Motion 表情动画{&表情图片, "表情动画"};
    engine::Node 分享卡牌显示关闭{this, "分享卡牌显示关闭"};
    engine::Image 分享角色卡牌图片{&分享卡牌显示关闭, "分享角色卡牌图片"};
    engine::Text 分享角色卡牌评分{&分享卡牌显示关闭, "分享角色卡牌评分"};
    int 判断等级 = 0;

    // A negative card rating means that no card is shared; the chat window passes -1 for words and
    // emotes.
    void 设置聊天内容及数据(const std::string& 玩家名字导入, int 玩家头像导入, const std::string& 信息内容导入, int 排位积分导入,
        int 头像框, bool 本地, const std::string& 分享卡牌角色名称, int 分享卡牌角色积分);

private:
    void 显示分享卡牌(const std::string& 角色名称, int 积分);
    void 显示表情(const std::string& 内容, bool 本地);
};
