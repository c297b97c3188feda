/*
 * Rolls a percentage off for a buyer with high charisma and words it for the text of an offer,
 * where zero means no discount and gives an empty string.
 */
#include "life/assets/dealers/Discount.h"

#include "core/GameData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

constexpr int CHARISMA_FOR_DISCOUNT = 90, LEAST_DISCOUNT_PCT = 10, CHARISMA_PER_PCT = 3;

int RollDiscountPct() {
    const int charisma = Life().stats[Stat::charisma];
    // The upper bound is exclusive: charisma 90 gives 10 to 29, and 100 gives 10 to 32.
    return charisma >= CHARISMA_FOR_DISCOUNT ? RandomRange(LEAST_DISCOUNT_PCT, charisma / CHARISMA_PER_PCT) : 0;
}

std::string DiscountText(int discountPct, bool isShared) {
    if (discountPct == 0) return {};
    const std::string text = isShared ? StringGreen(fmt::format("{}% off", discountPct)) + " your share"
                                      : PrependAOrAn(StringGreen(fmt::format("{}% discount", discountPct)));
    return fmt::format(" at {} due to your <b>high</b> charisma", text);
}
