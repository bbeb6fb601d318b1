#include "server/rooms.h"

#include "server/records.h"

using engine::List;

namespace {

constexpr int seats = 8;
constexpr std::int64_t longest_silence = 600; // ticks: a minute, six heartbeats
enum RoomNews { left, joined, lost };

} // namespace

Rooms::Room* Rooms::room_of(int account)
{
    for (auto& [number, room] : rooms_)
        if (seat_of(room, account))
            return &room;
    return nullptr;
}

Rooms::Seat* Rooms::seat_of(Room& room, int account)
{
    for (Seat& seat : room.seats)
        if (seat.account == account && !seat.gone)
            return &seat;
    return nullptr;
}

int Rooms::number_of(const Room& room, int account) const
{
    for (int seat = 0; seat < int(room.seats.size()); ++seat)
        if (room.seats[std::size_t(seat)].account == account)
            return seat;
    return -1;
}

template <class T>
void Rooms::tell(const Room& room, int except, const char* kind, const T& value)
{
    消息 message = 制作消息(kind, value);
    for (const Seat& seat : room.seats)
        if (seat.account != except && !seat.gone)
            tell_(seat.account, message);
}

// Important to every device: sent again to one that comes back without having confirmed it.
void Rooms::tell_to_confirm(Room& room, 消息 message)
{
    room.last = std::move(message);
    for (Seat& seat : room.seats)
        if (!seat.gone) {
            seat.waits_for_confirmation = true;
            tell_(seat.account, room.last);
        }
}

void Rooms::join(int account)
{
    Room* room = room_of(account);
    if (room && !room->started) {
        // Asked again: the same seat, and those who came after it.
        int seat = number_of(*room, account);
        tell_(account, 制作消息("OL_CJfh", List<int>{seat + 1, room->number}));
        for (int later = seat + 1; later < int(room->seats.size()); ++later)
            tell_(account, 制作消息("OL_qtwj", List<int>{0, joined, 0}));
        return;
    }
    if (room)
        leave(account);
    room = nullptr;
    for (auto& [number, open] : rooms_)
        if (!open.started && int(open.seats.size()) < seats)
            room = &open;
    if (!room) {
        room = &rooms_[++newest_];
        room->number = newest_;
    }
    room->seats.push_back({.account = account, .choice = {}, .round = {}, .heard_at = now_});
    tell_(account, 制作消息("OL_CJfh", List<int>{int(room->seats.size()), room->number}));
    tell(*room, account, "OL_qtwj", List<int>{0, joined, 0});
}

void Rooms::leave(int account)
{
    Room* room = room_of(account);
    if (!room)
        return;
    int seat = number_of(*room, account);
    tell(*room, account, "OL_qtwj", List<int>{0, left, seat});
    if (seat == 0)
        return drop(room->number);
    if (room->started) {
        seat_of(*room, account)->gone = true;
        return room->matched ? begin_round(*room) : begin_match(*room);
    }
    // Before the start the others move up, so that the seats stay without gaps.
    room->seats.erase(room->seats.begin() + seat);
    for (int moved = seat; moved < int(room->seats.size()); ++moved) {
        int player = room->seats[std::size_t(moved)].account;
        tell_(player, 制作消息("OL_CJfh", List<int>{moved + 1, room->number}));
        for (int later = moved + 1; later < int(room->seats.size()); ++later)
            tell_(player, 制作消息("OL_qtwj", List<int>{0, joined, 0}));
    }
}

void Rooms::drop(int number) { rooms_.erase(number); }

void Rooms::close_all()
{
    while (!rooms_.empty())
        leave(rooms_.begin()->second.seats.front().account);
}

bool Rooms::playing(int account)
{
    Room* room = room_of(account);
    return room && room->started;
}

bool Rooms::start(int account)
{
    Room* room = room_of(account);
    if (!room || number_of(*room, account) != 0)
        return false;
    if (!std::exchange(room->started, true))
        while (room->banned.size() < 8)
            if (int school = dice_.between(0, 16); !room->banned.contains(school))
                room->banned.add(school);
    tell(*room, 0, "OL_KSFH", room->banned);
    return true;
}

