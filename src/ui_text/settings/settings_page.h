#pragma once

#include "ui_text/settings/glossary.h"
#include "ui_text/settings/shared_settings.h"

// The lobby's settings: language, frame rate, quality, volumes and the glossary.
class VKR_UI_0_界面设置主页 : public 音量帧数设置 {
public:
    VKR_UI_0_界面设置主页(engine::Node* parent, std::string name);

    engine::Text 设置text{this, "设置text"};
    engine::Parts<engine::Text, 5> 设置按钮提示词{this, "设置按钮提示词"}; // music, effects, frame rate, quality, language
    engine::Parts<engine::Image, 2> 质量按钮颜色{this, "质量按钮颜色"};
    engine::Parts<engine::Text, 2> 质量字体颜色{质量按钮颜色, "质量字体颜色"};
    engine::Parts<engine::Image, 2> 语言按钮颜色{this, "语言按钮颜色"};
    engine::Parts<engine::Text, 2> 语言字体颜色{语言按钮颜色, "语言字体颜色"};
    engine::Parts<engine::Image, 3> 设置解析按钮{this, "设置解析按钮"};
    engine::Parts<engine::Text, 3> 设置解析文字{设置解析按钮, "设置解析文字"};
    engine::Parts<VKR_UI常规信息解析设置, 6> 设置解析内容{this, "设置解析内容"};
    engine::Text 图标作者{this, "图标作者"};
    engine::Node 商店功能{this, "商店功能"}; // for players who came by the store's account
    engine::Node 商店成就{&商店功能, "商店成就"}, 商店评论{&商店功能, "商店评论"}, 商店分享{&商店功能, "商店分享"};
    int 当前是切换几 = 0;

    void 主页面初始化();
    void 更新设置按钮下文字();
    void 设置语言种类(int 编号);
    void 设置游戏质量(int 编号);
    void 点击解析内容几(int 解析内容编号); // -1: the current one
};
