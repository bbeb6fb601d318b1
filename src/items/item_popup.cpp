#include "items/item_popup.h"

#include "engine/engine.h"
#include "items/catalogue.h"
#include "match/controller.h"
#include "match/hub.h"
#include "match/shared_tables.h"
#include "net/messages.h"
#include "ui_text/feedback.h"
#include "ui_text/language.h"

void VKR_05_装备遗迹单独显示栏::created()
{
    太强按钮.on_click = [this] { 点击提交建议(太强); };
    太弱按钮.on_click = [this] { 点击提交建议(太弱); };
    关闭按钮.on_click = [this] {
        关闭声();
        engine::hide(*this, 0.2);
    };
    using Step = engine::Motion::Step;
    展开动效.steps = {
        {.kind = Step::scale, .from = {0.8f, 0.8f, 1}, .to = {1, 1, 1}, .seconds = 0.25f, .ease = engine::Ease::out_back}};
    engine::hide(*this);
}

void VKR_05_装备遗迹单独显示栏::点击设置装备或遗物内容(
    const std::string& 类型, int 阶段几, int 代号, const std::string& 额外信息, int 宽度调整)
{
    engine::play_at(调用脚本::UI点击音效共用, 调用脚本::音效声音大小);
    const auto& 目录 = *装备遗物内容调用;
    传递类型 = 类型 == "装备" ? 1 : 2;
    传递编号 = (阶段几 - 1) * 40 + 代号;
    建议次数.text = std::to_string(总督调用->每日剩余建议次数) + "/5";
    装备or遗物名称.font_size = 双语(70.0f, 55.0f);
    for (auto& 栏 : 底子) {
        栏.active = &栏 == &底子[0];
        栏.内容.font_size = 双语(50.0f, 40.0f);
    }

    float 高度 = 750;
    auto 添加一栏 = [&](const std::string& 内容) {
        if (内容.empty())
            return;
        for (int i = 1; i < 底子.size(); ++i)
            if (!底子[i].active) {
                底子[i].active = true;
                底子[i].内容.text = 内容;
                高度 += 150;
                return;
            }
    };
    if (类型 == "装备") {
        装备or遗物图片.sprite = 目录.装备图片返回(阶段几, 代号);
        装备or遗物名称.text = 目录.返回装备名称(阶段几, 代号);
        底子[0].内容.text = 目录.返回装备简介(阶段几, 代号);
        for (const std::string& 属性 : 目录.返回装备属性(阶段几, 代号))
            添加一栏(属性);
    } else if (类型 == "遗物") {
        装备or遗物图片.sprite = 目录.遗物图片返回(阶段几, 代号);
        装备or遗物名称.text = 目录.返回遗物名称(阶段几, 代号);
        底子[0].内容.text = 目录.返回遗物简介(阶段几, 代号);
    } else {
        装备or遗物图片.sprite = 目录.鼠鼠图片返回(阶段几, 代号);
        装备or遗物名称.text = 目录.返回鼠鼠名称(阶段几, 代号);
        底子[0].内容.text = 目录.返回鼠鼠简介(阶段几, 代号);
    }
    添加一栏(额外信息);
    size = {宽度调整 == 0 ? 1500.0f : float(宽度调整), 高度};
    engine::show(*this, 0.2);
    展开动效.restart();
}

void VKR_05_装备遗迹单独显示栏::点击提交建议(int 建议编号)
{
    const bool 鼠鼠模式 = 总督调用->裁判模式 == 1;
    if (鼠鼠模式 || 总督调用->每日剩余建议次数 <= 0) {
        调用脚本::播放音效("建议失败");
        return 弹出提示(鼠鼠模式 ? 21 : 22);
    }
    总督调用->需要一定收到信息的服务器反馈(
        制作消息("Vkr_CD_JY", engine::List<int>{传递类型, 传递编号, 建议编号, 总督调用->玩家登录账号ID}));
    --总督调用->每日剩余建议次数;
    调用脚本::播放音效("建议成功");
    弹出提示(23);
}
