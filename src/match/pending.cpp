// What is declared but not built yet: one line each.
// clang-format off

#include "engine/pending.h"
#include "match/controller.h"
#include "match/resume_dialog.h"

VKR_00_记忆碎片调去界面控制::VKR_00_记忆碎片调去界面控制(Node* parent, std::string name) : Node(parent, std::move(name)) {}
void VKR_00_记忆碎片调去界面控制::created() { engine::pending("VKR_00_记忆碎片调去界面控制::created"); }
void VKR_00_记忆碎片调去界面控制::初始数据设置(int) { engine::pending("VKR_00_记忆碎片调去界面控制::初始数据设置"); }
void VKR_00_记忆碎片调去界面控制::进入回忆碎片页面() { engine::pending("VKR_00_记忆碎片调去界面控制::进入回忆碎片页面"); }
void VKR_00_记忆碎片调去界面控制::回到主页面(bool) { engine::pending("VKR_00_记忆碎片调去界面控制::回到主页面"); }
void VKR_00_记忆碎片调去界面控制::扣分提示() { engine::pending("VKR_00_记忆碎片调去界面控制::扣分提示"); }
void VKR_00_记忆碎片调去界面控制::选择放弃排位存档() { engine::pending("VKR_00_记忆碎片调去界面控制::选择放弃排位存档"); }
void VKR_00_记忆碎片调去界面控制::删除存档() { engine::pending("VKR_00_记忆碎片调去界面控制::删除存档"); }
void VKR_00_记忆碎片调去界面控制::载入存档信息() { engine::pending("VKR_00_记忆碎片调去界面控制::载入存档信息"); }
void VKR_00_记忆碎片调去界面控制::取消放弃() { engine::pending("VKR_00_记忆碎片调去界面控制::取消放弃"); }
