// A year and a whole life, through the real buttons and without a window.
#include "FreshPlayer.h"
#include "core/EventsManager.h"
#include "core/GameData.h"

#include <benchmark/benchmark.h>

namespace {

constexpr int LONG_LIFE = 80;

// Somebody newly born, who will not die.
struct Newborn {
    Newborn() {
        player.NewLife();
        EventsManager::instance->disableRandomDeath = true;
    }
    FreshPlayer player;
};

}  // namespace

// Each age has its share: the diary that is saved grows with the years.
static void YearWithoutEvent(benchmark::State& state) {
    std::optional<Newborn> life;
    for (auto _ : state) {
        if (!life || Life().age == LONG_LIFE) {
            state.PauseTiming();
            life.emplace();
            EventsManager::instance->disableGeneralEvents = true;
            state.ResumeTiming();
        }
        life->player.Age();
    }
}
BENCHMARK(YearWithoutEvent)->Unit(benchmark::kMillisecond)->UseRealTime();

static void LifeOfEightyYears(benchmark::State& state) {
    std::optional<Newborn> life;
    for (auto _ : state) {
        state.PauseTiming();
        life.emplace();
        state.ResumeTiming();
        life->player.Age(LONG_LIFE);
    }
}
BENCHMARK(LifeOfEightyYears)->Unit(benchmark::kMillisecond)->UseRealTime();
