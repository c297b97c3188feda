// What can be driven, sailed or flown. A car stays as it was built; boats and aircraft age, wear and may turn antique.
#pragma once
#include "life/assets/AssetType.h"
#include "util/Fields.h"
#include "util/Guid.h"

#include <string>
#include <vector>

struct TagData;

struct Car {
    static constexpr int TOP_TIER = 5;

    int GetCarTier() const { return tierID + 1; }
    // Its body, in its colour and with the trim of its class.
    std::string GetIcon() const;

    Guid id;
    std::string engine, body, carClass, brand;
    std::string colour;         // A key of LSColors.
    std::string displayString;  // "Red Pipkin Hatchback"
    int price = 0, upkeep = 0;  // It never loses value.
    int tierID = 0;
    FIELDS(id, engine, body, carClass, price, brand, colour, displayString, tierID, upkeep)
};

struct Vehicle {
    static constexpr int PERFECT_CONDITION = 100, MOST_STARS = 3;

    virtual ~Vehicle() = default;

    virtual AssetType GetType() const = 0;
    virtual std::string GetSummaryString() const = 0;
    virtual std::string GetDescriptiveSummaryString() const { return GetSummaryString(); }
    virtual std::string GetIcon() const = 0;
    virtual int GetTier() const = 0;
    std::vector<TagData> GetStatusTags() const;

    // Gives the change that was really made.
    int ChangeCondition(int changeAmount);
    double GetCurrentValue() const;
    // The share of its price that wear has taken.
    double CalcBaseUpkeep() const;
    double AnnualMandatoryMaint() const { return hiddenMaintMult * initialValue; }
    // What maintenance would cost. It stops the decay, and repairs what use has worn.
    double CalcMaintThisYear() const;
    double GetUpkeep() const { return shouldMaintain ? CalcMaintThisYear() : 0; }
    double GetInstantRepairCost() const;

    bool IsAntique() const { return isAntique; }
    void BecomeAntique();
    // In percent, for this year.
    double GetAntiqueChance() const;

    Guid id;
    double initialValue = 0;
    int capacity = 0;  // The player included.
    std::string brand;
    int age = 0, condition = PERFECT_CONDITION;
    bool shouldMaintain = true, isAntique = false, isOwned = false;
    double antiqueMultiplier = 0, hiddenMaintMult = 0;
    int yearsBetweenAntiqueRoll = -1;  // Every roll that fails adds one.
    FIELDS(id, initialValue, capacity, brand, age, condition, shouldMaintain, isAntique, antiqueMultiplier, isOwned,
           yearsBetweenAntiqueRoll, hiddenMaintMult)
};

struct Boat : Vehicle {
    AssetType GetType() const override { return AssetType::BOAT; }
    // "With a Client 120' Yacht"
    std::string GetSummaryString() const override;
    std::string GetIcon() const override;
    int GetTier() const override;

    std::string name;  // Only the large ones have one.
    std::string typeName;
    int tier = 0, boatTypeID = 0;
    int size = 0;  // In feet.
    DERIVED_FIELDS(Vehicle, name, typeName, tier, size, boatTypeID)
};

struct Aircraft : Vehicle {
    AssetType GetType() const override { return AssetType::AIRCRAFT; }
    // "Larkfield Jet"
    std::string GetSummaryString() const override;
    std::string GetDescriptiveSummaryString() const override { return GetSummaryString() + " " + typeDetailString; }
    std::string GetIcon() const override { return iconName; }
    int GetTier() const override;

    int aircraftType = 0;  // Propeller plane, jet, helicopter.
    std::string typeDetailString, iconName;
    DERIVED_FIELDS(Vehicle, aircraftType, typeDetailString, iconName)
};
