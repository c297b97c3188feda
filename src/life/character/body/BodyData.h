// A body, the player's or anybody's: its height and weight, and the condition of its five parts.
// A plain value, so that a copy is a snapshot.
#pragma once
#include "util/Fields.h"
#include "util/Gender.h"
#include "util/OrderedMap.h"

#include <array>
#include <string>
#include <vector>

enum class BodyPartType { HEAD, BODY, ARMS, LEGS, FEET };
inline constexpr std::array ALL_BODY_PARTS = {BodyPartType::HEAD, BodyPartType::BODY, BodyPartType::ARMS,
                                              BodyPartType::LEGS, BodyPartType::FEET};

enum class HeightType { SMALL, MEDIUM, LARGE, XL };

// These operations only keep the numbers in range. BodyDataUtils::BodyPartHealthChange also has the consequences.
struct BodyPartData {
    static constexpr int FULL_HEALTH = 100;

    void ChangeHealth(int change, bool instantHealInjury = false);
    // Returns what really changed.
    int ChangeMaxHealth(int change);
    // By a share of the maximum: 0.1 is a tenth.
    void ChangeHealthPct(double changePct);
    double GetHealthPct() const { return 100.0 * health / maxHealth; }
    bool IsHealthy() const { return health == maxHealth && !isInjured; }
    bool IsInBadCondition() const;
    double CalcInjuryChance() const;

    BodyPartType bodyPartType = BodyPartType::HEAD;
    int health = FULL_HEALTH, maxHealth = FULL_HEALTH;
    bool isInjured = false;
    int yearlyHealCount = 0;  // Treatments in hospital.
    FIELDS(bodyPartType, health, maxHealth, isInjured, yearlyHealCount)
};

struct BodyData {
    using PartMap = OrderedMap<BodyPartType, BodyPartData>;

    // For loading: draws nothing.
    BodyData() = default;
    BodyData(Gender biologicalGender, int age);
    // A newborn, who will grow about as tall as its parents.
    BodyData(Gender biologicalGender, const BodyData& parent1BodyData, const BodyData& parent2BodyData);

    // Height in centimetres, weight in kilograms
    Gender GetBiologicalGender() const { return biologicalGender; }
    double GetHeight() const { return height; }
    double GetWeight() const { return weight; }
    void SetHeight(double newHeight) { height = newHeight; }
    void SetWeight(double newWeight) { weight = newWeight; }
    void ChangeHeight(double change) { height += change; }
    void ChangeWeight(double changeAmount) { weight += changeAmount; }
    double GetBaseWeightVal();
    void HandleInitHeight(int age);
    void HandleInitWeight(int age);
    // In the player's units.
    std::string GetHeightDisplay(bool useFeetInches = true) const;
    std::string GetWeightDisplay() const;

    // The year in which its owner has just reached `age`
    void HandleAnnualHeightChange(int age, double multiplier = 1);
    void HandleAnnualWeightChange(int age, double multiplier = 1);
    std::string ChangeHeightAndGetString(int age);
    std::string ChangeWeightAndGetString(int age);

    // The parts. One that an older save lacks is whole and sound.
    void InitBodyPartMap();
    const PartMap& GetBodyPartMap();
    BodyPartData& GetBodyPartData(BodyPartType type);
    BodyPartData GetBodyPartData(BodyPartType type) const;
    static BodyPartType GetRandomBodyPartType();
    BodyPartData& GetRandomBodyPart() { return GetBodyPartData(GetRandomBodyPartType()); }
    bool HasInjury() const;
    bool HasInjury(const std::vector<BodyPartType>& filteredPartsList) const;
    std::vector<BodyPartData> GetInjuredBodyParts() const;
    void HealAllInjuries();
    bool CanHospitalHeal(BodyPartType type) const;
    void IncrementYearlyHeals(BodyPartType type) { GetBodyPartData(type).yearlyHealCount++; }
    void ResetYearlyHeals();

    PartMap bodyPartMap;
    double height = 0;
    double baseWeightVal = 0;  // Scales this body's weight curve. 0: not drawn yet.
    double weight = 0;
    Gender biologicalGender = Gender::male;
    HeightType heightType = HeightType::MEDIUM;
    double heightLostCM = 0;  // To old age.
    FIELDS(bodyPartMap, height, baseWeightVal, weight, biologicalGender, heightType, heightLostCM)
};
