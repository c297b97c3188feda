#include "careers/sports/practice/Practice.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportsDialogs.h"
#include "careers/sports/coach/SportCoach.h"
#include "careers/sports/coach/TeamBudget.h"
#include "careers/sports/practice/PracticeRules.h"
#include "careers/sports/practice/SportPracticeModal.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/actions/EventUtils.h"
#include "core/texts/Figures.h"
#include "online/FirebaseHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ModalRows.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr int SOLO_FRAMES = 45, TEAM_FRAMES = 60;
constexpr IntRange CLOSENESS_GAIN = {5, 9}, SYNERGY_GAIN = {15, 24}, TEAMMATE_EFFORT = {25, 59};
// A teammate's chance of a level is what they lack of this one, and a share of the player's effort.
constexpr double LEVEL_OF_NO_PROGRESS = 84, CHANCE_PER_EFFORT = 0.25;
constexpr char TEAM_PRACTICE_ICON[] = "team_practice";

struct Session {
    int closeness = RandomRangeInclusive(CLOSENESS_GAIN);
    int injured = 0, synergy = 0;
    std::vector<Guid> attending;
    std::vector<GenericTextData> levelUps;
};

SportSkillType AnySkillOf(SportPosition position) { return GetRandomFromList(GetStaticData(position).skillsList); }

// Without a team it is a solo practice.
Task<> HandleSportSkillPractice(SportSkillType skill, int effort, const SportTeam* team) {
    const std::vector<BodyPartData> injuries = Life().GetBodyData().GetInjuredBodyParts();
    const Task<> read;
    ActionResult result = {.modalTitle = "Practice",
                           .imgString = GetStaticData(GetSportOfSkill(skill)).icon,
                           .doAfter = [read] { ShowAndSave(), read.Finish(); },
                           .bkgColor = GetConditionColor(injuries.empty()),
                           .isPriority = true};
    if (injuries.empty()) {
        const auto [part, damage] = GetPracticeBodyPartDamage(skill, effort);
        result.bodyPartChangeDict[part] = damage;
        for (const Trait trait : GetStaticData(skill).traitList)
            result.traitChangeDict[trait] =
                ToInt(team ? CalcTeamPracticeTraitGain(effort, *team) : CalcSoloPracticeTraitGain(effort));
        result.modalString = fmt::format("You practiced your {} skills {}and improved your traits!",
                                         GetStaticData(skill).GetDisplayName(), team ? "with the team " : "");
        result.summaryString = SecondToFirstPerson(result.modalString);
    } else {
        const std::string part =
            Bold(BodyDataUtils::bodyPartStaticDataDict.at(injuries.front().bodyPartType).singularName);
        result.summaryString = fmt::format("My injured {} prevented me from practicing effectively...", part);
        result.modalString = fmt::format(
            "Your injured {} prevented you from practicing effectively...\n\nHeal from your injuries before practicing "
            "again!",
            part);
    }
    EventUtils::HandleActionResult(std::move(result));
    return read;
}

Session TrainTeammates(SportTeam& team, int effort) {
    Session session;
    for (const auto& [id, athlete] : team.allTeamMembersMap) {
        if (!BodyDataUtils::GetEntityBodyData(athlete.get()).GetInjuredBodyParts().empty()) {
            session.injured++;
            continue;
        }
        const SportSkillType skill = AnySkillOf(team.GetMemberPosition(id));
        const auto [part, damage] = GetPracticeBodyPartDamage(skill, RandomRangeInclusive(TEAMMATE_EFFORT));
        BodyDataUtils::HandleEntityBodyChange(athlete.get(), {part}, damage, true);
        int& level = GetEntitySportSkillMap(athlete.get())[skill];
        if (HandleRoll(effort * CHANCE_PER_EFFORT + LEVEL_OF_NO_PROGRESS - level)) {
            level++;
            session.levelUps.push_back(
                {fmt::format("{} {}", athlete->GetFirstName(true), StringGreen("+1 " + GetStaticData(skill).name))});
        }
        athlete->ChangeCloseness(session.closeness);
        session.attending.push_back(id);
    }
    const int synergy = std::max(0, RandomRangeInclusive(SYNERGY_GAIN) - session.injured);
    session.synergy = team.ChangeTeamSynergy(
        ToInt(synergy * GetMultiplier(team.sportTeamModifiers, SportTeamModifierType::SYNERGISTIC)));
    IncrementPracticeCount(team);
    UpdateCachedRosterStrength(team);
    return session;
}

