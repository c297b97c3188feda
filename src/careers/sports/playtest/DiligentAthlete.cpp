// Somebody who lives for a sport: trains from childhood, earns the amateurs' achievements, turns pro, and retires.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/SportNames.h"
#include "careers/sports/career/ProCareer.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamRecords.h"
#include "core/SecureGameData.h"
#include "life/character/body/BodyData.h"
#include "life/character/traits/TraitUtils.h"
#include "meta/lifepoints/LPItemType.h"
#include "player/LifeWatcher.h"
#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "progression/playtest/CareerStyle.h"
#include "util/ZtUtils/Collections.h"

#include <fmt/format.h>

using namespace SportsUtils;

namespace {

constexpr char TEAM[] = "SportTeamDetailsModal", LIST[] = "ListModal", HOSPITAL[] = "HospitalModal";
constexpr int FIRST_PRACTICE_AGE = 8, FIRST_TRYOUT_AGE = 12, FIRST_HUNTING_AGE = 15;
// Who hasn't earned the achievements by then is given them, so that every life sees the career.
constexpr int AGE_OF_HELP = 25;
// These caps bound the loops of a year, so a button that keeps failing can't hold the life in the
// same year for ever.
constexpr int TRYOUTS_A_YEAR = 4, SOLO_PRACTICES_A_YEAR = 10, MOST_TREATMENTS = 5, MOST_MATCHES_A_YEAR = 12;
constexpr int FIT_TO_PRACTICE = 40, MATCH_EFFORT = 70, SKILL_FOR_THE_TOP = 45;
constexpr int SHOOTING_PERCENT = 25, HAGGLING_PERCENT = 50, PASSING_PERCENT = 50, MOVING_ON_PERCENT = 30,
              LIVE_MATCH_PERCENT = 10;

// One bad part is enough: with all others at 100 percent, a single one at 39 makes the player
// unfit. An injury does so whatever the health.
bool IsFit() {
    BodyData& body = Life().GetBodyData();
    return !body.HasInjury() && std::ranges::all_of(body.GetBodyPartMap(), [](const auto& part) {
        return part.second.GetHealthPct() >= FIT_TO_PRACTICE;
    });
}

int SkillIn(SportType sport) { return CalcAverageSkillLevelForSport(GetEntityEffectiveSportSkillMap(nullptr), sport); }

// A year goes through SpendTheYear, which opens pages and presses buttons, while the dialogs that
// those presses bring up are answered in AnswerOwnDialog. The sport and the career must always fit
// each other, since the rows, page names and teams are looked up by one or the other.
class DiligentAthlete : public CareerStyle {
public:
    using CareerStyle::CareerStyle;

