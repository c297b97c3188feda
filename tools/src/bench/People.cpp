// What a person costs: to make, to age, and to show in a list.
#include "app/Game.h"
#include "core/GameController.h"
#include "life/character/avatar/AvatarObject.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"

#include <benchmark/benchmark.h>

namespace {

struct Living {
    Living() { GameController::instance->NewGame(); }

    Game game{1};
};

// It gets a name, a degree and mostly a job from the database.
void MakeFriend(benchmark::State& state) {
    const Living living;
    for (auto _ : state) benchmark::DoNotOptimize(Friend::Create(Gender::any, 25, 60, 30));
}
BENCHMARK(MakeFriend)->Unit(benchmark::kMicrosecond);

void MakePartner(benchmark::State& state) {
    const Living living;
    for (auto _ : state) benchmark::DoNotOptimize(Partner::Create(Gender::any, {}, 25, 60));
}
BENCHMARK(MakePartner)->Unit(benchmark::kMicrosecond);

void AgeFriend(benchmark::State& state) {
    const Living living;
    const auto person = Friend::Create(Gender::any, 40, 40, 30);
    for (auto _ : state) {
        person->age = 40;
        person->OnAdvance();
    }
}
BENCHMARK(AgeFriend)->Unit(benchmark::kMicrosecond);

void ShowFace(benchmark::State& state) {
    const Living living;
    const auto person = Friend::Create(Gender::any, 25, 60, 30);
    AvatarObject avatar;
    for (auto _ : state) avatar.UpdateObj(*person);
}
BENCHMARK(ShowFace)->Unit(benchmark::kMicrosecond);

}  // namespace
