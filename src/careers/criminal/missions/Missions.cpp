// Looking for a mission, and going on it.
#include "careers/criminal/CriminalData.h"
#include "careers/criminal/CriminalManager.h"
#include "careers/criminal/missions/MissionScreens.h"
#include "careers/criminal/missions/MissionUtils.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/CareerRows.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

// The worst grief is tied to MOST_HAPPINESS_LOST, the figure that the briefing names, so the two
// can't drift apart.
constexpr IntRange JOY_OF_SUCCESS = {5, 9}, GRIEF_OF_FAILURE = {-MissionUtils::MOST_HAPPINESS_LOST, -6};

void TellDiary(const CriminalMission& mission, const std::string& outcome) {
    Conclude(fmt::format("I went on a {} mission with some members from {} and it was a {}",
                         Bold(mission.mission_type_name), CriminalManager::Empire().orgName, outcome));
}

void Succeed(CriminalEmpire& empire, const CriminalMission& mission) {
    ChangeHappiness(JOY_OF_SUCCESS);
    MoneyChange::ChangeMoney(mission.reward_money);
    empire.GoonCountChange(mission.reward_goons);
    empire.GainProficiency(CrimIncomeType::ARMS_TRADE, mission.reward_arms);
    empire.GainProficiency(CrimIncomeType::DRUGS, mission.reward_drugs);
    empire.GainProficiency(CrimIncomeType::EXTORTION, mission.reward_extortion);
    Life().criminalData->numMissionSuccess++;

    const std::string success = StringGreen("SUCCESS");
    CreateCriminalMissionResultModal(
        "Success", fmt::format("The {} mission was a huge {}\n{}", mission.mission_type_name, success, StatLine()),
        "crim_success", true, mission);
    TellDiary(mission, success);
    if (mission.reward_money > 0) EventsManager::AddEvent(MoneyChangeFormat(mission.reward_money), 1);
    AchievementManager::UpdateAchievement(AchievementUtils::CRIM_MISSION_SUCC, 1, true);
}

// The mission is a copy: the offer stays as it was, and can be tried again.
void Fail(CriminalEmpire& empire, CriminalMission mission) {
    ChangeHappiness(GRIEF_OF_FAILURE);
    // The loss is measured from the count before and after, not taken from the roll, so the result
    // shows what really changed. Going from 50 to 46 goons stores -4 as the reward.
    const int before = empire.goonCount;
    empire.GoonCountChange(-MissionUtils::RollGoonsLost(mission));
    mission.reward_goons = empire.goonCount - before;
    Life().criminalData->numMissionFail++;

    const std::string failure = StringRed("FAILURE");
    CreateCriminalMissionResultModal(
        "Fail",
        fmt::format("The {} mission was a complete {}\n\n<i>Improving your <b>gang strength</b> may increase success "
                    "rates of missions</i>\n{}",
                    mission.mission_type_name, failure, StatLine()),
        "crim_fail", false, mission);
    TellDiary(mission, "complete " + failure);
}

}  // namespace

void CriminalManager::RefreshMissions() {
    // This is a reference into the life's own record, so the titles noted below stay there.
    // GenerateMissionList gets a copy, and the new offers enter the record only at the next
    // refresh.
    std::vector<std::string>& past = Life().criminalData->pastMissions;
    // The outgoing offers must be noted before the new ones are drawn, or they could come straight
    // back. On a first call the list is empty and nothing is noted.
    for (const auto& mission : missionList) MissionUtils::NoteAsPast(past, *mission);
    missionList = MissionUtils::GenerateMissionList(past);
}

void CriminalManager::LookForNewLeads() {
    // Only searches through this method count towards the limit. The fresh offers after a
    // successful mission come from RefreshMissions directly and cost none. Counts of 0, 1 and 2
    // pass, and 3 is refused.
    if (Life().refreshCount >= missionRefreshLimit) {
        Modals().CreateGenericConfirmModal(
            "No More Leads",
            "You've exhausted all your leads and can no longer find any new missions <b>this year</b>...", "cross");
        return;
    }
    RefreshMissions();
    Life().refreshCount++;
    ShowAndSave();
}

// The pointer is taken by value so that the coroutine owns a share of the mission while it waits
// for the player. A reference could be left dangling by then.
Task<> CriminalManager::OpenMission(std::shared_ptr<CriminalMission> mission) {
    // Rolled once for this briefing, then both shown and used, so the player gets the odds that
    // were promised.
    const int successRate = MissionUtils::RollSuccessRate(Empire(), *mission);
    if (!co_await CreateCriminalMissionModal(*mission, successRate)) co_return;
    // The list may have been replaced while the briefing was open. Comparing pointers, not titles,
    // makes sure that this very offer is still there.
    if (std::ranges::count(missionList, mission) > 0) StartMission(*mission, successRate);
}

// The mission is a copy, so it stays whole when RefreshMissions throws out the list it came from.
void CriminalManager::StartMission(CriminalMission mission, int successRate) {
    CriminalEmpire& empire = Empire();
    // Both conditions are checked against the organization as it is now, before anything is
    // changed, so a refused mission costs no notoriety and leaves the offers alone.
    if (MissionUtils::DrawsTooMuchAttention(empire, mission)) {
        Modals().CreateGenericConfirmModal(
            "Too Much Attention", Bold(empire.orgName) + " has too much <b>notoriety</b> to go on this mission",
            "siren");
        return;
    }
    if (!MissionUtils::MeetsMissionRequirement(empire, mission)) {
        Modals().CreateGenericConfirmModal("Weak",
                                           Bold(empire.orgName) +
                                               " is too <b>weak</b> to go on this mission!\n\n<i>Look for red text to "
                                               "see what you need to improve on!</i>",
                                           "cross");
        return;
    }

    // Notoriety rises before the roll, so a failed mission draws as much attention as a successful
    // one.
    empire.NotorietyGain(MissionUtils::CalculateMissionNotorietyGain(mission.difficulty));
    if (HandleWholeRoll(successRate)) {
        Succeed(empire, mission);
        // Success replaces all the offers, while failure leaves them in place for another try.
        RefreshMissions();
    } else {
        Fail(empire, mission);
    }
    ShowAndSave();
}
