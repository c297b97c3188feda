// The nation that the player leads, and the formulas of its taxes, people and production.
// These change it in silence. LeaderHelper.h has the changes that the player is told of.
#pragma once
#include "careers/leader/nations/Country.h"
#include "careers/leader/wonders/Wonder.h"

enum class AllocationType { TREASURY, MILITARY, GOODS };

// One share of the taxes.
struct AllocationStat {
    double allocationPercent = 0;
    double value = 0;  // What it brings a year: money, units or goods.
    FIELDS(allocationPercent, value)
};

struct PlayerCountry : Country {
    static constexpr int MAX_HAPPINESS = 100;
    static constexpr double DEFAULT_TAX = 13, baseTaxMaxVal = 40;
    static constexpr double GOODS_PROD_COST = 200'000;

    PlayerCountry() = default;
    // A new one.
    PlayerCountry(std::string name, GovtStyleID style);
    // One that is taken over.
    explicit PlayerCountry(const NpcCountry& npc);

    std::string GetDispName(bool bold = true) const override;
    const GovtStyle& GetGovtStyle() const { return GovtUtils::GetStyle(currGovtStyleID); }
    bool IsMonarchy() const { return currGovtStyleID == GovtStyleID::MONARCHY; }
    // From its style and its finished wonders.
    bool HasEffect(MiscCountryEffectID effect) const;
    // From those, anarchy and war. 1 without any.
    double GetBoostMultiplierByID(CountryBoostMultiplierID boost) const;

    // Taxes

    double CalcBaseTaxTreasuryGain(double taxAmt) const;
    // What the citizens pay. Under a lower limit the tax that was set waits for the end of it.
    double GetTax() const { return std::min(taxPercent, maxTax); }
    // One that is only the limit's own is not set.
    void SetTax(double tax);
    double CalcYearlyTreasuryGain() const { return CalcBaseTaxTreasuryGain(GetTax()); }
    // Without what wonders add.
    int CalcTaxHappiness(double tax) const;
    // With it. That is a few percent of a small number, so the sum is seldom whole.
    double CalcYearlyHappiness() const;
    void HandleMaxTax(double newMaxTax);

    // Allocation

    AllocationStat& Allocation(AllocationType type) { return allocationStats[type]; }
    // Before any boost.
    double CalcMilitaryCostPerUnit() const;
    double GetCostPerUnit(AllocationType type) const;
    // What that money buys.
    double CalcEstimatedProduction(AllocationType type, double money) const;
    // The treasury gets the rest.
    void Allocate(double militaryPercent, double goodsPercent);
    // What each share brings at the tax and the population as they are. In debt, all goes to the treasury.
    void UpdateAllocations();

    // People and army

    void HappinessChange(int change);
    double DrawPopulationChange() const;
    // A year's, and negative.
    static double CalcMilitaryUpkeep(double units);
    double CalcMilitaryUpkeep() const { return CalcMilitaryUpkeep(militaryUnits); }
    void GainMilitaryUnits(double unitsGained);
    void ResetYearlyFlags();

    int happiness = 0;
    double taxPercent = DEFAULT_TAX, maxTax = baseTaxMaxVal;
    OrderedMap<AllocationType, AllocationStat> allocationStats;
    bool reinforcedThisYear = false, alliedThisYear = false, allocatedThisYear = false, taxSetThisYear = false;
    int withdrawYearCount = 0;
    std::vector<Guid> refusedAlliesList;
    bool alreadyAtPopulationMax = false, isInDebt = false;
    double totalMilitaryUnitsProduced = 0;
    OrderedMap<WonderID, Wonder> wonderDynamicDict;

    GovtStyleID currGovtStyleID = GovtStyleID::DEMOCRACY;
    // A change of style leads through anarchy: to where, how long, how far it has come, and how long one would take.
    std::optional<GovtStyleID> switchToGovtStyleID;
    int forcedAnarchyYears = 0, currAnarchyYears = 0, possibleAnarchyYears = 0;
    std::vector<GovtBuffObj> anarchyBuffObjs, warBuffObjs;

    bool isBuildingNuke = false;
    int nukeBuildProgressYears = 0, availableNukes = 0;

    DERIVED_FIELDS(Country, happiness, taxPercent, maxTax, allocationStats, reinforcedThisYear, alliedThisYear,
                   allocatedThisYear, taxSetThisYear, withdrawYearCount, refusedAlliesList, alreadyAtPopulationMax,
                   isInDebt, totalMilitaryUnitsProduced, wonderDynamicDict, currGovtStyleID, switchToGovtStyleID,
                   forcedAnarchyYears, currAnarchyYears, possibleAnarchyYears, anarchyBuffObjs, warBuffObjs,
                   isBuildingNuke, nukeBuildProgressYears, availableNukes)

private:
    // Both in percent. The second is that of the government, of an anarchy and of a war.
    double GetWonderBoost(CountryBoostMultiplierID boost) const;
    double GetStateBoost(CountryBoostMultiplierID boost) const;
};
