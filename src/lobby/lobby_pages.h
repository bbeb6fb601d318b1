/*
 * Builds the lobby as one tree of nodes, with each page a member of the group. The parent given to
 * a member decides which page it is shown and hidden with, and the order of declaration decides
 * what is built first. After the members exist, the constructor hides the pages and connects
 * buttons and panels that lie on different pages.
 */
#pragma once

#include "lobby/achievements.h"
#include "lobby/activities.h"
#include "lobby/album.h"
#include "lobby/balance_vote.h"
#include "lobby/codex.h"
#include "lobby/codex_heroes.h"
#include "lobby/codex_skills.h"
#include "lobby/daily_challenge.h"
#include "lobby/daily_reward.h"
#include "lobby/dipper_items.h"
#include "lobby/gift_codes.h"
#include "lobby/growth_page.h"
#include "lobby/hero_ranking.h"
#include "lobby/item_rankings.h"
#include "lobby/leaderboards.h"
#include "lobby/limit_break.h"
#include "lobby/lottery.h"
#include "lobby/match_setup.h"
#include "lobby/mode_chooser.h"
#include "lobby/navigation.h"
#include "lobby/pets.h"
#include "lobby/rank_tiers.h"
#include "lobby/recent_results.h"
#include "lobby/release_notes.h"
#include "lobby/rename_card.h"
#include "lobby/reward_window.h"
#include "lobby/season_road.h"
#include "lobby/shop.h"
#include "lobby/sign_in.h"
#include "lobby/start_page.h"
#include "lobby/store_events.h"

// All pages of the lobby, back to front.
class 大厅页面组 : public engine::Node {
public:
    // Runs when all members below are built, so it may link any two of them, whatever their order.
    大厅页面组(engine::Node* parent, std::string name);

    VKR_登录页面操控 主页面登陆UI{this, "主页面登陆UI"};

    VKR_00_主页面大页面控制 大页面{&主页面登陆UI, "大页面"};
    VKR_00_主页面匹配排位选择 匹配排位选择{&大页面.入口, "匹配排位选择"};
    VKR_00_主页面TAP社区按钮控制 社区按钮{&大页面.入口, "社区按钮"};
    engine::Node 小课堂按钮{&大页面.入口, "小课堂按钮"};
    VKR_00_主页面近期表现总控 近期表现{&大页面, "近期表现"};
    VKR_00_活动更新提示 活动更新提示{&大页面.入口, "活动更新提示"};

    VKR_00_主页面角色相册总控 角色相册{this, "角色相册"};

    VKR_主页面_局外控制调用 局外控制{this, "局外控制"};
    VKR_主界面_道具 道具{&局外控制, "道具"};
    VKR_07_道具锁定禁用总控 道具锁定{&道具, "道具锁定"};
    VKR_主界面_成就 成就{&局外控制, "成就"};
    VKR_主界面_破限 破限{&局外控制, "破限"};
    VKR_主界面_宠物 宠物{&局外控制, "宠物"};

    // The three purchase nodes below are its children, and 连接店铺 hands them the stalls on which
    // their goods stand.
    VKR_主界面_店铺 店铺{this, "店铺"};
    VKR_00_主页面商店其他道具购买 道具购买{&店铺, "道具购买"};
    VKR_00_主页面商店抽奖卷 抽奖{&店铺, "抽奖"};
    VKR_00_主页面商店改名功能 改名{&店铺, "改名"};

    VKR_0_多活动功能模块设计 多活动{this, "多活动"};
    VKR_0000_兑换码功能模块 兑换码{&多活动, "兑换码"};
    VKR_0000_周登录 周登录{&多活动.对应页面[1], "周登录"};
    VKR_0000_合作页面控制调用 合作页面{&多活动.对应页面[2], "合作页面"};
    VKR_0000_预约页面 预约页面{&多活动.对应页面[3], "预约页面"};

    // Starts inactive instead of going through hide, as 点击展开排行榜动态 switches it on by itself.
    VKR_排行榜总控制代码 排行榜{this, "排行榜"};
    // The five boards sit in the panels in the order of the cases in 打开榜单; moving one means
    // changing both.
    VKR_玩家排行控制代码 玩家排行{&排行榜.隐藏显示[0], "玩家排行"};
    VKR_角色排行控制代码 角色排行{&排行榜.隐藏显示[1], "角色排行"};
    VKR_遗物排行代码控制 遗物排行{&排行榜.隐藏显示[2], "遗物排行"};
    VKR_装备排行代码控制 装备排行{&排行榜.隐藏显示[3], "装备排行"};
    VKR_平衡投票代码控制 平衡投票{&排行榜.隐藏显示[4], "平衡投票"};
    VKR_强弱建议设置窗口 强弱建议{&排行榜, "强弱建议"};

    VKR_00_更新内容整理 更新内容{this, "更新内容"};
    VKR_00_外部面板图鉴统计 图鉴{this, "图鉴"};
    VKR_00_外部角色统计面板 角色面板{&图鉴, "角色面板"};
    // Belongs to the codex here, so its view switch, which only a match needs, is turned off.
    VKR_统计面板总控 流派面板{&图鉴, "流派面板"};
    VKR_05_图鉴装备显示总控制 图鉴装备{&图鉴, "图鉴装备"};
    VKR_05_图鉴遗物显示总控制 图鉴遗物{&图鉴, "图鉴遗物"};

    VKR_00_主页面常规导航 常规导航{this, "常规导航"};

    VKR_00_匹配模式总控 匹配模式{this, "匹配模式"};
    // Closing this page or the match page above also returns the mode chooser to the main menu.
    VKR_00_主页面赛季路程控制 赛季路程{this, "赛季路程"};
    VKR_00_巅峰之旅 巅峰之旅{&赛季路程, "巅峰之旅"};
    VKR_00_排位激励 排位激励{&赛季路程, "排位激励"};

    VKR_0_每日登陆奖励 每日登陆奖励{this, "每日登陆奖励"};
    VKR_00_道具奖励通用窗口 道具奖励{this, "道具奖励"};
    VKR_返回段位图片及内容 段位{this, "段位"};

private:
    // Gives buttons of the start page, the season road and the match page handlers that call into
    // other pages.
    void 连接主页();
    // Maps twelve items to eleven stalls: items 7 and 8 share stall 7, so item 9 stands on stall 8
    // and item 11 on stall 10.
    void 连接店铺();
};
