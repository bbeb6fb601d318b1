/*
 * Declares the page of version notes, its rows and the lobby's hints. The page owns a dropdown and
 * a scroll view with a fixed number of rows, which are refilled for each version rather than
 * created. The hints stand apart and share no state with the notes.
 */
#pragma once

#include "engine/widgets.h"

class VKR_登录页面操控;
class VKR_角色属性总控;

// Also the length of the label table in release_notes.cpp. Raising it without adding a label would
// leave a null pointer there, from which no string may be built.
inline constexpr int 最新版本 = 8;

// One change of a version.
class VKR_00_主页面更新内容单列 : public engine::Node {
public:
    using Node::Node;

    engine::Node 底部长条{this, "底部长条"};
    engine::Image 更新目标图片{this, "更新目标图片"};
    engine::Image 更新指针提示图片{this, "更新指针提示图片"};
    // Index 0 lies behind the first text, index 1 behind the second; the latter shows only when
    // there is a second text.
    engine::Parts<engine::Image, 2> 更新内容底{this, "更新内容底"};
    engine::Parts<engine::Text, 2> 更新内容text{this, "更新内容text"};
    // 角色名称 stays empty when the title already names the hero or the picture is not a hero's head.
    engine::Text 更新名称{this, "更新名称"}, 角色名称{this, "角色名称"};

    void 设置更新内容(const engine::Sprite* 更新图片, const std::string& _更新名称, const std::string& 更新内容1,
        const std::string& 更新内容2, int 更新类型);
};

// What changed in each version.
class VKR_00_更新内容整理 : public engine::Node {
public:
    VKR_00_更新内容整理(engine::Node* parent, std::string name);

    engine::ScrollView 滚动{this, "滚动"};
    // The upper limit for one version: filling does not check for a twentieth entry, so a longer
    // version needs more rows here.
    engine::Parts<VKR_00_主页面更新内容单列, 19> 更细单例赋予内容{&滚动.content, "更细单例赋予内容"};
    engine::Dropdown 版本选择{this, "版本选择"};
    engine::Node 关闭按钮{this, "关闭按钮"};
    // Has to be linked before the close button is used, since closing goes through it.
    engine::Link<VKR_登录页面操控> 开始页面;

    // The rows' pictures. A folder is the name of a tier: "初级装备", "一阶遗物".
    static const engine::Sprite* 返回角色头像(const std::string& 名称);
    static const engine::Sprite* 返回流派标志(int 流派);
    static const engine::Sprite* 返回技能图片(int 流派, int 技能几);
    static const engine::Sprite* 返回装备图片(const std::string& 目录, const std::string& 名称);
    static const engine::Sprite* 返回遗物图片(const std::string& 目录, const std::string& 名称);

    // Expects 1 to 最新版本.
    void 设置更新内容版本(int 更新编号);
    void 变更数值时调用();
};

// The lobby's hints after a login.
class VKR_00_活动更新提示 : public engine::Node {
public:
    using Node::Node;

    engine::Node 新手引导提示{this, "新手引导提示"};
    engine::Node 擂台赛提示{this, "擂台赛提示"};
    engine::Link<VKR_角色属性总控> 总督调用;

    void 开启提示判定();
};
