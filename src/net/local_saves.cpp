#include "net/local_saves.h"

#include "cards/dealer.h"
#include "cards/shop_row.h"
#include "engine/calendar.h"
#include "engine/log.h"
#include "engine/program.h"
#include "engine/random.h"
#include "engine/save_file.h"
#include "engine/secrets.h"
#include "engine/settings.h"
#include "engine/sound.h"
#include "hud/standings_bar.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/match_end.h"
#include "match/old_saves.h"
#include "match/resume_dialog.h"
#include "match/save_check.h"
#include "match/setup.h"
#include "modes/greenhouse.h"
#include "modes/referee_offers.h"
#include "net/client.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"
#include "ui_text/settings/stored_settings.h"
#include "ui_text/text_table.h"

#include <filesystem>

using namespace engine;

namespace {

const std::string 每日文件 = "VKR_TY_save.es3";
constexpr std::string_view 每日键 = "日通用数据读档", 设置键 = "基础信息存读档", 一阶段键 = "一阶段存读档",
                           二阶段键 = "二阶段存读档", 标识符键 = "可能的标识符", 自带服务器键 = "自带服务器";
const std::string 无编号 = "0/"; // the folder of servers that have no number yet

// Copies a stored list into a field of fixed length. Entries that the list lacks keep their start values.
template <class T, std::size_t N>
void 装入(Array<T, N>& 字段, const List<T>& 存档, const Array<T, N>& 初始值 = {})
{
    字段 = 初始值;
    std::copy_n(存档.begin(), std::min(存档.size(), 字段.size()), 字段.begin());
}

template <class T, std::size_t N>
List<T> 列表(const Array<T, N>& 字段)
{
    return List<T>(字段.begin(), 字段.end());
}

Array<int, 40> 无成就激活()
{
    Array<int, 40> 存档;
    存档[1] = 存档[2] = -1;
    return 存档;
}

// Makes the lists as long as the rules expect, since those in a damaged file may be too short.
void 补齐列表(VKR_角色属性总控& 总控)
{
    const 战局状态 初始;
    总控.擂台赛数据记录.resize(初始.擂台赛数据记录.size());
    if (总控.角色特殊数据存储.empty())
        总控.角色特殊数据存储 = 初始.角色特殊数据存储;
    auto& 发牌 = *总控.玩家卡牌数据调用;
    for (auto* 记录 : {&发牌.玩家获取卡牌时金币数字, &发牌.获得卡牌消费金币数字, &发牌.玩家本局累计获得技能几})
        记录->resize(发牌.玩家本局累计获得流派几.size());
}

void 提示对局损坏() { 弹出提示(双语("保存的对局已损坏，不能继续。", "The saved match is damaged and cannot go on.")); }

// For the lists of field names in save_records.h: the first two copy into the record, the others back.
#define 从总控存(name) 记录.name = 总控.name;
#define 从发牌存(name) 记录.name = 发牌.name;
#define 取回总控(name) 总控.name = 记录.name;
#define 取回发牌(name) 发牌.name = 记录.name;

} // namespace

std::string VKR_本地数据存储调用::设置文件() const
{
    return 文件夹 + std::to_string(总督调用->玩家登录账号ID) + "VKR_SZ_save.es3";
}
std::string VKR_本地数据存储调用::对局文件() const { return 文件夹 + std::to_string(总督调用->玩家登录账号ID) + "_ZD_save.es3"; }

// Each server has accounts of its own, and so files of its own. Those of the server that the game brings lie in no folder, also
// while it runs as a server for others. But where it first ran as one, its numbered folder is there already, and stays in use.
void VKR_本地数据存储调用::选择文件夹()
{
    文件夹 = std::to_string(服务器编号) + "/";
    int 自带 = load_saved<int>(每日文件, 自带服务器键, -1);
    if (自带 == -1 && !settings().on("guest") && !std::filesystem::exists(save_folder() + "/" + 文件夹))
        save(每日文件, 自带服务器键, 自带 = 服务器编号);
    if (服务器编号 == 自带)
        文件夹.clear();
}

// Older versions kept the files of all servers together. A match is known by its identifier, the settings by their account.
void VKR_本地数据存储调用::找回旧对局()
{
    const int 标识符 = 总督调用->存档标识符;
    const std::string 现在 = 对局文件(), 名称 = 现在.substr(文件夹.size());
    if (标识符 <= 0 || saves::read(现在, 标识符键))
        return;
    for (const std::string& 旧文件 : {名称, 无编号 + 名称})
        if (load_saved<List<int>>(旧文件, 标识符键, {load_saved<二阶段存档内容>(旧文件, 二阶段键).WYBSF}).contains(标识符))
            return move_saved(旧文件, 现在);
}

