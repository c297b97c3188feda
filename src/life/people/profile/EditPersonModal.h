// The sandbox: whoever owns the soul editor rewrites a person, or themselves. Nothing changes until it is saved.
#pragma once
#include "core/stats/Stat.h"
#include "life/character/avatar/AvatarData.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Sliders.h"

struct EditPersonModal : BaseModal {
    EditPersonModal();

    AvatarObject avatarObject;
    ui::Button changeAvatarBtn{"Change Look"};
    ui::Input firstNameText, lastNameText;
    ui::Choice genderChoice{{{"Male"}, {"Female"}}};  // Whoever is neither stays so until one is chosen.
    SliderContainer closenessSlider, appearanceSlider, charismaSlider, happinessSlider, healthSlider, intSlider;
    SliderContainer karmaSlider;
    ui::Button saveBtn{"Save"}, cancelBtn{"Cancel"};
    SCREEN(EditPersonModal, avatarObject, changeAvatarBtn, firstNameText, lastNameText, genderChoice, closenessSlider,
           appearanceSlider, charismaSlider, happinessSlider, healthSlider, intSlider, karmaSlider, saveBtn, cancelBtn)

    // Null stands for the player. Saving makes the life a sandbox life.
    static void Show(std::shared_ptr<Person> person);

private:
    // Those that can be edited for whom it shows.
    std::vector<std::pair<Stat, SliderContainer*>> StatSliders();
    void Fill();
    void CheckNames();
    void HandleAvatarChanged(const AvatarData& avatarData);
    void ApplyChanges();
    void WritePerson();
    void WritePlayer();
    std::optional<Gender> SelectedGender() const;

    std::shared_ptr<Person> person;
    AvatarData tempAvatarData;
};
