#include "core/WorldData.h"

#include "careers/sports/tournaments/BigMatches.h"
#include "util/ZtUtils/Collections.h"

void WorldData::ResetBigMatchTrackers() {
    for (const BigMatchType type : ZtUtils::GetKeys(bigMatchTrackers)) bigMatchTrackers[type] = 0;
}

int WorldData::GetBigMatchNumberCounter(BigMatchType type) {
    if (!bigMatchNumberCounters.contains(type))
        bigMatchNumberCounters[type] = SportsUtils::GenerateInitBigMatchNumber(type);
    return bigMatchNumberCounters.at(type);
}

void WorldData::IncrementBigMatchNumberCounter(BigMatchType type) {
    bigMatchNumberCounters[type] = GetBigMatchNumberCounter(type) + 1;
}
