/*
 * Applies changes to the current life's money, keeps the achievement in step with the balance, and
 * answers whether a price can be met.
 */
#include "core/actions/MoneyChange.h"

#include "core/GameData.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ModalManager.h"
#include "util/Errors.h"
#include "util/Rounding.h"

#include <algorithm>

std::function<void(double)> MoneyChange::onChange;

void MoneyChange::ChangeMoney(double change) {
    // A NaN would pass through the clamp, whose comparisons all fail, and stay in the balance.
    if (std::isnan(change)) return Errors::Report("Money was to change by something that is no number.");
    constexpr double MOST = std::numeric_limits<double>::max();
    if (onChange) onChange(change);
    double& money = Life().money;
    money = std::clamp(Round(money + change, 2), -MOST, MOST);
    AchievementManager::UpdateAchievement(AchievementUtils::MONEY, money, false);
}

// A price of zero or less can be met even in debt.
bool MoneyChange::HasEnoughMoney(double value) { return value <= 0 || value <= Life().money; }

void MoneyChange::DisplayNoMoneyModal(const std::string& text, const std::string& iconPath) {
    ModalManager::instance->CreateBasicModal("Not Enough Money!", text, iconPath, {{OKAY}}, {.showClose = true});
}
