// An athlete and a coach, and how anybody who has strayed into a team gets through its matches.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportNames.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "life/character/TraitUtils.h"
#include "player/PlayStyle.h"

#include <fmt/format.h>

using namespace SportsUtils;

namespace {

constexpr char TEAM[] = "SportTeamDetailsModal", MATCH[] = "SportTeamMatchModal";
constexpr int FIT_TO_PRACTICE = 70, TRYOUTS_A_YEAR = 3;
// A match takes as long as years without one, so nobody stays for life.
constexpr int SEASONS = 3, FIRST_PRACTICE_AGE = 12, FIRST_TRYOUT_AGE = 15, LAST_TRYOUT_AGE = 19;

bool HasStayedLongEnough() {
    return std::ranges::any_of(GetPlayerTeams(), [](const TeamPtr& team) {
        return Life().age - (team->playerData ? team->playerData->joinAge : team->coachSportTeamData.joinAge) >=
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

class Amateur : public TeamStyle {
public:
    using TeamStyle::TeamStyle;

    void SpendTheYear() override {
        if (Life().age < FIRST_PRACTICE_AGE || Life().age >= LAST_TRYOUT_AGE + SEASONS || Life().isJailed) return;
        SpendPoints();
        for (int i = 0; i < TRYOUTS_A_YEAR && !GetPlayerTeam(sport); i++) FindTeam("Player");
        const TeamPtr team = GetPlayerTeam(sport);
        if (!team) return PracticeAlone();
        if (!OpenTeam()) return;
        if (GetMemberAvgPositionCondition(*team, Life().id) >= FIT_TO_PRACTICE) TryAction("practiceBtn", TEAM);
        if (Sees(TEAM)) TryAction(team->IsPlayerBenched() ? "becomeStarterBtn" : "becomeCaptainBtn", TEAM);
        AnswerDialogs();
    }

private:
    bool AnswerOwnDialog() override {
        if (Title() == "Become Starter" || Title() == "Become Captain") return player.TryPress("Yes");
        if (!Sees("SportPracticeModal")) return false;
        if (auto* skills = dynamic_cast<ui::Choice*>(player.Look("skillChoice")))
            skills->Enter(player.Pick(0, int(skills->GetOffers().size()) - 1));
        FieldAt<ui::Slider>("effortSlider").Enter(player.Pick(30, 60));
        return player.TryPress("confirmBtn");
    }

    void PracticeAlone() {
        for (int i = 0; i < 3 && OpenTab("Hobby", "Community") && TryAction("Practice a Sport", "ListModal"); i++)
            TryAction(fmt::format("listAdapter.{}.selectBtn", int(sport)));
    }

    void SpendPoints() {
        for (int trait = 0; trait < std::ssize(ALL_TRAITS) && TraitUtils::HasAvailableTraitAllocations(); trait++) {
            if (!OpenTab("Skills", "Traits") ||
                !TryAction(fmt::format("traitsListAdapter.{}.allocateBtn", trait), "ListModal"))
                continue;
            TryAction(fmt::format("listAdapter.{}.selectBtn", int(sport)), "SportDetailsModal");
            while (TryActionInAnyRow("skillStatsAdapter", "plusBtn", "SportDetailsModal")) {}
            TryAction("saveBtn", "SportDetailsModal");
            LeaveDialogs();
        }
    }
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
                              {{"athlete"}, "practises, and plays for an amateur team", MakeHabit<Amateur>},
                              {{"coach"}, "coaches an amateur team", MakeHabit<AmateurCoach>}};

}  // namespace
