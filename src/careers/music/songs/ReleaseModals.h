// Where a single comes out, and how much is spent on making it known.
#pragma once
#include "careers/music/market/MusicPlatform.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct Song;

struct ReleaseSongModal : BaseModal {
    ui::Text songNameText, chooseText;
    GenericListAdapter platformList;
    ui::Text royaltiesText, focusText;
    ui::Button selectAllBtn{"Select All"}, confirmBtn{"Release"}, cancelBtn{"Cancel"};
    SCREEN(ReleaseSongModal, songNameText, chooseText, platformList, royaltiesText, focusText, selectAllBtn, confirmBtn,
           cancelBtn)

    void UpdateModal(const Song& song);
    std::vector<MusicPlatform> GetPlatforms() const;

private:
    void Validate();
};

struct PromoteSongModal : BaseModal {
    ui::Text songLabelText, songText, popularityLabelText, popularityGainText;
    SliderContainer moneySliderContainer;
    ui::Text focusText;
    ui::Button confirmBtn{"Promote"}, cancelBtn{"Cancel"};
    SCREEN(PromoteSongModal, songLabelText, songText, popularityLabelText, popularityGainText, moneySliderContainer,
           focusText, confirmBtn, cancelBtn)

    // Without a song, it is for all that are released.
    void UpdateModal(const Song* song);
    // Before the record label's discount.
    double GetAmount() const { return moneySliderContainer.GetAdjustedValue(); }
};

std::shared_ptr<ReleaseSongModal> CreateReleaseSongModal(const Song& song);
std::shared_ptr<PromoteSongModal> CreatePromoteSongModal(const Song* song);
