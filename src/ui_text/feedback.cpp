/*
 * Turns messages and effect sounds into calls on shared objects. The forms of 弹出提示 end in the one
 * that takes a string, after a lookup by enum value and, where there is a number, formatting. The
 * effect sounds pass through 音量, so the player's setting is read when a sound starts.
 */
#include "ui_text/feedback.h"

#include "cards/dealer.h"
#include "engine/random.h"
#include "engine/sound.h"
#include "engine/tween.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/text_table.h"
#include "ui_text/toast.h"

#include <fmt/format.h>

void 弹出提示(const std::string& 内容) { 调用脚本::总督调用公共->玩家卡牌数据调用->UI_提示框->设置提示内容(内容); }
void 弹出提示(提示语 提示) { 弹出提示(提示词(提示)); }
// The pattern is known only at run time, so one that does not suit an int throws here.
void 弹出提示(提示语 提示, int 数字) { 弹出提示(fmt::format(fmt::runtime(提示词(提示)), 数字)); }
const std::string& 提示词(提示语 提示) { return 调用脚本::翻译共用->提示窗口内容整合[int(提示)]; }

声音::声音(const std::string& 路径) : clip(engine::load<engine::AudioClip>(路径)) {}

const engine::AudioClip* 随机音效(const std::string& 路径)
{
    int 数量 = 0;
    // Numbers must run from 0 without a gap: with 0, 1 and 3 present, counting stops at 2.
    while (!engine::origin_of(路径) && engine::origin_of(路径 + std::to_string(数量)))
        ++数量;
    return 声音(数量 == 0 ? 路径 : 路径 + std::to_string(engine::random(0, 数量))).clip;
}

namespace {

float 音量(float 倍率) { return 倍率 * 调用脚本::音效声音大小; }

} // namespace

void 播放界面音效(声音 内容, float 倍率) { 调用脚本::单独播放音效(音量(倍率), 内容.clip); }
void 播放场景音效(声音 内容, float 倍率) { engine::play_at(内容.clip, 音量(倍率)); }
void 播放讲解(声音 内容, float 倍率) { 调用脚本::单独讲解员播放音效(音量(倍率), 内容.clip); }
void 播放第二讲解(声音 内容, float 倍率) { 调用脚本::单独讲解员2播放音效(音量(倍率), 内容.clip); }

void 淡入音乐(engine::AudioSource& 音乐)
{
    engine::tween(音乐).value(&音乐.volume, 调用脚本::背景声音大小, 1).then([&音乐] { 音乐.volume = 调用脚本::背景声音大小; });
}

void 点击声(float 倍率) { 播放界面音效(调用脚本::UI点击音效共用, 倍率); }
void 轻点击声(float 倍率) { 播放场景音效(调用脚本::UI点击音效共用, 倍率); }
void 错误声(float 倍率) { 播放界面音效(调用脚本::UI点击错误音效共用, 倍率); }
void 短错误声(float 倍率) { 播放界面音效(调用脚本::UI_错误提示音效短暂, 倍率); }
void 取消声(float 倍率) { 播放界面音效(调用脚本::UI_点击取消音效共用, 倍率); }
void 展开声(float 倍率) { 播放界面音效(调用脚本::UI_模块UI点开音效共用, 倍率); }
void 关闭声(float 倍率) { 播放界面音效(调用脚本::UI_常规点击X音效共用, 倍率); }
