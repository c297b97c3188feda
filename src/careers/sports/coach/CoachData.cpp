/*
 * Keeps the player's coaching level in each sport and works out what a match or a practice adds to
 * it. All sports share one level curve, and a sport without a record reads as a beginner's. The
 * gains are only calculated here; adding them to the stored level is up to the caller.
 */
#include "careers/sports/coach/CoachData.h"

#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/SportConstants.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "core/actions/Telling.h"
#include "ui/lists/GeneralRows.h"
#include "util/LevelCurve.h"

using namespace SportsUtils::Constants::Coach;
using namespace ZtUtils;

namespace {

constexpr LevelCurve CURVE = {LEVEL_REQ_BASE, LEVEL_REQ_POWER_BASE, MAX_LEVEL};
constexpr IntRange MATCH_BONUS_PCT = {15, 30}, PRACTICE_BONUS_PCT = {5, 15};
constexpr double WIN_MULT = 1.5, LOSS_MULT = 0.5;

// The experience that the team's required level stands for is the base, and the drawn percentage
// scales it.
double DrawExp(const SportTeam& team, IntRange bonusPct) {
    return CoachLevel().GetExpForLevel(team.coachLevelReq) * MultFromPct(RandomRangeInclusive(bonusPct));
}

}  // namespace

CoachLevel::CoachLevel() {
    exp = LEVEL_REQ_BASE;
    maxLevel = MAX_LEVEL;
    // The ranges meet without a gap, so each level from 1 to 100 has a tier: 24 is still Amateur,
    // 25 is Professional.
    tierStaticData = {{0, {"Amateur", {1, 24}}}, {1, {"Professional", {25, 49}}}, {2, {"Elite", {50, 100}}}};
}

int CoachLevel::GetLevel(double withExp) const { return CURVE.GetLevel(withExp); }

double CoachLevel::GetExpForLevel(int level) const { return CURVE.GetExpForLevel(level); }

std::string CoachLevel::GenerateFullTitle(int tier) const {
    // A negative tier counts as the first, so -1 gives "Amateur Coach". A tier above the last
    // makes at() throw.
    return tierStaticData.at(std::max(tier, 0)).tierName + " Coach";
}

void CoachLevel::HandleTieredLevelupableLevelUp(int prevLevel, int currLevel, int prevTier, int currTier) {
    const SportStaticData& sport = SportsUtils::GetStaticData(sportType);
    std::string text = fmt::format("You have increased your {} coaching skill level!", ToLower(sport.name));
    // Going from level 24 to 25 moves from tier 0 to 1 and adds this sentence; going from 25 to 26
    // does not.
    if (prevTier < currTier) text += "\n\nYou are now " + PrependAOrAn(GenerateFullTitle(currTier), true) + ".";
    Telling::Modals().CreateLevelUpModal("Coach Level Up", text, "green_arrow_outlined",
                                         fmt::format("Level {}", prevLevel), std::to_string(currLevel), {},
                                         sport.sportColor);
}

namespace SportsUtils {

std::vector<SportType> GetCoachSportTypes() { return {std::begin(TEAM_SPORTS), std::end(TEAM_SPORTS)}; }

TeamPtr GetCoachedProTeam() {
    const TeamPtr team = GetPlayerProTeam();
    return team && team->playerIsCoach ? team : nullptr;
}

const CoachLevel& GetPlayerCoachLevel(SportType sport) {
    // Static because a reference to it is returned. Its sportType stays at the default whatever
    // sport was asked for, so don't read the sport from the result.
    static const CoachLevel BEGINNER;
    const auto& record = Life().sportsData;
    return record && record->coachData.contains(sport) ? record->coachData.at(sport).coachLevel : BEGINNER;
}

LevelProgressListData GenCoachExpListData(SportType sport) {
    const CoachLevel& level = GetPlayerCoachLevel(sport);
    const SportStaticData& data = GetStaticData(sport);
    return {.label = data.name + " Coach",
            .iconName = "sport_whistle",
            .level = level.GetCurrLevel(),
            .currProgress = level.exp,
            .totalProgress = level.GetCurrLevel() < MAX_LEVEL ? level.GetExpForCurrLevel() : 0,
            .tagBkgColor = data.sportColor,
            .fadedIcon = data.icon};
}

double CalcCoachMatchExpGain(const SportTeam& team, SportMatchResult result) {
    using enum SportMatchResult;
    // If 200 is drawn, a win gives 300, a loss 100 and any other result 200.
    return DrawExp(team, MATCH_BONUS_PCT) * (result == WIN ? WIN_MULT : result == LOSS ? LOSS_MULT : 1);
}

double CalcCoachPracticeExpGain(const SportTeam& team) { return DrawExp(team, PRACTICE_BONUS_PCT); }

}  // namespace SportsUtils
