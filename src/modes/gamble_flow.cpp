// The Sunday gamble's way through the arena page: contenders, stages, and the entry into the fights.

#include "engine/calendar.h"
#include "engine/motions.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/special_fights.h"
#include "modes/arena_master.h"
#include "modes/challenge_fights.h"
#include "modes/challenge_window.h"
#include "net/local_saves.h"
#include "staging/camera.h"
#include "ui_text/feedback.h"
#include "ui_text/picture_paths.h"
#include "ui_text/text_table.h"

#include <cmath>
#include <numbers>

using engine::List;
using engine::tween;

namespace {

constexpr int 结算阶段词语 = 13;

constexpr engine::Vec3 飞行起点{-3735.565f, 1998.719f, -7472.662f}, 平常角度{17.2f, 0, 0};
constexpr float 飞行视距 = 21152, 平常视距 = 1152;

// How far down and to the side a camera turns to look that way.
engine::Vec3 视线角度(engine::Vec3 方向)
{
    constexpr float 每弧度 = 180 / std::numbers::pi_v<float>;
    // The height is set against the horizontal length, so the pitch is right whichever way the
    // camera faces: {0, -1, 1} gives 45 degrees down and no turn, {1, 0, 1} a turn of 45.
    return {std::atan2(-方向.y, std::hypot(方向.x, 方向.z)) * 每弧度, std::atan2(方向.x, 方向.z) * 每弧度, 0};
}

} // namespace

void VKR_00_擂主赛总控::返回了周末未开启()
{
    错误声();
    弹出提示(提示语::周日开放);
}

void VKR_00_擂主赛总控::返回了信息可以更新周末数据(const List<角色整局信息存储字典>& 赌巅信息)
{
    auto& 总督 = *总督调用;
    auto& 本日 = 总督.存档读档数据调用->当日重复数据存储.value();
    总督.玩家全局信息存储 = {};
    本日.赌巅数据 = {};
    // Each record passes through slot 0 because the totals are worked out for player 0 and read
    // back from fields of 总督, which the next round overwrites. The loop counts the cards, so the
    // list needs a record for each of the seven.
    for (int i = 0; i < 狂赌之癫.选项变化.size(); ++i) {
        角色整局信息存储字典& 记录 = 总督.玩家全局信息存储[0];
        记录 = 更新完善数据返回(赌巅信息[i]);
        总督.玩家几消费金额数字(0, 10000, 记录.yxms, false, 记录.hx1, 记录.hx2, 记录.ltsj);
        本日.赌巅数据[i] = {.数据编号 = 记录.sjbh,
            .玩家名称 = 记录.wjmc,
            .角色名称 = 记录.jsmc,
            .累计流派经验 = 总督.返回总经验,
            .流派1累计经验 = 总督.返回主流派1累计经验,
            .流派2累计经验 = 总督.返回主流派2累计经验,
            .主流派编号1 = 记录.hx1,
            .主流派编号2 = 记录.hx2,
            .彩卡1 = 总督.返回拥有的彩卡1.value_or(无卡牌),
            .彩卡2 = 总督.返回拥有的彩卡2.value_or(无卡牌)};
    }
    总督.存档读档数据调用->当日数据存档();
    展开赌巅UI页面();
}

void VKR_00_擂主赛总控::展开赌巅UI页面()
{
    总督调用->需要一定收到信息的服务器反馈(制作消息("Vkr_DD_JDPD", 总督调用->玩家登录账号ID));
    // The reset comes before the records are shown, since 更新显示内容 reads each card's place to decide
    // whether its details and front button appear.
    狂赌之癫.恢复选项();
    for (int i = 0; i < 狂赌之癫.选项变化.size(); ++i)
        狂赌之癫.选项变化[i].更新显示内容(总督调用->存档读档数据调用->当日重复数据存储.value().赌巅数据[i]);
    restart(&VKR_00_擂主赛总控::延迟5秒恢复);
    标题闪光();
    选中标签(豪赌之巅);
    挑战窗口->隐藏页面();
    狂赌之癫.初始化();
    播放讲解("音效/切换赌轮");
}

engine::Routine VKR_00_擂主赛总控::延迟5秒恢复()
{
    总督调用->控制背景音乐大小->volume *= 0.1f;
    co_await wait(7);
    // Taken from the stored setting, so a restart during the seven seconds still ends at the usual
    // volume.
    总督调用->控制背景音乐大小->volume = 调用脚本::背景声音大小;
}

void VKR_00_擂主赛总控::投注阶段画面显示(int 投注编号, int 已投注星能)
{
    狂赌之癫.cancel(&VKR_00_主页面狂赌之癫总控代码::每秒进行一次);
    // The tick compares this date with today's and leaves the page when they differ, so it is set
    // before the ticking starts.
    狂赌之癫.投注日期 = engine::today().number();
    狂赌之癫.repeat(&VKR_00_主页面狂赌之癫总控代码::每秒进行一次, 0, 1);
    结算阶段提示显示.active = false;
    狂赌之癫.state = "betting";
    if (已投注星能 == 0 || 狂赌之癫.当前已投注判定)
        return;
    for (auto& 选项 : 狂赌之癫.选项变化)
        if (选项.当前绑定编号 == 投注编号) {
            // Shows a bet made earlier: true puts the amount in place instead of adding to it, and
            // the final false keeps it from being charged and sent again.
            选项.点击UI确认投注(true, 已投注星能, false);
            return;
        }
}

