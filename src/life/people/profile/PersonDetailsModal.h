// A person's sheet: who they are, what the player knows of them, and all that the two can do together.
#pragma once
#include "life/character/SkillDataBtnContainer.h"
#include "life/character/avatar/AvatarObject.h"
#include "life/character/body/BodyConditionContainer.h"
#include "life/character/body/HeightWeightCard.h"
#include "life/character/traits/TraitListObj.h"
#include "life/people/together/SocialActionButton.h"
#include "ui/modal/BaseModal.h"
#include "ui/widgets/Tags.h"

class BaseListData;

// A few lines about them, and the things to do.
struct PersonSummaryTab : ui::Screen {
    ui::List infoTextList;
    SocialActionGrid actionButtons;
    ui::Text hintText{"Spend time together to find out more"};
    SCREEN(PersonSummaryTab, infoTextList, actionButtons, hintText)
};

// Their stats, as far as they are known, and their body.
struct PersonStatsTab : ui::Screen {
    HeightWeightCard heightWeightCard;
    // One that is still a secret is locked, and empty.
    ui::Slider healthSlider, happinessSlider, sanitySlider, appearanceSlider, intelligenceSlider, charismaSlider;
    BodyConditionContainer bodyConditionContainer;
    SCREEN(PersonStatsTab, heightWeightCard, healthSlider, happinessSlider, sanitySlider, appearanceSlider,
           intelligenceSlider, charismaSlider, bodyConditionContainer)

    void UpdateObj(Person& person);
};

struct PersonTraitsTab : ui::Screen {
    TraitsList traitsListAdapter;
    SCREEN(PersonTraitsTab, traitsListAdapter)
};

// Its title is the person's name.
struct PersonDetailsModal : BaseModal {
    enum Page { SUMMARY, STATS, TRAITS, SKILLS };

    PersonDetailsModal();

    AvatarObject avatarObj;
    StatusTagGroup tagGroup;
    ui::Slider heartMeter;
    ui::Text fameText;
    ui::Button editPersonBtn{"Edit"};
    ui::Choice tabButtons{{{"About"}, {"Stats"}, {"Traits"}, {"Skills"}}};
    PersonSummaryTab summaryTab;
    PersonStatsTab statsTab;
    PersonTraitsTab traitsTab;
    SkillDataBtnContainer skillDataBtnContainer;
    SCREEN(PersonDetailsModal, avatarObj, tagGroup, heartMeter, fameText, editPersonBtn, tabButtons, summaryTab,
           statsTab, traitsTab, skillDataBtnContainer)

    // The game comes here through SocialManager::ShowPersonDetails.
    // In place of the sheet that is open. `closeCallback` runs once, unless the life has ended meanwhile.
    static std::shared_ptr<PersonDetailsModal> Show(std::shared_ptr<Person> person,
                                                    std::vector<SocialActionButtonData> specialBtns = {},
                                                    ui::Action closeCallback = {}, bool hideActions = false);
    // For a list of people.
    static void ShowPicked(const BaseListData& picked);
    static void Hide();
    // The open sheet shows the life as it is now, on the same page. It closes when its person has left the life.
    static void UpdateOpen();

private:
    void UpdateModal();
    void UpdateSummaryTab();

    std::shared_ptr<Person> person;
    std::vector<SocialActionButtonData> specialBtns;
    bool wasInLife = false, hidesActions = false;
};
