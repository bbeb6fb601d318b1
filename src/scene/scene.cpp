/*
 * Ties the parts of the game together once they exist: arenas, shop, camera, lobby and guide get
 * links to the nodes in other parts that they show, hide, move or write to. The constructor
 * numbers the arenas, runs the wire_ methods, one for each area, and then hides the match screen.
 * After that, this code works through the functions that it has stored in buttons and hooks. Order
 * matters in many of the lists, since a page, a slot or a text is known to its user by its index.
 */
#include "scene/scene.h"

#include "attributes/hero.h"
#include "engine/layout.h"
#include "lobby/match_codex.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

namespace {

// Searches the tree from the top down and stops at the first veil. A node that is inactive, wholly
// transparent or scaled to nothing ends the search below it, because its children cannot be seen
// either: a veil under a parent with an alpha of 0 does not count.
bool shows_a_veil(const engine::Node& node)
{
    if (!node.active || node.alpha == 0 || node.scale.x == 0)
        return false;
    return (node.look && node.look->veil > 0)
        || std::ranges::any_of(node.children, [](const engine::Node* child) { return shows_a_veil(*child); });
}

} // namespace

Scene::Scene(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    // Arenas count from 1 outside the array. The third one gets 3, which puts it at x = 3000 and
    // gives its fighters the indices 4 and 5.
    for (int i = 0; i < arenas.size(); ++i)
        arenas[i].set_number(i + 1);
    wire_music();
    wire_match();
    wire_shop();
    wire_camera();
    wire_lobby();
    wire_special_modes();
    wire_settings();
    wire_guide();
    wire_store();
    wire_chat();
    wire_labels();
    engine::hide(match_screen); // until a match begins
}

// One source plays all music, so that no two pieces ever sound at once.
void Scene::wire_music()
{
    auto& music = places.镜头控制切换.背景音乐;
    governor.控制背景音乐大小 = music;
    for (auto& arena : arenas)
        arena.clock.音乐节奏控制 = music;
    lobby.常规导航.切换背景音乐 = music;
    modes.钓鱼.背景音乐 = music;
    lobby.主页面登陆UI.控制背景音乐大小 = music;
    texts.新手提示.背景音效大小 = music;
    texts.提示线.背景音效大小 = music;
    texts.白夜引导.背景音乐调整 = music;
    texts.首次改名.剧情开始介绍.音乐.音源 = music;
    texts.开场动画.音乐.音源 = music;
    texts.界面设置.设置背景音乐状态 = music;
    texts.战斗设置.设置背景音乐状态 = music;
}

void Scene::wire_match()
{
    // A position is twice the arena's index plus the side, as in Arena::set_number: position 5 is
    // the second fighter of the third arena.
    for (int position = 0; position < 8; ++position)
        governor.所有玩家控制[position] = fighter(position);
    for (int i = 0; i < arenas.size(); ++i)
        governor.四个斗技场控制_计时等[i] = arenas[i].clock;
    governor.右下角角色信息控制 = hud.右下角角色信息控制;
    governor.左下角角色信息控制 = hud.左下角角色信息控制;
    governor.统计面板01 = hud.统计面板01;
    governor.统计面板02 = hud.统计面板02;
    governor.游戏内UI显示关闭 = match_screen;
    match_buttons.statistics.on_click = [this] { hud.统计面板总控制.首次展开统计面板(); };
    // The close buttons of both pages lie over the buttons of the match, which a double click would press as well.
    const auto ignore_second_click = [this](engine::Vec2) { engine::ignore_double_click(match_buttons); };
    hud.统计面板总控制.关闭按钮.on_press = ignore_second_click;
    // ignore_second_click is captured by copy, because the local variable is gone by the time
    // somebody clicks.
    match_buttons.codex.on_click = [this, ignore_second_click] {
        // Looked up by its type, so that a later click opens the codex that the first one made.
        auto* codex = match_screen.find<局内图鉴>();
        if (!codex) { // its thousands of nodes come when somebody looks
            codex = &match_screen.spawn<局内图鉴>("局内图鉴");
            codex->send_to_back(); // below the windows that explain an item
            codex->关闭按钮.on_press = ignore_second_click;
        }
        codex->打开();
    };

    // The governor's children are taken as they are at this moment: a node that joins the governor
    // later does not get into this list by itself. The governor is not in the list either.
    curtain.对局部分 = {&match_screen, &places, &staging, &texts, &item_popup};
    curtain.对局部分.insert(curtain.对局部分.end(), governor.children.begin(), governor.children.end());
    for (auto& arena : arenas)
        curtain.对局部分.push_back(&arena);

    // The first fighter of each arena reports to the right panel, the second to the left one.
    for (int position = 0; position < 8; ++position)
        fighter(position).战斗数据传输 = position % 2 ? hud.统计面板02 : hud.统计面板01;
    for (auto* panel : {&hud.右下角角色信息控制, &hud.左下角角色信息控制}) {
        panel->对应天赋树设置.角色面板数据调用 = *panel;
        panel->对应天赋树设置.获取玩家当前等级 = panel->玩家等级;
    }
}

