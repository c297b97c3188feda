// Whom to invite, and to which kind of event: a wedding, a night out, a trip. It charges nothing; its caller does.
#pragma once
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"
#include "ui/lists/SelectionMode.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Tags.h"

struct SocialEventModalData {
    using People = std::vector<std::shared_ptr<Person>>;
    static constexpr int NO_COST = -1;

    std::string title, description, iconPath;
    std::string emptyText;  // Where there is nobody to invite.
    People inviteList;
    std::function<void(const People& invited, int choice)> onConfirm;
    std::vector<ui::Option> dropdownOptions;
    std::optional<Color> bkgColor;
    People alreadyInvited;
    bool allowSolo = true;  // Else it takes two guests.
    int maxSelection = -1;
    bool isForAdults = false;  // A club: nobody under 18 goes, or can be invited.

    bool showSocialEnergy = false;
    int socialCostPerPerson = NO_COST, maxSocialEnergyUsage = 0;

    SelectionMode selectionMode = SelectionMode::MULTI_SELECT;
    std::function<ListItems(const People&)> customRows;  // In place of GuestListObj.
    std::function<std::string(const People&)> describe;  // In place of a description that fits any company.
};

struct SocialEventModal : BaseModal {
    using People = SocialEventModalData::People;

    SocialEventModal();

    ui::Choice dropdown;
    TextAreaWithBanner inviteTextArea;
    ui::Slider socialEnergySlider;
    ui::Text socialEnergyText, totalSocialEnergyCostText, notEnoughSocialEnergy{"Not enough Social Energy"};
    ui::Button confirmBtn{"Confirm"}, cancelBtn{"Cancel"};
    SCREEN(SocialEventModal, dropdown, inviteTextArea, socialEnergySlider, socialEnergyText, totalSocialEnergyCostText,
           notEnoughSocialEnergy, confirmBtn, cancelBtn)

    void UpdateModal(SocialEventModalData newEvent);
    int GetSocialEnergyCost() const;

private:
    void OpenInviteList();
    void ShowInvited();
    std::string GenInviteListNames() const;

    SocialEventModalData event;
    People invitedPeopleList;
};

// Queues the dialog. An event for adults has none for a player under 18, and gives null.
std::shared_ptr<SocialEventModal> CreateSocialEventModal(SocialEventModalData event);

// Somebody who can be invited.
struct GuestListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, relationText;
    ui::Slider heartMeter;
    SCREEN(GuestListObj, avatarObj, nameText, relationText, heartMeter)

    void UpdateObj(const Person& person);
};