    void SpendTheYear() override {
        if (Life().age < FIRST_PRACTICE_AGE || Life().isJailed) return;
        // Another habit may have led into the career.
        if (IsProAthlete() && Life().currentTier2 != Tier2Type::TEAM_COACH) {
            // Both are taken over together, so that later searches look for teams of the sport
            // that is really played. A coach is left out and keeps the earlier pair.
            career = *Life().currentTier2;
            sport = *GetSportTypeForT2(career);
        }
        // From the last age on, a year holds nothing but the attempt to retire, which is repeated
        // in the next year if it fails.
        if (Life().age >= lastAge) return Retire();
        SpendPoints();
        // The condition is asked before each tryout, so the first contract ends the search.
        // Professional teams come before amateur ones, as a player who has turned pro no longer
        // looks for the latter.
        for (int i = 0; i < TRYOUTS_A_YEAR && MayGoPro(); i++) FindProTeam();
        for (int i = 0; i < TRYOUTS_A_YEAR && !GetPlayerTeam(sport) && !IsProAthlete(); i++) FindAmateurTeam();
        // The team is looked up again here, because the searches above may just have found it. A
        // new member thus plays in the same year.
        if (const TeamPtr team = GetPlayerTeam(sport)) PlaySeason(*team);
        // GetFit stands last, so the hospital is visited only if a practice would follow, and
        // again before each one, since practice may hurt. The first time that it fails ends the
        // practices of the year.
        for (int i = 0; i < SOLO_PRACTICES_A_YEAR && !GetPlayerProTeam() && GetFit(); i++) PracticeAlone();
        GetFit();
    }

private:
    bool AnswerOwnDialog() override {
        const std::string title = Title();
        if (title == "Become Starter" || title == "Become Captain" || title == "Skip Match")
            return player.TryPress("Yes");
        if (title == "Finalize Contract") return player.TryPress("Emigrate");
        if (title.starts_with("Leave Team")) return player.TryPress("Leave");
        if (title == "Retire" || title == "Break Contract") return player.TryPress(title);
        if (Sees("ProSportTeamContractModal"))
            return (player.Fancies(HAGGLING_PERCENT) && player.TryPress("Negotiate")) || player.TryPress("Accept");
        if (Sees("ContractNegotiationModalV2")) return Haggle();
        if (Sees("SportMatchActionsModal")) return GoForGoal();
        // While a match is left on auto, this branch is passed over and no later one fits, so the
        // answer is false. By hand, the toggle must be off before the next button is pressed.
        if (Sees("SportTeamMatchModal") && PlaysByHand()) {
            if (player.Look("matchAutoToggle")) FieldAt<ui::Toggle>("matchAutoToggle").Enter(false);
            return player.TryPress("nextBtn");
        }
        if (Sees("SportMatchSettingsModal")) {
            FieldAt<ui::Slider>("effortSlider.slider").Enter(MATCH_EFFORT);
            return player.TryPress("Save");
        }
        if (!Sees("SportPracticeModal")) return false;
        // The first offer is favoured twice: taken outright in 25 percent of cases, and drawn like
        // the rest in the others. With five offers that makes 25 + 75 / 5 = 40 percent for it and
        // 15 for each other.
        if (auto* skills = dynamic_cast<ui::Choice*>(player.Look("skillChoice")))
            skills->Enter(player.Fancies(SHOOTING_PERCENT) ? 0 : player.Pick(0, int(skills->GetOffers().size()) - 1));
        FieldAt<ui::Slider>("effortSlider").Enter(player.Pick(30, 60));
        return player.TryPress("confirmBtn");
    }

    // For one season, and then for as long as there is a goal that hardly ever, or never, comes on auto.
    bool PlaysByHand() const {
        using namespace AchievementUtils::SportAchievement;
        // An amateur in basketball has no such goal, and the list stays empty.
        AchievementUtils::Keys goals;
        if (!IsBasketball(sport)) goals = {IsProAthlete() ? Pro::Soccer::FOUL_PLAY : Amateur::Soccer::HATTRICK};
        else if (IsProAthlete()) goals = {Pro::Basketball::FOUL_PLAY, Pro::Basketball::PRO_TRIPLE_DOUBLE};
        // Before 15 all matches run on auto. At 15 they are played by hand whatever has been
        // achieved, and after that only while the goals aren't complete.
        return Life().age == FIRST_HUNTING_AGE ||
               (Life().age > FIRST_HUNTING_AGE && !AchievementManager::CheckAchievementsForCompletion(goals));
    }

    // The last answer is to do nothing, and the one before it the boldest.
    bool GoForGoal() {
        if (IsProAthlete()) {
            FieldAt<ui::Slider>("aggressionSlider").Enter(100);  // Nobody fouls without it.
            if (player.Fancies(PASSING_PERCENT) && player.TryPress("Pass")) return true;
        }
        // The number of answers varies, so the last one is searched for from above. With buttons 0
        // to 3 the search stops at 3, and button 2 is pressed.
        int last = 4;
        while (!player.Look(fmt::format("actionBtn{}", last))) last--;
        return player.TryPress(fmt::format("actionBtn{}", last - 1));
    }

    // About 30 percent of the rounds end with leaving. Of the other 70, half raise the demand by 1
    // to 10 and half confirm it as it stands, so 35 percent each. A locked slider or a missing
    // leave button simply leads on to the confirmation.
    bool Haggle() {
        if (player.Fancies(MOVING_ON_PERCENT) && player.TryPress("Leave Team")) return true;
        if (auto& amount = FieldAt<ui::Slider>("slider"); amount.IsInteractable() && player.Fancies(HAGGLING_PERCENT))
            amount.Enter(amount.Get() + player.Pick(1, 10));
        return player.TryPress("confirmBtn");
    }

