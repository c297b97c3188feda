// A pet in a list: at the shelter, or at home.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct Pet;

// What both rows show.
struct PetListObj : SelectableListObj {
    ui::Picture avatar, gender;
    ui::Text nameText, descText, ageText;
    StatusTagGroup tagGroup;
    SCREEN_FIELDS(avatar, gender, nameText, descText, ageText, tagGroup)

    void UpdateObj(const Pet& pet);
};

struct AdoptPetListObj : PetListObj {
    ui::Text costText;
    SCREEN(AdoptPetListObj, costText)

    void UpdateObj(const Pet& pet);
};

struct OwnedPetListObj : PetListObj {
    ui::Slider fullnessStatItem, affectionStatItem;
    ui::Button feedBtn{"Feed"}, playBtn{"Play"}, renameBtn{"Rename"}, abandonBtn{"Abandon"}, buryBtn{"Bury"};
    ui::Toggle isUndead;
    SCREEN(OwnedPetListObj, fullnessStatItem, affectionStatItem, feedBtn, playBtn, renameBtn, abandonBtn, buryBtn,
           isUndead)

    void UpdateObj(const Pet& pet);
};
