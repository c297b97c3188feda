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

std::string Question() {
    const auto happiness = [](int change) { return NumbersWithCommasColored(change, true, " Happiness"); };
    return fmt::format(
        "What quality of plastic surgery would you like?\n{}\n{}{}",
        StatChangeFormat("If it works", StringGreen("Full Appearance") + ", " + happiness(HAPPINESS_AT_STAKE)),
        StatChangeFormat("If it fails", happiness(-HAPPINESS_AT_STAKE)), MoneyAtHand());
}

void Operate(const PlasticSurgery& surgery) {
    const bool isSuccess = HandleWholeRoll(surgery.succ_rate);
    MoneyChange::ChangeMoney(-surgery.cost);
    if (isSuccess) StatChange::ChangeStat(Stat::appearance, BEST_APPEARANCE - Life().stats.at(Stat::appearance));
    ChangeHappiness(isSuccess ? HAPPINESS_AT_STAKE : -HAPPINESS_AT_STAKE);

    const std::string verdict = isSuccess ? StringGreen("SUCCESSFUL") : StringRed("UNSUCCESSFUL");
    const auto told = [&](const char* text) {
        return fmt::format(fmt::runtime(text), surgery.tier, verdict) + "\n" + MoneyChangeFormat(-surgery.cost);
    };
    Modals().CreateGenericConfirmModal(
        surgery.tier + " Plastic Surgery",
        told(isSuccess ? "Your {} plastic surgery was {} and your appearance is upgraded"
                       : "Your {} plastic surgery was {} in upgrading your appearance!") +
            "\n" + StatLine(),
        isSuccess ? "happy" : "sad");
    Conclude(told(isSuccess ? "My {} plastic surgery was {} and my appearance was upgraded"
                            : "I had {} plastic surgery but it was {} in upgrading my appearance"));
    ShowAndSave();
}

}  // namespace

Task<> MiscManager::DoPlasticSurgery() {
    if (Life().IsMinor()) co_return;
    const std::vector<PlasticSurgery> surgeries = DatabaseHelper::instance->GetPlasticSurgery();
    std::vector<ui::Option> options;
    for (const PlasticSurgery& surgery : surgeries)
        options.push_back({fmt::format("{} - {} ({}%)", surgery.tier, PriceTag(surgery.cost), surgery.succ_rate)});
    const auto modal = Modals().CreateDropDownModal("Going Plastic", Question(), "plastic_surgery",
                                                    {{"Get It Done!"}, {"Never Mind"}}, options, {.showClose = true});
    if (!co_await modal) co_return;

    const PlasticSurgery& chosen = surgeries.at(modal->dropdown.Get());
    if (MoneyChange::HasEnoughMoney(chosen.cost)) Operate(chosen);
    else
        Modals().CreateGenericRedModal(
            "Broke :(", fmt::format("You do not have enough money for {} plastic surgery.", chosen.tier), "broke");
}
