// A coach's budget, the sponsors' offers and the athletes on offer must each be drawn within 30 ms of the tap.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "careers/sports/budget/CoachBudgetModal.h"
#include "careers/sports/playtest/Coaches.h"
#include "careers/sports/sponsors/TeamSponsors.h"
#include "careers/sports/trades/Trades.h"
#include "ui/modal/ModalManager.h"

namespace {

// This and the next two share one signature, so that SportsCoachOpens can take any of them as a
// plain function pointer.
void Budget(TeamPtr team) { ModalManager::instance->Open<CoachBudgetModal>(Turn::AT_ONCE)->Init(team, true); }
void Sponsors(TeamPtr team) { SportsUtils::DisplaySportTeamSponsorOffers(team); }
void Trade(TeamPtr team) { SportsUtils::HandleAthleteTrade(team, team->teamCaptainId); }

// One team serves all rounds. Each round opens a dialog through the pointer and then closes the
// front one, so whatever open shows must end up in front.
void SportsCoachOpens(benchmark::State& state, void (*open)(TeamPtr)) {
    FreshPlayer player;
    player.NewLife();
    const TeamPtr team = MakeProCoach(SportLeagueType::PREMIER);
    team->sportTeamBudgetAllocationData.reset();  // Everybody is scouted.
    // Draws the window as it stands before any dialog, so that this work does not fall into the
    // first opening.
    player.Window().Draw();
    TimeOpening(state, player.Window(), [&] { open(team); }, [] { ModalManager::instance->Front()->Close(); });
}
// The first Budget is only the label in the report, SportsCoachOpens/Budget. The second is the
// function to call.
BENCHMARK_CAPTURE(SportsCoachOpens, Budget, Budget)->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK_CAPTURE(SportsCoachOpens, Sponsors, Sponsors)->Unit(benchmark::kMillisecond)->Iterations(20);
BENCHMARK_CAPTURE(SportsCoachOpens, Trade, Trade)->Unit(benchmark::kMillisecond)->Iterations(20);

}  // namespace
