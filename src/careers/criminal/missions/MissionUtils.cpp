/*
 * Draws up the missions on offer and works out their odds and costs. GenerateMissionList takes a
 * template from the database for each slot, varies its numbers and notes its title before the next
 * draw. The rest are calculations on an organization and a mission, with no state kept between
 * calls. RollSuccessRate rests on the same two checks that StartMission makes before it begins a
 * mission.
 */
#include "careers/criminal/missions/MissionUtils.h"

#include "careers/criminal/CriminalData.h"
#include "staticdata/CareerRows.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr int OFFERED_DIFFICULTIES[] = {1, 1, 2, 2, 3};

constexpr double LEAST_SCALE = 0.9, MOST_SCALE = 1.2;
constexpr IntRange BASE_SUCCESS_RATE = {40, 49};
constexpr double MOST_STRENGTH_BONUS = 49;
constexpr double LEAST_LOST_SHARE = 0.1, MOST_LOST_SHARE = 0.25;

// The result is cut to a whole number: 10 gives 9 to 11, and 1 can become 0. A zero stays zero, so
// a demand or reward that the template lacks doesn't appear.
int Scaled(int value) { return int(RandomRange(LEAST_SCALE * value, MOST_SCALE * value)); }

CriminalMission GenerateMission(int difficulty, const std::vector<std::string>& past) {
    CriminalMission mission = DatabaseHelper::instance->GetCriminalMission(difficulty, past);
    mission.title = ReplaceStrings(mission.title);
    mission.description = ReplaceStrings(mission.description);

    // Scaling can turn a demand for 1 goon into 0, hence the floor.
    mission.goon_req = std::max(1, Scaled(mission.goon_req));
    // Without the cap, a high demand could be scaled past what a proficiency can reach, and the
    // mission could never be met.
    for (int* need : {&mission.drugs_req, &mission.arms_req, &mission.extortion_req})
        *need = std::min(Scaled(*need), CriminalEmpire::MAX_PROFICIENCY);
    for (int* reward : {&mission.reward_goons, &mission.reward_money, &mission.reward_arms, &mission.reward_drugs,
                        &mission.reward_extortion})
        *reward = Scaled(*reward);
    return mission;
}

}  // namespace

// The past titles come by value: the loop adds to its own copy, and the caller's record stays as
// it was.
std::vector<std::shared_ptr<CriminalMission>> MissionUtils::GenerateMissionList(std::vector<std::string> past) {
    std::vector<std::shared_ptr<CriminalMission>> missions;
    for (const int difficulty : OFFERED_DIFFICULTIES) {
        missions.push_back(std::make_shared<CriminalMission>(GenerateMission(difficulty, past)));
        // Noting each title at once lets the next draw of the same difficulty see it.
        NoteAsPast(past, *missions.back());
    }
    return missions;
}

void MissionUtils::NoteAsPast(std::vector<std::string>& past, const CriminalMission& mission) {
    // Erasing first keeps each title in the list once and moves it to the recent end: noting A in
    // A, B, C gives B, C, A.
    std::erase(past, mission.title);
    past.push_back(mission.title);
}

bool MissionUtils::MeetsMissionRequirement(const CriminalEmpire& empire, const CriminalMission& mission) {
    using enum CrimIncomeType;
    return empire.goonCount >= mission.goon_req && empire.GetProficiency(ARMS_TRADE) >= mission.arms_req &&
           empire.GetProficiency(DRUGS) >= mission.drugs_req &&
           empire.GetProficiency(EXTORTION) >= mission.extortion_req;
}

int MissionUtils::CalculateMissionNotorietyGain(int difficulty) { return difficulty; }

bool MissionUtils::DrawsTooMuchAttention(const CriminalEmpire& empire, const CriminalMission& mission) {
    // Reaching the maximum exactly is allowed, and that is the case BringsThePolice reports. With
    // a gain of 2, one below the maximum is refused and two below is not.
    return empire.notoriety + CalculateMissionNotorietyGain(mission.difficulty) > CriminalEmpire::MAX_NOTORIETY;
}

bool MissionUtils::BringsThePolice(const CriminalEmpire& empire, const CriminalMission& mission) {
    return empire.notoriety + CalculateMissionNotorietyGain(mission.difficulty) == CriminalEmpire::MAX_NOTORIETY;
}

int MissionUtils::RollSuccessRate(const CriminalEmpire& empire, const CriminalMission& mission) {
    if (DrawsTooMuchAttention(empire, mission) || !MeetsMissionRequirement(empire, mission)) return 0;
    const double needed = mission.goon_req + mission.arms_req + mission.drugs_req + mission.extortion_req;
    // The share of strength that the mission doesn't need. Needing 50 of 200 leaves 0.75, which
    // adds int(36.75) = 36 to the base, so 76 to 85 percent. The floor of 1 avoids dividing by
    // zero, and the clamp gives no bonus when the needs exceed the strength.
    const double spare = std::clamp(1 - needed / std::max(1.0, empire.totalStrength), 0.0, 1.0);
    return RandomRangeInclusive(BASE_SUCCESS_RATE) + int(MOST_STRENGTH_BONUS * spare);
}

int MissionUtils::RollGoonsLost(const CriminalMission& mission) {
    // For 20 goons asked the roll runs from 2.0 to just under 5.0, so 2 to 4 are lost. For 3 it
    // stays below 1 and is raised to 1.
    return std::max(1, int(RandomRange(LEAST_LOST_SHARE * mission.goon_req, MOST_LOST_SHARE * mission.goon_req)));
}

// The roll stays just below its upper end.
int MissionUtils::GetMostGoonsLost(const CriminalMission& mission) {
    return std::max(1, int(std::ceil(MOST_LOST_SHARE * mission.goon_req)) - 1);
}
