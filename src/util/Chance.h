// The one source of chance: the same seed lives the same life. Each thread has a generator of its own, so none waits
// for another or changes what another draws. Rules don't draw here, but through the rolls of ZtUtils.
#pragma once
#include <cstdint>

namespace Chance {

void Seed(uint64_t seed);
uint64_t Next();
// A seed that nobody can foresee.
uint64_t FreshSeed();

}  // namespace Chance
