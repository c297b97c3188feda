/*
 * Tells how much a story choice changes a given stat, and rolls the ranges of a team choice into
 * fixed amounts that are kept with it.
 */
#include "staticdata/ZtEvent.h"

#include "core/stats/Stat.h"
#include "util/ZtUtils/Rolls.h"

int EventAction::GetStatChangeAmount(Stat stat) const {
    // A new stat on the choice has no effect through this method until it gets a pair here.
    const std::pair<Stat, int> changes[] = {
        {Stat::appearance, appearance}, {Stat::charisma, charisma},         {Stat::happiness, happiness},
        {Stat::health, health},         {Stat::intelligence, intelligence}, {Stat::karma, karma},
    };
    for (const auto& [changed, amount] : changes)
        if (changed == stat) return amount;
    return 0;
}

void SportEventAction::PopulateCalculatedValues() {
    using ZtUtils::RandomRangeInclusive;
    // Replaces all five amounts at once, so a second call rolls them anew. A range of 2 to 5 can
    // give either end.
    calculated = {
        .teammateClosenessChange = RandomRangeInclusive(teammateClosenessMin, teammateClosenessMax),
        .teamSynergyChange = RandomRangeInclusive(teamSynergyGainMin, teamSynergyGainMax),
        .coachClosenessChange = RandomRangeInclusive(coachClosenessMin, coachClosenessMax),
        .happinessChange = RandomRangeInclusive(happinessMin, happinessMax),
        .charismaChange = RandomRangeInclusive(charismaMin, charismaMax),
    };
}
