// A gig on offer, and the dialog that fills its set list.
#pragma once
#include "careers/music/MusicGenre.h"
#include "careers/music/concerts/SetList.h"
#include "ui/widgets/Sliders.h"

struct Gig;

struct GigListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text perfNameText, venueNameText, genreText, earningsText;
    StarContainer starContainer;
    SCREEN(GigListObj, icon, perfNameText, venueNameText, genreText, earningsText, starContainer)

    void UpdateObj(const Gig& gig);
};

struct GigPrepModal : BaseModal {
    GigListObj selectedGigObj;
    SetListPicker picker;
    ui::Text noteText, focusCostText;
    ui::Button confirmBtn{"Start Gig"}, cancelBtn{"Cancel"};
    SCREEN(GigPrepModal, selectedGigObj, picker, noteText, focusCostText, confirmBtn, cancelBtn)

    void UpdateModal(const Gig& gig);
};

namespace MusicianUtils {

// That can be performed.
int GetTotalSongsForGenre(MusicGenre genre);

}  // namespace MusicianUtils
