#pragma once
// What the game answers in passing: a short message and a sound.

#include "ui_text/words_table.h"

#include <string>

namespace engine {
struct AudioClip;
class AudioSource;
}

void 弹出提示(const std::string& 内容); // as a toast
void 弹出提示(提示语 提示);
void 弹出提示(提示语 提示, int 数字);
const std::string& 提示词(提示语 提示); // in the player's language

// A clip, or the path of one.
struct 声音 {
    声音(const engine::AudioClip* clip) : clip(clip) {}
    声音(const std::string& 路径);
    声音(const char* 路径) : 声音(std::string(路径)) {}
    const engine::AudioClip* clip;
};
// The clip of this path, or a random one of "path0", "path1" and so on; none where there is none.
const engine::AudioClip* 随机音效(const std::string& 路径);

// Each plays at that share of the effect volume.
void 播放界面音效(声音 内容, float 倍率 = 1); // cuts the last
void 播放场景音效(声音 内容, float 倍率 = 1); // overlaps
void 播放讲解(声音 内容, float 倍率 = 1);     // the two announcers cut only their own last line
void 播放第二讲解(声音 内容, float 倍率 = 1);

// Up to the player's volume, which he may change meanwhile.
void 淡入音乐(engine::AudioSource& 音乐);

void 点击声(float 倍率 = 1);   // a button was pressed
void 轻点击声(float 倍率 = 1); // the same, over what still sounds
void 错误声(float 倍率 = 1);   // it cannot be done
void 短错误声(float 倍率 = 1);
void 取消声(float 倍率 = 1);
void 展开声(float 倍率 = 1); // a panel opens
void 关闭声(float 倍率 = 1);
