// An album's name, its songs, and where it comes out.
#pragma once
#include "careers/music/albums/Albums.h"
#include "ui/lists/BaseListData.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/SelectionContentView.h"

// Holds the player's choices while the dialog is open. GetPlan copies them out, so a plan can
// outlive the dialog.
struct NewAlbumModal : BaseModal {
    ui::Input albumNameInput;
    ui::Button randomizeBtn{"Random"};
    SelectionContentView songsContentView, platformContentView;
    ui::Text focusText;
    ui::Button confirmBtn{"Release"}, cancelBtn{"Cancel"};
    SCREEN(NewAlbumModal, albumNameInput, randomizeBtn, songsContentView, platformContentView, focusText, confirmBtn,
           cancelBtn)

    void UpdateModal(bool withGroup);
    AlbumPlan GetPlan() const;

private:
    void ChooseSongs();
    void ChoosePlatforms();
    // Keeps what a list dialog confirms.
    std::function<void(const ListItems&)> KeepIn(ListItems& selection);
    // Must run after each change to the name or a selection, as the confirm button depends on all
    // three.
    void Validate();

    bool isGroup = false;
    // UpdateModal builds the rows, and each opening of a list reuses them.
    ListItems songRows, platformRows, selectedSongs, selectedPlatforms;
};

std::shared_ptr<NewAlbumModal> CreateNewAlbumModal(bool isGroup);
