// Declared, but not built yet.

#include "ui_text/battle_settings.h"
#include "ui_text/first_naming.h"
#include "ui_text/glossary.h"
#include "ui_text/guide.h"
#include "ui_text/help.h"
#include "ui_text/intro.h"
#include "ui_text/mentor.h"
#include "ui_text/prologue.h"
#include "ui_text/referee_board.h"
#include "ui_text/settings_page.h"
#include "ui_text/small_utilities.h"
#include "ui_text/text_table.h"

#include "engine/pending.h"

using engine::pending;

// clang-format off
void VKR_UI_0_界面设置主页::主页面初始化() { pending("VKR_UI_0_界面设置主页::主页面初始化"); }
// The string repeats the method's qualified name by hand, so a rename has to change both places in
// the line.
void VKR_UI_0_界面设置主页::更新设置按钮下文字() { pending("VKR_UI_0_界面设置主页::更新设置按钮下文字"); }
// The parameter has no name because the body doesn't read it: every language number leads to the
// same call.
void VKR_UI_0_界面设置主页::设置语言种类(int) { pending("VKR_UI_0_界面设置主页::设置语言种类"); }
// VKR_UI设置面板控制 has a method of the same name, so only the class in the string tells the two
// reports apart.
void VKR_UI_0_界面设置主页::设置帧数为60帧() { pending("VKR_UI_0_界面设置主页::设置帧数为60帧"); }
void VKR_UI_0_界面设置主页::设置帧数为30帧() { pending("VKR_UI_0_界面设置主页::设置帧数为30帧"); }
void VKR_UI_0_界面设置主页::设置游戏质量(int) { pending("VKR_UI_0_界面设置主页::设置游戏质量"); }
void VKR_UI_0_界面设置主页::音效数字调整() { pending("VKR_UI_0_界面设置主页::音效数字调整"); }
void VKR_UI_0_界面设置主页::背景音乐调整数字() { pending("VKR_UI_0_界面设置主页::背景音乐调整数字"); }
void VKR_UI_0_界面设置主页::点击解析内容几(int) { pending("VKR_UI_0_界面设置主页::点击解析内容几"); }
// The text is neither stored nor passed on; the report carries the method's name alone.
void VKR_UI常规信息解析设置::设置解析内容为(const std::string&) { pending("VKR_UI常规信息解析设置::设置解析内容为"); }
void VKR_UI设置面板控制::展开设置按钮() { pending("VKR_UI设置面板控制::展开设置按钮"); }
void VKR_UI设置面板控制::点击常规or简化设置() { pending("VKR_UI设置面板控制::点击常规or简化设置"); }
void VKR_UI设置面板控制::设置为常规模式显示() { pending("VKR_UI设置面板控制::设置为常规模式显示"); }
void VKR_UI设置面板控制::设置为简化模式显示() { pending("VKR_UI设置面板控制::设置为简化模式显示"); }
void VKR_UI设置面板控制::设置为擂台模式() { pending("VKR_UI设置面板控制::设置为擂台模式"); }
void VKR_UI设置面板控制::设置为赌巅战斗模式() { pending("VKR_UI设置面板控制::设置为赌巅战斗模式"); }
void VKR_UI设置面板控制::关闭所有场景元素() { pending("VKR_UI设置面板控制::关闭所有场景元素"); }
void VKR_UI设置面板控制::设置帧数为60帧() { pending("VKR_UI设置面板控制::设置帧数为60帧"); }
void VKR_UI设置面板控制::设置帧数为30帧() { pending("VKR_UI设置面板控制::设置帧数为30帧"); }
void VKR_UI设置面板控制::点击开关数据面板(bool) { pending("VKR_UI设置面板控制::点击开关数据面板"); }
void VKR_UI设置面板控制::点击开关流派面板(bool) { pending("VKR_UI设置面板控制::点击开关流派面板"); }
void VKR_UI设置面板控制::设置反击闪白开启() { pending("VKR_UI设置面板控制::设置反击闪白开启"); }
void VKR_UI设置面板控制::设置反击闪白关闭() { pending("VKR_UI设置面板控制::设置反击闪白关闭"); }
void VKR_UI设置面板控制::音效数字调整() { pending("VKR_UI设置面板控制::音效数字调整"); }
void VKR_UI设置面板控制::背景音乐调整数字() { pending("VKR_UI设置面板控制::背景音乐调整数字"); }
void VKR_UI显示关闭总控调整::检测到是非新手数据玩家() { pending("VKR_UI显示关闭总控调整::检测到是非新手数据玩家"); }
void VKR_UI显示关闭总控调整::设置显示状态初始() { pending("VKR_UI显示关闭总控调整::设置显示状态初始"); }
void 片头视频控制::切换到房间() { pending("片头视频控制::切换到房间"); }
void 片头视频控制::登录状态() { pending("片头视频控制::登录状态"); }
void 对话框打字text::对话框输入(const std::string&) { pending("对话框打字text::对话框输入"); }
void VKR_UI提示模块控制::主页状态更新提示内容(const std::string&) { pending("VKR_UI提示模块控制::主页状态更新提示内容"); }
void VKR_UI提示模块控制::玩家点击提示模块() { pending("VKR_UI提示模块控制::玩家点击提示模块"); }
void VKR_UI提示模块控制::玩家点击卡牌() { pending("VKR_UI提示模块控制::玩家点击卡牌"); }
void VKR_UI提示模块控制::结束提示框() { pending("VKR_UI提示模块控制::结束提示框"); }
void VKR_00_主页面首次登陆改名::初始化() { pending("VKR_00_主页面首次登陆改名::初始化"); }
void VKR_00_主页面首次登陆改名::确定更改名字() { pending("VKR_00_主页面首次登陆改名::确定更改名字"); }
// This answer and the one that allows the name have separate methods without parameters, so the
// choice between them lies with the caller.
void VKR_00_主页面首次登陆改名::服务器返回该名字已存在() { pending("VKR_00_主页面首次登陆改名::服务器返回该名字已存在"); }
void VKR_00_主页面首次登陆改名::服务器数据返回可以更改() { pending("VKR_00_主页面首次登陆改名::服务器数据返回可以更改"); }
void VKR_00_主页面首次登陆改名::测试___跳过名字更改() { pending("VKR_00_主页面首次登陆改名::测试___跳过名字更改"); }
void VKR_0_开场创建名字故事介绍::初始化() { pending("VKR_0_开场创建名字故事介绍::初始化"); }
void VKR_0_开场创建名字故事介绍::播放下一个阶段内容() { pending("VKR_0_开场创建名字故事介绍::播放下一个阶段内容"); }
void VKR_0_开场创建名字故事介绍::直接跳转到最后阶段() { pending("VKR_0_开场创建名字故事介绍::直接跳转到最后阶段"); }
void VKR_0_开场创建名字故事介绍::关闭意念残页() { pending("VKR_0_开场创建名字故事介绍::关闭意念残页"); }
// The stage number isn't read, so the report doesn't show which stage was asked for.
void VKR_0_开场创建名字故事介绍::判断第几阶段展示效果更新(int) { pending("VKR_0_开场创建名字故事介绍::判断第几阶段展示效果更新"); }
void VKR_0_开场创建名字故事介绍::清空所有保证干净() { pending("VKR_0_开场创建名字故事介绍::清空所有保证干净"); }
void VKR_0_开场动画设计::播放第几段意念(int) { pending("VKR_0_开场动画设计::播放第几段意念"); }
void VKR_0_开场动画设计::初始化() { pending("VKR_0_开场动画设计::初始化"); }
void VKR_0_开场动画设计::播放下一个阶段内容() { pending("VKR_0_开场动画设计::播放下一个阶段内容"); }
void VKR_0_开场动画设计::玩家点击了对话框() { pending("VKR_0_开场动画设计::玩家点击了对话框"); }
void VKR_0_开场动画设计::判断第几阶段展示效果更新(int) { pending("VKR_0_开场动画设计::判断第几阶段展示效果更新"); }
void VKR_0_开场动画设计::关闭意念残页() { pending("VKR_0_开场动画设计::关闭意念残页"); }
// Leaves the board's 当前裁判编号 as it was, 9 from the start, whatever number comes in.
void VKR_01_初始战斗裁判简介模块::初始化最初状态(int) { pending("VKR_01_初始战斗裁判简介模块::初始化最初状态"); }
// Leaves 当前是第几页 alone too, so a call doesn't move it from its initial -1.
void VKR_01_初始战斗裁判简介模块::设置简介内容(int) { pending("VKR_01_初始战斗裁判简介模块::设置简介内容"); }
// Both of the board's buttons arrive here, with 0 or 1, and have the same effect because the
// argument isn't read.
void VKR_01_初始战斗裁判简介模块::点击取消(int) { pending("VKR_01_初始战斗裁判简介模块::点击取消"); }
void VKR_01_初始战斗裁判简介模块::隐藏所有页面() { pending("VKR_01_初始战斗裁判简介模块::隐藏所有页面"); }
void VKR_提示button控制调用::设置点击目标() { pending("VKR_提示button控制调用::设置点击目标"); }
void VKR_提示button控制调用::设置恢复显示状态() { pending("VKR_提示button控制调用::设置恢复显示状态"); }
void VKR_提示线按钮::设置显示提示开启() { pending("VKR_提示线按钮::设置显示提示开启"); }
void VKR_提示线按钮::设置显示提示关闭() { pending("VKR_提示线按钮::设置显示提示关闭"); }
void VKR_提示线按钮::点击了提示按钮几(int) { pending("VKR_提示线按钮::点击了提示按钮几"); }
void VKR_提示线按钮::继续查看提示调用() { pending("VKR_提示线按钮::继续查看提示调用"); }
void VKR_详细讲台面板控制::玩家点击了页面几(int) { pending("VKR_详细讲台面板控制::玩家点击了页面几"); }
void VKR_详细讲台面板控制::全部关闭() { pending("VKR_详细讲台面板控制::全部关闭"); }
void VKR_00_主页面白夜引导::开启白夜引导提示() { pending("VKR_00_主页面白夜引导::开启白夜引导提示"); }
void VKR_00_主页面白夜引导::关闭白夜引导() { pending("VKR_00_主页面白夜引导::关闭白夜引导"); }
void VKR_00_主页面白夜引导::点击大项几(int) { pending("VKR_00_主页面白夜引导::点击大项几"); }
void VKR_00_主页面白夜引导::点击选项几(int) { pending("VKR_00_主页面白夜引导::点击选项几"); }
void VKR_00_主页面白夜引导::播放当前视频() { pending("VKR_00_主页面白夜引导::播放当前视频"); }
void VKR_00_主页面白夜引导::强制暂停视屏() { pending("VKR_00_主页面白夜引导::强制暂停视屏"); }
// The number of seconds isn't read, so no delay is set up here.
void N秒后删除自己::几秒后删除自己外调(float) { pending("N秒后删除自己::几秒后删除自己外调"); }
// Neither of the two numbers reaches the report.
void CS_控制选择框闪烁::控制闪烁几(int, int) { pending("CS_控制选择框闪烁::控制闪烁几"); }
void CS_控制选择框闪烁::控制关闭闪烁() { pending("CS_控制选择框闪烁::控制关闭闪烁"); }
// The address isn't handed on, so the report doesn't contain it.
void NativeUrlOpener::Open(const std::string&) { pending("NativeUrlOpener::Open"); }
