/*
 * Works out the pictures, names, worth and costs of vehicles. The condition links most of the
 * money: value falls with it, and the share that is lost is the base for both maintenance and
 * instant repair, each with its own markup. Turning antique multiplies the value but not these
 * costs, which go by the initial value.
 */
#include "life/assets/vehicles/Vehicle.h"

#include "life/assets/vehicles/VehicleUtils.h"
#include "ui/Pictures.h"
#include "ui/Theme.h"
#include "ui/images/AssetsImgHelper.h"
#include "ui/widgets/TagData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace AssetUtils;
using namespace ZtUtils;

namespace {

constexpr IntRange ANTIQUE_MULTIPLIER = {3, 9};
constexpr int ANTIQUE_YEARS_BETWEEN_ROLLS = 1;
constexpr char UNKNOWN_PAINT[] = "#FFFFFF";
constexpr std::array AIRCRAFT_TYPE_NAMES = {"Propeller Plane", "Jet", "Helicopter"};

}  // namespace

std::string Car::GetIcon() const {
    const auto paint = LSColors.find(colour);
    return Pictures::Painted("car_" + ToLower(body), paint == LSColors.end() ? UNKNOWN_PAINT : paint->second,
                             GetCarTier());
}

std::vector<TagData> Vehicle::GetStatusTags() const {
    std::vector<TagData> tags = {{GetVehicleConditionString(*this)}};
    if (isOwned && shouldMaintain) tags.push_back({"Auto Maintaining", Colors().adoptedColor});
    return tags;
}

int Vehicle::ChangeCondition(int changeAmount) {
    return ChangeIntRespectMinMax(condition, changeAmount, 0, PERFECT_CONDITION);
}

double Vehicle::GetCurrentValue() const {
    // At an initial value of 20000, condition 50 and a multiplier of 4 this gives 10000 * 4 =
    // 40000. The rounding comes before the multiplier.
    return Round(initialValue * condition / PERFECT_CONDITION) * (isAntique ? antiqueMultiplier : 1);
}

double Vehicle::CalcBaseUpkeep() const { return initialValue * (PERFECT_CONDITION - condition) / PERFECT_CONDITION; }

double Vehicle::CalcMaintThisYear() const {
    // For 20000 at condition 80 the wear is 4000; the yearly part is added before the markup, so
    // it is due even in perfect condition.
    return (CalcBaseUpkeep() + AnnualMandatoryMaint()) * StaticDataOf(GetType()).maintMarkup;
}

double Vehicle::GetInstantRepairCost() const {
    return Round(CalcBaseUpkeep() * StaticDataOf(GetType()).repairMarkup, 2);
}

void Vehicle::BecomeAntique() {
    isAntique = true;
    antiqueMultiplier = RandomRangeInclusive(ANTIQUE_MULTIPLIER);
}

double Vehicle::GetAntiqueChance() const {
    // -1 means that no roll has failed yet. 0 makes the vehicle sit out a year, and 1 or more is
    // due again.
    const bool isDue = yearsBetweenAntiqueRoll < 0 || yearsBetweenAntiqueRoll >= ANTIQUE_YEARS_BETWEEN_ROLLS;
    if (isAntique || age < ANTIQUE_MIN_AGE || !isDue) return 0;
    // Starts at ANTIQUE_CHANCE_PCT and gains a point for each year past the minimum age.
    return std::min(100, ANTIQUE_CHANCE_PCT + age - ANTIQUE_MIN_AGE);
}

// A boat without a name would begin with a space, which Trim takes off.
std::string Boat::GetSummaryString() const { return Trim(fmt::format("{} {}' {}", name, size, ToTitleCase(typeName))); }

std::string Boat::GetIcon() const {
    const auto& icons = AssetsImgHelper::boatIcons;
    // Type 0 and ids past the end of the list get the general picture of a boat.
    return boatTypeID > 0 && boatTypeID < std::ssize(icons) ? icons[boatTypeID]
                                                            : AssetsImgHelper::GetPath(AssetsIcon::BOAT);
}

int Boat::GetTier() const { return std::min(tier, MOST_STARS); }

std::string Aircraft::GetSummaryString() const {
    return ToTitleCase(brand) + " " + AIRCRAFT_TYPE_NAMES.at(aircraftType);
}

int Aircraft::GetTier() const { return MOST_STARS; }
