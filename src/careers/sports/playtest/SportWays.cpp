// The ways into the professional careers and out of them.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportSwitches.h"
#include "careers/sports/skills/SportSkills.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "life/character/OtherSkills.h"
#include "player/Player.h"
#include "progression/playtest/CareerWay.h"

using namespace SportsUtils;

namespace {

constexpr int SKILL_OF_A_PRO = 50;

// The first league, its most modest team, and its first offer.
bool SignOrLeave(Player& player) {
    if (std::string_view(player.Front().Name()) == "ListModal") {
        const bool wasOn = std::exchange(Switches().alwaysPassTryouts, true);
        const bool hasChosen = player.TryPress("listAdapter.0.selectBtn");
        Switches().alwaysPassTryouts = wasOn;
        return hasChosen;
    }
    constexpr const char* ANSWERS[] = {"Accept", "Emigrate", "Break Contract"};
    return std::ranges::any_of(ANSWERS, [&](const char* answer) { return player.TryPress(answer); });
}

TeamPtr ProTeamOf(const GameData& life) { return life.sportsData ? life.sportsData->GetProSportTeam() : nullptr; }

template <SportType SPORT> CareerWay AthletesWay(Tier2Type career) {
    return {.career = career,
            .style = "athlete",
            .qualify =
                [] {
                    Life().SafeGetOtherSkills().SetSportSkillsMap(
                        InitSportSkillsMap(SPORT, SKILL_OF_A_PRO, SKILL_OF_A_PRO));
                },
            .answer = SignOrLeave,
            .page = "Career",
            .wayOut = {"Actions", "Retire"},
            .hasRecord =
                [](const GameData& life) {
                    const TeamPtr team = ProTeamOf(life);
                    return team && team->sportType == SPORT && !team->playerIsCoach;
                },
            .panel = "SportsPanel",
            .income = "Team contract",
            .yearWords = "my annual contract payout",
            .obituaryWords = "I scored",
            .hasTeam = true};
}

const Enlist<CareerWay> WAYS = {
    AthletesWay<SportType::BASKETBALL>(Tier2Type::BASKETBALL),
    AthletesWay<SportType::SOCCER>(Tier2Type::SOCCER),
};

}  // namespace