void Scene::wire_shop()
{
    auto& row = cards.发牌总控.卡片展开控制;
    cards.发牌总控.玩家框部分等级设置 = hud.右下角角色信息控制.玩家等级;
    row.数据面板控制P1 = hud.统计面板01;
    row.数据面板控制P2 = hud.统计面板02;
    for (int place = 0; place < row.镜头控制调用.size(); ++place)
        row.镜头控制调用[place] = places.镜头控制[place];
    ready_button.验证卡牌一是否已购买 = row.四张卡牌控制[0];
    attributes.流派控制总控.设置面板 = match_buttons;
    attributes.流派控制总控.流派当前开启状态判定 = attributes.流派控制总控.整体隐藏控制;
    // A relic's picture and count go to one owner and its hint to another, and the slot number is
    // all that holds the three together.
    for (int slot = 0; slot < row.遗物位置.栏位.size(); ++slot) {
        auto& relic = row.遗物位置.栏位[slot];
        attributes.流派控制总控.遗物图片[slot] = relic.图片;
        attributes.流派控制总控.遗物使用次数[slot] = relic.次数;
        governor.主动遗物提示效果[slot] = relic.主动提示;
    }
    for (int place = 0; place < round_sign.回合数.size(); ++place)
        governor.竞技场场地牌回合数显示text[place] = round_sign.回合数[place];
    governor.更改准备图标旋转图片 = ready_button.裁判图标;
    // Worked out anew at each call, and the first case that fits wins. A page or a veil in front
    // outweighs everything else. At the base it makes no difference whether the card row is
    // hidden; in an arena that decides between 竞技场 and 竞技场商店. The reference to row stays good
    // after this method ends, since it names a part of the scene and not a local object.
    texts.提示书写.当前场合 = [this, &row] {
        if (!match_screen.visible() || shows_a_veil(*this))
            return 提示场合::页面;
        return !row.在竞技场() ? 提示场合::大本营 : row.隐藏 ? 提示场合::竞技场 : 提示场合::竞技场商店;
    };
    items.商人.卡牌位置隐藏 = cards.发牌总控.卡牌位置;
    items.商人.准备好了隐藏 = ready_button;
    items.商人.牛牛设备显示隐藏 = modes.牛牛设备;
    items.商人.终点坐标位置 = places.基地场景.角色;
}

void Scene::wire_camera()
{
    auto& camera = places.镜头控制切换;
    camera.准备好了信息显示框 = ready_button;
    camera.常规UI显示关闭 = match_screen;
    camera.选人界面场景_and_UI = staging.起始对垒面板;
    camera.流派显示模块开关 = attributes.流派控制总控;

    // Two fixed places come first, so arena i has its tilt at i + 2: arenas[0] is at 2 and
    // arenas[3] at 5. wire_shop hands the tilts to the card row under the same numbers.
    places.镜头控制[0].当前控制场景 = places.入场舞台;
    places.镜头控制[1].当前控制场景 = places.大本营;
    for (int i = 0; i < arenas.size(); ++i) {
        auto& tilt = places.镜头控制[i + 2];
        tilt.当前控制场景 = arenas[i];
        tilt.斗技场_玩家1 = arenas[i].ring.玩家1;
        tilt.斗技场_玩家2 = arenas[i].ring.玩家2;
    }
    staging.角色必杀展示.隐藏遮挡UI = match_screen;
}

