#pragma once
// What every part of the game reaches without a reference of its own: the text table, the match controller, the volumes and the
// interface's sounds.

#include "engine/resources.h"

class ALL_所有需要翻译在这里调用;
class VKR_角色属性总控;

class 调用脚本 : public engine::Node {
public:
    using Node::Node;
    void created() override;

    static inline engine::Link<ALL_所有需要翻译在这里调用> 翻译共用;
    static inline engine::Link<VKR_角色属性总控> 总督调用公共;

    static inline float 音效声音大小 = 0.5f; // 0 to 1; half until the settings are loaded
    static inline float 背景声音大小 = 0.5f;

    static inline const engine::AudioClip* UI点击音效共用 = nullptr;
    static inline const engine::AudioClip* UI点击错误音效共用 = nullptr;
    static inline const engine::AudioClip* UI_错误提示音效短暂 = nullptr;
    static inline const engine::AudioClip* UI装备触发音效共用 = nullptr;
    static inline const engine::AudioClip* UI_点击取消音效共用 = nullptr;
    static inline const engine::AudioClip* UI_模块UI点开音效共用 = nullptr;
    static inline const engine::AudioClip* UI_常规点击X音效共用 = nullptr;

    // Each of these plays one sound at a time: a new one cuts the last.
    static void 单独播放音效(float 音量大小, const engine::AudioClip* 音效内容);
    static void 单独讲解员播放音效(float 音量大小, const engine::AudioClip* 音效内容);
    static void 单独讲解员2播放音效(float 音量大小, const engine::AudioClip* 音效内容);
    static void 关闭讲解员播放音效();
    static void 常规关闭音效button调用();

    static inline engine::Link<engine::AudioSource> 单独额外配音调用共用, 单独讲解员播放共用, 单独讲解员播放共用2;

    engine::AudioSource 单独额外配音调用{this, "单独额外配音调用"};
    engine::AudioSource 单独讲解员播放{this, "单独讲解员播放"};
    engine::AudioSource 单独讲解员播放2{this, "单独讲解员播放2"};
};
