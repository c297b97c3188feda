// The Social tab and a person's sheet must each be drawn within 30 ms of the tap, in a life with 60 people.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "core/GameController.h"
#include "core/GameData.h"
#include "engine/Loop.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialPanel.h"
#include "life/people/children/Child.h"
#include "life/people/family/Parent.h"
#include "life/people/family/Sibling.h"
#include "life/people/friends/Friend.h"
#include "life/people/love/Partner.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/TabManager.h"

#include <benchmark/benchmark.h>

namespace {

// Times the opening of the Social tab and of a person's sheet in a crowded life, which
// LiveAmongMany sets up: 10 siblings, 3 children, 44 friends and 3 pets make 60, besides the
// partner and the parents. Some benchmarks repeat an opening and so average over later ones too,
// while those for the first time run a single iteration. TimeOpening does the timing, and the
// benchmarks differ in what they open and in how they leave it again.
constexpr int AGE = 30, SIBLINGS = 10, CHILDREN = 3, FRIENDS = 44, PETS = 3;

// The window it returns belongs to the player, who must outlive its use. The new game comes first
// and its dialogs are answered before the life is changed.
engine::Window& LiveAmongMany(Player& player) {
    OpenWindow(player);
    GameController::instance->NewGame();
    HomeScreenManager::instance->Open();
    player.AnswerAll();
    Life().age = AGE;
    // Ages run from 30 down to 21, so no two of these siblings are the same age.
    for (int i = 0; i < SIBLINGS; i++) Life().siblings.push_back(Sibling::Create(Gender::any, AGE - i, true));
    for (int i = 0; i < FRIENDS; i++) Life().friends.push_back(Friend::Create(Gender::any, 20, 60, AGE));
    for (int i = 0; i < CHILDREN; i++) Life().children.push_back(Child::Create(Gender::any, nullptr, false, i));
    Life().partner = SocialManager::GeneratePartner(AGE, AGE);
    Life().pets = SocialManager::GeneratePetAdoptionList();
    // This counts on a list of at least three, because resize would pad a shorter one with default
    // entries.
    Life().pets.resize(PETS);
    // Draws the home screen now, so that the first timed picture doesn't include it.
    player.Window().Draw();
    return player.Window();
}

// Its argument is the page.
void OpenSocialTab(benchmark::State& state) {
    FreshPlayer player;
    // LiveAmongMany is evaluated as an argument, before TimeOpening starts its loop, so the whole
    // setup stays untimed.
    TimeOpening(
        state, LiveAmongMany(player), [&] { TabManager::instance->ToggleTab(PanelType::SOCIAL, int(state.range())); },
        [] { TabManager::instance->CloseAllPanels(); });
}
BENCHMARK(OpenSocialTab)
    ->DenseRange(SocialPanel::FAMILY, SocialPanel::PETS)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();
// The same function under a second name, with one iteration, so that the first opening isn't
// averaged with the quicker ones that may follow.
BENCHMARK(OpenSocialTab)
    ->Name("OpenSocialTabFirstTime")
    ->DenseRange(SocialPanel::FAMILY, SocialPanel::PETS)
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond);

// Here the tab is left by going to Skills instead of closing the panels, so from the second
// opening on it replaces another tab.
void OpenSocialTabAfterSkills(benchmark::State& state) {
    FreshPlayer player;
    TimeOpening(
        state, LiveAmongMany(player), [&] { TabManager::instance->ToggleTab(PanelType::SOCIAL, int(state.range())); },
        [] { TabManager::instance->ToggleTab(PanelType::SKILLS, 0); });
}
BENCHMARK(OpenSocialTabAfterSkills)
    ->Arg(SocialPanel::FAMILY)
    ->Arg(SocialPanel::FRIENDS)
    ->Unit(benchmark::kMillisecond)
    ->UseRealTime();

void OpenPerson(benchmark::State& state) {
    FreshPlayer player;
    // Counts on through the openings, so each shows another friend: 0 to 43, then 0 again, as 44 %
    // 44 is 0.
    size_t next = 0;
    TimeOpening(
        state, LiveAmongMany(player),
        [&] { SocialManager::instance->ShowPersonDetails(Life().friends[next++ % FRIENDS]); },
        PersonDetailsModal::Hide);
}
BENCHMARK(OpenPerson)->Unit(benchmark::kMillisecond)->UseRealTime();

// Its argument is the page on which they are tapped.
void OpenPersonFirstTime(benchmark::State& state) {
    FreshPlayer player;
    engine::Window& window = LiveAmongMany(player);
    // Keyed by page. The lookup with at() throws for a page without an entry, so every page in the
    // benchmark's range needs one.
    const std::map<int64_t, std::shared_ptr<Person>> people = {{SocialPanel::FAMILY, Life().parent1},
                                                               {SocialPanel::PARTNER, Life().partner},
                                                               {SocialPanel::CHILDREN, Life().children.front()},
                                                               {SocialPanel::FRIENDS, Life().friends.front()}};
    // The page is opened and drawn beforehand, which leaves only the sheet to be timed.
    TabManager::instance->ToggleTab(PanelType::SOCIAL, int(state.range()));
    window.Draw();
    TimeOpening(
        state, window, [&] { SocialManager::instance->ShowPersonDetails(people.at(state.range())); },
        PersonDetailsModal::Hide);
}
BENCHMARK(OpenPersonFirstTime)
    ->DenseRange(SocialPanel::FAMILY, SocialPanel::FRIENDS)
    ->Iterations(1)
    ->Unit(benchmark::kMillisecond);

}  // namespace
