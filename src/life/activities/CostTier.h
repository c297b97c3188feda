// How dear a gym or a doctor is.
#pragma once
#include <string_view>

enum class CostTier { BUDGET, STANDARD, PREMIUM, EXTRAVAGANT, PRESTIGIOUS };

constexpr std::string_view NameOf(CostTier tier) {
    constexpr std::string_view NAMES[] = {"BUDGET", "STANDARD", "PREMIUM", "EXTRAVAGANT", "PRESTIGIOUS"};
    return NAMES[size_t(tier)];
}
