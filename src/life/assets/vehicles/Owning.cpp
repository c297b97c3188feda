// What becomes of vehicles over the years: they are maintained or decay, turn antique, and pass to an heir.
#include "core/LifeSteps.h"
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/generations/GenerationsHelper.h"
#include "life/assets/AssetManager.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "life/people/children/Child.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Theme.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int MOST_ANTIQUES_NAMED = 6;

// Names up to six of them and counts the rest: with 8, six names are followed by "...and 2 more".
void AnnounceAntiques(const std::vector<std::string>& names) {
    std::string text = "Old enough to be admired! In good condition, an antique is worth more:\n";
    for (const std::string& name : GetElements(names, MOST_ANTIQUES_NAMED)) text += "\n" + Bold(name);
    if (const int more = int(names.size()) - MOST_ANTIQUES_NAMED; more > 0)
        text += fmt::format("\n...and <b>{}</b> more", more);
    Modals().CreateGenericConfirmModal("Antique", text, "timepiece", {}, Turn::PRIORITY, Colors().antiqueColor);
}

}  // namespace

void AssetManager::AdvanceVehicles() const {
    const auto vehicles = AssetUtils::GetOwnedVehicles(Life());
    const bool pays = AssetUtils::PaysUpkeepThisYear(Life());
    // Summed before the loop, because upkeep includes the wear, and the loop sets the condition of
    // maintained vehicles back to 100.
    const double spent = pays ? AssetUtils::CalcTotalAssetUpkeep(Life(), AssetType::BOAT) +
                                    AssetUtils::CalcTotalAssetUpkeep(Life(), AssetType::AIRCRAFT)
                              : 0;
    int antiques = 0;
    std::vector<std::string> newAntiques;
    for (const auto& vehicle : vehicles) {
        vehicle->age++;
        // Without maintenance the condition falls, down to 0 at the lowest. With it, a year that
        // is paid restores it fully, and a year that isn't paid leaves it as it was.
        if (!vehicle->shouldMaintain)
            vehicle->ChangeCondition(-RandomRangeInclusive(AssetUtils::StaticDataOf(vehicle->GetType()).yearlyDecay));
        else if (pays) vehicle->condition = Vehicle::PERFECT_CONDITION;
        // Age and condition are already those of the new year, so the roll and the value in the
        // diary go by them. The count below comes after the roll to include the antiques of this
        // year.
        if (CheckForAntique(*vehicle)) newAntiques.push_back(vehicle->GetSummaryString());
        antiques += vehicle->IsAntique();
    }
    AchievementManager::UpdateAchievement(AchievementUtils::ANTIQUE, antiques, false);
    if (!newAntiques.empty()) AnnounceAntiques(newAntiques);

    if (spent <= 0) return;
    MoneyChange::ChangeMoney(-spent);
    EventsManager::AddEvent(
        fmt::format("I spent {} to maintain my vehicle{}.", MoneyDisplayNoSign(-spent), AddSIfPluralOrNone(vehicles)));
}

// Gives true only in the year in which the vehicle turns antique. With alwaysAntique neither age
// nor chance matters.
bool AssetManager::CheckForAntique(Vehicle& vehicle) const {
    if (vehicle.IsAntique()) return false;
    if (!alwaysAntique && !HandleRoll(vehicle.GetAntiqueChance())) {
        // Years without a chance count as failures, too. From -1, the first failure gives 0, which
        // makes the next year not due; the second gives 1, and from then on every year is due.
        vehicle.yearsBetweenAntiqueRoll++;
        return false;
    }
    vehicle.BecomeAntique();
    // Read after BecomeAntique, so that it includes the multiplier. At condition 0 the multiplier
    // changes nothing, hence the other text.
    const double value = vehicle.GetCurrentValue();
    EventsManager::AddEvent(fmt::format(
        "After a recent appraisal my <b>{}</b> is now classified as an antique! It is {}!", vehicle.GetSummaryString(),
        value > 0 ? "now worth " + Bold(MoneyDisplayFormat(value)) : "worth nothing until it is repaired"));
    return true;
}

// Nothing passes on unless the child is close enough. Cars are those that GetFamilyCars picks for
// this child, while boats and aircraft go over without a selection. A kind is named in the log
// only if there was at least one of it.
void AssetManager::InheritVehicles(const Succession& succession) {
    const auto& [oldLife, child, life] = succession;
    if (!GenerationsHelper::IsCloseEnoughToInherit(child)) return;
    std::vector<std::string> kinds;
    // Copies, because the life that ended must stay as it is.
    const auto pass = [&]<class T>(const GameData::List<T>& old, GameData::List<T>& owned, const char* kind) {
        for (const auto& one : old) owned.push_back(std::make_shared<T>(*one));
        if (!old.empty()) kinds.push_back(kind);
    };
    pass(AssetUtils::GetFamilyCars(oldLife, child), life.ownedCars, "cars");
    pass(oldLife.ownedAircraft, life.ownedAircraft, "aircraft");
    pass(oldLife.ownedBoats, life.ownedBoats, "boats");
    if (!kinds.empty()) life.eventLog += fmt::format("\nI inherited all the family {}.", PrettyListString(kinds));
}

bool AssetManager::RemoveOwnedCar(const Car& car) {
    // The id is copied into the lambda, because the car may be one of the list's own, and erasing
    // could destroy it while the others are still compared.
    return std::erase_if(Life().ownedCars, [id = car.id](const auto& owned) { return owned->id == id; }) > 0;
}
