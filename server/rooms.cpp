#include "server/rooms.h"

#include "server/made_matches.h"
#include "server/records.h"

using engine::List;

namespace {

constexpr int seats = 8, host = 0, nobody = 0;
constexpr int schools = 16;
constexpr std::size_t most_history = 512 << 10; // bytes; eight players fill some 2,000 in a round
constexpr std::int64_t longest_silence = 700;   // ticks: a line that breaks just before a heartbeat still has its whole minute

消息 news(房间动态 kind, int seat = 0) { return 制作消息("OL_qtwj", List<int>{有座位, kind, seat}); }

std::size_t size_of(const std::vector<消息>& history)
{
    std::size_t size = 0;
    for (const 消息& message : history)
        size += sizeof message + message.xx.size();
    return size;
}

// For a device that has lost its seat.
消息 no_seat() { return 制作消息("OL_qtwj", List<int>{座位已失, 玩家退出, host}); }

} // namespace

Rooms::Place Rooms::place_of(int account)
{
    for (auto& [number, room] : rooms_)
        for (Seat& seat : room.seats)
            if (seat.account == account && !seat.gone)
                return {&room, &seat, int(&seat - room.seats.data())};
    return {};
}

// Like `place_of`, but tells a device that it has lost its seat. Where a closed room's last words wait for it, they do so.
Rooms::Place Rooms::seated(int account)
{
    Place place = place_of(account);
    if (!place && !last_words_.contains(account))
        tell_(account, no_seat());
    return place;
}

void Rooms::tell(const Room& room, int except, const 消息& message)
{
    for (const Seat& seat : room.seats)
        if (seat.account != except && !seat.gone)
            tell_(seat.account, message);
}

void Rooms::announce(Room& room, int except, const 消息& message)
{
    if (room.started)
        room.history.push_back(message);
    tell(room, except, message);
}

// A device takes the number of players for its own seat, so those behind it have to be announced one by one afterwards.
void Rooms::tell_seat(const Room& room, int seat)
{
    const int account = room.seats[std::size_t(seat)].account;
    tell_(account, 制作消息("OL_CJfh", List<int>{seat + 1, room.number}));
    for (int later = seat + 1; later < int(room.seats.size()); ++later)
        tell_(account, news(玩家加入));
}

// The first one that waits for players. Whoever has walked out of one gets the next, so that no idle host holds up everybody.
Rooms::Room& Rooms::open_room(int account)
{
    const auto left = walked_out_of_.extract(account);
    for (auto& [number, room] : rooms_)
        if (!room.started && int(room.seats.size()) < seats && (left.empty() || number > left.mapped()))
            return room;
    Room& room = rooms_[++newest_];
    room.number = newest_;
    return room;
}

void Rooms::join(int account)
{
    if (Place place = place_of(account); place && !place.seat->record) { // a repeated request
        tell_seat(*place.room, place.number);
        if (place.room->started)
            came_back(account);
        return;
    }
    leave(account);
    Room& room = open_room(account);
    tell(room, nobody, news(玩家加入));
    room.seats.push_back({.account = account, .heard_at = now_});
    tell_seat(room, int(room.seats.size()) - 1);
}

void Rooms::leave(int account)
{
    last_words_.erase(account);
    auto [room, seat, number] = place_of(account);
    if (!room)
        return;
    if (number == host)
        return close(*room);
    announce(*room, account, news(玩家退出, number));
    if (room->started) {
        seat->gone = true;
        room->matched ? begin_round(*room) : begin_match(*room);
    } else { // the others move up, so that no seat stays empty
        room->seats.erase(room->seats.begin() + number);
        for (int moved = number; moved < int(room->seats.size()); ++moved)
            tell_seat(*room, moved);
    }
}

void Rooms::walk_out(int account)
{
    if (Place place = place_of(account); place && place.number != host && !place.room->started)
        walked_out_of_[account] = place.room->number;
    leave(account);
}

// The host has left. A guest whose line is broken just now still gets the end of the last round when he comes back.
void Rooms::close(Room& room)
{
    room.seats[host].gone = true;
    room.history.push_back(news(玩家退出, host));
    tell(room, nobody, room.history.back());
    for (const Seat& seat : room.seats)
        if (!seat.gone)
            last_words_[seat.account] = {missed(room, seat), now_};
    rooms_.erase(int(room.number));
}

void Rooms::close_all()
{
    for (const auto& [number, room] : std::exchange(rooms_, {}))
        tell(room, nobody, no_seat());
}

bool Rooms::playing(int account)
{
    Place place = place_of(account);
    return place && place.room->started;
}

bool Rooms::start(int account)
{
    auto [room, seat, number] = seated(account);
    if (number != host || std::exchange(room->started, true))
        return false;
    room->banned = eight_schools(dice_);
    announce(*room, nobody, 制作消息("OL_KSFH", room->banned));
    return true;
}

void Rooms::pick(int account, 角色整局信息存储字典 record)
{
    auto [room, seat, number] = seated(account);
    if (!room || !room->started || seat->record)
        return;
    seat->record = std::move(record);
    seat->knows = 1; // it knows that the match has started
    begin_match(*room);
}

