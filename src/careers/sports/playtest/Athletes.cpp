// A coach, and how anybody who has strayed into a team gets through its matches.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportNames.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "player/PlayStyle.h"

#include <fmt/format.h>

using namespace SportsUtils;

namespace {

constexpr char TEAM[] = "SportTeamDetailsModal", MATCH[] = "SportTeamMatchModal";
constexpr int TRYOUTS_A_YEAR = 3;
// A match takes as long as years without one, so nobody stays for life.
constexpr int SEASONS = 3, FIRST_TRYOUT_AGE = 15, LAST_TRYOUT_AGE = 19;

bool HasStayedLongEnough() {
    return std::ranges::any_of(GetPlayerTeams(), [](const TeamPtr& team) {
        return !team->IsPro() &&
               Life().age - (team->playerData ? team->playerData->joinAge : team->coachSportTeamData.joinAge) >=
                   SEASONS;
    });
}

// No year ends before its matches are played.
struct MatchPlayer : PlayStyle {
    using PlayStyle::PlayStyle;

    bool AnswerOwnDialog() override {
        if (Title() == "Un-played matches") return player.TryPress("View Matches");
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

class TeamStyle : public PlayStyle {
public:
    using PlayStyle::PlayStyle;

protected:
    // Asks the first team on the list.
    void FindTeam(const char* role) {
        if (Life().age < FIRST_TRYOUT_AGE || Life().age > LAST_TRYOUT_AGE) return;
        if (!OpenTab("Hobby", "Community") ||
            !TryAction(fmt::format("Find {} Team", Name()), "TwoButtonSelectionModal"))
            return;
        if (!TryAction(role, "ListModal") || !TryAction(SportNames::AMATEUR_LEAGUE, "ListModal") ||
            !TryAction("listAdapter.0.selectBtn"))
            LeaveDialogs();
    }
    bool OpenTeam() { return OpenTab("Hobby", "Community") && TryAction(fmt::format("View {} Team", Name()), TEAM); }
    const std::string& Name() const { return GetStaticData(sport).name; }

    const SportType sport = player.Fancies(50) ? SportType::BASKETBALL : SportType::SOCCER;
};

struct AmateurCoach : TeamStyle {
    using TeamStyle::TeamStyle;

    void SpendTheYear() override {
        if (Life().age < Constants::Coach::COACH_MIN_AGE || Life().isJailed) return;
        for (int i = 0; i < TRYOUTS_A_YEAR && !GetPlayerTeam(sport); i++) FindTeam("Coach");
        if (!GetPlayerTeam(sport) || !OpenTeam()) return;
        TryAction("practiceBtn", TEAM);
        AnswerDialogs();
    }
    bool AnswerOwnDialog() override { return Title() == "Team Practice" && player.TryPress("Ok"); }
};

const Enlist<Habit> HABITS = {{{}, "plays the matches that it has", MakeHabit<MatchPlayer>},
                              {{"coach"}, "coaches an amateur team", MakeHabit<AmateurCoach>}};

}  // namespace
