// A person as a row: who it is, what they do, and how close the two of you are.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListObj.h"

// What every such row has. Its look starts from PersonRow.
struct PersonCard : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, tagsText, jobText, eduText;
    ui::Slider heartMeter;
    SCREEN_FIELDS(avatarObj, nameText, tagsText, jobText, eduText, heartMeter)

    void UpdateObj(const Person& person);
};

// One of the two places for a parent, which may be empty.
struct ParentCard : PersonCard {
    ui::Text noParentsText{"No parent"};
    SCREEN(ParentCard, noParentsText)

    // A press opens that parent's sheet.
    void UpdateObj(const std::shared_ptr<Person>& parent);
};

// In a list of people, where friends and siblings also show two of their stats.
struct PersonListObj : PersonCard {
    ui::Text appearanceText, intelligenceText;
    SCREEN(PersonListObj, appearanceText, intelligenceText)

    void UpdateObj(const Person& person);
};

// Somebody in a role, such as a team's coach.
struct PersonCardMini : PersonCard {
    SCREEN(PersonCardMini)

    void UpdateObj(const Person& person, std::string role);
};
