/*
 * A thread's generator starts from a fresh seed on first use, so draws repeat only after Seed on
 * that same thread.
 */
#include "util/Chance.h"

#include <random>

namespace Chance {

static std::mt19937_64& Generator() {
    thread_local std::mt19937_64 generator(FreshSeed());
    return generator;
}

void Seed(uint64_t seed) { Generator().seed(seed); }

uint64_t Next() { return Generator()(); }

uint64_t FreshSeed() {
    std::random_device device;
    return uint64_t(device()) << 32 | device();
}

}  // namespace Chance
