// Where to, and in which class. The fare on display is the one that is charged.
#pragma once
#include "ui/modal/BaseModal.h"

#include <array>

struct TravelTier {
    const char* name;
    double baseFare;
    int happiness;
};

namespace MiscUtils {

inline constexpr std::array<TravelTier, 4> travelTiers = {
    {{"Budget", 1'000, 4}, {"Standard", 5'000, 8}, {"Business Class", 50'000, 12}, {"First Class", 150'000, 16}}};

}  // namespace MiscUtils

struct TravelModal : BaseModal {
    TravelModal();

    ui::Choice destination, travelClass;
    ui::Text costText, balanceText, happinessText;
    ui::Button confirmBtn{"Travel"}, cancelBtn{"Never Mind"};
    SCREEN(TravelModal, destination, travelClass, costText, balanceText, happinessText, confirmBtn, cancelBtn)

    // Suggests a country, and quotes the first fare.
    void UpdateModal();
    const TravelTier& GetTier() const { return MiscUtils::travelTiers.at(travelClass.Get()); }

    double travelCost = 0;

private:
    // A new quote, after any change.
    void CalcTravelCost();
};
