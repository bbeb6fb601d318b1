/*
 * Redeems a typed gift code. The text is compared with the local codes first, whose gifts are
 * granted at once and then reported; other codes go to the server, and its reply names a row of
 * the gift table. Both ways mark the gift in the account's dhm, which stops it from being granted
 * twice.
 */
#include "lobby/gift_codes.h"

#include "engine/settings.h"
#include "lobby/store_events.h"
#include "lobby/things.h"
#include "match/controller.h"
#include "net/client.h"
#include "net/profile.h"
#include "net/typed_text.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/toast.h"

namespace {

constexpr Words 已领取{"您已经领取过此奖励，无法重复使用。", "You have had this gift already."},
    无效{"兑换码无效，请检查后重新输入。", "This code is not valid. Please check it."};

void 恭喜(const std::string& gift)
{
    弹出提示(双语("恭喜获得【<color=#53F7FF>", "You got <color=#53F7FF>") + gift + 双语("</color>】！请查收。", "</color>!"));
}

// A quantity of 0 gives neither reward nor message, so a gift can pass on each of its fields
// unchecked.
void 发放并恭喜(VKR_角色属性总控& 总督, 奖励 内容)
{
    if (内容.数量 == 0)
        return;
    发放(总督, 内容);
    恭喜(双语(物品名称(内容.内容)) + ("*" + std::to_string(内容.数量)));
}

// The codes of the gifts that the game gives without asking the server, in the gifts' order.
struct 本地兑换码 {
    const char *设置, *默认;
};
constexpr 本地兑换码 本地兑换码表[std::size(本地礼包表)] = {{"gift-code-a", "FeiYang357"}, {"gift-code-b", "BaoHuan247"}};

} // namespace

void VKR_0000_兑换码功能模块::初始化()
{
    输入的内容更新.limit = 兑换码框字数;
    输入的内容更新.placeholder = 双语("输入兑换码", "Type a code");
    写(确认text, {"兑换", "Redeem"});
    输入的内容更新.text.clear();
}

void VKR_0000_兑换码功能模块::玩家确认输入丢换码()
{
    engine::ignore_double_click(确认按钮, 0.4); // it would find the code gone, and complain
    const std::string typed = 去空白(输入的内容更新.text);
    for (std::size_t i = 0; i < std::size(本地礼包表); ++i)
        if (是兑换码(typed, engine::settings().text(本地兑换码表[i].设置, 本地兑换码表[i].默认)))
            return 领取本地礼包(本地礼包表[i]);
    // Comes after the local codes, so the minimum length doesn't apply to them.
    if (engine::utf16_length(typed) < 最短兑换码)
        return 拒绝输入(输入的内容更新, 双语(无效));
    // Kept with its blanks, unlike the text sent, because the reply compares it with the field
    // itself.
    已发送 = 输入的内容更新.text;
    总督调用->需要一定收到信息的服务器反馈(制作消息("VKR_YCXDHM", 字体结合数字数组字典{{typed}, {总督调用->玩家登录账号ID}}));
}

void VKR_0000_兑换码功能模块::领取本地礼包(const 本地礼包& 礼包内容)
{
    auto& claimed = 总督调用->本局帐号信息.dhm;
    if (claimed.get(礼包内容.标记) != 0)
        return 拒绝输入(输入的内容更新, 双语(已领取));
    claimed.put(礼包内容.标记, 1);
    for (int item : 礼包内容.道具)
        发放并恭喜(*总督调用, {item, 礼包内容.数量});
    初始化();
    总督调用->网络信息传递模块->统一发送消息格式(
        制作消息("VKR_DHM", engine::List<int>{总督调用->玩家登录账号ID, 礼包内容.标记}), false);
}

void VKR_0000_兑换码功能模块::服务器返回数据(int 奖励编号)
{
    if (奖励编号 == 兑换码已用 || 奖励编号 == 兑换码无效)
        return 拒绝输入(输入的内容更新, 双语(奖励编号 == 兑换码已用 ? 已领取 : 无效));
    账号信息& account = 总督调用->本局帐号信息;
    // Gifts are numbered from 1, so number 1 reads row 0. A number outside the table or a repeated
    // reply ends here without a message.
    if (奖励编号 < 1 || 奖励编号 > int(std::size(礼包表)) || account.dhm.get(奖励编号) != 0)
        return;
    account.dhm.put(奖励编号, 1);
    const 礼包& gift = 礼包表[奖励编号 - 1];
    发放并恭喜(*总督调用, {物品::星能, gift.星能});
    发放并恭喜(*总督调用, {物品::英灵碎片, gift.英灵碎片});
    if (gift.VIP天数 > 0) {
        account.vip = 1;
        account.vipsyts = gift.VIP天数;
        总督调用->头像框选择状态恢复调用->设置VIP标识();
        恭喜(双语("VIP体验卡7天", "VIP for 7 days"));
    }
    if (gift.宠物 > 0) {
        account.cw.add(gift.宠物);
        恭喜(双语("宠物：野耳猫", "Pet: wild cat"));
    }
    // If "ABC" was sent and the field now holds "ABCDE", "DE" remains. A field that begins
    // otherwise is left alone.
    if (输入的内容更新.text.starts_with(已发送)) // what was typed since then begins the next code
        输入的内容更新.text.erase(0, 已发送.size());
    合作页面->显示礼包();
}
