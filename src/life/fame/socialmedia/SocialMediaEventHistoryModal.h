// What the player could post about: the latest events that weren't posted, or nothing in particular.
#pragma once
#include "ui/modal/BaseModal.h"

struct SocialMediaPost;

struct SocialMediaEventHistoryListObj : ui::Screen {
    ui::Picture icon;
    ui::Text titleText, descText, tagsText;
    ui::Button createPostBtn{"Post"};
    SCREEN(SocialMediaEventHistoryListObj, icon, titleText, descText, tagsText, createPostBtn)

    void UpdateObj(const SocialMediaPost& post);
};

struct SocialMediaEventHistoryModal : BaseModal {
    SocialMediaEventHistoryModal();

    ui::Text socialEnergyText;
    ui::List eventHistoryListAdapter;
    ui::Button createRandomPostBtn{"Random Post"}, cancelBtn{"Cancel"};
    SCREEN(SocialMediaEventHistoryModal, socialEnergyText, eventHistoryListAdapter, createRandomPostBtn, cancelBtn)

    void UpdateDisplayData();
};
