// A professional's tab and dialogs must each be drawn within 30 ms of the tap.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/contracts/Offers.h"
#include "careers/sports/joining/LeagueChoice.h"
#include "careers/sports/panel/SportsPanel.h"
#include "careers/sports/playtest/Professionals.h"
#include "ui/tabs/PanelType.h"
#include "ui/tabs/TabManager.h"

using namespace SportsUtils;

namespace {

// Opens the screens of a professional athlete and has TimeOpening time them. Each benchmark gets
// its own player, whose new life is made a professional's before the loop starts. The panels are
// closed after that, so that the first opening starts without one.
void OpenSportsCareer(benchmark::State& state, void (*open)()) {
    FreshPlayer player;
    player.NewLife();
    MakeProAthlete(SportLeagueType::PREMIER, 50);
    TabManager::instance->CloseAllPanels();
    TimeOpening(state, player, open);
}

// Without captures the lambda converts to the function pointer that OpenSportsCareer takes.
#define OPENING(name, call) \
    BENCHMARK_CAPTURE(OpenSportsCareer, name, [] { call; })->Unit(benchmark::kMillisecond)->UseRealTime()
OPENING(Career, TabManager::instance->ToggleTab(PanelType::CAREER, SportsPanel::CAREER));
OPENING(Rankings, TabManager::instance->ToggleTab(PanelType::CAREER, SportsPanel::RANKINGS));
OPENING(Leagues, ShowSportLeagueSelectModal(SportType::SOCCER, false, false));
// The team is looked up inside the lambda, so after the athlete was made, and the lookup is timed
// too.
OPENING(Offer, CreateProTeamDetailsModal(GetPlayerProTeam()));

}  // namespace
