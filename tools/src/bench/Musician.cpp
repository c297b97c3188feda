// The musician's tab and dialogs must each be drawn within 30 ms of the tap, and entering the career, which makes its
// world, must not hold up a frame.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/music/busking/Busking.h"
#include "careers/music/concerts/PlanPerfModal.h"
#include "careers/music/entry/Entry.h"
#include "careers/music/genres/MusicGenreListObj.h"
#include "careers/music/gigs/Gigs.h"
#include "careers/music/groups/GroupModals.h"
#include "careers/music/practice/Lessons.h"
#include "careers/music/practice/Practice.h"
#include "careers/music/skills/SkillCards.h"
#include "core/GameData.h"
#include "engine/Preferences.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/PanelType.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils/Constants.h"

#include <benchmark/benchmark.h>

using namespace MusicianUtils;

namespace {

// Puts a life into the music career and times either that step itself or the opening of one screen
// after it. BeginCareer sets the age and the job, empties the lists of famous people and groups,
// makes the musician and drops the dialogs this raised, so it can be repeated on the same life.
// EnterMusic has it inside the timed loop, while OpenMusician runs it once beforehand and leaves
// the timing to TimeOpening.
void BeginCareer() {
    Life().age = GameData::ADULT_AGE;
    Life().currentTier2 = Tier2Type::MUSICIAN;
    Life().famousPeople.clear();
    Life().famousMusicGroups.clear();
    InitMusician(0, "Night Oven");
    ModalManager::instance->DropAllModals();
}

void EnterMusic(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    for (auto _ : state) BeginCareer();
}
BENCHMARK(EnterMusic)->Unit(benchmark::kMillisecond);

// The life must have begun before BeginCareer, which changes it, and the career before the first
// opening, since the screens are about the musician.
void OpenMusician(benchmark::State& state, void (*open)()) {
    FreshPlayer player;
    player.NewLife();
    engine::Preferences::SetInt(ZtUtils::PREF_HELP_VIEWED_MUSICIAN, 1);
    BeginCareer();
    TimeOpening(state, player, open);
}

// The lambda captures nothing, so it converts to the plain function pointer that OpenMusician
// takes. A call given here therefore can't use local variables.
#define OPENING(name, call) \
    BENCHMARK_CAPTURE(OpenMusician, name, [] { call; })->Unit(benchmark::kMillisecond)->UseRealTime()
OPENING(Panel, TabManager::instance->ToggleTab(PanelType::CAREER));
OPENING(Skills, OpenMusicSkills());
OPENING(Genres, ViewAllGenres(false));
OPENING(Lesson, TakeLessons());
OPENING(Practice, PracticeSong());
OPENING(Corners, ShowBuskLocationList());
OPENING(Gigs, ShowGigs());
OPENING(Concert, ModalManager::instance->Open<PlanPerfModal>()->UpdateModal());
OPENING(NewGroup, ModalManager::instance->Open<NewGroupModal>()->UpdateModal());

}  // namespace
