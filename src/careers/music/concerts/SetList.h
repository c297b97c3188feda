// Choosing the songs of a show, from the player's own and their covers.
#pragma once
#include "careers/music/concerts/MusicPerformance.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/Tags.h"

// A song as it would go with these guests.
struct SetListDisplayData {
    std::shared_ptr<Song> song;
    double successRate = 0;
    int focusCost = 0;  // 0 where the show has one price.
};

struct SetListSongListObj : SelectableListObj {
    ui::Picture genreIcon;
    ui::Text songNameText, genreText, successRateText, focusCostText;
    TagHelper groupTag;
    ui::Slider qualitySlider, songMasterSlider, popularitySlider;
    SCREEN(SetListSongListObj, genreIcon, songNameText, genreText, successRateText, focusCostText, groupTag,
           qualitySlider, songMasterSlider, popularitySlider)

    void UpdateObj(const SetListDisplayData& data);
};

// The songs chosen so far, and the two shelves to take them from.
struct SetListPicker : ui::Screen {
    using Songs = MusicPerformance::Songs;
    struct Offer {
        Songs songs, chosen;
        MusicPerformance::Guests guests;
        int mostSongs = 0;
        bool isGig = false;
    };

    TextAreaWithBanner setListTextArea;
    ActionButtonWithDesc ownSongsBtn, coversBtn;
    SCREEN(SetListPicker, setListTextArea, ownSongsBtn, coversBtn)

    // `onChanged` also runs at once.
    void Init(Offer newOffer, ui::Action onChanged);
    // The covers come last.
    const Songs& GetSetList() const { return offer.chosen; }

private:
    void Choose(bool fromCovers);
    int RoomFor(bool covers) const;
    void UpdateUI();

    Offer offer;
    ui::Action changed;
};

struct ChangeSetListModal : BaseModal {
    static constexpr int MAX_PERF_SET_LIST = 6;

    SetListPicker picker;
    ui::Button confirmBtn{"Confirm"}, cancelBtn{"Cancel"};
    SCREEN(ChangeSetListModal, picker, confirmBtn, cancelBtn)
};

namespace MusicianUtils {

// Released songs, and then the covers that have been practised.
MusicPerformance::Songs GetPerformableSongs();
// "1. Night Bus", a line for each.
std::string GenSongListDisplay(const MusicPerformance::Songs& songs);
void CreateChangeSetListModal(MusicPerformance::Songs chosen, MusicPerformance::Guests guests,
                              std::function<void(const MusicPerformance::Songs&)> onConfirm);

}  // namespace MusicianUtils
