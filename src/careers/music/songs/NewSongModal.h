// A new song's name and genre, how much focus goes into it, and who is featured.
#pragma once
#include "careers/music/songs/Songs.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/SelectionContentView.h"

// Construction alone leaves the buttons without handlers and the slider without a range;
// UpdateModal supplies both. The private methods are the steps behind the buttons, and they share
// the four fields at the end.
struct NewSongModal : BaseModal {
    ui::Input songNameInput{MusicianUtils::MOST_LETTERS_IN_TITLE};
    ui::Button randomizeBtn{"Random"};
    SelectionContentView genreContentView, featuredContentView;
    ui::Slider focusSlider;
    ui::Text focusText, qualityText;
    ui::Button createBtn{"Create"}, cancelBtn{"Cancel"};
    SCREEN(NewSongModal, songNameInput, randomizeBtn, genreContentView, featuredContentView, focusSlider, focusText,
           qualityText, createBtn, cancelBtn)

    void UpdateModal(bool withGroup, std::optional<MusicGenre> genre);
    SongIdea GetIdea() const;

private:
    bool IsAllowed(MusicGenre genre) const;
    void ShowGenreSelectModal();
    void ChooseGenre(MusicGenre genre);
    void ShowFeatureModal();
    void Invite(const std::shared_ptr<FamousPerson>& artist);
    void Validate();

    bool isGroup = false;
    // Empty until a permitted genre is picked or handed to UpdateModal. Inviting a star requires
    // it.
    std::optional<MusicGenre> chosenGenre;
    // Null without a guest. It is set once the star has accepted, not when they are asked.
    std::shared_ptr<FamousPerson> featuredArtist;
    std::vector<std::shared_ptr<FamousPerson>> candidates;  // Each is asked once.
};

std::shared_ptr<NewSongModal> CreateNewSongModal(bool isGroup);