void Rooms::pick(int account, const 字体结合数字数组字典& choice)
{
    Room* room = room_of(account);
    if (!room || !room->started || room->matched)
        return;
    Seat& seat = *seat_of(*room, account);
    seat.choice = choice;
    seat.picked = true;
    begin_match(*room);
}

// Everybody has chosen a hero: the players' records without items, then complete ones for the empty seats.
void Rooms::begin_match(Room& room)
{
    List<int> schools;
    for (int school = 0; school < 16; ++school)
        if (!room.banned.contains(school))
            schools.add(school);
    List<std::string> names;
    for (const Seat& seat : room.seats) {
        if (!seat.gone && !seat.picked)
            return;
        if (!seat.gone)
            names.add(seat.choice.stsz[0]);
    }
    auto records = records_.room_fillers(schools, names, seats);
    for (int number = 0; number < int(room.seats.size()); ++number) {
        const Seat& seat = room.seats[std::size_t(number)];
        if (seat.gone)
            continue;
        auto& record = records[number] = {};
        record.wjmc = seat.choice.stsz[0];
        record.jsmc = seat.choice.stsz[1];
        record.pxk = {seat.choice.intsz[2], seat.choice.intsz[3], seat.choice.intsz[4]};
        record.jsjf = 1000;
        record.bjlpxx = List<int>::of(8, -1);
        record.sjbh = seat.account;
        record.tx = record.txk = 1;
    }
    room.matched = true;
    tell_to_confirm(room, 制作消息("OL_JSXZFH", records));
}

void Rooms::ready(int account, 网络_回合信息_数据传递 round)
{
    Room* room = room_of(account);
    if (!room || !room->matched)
        return;
    round.ID = account;
    round.fjh = room->number;
    if (number_of(*room, account) != 0)
        round.ZJ_PPSX.clear(); // only the host pairs
    seat_of(*room, account)->round = std::move(round);
    tell(*room, 0, "OL_ZD_HHSD", account);
    begin_round(*room);
}

// Whoever is out has no ready button any more; the host goes on for the others.
void Rooms::begin_round(Room& room)
{
    List<网络_回合信息_数据传递> rounds;
    for (const Seat& seat : room.seats) {
        if (seat.round)
            rounds.add(*seat.round);
        else if (&seat == &room.seats.front() || (!seat.gone && !seat.out))
            return;
    }
    for (Seat& seat : room.seats)
        seat.round.reset();
    tell_to_confirm(room, 制作消息("OL_ZD_HHTB_FH", rounds));
}

void Rooms::report_lives(int account, const List<int>& lives)
{
    if (Room* room = room_of(account); room && number_of(*room, account) == 0)
        tell(*room, account, "OL_ZD_HP", lives);
}

void Rooms::round_ended(int account, const std::string& values)
{
    Room* room = room_of(account);
    if (!room || number_of(*room, account) != 0)
        return;
    for (const Seat& seat : room->seats)
        if (seat.account != account && !seat.gone)
            tell_(seat.account, {"OL_QW_TB", values});
}

void Rooms::eliminated(int account)
{
    Room* room = room_of(account);
    if (!room || !room->matched)
        return;
    seat_of(*room, account)->out = true;
    tell(*room, account, "OL_qtwj", List<int>{0, lost, number_of(*room, account)});
    begin_round(*room);
}

void Rooms::confirmed(int account)
{
    if (Room* room = room_of(account))
        seat_of(*room, account)->waits_for_confirmation = false;
}

void Rooms::came_back(int account)
{
    Room* room = room_of(account);
    if (!room)
        return;
    Seat& seat = *seat_of(*room, account);
    if (seat.waits_for_confirmation)
        tell_(account, room->last);
}

void Rooms::heard(int account)
{
    if (Room* room = room_of(account))
        seat_of(*room, account)->heard_at = now_;
}

// A connection is renewed now and then; only a player who stays silent is gone.
void Rooms::tick(std::int64_t now)
{
    now_ = now;
    std::vector<int> silent;
    for (auto& [number, room] : rooms_)
        for (const Seat& seat : room.seats)
            if (!seat.gone && now - seat.heard_at > longest_silence)
                silent.push_back(seat.account);
    for (int account : silent)
        leave(account);
}
