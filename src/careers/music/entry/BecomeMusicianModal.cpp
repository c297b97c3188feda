/*
 * Lets the player enter a stage name, pick a logo and, if offered, a preferred genre. The
 * constructor wires up the controls and fills the genre list, then UpdateModal sets the texts for
 * a new career or a change of name. The caller awaits the answer and reads the fields from the
 * modal.
 */
#include "careers/music/entry/BecomeMusicianModal.h"

#include "careers/music/MusicNames.h"
#include "careers/music/MusicianManager.h"
#include "careers/music/genres/Genres.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "ui/Theme.h"
#include "ui/modal/ListModalData.h"
#include "ui/modal/ModalManager.h"

BecomeMusicianModal::BecomeMusicianModal() {
    SetBkgColor(Colors().musicianColor);
    avatar.editBtn = "Choose Logo";
    avatar.editBtn.SetActive(true);
    // shared_from_this works only once a shared pointer owns the modal, so it is called on the
    // click and not in the constructor.
    avatar.editBtn.onClick = [this] { avatar.Choose("Choose Logo", shared_from_this()); };
    nameInput.onEnter = [this] { Validate(); };
    randomBtn.onClick = [this] { nameInput.Enter(MusicianUtils::GetRandomMusicianName()); };

    // The locked ones are the last, so that a place in the list is a genre's number.
    std::vector<ui::Option> genres;
    for (const MusicGenreData& genre : MusicianUtils::GetGenres())
        if (!genre.IsLocked()) genres.push_back({genre.displayName, genre.iconName});
    // The remembered genre may lie past the end of this list. With ten genres on offer, a
    // remembered 12 becomes 9, the last one.
    const int last = int(genres.size()) - 1;
    musicTypeDropdown.Offer(std::move(genres));
    musicTypeDropdown = std::min(MusicianManager::instance->chosenPreferredGenre, last);
    musicTypeDropdown.onEnter = [this] { MusicianManager::instance->chosenPreferredGenre = musicTypeDropdown.Get(); };
    AnswerWith(confirmBtn, 0);
}

void BecomeMusicianModal::UpdateModal(int avatarID, std::string artistName, bool isEdit, bool showDropdown) {
    SetStory(isEdit ? "Stage Name" : "Become a Musician", isEdit ? "" : "What name will they chant?",
             isEdit ? "autograph" : "musician");
    avatar.SetAvatar(avatarID);
    nameInput = std::move(artistName);
    musicTypeDropdown.SetActive(showDropdown);
    closeBtn.SetActive(isEdit);
    confirmBtn = isEdit ? "Change" : "Start Career";
    // A new career starts with an empty name, so the button has to be switched off here, before
    // anything is typed.
    Validate();
}

std::optional<MusicGenre> BecomeMusicianModal::GetGenre() const {
    // A hidden dropdown still holds a number, but the player wasn't asked for it, so it doesn't
    // count as a choice.
    if (!musicTypeDropdown.IsActive()) return {};
    return MusicGenre(musicTypeDropdown.Get());
}

void BecomeMusicianModal::Validate() { confirmBtn.SetInteractable(!nameInput.Get().empty()); }
