/*
 * Takes the player from a list of houses, priced at the player's share, through a question to the
 * purchase and perhaps the move. CalcHouseBill splits a price between the player and a married
 * partner, and the rows and the purchase both go through it. The discount is rolled once per
 * listing and handed on to BuyHouse, so the question uses the same percentage as the row. The
 * listing and the purchase are coroutines that wait for the player's answers.
 */
#include "life/assets/houses/Buying.h"

#include "core/actions/Asking.h"
#include "core/actions/MoneyChange.h"
#include "core/texts/Figures.h"
#include "life/assets/AssetType.h"
#include "life/assets/HomeManager.h"
#include "life/assets/dealers/Discount.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/Owning.h"
#include "life/assets/money/Debt.h"
#include "life/assets/residence/Moving.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/people/love/Partner.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/Palette.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr double PARTNER_GIVES_AT_MOST = 0.6;  // Of all that they have.
constexpr int NEW_HOUSE_HAPPINESS = 20;
constexpr double TROPHY_PRICE = 100'000'000;

// Without a marriage the partner gives nothing. A net worth of 100,000 allows 60,000, and one of
// -10,000 gives 0 and not -6,000, since a negative share would raise the player's cost.
double MostThatPartnerPays(const GameData& life) {
    const bool isMarried = life.HasPartner() && life.partner->relationshipStatus == Partner::MARRIED;
    return isMarried ? std::max(0.0, Round(life.partner->netWorth * PARTNER_GIVES_AT_MOST)) : 0;
}

// Above the offers, whose prices are the player's share.
std::string MeansText(const GameData& life, int discountPct) {
    const double help = MostThatPartnerPays(life);
    return fmt::format("You have <b>{}</b>.{}{}", MoneyBalanceFormat(life.money),
                       help > 0 ? fmt::format(" Your partner chips in up to <b>{}</b>, already taken off these prices.",
                                              MoneyFormat(help))
                                : "",
                       discountPct ? fmt::format(" You buy{}.", DiscountText(discountPct, help > 0)) : "");
}

std::string PurchaseQuestion(const House& house, Homes::HouseBill bill) {
    // Decides whether the debt warning is added. A player who can't pay gets no warning, as
    // BuyHouse turns the purchase down anyway.
    const bool canPay = MoneyChange::HasEnoughMoney(bill.cost);
    const std::string question = fmt::format("Are you sure you want to buy the <b>{}</b>", house.GetDisplayName()),
                      costs = "\n" + StatChangeFormat("Property Tax", MoneyDisplayFormat(-house.tax, false, "/yr")) +
                              MoneyAtHand() +
                              (canPay ? Debt::WarningLine(Life(), {AssetType::HOUSE, bill.cost, house.tax, house.price})
                                      : "");
    // A cost of 0 needs its own wording, as the usual one would ask the player to buy for nothing.
    if (bill.cost == 0) return question + "?\n\nYour partner would pay for it." + costs;
    return fmt::format("{} for <b>{}</b>?{}{}", question, MoneyFormat(bill.cost),
                       bill.partnerPaysAmount > 0
                           ? fmt::format("\n\nThat's your share. Your partner pays the other <b>{}</b>.",
                                         MoneyFormat(bill.partnerPaysAmount))
                           : "",
                       costs);
}

void CountAchievements(const House& house) {
    using namespace AchievementUtils;
    AchievementManager::UpdateAchievement(HOUSES, 1, true);
    if (house.IsHaunted()) AchievementManager::UpdateAchievement(HAUNTED_HOUSE, 1, true);
    // Goes by the value of the house and not by what the player paid, so a partner's share or a
    // discount doesn't cost the achievement.
    if (house.price >= TROPHY_PRICE)
        AchievementManager::UpdateAchievement(HousingAchievement::TROPHY_PROPERTY, 1, true);
    Homes::CountHouseTypes();
}

