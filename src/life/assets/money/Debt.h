// What a debt leads to, for whoever is about to run into one.
#pragma once
#include "life/assets/AssetType.h"

#include <optional>
#include <string>

struct GameData;

namespace Debt {

// What the player may pay for.
struct Plan {
    std::optional<AssetType> type;  // Of what it buys.
    double price = 0, upkeep = 0;   // At once, and more than now on the next birthday.
    double value = 0;
    bool isWorstCase = false;  // The price is the most that luck may take.
};

// "Next year, the bank may take your house and cars.", or what else threatens. Nothing while the money lasts.
std::string Warning(const GameData& life, const Plan& plan = {});
// The same in red, on a line of its own. It goes below MoneyAtHand.
std::string WarningLine(const GameData& life, const Plan& plan);

}  // namespace Debt
