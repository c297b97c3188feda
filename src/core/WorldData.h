// The world of sport around one life. It goes on with or without the player, and an heir gets a new one.
#pragma once
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>

struct SponsorData;
enum class BigMatchType;

struct WorldData {
    OrderedMap<BigMatchType, int>& GetBigMatchTrackers() { return bigMatchTrackers; }
    // Every cycle begins anew.
    void ResetBigMatchTrackers();

    OrderedMap<BigMatchType, int>& GetBigMatchNumberCounters() { return bigMatchNumberCounters; }
    // Drawn when it is first asked for.
    int GetBigMatchNumberCounter(BigMatchType type);
    void IncrementBigMatchNumberCounter(BigMatchType type);

    OrderedMap<Guid, std::shared_ptr<SponsorData>>& GetAllSponsors() { return allSponsors; }
    // Throws for an id that no sponsor has.
    const std::shared_ptr<SponsorData>& GetSponsorData(Guid id) const { return allSponsors.at(id); }

    OrderedMap<BigMatchType, int> bigMatchTrackers;        // The years that have passed of each one's cycle.
    OrderedMap<BigMatchType, int> bigMatchNumberCounters;  // The edition that is shown with its name.
    // With sports: sportLeagues, and the basketballTeams and soccerTeams of older saves.
    // With sports: bigMatchQualificationTrackers, ongoingBigMatches, sportTeamSponsorOffers and athleteTradeContracts.
    OrderedMap<Guid, std::shared_ptr<SponsorData>> allSponsors;  // Empty until FameManager::GenerateAllSponsors.
    FIELDS(allSponsors, bigMatchTrackers, bigMatchNumberCounters)
};