基础设置内容整理 VKR_本地数据存储调用::旧设置() const
{
    const std::string 名称 = 设置文件().substr(文件夹.size());
    for (const std::string& 旧文件 : {无编号 + 名称, 名称}) {
        const auto 记录 = load_saved<基础设置内容整理>(旧文件, 设置键);
        if (总督调用->存档标识符 != 0 && 记录.当前登陆账号 == 总督调用->当前登陆账号)
            return 记录;
    }
    return {};
}

void VKR_本地数据存储调用::玩家登录的时候读档判定()
{
    auto& 总控 = *总督调用;
    选择文件夹();
    const auto 有对局 = [&] { return std::filesystem::exists(save_folder() + "/" + 对局文件()); };
    const bool 有过对局 = 有对局();
    找回旧对局();
    当日重复数据存储 = load_saved<当日通用数据存储调用>(文件夹 + 每日文件, 每日键);
    基础信息存读档 = load_saved<基础设置内容整理>(设置文件(), 设置键);
    const bool 有设置 = !基础信息存读档->设置按钮.is_absent();
    if (!有设置)
        基础信息存读档 = 旧设置();
    基础信息存读档->当前登陆密码 = unprotect(基础信息存读档->当前登陆密码);
    auto 一阶段 = load_saved<一阶段存档内容>(对局文件(), 一阶段键);
    auto 二阶段 = load_saved<二阶段存档内容>(对局文件(), 二阶段键);
    const bool 已损坏 = 有过对局 && !有对局(); // then it was set aside
    总控.当前有存档判定 = false;
    总控.回忆碎片按钮->active = false;

    // For files of older versions, which keep no list of identifiers.
    const int 旧版标识符 = 总控.存档标识符 == 一阶段.WYBSF ? 一阶段.WYBSF : 二阶段.WYBSF;
    const auto 各标识符 = load_saved<List<int>>(对局文件(), 标识符键, {旧版标识符});
    const bool 已过期 = !各标识符.contains(总控.存档标识符);
    auto 是当前对局 = [&](int 标识符) { return !已过期 && 标识符 == 各标识符[各标识符.size() - 1]; };
    可能的标识符 = {总控.存档标识符};
    if (已过期 && !settings().list("save-check-exempt").contains(std::to_string(总控.玩家登录账号ID))) {
        // It may be the match of another server, from a version that kept all in one place. That can be so only once.
        if (文件夹.empty() && !std::filesystem::exists(save_folder() + "/" + 无编号 + 对局文件()))
            move_saved(对局文件(), 无编号 + 对局文件());
        删除存档();
    }
    if (!基础信息存读档->设置按钮.is_absent())
        读取基础设置();
    // The settings name the stage, too, but a wrong one if the game was killed before both files were written.
    if (const int 阶段 = 是当前对局(二阶段.WYBSF) ? 2 : 是当前对局(一阶段.WYBSF) ? 1 : 0; !有设置 || 阶段 != 0)
        总控.可以存档判定 = 阶段;

    if (已损坏)
        提示对局损坏();
    const 对局全貌 大厅 = 取出全貌(总控);
    if (总控.可以存档判定 == 1 && 一阶段.WYBSF != 0)
        恢复一阶段(一阶段);
    else if (总控.可以存档判定 == 2 && 二阶段.WYBSF != 0)
        恢复二阶段(二阶段);
    else {
        总控.可以存档判定 = 0;
        return;
    }
    const 对局全貌 对局 = 取出全貌(总控);
    if (!号码有效(对局)) {
        放回全貌(总控, 大厅);
        set_aside_saved(对局文件(), "a number outside its table");
        提示对局损坏();
        return 删除存档();
    }
    if (总控.战况(0).出局排名第几 > 0 && 总控.可以存档判定 == 2)
        return start(&VKR_本地数据存储调用::补报结果);
    总控.当前有存档判定 = true;
    总控.回忆碎片按钮->active = true;
    if (总控.可以存档判定 == 2 && 总控.玩家读档次数 == 10)
        总控.解锁成就(成就号::bug发明家, "bug发明家", "一场战斗,连续读档10次!");
    总控.记忆碎片控制调用->初始数据设置(总控.可以存档判定, 对局);
    放回全貌(总控, 大厅);
}