void Scene::wire_lobby()
{
    auto& bar = lobby.常规导航;
    profile.背景动态配合.data = &读取角色信息("翼").角色Spine; // who waits on the pedestal
    // The position in this list is the number of the page in the navigation bar, so an entry
    // cannot be moved without changing what a tab opens. The loop runs over the bar's slots, so
    // the list must be at least as long as they are.
    engine::Node* pages[] = {&lobby.大页面, &lobby.排行榜, &lobby.角色相册, &lobby.局外控制, &lobby.成就, &lobby.店铺,
        &lobby.多活动, &lobby.破限, &texts.界面设置, &lobby.宠物};
    for (int i = 0; i < bar.页面内容.size(); ++i)
        bar.页面内容[i] = pages[i];
    bar.主页面显示 = lobby.大页面;
    net.存档读档数据调用.挂上小红点(lobby.大页面.更新按钮);
    bar.显示后面新主基地 = bar.位置旋转 = lobby.局外控制.位置旋转 = lobby_ground.当前控制场景 = lobby_ground;

    engine::Node* growth[] = {&lobby.宠物, &lobby.道具, &lobby.成就, &lobby.破限};
    for (int i = 0; i < lobby.局外控制.页面显示关闭控制.size(); ++i)
        lobby.局外控制.页面显示关闭控制[i] = growth[i];

    auto& start = lobby.主页面登陆UI;
    start.限制擂台功能 = lobby.大页面.限制擂台功能 = profile.NEW_擂台按钮;
    start.常规导航上方栏 = bar;
    start.头像框显示关闭 = profile;
    start.更新日记页面UI = lobby.更新内容;
    start.设置页面UI = texts.界面设置;
    start.图鉴页面UI = lobby.图鉴;
    start.开关闭主页面UI = lobby.大页面;
    start.新主页面完全关闭 = lobby_screen;
    start.开关闭选人页面UI = staging.选人页面;

    lobby.匹配排位选择.隐藏主菜单 = lobby.匹配模式.常规导航 = lobby.赛季路程.常规导航 = bar;
    lobby.每日登陆奖励.隐藏显示主页面 = lobby.大页面;
    lobby.图鉴.返回角色相册页面 = lobby.角色相册;
    texts.首次改名.隐藏显示主页面 = lobby.大页面;
    texts.首次改名.常规导航UI = bar;

    lobby.小课堂按钮.on_click = [this] { texts.白夜引导.开启白夜引导提示(); };
    lobby.多活动.故事按钮.on_click = [this] { texts.开场动画.播放第几段意念(0); };
    profile.周签到点击提示 = lobby.大页面.签到提示;
    profile.活动点击提示 = bar.活动提示;

    profile.隐藏显示排位按钮 = lobby.大页面.入口;
    profile.NEW新模式开始按钮 = lobby.匹配排位选择;
    profile.擂台玩法显示关闭 = modes.擂主赛.隐藏显示开关;
    profile.近期战绩显示隐藏 = lobby.近期表现;
    login.主页背景转化显示控制 = lobby_ground;
    governor.星能变化 = profile.星能变化;
    governor.回忆碎片按钮 = resume_button;
    resume_button.active = false;
    resume_dialog.银河背景 = lobby_ground;
    resume_dialog.玩家属性设置隐藏 = profile;
    resume_dialog.整个登录页面隐藏 = lobby_screen;
    resume_dialog.选择页面UI显示关闭 = staging.选人页面;
    resume_dialog.游戏内的操作UI隐藏显示 = match_screen;
    staging.选人页面.进入裁判选择阶段界面.选人页面关闭 = staging.选人页面.选人内容;
    staging.结算画面.登录页面初始 = lobby.主页面登陆UI;
    staging.结算画面.大主页面 = lobby_screen;
}

