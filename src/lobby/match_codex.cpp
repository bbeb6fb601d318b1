#include "lobby/match_codex.h"

#include "ui_text/feedback.h"

局内图鉴::局内图鉴(engine::Node* parent, std::string name) : VKR_流派_装备_神器切换(parent, std::move(name))
{
    流派显示关闭 = 流派面板;
    装备显示关闭 = 图鉴装备;
    遗物显示关闭 = 图鉴遗物;
    图鉴装备.在对局中 = 图鉴遗物.在对局中 = true;
    hide(*this);
}

void 局内图鉴::打开()
{
    流派面板.设置面板初始化位置(); // in the language of the moment
    点击了位置几(1);
    show(*this, 0.2);
}

void 局内图鉴::关闭()
{
    关闭声();
    hide(*this, 0.2);
}