void VKR_本地数据存储调用::读取基础设置()
{
    auto& 总控 = *总督调用;
    const auto& 记录 = *基础信息存读档;
    if (记录.成就设置存档.size() < 10)
        总控.成就激活设置存档 = 无成就激活();
    else
        装入(总控.成就激活设置存档, 记录.成就设置存档, 无成就激活());
    std::ranges::replace(总控.成就激活设置存档, int(成就号::旧版命悬一线已触发), int(成就号::命悬一线));
    if (总控.成就激活设置存档[2] == 总控.成就激活设置存档[1])
        总控.成就激活设置存档[2] = -1; // the same perk twice counts once
    装入(总控.设置按钮, 记录.设置按钮);
    program().frame_rate = 读取帧率(总控.设置按钮[设置项::帧数]);

    总控.当前设置语言编号 = 记录.当前设置语言编号;
    总控.当前战斗激活宠物 = 记录.当前战斗激活宠物;
    if (总控.当前战斗激活宠物 < 0 || 总控.当前战斗激活宠物 >= 总控.宠物形象.size())
        总控.当前战斗激活宠物 = 0;
    总控.存储当前天梯排名 = 记录.存储当前天梯排名;
    调用脚本::翻译共用->统一更新一下所有的TEXT文件();

    装入(总控.小红点UI提示状态判定, 记录.判断当前小红点提示状态);
    小红点提示->active = 总控.小红点UI提示状态判定[0] == 0;
    总控.可以存档判定 = 记录.当前存档判定;
    装入(总控.进入游戏_裁判几提示状态判定, 记录.裁判几进入游戏提示开启状态);

    调用脚本::音效声音大小 = 读取音量(总控.设置按钮[设置项::音效音量]);
    调用脚本::背景声音大小 = 读取音量(总控.设置按钮[设置项::音乐音量]);
    总控.控制背景音乐大小->volume = 调用脚本::背景声音大小;

    if (总控.当前登陆账号.empty()) {
        总控.当前登陆账号 = 记录.当前登陆账号;
        总控.当前登陆密码 = 记录.当前登陆密码;
    }
}

void VKR_本地数据存储调用::恢复存档(int 阶段几)
{
    auto& 总控 = *总督调用;
    if (阶段几 == 1) {
        const auto 记录 = load_saved<一阶段存档内容>(对局文件(), 一阶段键);
        恢复一阶段(记录);
        if (!记录.全貌)
            补全旧选人(总控);
        总控.玩家全局信息存储[0].jsjf = 总控.游戏本局玩家积分; // an escape may have been bought back since
    } else {
        const auto 记录 = load_saved<二阶段存档内容>(对局文件(), 二阶段键);
        恢复二阶段(记录);
        总控.游戏本局玩家积分 = 记录.游戏本局玩家积分; // its rules go by them
        if (!记录.全貌)
            补全旧对局(总控);
        更新自身外观(总控, 总控.战况(0));
    }
    总控.玩家全局信息存储[0].wjmc = 总控.游戏本局玩家名称;
}

void VKR_本地数据存储调用::恢复一阶段(const 一阶段存档内容& 记录)
{
    auto& 总控 = *总督调用;
    auto& 发牌 = *总控.玩家卡牌数据调用;
    放回全貌(总控, {});
    ENGINE_EACH(取回总控, 一阶段_总控字段)
    ENGINE_EACH(取回发牌, 一阶段_发牌字段)
    发牌.禁用卡组 = 记录.当前禁用卡组;
    if (记录.存档确定了裁判了 != -1)
        总控.玩家全局信息存储 = 记录.玩家全局信息存储;
    if (记录.全貌)
        放回全貌(总控, *记录.全貌);
    if (auto& 英雄 = 总控.当前选人角色名称是[0]; 英雄.empty()) // older versions could deal a blank card
        英雄 = 可选角色[0];
}