void Scene::wire_special_modes()
{
    modes.擂主赛.整个登录页面隐藏 = lobby_screen;
    modes.擂主赛.游戏内的操作UI隐藏显示 = match_screen;
    // Just the rings are handed over. Hiding one takes its fighters away, but leaves the arena's
    // scenery and clock alone.
    for (int i = 0; i < arenas.size(); ++i)
        modes.擂主赛.隐藏其他场地战斗角色[i] = arenas[i].ring;
    modes.牛牛设备.显示关闭卡牌页面 = cards.发牌总控.卡片展开控制;
    modes.牛牛耕地.流派显示位置调整 = attributes.流派控制总控.整体隐藏控制;
}

void Scene::wire_settings()
{
    auto& shop = cards.发牌总控;
    auto& battle = texts.战斗设置;
    for (int i = 0; i < battle.卡牌设置简化or普通模式.size(); ++i)
        battle.卡牌设置简化or普通模式[i] = shop.卡片展开控制.四张卡牌控制[i];
    battle.设置玩家卡牌面板控制改变 = shop.卡片展开控制;
    battle.金币显示 = shop.金币模块开关;
    battle.设置信息显示 = match_buttons;
    battle.流派信息显示 = attributes.流派控制总控.流派信息;
    match_buttons.settings.on_click = [&battle] { battle.展开设置按钮(); };
    match_buttons.hints.on_click = [this] { texts.提示线.设置显示提示开启(); };
    battle.设置按钮位置调整 = match_buttons.settings;
    battle.进阶提示按钮位置调整 = match_buttons.hints;

    battle.赌巅场景显示关闭 = arenas[0].scenery.赌巅场景;
    // Several judges share one scene: 0, 1 and 3 have 自然风光, and 9 has the initial 古罗马场景. So when
    // the judge changes, the old scene has to go off before the new one comes on. The other way
    // round, a change from 0 to 1 would hide the scene that both need.
    for (int i = 0; i < arenas.size(); ++i) {
        auto& scenery = arenas[i].scenery;
        battle.初始场景保留[i] = battle.裁判场景9_鸡总[i] = scenery.古罗马场景;
        battle.裁判场景0_鼠鼠[i] = battle.裁判场景1_牛牛[i] = battle.裁判场景3_脱兔[i] = scenery.自然风光;
        battle.裁判场景11_亥猪[i] = scenery.猪圈场景;
    }
    battle.初始家庭装饰开关.add(places.基地场景.家庭装饰);

    auto& pieces = texts.显示关闭总控;
    pieces.流派显示控制 = attributes.流派控制总控.流派面板;
    pieces.角色对战面板信息UI = hud.右下角角色信息控制;
    pieces.隐藏角色对战面板UI = hud.右下角角色信息控制;
    pieces.数据统计UI = shop.卡片展开控制.数据统计最外部控制;
    pieces.左右头像显示关闭 = hud.左右头像;
    pieces.功能设置按键 = match_buttons.settings;
    pieces.金币显示控制 = shop.金币模块开关;
    pieces.准备好了开关控制 = ready_button;
    pieces.提示按钮开关控制 = match_buttons.hints;
    pieces.遗物面板显示开关控制 = shop.卡片展开控制.遗物位置;
    pieces.鼠鼠模式刷新模块 = modes.鼠鼠刷新;
    pieces.非鼠鼠模式刷新模块 = shop.卡片展开控制.刷新_随机_锁定列控制;
    for (engine::Node* group : {&match_screen, &lobby_screen})
        texts.提示线.UI界面交换按钮控制.add(group);
}

void Scene::wire_chat()
{
    auto& window = chat.聊天窗口;
    window.局内聊天小窗口内容添加 = match_buttons.chat;
    match_buttons.chat.on_click = room.聊天按钮.on_click = [&window] { window.战斗内点击显示聊天窗口(); };
    chat_summary.on_click = [this] { profile.点击进入聊天室(); };
    window.大厅返回按钮.on_click = [this] { profile.退出聊天室或战绩显示(); };
}

