// How anybody who has strayed into a team gets through its matches.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "meta/lifepoints/LpUtils.h"
#include "player/PlayStyle.h"

using namespace SportsUtils;

namespace {

constexpr char TEAM[] = "SportTeamDetailsModal", MATCH[] = "SportTeamMatchModal";
// A match takes as long as years without one, so nobody stays for life.
constexpr int SEASONS = 3;

bool HasStayedLongEnough() {
    return std::ranges::any_of(GetPlayerTeams(), [](const TeamPtr& team) {
        if (team->playerIsCoach && LpUtils::HasItem(LPItemType::COACH_PATH)) return false;  // On the way up.
        return !team->IsPro() &&
               Life().age - (team->playerData ? team->playerData->joinAge : team->coachSportTeamData.joinAge) >=
                   SEASONS;
    });
}

// No year ends before its matches are played.
struct MatchPlayer : PlayStyle {
    using PlayStyle::PlayStyle;

    bool AnswerOwnDialog() override {
        if (Title() == "Unplayed Matches") return player.TryPress("View Matches");
        if (Title() == "Start Match") return player.TryPress("Start Match");
        if (Title() == "Leave Team") return player.TryPress("Leave");
        if (Sees(TEAM) && player.Look("playBtn") && HasStayedLongEnough()) {
            player.Choose("tabButtons", "Team");
            return player.TryPress("leaveBtn");
        }
        if (Sees(TEAM)) return player.TryPress("playBtn") || player.TryPress("closeBtn");
        if (!Sees(MATCH)) return false;
        if (player.Look("matchAutoToggle")) FieldAt<ui::Toggle>("matchAutoToggle").Enter(true);
        return player.TryPress("nextBtn") || player.TryPress("closeBtn");
    }
};

// A match takes as long as years without one, and a tournament as long as a life.
struct Hasty : PlayStyle {
    using PlayStyle::PlayStyle;
    ~Hasty() override { Switches().oneMatchGen = Switches().shortMatches = false; }

    void SpendTheYear() override { Switches().oneMatchGen = Switches().shortMatches = true; }
    bool AnswerOwnDialog() override {
        if (Title() == "Qualified") return player.Fancies(MOSTLY) && player.TryPress("Decline");
        return Sees("BigMatchDetailsModal") && player.Fancies(MOSTLY) && player.TryPress("withdrawBtn");
    }

    static constexpr int MOSTLY = 80;
};

const Enlist<Habit> HABITS = {{{"hasty", "drifter"}, "keeps its seasons short", MakeHabit<Hasty>, true},
                              {{}, "plays the matches that it has", MakeHabit<MatchPlayer>}};

}  // namespace