void TakeTheKeys(const HousePtr& house, Homes::HouseBill bill, int discountPct) {
    GameData& life = Life();
    house->partnerPaysAmount = bill.partnerPaysAmount;
    // The id is noted for any partner, also an unmarried one. Their share is 0, so their net worth
    // stays as it was.
    if (life.partner) {
        house->partnerID = life.partner->id;
        life.partner->netWorth -= bill.partnerPaysAmount;
    }
    life.ownedHouses.push_back(house);
    MoneyChange::ChangeMoney(-bill.cost);
    ChangeHappiness(NEW_HOUSE_HAPPINESS);

    const std::string name = Bold(house->GetDisplayName()), icon = house->GetHouseIconPath();
    // Empty when the partner paid nothing, so both texts below can append it untested.
    const auto partnerPaid = [&](const char* whose) {
        if (bill.partnerPaysAmount == 0) return std::string();
        return fmt::format("\n{} partner paid: {}", whose, MoneyFormat(bill.partnerPaysAmount));
    };
    SocialMediaUtils::CreatePostableResultModal(
        fmt::format("You bought {}{}!\n{}\n{}{}", PrependAOrAn(name),
                    bill.cost > 0 ? DiscountText(discountPct, bill.partnerPaysAmount > 0) : "", StatLine(),
                    MoneyChangeFormat(-bill.cost), partnerPaid("Your")),
        icon, {SocialMediaTopic::FLEX, "Real Estate", "I bought " + PrependAOrAn(name), icon})
        ->Celebrate();
    // Names the whole sum, unlike the modal: with a cost of 60,000 and a partner's share of 40,000
    // this line says 100,000, and the modal shows the player's 60,000.
    Conclude(fmt::format("I bought {} for {}.{}", PrependAOrAn(name),
                         MoneyDisplayNoSign(bill.cost + bill.partnerPaysAmount), partnerPaid("My")));
    CountAchievements(*house);
    ShowAndSave();
}

// Takes the pointer by value, so the house lives on in the coroutine while the player thinks, and
// after the market has dropped it.
Task<> BuyHouse(HousePtr house, int discountPct) {
    const std::string name = Bold(house->GetDisplayName()), icon = house->GetHouseIconPath();
    // Worked out once, before the question, so that the player is charged exactly what the
    // question named.
    const Homes::HouseBill bill = Homes::CalcHouseBill(Life(), *house, discountPct);
    const ModalAnswer answer = co_await Modals().CreatePriorityBasicModal(
        "Buy Property", PurchaseQuestion(*house, bill), icon, {{"Buy"}, {"Cancel"}}, {.bkgColor = PALETTE.assets});
    if (!answer) co_return;
    // Tested only after the answer, so a player who is short of money still sees the question. A
    // cost of 0 skips the test, and the partner can pay for everything whatever the player has.
    if (bill.cost > 0 && !MoneyChange::HasEnoughMoney(bill.cost))
        co_return MoneyChange::DisplayNoMoneyModal("You do not have enough money to buy this house...", "broke");
    // Fails when the house has left the market, and then nothing is charged. It comes after the
    // money test, so a purchase that is turned down leaves the house on offer.
    if (!HomeManager::instance->market.Take(*house)) co_return;
    TakeTheKeys(house, bill, discountPct);

    // Who already lives in a house of their own isn't asked, but can still move in from the
    // details modal.
    if (Life().residenceData->residenceType == ResidenceType::OWNED) co_return;
    const ModalPtr offer =
        Modals().CreateGenericYesNoModal({"Move In?", fmt::format("Would you like to move into your {}?", name), icon});
    if (co_await offer) Homes::MoveIntoOwnedProperty(house);
}

}  // namespace

namespace Homes {

// The discount applies to the player's part alone. For a house of 500,000, a spouse worth 500,000
// gives 300,000, and 10% off the other 200,000 leaves a cost of 180,000.
HouseBill CalcHouseBill(const GameData& life, const House& house, int discountPct) {
    // Capped at the price, or the cost would turn negative: a spouse worth 1,000,000 could give
    // 600,000 but gives 500,000 here, and the cost is 0.
    const double help = std::min(house.price, MostThatPartnerPays(life));
    return {Round((house.price - help) * (100 - discountPct) / 100), help};
}

Task<> ShowHouseListing(bool showLoading) {
    if (Life().age < MIN_ASSETS_AGE) co_return;
    const int discountPct = RollDiscountPct();
    const auto showPrice = [discountPct](HouseListObj& row, const HousePtr& house) {
        const double cost = CalcHouseBill(Life(), *house, discountPct).cost;
        // A cost of 0 counts as affordable without a look at the player's money, as it does in
        // BuyHouse.
        row.ShowOffer(*house, cost, cost == 0 || MoneyChange::HasEnoughMoney(cost));
    };
    const auto house = co_await PickFrom<House>(
        {.selectionMode = SelectionMode::SINGLE_SELECT_CLOSE,
         .titleText = "Brindle Estates",
         .emptyText = "No Houses Available",
         .extraInfoText = MeansText(Life(), discountPct),
         .dataList = ListOf<HouseListObj>(HomeManager::instance->market.GetHouseList(), showPrice),
         .showLoading = showLoading,
         .bkgColor = PALETTE.assets});
    if (house) BuyHouse(house, discountPct);
}

void RerollHouses() {
    if (Life().age < MIN_ASSETS_AGE) return;
    LifePointsManager::instance->BuyInstantConsumable(LPItemType::HOUSE_REROLL, [] {
        // Renew only marks the list as stale. The listing opened next asks for the houses, which
        // has new ones made, and it rolls a new discount too.
        HomeManager::instance->market.Renew();
        ShowHouseListing(true);
    });
}

}  // namespace Homes
