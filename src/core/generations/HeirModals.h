// The two dialogs between a death and the next generation: which child, and at which age.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/modal/BaseModal.h"

struct Child;

// One heir, and what they would start with.
struct GenerationChildListing : ui::Screen {
    ui::Button selectBtn;
    ui::Toggle isSelected;
    AvatarObject avatarObj;
    ui::Text nameText, biologicalTag, maxInheritanceText, inheritanceText;
    ui::Slider heartMeter, healthSlider, intelligenceSlider, appearanceSlider;
    SCREEN(GenerationChildListing, selectBtn, isSelected, avatarObj, nameText, biologicalTag, maxInheritanceText,
           inheritanceText, heartMeter, healthSlider, intelligenceSlider, appearanceSlider)

    void UpdateObj(const Child& child);
};

// Whoever opens it says what "Play As" does. It can be pressed once a child is selected.
struct SelectChildModal : BaseModal {
    SelectChildModal();

    ui::Button playAsBtn{"Play As"};
    ui::List childObjectList;
    ui::Button cancelBtn{"Close"};
    SCREEN(SelectChildModal, playAsBtn, childObjectList, cancelBtn)

    void UpdateChildList(const std::vector<std::shared_ptr<Child>>& children);

    std::shared_ptr<Child> selectedChild;

private:
    void Select(std::shared_ptr<Child> child);
};

// Its picture is the child at the age that the slider shows.
struct GenerationAgeModal : BaseModal {
    GenerationAgeModal();

    ui::Slider ageSlider;
    ui::Text sliderValue;
    ui::Text turnBackText;  // How far the clock goes back for that age.
    ui::Button selectBtn{"Select"}, cancelBtn{"Cancel"};
    SCREEN(GenerationAgeModal, ageSlider, sliderValue, turnBackText, selectBtn, cancelBtn)

    void SetChild(Child& child);
    int GetAge() const;
};
