// The picture of a profile.
#pragma once
#include "ui/lists/BaseListObj.h"

struct SocialMediaAvatar : ui::Screen {
    SocialMediaAvatar() { editBtn.SetActive(false); }

    ui::Picture icon;
    ui::Button editBtn{"Edit profile"};  // Hidden, unless its owner shows it.
    SCREEN(SocialMediaAvatar, icon, editBtn)

    void SetAvatar(int ID);
    // Lets the player pick another. `owner` is the screen that this one is a field of.
    void Choose(std::string title, const std::shared_ptr<ui::Screen>& owner);

    int avatarID = 0;
};

struct SocialMediaAvatarData {
    int avatarId = 0;
};

// One of the pictures to choose from.
struct SocialMediaAvatarObj : SelectableListObj {
    ui::Picture icon;
    SCREEN(SocialMediaAvatarObj, icon)

    void UpdateObj(const SocialMediaAvatarData& data);
};
