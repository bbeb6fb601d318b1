#pragma once

#include "engine/containers.h"

// The glossary entries that explain a hero's skills; empty: none.
struct 角色关键词 {
    const char *角色, *第一, *第二;
};

extern const engine::Array<角色关键词, 28> 角色关键词表;
