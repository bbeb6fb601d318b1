/*
 * Runs the player's base: the hero's name selects one of six decorations and the base music, and
 * timed routines bring hero and pet in, send them off or exchange them. 初始状态设置 prepares the
 * figures hidden and starts the entrance, which shows them; a change of hero goes through the same
 * method. Both links must be set before that, since the pet comes from the controller and the
 * music goes to the camera.
 */
#include "staging/base_scene.h"

#include "attributes/hero.h"
#include "engine/motions.h"
#include "match/controller.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

namespace {

// One row gives a hero's style number, which indexes 风格名称, 场景装饰 and the camera's list of base
// music alike.
struct 角色风格 {
    const char* 角色;
    int 风格;
};

// All others live in style 0.
constexpr 角色风格 角色风格表[] = {
    {"黛丝", 1},
    {"苍", 1},
    {"翼", 1},
    {"大主教", 1},
    {"珂丽娜", 1},
    {"弗利帝", 1},
    {"骑士长", 1},
    {"莉莉嗒", 1},
    {"白夜", 1},
    {"星月", 2},
    {"虎喵", 3},
    {"史莱姆王", 3},
    {"水人", 3},
    {"爱丽丝", 3},
    {"醉酒仙", 3},
    {"鹿大师", 4},
    {"杜苟", 4},
    {"大比兜之祖", 4},
    {"恶将", 4},
    {"灵敏", 4},
    {"机统", 5},
    {"喷火兵", 5},
};

constexpr const char* 风格名称[] = {"恶灵", "军团", "神域", "中立", "洞穴", "机械"};

int 返回风格(std::string_view 角色名称)
{
    // The string_view makes this a comparison of text, not of pointers.
    for (const 角色风格& row : 角色风格表)
        if (row.角色 == 角色名称)
            return row.风格;
    return 0;
}

} // namespace

void VKR_01_场景随机切换内容代码::切换风格几()
{
    角色.color = 当前场景为 == "机械" ? engine::Color{"#EBB1FF"} : engine::Color{};
    if (当前场景为 == "中立") {
        // The variants build on each other: 0 hides both first places, 1 shows place 0, 2 and 3
        // show both, and 3 also shows place 2 instead of place 3.
        int 款式 = engine::random(0, 4);
        位置隐藏关闭[0].active = 款式 > 0;
        位置隐藏关闭[1].active = 款式 > 1;
        if (款式 == 3) {
            位置隐藏关闭[2].active = true;
            位置隐藏关闭[3].active = false;
        }
    }
    if (当前场景为 == "洞穴") {
        int 款式 = engine::random(0, 2);
        // Just one of the first two places shows, and all the others take the material of the same
        // variant.
        位置隐藏关闭[0].active = 款式 == 1;
        位置隐藏关闭[1].active = 款式 == 0;
        for (int i = 2; i < 位置隐藏关闭.size(); ++i)
            位置隐藏关闭[i].material = {款式 ? "洞穴1" : "洞穴0"};
    }
}

void VKR_02_基地场景控制::created()
{
    for (int i = 0; i < 场景装饰.size(); ++i) {
        // 切换风格几 compares this name, so it must be set before a style is first chosen.
        场景装饰[i].当前场景为 = 场景装饰[i].state = 风格名称[i];
        场景装饰[i].active = false;
    }
    engine::set_short_showing(闲聊对话框, 3);
    engine::set_pop_up(变化特效1, 0.5f);
    engine::set_wobble(变化特效2, 90, 1);
    显示关闭转换特效.active = false;
    宠物开关判定.active = false;
}

void VKR_02_基地场景控制::初始状态设置(const std::string& 角色名称)
{
    设置玩家场景素材切换(返回风格(角色名称));
    导入信息 = &读取角色信息(角色名称);
    for (engine::Skeleton* 形象 : {&影子, &角色}) {
        形象->reset(&导入信息->角色Spine);
        形象->active = false;
    }
    // The figures stay hidden until this routine shows them, half a second after it starts.
    设置角色入场动效();
    宠物开关判定.active = 有宠物();
    if (有宠物())
        for (auto& 形象 : 宠物) {
            形象.reset(总督调用->宠物形象[总督调用->当前战斗激活宠物]);
            形象.active = false;
        }
}

