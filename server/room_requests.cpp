// What the devices of an online room tell each other, by way of the server.

#include "server/hall.h"

using engine::List;

namespace {

void start(Request& request)
{
    if (!request.hall.rooms.start(request.id))
        request.acknowledge();
}

// {player, hero; room, account, the limit-break card's school, column and added levels}
void choose_hero(Request& request)
{
    auto choice = request.read<字体结合数字数组字典>();
    if (hero_number(choice.stsz.get(1)) < 0 || choice.intsz.size() != 5)
        throw BadRequest("no hero");
    choice.stsz[0] = request.account().record.zhm;
    choice.intsz[2] = std::clamp(choice.intsz[2], -1, 15);
    choice.intsz[3] = std::clamp(choice.intsz[3], -1, 22);
    choice.intsz[4] = std::clamp(choice.intsz[4], -1, 10);
    request.hall.rooms.pick(request.id, choice);
}

void close_all(Request& request)
{
    if (request.hall.options.admins.contains(request.id))
        request.hall.rooms.close_all();
}

} // namespace

const RequestKinds room_requests{
    {"OL_xt",
        {[](Request& request) {
             request.hall.rooms.heard(request.id);
             request.reply_text("OL_xtqr", "");
         },
            RequestKind::looks}},
    {"OL_CJ", {[](Request& request) { request.hall.rooms.join(request.id); }, RequestKind::looks}},
    {"OL_DKLJ",
        {[](Request& request) {
             request.hall.rooms.leave(request.id);
             request.acknowledge();
         },
            RequestKind::looks}},
    {"OL_KS", {start, RequestKind::looks}},
    {"OL_JSXZ", {choose_hero, RequestKind::looks}},
    {"OL_ZYSD", {[](Request& request) { request.hall.rooms.confirmed(request.id); }, RequestKind::looks}},
    {"OL_ZD_TBHH",
        {[](Request& request) { request.hall.rooms.ready(request.id, request.read<网络_回合信息_数据传递>()); },
            RequestKind::looks}},
    {"OL_ZD_TBSM",
        {[](Request& request) { request.hall.rooms.report_lives(request.id, request.read<网络_战斗数据传递>().nr); },
            RequestKind::looks}},
    {"OL_ZD_QWJS",
        {[](Request& request) {
             request.read<List<List<int>>>(); // other devices will read it as such
             request.acknowledge();
             request.hall.rooms.round_ended(request.id, request.message.xx);
         },
            RequestKind::looks}},
    {"OL_WJTT",
        {[](Request& request) {
             request.acknowledge();
             request.hall.rooms.eliminated(request.id);
         },
            RequestKind::looks}},
    {"OL_HQHH", {[](Request& request) { request.acknowledge(); }, RequestKind::looks}},
    {"OL_QKFJ", {close_all, RequestKind::looks}},
};
