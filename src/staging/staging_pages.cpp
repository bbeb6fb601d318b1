#include "staging/staging_pages.h"

void 场地组::created()
{
    // The places of the world stand side by side; the arenas follow to the right.
    入场舞台.position = {-1000, 0};
    大本营.position = {0, 0};
    for (auto& 控制 : 镜头控制)
        控制.镜头控制 = 镜头控制切换.唯一镜头;
}
