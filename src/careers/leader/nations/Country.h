// What every nation has, and the nations that go their own way. The player's is in PlayerCountry.h.
#pragma once
#include "careers/leader/government/GovtStyle.h"
#include "util/Guid.h"

enum class CountrySize { TINY, SMALL, MEDIUM, LARGE, MEGA };

// "Medium"
std::string GetSizeName(CountrySize size);

struct LandData {
    static constexpr int maxLevel = int(CountrySize::MEGA);

    // The size at which that level gives way to the next.
    static double CalcLevelReq(int level);
    int CalcSizeChangeLevel(double sizeChange) const;
    int GetLandLevel() const { return CalcSizeChangeLevel(0); }
    // How much of the way to the next level a land of that size would have come.
    double GetLevelPercentage(double size) const { return size / CalcLevelReq(GetLandLevel()) * 100; }
    static double GetMaxPopulation(double size);
    double GetMaxPopulation() const { return GetMaxPopulation(landSize); }
    void LandSizeChange(double sizeChange);

    double landSize = 0;  // km²
    FIELDS(landSize)
};

struct Country {
    virtual ~Country() = default;

    // As sentences name it: "the Bahamas".
    virtual std::string GetDispName(bool bold = true) const;
    bool IsAtWar() const { return !warID.IsEmpty(); }
    bool IsMaxPopulation() const { return population >= landData.GetMaxPopulation(); }
    bool CanConquer(double unitsToCompare) const;
    void UpdateCountrySize() { size = CountrySize(landData.GetLandLevel()); }
    void UpdateCountryRankValue();

    // Only the treasury may fall below nothing.
    void TreasuryChange(double change);
    void PopulationChange(double change);
    void GoodsChange(double change);
    // A change to the units at home: it is also one to the total.
    void AvailableMilitaryUnitsChange(double change);
    // A change to the units at the front, which leaves those at home as they are.
    void TotalMilitaryUnitsChange(double change);

    Guid id;
    std::string name;
    int rank = 0;
    double prevRank = 0, rankValue = 0;  // The first is last year's value, not its rank.
    double population = 1, goods = 0, treasury = 0;
    double militaryUnits = 0, availableUnits = 0;  // All of them, and those that are not at war.
    double unitsLost = 0;                          // In the current war.
    LandData landData;
    CountrySize size = CountrySize::TINY;
    Guid warID;
    FIELDS(id, name, rank, prevRank, rankValue, population, goods, treasury, militaryUnits, availableUnits, unitsLost,
           landData, size, warID)
};

struct NpcCountry : Country {
    static constexpr int MAX_RELATIONS = 20, ALLY_RELATIONSHIP_THRESHOLD = 15, ADVERSARY_THRESHOLD = -10;

    NpcCountry() = default;
    NpcCountry(std::string name, CountrySize size, GovtStyleID govtStyleID);

    bool IsAlly() const { return relations >= ALLY_RELATIONSHIP_THRESHOLD; }
    bool IsAdversary() const { return relations <= ADVERSARY_THRESHOLD; }
    // "Amicable"
    std::string GetRelationStatus() const;
    void RelationsChange(int change);
    void Advance();

    int relations = 0;                         // Towards the player.
    double buyingPrice = 0, sellingPrice = 0;  // What it pays for one of the player's goods, and asks for its own.
    bool isCustom = false;                     // The family once led it.
    bool goneNuclear = false;                  // It strikes back, for ever.
    int nukeCount = 0;
    GovtStyleID govtStyleID = GovtStyleID::DEMOCRACY;
    DERIVED_FIELDS(Country, relations, buyingPrice, sellingPrice, isCustom, goneNuclear, nukeCount, govtStyleID)

private:
    void UpdatePrices();
    double DrawLevy() const;
};
