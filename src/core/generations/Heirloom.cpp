#include "core/generations/Heirloom.h"

#include "util/ZtUtils/Tables.h"

#include <fmt/format.h>

std::string Heirloom::ToString() const {
    constexpr std::string_view KINDS[] = {
        "DINO",   "YACHT",     "VASE",  "RING",  "HAIRPIN", "PAINTING",      "STATUE",           "GOBLET",
        "AMULET", "TIMEPIECE", "ARMOR", "SWORD", "GLOBE",   "DIAMOND_GLOVE", "BRITANNIA_ANCHOR", "BLUE_SHOES"};
    return fmt::format("id: {} name: {} price: {} buyer name: {}", ZtUtils::RowOf(KINDS, id), name, price, buyerName);
}