// What the guide's frames and the marks of the hint overlay lie on.
void Scene::wire_guide()
{
    auto& guide = texts.新手提示;
    guide.小课堂位置 = lobby.小课堂按钮;
    guide.开始按钮位置 = lobby.匹配排位选择.开始按钮;
    guide.角色卡位置 = staging.选人页面.角色模块;
    guide.擂主按钮位置 = profile.NEW_擂台按钮;

    auto& shop = cards.发牌总控;
    auto& row = shop.卡片展开控制;
    auto& marks = texts.提示线.提示标记;
    using Mark = VKR_提示线按钮;
    // A mark and a frame that mean the same thing are set in one statement, so that the hint
    // overlay and the guide cannot come to point at different nodes. The marks are indexed by
    // name, and their order here is free.
    marks[Mark::卡牌].目标 = guide.卡牌行位置 = row.四张卡牌控制;
    marks[Mark::金币].目标 = guide.金币位置 = shop.金币模块开关;
    marks[Mark::角色].目标 = guide.玩家头像数据位置 = hud.右下角角色信息控制;
    marks[Mark::淘汰].目标 = guide.对战数据UI位置 = guide.排行榜锁定位置 = hud.角色匹配栏总控制.简化版角色头像控制;
    marks[Mark::流派].目标 = attributes.流派控制总控.当前流派控制显示;
    marks[Mark::统计].目标 = row.右侧数据显示按钮控制;
    // Two modules can offer the refresh, depending on the mode, so the mark gets both as its
    // target.
    marks[Mark::刷新].目标 = {&row.刷新_随机_锁定列控制, &modes.鼠鼠刷新};
    guide.第一张卡位置 = row.四张卡牌控制[0];
    guide.选择开战位置 = ready_button;
    guide.刷新按钮位置 = shop.刷新按钮;
    guide.随机刷新按钮位置 = shop.随机按钮;
    guide.锁定按钮位置 = shop.锁定按钮;
    guide.敌人头像数据位置 = hud.左下角角色信息控制;
    guide.本局战斗时间位置 = {&arenas[0].clock.小鸡倒计时, &arenas[0].clock.阶段提示显示};
    // Both heroes, since they lunge at each other.
    guide.敌人角色数据位置 = {&fighter(1).角色_spine动画, &fighter(1).站台, &fighter(0).角色_spine动画};
    auto& offers = items.商人.装备遗迹单项控制;
    guide.遗物UI定位位置 = {&items.商人.商人名称, &offers[0], &offers[1], &offers[2]};
    guide.常用功能位置 = {&match_buttons.codex, &match_buttons.statistics, &match_buttons.settings};
    guide.图鉴锁定位置 = match_buttons.codex;
    guide.统计锁定位置 = match_buttons.statistics;
    guide.进阶提示锁定位置 = match_buttons.hints;

    // At once, since the guide slows the match down. Offers stay, because the player could not open them again.
    guide.合上页面 = [this] {
        engine::Node* pages[] = {&hud.统计面板总控制, &hud.命数控制展开, &cards.流派卡窗口, &texts.战斗设置};
        for (engine::Node* page : pages)
            page->active = false;
        engine::hide(item_popup);
        engine::hide(chat.聊天窗口);
        // The codex exists only once its button has been used. It is looked up without being made,
        // since there is no sense in building it just to close it.
        if (auto* codex = match_screen.find<局内图鉴>())
            engine::hide(*codex);
        for (auto* panel : {&hud.右下角角色信息控制, &hud.左下角角色信息控制}) {
            if (panel->详情.active)
                panel->点击取消角色面板恢复正常显示状态();
            // Closing may start a tween that would go on changing the scale. So the tweens are
            // ended after that call, and the scale is set last, where nothing overwrites it.
            if (auto& talents = panel->对应天赋树设置; talents.开启关闭状态) {
                talents.关闭天赋界面();
                engine::kill_tweens(talents);
                talents.scale = {};
            }
        }
    };
}

