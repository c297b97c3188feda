// A picture and a name: of the profile, or of whoever else goes by one of its pictures.
#pragma once
#include "life/fame/socialmedia/SocialMediaAvatar.h"
#include "ui/modal/BaseModal.h"

struct SocialMediaEditProfileModal : BaseModal {
    SocialMediaAvatar avatar;
    ui::Input inputField;
    ui::Text errorText{"Please enter a name."};
    ui::Button randomizeBtn{"Randomize"}, confirmBtn{"Confirm"}, cancelBtn{"Cancel"};
    SCREEN(SocialMediaEditProfileModal, avatar, inputField, errorText, randomizeBtn, confirmBtn, cancelBtn)
};

// The name that `onConfirm` gets is cleaned, and never empty. Without `onRandomize`, which makes up a name, there are
// no dice.
ModalPtr CreateEditProfileModal(int currAvatarID, std::string currUsername,
                                std::function<void(int avatarID, const std::string& name)> onConfirm,
                                std::function<std::string()> onRandomize = {});
