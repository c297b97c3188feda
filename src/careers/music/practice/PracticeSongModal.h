// Offers a practice: its song, its studio and how much focus goes into it.
#pragma once
#include "careers/music/practice/Bandmates.h"
#include "careers/music/practice/MusicStudioListObj.h"
#include "careers/music/practice/PracticeSongListObj.h"
#include "ui/modal/BaseModal.h"

struct PracticeSongModal : BaseModal {
    PracticeSongModal();

    ui::Button songBtn{"Choose a Song"};  // Until there is one.
    PracticeSongListObj songListObj;
    MusicStudioListObj studioListObj;
    ui::Slider focusSlider;
    ui::Text focusText;
    ui::Button confirmBtn{"Practice"}, cancelBtn{"Cancel"};
    SCREEN(PracticeSongModal, songBtn, songListObj, studioListObj, focusSlider, focusText, confirmBtn, cancelBtn)

    // Without a song it asks for one: of the group's, or of the player's own.
    void UpdateModal(std::shared_ptr<Song> presetSong, Bandmates company, int minFocus);

    std::shared_ptr<Song> selectedSongData;

private:
    void SetSong(std::shared_ptr<Song> song);
    Task<> ChooseSong();

    Bandmates mates;
};