void VKR_02_基地场景控制::设置玩家场景素材切换(int 采用场景几)
{
    // Only chooses the track; it is heard once the camera fades to the base music, which reads
    // this field at the end of the fade.
    镜头控制切换->大本营背景音乐 = 镜头控制切换->大本营音乐编号[采用场景几];
    for (auto& 装饰 : 场景装饰)
        装饰.active = false;
    场景装饰[采用场景几].active = true;
    场景装饰[采用场景几].切换风格几();
}

// Zero means no pet, so each use of this number as an index must come after this test.
bool VKR_02_基地场景控制::有宠物() const { return 总督调用->当前战斗激活宠物 > 0; }

void VKR_02_基地场景控制::播放光线(float 音量)
{
    if (有宠物())
        宠物入场光线特效.play();
    入场光线特效.play();
    播放场景音效("音效/召唤", 音量);
}

void VKR_02_基地场景控制::设置形象显示(bool 显示)
{
    影子.active = 角色.active = 显示;
    if (显示)
        for (engine::Skeleton* 形象 : {&影子, &角色})
            形象->play("DaiJi", true);
    if (有宠物())
        for (auto& 形象 : 宠物) {
            形象.active = 显示;
            if (显示)
                形象.play("DaiJi", true);
        }
}

void VKR_02_基地场景控制::设置角色入场动效() { start(&VKR_02_基地场景控制::召唤入场演绎); }
void VKR_02_基地场景控制::设置角色离场动效() { start(&VKR_02_基地场景控制::退场演绎); }
void VKR_02_基地场景控制::切换角色特效(std::string 更换角色名称)
{
    start(&VKR_02_基地场景控制::切换角色特效演绎, std::move(更换角色名称));
}

engine::Routine VKR_02_基地场景控制::召唤入场演绎()
{
    co_await wait(0.2);
    播放光线(0.5f);
    co_await wait(0.3);
    设置形象显示(true);
    角色动画.restart();
    if (有宠物()) {
        宠物动画.restart();
        宠物召唤出现特效.play();
    }
    召唤出现特效.play();
    co_await wait(1.5);
    玩家点击角色();
}

engine::Routine VKR_02_基地场景控制::退场演绎()
{
    播放光线(1);
    co_await wait(0.3);
    角色动画.restart();
    if (有宠物()) {
        宠物动画.restart();
        宠物召唤出现特效.play();
    }
    召唤出现特效.play();
    co_await wait(0.1);
    // The curtain needs 0.35 seconds to close and opens again after 0.75. Hiding the figures and
    // moving the camera at 0.4 therefore happens behind the cloth; change these times together
    // with 拉幕演绎.
    镜头控制切换->拉幕();
    co_await wait(0.4);
    设置形象显示(false);
    镜头控制切换->切换到竞技场(1);
    co_await wait(2);
    设置形象显示(true); // ready for the next return
}

// Takes the name by value because it is used only after a wait, when a caller's string could be
// gone.
engine::Routine VKR_02_基地场景控制::切换角色特效演绎(std::string 更换角色名称)
{
    播放光线(1);
    co_await wait(0.3);
    显示关闭转换特效.active = true;
    变化特效1.restart();
    变化特效2.restart();
    // Also starts the entrance, so the new hero appears about half a second later, while the
    // change effect still covers the spot for its 2 seconds.
    初始状态设置(更换角色名称);
    co_await wait(2);
    显示关闭转换特效.active = false;
}

void VKR_02_基地场景控制::玩家点击角色()
{
    // Draws 0 to 65 keep the hero silent, so he speaks in 34 of 100 calls, provided that his data
    // is loaded and has lines.
    if (engine::random(0, 100) < 66 || !导入信息 || 导入信息->角色喜欢说的话.empty())
        return;
    int 第几句 = engine::random(0, 导入信息->角色喜欢说的话.size());
    // Voices share their index with the lines; if the voice is empty, the text still appears.
    std::string 语音 = 导入信息->角色喜欢说的话语言.get(第几句);
    if (!语音.empty())
        播放第二讲解(语音, 0.6f);
    场地玩家发出对话信息(场景文字(导入信息->角色喜欢说的话[第几句]));
}

void VKR_02_基地场景控制::场地玩家发出对话信息(const std::string& 内容)
{
    闲聊对话框.restart();
    对话内容.text = 内容;
}
