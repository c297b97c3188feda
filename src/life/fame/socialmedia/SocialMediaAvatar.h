// The picture of a profile.
#pragma once
#include "ui/lists/BaseListObj.h"

struct SocialMediaAvatar : ui::Screen {
    SocialMediaAvatar() { editBtn.SetActive(false); }

    ui::Picture icon;
    ui::Button editBtn{"Edit profile"};  // Hidden, unless its owner shows it.
    SCREEN(SocialMediaAvatar, icon, editBtn)

    void SetAvatar(int ID);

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
