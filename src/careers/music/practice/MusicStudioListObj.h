// A studio with its price: as a row to pick from, and as the row of a dialog that opens those.
#pragma once
#include "careers/music/practice/MusicStudio.h"
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Sliders.h"

struct StudioOffer {
    MusicStudioType studioType;
    int people = 1;  // For whom it is paid.
};

struct MusicStudioListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, sizeText, costText, multiplierText, lockedText;
    StarContainer starContainer;
    SCREEN(MusicStudioListObj, icon, nameText, sizeText, costText, multiplierText, lockedText, starContainer)

    void UpdateObj(const StudioOffer& newOffer);
    // For the row of that dialog: it starts with the studio that was last chosen, and a press offers all five.
    void OfferChoice(std::weak_ptr<ui::Screen> dialog, int people, std::string extraInfo = {});
    MusicStudioType GetStudio() const { return offer.studioType; }

private:
    StudioOffer offer{};
};
