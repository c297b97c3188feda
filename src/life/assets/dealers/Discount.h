// What a charming buyer gets off the price of a car or a house. It is drawn whenever the offers are opened.
#pragma once
#include <string>

// 0 for anybody else.
int RollDiscountPct();
// " at a 12% discount due to your high charisma", or nothing. Where a partner helps, it is off the player's share.
std::string DiscountText(int discountPct, bool isShared = false);
