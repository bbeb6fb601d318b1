#include "staging/staging_pages.h"

#include "cards/shop_row.h"
#include "engine/keys.h"

void 场地组::created()
{
    // The places of the world stand side by side; the arenas follow to the right.
    入场舞台.position = {-1000, 0};
    大本营.position = {0, 0};
    for (auto& 控制 : 镜头控制)
        控制.镜头控制 = 镜头控制切换.唯一镜头;

    on_press = [this](engine::Vec2 位置) { 当前控制().初始事件 = 位置; };
    on_drag = [this](engine::Vec2 移动) {
        if (engine::fingers().size() < 2)
            当前控制().拖动(移动);
    };
    on_release = [this](engine::Vec2) {
        for (auto& 控制 : 镜头控制) // the camera may have moved on since the press
            控制.松开();
    };
    each_frame(&场地组::跟随双指);
}

void 场地组::跟随双指()
{
    if (const auto& 手指 = engine::fingers(); 手指.size() == 2)
        当前控制().双指缩放(手指[0].place, 手指[1].place, 手指[0].is_new || 手指[1].is_new);
}

VKR_滑动控制摄像头角度& 场地组::当前控制() { return 镜头控制[传递当前场景位置->当前所在场景]; }
