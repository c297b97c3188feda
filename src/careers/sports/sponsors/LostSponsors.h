// Deals and offers whose sponsor a save has lost. No budget can be shown with one, and no year ends without a budget.
// Both work on a life that isn't the current one yet.
#pragma once

struct GameData;

namespace SportsUtils {

bool HasLostSponsor(const GameData& life);
// The market is made anew when it is next looked at.
void DropLostSponsors(GameData& life);

}  // namespace SportsUtils