    bool MayGoPro() const {
        if (Life().age < Constants::PRO_SPORT_MIN_AGE || Life().isDead || GetPlayerProTeam()) return false;
        // From the age of help on, the unlocking isn't asked for; before it, the achievements must
        // have opened the career.
        return Life().age >= AGE_OF_HELP || ProgressionUtils::CheckTier2Unlocked(career);
    }

    // Teams within reach stand first.
    void TryOutIn(const std::string& league) {
        // Each step needs the one before it: the list, then the league, then the first team. Where
        // one fails, all dialogs are left, so the next attempt starts from a clear screen.
        if (!Sees(LIST) || !TryAction(league, LIST) || !TryAction("listAdapter.0.selectBtn", TEAM)) LeaveDialogs();
        if (Sees(TEAM)) player.Press("closeBtn");
    }

    void FindAmateurTeam() {
        if (Life().age < FIRST_TRYOUT_AGE || !OpenTab("Hobby", "Community")) return;
        if (TryAction(fmt::format("Find {} Team", GetStaticData(sport).name), "TwoButtonSelectionModal") &&
            TryAction("Player", LIST))
            TryOutIn(SportNames::AMATEUR_LEAGUE);
    }

    void FindProTeam() {
        // An open dialog would get in the way of the presses below, so the search waits for
        // another attempt.
        if (player.HasDialog()) return;
        OpenDoorTo(career);
        // Somebody already in the career but without a team goes by its page. Anybody else enters
        // by the career's button, called directly, so the engine must settle before its dialog can
        // be answered.
        if (Life().currentTier2 == career && OpenTab("Career", "Career")) {
            TryAction("Find Team", LIST);
        } else {
            ProgressionUtils::OnT2ButtonPressed(career);
            engine::Settle();
            TryAction("Ok", LIST);
        }
        // In soccer it is the top league that has the most modest teams.
        const bool aimsHigh = !IsBasketball(sport) != (SkillIn(sport) >= SKILL_FOR_THE_TOP && player.Fancies(50));
        // At a skill of 44, basketball means the second tier and soccer the top one. From 45 on,
        // half of the attempts go to the other tier instead.
        for (const SportLeagueStaticData& league : GetAllLeagueData())
            if (league.sportType == sport && league.tier == (aimsHigh ? league.TOP_TIER : league.SECOND_TIER))
                TryOutIn(league.name);
    }

    bool OpenTeam(const SportTeam& team) {
        if (!team.IsPro())
            return OpenTab("Hobby", "Community") &&
                   TryAction(fmt::format("View {} Team", GetStaticData(sport).name), TEAM);
        // Whether these two pages open makes no difference to the result. The Career page must
        // come last, as the team is viewed from there.
        for (const char* page : {"Rankings", "Tournaments"}) OpenTab("Career", page);
        return OpenTab("Career", "Career") && TryAction("View Team", TEAM);
    }

    // An amateur plays every match. A professional skips most, which takes a tenth of the time.
    void PlaySeason(const SportTeam& team) {
        if (!OpenTeam(team) || !Sees(TEAM)) return;
        // Somebody on the bench asks to start, and a starter asks to be captain, so the two steps
        // take separate years at least.
        TryAction(team.IsPlayerBenched() ? "becomeStarterBtn" : "becomeCaptainBtn", TEAM);
        // An entry that is already there is left untouched.
        if (team.IsPro()) Account().ownedItems.try_emplace(LPItemType::MATCH_SKIPPER, false);
        if (Sees(TEAM)) player.Choose("tabButtons", "Matches");
        // The button brings up the match settings, where AnswerOwnDialog saves the effort of 70.
        // Once that is stored, later seasons pass this by.
        if (Life().GetSportData().GetSportMatchSettings().effort < MATCH_EFFORT) TryAction("strategyBtn", TEAM);
        for (int i = 0; i < MOST_MATCHES_A_YEAR && Sees(TEAM); i++)
            TryAction(!team.IsPro() || player.Fancies(LIVE_MATCH_PERCENT) ? "playBtn" : "skipBtn", TEAM);
        if (Sees(TEAM)) player.Choose("tabButtons", "Team");
        // The count starts from the practices already held, so the yearly maximum isn't exceeded:
        // with two behind them, two fewer are tried. It asks IsFit and not GetFit, because a visit
        // to the hospital would lead away from the team's dialog.
        for (int i = GetPracticeCount(team); i < TEAM_MAX_YEARLY_PRACTICE && Sees(TEAM) && IsFit(); i++)
            TryAction("practiceBtn", TEAM);
        LeaveDialogs();
    }

