// A leader's career, and the world's nations.
#pragma once
#include "careers/leader/nations/PlayerCountry.h"
#include "careers/leader/wars/WarData.h"
#include "progression/T2Data.h"

#include <memory>

using NpcCountries = std::vector<std::shared_ptr<NpcCountry>>;

struct LeaderData : T2Data {
    static constexpr int NO_COUNTDOWN = -1;

    // All three give null for what isn't there.
    Country* FindCountry(Guid id);
    std::shared_ptr<NpcCountry> FindNpcCountry(Guid id) const;
    std::shared_ptr<WarData> FindWar(Guid warID) const;
    NpcCountries GetAllies() const;
    // Not after it was conquered.
    bool IsOnTheMap(const std::string& countryName) const;
    // On the other side of the player's war.
    bool IsEnemy(const Country& other) const;
    bool IsInUnrest() const { return kickedInYears >= 1; }
    // For what strikes a nation from outside a battle. Losses fall on those at home first, and then on the front.
    void ChangeMilitaryUnits(Country& nation, double change);
    // Ties go to the player.
    void UpdateCountryRankings();

    std::string title;
    PlayerCountry country;
    NpcCountries npcCountries;
    int yearsAsLeader = 0;

    // Unhappy citizens count the years until they depose their leader.
    int kickedInYears = NO_COUNTDOWN, minHappiness = 0;
    bool kickedInitialYear = false;  // The count began at the latest birthday, or since.
    bool happinessWarningShown = false;

    OrderedMap<Guid, std::shared_ptr<WarData>> warHistory;  // The wars that are being fought.
    int worldWarCount = 2;                                  // The number of the latest.
    Guid beatenCountryID;  // The player has yet to say whether it is conquered or spared.
    // What the obituary tells.
    int warCount = 0, warsWonCount = 0, playerWorldWarCount = 0, nationsInvolvedLargestWar = 0;
    int conquestCount = 0, tradeCount = 0;
    int inheritedConquests = 0;  // As many of them were the parent's.
    double totalMilitaryUnitsLost = 0;

    DERIVED_FIELDS(T2Data, title, country, npcCountries, yearsAsLeader, kickedInYears, minHappiness, kickedInitialYear,
                   happinessWarningShown, warHistory, worldWarCount, beatenCountryID, warCount, warsWonCount,
                   playerWorldWarCount, nationsInvolvedLargestWar, conquestCount, tradeCount, inheritedConquests,
                   totalMilitaryUnitsLost)
};
