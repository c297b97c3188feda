// The social year of a crowded life, and a stack of dating cards.
#include "app/Game.h"
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "ui/modal/ModalManager.h"

#include <benchmark/benchmark.h>

namespace {

constexpr int AGE = 40;

// Two parents, a partner, ten children, five siblings and forty-two friends.
void BeginLifeWithSixtyPeople() {
    // Dialogs left by the previous round's year would otherwise still be waiting in the new life.
    ModalManager::instance->DropAllModals();
    GameController::instance->NewGame();
    GameData& life = Life();
    life.age = AGE;
    EventsManager::instance->AddNewEventLogEntry();
    // The partner counts as one: with 2 parents, 10 children, 5 siblings and 42 friends that makes
    // 60.
    SocialManager::instance->SetPartner(SocialManager::GeneratePartner(AGE, AGE));
    // The last argument runs 0, 2, 4 and so on to 18, so the children differ. The siblings below
    // get 40 down to 36.
    for (int i = 0; i < 10; i++) life.children.push_back(Child::Create(Gender::any, life.parent2, true, 2 * i));
    for (int i = 0; i < 5; i++) life.siblings.push_back(Sibling::Create(Gender::any, AGE - i, true));
    for (int i = 0; i < 42; i++) life.friends.push_back(SocialManager::GenerateFriend(25, 60));
}

void SocialYearOfSixtyPeople(benchmark::State& state) {
    const Game game(1);
    for (auto _ : state) {
        // Advance changes the people it works on, so each round gets a new life, built while the
        // clock stands still.
        state.PauseTiming();
        BeginLifeWithSixtyPeople();
        state.ResumeTiming();
        SocialManager::instance->Advance();
    }
}
// The library picks its own count by the measured time, which leaves out the pauses. A fixed count
// bounds how often the costly life is built.
BENCHMARK(SocialYearOfSixtyPeople)->Unit(benchmark::kMillisecond)->Iterations(200);

void DatingCards(benchmark::State& state) {
    const Game game(1);
    // One life serves every round here, unlike in the year above.
    BeginLifeWithSixtyPeople();
    for (auto _ : state) benchmark::DoNotOptimize(SocialManager::instance->GeneratePartnerList());
}
BENCHMARK(DatingCards)->Unit(benchmark::kMillisecond);

}  // namespace