void VKR_本地数据存储调用::恢复二阶段(const 二阶段存档内容& 记录)
{
    auto& 总控 = *总督调用;
    auto& 发牌 = *总控.玩家卡牌数据调用;
    auto& 耕地 = *总控.牛牛耕地数据调用;
    放回全貌(总控, {});
    ENGINE_EACH(取回总控, 二阶段_总控字段)
    ENGINE_EACH(取回发牌, 二阶段_发牌字段)
    发牌.禁用卡组 = 记录.当前禁用卡组;
    总控.获取随机名称->头像数据字典整理 = 记录.头像数据字典整理;
    耕地.存档位置几流派几 = 记录.牛牛耕地大棚流派存储;
    耕地.存档位置几技能几 = 记录.牛牛耕地大棚技能存储;
    耕地.存档位置几设备几 = 记录.牛牛耕地大棚设备存储;

    // If the match was left during a fight, the fight begins again.
    总控.战斗中判定 = false;
    总控.当前战斗回合数 = 记录.战斗中判定 ? 记录.当前战斗回合数 - 1 : 记录.当前战斗回合数;
    总控.结算时额外金币奖励数值 = 记录.战斗中判定 ? 记录.结算时额外金币奖励数值 : 0;
    总控.战斗读取判定 = 记录.战斗中判定 ? 1 : 记录.战斗读取判定;
    if (总控.本轮裁判选择编号是几 == 鼠裁判)
        总控.控制按钮模式调用->鼠鼠刷新显示控制->刷新能量值 = 记录.记录能量值;
    if (记录.全貌)
        放回全貌(总控, *记录.全貌);
    if (auto& 英雄 = 总控.玩家全局信息存储[0].jsmc; 英雄.empty()) // a match of an older version, begun with a blank card
        英雄 = 总控.战况(0).当前角色名称 = 可选角色[0];
    补齐列表(总控);
    总控.玩家读档次数 = 记录.玩家读档次数 + 1;
}

void VKR_本地数据存储调用::存档触发调用()
{
    一定的存档内容();
    const auto& 总控 = *总督调用;
    if (总控.擂台比赛模式 != 普通对局 || 总控.是联网())
        return; // such matches cannot be resumed
    if (总控.当前有存档判定)
        return; // the file waits for the player
    // Nothing is saved during a fight. The file still has the moment at which the player pressed ready, and a resumed match goes
    // on from there.
    if (总控.可以存档判定 == 2 && 总控.战斗中判定)
        return;
    if (总控.可以存档判定 == 1 || 总控.可以存档判定 == 2)
        VKR_存储数据(总控.可以存档判定);
}

void VKR_本地数据存储调用::补存新成就()
{
    const auto& 总控 = *总督调用;
    if (总控.擂台比赛模式 != 普通对局 || 总控.是联网() || 总控.可以存档判定 != 2)
        return;
    auto 记录 = load_saved<二阶段存档内容>(对局文件(), 二阶段键);
    if (记录.WYBSF == 0)
        return; // nothing is saved yet
    记录.判断本局解锁的新成就编号内容及名称 = 总控.判断本局解锁的新成就编号内容及名称;
    if (记录.全貌)
        记录.全貌->战局.判断本局解锁的新成就编号内容及名称 = 总控.判断本局解锁的新成就编号内容及名称;
    写入对局(二阶段键, write_json(记录));
}

// Sends the result of a decided match again, since the server may not have received it.
Routine VKR_本地数据存储调用::补报结果()
{
    co_await wait(0); // until the answer to the login has been handled
    auto& 总控 = *总督调用;
    总控.本场战斗胜利判定 = 总控.战况(0).出局排名第几 == 1;
    总控.玩家全局信息存储[0].jsjf = 总控.本局帐号信息.jf;   // the server counts from there, too
    总控.网络信息传递模块->更新存档标识符(总控.存档标识符); // it may not know the match's identifier either
    co_await until([&] { return 总控.网络信息传递模块->刚发送的信息内容.lx.empty(); });
    上传对局结果(总控);
}

void VKR_本地数据存储调用::更换标识符()
{
    const int 新标识符 = random(10000, 100000);
    可能的标识符.add(新标识符);
    // On a full disk the file of a resumed match keeps the old one, and the next login would throw it away.
    if (std::exchange(总督调用->当前有存档判定, false) && !save(对局文件(), 标识符键, 可能的标识符))
        return 可能的标识符.remove_at(可能的标识符.size() - 1);
    总督调用->存档标识符 = 新标识符;
    总督调用->网络信息传递模块->更新存档标识符(新标识符);
}

void VKR_本地数据存储调用::当日数据存档()
{
    if (当日重复数据存储)
        save(文件夹 + 每日文件, 每日键, *当日重复数据存储);
}

void VKR_本地数据存储调用::一定的存档内容()
{
    if (!基础信息存读档)
        return; // before the first login
    if (当日重复数据存储.value().当前日期 != today().day) {
        当日重复数据存储->当前日期 = today().day;
        当日数据存档();
    }
    const auto& 总控 = *总督调用;
    auto& 记录 = *基础信息存读档;
    记录.设置按钮 = 列表(总控.设置按钮);
    记录.当前战斗激活宠物 = 总控.当前战斗激活宠物;
    记录.存储当前天梯排名 = 总控.存储当前天梯排名;
    记录.当前设置语言编号 = 总控.当前设置语言编号;
    记录.判断当前小红点提示状态 = 列表(总控.小红点UI提示状态判定);
    if (!总控.是联网()) // a room's match has no perks, so the player's own stay in the file
        记录.成就设置存档 = 列表(总控.成就激活设置存档);
    记录.当前存档判定 = 总控.是联网() ? 0 : 总控.可以存档判定;
    记录.裁判几进入游戏提示开启状态 = 列表(总控.进入游戏_裁判几提示状态判定);
    记录.当前登陆账号 = 总控.当前登陆账号;
    记录.当前登陆密码 = 总控.当前登陆密码;
    写入基础设置();
}

