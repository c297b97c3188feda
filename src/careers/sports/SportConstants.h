// The numbers and labels that several topics of sport share.
#pragma once
#include "util/Ranges.h"

#include <algorithm>

namespace SportsUtils {

// Holds limits, ranges and labels that several parts of sport read, so that they agree on them.
// The ranges for coaches go by league, and RangeOfTier cuts such a range into parts for the tiers
// of teams within the league. Since everything is inline constexpr, including this header in many
// source files still gives one definition of each constant.
inline constexpr int MIN_AGE_JUNIOR_TEAM = 6, MIN_AGE_ADULT_TEAM = 18;
inline constexpr int MAX_SPORT_SKILL_LEVEL = 99;
inline constexpr int MAX_SPORT_TEAM_GEN = 20;
// In percent, so 30 and not 0.3.
inline constexpr double TEAM_BALANCED_TYPE_THRESHOLD_PCT = 30;
inline constexpr int SPORT_MATCH_MAX_SUGGESTION_PER_ROUND = 3;
// A number that stands for no rank, so comparisons must test for it before they treat it as a
// place.
inline constexpr int SPORT_RANK_NR = 9999;  // Not ranked.
inline constexpr int TEAM_MAX_YEARLY_PRACTICE = 3;
// A practice draws from these without their upper ends.
inline constexpr int PRACTICE_MIN_DAMAGE = 1, PRACTICE_MAX_DAMAGE = 3;
// As the upper ends are left out, a practice draws a damage of 1 or 2 and a gain of 50 to 349.
inline constexpr int PRACTICE_TRAIT_GAIN_MIN = 50, PRACTICE_TRAIT_GAIN_MAX = 350;

inline constexpr char POSITION_STRENGTH_LABEL[] = "Skill Rating";
inline constexpr char TEAM_STRENGTH_LABEL[] = "Offense Rating", TEAM_DEFENSE_LABEL[] = "Defense Rating";
inline constexpr char TEAM_CONDITION_LABEL[] = "Team Condition", TEAM_SYNERGY_LABEL[] = "Team Synergy";
inline constexpr char COACH_EXP_NAME[] = "Coach";

namespace Constants {

inline constexpr int teamsPerLeague = 16;
// RangeOfTier splits by this number, so a change moves the bounds of every tier.
inline constexpr int NUMBER_OF_SPORT_TEAM_TIERS = 3;
inline constexpr int MAX_FAMOUS_ATHLETES_PER_TEAM = 3;
inline constexpr double JUNIOR_TEAM_SKILL_NERF_MULT = 0.6;
// The ages for adult teams and for coaches are also 18 but stand on their own, so changing one
// leaves the others.
inline constexpr int PRO_SPORT_MIN_AGE = 18;
inline constexpr int BASE_MAX_NEGOTIATIONS_PER_YEAR = 2;
inline constexpr IntRange PRO_TEAM_SPORT_MATCHES_PER_YEAR_RANGE = {3, 5};
inline constexpr IntRange AMATEUR_TEAM_SPORT_MATCHES_PER_YEAR_RANGE = {2, 4};
// Both ends are equal, which makes this a fixed 10 in the form of a range.
inline constexpr IntRange SPONSOR_OFFERS_TO_GENERATE_PER_TIER_PER_YEAR = {10, 10};
inline constexpr int MIN_TEAM_SPONSOR_SLOTS = 3, MAX_TEAM_SPONSOR_SLOTS = 10;

namespace Coach {

inline constexpr char COACH_LEVEL_TERM[] = "Coaching Level", COACH_EXP_TERM[] = "Coaching Experience";
// The top league's range below ends at the same number. A lower maximum would leave requirements
// that no coach could meet.
inline constexpr int MAX_LEVEL = 100;
inline constexpr double LEVEL_REQ_POWER_BASE = 11.288, LEVEL_REQ_BASE = 100;
inline constexpr int COACH_MIN_AGE = 18;
// Of the amateur, the second and the top leagues.
inline constexpr IntRange T1_COACH_LEVEL_REQ_RANGE = {1, 20}, T2_COACH_LEVEL_REQ_RANGE = {20, 50},
                          T3_COACH_LEVEL_REQ_RANGE = {50, 100};
inline constexpr IntRange CONTRACT_DURATION_RANGE = {2, 5};
inline constexpr int CONTRACT_NEGOTIATIONS_PER_YEAR = 3, SPORT_TEAM_SPONSOR_CONTRACT_NEGOTIATIONS_PER_YEAR = 3;

}  // namespace Coach

namespace BigMatch {
inline constexpr int NUMBER_REQS_TO_QUAL_NATIONAL_BIGMATCH = 3;
}

}  // namespace Constants

// The third of a league's range that belongs to the teams of that tier.
template <class Number> ClosedRange<Number> RangeOfTier(ClosedRange<Number> range, int tier) {
    constexpr int TIERS = Constants::NUMBER_OF_SPORT_TEAM_TIERS;
    // Tiers count from 0, and one outside the range takes the nearest part: -1 becomes 0 and 5
    // becomes 2. Without the clamp, at() would throw for them.
    return range.SplitRange(TIERS).at(std::clamp(tier, 0, TIERS - 1));
}

}  // namespace SportsUtils
