/*
 * Plays voice and interface sounds through shared channels, which created() fills from the scene's
 * own audio sources along with the common click sounds. Each play call sets volume and clip on its
 * channel before starting it, so a new sound replaces the clip held there.
 */
#include "match/hub.h"

#include "engine/resources.h"

using engine::AudioClip;
using engine::load;

namespace {

void 播放(engine::AudioSource* 通道, float 音量大小, const AudioClip* 音效内容)
{
    // Without a channel the call is silently ignored.
    if (!通道)
        return;
    通道->volume = 音量大小;
    通道->clip = 音效内容;
    通道->play();
}

} // namespace

void 调用脚本::created()
{
    单独额外配音调用共用 = 单独额外配音调用;
    单独讲解员播放共用 = 单独讲解员播放;
    单独讲解员播放共用2 = 单独讲解员播放2;
    UI点击音效共用 = load<AudioClip>("音效/点击");
    UI点击错误音效共用 = load<AudioClip>("音效/点击错误");
    UI_错误提示音效短暂 = load<AudioClip>("音效/错误提示");
    UI装备触发音效共用 = load<AudioClip>("音效/装备触发");
    UI_点击取消音效共用 = load<AudioClip>("音效/点击取消");
    UI_模块UI点开音效共用 = load<AudioClip>("音效/模块点开");
    UI_常规点击X音效共用 = load<AudioClip>("音效/点击关闭");
}

void 调用脚本::单独播放音效(float 音量大小, const AudioClip* 音效内容) { 播放(单独额外配音调用共用.get(), 音量大小, 音效内容); }

void 调用脚本::单独讲解员播放音效(float 音量大小, const AudioClip* 音效内容)
{
    播放(单独讲解员播放共用.get(), 音量大小, 音效内容);
}

void 调用脚本::单独讲解员2播放音效(float 音量大小, const AudioClip* 音效内容)
{
    播放(单独讲解员播放共用2.get(), 音量大小, 音效内容);
}

void 调用脚本::关闭讲解员播放音效()
{
    // Stops the first commentator channel only; the second plays on.
    if (单独讲解员播放共用)
        单独讲解员播放共用->stop();
}

void 调用脚本::常规关闭音效button调用() { 单独播放音效(音效声音大小, UI_常规点击X音效共用); }
