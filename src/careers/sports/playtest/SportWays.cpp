// The ways into the professional careers and out of them.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/coach/CoachData.h"
#include "careers/sports/skills/SportSkills.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "player/Player.h"
#include "progression/playtest/CareerWay.h"
#include "ui/modal/BaseModal.h"

using namespace SportsUtils;

namespace {

constexpr int SKILL_OF_A_PRO = 50;

// The first league, its most modest team, and its first offer.
bool SignOrLeave(Player& player) {
    const std::string_view look = player.Front().Name();
    if (look == "ContractNegotiationModalV2") return player.TryPress("confirmBtn");
    const auto* dialog = dynamic_cast<BaseModal*>(&player.Front());
    const std::string title = dialog ? dialog->titleText.Get() : "";
    if (title == "Leave Team") return player.TryPress("Leave");
    if (title == "Select League" || title.ends_with(" Teams")) {
        const bool wasOn = std::exchange(Switches().alwaysPassTryouts, true);
        const bool hasChosen = player.TryPress("listAdapter.0.selectBtn");
        Switches().alwaysPassTryouts = wasOn;
        return hasChosen;
    }
    constexpr const char* ANSWERS[] = {"Accept", "Emigrate", "Break Contract"};
    return std::ranges::any_of(ANSWERS, [&](const char* answer) { return player.TryPress(answer); });
}

TeamPtr ProTeamOf(const GameData& life) { return life.sportsData ? life.sportsData->GetProSportTeam() : nullptr; }

template <SportType SPORT> void BeSkilled() {
    Life().SafeGetOtherSkills().SetSportSkillsMap(InitSportSkillsMap(SPORT, SKILL_OF_A_PRO, SKILL_OF_A_PRO));
}

template <SportType SPORT> bool Plays(const GameData& life) {
    const TeamPtr team = ProTeamOf(life);
    return team && team->sportType == SPORT && !team->playerIsCoach;
}

void BeExperienced() {
    for (const SportLeagueStaticData& league : GetAllLeagueData()) {
        CoachLevel& level = Life().GetSportData().GetCoachData(league.sportType).coachLevel;
        level.exp = std::max(level.exp, level.GetExpForLevel(league.coachLevelReqRange.min));
    }
}

bool Coaches(const GameData& life) { return ProTeamOf(life) && ProTeamOf(life)->playerIsCoach; }

CareerWay WayOf(Tier2Type career, void (*qualify)(), bool (*hasRecord)(const GameData&)) {
    const bool isCoach = career == Tier2Type::TEAM_COACH;
    return {.career = career,
            .style = isCoach ? "coach" : "athlete",
            .qualify = qualify,
            .answer = SignOrLeave,
            .page = "Career",
            .wayOut = {"actionBtn", "Retire"},
            .hasRecord = hasRecord,
            .panel = "SportsPanel",
            .income = "Team Contract",
            .yearWords = "my annual contract payout",
            .obituaryWords = isCoach ? "You were the coach for" : "You scored",
            .hasTeam = true};
}

const Enlist<CareerWay> WAYS = {
    WayOf(Tier2Type::BASKETBALL, BeSkilled<SportType::BASKETBALL>, Plays<SportType::BASKETBALL>),
    WayOf(Tier2Type::SOCCER, BeSkilled<SportType::SOCCER>, Plays<SportType::SOCCER>),
    WayOf(Tier2Type::TEAM_COACH, BeExperienced, Coaches),
};

}  // namespace
