// What a charming buyer gets off the price of a car or a house. It is drawn whenever the offers are opened.
#pragma once
#include <string>

// 0 for anybody else.
int RollDiscountPct();
// " at a 12% discount due to your high charisma", or nothing.
std::string DiscountText(int discountPct);
