// The one way to change the player's money.
#pragma once
#include <string>

namespace MoneyChange {

// Rounds to cents. It may lead into debt: ask HasEnoughMoney before spending.
void ChangeMoney(double change);
bool HasEnoughMoney(double value);
void DisplayNoMoneyModal(const std::string& text, const std::string& iconPath);

}  // namespace MoneyChange