// Once everybody has chosen a hero, all devices get eight records: those of the players, who begin without items, and complete
// ones for the empty seats.
void Rooms::begin_match(Room& room)
{
    List<std::string> names;
    int points = 0;
    for (const Seat& seat : room.seats) {
        if (seat.record) {
            names.add(seat.record->wjmc);
            points += seat.record->jsjf;
        } else if (!seat.gone) {
            return;
        }
    }
    List<int> in_play;
    for (int school = 0; school < schools; ++school)
        if (!room.banned.contains(school))
            in_play.add(school);
    auto records = records_.room_fillers(in_play, names, points / std::max(names.size(), 1), seats);
    for (std::size_t number = 0; number < room.seats.size(); ++number)
        if (!room.seats[number].gone)
            records[int(number)] = *room.seats[number].record;
    room.matched = true;
    announce(room, nobody, 制作消息("OL_JSXZFH", records));
}

void Rooms::ready(int account, 网络_回合信息_数据传递 round)
{
    auto [room, seat, number] = seated(account);
    if (!room)
        return;
    if (size_of(room->history) > most_history) { // no match is that long: somebody fills the memory
        tell(*room, nobody, no_seat());
        rooms_.erase(int(room->number));
        return;
    }
    seat->speaks_of = round.DQHH;
    if (!room->matched || round.DQHH != room->rounds) // the round has begun already
        return tell_(account, 制作消息("OL_ZD_HHSD", account));
    round.ID = account;
    round.fjh = room->number;
    if (number != host)
        round.ZJ_PPSX.clear(); // only the host decides who meets whom
    else if (round.ZJ_PPSX.empty())
        return tell_(account, 制作消息("OL_ZD_HHSD", account));
    if (!seat->round) // else it is repeated, and the others know it
        tell(*room, account, 制作消息("OL_ZD_HHSD", account));
    tell_(account, 制作消息("OL_ZD_HHSD", account));
    seat->round = std::move(round);
    seat->knows = std::max(seat->knows, room->round_begins);
    begin_round(*room);
}

// Starts the round once all players who are still in the match are ready, and the host, who has to go on even after being put
// out.
void Rooms::begin_round(Room& room)
{
    List<网络_回合信息_数据传递> rounds;
    for (const Seat& seat : room.seats) {
        if (seat.round)
            rounds.add(*seat.round);
        else if (&seat == &room.seats[host] || (!seat.gone && !seat.out))
            return;
    }
    for (Seat& seat : room.seats)
        seat.round.reset();
    ++room.rounds;
    room.round_begins = room.history.size();
    room.fighters = rounds[host].ZJ_PPSX.size();
    announce(room, nobody, 制作消息("OL_ZD_HHTB_FH", rounds));
}

// Passes a report of the host on to the others. Such reports name no round; they belong to the round of the host's last record.
void Rooms::pass_on(int account, const 消息& message)
{
    auto [room, seat, number] = place_of(account);
    if (number != host || room->rounds == 0 || seat->speaks_of != room->rounds - 1)
        return;
    auto& history = room->history;
    auto older = std::ranges::find(history.begin() + std::ptrdiff_t(room->round_begins), history.end(), message.lx, &消息::lx);
    if (older == history.end())
        history.push_back(message);
    else
        *older = message;
    tell(*room, account, message);
}

void Rooms::report_lives(int account, const List<int>& lives)
{
    if (Place place = place_of(account); place && 生命报告有效(lives, place.room->fighters))
        pass_on(account, 制作消息("OL_ZD_HP", lives));
}

void Rooms::round_ended(int account, const std::string& values) { pass_on(account, {"OL_QW_TB", values}); }

void Rooms::eliminated(int account)
{
    auto [room, seat, number] = place_of(account);
    if (!room || !room->matched || std::exchange(seat->out, true))
        return;
    announce(*room, account, news(玩家出局, number));
    begin_round(*room);
}

// What the seat's device may not have received.
std::vector<消息> Rooms::missed(const Room& room, const Seat& seat)
{
    std::vector<消息> messages(room.history.begin() + std::ptrdiff_t(seat.knows), room.history.end());
    std::erase(messages, news(玩家出局, int(&seat - room.seats.data()))); // a device knows by itself that it is out
    return messages;
}

void Rooms::came_back(int account)
{
    if (auto last = last_words_.find(account); last != last_words_.end())
        for (const 消息& message : last->second.messages)
            tell_(account, message);
    auto [room, seat, number] = seated(account);
    if (!room)
        return;
    seat->heard_at = now_;
    if (!room->started)
        return tell_seat(*room, number);
    for (const 消息& message : missed(*room, *seat))
        tell_(account, message);
    for (const Seat& other : room->seats)
        if (other.round)
            tell_(account, 制作消息("OL_ZD_HHSD", other.account));
}

void Rooms::heard(int account)
{
    if (Place place = seated(account))
        place.seat->heard_at = now_;
}

// Removes players who have been silent for too long. A closed connection alone means nothing, since games reconnect now and then.
void Rooms::tick(std::int64_t now)
{
    now_ = now;
    std::erase_if(last_words_, [now](const auto& one) { return now - one.second.said_at > longest_silence; });
    std::vector<int> silent;
    for (auto& [number, room] : rooms_)
        for (const Seat& seat : room.seats)
            if (!seat.gone && now - seat.heard_at > longest_silence)
                silent.push_back(seat.account);
    for (int account : silent)
        leave(account);
}