void VKR_本地数据存储调用::写入基础设置()
{
    auto 存档 = *基础信息存读档;
    存档.当前登陆密码 = protect(存档.当前登陆密码);
    save(设置文件(), 设置键, 存档);
}

void VKR_本地数据存储调用::写入对局(std::string_view 键, const std::string& 内容)
{
    constexpr double 开幕后 = 2; // the curtain falls as the player is ready
    if (!saves::write(对局文件(), {{std::string(键), 内容}, {std::string(标识符键), write_json(可能的标识符)}}))
        after(开幕后, &VKR_本地数据存储调用::提示未存下);
}

void VKR_本地数据存储调用::提示未存下()
{
    弹出提示(disk_is_full() ? 双语("磁盘已满，对局没有存下。", "The disk is full: the match is not saved.")
                            : 双语("对局没有存下。", "The match could not be saved."));
}

void VKR_本地数据存储调用::删除存档()
{
    log("删除存档");
    总督调用->当前有存档判定 = false;
    总督调用->可以存档判定 = 0;
    delete_saved(对局文件());
    总督调用->回忆碎片按钮->active = false;
    if (!基础信息存读档)
        return;
    基础信息存读档->当前存档判定 = 0;
    写入基础设置();
}

void VKR_本地数据存储调用::VKR_存储数据(int 阶段几)
{
    auto& 总控 = *总督调用;
    const auto& 发牌 = *总控.玩家卡牌数据调用;
    if (阶段几 == 1) {
        一阶段存档内容 记录;
        ENGINE_EACH(从总控存, 一阶段_总控字段)
        ENGINE_EACH(从发牌存, 一阶段_发牌字段)
        记录.WYBSF = 总控.存档标识符;
        记录.当前禁用卡组 = 发牌.禁用卡组;
        if (总控.存档确定了裁判了 != -1)
            记录.玩家全局信息存储 = 总控.玩家全局信息存储;
        记录.全貌 = 取出全貌(总控);
        写入对局(一阶段键, write_json(记录));
    } else {
        const auto& 耕地 = *总控.牛牛耕地数据调用;
        二阶段存档内容 记录;
        ENGINE_EACH(从总控存, 二阶段_总控字段)
        ENGINE_EACH(从发牌存, 二阶段_发牌字段)
        记录.WYBSF = 总控.存档标识符;
        记录.游戏本局玩家积分 = 总控.游戏本局玩家积分;
        记录.当前禁用卡组 = 发牌.禁用卡组;
        记录.头像数据字典整理 = 总控.获取随机名称->头像数据字典整理;
        记录.牛牛耕地大棚流派存储 = 耕地.存档位置几流派几;
        记录.牛牛耕地大棚技能存储 = 耕地.存档位置几技能几;
        记录.牛牛耕地大棚设备存储 = 耕地.存档位置几设备几;
        记录.战斗中判定 = 总控.战斗中判定;
        记录.当前战斗回合数 = 总控.当前战斗回合数;
        记录.结算时额外金币奖励数值 = 总控.结算时额外金币奖励数值;
        记录.战斗读取判定 = 总控.战斗读取判定;
        记录.玩家读档次数 = 总控.玩家读档次数;
        if (总控.本轮裁判选择编号是几 == 鼠裁判)
            记录.记录能量值 = 总控.控制按钮模式调用->鼠鼠刷新显示控制->刷新能量值;
        记录.全貌 = 取出全貌(总控);
        写入对局(二阶段键, write_json(记录));
    }
    log("触发存档:" + std::to_string(阶段几));
}

void VKR_本地数据存储调用::设置小红点几为已点击(int 位置几) { 总督调用->小红点UI提示状态判定[位置几] = 1; }

void VKR_本地数据存储调用::挂上小红点(Node& 按钮)
{
    小红点提示 = 按钮.spawn<未读红点>("小红点提示");
    按钮.on_click = [this, 原有作用 = std::move(按钮.on_click)] {
        设置小红点几为已点击(0);
        小红点提示->active = false;
        原有作用();
    };
}
