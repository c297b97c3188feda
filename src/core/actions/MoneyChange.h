// The one way to change the player's money.
#pragma once
#include <functional>
#include <string>

namespace MoneyChange {

// Rounds to cents. It may lead into debt: ask HasEnoughMoney before spending.
void ChangeMoney(double change);
bool HasEnoughMoney(double value);
// Only says so. ModalManager::ShowBrokeModal also tells the diary, and costs happiness.
void DisplayNoMoneyModal(const std::string& text, const std::string& iconPath);

// Hears of every change, for the automatic player's books.
extern std::function<void(double change)> onChange;

}  // namespace MoneyChange
