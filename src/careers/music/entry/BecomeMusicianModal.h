// Asks for a stage name and a logo: to start the career, or to change them.
#pragma once
#include "careers/music/MusicGenre.h"
#include "life/fame/socialmedia/SocialMediaAvatar.h"
#include "ui/modal/BaseModal.h"

struct BecomeMusicianModal : BaseModal {
    BecomeMusicianModal();

    SocialMediaAvatar avatar;
    ui::Input nameInput;
    ui::Choice musicTypeDropdown;
    ui::Button randomBtn{"Random name"}, confirmBtn;
    SCREEN(BecomeMusicianModal, avatar, nameInput, musicTypeDropdown, randomBtn, confirmBtn)

    void UpdateModal(int avatarID, std::string artistName, bool isEdit, bool showDropdown);
    // The preferred one, if it was asked for.
    std::optional<MusicGenre> GetGenre() const;

private:
    void Validate();
};
