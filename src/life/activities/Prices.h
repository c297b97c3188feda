// What a dialog with prices says beneath its question.
#pragma once
#include "core/GameData.h"
#include "util/ZtUtils/Formats.h"

// The line "You have: $1,500", after a line break.
inline std::string MoneyAtHand() {
    return "\n" + ZtUtils::StatChangeFormat("You have", ZtUtils::MoneyBalanceFormat(Life().money));
}

// Green when the player can pay it, even with the last cent.
inline std::string PriceTag(double price, std::string_view endString = {}) {
    return ZtUtils::MoneyDisplayWithReq(price, price <= Life().money, endString);
}
