// What the devices of an online room tell each other, by way of the server.

#include "match/shared_tables.h"
#include "server/hall.h"

using engine::List;

namespace {

void join(Request& request)
{
    if (!request.hall.logins.joins.take(std::to_string(request.id), request.hall.ticks()))
        throw BadRequest("too often"); // a game connects again and repeats its request until it is taken
    request.hall.rooms.join(request.id);
}

void start(Request& request)
{
    if (!request.hall.rooms.start(request.id))
        request.acknowledge();
}

void choose_hero(Request& request)
{
    auto choice = request.read<房间选人>();
    if (查找角色编号(choice.stsz.get(1)) < 0 || choice.intsz.size() != 5)
        throw BadRequest("no hero");
    const auto& player = request.account().record;
    角色整局信息存储字典 record;
    record.wjmc = player.zhm;
    record.jsmc = choice.stsz[1];
    const int low = choice.intsz[2], high = choice.intsz[3];
    const bool is_pair = 0 <= low && low < high && high < 16; // two schools make the card; zeros stand for none
    record.pxk = is_pair ? List<int>{low, high, player.pxdj.get(low) + player.pxdj.get(high)} : List<int>{0, 0, 0};
    record.jsjf = player.jf;
    record.bjlpxx = List<int>::of(8, -1);
    record.sjbh = request.id;
    record.tx = player.wjtx;
    record.txk = player.txk;
    record.cw = player.cw.contains(choice.cw) ? choice.cw : 0;
    request.hall.rooms.pick(request.id, std::move(record));
}

// {room, account}
void heartbeat(Request& request)
{
    if (request.numbers(1)[0] != -1)
        request.hall.rooms.heard(request.id);
    request.reply_text("OL_xtqr", "");
}

// The room stores what these requests bring, so they may not be larger than a match needs.
void limit_size(const Request& request)
{
    constexpr std::size_t longest = 4096;
    if (request.message.xx.size() > longest)
        throw BadRequest("too long for a round");
}

void ready(Request& request)
{
    limit_size(request);
    auto round = request.read<网络_回合信息_数据传递>();
    if (!round.ZJ_PPSX.empty() && !配对有效(round.ZJ_PPSX))
        throw BadRequest("no pairs");
    request.hall.rooms.ready(request.id, std::move(round));
}

void report_lives(Request& request)
{
    limit_size(request);
    request.hall.rooms.report_lives(request.id, request.read<网络_战斗数据传递>().nr);
}

void end_round(Request& request)
{
    limit_size(request);
    if (!权威数据有效(request.read<List<List<int>>>()))
        throw BadRequest("no result");
    request.acknowledge();
    request.hall.rooms.round_ended(request.id, request.message.xx);
}

void leave(Request& request)
{
    request.hall.rooms.walk_out(request.id);
    request.acknowledge();
}

void drop_out(Request& request)
{
    request.acknowledge();
    request.hall.rooms.eliminated(request.id);
}

void close_all(Request& request)
{
    if (request.hall.options.admins.contains(request.id))
        request.hall.rooms.close_all();
}

} // namespace

const RequestKinds room_requests{
    {"OL_xt", {heartbeat, RequestKind::looks}},
    {"OL_CJ", {join, RequestKind::looks}},
    {"OL_DKLJ", {leave, RequestKind::looks}},
    {"OL_KS", {start, RequestKind::looks}},
    {"OL_JSXZ", {choose_hero, RequestKind::looks}},
    {"OL_ZYSD", {[](Request&) {}, RequestKind::looks}}, // ignored, since it does not say which message it confirms
    {"OL_ZD_TBHH", {ready, RequestKind::looks}},
    {"OL_ZD_TBSM", {report_lives, RequestKind::looks}},
    {"OL_ZD_QWJS", {end_round, RequestKind::looks}},
    {"OL_WJTT", {drop_out, RequestKind::looks}},
    {"OL_HQHH", {[](Request& request) { request.acknowledge(); }, RequestKind::looks}},
    {"OL_QKFJ", {close_all, RequestKind::looks}},
};
