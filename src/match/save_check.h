#pragma once
// Whether a match that comes from a file can be played: the rules look things up by its numbers.

struct 对局全貌;

bool 号码有效(const 对局全貌& 全貌);
