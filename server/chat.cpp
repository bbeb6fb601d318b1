// What players say to each other.

#include "match/shared_tables.h"
#include "net/typed_text.h"
#include "server/hall.h"

using engine::List;

namespace {

constexpr int lines_to_catch_up = 10, lines_kept = 1000;

// Sends a line to all other players; the speaker's game has shown it already. The name and the rest come from the account and not
// from the message.
void pass_on(Request& request, 聊天信息分享卡牌发送服务器 line)
{
    Hall& hall = request.hall;
    if (!hall.chat_spoken.take(std::to_string(request.id), hall.ticks()))
        return;
    const auto& speaker = request.account().record;
    line.ID = request.id;
    line.wjmc = speaker.zhm;
    line.tx = speaker.wjtx;
    line.txk = speaker.txk;
    line.jf = speaker.jf;
    hall.database.run("INSERT INTO chat (content) VALUES (?)", engine::write_json(line));
    std::int64_t number = hall.database.last_id();
    hall.database.run("DELETE FROM chat WHERE id <= ?", number - lines_kept);
    hall.chat_seen[request.id] = number;
    for (int other : hall.present())
        if (other != request.id) {
            hall.tell(other, 制作消息("Vkr_ltxx_kpfh", line));
            hall.chat_seen[other] = number;
        }
}

void speak(Request& request)
{
    auto line = request.read<聊天信息分享卡牌发送服务器>();
    if (是一句话(line.ltnr, 最长聊天))
        pass_on(request, {.ltnr = line.ltnr});
}

void share_hero(Request& request)
{
    auto line = request.read<聊天信息分享卡牌发送服务器>();
    if (int hero = 查找角色编号(line.jsmc); hero >= 0)
        pass_on(request, {.jsmc = line.jsmc, .jspf = request.account().record.jszhcj.get(hero)});
}

// Sends the newest lines that this game has not received yet, oldest first.
void catch_up(Request& request)
{
    auto& seen = request.hall.chat_seen.try_emplace(request.id, request.hall.chat_at_start).first->second;
    List<聊天信息分享卡牌发送服务器> lines;
    auto rows = request.hall.database.query(
        "SELECT id, content FROM chat WHERE id > ? ORDER BY id DESC LIMIT ?", seen, lines_to_catch_up);
    while (rows.next()) {
        聊天信息分享卡牌发送服务器 line;
        engine::read_json(rows.text(1), line);
        lines.insert(0, line);
        seen = std::max(seen, rows.number(0));
    }
    request.reply("Vkr_ltxx_10", lines);
}

} // namespace

const RequestKinds chat_requests{
    {"Vkr_ltxx", {speak, RequestKind::notes}},
    {"Vkr_ltxx_kp", {share_hero, RequestKind::notes}},
    {"Vkr_ltxx_gx", {catch_up, RequestKind::looks}},
};
