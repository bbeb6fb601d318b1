#pragma once

class VKR_角色属性总控;

// Sends the record of the match that has ended; the server books it once.
void 上传对局结果(VKR_角色属性总控& 局);
