#pragma once

// How often the program has allocated memory so far.
long allocations();
