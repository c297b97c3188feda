// The world of sport around one life. It goes on with or without the player, and an heir gets a new one.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"

enum class BigMatchType;

struct WorldData {
    OrderedMap<BigMatchType, int>& GetBigMatchTrackers() { return bigMatchTrackers; }
    // Every cycle begins anew.
    void ResetBigMatchTrackers();

    OrderedMap<BigMatchType, int>& GetBigMatchNumberCounters() { return bigMatchNumberCounters; }
    // Drawn when it is first asked for.
    int GetBigMatchNumberCounter(BigMatchType type);
    void IncrementBigMatchNumberCounter(BigMatchType type);

    OrderedMap<BigMatchType, int> bigMatchTrackers;        // The years that have passed of each one's cycle.
    OrderedMap<BigMatchType, int> bigMatchNumberCounters;  // The edition that is shown with its name.
    // With sports: sportLeagues, and the basketballTeams and soccerTeams of older saves.
    // With sports: bigMatchQualificationTrackers, ongoingBigMatches, sportTeamSponsorOffers and athleteTradeContracts.
    // With fame: allSponsors.
    FIELDS(bigMatchTrackers, bigMatchNumberCounters)
};
