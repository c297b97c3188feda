// The one kind of possession that always passes to the next generation.
#pragma once
#include "util/Fields.h"

#include <string>

enum class HeirloomItemType {
    DINO,
    YACHT,
    VASE,
    RING,
    HAIRPIN,
    PAINTING,
    STATUE,
    GOBLET,
    AMULET,
    TIMEPIECE,
    ARMOR,
    SWORD,
    GLOBE,
    DIAMOND_GLOVE,
    BRITANNIA_ANCHOR,
    BLUE_SHOES
};

struct Heirloom {
    // For a developer's notes.
    std::string ToString() const;

    HeirloomItemType id = HeirloomItemType::DINO;
    std::string name, img, desc;
    double price = 0;
    std::string buyerName;  // Empty until it is bought.
    int buyerAge = 0;
    double boughtPrice = 0;
    double generationsCount = 0, yearCount = 0;
    FIELDS(id, name, img, desc, price, buyerName, buyerAge, boughtPrice, generationsCount, yearCount)
};
