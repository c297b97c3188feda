// Plastic surgery: all the looks there are, or a great disappointment.
#include "core/actions/MoneyChange.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "life/activities/misc/MiscManager.h"
#include "staticdata/DatabaseHelper.h"
#include "ui/modal/DropdownModal.h"

using namespace Telling;
using namespace ZtUtils;

namespace {

constexpr int BEST_APPEARANCE = 100, HAPPINESS_AT_STAKE = 30;

std::string HappinessText(int change) { return NumbersWithCommasColored(change, true, " Happiness"); }

// Nothing for somebody who is as beautiful and as happy as can be.
std::string GetPromise() {
    std::vector<std::string> gains;
    if (Life().stats.at(Stat::appearance) < BEST_APPEARANCE) gains.push_back(StringGreen("Full Appearance"));
    // A gain of 0 is left out, so the promise can come out empty, which DoPlasticSurgery takes as
    // a reason to refuse. Operate makes the same WhatFits call, so it grants what was promised
    // here.
    if (const int joy = StatChange::WhatFits(Stat::happiness, HAPPINESS_AT_STAKE)) gains.push_back(HappinessText(joy));
    return CombineStringListToString(gains, ", ");
}

// The gain is cut to what fits, but the loss is told as the full 30, the amount that Operate
// passes on.
std::string Question() {
    return fmt::format("What quality of plastic surgery would you like?\n{}\n{}{}",
                       StatChangeFormat("If it works", GetPromise()),
                       StatChangeFormat("If it fails", HappinessText(-HAPPINESS_AT_STAKE)), MoneyAtHand());
}

// Takes the money without asking whether there is enough, so the caller has to check first.
void Operate(const PlasticSurgery& surgery) {
    const bool isSuccess = HandleWholeRoll(surgery.succ_rate);
    // Read before the stats change. After a success appearance would stand at its best, and the
    // text would wrongly speak of the mood.
    const char* bettered = Life().stats.at(Stat::appearance) < BEST_APPEARANCE ? "appearance" : "mood";
    // The price is due whether or not the operation works.
    MoneyChange::ChangeMoney(-surgery.cost);
    // ChangeStat gets a difference, not a target: from 63 it is 37, and from 100 it is 0.
    if (isSuccess) StatChange::ChangeStat(Stat::appearance, BEST_APPEARANCE - Life().stats.at(Stat::appearance));
    ChangeHappiness(isSuccess ? StatChange::WhatFits(Stat::happiness, HAPPINESS_AT_STAKE) : -HAPPINESS_AT_STAKE);

    const std::string verdict = isSuccess ? StringGreen("SUCCESSFUL") : StringRed("UNSUCCESSFUL");
    const auto told = [&](const char* text) {
        // The text is picked while running, so fmt cannot check it when compiling. Its
        // placeholders are filled in the order tier, verdict, bettered, and a fourth would throw.
        return fmt::format(fmt::runtime(text), surgery.tier, verdict, bettered) + "\n" +
               MoneyChangeFormat(-surgery.cost);
    };
    Modals().CreateGenericConfirmModal(surgery.tier + " Plastic Surgery",
                                       told(isSuccess ? "Your {} plastic surgery was {} and your {} is upgraded"
                                                      : "Your {} plastic surgery was {} in upgrading your {}!") +
                                           "\n" + StatLine(),
                                       isSuccess ? "happy" : "sad");
    Conclude(told(isSuccess ? "My {} plastic surgery was {} and my {} was upgraded"
                            : "I had {} plastic surgery but it was {} in upgrading my {}"));
    // Last, so that the save holds the money, the stats and the story together.
    ShowAndSave();
}

}  // namespace

Task<> MiscManager::DoPlasticSurgery() {
    if (Life().IsMinor()) co_return;
    // Asked before any price is shown, so nobody can pay for an operation that has nothing to
    // give.
    if (GetPromise().empty())
        co_return void(Modals().CreateGenericConfirmModal(
            "Flawless", "The surgeon can't find anything to improve, in your face or in your mood!", "happy"));
    // The options are built from this list in its order, and the picked index leads back into it.
    // It also has to outlive `chosen`, which refers to one of its entries.
    const std::vector<PlasticSurgery> surgeries = DatabaseHelper::instance->GetPlasticSurgery();
    std::vector<ui::Option> options;
    for (const PlasticSurgery& surgery : surgeries)
        options.push_back({fmt::format("{} - {} ({}%)", surgery.tier, PriceTag(surgery.cost), surgery.succ_rate)});
    const auto modal = Modals().CreateDropDownModal("Going Plastic", Question(), "plastic_surgery",
                                                    {{"Get It Done!"}, {"Never Mind"}}, options, {.showClose = true});
    if (!co_await modal) co_return;

    const PlasticSurgery& chosen = surgeries.at(modal->dropdown.Get());
    // Money is checked only after the choice, so every quality and its price can be seen by
    // somebody who cannot afford it.
    if (MoneyChange::HasEnoughMoney(chosen.cost)) Operate(chosen);
    else
        Modals().CreateGenericRedModal(
            "Broke :(", fmt::format("You do not have enough money for {} plastic surgery.", chosen.tier), "broke");
}
