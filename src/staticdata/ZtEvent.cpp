#include "staticdata/ZtEvent.h"

#include "util/ZtUtils/Rolls.h"

void SportEventAction::PopulateCalculatedValues() {
    using ZtUtils::RandomRangeInclusive;
    calculated = {
        .teammateClosenessChange = RandomRangeInclusive(teammateClosenessMin, teammateClosenessMax),
        .teamSynergyChange = RandomRangeInclusive(teamSynergyGainMin, teamSynergyGainMax),
        .coachClosenessChange = RandomRangeInclusive(coachClosenessMin, coachClosenessMax),
        .happinessChange = RandomRangeInclusive(happinessMin, happinessMax),
        .charismaChange = RandomRangeInclusive(charismaMin, charismaMax),
    };
}
