/*
 * Makes the coach who runs a team in the player's place, and supplies the texts about them. Create
 * draws their traits once, while the healing amount waits until a match first needs it. The texts
 * are put together from the stored fields at each call, so they follow any change.
 */
#include "careers/sports/coach/SportCoach.h"

#include "life/character/OtherSkills.h"
#include "ui/Theme.h"
#include "ui/widgets/DisplayTextData.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr IntRange AGES = {30, 55}, FIRST_CLOSENESS = {10, 29}, SWAP_THRESHOLD = {5, 15}, HEAL_AMOUNT = {40, 75};
constexpr int LEAST_SKILL = 10, SKILL_A_TIER = 20;
constexpr std::array STRICTNESS = {"Lenient", "Disciplinarian", "Strict", "Tough", "Demanding"};

}  // namespace

std::shared_ptr<SportCoach> SportCoach::Create(SportType sport, std::string teamName, int tier) {
    const auto coach = std::make_shared<SportCoach>();
    coach->Generate(Gender::any, {}, AGES.min, AGES.max);
    coach->sportType = sport;
    coach->teamName = std::move(teamName);
    coach->tier = tier;
    coach->closeness = RandomRangeInclusive(FIRST_CLOSENESS);
    // The upper bound grows by 20 with each tier, counted from 0: tier 0 gets 10 and 20, tier 2
    // gets 10 and 60.
    coach->otherSkills->SetSportSkillsMap(
        SportsUtils::InitSportSkillsMap(sport, LEAST_SKILL, SKILL_A_TIER * (tier + 1)));
    coach->strictnessLevel = RandomRange(0, int(STRICTNESS.size()));
    coach->bodyConditionSwapThreshold = RandomRangeInclusive(SWAP_THRESHOLD);
    return coach;
}

int SportCoach::GetMatchHealAmount() {
    // Zero means not drawn yet. The range begins at 40, so a drawn amount can't be mistaken for
    // that, and later calls return the same one.
    if (healAmount == 0) healAmount = RandomRangeInclusive(HEAL_AMOUNT);
    return healAmount;
}

std::string SportCoach::GetStrictnessString() const {
    // A level outside the table reads as its last entry: 7 is cut to 4, and -1 becomes a huge
    // size_t and is cut as well.
    return STRICTNESS[std::min(size_t(strictnessLevel), STRICTNESS.size() - 1)];
}

std::vector<TagData> SportCoach::GetStatusTags() const { return {{"Coach", Colors().sportsColor}}; }

std::vector<DisplayTextData> SportCoach::GetDisplayTextList() {
    return {{"", "", GetDescDetails1()},
            {"", "", GetDescDetails2()},
            {"heart 1", "Likes:", GetGiftLikesString()},
            {"no_love", "Dislikes:", GetGiftDislikesString()}};
}

std::string SportCoach::GetDescDetails1() const { return teamName.empty() ? "Coach" : "Coaching for the " + teamName; }

std::string SportCoach::GetDescDetails2() const {
    return fmt::format("Swaps out at condition: <b><{}%</b>", bodyConditionSwapThreshold);
}

std::string SportCoach::FormattedClosenessChangeString(int closenessChange) const {
    if (closenessChange == 0) return {};
    return StatChangeFormat(fmt::format("Coach {} {}", AppendPossessiveForName(GetFirstName()), GetClosenessSuffix()),
                            NumberChangeDisplayFormat(closenessChange, true));
}
