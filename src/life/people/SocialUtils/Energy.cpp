// Social energy: what being with people costs, and how it makes room for more.
#include "core/GameData.h"
#include "core/texts/Figures.h"
#include "life/people/SocialManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr double TRIP_GAIN_PER_ENERGY = 0.2;
constexpr int VEHICLE_USE_SOCIAL_ENERGY_GAIN_MAX = 20;

}  // namespace

// The figures become text here, so later energy changes don't alter a result already made.
// energyUsed is passed as a positive number.
SocialEnergyActionResult::SocialEnergyActionResult(int energyUsed, int maxGain)
    : socialEnergyUsedString(SocialUtils::GetSocialEnergyChangeString(energyUsed)),
      socialEnergyMaxGainString(SocialUtils::GetSocialEnergyMaxChangeString(maxGain)) {}

namespace SocialUtils {

void InitSocialEnergy(GameData& gameData) {
    // One roll fills both fields, so a life starts with its energy at its maximum.
    gameData.currSocialEnergy = gameData.socialEnergyMax =
        RandomRangeInclusive(SOCIAL_ENERGY_INIT_MIN, SOCIAL_ENERGY_INIT_MAX);
}

// This only asks and spends nothing; the cost is taken by UseSocialEnergy. Having exactly the
// required amount is enough, and the modal can appear only when the answer is false.
bool CheckSocialEnergy(int socialEnergyRequired, bool showNoEnergyModal) {
    const int energy = Life().currSocialEnergy;
    if (energy >= socialEnergyRequired || SocialManager::instance->skipSocialEnergyChecks) return true;
    if (showNoEnergyModal) {
        const std::string text = fmt::format(
            "You do not have enough <b>Social Energy</b> to do this...\n{}\n{}\n\n"
            "<i>Your energy recovers every year and increases as you socialize!</i>",
            StatChangeFormat("Required Social Energy", BoldText(socialEnergyRequired)),
            StatChangeFormat("Current Social Energy", StringRed(BoldText(energy))));
        ModalManager::instance->CreatePriorityBasicModal("Low Energy", text, "social_energy_low", {{"Ok"}},
                                                         {.showClose = true});
    }
    return false;
}

SocialEnergyActionResult HandleSocialEnergyForAction(SocialAction action) {
    const SocialActionStaticData& entry = socialActionsDict.at(action);
    UseSocialEnergy(entry.energyCost);
    // The gain is rolled between the two table values, so SPEND_TIME costs 5 and asks for 1 to 3
    // more maximum. Current energy isn't raised along with the maximum.
    return {entry.energyCost, IncreaseSocialEnergyMax(entry.energyMaxGainMin, entry.energyMaxGainMax)};
}

void UseSocialEnergy(int amount) {
    // Stops at SOCIAL_ENERGY_MIN instead of failing when the amount is more than what is left, so
    // callers that must refuse have to check first.
    Life().currSocialEnergy = std::max(SOCIAL_ENERGY_MIN, Life().currSocialEnergy - amount);
}

int IncreaseSocialEnergyMax(int min, int max) {
    return ChangeIntRespectMinMax(Life().socialEnergyMax, RandomRangeInclusive(min, max), SOCIAL_ENERGY_MIN,
                                  SOCIAL_ENERGY_MAX);
}

int HandleUseVehicleSocialEnergy(int energyUsed) {
    UseSocialEnergy(energyUsed);
    // A fifth of the energy used, rounded, and at most 20: 42 gives 8.4 and so 8, while 150 gives
    // 30 and is cut to 20.
    const int gain = std::clamp(RoundToInt(energyUsed * TRIP_GAIN_PER_ENERGY), 0, VEHICLE_USE_SOCIAL_ENERGY_GAIN_MAX);
    // Equal bounds turn the random roll into a fixed gain.
    return IncreaseSocialEnergyMax(gain, gain);
}

int CalcSocialEventEnergyCost(int costPerPerson, int peopleCount, int maxSocialEnergyUsage) {
    // The total is capped, not the price per person: 5 each for 12 people is 60, which a limit of
    // 40 brings down to 40.
    return GetIntRespectMinMax(costPerPerson * peopleCount, 0, maxSocialEnergyUsage);
}

// Takes the amount spent as a positive number and flips the sign, so spending 5 reads as a change
// of -5.
std::string GetSocialEnergyChangeString(int amountUsed) { return ChangeLine("Social Energy", -amountUsed); }

std::string GetSocialEnergyMaxChangeString(int amount) { return ChangeLine("Max Social Energy", amount); }

}  // namespace SocialUtils
