/*
 * Rolls the edition number that a type of tournament starts with, from a range of its own.
 */
#include "careers/sports/tournaments/BigMatches.h"

#include "util/ZtUtils/Collections.h"
#include "util/ZtUtils/Rolls.h"

#include <map>

namespace {

using enum BigMatchType;

const std::map<BigMatchType, IntRange> FIRST_EDITIONS = {
    {PREMIER_TITLE_MATCH, {50, 70}}, {LA_LIGA_FINAL, {50, 70}},       {WORLD_CUP, {40, 60}},
    {NBA_PLAYOFFS, {30, 50}},        {OLYMPICS_BASKETBALL, {30, 50}}, {EURO_CUP, {30, 50}},
};
// Each type but NONE has a range above, so only NONE falls back to this one.
constexpr IntRange ANY_FIRST_EDITION = {20, 60};

}  // namespace

int SportsUtils::GenerateInitBigMatchNumber(BigMatchType type) {
    return ZtUtils::RandomRangeInclusive(ZtUtils::GetValue(FIRST_EDITIONS, type, ANY_FIRST_EDITION));
}
