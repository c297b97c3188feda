// What the pawn shop sells: treasures that stay in the family, each kind once.
#pragma once
#include "core/generations/Heirloom.h"
#include "util/Task.h"

#include <vector>

struct GameData;

namespace HeirloomShop {

// The kinds that the family doesn't own and the player is famous enough for, at newly drawn prices.
std::vector<Heirloom> GetShopItemData();
// Whether there are more, for somebody more famous.
bool KeepsSomeForTheFamous();
// Who bought it and for how much, and how often it has been passed down.
std::string GetProvenance(const Heirloom& heirloom);
// Asks, or says why not. Returns whether it was bought.
Task<bool> BuyHeirloom(Heirloom heirloom);

}  // namespace HeirloomShop
