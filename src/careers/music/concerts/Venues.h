// The year's venues, and the row that shows one.
#pragma once
#include "careers/music/concerts/MusicVenue.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Sliders.h"

// A venue that isn't open to the player can't be picked, and says what would open it.
struct MusicVenueListObj : SelectableListObj {
    ui::Picture icon, flagIcon;
    ui::Text nameText, sizeText, countryText, costText, capacityText, recommendedFameText, lockedText;
    StarContainer starContainer;
    SCREEN(MusicVenueListObj, icon, flagIcon, nameText, sizeText, countryText, costText, capacityText,
           recommendedFameText, lockedText, starContainer)

    void UpdateObj(const MusicVenue& venue);
};

namespace MusicianUtils {

// Five of each tier, in place of last year's. What was planned keeps its venue.
void GenerateVenues();
// A bar is no place for a child, be it the player or somebody in the group.
bool MayPlayAt(const MusicVenue& venue);
// The year's venues, as far as they let everybody in.
std::vector<std::shared_ptr<MusicVenue>> GetVenues();
// "Small" to "Mega".
std::string GetVenueSizeString(int tier);

}  // namespace MusicianUtils
