/*
 * Sells consumables for life points from one table, in which an entry gives a base price and, if
 * uses are counted, a pointer to the account's counter and a yearly cap. A purchase looks the item
 * up, checks the cap, then the balance, and opens a dialog; nothing on the account changes until
 * its Buy callback runs. The yearly reset walks the same table, so a counted entry added there is
 * reset too.
 */
#include "meta/lifepoints/LifePointsUtils.h"

#include "core/SecureGameData.h"
#include "online/FirebaseHelper.h"
#include "save/SaveDataManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

struct Consumable {
    int GetConsumedCount() const { return yearlyCount ? Account().*yearlyCount : 0; }
    // With a base of 5 LP, the three refills of a year cost 5, 10 and 15 LP.
    int GetPrice() const { return lpCost * (GetConsumedCount() + 1); }

    const char *name, *description, *icon;
    int lpCost;
    // Points to a field of the account instead of holding a number, so the table can be const
    // while the counts live in the save data.
    int SecureGameData::*yearlyCount = nullptr;  // Without one, the price stays and there is no limit.
    int yearlyLimit = 0;
};

// With shop: the other consumables, and the shop's own list of them.
const OrderedMap<LPItemType, Consumable> CONSUMABLES = {
    {LPItemType::SOCIAL_ENERGY_REFILL,
     {"Social Energy Refill", "Refills social energy", "social_energy", 5, &SecureGameData::yearlySocialEnergyRefills,
      3}},
    {LPItemType::RESET_TRAITS, {"Traits Reset", "Reset all allocated traits", "talent_star", 25}},
};

std::string Points(int amount) { return NumbersWithCommas(amount, "LP"); }

void ShowInsufficient(const Consumable& item) {
    // With ads: "Watch Ad".
    ModalManager::instance->CreateLPBuyModal(
        "Insufficient LP",
        fmt::format("You do not have enough {} to purchase the <b>{}</b>.\n\n"
                    "<i>You can also earn LP by playing through different lives!</i>\n\n"
                    "Cost: <b>{}</b>\nCurrent: <b>{}</b>",
                    StringLPColor("Life Points"), StringLPColor(item.name), StringLPColor(Points(item.GetPrice())),
                    StringRed(Points(Account().lifePoints))),
        "", "", "no_lp", {{"Close"}});
}

}  // namespace

void LifePointsUtils::BuyInstantConsumable(LPItemType type, std::function<void()> onPurchasedSuccess) {
    const Consumable& item = CONSUMABLES.at(type);
    const int price = item.GetPrice(), balance = Account().lifePoints;
    // The count is the one before this purchase: with a limit of 3, counts 0 to 2 pass and 3 is
    // refused.
    if (item.yearlyCount && item.GetConsumedCount() >= item.yearlyLimit) {
        ModalManager::instance->CreateGenericRedModal(
            "Yearly Limit Reached",
            fmt::format("{} cannot be used anymore this year. Try again next year!", item.name));
        return;
    }
    if (balance < price) return ShowInsufficient(item);

    // The price is captured, so the player pays what the dialog showed. The item can be held by
    // reference because its table outlives the dialog.
    const auto buy = [&item, price, onPurchasedSuccess] {
        FirebaseHelper::LogEvent("lp_buy", "itemName", item.name);
        Account().lifePoints -= price;
        if (item.yearlyCount) (Account().*item.yearlyCount)++;
        SaveDataManager::instance->SaveSecureOnly();
        onPurchasedSuccess();
    };
    ModalManager::instance->CreateLPBuyModal(
        "Purchase",
        fmt::format("Do you want to spend <b>{}</b> to buy the <b>{}</b>?\n\n<i>{}</i>", StringLPColor(Points(price)),
                    StringLPColor(item.name), item.description),
        NumbersWithCommas(balance), NumbersWithCommas(balance - price), item.icon, {{"Buy", buy}, {"Cancel"}});
}

void LifePointsUtils::ResetYearlyConsumedCounts() {
    for (const auto& [type, item] : CONSUMABLES) {
        // This also skips items without a counter, whose count reads as 0; the next line would
        // otherwise go through a null member pointer.
        if (item.GetConsumedCount() == 0) continue;
        Account().*item.yearlyCount = 0;
        SaveDataManager::instance->SaveSecureOnly();
    }
}
