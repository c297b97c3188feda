// Short ways to a tournament, how anybody gets through one, and its dialogs for the gallery.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tournaments/Awards.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchDetailsModal.h"
#include "careers/sports/tournaments/NationalTeams.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "engine/Loop.h"
#include "player/Commands.h"
#include "player/PlayStyle.h"
#include "ui/gallery/Exhibits.h"

using namespace SportsUtils;

namespace {

constexpr char BRACKET[] = "BigMatchDetailsModal";
// A national tournament takes up to fifteen matches.
constexpr int ACCEPTS_THE_CALL = 60, WITHDRAWS = 2;

// No year ends before its tournaments.
struct Contender : PlayStyle {
    using PlayStyle::PlayStyle;

    // True means that a button was pressed; false, that no dialog here was recognised or the press
    // failed. A declined call is settled in the dialog titled Qualified, so the bracket's own
    // withdrawal is a second and much rarer way out.
    bool AnswerOwnDialog() override {
        if (Title() == "Ongoing Tournament") return player.TryPress("View Tournament");
        if (Title() == "Qualified")
            return player.TryPress(player.Fancies(ACCEPTS_THE_CALL) ? "Participate" : "Decline");
        if (!Sees(BRACKET)) return false;
        // Withdrawing has a 2 percent chance each time the bracket is answered. Over fifteen
        // matches 0.98 to the fifteenth is about 0.74, so roughly one long tournament in four is
        // left early. If the chosen button can't be pressed, the bracket is closed, so it doesn't
        // stay open for good.
        return player.TryPress(player.Fancies(WITHDRAWS) ? "withdrawBtn" : "playBtn") || player.TryPress("closeBtn");
    }
};

// Doesn't wait for the year to remind them.
struct TitleHunter : PlayStyle {
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        if (!GetPlayerProTeam() || !OpenTab("Career", "Tournaments")) return;
        // This only presses the view button of a row. What is then done in the bracket is decided
        // by Contender, so the two habits work as a pair.
        TryActionInAnyRow("bigMatchesList", "viewMatchBtn");
    }
};

const Enlist<Habit> HABITS = {{{}, "plays the tournaments that it is in", MakeHabit<Contender>},
                              {{"athlete", "coach"}, "follows its tournaments", MakeHabit<TitleHunter>}};

// Throws where there is no team, so callers may use the result without a null check.
TeamPtr Club() {
    if (const TeamPtr team = GetPlayerProTeam()) return team;
    throw std::runtime_error("That takes a professional team");
}

// The last year of its cycle, after the last match.
void EndTheSeason(BigMatchType type) {
    // The tracker counts from zero: a cycle of four years is set to 3, a yearly one to 0. This and
    // the emptied match list must both stand before the entrance check runs.
    Life().GetWorldData().bigMatchTrackers[type] = GetStaticData(type).yearsPerCycle - 1;
    Club()->upcomingMatchList.clear();
    PlayerBigMatchEntranceCheck(Club()->sportType);
    Telling::ShowAndSave();
    engine::Settle();
}

// The others have won 1 to 15 matches.
void EndTheSeasonWith(int wins) {
    const TeamPtr club = Club();
    WorldData& world = Life().GetWorldData();
    auto& table = world.GetLeagueBigMatchQualificationTracker(GetLeagueBigMatchType(*club));
    // Wins left from the real season would spoil the made-up table, so they go first. The club's
    // own count is written after the loop, and so holds even if the loop has given it one.
    table.ClearData();
    int theirs = 0;
    for (const auto& [id, team] : world.FindLeague(club->sportLeagueType)->sportTeams) table.winTracker[id] = ++theirs;
    table.winTracker[club->id] = wins;
    EndTheSeason(GetLeagueBigMatchType(*club));
}

// With the others at 1 to 15, 16 wins put the club alone at the top. With 12, the teams at 15, 14
// and 13 are ahead and one other also has 12, so the two share the fourth place.
void Qualify(Player&, Words&) { EndTheSeasonWith(16); }
void TieForFourth(Player&, Words&) { EndTheSeasonWith(12); }

void CallUp(Player&, Words&) {
    const BigMatchType type = GetT2NationalBigMatchType(Life().currentTier2);
    if (type == BigMatchType::NONE) throw std::runtime_error("Only a professional athlete is called up");
    auto& tracker = Life().GetWorldData().GetNationalBigMatchQualificationTracker(type);
    // Each requirement is met exactly, with nothing to spare.
    tracker.statValues = tracker.requirementValues;
    EndTheSeason(type);
}

// The one that the player has qualified for or is in, or else that of their league.
void ReachTheFinal(Player& player, Words& words) {
    auto& ongoing = Life().GetWorldData().ongoingBigMatches;
    // The map is held by reference, so what Qualify adds to it is seen by the next line.
    if (ongoing.empty()) Qualify(player, words);
    const BigMatchPtr bigMatch = ZtUtils::GetValues(ongoing).back();
    if (bigMatch->playerOptedOut) throw std::runtime_error("The player has declined that one");
    if (bigMatch->isActive) bigMatch->ResetBigMatch();
    else HandleBigMatchTrackersAdvance();
    bigMatch->ActivateBigMatch();
    while (!bigMatch->IsFinal()) bigMatch->HandlePlayerMatchComplete(bigMatch->playerGuid);
    // Both sides stand one win short, so whoever takes the next match takes the tournament. Where
    // four wins are needed, that is 3-3.
    TournamentMatchup& series = *bigMatch->finalsMatchup;
    for (const Guid id : {series.teamAId, series.teamBId}) series.SetWins(id, series.BestOfWinsCondition() - 1);

    // The matches completed in the loop above may have queued dialogs. They are dropped before the
    // bracket is shown.
    Telling::Modals().DropAllModals();
    Telling::ShowAndSave();
    ShowBigMatchModal(bigMatch->bigMatchType);
    engine::Settle();
}

const Enlist<Command> COMMANDS = {
    {"qualify", "ends a professional's season at the top of the table", Qualify},
    {"tiebreak", "ends a professional's season tied for the fourth place", TieForFourth},
    {"callup", "ends a professional athlete's season with the call of their country", CallUp},
    {"final", "brings a professional to the deciding match of a tournament; after callup, the national one",
     ReachTheFinal}};

const Enlist<Switch> SWITCHES = {OWN_SWITCH(alwaysMeetBigMatchRequirements), OWN_SWITCH(alwaysHaveBigMatch),
                                 OWN_SWITCH(instantActivateBigMatch)};

// It belongs to no life, and so closes after its first match.
void ShowBracket() {
    constexpr BigMatchType TYPE = BigMatchType::OLYMPICS_BASKETBALL;
    const BigMatchPtr games =
        BigMatchData::Create(TYPE, 0, GenerateNationalBigMatchTeams(TYPE), GeneratePlayerNationalTeam(TYPE), 41);
    games->InitBrackets();
    // The current matchup is read only after InitBrackets has set up the bracket.
    games->announcedOpponentId = games->currPlayerMatchup->teamBId;
    Telling::Modals().Open<BigMatchDetailsModal>(Turn::AT_ONCE)->Init(games);
}

const Enlist<Exhibit> EXHIBITS = {{"A tournament", ShowBracket, true}, {"Sport awards", ShowAwards, true}};

}  // namespace
