/*
 * Shows the lobby's three pets and switches one of them on or off. The choice is a number in 总督调用,
 * 0 for none, and 显示宠物 redraws the marks and texts from it, both when the page opens and after a
 * click. Opening first sets all pets to not owned, then unlocks those in the account. 总督调用 must be
 * linked before created() runs, which reads the skeletons through it.
 */
#include "lobby/pets.h"

#include "match/controller.h"
#include "ui_text/language.h"

using engine::tween;

namespace {

// The same in both languages.
struct 宠物 {
    // The two names are joined by 附英文 in the caption, while 效果 is shown as it stands.
    const char *名称, *英文, *效果;
};
// A pet's number is its index plus one: number 3 reads 宠物表[2], the wild cat. The length must match
// the three-part arrays in pets.h, as loops over those arrays index this table.
constexpr 宠物 宠物表[3] = {{"- 白鸭 -", "White duck", "玩家角色初始生命+50"}, {"- 黑鸭 -", "Black duck", "玩家角色初始攻击+5"},
    {"- 野耳猫 -", "Wild cat", "玩家角色伤害提升7%,受伤提升5%"}};

// Tints for the skeleton: black leaves just the outline of a pet that is not owned.
constexpr engine::Color 黑色{0, 0, 0}, 白色;

} // namespace

// Also clears the selection mark, so 显示宠物 has to run afterwards to set it again.
void VKR_00_主页面局外宠物单例::初始化(int 是否激活, int _宠物等级)
{
    当前被选中.active = false;
    // Despite the name, this node shows while the pet is not owned.
    当前激活还是未激活.active = !是否激活;
    interactable = 底部按钮.interactable = 是否激活;
    宠物等级.text = 是否激活 ? "Lv." + std::to_string(_宠物等级) : 附英文("未获得", "Not owned");
    宠物SP动画.color = 是否激活 ? 白色 : 黑色;
}

void VKR_00_主页面局外宠物单例::恢复正常状态() { 当前被选中.active = false; }
void VKR_00_主页面局外宠物单例::设置为激活状态() { 当前被选中.active = true; }

VKR_主界面_宠物::VKR_主界面_宠物(engine::Node* parent, std::string name) : Node(parent, std::move(name))
{
    // i is captured by value, so each button keeps its own number. It adds 1 because 0 means no
    // pet.
    for (int i = 0; i < 当前宠物数量.size(); ++i)
        当前宠物数量[i].底部按钮.on_click = [this, i] { 玩家点击宠物激活几(i + 1); };
}

void VKR_主界面_宠物::created()
{
    // Entry 0 of 宠物形象 is passed over; the pets read entries 1 to 3.
    for (int i = 0; i < 当前宠物数量.size(); ++i)
        当前宠物数量[i].宠物SP动画.data = 总督调用->宠物形象[i + 1];
}

void VKR_主界面_宠物::玩家初始化宠物情况()
{
    取消显示标志();
    hide(延迟显示);
    延迟显示.takes_input = true;
    // Input is switched on before the fade starts, not when it ends 0.8 seconds later.
    tween(延迟显示).fade(1, 0.5).delay(0.3);
    for (int i = 0; i < 当前宠物数量.size(); ++i) {
        当前宠物数量[i].宠物名称.text = 宠物表[i].名称;
        当前宠物数量[i].初始化(0, 0);
    }
    // The account lists owned pets by number. Numbers outside 1 to 3 are skipped, a duplicate just
    // repeats the same setup, and the level shown is 1 for each owned pet.
    for (int pet : 总督调用->本局帐号信息.cw)
        if (pet >= 1 && pet <= 当前宠物数量.size())
            当前宠物数量[pet - 1].初始化(1, 1);
    显示宠物(总督调用->当前战斗激活宠物);
}

void VKR_主界面_宠物::取消显示标志()
{
    for (engine::Node& mark : 显示激活内容名字)
        mark.active = false;
}

// Expects 0 to 3, as any higher number would index past the table.
void VKR_主界面_宠物::显示宠物(int 宠物编号)
{
    取消显示标志();
    第一个属性激活tag.active = 激活tag.active = 宠物编号 > 0;
    激活属性.text = 宠物编号 > 0 ? 宠物表[宠物编号 - 1].效果 : "";
    激活宠物名称.text = 宠物编号 > 0 ? 附英文(宠物表[宠物编号 - 1].名称, 宠物表[宠物编号 - 1].英文) : "";
    // i + 1 is at least 1, so with 0 no pet matches and all return to normal.
    for (int i = 0; i < 当前宠物数量.size(); ++i)
        i + 1 == 宠物编号 ? 当前宠物数量[i].设置为激活状态() : 当前宠物数量[i].恢复正常状态();
    if (宠物编号 > 0)
        显示激活内容名字[宠物编号 - 1].active = true;
}

void VKR_主界面_宠物::玩家点击宠物激活几(int 宠物编号几)
{
    int& chosen = 总督调用->当前战斗激活宠物;
    // A second click on the chosen pet drops it: with 2 chosen, clicking 2 gives 0 and clicking 3
    // gives 3. The reference writes straight into 总督调用.
    chosen = chosen == 宠物编号几 ? 0 : 宠物编号几;
    显示宠物(chosen);
    // Has to follow 显示宠物, which empties both texts for 0. The placeholder thus appears after a
    // deselecting click, but not when the page opens without a pet.
    if (chosen == 0)
        激活属性.text = 激活宠物名称.text = "- null -";
}
