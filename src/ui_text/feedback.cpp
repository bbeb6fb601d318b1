#include "ui_text/feedback.h"

#include "cards/dealer.h"
#include "match/controller.h"
#include "match/hub.h"
#include "ui_text/text_table.h"
#include "ui_text/toast.h"

void 弹出提示(const std::string& 内容) { 调用脚本::总督调用公共->玩家卡牌数据调用->UI_提示框->设置提示内容(内容); }
void 弹出提示(int 提示编号) { 弹出提示(调用脚本::翻译共用->提示窗口内容整合[提示编号]); }

namespace {

void 播放(const engine::AudioClip* 音效, float 倍率 = 1) { 调用脚本::单独播放音效(倍率 * 调用脚本::音效声音大小, 音效); }

} // namespace

void 界面音效(const std::string& 名称, float 倍率) { 播放(engine::load<engine::AudioClip>("音效/" + 名称), 倍率); }

void 点击声(float 倍率) { 播放(调用脚本::UI点击音效共用, 倍率); }
void 轻点击声(float 倍率) { engine::play_at(调用脚本::UI点击音效共用, 倍率 * 调用脚本::音效声音大小); }
void 错误声(float 倍率) { 播放(调用脚本::UI点击错误音效共用, 倍率); }
void 短错误声() { 播放(调用脚本::UI_错误提示音效短暂); }
void 取消声() { 播放(调用脚本::UI_点击取消音效共用); }
void 展开声(float 倍率) { 播放(调用脚本::UI_模块UI点开音效共用, 倍率); }
void 关闭声() { 播放(调用脚本::UI_常规点击X音效共用); }
