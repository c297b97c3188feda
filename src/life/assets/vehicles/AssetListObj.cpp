/*
 * Fills one row of a list with a car, a boat or an aircraft. Each UpdateObj sets the name, the
 * stars and the details, then leaves the money to ShowCosts and the choice of visible fields to
 * ShowState. ShowState switches every field it governs on or off, so a row can be filled again
 * with something else.
 */
#include "life/assets/vehicles/AssetListObj.h"

#include "core/GameData.h"
#include "core/actions/MoneyChange.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr int GOOD_ANTIQUE_CHANCE = 50;

std::string AntiqueChanceOf(const Vehicle& vehicle) {
    std::string text =
        "Antique Chance: " + PercentageNumberColored(vehicle.GetAntiqueChance(), false, GOOD_ANTIQUE_CHANCE);
    // Below this age GetAntiqueChance gives 0 whatever else holds, so the text says what is
    // missing.
    if (vehicle.age < AssetUtils::ANTIQUE_MIN_AGE)
        text += fmt::format(" (Needs Age: <b>{}</b>)", AssetUtils::ANTIQUE_MIN_AGE);
    return text;
}

}  // namespace

void AssetListObj::UpdateObj(const Car& car) {
    ID = car.id.ToString();
    icon = car.GetIcon();
    nameText = car.displayString;
    // Cars have up to 5 stars and vehicles 3, so the range is set each time, before the value.
    starCont.Offer({0, Car::TOP_TIER});
    starCont = car.GetCarTier();
    detailsText = "Engine: " + car.engine;
    details2Text = "Class: " + car.carClass;
    ShowCosts(car.price, car.upkeep, AssetUtils::Owns(Life(), car));
    // Null even for a car the player owns: cars neither age nor wear, so engine and class stay
    // visible.
    ShowState(nullptr);
}

void AssetListObj::UpdateObj(const Vehicle& vehicle) {
    ID = vehicle.id.ToString();
    icon = vehicle.GetIcon();
    nameText = vehicle.GetSummaryString();
    starCont.Offer({0, Vehicle::MOST_STARS});
    starCont = vehicle.GetTier();
    const auto* aircraft = dynamic_cast<const Aircraft*>(&vehicle);
    detailsText = aircraft ? "Type: " + aircraft->typeDetailString : "Make: " + ToTitleCase(vehicle.brand);
    details2Text = fmt::format("Capacity: {}", vehicle.capacity);
    // The price follows the condition, and the upkeep is 0 while maintenance is switched off.
    ShowCosts(vehicle.GetCurrentValue(), vehicle.GetUpkeep(), vehicle.isOwned);
    ShowState(vehicle.isOwned ? &vehicle : nullptr);
}

void AssetListObj::ShowCosts(double price, double upkeep, bool isOwned) {
    priceText = isOwned ? MoneyFormat(price) : MoneyDisplayWithReq(price, MoneyChange::HasEnoughMoney(price));
    upkeepText = fmt::format("Upkeep: {}/yr", MoneyFormat(upkeep));
}

void AssetListObj::ShowState(const Vehicle* owned) {
    for (ui::Field* make : {&detailsText, &details2Text}) make->SetActive(!owned);
    for (ui::Field* state : std::initializer_list<ui::Field*>{&ageText, &conditionText, &conditionsSlider})
        state->SetActive(owned);
    // An owned vehicle shows either the tag or the chance, and one that isn't owned shows neither.
    antiqueTag.SetActive(owned && owned->IsAntique());
    antiqueChanceText.SetActive(owned && !owned->IsAntique());
    tagGroup.SetTags(owned ? owned->GetStatusTags() : std::vector<TagData>());
    if (!owned) return;
    ageText = fmt::format("Age: {}", owned->age);
    conditionText = std::to_string(owned->condition);
    conditionsSlider = owned->condition;
    antiqueChanceText = AntiqueChanceOf(*owned);
}