    void PracticeAlone() {
        // The sport's enum value serves as the row, so the list must keep the order of SportType.
        // SpendPoints relies on the same.
        if (OpenTab("Hobby", "Community") && TryAction("Practice a Sport", LIST))
            TryAction(fmt::format("listAdapter.{}.selectBtn", int(sport)));
    }

    // False when no doctor could see to it.
    bool GetFit() {
        if (IsFit() || !OpenTab("Misc") || !TryAction("Hospital", HOSPITAL)) return IsFit();
        // A treatment is bought only if the money covers it. Debt counts as zero, so one that
        // costs nothing is still taken. One too dear just uses up a turn of the loop, which
        // therefore ends after five at most.
        for (int i = 0; i < MOST_TREATMENTS && Sees(HOSPITAL) && !IsFit(); i++)
            if (PriceIn(FieldAt<ui::Text>("totalCostText").Get()) <= std::max(0.0, Life().money))
                TryAction("Treat", HOSPITAL);
        LeaveDialogs();
        return IsFit();
    }

    void SpendPoints() {
        for (int trait = 0; trait < std::ssize(ALL_TRAITS) && TraitUtils::HasAvailableTraitAllocations(); trait++) {
            if (!OpenTab("Skills", "Traits") ||
                !TryAction(fmt::format("traitsListAdapter.{}.allocateBtn", trait), LIST))
                continue;
            TryAction(fmt::format("listAdapter.{}.selectBtn", int(sport)), "SportDetailsModal");
            // Shooting is raised until its button refuses, and only what is left goes to the other
            // skills. Nothing is kept until the save button is pressed, so that comes after both
            // loops.
            while (player.TryPress("More Shooting")) {}
            while (TryActionInAnyRow("skillStatsAdapter", "plusBtn", "SportDetailsModal")) {}
            TryAction("saveBtn", "SportDetailsModal");
            LeaveDialogs();
        }
    }

    void Retire() {
        if (Life().currentTier2 == career && OpenTab("Career", "Career") && player.TryPress("Actions"))
            TryAction("Retire");
    }

    // The career is worked out from the sport, and members are initialised in the order of their
    // declaration, so the sport must stay above it.
    SportType sport = player.Fancies(50) ? SportType::BASKETBALL : SportType::SOCCER;
    Tier2Type career = GetTier2Type(sport);
    const int lastAge = player.Pick(33, 39);
};

// Checks after each year that a pro player's career, contract and jobs agree, and gathers figures
// for the report.
struct ProAthleteWatch : Watch {
    using Watch::Watch;

    void AfterYear() override {
        for (const TeamPtr& team : GetPlayerTeams()) {
            // This is the last year before help comes, at 24, so it shows which achievements a
            // life failed to earn by itself.
            if (team->playerData && !team->IsPro() && Life().age == AGE_OF_HELP - 1) NoteOpenGoals(team->sportType);
            if (!team->IsPro() || !team->playerData) continue;
            const std::string sport = IsBasketball(team->sportType) ? "hoops" : "soccer";
            Expect(Life().currentTier2 == GetTier2Type(team->sportType), "plays for a pro team outside its career");
            Expect(team->contractData && team->contractData->isSigned && team->contractData->IsValid(Life().age),
                   "plays for a pro team without a contract");
            Expect(!Life().currJob, "has a job beside a pro contract");
            // Only the first joining age is kept for each sport; a later change of team doesn't
            // overwrite it.
            report.figures.try_emplace(sport + " pro at ", team->playerData->joinAge);
            report.figures["best " + sport + " "] = SkillIn(team->sportType);
        }
    }

    void NoteOpenGoals(SportType sport) {
        for (const std::string& key : ProgressionUtils::GetStaticData(GetTier2Type(sport))->requiredAchievements)
            if (!AchievementManager::IsCompleted(key)) report.turns.push_back({"amateurs lack", key});
    }
};

const Enlist<Habit> HABITS = {
    {{"athlete"}, "trains from childhood, turns pro and retires", MakeHabit<DiligentAthlete>}};
const Enlist<WatchMaker> WATCHES = {MakeWatch<ProAthleteWatch>};

}  // namespace
