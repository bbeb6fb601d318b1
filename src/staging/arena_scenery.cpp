/*
 * Fills the stands with random heroes, lets one of them speak at a given stage of the fight, and
 * draws the look and weather of the arenas. The seats must be filled before anyone can speak,
 * because a spectator's lines come from the hero data stored when he is seated. Speech also needs
 * the stand to be shown.
 */
#include "staging/arena_scenery.h"

#include "engine/motions.h"
#include "ui_text/language.h"
#include "ui_text/picture_paths.h"

using engine::tween;

namespace {

using 观众 = VKR_竞技场场外观众控制;
// Indexed by 看台阶段, so both must keep the same order: stage 2 calls 久战.
constexpr void (观众::*阶段发言[])() = {
    &观众::刚开始, &观众::释放大招, &观众::久战, &观众::打出高额伤害, &观众::胜负悬殊, &观众::结束战斗时};

void 随机入座(engine::Parts<观众, 5>& 座位, const engine::Array<std::string, 28>& 可用角色)
{
    constexpr int 克苏鲁之眼 = 23; // never sits among the spectators
    for (观众& 一位 : 座位) {
        // Each seat draws for itself, so a hero may sit there twice. A draw of 23 becomes entry 0,
        // which thus has two chances in 28.
        int 第几个 = engine::random(0, 可用角色.size());
        一位.设置场外角色(可用角色[第几个 == 克苏鲁之眼 ? 0 : 第几个]);
    }
}

void 随机发言(engine::Parts<观众, 5>& 座位, int 阶段几)
{
    if (阶段几 >= 0 && 阶段几 <= 看台阶段::结束战斗时)
        (engine::pick(座位).*阶段发言[阶段几])();
}

} // namespace

void VKR_竞技场场外观众控制::created() { engine::set_short_showing(对话框动画, 2.5f); }

void VKR_竞技场场外观众控制::设置场外角色(const std::string& 角色名称)
{
    导入信息 = &读取角色信息(角色名称);
    角色.reset(&导入信息->角色Spine);
    角色.play("DaiJi", true);
}

void VKR_竞技场场外观众控制::说一句(engine::List<std::string> 角色信息::*台词)
{
    if (!导入信息)
        return;
    const engine::List<std::string>& 可说 = 导入信息->*台词;
    if (!可说.empty())
        对话框展示(场景文字(engine::pick(可说)));
}

void VKR_竞技场场外观众控制::对话框展示(const std::string& 说话内容)
{
    对话框动画.restart();
    // An unfinished tween would go on typing the old line into the cleared text. The new one is
    // complete after 0.7 seconds, well within the 2.5 that the bubble shows.
    engine::kill_tweens(文字信息);
    文字信息.text.clear();
    tween(文字信息).type(说话内容, 0.35).delay(0.35);
}

void VKR_02_古罗马场景设置::显示场地(int 状态)
{
    英雄隐藏显示.active = 状态 != 2;
    完整场景.active = 状态 != 1;
    破碎场景.active = 状态 == 1;
}

void VKR_02_古罗马场景设置::随机场地状态()
{
    当前场地判定 = engine::random(0, 3);
    显示场地(当前场地判定);
}

void VKR_02_古罗马场景设置::设置为完整场地() { 显示场地(0); }

void VKR_02_古罗马场景设置::初始围观角色设置(const engine::Array<std::string, 28>& 可用角色) { 随机入座(场外观众控制, 可用角色); }

void VKR_02_古罗马场景设置::场外观众随机对话(int 阶段几)
{
    if (英雄隐藏显示.active)
        随机发言(场外观众控制, 阶段几);
    // The chicks jump even in state 2, where the stand is hidden and nobody speaks.
    if (阶段几 == 看台阶段::结束战斗时) {
        小鸡雀跃01.restart();
        小鸡雀跃02.restart();
    }
}

void VKR_02_古罗马场景设置::恢复非庆祝状态()
{
    小鸡雀跃01.rewind();
    小鸡雀跃02.rewind();
}

void VKR_02_赌巅场景设置::初始围观角色设置(const engine::Array<std::string, 28>& 可用角色) { 随机入座(场外观众控制, 可用角色); }

void VKR_02_赌巅场景设置::场外观众随机对话(int 阶段几)
{
    if (英雄隐藏显示.active)
        随机发言(场外观众控制, 阶段几);
}

void VKR_02_赌巅场景设置::初始化本轮显示状态UI等(const std::string& 玩家选择角色, const std::string& 位置1角色,
    const std::string& 位置2角色, const std::string& 位置3角色, const std::string& 位置4角色)
{
    const std::string* 角色[] = {&玩家选择角色, &位置1角色, &位置2角色, &位置3角色, &位置4角色};
    for (int k = 0; k < 角色图片.size(); ++k) {
        bool 有人 = !角色[k]->empty();
        角色图片[k].active = 有人;
        遮挡图片[k].active = !有人;
        if (有人)
            角色图片[k].sprite = 英雄形象(*角色[k]);
    }
}

void VKR_02_自然风光调用::随机场地状态()
{
    雨天控制.active = engine::random(0, 2) == 0;
    雨天控制.active ? 雨天控制.play() : 雨天控制.stop();
}

void VKR_02_猪圈场景设计::created()
{
    engine::set_swing(动态节奏2, 2, 0.6f);
    // The draws 0 to 50 count as plain, which is 51 in 100.
    bool 朴素 = engine::random(0, 100) <= 50;
    猪圈装饰.active = 朴素;
    十二生肖装饰.active = !朴素;
    整体材质控制01.material = {朴素 ? "猪圈" : "豪华"};
    if (朴素)
        动态节奏2.rewind();
    else if (!是接待台)
        动态节奏2.play();
}