void VKR_00_擂主赛总控::设置成结算页面显示(const List<int>& 结算阶段胜负晴空)
{
    // A tick still running would write the countdown over the text set below.
    狂赌之癫.cancel(&VKR_00_主页面狂赌之癫总控代码::每秒进行一次);
    狂赌之癫.时间提示倒计时.text = 调用脚本::翻译共用->擂台赛用到的词语整合[结算阶段词语];
    结算阶段提示显示.active = true;
    // Element 2 is the number of the backed record; 0 means that there is no bet to settle.
    if (结算阶段胜负晴空[2] == 0) {
        擂台赛模式UI切换(大擂台);
        弹出提示(提示语::无需结算);
        return;
    }
    狂赌之癫.显示结算(结算阶段胜负晴空[0], 结算阶段胜负晴空[1], 结算阶段胜负晴空[2], 结算阶段胜负晴空[3]);
}

void VKR_00_擂主赛总控::赌巅7组数据信息返回(const List<角色整局信息存储字典>& 赌巅返回数据)
{
    const 赌巅抽取 定数(*总督调用); // for what the records lack
    auto& 对手 = 总督调用->赌巅剩余对手信息;
    // The first record is the backed contender and the rest are its opponents, so the list must
    // not be empty.
    对手 = {赌巅返回数据.begin() + 1, 赌巅返回数据.end()};
    for (auto& 记录 : 对手)
        记录 = 更新完善数据返回(记录);
    擂台自身数据 = 更新完善数据返回(赌巅返回数据[0]);
    // The index is the number of fights already done, set by 显示结算: after two wins and a loss it is
    // 3, the fourth opponent.
    擂台对手数据 = 对手[总督调用->当前赌巅的对手索引是];
    restart(&VKR_00_擂主赛总控::赌巅进入战斗页面);
}

engine::Routine VKR_00_擂主赛总控::赌巅进入战斗页面()
{
    开始换景();
    co_await engine::wait_behind("sea waves", 换景时长);
    开始镜头渲染加裁判音乐开战();
    离开大厅开战(特殊战斗::赌巅);
    播放第二讲解("音效/赌巅开场热闹");
    播放讲解("音效/赌巅开局配音");
    开始时间 = engine::real_now();
    展示赌巅对手(*总督调用);
}

void VKR_00_擂主赛总控::开始镜头渲染加裁判音乐开战()
{
    auto& 镜头 = 总督调用->镜头控制切换->唯一镜头;
    engine::kill_tweens(镜头);
    镜头.position = 飞行起点;
    tween(镜头).path(路径节点, 移动持续时间, engine::Path::smooth).ease(engine::Ease::linear);
    restart(&VKR_00_擂主赛总控::飞向赌船);
}

// The camera keeps its eye on the first arena, so the ship stays in the middle and grows while the coast slides past.
engine::Routine VKR_00_擂主赛总控::飞向赌船()
{
    constexpr float 起始大小 = 0.45f, 到达大小 = 2.4f, 每度位移 = 14;
    const double 时长 = 移动持续时间, 到达 = engine::now() + 时长;
    auto& 镜头 = 总督调用->镜头控制切换->唯一镜头;
    设置镜头飞行(true);
    隐藏船体模型.alpha = 1;
    tween(隐藏船体模型).fade(0, 时长 / 8).delay(时长 * 0.7); // gone when the first fight is announced
    赌船.scale = {起始大小, 起始大小, 起始大小};
    tween(赌船).scale(到达大小, 时长 * 0.85).ease(engine::Ease::in_quad);
    模糊动态.restart();
    while (engine::now() < 到达) {
        镜头.rotation = 视线角度(隐藏其他场地战斗角色[0]->world_position() - 镜头.world_position());
        // A turn of 10 degrees puts the coast at -140.
        海岸.position.x = -每度位移 * 镜头.rotation.y;
        co_await end_of_frame();
    }
    设置镜头飞行(false);
}

void VKR_00_擂主赛总控::设置镜头飞行(bool 飞行中)
{
    auto& 镜头 = 总督调用->镜头控制切换->唯一镜头;
    镜头.rotation = 平常角度;
    镜头.far_plane = 飞行中 ? 飞行视距 : 平常视距;
    隐藏船体模型.active = 飞行中;
    // Starts at 1 because figure 0 is what the camera aims at and has to stay visible.
    for (int 场地 = 1; 场地 < 隐藏其他场地战斗角色.size(); ++场地)
        隐藏其他场地战斗角色[场地]->alpha = 飞行中 ? 0 : 1;
}

void VKR_00_擂主赛总控::赌巅结算胜负情况(int 胜利次数)
{
    调用赌巅结算.active = true;
    调用赌巅结算.选手.sprite = 英雄形象(擂台自身数据.jsmc);
    调用赌巅结算.结算展示(胜利次数);
}
