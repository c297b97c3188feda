// A busk under way: the crowd, what it has brought so far, and the next song.
#pragma once
#include "careers/music/busking/Busking.h"
#include "careers/music/practice/PracticeSongListObj.h"
#include "ui/modal/BaseModal.h"

// Closing it is stopping.
struct MusicBuskModal : BaseModal {
    MusicBuskModal();

    ui::Slider crowdSizeSlider, focusSlider;
    ui::Text crowdSizeText, focusText, totalFocusUsedText, totalEarningsText, totalSongsPlayed;
    ui::Button selectSongBtn{"Choose a Song"};  // Until there is one.
    PracticeSongListObj songSelectedDataObj;
    ui::Button performSongBtn{"Perform"}, stopBuskBtn{"Stop"};
    SCREEN(MusicBuskModal, crowdSizeSlider, focusSlider, crowdSizeText, focusText, totalFocusUsedText,
           totalEarningsText, totalSongsPlayed, selectSongBtn, songSelectedDataObj, performSongBtn, stopBuskBtn)

    // Shows the busk as it stands.
    void UpdateModal();

    MusicBusk busk;

private:
    SongChoice SongsLeft() const;
    Task<> SelectSongAction();
};