std::string Attendance(const Session& session) {
    return session.injured == 0 ? "Everyone was able to make it to practice"
                                : fmt::format("{} teammate{} couldn't attend due to their {}", session.injured,
                                              AddSIfPluralOrNone(session.injured), StringRed("injuries"));
}

// The words that tell of it.
std::string HealMembersAfterPractice(SportTeam& team, const std::vector<Guid>& members) {
    if (!HasPracticeHeal(team)) return {};
    team.mostRecentHealedAmount = GetCurrHealTierData(team).practiceHealPctBonus;
    for (const Guid id : members) HandleMemberBodyConditionChange(team, id, team.mostRecentHealedAmount, false);
    return "\n\nAfter the practice, your team's medical staff helped the attending members recover!";
}

Task<> AttendPractice(TeamPtr team) {
    const auto modal = Modals().Open<SportPracticeModal>(Turn::AT_ONCE);
    modal->InitTeamPractice(team);
    if (!co_await modal || !co_await ShowBusy("Practicing", TEAM_FRAMES)) co_return;

    const Session session = TrainTeammates(*team, modal->GetEffort());
    const int warmed = team->ChangeCoachCloseness(session.closeness);
    const std::string text =
        "You attended team practice with your teammates. " + Attendance(session) + "\n\n" +
        Lines({ChangeLine("Team Synergy", session.synergy), team->coach->FormattedClosenessChangeString(warmed),
               ChangeLine("Teammates Closeness", session.attending.empty() ? 0 : session.closeness),
               StatChangeFormat("Team Condition", StringRed("Decreased"))});
    if (co_await Modals().CreateGenericGreenModal("Practiced", text, TEAM_PRACTICE_ICON))
        co_await HandleSportSkillPractice(AnySkillOf(team->GetPlayerPosition()), modal->GetEffort(), team.get());
}

Task<> HoldPractice(TeamPtr team) {
    if (!co_await Modals().CreateBasicModal("Team Practice",
                                            "Run a practice session for your team?\n\nIt tires the players, so the "
                                            "best time is <b>after the last match</b> of the year.",
                                            TEAM_PRACTICE_ICON, {{"Ok"}, {"Cancel"}}) ||
        !co_await ShowBusy("Practicing", TEAM_FRAMES))
        co_return;

    const int condition = GetMainRosterCondition(*team);
    const Session session = TrainTeammates(*team, 0);
    const std::string healing = HealMembersAfterPractice(*team, session.attending);
    const int change = GetMainRosterCondition(*team) - condition;
    for (const auto& [id, athlete] : team->allTeamMembersMap) athlete->ChangeCloseness(session.closeness);
    AchievementManager::UpdateAchievement(AchievementUtils::SportAchievement::Coach::PLAYER_DEVLOPER,
                                          double(session.levelUps.size()), true);
    const double experience = CalcCoachPracticeExpGain(*team);

    SmallListBasicModalData results;
    results.title = "Practiced";
    results.description =
        "You held a practice session for your team. " + Attendance(session) + "\n\n" +
        Lines({ChangeLine("Team Condition", change), ChangeLine("Team Synergy", session.synergy),
               ChangeLine("Coaching Experience", experience), ChangeLine("Team Closeness", session.closeness)}) +
        healing;
    results.imagePath = TEAM_PRACTICE_ICON;
    results.buttonDataList = {{OKAY}};
    results.listTitle = "Practice Results";
    results.dynamicLoadingListComponentData = {
        .baseDataList = ListOf<GenericTextListObj>(session.levelUps),
        .emptyPlaceholderString = "No significant improvements this practice..."};
    const ModalPtr modal = Modals().CreateSmallListBasicModal(results);
    Life().GetSportData().GetCoachData(team->sportType).coachLevel.GainExp(experience);
    ShowAndSave();
    co_await modal;
}

}  // namespace

Task<> PracticeSport(SportType sport) {
    const auto modal = Modals().Open<SportPracticeModal>(Turn::AT_ONCE);
    modal->InitSoloPractice(sport);
    if (co_await modal && co_await ShowBusy("Practicing...", SOLO_FRAMES))
        co_await HandleSportSkillPractice(modal->GetSkill(), modal->GetEffort(), nullptr);
}

Task<> TeamPracticeAction(TeamPtr team) {
    FirebaseHelper::LogEvent("attend_team_practice");
    if (GetPracticeCount(*team) >= GetMaxPracticesForTeam(*team))
        co_return Refuse("No More...", "Nobody feels like practicing anymore this year...\n\nTry again next year!",
                         "sad");
    co_await (team->playerIsCoach ? HoldPractice(team) : AttendPractice(team));
}

}  // namespace SportsUtils