// The game store's services, which the login page holds, have their controls in the lobby.
void Scene::wire_store()
{
    auto& settings = texts.界面设置;
    settings.商店成就.on_click = [this] {
        login.展开成就页面();
        弹出提示(双语("成就已同步到商店账号", "The store has your achievements"));
    };
    settings.商店评论.on_click = [this] {
        login.玩家点击评论游戏();
        弹出提示(双语("商店暂未开放评论", "The store takes no reviews yet"));
    };
    settings.商店分享.on_click = [this] { login.玩家点击分享精彩时刻(""); };
    login.点击社区去除提示按钮 = community_news;
    lobby.社区按钮.on_press = [this](engine::Vec2) { community_news.active = false; };
    community_news.on_click = [this] { login.玩家点击进入tap社区(); };
}

// The labels that the text table rewrites itself when the language changes.
void Scene::wire_labels()
{
    auto& table = texts.翻译共用;
    // Puts the first count labels into consecutive entries, beginning at first; the numbers must
    // fit both lists. The parameters are generic because match_labels below holds pointers, while
    // other lists hold the labels themselves.
    auto link = [](auto& entries, int first, auto& labels, int count) {
        for (int i = 0; i < count; ++i)
            entries[first + i] = labels[i];
    };
    // The six tabs fill entries 0 to 5. An entry's number chooses the words that its label gets,
    // so a label must not slip to a neighbouring number, and the gaps at 7 and 8 must stay.
    link(table.主页面选项text, 0, lobby.常规导航.点击按钮字体, 6);
    table.主页面选项text[6] = lobby.大页面.更新text;
    table.主页面选项text[9] = lobby.匹配排位选择.训练介绍text;
    table.主页面选项text[10] = saved_match_tag;
    table.主页面选项text[11] = lobby.匹配排位选择.领取奖励显示关闭;
    table.主页面选项text[12] = profile.今日擂主text;
    table.主页面选项text[13] = profile.挑战擂主text;
    table.头像设置text[0] = profile.头像替换text;
    table.头像设置text[1] = profile.近期战绩text;
    table.头像设置text[2] = profile.返回text;
    table.头像设置text[4] = profile.头像框text;
    table.头像设置text[5] = lobby.近期表现.标题text;

    auto& row = cards.发牌总控.卡片展开控制;
    engine::Text* match_labels[] = {&match_buttons.codex, &match_buttons.statistics, &match_buttons.settings,
        &match_buttons.hints, &row.卡牌界面text, &row.数据统计text, &row.提示显示, &cards.发牌总控.锁定text,
        &ready_button.隐藏点击UI};
    // Begins at 1, so the nine labels take entries 1 to 9: the codex button gets 1, and 锁定text,
    // the eighth in the list, gets 8.
    link(table.游戏战斗内UItext, 1, match_labels, int(std::size(match_labels)));

    table.排行榜页面text[0] = lobby.排行榜.标题;
    link(table.排行榜页面text, 1, lobby.排行榜.按钮text, 5);
    link(table.排行榜页面text, 7, lobby.排行榜.榜单标题, 4);
    table.排行榜页面text[11] = lobby.平衡投票.每日建议text;
    table.排行榜页面text[12] = lobby.平衡投票.流派提示;

    lobby.赛季路程.连接文字(table);

    auto& album = lobby.角色相册;
    table.英灵手册text[0] = album.标题text;
    link(table.英灵手册text, 1, album.积分text, 3);
    table.英灵手册text[4] = album.详情控制.提示内容变化;
    table.英灵手册text[6] = album.详情控制.评分说明text;
    table.英灵手册text[7] = album.详情控制.排名说明text;
    // These texts are put together by their own pages, so a link in the table is not enough for
    // them, and each page is asked to write its own again.
    table.语言已更换 = [this] {
        lobby.角色相册.更新文字();
        profile.显示天梯排名();
        profile.设置VIP标识();
        profile.排位激励提示->显示数字();
        profile.判断已获取 = modes.擂主赛.首次点开排名判定 = false; // these lists come anew, in the new words
    };

    auto& window = chat.聊天窗口;
    // The sixteen labels take entries 0 to 15, and the three single ones follow at 16 to 18.
    link(table.聊天窗口text, 0, window.表情text, 16);
    table.聊天窗口text[16] = window.输入提示;
    table.聊天窗口text[17] = window.表情按钮text;
    table.聊天窗口text[18] = window.返回text;
}
