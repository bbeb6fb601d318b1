#pragma once
// Matches that nobody has played, as a player with these points could have: he knows his hero's schools the better, and saves the
// more for interest, the higher his rank is. No figure in them is out of a player's reach.

#include "engine/random.h"
#include "match/records.h"

// Draws one of the list and removes it from there.
template <class T>
T take_one(engine::List<T>& from, engine::SeededRandom& dice)
{
    const int place = dice.between(0, from.size());
    const T taken = from[place];
    from.remove_at(place);
    return taken;
}

struct Setting {
    engine::List<int> schools; // the eight in play
    bool mouse = false;        // the referee
    bool room = false;         // replaying the record may draw nothing, so that all devices see the same
};

engine::List<int> eight_schools(engine::SeededRandom& dice);

// The server's own players take any hero but the one who can have neither gear nor relics.
engine::List<int> playable_heroes();

// The talent that suits the hero better: 1 left or 2 right, in row 1 to 3.
int fitting_talent(int hero, int row);

// What a player chose and how he ended, without his purchases: enough to count it.
角色整局信息存储字典 made_result(engine::SeededRandom& dice, const Setting& setting, int hero, int points);
// A whole match.
角色整局信息存储字典 made_match(engine::SeededRandom& dice, const Setting& setting, int hero, int points);
