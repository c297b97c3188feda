/*
 * Draws up a year's rental offers and turns the one that is signed into the player's home. The
 * offers are kept in the life's residenceData, which must exist before they are asked for, and are
 * drawn anew when their age stamp calls for it. A picked lease goes through ConfirmNewHome and
 * then the negotiation, and SetResidence is reached after a signature. Backing out of either step
 * leads back to the list.
 */
#include "life/assets/renting/Renting.h"
#include "life/activities/work/CareerUtils.h"

#include "core/actions/Asking.h"
#include "life/assets/AssetManager.h"
#include "life/assets/contracts/Negotiation.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/Residence.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "ui/Palette.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int RENTAL_CONTRACT_GEN_PER_YEAR = 10;
constexpr HouseType POSSIBLE_RENTAL_HOUSE_TYPES[] = {HouseType::APARTMENT, HouseType::CONDO, HouseType::TRAILER};
constexpr IntRange RENT_PCT_OF_PRICE = {6, 12};

LeasePtr GenerateOffer(int age) {
    const HouseType type = GetRandomFromList(POSSIBLE_RENTAL_HOUSE_TYPES);
    const HousePtr house = HouseUtils::GenerateHouse(type, {.canHaunt = true, .canBeRare = true});
    // A house priced at 200,000 with a roll of 9 percent costs 18,000 a year.
    const double rent = Round(house->price * RandomRangeInclusive(RENT_PCT_OF_PRICE) / 100);
    return std::make_shared<PropertyRentalContract>(rent, age, house);
}

std::string MeansText(GameData& life) {
    const double income = Ledger::SumOf(AssetManager::instance->ledger.income, life);
    // The offers are sorted by rent, so the front one is the cheapest. The warning appears when
    // the player has no income and can't pay even that one for a year.
    const bool needsJob = income <= 0 && !life.InT2Career() && life.age >= CareerUtils::MIN_JOB_AGE &&
                          life.money < Homes::GenerateRentalProperties(life).front()->GetAnnualRent();
    return fmt::format("You have <b>{}</b>{}.{}{}", MoneyBalanceFormat(life.money),
                       income > 0 ? fmt::format(" and earn <b>{}/yr</b>", MoneyFormat(income)) : "",
                       Homes::NeededRoomText(),
                       needsJob ? StringRed("\nWithout a job, the rent will put you in debt.") : "");
}

Task<bool> ShowRentalNegotiationModal(LeasePtr lease) {
    const std::string story =
        fmt::format("You are presented with the contract for the <b>{}</b>.\n\nNegotiate the rent?",
                    lease->house->GetDisplayName());
    const Task<Deal> deal =
        CreateContractNegotiateModal({.contract = lease, .additionalInfo = story, .shouldInverse = true});
    // Any outcome but a signature leaves the current home as it is.
    if (co_await deal != Deal::SIGNED) co_return false;
    if (lease->IsNegotiatedLower())
        AchievementManager::UpdateAchievement(AchievementUtils::HousingAchievement::RENTAL_REDUCTION, 1, true);
    Homes::SetResidence(ResidenceType::RENT, lease, nullptr, true);
    co_return true;
}

}  // namespace

namespace Homes {

// The returned reference points into residenceData, which SetResidence replaces, so fetch it again
// after a move.
const std::vector<LeasePtr>& GenerateRentalProperties(GameData& life) {
    GeneratedList<LeasePtr>& offers = life.residenceData->availableRentals;
    if (offers.ShouldRegen(life.age)) {
        // Assigning a new list drops last year's items and stamps the current age in one step.
        offers = {.ageGenerated = life.age};
        while (offers.items.size() < RENTAL_CONTRACT_GEN_PER_YEAR) offers.items.push_back(GenerateOffer(life.age));
        // MeansText relies on this order when it takes the first offer as the cheapest.
        std::ranges::stable_sort(offers.items, {}, &PropertyRentalContract::GetAnnualRent);
        SaveDataManager::instance->Save();
    }
    return offers.items;
}

Task<bool> ShowRentalProperties() {
    // The token is taken once, before the first wait, so the loop ends if another life has begun
    // while a dialog was open.
    for (const LifeToken life; life.IsCurrent() && !Life().isDead;) {
        const LeasePtr lease = co_await PickFrom<PropertyRentalContract>(
            {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
             .titleText = "Available Rentals",
             .emptyText = "No Rentals Available",
             .extraInfoText = MeansText(Life()),
             .dataList = ListOf<HouseListObj>(GenerateRentalProperties(Life())),
             .bkgColor = PALETTE.assets});
        if (!lease) break;
        // The negotiation opens only after the house has been confirmed. If either says no, the
        // loop shows the list again.
        if (co_await ConfirmNewHome(lease->house, "This") && co_await ShowRentalNegotiationModal(lease)) co_return true;
    }
    co_return false;
}

}  // namespace Homes
